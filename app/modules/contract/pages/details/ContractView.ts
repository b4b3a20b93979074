import type { FileAttachment } from '@/form/attachments/FileAttachment';
import type { Tag } from '@/kit/display/TagRow';
import type { RecordSection } from '@/kit/screen/RecordSections';

/** The fields that the contracts of customers and merchants have in common. */
export interface ContractRecord {
  id: string;
  status?: string;
  failureCause?: string;
  createTime?: string;
  signDate?: string;
  cooperationMode?: string;
  contractAttachmentList?: FileAttachment[];
}

/** How the contracts of customers, or those of merchants, are shown, and what can be done with them. */
export interface ContractView<Rec extends ContractRecord> {
  load: (query: { id: string }) => Promise<Rec>;
  title: (contract: Rec) => string | undefined;
  code: (contract: Rec) => string | undefined;
  tags: (contract: Rec) => Tag[];
  /** The sections about both parties, and about the signed documents. */
  parties: (contract: Rec) => RecordSection[];
  /** The section with the other party's bank account; undefined if the contract needs none. */
  payment: (contract: Rec) => RecordSection | undefined;

  /** The permissions that the actions need. */
  codes: Record<'cancelContract' | 'changeContract' | 'uploadContract' | 'downloadContract', string>;
  /** Whether the contract is managed elsewhere, and can't be changed in the app. */
  isReadOnly?: (contract: Rec) => boolean;
  cancel: (query: { id: string }) => Promise<unknown>;
  change: (contract: Rec) => void;
  upload: 'UploadContractImage' | 'CustomerUploadContractImage';
  download: (contract: Rec) => ContractDownload;
}

/** What the server needs to know to make a copy of the contract. */
export interface ContractDownload {
  pdfTemplate: 'CUSTOMER_CONTRACT' | 'TENANT_CONTRACT';
  /** The name of the other party, which becomes part of the file name. */
  partner?: string;
  /** Our company, whose seal the copy can have. */
  subjectId?: string;
}
