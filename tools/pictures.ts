/** Draws every picture that the game names: images, atlases, skeletons and bitmap fonts. */
import { composedPaths } from '../art/composed';
import { draw, drawnByKind } from '../art/draw';
import type { Drawing } from '../art/drawing';
import { bitmapFont } from '../art/fonts';
import { particles } from '../art/particles';
import { skeleton } from '../art/skeletons';
import { type Files, forAll, write } from './files';
import { makeImage, makeSheet } from './raster';

/** Pixels a unit. Phones show about 1.2 of them, and large windows forgive a soft backdrop. */
const detail = { usual: 1.5, backdrop: 1.25, soft: 1 };

function scaleOf(drawing: Drawing) {
  const isBackdrop = drawing.width >= 720 && drawing.height >= 1280;
  return Math.min(drawing.scale ?? detail.usual, isBackdrop ? detail.backdrop : Number.POSITIVE_INFINITY);
}

/** An atlas or a bitmap font, with its picture beside it. */
async function addAtlas(files: Files, path: string, drawings: Record<string, Drawing>) {
  // The frames of effects are soft, and many; only the lights around cells and buttons show enlarged.
  const isSoft = path.includes('/Animation/') && !path.endsWith('/Glow.atlas');
  const { frames, ...sheet } = await makeSheet(drawings, isSoft ? detail.soft : detail.usual, !path.endsWith('.fnt'));
  const picture = path.replace(/\.\w+$/, '.png');
  const meta = { image: picture.slice(picture.lastIndexOf('/') + 1), scale: sheet.scale };
  files.set(path, JSON.stringify({ frames, meta }));
  files.set(picture, sheet);
}

async function addSkeleton(files: Files, path: string, { file, pieces }: NonNullable<ReturnType<typeof skeleton>>) {
  const finest = Math.max(...Object.values(pieces).map(piece => piece.scale ?? detail.usual));
  const { frames, ...sheet } = await makeSheet(pieces, finest);
  files.set(path, JSON.stringify({ ...file, frames }));
  files.set(path.replace(/\.sk$/, '.png'), sheet);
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
    if (path.startsWith('res/'))
      work.push(async () => void files.set(path, await makeImage(drawing, scaleOf(drawing))));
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
