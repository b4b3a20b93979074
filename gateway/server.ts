import { createServer, type IncomingMessage, type Server } from 'node:http';
import { isIP } from 'node:net';
import { builtApp } from './builtApp';
import { createGateway, type GatewayReply } from './createGateway';

interface ServerOptions {
  port: number;
  /** The folder of the built browser app. Without it, only the gateway is served. */
  folder?: string;
  /** The app's origin, if another server serves the app, as in development. */
  appOrigin?: string;
}

/** By default, only this machine can reach the gateway. HOST can name an address that others reach as well. */
const HOST = process.env.HOST || '127.0.0.1';

/** Prevents DNS rebinding: a foreign domain that resolves to this machine would count as the same origin. */
function isThisHost(host = ''): boolean {
  const name = host.replace(/:\d+$/, '');
  return ['localhost', HOST].includes(name) || isIP(name.replace(/^\[|\]$/g, '')) !== 0;
}

const MEGABYTE = 1024 * 1024;
/** Far more than the photos of one upload or the longest form need. */
const MAX_BYTES = { files: 64 * MEGABYTE, data: 2 * MEGABYTE };

/** The request's body, or undefined if it's too large. It's always read to its end, or the client gets no response. */
async function readContent(request: IncomingMessage): Promise<Buffer<ArrayBuffer> | undefined> {
  const most = MAX_BYTES[request.headers['content-type']?.startsWith('multipart/') ? 'files' : 'data'];
  const chunks: Buffer[] = [];
  let size = 0;
  for await (const chunk of request as AsyncIterable<Buffer>) {
    size += chunk.length;
    if (size <= most) chunks.push(chunk);
    else chunks.length = 0;
  }
  return size <= most ? Buffer.concat(chunks) : undefined;
}

function parseBody(request: IncomingMessage, content: Buffer<ArrayBuffer>): unknown {
  const type = request.headers['content-type'] ?? '';
  if (!content.length) return undefined;
  if (type.includes('json')) return JSON.parse(content.toString());
  if (type.includes('urlencoded')) return Object.fromEntries(new URLSearchParams(content.toString()));
  return new Response(content, { headers: { 'content-type': type } }).formData();
}

/** Allows the app to call this server from its own origin. */
const corsHeaders = (appOrigin: string) => ({
  'access-control-allow-origin': appOrigin,
  'access-control-allow-headers': 'authorization, content-type',
  'access-control-allow-methods': 'GET, POST, PUT, DELETE',
  'access-control-max-age': '600',
});

/** Serves the gateway, its web pages and the built app on one port. */
export function startServer({ port, folder, appOrigin }: ServerOptions): Promise<Server> {
  const gateway = createGateway();
  const app = folder ? builtApp(folder) : undefined;

  /** Any web page in a browser can send requests to this machine. The phone apps send no origin. */
  const isForeign = ({ headers: { origin, host } }: IncomingMessage) =>
    !isThisHost(host) || (origin !== undefined && origin !== appOrigin && origin !== `http://${host}`);

  async function answer(request: IncomingMessage): Promise<GatewayReply> {
    const { method = 'GET', headers } = request;
    if (isForeign(request)) return { status: 403, body: '本地网关只接受本应用的请求' };
    if (method === 'OPTIONS') return { status: 204, body: '' };
    const content = await readContent(request);
    if (!content) return { status: 413, body: '请求内容过大' };
    const { pathname, searchParams } = new URL(request.url ?? '/', 'http://localhost');
    const path = decodeURIComponent(pathname);
    const reply = await gateway.handle({
      method,
      path,
      appOrigin,
      query: Object.fromEntries(searchParams),
      headers: headers as Record<string, string | undefined>,
      body: await parseBody(request, content),
    });
    return app && reply.status === 404 ? app(path, headers) : reply;
  }

  const server = createServer((request, response) => {
    void answer(request)
      .catch((error: unknown): GatewayReply => {
        console.error(request.method, request.url, error);
        return { status: 500, body: '本地网关出错，详情见终端' };
      })
      .then(({ status, body, headers }) => {
        const raw = typeof body === 'string' || body instanceof Uint8Array;
        const type = raw ? 'text/plain; charset=utf-8' : 'application/json; charset=utf-8';
        response.writeHead(status, {
          'content-type': type,
          'x-content-type-options': 'nosniff',
          // Prevents clickjacking by other sites.
          'content-security-policy': `frame-ancestors 'self' ${appOrigin ?? ''}`,
          ...(appOrigin && corsHeaders(appOrigin)),
          ...headers,
        });
        response.end(raw ? body : JSON.stringify(body));
      });
  });
  return new Promise((resolve, reject) => {
    server.once('error', (error: NodeJS.ErrnoException) =>
      reject(
        error.code === 'EADDRINUSE' ? new Error(`Port ${port} is taken. Set PORT to another one.`) : error,
      ),
    );
    server.listen(port, HOST, () => resolve(server));
  });
}
