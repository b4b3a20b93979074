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

/** What the server said, if anything of it has arrived. */
const envelopeOf = (failure: unknown): { success?: unknown; code?: unknown; desc?: unknown } =>
  failure instanceof ApiError && isPlainObject(failure.response?.data) ? failure.response.data : {};

/** The server no longer accepts the login. */
export function isLoginLost(failure: unknown): boolean {
  const { code } = envelopeOf(failure);
  return code === LOGIN_EXPIRED_CODE || code === LOGIN_ELSEWHERE_CODE;
}

/** Said by the server's door: what stands behind it may not have been asked, or may still be at work. */
const PROXY_STATUSES = [502, 503, 504];

/**
 * The server has understood the question and said no. Everything else (no connection, a broken reply, a server out of
 * reach, a lost login) answers nothing: whoever asks "does this exist?" knows as much as before.
 */
export function isRefusal(failure: unknown): failure is ApiError {
  const { success, desc } = envelopeOf(failure);
  if (success !== false || isLoginLost(failure)) return false;
  const { status } = (failure as ApiError).response!;
  return status < 500 || (Boolean(desc) && !PROXY_STATUSES.includes(status));
}

/** What was sent may have had its effect all the same: no answer came, or one that can't be read. */
export const mayHaveArrived = (failure: unknown): boolean =>
  failure instanceof TypeError ||
  (failure instanceof ApiError && !isRefusal(failure) && !isLoginLost(failure));
