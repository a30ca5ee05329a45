import { existsSync, readFileSync } from 'node:fs';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { extname } from 'node:path';
import { gzipSync } from 'node:zlib';

const types: Record<string, string> = { '.html': 'text/html', '.js': 'text/javascript' };
const isPacked = (path: string) => /\.(webp|mp3|ogg|zip|TTF)$/.test(path);
/** The name tells the contents. */
const isLasting = (path: string) => /-[\w-]{8,}\.\w+$/.test(path);

/** Serves dist/ as a real server should: packed, and for browsers to keep. Gives the address. */
export async function serveSite(): Promise<string> {
  const server = createServer((request, response) => {
    const path = `dist${decodeURIComponent(request.url!.split('?')[0]).replace(/\/$/, '/index.html')}`;
    if (!existsSync(path)) return response.writeHead(404).end();
    const body = readFileSync(path);
    response.setHeader('content-type', types[extname(path)] ?? 'application/octet-stream');
    response.setHeader('cache-control', isLasting(path) ? 'max-age=31536000, immutable' : 'no-cache');
    if (!isPacked(path)) response.setHeader('content-encoding', 'gzip');
    response.end(isPacked(path) ? body : gzipSync(body));
  });
  await new Promise<void>(done => server.listen(0, done));
  server.unref();
  return `http://localhost:${(server.address() as AddressInfo).port}/`;
}
