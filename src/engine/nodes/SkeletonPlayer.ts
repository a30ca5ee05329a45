import type { Matrix, Sprite as Piece } from 'pixi.js';
import { call, type Fn } from '../base/events';
import { Rect } from '../base/geometry';
import { pixi } from '../drawing/screen';
import type { Member, Texture } from '../drawing/Texture';
import { files } from '../files/files';
import { wantAgain } from '../files/neededFiles';
import { clock, motions } from '../time/clock';
import { type Ease, easing } from '../time/easing';
import { pauseUnseen } from '../time/pauseUnseen';
import { Sprite } from './Sprite';

/** Milliseconds, value, and how it moves on to the next key. */
export type Key = [ms: number, value: number, ease?: Ease];

/** A piece in a slot; x and y are its centre. */
interface SkinPlace {
  frame: string;
  x?: number;
  y?: number;
  rotation?: number;
  scale?: number;
}

/** A skeleton file ("X.sk"). Its pieces lie in "X.png" beside it. */
export interface SkFile {
  /** x, y, width, height about the origin, which lies between a figure's feet. */
  box: [number, number, number, number];
  /** Where the pieces lie in the picture, in its pixels. */
  frames: Record<string, Member>;
  /** Parents first. */
  bones: {
    name: string;
    parent?: string;
    x?: number;
    y?: number;
    rotation?: number;
    scaleX?: number;
    scaleY?: number;
  }[];
  /** In drawing order. The skin '' shows none. */
  slots: {
    name: string;
    bone: string;
    lighter?: boolean;
    skin?: string;
    skins: Record<string, SkinPlace>;
  }[];
  /** Keys of bones are added to the rest pose; scales multiply. */
  clips: {
    name: string;
    ms: number;
    bones?: Record<string, { x?: Key[]; y?: Key[]; rotation?: Key[]; scaleX?: Key[]; scaleY?: Key[] }>;
    slots?: Record<string, { alpha?: Key[]; skin?: [ms: number, skin: string][] }>;
  }[];
}

const fields = ['x', 'y', 'rotation', 'scaleX', 'scaleY'] as const;
const rest = [0, 0, 0, 1, 1];
const radians = Math.PI / 180;
const framesASecond = 30;

/** Moves one number of the pose. */
interface Track {
  /** Its place in the pose. */
  at: number;
  scales: boolean;
  keys: Key[];
  eases: ((part: number) => number)[];
}

interface Clip {
  name: string;
  ms: number;
  tracks: Track[];
  /** By slot. */
  alphas: (Track | undefined)[];
  skins: ([ms: number, skin: string][] | undefined)[];
}

interface Skin {
  texture: Texture;
  x: number;
  y: number;
  cos: number;
  sin: number;
}

/** A file made ready for playing; all players of the file share it. */
interface Skeleton {
  box: Rect;
  parents: number[];
  pose: Float32Array;
  slots: { name: string; bone: number; lighter: boolean; skin: string; skins: Map<string, Skin> }[];
  clips: Clip[];
}

const skeletons = new WeakMap<SkFile, Skeleton>();
/** The pose and the bones' matrices of the player that is being drawn; the last matrix is for its pieces. */
let pose = new Float32Array(0);
let matrices = new Float32Array(0);
let spot: Matrix;

function prepare(file: SkFile, picture: Texture): Skeleton {
  const known = skeletons.get(file);
  if (known) return known;
  const bones = new Map(file.bones.map((bone, i) => [bone.name, i]));
  const skeleton: Skeleton = {
    box: new Rect(...file.box),
    parents: file.bones.map(({ parent = '' }) => bones.get(parent) ?? -1),
    pose: Float32Array.from(file.bones.flatMap(bone => fields.map((field, i) => bone[field] ?? rest[i]))),
    slots: file.slots.map(({ name, bone, lighter = false, skins, skin = Object.keys(skins)[0] ?? '' }) => ({
      name,
      bone: bones.get(bone) ?? -1,
      lighter,
      skin,
      skins: new Map(
        Object.entries(skins).map(([key, one]) => [key, skinOf(one, picture.part(file.frames[one.frame]))]),
      ),
    })),
    clips: file.clips.map(clip => clipOf(clip, file.slots, bones)),
  };
  skeletons.set(file, skeleton);
  return skeleton;
}

