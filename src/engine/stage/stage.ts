import type { Container } from 'pixi.js';
import { report } from '../base/events';
import { Point } from '../base/geometry';
import { openScreen, painting, pixi, type Screen } from '../drawing/screen';
import { updateViews } from '../drawing/updateViews';
import { adapters } from '../host/adapters';
import { KeyEvent } from '../nodes/inputEvents';
import { Sprite } from '../nodes/Sprite';
import { clock, runFrame, runRefresh, setDrawing } from '../time/clock';
import { pointer } from './pointer';

/**
 * The root of all that shows, in the middle of the screen and as large as fits. What lies outside is cut off: the page
 * shows there, in the colour of the background.
 */
class Stage extends Sprite {
  declare readonly $events: Sprite['$events'] & {
    keydown: [e: KeyEvent];
    keyup: [e: KeyEvent];
    LogView_Event: [line: string];
  };

  /** Time passes by `clock.step` only, and nothing is drawn unasked. */
  paused = false;
  #background = '#000000';
  #stats: Stats | null = null;

  constructor() {
    super();
    this.name = 'stage';
    setDesign(this, 720, 1280);
  }

  override get $isStage() {
    return true;
  }

  get background(): string {
    return this.#background;
  }
  set background(color: string) {
    this.#background = color;
    paintBackground();
  }

  /** A small panel with frames a second and the time that they take. */
  stats(on: boolean) {
    this.#stats?.element.remove();
    this.#stats = on && typeof document !== 'undefined' ? new Stats() : null;
  }

  /** Draws at once. The canvas keeps the picture until the next frame; without a screen there is none. */
  snapshot(): HTMLCanvasElement | null {
    painting.stale = true;
    draw();
    return screen?.canvas ?? null;
  }

  $count(ms: number) {
    this.#stats?.count(ms);
  }
}

class Stats {
  element = document.body.appendChild(document.createElement('pre'));
  #frames = 0;
  #ms = 0;
  #since = performance.now();

  constructor() {
    this.element.style.cssText =
      'position:fixed;left:4px;top:4px;margin:0;padding:4px 6px;background:#000a;color:#fff;font:12px monospace;pointer-events:none';
  }

