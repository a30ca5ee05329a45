/** Which fonts there are, and how wide they write. */
import { adapters, type FontLook } from './adapters';
import { files } from './files';
import type { Texture } from './texture';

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
let changed: () => void = () => {};

/** Measured at this size; widths grow with it. */
const sample = 100;

/** What is known of a font, at the sample size. Ideographs of a font are all equally wide. */
interface Widths {
  ideograph: number;
  texts: Map<string, number>;
}
let known = new Map<string, Widths>();
const mostTexts = 4000;

/** The font of all texts that name none. */
export function setDefaultFont(name: string) {
  family = name;
  fontsChanged();
}

/** Font families for a canvas or a style sheet. */
export function families(font: string) {
  return font ? `"${font}", ${family}` : family;
}

/** Brings in a font file. Texts that use the family are laid out anew when it is there. */
export function addFontFace(name: string, address: string) {
  if (typeof FontFace === 'undefined') return;
  const face = new FontFace(name, `url("${files.address(address)}")`);
  document.fonts.add(face);
  face.load().then(fontsChanged, () => {});
}

export function registerFont(name: string, font: PictureFont) {
  pictureFonts.set(name, font);
  fontsChanged();
}

export function unregisterFont(name: string) {
  if (pictureFonts.delete(name)) fontsChanged();
}

export function pictureFont(name: string): PictureFont | undefined {
  return pictureFonts.get(name);
}

/** Grows whenever widths may have changed. */
export function fontGeneration() {
  return generation;
}

/** Sets what draws all texts anew. */
export function onFontsChanged(method: () => void) {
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
    widths = { ideograph: measure('中', look), texts: new Map() };
    known.set(key, widths);
  }
  return widths;
}

function measure(text: string, look: FontLook) {
  const { font, bold, italic } = look;
  return adapters.measure(text, { font: families(font), fontSize: sample, bold, italic });
}

/** The width of a text in one line. Asking again for a text, or for Chinese, measures nothing. */
export function textWidth(text: string, look: FontLook): number {
  const pictures = pictureFonts.get(look.font);
  if (pictures) return pictureWidth(text, pictures);
  const widths = widthsOf(look);
  let sum = 0;
  let start = 0;
  for (let i = 0; i <= text.length; i++) {
    const code = text.charCodeAt(i);
    const ideograph = code >= 0x4e00 && code <= 0x9fff;
    if (!ideograph && i < text.length) continue;
    if (i > start) sum += otherWidth(text.slice(start, i), look, widths);
    if (ideograph) sum += widths.ideograph;
    start = i + 1;
  }
  return (sum * look.fontSize) / sample;
}

function otherWidth(text: string, look: FontLook, { texts }: Widths) {
  let width = texts.get(text);
  if (width === undefined) {
    if (texts.size >= mostTexts) texts.clear();
    width = measure(text, look);
    texts.set(text, width);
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
