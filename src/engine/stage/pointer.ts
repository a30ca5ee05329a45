import { call, report } from '../base/events';
import { Point } from '../base/geometry';
import { finger, type PointerType, TapEvent } from '../nodes/inputEvents';
import type { Sprite } from '../nodes/Sprite';
import { clock } from '../time/clock';
import { LastTap } from './LastTap';
import { stage } from './stage';

const types: PointerType[] = ['press', 'release', 'click', 'move', 'over', 'out'];
/** How far a finger moves before it scrolls. */
const slack = 10;
/** In ms: what comes so soon after the finger came down was tapped for. */
const promptly = 250;
/** In ms: so long it takes to see a window that has come up anywhere. */
const noticing = 300;

/** Nodes from the target up to the stage. */
type Path = Sprite[];

let hovered: Path = [];
let pressed: Path | null = null;
const pressedAt = new Point();
let scroller: Sprite | null = null;
const lastTap = new LastTap((x, y) => pathFrom(pointer.hit(x, y)));

/**
 * Who takes a tap at a point of the parent. Hidden nodes, those without `mouseEnabled` and what lies outside a `clip`
 * are skipped with all their children; else the topmost child comes first, then the node itself, if it catches.
 */
function find(node: Sprite, x: number, y: number): Sprite | null {
  if (!node.$visible || !node.mouseEnabled || node.$masked) return null;
  const at = node.$isStage ? new Point(x, y) : node.$fromParent(new Point(x, y));
  if (node.$clip && !node.$clip.contains(at.x, at.y)) return null;
  if (isDisabled(node) && node.$covers(at.x, at.y)) return node;
  const children = node.$stacked;
  for (let i = children.length - 1; i >= 0; i--) {
    const found = find(children[i], at.x, at.y);
    if (found) return found;
  }
  return !node.mouseThrough && catches(node) && node.$covers(at.x, at.y) ? node : null;
}

function catches(node: Sprite) {
  return node.solid || (!!node.$listeners?.size && types.some(type => node.hasListener(type)));
}

function pathFrom(target: Sprite): Path {
  // What a disabled box swallows reaches nobody but the stage.
  if (isDisabled(target)) return [stage];
  const path: Path = [];
  for (let node: Sprite | null = target; node; node = node.$parent) path.push(node);
  return path;
}

function send(type: PointerType, node: Sprite, e: TapEvent) {
  if (node.$destroyed) return;
  e.currentTarget = node;
  node.event(type, e);
  try {
    node.$onPointer(e);
  } catch (error) {
    report(error);
  }
  call(node.$watcher, e);
}

/** Up along the path, which stays as it was at the start. */
function bubble(type: PointerType, target: Sprite, path: Path) {
  const e = new TapEvent(type, target, finger.x, finger.y);
  for (const node of path) {
    send(type, node, e);
    if (e.stopped) return;
  }
}

/** `over` and `out` go to each node that the pointer enters or leaves. */
function hover(path: Path) {
  const left = hovered.filter(node => !path.includes(node));
  const entered = path.filter(node => !hovered.includes(node)).reverse();
  hovered = path;
  for (const node of left) send('out', node, new TapEvent('out', node, finger.x, finger.y));
  for (const node of entered) send('over', node, new TapEvent('over', node, finger.x, finger.y));
}

function moveTo(x: number, y: number): Sprite {
  finger.x = x;
  finger.y = y;
  const target = pointer.hit(x, y);
  hover(pathFrom(target));
  return target;
}

function drag() {
  const held = finger.drag;
  if (!held) return;
  if (held.node.$destroyed) {
    finger.drag = null;
    return;
  }
  const at = new Point(finger.x, finger.y);
  held.node.$parent?.fromStage(at);
  const { area } = held;
  const x = at.x + held.x;
  const y = at.y + held.y;
  held.node.x = area ? Math.min(area.right, Math.max(area.x, x)) : x;
  held.node.y = area ? Math.min(area.bottom, Math.max(area.y, y)) : y;
}

function scroll() {
  if (!pressed || finger.drag) return;
  if (!scroller) {
    const x = finger.x - pressedAt.x;
    const y = finger.y - pressedAt.y;
    if (Math.max(Math.abs(x), Math.abs(y)) < slack) return;
    const movable = pressed.map(node => node.scrolls ?? node);
    scroller = movable.find(node => !node.$destroyed && node.$takesDrag(x, y)) ?? null;
    scroller?.$startScroll();
  } else if (!scroller.$destroyed) scroller.$scroll();
}

