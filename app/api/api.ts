import { mapValues, once } from 'es-toolkit';
import * as catalog from './catalog';
import type { Call, Calls } from './Calls';
import { type Endpoint, isEndpoint } from './endpoint';
import { fetchFactory, type RequestFunction } from './fetchFactory';

type Group<Entries, Prefix extends string = ''> = {
  [Key in keyof Entries & string]: Entries[Key] extends Endpoint
    ? `${Prefix}${Key}` extends keyof Calls
      ? Call<Calls[`${Prefix}${Key}`]>
      : RequestFunction
    : Group<Entries[Key], `${Prefix}${Key}.`>;
};

const toCalls = (entry: object): unknown =>
  isEndpoint(entry) ? fetchFactory(entry.path, entry.method, entry.options) : mapValues(entry, toCalls);

const groups = Object.keys(catalog) as (keyof typeof catalog)[];

/** The server: `api.customer.listNew(query)` resolves with the reply's data. Groups are made when first used. */
export const api = Object.defineProperties(
  {},
  Object.fromEntries(groups.map(name => [name, { get: once(() => toCalls(catalog[name])) }])),
) as unknown as Group<typeof catalog>;
