import type { FileAttachment } from '@/form/attachments/FileAttachment';

/** What the customer has to confirm: that devices have come, or that they may go. */
export interface ConfirmationSheet {
  id: string;
  applyId: string;
  createTime: string;
  deviceIds: string[];
  /** Photos of the signed paper; without them the customer confirms by a link. */
  paper?: FileAttachment[];
  /** Who confirms. */
  signer?: { name: string; phone: string; idCardNumber?: string };
  confirmTime?: string;
  /** The customer let the time pass. */
  isAuto?: boolean;
  rejectedReason?: string;
}
