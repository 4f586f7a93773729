import { createReadStream } from 'node:fs';
import { stat } from 'node:fs/promises';
import { createServer, type Server } from 'node:http';
import { extname, join, normalize, resolve } from 'node:path';

const contentTypes: Record<string, string> = {
  '.css': 'text/css; charset=utf-8',
  '.html': 'text/html; charset=utf-8',
  '.ico': 'image/x-icon',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json; charset=utf-8',
  '.map': 'application/json; charset=utf-8',
  '.mp4': 'video/mp4',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.wasm': 'application/wasm',
  '.webp': 'image/webp',
  '.woff2': 'font/woff2',
};

/** Serves the built web app. Every address without a file is a page of the app. */
export function serveWebApp(folder: string): Server {
  const root = resolve(folder);
  return createServer(async (request, response) => {
    const path = decodePath(request.url ?? '/');
    const file = path === null ? null : await findFile(root, path);
    if (!file) {
      response.writeHead(404, { 'Content-Type': 'text/plain; charset=utf-8' }).end('Not found');
      return;
    }
    response.writeHead(200, {
      'Content-Type': contentTypes[extname(file)] ?? 'application/octet-stream',
      // The bundler puts a hash into the names of all files but the first page
      'Cache-Control': file.endsWith('.html') ? 'no-cache' : 'public, max-age=31536000, immutable',
    });
    if (request.method === 'HEAD') response.end();
    else
      createReadStream(file)
        .on('error', () => response.destroy())
        .pipe(response);
  });
}

function decodePath(url: string): string | null {
  try {
    return normalize(decodeURIComponent(url.split('?')[0]!));
  } catch {
    return null;
  }
}

async function findFile(root: string, path: string): Promise<string | null> {
  const wanted = join(root, path);
  if (!wanted.startsWith(root)) return null;
  if (await isFile(wanted)) return wanted;
  return extname(path) === '' ? join(root, 'index.html') : null;
}

async function isFile(path: string): Promise<boolean> {
  try {
    return (await stat(path)).isFile();
  } catch {
    return false;
  }
}
