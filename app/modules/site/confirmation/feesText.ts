import { sumBy } from 'es-toolkit';
import { feeText } from '@/modules/component/order/fulfillment';
import type { Direction } from '../direction';
import type { DeviceFeeEntry, FeeItem } from '../records/DeviceFeeEntry';

interface FeesOf {
  title: string;
  /** Whether a fee is part of the total. */
  counts: (item: FeeItem) => boolean;
  text: typeof feeText;
}

export const FEE_KINDS: Record<Direction, FeesOf> = {
  enter: {
    title: '附加费用',
    counts: () => true,
    text: ({ num, amountTotal }) => `共${num}项，合计${amountTotal}元`,
  },
  exit: {
    title: '索赔及附加费用',
    counts: ({ feeStatus }) => feeStatus === 'CONSENSUS',
    text: feeText,
  },
};

const cents = ({ amountCustomer }: FeeItem) => Math.round(Number(amountCustomer) * 100);

/** The number of a device's fees, and their total. */
export function feesText(direction: Direction, [entry]: readonly DeviceFeeEntry[]): string {
  const items = entry?.feeItemAdditionList ?? [];
  const { counts, text } = FEE_KINDS[direction];
  const counted = items.filter(counts);
  return text({ num: items.length, amountTotal: sumBy(counted, cents) / 100 });
}
