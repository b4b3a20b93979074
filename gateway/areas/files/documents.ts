import { area, type Call } from '../../Area';
import { type DocumentQuery, signatureOf } from './signedDocuments';
import { requireFields } from '../../refuse';

const sign = (_call: Call, document: DocumentQuery) => {
  requireFields(document, { id: '单据', pdfTemplate: '文件类型' });
  return signatureOf(document);
};

/** The address of a joint venture's document. The app gets the document's signature first, and sends it here. */
const exported =
  (seal: '' | '-with-seal') =>
  ({ origin }: Call, { id = '', pdfTemplate = '', sign: signature = '' }: DocumentQuery) => {
    const query = new URLSearchParams({ id, pdfTemplate, sign: signature });
    return `${origin}/api/server/v1/crmapp/pdf/export${seal}?${query.toString()}`;
  };

/** Signs documents, so that the app can load them. `pages/documentPages.ts` creates the PDFs. */
export const documents = area({
  title: '文件签名',
  handlers: {
    'pdf.sign': sign,
    'pdf.signBill': sign,
    'pdf.leagueSign': sign,
    'pdf.leagueExport': exported(''),
    'pdf.leagueExportWithSeal': exported('-with-seal'),
  },
});
