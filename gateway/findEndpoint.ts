import { type EndpointName, endpoints } from '@/api/endpoints';
import type { Handler } from './Area';
import { areas } from './areas/areas';

interface ServedEndpoint {
  /** Some endpoints have two names in the catalog; a handler under either serves both. */
  names: EndpointName[];
  /** Needs no login. */
  isPublic: boolean;
  handler?: Handler;
}

const routeOf = (method: string, path: string) => `${method.toUpperCase()} ${path.replace(/^\//, '')}`;

const endpointsByRoute = new Map<string, ServedEndpoint>();

for (const [name, { method, path, options }] of endpoints) {
  const route = routeOf(method, path);
  const endpoint = endpointsByRoute.get(route) ?? { names: [], isPublic: !!options?.ignoreToken };
  endpointsByRoute.set(route, endpoint);
  endpoint.names.push(name);
  for (const area of areas) {
    const handlers: Partial<Record<string, Handler>> = area.handlers;
    if (!handlers[name]) continue;
    if (endpoint.handler) throw new Error(`Two handlers answer ${name}`);
    endpoint.handler = handlers[name];
  }
}

/** The endpoint that a request is meant for, with its handler if there is one. */
export const findEndpoint = (method: string, path: string) => endpointsByRoute.get(routeOf(method, path));
