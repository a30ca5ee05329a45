/** Which fonts there are, and how wide they write. */

import type { Texture } from '../drawing/Texture';
import { files } from '../files/files';
import { adapters, type FontLook } from '../host/adapters';

/** A font whose characters are pictures. */
export interface PictureFont {
  spacing: number;
  /** The tallest character. */
  readonly height: number;
  character(text: string): Texture | null;
}

let family = 'sans-serif';
const pictureFonts = new Map<string, PictureFont>();
let generation = 0;
let changed: (font?: string) => void = () => {};

/** Measured at this size; widths grow with it. */
const sample = 100;

/** What is known of a font, at the sample size. */
interface Widths {
  /** Ideographs are all equally wide. */
  ideograph: number;
  /** Of digits, blanks and the marks whose width doesn't depend on their neighbours. */
  single: Map<number, number>;
  words: Map<string, number>;
}
let known = new Map<string, Widths>();
const mostWords = 4000;

/** The font of all texts that name none. */
export function setDefaultFont(name: string) {
  family = name;
  fontsChanged();
}

/** Font families for a canvas or a style sheet. */
export function families(font: string) {
  return font ? `"${font}", ${family}` : family;
}

/**
 * Brings in a font file, at once or, with `onDemand`, when a text first needs it. Texts are laid out anew when it is
 * there.
 */
export function addFontFace(name: string, address: string, onDemand = false) {
  if (typeof FontFace === 'undefined') return;
  // One file serves all weights; the browser would smear a bold of its own.
  const face = new FontFace(name, `url("${files.address(address)}")`, { weight: '100 900' });
  document.fonts.add(face);
  if (!onDemand) void face.load().catch(() => {});
  face.loaded.then(fontsChanged, () => {});
}

export function registerFont(name: string, font: PictureFont) {
  pictureFonts.set(name, font);
  generation++;
  changed(name);
}

export function unregisterFont(name: string) {
  if (!pictureFonts.delete(name)) return;
  generation++;
  changed(name);
}

export function pictureFont(name: string): PictureFont | undefined {
  return pictureFonts.get(name);
}

/** Grows whenever widths may have changed. */
export function fontGeneration() {
  return generation;
}

/** Sets what draws texts anew: those of a font, or all. */
export function onFontsChanged(method: (font?: string) => void) {
  changed = method;
}

export function fontsChanged() {
  known = new Map();
  generation++;
  changed();
}

function widthsOf(look: FontLook): Widths {
  const key = `${look.bold ? 'b' : ''}${look.italic ? 'i' : ''}|${look.font}`;
  let widths = known.get(key);
  if (!widths) {
    widths = { ideograph: measure('中', look), single: new Map(), words: new Map() };
    known.set(key, widths);
  }
  return widths;
}

function measure(text: string, look: FontLook) {
  const { font, bold, italic } = look;
  return adapters.measure(text, { font: families(font), fontSize: sample, bold, italic });
}

/** The width of a text in one line. Little is ever measured twice, and Chinese and numbers hardly at all. */
export function textWidth(text: string, look: FontLook): number {
  const pictures = pictureFonts.get(look.font);
  if (pictures) return pictureWidth(text, pictures);
  const widths = widthsOf(look);
  let sum = 0;
  let start = 0;
  for (let i = 0; i <= text.length; i++) {
    const code = text.charCodeAt(i);
    const ideograph = code >= 0x4e00 && code <= 0x9fff;
    // Blank, digits and +,-./: but not !"#$%&'()* which fonts may move closer to their neighbours.
    const single = code === 0x20 || (code >= 0x2b && code <= 0x3a);
    if (!ideograph && !single && i < text.length) continue;
    if (i > start) sum += wordWidth(text.slice(start, i), look, widths);
    if (ideograph) sum += widths.ideograph;
    else if (single) sum += singleWidth(code, look, widths);
    start = i + 1;
  }
  return (sum * look.fontSize) / sample;
}

function singleWidth(code: number, look: FontLook, { single }: Widths) {
  let width = single.get(code);
  if (width === undefined) {
    width = measure(String.fromCharCode(code), look);
    single.set(code, width);
  }
  return width;
}

function wordWidth(text: string, look: FontLook, { words }: Widths) {
  let width = words.get(text);
  if (width === undefined) {
    if (words.size >= mostWords) words.clear();
    width = measure(text, look);
    words.set(text, width);
  }
  return width;
}

function pictureWidth(text: string, font: PictureFont) {
  let width = 0;
  for (const character of text) {
    const picture = font.character(character);
    if (picture) width += picture.width + font.spacing;
  }
  return Math.max(0, width);
}

/** The height of a line without inline pictures. */
export function lineHeight(look: FontLook) {
  return pictureFonts.get(look.font)?.height || look.fontSize + 2;
}
