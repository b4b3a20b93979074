import { DAY_RULES } from '@/modules/component/valuation/dayRules';
import { formatDate } from '@/services/dates';

type DayTime = string | null | undefined;

/** In which part of its day a time lies, as two times of day divide it. Without them there are no parts. */
function partOfDay(time: unknown, first: DayTime, second: DayTime) {
  // A limit that took the place of the time may be a mere date, which counts from 00:00.
  const clock = typeof time === 'string' && formatDate(time, 'HH:mm');
  if (!clock || !first || !second) return undefined;
  if (clock < first) return 'before';
  return clock < second ? 'middle' : 'after';
}

/** What the day costs on which machines come or leave, where no operator comes along with them. */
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
