import { statusColors, statusFinishedArray } from '@/config/enums/billStatus';
import type { TagRecord } from '@/kit/display/TagRow';
import { type BillSide, billSides } from './billSides';

interface HasStatus {
  status?: string;
}

/** The tag that tells where a bill stands. */
export function billTag({ status = '' }: HasStatus, side: BillSide): TagRecord | undefined {
  const tag = statusColors[status];
  return tag && status === 'CONFIRMED' ? { ...tag, name: billSides[side].confirmed } : tag;
}

export const isConfirmed = (status = ''): boolean => statusFinishedArray.includes(status);

/** Whether a bill stands in one of the states. */
export const billHasStatus =
  (...states: string[]) =>
  ({ status = '' }: HasStatus): boolean =>
    states.includes(status);

/** Confirmed, and on its way to the merchant. */
export const isSettling = billHasStatus(
  'CONFIRMED',
  'SETTLE_ABLE',
  'SETTLE_IN_THE',
  'SETTLE_COMPLETED',
  'SETTLE_FAILED',
);
