import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';

/** What a maker hands to the build: logical path ("res/config/config.zip") → contents. */
export type Files = Map<string, Uint8Array | string>;

export const hash = (data: Uint8Array | string) => createHash('sha1').update(data).digest('hex').slice(0, 10);

/** Writes a file unless it already says the same; tells whether it did. */
export function write(path: string, data: Uint8Array | string): boolean {
  if (existsSync(path) && readFileSync(path).equals(Buffer.from(data as string))) return false;
  mkdirSync(dirname(path), { recursive: true });
  writeFileSync(path, data);
  return true;
}
