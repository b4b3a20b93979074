import { letterOffsets, offsetsOf, toRows } from './letterRows';

const section = (prefix: string, count: number) => ({
  prefix,
  items: Array.from({ length: count }, () => prefix),
});

test.each([
  [
    { section: 30, item: 76 },
    { A: 0, C: 182 },
  ],
  [
    { header: 200, section: 46, item: 36 },
    { A: 200, C: 318 },
  ],
])('with heights %j the letters jump to %j', (heights, places) => {
  const rows = toRows([section('A', 2), section('B', 0), section('C', 3)]);
  expect(Object.fromEntries(letterOffsets(rows, offsetsOf(rows, heights)))).toEqual(places);
});
