import { check, checkedTree, type Checks, stateOf } from './checks';
import type { Tree } from './Tree';

interface Place {
  code: string;
  children?: Place[];
}

const [a1, a2, a3] = [{ code: 'a1' }, { code: 'a2' }, { code: 'a3' }];
const a: Place = { code: 'a', children: [a1, a2, a3] };
const b: Place = { code: 'b' };
const province: Place = { code: 'p', children: [a, b] };
const island: Place = { code: 'i' };
const tree: Tree<Place> = { roots: [province, island], childrenOf: place => place.children ?? [] };

const states = (checks: Checks) =>
  [a, b, province, island].map(place => stateOf(tree, checks, place)).join(' ');
const on = (checks: Checks, ...places: Place[]) =>
  places.reduce((all, place) => check(tree, all, place, true), checks);

test('parents show whether all, some or none of the nodes below them are checked', () => {
  let checks = on(new Set(), a1, a2);
  expect(states(checks)).toBe('part none part none');
  checks = on(checks, a3);
  expect(states(checks)).toBe('full none part none');
  checks = on(checks, b, island);
  expect(states(checks)).toBe('full full full full');
  expect(states(check(tree, checks, province, false))).toBe('none none none full');
});

test('the result contains what is checked, and its parents', () => {
  const checks = on(new Set(), a2, island);
  const result = checkedTree<Place, object>(tree, checks, ({ code }, children, parents) => ({
    code,
    parentCode: parents.at(-1)?.code ?? 0,
    children,
  }));
  expect(result).toEqual([
    {
      code: 'p',
      parentCode: 0,
      children: [{ code: 'a', parentCode: 'p', children: [{ code: 'a2', parentCode: 'a', children: [] }] }],
    },
    { code: 'i', parentCode: 0, children: [] },
  ]);
});
