import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import { dirname, join } from 'node:path';
import { isForSite } from './gameFolder';

/** A picture file, with its pixels for each design unit. */
export interface Picture {
  /** Lies in the cache, under a name that changes with its contents. */
  file: string;
  scale: number;
}

/** What a maker hands to the build: logical path ("res/config/config.zip") → contents. */
export type Files = Map<string, Uint8Array | string | Picture>;

/** Whether this build is for players, and worth the time that small files take. */
export const forSite = isForSite();
/** A PNG is written, and read, in a third of the time. */
export const pictureFormat = forSite ? 'webp' : 'png';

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

/** Shared by all work trees, since they share their packages. It may be deleted at any time between builds. */
const cache = process.env.BUILD_CACHE ?? 'node_modules/.cache/starlight';
const fileOf = (key: string) => `${cache}/${hash(key)}`;

/** One look into the folder is quicker than one for each of thousands of files. */
export const cachedFiles = () => new Set(existsSync(cache) ? readdirSync(cache).map(name => `${cache}/${name}`) : []);
export const isCached = (key: string) => existsSync(fileOf(key));

type Maker = () => Promise<Uint8Array | string>;
const underWay = new Map<string, Promise<string>>();

/** The file that holds what `make` gives; made once for each key, which names all that it depends on. */
export async function cachedFile(key: string, make: Maker): Promise<string> {
  const file = fileOf(key);
  if (existsSync(file)) return file;
  const making = underWay.get(file) ?? store(file, make);
  underWay.set(file, making);
  return making;
}

async function store(file: string, make: Maker) {
  const data = await make();
  mkdirSync(cache, { recursive: true });
  // Others may read at the same time: a file appears whole or not at all.
  const part = `${file}.${process.pid}`;
  writeFileSync(part, data);
  renameSync(part, file);
  return file;
}

export const cached = async (key: string, make: Maker) => readFileSync(await cachedFile(key, make));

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
