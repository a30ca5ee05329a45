/*
 * Plays the chest's opening once with its sound while two light effects loop until they are
 * stopped.
 */
import type { Timeline } from '../../../engine';
import { EnumSoundType } from '../../Common/enums';
import { sounds } from '../../Sound/SoundManager';

/** A screen whose layout has a `Chest`. */
type WithChest = Record<'opening' | 'turning' | 'glitter', Timeline>;

export function openChest({ opening, turning, glitter }: WithChest) {
  opening.play();
  turning.play(0, true);
  glitter.play(0, true);
  sounds().PlaySound(EnumSoundType.ChestOpens);
}

/**
 * `opening` is left out because it does not loop and ends by itself.
 */
export function stopChest({ turning, glitter }: WithChest) {
  turning.stop();
  glitter.stop();
}