function skinOf({ x = 0, y = 0, rotation = 0, scale = 1 }: SkinPlace, texture: Texture): Skin {
  return { texture, x, y, cos: Math.cos(rotation * radians) * scale, sin: Math.sin(rotation * radians) * scale };
}

function clipOf(
  { name, ms, bones: moves = {}, slots: changes = {} }: SkFile['clips'][number],
  slots: SkFile['slots'],
  bones: Map<string, number>,
): Clip {
  const tracks = Object.entries(moves).flatMap(([bone, keys]) => {
    const place = bones.get(bone);
    if (place === undefined) return [];
    return fields.flatMap((field, i) => trackOf(keys[field], place * fields.length + i, i > 2) ?? []);
  });
  const alphas = slots.map(slot => trackOf(changes[slot.name]?.alpha));
  return { name, ms, tracks, alphas, skins: slots.map(slot => changes[slot.name]?.skin) };
}

function trackOf(keys: Key[] | undefined, at = 0, scales = false): Track | undefined {
  return keys?.length ? { at, scales, keys, eases: keys.map(([, , ease]) => easing(ease)) } : undefined;
}

function valueAt({ keys, eases }: Track, ms: number) {
  let i = keys.length - 1;
  while (i > 0 && keys[i][0] > ms) i--;
  const [from, value] = keys[i];
  const next = keys[i + 1];
  if (!next || ms <= from) return value;
  return value + (next[1] - value) * eases[i]((ms - from) / (next[0] - from));
}

/** Poses the bones and works out where they lie. */
function bend({ parents, pose: still }: Skeleton, clip: Clip | undefined, ms: number) {
  if (pose.length < still.length) {
    pose = new Float32Array(still.length);
    matrices = new Float32Array(parents.length * 6 + 6);
  }
  pose.set(still);
  if (clip) {
    for (const track of clip.tracks) {
      if (track.scales) pose[track.at] *= valueAt(track, ms);
      else pose[track.at] += valueAt(track, ms);
    }
  }
  for (let i = 0; i < parents.length; i++) {
    const p = i * 5;
    const m = i * 6;
    const cos = Math.cos(pose[p + 2] * radians);
    const sin = Math.sin(pose[p + 2] * radians);
    const a = cos * pose[p + 3];
    const b = sin * pose[p + 3];
    const c = -sin * pose[p + 4];
    const d = cos * pose[p + 4];
    place(m, parents[i] * 6, a, b, c, d, pose[p], pose[p + 1]);
  }
}

/** Writes a matrix, seen from its parent, at `m`. Without a parent `up` is below 0. */
function place(m: number, up: number, a: number, b: number, c: number, d: number, x: number, y: number) {
  const M = matrices;
  if (up < 0) {
    M[m] = a;
    M[m + 1] = b;
    M[m + 2] = c;
    M[m + 3] = d;
    M[m + 4] = x;
    M[m + 5] = y;
    return;
  }
  M[m] = M[up] * a + M[up + 2] * b;
  M[m + 1] = M[up + 1] * a + M[up + 3] * b;
  M[m + 2] = M[up] * c + M[up + 2] * d;
  M[m + 3] = M[up + 1] * c + M[up + 3] * d;
  M[m + 4] = M[up] * x + M[up + 2] * y + M[up + 4];
  M[m + 5] = M[up + 1] * x + M[up + 3] * y + M[up + 5];
}

/** How many players show a file. One that nobody shows for a while is freed. */
interface Use {
  url: string;
  players: number;
}
const uses = new Map<string, Use>();
const keepFor = 60_000;

