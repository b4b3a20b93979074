export type Method = 'get' | 'post' | 'put' | 'delete';

export interface RequestOptions {
  /** Sends no token, even if a user is signed in. */
  ignoreToken?: boolean;
  /** Sends the body as a form, not as JSON. */
  isFormData?: boolean;
  /** For responses without the usual envelope (`success`, `data`, …): their body and errors are passed on unchanged. */
  nonStandard?: boolean;
  /** If the server refuses, but says what the user can do about it, the call resolves with a `PromptResult`. */
  prompts?: boolean;
  /** Only reads data, although it isn't a GET request. */
  reads?: boolean;
  headers?: Record<string, string>;
  timeout?: number;
  params?: Record<string, unknown>;
  data?: Record<string, unknown>;
}

/** One line of the catalog: where a request is sent. The local gateway reads the same lines. */
export interface Endpoint {
  method: Method;
  path: string;
  options?: RequestOptions;
}

/** Whether an entry of the catalog is an endpoint, not a group of them. */
export const isEndpoint = (entry: object): entry is Endpoint =>
  'path' in entry && typeof entry.path === 'string';

const endpoint =
  <Verb extends Method>(method: Verb) =>
  (path: string, options?: RequestOptions) => ({ method, path, options });

export const get = endpoint('get');
export const post = endpoint('post');
export const put = endpoint('put');
export const del = endpoint('delete');

/** For the few requests that are sent before the user has signed in. */
export const NO_TOKEN: RequestOptions = { ignoreToken: true };

/** For contracts, which the server may refuse for reasons that the user can put right at once. */
export const PROMPTS: RequestOptions = { prompts: true };
