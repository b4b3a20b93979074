import type { AdminPage } from './AdminPage';
import type { Model } from './model/createModel';
import type { User } from './areas/people/users';
import type { Handlers, WellNamed } from './declaredHandlers';

/** What a handler gets besides the request's data. */
export interface Call {
  model: Model;
  /** The signed-in user. Endpoints that need no login get `nobody`. */
  user: User;
  /** The request's Authorization header. */
  authorization: string;
  /** This gateway's own address, for responses that contain links: http://localhost:8080 */
  origin: string;
}

/**
 * Handles one endpoint: returns the response's data, or throws by `refuse`. The second parameter is the request's body
 * or its query. All values of a query are strings.
 */
export type Handler = (call: Call, data: never) => unknown;

/** Something that only people outside the app do, such as a customer who signs: a button on the page /outside. */
export interface OutsideAction {
  label: string;
  /** The people or records that the action can be applied to. The page offers them in a drop-down list. */
  choices?: (model: Model) => { value: string; label: string }[];
  run: (model: Model, choice: string) => void;
}

/** One business area of the simulated server. */
export interface Area {
  title: string;
  handlers: Handlers;
  outside?: OutsideAction[];
  /** Pages of the admin web site, by path. */
  pages?: Record<string, AdminPage>;
}

/** Declares an area. It doesn't compile if a response misspells a declared field. */
export const area = <Own extends Handlers>(
  declared: Omit<Area, 'handlers'> & { handlers: Own & WellNamed<Own> },
): Area => declared;
