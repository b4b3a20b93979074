import type { RequestOptions } from './endpoint';

/**
 * What each endpoint takes and answers. An endpoint is declared beside the record it is about, by its name in the catalog:
 *
 *   declare module '@/api/Calls' {
 *     interface Calls {
 *       'clue.details': (query: { id: string }) => Clue;
 *     }
 *   }
 *
 * The call, what loads or saves by it, and the gateway's handler go by that.
 */
// eslint-disable-next-line @typescript-eslint/no-empty-object-type -- filled by those declarations
export interface Calls {}

/** Goes along with what a paged list is asked for. */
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

/** A field has to be named; whether its value is there is for the server to judge. */
type Sent<Data> = Data extends readonly unknown[] | FormData
  ? Data
  : { [Field in keyof Data]: Data[Field] | undefined };

type Sending<Data extends unknown[]> = Data extends []
  ? [data?: Record<string, never>, settings?: RequestOptions]
  : undefined extends Data[0]
    ? [data?: Sent<NonNullable<Data[0]>>, settings?: RequestOptions]
    : [data: Sent<Data[0]>, settings?: RequestOptions];

/** A declared endpoint as a function that sends its request. */
export type Call<Declaration extends Declared> = (
  ...sent: Sending<Parameters<Declaration>>
) => Promise<ReturnType<Declaration> extends void ? undefined : ReturnType<Declaration>>;

/** What an endpoint answers, for where its record has no name: `ReplyOf<'merchant.details'>`. */
export type ReplyOf<Name extends keyof Calls> = ReturnType<Calls[Name]>;

/** Any endpoint, whatever it takes. */
export type AnyCall = (...sent: never) => Promise<unknown>;

/** An endpoint that answers page by page, or with all rows at once. */
export type ListCall<Row, Query = never> = (query: Query) => Promise<PagedResult<Row> | Row[]>;

/** What has to go along with every page: all that the endpoint can't be asked without, if there is anything. */
export type NeededQuery<Query> =
  Needed<Query> extends never ? unknown : { query: Pick<Query, Needed<Query>> };

type Needed<Query> = {
  [Field in keyof Query]-?: object extends Pick<Query, Field> ? never : Field;
}[keyof Query];

/** Stands for whatever a list may be asked for. */
// eslint-disable-next-line @typescript-eslint/no-explicit-any -- fits every endpoint
export type AnyQuery = any;
