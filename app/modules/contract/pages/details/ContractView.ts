import type { FileAttachment } from '@/form/attachments/FileAttachment';
import type { Tag } from '@/kit/display/TagRow';
import type { RecordSection } from '@/kit/screen/RecordSections';

/** What the contracts of both sides tell alike. */
export interface ContractRecord {
  id: string;
  status?: string;
  failureCause?: string;
  createTime?: string;
  signDate?: string;
  cooperationMode?: string;
  contractAttachmentList?: FileAttachment[];
}

/** How the contracts of one side are shown, and what can be done with them. */
export interface ContractView<Rec extends ContractRecord> {
  load: (query: { id: string }) => Promise<Rec>;
  title: (contract: Rec) => string | undefined;
  code: (contract: Rec) => string | undefined;
  tags: (contract: Rec) => Tag[];
  /** Both parties, and what was signed. */
  parties: (contract: Rec) => RecordSection[];
  /** The other party's bank account, where that is asked for. */
  payment: (contract: Rec) => RecordSection | undefined;

  /** The permissions that the actions take. */
  codes: Record<'cancelContract' | 'changeContract' | 'uploadContract' | 'downloadContract', string>;
  /** Some contracts are kept elsewhere: here they can only be read. */
  isReadOnly?: (contract: Rec) => boolean;
  cancel: (query: { id: string }) => Promise<unknown>;
  change: (contract: Rec) => void;
  upload: 'UploadContractImage' | 'CustomerUploadContractImage';
  download: (contract: Rec) => ContractDownload;
}

/** What a copy of the contract is made with. */
export interface ContractDownload {
  pdfTemplate: 'CUSTOMER_CONTRACT' | 'TENANT_CONTRACT';
  /** Whom the operator signs with: the copy is named after them. */
  partner?: string;
  /** The operator's company, whose seal a copy can carry. */
  subjectId?: string;
}
