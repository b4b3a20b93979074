import { range } from 'es-toolkit';
import {
  DAY,
  HOUR,
  type Limits,
  MINUTE,
  type Moment,
  MONTH,
  now,
  rangeOf,
  SECOND,
  clampMoment,
  YEAR,
} from './moment';

const numbered = (count: number, unit: string) =>
  range(count).map(number => `${String(number).padStart(2, '0')}${unit}`);

/** The labels of the clock wheels. The index of a label is its value. @public */
export const TIME_DATA = {
  HOURS: numbered(24, '时'),
  MINUTES: numbered(60, '分'),
  SECONDS: numbered(60, '秒'),
};

/** One wheel of a date or time picker: its range, and how it reads and writes its part of a moment. */
interface Column {
  range: (moment: Moment, limits: Limits) => [from: number, to: number];
  read: (moment: Moment) => number;
  write: (moment: Moment, value: number) => Moment;
  label: (value: number) => string;
  /** The wheel's share of the width, where the others have 1. */
  share?: number;
}

const part = (index: number, label: Column['label']): Column => ({
  range: (moment, limits) => rangeOf(moment, index, limits),
  read: moment => moment[index] ?? 0,
  write: (moment, value) => moment.map((old, at) => (at === index ? value : old)),
  label,
});

const monthNumber = ([year = 0, month = 1]: Moment) => year * 12 + month - 1;

/** The months of several years in one wheel. Months outside the current year include their year. */
const monthsOfYears: Column = {
  range: (_, { min, max }) => [monthNumber(min), monthNumber(max)],
  read: monthNumber,
  write: (moment, value) => [Math.floor(value / 12), (value % 12) + 1, ...moment.slice(DAY)],
  label: value => {
    const year = Math.floor(value / 12);
    return `${year === now()[YEAR] ? '' : `${year}年`}${(value % 12) + 1}月`;
  },
  share: 1.5,
};

const year = part(YEAR, value => `${value}年`);
const month = part(MONTH, value => `${value}月`);
const day = part(DAY, value => `${value}日`);
const hour = part(HOUR, value => TIME_DATA.HOURS[value] ?? '');
const minute = part(MINUTE, value => TIME_DATA.MINUTES[value] ?? '');
const second = part(SECOND, value => TIME_DATA.SECONDS[value] ?? '');

const sets = {
  date: [year, month, day],
  datetime: [monthsOfYears, day, hour, minute],
  fullDatetime: [year, month, day, hour, minute],
  time: [hour, minute],
  clock: [hour, minute, second],
} satisfies Record<string, Column[]>;

export type WheelSet = keyof typeof sets;

/** The wheels for a moment. Their function `momentAt` returns the moment that a row stands for. */
export function columnsOf(set: WheelSet, moment: Moment, limits: Limits, minuteInterval = 1) {
  return sets[set].map(column => {
    const step = column === minute ? minuteInterval : 1;
    const [from, to] = column.range(moment, limits);
    const first = Math.floor(from / step) * step;
    const values = range(first, to + 1, step);
    return {
      labels: values.map(column.label),
      share: column.share,
      index: Math.floor((column.read(moment) - first) / step),
      momentAt: (index: number) => clampMoment(column.write(moment, first + index * step), limits),
    };
  });
}
