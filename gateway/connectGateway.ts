import axios, {
  AxiosError,
  type AxiosAdapter,
  type AxiosResponse,
  type InternalAxiosRequestConfig,
} from 'axios';
import { http } from '@/api/fetchFactory';
import { createGateway, type Gateway, type GatewayRequest } from './createGateway';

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

const adapterOf =
  (gateway: Gateway): AxiosAdapter =>
  async config => {
    const { status, body } = await gateway.handle(toGatewayRequest(config));
    const response: AxiosResponse = {
      status,
      statusText: '',
      headers: {},
      config,
      data: JSON.stringify(body),
    };
    if (config.validateStatus?.(status) ?? true) return response;
    throw new AxiosError(`Status ${status}`, AxiosError.ERR_BAD_RESPONSE, config, undefined, response);
  };

/**
 * For tests: from now on the app's requests go to a fresh gateway in this process, without a network and
 * without waiting. What it returns gives access to the gateway's model.
 */
export function connectGateway(): Gateway {
  const gateway = createGateway();
  // The configuration service is asked past the request layer.
  axios.defaults.adapter = http.defaults.adapter = adapterOf(gateway);
  return gateway;
}
