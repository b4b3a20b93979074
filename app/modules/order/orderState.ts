import { ORDER_TRANSFER_STATUS, ORDER_TYPE } from '@/config/enums/leaseEnums';
import { isIntermediateMode } from '@/modules/component/opportunity/cooperationMode';
import type { Action } from '@/kit/screen/Action';
import type { OrderDetail } from './OrderDetail';

export type OrderAction = Action<OrderDetail>;

/** Returns a predicate for orders in one of these states: codes of ORDER_STATUS, or END for joint ventures. */
export const orderHasStatus =
  (...states: string[]) =>
  ({ status = '' }: OrderDetail) =>
    states.includes(status);

export const isSigned = orderHasStatus('COMPLETED_SIGN');

/** Whether an order can still be changed or cancelled. */
export const isUnsigned = orderHasStatus('WAIT_START_SIGN', 'WAIT_SIGN');

export const isIntermediary = ({ cooperationMode }: OrderDetail) => isIntermediateMode(cooperationMode);

/** Whether a person's order has been replaced by that of an enterprise. */
export const isReplaced = ({ orderType, transferEnterpriseOrderStatus }: OrderDetail) =>
  orderType === ORDER_TYPE.ORDINARY && transferEnterpriseOrderStatus === ORDER_TRANSFER_STATUS.TRANSFERED;

/** An unsigned order whose framework contract was cancelled can't be signed any more, so it has no actions. */
export const isVoid = (order: OrderDetail) => !isSigned(order) && order.contractStatus === 'CANCELLED';

/** Whether the framework contract isn't signed either, and has to be signed together with the order. */
export const isSignedWithContract = ({ status, contractStatus }: OrderDetail) =>
  status === 'WAIT_SIGN' && contractStatus === 'WAIT_SIGN';
