import { statusColors, statusFinishedArray } from '@/config/enums/billStatus';
import type { TagRecord } from '@/kit/display/TagRow';
import { type BillSide, billSides } from './billSides';

interface HasStatus {
  status?: string;
}

export function billTag({ status = '' }: HasStatus, side: BillSide): TagRecord | undefined {
  const tag = statusColors[status];
  return tag && status === 'CONFIRMED' ? { ...tag, name: billSides[side].confirmed } : tag;
}

export const isConfirmed = (status = ''): boolean => statusFinishedArray.includes(status);

/** Returns a predicate for bills in one of these states. */
export const billHasStatus =
  (...states: string[]) =>
  ({ status = '' }: HasStatus): boolean =>
    states.includes(status);

/** Whether a bill is confirmed, and is to be settled with the merchant or already was. */
export const isSettling = billHasStatus(
  'CONFIRMED',
  'SETTLE_ABLE',
  'SETTLE_IN_THE',
  'SETTLE_COMPLETED',
  'SETTLE_FAILED',
);
