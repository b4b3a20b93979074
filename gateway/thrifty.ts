import { isPlainObject, mapValues } from 'es-toolkit';

/** A reply as the operator's server writes it: null stands for every text, list and record that is empty. */
export function thrifty(data: unknown): unknown {
  if (data === '') return null;
  if (Array.isArray(data)) return data.length ? data.map(thrifty) : null;
  if (!isPlainObject(data)) return data;
  return Object.keys(data).length ? mapValues(data, thrifty) : null;
}
