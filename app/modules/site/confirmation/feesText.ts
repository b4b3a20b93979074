import { sumBy } from 'es-toolkit';
import { feeText } from '@/modules/component/order/fulfillment';
import type { Direction } from '../direction';
import type { DeviceFeeEntry, FeeItem } from '../records/DeviceFeeEntry';

interface FeesOf {
  title: string;
  /** Which of them make up the sum. */
  counts: (item: FeeItem) => boolean;
}

export const FEE_KINDS: Record<Direction, FeesOf> = {
  enter: { title: '附加费用', counts: () => true },
  exit: { title: '索赔及附加费用', counts: ({ feeStatus }) => feeStatus === 'CONSENSUS' },
};

const cents = ({ amountCustomer }: FeeItem) => Math.round(Number(amountCustomer) * 100);

/** How many fees a device has, and what they come to. */
export function feesText(direction: Direction, [entry]: readonly DeviceFeeEntry[]): string {
  const items = entry?.feeItemAdditionList ?? [];
  const counted = items.filter(FEE_KINDS[direction].counts);
  return feeText({ num: items.length, amountTotal: sumBy(counted, cents) / 100 });
}
