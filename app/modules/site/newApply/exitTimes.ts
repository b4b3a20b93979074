import type { FormValues } from '@/form/fields';
import { getCurrentTime } from '@/services/dates';

const minuteOf = (time: unknown) => String(time).slice(0, 16);
const isEarlier = (one: unknown, other: unknown) => minuteOf(one) < minuteOf(other);

/** Machines leave when their lease has ended, or later. Either time moves the other along. */
export const exitTimes = (end: string, leave: string) => ({
  [end]: (time: unknown, values: FormValues): FormValues | undefined => {
    // One that was never chosen counts as now; one that was taken out stays so.
    const leaving = leave in values ? values[leave] : getCurrentTime();
    return time && leaving && isEarlier(leaving, time) ? { [leave]: time } : undefined;
  },
  [leave]: (time: unknown, values: FormValues): FormValues | undefined => {
    if (!time || !values[end] || !isEarlier(time, values[end])) return undefined;
    $toast('计划离场时间不可早于计划退租时间');
    return { [leave]: values[end] };
  },
});
