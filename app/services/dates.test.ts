import {
  changeTimeShowStr,
  formatDate,
  getCurrentTime,
  getToDay,
  normalizeDate,
  normalizeDateTime,
} from './dates';

beforeEach(() => jest.useFakeTimers());

test.each([
  ['2024年03月05日10时30分', true, '2024-03-05 10:30:00'],
  ['2024年03月05日10时30分', false, '2024-03-05-10-30'],
  ['2024年03月05日', false, '2024-03-05'],
  ['2024-03-05', false, '2024-03-05'],
  [null, false, null],
])('normalizeDate(%s, %s) is %s', (text, withTime, expected) => {
  expect(normalizeDate(text, withTime)).toBe(expected);
});

test('formats the current time, and today with an offset', () => {
  jest.setSystemTime(new Date(2024, 11, 31, 9, 5, 3));
  expect(getCurrentTime()).toBe('2024-12-31 09:05:03');
  expect(getToDay({ day: 1 })).toBe('2025-1-1');
  expect(getToDay({ month: 2 })).toBe('2025-3-3');
});

test('formats times, durations and dates', () => {
  expect(normalizeDateTime('2024年03月05日10时30分')).toBe('10:30');
  expect(normalizeDateTime('10:30')).toBe('-');
  expect(['2:30', '0:45', '3:00', '0:00', '', '90'].map(changeTimeShowStr)).toEqual([
    '2小时30分',
    '45分',
    '3小时',
    '',
    '-',
    '90分',
  ]);
  expect(['', '2024-03-05 10:30:00', '长期'].map(value => formatDate(value))).toEqual([
    '',
    '2024-03-05',
    '长期',
  ]);
});
