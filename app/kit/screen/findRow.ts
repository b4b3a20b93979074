import type { ListCall, PagedQuery } from '@/api/Calls';

const SIZE = 50;

/** Loads a single record that the server offers only as part of a list, by searching all pages. */
export async function findRow<Row extends object, Query extends object>(
  list: ListCall<Row, Query & PagedQuery>,
  query: Query,
  isWanted: (row: Row) => boolean,
): Promise<Row> {
  for (let page = 1; ; page++) {
    const reply = await list({ ...query, page, size: SIZE });
    const { records, totalPages } = Array.isArray(reply) ? { records: reply, totalPages: 1 } : reply;
    const row = records.find(isWanted);
    if (row) return row;
    if (records.length === 0 || page >= totalPages) throw new Error('记录不存在或已被删除');
  }
}
