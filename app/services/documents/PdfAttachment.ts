import type { StoredFile } from './StoredFile';

declare module '@/api/Calls' {
  interface Calls {
    /** Documents are made for whoever has their signature. */
    'pdf.sign': (query: DocumentToSign) => string;
    'pdf.signBill': (query: DocumentToSign) => string;
    'pdf.leagueSign': (query: DocumentToSign) => string;
    /** Answers with the address of the document. */
    'pdf.leagueExport': (query: DocumentToSign & { sign: string }) => string;
    'pdf.leagueExportWithSeal': (query: DocumentToSign & { sign: string; subjectId?: string }) => string;
  }
}

interface DocumentToSign {
  id: string;
  pdfTemplate: string;
}

/** A document that the server makes on demand, as orders, contracts and bills refer to it. */
export interface PdfAttachment {
  /** Of the order, contract or bill. */
  id?: string;
  pdfTemplate?: string;
  title?: string;
  /** The name of a download. */
  fileName?: string;
  /** The copy that carries the electronic seal of this party. */
  electronicSeal?: boolean;
  subjectId?: string;
  prohibitDownload?: boolean;
  /** The spreadsheet of a bill. */
  mode?: 'excel';
  /** An intermediary order has no document of its own: its signed files were uploaded. */
  isIntermediateMode?: boolean;
  orderAttachmentList?: StoredFile[] | null;
  isLeague?: boolean;
  /** Where the document is, if it has been made already. */
  url?: string;
}
