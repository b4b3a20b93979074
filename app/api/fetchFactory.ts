import axios from 'axios';
import { isPlainObject, trimEnd, trimStart } from 'es-toolkit';
import { BASE_URL } from '@/config/env';
import { getLogger } from '@/services/getLogger';
import { ApiError, type Reply } from './ApiError';
import type { Method, RequestOptions } from './endpoint';
import { requestAuth } from './requestAuth';
import { LOGIN_ELSEWHERE_CODE, LOGIN_EXPIRED_CODE, PROMPT_RESULT_CODE } from './replyCodes';
import { sentIds } from './sentIds';

const logger = getLogger('衡舟_Fetch');

const NETWORK_FAILURE = '网络连接错误！';

interface ResponseEnvelope {
  success: boolean;
  code?: number;
  desc?: string;
  data?: unknown;
}

/** A refusal that says what the user can do about it. The caller then offers to do that. */
export interface PromptResult {
  code: typeof PROMPT_RESULT_CODE;
  value: string;
}

export const isPromptResult = (value: unknown): value is PromptResult =>
  isPlainObject(value) && value.code === PROMPT_RESULT_CODE && 'value' in value;

type Fields = Record<string, unknown>;

/** Calls one endpoint and resolves with the result. Rejects with an ApiError whose message can be shown to the user. */
export type RequestFunction = <Result = unknown, Data extends object = object>(
  data?: Data,
  settings?: RequestOptions,
) => Promise<Result>;

export const http = axios.create({
  timeout: 20000,
  headers: {
    Accept: '*/*',
    'Accept-Language': 'zh-CN,zh-TW;q=0.9,zh;q=0.8,en;q=0.7,en-US;q=0.6',
  },
});

function contentType(data: unknown, isFormData?: boolean): string {
  if (isFormData) return 'application/x-www-form-urlencoded';
  return data instanceof FormData ? 'multipart/form-data' : 'application/json';
}

/** Replaces `{name}` in a path by that field of the data. If the field is empty, the placeholder stays. */
function fillPath(path: string, fields: Fields): string {
  return path.replace(/\{(.+?)\}/g, (placeholder, name: string) => {
    const value = fields[name];
    return value ? encodeURIComponent(value as string | number) : placeholder;
  });
}

function unwrap(response: Reply, authorization: string, prompts?: boolean): unknown {
  const envelope: Partial<ResponseEnvelope> = isPlainObject(response.data) ? response.data : {};
  if (envelope.success === true) return envelope.data;

  const { code, desc } = envelope;
  if (prompts && code === PROMPT_RESULT_CODE) return { code, value: desc ?? '' } satisfies PromptResult;
  if (code === LOGIN_EXPIRED_CODE || code === LOGIN_ELSEWHERE_CODE) {
    requestAuth.onLoginLost({ authorization, elsewhere: code === LOGIN_ELSEWHERE_CODE, desc });
  }
  throw new ApiError(desc || NETWORK_FAILURE, response, desc ? undefined : '');
}

/** Converts any error to one that can be shown to the user. Logs say where it failed and why, never what was sent. */
function readFailure(path: string, failure: unknown): ApiError {
  const { response } = failure as { response?: Reply };
  const { desc, code } = (isPlainObject(response?.data) ? response.data : {}) as Partial<ResponseEnvelope>;
  if (desc) {
    logger.error('fetch url error:', path, 'fetch response error:', response?.status, code, desc);
    return failure instanceof ApiError ? failure : new ApiError(desc, response);
  }
  const message = failure instanceof Error ? failure.message : String(failure);
  logger.info('fetch error:', path, response?.status ?? '', message);
  return failure instanceof ApiError ? failure : new ApiError(NETWORK_FAILURE, response, message);
}

/** Removes `sourceURL`, the URI of a file on this phone, which nobody else can open. */
const withoutLocalUris = (body: unknown): unknown =>
  body instanceof FormData
    ? body
    : JSON.parse(JSON.stringify(body, (key, value: unknown) => (key === 'sourceURL' ? undefined : value)));

let pendingRequests = 0;

/** Whether no request is in flight. */
export const isNetworkIdle = () => pendingRequests === 0;

/** Creates the function that calls one endpoint. */
export function fetchFactory(
  path: string,
  method: Method | Uppercase<Method> | RequestOptions = 'post',
  options: RequestOptions = {},
): RequestFunction {
  if (typeof method !== 'string') return fetchFactory(path, 'post', method);
  const verb = method.toLowerCase() as Method;

  return async <Result>(data: object = {}, settings: RequestOptions = {}) => {
    const merged = { ...options, ...settings };
    const {
      ignoreToken,
      isFormData,
      nonStandard,
      prompts,
      reads = verb === 'get',
      params,
      data: fixed,
      headers,
      ...rest
    } = merged;
    const body = isPlainObject(data) ? { ...fixed, ...data } : data;
    const query: Fields = { ...params, ...data };
    const authorization = ignoreToken ? '' : requestAuth.authorization();
    sentIds.record(body, reads ? undefined : path);

    pendingRequests++;
    try {
      const response = await http.request<unknown>({
        ...rest,
        method: verb,
        baseURL: `${trimEnd(BASE_URL, '/')}/`,
        url: trimStart(fillPath(path, isPlainObject(body) ? { ...query, ...body } : query), '/'),
        ...(verb === 'get' || verb === 'delete'
          ? { params: query }
          : { params, data: withoutLocalUris(body) }),
        headers: {
          'Content-Type': contentType(data, isFormData),
          ...(authorization && { Authorization: authorization }),
          ...headers,
        },
      });
      return (nonStandard ? response.data : unwrap(response, authorization, prompts)) as Result;
    } catch (failure) {
      if (nonStandard) throw failure;
      throw readFailure(path, failure);
    } finally {
      pendingRequests--;
    }
  };
}
