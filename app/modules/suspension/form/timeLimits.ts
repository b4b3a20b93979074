import dayjs, { type Dayjs } from 'dayjs';
import type { SuspensionType } from '@/config/enums/suspensionEnums';
import { festivalWindow } from './festival';

/** The minimum duration. Rent is still due for shorter interruptions. */
const MIN_HOURS = 4;

/** The maximum duration, including the first day. */
const MAX_FESTIVAL_DAYS = 30;

interface Limits {
  minDate?: string;
  maxDate?: string;
}

const limits = (min?: Dayjs, max?: Dayjs): Limits => ({
  minDate: min?.format('YYYY-MM-DD HH:mm:ss'),
  maxDate: max?.format('YYYY-MM-DD HH:mm:ss'),
});

/** Excludes days in the past, unless there are no others. */
function limitsFromToday(min?: Dayjs, max?: Dayjs): Limits {
  const today = dayjs().startOf('day');
  return limits(min?.isBefore(today) && !max?.isBefore(today) ? today : min, max);
}

const isFestival = (type: SuspensionType) => type === 'SPRING_FESTIVAL';

/** When a suspension may begin, given the end that was chosen. */
export function beginLimits(type: SuspensionType, end?: string | null): Limits {
  if (!isFestival(type)) return limits(undefined, end ? dayjs(end).subtract(MIN_HOURS, 'hour') : undefined);
  const window = festivalWindow();
  // A later beginning would leave no valid end.
  return limitsFromToday(window?.start, window?.end.subtract(MIN_HOURS, 'hour'));
}

/** When a suspension may end, given its beginning. */
export function endLimits(type: SuspensionType, begin?: string | null): Limits {
  const least = begin ? dayjs(begin).add(MIN_HOURS, 'hour') : undefined;
  if (!isFestival(type)) return limits(least);
  const window = festivalWindow();
  const most =
    begin &&
    dayjs(begin)
      .add(MAX_FESTIVAL_DAYS - 1, 'day')
      .endOf('day');
  return limitsFromToday(least ?? window?.start, most && most.isBefore(window?.end) ? most : window?.end);
}

export const FESTIVAL_HINT = '报停起始、结束时间应在除夕前后30天内，最长不超过30天';
const MIN_HOURS_HINT = '报停时长应不少于4小时';

const isWithin = (time: string, { minDate, maxDate }: Limits) =>
  !(minDate && dayjs(time).isBefore(minDate)) && !(maxDate && dayjs(time).isAfter(maxDate));

/** Returns what is wrong with the times, whether they were chosen or prefilled. */
export function timeProblem(type: SuspensionType, begin: string, end: string): string | undefined {
  if (dayjs(end).diff(begin, 'minute') < MIN_HOURS * 60) return MIN_HOURS_HINT;
  if (!isFestival(type)) return undefined;
  // Days may have passed since they were chosen. Whether it is too late for them is up to the server.
  const { maxDate } = endLimits(type, begin);
  return isWithin(begin, limits(festivalWindow()?.start)) && isWithin(end, { maxDate })
    ? undefined
    : FESTIVAL_HINT;
}
