import { canBeCleared, pickedLabel, withLabelAndValue } from './pickedOption';

const FIELDS = { itemKey: 'name', itemValue: 'code' };
const OPTIONS = [
  { code: 0, name: '否' },
  { code: false, name: '未知' },
  { code: '1', name: '是' },
];

test.each([
  [0, '否', false],
  [false, '未知', false],
  ['1', '是', true],
  [7, '7', false],
  ['已停用', '已停用', true],
  ['', '', false],
  [null, '', false],
  [{ label: '甲', name: '乙', value: '1' }, '甲', true],
  [{ name: '乙', value: 0 }, '乙', true],
  [{ label: '', value: [] }, '', false],
  [{ label: '甲、乙', value: ['1', '2'] }, '甲、乙', true],
  [{ value: '1' }, '已选择', true],
])('a picker that holds %j shows "%s"', (picked, label, clearable) => {
  expect(pickedLabel(picked, OPTIONS, FIELDS)).toBe(label);
  expect(canBeCleared(picked)).toBe(clearable);
});

test('a value shows as 已选择 while its options are not loaded yet', () => {
  expect(pickedLabel('1', [], FIELDS)).toBe('已选择');
});

test('a choice is reported with its label and value, whatever the option calls them', () => {
  expect(withLabelAndValue({ code: 0, name: '否' }, FIELDS)).toEqual({
    code: 0,
    name: '否',
    label: '否',
    value: 0,
  });
  expect(withLabelAndValue('周一', {})).toEqual({ label: '周一', value: '周一' });
  const several = { label: '', value: [] };
  expect(withLabelAndValue(several, FIELDS)).toBe(several);
});
