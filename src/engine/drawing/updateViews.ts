/** Tells PixiJS what has changed: each node's PixiJS object, its `$view`, is brought up to date before a drawing. */
import type { Container, Effect } from 'pixi.js';
import { report } from '../base/events';
import type { Sprite } from '../nodes/Sprite';
import { lookOf } from './filters';
import { pixi } from './screen';

// What of a node has changed since the last drawing; several are added up in `$changes`.
export const PLACE = 1;
/** Scale, rotation, skew, pivot. */
export const FORMED = 2;
/** Alpha, visibility, blend mode. */
export const LOOK = 4;
export const CONTENT = 8;
export const CHILDREN = 16;
/** Filters, mask, clip. */
export const EFFECTS = 32;

const radians = Math.PI / 180;

/** The nodes that changed since the last drawing. Only these cost anything then. */
let changed: Sprite[] = [];
/** Whether something that shows has changed since the last drawing. */
let shows = false;
/** The parent of the last node that changed: when siblings change together, the nodes above are checked once. */
let lastParent: Sprite | null = null;

/** For the first change of a node since the last drawing. */
export function updateLater(node: Sprite) {
  changed.push(node);
}

/** Runs whenever a node moves. Thousands may do so in a frame, so of siblings only the first is checked closely. */
export function moved(node: Sprite) {
  if (!shows || node.$parent !== lastParent) stir(node);
}

/** Notes whether a change can be seen, and what it means for the nodes above. `looks`: it may have hidden the node. */
function stir(node: Sprite, looks = false) {
  shows ||= (looks || node.$visible || node.$masked !== null) && node.$shows;
  if (node.$parent === lastParent) return;
  lastParent = node.$parent;
  // An anchored box that fits its children moves when they change.
  for (let up = lastParent; up?.$fitsChildren; up = up.$parent)
    if (!Number.isNaN(up.$anchorX) || !Number.isNaN(up.$anchorY)) up.$touch(FORMED);
}

/** Brings PixiJS up to date; true when something that shows has changed. */
export function updateViews(): boolean {
  for (let i = 0; i < changed.length; i++) {
    const node = changed[i];
    if (!node.$view) continue;
    const looks = (node.$changes & LOOK) !== 0;
    try {
      node.$update();
    } catch (error) {
      report(error);
    }
    stir(node, looks);
  }
  const result = shows;
  changed = [];
  shows = false;
  lastParent = null;
  return result;
}

export function updateView(node: Sprite, view: Container) {
  const what = node.$changes;
  node.$changes = 0;
  if (what & PLACE) view.position.set(node.$x, node.$y);
  if (what & FORMED) {
    view.scale.set(node.$scaleX, node.$scaleY);
    view.rotation = node.$rotation * radians;
    view.skew.set(node.$skewX * radians, node.$skewY * radians);
    view.pivot.set(node.pivotX, node.pivotY);
  }
  if (what & LOOK) {
    view.alpha = node.$alpha;
    view.visible = node.$visible || node.$masked !== null;
    view.blendMode = node.$blendMode === 'lighter' ? 'add' : 'inherit';
  }
  if (what & CONTENT) {
    node.$draw(view);
    drawGraphics(node);
  }
  if (what & (CHILDREN | CONTENT)) arrange(node, view);
  if (what & EFFECTS) applyEffects(node, view);
}

/** What a new PixiJS object has to be told; most nodes are as plain as it is. */
export function firstChanges(node: Sprite): number {
  const isFormed =
    node.$scaleX !== 1 ||
    node.$scaleY !== 1 ||
    node.$rotation ||
    node.$skewX ||
    node.$skewY ||
    node.pivotX ||
    node.pivotY;
  const hasLook = node.$alpha !== 1 || !node.$visible || node.$masked || node.$blendMode;
  const hasEffects = node.$tint !== 0xffffff || node.$gray || node.$filters || node.$clip || node.$mask;
  const unusual = (isFormed ? FORMED : 0) | (hasLook ? LOOK : 0) | (hasEffects ? EFFECTS : 0);
  return unusual | PLACE | CONTENT | CHILDREN;
}

function drawGraphics(node: Sprite) {
  const graphics = node.$graphics?.$empty ? null : node.$graphics;
  // A mask with neither drawing nor picture shows through its rectangle.
  const rectangle = node.$masked && !graphics && !node.$hasPicture;
  node.$masked?.$touch(EFFECTS);
  if (!graphics && !rectangle) return void node.$paper?.clear();
  node.$paper ??= new pixi.Graphics();
  if (graphics) graphics.$drawOn(node.$paper);
  else node.$paper.clear().rect(0, 0, node.width, node.height).fill('#ffffff');
}

/** Puts the PixiJS children into the order of the node's. */
function arrange(node: Sprite, view: Container) {
  let index = 0;
  const place = (child: Container) => {
    if (view.children[index] !== child) view.addChildAt(child, index);
    index++;
  };
  for (const child of node.$under ?? []) place(child);
  if (node.$paper) place(node.$paper);
  for (const child of node.$stacked) {
    // What is hidden from the start costs nothing until it shows.
    if (child.$masked || (!child.$view && !child.$visible)) continue;
    place(child.$needView());
  }
}

function applyEffects(node: Sprite, view: Container) {
  const { tint, filters } = lookOf(node.$tint, node.$gray, node.$filters ?? []);
  view.tint = tint;
  if (filters.length || view.filters?.length) view.filters = filters;

  dropShapes(node, view);
  if (node.$clip) {
    const { x, y, width, height } = node.$clip;
    node.$clipView ??= view.addChild(new pixi.Quad(pixi.Texture.WHITE));
    node.$clipView.position.set(x, y);
    node.$clipView.stretch(width, height);
    addShape(node, view, new pixi.StencilMask({ mask: node.$clipView }));
  } else {
    node.$clipView?.destroy();
    node.$clipView = null;
  }
  if (node.$mask) {
    const mask = node.$mask.$needView();
    if (mask.parent !== view) view.addChild(mask);
    addShape(node, view, node.$mask.$hasPicture ? pixi.pictureMask(view, mask) : new pixi.StencilMask({ mask }));
  }
}

function addShape(node: Sprite, view: Container, shape: Effect) {
  node.$shapes ??= [];
  node.$shapes.push(shape);
  view.addEffect(shape);
}

/** Ends clip and mask. */
export function dropShapes(node: Sprite, view: Container) {
  for (const shape of node.$shapes ?? []) {
    view.removeEffect(shape);
    shape.destroy();
  }
  node.$shapes = null;
}
