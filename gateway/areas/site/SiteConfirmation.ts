import type { FileAttachment } from '@/form/attachments/FileAttachment';

/** A list of devices whose arrival on the site, or whose departure from it, the customer has to confirm. */
export interface SiteConfirmation {
  id: string;
  applyId: string;
  createTime: string;
  deviceIds: string[];
  /** Photos of the signed paper. Without them, the customer confirms through a link. */
  paper?: FileAttachment[];
  /** The person who confirms for the customer. */
  signer?: { name: string; phone: string; idCardNumber?: string };
  confirmTime?: string;
  /** Confirmed by the system, as the customer didn't respond in time. */
  isAuto?: boolean;
  rejectedReason?: string;
}
