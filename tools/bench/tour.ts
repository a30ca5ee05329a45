/** The part of the measurement that runs in the browser: one game that goes from preview to preview. */
import { GCSystem } from 'pixi.js';
import { bus, Debug } from '../../src/Common';
import { eventKeys } from '../../src/Common/Event/eventKeys';
import { leavePreview, previewNames, showPreview } from '../../src/dev/preview/run';
import { filesCome, leavePicturesPacked } from '../../src/dev/preview/world';
import { adapters, clock, files, memoryAdapters, pointer, Sprite, stage } from '../../src/engine';
import { catchErrors, countTimers, type PackedImage } from '../../src/engine/testing';
import { timed } from './marks';
import { countPixels, fillNoPixels } from './pixels';

/** A screen is built in one frame, and filled with the server's replies in the next ones. */
const openingFrames = 4;
const timedFrames = 11;
const keptPictures = 120;
/** Seconds: longer than any cache keeps its things. */
const expiry = 400;

/** The preview whose steps are being timed. */
let watched = '';
let openings = 0;
let framesLeft = 0;
/** Megabytes of pictures for the graphics card, by opening. */
let uploads: number[] = [];

const megabytesOf = ({ width, height }: PackedImage) => (width * height * 4) / 2 ** 20;

/** Each picture is fetched and decoded once. The game gets copies, which share their pixels and are counted as usual. */
function keepPictures() {
  const packed = new Map<string, Promise<PackedImage | null>>();
  const decoded = new Map<string, ImageBitmap>();
  const decode = createImageBitmap.bind(window);

  const asImage = (file: unknown) => file as PackedImage | null;

  async function copyOf(address: string) {
    const picture = decoded.get(address) ?? (await decode(await (await window.fetch(address)).blob()));
    decoded.delete(address);
    decoded.set(address, picture);
    for (const oldest of [...decoded.keys()].slice(0, -keptPictures)) decoded.delete(oldest);
    return createImageBitmap(picture);
  }

  const { fetch } = adapters;
  const get = (address: string) => new Promise(take => fetch(address, 'image', take, () => {})).then(asImage);
  async function bring(address: string, done: (file: unknown) => void) {
    const file = packed.get(address) ?? get(address);
    packed.set(address, file);
    const image = await file;
    done(image?.decode ? { ...image, decode: () => copyOf(address) } : image);
  }

  adapters.fetch = (address, kind, done, progress) => {
    // The opening of a screen is measured as if its files were there: requests go out after the timed frame.
    queueMicrotask(() => (kind === 'image' ? bring(address, done) : fetch(address, kind, done, progress)));
    return () => {};
  };
}

/** Without a graphics card the processor would have to take the pictures in. They are counted. */
function countUploads() {
  const gl = WebGL2RenderingContext.prototype;
  const { texImage2D } = gl;
  gl.texImage2D = function (this: WebGL2RenderingContext, ...values: unknown[]) {
    const image = values.at(-1);
    if (!(image instanceof ImageBitmap)) Reflect.apply(texImage2D, this, values);
    else uploads[openings] = (uploads[openings] ?? 0) + megabytesOf(image);
  };
  document.head.appendChild(document.createElement('style')).textContent = 'canvas{display:none!important}';
}

/** The megabytes of each picture that the game keeps decoded. */
function listPictures(): Record<string, number> {
  const kept = files.$pixels().filter(([, pixels]) => pixels.isDecoded);
  return Object.fromEntries(kept.map(([url, { image }]) => [url, megabytesOf(image)]));
}

/** The frames in which a screen opens are drawn, and timed together. */
function timeOpenings() {
  const step = clock.step.bind(clock);
  clock.step = (ms, isDrawn) => {
    if (!watched) return step(ms, isDrawn);
    performance.mark('begin');
    step(ms, isDrawn);
    if (!framesLeft) return;
    framesLeft--;
    stage.snapshot();
    performance.mark(`end ${watched} ${openings}`);
  };
}

function onOpened() {
  if (!watched) return;
  if (!framesLeft) openings++;
  framesLeft = openingFrames;
}

/** Shows a preview and leaves it standing. Its times go by "NAME frame", and "NAME 1" for the first opening. */
async function measure(name: string) {
  await showPreview(name, () => {
    stage.snapshot();
    bus().on(eventKeys.OnLoadView, null, onOpened);
    [watched, openings, framesLeft, uploads] = [name, 0, 0, []];
  }).finally(() => (watched = ''));
  await filesCome();
  timed(`${name} ${openings}`, () => stage.snapshot());
  for (let i = 0; i < timedFrames; i++) {
    timed(`${name} frame`, () => clock.step());
    await filesCome();
  }
  performance.clearMarks();
  return { upload: Math.max(0, ...uploads.flat()), pictures: listPictures() };
}

async function visit(name: string) {
  await showPreview(name);
  stage.snapshot();
}

async function leave() {
  await leavePreview();
  // A lifted finger holds on to no screen.
  pointer.leave();
  for (let i = 0; i < 8; i++) clock.step((expiry * 1000) / 8);
}

/** What frees PixiJS of things that have been out of sight for a minute by the browser's clock. */
let collector: GCSystem;

function findCollector() {
  const { init } = GCSystem.prototype;
  GCSystem.prototype.init = function (this: GCSystem, options) {
    collector = this;
    init.call(this, options);
  };
}

/** Frees PixiJS at once of all that the last frame didn't show. */
function sweep() {
  stage.snapshot();
  const { maxUnusedTime, now } = collector;
  collector.maxUnusedTime = performance.now() - now + 1;
  collector.run();
  collector.maxUnusedTime = maxUnusedTime;
}

/** Megabytes of decoded pictures whose files have been freed. How many of the others are decoded, the budget decides. */
const strayPictures = () => Object.values(listPictures()).reduce((rest, kept) => rest - kept, window.held().decoded);

function countListeners() {
  const lists = [bus(), stage].flatMap(events => [...(events.$listeners?.values() ?? [])]);
  return lists.flat().length;
}

adapters.player = memoryAdapters().player;
// Players have no log.
Object.defineProperty(Debug, 'IsShowLog', { get: () => false, set() {} });
// The console would keep whatever it is shown.
Object.assign(console, { log() {}, debug() {}, warn() {}, error() {} });
keepPictures();
leavePicturesPacked();
fillNoPixels();
findCollector();
countUploads();
countPixels();
timeOpenings();
catchErrors();

const tour = { previewNames, measure, visit, leave, sweep, countTimers, countListeners, strayPictures };
Object.assign(window, { tour, classes: { Sprite } });

declare global {
  interface Window {
    tour: typeof tour;
  }
}
