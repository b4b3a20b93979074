/*
 * Checks `findRow` against a paginated endpoint and one that returns a plain array.
 */
import { findRow } from './findRow';

const rows = Array.from({ length: 120 }, (_, id) => ({ id, name: `${id}号机` }));

/**
 * With the page size of 50 that `findRow` requests, 120 rows make three pages: id 117 is on the
 * last, and id 200 is given up after it.
 */
const list = jest.fn(({ page, size }: { page?: number; size?: number }) => {
  const start = ((page ?? 1) - 1) * (size ?? 10);
  const records = rows.slice(start, start + (size ?? 10));
  return Promise.resolve({ records, totalPages: Math.ceil(rows.length / (size ?? 10)), totalElements: 120 });
});

test('a record is found on any page, and one that is on none fails to load', async () => {
  expect(await findRow(list, {}, ({ id }) => id === 117)).toBe(rows[117]);
  await expect(findRow(list, {}, ({ id }) => id === 200)).rejects.toThrow('记录不存在或已被删除');
  expect(
    await findRow(
      () => Promise.resolve(rows),
      {},
      ({ id }) => id === 3,
    ),
  ).toBe(rows[3]);
});
