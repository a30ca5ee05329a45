/** Finds pictures that the game names and nothing draws, and stand-ins that aren't needed any more. */
import { readFileSync } from 'node:fs';
import { basename, parse } from 'node:path';
import { draw, makerOf, singlePaths } from '../art';
import { framePath } from '../art/films';
import { tables } from '../tables';
import { filesIn } from './files';
import { standInList, standIns } from './standIns';

/** "X.png" beside "X.sk" holds the pieces of the skeleton, and comes with it. */
export const ownerOf = (path: string) => [path.replace(/\.png$/, '.sk')].find(makerOf) ?? path;

/** File and line where a path is written, or else the most of it. */
function placeOf(path: string): string {
  const sources = ['layouts', 'src', 'server', 'tables', 'art/pictures']
    .flatMap(filesIn)
    .filter(file => !file.startsWith('src/ui/'))
    .map(file => ({ file, text: readFileSync(file, 'utf8') }));
  const { name } = parse(path);
  for (const words of [path, basename(path), `'${name}'`, `'${name.replace(/_\d+$/, '')}'`]) {
    const found = sources.find(({ text }) => text.includes(words));
    if (found) return `${found.file}:${found.text.slice(0, found.text.indexOf(words)).split('\n').length}`;
  }
  return 'a path that a table or a layout puts together';
}

function faultOfStandIn(path: string, before: string | undefined, named: Set<string>): string | undefined {
  const feature = makerOf(path)?.feature;
  if (feature) return `is drawn in art/pictures/${feature}.ts: take it off the list`;
  if (!named.has(path)) return 'is named nowhere: take it off the list';
  if (before && before >= path) return 'is out of order';
  return undefined;
}

/** Each problem with its place. `paths`: what code, layouts and tables name. */
export function checkPictures(paths: string[], list = standIns): string[] {
  const named = new Set([
    ...paths.filter(path => !path.endsWith('.atlas')),
    ...tables.Animation.map(({ atlas, flag, start }) => framePath(`${atlas}/${flag}`, start)),
    ...singlePaths.filter(path => path.endsWith('.part')).flatMap(path => draw<'part'>(path)?.textureName ?? []),
  ]);
  const unknown = [...named].filter(path => !makerOf(ownerOf(path)) && !list.includes(path));
  return [
    ...unknown.map(path => `${placeOf(path)}: no file in art/pictures/ draws "${path}"`),
    ...list.flatMap((path, i) => {
      const fault = faultOfStandIn(path, list[i - 1], named);
      return fault ? `${standInList}:${i + 1}: "${path}" ${fault}` : [];
    }),
  ];
}
