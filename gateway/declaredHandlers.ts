import type { Calls } from '@/api/Calls';
import type * as catalog from '@/api/catalog';
import type { Call } from './Area';

/** The handlers of an area, by endpoint name. `Calls` declares the types of their data and of their responses. */
export type Handlers = { [Name in keyof Calls]?: HandlerOf<Name> };

type HandlerOf<Name extends keyof Calls> = (
  call: Call,
  data: DataOf<Name>,
) => ReturnType<Calls[Name]> | Promise<ReturnType<Calls[Name]>>;

/** The data that an endpoint's handler gets. */
export type DataOf<Name extends keyof Calls> =
  MethodOf<Name, typeof catalog> extends 'get' | 'delete'
    ? Texts<NonNullable<Parameters<Calls[Name]>[0]>>
    : NonNullable<Parameters<Calls[Name]>[0]>;

type MethodOf<Name, Group> = Name extends `${infer Key}.${infer Rest}`
  ? Key extends keyof Group
    ? MethodOf<Rest, Group[Key]>
    : never
  : Name extends keyof Group
    ? Group[Name] extends { method: infer Method }
      ? Method
      : never
    : never;

/** A query as it arrives: numbers and booleans have become strings. */
export type Texts<Data> = { [Field in keyof Data]: Text<Data[Field]> };

type Text<Value> = Value extends number | boolean ? `${Value}` : Value;

/** Doesn't compile if a response misspells a declared field. TypeScript itself misses that in optional fields. */
export type WellNamed<Own> = {
  [Name in keyof Own]: Name extends keyof Calls
    ? Own[Name] extends (...sent: never) => infer Reply
      ? [Misnamed<Awaited<Reply>, ReturnType<Calls[Name]>>] extends [never]
        ? unknown
        : Misnamed<Awaited<Reply>, ReturnType<Calls[Name]>>
      : unknown
    : `Declare ${Name & string} in Calls, beside its record`;
};

/**
 * A response may have fields that the app doesn't read, and may lack optional ones. If it has unknown fields and lacks
 * exactly one that is declared, that one is probably misspelt.
 */
type Misnamed<Given, Known, Depth extends 0[] = []> = Depth['length'] extends 4
  ? never
  : Known extends readonly (infer KnownItem)[]
    ? Given extends readonly (infer Item)[]
      ? Misnamed<Item, KnownItem, Depth>
      : never
    : Known extends object
      ? Given extends object
        ? | Differing<Exclude<keyof Given, keyof Known>, Exclude<keyof Known, keyof Given>>
          | MisnamedIn<Given, Known, [...Depth, 0]>
        : never
      : never;

type Differing<Unknown, Missing> = [Unknown] extends [never]
  ? never
  : IsOne<Missing> extends true
    ? `${Missing & string} is declared, but not answered. Is it misspelt?`
    : never;

type IsOne<Name, Each = Name> = [Name] extends [never]
  ? false
  : Each extends unknown
    ? [Name] extends [Each]
      ? true
      : false
    : never;

type MisnamedIn<Given, Known, Depth extends 0[]> = {
  [Field in keyof Given & keyof Known]: Misnamed<Given[Field], NonNullable<Known[Field]>, Depth>;
}[keyof Given & keyof Known];
