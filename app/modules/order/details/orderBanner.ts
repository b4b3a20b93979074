import type { SideName } from '@/modules/component/party/PARTIES';
import type { OrderDetail } from '../OrderDetail';
import { ORDER_SIDES } from '../orderSides';
import { orderHasStatus, isIntermediary, isSignedWithContract, isVoid } from '../orderState';

/**
 * The warning on an order, if there is one. `isAuthenticated` says whether the other party has verified their identity.
 * It is undefined while that isn't known.
 */
export function orderBanner(
  side: SideName,
  order: OrderDetail,
  isAuthenticated?: boolean,
): string | undefined {
  const { word } = ORDER_SIDES[side];
  if (isVoid(order)) return `${word}与【${order.subjectName || '-'}】的框架合同已取消，请重新创建并审核`;
  if (orderHasStatus('CANCEL')(order)) return order.cancelReason;
  if (!isSignedWithContract(order) || isAuthenticated === undefined) return undefined;
  return isAuthenticated
    ? `${word}已认证，可在线签署合同和订单。`
    : `${word}未认证，请下载打印合同及订单，一同签署。`;
}

const PROGRESS: Partial<Record<string, string>> = {
  UNSIGN: '居间模式，需出租方先完成签约，承租方再进行签约',
  SIGNING: '居间模式，出租方已完成签约，承租方可进行签约',
  SIGNED: '居间模式，出租方与承租方完成签约',
};

/** Says who signs next in intermediary mode, unless the order is cancelled. */
export const progressTip = (order: OrderDetail) =>
  isIntermediary(order) && !orderHasStatus('CANCEL')(order) ? PROGRESS[order.signProgress ?? ''] : undefined;
