/** Draws every picture that the game names: images, atlases, skeletons and bitmap fonts. */
import { renderAsync } from '@resvg/resvg-js';
import { MaxRectsPacker } from 'maxrects-packer';
import sharp from 'sharp';
import { composedPaths } from '../art/composed';
import { draw, drawnByKind } from '../art/draw';
import type { Drawing } from '../art/drawing';
import { withIcons } from '../art/emoji';
import { bitmapFont } from '../art/fonts';
import { particles } from '../art/particles';
import { skeleton } from '../art/skeletons';
import { cached, type Files, forAll, type Picture, write } from './files';
import { drawingFont } from './font';

/** Raise it when the same drawings shall give other files. */
const version = 2;
const largestSide = 4096;
/** Pixels a unit. Phones show about 1.2 of them, and large windows forgive a soft backdrop. */
const detail = { usual: 1.5, backdrop: 1.25, soft: 1 };

interface Pixels {
  width: number;
  height: number;
  pixels: Uint8Array;
}

const pixelSize = ({ width, height }: Drawing, scale: number) => ({
  width: Math.max(1, Math.round(width * scale)),
  height: Math.max(1, Math.round(height * scale)),
});

async function rasterise(drawing: Drawing, scale: number): Promise<Pixels> {
  const { width, height } = pixelSize(drawing, scale);
  const box = `viewBox="0 0 ${drawing.width} ${drawing.height}" preserveAspectRatio="none"`;
  const source = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" ${box}>${withIcons(drawing.svg)}</svg>`;
  const fontFiles = drawing.svg.includes('<text') ? [await drawingFont()] : [];
  return renderAsync(source, { font: { loadSystemFonts: false, fontFiles } });
}

const encode = ({ width, height, pixels }: Pixels): Promise<Uint8Array> =>
  sharp(pixels, { raw: { width, height, channels: 4, premultiplied: true } })
    .webp({ quality: 80, alphaQuality: 80, smartSubsample: true, effort: 4 })
    .toBuffer();

const keyOf = ({ width, height, svg }: Drawing, scale: number) => `${version} ${scale} ${width} ${height} ${svg}`;

async function makeImage(drawing: Drawing): Promise<Picture> {
  const isBackdrop = drawing.width >= 720 && drawing.height >= 1280;
  const scale = Math.min(drawing.scale ?? detail.usual, isBackdrop ? detail.backdrop : Number.POSITIVE_INFINITY);
  return { scale, image: await cached(keyOf(drawing, scale), async () => encode(await rasterise(drawing, scale))) };
}

interface Sheet extends Picture {
  /** Where each drawing lies, in pixels. */
  frames: Record<string, { x: number; y: number; w: number; h: number }>;
}

/** Packs drawings into one picture; what would grow too large is drawn smaller. */
async function makeSheet(drawings: Record<string, Drawing>, wantedScale: number): Promise<Sheet> {
  // Large ones first pack best.
  const side = (name: string) => Math.max(drawings[name].width, drawings[name].height);
  const names = Object.keys(drawings)
    .sort()
    .sort((a, b) => side(b) - side(a));
  for (let scale = wantedScale; ; scale *= 0.8) {
    const packer = new MaxRectsPacker(largestSide, largestSide, 2, { smart: true, pot: false, square: false });
    for (const name of names) {
      const { width, height } = pixelSize(drawings[name], scale);
      packer.add(width, height, name);
    }
    if (packer.bins.length > 1) continue;

    const { width, height, rects } = packer.bins[0] ?? { width: 1, height: 1, rects: [] };
    const key = names.map(name => keyOf(drawings[name], scale)).join();
    const image = await cached(key, async () => {
      const sheet = { width, height, pixels: new Uint8Array(width * height * 4) };
      await forAll(rects, async ({ x, y, data }) => copy(await rasterise(drawings[data], scale), sheet, x, y));
      return encode(sheet);
    });
    const frames = Object.fromEntries(rects.map(r => [r.data, { x: r.x, y: r.y, w: r.width, h: r.height }]));
    return { image, scale, frames };
  }
}

