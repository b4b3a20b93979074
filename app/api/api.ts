import { mapValues, once } from 'es-toolkit';
import { ApiError } from './ApiError';
import * as catalog from './catalog';
import type { Call, Calls } from './Calls';
import { type Endpoint, isEndpoint } from './endpoint';
import { fetchFactory, type RequestFunction } from './fetchFactory';
import table from './replies.json';
import { type Shape, normalizeReply } from './normalizeReply';

/** An endpoint that nothing calls so far. Before anything can, it has to be declared: this is read in the compiler's error. */
interface DeclareInCalls<Name> {
  name: Name;
}

type CallOf<Name extends string> = Name extends keyof Calls ? Call<Calls[Name]> : DeclareInCalls<Name>;

/** Not by `keyof Entries & string`: editors would no longer lead from a call to its line in the catalog. */
type Group<Entries, Prefix extends string = ''> = {
  [Key in keyof Entries]: Entries[Key] extends Endpoint
    ? CallOf<`${Prefix}${Key & string}`>
    : Group<Entries[Key], `${Prefix}${Key & string}.`>;
};

const replies: Record<string, Shape | undefined> = table.replies;

/** One endpoint, whose reply is as declared: lists are there, and so is the record that was asked for. */
function toCall(name: string, { path, method, options }: Endpoint): RequestFunction {
  const call = fetchFactory(path, method, options);
  const shape = replies[name] ?? replies[`${name}?`] ?? {};
  const isRequired = name in replies && !Array.isArray(shape);
  return async <Reply>(...request: Parameters<RequestFunction>) => {
    const data = await call(...request);
    if (data == null && !(name in replies)) return undefined as Reply;
    if (!isRequired || Object(data) === data) return normalizeReply(data, shape) as Reply;
    // A page without rows may come as nothing at all.
    if (typeof shape === 'object' && 'records' in shape) return normalizeReply({}, shape) as Reply;
    throw new ApiError('加载失败');
  };
}

const toCalls = (entry: object, name: string): unknown =>
  isEndpoint(entry)
    ? toCall(name, entry)
    : mapValues(entry, (part: object, key) => toCalls(part, `${name}.${String(key)}`));

const groups = Object.keys(catalog) as (keyof typeof catalog)[];

/** The server: `api.customer.listNew(query)` resolves with the reply's data. Groups are made when first used. */
export const api = Object.defineProperties(
  {},
  Object.fromEntries(groups.map(name => [name, { get: once(() => toCalls(catalog[name], name)) }])),
) as unknown as Group<typeof catalog>;
