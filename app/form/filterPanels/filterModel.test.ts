import {
  singleChoice,
  filterColumns,
  type FilterNode,
  type FilterPath,
  labelAt,
  togglePath,
} from './filterModel';

const area = (code: string, ...children: object[]) => ({ code, name: `${code}区`, children });
const P1 = area('P', area('P1', area('P1a'), area('P1b')), area('P2', area('P2a')));
const Q1 = area('Q', area('Q1', area('Q1a')));

const address = {
  options: [P1, Q1],
  level: 3,
  labelKey: 'name',
  valueKey: 'code',
  childrenLabelKey: 'name',
  childrenValueKey: 'code',
  unrestricted: true,
  deselectionTexts: ['全国'],
};

const people = {
  options: [{ name: '华南', userList: [{ realName: '王强' }] }],
  level: 2,
  labelKey: 'name',
  valueKey: 'name',
  childrenKey: 'userList',
  childrenLabelKey: 'realName',
  childrenValueKey: 'realName',
};

/** Opens the nodes with these labels one after the other. */
function walk(levels: Parameters<typeof filterColumns>[0], ...labels: string[]): FilterPath {
  return labels.reduce<FilterNode[]>((path, label, level) => {
    const node = filterColumns(levels, path)[level]?.find(other => labelAt(levels, other, level) === label);
    if (!node) throw new Error(`${label} is not offered`);
    return [...path, node];
  }, []);
}

const labels = (levels: Parameters<typeof filterColumns>[0], open: FilterPath) =>
  filterColumns(levels, open).map((column, level) =>
    column.map(node => labelAt(levels, node, level)).join(' '),
  );

test('columns show the children of what is open, and start with "全部" where that is allowed', () => {
  expect(labels(address, [])).toEqual(['全国 P区 Q区', '', '']);
  expect(labels(address, walk(address, 'P区', 'P1区'))).toEqual([
    '全国 P区 Q区',
    '全部 P1区 P2区',
    '全部 P1a区 P1b区',
  ]);
  expect(labels(address, walk(address, 'P区', '全部'))).toEqual(['全国 P区 Q区', '全部 P1区 P2区', '']);
  expect(labels(people, walk(people, '华南'))).toEqual(['全部 华南', '王强']);
});

test('getOptions replaces the children of the records, even if it returns none', () => {
  const brought = {
    ...address,
    getOptions: (_: object, level: number) => (level === 1 ? [Q1, P1] : undefined),
  };
  expect(labels(brought, walk(brought, 'P区'))).toEqual(['全国 Q区 P区', '全部', '']);
});

test.each([
  [['P区'], undefined, undefined],
  [['P区', '全部'], 'P区', 2],
  [['P区', 'P1区', 'P1a区'], 'P1a区', 3],
  [['全国'], null, undefined],
])('a press on %j is reported as %s', (press, label, nodes) => {
  const result = singleChoice(address, walk(address, ...press));
  expect([result?.label, result?.data[0]?.length]).toEqual([label, nodes]);
});

test.each([
  [['P区/P1区/P1a区', 'P区/P1区/P1b区', 'P区/P1区/全部'], ['P区/P1区/全部']],
  [['P区/P1区/全部', 'P区/P1区/P1a区'], ['P区/P1区/P1a区']],
  [['P区/全部', 'Q区/Q1区/Q1a区', 'P区/全部'], ['Q区/Q1区/Q1a区']],
  [['P区/P1区/P1a区', 'Q区/全部', '全国'], ['全国']],
  [['全国', 'Q区/全部'], ['Q区/全部']],
  [['P区/P1区/P1a区', 'P区/P1区/P1b区', 'P区/P1区/P1a区'], ['P区/P1区/P1b区']],
])('after pressing %j one after the other, %j is selected', (presses, left) => {
  const selection = presses.reduce<FilterPath[]>(
    (chosen, press) => togglePath(address, chosen, walk(address, ...press.split('/'))),
    [],
  );
  expect(selection.map(path => path.map((node, level) => labelAt(address, node, level)).join('/'))).toEqual(
    left,
  );
});
