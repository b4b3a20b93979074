/**
 * A date and time as a list of its parts: year, month, day, hour, minute, second. It has no time zone, so that a picked
 * time is the same everywhere.
 */
export type Moment = readonly number[];

export const YEAR = 0;
export const MONTH = 1;
export const DAY = 2;
export const HOUR = 3;
export const MINUTE = 4;
export const SECOND = 5;

const FIRST: Moment = [1, 1, 1, 0, 0, 0];
const LAST: Moment = [9999, 12, 31, 23, 59, 59];

export interface Limits {
  min: Moment;
  max: Moment;
}

/** Practically no limits. */
export const NO_LIMITS: Limits = { min: [1900, 1, 1, 0, 0, 0], max: [2100, 12, 31, 23, 59, 59] };

export const now = (): Moment => fromDate(new Date());

const fromDate = (date: Date): Moment => [
  date.getFullYear(),
  date.getMonth() + 1,
  date.getDate(),
  date.getHours(),
  date.getMinutes(),
  date.getSeconds(),
];

/** Parses "2024-03-05 14:07:00", "2024/3/5" and the like. Missing parts get their lowest value. */
export function parseMoment(text?: string | null): Moment | undefined {
  const parts = text?.match(/\d+/g)?.map(Number) ?? [];
  return parts.length >= 3 ? FIRST.map((first, part) => parts[part] ?? first) : undefined;
}

const pad = (part = 0) => String(part).padStart(2, '0');

/** "YYYY-MM-DD" */
export const dayText = (moment: Moment) => moment.slice(0, HOUR).map(pad).join('-');

/** "HH:mm", or "HH:mm:ss" with `parts` = 3. */
export const timeText = (moment: Moment, parts = 2) =>
  moment
    .slice(HOUR, HOUR + parts)
    .map(pad)
    .join(':');

export const addYears = (moment: Moment, count: number): Moment => [
  (moment[YEAR] ?? 0) + count,
  ...moment.slice(1),
];

const daysIn = (year: number, month: number) => new Date(Date.UTC(year, month, 0)).getUTCDate();

/** The values that a part can have, given the parts before it. */
export function rangeOf(moment: Moment, part: number, { min, max }: Limits): [from: number, to: number] {
  const at = (limit: Moment) => limit.slice(0, part).every((value, index) => value === moment[index]);
  const last = part === DAY ? daysIn(moment[YEAR] ?? 1, moment[MONTH] ?? 1) : (LAST[part] ?? 0);
  return [(at(min) ? min : FIRST)[part] ?? 0, at(max) ? (max[part] ?? last) : last];
}

const toSortKey = (moment: Moment) => moment.reduce((sum, part) => sum * 100 + part, 0);

/** The nearest moment that exists and is within the limits: 31 February becomes the last day of February. */
export function clampMoment(moment: Moment, { min, max }: Limits): Moment {
  const [year = 1, month = 1, day = 1, ...time] = moment;
  const real = [year, month, Math.min(day, daysIn(year, month)), ...time];
  if (toSortKey(real) > toSortKey(max)) return max;
  return toSortKey(real) < toSortKey(min) ? min : real;
}
