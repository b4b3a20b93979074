import type { Fields } from '@/form/fieldTypes';
import type { LeasePrice } from './DeviceModel';

const includesMode = (leaseMode: string | undefined, as: string) => leaseMode === 'ALL' || leaseMode === as;

const price = (title: string, unit: string, placeholder: string) =>
  ({
    title,
    unit,
    placeholder,
    maxLength: 9,
    rules: [{ type: 'number', min: 0.01, max: 999999.99, precision: 2 }],
  }) satisfies Fields[string];

const monthCost = price('商户供货价-包月', '元/月', '填写包月租赁单价');

/** The merchant's prices for dry leases (without a team) and wet leases (with one). */
export function priceFields(leaseMode?: string) {
  const dry = { hidden: !includesMode(leaseMode, 'DRY_LEASE') };
  const wet = { hidden: !includesMode(leaseMode, 'WET_LEASE') };
  return {
    dryMonth: { ...monthCost, ...dry, section: '干租（请填写含税报价）' },
    dryDay: { ...price('商户供货价-按日', '元/日', '填写按日租赁单价'), ...dry },
    wetMonth: { ...monthCost, ...wet, section: '湿租（请填写含税报价）' },
    wetMoment: { ...price('商户供货价-按台班', '元/台班', '填写台班租赁单价'), ...wet },
  } satisfies Fields;
}

const dryAndWet = (prices: readonly LeasePrice[] = []) => [
  prices.find(({ leaseMode }) => leaseMode === 'DRY_LEASE'),
  prices.find(({ leaseMode }) => leaseMode !== 'DRY_LEASE'),
];

/** The form's values for stored prices. */
export const priceValues = (prices?: readonly LeasePrice[]) => {
  const [dry, wet] = dryAndWet(prices);
  return {
    dryMonth: dry?.monthCost,
    dryDay: dry?.dayCost,
    wetMonth: wet?.monthCost,
    wetMoment: wet?.momentCost,
  };
};

export interface Prices extends Partial<ReturnType<typeof priceValues>> {
  leaseMode?: string;
  /** The stored prices. What the form doesn't show of them is sent back unchanged. */
  prices?: readonly LeasePrice[];
}

/** The prices to send: only those of the chosen lease mode. */
export function pricesRequest({
  leaseMode,
  prices,
  dryMonth,
  dryDay,
  wetMonth,
  wetMoment,
}: Prices): LeasePrice[] {
  const [dry, wet] = dryAndWet(prices);
  return [
    { ...dry, leaseMode: 'DRY_LEASE', monthCost: dryMonth, dayCost: dryDay },
    { ...wet, leaseMode: 'WET_LEASE', monthCost: wetMonth, momentCost: wetMoment },
  ].filter(price => includesMode(leaseMode, price.leaseMode));
}
