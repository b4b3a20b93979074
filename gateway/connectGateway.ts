import axios, {
  AxiosError,
  type AxiosAdapter,
  type AxiosResponse,
  type InternalAxiosRequestConfig,
} from 'axios';
import { type EndpointName, endpoints } from '@/api/endpoints';
import { http } from '@/api/fetchFactory';
import { createGateway, type Gateway, type GatewayRequest } from './createGateway';
import { findEndpoint } from './findEndpoint';

export interface Connection extends Gateway {
  /** Keeps the reply to the next call of that name back, until the returned function is called. */
  holdResponse: (name: EndpointName) => () => void;
  /** Lets the next call of that name fail as without a network. */
  loseResponse: (name: EndpointName) => void;
  /** The calls so far, but for those that were refused. An endpoint with two names has both. */
  successfulRequests: EndpointName[];
}

function toGatewayRequest(config: InternalAxiosRequestConfig): GatewayRequest {
  const { host, pathname, searchParams } = new URL(axios.getUri(config));
  const headers = Object.entries(config.headers.toJSON()).map(([name, value]) => [
    name.toLowerCase(),
    String(value),
  ]);
  const sent: unknown = config.data;
  return {
    method: config.method ?? 'get',
    path: pathname,
    query: Object.fromEntries(searchParams),
    headers: { host, ...(Object.fromEntries(headers) as Record<string, string>) },
    body: typeof sent === 'string' ? JSON.parse(sent) : sent,
  };
}

/**
 * For tests: from now on the app's requests go to a fresh gateway in this process, without a network and
 * without waiting. The returned object gives access to the gateway's model and to the line between the two.
 */
export function connectGateway(): Connection {
  const gateway = createGateway();
  const successfulRequests: EndpointName[] = [];
  /** By the end of the request's address: what happens to the next reply on its way. */
  const interceptors = new Map<string, () => Promise<void>>();
  const pathOf = (name: EndpointName) => endpoints.find(([own]) => own === name)?.[1].path ?? name;

  const adapter: AxiosAdapter = async config => {
    const request = toGatewayRequest(config);
    const { status, body } = await gateway.handle(request);
    const endpoint = findEndpoint(request.method, request.path.slice('/api/'.length));
    if (endpoint && (body as { success?: boolean }).success) successfulRequests.push(...endpoint.names);
    const data = JSON.stringify(body);

    const path = [...interceptors.keys()].find(end => request.path.endsWith(end));
    const delivery = path && interceptors.get(path);
    if (path) interceptors.delete(path);
    if (delivery) await delivery();

    const response: AxiosResponse = { status, statusText: '', headers: {}, config, data };
    if (config.validateStatus?.(status) ?? true) return response;
    throw new AxiosError(`Status ${status}`, AxiosError.ERR_BAD_RESPONSE, config, undefined, response);
  };
  // The configuration service is asked past the request layer.
  axios.defaults.adapter = http.defaults.adapter = adapter;

  return {
    ...gateway,
    successfulRequests,
    holdResponse: name => {
      let release = () => {};
      const released = new Promise<void>(resolve => (release = resolve));
      interceptors.set(pathOf(name), () => released);
      return release;
    },
    loseResponse: name =>
      interceptors.set(pathOf(name), () => Promise.reject(new AxiosError('Network Error'))),
  };
}
