import type { RegionTreeNode } from '@/services/places/regions';
import type { FilterPath } from './filterModel';

/** The value of an address filter: the codes and names of the chosen levels. The code of "全部" is null. */
export interface AddressChoice {
  provinceCode?: string | null;
  provinceName?: string;
  cityCode?: string | null;
  cityName?: string;
  districtCode?: string | null;
  districtName?: string;
}

const LEVELS = ['province', 'city', 'district'];

/** Returns an empty object for the whole country. */
export const addressChoice = (path: FilterPath = []): AddressChoice =>
  Object.fromEntries(
    (path as RegionTreeNode[]).flatMap(({ code, name }, level) => [
      [`${LEVELS[level]}Code`, code],
      [`${LEVELS[level]}Name`, name],
    ]),
  );

const COMMON_CITIES = [
  ['440000', '440100'],
  ['440000', '440300'],
  ['440000', '440600'],
  ['330000', '330100'],
];

/** Shortcuts to the cities where most business is done. */
export const commonCities = (provinces: readonly RegionTreeNode[]) =>
  COMMON_CITIES.flatMap(([provinceCode, cityCode]) => {
    const province = provinces.find(({ code }) => code === provinceCode);
    const city = province?.children?.find(({ code }) => code === cityCode);
    return province && city?.name ? [{ label: city.name.slice(0, 2), value: [province, city] }] : [];
  });
