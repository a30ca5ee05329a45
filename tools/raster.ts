/** Turns drawings into picture files, alone or packed on a sheet. Each is made once for all work trees. */
import { readFileSync } from 'node:fs';
import { renderAsync } from '@resvg/resvg-js';
import { MaxRectsPacker } from 'maxrects-packer';
import sharp, { type WebpOptions } from 'sharp';
import type { Drawing } from '../art/drawing';
import type { Frame, Member } from '../src/engine';
import { cached, cachedFile, forAll, hash, type Picture, pictureFormat } from './files';
import { drawingFont } from './font';

/** Every phone can hold a texture of this size. */
const largestSide = 4096;

/** Even grounds stay exact; elsewhere a colour may be off by 4 of 255. */
const exact: WebpOptions = { nearLossless: true, quality: 40 };
const lossy: WebpOptions = { quality: 80, alphaQuality: 80, smartSubsample: true, effort: 4 };

const versionOf = (name: string) => JSON.parse(readFileSync(`node_modules/${name}/package.json`, 'utf8')).version;
const renderers = ['@resvg/resvg-js', '@iconify-json/fluent-emoji-flat', '@embedpdf/fonts-sc', 'sharp'];
/** Everything that decides what a picture file holds, except its drawing. */
export const recipe = hash(readFileSync('tools/raster.ts', 'utf8') + renderers.map(versionOf) + pictureFormat);

const keyOf = ({ width, height, grid, svg }: Drawing, scale: number) => `${scale} ${width} ${height} ${grid} ${svg}`;

interface Pixels {
  width: number;
  height: number;
  /** RGBA, multiplied by their opacity. */
  pixels: Uint8Array;
}

const bitmap = /(<image width="([^"]+)" height="([^"]+)" href=)"data:image\/(?:png|webp);base64,([^"]+)"/g;

/** Puts a drawing's icons in, and brings its bitmaps to their size: the renderer shrinks roughly, and reads no WebP. */
export async function forRenderer(svg: string, scale: number): Promise<string> {
  let ready = svg.includes('<icon') ? (await import('../art/emoji')).withIcons(svg) : svg;
  for (const [image, start, width, height, data] of svg.matchAll(bitmap)) {
    const box = { width: Math.ceil(+width * scale), height: Math.ceil(+height * scale) };
    const fitted = sharp(Buffer.from(data, 'base64')).resize({ ...box, fit: 'inside', withoutEnlargement: true });
    const png = (await fitted.png().toBuffer()).toString('base64');
    ready = ready.replace(image, `${start}"data:image/png;base64,${png}"`);
  }
  return ready;
}

async function rasterise(drawing: Drawing, scale: number): Promise<Pixels> {
  const [width, height] = [drawing.width, drawing.height].map(side => Math.max(1, Math.round(side * scale)));
  const box = `viewBox="0 0 ${drawing.width} ${drawing.height}" preserveAspectRatio="none"`;
  const svg = await forRenderer(drawing.svg, scale);
  const source = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" ${box}>${svg}</svg>`;
  const fontFiles = drawing.svg.includes('<text') ? [await drawingFont(drawing.svg)] : [];
  const { pixels } = await renderAsync(source, { font: { loadSystemFonts: false, fontFiles } });
  return { width, height, pixels };
}

/** Divides the colours by their opacity again. */
function straighten(pixels: Uint8Array) {
  for (let at = 0; at < pixels.length; at += 4) {
    const alpha = pixels[at + 3];
    if (alpha === 0 || alpha === 255) continue;
    for (let i = at; i < at + 3; i++) pixels[i] = Math.min(255, (pixels[i] * 255) / alpha + 0.5);
  }
}

function encode({ width, height, pixels }: Pixels, drawings: Drawing[]): Promise<Uint8Array> {
  straighten(pixels);
  const image = sharp(pixels, { raw: { width, height, channels: 4 } });
  if (pictureFormat === 'png') return image.png({ compressionLevel: 1 }).toBuffer();
  // Stretching would enlarge the faint patterns that a lossy file has in an even ground.
  const stretches = drawings.some(drawing => drawing.grid);
  return image.webp(stretches ? exact : lossy).toBuffer();
}

/** A drawing as a file of its own. `scale`: pixels a unit. */
export async function makeImage(drawing: Drawing, scale: number): Promise<Picture> {
  const make = async () => encode(await rasterise(drawing, scale), [drawing]);
  return { scale, file: await cachedFile(`${recipe} ${keyOf(drawing, scale)}`, make) };
}

