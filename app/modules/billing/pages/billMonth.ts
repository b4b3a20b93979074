import dayjs from 'dayjs';

/** The number of a bill's month, which comes as "2026-11" or as a day in it. */
export function monthOf(billCycle = ''): number | undefined {
  const month = Number(/^\d{4}-(\d\d)/.exec(billCycle)?.[1]);
  return month >= 1 && month <= 12 ? month : undefined;
}

export const monthAfter = (month: number): number => (month % 12) + 1;

/** The day of a bill's month on which bills go out; the last one where the month is shorter. */
export function billDate(billCycle: string, billDay: number): string {
  const month = dayjs(`${billCycle.slice(0, 7)}-01`);
  return month.date(Math.min(billDay, month.daysInMonth())).format('YYYY-MM-DD');
}
