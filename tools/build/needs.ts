/** Finds what the texts of the game ask for. */
import { readFileSync } from 'node:fs';
import { strFromU8, unzipSync } from 'fflate';
import { type Files, filesIn } from '../files';

export interface Needs {
  /** The whole paths of pictures that stand between quotes. */
  pictures: string[];
  /** All characters that the fonts must have, apart from ASCII. */
  characters: string;
}

export function needsOf(texts: string[]): Needs {
  const paths = /["'`]([^"'`<>{}:\\\n]+\/[^"'`<>{}:\\\n]+\.(?:png|jpg|atlas|sk|fnt|part))\\?["'`]/g;
  return {
    pictures: [...new Set(texts.flatMap(text => [...text.matchAll(paths)].map(match => match[1])))],
    characters: [...new Set(texts.flatMap(text => text.match(/[^\0-~]/gu) ?? []))].join(''),
  };
}

/** The texts in files of the game, which may be archives. */
export const textsIn = (files: Files) =>
  [...files.values()].flatMap(contents => {
    if (typeof contents === 'string') return [contents];
    const isZip = contents instanceof Uint8Array && contents[0] === 0x50 && contents[1] === 0x4b;
    return isZip ? Object.values(unzipSync(contents)).map(entry => strFromU8(entry)) : [];
  });

/** The code of game and server, without its comments. */
export const code = () =>
  ['src', 'server'].flatMap(filesIn).map(file => readFileSync(file, 'utf8').replace(/\/\*.*?\*\//gs, ''));
