import { isNil, omit, omitBy } from 'es-toolkit';
import { bankPlaceRequest } from '@/modules/component/party/form/bankPlace';
import { withoutInvoiceInfo } from '@/modules/component/party/form/invoiceFields';
import { addressRequest } from '@/modules/component/party/form/partyAddress';
import type { ChosenBd, PartyChoices } from '@/modules/component/party/form/partyFields';
import { type KnownSigner, signerRequest } from '@/modules/component/party/form/useSignatory';
import { chosenInvoices } from '@/modules/component/party/invoiceKinds';
import type { PartyNature } from '@/modules/component/party/partyCodes';
import type { PagesValues } from '@/kit/screen/FormScreen';
import type { CustomerForm } from '../Customer';
import type { customerPages } from './customerPages';

interface Choices extends PartyChoices {
  customerSource?: string[];
  sales?: ChosenBd;
}

/** The fields' values, and the signer that some of them were filled in from. */
interface CustomerValues extends PagesValues<typeof customerPages, Choices> {
  signer?: KnownSigner;
}

/** Values that only the form needs, and that aren't sent. */
const FORM_ONLY = ['signer'] as const;

/** Builds the request from the form's values. */
export function customerRequest(nature: PartyNature, values: CustomerValues): CustomerForm {
  const { addr, otherAddress, customerSource, enterprise, idCardFront, idCardBack, ...others } = values;
  const { sales, invoice, invoiceBankAddress, ...plain } = others;
  const [own, invoiceInfo] = withoutInvoiceInfo(plain);
  const form: Partial<CustomerForm> = {
    ...omit(own, FORM_ONLY),
    ...signerRequest(own),
    ...bankPlaceRequest('invoiceBank', invoiceBankAddress),
    ...addressRequest({ addr, otherAddress }),
    ...chosenInvoices(invoice),
    customerSourceId: customerSource?.[0],
    customerSourceSubId: customerSource?.[1],
    enterpriseId: enterprise?.id,
    idCardFront: idCardFront?.idCardFront,
    idCardBack: idCardBack?.idCardBack,
    nature,
    salesBdId: sales?.value,
    salesBdName: sales?.label,
    salesBdPhone: sales?.mobile,
    invoiceInfoAddDTO: invoiceInfo,
    invoiceId: invoiceInfo.id,
  };
  return omitBy(form, isNil) as CustomerForm;
}
