import * as catalog from './catalog';
import { type Endpoint, isEndpoint } from './endpoint';

type NamesIn<Group, Prefix extends string = ''> = {
  [Key in keyof Group & string]: Group[Key] extends Endpoint
    ? `${Prefix}${Key}`
    : NamesIn<Group[Key], `${Prefix}${Key}.`>;
}[keyof Group & string];

/** `customer.listNew`, `merchantCenter.device.snNoList`, … */
export type EndpointName = NamesIn<typeof catalog>;

const named = (group: object, prefix = ''): [string, Endpoint][] =>
  Object.entries(group).flatMap(([key, entry]: [string, object]) =>
    isEndpoint(entry) ? [[prefix + key, entry]] : named(entry, `${prefix}${key}.`),
  );

/** The whole catalog as one list, for code that needs the names of endpoints, not the functions that call them. */
export const endpoints = named(catalog) as [EndpointName, Endpoint][];
