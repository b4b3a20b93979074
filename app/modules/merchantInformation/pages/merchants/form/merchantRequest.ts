import { isNil, omit, omitBy } from 'es-toolkit';
import type { IdCardImages } from '@/form/attachments/idCardImages';
import type { FormValues } from '@/form/fields';
import type { AddressSelection } from '@/form/regions/addressSelection';
import { bankPlaceRequest } from '@/modules/component/party/form/bankPlace';
import { withoutInvoiceInfo } from '@/modules/component/party/form/invoiceFields';
import { addressRequest, type PartyAddress } from '@/modules/component/party/form/partyAddress';
import { chosenInvoices } from '@/modules/component/party/invoiceKinds';
import { isPersonal } from '@/modules/component/party/partyCodes';
import { chosenSpecialOrders } from './specialOrders';

interface Choice {
  value?: string;
  label?: string;
  mobile?: string;
}

interface MerchantFormValues {
  addr?: PartyAddress;
  otherAddress?: string;
  enterprise?: { id?: string };
  idCard?: IdCardImages;
  merchants?: Choice;
  tenantSource?: Choice;
  bankAddress?: Partial<AddressSelection>;
  invoice?: string;
  specialSkill?: string;
}

/** What the form holds for its own use. */
const HELD = ['signer'];

/** A person has none of these, whatever was stored. */
const OF_ENTERPRISES = [
  'enterpriseType',
  'personnelSize',
  'keyDecisionMaker',
  'decisionMakerTel',
  'decisionMakerAge',
  'decisionMakerPosition',
];

const NO_INVOICES = { specialInvoice: false, ordinaryInvoice: false, noInvoice: false };

/** What is sent to save a merchant. */
export function merchantRequest(property: string, values: FormValues): FormValues {
  const { addr, otherAddress, enterprise, idCard, merchants, tenantSource, ...others } =
    values as MerchantFormValues;
  const { bankAddress, invoice, specialSkill, ...plain } = others;
  const [own, invoiceInfo] = withoutInvoiceInfo(plain);
  return omitBy(
    {
      ...omit(own, isPersonal(property) ? [...HELD, ...OF_ENTERPRISES] : HELD),
      ...bankPlaceRequest('bank', bankAddress),
      ...addressRequest({ addr, otherAddress }),
      ...(invoice && { ...NO_INVOICES, ...chosenInvoices(invoice) }),
      ...chosenSpecialOrders(specialSkill),
      property,
      enterpriseId: enterprise?.id,
      idCardFront: idCard?.idCardFront,
      idCardBack: idCard?.idCardBack,
      merchantsBdId: merchants?.value,
      merchantsBdName: merchants?.label,
      merchantsBdPhone: merchants?.mobile,
      tenantSource: tenantSource?.value,
      tenantSourceDesc: tenantSource?.label,
      invoiceInfoAddDTO: invoiceInfo,
      invoiceId: invoiceInfo.id,
    },
    isNil,
  );
}
