import { UNDERTAKE_OBJECT } from '@/config/enums/leaseEnums';
import type { InfoCardItem } from '@/kit/InfoCard/InfoCardItem';

/** One cost of an order, and who bears it. */
export interface CostItem {
  costName?: string;
  undertakeObjectCode?: string;
  /** The bearer's name, if that is neither lessor nor lessee. */
  undertakeObjectDesc?: string;
  money?: number;
}

/** What the lessee pays in total. Costs without an amount, or with a negative one, add nothing. */
export const costTotal = (costs: readonly CostItem[]): string =>
  costs
    .filter(({ undertakeObjectCode }) => undertakeObjectCode === UNDERTAKE_OBJECT.PARTY_B)
    .reduce((sum, { money = 0 }) => sum + Math.max(0, money), 0)
    .toFixed(2);

const BEARERS: Record<string, string | undefined> = {
  [UNDERTAKE_OBJECT.PARTY_A]: '出租方',
  [UNDERTAKE_OBJECT.PARTY_B]: '承租方',
};

export const costRows = ({
  undertakeObjectCode = '',
  undertakeObjectDesc,
  money = 0,
}: CostItem): InfoCardItem[] => [
  { name: '承担对象', value: BEARERS[undertakeObjectCode] ?? (undertakeObjectDesc || undefined) },
  {
    name: '金额(元)',
    value: money,
    visible: undertakeObjectCode === UNDERTAKE_OBJECT.PARTY_B && money >= 0,
  },
];
