import type { AddressChoice } from '@/app-components/Filter/addressChoice';
import type { ListFilter } from './ListFilter';

/** Narrows a list down to a province, a city or a district. */
export const cityFilter = (name = '所在城市'): ListFilter => ({
  key: 'address',
  name,
  filterType: 'address',
  query: ({ provinceCode, cityCode, districtCode }: AddressChoice) => ({
    provinceCode: provinceCode ?? undefined,
    cityCode: cityCode ?? undefined,
    districtCode: districtCode ?? undefined,
  }),
});
