import { regionTable } from '@/config/regions/regionTable';
import { addressDataStore } from './addressDataStore';

it('builds the tree on a copy of the region table, even if it is requested before the data is first read', () => {
  addressDataStore.formatAddressData();
  const { provinces, cities, districts } = addressDataStore.Data;
  expect(provinces[110000]?.children).toBe(cities[110000]);
  expect(cities[110000]?.[0]?.children).toBe(districts[110100]);
  expect(provinces[710000]?.children).toBeUndefined();
  expect(regionTable().provinceJson[110000]).toEqual({ code: '110000', name: '北京市' });
});
