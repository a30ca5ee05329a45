import { readFileSync, statSync } from 'node:fs';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { extname, join, resolve, sep } from 'node:path';
import { gzipSync } from 'node:zlib';
import { loopback } from '../server/loopback';

const types: Record<string, string> = { '.html': 'text/html', '.js': 'text/javascript' };
const isPacked = (path: string) => /\.(webp|mp3|ogg|zip|TTF)$/.test(path);
/** Whether the name has a hash of the contents, so that browsers may keep the file. */
const isLasting = (path: string) => /-[\w-]{8,}\.\w+$/.test(path);

/** The file that an address names, if it lies in the folder. */
function fileAt(folder: string, address: string): string | null {
  try {
    const path = join(folder, decodeURIComponent(address.split('?')[0]).replace(/\/$/, '/index.html'));
    return path.startsWith(folder + sep) && statSync(path).isFile() ? path : null;
  } catch {
    return null;
  }
}

/** Serves the built site to this machine as a real server should: packed, and for browsers to keep. Gives the address. */
export async function serveSite(folder = 'dist'): Promise<string> {
  const server = createServer((request, response) => {
    const path = fileAt(resolve(folder), request.url ?? '/');
    if (!path) return response.writeHead(404).end();
    const body = readFileSync(path);
    response.setHeader('content-type', types[extname(path)] ?? 'application/octet-stream');
    response.setHeader('cache-control', isLasting(path) ? 'max-age=31536000, immutable' : 'no-cache');
    if (!isPacked(path)) response.setHeader('content-encoding', 'gzip');
    return response.end(isPacked(path) ? body : gzipSync(body));
  });
  await new Promise<void>(done => server.listen(0, loopback, done));
  server.unref();
  return `http://${loopback}:${(server.address() as AddressInfo).port}/`;
}
