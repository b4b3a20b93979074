import { isPlainObject } from 'es-toolkit';

/** The fields of a report that hold contents of requests: bodies, headers with the login, queries, rejected objects. */
const LEFT_OUT = new Set(['request', 'extra', 'http.query', 'http.fragment', 'url.query']);

const ADDRESS_WITH_QUERY = /([a-z][\w+.-]*:\/\/[^\s?#"']*)[?#][^\s"']*/gi;

function clean(value: unknown): unknown {
  if (typeof value === 'string') return value.replace(ADDRESS_WITH_QUERY, '$1');
  if (Array.isArray(value)) return value.map(clean);
  if (!isPlainObject(value)) return value;
  const kept = Object.entries(value).filter(([key]) => !LEFT_OUT.has(key));
  return Object.fromEntries(kept.map(([key, part]) => [key, clean(part)]));
}

/** Copies a crash report, or a part of one, without the contents of requests. Addresses stay, without queries. */
export const withoutRequestContents = <Part>(part: Part): Part => clean(part) as Part;
