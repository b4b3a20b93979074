import { isPlainObject } from 'es-toolkit';
import { LOGIN_ELSEWHERE_CODE, LOGIN_EXPIRED_CODE } from './replyCodes';

export interface Reply {
  status: number;
  data: unknown;
}

/** A failed call. Its message is the text to show. */
export class ApiError extends Error {
  /** Only these two: errors end up in logs, and what else a reply carries holds the request with its login. */
  readonly response?: Reply;

  constructor(
    message: string,
    response?: Reply,
    /** What went wrong underneath, when the message only says that the network failed. */
    readonly originMessage?: string,
  ) {
    super(message);
    this.name = 'ApiError';
    if (response) this.response = { status: response.status, data: response.data };
  }
}

/**
 * The server has understood the question and said no. Everything else (no connection, a broken reply, a server in
 * trouble, a lost login) answers nothing: whoever asks "does this exist?" knows as much as before.
 */
export function isRefusal(failure: unknown): failure is ApiError {
  if (!(failure instanceof ApiError) || !failure.response) return false;
  const { status, data } = failure.response;
  if (status >= 500 || !isPlainObject(data) || data.success !== false) return false;
  return data.code !== LOGIN_EXPIRED_CODE && data.code !== LOGIN_ELSEWHERE_CODE;
}
