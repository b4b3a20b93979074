import type { RegionEntry } from '@/config/regions/regionTable';
import { divisionText } from '@/services/formats';
import type { Regions } from '@/services/places/regions';
import type { Path } from '@/services/trees/path';

/** The levels down to which a region can be chosen: the number of columns, and the name of the deepest level. */
export const LEVELS = {
  provinces: { depth: 1, word: '省' },
  cities: { depth: 2, word: '市' },
  districts: { depth: 3, word: '区' },
};

export type AddressLevel = keyof typeof LEVELS;

/** A chosen region, with the regions that contain it. */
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

/** The parts of an address as records have them, often not all. Codes from maps are numbers. */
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
 * Finds the regions of a stored address, as far as their codes exist. Maps derive the code of a city from that of the
 * district. In some places, such as 济源市 and 城口县, there is no such city: the district is then found by its own code.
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
