import { builtInRegions } from '@/services/places/regions';
import { addressSelection, regionsOf } from './addressSelection';

const chosen = (...[provinceCode, cityCode, districtCode]: (string | number)[]) =>
  addressSelection(regionsOf(builtInRegions(), { provinceCode, cityCode, districtCode }));

test('a municipality is named once, and the deepest region gives the code', () => {
  expect(chosen('110000', '110100', '110101')).toEqual({
    provinceName: '北京市',
    provinceCode: '110000',
    cityName: '北京市',
    cityCode: '110100',
    districtName: '东城区',
    districtCode: '110101',
    addressCode: '110101',
    addressName: '北京市东城区',
  });
});

test('places without cities or districts end earlier', () => {
  expect(chosen('710000')).toEqual({
    provinceName: '台湾省',
    provinceCode: '710000',
    addressCode: '710000',
    addressName: '台湾省',
  });
  expect(chosen('440000', '441900')).toMatchObject({ addressCode: '441900', addressName: '广东省东莞市' });
});

test('codes of a map are numbers, and unknown ones are left to be chosen', () => {
  expect(chosen(440000, 440100, 999999)?.addressName).toBe('广东省广州市');
  expect(chosen(999999)).toBeUndefined();
});

test.each([
  [410000, 419000, 419001, '河南省济源市'],
  [500000, 500200, 500229, '重庆市城口县'],
])('a map names %i/%i/%i, which is %s', (province, city, district, name) => {
  expect(chosen(province, city, district)).toMatchObject({ addressCode: `${district}`, addressName: name });
});
