import { readdirSync } from 'node:fs';

const files = readdirSync('app', { recursive: true, encoding: 'utf8' });
const repeated = (names: string[]) => names.filter((name, index) => names.indexOf(name) !== index);

test('screen names are unique across features, and no two file names differ only in case', () => {
  const tables = files.filter(file => /[\\/]routes\.ts$/.test(file));
  const names = tables.flatMap(file =>
    Object.keys(jest.requireActual<{ routes: object }>(`@/${file.slice(0, -3)}`).routes),
  );
  expect(names).toContain('CustomerList');
  expect(repeated(names)).toEqual([]);
  expect(repeated(files.map(file => file.toLowerCase()))).toEqual([]);
});
