/**
 * Draws texts, each once, onto pages that all texts share. (300 new texts take 4 ms, with a texture of their own each
 * 45 ms; and pictures and texts are drawn together.) What is no longer shown stays until its place is needed.
 */
import { type Container, ExtensionType, extensions, type GlTexture, Rectangle, Texture, TextureSource } from 'pixi.js';
import { families, fontsChanged, textWidth } from './fonts';
import { ShelfPacker } from './ShelfPacker';
import type { TextStyle } from './textLayout';

const pageWidth = 2048;
const pageHeight = 512;
const keptUnused = 400;
/** Characters that keep to their line. Others, such as piled-up accents in names, are cut off at its edges. */
const tame = /^[\x20-\x7e\u2010-\u2026\u3000-\u30ff\u4e00-\u9fff\uff00-\uffef]*$/;

/** A text of one style, drawn. */
export interface TextPicture {
  text: string;
  style: TextStyle;
  /** Names the style. */
  look: string;
  key: string;
  users: number;
  /** Normally one; wide texts take several, side by side. `x`, `y`: from the text's corner, in design units. */
  parts: TextPart[];
}

interface TextPart {
  texture: Texture;
  x: number;
  y: number;
}

/** The place of a part on its page, in pixels. */
interface Slot extends TextPart {
  page: Page;
  picture: TextPicture;
  left: number;
  top: number;
  width: number;
  height: number;
  /** Where the part begins within its text. */
  from: number;
}

class Page extends TextureSource {
  override uploadMethodId = 'text-page';
  shelves = new ShelfPacker(pageWidth, pageHeight);
  slots = new Set<Slot>();
  waiting = new Set<Slot>();

  constructor() {
    super({ width: pageWidth / scale, height: pageHeight / scale, resolution: scale, autoGarbageCollect: false });
  }
}

let scale = 1;
let pages: Page[] = [];
let emptied: Page[] = [];
let pictures = new Map<string, TextPicture>();
let unused = new Set<TextPicture>();
let staging: CanvasRenderingContext2D | null = null;

/** Pixels a design unit: texts are drawn as sharp as the screen is. */
export function setTextScale(pixels: number) {
  if (pixels === scale) return;
  scale = pixels;
  fontsChanged();
}

/** Drops all pictures. Every text must take its own anew. */
export function dropTexts() {
  emptied.push(...pages);
  pages = [];
  pictures = new Map();
  unused = new Set();
}

/** The picture of a text; give it back with `releaseText`. */
export function takeText(text: string, style: TextStyle): TextPicture {
  const { font, fontSize, bold, italic, color, stroke, strokeColor } = style;
  const look = `${font}|${fontSize}|${bold ? 'b' : ''}${italic ? 'i' : ''}|${color}|${stroke}|${strokeColor}|`;
  const key = look + text;
  let picture = pictures.get(key);
  if (!picture) {
    picture = { text, style, look, key, users: 0, parts: [] };
    pictures.set(key, picture);
    findPlaces(picture);
  }
  unused.delete(picture);
  picture.users++;
  return picture;
}

export function releaseText(picture: TextPicture) {
  if (--picture.users > 0 || pictures.get(picture.key) !== picture) return;
  unused.add(picture);
  if (unused.size <= keptUnused) return;
  const [oldest] = unused;
  forget(oldest);
}

function forget(picture: TextPicture) {
  unused.delete(picture);
  pictures.delete(picture.key);
  for (const slot of picture.parts as Slot[]) {
    const { page, left, top, width, texture } = slot;
    page.shelves.give(left, top, width);
    page.slots.delete(slot);
    page.waiting.delete(slot);
    texture.destroy();
    // A screen full of texts needs several pages; the first one is enough for most.
    if (!page.slots.size && page !== pages[0]) {
      pages = pages.filter(other => other !== page);
      emptied.push(page);
    }
  }
}

/** How far letters and outline may reach beyond the text's rectangle, in design units. */
function margins({ fontSize, stroke, italic }: TextStyle) {
  const rim = stroke / 2 + 1;
  return { side: rim + fontSize * (italic ? 0.25 : 0.08), above: rim + fontSize * 0.08, below: rim + fontSize * 0.2 };
}

/** The foot of the letters: ideographs stand in the middle of the line. */
function baseline(fontSize: number) {
  return 1 + fontSize * 0.88;
}

function findPlaces(picture: TextPicture) {
  const { text, style } = picture;
  const { side, above, below } = margins(style);
  const whole = Math.ceil((textWidth(text, style) + 2 * side) * scale);
  const height = Math.min(pageHeight, Math.ceil((style.fontSize + 2 + above + below) * scale));
  for (let from = 0; from < whole; from += pageWidth) {
    const width = Math.min(pageWidth, whole - from);
    const { page, x: left, y: top } = findPlace(width, height);
    const frame = new Rectangle(left / scale, top / scale, width / scale, height / scale);
    const texture = new Texture({ source: page, frame });
    const slot = { texture, x: from / scale - side, y: -above, page, picture, left, top, width, height, from };
    picture.parts.push(slot);
    page.slots.add(slot);
    page.waiting.add(slot);
  }
}

