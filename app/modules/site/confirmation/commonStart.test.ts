import { commonStart } from './commonStart';

const EXPECTED = '2026-06-20 08:00:00';

test.each([
  ['on one day', ['2026-06-20 07:30:00', '2026-06-20 09:10:00'], '', '2026-06-20 09:10:00'],
  ['before they were expected', ['2026-06-18 07:30:00', '2026-06-19 09:10:00'], '', EXPECTED],
  ['days apart', ['2026-06-20 07:30:00', '2026-06-24 09:10:00'], '', undefined],
  ['on the first day that is accepted', ['2026-06-20 07:30:00'], '2026-06-20', EXPECTED],
  ['too early', ['2026-06-20 07:30:00'], '2026-06-21', undefined],
])('proposes when the rent starts, for machines that arrived %s', (_case, arrivals, limit, start) => {
  const devices = arrivals.map(arriveTime => ({ arriveTime }));
  expect(commonStart(devices, EXPECTED, limit)).toBe(start);
});

test('compares times that the server sends in different formats, and proposes one as forms submit it', () => {
  const start = commonStart(
    [{ arriveTime: '2026-06-20 15:30' }],
    '2026-06-20T08:00:00',
    '2026-06-20T00:00:00',
  );
  expect(start).toBe('2026-06-20 15:30:00');
});
