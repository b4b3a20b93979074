import type { FormValues } from '@/form/fields';
import { getCurrentTime } from '@/services/dates';

const minuteOf = (time: unknown) => String(time).slice(0, 16);
const isEarlier = (one: unknown, other: unknown) => minuteOf(one) < minuteOf(other);

/** Machines can't leave before the end of their lease: an earlier time of leaving is moved to that end. */
export const exitTimes = (end: string, leave: string) => ({
  [end]: (time: unknown, values: FormValues): FormValues | undefined => {
    // A time that was never chosen counts as now. One that the user has cleared stays empty.
    const leaving = leave in values ? values[leave] : getCurrentTime();
    return time && leaving && isEarlier(leaving, time) ? { [leave]: time } : undefined;
  },
  [leave]: (time: unknown, values: FormValues): FormValues | undefined => {
    if (!time || !values[end] || !isEarlier(time, values[end])) return undefined;
    $toast('计划离场时间不可早于计划退租时间');
    return { [leave]: values[end] };
  },
});
