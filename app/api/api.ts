import { mapValues, once } from 'es-toolkit';
import * as catalog from './catalog';
import { type Endpoint, isEndpoint } from './endpoint';
import { fetchFactory, type RequestFunction } from './fetchFactory';

type Calls<Entry> = Entry extends Endpoint ? RequestFunction : { [Key in keyof Entry]: Calls<Entry[Key]> };

const toCalls = (entry: object): unknown =>
  isEndpoint(entry) ? fetchFactory(entry.path, entry.method, entry.options) : mapValues(entry, toCalls);

const groups = Object.keys(catalog) as (keyof typeof catalog)[];

/** The server: `api.customer.listNew(query)` resolves with the reply's data. Groups are made when first used. */
export const api = Object.defineProperties(
  {},
  Object.fromEntries(groups.map(name => [name, { get: once(() => toCalls(catalog[name])) }])),
) as Calls<typeof catalog>;
