import type { RegionTreeNode } from '@/services/places/regions';
import type { FilterPath } from './filterModel';

/** What a filter by place asks for: the codes and names of the chosen levels; "全部" has a null code. */
export interface AddressChoice {
  provinceCode?: string | null;
  provinceName?: string;
  cityCode?: string | null;
  cityName?: string;
  districtCode?: string | null;
  districtName?: string;
}

const LEVELS = ['province', 'city', 'district'];

/** The whole country is an empty choice. */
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

/** The ways to the cities where most business is done. */
export const commonCities = (provinces: readonly RegionTreeNode[]) =>
  COMMON_CITIES.flatMap(([provinceCode, cityCode]) => {
    const province = provinces.find(({ code }) => code === provinceCode);
    const city = province?.children?.find(({ code }) => code === cityCode);
    return province && city?.name ? [{ label: city.name.slice(0, 2), value: [province, city] }] : [];
  });
