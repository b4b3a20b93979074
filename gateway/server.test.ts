import { type IncomingHttpHeaders, request, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { text } from 'node:stream/consumers';
import { startServer } from './server';

const APP = 'http://localhost:5000';

let server: Server;
let port: number;

beforeAll(async () => {
  server = await startServer({ port: 0, appOrigin: APP });
  port = (server.address() as AddressInfo).port;
});
afterAll(() => {
  server.close();
  server.closeAllConnections();
});

interface Answer {
  status?: number;
  headers: IncomingHttpHeaders;
  body: string;
}

const send = (method: string, path: string, headers?: Record<string, string>, body?: Buffer) =>
  new Promise<Answer>((resolve, reject) => {
    request({ host: '127.0.0.1', port, method, path, headers }, reply => {
      const { statusCode: status, headers: answered } = reply;
      void text(reply).then(body => resolve({ status, headers: answered, body }), reject);
    })
      .on('error', reject)
      .end(body);
  });

test.each([
  ['a phone', undefined, 200],
  ['its own pages', 'same', 200],
  ['the app on the development server', APP, 200],
  ['another server on this machine', 'http://localhost:5001', 403],
  ['another web site', 'https://example.org', 403],
  ['a frame without an origin', 'null', 403],
])('requests from %s (origin: %s) get the status %i', async (_who, origin, status) => {
  const own = `http://127.0.0.1:${port}`;
  const answer = await send('POST', '/outside', origin ? { origin: origin === 'same' ? own : origin } : {});
  expect(answer.status).toBe(status);
  expect(answer.headers['access-control-allow-origin']).toBe(APP);
});

test('requests for a foreign host name and oversized requests are refused', async () => {
  expect((await send('GET', '/outside', { host: 'gateway.example.org:8080' })).status).toBe(403);
  expect((await send('GET', '/outside', { host: '10.0.2.2:8080' })).status).toBe(200);
  const [many, one] = [Buffer.alloc(65 * 1024 * 1024), Buffer.alloc(3 * 1024 * 1024)];
  const files = { 'content-type': 'multipart/form-data; boundary=x' };
  expect((await send('POST', '/api/x', files, many)).status).toBe(413);
  expect((await send('POST', '/api/x', { 'content-type': 'application/json' }, one)).status).toBe(413);
});

test('only the app can show the pages in a frame and send them messages', async () => {
  const { headers, body } = await send('GET', '/native/store/detail/1');
  expect(headers['content-security-policy']).toBe(`frame-ancestors 'self' ${APP}`);
  expect(body).toContain(`<script data-app="${APP}">`);
});

test('the server is reachable from this machine only, and forbids browsers to guess content types', async () => {
  expect((server.address() as AddressInfo).address).toBe('127.0.0.1');
  expect((await send('GET', '/outside')).headers['x-content-type-options']).toBe('nosniff');
});
