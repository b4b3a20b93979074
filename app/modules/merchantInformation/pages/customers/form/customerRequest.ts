import { isNil, omit, omitBy } from 'es-toolkit';
import type { FormValues } from '@/form/fields';
import type { AddressSelection } from '@/form/regions/addressSelection';
import type { FileAttachment } from '@/form/attachments/FileAttachment';
import { addressRequest, type PartyAddress } from '@/modules/component/party/form/partyAddress';
import type { PartyValues } from '@/modules/component/party/form/PartyForm';
import { chosenInvoices } from '@/modules/component/party/invoiceKinds';

interface BaseValues {
  addr?: PartyAddress;
  otherAddress?: string;
  customerSource?: string[];
  enterprise?: { id?: string };
  idCardFront?: { idCardFront?: FileAttachment[] };
  idCardBack?: { idCardBack?: FileAttachment[] };
  sales?: { value?: string; label?: string; mobile?: string };
}

function bankPlace(address: Partial<AddressSelection> = {}) {
  const { provinceName, provinceCode, cityName, cityCode } = address;
  return {
    invoiceBankProvinceName: provinceName,
    invoiceBankProvinceCode: provinceCode,
    invoiceBankCityName: cityName,
    invoiceBankCityCode: cityCode,
  };
}

/** What is sent to save a customer, made of the pages of its form. */
export function customerRequest(nature: string, pages: PartyValues): FormValues {
  const { base = {}, business = {}, collection = {}, invoice = {} } = pages;
  const { addr, otherAddress, customerSource, enterprise, idCardFront, idCardBack, sales, ...person } =
    base as BaseValues;
  return omitBy(
    {
      ...person,
      ...omit(business, ['invoice']),
      ...omit(collection, ['invoiceBankAddress']),
      ...bankPlace(collection.invoiceBankAddress as AddressSelection | undefined),
      ...addressRequest({ addr, otherAddress }),
      ...chosenInvoices(business.invoice as string | undefined),
      customerSourceId: customerSource?.[0],
      customerSourceSubId: customerSource?.[1],
      enterpriseId: enterprise?.id,
      idCardFront: idCardFront?.idCardFront,
      idCardBack: idCardBack?.idCardBack,
      nature,
      salesBdId: sales?.value,
      salesBdName: sales?.label,
      salesBdPhone: sales?.mobile,
      invoiceInfoAddDTO: invoice,
      invoiceId: invoice.id,
    },
    isNil,
  );
}
