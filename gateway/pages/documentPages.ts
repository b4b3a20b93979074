import { documentTitle, pdfOf, signatureOf } from '../areas/files/signedDocuments';
import type { Page } from './pages';

/** A contract, order or bill as PDF. The address has to contain the document's signature. */
const documentPage: Page = ({ request }) => {
  const { id = '', sign, electronicSeal } = request.query;
  if (sign !== signatureOf(request.query)) {
    return { status: 200, body: { success: false, code: 403, desc: '文件签名无效' } };
  }
  const isSealed = electronicSeal === 'true' || request.path.endsWith('-with-seal');
  const lines = [documentTitle(request.query), `编号：${id}`, isSealed ? '（已加盖电子签章）' : ''];
  return { status: 200, headers: { 'content-type': 'application/pdf' }, body: pdfOf(lines) };
};

const PLACES = [
  'server/v1/crmapp/pdf/export',
  'server/v1/crmapp/customer-contract/export',
  'server/v1/crmapp/tenant-contract/export',
  'billing/v1/common/pdf/app-export',
];

/** Each document has a second address, for the copy with the electronic seal. */
export const documentPages: Record<string, Page> = Object.fromEntries(
  PLACES.flatMap(place => [place, `${place}-with-seal`]).map(place => [`/api/${place}`, documentPage]),
);
