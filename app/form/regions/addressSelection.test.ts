import { builtInRegions } from '@/services/places/regions';
import { addressSelection, regionsOf } from './addressSelection';

const chosen = (...[provinceCode, cityCode, districtCode]: (string | number)[]) =>
  addressSelection(regionsOf(builtInRegions(), { provinceCode, cityCode, districtCode }));

test('a municipality is named only once, and the code is that of the deepest region', () => {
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

test('provinces without cities and cities without districts have a shorter address', () => {
  expect(chosen('710000')).toEqual({
    provinceName: '台湾省',
    provinceCode: '710000',
    addressCode: '710000',
    addressName: '台湾省',
  });
  expect(chosen('440000', '441900')).toMatchObject({ addressCode: '441900', addressName: '广东省东莞市' });
});

test('maps send codes as numbers; a level whose code is unknown is left open', () => {
  expect(chosen(440000, 440100, 999999)?.addressName).toBe('广东省广州市');
  expect(chosen(999999)).toBeUndefined();
});

test.each([
  [410000, 419000, 419001, '河南省济源市'],
  [500000, 500200, 500229, '重庆市城口县'],
])('the codes %i/%i/%i of a map stand for %s', (province, city, district, name) => {
  expect(chosen(province, city, district)).toMatchObject({ addressCode: `${district}`, addressName: name });
});
