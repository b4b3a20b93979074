import dayjs from 'dayjs';

/** The number of a bill's month. The server sends the month as "2026-11", or as a day in it. */
export function monthOf(billCycle = ''): number | undefined {
  const month = Number(/^\d{4}-(\d\d)/.exec(billCycle)?.[1]);
  return month >= 1 && month <= 12 ? month : undefined;
}

export const monthAfter = (month: number): number => (month % 12) + 1;

/** The date of the bill day in a bill's month. If the month is too short, it is the last day. */
export function billDate(billCycle: string, billDay: number): string {
  const month = dayjs(`${billCycle.slice(0, 7)}-01`);
  return month.date(Math.min(billDay, month.daysInMonth())).format('YYYY-MM-DD');
}
