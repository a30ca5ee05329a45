import { call, type Sprite } from '../../engine';

/** Runs the release step of a node and of all below it, children before their parents. */
export function dispose(root: Sprite, withRoot = true) {
  root.forEachChildren(node => {
    if (node.onDispose && (withRoot || node !== root)) call(node.onDispose.bind(node));
  });
}
