import { checkUploadedFiles } from './areas/files/checkUploadedFiles';
import { findEndpoint } from './findEndpoint';
import { createModel } from './model/createModel';
import { nobody } from './areas/people/users';
import { runOutsideAction } from './pages/outside';
import { findPage } from './pages/pages';
import { Refusal, refuse } from './refuse';
import { toServerReply } from './toServerReply';

/**
 * A mock server: simulates our server in memory.
 *
 * A request is matched with an endpoint of the app's catalog, and handled under that endpoint's name. `areas/` has a
 * folder for each business area, with its handlers and records. Every response is computed from the model, so a change
 * made by one request shows in the next response. To support another endpoint, add a handler to its area. List new
 * areas in `areas/areas.ts`, and new kinds of records in `model/createModel.ts`.
 *
 * Handlers have the types of requests and responses that the app declares next to each record, in `Calls`:
 *
 *   'customer.transfer': ({ model, user }, form) => {
 *     requirePermission(user, Authority.customer.transfer);
 *     requireFields(form, { ids: '客户', salesBdId: '接收BD' });
 *     form.ids.forEach(id => model.customers.change(id, { salesBdId: form.salesBdId }));
 *   },
 *
 * A handler returns the response's data, in which empty values become null, or calls `refuse('…')` with an error text.
 * Before it runs, the gateway has checked the login, and that every file named in the data was uploaded.
 * `pages/` has the web pages that the app opens, and /outside, where you can act for people outside the app.
 */
export function createGateway() {
  const model = createModel();

  function callHandler(request: GatewayRequest): unknown {
    const found = findEndpoint(request.method, request.path.slice(API.length));
    if (!found) refuse(`没有这个接口：${request.method} ${request.path}`, 404);
    const { handler, names, isPublic } = found;
    const authorization = request.headers.authorization ?? '';
    const user = isPublic ? nobody : model.logins.userOf(authorization);
    if (!handler) refuse(`本地网关还没有实现接口 ${names.join('、')}`, 501);
    const data = SENDS_QUERY.includes(request.method.toUpperCase()) ? request.query : request.body;
    if (!isPublic) checkUploadedFiles(model, data);
    return handler({ model, user, authorization, origin: originOf(request) }, (data ?? {}) as never);
  }

  async function handle(request: GatewayRequest): Promise<GatewayReply> {
    try {
      const page = findPage(request.path);
      if (page) return await page({ model, request, origin: originOf(request) });
      if (!request.path.startsWith(API)) return { status: 404, body: '没有这个页面' };
      return { status: 200, body: { success: true, data: toServerReply(await callHandler(request)) } };
    } catch (failure) {
      if (!(failure instanceof Refusal)) throw failure;
      return { status: 200, body: { success: false, code: failure.code, desc: failure.desc } };
    }
  }

  return {
    model,
    handle,
    actOutside: (label: string, choice?: string) => runOutsideAction(model, label, choice),
  };
}

export type Gateway = ReturnType<typeof createGateway>;

export interface GatewayRequest {
  method: string;
  /** The path without the host: /api/notice/v1/api/message/page */
  path: string;
  query: Record<string, string>;
  /** The app's origin, if another server serves the app. */
  appOrigin?: string;
  /** Names in lower case. */
  headers: Record<string, string | undefined>;
  body?: unknown;
}

export interface GatewayReply {
  status: number;
  /** Strings and bytes are sent as they are, everything else as JSON. */
  body: unknown;
  headers?: Record<string, string>;
}

const API = '/api/';
const SENDS_QUERY = ['GET', 'DELETE'];

const originOf = ({ headers }: GatewayRequest) => `http://${headers.host}`;
