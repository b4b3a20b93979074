import { mapValues } from 'es-toolkit';
import type { FieldRule } from '@/form/fields';
import type { DemandValues } from './DeviceDemand';
import { minimumDailyPrice, shortLeasePriceOf } from './prices';

/** Why a monthly rent doesn't allow a value, and the value that replaces it. */
interface Correction {
  message: string;
  value: string | number;
}

const isNoNumber = (value: unknown) => Number.isNaN(Number(value));

function correctedDays(days: unknown): Correction | undefined {
  if (isNoNumber(days)) return { message: '预计租赁时长请输入数字', value: '' };
  if (Number(days) < 20) return { message: '按月计价时预计使用时长不应少于20天', value: 20 };
  return Number(days) > 1000 ? { message: '按月计价时预计使用时长不应大于1000天', value: 20 } : undefined;
}

const correctedPrice =
  (title: string) =>
  (price: unknown, { monthPriceShow }: DemandValues): Correction | undefined => {
    if (!monthPriceShow) return undefined;
    const least = minimumDailyPrice(monthPriceShow);
    if (isNoNumber(price)) return { message: `${title}请输入数字`, value: least };
    return Number(price) < Number(least)
      ? { message: `${title}不可低于月租价的1/30`, value: least }
      : undefined;
  };

const CORRECTIONS: Partial<Record<string, (value: unknown, line: DemandValues) => Correction | undefined>> = {
  leasingDays: correctedDays,
  monthPriceShow: price => (isNoNumber(price) ? { message: '月租单价请输入数字', value: '' } : undefined),
  dayPriceShow: correctedPrice('日租单价'),
  machineTeamPriceShow: correctedPrice('台班单价'),
};

/** Returns the correction for a field if a monthly rent doesn't allow its value. Empty fields need none. */
export function correction(field: string, line: DemandValues): Correction | undefined {
  const value = line[field];
  if (line.valuationWay !== 'MONTH' || value === '' || value == null) return undefined;
  return CORRECTIONS[field]?.(value, line);
}

/** The same check as a rule of the field, which runs when the device is saved. */
export const keepsMonthlyTerms = (field: string): FieldRule => ({
  validator: (_value, _config, line) => {
    const wrong = correction(field, line);
    if (wrong) throw new Error(wrong.message);
  },
});

/**
 * The prices of a day and a shift with a monthly rent: those that were agreed, but at least a thirtieth of the rent.
 * While the rent is typed, it can be much too high or no number at all, so they depend only on what was agreed.
 */
export function dailyPricesFor(line: DemandValues, { dayPriceShow, machineTeamPriceShow }: DemandValues) {
  const agreed: DemandValues = { dayPriceShow, machineTeamPriceShow };
  const { monthPriceShow: rent } = line;
  if (!rent || isNoNumber(rent)) return agreed;
  const least = minimumDailyPrice(rent);
  const isEnough = (price: unknown) => Number(price) > Number(least);
  // If the price that the leasing model needs is agreed, the other one stays as it is: nobody has asked for it.
  const needed = shortLeasePriceOf(line)?.typed;
  if (needed && isEnough(agreed[needed])) return agreed;
  return mapValues(agreed, price => (isEnough(price) ? price : least));
}
