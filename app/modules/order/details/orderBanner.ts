import type { SideName } from '@/modules/component/party/PARTIES';
import type { OrderDetail } from '../OrderDetail';
import { ORDER_SIDES } from '../orderSides';
import { orderHasStatus, isIntermediary, isSignedWithContract, isVoid } from '../orderState';

/**
 * What must not be overlooked of an order. `isAuthenticated` says whether the other party has proved who they are, as far
 * as that is known.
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

/** Whose turn it is to sign an intermediary's orders, unless they are given up. */
export const progressTip = (order: OrderDetail) =>
  isIntermediary(order) && !orderHasStatus('CANCEL')(order) ? PROGRESS[order.signProgress ?? ''] : undefined;
