/** How a file in pictures/ says what its feature draws. */
import { existsSync, readFileSync } from 'node:fs';
import { extname } from 'node:path';
import type { ParticleSetting } from '../src/engine';
import { type Drawing, drawing, times } from './drawing';
import { wordPicture } from './fonts';
import { iconPicture } from './icons';
import { kit } from './kit';
import type { Skeleton } from './skeletons/figure';

/** What stands behind a path, by its ending. */
export interface Kinds {
  png: Drawing;
  jpg: Drawing;
  sk: Skeleton;
  part: ParticleSetting;
  /** By character. */
  fnt: Record<string, Drawing>;
}

/**
 * Makers by the whole path that the game asks for. "res/…" is a file, "Mail/flier.png" a member of the atlas "Mail".
 * Each is built, so the game may put its path together. A path that ends in "#.png" stands for every number there that
 * a table, a layout or the code names; a single path holds over it.
 */
export type Pictures = { [Ending in keyof Kinds as `${string}.${Ending}`]: (id: number) => Kinds[Ending] };

export const pictures = (...groups: Pictures[]) => groups;

/** One picture for each item. */
export function each<Item, Ending extends keyof Kinds>(
  items: readonly Item[],
  pathOf: (item: Item) => `${string}.${Ending}`,
  make: (item: Item) => Kinds[Ending],
): Pictures {
  return Object.fromEntries(items.map(item => [pathOf(item), () => make(item)])) as Pictures;
}

/** One picture for each number from 1 to `count`. */
export const numbered = <Ending extends keyof Kinds>(
  count: number,
  pathOf: (n: number) => `${string}.${Ending}`,
  make: (n: number) => Kinds[Ending],
) =>
  each(
    times(count, i => i + 1),
    pathOf,
    make,
  );

export const padded = (n: number, length: number) => String(n).padStart(length, '0');

/** A piece of the interface kit, under another name. */
export function piece(name: string) {
  if (!kit[name]) throw new Error(`The interface kit has no piece "${name}"`);
  return () => kit[name]();
}

/** A file in pictures/, such as "Mail/flier.svg", fitted into a box. */
export function file(name: `${string}/${string}.${'svg' | 'png' | 'webp'}`, width: number, height: number) {
  const path = `art/pictures/${name}`;
  if (!existsSync(path)) throw new Error(`The file ${path} is missing`);
  return () => {
    const contents = readFileSync(path);
    if (name.endsWith('.svg') && contents.includes('<text')) throw new Error(`${path}: turn its texts into paths`);
    const kind = extname(name).slice(1).replace('svg', 'svg+xml');
    const data = `data:image/${kind};base64,${contents.toString('base64')}`;
    return drawing(width, height, `<image width="${width}" height="${height}" href="${data}"/>`);
  };
}

/** An icon of the set. */
export const sign =
  (...how: Parameters<typeof iconPicture>) =>
  () =>
    iconPicture(...how);

/** Big words, with the tone of their paint. */
export const lettering =
  (...how: Parameters<typeof wordPicture>) =>
  () =>
    wordPicture(...how);
