import type { AdminPage } from './AdminPage';
import type { Model } from './model/createModel';
import type { User } from './areas/people/users';
import type { Handlers, WellNamed } from './declaredHandlers';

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

/** An area whose replies have all fields under their declared names. */
export const area = <Own extends Handlers>(
  declared: Omit<Area, 'handlers'> & { handlers: Own & WellNamed<Own> },
): Area => declared;
