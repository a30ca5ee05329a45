/** Breaks texts into lines and places their parts. Knows nothing of drawing. */
import type { FontLook } from '../host/adapters';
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
/** Up to the last place in a line where a reader pauses. */
const untilStop = /^.*[，。！？；：…][”’」』）》】]*/su;
const openingAtEnd = new RegExp(`[${opening}]*$`);
/** Knows the words of a Chinese text. Some browsers lack it. */
const segmenter = globalThis.Intl?.Segmenter ? new Intl.Segmenter('zh', { granularity: 'word' }) : null;
const blank = /^[ \t\u3000\u2000-\u200b]$/;

/** The characters as a reader counts them: an emoji of several code points is one. */
export function splitCharacters(text: string): string[] {
  return text.match(characters) ?? [];
}

/**
 * Lays out items in lines no wider than `limit`; Infinity for no wrapping. `leading` lies between the lines. Heights: a
 * line is as high as its largest font size + 2 or as its highest picture. A line breaks after a comma or stop if that is
 * no more than `reach` from its end.
 */
export function layOutText(items: TextItem[], limit = Infinity, leading = 0, reach = 0): TextBlock {
  const setter = new Typesetter(limit, leading, reach);
  for (const item of items) setter.add(item);
  if (items.length) setter.finishLine();

  const { lines } = setter;
  let width = 0;
  for (const line of lines) width = Math.max(width, line.width);
  const last = lines[lines.length - 1];
  return { lines, width, height: last ? last.y + last.height : 0 };
}

/** Puts one item after the other into lines. */
class Typesetter {
  readonly lines: TextLine[] = [];
  private line: TextLine = { y: 0, width: 0, height: 0, pieces: [] };
  /** Of what stands in the line, trailing blanks included. */
  private end = 0;
  private style: TextStyle;

  constructor(
    private readonly limit: number,
    private readonly leading: number,
    private readonly reach: number,
  ) {}

  add(item: TextItem) {
    this.style = item.style;
    if (item.picture !== undefined) return this.placePicture(item);
    const paragraphs = item.text.split('\n');
    for (let i = 0; i < paragraphs.length; i++) {
      if (i) this.finishLine();
      const text = paragraphs[i];
      if (!text) continue;
      if (this.limit === Infinity) this.place(text, textWidth(text, this.style));
      else this.wrap(text);
    }
  }

  finishLine() {
    const { line } = this;
    if (!line.height) line.height = lineHeight(this.style);
    settle(line);
    this.lines.push(line);
    this.line = { y: line.y + line.height + this.leading, width: 0, height: 0, pieces: [] };
    this.end = 0;
  }

  private placePicture({ style, picture, width = 0, height = 0 }: TextItem) {
    this.makeRoom(width);
    const { line } = this;
    line.pieces.push({ style, text: '', picture, x: this.end, y: 0, width, height });
    line.height = Math.max(line.height, height);
    line.width = this.end += width;
  }

  private makeRoom(width: number) {
    if (this.end && this.end + width > this.limit) this.finishLine();
  }

  private wrap(text: string) {
    for (const part of text.match(parts) ?? []) {
      const width = textWidth(part, this.style);
      if (blank.test(part)) this.placeBlank(part, width);
      else {
        if (this.end && this.end + width > this.limit) this.breakBefore(part, this.limit - width);
        if (width <= this.limit) this.place(part, width);
        else this.split(part);
      }
    }
  }

  /** Blanks at the end of a full line vanish instead of opening the next. */
  private placeBlank(text: string, width: number) {
    const { line } = this;
    const reached = line.width;
    if (this.end + width <= this.limit) this.place(text, width);
    else this.end += width;
    line.width = reached;
  }

  /** For what is wider than a whole line. */
  private split(part: string) {
    for (const one of splitCharacters(part)) {
      const width = textWidth(one, this.style);
      this.makeRoom(width);
      this.place(one, width);
    }
  }

  /** The end of a piece that is better read together with what follows. */
  private belonging({ text, style }: TextPiece, next: string): string {
    if (!this.reach) return '';
    const clauses = untilStop.exec(text)?.[0] ?? '';
    const rest = text.slice(clauses.length);
    if (clauses && textWidth(rest, style) <= this.reach) return rest;
    // Of a word that goes on in `next`, what has begun here, with the opening marks before it.
    const wordStart = segmenter?.segment(text + next).containing(text.length)?.index ?? text.length;
    return text.slice(text.slice(0, wordStart).search(openingAtEnd));
  }

  private place(text: string, width: number, style = this.style) {
    const { line } = this;
    const last = line.pieces[line.pieces.length - 1];
    if (last && last.style === style && last.picture === undefined) {
      last.text += text;
      last.width += width;
    } else {
      const height = lineHeight(style);
      line.pieces.push({ style, text, x: this.end, y: 0, width, height });
      line.height = Math.max(line.height, height);
    }
    line.width = this.end += width;
  }

  /**
   * What follows a near stop goes along into the next line, or what has begun of a word; and so does the word before a
   * closing mark that has another style.
   */
  private breakBefore(part: string, room: number) {
    const { line } = this;
    const last = line.pieces[line.pieces.length - 1];
    const wordBefore = () => (closing.includes(part[0]) ? last.text.match(parts)?.pop() : '');
    const before = line.width === this.end && (this.belonging(last, part) || wordBefore());
    if (!before || (line.pieces.length === 1 && before === last.text)) return this.finishLine();
    const width = textWidth(before, last.style);
    if (width > room) return this.finishLine();
    last.text = last.text.slice(0, -before.length);
    last.width -= width;
    line.width -= width;
    if (!last.text) line.pieces.pop();
    this.finishLine();
    this.place(before, width, last.style);
  }
}

/** As `layOutText`, but no paragraph ends with a line of a word or two, and lines end at stops where that costs none. */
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
  const count = block.lines.length;
  if (count < 2) return block;
  const { fontSize } = items[0].style;
  for (const reach of [0.4 * limit, 0.2 * limit, 0]) {
    for (let narrower = limit; narrower > 0; narrower -= fontSize) {
      const next = layOutText(items, narrower, leading, reach);
      if (next.lines.length > count) break;
      block = next;
      if (next.lines[next.lines.length - 1].width >= 4 * fontSize) return next;
    }
  }
  return block;
}

/** Pictures stand in the middle of the line, and so does the tallest text; the lower edges of all texts are level. */
function settle({ pieces, height }: TextLine) {
  let text = 0;
  for (const piece of pieces) if (piece.picture === undefined) text = Math.max(text, piece.height);
  for (const piece of pieces) {
    piece.y = piece.picture === undefined ? (height + text) / 2 - piece.height : (height - piece.height) / 2;
  }
}
