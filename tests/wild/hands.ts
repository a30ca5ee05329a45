/** Touching and typing without any check beforehand. Errors are noted instead of thrown. */

import { pointer, type Sprite, type TextInput } from '../../src/engine';
import { guarded, state } from './diary';
import { type Spot, targets } from './eyes';
import { frames, loginView } from './world';

export async function touch({ x, y }: Spot, heldFrames = 2) {
  // Each call is guarded on its own, so that an error while pressing doesn't keep the finger from
  // being lifted.
  guarded(() => pointer.down(x, y));
  await frames(heldFrames);
  guarded(() => pointer.up(x, y));
  guarded(() => pointer.leave());
}

/** False when it is out of reach. */
async function touchNode(node: Sprite): Promise<boolean> {
  const target = targets().find(one => one.node === node);
  if (target) await touch(target);
  return !!target;
}

export function fill(input: TextInput, text: string) {
  if (!input.editable) return;
  state.typed.add(text);
  guarded(() => {
    input.text = '';
    if (text) input.type(text);
    else input.event('input');
  });
}

export async function logIn(account: string) {
  // Waits at most 300 frames for the login screen, and stops early once a role is in the game.
  for (let tries = 0; tries < 100 && !loginView() && !state.inGame; tries++) await frames(3);
  const view = loginView();
  if (!view) return;
  await touchNode(view.btn_account);
  // Each tap looks up the targets anew, as the one before may have changed what lies in reach.
  // Without the field, nothing is typed or confirmed.
  if (!(await touchNode(view.input_acc))) return;
  fill(view.input_acc, account);
  await touchNode(view.btn_accOk);
  await touchNode(view.btn_enter);
}
