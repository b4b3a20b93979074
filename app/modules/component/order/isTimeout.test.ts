import { isTimeout } from './isTimeout';

test.each([
  ['2026-06-05 08:30:00', '2026-06-05 08:00:00', false],
  ['2026-06-05 08:30:01', '2026-06-05 08:00:00', true],
  // Over the hour: half an hour is added to the time, not looked for in it.
  ['2026-06-05 08:30:00', '2026-06-05 08:30:00', false],
  ['2026-06-05 10:40:00', '2026-06-05 10:45:00', false],
  ['2026-06-06 00:20:00', '2026-06-05 23:45:00', true],
  [undefined, '2026-06-05 08:00:00', false],
  ['2026-06-05 08:00:00', undefined, false],
])('come at %s for %s: late %s', (arriveTime, preEntryTime, late) => {
  expect(isTimeout(arriveTime, preEntryTime)).toBe(late);
});
