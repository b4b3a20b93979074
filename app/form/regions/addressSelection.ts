import type { RegionEntry } from '@/config/regions/regionTable';
import { divisionText } from '@/services/formats';
import type { Regions } from '@/services/places/regions';
import type { Path } from '../choosers/path';

/** How far down a region is chosen: the number of columns, and how the deepest one is called. */
export const LEVELS = {
  provinces: { depth: 1, word: '省' },
  cities: { depth: 2, word: '市' },
  districts: { depth: 3, word: '区' },
};

export type AddressLevel = keyof typeof LEVELS;

/** A chosen region with the regions around it. */
export interface AddressSelection {
  provinceName: string;
  provinceCode: string;
  cityName?: string;
  cityCode?: string;
  districtName?: string;
  districtCode?: string;
  /** Code of the deepest region. */
  addressCode: string;
  addressName: string;
}

/** Records name some of these; codes from maps are numbers. */
export interface AddressParts {
  provinceName?: string | null;
  provinceCode?: string | number | null;
  cityName?: string | null;
  cityCode?: string | number | null;
  districtName?: string | null;
  districtCode?: string | number | null;
}

export function addressSelection([province, city, district]: Path<RegionEntry>):
  AddressSelection | undefined {
  if (!province) return undefined;
  const named = {
    provinceName: province.name,
    provinceCode: province.code,
    ...(city && { cityName: city.name, cityCode: city.code }),
    ...(district && { districtName: district.name, districtCode: district.code }),
  };
  return { ...named, addressCode: (district ?? city ?? province).code, addressName: divisionText(named) };
}

/**
 * The regions of a stored address, as far as it names codes that exist. A map makes the code of a city out of that
 * of the district; where no such city is, as around 济源市 and 城口县, the district itself shows the way.
 */
export function regionsOf(
  { roots, childrenOf }: Regions,
  { provinceCode, cityCode, districtCode }: AddressParts,
): Path<RegionEntry> {
  const codes = [provinceCode, cityCode, districtCode].map(String);
  const leadsThere = (region: RegionEntry): boolean =>
    codes.includes(region.code) || childrenOf(region).some(leadsThere);
  const walk = (list: readonly RegionEntry[]): Path<RegionEntry> => {
    const region = list.find(leadsThere);
    return region ? [region, ...walk(childrenOf(region))] : [];
  };
  return walk(roots);
}
