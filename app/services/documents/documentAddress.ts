import type { PdfAttachment } from './PdfAttachment';

const BILL_TEMPLATES = [
  'CUSTOMER_BILL',
  'MERCHANT_BILL',
  'CUSTOMER_INTERMEDIATE_BILL',
  'TENANT_INTERMEDIATE_BILL',
  'TENANT_COMMISSION_BILL',
];

export const isBill = ({ pdfTemplate = '' }: PdfAttachment) => BILL_TEMPLATES.includes(pdfTemplate);

/** The server has separate paths for the documents of contracts. */
const FOLDERS: Record<string, string | undefined> = {
  CUSTOMER_CONTRACT: 'customer-contract',
  TENANT_CONTRACT: 'tenant-contract',
};

const SPREADSHEETS: Record<string, string | undefined> = {
  CUSTOMER_BILL: 'customer',
  MERCHANT_BILL: 'merchant',
};

type Query = Record<string, string | boolean | undefined>;

/** Builds a query string, without the fields that have no value. */
const queryOf = (fields: Query) =>
  Object.entries(fields)
    .filter(([, value]) => value !== undefined && value !== null)
    .map(([name, value]) => `${name}=${encodeURIComponent(String(value))}`)
    .join('&');

/** The signature of a bill may already be URL-encoded. This keeps it from being encoded twice. */
const billQueryOf = (fields: Query) => queryOf(fields).replace(/%25([0-9a-f]{2})/gi, '%$1');

/**
 * The path of a generated document on the gateway. The signature in it lets anybody read the document. `purpose` says
 * why it is fetched, if not just to be displayed.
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

/** The path of a bill's spreadsheet on the gateway. Returns undefined for documents without one. */
export function spreadsheetPath({ id, pdfTemplate = '' }: PdfAttachment): string | undefined {
  const side = SPREADSHEETS[pdfTemplate];
  return side && `billing/v1/crmapp/bill/${side}/export?${queryOf({ billId: id })}`;
}

/** Tells the server, by a parameter, that a document is downloaded. Addresses of data in memory stay as they are. */
export function downloadAddress(address: string): string {
  if (!/^https?:/i.test(address)) return address;
  const [, page = '', fragment = ''] = /^([^#]*)(.*)$/s.exec(address) ?? [];
  return `${page}${page.includes('?') ? '&' : '?'}typeEnum=DOWNLOAD_CONTRACT${fragment}`;
}