function copy(from: Pixels, to: Pixels, x: number, y: number) {
  const { pixels } = from;
  for (let row = 0; row < from.height; row++) {
    const line = pixels.subarray(row * from.width * 4, (row + 1) * from.width * 4);
    to.pixels.set(line, ((y + row) * to.width + x) * 4);
  }
}

/** An atlas or a bitmap font, with its picture beside it. */
async function addAtlas(files: Files, path: string, drawings: Record<string, Drawing>) {
  // The frames of effects are soft, and many; only the lights around cells and buttons show enlarged.
  const isSoft = path.includes('/Animation/') && !path.endsWith('/Glow.atlas');
  const { frames, scale, image } = await makeSheet(drawings, isSoft ? detail.soft : detail.usual);
  const picture = path.replace(/\.\w+$/, '.png');
  const members = Object.entries(frames).map(([name, frame]) => [name, { frame }]);
  const meta = { image: picture.slice(picture.lastIndexOf('/') + 1), scale };
  files.set(path, JSON.stringify({ frames: Object.fromEntries(members), meta }));
  files.set(picture, { image, scale });
}

async function addSkeleton(files: Files, path: string, { file, pieces }: NonNullable<ReturnType<typeof skeleton>>) {
  const finest = Math.max(...Object.values(pieces).map(piece => piece.scale ?? detail.usual));
  const { frames, scale, image } = await makeSheet(pieces, finest);
  files.set(path, JSON.stringify({ ...file, frames }));
  files.set(path.replace(/\.sk$/, '.png'), { image, scale });
}

/**
 * Makes the files behind the named paths. "A/b.png" is a member of "res/atlas/A.atlas", which holds all members that
 * are named anywhere; other paths are files of their own.
 */
export async function makePictures(named: Iterable<string>): Promise<Files> {
  const files: Files = new Map();
  const atlases: Record<string, Record<string, Drawing>> = {};
  const work: (() => Promise<void>)[] = [];

  /** Plans the making of one path; false when nothing draws it. */
  const plan = (path: string): boolean => {
    const [, atlas] = /^res\/atlas\/(.+)\.atlas$/.exec(path) ?? [];
    if (atlas) {
      atlases[atlas] ??= {};
      return true;
    }
    if (path.endsWith('.part')) {
      files.set(path, JSON.stringify(particles(path)));
      return true;
    }
    const font = bitmapFont(path);
    if (font) work.push(() => addAtlas(files, path, font));
    // "X.png" beside "X.sk" holds the pieces of the skeleton.
    const bones = path.replace(/\.png$/, '.sk');
    const figure = !font && (bones === path || path.startsWith('res/DragonBones/')) && skeleton(bones);
    if (figure) work.push(() => addSkeleton(files, bones, figure));
    if (font || figure) return true;

    const drawing = draw(path);
    if (!drawing) return false;
    if (path.startsWith('res/')) work.push(async () => void files.set(path, await makeImage(drawing)));
    else {
      const [, folder, name] = /^(.+)\/([^/]+)$/.exec(path)!;
      atlases[folder] ??= {};
      atlases[folder][name] = drawing;
    }
    return true;
  };

  const unknown = [...new Set([...named, ...composedPaths()])].filter(path => !plan(path));
  for (const [name, members] of Object.entries(atlases)) {
    work.unshift(() => addAtlas(files, `res/atlas/${name}.atlas`, members));
  }
  await forAll(work, make => make());
  write('.build/drawnByKind.txt', [...drawnByKind].sort().join('\n'));
  if (unknown.length) {
    console.error(`Nothing draws these pictures: ${unknown.join(', ')}`);
    process.exitCode = 1;
  }
  return files;
}
