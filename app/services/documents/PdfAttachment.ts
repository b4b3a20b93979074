import type { StoredFile } from './StoredFile';

declare module '@/api/Calls' {
  interface Calls {
    /** Returns the signature of a document. Anybody who has it can read the document. */
    'pdf.sign': (query: DocumentToSign) => string;
    'pdf.signBill': (query: DocumentToSign) => string;
    'pdf.leagueSign': (query: DocumentToSign) => string;
    /** Returns the address of the document. */
    'pdf.leagueExport': (query: DocumentToSign & { sign: string }) => string;
    'pdf.leagueExportWithSeal': (query: DocumentToSign & { sign: string; subjectId?: string }) => string;
  }
}

interface DocumentToSign {
  id: string;
  pdfTemplate: string;
}

/** A document that the server generates on demand for an order, a contract or a bill. */
export interface PdfAttachment {
  /** The id of the order, contract or bill. */
  id?: string;
  pdfTemplate?: string;
  title?: string;
  /** The name of the file when it is downloaded. */
  fileName?: string;
  /** Whether the document shows the electronic seal of the party `subjectId`. */
  electronicSeal?: boolean;
  subjectId?: string;
  prohibitDownload?: boolean;
  /** Requests the spreadsheet of a bill instead. */
  mode?: 'excel';
  /** Orders in the intermediary mode (居间) have no generated document, but uploaded files: `orderAttachmentList`. */
  isIntermediateMode?: boolean;
  orderAttachmentList?: StoredFile[] | null;
  isLeague?: boolean;
  /** The address of the document, if it has already been generated. */
  url?: string;
}
