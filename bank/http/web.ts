import { readFile } from 'node:fs/promises';
import type { ServerResponse } from 'node:http';
import { extname, resolve, sep } from 'node:path';

const TYPES: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.json': 'application/json; charset=utf-8',
  '.map': 'application/json; charset=utf-8',
  '.txt': 'text/plain; charset=utf-8',
  '.webmanifest': 'application/manifest+json',
  '.svg': 'image/svg+xml',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.jpeg': 'image/jpeg',
  '.gif': 'image/gif',
  '.webp': 'image/webp',
  '.ico': 'image/x-icon',
  '.ttf': 'font/ttf',
  '.otf': 'font/otf',
  '.woff': 'font/woff',
  '.woff2': 'font/woff2',
  '.mp3': 'audio/mpeg',
  '.mp4': 'video/mp4',
  '.webm': 'video/webm',
  '.pdf': 'application/pdf',
  '.wasm': 'application/wasm',
};

const read = (file: string): Promise<Buffer | undefined> => readFile(file).catch(() => undefined);

/** Files that browsers may keep for ever, because their names depend on their content. */
const isEverlasting = (path: string) => /^\/(_expo|assets)\//.test(path);

async function findFile(root: string, path: string, encodings: string) {
  const file = resolve(root, `.${path}`);
  if (!file.startsWith(root + sep)) return undefined;
  for (const [encoding, suffix] of [
    ['br', '.br'],
    ['gzip', '.gz'],
  ] as const) {
    const packed = encodings.includes(encoding) && (await read(file + suffix));
    if (packed) return { content: packed, encoding };
  }
  const content = await read(file);
  return content && { content, encoding: undefined };
}

/**
 * Answers with a file of the web build. An address without a file belongs to one of the app's pages, so the answer is
 * the app itself.
 */
export async function serveFile(
  root: string,
  address: string,
  encodings: string,
  response: ServerResponse,
): Promise<void> {
  let path = address;
  try {
    path = decodeURIComponent(address);
  } catch {
    // The address contains an incomplete escape sequence. It is used unchanged, and no file has such a name.
  }
  let found = await findFile(resolve(root), path, encodings);
  if (!found && !extname(path)) {
    path = '/index.html';
    found = await findFile(resolve(root), path, encodings);
  }
  if (!found) {
    response.writeHead(404, { 'Content-Type': 'text/plain; charset=utf-8' }).end('Not found\n');
    return;
  }
  response.writeHead(200, {
    'Content-Type': TYPES[extname(path).toLowerCase()] ?? 'application/octet-stream',
    'Content-Length': found.content.length,
    'Cache-Control': isEverlasting(path) ? 'public, max-age=31536000, immutable' : 'no-cache',
    Vary: 'Accept-Encoding',
    ...(found.encoding && { 'Content-Encoding': found.encoding }),
  });
  response.end(found.content);
}