function findPlace(width: number, height: number) {
  for (;;) {
    for (const page of pages) {
      const place = page.shelves.take(width, height);
      if (place) return { page, ...place };
    }
    if (unused.size) for (const picture of [...unused]) forget(picture);
    else pages.push(new Page());
  }
}

function makeStaging() {
  const canvas = document.createElement('canvas');
  canvas.width = pageWidth;
  canvas.height = pageHeight;
  const context = canvas.getContext('2d')!;
  context.lineJoin = 'round';
  // Letters as wide as measured, at every size.
  if ('textRendering' in context) context.textRendering = 'geometricPrecision';
  return context;
}

/** Letters are drawn at their final size, so that they are sharp. */
function setPen(context: CanvasRenderingContext2D, style: TextStyle) {
  const { font, fontSize, bold, italic, stroke, color, strokeColor } = style;
  context.font = `${italic ? 'italic ' : ''}${bold ? 'bold ' : ''}${fontSize * scale}px ${families(font)}`;
  context.lineWidth = stroke * scale;
  // An unknown colour would leave the one before.
  context.strokeStyle = context.fillStyle = '#000000';
  context.strokeStyle = strokeColor;
  context.fillStyle = color;
}

function draw(context: CanvasRenderingContext2D, slot: Slot, left: number, top: number) {
  const { picture, width, height, from } = slot;
  const { text, style } = picture;
  const { side, above } = margins(style);
  const x = left - from + side * scale;
  const y = top + Math.round((above + baseline(style.fontSize)) * scale);
  const cut = picture.parts.length > 1 || !tame.test(text);
  if (cut) {
    context.save();
    context.beginPath();
    context.rect(left, top, width, height);
    context.clip();
  }
  // WebKit may round the width of each small letter up. They then move closer, or the last would be cut off.
  const room = 'textRendering' in context ? undefined : textWidth(text, style) * scale + 1;
  if (style.stroke > 0) context.strokeText(text, x, y, room);
  context.fillText(text, x, y, room);
  if (cut) context.restore();
}

/** A part, and where it is drawn before it goes to its page. */
type Draft = [slot: Slot, x: number, y: number];

/** Lays parts out side by side, a canvas full at a time. */
function* layOut(slots: Slot[]): Generator<Draft[]> {
  let drafts: Draft[] = [];
  let x = 0;
  let y = 0;
  let row = 0;
  for (const slot of slots) {
    if (x + slot.width > pageWidth) {
      x = 0;
      y += row;
      row = 0;
    }
    if (y + slot.height > pageHeight) {
      yield drafts;
      drafts = [];
      x = y = row = 0;
    }
    drafts.push([slot, x, y]);
    x += slot.width;
    row = Math.max(row, slot.height);
  }
  if (drafts.length) yield drafts;
}

function drawAll(context: CanvasRenderingContext2D, drafts: Draft[]) {
  let look = '';
  for (const [slot, x, y] of drafts) {
    if (slot.picture.look !== look) setPen(context, slot.picture.style);
    look = slot.picture.look;
    draw(context, slot, x, y);
  }
}

/** Draws what waits, and copies it to its page on the graphics card. */
function upload(page: Page, texture: GlTexture, gl: WebGL2RenderingContext, version: number) {
  const { target, internalFormat, format, type } = texture;
  if (texture.width !== pageWidth) {
    // New, or lost with the whole graphics memory.
    gl.texImage2D(target, 0, internalFormat, pageWidth, pageHeight, 0, format, type, null);
    texture.width = pageWidth;
    texture.height = pageHeight;
    page.waiting = new Set(page.slots);
  }
  const slots = [...page.waiting].sort((a, b) => a.height - b.height);
  page.waiting.clear();
  staging ??= makeStaging();
  for (const drafts of layOut(slots)) {
    drawAll(staging, drafts);
    for (const [{ left, top, width, height }, x, y] of drafts) {
      if (version === 1) {
        gl.texSubImage2D(target, 0, left, top, format, type, staging.getImageData(x, y, width, height));
        continue;
      }
      gl.pixelStorei(gl.UNPACK_SKIP_PIXELS, x);
      gl.pixelStorei(gl.UNPACK_SKIP_ROWS, y);
      gl.texSubImage2D(target, 0, left, top, width, height, format, type, staging.canvas as HTMLCanvasElement);
    }
    staging.clearRect(0, 0, pageWidth, pageHeight);
  }
  if (version === 1) return;
  gl.pixelStorei(gl.UNPACK_SKIP_PIXELS, 0);
  gl.pixelStorei(gl.UNPACK_SKIP_ROWS, 0);
}

extensions.add({ type: ExtensionType.TextureUploaderWebGL, name: 'text-page', ref: { id: 'text-page', upload } });

/** Brings new texts to their pages, and ends those that are empty; once before each drawing. */
export function updatePages(world: Container) {
  for (const page of pages) if (page.waiting.size) page.update();
  if (!emptied.length) return;
  for (const page of emptied) page.destroy();
  emptied = [];
  // Until it groups its sprites anew, PixiJS would go on using them.
  if (world.renderGroup) world.renderGroup.structureDidChange = true;
}
