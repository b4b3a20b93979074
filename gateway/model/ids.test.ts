import { createModel } from './createModel';
import { Records } from './Records';

/** How many the operator may add of each kind before its ids meet those of the next. */
const ROOM = 1000;

test('an id tells what kind of record it is of', () => {
  const kinds = Object.entries(createModel())
    .map(([name, kind]) => ({
      name,
      ids: kind instanceof Records ? kind.all.map(({ id }: { id: string }) => Number(id)) : [],
    }))
    .filter(({ ids }) => ids.length)
    .sort((one, other) => Math.min(...one.ids) - Math.min(...other.ids));
  const crowded = kinds.filter(({ ids }, index) => {
    const next = kinds[index + 1];
    return next && Math.max(...ids) + ROOM > Math.min(...next.ids);
  });
  expect(crowded.map(({ name }) => name)).toEqual([]);
});
