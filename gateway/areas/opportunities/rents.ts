import { isNil, mapValues, omitBy, pick } from 'es-toolkit';
import type { CostRow } from '@/modules/business/pages/opportunities/editor/CostRow';
import type { DeviceDemand } from '@/modules/business/pages/opportunities/device/DeviceDemand';

/**
 * What rents come to by the operator's own books. It is computed apart from the app, whose slips it would repeat
 * otherwise: in whole cents, and with a price for each way to charge.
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

/** Whole cents; the tiny error of a product doesn't decide where a half goes. */
const inCents = (yuan: number): number => Math.round(Number((yuan * 100).toFixed(6)));
const inYuan = (cents: number): number => cents / 100;

/** The price that a device is charged by. */
export const chargedBy = ({ valuationWay = '' }: DeviceDemand) =>
  PRICES.find(({ ways }) => (ways as readonly string[]).includes(valuationWay));

/** Also what a machine brings at least, however little it works. */
const SHARED = [
  ...PRICES.flatMap(({ plain, taxed }) => [plain, taxed]),
  'minimumPrice',
  'initPrice',
] as const;

/** The line with the prices that a merchant gets where the customer pays those of the line. */
export const sharedPrices = (line: DeviceDemand, percent: number): DeviceDemand => ({
  ...line,
  ...mapValues(omitBy(pick(line, SHARED), isNil), price =>
    inYuan(Math.round((inCents(Number(price)) * percent) / 100)),
  ),
});

/** The line, whose typed prices hold the tax, with each price as it is with tax and without. */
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

/** What the machines of a line bring over their time, with tax. */
function rentOf(line: DeviceDemand): number {
  const price = chargedBy(line);
  if (!price) return 0;
  const times = 'days' in price ? Number(line.leasingDays) / price.days : Number(line.workload);
  return Number(line.num) * times * inCents(line[price.taxed] ?? 0) || 0;
}

/** With what the customer pays besides. */
export function tentativeRents(devices: readonly DeviceDemand[], costs: readonly CostRow[] = []): number {
  const borne = costs.filter(
    ({ undertakeObject, money }) => undertakeObject === 'PARTY_B' && Number(money) > 0,
  );
  const cents = [...devices.map(rentOf), ...borne.map(({ money }) => inCents(Number(money)))];
  return inYuan(Math.round(cents.reduce((sum, amount) => sum + amount, 0)));
}
