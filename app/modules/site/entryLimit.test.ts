import { userStore } from '@/stores/userStore';
import { entryLimit } from './entryLimit';

test.each([
  ['2026-03-04 23:30:00', '2026-03-05 00:00:00', { time: '2026-03-05 00:00:00' }],
  ['2026-03-05 00:00:00', '2026-03-05 00:00:00', undefined],
  ['2026-03-04 23:30:00', '', undefined],
  [null, '2026-03-05 00:00:00', undefined],
])('checks the entry time %s, with entries accepted from %s on', (time, limit, expected) => {
  userStore.enterLimitDate = limit;
  expect(entryLimit('time')(time)).toEqual(expected);
});
