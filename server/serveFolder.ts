import { createReadStream, type Stats } from 'node:fs';
import { stat } from 'node:fs/promises';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { extname, join, resolve, sep } from 'node:path';
import { pipeline } from 'node:stream/promises';
import { getIfAccepted } from './compress';
import { getSender } from './fairness/getSender';
import { takeTurns } from './fairness/takeTurns';
import { Refusal } from './Refusal';

/** Hundreds at once would hold up everybody's requests. */
const takeDownload = takeTurns({ forSender: 50, forAll: Number.POSITIVE_INFINITY });

export type ServeFile = (path: string, request: IncomingMessage, response: ServerResponse) => Promise<void>;

const contentTypes: Record<string, string> = {
  '.course': 'application/json; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.html': 'text/html; charset=utf-8',
  '.ico': 'image/x-icon',
  '.jpg': 'image/jpeg',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json; charset=utf-8',
  '.mp4': 'video/mp4',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.wasm': 'application/wasm',
  '.webp': 'image/webp',
  '.woff2': 'font/woff2',
};

/** The path of a file below a folder, from an address as the client wrote it. Never leads out of the folder. */
export function toFilePath(folder: string, address: string): string {
  const root = resolve(folder);
  const path = join(root, decode(address));
  if (path !== root && !path.startsWith(root + sep)) throw new Refusal(404, 'Not found');
  return path;
}

/** People type addresses such as "/lesson/100%", too: those say what they say. */
export function decode(address: string): string {
  try {
    return decodeURIComponent(address).replaceAll('\0', '');
  } catch {
    return address;
  }
}

export async function findFile(path: string): Promise<Stats | null> {
  try {
    const found = await stat(path);
    return found.isFile() ? found : null;
  } catch {
    return null;
  }
}

/** Sends a file, or the range of it that a video player asks for. Who has it already learns that it is still the same. */
export async function sendFile(
  path: string,
  request: IncomingMessage,
  response: ServerResponse,
  cacheControl: string,
): Promise<void> {
  const compressed = await findCompressed(path, request);
  if (compressed) {
    response.setHeader('Content-Encoding', compressed.encoding);
    response.setHeader('Vary', 'Accept-Encoding');
  }
  const file = compressed?.file ?? path;
  const found = await findFile(file);
  if (!found) throw new Refusal(404, 'Not found');
  const { size, mtimeMs } = found;
  const tag = `"${size}-${mtimeMs}"`;
  response.setHeader('ETag', tag);
  response.setHeader('Cache-Control', cacheControl);
  const { 'if-none-match': known, 'if-range': begun = tag } = request.headers;
  if (known?.includes(tag)) {
    response.writeHead(304).end();
    return;
  }
  // Who has a part of another file gets the whole of this one
  const range = begun === tag ? readRange(request.headers.range, size) : null;
  if (range === 'none of it') {
    response.writeHead(416, { 'Content-Range': `bytes */${size}` }).end();
    return;
  }
  const { start, end } = range ?? { start: 0, end: size - 1 };
  response.writeHead(range ? 206 : 200, {
    'Content-Type': contentTypes[extname(path).toLowerCase()] ?? 'application/octet-stream',
    'Content-Length': end - start + 1,
    'Accept-Ranges': 'bytes',
    ...(range && { 'Content-Range': `bytes ${start}-${end}/${size}` }),
  });
  if (request.method === 'HEAD' || size === 0) response.end();
  // Also closes the file when the download is broken off
  else {
    const download = () => pipeline(createReadStream(file, { start, end }), response);
    await takeDownload(getSender(request), download, response);
  }
}

/** The build leaves compressed copies beside its texts. Parts of a file are parts of the file itself. */
async function findCompressed(path: string, request: IncomingMessage) {
  if (request.headers.range) return null;
  for (const [encoding, ending] of Object.entries({ br: '.br', gzip: '.gz' })) {
    const file = path + ending;
    if (getIfAccepted(encoding, request) && (await findFile(file))) return { encoding, file };
  }
  return null;
}

function readRange(
  header: string | undefined,
  size: number,
): { start: number; end: number } | 'none of it' | null {
  const [, from = '', to = ''] = header?.match(/^bytes=(\d*)-(\d*)$/) ?? [];
  if (!from && !to) return null;
  const start = from ? Number(from) : Math.max(0, size - Number(to));
  const end = from && to ? Math.min(Number(to), size - 1) : size - 1;
  return start > end ? 'none of it' : { start, end };
}

/** The built web app. Where there is no file, browsers that want to show a page get the app. */
export function createWebAppServing(folder: string): ServeFile {
  return async (address, request, response) => {
    const path = toFilePath(folder, address);
    const isFile = Boolean(await findFile(path));
    const wantsPage = !extname(path) || request.headers.accept?.includes('text/html');
    if (!isFile && !wantsPage) throw new Refusal(404, 'Not found');
    // The bundler puts a hash into the names of all files but the first page
    const neverChanges = isFile && !path.endsWith('.html') && !path.endsWith('.ico');
    const cacheControl = neverChanges ? 'public, max-age=31536000, immutable' : 'no-cache';
    await sendFile(isFile ? path : join(resolve(folder), 'index.html'), request, response, cacheControl);
  };
}
