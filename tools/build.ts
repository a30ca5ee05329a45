/** Builds all that the game fetches into .build/game/: contents behind hashed names, and "version.json" to find them. */
import { existsSync, readFileSync, rmSync } from 'node:fs';
import { join } from 'node:path';
import { strFromU8, unzipSync } from 'fflate';
import { type Files, filesIn, hash, write } from './files';
import { makeFont } from './font';
import { makeLayouts } from './layouts';
import { makeMessages } from './messages';
import { makePictures } from './pictures';
import { makeSounds } from './sounds';
import { makeTables } from './tables';

const folder = '.build/game';

/** Every text of the game: code, layouts and tables. */
function textsOf(files: Files): string[] {
  const code = ['src', 'server'].flatMap(filesIn).map(file => readFileSync(file, 'utf8').replace(/\/\*.*?\*\//gs, ''));
  const zips = [...files].filter(([path]) => path.endsWith('.zip')).map(([, zip]) => unzipSync(zip as Uint8Array));
  const movies = [...files].filter(([path]) => path.endsWith('.ani')).map(([, movie]) => movie as string);
  return [...code, ...movies, ...zips.flatMap(entries => Object.values(entries).map(entry => strFromU8(entry)))];
}

/** The pictures that a text names: whole paths between quotes. */
const picturesIn = (text: string) =>
  [...text.matchAll(/["'`]([^"'`<>{}:\\\n]+\/[^"'`<>{}:\\\n]+\.(?:png|jpg|atlas|sk|fnt|part))\\?["'`]/g)].map(
    match => match[1],
  );

/** Gives each file a name that changes with its contents, so that browsers may keep it for ever. */
function publish(files: Files) {
  const manifest: Record<string, string> = {};
  for (const [path, contents] of files) {
    const picture = typeof contents === 'object' && 'image' in contents ? contents : null;
    const data = picture?.image ?? (contents as Uint8Array | string);
    const ending = picture ? `@${picture.scale}x-${hash(data)}.webp` : `-${hash(data)}${/\.\w+$/.exec(path)}`;
    manifest[path] = path.replace(/\.\w+$/, ending);
    if (!existsSync(join(folder, manifest[path]))) write(join(folder, manifest[path]), data);
  }
  write(`${folder}/version.json`, JSON.stringify(manifest));
  const current = new Set(['version.json', ...Object.values(manifest)].map(name => join(folder, name)));
  for (const file of filesIn(folder)) if (!current.has(file)) rmSync(file);
}

makeMessages();
const files: Files = new Map();
const add = (parts: Files[]) => {
  for (const part of parts) for (const [path, contents] of part) files.set(path, contents);
};
add(await Promise.all([makeLayouts(), makeTables(), makeSounds()]));
const texts = textsOf(files);
add(await Promise.all([makeFont(texts), makePictures(texts.flatMap(picturesIn))]));
publish(files);
