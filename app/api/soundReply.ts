import { isPlainObject, mapValues } from 'es-toolkit';

type Fields = Record<string, unknown>;

/** Fields that hold a list, by the server's own way of naming them. */
const IS_LIST = /^(records|children)$|List$/;

/** {"0": …, "1": …}, as some servers write a list; an empty one is {}. */
const isNumbered = (value: Fields) => Object.keys(value).every((key, index) => key === String(index));

/** Texts may well have the codes 0, 1, …, records don't. */
const isListOfRecords = (value: Fields) => {
  const entries = Object.values(value);
  return entries.length > 0 && entries.every(isPlainObject) && isNumbered(value);
};

/** For who knows that a list is meant. What is none counts as an empty one. */
export function toList<Item>(value: readonly Item[] | null | undefined): Item[];
export function toList<Item>(value: unknown): Item[];
export function toList<Item>(value: unknown): Item[] {
  if (Array.isArray(value)) return value as Item[];
  return isPlainObject(value) && isNumbered(value) ? (Object.values(value) as Item[]) : [];
}

/**
 * A reply as screens can rely on it. The server writes null for what it has no value for: such a field is absent, and
 * such an entry of a list is dropped. A list is a list, whatever came in its place.
 */
export function soundReply(data: unknown, name = ''): unknown {
  if (Array.isArray(data)) return data.filter(entry => entry != null).map(entry => soundReply(entry));
  if (data == null) return undefined;
  if (!isPlainObject(data)) return IS_LIST.test(name) ? [] : data;
  if (isListOfRecords(data) || (IS_LIST.test(name) && isNumbered(data))) return soundReply(toList(data));
  return mapValues(data, (value, key) => soundReply(value, String(key)));
}
