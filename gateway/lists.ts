import type { PagedResult } from '@/api/Calls';

/** The paging fields of a list's query, which also has the list's own filters. */
export interface PageQuery {
  page?: number | string;
  size?: number | string;
}

/** The response of every paged list. */
export function paginate<Row>(rows: Row[], query: PageQuery): PagedResult<Row> {
  const size = Number(query.size ?? 10);
  const start = (Number(query.page ?? 1) - 1) * size;
  return {
    records: rows.slice(start, start + size),
    totalPages: Math.ceil(rows.length / size),
    totalElements: rows.length,
  };
}

/** The rows whose fields have the wanted values. An empty filter matches every row, but an empty `id` none. */
export function where<Row>(rows: Row[], wanted: { [Field in keyof Row]?: unknown }): Row[] {
  const filters = Object.entries(wanted).filter(
    ([field, value]) => field === 'id' || (value != null && value !== ''),
  );
  return rows.filter(row =>
    filters.every(([field, value]) => {
      const own = String(row[field as keyof Row]);
      return Array.isArray(value) ? value.map(String).includes(own) : String(value) === own;
    }),
  );
}

/** The rows with the typed text in one of the fields. */
export function search<Row>(rows: Row[], text: string | undefined, fields: (keyof Row)[]): Row[] {
  const typed = text?.trim();
  return typed ? rows.filter(row => fields.some(field => String(row[field] ?? '').includes(typed))) : rows;
}
