import { type Sprite, stage } from '../../engine';

/** Whether a node is on the stage, and neither hidden itself nor by what it lies in. */
export function isShown(node: Sprite): boolean {
  let top = node;
  while (top.visible && top.parent) top = top.parent;
  return top === stage;
}
