import { checkUploadedFiles } from './areas/files/checkUploadedFiles';
import { findEndpoint } from './findEndpoint';
import { createModel } from './model/createModel';
import { nobody } from './areas/people/users';
import { runOutsideAction } from './pages/outside';
import { findPage } from './pages/pages';
import { Refusal, refuse } from './refuse';
import { toServerReply } from './toServerReply';

/**
 * A mock server: the operator's side of the app, played in memory.
 *
 * A request for an endpoint of the app's catalog finds its handler by the catalog's own name. `areas/` has a
 * folder for each business area, handlers and records together. Every reply is computed from the model, so what
 * one call changes, the next one shows. To answer another endpoint, add it to its area. A new area joins
 * `areas/areas.ts`, a new kind of record `model/createModel.ts`.
 * What comes and what is answered is declared in the app, beside the record, and goes by that here:
 *
 *   'customer.transfer': ({ model, user }, form) => {
 *     requireCode(user, Authority.customer.transfer);
 *     requireFields(form, { ids: '客户', salesBdId: '接收BD' });
 *     form.ids.forEach(id => model.customers.change(id, { salesBdId: form.salesBdId }));
 *   },
 *
 * What it returns is the reply's data, in which null will stand for what is empty; `refuse('…')` answers with that
 * text. The login has been checked by then, and that every file named in the data was uploaded.
 * `pages/` holds the web pages that the app opens, and /outside, where one plays the people outside the app.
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
  /** From the host on: /api/notice/v1/api/message/page */
  path: string;
  query: Record<string, string>;
  /** Where the app comes from when another server brings it. */
  appOrigin?: string;
  /** Names in lower case. */
  headers: Record<string, string | undefined>;
  body?: unknown;
}

export interface GatewayReply {
  status: number;
  /** A text or bytes go out as they are, everything else as JSON. */
  body: unknown;
  headers?: Record<string, string>;
}

const API = '/api/';
const SENDS_QUERY = ['GET', 'DELETE'];

const originOf = ({ headers }: GatewayRequest) => `http://${headers.host}`;
