import { mapValues } from 'es-toolkit';
import { catalog } from './catalog';
import { type Endpoint, isEndpoint } from './endpoint';
import { fetchFactory, type RequestFunction } from './fetchFactory';

type Calls<Entry> = Entry extends Endpoint ? RequestFunction : { [Key in keyof Entry]: Calls<Entry[Key]> };

const toCalls = (entry: object): unknown =>
  isEndpoint(entry) ? fetchFactory(entry.path, entry.method, entry.options) : mapValues(entry, toCalls);

/** The server: `api.customer.listNew(query)` resolves with the reply's data. */
export const api = toCalls(catalog) as Calls<typeof catalog>;
