import { labelOf } from './enumTable';
import { COMPENSATE_OPTION } from './exitEnums';
import { FOOD_BED_TYPE, LEASING_MODEL, TAX_RATE } from './leaseEnums';

test.each([
  ['WET_LEASE', '湿租', LEASING_MODEL],
  [0, '0%', TAX_RATE],
  [false, '无需索赔', COMPENSATE_OPTION],
  // The codes of these two keys are swapped.
  ['FOOD', '包住宿，不包伙食', FOOD_BED_TYPE],
  ['BED', '包伙食，不包住宿', FOOD_BED_TYPE],
  ['A_NEW_CODE', undefined, LEASING_MODEL],
  [undefined, undefined, LEASING_MODEL],
])('the code %s is shown as %s', (code, label, table) => {
  expect(labelOf(table, code)).toBe(label);
});

test('the values of a table are options, in the order of the table', () => {
  expect(Object.values(TAX_RATE).map(({ value }) => value)).toEqual([0, 1, 3, 6, 9, 13]);
  expect(Object.values(LEASING_MODEL)).toEqual([
    { label: '干租', value: 'DRY_LEASE' },
    { label: '湿租', value: 'WET_LEASE' },
  ]);
});
