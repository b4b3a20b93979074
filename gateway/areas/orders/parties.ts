import type { Call } from '../../Area';
import { fullAddress } from '../../model/addresses';
import { subjectOf } from '../contracts/subjects';
import { customerOf } from '../customers/customerRecord';

/** One side of an order: the lessor or the lessee. */
export interface Party {
  Id: string;
  Name: string;
  Nature: string;
  UnifiedSocialCreditCode?: string;
  LegalPerson?: string;
  Address?: string;
  SignerName?: string;
  SignerIdNumber?: string;
  SignerPhone?: string;
}

export function customerParty(call: Call, id: string): Party {
  const customer = customerOf(call, id);
  return {
    Id: id,
    Name: customer.name,
    Nature: customer.nature,
    UnifiedSocialCreditCode: customer.unifiedSocialCreditCode ?? customer.contractSignerIdNumber,
    LegalPerson: customer.legalPerson,
    Address: fullAddress(customer.addr),
    SignerName: customer.contractSignerName,
    SignerIdNumber: customer.contractSignerIdNumber,
    SignerPhone: customer.contractSignerPhone,
  };
}

export function merchantParty({ model }: Call, id: string): Party {
  const { property, enterpriseId, signerId, addr } = model.merchants.get(id);
  const signer = model.signers.get(signerId);
  const enterprise = enterpriseId ? model.enterprises.get(enterpriseId) : undefined;
  return {
    Id: id,
    Name: enterprise?.name ?? signer.name,
    Nature: property,
    UnifiedSocialCreditCode: enterprise?.unifiedSocialCreditCode ?? signer.idCardNumber,
    LegalPerson: enterprise?.legalPerson,
    Address: fullAddress(addr),
    SignerName: signer.name,
    SignerIdNumber: signer.idCardNumber,
    SignerPhone: signer.mobile,
  };
}

/** One of our own companies. */
export const ownParty = (subjectId?: string): Party => ({
  Id: subjectOf(subjectId).id,
  Name: subjectOf(subjectId).name,
  Nature: 'ENTERPRISE',
  UnifiedSocialCreditCode: '91310104MA1FRKQF2X',
  LegalPerson: '方卫东',
  Address: '上海市徐汇区宜山路1618号',
});

type Named<Side extends string> = { [Field in keyof Party as `${Side}${Field}`]: Party[Field] };

const named = <Side extends string>(side: Side, party: Party) =>
  Object.fromEntries(Object.entries(party).map(([field, value]) => [side + field, value])) as Named<Side>;

/** The fields of both sides with the names that orders and contracts have for them, such as `partyAName`. */
export const partiesOf = (lessor: Party, lessee: Party) => ({
  ...named('partyA', lessor),
  ...named('partyB', lessee),
});
