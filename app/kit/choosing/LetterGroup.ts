import type { PagedQuery } from '@/api/Calls';
import { toList } from '@/api/normalizeReply';
import type { Section } from '@/VyComponent/base/letters/letterRows';

/** The rows under one letter, as the server sends them. */
export interface LetterGroup<Row> {
  title: string;
  data: Row[];
}

/** The server returns the rows of all letters at once, whatever page is requested. */
export interface LetterQuery extends PagedQuery {
  name?: string;
}

/** Turns the groups into sections of a list. With a filter, groups in which no row passes are left out. */
export function toLetterSections<Row>(
  groups: readonly LetterGroup<Row>[],
  filter?: (row: Row) => boolean,
): Section<Row>[] {
  const sections = groups.map(({ title, data }) => ({ prefix: title, items: toList<Row>(data) }));
  if (!filter) return sections;
  return sections
    .map(({ prefix, items }) => ({ prefix, items: items.filter(filter) }))
    .filter(({ items }) => items.length > 0);
}
