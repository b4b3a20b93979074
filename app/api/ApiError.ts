import { isPlainObject } from 'es-toolkit';
import { LOGIN_ELSEWHERE_CODE, LOGIN_EXPIRED_CODE } from './replyCodes';

export interface Reply {
  status: number;
  data: unknown;
}

/** A failed request. Its message can be shown to the user. */
export class ApiError extends Error {
  /** Only status and data. The rest of a response contains the request with its token, and errors end up in logs. */
  readonly response?: Reply;

  constructor(
    message: string,
    response?: Reply,
    /** The original message, if `message` only says that the network failed. */
    readonly originMessage?: string,
  ) {
    super(message);
    this.name = 'ApiError';
    if (response) this.response = { status: response.status, data: response.data };
  }
}

/** The body of the server's response, if there is one. */
const envelopeOf = (failure: unknown): { success?: unknown; code?: unknown; desc?: unknown } =>
  failure instanceof ApiError && isPlainObject(failure.response?.data) ? failure.response.data : {};

/** Whether the server no longer accepts the login. */
export function isLoginLost(failure: unknown): boolean {
  const { code } = envelopeOf(failure);
  return code === LOGIN_EXPIRED_CODE || code === LOGIN_ELSEWHERE_CODE;
}

/** Sent by the proxy in front of the server. The server may not have got the request, or may still be working on it. */
const PROXY_STATUSES = [502, 503, 504];

/**
 * Whether the server has understood the request and said no. All other failures (no connection, a broken response, a
 * server out of reach, a lost login) leave the question open: a record may or may not exist.
 */
export function isRefusal(failure: unknown): failure is ApiError {
  const { success, desc } = envelopeOf(failure);
  if (success !== false || isLoginLost(failure)) return false;
  const { status } = (failure as ApiError).response!;
  return status < 500 || (Boolean(desc) && !PROXY_STATUSES.includes(status));
}

/** Whether the request may have taken effect all the same, as there was no response, or none that can be read. */
export const mayHaveArrived = (failure: unknown): boolean =>
  failure instanceof TypeError ||
  (failure instanceof ApiError && !isRefusal(failure) && !isLoginLost(failure));
