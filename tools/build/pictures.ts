/** Makes the files of all pictures: images, atlases, skeletons, bitmap fonts and particles. */
import { existsSync, readFileSync } from 'node:fs';
import { basename, dirname } from 'node:path';
import { draw, makerOf, singlePaths } from '../../art';
import type { Kinds } from '../../art/declare';
import type { Drawing } from '../../art/drawing';
import { checkPictures, ownerOf } from '../check/pictures';
import { cachedFiles, forAll, forSite, hash, type Picture, write } from '../files';
import { makeImage, makeSheet, recipe } from '../raster';
import { stateWithImports } from './closure';

/** Pictures, and the texts that tell of their parts. */
type PictureFiles = Map<string, string | Picture>;

/** Pixels a unit. Phones show about 1.2 of them, and large windows forgive a soft backdrop. */
const detail = { usual: 1.5, backdrop: 1.25, soft: 1 };

const beside = (path: string) => path.replace(/\.\w+$/, '.png');
const isMember = (path: string) => !path.startsWith('res/') && path.endsWith('.png');
const isMade = (path: string) => path.endsWith('.atlas') || !!makerOf(path);
const atlasOf = (member: string) => `res/atlas/${dirname(member)}.atlas`;

function drawingOf(path: string): Drawing {
  const drawing = draw(path);
  if (!drawing) throw new Error('nothing draws it');
  return drawing;
}

async function image(path: string): Promise<PictureFiles> {
  const drawing = drawingOf(path);
  const isBackdrop = drawing.width >= 720 && drawing.height >= 1280;
  const scale = Math.min(drawing.scale ?? detail.usual, isBackdrop ? detail.backdrop : Number.POSITIVE_INFINITY);
  return new Map([[path, await makeImage(drawing, scale)]]);
}

/** An atlas or a bitmap font, with its picture beside it. */
async function atlas(path: string, drawings: Record<string, Drawing>): Promise<PictureFiles> {
  // The frames of effects are soft, and many; the lights around cells and buttons, and films that say so, show enlarged.
  const isSoft = path.includes('/Animation/') && !path.endsWith('/Glow.atlas');
  const scale = isSoft
    ? Math.max(...Object.values(drawings).map(frame => frame.scale ?? 0), detail.soft)
    : detail.usual;
  const { frames, ...sheet } = await makeSheet(drawings, scale, !path.endsWith('.fnt'));
  const meta = { image: basename(beside(path)), scale: sheet.scale };
  return (new Map() as PictureFiles).set(path, JSON.stringify({ frames, meta })).set(beside(path), sheet);
}

async function skeleton(path: string, { file, pieces }: Kinds['sk']): Promise<PictureFiles> {
  const finest = Math.max(...Object.values(pieces).map(piece => piece.scale ?? detail.usual));
  const { frames, ...sheet } = await makeSheet(pieces, finest);
  return (new Map() as PictureFiles).set(path, JSON.stringify({ ...file, frames })).set(beside(path), sheet);
}

async function filesOf(path: string, members: string[]): Promise<PictureFiles> {
  if (path.endsWith('.atlas')) {
    return atlas(path, Object.fromEntries(members.map(member => [basename(member), drawingOf(member)])));
  }
  if (/\.(png|jpg)$/.test(path)) return image(path);
  const font = path.endsWith('.fnt') && draw<'fnt'>(path);
  if (font) return atlas(path, font);
  const figure = path.endsWith('.sk') && draw<'sk'>(path);
  if (figure) return skeleton(path, figure);
  const particles = path.endsWith('.part') && draw<'part'>(path);
  return new Map(particles ? [[path, JSON.stringify(particles)]] : []);
}

/** What was made of each path the last time: to draw everything again takes longer than all the rest of a build. */
const memory = `.build/pictures${forSite ? 'ForSite' : ''}.json`;
type Memory = Record<string, { key: string; files: [string, string | Picture][] }>;
const old: Memory = existsSync(memory) ? JSON.parse(readFileSync(memory, 'utf8')) : {};
const current: Memory = {};
const ownText = readFileSync('tools/build/pictures.ts', 'utf8');

const cache = cachedFiles();
const isThere = ([, contents]: [string, string | Picture]) => typeof contents === 'string' || cache.has(contents.file);

const states = new Map<string, string>();
/** Changes with a feature's drawings, and with all that these import. */
function stateOf(feature = ''): string {
  const state = states.get(feature) ?? stateWithImports(`art/pictures/${feature}.ts`);
  states.set(feature, state);
  return state;
}

/** The files of a path: the old ones, unless a feature that draws it or something that this imports has changed. */
async function bring(path: string, members: string[]) {
  const drawn = path.endsWith('.atlas') ? members.filter(member => atlasOf(member) === path) : [path];
  const features = [...new Set(drawn.map(one => makerOf(one)?.feature))];
  const key = hash([recipe, ownText, ...drawn, ...features.map(stateOf)].join());
  const isSame = old[path]?.key === key && old[path].files.every(isThere);
  current[path] = isSame ? old[path] : { key, files: [...(await filesOf(path, drawn))] };
  return current[path].files;
}

/** Makes what the features draw and what is named. A picture that nothing draws is reported, and left out. */
export async function makePictures(named: string[]): Promise<PictureFiles> {
  for (const problem of checkPictures(named)) {
    console.error(problem);
    process.exitCode = 1;
  }
  const paths = [...new Set([...singlePaths, ...named.map(ownerOf).filter(isMade)])].sort();
  const members = paths.filter(isMember);
  // Atlases take longest, so they start first.
  const wanted = new Set([...members.map(atlasOf), ...paths.filter(path => !isMember(path))]);
  const made = await forAll(wanted, path =>
    bring(path, members).catch(cause => Promise.reject(new Error(`${path}: ${cause.message}`, { cause }))),
  );
  write(memory, JSON.stringify(current));
  return new Map(made.flat());
}
