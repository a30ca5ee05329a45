/** Who is glad with the player: streamers from the waist up, behind whatever is celebrated. */
import { across, down, drawing, oval, place, radial, rect } from '../../drawing';
import { bust } from '../../figures/figure';
import type { Look } from '../../figures/look';
import { streamer } from '../../people';
import { all, brass } from '../../shapes';
import { bulb, confetti } from '../../stage';

type Guest = [id: number, middle: number, foot: number, size: number, pose: Look['pose'], mood: Look['mood']];

const [width, height] = [720, 430];

const group = (seed: string, guests: Guest[]) => () =>
  drawing(
    width,
    height,
    guests
      .map(([id, middle, foot, size, pose, mood]) =>
        place(bust({ ...streamer(id), pose, mood }, 480, 400, 440), middle - size / 2, foot - (size * 400) / 480, size),
      )
      .join('') + confetti(seed, 26, width, height - 60),
  );

export const cheering = group('level', [
  [2001, 148, 430, 400, 'cheer', 'laugh'],
  [2002, 572, 430, 400, 'cheer', 'laugh'],
  [2005, 360, 430, 480, 'cheer', 'laugh'],
]);

/** They leave room in the middle for what is new. */
export const presenting = group('feature', [
  [2003, 120, 430, 450, 'wave', 'laugh'],
  [2002, 600, 430, 450, 'cheer', 'laugh'],
]);

/** The edge of the stage, before which their news is written. */
export const stageFront = () =>
  drawing(
    720,
    156,
    rect(0, 0, 720, 156, across('#2a1260', '#5a2fc0 50', '#2a1260')) +
      oval(360, 78, 330, 74, radial('#ff8fc466', '#ff8fc400')) +
      rect(0, 0, 720, 14, down('#d9b8ff', '#8a5fe0')) +
      rect(0, 14, 720, 5, brass) +
      rect(0, 151, 720, 5, brass) +
      all(16, i => bulb(22 + i * 45, 32, 3.4)) +
      all(16, i => bulb(22 + i * 45, 138, 3.4)),
  );
