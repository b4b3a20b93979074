import { INCLUDED_TAX } from '@/config/enums/leaseEnums';
import type { ValuationOfLine } from '@/modules/component/valuation/valuationRules';
import { priceTwoFloat } from '@/kit/values/priceTwoFloat';
import type { DeviceDemand } from './DeviceDemand';

/** The fields that hold each price of a device: as typed, without tax, and with tax. */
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

/** A monthly rent also needs the price of a day or shift, for leases that turn out shorter than a month. */
const SHORT_LEASE_PRICES: Partial<Record<string, Price>> = {
  DRY_LEASE: PRICES.day,
  WET_LEASE: PRICES.machineTeam,
};

export const shortLeasePriceOf = ({ valuationWay, leasingModel }: ValuationOfLine): Price | undefined =>
  valuationWay === 'MONTH' ? SHORT_LEASE_PRICES[leasingModel ?? ''] : undefined;

/** The prices that apply to a device. The first is the one that it is normally charged by. */
export const pricesOf = (line: ValuationOfLine): Price[] =>
  [BY_WAY[line.valuationWay ?? ''], shortLeasePriceOf(line)].filter(price => price !== undefined);

/** The minimum price of a day or shift with a monthly rent. It rounds the double as it is stored: 1.005 gives 1.00. */
export const minimumDailyPrice = (monthPrice: unknown): string => (Number(monthPrice) / 30).toFixed(2);

/** Suggests the minimum amount for one device, based on its minimum time or work; 0 while a value is missing. */
export function suggestedMinimum(line: DeviceDemand): number {
  const [price] = pricesOf(line);
  if (!price) return 0;
  const amount = Number(line[price.typed]);
  if (price === PRICES.work) return priceTwoFloat(amount * Number(line.minimumWorkload));
  const charged = amount * Number(line.minimumTime);
  return priceTwoFloat(price === PRICES.month ? charged / 30 : charged);
}

/** The minimum amount, if another one was agreed than the suggested. Rounded cents make no difference. */
export function agreedMinimum(line: DeviceDemand) {
  const { minimumPrice: amount } = line;
  const isSuggested = Math.abs(Number(amount) - suggestedMinimum(line)) < 1;
  return amount === '' || isSuggested ? undefined : amount;
}

/** Calculates all prices without and with tax. Those that don't apply are 0. */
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
