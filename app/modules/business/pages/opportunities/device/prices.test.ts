import { priceTwoFloat } from '@/kit/values/priceTwoFloat';
import { minimumDailyPrice, pricePairs, suggestedMinimum } from './prices';

// Amounts and the minimum price of a day are rounded differently. The results differ if a double is just below a half.
test.each<[number | string | null, number]>([
  [1.005, 1.01],
  [2.675, 2.68],
  ['12.345', 12.35],
  [1000 * 1.13, 1130],
  [1130 / 1.13, 1000],
  [null, 0],
  ['', 0],
])('the amount %s is rounded to %d', (value, amount) => {
  expect(priceTwoFloat(value)).toBe(amount);
});

test.each([
  [3000, '100.00'],
  ['1000', '33.33'],
  [1.005 * 30, '1.00'],
  [0.125 * 30, '0.13'],
])('with a monthly rent of %s, a day costs at least %s', (price, least) => {
  expect(minimumDailyPrice(price)).toBe(least);
});

const INCLUSIVE = { quoteTax: 'TAX_INCLUSIVE', taxRate: 13 };
const EXCLUSIVE = { quoteTax: 'NOT_TAX_INCLUSIVE', taxRate: 13 };
const dryMonth = {
  valuationWay: 'MONTH',
  leasingModel: 'DRY_LEASE',
  monthPriceShow: '1130',
  dayPriceShow: '113',
};

test.each([
  [
    { ...dryMonth, ...INCLUSIVE },
    { taxMonthPrice: 1130, monthPrice: 1000, taxDayPrice: 113, dayPrice: 100 },
  ],
  [
    { ...dryMonth, ...EXCLUSIVE, monthPriceShow: 1000 },
    { taxMonthPrice: 1130, monthPrice: 1000, machineTeamPrice: 0 },
  ],
  [
    { ...dryMonth, ...INCLUSIVE, taxRate: 0 },
    { taxMonthPrice: 1130, monthPrice: 1130 },
  ],
  [
    { valuationWay: 'TON', leasingModel: 'WET_LEASE', priceShow: '2.5', dayPriceShow: '90', ...EXCLUSIVE },
    { price: 2.5, taxPrice: 2.83, dayPrice: 0, taxDayPrice: 0 },
  ],
  [
    { valuationWay: 'DAY', ...INCLUSIVE },
    { dayPrice: 0, taxDayPrice: 0 },
  ],
])('a device with %j is saved with the prices %j', (line, prices) => {
  expect(pricePairs(line)).toMatchObject(prices);
});

test.each([
  [{ valuationWay: 'MONTH', monthPriceShow: '3000', minimumTime: '7' }, 700],
  [{ valuationWay: 'HOUR', hourPriceShow: '120', minimumTime: '0.5' }, 60],
  [{ valuationWay: 'CUBIC', priceShow: '8', minimumWorkload: '100' }, 800],
  [{ valuationWay: 'DAY', dayPriceShow: '300' }, 0],
])('for a device with %j, the suggested minimum amount is %d', (line, amount) => {
  expect(suggestedMinimum(line)).toBe(amount);
});
