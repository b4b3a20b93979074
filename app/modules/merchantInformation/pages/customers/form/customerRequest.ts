import { isNil, omit, omitBy } from 'es-toolkit';
import type { FormValues } from '@/form/fields';
import type { AddressSelection } from '@/form/regions/addressSelection';
import type { FileAttachment } from '@/form/attachments/FileAttachment';
import { bankPlaceRequest } from '@/modules/component/party/form/bankPlace';
import { withoutInvoiceInfo } from '@/modules/component/party/form/invoiceFields';
import { addressRequest, type PartyAddress } from '@/modules/component/party/form/partyAddress';
import { chosenInvoices } from '@/modules/component/party/invoiceKinds';
import type { PartyNature } from '@/modules/component/party/partyCodes';
import type { CustomerForm } from '../Customer';

interface CustomerValues extends Partial<Omit<CustomerForm, 'addr' | 'idCardFront' | 'idCardBack'>> {
  signer?: unknown;
  addr?: PartyAddress;
  otherAddress?: string;
  customerSource?: string[];
  enterprise?: { id?: string };
  idCardFront?: { idCardFront?: FileAttachment[] };
  idCardBack?: { idCardBack?: FileAttachment[] };
  sales?: { value?: string; label?: string; mobile?: string };
  invoice?: string;
  invoiceBankAddress?: Partial<AddressSelection>;
}

/** What the form holds for its own use. */
const HELD = ['signer'] as const;

/** What is sent to save a customer. */
export function customerRequest(nature: PartyNature, values: FormValues): CustomerForm {
  const { addr, otherAddress, customerSource, enterprise, idCardFront, idCardBack, ...others } =
    values as CustomerValues;
  const { sales, invoice, invoiceBankAddress, ...plain } = others;
  const [own, invoiceInfo] = withoutInvoiceInfo(plain);
  const form: Partial<CustomerForm> = {
    ...omit(own, HELD),
    contractSignerName: own.contractSignerName?.trim(),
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
