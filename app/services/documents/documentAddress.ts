import type { PdfAttachment } from './PdfAttachment';

const BILL_TEMPLATES = [
  'CUSTOMER_BILL',
  'MERCHANT_BILL',
  'CUSTOMER_INTERMEDIATE_BILL',
  'TENANT_INTERMEDIATE_BILL',
  'TENANT_COMMISSION_BILL',
];

export const isBill = ({ pdfTemplate = '' }: PdfAttachment) => BILL_TEMPLATES.includes(pdfTemplate);

/** Contracts have folders of their own. */
const FOLDERS: Record<string, string | undefined> = {
  CUSTOMER_CONTRACT: 'customer-contract',
  TENANT_CONTRACT: 'tenant-contract',
};

const SPREADSHEETS: Record<string, string | undefined> = {
  CUSTOMER_BILL: 'customer',
  MERCHANT_BILL: 'merchant',
};

type Query = Record<string, string | boolean | undefined>;

/** A query without what has no value. */
const queryOf = (fields: Query) =>
  Object.entries(fields)
    .filter(([, value]) => value !== undefined && value !== null)
    .map(([name, value]) => `${name}=${encodeURIComponent(String(value))}`)
    .join('&');

/** Bills come with a signature that may be encoded already; what is raw is encoded once. */
const billQueryOf = (fields: Query) => queryOf(fields).replace(/%25([0-9a-f]{2})/gi, '%$1');

/**
 * Where the server makes a document, below the gateway's address. The signature lets anybody read it. `purpose` says
 * what it is fetched for, if not to be looked at.
 */
export function documentPath(document: PdfAttachment, sign: string, purpose?: { typeEnum: string }): string {
  const { id, pdfTemplate = '', electronicSeal = false } = document;
  const seal = electronicSeal ? '-with-seal' : '';
  const subjectId = electronicSeal ? document.subjectId : undefined;
  if (isBill(document)) {
    const query = billQueryOf({ id, pdfTemplate, sign, electronicSeal, subjectId });
    return `billing/v1/common/pdf/app-export${seal}?${query}`;
  }
  const query = queryOf({ id, pdfTemplate, sign, ...purpose, subjectId });
  return `server/v1/crmapp/${FOLDERS[pdfTemplate] ?? 'pdf'}/export${seal}?${query}`;
}

/** Where the server makes the spreadsheet of a bill; nothing for a document that has none. */
export function spreadsheetPath({ id, pdfTemplate = '' }: PdfAttachment): string | undefined {
  const side = SPREADSHEETS[pdfTemplate];
  return side && `billing/v1/crmapp/bill/${side}/export?${queryOf({ billId: id })}`;
}

/** Tells the server that a document is fetched to be kept. What is in memory has no server to tell. */
export function downloadAddress(address: string): string {
  if (!/^https?:/i.test(address)) return address;
  const [, page = '', fragment = ''] = /^([^#]*)(.*)$/s.exec(address) ?? [];
  return `${page}${page.includes('?') ? '&' : '?'}typeEnum=DOWNLOAD_CONTRACT${fragment}`;
}
