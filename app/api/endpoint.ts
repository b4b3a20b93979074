export type Method = 'get' | 'post' | 'put' | 'delete';

export interface RequestOptions {
  /** Sent without the login, also while a user is signed in. */
  ignoreToken?: boolean;
  /** The body travels as a form instead of JSON. */
  isFormData?: boolean;
  /** The reply is no envelope: the body is handed over as it is, and so are failures. */
  nonStandard?: boolean;
  /** The caller offers a way to act on a refusal that says what to do: it gets a `PromptResult`. */
  prompts?: boolean;
  /** Asks and changes nothing, although it is no GET. */
  reads?: boolean;
  headers?: Record<string, string>;
  timeout?: number;
  params?: Record<string, unknown>;
  data?: Record<string, unknown>;
}

/** One line of the catalog: where a request goes. The local gateway reads the same lines. */
export interface Endpoint {
  method: Method;
  path: string;
  options?: RequestOptions;
}

/** Tells an endpoint from a group of them. */
export const isEndpoint = (entry: object): entry is Endpoint =>
  'path' in entry && typeof entry.path === 'string';

const endpoint =
  <Verb extends Method>(method: Verb) =>
  (path: string, options?: RequestOptions) => ({ method, path, options });

export const get = endpoint('get');
export const post = endpoint('post');
export const put = endpoint('put');
export const del = endpoint('delete');

/** For the few requests that are made before anybody has signed in. */
export const NO_TOKEN: RequestOptions = { ignoreToken: true };

/** Contracts can be refused for what the user can put right at once. */
export const PROMPTS: RequestOptions = { prompts: true };
