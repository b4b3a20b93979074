import { festivalWindow } from './festival';
import { beginLimits, endLimits, timeProblem } from './timeLimits';

const on = (day: string) => jest.useFakeTimers({ now: new Date(`${day}T10:00:00`) });
afterEach(() => jest.useRealTimers());

test.each([
  ['before the festival', '2024-11-01', '2024-12-29 00:00:00', '2025-02-27 19:59:59'],
  ['during the festival', '2025-01-10', '2025-01-10 00:00:00', '2025-02-27 19:59:59'],
  ['on the last day', '2025-02-27', '2025-02-27 00:00:00', '2025-02-27 19:59:59'],
  ['after it, for the next one', '2025-03-01', '2026-01-17 00:00:00', '2026-03-18 19:59:59'],
  ['in the last year with a known date', '2030-12-30', '2030-12-30 00:00:00', '2031-02-21 19:59:59'],
])('the beginning of a festival suspension is limited: %s', (_when, today, minDate, maxDate) => {
  on(today);
  expect(beginLimits('SPRING_FESTIVAL')).toEqual({ minDate, maxDate });
});

test('no period is offered for a festival whose date isn’t known', () => {
  on('2099-03-01');
  expect(festivalWindow()).toBeUndefined();
});

test.each([
  ['SPRING_FESTIVAL', '2025-01-12 08:30:00', '2025-01-12 12:30:00', '2025-02-10 23:59:59'],
  ['SPRING_FESTIVAL', '2025-02-10 10:00:00', '2025-02-10 14:00:00', '2025-02-27 23:59:59'],
  ['SPRING_FESTIVAL', '2025-01-02 08:00:00', '2025-01-10 00:00:00', '2025-01-31 23:59:59'],
  ['REPAIR', '2025-02-10 10:00:00', '2025-02-10 14:00:00', undefined],
] as const)('a suspension of type %s from %s can end between %s and %s', (type, begin, minDate, maxDate) => {
  on('2025-01-10');
  expect(endLimits(type, begin)).toEqual({ minDate, maxDate });
});

test.each([
  ['FORCE', '2025-01-12 08:00:00', '2025-01-12 12:00:00', undefined],
  ['FORCE', '2025-01-12 08:00:00', '2025-01-12 11:59:00', '报停时长应不少于4小时'],
  ['FORCE', '2025-01-12 08:00:00', '2025-01-11 08:00:00', '报停时长应不少于4小时'],
  ['SPRING_FESTIVAL', '2025-01-12 08:00:00', '2025-02-10 18:00:00', undefined],
  ['SPRING_FESTIVAL', '2025-01-02 08:00:00', '2025-01-31 18:00:00', undefined],
  ['SPRING_FESTIVAL', '2025-01-02 08:00:00', '2025-01-08 18:00:00', undefined],
  ['SPRING_FESTIVAL', '2025-01-12 08:00:00', '2025-02-11 08:00:00', expect.stringContaining('30天')],
  ['SPRING_FESTIVAL', '2024-02-01 08:00:00', '2024-02-08 08:00:00', expect.stringContaining('除夕')],
] as const)('the times of a suspension are checked: %s from %s to %s', (type, begin, end, problem) => {
  on('2025-01-10');
  expect(timeProblem(type, begin, end)).toEqual(problem);
});
