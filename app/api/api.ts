import { mapValues, once } from 'es-toolkit';
import { ApiError } from './ApiError';
import * as catalog from './catalog';
import type { Call, Calls } from './Calls';
import { type Endpoint, isEndpoint } from './endpoint';
import { fetchFactory, type RequestFunction } from './fetchFactory';
import table from './replies.json';
import { type Shape, normalizeReply } from './normalizeReply';

/** The type of an endpoint that isn't declared in `Calls` yet. Its name shows in the compiler's error. */
interface DeclareInCalls<Name> {
  name: Name;
}

type CallOf<Name extends string> = Name extends keyof Calls ? Call<Calls[Name]> : DeclareInCalls<Name>;

/**
 * Mapping over `keyof Entries & string` would be simpler, but editors couldn't jump from a call to the catalog any
 * more.
 */
type Group<Entries, Prefix extends string = ''> = {
  [Key in keyof Entries]: Entries[Key] extends Endpoint
    ? CallOf<`${Prefix}${Key & string}`>
    : Group<Entries[Key], `${Prefix}${Key & string}.`>;
};

const replies: Record<string, Shape | undefined> = table.replies;

/** Creates the function for one endpoint. Its result is as declared: lists and required records are never missing. */
function toCall(name: string, { path, method, options }: Endpoint): RequestFunction {
  const call = fetchFactory(path, method, options);
  const shape = replies[name] ?? replies[`${name}?`] ?? {};
  const isRequired = name in replies && !Array.isArray(shape);
  return async <Reply>(...request: Parameters<RequestFunction>) => {
    const data = await call(...request);
    if (data == null && !(name in replies)) return undefined as Reply;
    if (!isRequired || Object(data) === data) return normalizeReply(data, shape) as Reply;
    // For a page without rows, the server may send no data at all.
    if (typeof shape === 'object' && 'records' in shape) return normalizeReply({}, shape) as Reply;
    throw new ApiError('加载失败');
  };
}

const toCalls = (entry: object, name: string): unknown =>
  isEndpoint(entry)
    ? toCall(name, entry)
    : mapValues(entry, (part: object, key) => toCalls(part, `${name}.${String(key)}`));

const groups = Object.keys(catalog) as (keyof typeof catalog)[];

/**
 * All endpoints of the server: `api.customer.listNew(query)` resolves with the data of the response. Groups are created
 * when they are first used.
 */
export const api = Object.defineProperties(
  {},
  Object.fromEntries(groups.map(name => [name, { get: once(() => toCalls(catalog[name], name)) }])),
) as unknown as Group<typeof catalog>;
