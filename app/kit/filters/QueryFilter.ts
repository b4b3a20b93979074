import type { AnyQuery } from '@/api/Calls';
import type { FilterConfig } from '@/app-components/FilterBar/FilterConfig';

/** Fields of a list's request. One without a value is taken out of it. */
export type QueryFields = Record<string, unknown>;

/** A filter as a list declares it: its button and panel, and which fields of the request a choice becomes. */
export interface QueryFilter<Asked extends QueryFields = QueryFields> extends FilterConfig {
  /** Keeps the filters of a list apart. */
  key: string;
  /** Gets nothing when the filter is off. */
  query: (choice: never) => Asked;
}

/** The search box of a list: the field that its text goes to. */
export interface ListSearch<Query = AnyQuery> {
  key: keyof Query & string;
  placeholder?: string;
  /** How long the user has stopped typing before the list follows, in milliseconds. */
  pause?: number;
  /** Blanks don't count, wherever they stand. */
  ignoreBlanks?: boolean;
}

/** What the request holds before anything is chosen. */
export const startFields = (filters: readonly QueryFilter[] = []): QueryFields =>
  Object.assign({}, ...filters.map(({ start, query }) => start && query(start as never))) as QueryFields;

/** What a report of the filter bar changes in the request. */
export function queryFields(
  filters: readonly QueryFilter[],
  search: ListSearch | undefined,
  key: string,
  value: unknown,
): QueryFields {
  const filter = filters.find(other => other.key === key);
  // A list that is switched off reports an empty list.
  if (filter) return filter.query((Array.isArray(value) ? undefined : value) as never);
  if (!search) return {};
  const text = value as string;
  return { [search.key]: search.ignoreBlanks ? text.replace(/\s/g, '') : text };
}
