/** What the pictures of the start and their layouts share. */
import type { Look } from '../../figures/look';
import { player, streamers } from '../../people';

/** Who greets the player, back to front: their place, their size and the look that they have on them. */
export const friends: { look: Look; x: number; y: number; size: number }[] = [
  { look: { ...streamers[2003], pose: 'relaxed' }, x: 112, y: 1114, size: 0.8 },
  { look: { ...streamers[2007], pose: 'relaxed' }, x: 604, y: 1108, size: 0.78 },
  { look: { ...streamers[2004], pose: 'pocket' }, x: 234, y: 1166, size: 0.83 },
  { look: { ...player(true, 5), mood: 'smile', pose: 'hip' }, x: 500, y: 1169, size: 0.86 },
  { look: { ...streamers[2008], pose: 'hip', extra: 'crown' }, x: 362, y: 1212, size: 0.92 },
];

/** Where the name stands on the loading page and on the login. */
export const logoPlace = { x: 75, y: 54, width: 570, height: 264 };
