import { type FieldConfig, type Fields, when } from '@/form/fieldTypes';
import { getCooperationModeName } from '@/modules/component/opportunity/cooperationMode';
import { isEnterprise, isPersonal } from '@/modules/component/party/partyCodes';
import { WarningBar } from '@/kit/display/WarningBar';
import type { OrderDetail } from '../OrderDetail';
import { ORDER_SIDES } from '../orderSides';
import { isIntermediary } from '../orderState';
import { isContractOpen, type OrderCreateParams, type OrderDraft } from './OrderDraft';

const shown = (title: string) => ({ title, valueType: 'foldText' }) satisfies FieldConfig;

/** Fields that can exist for both parties. */
type OfParties<Row extends string> = Partial<Record<`party${'A' | 'B'}${Row}`, FieldConfig>>;

const contact = (title: string) => ({ title, required: true, maxLength: 30 }) satisfies FieldConfig;

const phone = {
  title: '联系人电话',
  required: true,
  rules: [{ type: 'phone' }],
  maxLength: 11,
} satisfies FieldConfig;

/** The fields about the person who signs the framework contract with us. */
const signer = (party: 'partyA' | 'partyB'): OfParties<'SignerName' | 'SignerIdNumber' | 'SignerPhone'> => ({
  [`${party}SignerName`]: shown('合同签署人'),
  [`${party}SignerIdNumber`]: shown('签署人身份证'),
  [`${party}SignerPhone`]: shown('签署人手机号'),
});

const party = (
  side: 'partyA' | 'partyB',
  name: string,
  isPerson: boolean,
): OfParties<'Name' | 'UnifiedSocialCreditCode' | 'LegalPerson' | 'Address'> => ({
  [`${side}Name`]: { ...shown(`${name}主体`), section: `${name}信息` },
  [`${side}UnifiedSocialCreditCode`]: shown(isPerson ? '身份证' : '统一信用代码'),
  ...when(!isPerson, { [`${side}LegalPerson`]: shown('法定代表人') }),
  [`${side}Address`]: shown('通讯地址'),
});

/** Whether the customer is a person, not an enterprise. Without any information, an enterprise is assumed. */
export function isForPerson({ terms }: OrderDraft, isTransfer?: boolean): boolean {
  const { customerNature, property, basic } = terms;
  const nature = customerNature || property || basic?.partyBNature;
  return !isTransfer && nature !== undefined && !isEnterprise(nature);
}

/** The fields about the parties, which come from the framework contract, and the contacts, which the user enters. */
export function orderFields(draft: OrderDraft, params: OrderCreateParams) {
  const { side, terms, contract, saved } = draft;
  const { customerId, signMethod, transferEnterpriseOrderData: transfer } = params;
  const { word } = ORDER_SIDES[side];
  const isPair = isIntermediary(terms as OrderDetail);
  const isMerchants = side === 'tenant' && !isPair;
  const isPerson = isForPerson(draft, transfer?.need);
  const { partyANature } = contract ?? saved ?? {};
  const isPersonA = isPair ? partyANature !== 'ENTERPRISE' : isPersonal(partyANature);
  // The contract may still have the data of the person from whom an enterprise has taken over the order.
  const partyBNature = (!transfer?.need && saved?.partyBNature) || contract?.partyBNature;
  const isPersonB = isPair ? partyBNature !== 'ENTERPRISE' : !isMerchants && isPerson;
  return {
    ...when(side !== 'league', {
      mode: { ...shown('合作模式'), defaultValue: getCooperationModeName(terms.cooperationMode) },
    }),
    ...when(!isPair, {
      contractName: {
        ...shown('框架合同'),
        // A contract may have no name, so the field is only required if there is no contract.
        required: side !== 'league' && !contract?.contractId,
        requiredContent: side === 'league' ? '' : '*',
        topDesc: isContractOpen(contract) && (
          <WarningBar>{`${word}未签署合同，需同步完成${word}合同和订单的签约`}</WarningBar>
        ),
      },
      contractCode: shown('合同编号'),
    }),

    ...party('partyA', '出租方', isPersonA),
    ...when(isMerchants, signer('partyA')),
    partyAContacts: contact('出租方联系人'),
    partyAPhone: phone,

    ...party('partyB', '承租方', isPersonB),
    ...when(side === 'tenant' || isPair, { partyBContacts: contact('承租方联系人'), partyBPhone: phone }),
    ...when(isMerchants && !isPerson, {
      partyBContactName: contact('现场联系人'),
      partyBContactPhone: phone,
    }),
    ...when(isMerchants && isPerson, {
      customerContactName: contact('客户联系人'),
      customerContactPhone: phone,
    }),
    ...when(!isMerchants && !isPair, signer('partyB')),
    ...when(!isMerchants, {
      authorizers: {
        title: '现场授权人',
        valueType: 'multipleSelect',
        required: true,
        hidePhone: isPair,
        customerId,
        isLeague: side === 'league',
        data:
          side === 'league'
            ? { basic: { authorizers: saved?.authorizers } }
            : { ...terms, signMethod, transferEnterpriseOrderData: transfer },
      },
    }),
  } satisfies Fields;
}
