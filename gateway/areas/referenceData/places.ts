import { groupBy, pick } from 'es-toolkit';
import { type RegionEntry, regionTable } from '@/config/regions/regionTable';
import { byPinyin, letterOf } from '../../model/letters';
import { spots } from '../../model/spots';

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

/** A point to open a map at: a known one in the city, or else in its province. */
const pointIn = (city: string) => {
  const startingWith = (digits: string) => spots.find(({ code }) => code.startsWith(digits));
  return pick((startingWith(city.slice(0, 4)) ?? startingWith(city.slice(0, 2)))!, ['lng', 'lat']);
};

/** The letters of the app's index of cities. */
const PREFIXES = [...'ABCDEFGHJKLMNPQRSTWXYZ'];

/** All cities, by the first letter of their names. */
export function citiesByLetter() {
  const all = provinces.flatMap(({ code: province, name: provinceName }) =>
    (cities[province] ?? []).map(({ code, name }) => ({
      code,
      name,
      province,
      city: '',
      path: provinceName === name ? name : `${provinceName}/${name}`,
      ...pointIn(code),
    })),
  );
  const lists = groupBy(all, ({ name }) => letterOf(name));
  return PREFIXES.map(prefix => ({
    prefix,
    list: (lists[prefix] ?? []).sort((a, b) => byPinyin(a.name, b.name)),
  }));
}
