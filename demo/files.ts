/*
 * Sends files from a folder, compressed where the client accepts it and the type gains by it. The
 * file's name decides its content type, how long it may be cached and whether it is compressed.
 * Compressed content is shared between requests through one map.
 */
import { existsSync } from 'node:fs';
import { readFile, stat } from 'node:fs/promises';
import path from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress, constants, gzip } from 'node:zlib';
import type { Exchange } from './wire/exchange';

const types: Record<string, string> = {
  '.css': 'text/css; charset=utf-8',
  '.html': 'text/html; charset=utf-8',
  '.ico': 'image/x-icon',
  '.jpg': 'image/jpeg',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json; charset=utf-8',
  '.map': 'application/json; charset=utf-8',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.txt': 'text/plain; charset=utf-8',
  '.wasm': 'application/wasm',
  '.webp': 'image/webp',
};
const compressible = /\.(css|html|ico|js|json|map|svg|ttf|txt|wasm)$/;

/** The bundler writes a hash into the names of what it builds: such a file never changes. */
const hashed = /[.-][0-9a-f]{16,}\./;

const encoders = {
  br: (content: Buffer) =>
    promisify(brotliCompress)(content, { params: { [constants.BROTLI_PARAM_QUALITY]: 9 } }),
  gzip: (content: Buffer) => promisify(gzip)(content),
};

/** Compressed once, then kept: by file, time of change and encoding. */
const compressed = new Map<string, Promise<Buffer>>();

/** Sends a file from a folder; false when it holds no such file. */
export async function sendFile(exchange: Exchange, folder: string, name: string) {
  // The leading slash keeps ".." from climbing out of the folder: "../a.txt" becomes "/a.txt"
  // before it is joined.
  const file = path.join(folder, path.normalize(`/${name}`));
  const facts = existsSync(file) ? await stat(file) : null;
  if (!facts?.isFile()) return false;

  const headers: Record<string, string> = {
    'Cache-Control': hashed.test(file) ? 'public, max-age=31536000, immutable' : 'no-cache',
    Vary: 'Accept-Encoding',
  };
  let content: Promise<Buffer> = readFile(file);
  const accepted = String(exchange.request.headers['accept-encoding'] ?? '');
  // The order of this list decides, not that of the header: Brotli wins when both are accepted.
  const encoding = (['br', 'gzip'] as const).find(other => accepted.includes(other));
  if (encoding && compressible.test(file)) {
    // A changed file gets a new time and so a new key, and is compressed again.
    const key = `${file} ${facts.mtimeMs} ${encoding}`;
    content = compressed.get(key) ?? content.then(encoders[encoding]);
    // The map holds the promise, so a request that comes while the file is still being compressed
    // waits for the same work.
    compressed.set(key, content);
    headers['Content-Encoding'] = encoding;
  }
  exchange.send(200, types[path.extname(file)] ?? 'application/octet-stream', await content, headers);
  return true;
}
