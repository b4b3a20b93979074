import { isPlainObject } from 'es-toolkit';

export type SentId = string | number;

/** Finds all ids in a request, whatever their name: id, ids, customerId, … */
function idsIn(value: unknown, name = ''): SentId[] {
  if (Array.isArray(value)) return value.flatMap(entry => idsIn(entry, name));
  if (isPlainObject(value)) return Object.entries(value).flatMap(([key, entry]) => idsIn(entry, key));
  const isId = /(^i|I)ds?$/.test(name) && (typeof value === 'number' || typeof value === 'string');
  return isId && value !== '' ? [value] : [];
}

export interface Sent {
  ids: Set<SentId>;
  /** The ids in requests that may have changed something, with the paths of those requests. */
  changed: Map<SentId, Set<string>>;
}

const collections = new Set<Sent>();

/** Collects the ids of the records that requests are about. */
export const sentIds = {
  record: (data: unknown, writePath?: string): void => {
    if (collections.size === 0) return;
    const ids = idsIn(data);
    for (const sent of collections) {
      for (const id of ids) {
        sent.ids.add(id);
        if (writePath) sent.changed.set(id, new Set(sent.changed.get(id)).add(writePath));
      }
    }
  },

  /** Collects the ids of all requests from now on, until `end` is called. */
  collect: () => {
    const sent: Sent = { ids: new Set(), changed: new Map() };
    collections.add(sent);
    return { ...sent, end: () => void collections.delete(sent) };
  },
};
