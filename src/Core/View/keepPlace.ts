import { Point, Sprite, set } from '../../engine';
import { LayerManager } from '../Layer/LayerManager';

/** In ms. */
const lateness = 400;

/** When a node closes by itself, its place takes taps a moment longer: a late one mustn't hit what lies beneath. */
export function keepPlace(node: Sprite | null) {
  if (!node?.parent) return;
  const { zOrder } = node;
  const { width, height, ...corner } = node.bounds();
  const { x, y } = node.parent.toStage(new Point(corner.x, corner.y));
  const place = set(new Sprite(), { x, y, width, height, zOrder, solid: true });
  LayerManager.UIMessage.addChild(place);
  place.timer.after(lateness, place, place.destroy);
}
