import { api } from '@/api/api';
import { type ApprovalRow, showApproval } from '@/kit/dialogs/showApproval';
import { Authority } from '@/stores/Authority';
import type { OrderDetail } from '../OrderDetail';
import { ORDER_CODES, type OrderKind } from '../orderSides';
import { orderHasStatus, type OrderAction } from '../orderState';

declare module '@/api/Calls' {
  interface Calls {
    'order.enterApprovalResultList': (query: { id: string }) => ApprovalReply | undefined;
    'order.tenantOrderApprovalProgress': (query: { id: string }) => ApprovalReply | undefined;
    'order.tenantOrderApprovalResult': (query: { id: string }) => ApprovalReply | undefined;
    'leagueOrder.orderApprovalResultList': (query: { orderId: string }) => ApprovalReply | undefined;
  }
}

interface ApprovalInfo {
  approveName?: string;
  /** WAIT_APPROVAL, APPROVAL_FAILED, or another code. */
  approvalStatus?: string;
  approvalStatusDesc?: string;
  /** The person or role that decides. */
  approvalNode?: string;
  approvalOpinion?: string;
}

interface ApprovalReply extends ApprovalInfo {
  approveInfoList?: ApprovalInfo[] | null;
}

/** The rows about the approvals of an order. If there are several, each has its name as the heading. */
function approvalRows(reply: ApprovalReply = {}): ApprovalRow[] {
  const approvals = reply.approveInfoList?.length ? reply.approveInfoList : [reply];
  return approvals.flatMap(({ approveName, approvalStatus, ...approval }): ApprovalRow[] => {
    const isOpen = approvalStatus === 'WAIT_APPROVAL';
    return [
      {
        heading: approvals.length > 1 ? approveName || '订单纸质件审批' : undefined,
        name: '审批结果',
        value: approval.approvalStatusDesc,
        outcome: approvalStatus === 'APPROVAL_FAILED' ? 'refused' : 'other',
      },
      { name: '审批人', value: approval.approvalNode },
      ...(approval.approvalOpinion && !isOpen ? [{ name: '审批意见', value: approval.approvalOpinion }] : []),
    ];
  });
}

const isInReview = orderHasStatus('APPROVE_IN');

/** Returns a predicate for the approval of an early entry. Joint ventures have another field and other codes for it. */
const entryHasStatus =
  (field: 'enterApproveStatus' | 'entryApproveStatus', ...codes: string[]) =>
  (order: OrderDetail) =>
    codes.includes(order[field] ?? '');

const waitsForEntry = entryHasStatus('enterApproveStatus', 'APPROVING', 'APPROVE_REJECT');

const SIDES = {
  customer: {
    codes: ORDER_CODES.customer,
    waitsForEntry,
    load: ({ id }: OrderDetail) => api.order.enterApprovalResultList({ id }),
  },
  tenant: {
    codes: ORDER_CODES.tenant,
    waitsForEntry,
    load: (order: OrderDetail) => {
      const { id } = order;
      if (waitsForEntry(order)) return api.order.enterApprovalResultList({ id });
      return isInReview(order)
        ? api.order.tenantOrderApprovalProgress({ id })
        : api.order.tenantOrderApprovalResult({ id });
    },
  },
  league: {
    codes: Authority.leagueOrder,
    waitsForEntry: entryHasStatus('entryApproveStatus', 'APPROVAL', 'REJECTED'),
    load: ({ id: orderId }: OrderDetail) => api.leagueOrder.orderApprovalResultList({ orderId }),
  },
};

/** The actions that show the approval of an order on paper, or of an early entry. At most one of them is offered. */
export function orderApprovals(side: OrderKind): OrderAction[] {
  const { codes, waitsForEntry: waits, load } = SIDES[side];
  const open = (title: string) => (order: OrderDetail) =>
    showApproval({ title, load: async () => approvalRows(await load(order)) });
  const icon = 'order_icon';
  return [
    {
      name: '审批进度',
      icon,
      code: codes.approvalProgress,
      when: isInReview,
      run: open('查看审批进度'),
    },
    {
      name: '审批进度',
      icon,
      code: codes.approvalResult,
      when: order => !isInReview(order) && waits(order),
      run: open('查看审批结果'),
    },
    {
      name: '审批结果',
      icon,
      code: codes.approvalResult,
      when: order => orderHasStatus('APPROVE_NO_PASS')(order) && !waits(order),
      run: open('查看审批结果'),
    },
  ];
}
