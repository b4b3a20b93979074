import { ORDER_TRANSFER_STATUS, ORDER_TYPE } from '@/config/enums/leaseEnums';
import { isIntermediateMode } from '@/modules/component/opportunity/cooperationMode';
import type { Action } from '@/kit/screen/Action';
import type { OrderDetail } from './OrderDetail';

export type OrderAction = Action<OrderDetail>;

/** Whether an order stands in one of the states; their codes are those of ORDER_STATUS, and END for joint ventures. */
export const orderHasStatus =
  (...states: string[]) =>
  ({ status = '' }: OrderDetail) =>
    states.includes(status);

export const isSigned = orderHasStatus('COMPLETED_SIGN');

/** It can still be changed or given up. */
export const isUnsigned = orderHasStatus('WAIT_START_SIGN', 'WAIT_SIGN');

export const isIntermediary = ({ cooperationMode }: OrderDetail) => isIntermediateMode(cooperationMode);

/** A person's order whose place that of an enterprise has taken. */
export const isReplaced = ({ orderType, transferEnterpriseOrderStatus }: OrderDetail) =>
  orderType === ORDER_TYPE.ORDINARY && transferEnterpriseOrderStatus === ORDER_TRANSFER_STATUS.TRANSFERED;

/** Without its framework contract an order can't be signed any more, and nothing else can be done with it. */
export const isVoid = (order: OrderDetail) => !isSigned(order) && order.contractStatus === 'CANCELLED';

/** Order and framework contract are signed together. */
export const isSignedWithContract = ({ status, contractStatus }: OrderDetail) =>
  status === 'WAIT_SIGN' && contractStatus === 'WAIT_SIGN';
