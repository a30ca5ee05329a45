/** The game's font: Noto Sans Hans Bold, cut to the characters that are needed. */
import { readFileSync } from 'node:fs';
import subsetFont from 'subset-font';
import { cached, cachedFile, type Files } from './files';

const source = 'node_modules/@embedpdf/fonts-sc/fonts/NotoSansHans-Bold.otf';

const cut = (characters: string, targetFormat: 'woff' | 'sfnt') => () =>
  subsetFont(readFileSync(source), characters, { targetFormat });

/** Punctuation and the 3,755 most common characters, as GB 2312 lists them; names of players are written with them. */
function commonCharacters(): string {
  const codes: number[] = [];
  for (let row = 0xa1; row <= 0xd7; row++) {
    if (row > 0xa3 && row < 0xb0) continue;
    for (let cell = 0xa1; cell <= 0xfe; cell++) codes.push(row, cell);
  }
  const ascii = String.fromCharCode(...Array.from({ length: 95 }, (_, i) => 32 + i));
  return ascii + new TextDecoder('gbk').decode(new Uint8Array(codes));
}

/** "Font_dorn.TTF" with the common characters and those that the game's own texts use. */
export async function makeFont(used: string): Promise<Files> {
  const characters = [...new Set(commonCharacters() + used)].sort().join('');
  return new Map([['Font_dorn.TTF', await cached(`font ${characters}`, cut(characters, 'woff'))]]);
}

/** A font file for the texts inside drawings. Cut, because a drawing reads it whole. */
export const drawingFont = () => cachedFile('drawing font', cut(commonCharacters(), 'sfnt'));
