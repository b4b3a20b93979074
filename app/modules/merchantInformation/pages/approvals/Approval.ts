import type { FileAttachment } from '@/form/attachments/FileAttachment';

export type ApprovalType = 'ENTERPRISE_INFO' | 'PERSONAL_INFO';

/** Papers that prove who a customer is, and what was decided about them. */
export interface Approval {
  id: string;
  type: ApprovalType;
  typeDesc?: string;
  /** WAIT_APPROVE, APPROVED or REJECTED */
  status?: string;
  statusDesc?: string;
  customerName?: string;
  salesBdName?: string;
  createTime?: string;
  approver?: string | null;
  approveTime?: string | null;
  rejectedReason?: string | null;
  unifiedSocialCreditCode?: string;
  legalPerson?: string;
  contractSignerName?: string;
  contractSignerIdNumber?: string | null;
  contractSignerPhone?: string;
  authorizationLetter?: FileAttachment[] | null;
  idCardFront?: FileAttachment[] | null;
  idCardBack?: FileAttachment[] | null;
}

export const isWaiting = ({ status }: Approval): boolean => status === 'WAIT_APPROVE';

/** A decision stands only when the server says so. */
export async function mustBeTrue(answer: Promise<unknown>): Promise<void> {
  if ((await answer) !== true) throw new Error('服务器开小差，请稍后再试~！');
}
