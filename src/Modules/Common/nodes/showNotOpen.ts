import type { Sprite } from '../../../engine';

/** Hangs out the sign of a feature that is closed for everybody, and greys what would start or sell something there. */
export function showNotOpen({ notOpen }: { notOpen: Sprite }, isClosed: boolean, ...buttons: Sprite[]) {
  notOpen.visible = isClosed;
  for (const button of buttons) button.gray = isClosed || ('disabled' in button && !!button.disabled);
}
