import { groupBy } from 'es-toolkit';
import { type RegionEntry, regionTable } from '@/config/regions/regionTable';
import { byPinyin, letterOf } from './letters';

interface PlaceNode {
  code: string;
  name: string;
  parentCode: string;
  children?: PlaceNode[];
}

const { provinces, cities, districts } = regionTable();

const nodes = (
  entries: readonly RegionEntry[] | undefined,
  parentCode: string,
  below: (code: string) => PlaceNode[] | undefined,
) => entries?.map(({ code, name }) => ({ code, name, parentCode, children: below(code) }));

/** Provinces with their cities and districts. */
export const placeTree = () =>
  nodes(provinces, '0', province =>
    nodes(cities[province], province, city => nodes(districts[city], city, () => undefined)),
  );

/** Longitude and latitude of each province's capital: near enough to open a map with. */
const CAPITALS =
  `11 116.41 39.91 12 117.20 39.13 13 114.51 38.04 14 112.55 37.87 15 111.75 40.84 21 123.43 41.81
22 125.32 43.82 23 126.53 45.80 31 121.48 31.24 32 118.80 32.06 33 120.22 30.25 34 117.23 31.82 35 119.30 26.07
36 115.86 28.68 37 117.12 36.65 41 113.63 34.75 42 114.31 30.60 43 112.94 28.23 44 113.27 23.14 45 108.37 22.82
46 110.35 20.02 50 106.56 29.57 51 104.08 30.66 52 106.63 26.65 53 102.83 24.88 54 91.11 29.65 61 108.94 34.34
62 103.83 36.06 63 101.78 36.62 64 106.23 38.49 65 87.62 43.79`
    .split(/\s+/)
    .map(Number);

/** The letters of the app's index of cities. */
const PREFIXES = [...'ABCDEFGHJKLMNPQRSTWXYZ'];

/** All cities, by the first letter of their names. */
export function citiesByLetter() {
  const all = provinces.flatMap(({ code: province, name: provinceName }) => {
    const at = CAPITALS.indexOf(Number(province.slice(0, 2)));
    return (cities[province] ?? []).map(({ code, name }) => ({
      code,
      name,
      province,
      city: '',
      path: provinceName === name ? name : `${provinceName}/${name}`,
      lng: CAPITALS[at + 1],
      lat: CAPITALS[at + 2],
    }));
  });
  const lists = groupBy(all, ({ name }) => letterOf(name));
  return PREFIXES.map(prefix => ({
    prefix,
    list: (lists[prefix] ?? []).sort((a, b) => byPinyin(a.name, b.name)),
  }));
}
