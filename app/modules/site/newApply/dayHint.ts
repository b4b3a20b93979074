import { DAY_RULES } from '@/modules/component/valuation/dayRules';
import { formatDate } from '@/services/dates';

type DayTime = string | null | undefined;

/** Returns the part of the day that a time is in. `first` and `second` divide the day. Without them, there is none. */
function partOfDay(time: unknown, first: DayTime, second: DayTime) {
  // `entryLimit` may have replaced the time by a date without a time of day, which counts as 00:00.
  const clock = typeof time === 'string' && formatDate(time, 'HH:mm');
  if (!clock || !first || !second) return undefined;
  if (clock < first) return 'before';
  return clock < second ? 'middle' : 'after';
}

/** Says how much rent is charged for the day of the entry or exit, for machines leased without an operator. */
export function dayHint(
  day: keyof typeof DAY_RULES,
  time: unknown,
  first: DayTime,
  second: DayTime,
): string | undefined {
  const part = partOfDay(time, first, second);
  if (!part) return undefined;
  const { moving, [part]: days } = DAY_RULES[day];
  const when = { before: `${first}(不含)前`, middle: `${first}(含)至${second}间`, after: `${second}及之后` };
  return `干租设备${when[part]}${moving}，当天${days ? `计${days}天` : '不计'}租金`;
}
