import type { PdfAttachment } from '@/services/documents/PdfAttachment';
import type { StoredFile } from '@/services/documents/StoredFile';
import { OPEN_URL } from '@/services/phone/OPEN_URL';
import { pictureAddress } from '@/VyComponent/base/picture/pictureAddress';
import { openDocument, openPdfDocument } from '../documents/openPdfDocument';
import type { ShownItem } from './ShownItem';

/** Documents that the server makes, spreadsheets of bills, stored PDFs and pictures, any stored files. */
export type FileLinkType = 'pdf' | 'excel' | 'pdf&image' | 'fileList';

interface FileLink {
  text?: string;
  open: () => void;
}

const documentLinks =
  (open: (document: PdfAttachment) => Promise<void>) =>
  (documents: PdfAttachment[], item: ShownItem): FileLink[] =>
    documents.map(document => {
      const prohibitDownload = item.prohibitDownload || document.prohibitDownload;
      return {
        text: document.url ? document.fileName : document.title,
        open: () => void open({ ...document, prohibitDownload }),
      };
    });

const links: Record<FileLinkType, (files: (PdfAttachment & StoredFile)[], item: ShownItem) => FileLink[]> = {
  pdf: documentLinks(openDocument),
  excel: documentLinks(document => openPdfDocument({ ...document, mode: 'excel' })),
  'pdf&image': (files, { name }) =>
    files.map(({ fileName }, index) => ({
      text: fileName,
      open: () => $navigate('PdfAndImageView', { value: files, index, title: name }),
    })),
  fileList: files =>
    files.map(({ fileName, url }) => ({ text: fileName, open: () => void OPEN_URL(pictureAddress(url)) })),
};

/** The names that stand for a value's files, each with what opens it. An empty text stands for none. */
export const fileLinks = (type: FileLinkType, item: ShownItem): FileLink[] =>
  links[type]([item.value].flat().filter(Boolean) as PdfAttachment[], item);
