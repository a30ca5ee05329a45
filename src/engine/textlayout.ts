/** Breaks texts into lines and places their parts. Knows nothing of drawing. */
import type { FontLook } from './adapters';
import { lineHeight, textWidth } from './fonts';

export interface TextStyle extends FontLook {
  color: string;
  stroke: number;
  strokeColor: string;
  /** The address that a tap on the text leads to. */
  link?: string;
}

/** What goes in: text, in which "\n" breaks the line, or a picture in the line. */
export interface TextItem {
  style: TextStyle;
  text: string;
  picture?: string;
  width?: number;
  height?: number;
}

/** What comes out: a piece of one style, or a picture, with its place in the line. */
export interface TextPiece {
  style: TextStyle;
  text: string;
  picture?: string;
  /** From the line's corner. */
  x: number;
  y: number;
  width: number;
  height: number;
}

export interface TextLine {
  y: number;
  width: number;
  height: number;
  pieces: TextPiece[];
}

export interface TextBlock {
  lines: TextLine[];
  width: number;
  height: number;
}

// Closing marks never begin a line, opening marks never end one, and words stay whole.
const opening = '（《「『【〔〈“‘';
const closing = '，。、！？；：）》」』】〕〉”’…—～·％℃,.!?;:)\\]}%';
const word = '[\\u0021-\\u007e\\u00a0-\\u1fff\\u200d\\u2010-\\u2013\\u20a0-\\u20ff\\ufe0f]+';
const mark = '[\\p{M}\\u{1f3fb}-\\u{1f3ff}\\u{e0020}-\\u{e007f}]';
const character = `(?:\\p{RI}\\p{RI}|\\P{M}${mark}*(?:\\u200d\\P{M}${mark}*)*)`;
const parts = new RegExp(`[${opening}]*(?:${word}|${character})[${closing}]*|[^]`, 'gu');
const characters = new RegExp(`${character}|[^]`, 'gu');
const blank = /^[ \t\u3000\u2000-\u200b]$/;

/** The characters as a reader counts them: an emoji of several code points is one. */
export function splitCharacters(text: string): string[] {
  return text.match(characters) ?? [];
}

/**
 * Lays out items in lines no wider than `limit`; Infinity for no wrapping. `leading` lies between the lines. Heights: a
 * line is as high as its largest font size + 2 or as its highest picture.
 */
export function layOutText(items: TextItem[], limit = Infinity, leading = 0): TextBlock {
  const lines: TextLine[] = [];
  let line: TextLine = { y: 0, width: 0, height: 0, pieces: [] };
  let end = 0; // of what stands in the line, trailing blanks included
  let style = items[0]?.style;

  const finish = () => {
    if (!line.height && style) line.height = lineHeight(style);
    settle(line);
    lines.push(line);
    line = { y: line.y + line.height + leading, width: 0, height: 0, pieces: [] };
    end = 0;
  };
  const place = (text: string, width: number, visible: boolean, look = style) => {
    const last = line.pieces[line.pieces.length - 1];
    if (last && last.style === look && last.picture === undefined) {
      last.text += text;
      last.width += width;
    } else {
      const height = lineHeight(look);
      line.pieces.push({ style: look, text, x: end, y: 0, width, height });
      line.height = Math.max(line.height, height);
    }
    end += width;
    if (visible) line.width = end;
  };
  // A closing mark that has another style than the word before it takes that word along.
  const breakBefore = (part: string, room: number) => {
    const last = line.pieces[line.pieces.length - 1];
    const before = closing.includes(part[0]) && line.width === end && last.text.match(parts)?.pop();
    if (!before || (line.pieces.length === 1 && before === last.text)) return finish();
    const width = textWidth(before, last.style);
    if (width > room) return finish();
    last.text = last.text.slice(0, -before.length);
    last.width -= width;
    line.width -= width;
    if (!last.text) line.pieces.pop();
    finish();
    place(before, width, true, last.style);
  };
  const wrap = (text: string) => {
    for (const part of text.match(parts) ?? []) {
      const width = textWidth(part, style);
      if (blank.test(part)) {
        // Blanks at the end of a full line vanish instead of opening the next.
        if (end + width <= limit) place(part, width, false);
        else end += width;
        continue;
      }
      if (end && end + width > limit) breakBefore(part, limit - width);
      if (width <= limit) {
        place(part, width, true);
        continue;
      }
      for (const one of splitCharacters(part)) {
        const oneWidth = textWidth(one, style);
        if (end && end + oneWidth > limit) finish();
        place(one, oneWidth, true);
      }
    }
  };

  for (const item of items) {
    style = item.style;
    if (item.picture !== undefined) {
      const { picture, width = 0, height = 0 } = item;
      if (end && end + width > limit) finish();
      line.pieces.push({ style, text: '', picture, x: end, y: 0, width, height });
      line.height = Math.max(line.height, height);
      line.width = end += width;
      continue;
    }
    const paragraphs = item.text.split('\n');
    for (let i = 0; i < paragraphs.length; i++) {
      if (i) finish();
      const text = paragraphs[i];
      if (!text) continue;
      if (limit === Infinity) place(text, textWidth(text, style), true);
      else wrap(text);
    }
  }
  if (items.length) finish();

  let width = 0;
  for (const one of lines) width = Math.max(width, one.width);
  const last = lines[lines.length - 1];
  return { lines, width, height: last ? last.y + last.height : 0 };
}

/** As `layOutText`, but no paragraph ends with a line of a word or two. */
export function layOutParagraphs(items: TextItem[], limit: number, leading: number): TextBlock {
  const blocks = paragraphsOf(items).map(paragraph => layOutParagraph(paragraph, limit, leading));
  if (blocks.length === 1) return blocks[0];
  let top = 0;
  for (const { lines, height } of blocks) {
    for (const line of lines) line.y += top;
    top += height + leading;
  }
  const width = Math.max(...blocks.map(block => block.width));
  return { lines: blocks.flatMap(({ lines }) => lines), width, height: top - leading };
}

function paragraphsOf(items: TextItem[]): TextItem[][] {
  const paragraphs: TextItem[][] = [[]];
  for (const item of items) {
    const [rest, ...others] = item.text.split('\n');
    paragraphs.at(-1)?.push({ ...item, text: rest });
    for (const text of others) paragraphs.push([{ ...item, text }]);
  }
  return paragraphs;
}

function layOutParagraph(items: TextItem[], limit: number, leading: number): TextBlock {
  let block = layOutText(items, limit, leading);
  if (block.lines.length < 2) return block;
  const { fontSize } = items[0].style;
  for (let narrower = limit - fontSize; block.lines.at(-1)!.width < 4 * fontSize; narrower -= fontSize) {
    const next = layOutText(items, narrower, leading);
    if (next.lines.length > block.lines.length) break;
    block = next;
  }
  return block;
}

/** Pictures stand in the middle of the line; texts too, together on one foot. */
function settle({ pieces, height }: TextLine) {
  let text = 0;
  for (const piece of pieces) if (piece.picture === undefined) text = Math.max(text, piece.height);
  for (const piece of pieces) {
    piece.y = piece.picture === undefined ? (height + text) / 2 - piece.height : (height - piece.height) / 2;
  }
}
