import { treeColumns, toggleNode, isComplete, type Path, pathOf, selectNode } from './path';
import type { Tree } from './Tree';

interface Place {
  code: string;
  children?: Place[];
}

const tianhe = { code: '440106' };
const guangzhou = { code: '440100', children: [tianhe] };
const dongguan = { code: '441900' };
const guangdong = { code: '440000', children: [guangzhou, dongguan] };
const taiwan = { code: '710000' };
const tree: Tree<Place> = { roots: [guangdong, taiwan], childrenOf: place => place.children ?? [] };

test('choosing another node on a level clears the levels below it', () => {
  const path: Path<object> = [guangdong, guangzhou, tianhe];
  expect(selectNode(path, 1, dongguan)).toEqual([guangdong, dongguan]);
  expect(selectNode(path, 0, guangdong)).toBe(path);
  expect(toggleNode(path, 1, guangzhou)).toEqual([guangdong]);
});

test('each column lists the children of the node that is chosen in the column before', () => {
  expect(treeColumns(tree, [guangdong, dongguan], 3)).toEqual([
    [guangdong, taiwan],
    [guangzhou, dongguan],
    [],
  ]);
  expect(treeColumns(tree, [], 2)).toEqual([[guangdong, taiwan], []]);
});

test.each([
  ['nothing', [], false],
  ['a province with cities', [guangdong], false],
  ['a province without cities', [taiwan], true],
  ['a city without districts', [guangdong, dongguan], true],
  ['a district', [guangdong, guangzhou, tianhe], true],
])('whether a choice is complete: %s', (_what, path, complete) => {
  expect(isComplete(tree, path, 3)).toBe(complete);
});

test('a path ends at the first code that the tree does not have', () => {
  const codeOf = ({ code }: Place) => code;
  expect(pathOf(tree, ['440000', '440100', '000000'], codeOf)).toEqual([guangdong, guangzhou]);
  expect(pathOf(tree, [undefined, '440100'], codeOf)).toEqual([]);
});
