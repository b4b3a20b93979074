import type { RequestOptions } from './endpoint';

/**
 * What each endpoint takes and returns. It is declared beside the record that it is about, by its name in the catalog:
 *
 *   declare module '@/api/Calls' {
 *     interface Calls {
 *       'clue.details': (query: { id: string }) => Clue;
 *     }
 *   }
 *
 * All code that calls the endpoint, and its handler in the gateway, take their types from this.
 */
// eslint-disable-next-line @typescript-eslint/no-empty-object-type -- filled by those declarations
export interface Calls {}

/** The pagination of a list's query. */
export interface PagedQuery {
  page?: number;
  size?: number;
}

export interface PagedResult<Row> {
  records: Row[];
  totalPages: number;
  totalElements: number;
}

type Declared = (...sent: never) => unknown;

/** Every field has to be named, but may be undefined: whether its value is required is for the server to check. */
type Sent<Data> = Data extends readonly unknown[] | FormData
  ? Data
  : { [Field in keyof Data]: Data[Field] | undefined };

type Sending<Data extends unknown[]> = Data extends []
  ? [data?: Record<string, never>, settings?: RequestOptions]
  : undefined extends Data[0]
    ? [data?: Sent<NonNullable<Data[0]>>, settings?: RequestOptions]
    : [data: Sent<Data[0]>, settings?: RequestOptions];

/** The function in `api` that calls a declared endpoint. */
export type Call<Declaration extends Declared> = (
  ...sent: Sending<Parameters<Declaration>>
) => Promise<ReturnType<Declaration> extends void ? undefined : ReturnType<Declaration>>;

/** The result of an endpoint, where its type has no name of its own: `ReplyOf<'merchant.details'>`. */
export type ReplyOf<Name extends keyof Calls> = ReturnType<Calls[Name]>;

/** Any endpoint, whatever its parameters. */
export type AnyCall = (...sent: never) => Promise<unknown>;

/** An endpoint that returns a list, page by page or as a whole. */
export type ListCall<Row, Query = never> = (query: Query) => Promise<PagedResult<Row> | Row[]>;

/** Requires a `query` with the endpoint's required parameters, if it has any. */
export type NeededQuery<Query> =
  Needed<Query> extends never ? unknown : { query: Pick<Query, Needed<Query>> };

type Needed<Query> = {
  [Field in keyof Query]-?: object extends Pick<Query, Field> ? never : Field;
}[keyof Query];

/** The query of any list. */
// eslint-disable-next-line @typescript-eslint/no-explicit-any -- fits every endpoint
export type AnyQuery = any;
