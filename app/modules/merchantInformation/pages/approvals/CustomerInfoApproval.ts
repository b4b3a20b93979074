import type { PagedResult, PagedQuery } from '@/api/Calls';
import type { StoredPictures } from '@/form/attachments/FileAttachment';

declare module '@/api/Calls' {
  interface Calls {
    'approve.list': (query: ApprovalQuery) => PagedResult<CustomerInfoApproval>;
    /** Both answer true when it is done. */
    'approve.pass': (form: { id: string }) => boolean;
    'approve.reject': (form: { id: string; rejectReason: string }) => boolean;
  }
}

interface ApprovalQuery extends PagedQuery {
  type: ApprovalType;
  status?: string;
  search?: string;
}

export type ApprovalType = 'ENTERPRISE_INFO' | 'PERSONAL_INFO';

/** Papers that prove who a customer is, and what was decided about them. */
export interface CustomerInfoApproval {
  id: string;
  type: ApprovalType;
  typeDesc?: string;
  /** WAIT_APPROVE, APPROVED or REJECTED */
  status?: string;
  statusDesc?: string;
  customerName?: string;
  salesBdName?: string;
  createTime?: string;
  approver?: string;
  approveTime?: string;
  rejectedReason?: string;
  unifiedSocialCreditCode?: string;
  legalPerson?: string;
  contractSignerName?: string;
  contractSignerIdNumber?: string;
  contractSignerPhone?: string;
  authorizationLetter?: StoredPictures;
  idCardFront?: StoredPictures;
  idCardBack?: StoredPictures;
}

export const isWaiting = ({ status }: CustomerInfoApproval): boolean => status === 'WAIT_APPROVE';

/** A decision stands only when the server says so. */
export async function mustBeTrue(answer: Promise<boolean>): Promise<void> {
  if ((await answer) !== true) throw new Error('服务器开小差，请稍后再试~！');
}
