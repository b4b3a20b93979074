import { isNil, omit, omitBy } from 'es-toolkit';
import { bankPlaceRequest } from '@/modules/component/party/form/bankPlace';
import { withoutInvoiceInfo } from '@/modules/component/party/form/invoiceFields';
import { addressRequest } from '@/modules/component/party/form/partyAddress';
import type { ChosenBd, PartyChoices } from '@/modules/component/party/form/partyFields';
import { type KnownSigner, signerRequest } from '@/modules/component/party/form/useSignatory';
import { chosenInvoices } from '@/modules/component/party/invoiceKinds';
import { isPersonal, type PartyNature } from '@/modules/component/party/partyCodes';
import type { PagesValues } from '@/kit/screen/FormScreen';
import type { MerchantForm } from '../Merchant';
import { chosenSpecialOrders } from '../specialOrders';
import type { merchantPages } from './merchantPages';

interface Choices extends PartyChoices {
  merchants?: ChosenBd;
  tenantSource?: { value?: string; label?: string };
  specialSkill?: string;
}

/** The fields' values, and the signer that some of them were filled in from. */
interface MerchantFormValues extends PagesValues<typeof merchantPages, Choices> {
  signer?: KnownSigner;
  enterpriseType?: string;
}

/** Values that only the form needs, and that aren't sent. */
const FORM_ONLY = ['signer'] as const;

/** Fields that only describe enterprises. They aren't sent for a person, even if they were stored. */
const OF_ENTERPRISES = [
  'enterpriseType',
  'personnelSize',
  'keyDecisionMaker',
  'decisionMakerTel',
  'decisionMakerAge',
  'decisionMakerPosition',
] as const;

const NO_INVOICES = { specialInvoice: false, ordinaryInvoice: false, noInvoice: false };

/** Builds the request from the form's values. */
export function merchantRequest(property: PartyNature, values: MerchantFormValues): MerchantForm {
  const { addr, otherAddress, enterprise, idCard, merchants, tenantSource, ...others } = values;
  const { bankAddress, invoice, specialSkill, ...plain } = others;
  const [own, invoiceInfo] = withoutInvoiceInfo(plain);
  const form: Partial<MerchantForm> = {
    ...omit(own, isPersonal(property) ? [...FORM_ONLY, ...OF_ENTERPRISES] : FORM_ONLY),
    ...signerRequest(own),
    ...bankPlaceRequest('bank', bankAddress),
    ...addressRequest({ addr, otherAddress }),
    ...NO_INVOICES,
    ...chosenInvoices(invoice),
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
  };
  return omitBy(form, isNil) as MerchantForm;
}
