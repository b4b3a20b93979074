import { createHash } from 'node:crypto';

/** The query by which the app requests a document. */
export interface DocumentQuery {
  id?: string;
  pdfTemplate?: string;
  sign?: string;
}

/** A signature that gives access to this one document. */
export const signatureOf = ({ id = '', pdfTemplate = '' }: DocumentQuery): string =>
  createHash('sha1').update(`${pdfTemplate}/${id}`).digest('base64');

/** The address of a document. As it includes the signature, it can be opened without a login. */
export const documentAddress = (origin: string, document: { id: string; pdfTemplate: string }): string =>
  `${origin}/api/server/v1/crmapp/pdf/export?${new URLSearchParams({ ...document, sign: signatureOf(document) }).toString()}`;

const TITLES: Record<string, string | undefined> = {
  CUSTOMER_CONTRACT: '客户合同',
  TENANT_CONTRACT: '商户合同',
  CUSTOMER_ORDER: '客户订单',
  TENANT_ORDER: '商户订单',
  TENANT_INTERMEDIATE_ORDER: '居间商户订单',
  CUSTOMER_BILL: '客户账单',
  MERCHANT_BILL: '商户账单',
  CUSTOMER_INTERMEDIATE_BILL: '居间客户账单',
  TENANT_INTERMEDIATE_BILL: '居间商户账单',
  TENANT_COMMISSION_BILL: '服务费账单',
  ENTER_CONFIRM: '进场确认单',
  EXIT_CONFIRM: '退场确认单',
  DESK_SCHEDULE: '电子台班单',
  SUSPENSION_PROTOCOL: '设备报停协议',
};

export const documentTitle = ({ pdfTemplate = '' }: DocumentQuery) => TITLES[pdfTemplate] ?? '文件';

/** A finished document, in the format that records have for files. */
export const signedDocumentFile = (origin: string, document: { id: string; pdfTemplate: string }) => ({
  fileName: `${documentTitle(document)}.pdf`,
  url: documentAddress(origin, document),
});

/** A PDF page with these lines. The font isn't embedded, as every PDF reader has it. */
export function pdfOf(lines: readonly string[]): Buffer {
  const hex = (text: string) => Buffer.from(text, 'utf16le').swap16().toString('hex');
  const text = lines.map(line => `<${hex(line)}> Tj T*`).join('\n');
  const content = `BT /F 20 Tf 36 TL 60 760 Td\n${text}\nET`;
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    '<< /Type /Pages /Kids [3 0 R] /Count 1 >>',
    '<< /Type /Page /Parent 2 0 R /MediaBox [0 0 595 842] /Contents 4 0 R /Resources << /Font << /F 5 0 R >> >> >>',
    `<< /Length ${content.length} >>\nstream\n${content}\nendstream`,
    '<< /Type /Font /Subtype /Type0 /BaseFont /STSong-Light /Encoding /UniGB-UCS2-H /DescendantFonts [6 0 R] >>',
    '<< /Type /Font /Subtype /CIDFontType0 /BaseFont /STSong-Light /CIDSystemInfo << /Registry (Adobe) /Ordering (GB1) /Supplement 2 >> /FontDescriptor 7 0 R >>',
    '<< /Type /FontDescriptor /FontName /STSong-Light /Flags 6 /FontBBox [-25 -254 1000 880] /ItalicAngle 0 /Ascent 880 /Descent -120 /CapHeight 880 /StemV 93 >>',
  ];

  let file = '%PDF-1.4\n';
  const places = objects.map((object, index) => {
    const place = file.length;
    file += `${index + 1} 0 obj\n${object}\nendobj\n`;
    return `${String(place).padStart(10, '0')} 00000 n \n`;
  });
  const table = `xref\n0 ${objects.length + 1}\n0000000000 65535 f \n${places.join('')}`;
  const trailer = `trailer\n<< /Size ${objects.length + 1} /Root 1 0 R >>\nstartxref\n${file.length}\n%%EOF\n`;
  return Buffer.from(file + table + trailer, 'latin1');
}
