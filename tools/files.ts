import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import { dirname, join } from 'node:path';

/** A picture as WebP, with its pixels for each design unit. */
export interface Picture {
  image: Uint8Array;
  scale: number;
}

/** What a maker hands to the build: logical path ("res/config/config.zip") → contents. */
export type Files = Map<string, Uint8Array | string | Picture>;

export const hash = (data: Uint8Array | string) => createHash('sha1').update(data).digest('hex').slice(0, 10);

/** The paths of all files in a folder and below. */
export const filesIn = (folder: string) =>
  readdirSync(folder, { recursive: true, withFileTypes: true })
    .filter(entry => entry.isFile())
    .map(entry => join(entry.parentPath, entry.name));

/** Writes a file unless it already says the same; tells whether it did. */
export function write(path: string, data: Uint8Array | string): boolean {
  if (existsSync(path) && readFileSync(path).equals(Buffer.from(data as string))) return false;
  mkdirSync(dirname(path), { recursive: true });
  writeFileSync(path, data);
  return true;
}

/** Shared by all work trees, since they share their packages. */
const cache = 'node_modules/.cache/starlight';

/** The file that holds what `make` gives; made once for each key, which names all that it depends on. */
export async function cachedFile(key: string, make: () => Promise<Uint8Array>): Promise<string> {
  const file = `${cache}/${hash(key)}`;
  if (existsSync(file)) return file;
  const data = await make();
  mkdirSync(cache, { recursive: true });
  // Others may read at the same time: a file appears whole or not at all.
  const part = `${file}.${process.pid}`;
  writeFileSync(part, data);
  renameSync(part, file);
  return file;
}

export const cached = async (key: string, make: () => Promise<Uint8Array>): Promise<Uint8Array> =>
  readFileSync(await cachedFile(key, make));

/** Does the work for all items, a few at a time so that memory holds. */
export async function forAll<T, R>(items: Iterable<T>, work: (item: T) => Promise<R>): Promise<R[]> {
  const list = [...items];
  const results: R[] = [];
  let next = 0;
  const worker = async () => {
    while (next < list.length) {
      const i = next++;
      results[i] = await work(list[i]);
    }
  };
  await Promise.all(Array.from({ length: 2 * availableParallelism() }, worker));
  return results;
}
