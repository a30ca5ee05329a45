/** Finds what a step points at. */
import { clamp } from '../../Common';
import { LayerManager } from '../../Core/Layer/LayerManager';
import { scenes } from '../../Core/Scene/SceneManager';
import { views } from '../../Core/View/UIManager';
import { Point, pointer, Rect, Sprite, stage } from '../../engine';
import { upperPanel } from '../UIUpPanel/UIUpperPanelManager';

/** A bar of the HUD, an open view or the current scene, by its name in tables. */
export function getPanel(name: string): Sprite | null {
  if (name === 'bottom') return upperPanel().BottomBtnsUI;
  if (name === 'upper') return upperPanel().UpBtnsUI;
  return views().getView(name) ?? (scenes().isCurrentScene(name) ? scenes().getCurrentScene : null);
}

/** Each part of "list/cells/2/icon" is a property, or else the name of a child. "." is the view itself. */
export function getNode(view: Sprite | null, path: string): Sprite | null {
  const found = path === '.' ? view : path.split('/').reduce<unknown>(partOf, view);
  return found instanceof Sprite ? found : null;
}

function partOf(owner: unknown, name: string): unknown {
  if (!owner || typeof owner !== 'object') return null;
  return Reflect.get(owner, name) || (owner instanceof Sprite ? owner.childIfAny(name) : null);
}

/** Where a node lies on the stage, in whole units. Null when the player can't see it. */
export function getRect(node: Sprite | null): Rect | null {
  if (!node || !isShown(node)) return null;
  const bounds = node.bounds();
  const from = node.parent.toStage(new Point(bounds.x, bounds.y));
  const to = node.parent.toStage(new Point(bounds.right, bounds.bottom));
  const [left, right] = within(stage.width, from.x, to.x);
  const [top, bottom] = within(stage.height, from.y, to.y);
  return right > left && bottom > top ? new Rect(left, top, right - left, bottom - top) : null;
}

export const showsAll = (view: Sprite | null, paths: string) =>
  paths.split(',').every(path => isShown(getNode(view, path)));

/** Whether a pop-up lies over a view, such as the news of a feature that has just opened. */
export function isCovered(view: Sprite | null): boolean {
  const top = LayerManager.UIPop.children.at(-1);
  return !!top && top !== view;
}

export const middleOf = ({ x, y, width, height }: Rect) => new Point(x + width / 2, y + height / 2);

/** Taps a node for the player. One that doesn't listen itself, such as a slot of the HUD, hands it to its button. */
export function passTap(node: Sprite) {
  const area = getRect(node);
  if (!area) return;
  const { x, y } = middleOf(area);
  const hit = pointer.hit(x, y);
  pointer.tap(!node.hasListener('click') && liesIn(node, hit) ? hit : node);
}

export const liesIn = (outer: Sprite | null, node: Sprite | null): boolean =>
  !!node && (node === outer || liesIn(outer, node.parent));

const isShown = (node: Sprite | null): boolean => node === stage || (!!node?.visible && isShown(node.parent));

const within = (size: number, ...ends: number[]) =>
  ends.map(end => Math.round(clamp(end, 0, size))).sort((a, b) => a - b);
