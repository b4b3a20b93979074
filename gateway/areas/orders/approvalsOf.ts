import { compact } from 'es-toolkit';
import type { Order } from './Order';

const outcome = (approveName: string, isOpen: boolean, isRefused: boolean, reason: string) => ({
  approveName,
  approvalStatus: isOpen ? 'WAIT_APPROVAL' : isRefused ? 'APPROVAL_FAILED' : 'APPROVED',
  approvalStatusDesc: isOpen ? '审批中' : isRefused ? '审批不通过' : '审批通过',
  approvalNode: '业务管理员 沈立',
  approvalOpinion: isOpen ? '' : isRefused ? reason : '同意',
});

/** The approvals of an order, decided or pending: for its signed paper, and for machines that enter early. */
export const approvalsOf = ({ status, paper, entryApproval }: Order) => ({
  approveInfoList: compact([
    paper &&
      outcome(
        '订单纸质件审批',
        status === 'APPROVE_IN',
        status === 'APPROVE_NO_PASS',
        '公章不清晰，请重新上传',
      ),
    entryApproval &&
      outcome(
        '进场审批',
        entryApproval.status === 'WAIT',
        entryApproval.status === 'REFUSED',
        '请先完成企业订单签约',
      ),
  ]),
});
