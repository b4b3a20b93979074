import { mapValues, once } from 'es-toolkit';
import { ApiError } from './ApiError';
import * as catalog from './catalog';
import type { Call, Calls } from './Calls';
import { type Endpoint, isEndpoint } from './endpoint';
import { fetchFactory, type RequestFunction } from './fetchFactory';

/** An endpoint that nothing calls so far. Before anything can, it has to be declared: this is read in the compiler's error. */
interface DeclareInCalls<Name> {
  name: Name;
}

type Group<Entries, Prefix extends string = ''> = {
  [Key in keyof Entries & string]: Entries[Key] extends Endpoint
    ? `${Prefix}${Key}` extends keyof Calls
      ? Call<Calls[`${Prefix}${Key}`]>
      : DeclareInCalls<`${Prefix}${Key}`>
    : Group<Entries[Key], `${Prefix}${Key}.`>;
};

/** By these names endpoints answer one record: `detail`, `details`, `detailsNew`, `customerOrderDetails`, … */
const IS_RECORD = /details?(New)?$/i;

/** Some server agrees and sends none. What screens make of a record would pass for one all the same, an empty one. */
const recordOf =
  (call: RequestFunction) =>
  async (...request: Parameters<RequestFunction>): Promise<unknown> => {
    const record = await call(...request);
    if (record === undefined) throw new ApiError('加载失败');
    return record;
  };

const toCalls = (entry: object, name = ''): unknown => {
  if (!isEndpoint(entry)) return mapValues(entry, (part: object, key) => toCalls(part, String(key)));
  const call = fetchFactory(entry.path, entry.method, entry.options);
  return IS_RECORD.test(name) ? recordOf(call) : call;
};

const groups = Object.keys(catalog) as (keyof typeof catalog)[];

/** The server: `api.customer.listNew(query)` resolves with the reply's data. Groups are made when first used. */
export const api = Object.defineProperties(
  {},
  Object.fromEntries(groups.map(name => [name, { get: once(() => toCalls(catalog[name])) }])),
) as unknown as Group<typeof catalog>;