function hold(url: string, change: 1 | -1) {
  if (!url) return;
  const use = uses.get(url) ?? { url, players: 0 };
  uses.set(url, use);
  use.players += change;
  if (use.players) return clock.stop(use, freeUnused);
  clock.after(keepFor, use, freeUnused);
  files.rest(pictureOf(url));
}

function freeUnused(this: Use) {
  uses.delete(this.url);
  files.free(this.url);
  files.free(pictureOf(this.url));
}

const pictureOf = (url: string) => url.replace(/\.\w+$/, '.png');

/**
 * Plays skeleton files. Events: 'complete' after every pass, 'stopped' at the end of a single play. Children draw above
 * it.
 */
export class SkeletonPlayer extends Sprite {
  declare readonly $events: Sprite['$events'] & { complete: []; stopped: [] };

  /** How fast it plays; 1 is normal. */
  rate = 1;
  #url = '';
  #held = '';
  #load = 0;
  #failed = -1;
  #skeleton: Skeleton | null = null;
  #clip = -1;
  #ms = 0;
  #loop = true;
  #playing = false;
  #pictures: Map<string, Texture> | null = null;
  #skins: Map<string, string> | null = null;

  /** Setting it loads the file. */
  get url(): string {
    return this.#url;
  }
  set url(url: string) {
    if (url !== this.#url) this.load(url);
  }

  /**
   * The first clip starts looping as soon as the file is there. On a later frame `done` runs, after a failure too. A load
   * that a newer one or `destroy` overtakes is dropped with its `done`.
   */
  load(url: string, done?: Fn) {
    this.#url = url ?? '';
    const turn = ++this.#load;
    const isThere = this.#find();
    if (!url) return this.#use(null);
    files.load([url, pictureOf(url)], {
      done: () => {
        if (turn !== this.#load || this.destroyed) return;
        if (!isThere && !this.#find()) {
          this.#use(null);
          this.#failed = turn;
          wantAgain(this);
        }
        call(done);
      },
    });
  }

  $fetchAgain() {
    if (this.#load === this.#failed && !this.destroyed) this.load(this.#url);
  }

  /** Takes the file if it has been loaded. */
  #find(): boolean {
    const file: SkFile | null = files.get(this.#url);
    const picture = files.texture(pictureOf(this.#url));
    if (file && picture) this.#use(prepare(file, picture));
    return !!file && !!picture;
  }

  get ready(): boolean {
    return this.#skeleton !== null;
  }

  get clips(): string[] {
    return this.#skeleton?.clips.map(clip => clip.name) ?? [];
  }

  get clipIndex(): number {
    return this.#clip;
  }

  /**
   * By name or number; false when there is no such clip, or no file yet. A clip that loops already goes on unless `force`
   * starts it afresh. A single play ends on its last picture.
   */
  play(clip: string | number, loop = true, force = !loop): boolean {
    const clips = this.#skeleton?.clips ?? [];
    const index = typeof clip === 'number' ? clip : clips.findIndex(({ name }) => name === clip);
    if (!clips[index] || this.destroyed) return false;
    if (index === this.#clip && this.#playing && this.#loop && loop && !force) return true;
    this.#clip = index;
    this.#ms = 0;
    this.#loop = loop;
    this.resume();
    return true;
  }

  /** Stays as it stands. */
  stop() {
    this.#playing = false;
    motions.remove(this);
  }

  resume() {
    if (this.#clip < 0 || this.destroyed) return;
    this.#playing = true;
    motions.add(this);
    this.$redraw();
  }

  /** Where in the clip it is, at 30 frames a second. */
  get frame(): number {
    return Math.floor((this.#ms * framesASecond) / 1000 + 0.001);
  }
  set frame(frame: number) {
    this.#ms = (frame * 1000) / framesASecond;
    this.$redraw();
  }

  /** Puts another picture into the place and size of a slot's piece, here only. Null gives its own back. */
  setSlotPicture(slot: string, texture: Texture | null) {
    this.#pictures ??= new Map();
    if (texture) this.#pictures.set(slot, texture);
    else this.#pictures.delete(slot);
    this.$redraw();
  }

  /** Dresses a slot in another of its skins, here only, whatever the clips do. */
  setSlotSkin(slot: string, skin: string) {
    this.#skins ??= new Map();
    this.#skins.set(slot, skin);
    this.$redraw();
  }

  override destroy(withChildren = true) {
    if (this.destroyed) return;
    this.#use(null);
    super.destroy(withChildren);
  }

  override get $contentWidth() {
    return this.#skeleton?.box.width ?? 0;
  }
  override get $contentHeight() {
    return this.#skeleton?.box.height ?? 0;
  }

  #use(skeleton: Skeleton | null) {
    const url = skeleton ? this.#url : '';
    hold(url, 1);
    hold(this.#held, -1);
    this.#held = url;
    if (this.hitArea === (this.#skeleton?.box ?? null)) this.hitArea = skeleton?.box ?? null;
    this.#skeleton = skeleton;
    this.#clip = -1;
    this.stop();
    // Its pieces belong to the old file.
    this.$remake();
    this.$resized();
    this.play(0);
  }

  $tick() {
    const clip = this.#skeleton?.clips[this.#clip];
    if (!clip || !this.#playing || this.destroyed) return this.stop();
    if (this.#loop && !this.hasListener('complete') && pauseUnseen(this, this)) return;
    this.#ms += clock.delta * this.rate;
    const over = this.#ms >= clip.ms;
    if (over) {
      if (this.#loop) this.#ms = clip.ms > 0 ? this.#ms % clip.ms : 0;
      else {
        this.#ms = clip.ms;
        this.stop();
      }
    }
    if (this.$view && this.$visible && this.$shows) this.$redraw();
    if (!over) return;
    const single = !this.#loop;
    this.event('complete');
    if (single) this.event('stopped');
  }

  override $draw() {
    const skeleton = this.#skeleton;
    if (!skeleton) return;
    this.$under ??= skeleton.slots.map(({ lighter }) => {
      const piece = new pixi.Sprite({ anchor: 0.5 });
      if (lighter) piece.blendMode = 'add';
      return piece;
    });
    const clip = skeleton.clips[this.#clip];
    bend(skeleton, clip, this.#ms);
    for (let i = 0; i < skeleton.slots.length; i++) this.#drawSlot(skeleton.slots[i], this.$under[i] as Piece, i, clip);
  }

  #drawSlot({ name, bone, skin, skins }: Skeleton['slots'][number], piece: Piece, i: number, clip?: Clip) {
    const worn = this.#skins?.get(name) ?? skinAt(clip?.skins[i], this.#ms) ?? skin;
    const own = skins.get(worn);
    const alpha = clip?.alphas[i] ? valueAt(clip.alphas[i], this.#ms) : 1;
    piece.visible = own !== undefined && alpha > 0;
    if (!own || alpha <= 0) return;
    piece.alpha = alpha;
    const texture = this.#pictures?.get(name) ?? own.texture;
    if (piece.texture !== texture.pixi) piece.texture = texture.pixi;
    const { cos, sin, x, y } = own;
    const { width, height } = own.texture.pixi.orig;
    const wide = width / texture.pixi.orig.width;
    const high = height / texture.pixi.orig.height;
    const last = matrices.length - 6;
    place(last, bone * 6, cos * wide, sin * wide, -sin * high, cos * high, x, y);
    const M = matrices;
    spot ??= new pixi.Matrix();
    spot.set(M[last], M[last + 1], M[last + 2], M[last + 3], M[last + 4], M[last + 5]);
    piece.setFromMatrix(spot);
  }
}

function skinAt(keys: [ms: number, skin: string][] | undefined, ms: number) {
  if (!keys?.length || keys[0][0] > ms) return undefined;
  let i = keys.length - 1;
  while (keys[i][0] > ms) i--;
  return keys[i][1];
}
