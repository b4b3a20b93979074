import { isPlainObject } from 'es-toolkit';

export type SentId = string | number;

/** Under whatever name: id, ids, customerId, … */
function idsIn(value: unknown, name = ''): SentId[] {
  if (Array.isArray(value)) return value.flatMap(entry => idsIn(entry, name));
  if (isPlainObject(value)) return Object.entries(value).flatMap(([key, entry]) => idsIn(entry, key));
  const isId = /(^i|I)ds?$/.test(name) && (typeof value === 'number' || typeof value === 'string');
  return isId && value !== '' ? [value] : [];
}

const collections = new Set<Set<SentId>>();

/** What each request says of the records that it is about. */
export const sentIds = {
  note: (data: unknown): void => {
    if (collections.size === 0) return;
    const ids = idsIn(data);
    collections.forEach(collection => ids.forEach(id => collection.add(id)));
  },

  /** The ids that are sent from now on, until `end`. */
  collect: () => {
    const ids = new Set<SentId>();
    collections.add(ids);
    return { ids, end: () => void collections.delete(ids) };
  },
};
