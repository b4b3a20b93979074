import type { PagedResult, PagedQuery } from '@/api/Calls';
import type { StoredPictures } from '@/form/attachments/FileAttachment';

declare module '@/api/Calls' {
  interface Calls {
    'approve.list': (query: ApprovalQuery) => PagedResult<CustomerInfoApproval>;
    /** Both `pass` and `reject` return true on success. */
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

/** Documents that prove a customer's identity, and the decision about them. */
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

/** Throws unless the server returns true, as a decision may fail without an error. */
export async function mustBeTrue(answer: Promise<boolean>): Promise<void> {
  if ((await answer) !== true) throw new Error('服务器开小差，请稍后再试~！');
}
