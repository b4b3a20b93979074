import type { AnyQuery } from '@/api/Calls';
import type { FilterConfig } from '@/app-components/FilterBar/FilterConfig';

/** Fields of a list's request. Those that are undefined are removed from it. */
export type QueryFields = Record<string, unknown>;

/** A filter as a list declares it: its button and panel, and how a choice changes the request. */
export interface QueryFilter<Asked extends QueryFields = QueryFields> extends FilterConfig {
  /** Identifies the filter within its list. */
  key: string;
  /** Turns a choice into fields of the request. Gets undefined when the filter is off. */
  query: (choice: never) => Asked;
}

/** The search box of a list. `key` is the field of the request that gets its text. */
export interface ListSearch<Query = AnyQuery> {
  key: keyof Query & string;
  placeholder?: string;
  /** Milliseconds by which the search is debounced. */
  pause?: number;
  /** Removes all blanks from the text. */
  ignoreBlanks?: boolean;
}

/** The fields of the request before the user has chosen anything. */
export const startFields = (filters: readonly QueryFilter[] = []): QueryFields =>
  Object.assign({}, ...filters.map(({ start, query }) => start && query(start as never))) as QueryFields;

/** Returns the fields of the request that change when the filter bar reports a new value. */
export function queryFields(
  filters: readonly QueryFilter[],
  search: ListSearch | undefined,
  key: string,
  value: unknown,
): QueryFields {
  const filter = filters.find(other => other.key === key);
  // A filter with a list reports an empty array when it is switched off.
  if (filter) return filter.query((Array.isArray(value) ? undefined : value) as never);
  if (!search) return {};
  const text = value as string;
  return { [search.key]: search.ignoreBlanks ? text.replace(/\s/g, '') : text };
}
