import { isPlainObject } from 'es-toolkit';
import replies from './replies.json';

/**
 * Says where a response has lists:
 * - `[]` is a list. It contains the shape of its entries if these have lists, too.
 * - A text is the name of a record in `replies.json`. Only '[] | string' means a list or a text.
 * - An object contains the shapes of its fields. A "?" after a field's name makes its list optional.
 */
export type Shape = string | Shape[] | { [field: string]: Shape };

type Values = Record<string, unknown>;

const records: Record<string, Shape | undefined> = replies.records;

/** Some servers write a list as {"0": …, "1": …}, and an empty one as {}. */
const isNumbered = (value: Values) => Object.keys(value).every((key, index) => key === String(index));

/** Converts a value that is meant to be a list. A single record becomes its only entry, anything else an empty list. */
export function toList<Item>(value: readonly Item[] | null | undefined): Item[];
export function toList<Item>(value: unknown): Item[];
export function toList<Item>(value: unknown): Item[] {
  if (Array.isArray(value)) return value as Item[];
  if (!isPlainObject(value)) return [];
  return (isNumbered(value) ? Object.values(value) : [value]) as Item[];
}

/**
 * Normalizes a response, so that screens can rely on its type. The server sends null for missing values: such fields
 * and list entries are removed. Everything that is declared as a list becomes one. Missing lists are empty; if they are
 * declared as optional, they stay undefined.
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
