import { isSameValue } from './isSameValue';

const line = { id: '5', num: 2, updateTime: '10:00' };

test.each([
  ['a number that was typed', 45, '45', true],
  ['a number that the server sends as text', '100.00', 100, true],
  ['another number', '100.50', 100, false],
  [
    'a long number, of which only the last digit differs',
    '6222020200112230001',
    '6222020200112230002',
    false,
  ],
  ['missing values of different kinds', { pictures: [], name: null }, undefined, true],
  ['a value where there was none', 'x', undefined, false],
  [
    'a picked option, of which only some fields are stored',
    { label: '甲公司', value: 1 },
    { label: '甲', value: 1, phone: '138' },
    true,
  ],
  ['a category, of which only the last code of the path is stored', '3012', ['301', '3012'], true],
  ['another category of the same branch', '3011', ['301', '3012'], false],
  ['a URL with a new signature', 'https://x/1.jpg?sign=1', 'https://x/1.jpg?sign=2', true],
  [
    'a different record with the same picture',
    { deviceBaseId: '2', url: 'https://x/1.jpg' },
    { deviceBaseId: '1', url: 'https://x/1.jpg' },
    false,
  ],
  ['an entry that was saved without a change', [{ ...line, updateTime: '11:00' }], [line], true],
  ['a removed entry', [], [line], false],
  ['a new entry, which has an id now', [{ ...line, statusDesc: '新' }], [{ num: 2 }], true],
] as const)('compares a stored value with one in a form: %s', (_case, stored, own, isSame) => {
  expect(isSameValue(stored, own)).toBe(isSame);
});

test('ignores fields that only the form has, but not fields that the record has gained or lost', () => {
  const own = [{ storageId: 1, count: 3, place: '长沙' }];
  const before = [{ storageId: 1, count: 3 }];
  expect(isSameValue([{ storageId: 1, count: 3 }], own, before)).toBe(true);
  expect(isSameValue([{ storageId: 1, count: 3, note: '已清点' }], own, before)).toBe(false);
  expect(isSameValue([{ storageId: 1 }], own, before)).toBe(false);
  const added = [{ id: '6', num: 2, createTime: '11:00' }];
  expect(isSameValue(added, [{ num: 2 }], [{ id: '5', num: 1, createTime: '10:00' }])).toBe(true);
});
