import type { Sprite } from '../../../engine';

export type Pair = [x: number, y: number];

/** Gives a node the pairs of a table row. What isn't given stays as it is. */
export function shape(node: Sprite, pivot?: Pair | null, pos?: Pair | null, scale?: Pair | null) {
  if (pivot) [node.pivotX, node.pivotY] = pivot;
  if (pos) [node.x, node.y] = pos;
  if (scale) [node.scaleX, node.scaleY] = scale;
}
