import type { Calls } from '@/api/Calls';
import type * as catalog from '@/api/catalog';
import type { Call } from './Area';

/** The handlers of an area, by the names of their endpoints. What comes and what is answered is as declared there. */
export type Handlers = { [Name in keyof Calls]?: HandlerOf<Name> };

type HandlerOf<Name extends keyof Calls> = (
  call: Call,
  data: DataOf<Name>,
) => ReturnType<Calls[Name]> | Promise<ReturnType<Calls[Name]>>;

/** What the handler of an endpoint is given. A query travels as texts. */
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

/** A query as it arrives. */
export type Texts<Data> = { [Field in keyof Data]: Text<Data[Field]> };

type Text<Value> = Value extends number | boolean ? `${Value}` : Value;

/** Tells the handlers whose replies have a field under another name than declared, which an optional one allows. */
export type WellNamed<Own> = {
  [Name in keyof Own]: Name extends keyof Calls
    ? Own[Name] extends (...sent: never) => infer Reply
      ? [Misnamed<Awaited<Reply>, ReturnType<Calls[Name]>>] extends [never]
        ? unknown
        : Misnamed<Awaited<Reply>, ReturnType<Calls[Name]>>
      : unknown
    : `Declare ${Name & string} in Calls, beside its record`;
};

/** A reply may well hold more than the app reads, or less. Where it has all but one field, that one is misspelt. */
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
