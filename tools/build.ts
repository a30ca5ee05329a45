/** Builds all that the game fetches into .build/game/: contents behind hashed names, and "version.json" to find them. */
import { existsSync, readFileSync, rmSync, statSync } from 'node:fs';
import { join } from 'node:path';
import { strFromU8, unzipSync } from 'fflate';
import { type Files, filesIn, hash, write } from './files';
import { makeLayouts } from './layouts';
import { makeStartFiles, serverList } from './startFiles';

const folder = '.build/game';
const memory = '.build/parts.json';

/** What texts of the game ask for: pictures by their whole paths between quotes, and characters to write. */
interface Needs {
  pictures: string[];
  characters: string;
}

/** A part of the build. It is made anew only when its key changes, which stands for all that it is made from. */
interface Part extends Needs {
  key: string;
  /** Logical path → name in the folder. */
  names: Record<string, string>;
}

const old: Record<string, Part> = existsSync(memory) ? JSON.parse(readFileSync(memory, 'utf8')) : {};
const parts: Record<string, Part> = {};

/** Changes with every file below these folders. */
const stateOf = (...folders: string[]) =>
  hash(
    folders
      .flatMap(filesIn)
      .map(file => `${file} ${statSync(file).mtimeMs}`)
      .join(),
  );

const tools = stateOf('tools');

async function part(name: string, sources: string, make: () => Promise<Files>): Promise<Part> {
  const key = `${tools} ${sources}`;
  if (old[name]?.key === key) parts[name] = old[name];
  else {
    const files = await make();
    parts[name] = { key, names: publish(files), ...needsOf([...files.values()].flatMap(textsIn)) };
  }
  return parts[name];
}

/** Gives each file a name that changes with its contents, so that browsers may keep it for ever. */
function publish(files: Files): Record<string, string> {
  const names: Record<string, string> = {};
  /** Equal pictures share a file. */
  const pictures = new Map<string, string>();
  for (const [path, contents] of files) {
    const picture = typeof contents === 'object' && 'image' in contents ? contents : null;
    const data = picture?.image ?? (contents as Uint8Array | string);
    const ending = picture ? `@${picture.scale}x-${hash(data)}.webp` : `-${hash(data)}${/\.\w+$/.exec(path)}`;
    names[path] = path === serverList ? path : path.replace(/\.\w+$/, ending);
    if (picture) {
      names[path] = pictures.get(ending) ?? names[path];
      pictures.set(ending, names[path]);
    }
    if (path === serverList || !existsSync(join(folder, names[path]))) write(join(folder, names[path]), data);
  }
  return names;
}

/** The texts in a file of the game, which may be an archive. */
function textsIn(contents: Files extends Map<string, infer T> ? T : never): string[] {
  if (typeof contents === 'string') return [contents];
  const isZip = contents instanceof Uint8Array && contents[0] === 0x50 && contents[1] === 0x4b;
  return isZip ? Object.values(unzipSync(contents)).map(entry => strFromU8(entry)) : [];
}

function needsOf(texts: string[]): Needs {
  const paths = /["'`]([^"'`<>{}:\\\n]+\/[^"'`<>{}:\\\n]+\.(?:png|jpg|atlas|sk|fnt|part))\\?["'`]/g;
  return {
    pictures: [...new Set(texts.flatMap(text => [...text.matchAll(paths)].map(match => match[1])))],
    characters: [...new Set(texts.flatMap(text => text.match(/[^\0-~]/gu) ?? []))].join(''),
  };
}

const declarations = stateOf('src/Modules/Net');
await part('messages', declarations, async () => {
  (await import('./messages')).makeMessages();
  return new Map();
});
const made = await Promise.all([
  part('layouts', `${Date.now()}`, makeLayouts),
  part('start', `${Date.now()}`, async () => makeStartFiles()),
  part('tables', stateOf('tables'), async () => (await import('./tables')).makeTables()),
  part('sounds', stateOf('art/sounds'), async () => (await import('./sounds')).makeSounds()),
]);
const code = [...filesIn('src'), ...filesIn('server')].map(file => readFileSync(file, 'utf8'));
const needs = [...made, needsOf(code.map(text => text.replace(/\/\*.*?\*\//gs, '')))];
const loginFiles = ['layouts/Login', 'src/Modules/Login/View']
  .flatMap(filesIn)
  .concat('src/Modules/Common/GameMain.ts');
const early = needsOf([...loginFiles.map(file => readFileSync(file, 'utf8')), made[1].characters]).characters;
const pictures = [...new Set(needs.flatMap(need => need.pictures))].sort();
const characters = [...new Set(needs.flatMap(need => [...need.characters]))].sort().join('');
await Promise.all([
  part('font', `${early} ${characters}`, async () => (await import('./font')).makeFont(early, characters)),
  part('pictures', `${stateOf('art', 'tables')} ${pictures}`, async () =>
    (await import('./pictures')).makePictures(pictures),
  ),
]);

const manifest = Object.assign({}, ...Object.values(parts).map(({ names }) => names));
write(`${folder}/version.json`, JSON.stringify(manifest));
write(memory, JSON.stringify(parts));
const current = new Set(['version.json', ...Object.values<string>(manifest)].map(name => join(folder, name)));
for (const file of filesIn(folder)) if (!current.has(file)) rmSync(file);
