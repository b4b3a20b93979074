import { createModel } from './createModel';
import { Records } from './Records';

/** How many records of a kind can be added before their ids reach the range of the next kind. */
const ROOM = 1000;

test('each kind of record has its own range of ids', () => {
  const kinds = Object.entries(createModel())
    .map(([name, kind]) => ({
      name,
      ids: kind instanceof Records ? kind.all.map(({ id }: { id: string }) => Number(id)) : [],
    }))
    .filter(({ ids }) => ids.length)
    .sort((one, other) => Math.min(...one.ids) - Math.min(...other.ids));
  const crowded = kinds.flatMap(({ name, ids }, index) => {
    const next = kinds[index + 1];
    return next && Math.max(...ids) + ROOM > Math.min(...next.ids) ? `${name} and ${next.name}` : [];
  });
  expect(crowded).toEqual([]);
});
