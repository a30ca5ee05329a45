/*
 * Gestures shared by the VIP tests, built on the general game steps.
 */
import type { Sprite } from '../../src/engine';
import { AwardsTip } from '../../src/Modules/TipAlert/AwardsTip';
import { pass, slip, texts, touch, touchOutside, until } from '../game';

export async function doubleTap(button: Sprite) {
  await touch(button);
  await slip();
}

/** Closes the awards that come, and says what they read. */
export async function takeAwards(): Promise<string[]> {
  const view = await until(() => (AwardsTip.IsShowing ? AwardsTip.awardsView : null));
  await pass(2);
  const read = texts(view);
  await touchOutside();
  // Waiting until the tip is gone keeps a following call from reading the same awards twice.
  await until(() => !AwardsTip.IsShowing);
  return read;
}
