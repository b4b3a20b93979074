import { readFile, stat } from 'node:fs/promises';
import { extname, join, normalize, sep } from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress, constants, gzip } from 'node:zlib';
import type { GatewayReply } from './createGateway';

const TYPES: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.json': 'application/json; charset=utf-8',
  '.map': 'application/json; charset=utf-8',
  '.svg': 'image/svg+xml',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.ico': 'image/x-icon',
  '.ttf': 'font/ttf',
  '.woff2': 'font/woff2',
};

/** The names of these files contain a hash of their content, so browsers may cache them for good. */
const IMMUTABLE = /^\/(_expo\/static|assets)\//;
const COMPRESSIBLE = /^text|json|svg|ttf/;

const encoders = {
  br: (content: Buffer) =>
    promisify(brotliCompress)(content, { params: { [constants.BROTLI_PARAM_QUALITY]: 5 } }),
  gzip: promisify(gzip),
};

/** Serves the built browser app. A path that names no file is one of the app's screens, and gets the start page. */
export function builtApp(folder: string) {
  const compressed = new Map<string, Promise<Buffer>>();

  async function findFile(path: string): Promise<{ path: string; version: string } | undefined> {
    const file = normalize(join(folder, path));
    if (!file.startsWith(normalize(folder + sep))) return undefined;
    const found = await stat(file).catch(() => undefined);
    return found?.isFile() ? { path: file, version: `W/"${found.size}-${found.mtimeMs}"` } : undefined;
  }

  return async (
    path: string,
    headers: { 'accept-encoding'?: string; 'if-none-match'?: string },
  ): Promise<GatewayReply> => {
    const file = (await findFile(path)) ?? (extname(path) ? undefined : await findFile('index.html'));
    if (!file) return { status: 404, body: 'Not found' };

    const type = TYPES[extname(file.path)] ?? 'application/octet-stream';
    const shared = {
      'content-type': type,
      'cache-control': IMMUTABLE.test(path) ? 'public, max-age=31536000, immutable' : 'no-cache',
      etag: file.version,
      vary: 'accept-encoding',
    };
    if (headers['if-none-match'] === file.version) return { status: 304, body: '', headers: shared };

    const accepted = headers['accept-encoding'] ?? '';
    const encoding = (['br', 'gzip'] as const).find(name => accepted.includes(name));
    if (!encoding || !COMPRESSIBLE.test(type))
      return { status: 200, body: await readFile(file.path), headers: shared };

    const key = `${encoding} ${file.path} ${file.version}`;
    const body = compressed.get(key) ?? readFile(file.path).then(encoders[encoding]);
    compressed.set(key, body);
    return { status: 200, body: await body, headers: { ...shared, 'content-encoding': encoding } };
  };
}
