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
  /** Delays the response to the next request of that name until the returned function is called. */
  holdResponse: (name: EndpointName) => () => void;
  /** Makes the next request of that name fail like a lost connection, after the gateway has handled it. */
  loseResponse: (name: EndpointName) => void;
  /** The names of all successful requests so far. An endpoint with two names is listed under both. */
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
 * For tests: sends the app's requests to a new gateway in this process, without a network or delays. The returned
 * object gives access to the gateway's model, and can delay or lose responses.
 */
export function connectGateway(): Connection {
  const gateway = createGateway();
  const successfulRequests: EndpointName[] = [];
  /** What happens to an endpoint's next response before the app gets it, by the end of the request's path. */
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
  // The app requests the remote configuration with axios itself, not with `http`.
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
