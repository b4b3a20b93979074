import { isPlainObject } from 'es-toolkit';
import replies from './replies.json';

/**
 * Where a reply holds lists: [] is one, with what its entries hold; a text names a record; fields hold lists further
 * down. A "?" behind a field's name: its list may be left out. What may also be a text is noted as '[] | string'.
 */
export type Shape = string | Shape[] | { [field: string]: Shape };

type Values = Record<string, unknown>;

const records: Record<string, Shape | undefined> = replies.records;

/** {"0": …, "1": …}, as some servers write a list; an empty one is {}. */
const isNumbered = (value: Values) => Object.keys(value).every((key, index) => key === String(index));

/** For who knows that a list is meant. A record in its place is the only entry; anything else counts as an empty list. */
export function toList<Item>(value: readonly Item[] | null | undefined): Item[];
export function toList<Item>(value: unknown): Item[];
export function toList<Item>(value: unknown): Item[] {
  if (Array.isArray(value)) return value as Item[];
  if (!isPlainObject(value)) return [];
  return (isNumbered(value) ? Object.values(value) : [value]) as Item[];
}

/**
 * Normalizes a reply, so that screens can rely on it. The server writes null for what it has no value for: such a field
 * is absent, and such an entry of a list is dropped. What is declared as a list is one, whatever came in its place. If
 * nothing came, a list that is always there is empty, one declared as optional stays away.
 */
export function normalizeReply(data: unknown, shape: Shape = {}): unknown {
  if (shape === '[] | string') return typeof data === 'string' ? data : normalizeReply(data, []);
  if (Array.isArray(shape) || Array.isArray(data)) {
    const [entries] = Array.isArray(shape) ? shape : [];
    return toList(data)
      .filter(entry => entry != null)
      .map(entry => normalizeReply(entry, entries));
  }
  if (data == null) return undefined;
  if (!isPlainObject(data)) return data;
  const fields = (typeof shape === 'string' ? records[shape] : shape) as Record<string, Shape>;
  const normalized: Values = {};
  for (const [name, value] of Object.entries(data)) {
    if (value != null) normalized[name] = normalizeReply(value, fields[name] ?? fields[`${name}?`]);
  }
  for (const [name, field] of Object.entries(fields)) {
    if (Array.isArray(field) && !name.endsWith('?')) normalized[name] ??= [];
  }
  return normalized;
}
