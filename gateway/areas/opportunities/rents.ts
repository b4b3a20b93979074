import { isNil, mapValues, omitBy, pick } from 'es-toolkit';
import type { CostRow } from '@/modules/business/pages/opportunities/editor/CostRow';
import type { DeviceDemand } from '@/modules/business/pages/opportunities/device/DeviceDemand';

/**
 * The prices for each way to charge. This file computes rents as our server does. It shares no code with the app, as it
 * would repeat the app's mistakes. All amounts are rounded to whole cents.
 */
const PRICES = [
  { ways: ['MONTH'], typed: 'monthPriceShow', plain: 'monthPrice', taxed: 'taxMonthPrice', days: 30 },
  { ways: ['DAY'], typed: 'dayPriceShow', plain: 'dayPrice', taxed: 'taxDayPrice', days: 1 },
  {
    ways: ['MACHINE_TEAM'],
    typed: 'machineTeamPriceShow',
    plain: 'machineTeamPrice',
    taxed: 'taxMachineTeamPrice',
    days: 1,
  },
  { ways: ['HOUR'], typed: 'hourPriceShow', plain: 'hourPrice', taxed: 'taxHourPrice', days: 1 },
  { ways: ['CUBIC', 'WADE', 'TON', 'OTHER'], typed: 'priceShow', plain: 'price', taxed: 'taxPrice' },
] as const;

/** Rounds to whole cents. `toFixed` removes floating-point errors first, which could round a half down. */
const inCents = (yuan: number): number => Math.round(Number((yuan * 100).toFixed(6)));
const inYuan = (cents: number): number => cents / 100;

/** The price that a device is charged by. */
export const chargedBy = ({ valuationWay = '' }: DeviceDemand) =>
  PRICES.find(({ ways }) => (ways as readonly string[]).includes(valuationWay));

/** The prices that a merchant gets a share of. The last two are minimum charges. */
const SHARED = [
  ...PRICES.flatMap(({ plain, taxed }) => [plain, taxed]),
  'minimumPrice',
  'initPrice',
] as const;

/** The line with the merchant's prices, which are a share of the customer's. */
export const sharedPrices = (line: DeviceDemand, percent: number): DeviceDemand => ({
  ...line,
  ...mapValues(omitBy(pick(line, SHARED), isNil), price =>
    inYuan(Math.round((inCents(Number(price)) * percent) / 100)),
  ),
});

/** The line with each price with and without tax. The prices that users enter include the tax. */
export const taxedPrices = (line: DeviceDemand): DeviceDemand => ({
  ...line,
  ...Object.fromEntries(
    PRICES.flatMap(({ typed, plain, taxed }) => {
      const cents = inCents(Number(line[typed] ?? 0));
      return [
        [plain, inYuan(Math.round((cents * 100) / (100 + (line.taxRate ?? 0))))],
        [taxed, inYuan(cents)],
      ];
    }),
  ),
});

/** The rent for all machines of a line over the whole lease, with tax. */
function rentOf(line: DeviceDemand): number {
  const price = chargedBy(line);
  if (!price) return 0;
  const times = 'days' in price ? Number(line.leasingDays) / price.days : Number(line.workload);
  return Number(line.num) * times * inCents(line[price.taxed] ?? 0) || 0;
}

/** The rent of all lines, and the additional costs that the customer pays. */
export function tentativeRents(devices: readonly DeviceDemand[], costs: readonly CostRow[] = []): number {
  const borne = costs.filter(
    ({ undertakeObject, money }) => undertakeObject === 'PARTY_B' && Number(money) > 0,
  );
  const cents = [...devices.map(rentOf), ...borne.map(({ money }) => inCents(Number(money)))];
  return inYuan(Math.round(cents.reduce((sum, amount) => sum + amount, 0)));
}
