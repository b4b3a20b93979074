import { isPlainObject } from 'es-toolkit';

/** Where reports hold what was sent or asked for: bodies, headers with the login, queries, rejected objects. */
const LEFT_OUT = new Set(['request', 'extra', 'http.query', 'http.fragment', 'url.query']);

const ADDRESS_WITH_QUERY = /([a-z][\w+.-]*:\/\/[^\s?#"']*)[?#][^\s"']*/gi;

function clean(value: unknown): unknown {
  if (typeof value === 'string') return value.replace(ADDRESS_WITH_QUERY, '$1');
  if (Array.isArray(value)) return value.map(clean);
  if (!isPlainObject(value)) return value;
  const kept = Object.entries(value).filter(([key]) => !LEFT_OUT.has(key));
  return Object.fromEntries(kept.map(([key, part]) => [key, clean(part)]));
}

/** A copy of a crash report, or of a part of one, that says which requests were made but not what they held. */
export const withoutRequestContents = <Part>(part: Part): Part => clean(part) as Part;
