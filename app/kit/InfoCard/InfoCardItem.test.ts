import { gridRows } from './InfoCardItem';

test.each([
  ['A B C', 'A B | C'],
  ['A B C!', 'A B | C!'],
  ['A C! D', 'A | C! | D'],
  ['A! B C D', 'A! | B C | D'],
  ['', ''],
])('the items "%s" are arranged as "%s"', (items, rows) => {
  const given = items
    .split(' ')
    .filter(Boolean)
    .map(name => ({ name, alone: name.endsWith('!') }));
  const shown = gridRows(given).map(row => row.map(({ name }) => name).join(' '));
  expect(shown.join(' | ')).toBe(rows);
});
