import {
  divisionText,
  formatAddress,
  formatCity,
  formatString,
  hidePhoneNumberDigits,
  hyphenatedPlace,
  phoneEncrypt,
  priceFormat,
} from './formats';

test('shows prices with two decimals', () => {
  expect([12, '0', 12.5, '12.34', 0, undefined].map(priceFormat)).toEqual([
    '12.00',
    '0.00',
    '12.50',
    '12.34',
    '',
    '',
  ]);
});

test('hides the middle digits of phone numbers', () => {
  expect(['13812345678', '1234', ''].map(phoneEncrypt)).toEqual(['138****5678', '1234', '']);
  expect(['13812345678', '021-5888000', null].map(phone => hidePhoneNumberDigits(phone))).toEqual([
    '138****5678',
    '021-5888000',
    '',
  ]);
});

test('leaves out missing and repeated names of a place', () => {
  const dongcheng = { provinceName: '北京市', cityName: '北京市', districtName: '东城区' };
  expect(formatAddress(dongcheng, '东华门街道1号')).toBe('北京市东城区东华门街道1号');
  expect(formatAddress(dongcheng)).toBeNull();
  expect(divisionText({ provinceName: '广东省', cityName: null })).toBe('广东省');
  expect(divisionText({})).toBe('');
  expect(hyphenatedPlace('上海市', '上海市', '徐汇区')).toBe('上海市-徐汇区');
  expect(formatCity(dongcheng)).toBe('北京市东城区');
  expect(formatCity({ provinceName: '浙江省', cityName: '杭州市' })).toBe('浙江省杭州市');
});

test('returns one part of a text', () => {
  expect([formatString('a-b-c'), formatString('a-b-c', '-', 'first'), formatString('a-b-c', '-', 1)]).toEqual(
    ['c', 'a', 'b'],
  );
});
