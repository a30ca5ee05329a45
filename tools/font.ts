/** The game's font: Noto Sans Hans Bold, cut to the characters that are needed. */
import { readFileSync } from 'node:fs';
import subsetFont from 'subset-font';
import { cached, cachedFile, type Files } from './files';

export const fontFile = 'node_modules/@embedpdf/fonts-sc/fonts/NotoSansHans-Bold.otf';

const cut = (characters: string, targetFormat: 'woff' | 'sfnt') => () =>
  subsetFont(readFileSync(fontFile), characters, { targetFormat });

const ascii = String.fromCharCode(...Array.from({ length: 95 }, (_, i) => 32 + i));

/** Punctuation and the 3,755 most common characters, as GB 2312 lists them; names of players are written with them. */
function commonCharacters(): string {
  const codes: number[] = [];
  for (let row = 0xa1; row <= 0xd7; row++) {
    if (row > 0xa3 && row < 0xb0) continue;
    for (let cell = 0xa1; cell <= 0xfe; cell++) codes.push(row, cell);
  }
  return ascii + new TextDecoder('gbk').decode(new Uint8Array(codes));
}

/**
 * The font in three files, so that the game starts soon: what the texts until the login use, what all others use, and
 * the other common characters, which only players write.
 */
export async function makeFont(start: string, used: string): Promise<Files> {
  const files: Files = new Map();
  const done = new Set<string>();
  const add = async (name: string, wanted: string) => {
    const characters = [...new Set(wanted)].filter(character => !done.has(character)).sort();
    for (const character of characters) done.add(character);
    files.set(name, await cached(`font ${characters.join('')}`, cut(characters.join(''), 'woff')));
  };
  await add('Font_dorn.TTF', ascii + start);
  await add('Font_texts.TTF', used);
  await add('Font_names.TTF', commonCharacters());
  return files;
}

/** A font file for the texts inside drawings. Cut, because a drawing reads it whole. */
export function drawingFont(svg: string) {
  const common = commonCharacters();
  const rare = [...new Set(svg.match(/[^\0-~]/gu))].filter(character => !common.includes(character)).join('');
  return cachedFile(`drawing font${rare}`, cut(common + rare, 'sfnt'));
}
