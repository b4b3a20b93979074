import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { brotliDecompressSync } from 'node:zlib';
import { builtApp } from './builtApp';

const root = mkdtempSync(join(tmpdir(), 'built-app-'));
const folder = join(root, 'web');
const script = '/_expo/static/app-1a2b.js';

beforeAll(() => {
  mkdirSync(join(folder, '_expo/static'), { recursive: true });
  writeFileSync(join(root, 'secret.txt'), 'secret');
  writeFileSync(join(folder, 'index.html'), 'start page');
  writeFileSync(join(folder, script), 'run()');
});
afterAll(() => rmSync(root, { recursive: true }));

const serve = builtApp(folder);

it.each([
  ['/', 200, 'start page'],
  ['/CustomerList', 200, 'start page'],
  [script, 200, 'run()'],
  ['/_expo/static/gone.js', 404, 'Not found'],
  ['/../secret.txt', 404, 'Not found'],
])('answers %s with %i', async (path, status, text) => {
  const reply = await serve(path, {});
  expect([reply.status, String(reply.body)]).toEqual([status, text]);
});

it('lets browsers cache hashed files for good, but makes them revalidate the start page', async () => {
  const lasting = await serve(script, { 'accept-encoding': 'gzip, br' });
  expect(lasting.headers?.['content-encoding']).toBe('br');
  expect(lasting.headers?.['cache-control']).toContain('immutable');
  expect(String(brotliDecompressSync(lasting.body as Buffer))).toBe('run()');

  const { headers } = await serve('/', {});
  expect(headers?.['cache-control']).toBe('no-cache');
  expect((await serve('/', { 'if-none-match': headers?.etag })).status).toBe(304);
});
