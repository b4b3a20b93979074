import type { Area, Handler } from '../Area';
import { type DocumentQuery, signatureOf } from '../model/documents';

const sign: Handler = (_call, document: DocumentQuery) => signatureOf(document);

/** League documents have an address of their own once they are signed. */
const exported: Handler = ({ origin }, { id = '', pdfTemplate = '', sign: signature = '' }: DocumentQuery) =>
  `${origin}/api/server/v1/crmapp/pdf/export?${new URLSearchParams({ id, pdfTemplate, sign: signature }).toString()}`;

/** Documents are made at addresses outside the catalog, see pages/documentPages.ts. */
export const documents: Area = {
  title: '文件签名',
  handlers: {
    'pdf.sign': sign,
    'pdf.signBill': sign,
    'pdf.leagueSign': sign,
    'pdf.leagueExport': exported,
    'pdf.leagueExportWithSeal': exported,
  },
};
