import { isSameValue } from './isSameValue';

const line = { id: '5', num: 2, updateTime: '10:00' };

test.each([
  ['a number that was typed', 45, '45', true],
  ['a number that the server writes as text', '100.00', 100, true],
  ['another number', '100.50', 100, false],
  [
    'a long number, of which only the last digit differs',
    '6222020200112230001',
    '6222020200112230002',
    false,
  ],
  ['nothing, in several ways', { pictures: [], name: null }, undefined, true],
  ['something in place of nothing', 'x', undefined, false],
  [
    'a picked option, of which less is stored',
    { label: '甲公司', value: 1 },
    { label: '甲', value: 1, phone: '138' },
    true,
  ],
  ['a category, of which only the end of the way there is stored', '3012', ['301', '3012'], true],
  ['another category of the same branch', '3011', ['301', '3012'], false],
  ['an address that was signed anew', 'https://x/1.jpg?sign=1', 'https://x/1.jpg?sign=2', true],
  [
    'another thing, which has the same picture',
    { deviceBaseId: '2', url: 'https://x/1.jpg' },
    { deviceBaseId: '1', url: 'https://x/1.jpg' },
    false,
  ],
  ['a line that was only saved', [{ ...line, updateTime: '11:00' }], [line], true],
  ['a line that is gone', [], [line], false],
  ['a new line, which has an id now', [{ ...line, statusDesc: '新' }], [{ num: 2 }], true],
] as const)('%s', (_case, stored, held, isSame) => {
  expect(isSameValue(stored, held)).toBe(isSame);
});

test('what the form alone knows of a stored thing is no difference; what a record has gained or lost is one', () => {
  const held = [{ storageId: 1, count: 3, place: '长沙' }];
  const before = [{ storageId: 1, count: 3 }];
  expect(isSameValue([{ storageId: 1, count: 3 }], held, before)).toBe(true);
  expect(isSameValue([{ storageId: 1, count: 3, note: '已清点' }], held, before)).toBe(false);
  expect(isSameValue([{ storageId: 1 }], held, before)).toBe(false);
  const added = [{ id: '6', num: 2, createTime: '11:00' }];
  expect(isSameValue(added, [{ num: 2 }], [{ id: '5', num: 1, createTime: '10:00' }])).toBe(true);
});