/** The part of a picture that shows something, and one pixel around it, so that its edge stays soft. */
export function shownPart({ width, height, pixels }: Pixels): Frame {
  let [left, right, top, bottom] = [width, -1, height, -1];
  for (let y = 0; y < height; y++) {
    const shows = (x: number) => pixels[(y * width + x) * 4 + 3] > 0;
    let [first, last] = [0, width - 1];
    while (first < width && !shows(first)) first++;
    if (first === width) continue;
    while (last > right && !shows(last)) last--;
    left = Math.min(left, first);
    right = Math.max(right, last);
    top = Math.min(top, y);
    bottom = y;
  }
  if (bottom < 0) return { x: 0, y: 0, w: 1, h: 1 };
  const [x, y] = [Math.max(0, left - 1), Math.max(0, top - 1)];
  return { x, y, w: Math.min(width, right + 2) - x, h: Math.min(height, bottom + 2) - y };
}

interface Piece {
  names: string[];
  picture: Pixels;
  part: Frame;
}

/** Lays the pieces out on the smallest of some sheets of different widths. */
function arrange(pieces: Piece[]) {
  // Large ones first pack best.
  const sorted = pieces.toSorted((a, b) => Math.max(b.part.w, b.part.h) - Math.max(a.part.w, a.part.h));
  const square = Math.sqrt(pieces.reduce((area, { part }) => area + part.w * part.h, 0));
  const widest = Math.max(...pieces.map(({ part }) => part.w));
  const sheets = [1, 1.15, 1.3, 1.6, 2].flatMap(stretch => {
    const width = Math.min(largestSide, Math.max(widest, Math.ceil(square * stretch)));
    const packer = new MaxRectsPacker(width, largestSide, 2, { smart: true, pot: false, square: false });
    for (const piece of sorted) packer.add(piece.part.w, piece.part.h, piece);
    return packer.bins.length === 1 && !packer.rects[0].oversized ? packer.bins : [];
  });
  const [smallest] = sheets.sort((a, b) => a.width * a.height - b.width * b.height);
  if (!smallest) throw new Error(`its ${pieces.length} pictures outgrow a sheet of ${largestSide} pixels a side`);
  return smallest;
}

async function pack(drawings: [string, Drawing][], scale: number, trim: boolean) {
  // Equal drawings share a place.
  const equals = new Map<string, { drawing: Drawing; names: string[] }>();
  for (const [name, drawing] of drawings) {
    const key = keyOf(drawing, scale);
    equals.set(key, { drawing, names: [...(equals.get(key)?.names ?? []), name] });
  }
  const pieces = await forAll(equals.values(), async ({ names, drawing }): Promise<Piece> => {
    const picture = await rasterise(drawing, scale);
    const whole = { x: 0, y: 0, w: picture.width, h: picture.height };
    return { names, picture, part: trim && !drawing.grid ? shownPart(picture) : whole };
  });
  const { width, height, rects } = pieces.length ? arrange(pieces) : { width: 1, height: 1, rects: [] };
  const sheet: Pixels = { width, height, pixels: new Uint8Array(width * height * 4) };
  const frames: Record<string, Member> = {};
  for (const { x, y, data } of rects) {
    const { names, picture, part }: Piece = data;
    for (let row = 0; row < part.h; row++) {
      const start = ((part.y + row) * picture.width + part.x) * 4;
      sheet.pixels.set(picture.pixels.subarray(start, start + part.w * 4), ((y + row) * width + x) * 4);
    }
    const isCut = part.w < picture.width || part.h < picture.height;
    const cut = { spriteSourceSize: { x: part.x, y: part.y }, sourceSize: { w: picture.width, h: picture.height } };
    for (const name of names) frames[name] = { frame: { x, y, w: part.w, h: part.h }, ...(isCut && cut) };
  }
  return { sheet, frames };
}

export interface Sheet extends Picture {
  frames: Record<string, Member>;
}

/** Packs drawings into one picture, without their transparent edges unless `trim` is false. */
export async function makeSheet(drawings: Record<string, Drawing>, scale: number, trim = true): Promise<Sheet> {
  const sorted = Object.entries(drawings).sort(([a], [b]) => (a < b ? -1 : 1));
  const contents = sorted.map(([name, drawing]) => `${name} ${keyOf(drawing, scale)}`);
  const key = `${recipe} ${trim} ${hash(contents.join())}`;
  let packed: ReturnType<typeof pack> | undefined;
  const packOnce = () => (packed ??= pack(sorted, scale, trim));
  const file = await cachedFile(key, async () => encode((await packOnce()).sheet, Object.values(drawings)));
  const frames = await cached(`frames ${key}`, async () => JSON.stringify((await packOnce()).frames));
  return { scale, file, frames: JSON.parse(frames.toString()) };
}
