import { api } from '@/api/api';
import { BASE_URL } from '@/config/env';
import { DownloadExcelFile } from '@/services/documents/DownloadFile';
import { documentPath, isBill, spreadsheetPath } from '@/services/documents/documentAddress';
import type { PdfAttachment } from '@/services/documents/PdfAttachment';
import { loadForNextStep } from '../screen/loadForNextStep';

function downloadSpreadsheet(document: PdfAttachment): void {
  const path = spreadsheetPath(document);
  const { fileName, title = '' } = document;
  if (path) DownloadExcelFile({ url: BASE_URL + path, fileName: fileName || `${title}.xlsx` });
  else $toast('该文件没有可下载的表格');
}

const show = (url: string, { prohibitDownload, fileName }: PdfAttachment) =>
  $navigate('PdfView', { url, prohibitDownload, ...(fileName && { fileName }) });

/** Gets a signature from the server, and returns the address at which it generates the document. */
async function addressOf(document: PdfAttachment): Promise<string> {
  const { id, pdfTemplate } = document;
  const sign = isBill(document) ? api.pdf.signBill : api.pdf.sign;
  return BASE_URL + documentPath(document, await sign({ id, pdfTemplate }));
}

/** League documents are generated first, and only then have an address. */
async function leagueAddressOf(document: PdfAttachment): Promise<string> {
  if (isBill(document)) return addressOf(document);
  const { id, pdfTemplate, subjectId } = document;
  const sign = await api.pdf.leagueSign({ id, pdfTemplate });
  $toast('文件打开中，请稍等！');
  return document.electronicSeal
    ? api.pdf.leagueExportWithSeal({ id, pdfTemplate, sign, subjectId })
    : api.pdf.leagueExport({ id, pdfTemplate, sign });
}

/** Shows a document of an order, a contract or a bill, or downloads its spreadsheet. */
export async function openPdfDocument(document: PdfAttachment): Promise<void> {
  const { isIntermediateMode, orderAttachmentList } = document;
  if (!isIntermediateMode) return open(document, addressOf);
  if (!orderAttachmentList?.length) return $toast('没有签约文件');
  $navigate('PdfAndImageView', { value: orderAttachmentList });
}

/** @public */
export const openLeaguePdfDocument = (document: PdfAttachment): Promise<void> =>
  open(document, leagueAddressOf);

async function open(document: PdfAttachment, address: typeof addressOf): Promise<void> {
  if (document.mode === 'excel') return downloadSpreadsheet(document);
  const url = await loadForNextStep(() => address(document));
  if (url) show(url, document);
}

/** Opens a document in the way that its record asks for. */
export async function openDocument(document: PdfAttachment): Promise<void> {
  const { url } = document;
  if (url) $navigate('PdfView', { ...document, url });
  else await (document.isLeague ? openLeaguePdfDocument : openPdfDocument)(document);
}
