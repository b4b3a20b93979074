import { SIGN_METHOD } from '@/config/enums/leaseEnums';
import { colorBy } from '@/kit/display/colorBy';
import type { SignMethod } from './signMethods';

/**
 * The colours of orders and league orders. The last statuses of a row are those of league orders and their prepayments.
 */
export const orderStatusColor = colorBy({
  brown: ['WAIT_START_SIGN', 'WAIT_SIGN'],
  sapphire: ['APPROVE_IN'],
  red: ['APPROVE_NO_PASS'],
  gray: ['CANCEL', 'CUSTOMER_ORDER_CANCELLED'],
  green: ['COMPLETED_SIGN', 'FULL_AMOUNT', 'NOT_FULL_AMOUNT', 'APPROVE', 'END'],
});

export interface OrderStatus {
  status?: string;
  statusLabel?: string;
  statusDesc?: string;
  signMethod?: SignMethod | null;
}

const SIGNED_HOW: Record<string, string | undefined> = {
  [SIGN_METHOD.ONLINE_SIGN]: '线上',
  [SIGN_METHOD.OFFLINE_SIGN]: '线下',
};

/** The statuses that also show how the order is signed. */
const SIGNING = ['WAIT_SIGN', 'APPROVE_IN', 'APPROVE_NO_PASS', 'COMPLETED_SIGN'];

export const orderStatusText = ({ statusLabel, statusDesc }: OrderStatus): string =>
  statusLabel || statusDesc || '-';

/** 待签约(线上) */
export function signingStatusText(order: OrderStatus): string {
  const how = SIGNING.includes(order.status ?? '') && SIGNED_HOW[order.signMethod ?? ''];
  return orderStatusText(order) + (how ? `(${how})` : '');
}