function endScroll() {
  if (scroller && !scroller.$destroyed) scroller.$endScroll();
  scroller = null;
}

/** The one pointer of the game: the mouse or the first finger. All points are the stage's. */
export const pointer = {
  /** When the finger was lifted whose tap has its effect right now, in ms; NaN at any other moment. */
  liftedAt: Number.NaN,
  /** When the finger last came down, by the clock. */
  downAt: Number.NaN,
  /**
   * The finger that comes down or is lifted right now hits what the player can't have noticed yet. It may open and close
   * things, but mustn't pay, give, end or accept any.
   */
  isBlind: false,

  get x() {
    return finger.x;
  },
  get y() {
    return finger.y;
  },

  /** Who would take a tap there; the stage, if nobody else. */
  hit(x: number, y: number): Sprite {
    return find(stage, x, y) ?? stage;
  },

  /** Sends a node press, release and click, as if it had been tapped on purpose. */
  tap(target: Sprite) {
    pointer.isBlind = false;
    const path = pathFrom(target);
    for (const type of ['press', 'release', 'click'] as const) bubble(type, target, path);
  },

  down(x: number, y: number) {
    pointer.isBlind = lastTap.isBlind(x, y);
    const target = moveTo(x, y);
    pointer.downAt = clock.now;
    pressed = pathFrom(target);
    pressedAt.x = x;
    pressedAt.y = y;
    scroller = pressed.find(node => node.$rolls) ?? null;
    scroller?.$startScroll();
    bubble('press', target, pressed);
    pointer.isBlind = false;
  },

  move(x: number, y: number) {
    const target = moveTo(x, y);
    drag();
    scroll();
    bubble('move', target, pathFrom(target));
  },

  /** `time` is that of the finger: a slow phone may be long in getting round to it. */
  up(x: number, y: number, time = clock.now) {
    const hasScrolled = scroller && Math.hypot(x - pressedAt.x, y - pressedAt.y) >= slack;
    if (hasScrolled) lastTap.forget();
    else if (pressed) {
      const kind = lastTap.next(pressed[0], x, y, time, pointer.downAt);
      if (kind === 'void') pressed = null;
      pointer.isBlind = kind !== 'meant';
    }
    const target = moveTo(x, y);
    const path = pathFrom(target);
    const clicked = !scroller && pressed?.[0] === path[0];
    pressed = null;
    endScroll();
    finger.drag = null;
    pointer.liftedAt = time;
    bubble('release', target, path);
    if (clicked) bubble('click', target, path);
    pointer.liftedAt = Number.NaN;
    pointer.isBlind = false;
  },

  /** A window comes up. Taps on it are blind for a moment, unless it was tapped for. */
  noteArrival(window: Sprite) {
    const isExpected = !Number.isNaN(pointer.liftedAt) || clock.now - pointer.downAt < promptly;
    if (!isExpected) window.unseenUntil = clock.now + noticing;
  },

  /** Whether the finger came down before anybody could see a window that `noteArrival` knows. */
  isAheadOf: ({ unseenUntil = 0 }: Sprite) => pointer.downAt < unseenUntil,

  /** Whether a tap there would be one by itself, on what the player has seen. */
  wouldCount: (x: number, y: number) => !lastTap.goesOn(x, y, clock.now) && !lastTap.isBlind(x, y),

  /** The last tap has done its work: the second half of a double tap would undo or repeat it, and clicks nothing. */
  endTap() {
    lastTap.isDone = true;
  },

  /** The last tap leads to another screen, where blind ones that follow it click nothing. */
  leadAway() {
    lastTap.leadsAway = true;
  },

  /** The finger has left the screen: nothing is touched any more, and no click follows. */
  leave() {
    pressed = null;
    endScroll();
    finger.drag = null;
    hover([]);
  },

  wheel(distance: number) {
    for (const node of hovered) if (!node.$destroyed && node.$onWheel(distance)) return;
  },

  /** For tests: nothing has been touched yet. */
  $reset() {
    pointer.leave();
    pointer.downAt = Number.NaN;
    lastTap.forget();
  },
};

function isDisabled(node: Sprite) {
  return 'disabled' in node && node.disabled === true;
}
