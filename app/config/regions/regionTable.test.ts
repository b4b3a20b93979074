import { regionTable } from './regionTable';

const { provinceJson, provinces, cities, districts } = regionTable();
const codes = (entries?: { code: string }[]) => entries?.map(({ code }) => code);

/** The code of each province, and how many cities, districts, and cities without districts it has. */
const COUNTS = `
110000 1 16 0 · 120000 1 16 0 · 130000 15 164 4 · 140000 11 117 0 · 150000 12 103 0 · 210000 14 100 0
220000 9 60 0 · 230000 13 121 0 · 310000 1 16 0 · 320000 13 96 0 · 330000 11 90 0 · 340000 16 105 0
350000 9 85 0 · 360000 11 100 0 · 370000 16 137 0 · 410000 18 157 1 · 420000 17 99 4 · 430000 14 122 0
440000 21 122 2 · 450000 14 111 0 · 460000 19 8 17 · 500000 1 38 0 · 510000 21 183 0 · 520000 9 88 0
530000 16 129 0 · 540000 7 74 0 · 610000 10 107 0 · 620000 14 86 1 · 630000 8 44 0 · 640000 5 22 0
650000 24 96 10 · 710000 0 0 0 · 810000 0 0 0 · 820000 0 0 0`;

it('has the right number of cities and districts for every province', () => {
  const counted = provinces.map(({ code }) => {
    const own = cities[code] ?? [];
    const lists = own.map(city => districts[city.code]);
    return [
      code,
      own.length,
      lists.flatMap(list => list ?? []).length,
      lists.filter(list => !list).length,
    ].join(' ');
  });
  expect(counted).toEqual(COUNTS.trim().split(/ · |\n/));
  expect(provinces).toEqual(Object.values(provinceJson));
});

it('puts all of 重庆市 into one city, and names the city and the province of an entry', () => {
  const all = districts[500100] ?? [];
  expect(codes(all.slice(-12))).toEqual(expect.arrayContaining(['500229', '500243']));
  expect(all.at(-1)).toMatchObject({ city: '重庆市', province: '重庆市' });
  expect(districts[130200]?.[0]).toMatchObject({ city: '唐山市', province: '河北省' });
});

it('lists county-level cities and similar exceptions where users look for them', () => {
  expect(codes(cities[130000])?.slice(5, 11)).toEqual([
    '130600',
    '130681',
    '130682',
    '130683',
    '130684',
    '130700',
  ]);
  expect(codes(cities[650000])?.at(-1)).toBe('659010');
  expect(codes(districts[450300])?.slice(-2)).toEqual(['450381', '450332']);
  expect([cities[710000], districts[441900], districts[130681]]).toEqual([undefined, undefined, undefined]);
});
