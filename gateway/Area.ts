import type { Calls } from '@/api/Calls';
import type { EndpointName } from '@/api/endpoints';
import type { AdminPage } from './AdminPage';
import type { Model } from './model/createModel';
import type { User } from './areas/people/users';

/** What a handler is given besides the data of the call. */
export interface Call {
  model: Model;
  /** Who calls. The few endpoints that work before a login get `nobody`. */
  user: User;
  /** The Authorization header as it came. */
  authorization: string;
  /** Where this gateway is reached, for replies that hold an address: http://localhost:8080 */
  origin: string;
}

/**
 * Answers one endpoint: returns the reply's data, or refuses. The second parameter is what the app sent,
 * whichever way it travelled. Query values arrive as texts.
 */
export type Handler = (call: Call, data: never) => unknown;

/** Where the endpoint is declared, that says what comes and what is answered. Else the handler says what it reads. */
type HandlerOf<Name> = Name extends keyof Calls
  ? (call: Call, ...sent: Parameters<Calls[Name]>) => Answer<ReturnType<Calls[Name]>>
  : Handler;

type Answer<Reply> = Reply | Promise<Reply>;

type Handlers = { [Name in EndpointName]?: HandlerOf<Name> };

/** Something that people outside the app do: a button on the page /outside. */
export interface OutsideAction {
  label: string;
  /** Whom or what it can concern, to pick from. */
  choices?: (model: Model) => { value: string; label: string }[];
  run: (model: Model, choice: string) => void;
}

/** One business area of the operator's side. */
export interface Area {
  title: string;
  handlers: Handlers;
  outside?: OutsideAction[];
  /** Pages of the admin web site, by path. */
  pages?: Record<string, AdminPage>;
}

/**
 * Fields that a reply has under another name than its declaration: some are unknown there, while others are missing. An
 * optional field that is misspelt would pass otherwise. Replies may well hold more than the app reads.
 */
type Misnamed<Given, Known> = Known extends readonly (infer KnownItem)[]
  ? Given extends readonly (infer Item)[]
    ? Misnamed<Item, KnownItem>
    : never
  : Known extends object
    ? Given extends object
      ? | Differing<Exclude<keyof Given, keyof Known>, Exclude<keyof Known, keyof Given>>
        | MisnamedIn<Given, Known>
      : never
    : never;

type Differing<Unknown, Missing> = [Unknown] extends [never]
  ? never
  : [Missing] extends [never]
    ? never
    : { unknown: Unknown; missing: Missing };

type MisnamedIn<Given, Known> = {
  [Field in keyof Given & keyof Known]: Misnamed<Given[Field], NonNullable<Known[Field]>>;
}[keyof Given & keyof Known];

type WellNamed<Own> = {
  [Name in keyof Own]: Name extends keyof Calls
    ? Own[Name] extends (...sent: never) => infer Reply
      ? [Misnamed<Awaited<Reply>, ReturnType<Calls[Name]>>] extends [never]
        ? unknown
        : Misnamed<Awaited<Reply>, ReturnType<Calls[Name]>>
      : unknown
    : Name extends EndpointName
      ? unknown
      : never;
};

/** An area whose replies have all fields under their declared names. */
export const area = <Own extends Handlers>(
  declared: Omit<Area, 'handlers'> & { handlers: Own & WellNamed<Own> },
): Area => declared;
