import { isTimeout } from './isTimeout';

test.each([
  ['2026-06-05 08:30:00', '2026-06-05 08:00:00', false],
  ['2026-06-05 08:30:01', '2026-06-05 08:00:00', true],
  // Past the full hour: the 30 minutes have to be added to the whole time, not just to its minutes.
  ['2026-06-05 08:30:00', '2026-06-05 08:30:00', false],
  ['2026-06-05 10:40:00', '2026-06-05 10:45:00', false],
  ['2026-06-06 00:20:00', '2026-06-05 23:45:00', true],
  [undefined, '2026-06-05 08:00:00', false],
  ['2026-06-05 08:00:00', undefined, false],
])('arriving at %s instead of %s is late: %s', (arriveTime, preEntryTime, late) => {
  expect(isTimeout(arriveTime, preEntryTime)).toBe(late);
});
