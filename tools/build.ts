/**
 * Builds all that the game fetches into one folder: contents behind hashed names, and "version.json" to find them.
 * Each file in build/ makes one kind of them.
 */
import { existsSync, readFileSync, rmSync, statSync } from 'node:fs';
import { basename, join } from 'node:path';
import { stateWithImports } from './build/closure';
import { code, type Needs, needsOf, textsIn } from './build/needs';
import { makeStartFiles, serverList } from './build/startFiles';
import { type Files, filesIn, hash, pictureFormat, write } from './files';
import { gameFolder } from './gameFolder';
import { oneAtATime } from './oneAtATime';

const folder = gameFolder();
const memory = `${folder}.json`;
// Two at once would delete each other's files.
await oneAtATime('.build/building');

/** A part of the build. It is made anew only when its key changes, which stands for all that it is made from. */
interface Part extends Needs {
  key: string;
  /** Logical path → name in the folder. */
  names: Record<string, string>;
}

const old: Record<string, Part> = existsSync(memory) ? JSON.parse(readFileSync(memory, 'utf8')) : {};
const parts: Record<string, Part> = {};

/** A hash that changes with every file below these folders. */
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
    // The files that describe pictures are long, and need no other pictures or characters.
    const texts = name === 'pictures' ? [] : textsIn(files);
    parts[name] = { key, names: publish(files), ...needsOf(texts) };
  }
  return parts[name];
}

const published = new Set(existsSync(folder) ? filesIn(folder) : []);

/** Gives each file a name that changes with its contents, so that browsers may keep it for ever. */
function publish(files: Files): Record<string, string> {
  const names: Record<string, string> = {};
  /** Equal pictures share a file. */
  const pictures = new Map<string, string>();
  for (const [path, contents] of files) {
    if (typeof contents === 'object' && 'file' in contents) {
      const ending = `@${contents.scale}x-${basename(contents.file)}.${pictureFormat}`;
      names[path] = pictures.get(ending) ?? path.replace(/\.\w+$/, ending);
      pictures.set(ending, names[path]);
      if (!published.has(join(folder, names[path]))) write(join(folder, names[path]), readFileSync(contents.file));
    } else {
      names[path] = path === serverList ? path : path.replace(/\.\w+$/, `-${hash(contents)}$&`);
      write(join(folder, names[path]), contents);
    }
  }
  return names;
}

const sounds = part('sounds', stateOf('art/sounds'), async () => (await import('./build/sounds')).makeSounds());
const declarations = stateOf('src/Modules/Net');
await part('messages', declarations, async () => {
  (await import('./build/messages')).makeMessages();
  return new Map();
});
// Also made anew when src/ui/ is missing, which this part writes.
const layoutSources = `${stateWithImports(...filesIn('layouts'))} ${existsSync('src/ui')}`;
const [layouts, start, tables] = await Promise.all([
  part('layouts', layoutSources, async () => (await import('./build/layouts')).makeLayouts()),
  part('start', `${Date.now()}`, async () => makeStartFiles()),
  part('tables', stateWithImports(...filesIn('tables')), async () => (await import('./build/tables')).makeTables()),
]);
const needs = [layouts, start, tables, needsOf(code())];
const loginFiles = ['layouts/Login', 'src/Modules/Login/View']
  .flatMap(filesIn)
  .concat('src/Modules/Common/start/GameMain.ts');
const early = needsOf([...loginFiles.map(file => readFileSync(file, 'utf8')), start.characters]).characters;
const pictures = [...new Set(needs.flatMap(need => need.pictures))].sort();
const characters = [...new Set(needs.flatMap(need => [...need.characters]))].sort().join('');
await Promise.all([
  sounds,
  part('font', `${early} ${characters}`, async () => (await import('./font')).makeFont(early, characters)),
  part('pictures', `${stateWithImports(...filesIn('art'))} ${pictures}`, async () =>
    (await import('./build/pictures')).makePictures(pictures),
  ),
]);

const manifest = Object.assign(
  {},
  ...Object.keys(parts)
    .sort()
    .map(name => parts[name].names),
);
write(`${folder}/version.json`, JSON.stringify(manifest));
write(memory, JSON.stringify(parts));
const current = new Set(['version.json', ...Object.values<string>(manifest)].map(name => join(folder, name)));
for (const file of filesIn(folder)) if (!current.has(file)) rmSync(file);