  count(ms: number) {
    this.#frames++;
    this.#ms += ms;
    const passed = performance.now() - this.#since;
    if (passed < 1000) return;
    const rate = ((this.#frames * 1000) / passed).toFixed(0);
    this.element.textContent = `${rate} fps  ${(this.#ms / this.#frames).toFixed(1)} ms`;
    this.#frames = this.#ms = 0;
    this.#since = performance.now();
  }
}

/** The size that screens are drawn for. */
const design = { width: 720, height: 1280 };
/** Where the stage lies on the page: CSS pixels a design unit, and the free room beside it in design units. */
const place = { scale: 1, left: 0, top: 0 };
let screen: Screen | null = null;
let world: Container | null = null;
let holder: HTMLElement | null = null;

export const stage = new Stage();

function setDesign(root: Sprite, width: number, height: number) {
  root.width = width;
  root.height = height;
}

/**
 * Puts the game on the page, into `parent` or the body, and lets its time run. Without a document there is no screen,
 * and time runs by `clock.step`.
 */
export function start(options: { width?: number; height?: number; parent?: HTMLElement } = {}) {
  design.width = options.width ?? 720;
  design.height = options.height ?? 1280;
  setDesign(stage, design.width, design.height);
  if (typeof document === 'undefined' || holder) return;
  holder = options.parent ?? document.body;
  new ResizeObserver(fitScreen).observe(holder);
  fitScreen();
  setDrawing(draw);
  runFrames();
  openScreen().then(show, report);
}

function show(opened: Screen) {
  screen = opened;
  screen.canvas.style.cssText = 'display:block;width:100%;height:100%;touch-action:none';
  paintBackground();
  holder!.prepend(screen.canvas);
  world = new pixi.Container();
  world.addChild(stage.$needView());
  fitScreen();
  listen(screen.canvas);
  // Phones take the graphics memory of a game in the background. PixiJS fills it again with the next drawing.
  screen.canvas.addEventListener('webglcontextrestored', () => {
    painting.stale = true;
  });
}

function paintBackground() {
  screen?.background(stage.background);
  if (holder) holder.style.background = stage.background;
  painting.stale = true;
}

/** 30 frames a second: a screen of 60 refreshes draws at every second one, unless something scrolls. */
function runFrames() {
  let time: number | null = clock.now;
  let last = 0;
  const next = (at: number) => {
    requestAnimationFrame(next);
    if (stage.paused) {
      time = null;
      return;
    }
    if (at - last < 28) return runRefresh();
    last = at;
    const now = adapters.time();
    const began = performance.now();
    runFrame(now - (time ?? now));
    time = now;
    stage.$count(performance.now() - began);
  };
  requestAnimationFrame(next);
}

/** Draws only when something that shows has changed. */
function draw() {
  if (!screen || !world) return;
  if (!updateViews() && !painting.stale) return;
  painting.stale = false;
  screen.render(world);
}

function fitScreen() {
  const width = holder?.clientWidth || design.width;
  const height = holder?.clientHeight || design.height;
  const scale = Math.min(width / design.width, height / design.height);
  const room = { width: width / scale, height: height / scale };
  place.scale = scale;
  place.left = (room.width - design.width) / 2;
  place.top = (room.height - design.height) / 2;
  if (!screen || !world) return;
  // PixiJS counts in design units throughout, so that texts and filters get the screen's own resolution.
  screen.resize(room.width, room.height, scale * Math.min(2, devicePixelRatio || 1));
  world.position.set(place.left, place.top);
  screen.canvas.style.clipPath = `inset(${place.top * scale}px ${place.left * scale}px)`;
  painting.stale = true;
}

/** From the page, in CSS pixels, to the stage. */
function fromPage(clientX: number, clientY: number): Point {
  const { left, top } = holder!.getBoundingClientRect();
  return stage.$fromParent(
    new Point((clientX - left) / place.scale - place.left, (clientY - top) / place.scale - place.top),
  );
}

/** Where a point of the stage lies inside the element that holds the game, and the CSS pixels a design unit there. */
export function toPage(x: number, y: number): { x: number; y: number; scale: number; parent: HTMLElement } {
  const point = stage.$toParent(new Point(x, y));
  const { scale, left, top } = place;
  return { x: (point.x + left) * scale, y: (point.y + top) * scale, scale, parent: holder! };
}

function listen(canvas: HTMLCanvasElement) {
  const pass = (to: (x: number, y: number, time: number) => void) => (e: PointerEvent) => {
    // Only the first finger counts.
    if (!e.isPrimary) return;
    const { x, y } = fromPage(e.clientX, e.clientY);
    to(x, y, e.timeStamp);
  };
  const up = pass((x, y, time) => pointer.up(x, y, time));
  canvas.addEventListener(
    'pointerdown',
    pass((x, y) => pointer.down(x, y)),
  );
  addEventListener(
    'pointermove',
    pass((x, y) => pointer.move(x, y)),
  );
  addEventListener('pointerup', e => {
    up(e);
    if (e.isPrimary && e.pointerType !== 'mouse') pointer.leave();
  });
  addEventListener('pointercancel', e => e.isPrimary && pointer.leave());
  canvas.addEventListener('contextmenu', e => e.preventDefault());
  // Phones send one after each tap, and it would take the focus from a field that the tap has opened.
  canvas.addEventListener('mousedown', e => e.preventDefault());
  canvas.addEventListener('wheel', e => pointer.wheel(e.deltaY), { passive: true });
  for (const type of ['keydown', 'keyup'] as const)
    addEventListener(type, e => stage.event(type, new KeyEvent(type, e.keyCode, e.altKey)));
}
