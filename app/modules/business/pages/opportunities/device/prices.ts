import { INCLUDED_TAX } from '@/config/enums/leaseEnums';
import type { ValuationOfLine } from '@/modules/component/valuation/valuationRules';
import { priceTwoFloat } from '@/kit/values/priceTwoFloat';
import type { DeviceDemand } from './DeviceDemand';

/** Where a device has each of its prices: as typed, without tax, and with tax. */
export const PRICES = {
  month: { typed: 'monthPriceShow', plain: 'monthPrice', taxed: 'taxMonthPrice' },
  day: { typed: 'dayPriceShow', plain: 'dayPrice', taxed: 'taxDayPrice' },
  machineTeam: { typed: 'machineTeamPriceShow', plain: 'machineTeamPrice', taxed: 'taxMachineTeamPrice' },
  hour: { typed: 'hourPriceShow', plain: 'hourPrice', taxed: 'taxHourPrice' },
  work: { typed: 'priceShow', plain: 'price', taxed: 'taxPrice' },
} as const;

type Price = (typeof PRICES)[keyof typeof PRICES];

const BY_WAY: Partial<Record<string, Price>> = {
  MONTH: PRICES.month,
  DAY: PRICES.day,
  MACHINE_TEAM: PRICES.machineTeam,
  HOUR: PRICES.hour,
  CUBIC: PRICES.work,
  WADE: PRICES.work,
  TON: PRICES.work,
  OTHER: PRICES.work,
};

/** A monthly rent comes with the price of a stay that turns out shorter than a month. */
const SHORT_LEASE_PRICES: Partial<Record<string, Price>> = {
  DRY_LEASE: PRICES.day,
  WET_LEASE: PRICES.machineTeam,
};

export const shortLeasePriceOf = ({ valuationWay, leasingModel }: ValuationOfLine): Price | undefined =>
  valuationWay === 'MONTH' ? SHORT_LEASE_PRICES[leasingModel ?? ''] : undefined;

/** The prices that are agreed for a device; the first is the one that it is charged by. */
export const pricesOf = (line: ValuationOfLine): Price[] =>
  [BY_WAY[line.valuationWay ?? ''], shortLeasePriceOf(line)].filter(price => price !== undefined);

/** The least that a day or shift costs beside a monthly rent. It is cut to cents as the double stands: 1.005 is 1.00. */
export const minimumDailyPrice = (monthPrice: unknown): string => (Number(monthPrice) / 30).toFixed(2);

/** The least that one device is to bring, as its minimum time or work suggests. Nothing while a part is missing. */
export function suggestedMinimum(line: DeviceDemand): number {
  const [price] = pricesOf(line);
  if (!price) return 0;
  const amount = Number(line[price.typed]);
  if (price === PRICES.work) return priceTwoFloat(amount * Number(line.minimumWorkload));
  const charged = amount * Number(line.minimumTime);
  return priceTwoFloat(price === PRICES.month ? charged / 30 : charged);
}

/** All prices without and with tax. Those that aren't agreed are 0. */
export function pricePairs(line: DeviceDemand): Partial<DeviceDemand> {
  const agreed = pricesOf(line);
  const factor = 1 + (Number(line.taxRate) || 0) / 100;
  const isTaxed = line.quoteTax === INCLUDED_TAX.YES.value;
  const pairs = Object.values(PRICES).flatMap((price): [string, number][] => {
    const typed = agreed.includes(price) ? Number(line[price.typed]) || 0 : 0;
    const other = factor === 1 ? typed : priceTwoFloat(isTaxed ? typed / factor : typed * factor);
    return [
      [price.plain, isTaxed ? other : typed],
      [price.taxed, isTaxed ? typed : other],
    ];
  });
  return Object.fromEntries(pairs);
}
