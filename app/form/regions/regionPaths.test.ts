import type { RegionTreeNode } from '@/services/places/regions';
import type { FilterPath } from '../filterPanels/filterModel';
import { isWholeCountry, pathsOf, regionsOfPaths } from './regionPaths';

const region = (code: string, ...children: RegionTreeNode[]): RegionTreeNode => ({
  parentCode: code.slice(0, -1) || 0,
  code,
  name: code,
  ...(children.length > 0 && { children }),
});

const A = region('A', region('A1', region('A1a'), region('A1b')), region('A2'));
const B = region('B', region('B1', region('B1a'), region('B1b')));
const tree = [A, B];

const read = (paths: FilterPath[]) =>
  paths.map(path => path.map(node => (node as RegionTreeNode).name).join('/'));

test.each<[string, RegionTreeNode[], string[]]>([
  ['everything', tree, ['全国']],
  ['a part of every province', [region('A', region('A2')), B], ['A/A2/全部', 'B/全部']],
  ['a whole province', [A], ['A/全部']],
  [
    'one district, and a whole city',
    [region('A', region('A1', region('A1b')), region('A2'))],
    ['A/A1/A1b', 'A/A2/全部'],
  ],
  ['a region that no longer exists', [region('A', region('A9')), region('Z')], ['A/A9', 'Z']],
  ['nothing', [], []],
])('%s can be opened in the filter, and is reported unchanged', (_what, chosen, paths) => {
  expect(read(pathsOf(tree, chosen))).toEqual(paths);
  expect(regionsOfPaths(tree, pathsOf(tree, chosen))).toEqual(chosen);
});

test('the whole country is chosen only if all districts of all provinces are', () => {
  expect(isWholeCountry(tree, [B, A])).toBe(true);
  expect(isWholeCountry(tree, [A, region('B', region('B1', region('B1a')))])).toBe(false);
  expect(isWholeCountry([], [])).toBe(false);
});
