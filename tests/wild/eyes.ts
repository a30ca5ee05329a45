/** What shows, and what a finger can reach. Knows kinds of nodes, and no screen. */
import { textOf } from '../../src/dev/play';
import { Button, LayoutView, List, Panel, Point, pointer, type Sprite, stage, TextInput } from '../../src/engine';

export interface Spot {
  x: number;
  y: number;
}

export interface Target extends Spot {
  node: Sprite;
  /** Stays the same when its screen is opened again. */
  key: string;
  screen: string;
}

/** Screens that players never get. They may show raw data. */
export const forDevelopers = /PanelGM|ServerGM|LogView|ErrorView|Debug/;

/** The path of the layout that a node is built from. */
const layoutOf = (node: Sprite) => (node.constructor as { UiPath?: string }).UiPath ?? null;
const isView = (node: Sprite) => node instanceof LayoutView || !!layoutOf(node);
/** Without what the bundler adds to a name that is used twice. */
export const classOf = (node: object) => node.constructor.name.replace(/\$\d+$/, '');
export const scrolls = (node: Sprite): node is List | Panel => node instanceof List || node instanceof Panel;

const lineOf = (node: Sprite | null): Sprite[] => (node ? [node, ...lineOf(node.parent)] : []);

/** Every node that can be seen; with `alsoClear` the wholly transparent ones too, for they still take taps. */
export function visible(node: Sprite = stage, alsoClear = false, into: Sprite[] = []): Sprite[] {
  if (!node.visible || (!alsoClear && node.alpha <= 0)) return into;
  into.push(node);
  for (const child of node.children) visible(child, alsoClear, into);
  return into;
}

export const visibleTexts = () => visible().map(textOf).filter(Boolean);

/** The outermost screen that a node lies in. */
export function screenOf(node: Sprite): string {
  const screen = lineOf(node).findLast(isView);
  return screen ? classOf(screen) : node.parent?.name || 'stage';
}

const paths = new WeakMap<Sprite, string>();

/** "Screen.member", or the way down from the nearest node that has such a name. */
export function pathOf(node: Sprite): string {
  if (!node.parent || node.parent === stage) return node.name || classOf(node);
  const path = paths.get(node) ?? findPath(node);
  paths.set(node, path);
  return path;
}

function findPath(node: Sprite): string {
  if (node.parent.parent === stage) return classOf(node);
  for (const owner of lineOf(node.parent)) {
    const member = Object.entries(owner).find(([key, value]) => value === node && !key.startsWith('$'));
    if (member) return `${pathOf(owner)}.${member[0]}`;
  }
  return `${pathOf(node.parent)}/${node.name || node.parent.getChildIndex(node)}`;
}

/** Cells are reused, so what they show belongs to their name. */
function keyOf(node: Sprite): string {
  const path = pathOf(node);
  const inside = node instanceof TextInput || scrolls(node) || node.children.length > 8 ? [] : visible(node);
  const label = inside.length <= 30 && inside.map(textOf).find(text => /\p{L}/u.test(text));
  if (label) {
    const words = label.replace(/[\d.]+/g, '#').replace(/\s+/g, ' ');
    return `${path} "${words.slice(0, 10)}"`;
  }
  // Icons of a row differ by their pictures only.
  const skin = path.includes('/') && inside.map(one => (one as { skin?: string }).skin).find(Boolean);
  return skin ? `${path} [${skin.replace(/^.*\/|\.\w+$/g, '')}]` : path;
}

const tapEvents = ['click', 'press', 'release', 'link'] as const;

function listens(node: Sprite): boolean {
  if (node === stage) return false;
  const isControl = node instanceof Button || node instanceof TextInput || scrolls(node);
  return isControl || !!node.$watcher || tapEvents.some(type => node.hasListener(type as 'click'));
}

const isOnStage = ({ x, y }: Spot) => x >= 0 && y >= 0 && x < stage.width && y < stage.height;

/** The node whose listeners a tap on this one reaches first. */
const takerOf = (hit: Sprite) => ('disabled' in hit && hit.disabled ? undefined : lineOf(hit).find(listens));

/** Such as the mask of a dialog. */
const coversAll = (node: Sprite) => node.containsPoint(1, 1) && node.containsPoint(stage.width - 1, stage.height - 1);

/** The nodes that the hit test asks, in its order: the topmost first. */
function touchable(node: Sprite, into: Sprite[] = []): Sprite[] {
  if (!node.visible || !node.mouseEnabled) return into;
  const children = node.$stacked;
  for (let i = children.length - 1; i >= 0; i--) touchable(children[i], into);
  into.push(node);
  return into;
}

/** Parts of width and height: the middle and two corners, then what a large node needs besides. */
const fewParts = [
  [0.5, 0.5],
  [0.15, 0.15],
  [0.85, 0.85],
];
const manyParts = [...fewParts, [0.85, 0.15], [0.15, 0.85], [0.5, 0.04], [0.5, 0.96]];

function onStage(node: Sprite, x: number, y: number): Spot {
  const point = node.toStage(new Point(x, y));
  return { x: Math.round(point.x), y: Math.round(point.y) };
}

/** Where a finger may try to hit a node. One without a size is hit through its children. */
function spotsOf(node: Sprite): Spot[] {
  const { x = 0, y = 0 } = node.hitArea ?? {};
  const { width, height } = node.hitArea ?? node;
  if (width && height) {
    const parts = width * height > 40_000 ? manyParts : fewParts;
    return parts.map(([across, down]) => onStage(node, x + across * width, y + down * height));
  }
  const sized = visible(node, true).filter(one => one.width && one.height);
  return sized.slice(0, 4).map(one => onStage(one, one.width / 2, one.height / 2));
}

/** What listens and can really be hit, by the engine's own hit test. */
export function targets(): Target[] {
  const found = new Map<Sprite, Target>();
  const add = (node: Sprite, spot: Spot) => {
    if (!found.has(node)) found.set(node, { ...spot, node, key: keyOf(node), screen: screenOf(node) });
  };
  // Hit tests are the dearest part of a step, and beneath a cover none is needed.
  const corner = pointer.hit(1, 1);
  const cover = coversAll(corner) && !lineOf(corner).some(node => node.$clip && !coversAll(node)) ? corner : stage;
  const all = touchable(stage);
  for (const node of [...all.slice(0, all.indexOf(cover)), ...lineOf(cover)].filter(listens).reverse()) {
    for (const spot of spotsOf(node).filter(isOnStage)) {
      const taker = takerOf(pointer.hit(spot.x, spot.y));
      if (!taker) continue;
      add(taker, spot);
      // What fills a scrolling area drags it too.
      if (scrolls(node) && lineOf(taker).includes(node)) add(node, spot);
      if (found.has(node)) break;
    }
  }
  return [...found.values()];
}

/** The screens that take taps, as one word. */
export const placeOf = (all: Target[]) => [...new Set(all.map(one => one.screen))].sort().join('+');
