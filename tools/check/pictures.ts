/** Finds pictures that the game names and nothing draws. */
import { readFileSync } from 'node:fs';
import { basename, parse } from 'node:path';
import { draw, makerOf, singlePaths } from '../../art';
import { framePath } from '../../art/films';
import { mainIcons } from '../../art/icons';
import { tables } from '../../tables';
import { filesIn } from '../files';

/** "X.png" beside "X.sk" holds the pieces of the skeleton, and comes with it. */
export const ownerOf = (path: string) => [path.replace(/\.png$/, '.sk')].find(makerOf) ?? path;

/** The row of a table that names a path. */
const rowWith = (path: string) =>
  Object.entries(tables).flatMap(([table, rows]) =>
    rows
      .filter(row => JSON.stringify(row).includes(`"${path}"`))
      .map(row => `the table ${table}, row ${Object.values(row)[0]}`),
  )[0];

/** File and line where a path is written, or else the most of it. */
function placeOf(path: string): string {
  const sources = ['layouts', 'src', 'server', 'tables', 'art/pictures']
    .flatMap(filesIn)
    .filter(file => !file.startsWith('src/ui/'))
    .map(file => ({ file, text: readFileSync(file, 'utf8') }));
  const find = (words: string) => {
    const found = sources.find(({ text }) => text.includes(words));
    return found && `${found.file}:${found.text.slice(0, found.text.indexOf(words)).split('\n').length}`;
  };
  const { name } = parse(path);
  return (
    find(path) ??
    find(basename(path)) ??
    rowWith(path) ??
    find(`'${name}'`) ??
    find(`'${name.replace(/_\d+$/, '')}'`) ??
    'a path that a layout puts together'
  );
}

/** Each problem with its place. `paths`: what code, layouts and tables name. */
export function checkPictures(paths: string[]): string[] {
  const named = new Set([
    ...paths.filter(path => !path.endsWith('.atlas')),
    ...tables.Animation.map(({ atlas, flag, start }) => framePath(`${atlas}/${flag}`, start)),
    ...singlePaths.filter(path => path.endsWith('.part')).flatMap(path => draw<'part'>(path)?.textureName ?? []),
  ]);
  const unknown = [...named].filter(path => !makerOf(ownerOf(path)));
  const bare = tables.MainUI.filter(({ id }) => !mainIcons[id]);
  return [
    ...unknown.map(path => `${placeOf(path)}: no file in art/pictures/ draws "${path}"`),
    ...bare.map(({ id, name }) => `art/icons.ts: mainIcons has no icon for "${name}", row ${id} of the table MainUI`),
  ];
}
