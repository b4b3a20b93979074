import { isNil, omit, omitBy, pick } from 'es-toolkit';
import type { FormValues } from '@/form/fields';
import type { FileAttachment } from '@/form/upload/UploadResult';
import { joinAddress } from '@/modules/component/party/form/addressSupplement';
import type { PartyValues } from '@/modules/component/party/form/PartyForm';
import { isEnterprise } from '@/modules/component/party/partyCodes';
import type { CustomerAddress, InvoiceInfo } from '../Customer';

interface BaseValues {
  addr?: CustomerAddress;
  otherAddress?: string;
  contractSignerName?: string;
  customerSource?: string[];
  enterprise?: { id?: string };
  idCardFront?: { idCardFront?: FileAttachment[] };
  idCardBack?: { idCardBack?: FileAttachment[] };
  sales?: { value?: string; label?: string; mobile?: string };
}

export const REGION_KEYS = [
  'provinceName',
  'provinceCode',
  'cityName',
  'cityCode',
  'districtName',
  'districtCode',
] as const;

/** Keys of the pages that the server gets under other names. */
const REWRITTEN = [
  'addr',
  'otherAddress',
  'customerSource',
  'enterprise',
  'idCardFront',
  'idCardBack',
  'sales',
];

const invoiceFlags = (choice: unknown) =>
  choice === 'ALL'
    ? { specialInvoice: true, ordinaryInvoice: true }
    : { ...(typeof choice === 'string' && choice && { [choice]: true }) };

function bankPlace(address: unknown): FormValues {
  const { provinceName, provinceCode, cityName, cityCode } = (address ?? {}) as CustomerAddress;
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
  const { addr, otherAddress, customerSource, enterprise, idCardFront, idCardBack, sales } =
    base as BaseValues;
  const invoiceInfo = invoice as InvoiceInfo;
  return omitBy(
    {
      ...omit(base, REWRITTEN),
      ...omit(business, ['invoice']),
      ...(isEnterprise(nature) && {
        ...omit(collection, ['invoiceBankAddress']),
        ...bankPlace(collection.invoiceBankAddress),
      }),
      addr: addr && { ...addr, address: joinAddress(addr.address ?? '', otherAddress) },
      customerSourceId: customerSource?.[0],
      customerSourceSubId: customerSource?.[1],
      enterpriseId: enterprise?.id,
      idCardFront: idCardFront?.idCardFront,
      idCardBack: idCardBack?.idCardBack,
      nature,
      salesBdId: sales?.value,
      salesBdName: sales?.label,
      salesBdPhone: sales?.mobile,
      ...pick(addr ?? {}, [...REGION_KEYS]),
      invoiceInfoAddDTO: invoiceInfo,
      invoiceId: invoiceInfo.id,
      ...invoiceFlags(business.invoice),
    },
    isNil,
  );
}
