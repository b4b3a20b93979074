import type { AddressChoice } from '@/form/filterPanels/addressChoice';
import type { QueryFilter } from './QueryFilter';

/** Narrows a list down to a province, a city or a district. */
export const cityFilter = (name = '所在城市'): QueryFilter => ({
  key: 'address',
  name,
  filterType: 'address',
  query: ({ provinceCode, cityCode, districtCode }: AddressChoice) => ({
    provinceCode: provinceCode ?? undefined,
    cityCode: cityCode ?? undefined,
    districtCode: districtCode ?? undefined,
  }),
});
