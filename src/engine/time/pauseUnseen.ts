/** Endless animations take no turns while nobody can see them, as on a closed screen that is kept. */

import type { Sprite } from '../nodes/Sprite';
import { motions, type Player, type Players } from './clock';

/** What is paused, under each node of its `line`: from its own up to the one that hides it. */
const paused = new WeakMap<Sprite, Map<Player, { line: Sprite[]; players: Players }>>();

/**
 * Takes a player out of the frames if its node is hidden or off the stage, until that may have changed. It gets its next
 * turn even if it has been stopped meanwhile.
 */
export function pauseUnseen(player: Player, node: Sprite, players = motions): boolean {
  let hider = node;
  while (hider.$visible && hider.$parent && !hider.$masked) hider = hider.$parent;
  if (hider.$masked || (hider.$visible && hider.$isStage)) return false;
  const line: Sprite[] = [];
  for (let up: Sprite | null = node; up && up !== hider.$parent; up = up.$parent) line.push(up);
  for (const one of line) paused.set(one, (paused.get(one) ?? new Map()).set(player, { line, players }));
  players.remove(player);
  return true;
}

/** For a node that is shown or changes its parent. */
export function resumeAnimations(node: Sprite) {
  for (const [player, { line, players }] of paused.get(node) ?? []) {
    for (const one of line) paused.get(one)?.delete(player);
    players.add(player);
  }
}
