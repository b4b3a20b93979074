import { halfHours, overlapping } from './timeFrames';

type Span = [startTime: string, endTime: string] | [];

test.each<[string, Span[], place: number]>([
  [
    'one begins when the other ends',
    [
      ['08:00', '10:00'],
      ['10:00', '12:00'],
    ],
    -1,
  ],
  [
    'the second begins too early',
    [
      ['08:00', '10:00'],
      ['09:45', '11:00'],
    ],
    1,
  ],
  [
    'the third overlaps with the second, and the first is the latest of the day',
    [
      ['13:00', '15:00'],
      ['07:00', '09:00'],
      ['08:00', '10:00'],
    ],
    2,
  ],
  ['one lies within the other', [['08:00', '18:00'], [], ['10:00', '11:00']], 2],
  [
    'a period goes on past midnight',
    [
      ['20:00', '23:00'],
      ['22:00', '02:00'],
    ],
    1,
  ],
  [
    'no other period overlaps with the one past midnight',
    [
      ['22:00', '02:00'],
      ['08:00', '12:00'],
    ],
    -1,
  ],
])('the first overlapping period is found: %s', (_case, spans, place) => {
  expect(overlapping(spans.map(([startTime, endTime]) => ({ startTime, endTime })))).toBe(place);
});

test('working time is rounded down to half hours', () => {
  expect(['00:20', '00:30', '07:45', '08:00', undefined].map(halfHours)).toEqual([0, 0.5, 7.5, 8, 0]);
});
