/** The morning on which the day is planned, and the assistant who plans it. */
import {
  across,
  circle,
  clip,
  crop,
  down,
  drawing,
  group,
  outlined,
  oval,
  path,
  radial,
  random,
  rect,
  stroke,
} from '../../drawing';
import type { Look } from '../../figures/look';
import { colour, gloss } from '../../palette';
import { streamer } from '../../people';
import { cloud, skyline, stars, sun } from '../../scenes';
import { sunburst } from '../../selling';
import { all, brass, sparkle } from '../../shapes';
import { holdingUp } from '../../skeletons/holding';

/**
 * Shared by morning and workroom. The sun is measured from the right and bottom edges, so it keeps
 * its place above the horizon: at 690 by 260 it stands at (400, 190), at 720 by 300 at (430, 230).
 * The crop cuts off what runs past the given size.
 */
function sunrise(width: number, height: number) {
  // A fixed seed and a new sequence per call, so that both pictures start from the same numbers.
  // The far skyline draws first and the near one goes on from there.
  const next = random('sunrise');
  return crop(
    0,
    0,
    width,
    height,
    rect(0, 0, width, height, down('#6f6bf2', '#e78be0 50', '#ffd9a0')) +
      sunburst(width - 250, height - 40, width) +
      sun(width - 290, height - 70, 52) +
      cloud(70, 60, 0.55) +
      cloud(width - 60, 120, 0.5) +
      skyline(next, height, 130, '#c98be6', null, 52, width) +
      skyline(next, height + 10, 90, '#8f5fdc', '#ffe9a0', 66, width),
  );
}

/** The ledge on which the boxes stand. */
const ledge = (y: number, width: number) =>
  rect(0, y, width, 250, down('#3d2288', '#6b43d9')) +
  oval(width / 2, y + 110, width / 2, 80, radial('#b79bff66', '#b79bff00')) +
  rect(0, y, width, 8, brass) +
  rect(0, y + 8, width, 8, down('#1c0f3880', '#1c0f3800'));

/**
 * Clip and frame are 320 high on a canvas of 260, so the lower corners fall outside and only the
 * upper ones look round. The board does the reverse by starting at -60, and the two frames join
 * with straight sides.
 */
export const morning = () =>
  drawing(
    690,
    260,
    clip(rect(0, 0, 690, 320, '#000', 40), sunrise(690, 260)) +
      rect(3, 3, 684, 320, 'none', 38, outlined('#ffe9b0', 6)),
  );

/** All below the morning: the ledge, and the page of the missions. */
export const board = () =>
  drawing(
    690,
    890,
    clip(
      rect(0, -60, 690, 950, '#000', 40),
      rect(0, 0, 690, 890, '#6b43d9') + ledge(0, 690) + rect(14, 246, 662, 630, down('#fffaff', '#efe2ff'), 28),
    ) + rect(3, -60, 684, 947, 'none', 38, outlined('#ffe9b0', 6)),
    { scale: 1 },
  );

/**
 * The ledge starts at 290 and covers the last 10 of the sunrise, so no gap shows between them.
 * Nothing is rounded here, as the picture fills its whole canvas.
 */
export const workroom = () =>
  drawing(720, 1280, rect(0, 0, 720, 1280, down('#6b43d9 40', '#38207d')) + sunrise(720, 300) + ledge(290, 720));

const look: Look = {
  hair: 'pony',
  hairColor: '#8a4a3a',
  eye: '#b0672c',
  outfit: 'smart',
  main: '#ffb347',
  accent: '#ffffff',
  mood: 'laugh',
  extra: 'ribbon',
};

/**
 * Three rows, 23 apart. The first two ticks are mint for things done, and the third has the pale
 * line colour.
 */
const checklist =
  rect(2, 8, 84, 108, down('#e0a060', '#b9703f'), 9) +
  rect(10, 18, 68, 90, '#fffaf0', 4) +
  rect(28, 1, 32, 22, brass, 6) +
  all(
    3,
    i =>
      stroke(`M17 ${42 + i * 23} l6 6 10 -13`, i < 2 ? gloss.mint[1] : colour.line, 4) +
      stroke(`M41 ${43 + i * 23} H70`, '#c9b0f0', 5),
  );

/**
 * The list is handed over turned by 180 degrees. The turn is about (44, 59), the middle of its 88
 * by 118 canvas, so it still fits.
 */
export const assistant = () => holdingUp(look, drawing(88, 118, group('rotate(180 44 59)', checklist)), 172);

/** A red carpet winds through the night; the star to which it leads is in her hand. */
export function road() {
  // The stars draw from the sequence before the skyline does; swapping them would change both.
  const next = random('road');
  // Centre of the rays and of the glow, which move together when it changes. The carpet's path has
  // its own numbers, narrowing to 7 at its far end, and has to be moved by hand.
  const [x, y] = [566, 164];
  const night =
    rect(0, 0, 620, 280, down('#35208f', '#9a55d9 65', '#ff9cc8')) +
    stars(next, 40, 190) +
    sunburst(x, y, 620, '#ffffff14') +
    skyline(next, 280, 120, '#5a34b8', '#ffe9a0', 56, 620) +
    path(
      'M-20 280 C60 236 300 236 226 196 C180 172 262 160 276 142 H283 C290 166 244 172 306 194 C430 236 400 262 420 280Z',
      across('#ff4f7b', '#ff8fa8'),
      outlined('#ffe184'),
    ) +
    circle(x, y, 170, radial('#fff6c9d9', '#ffe58a59 45', '#ffe58a00'));
  // The crop cuts the scene to its size, since glow and carpet run past it; the clip then rounds
  // the corners.
  return drawing(620, 280, clip(rect(0, 0, 620, 280, '#000', 26), crop(0, 0, 620, 280, night)));
}

/**
 * The glow's radius of 55 just fills the canvas, and a smaller sparkle lies on the golden one as
 * its bright core.
 */
const star = () =>
  drawing(
    110,
    110,
    circle(55, 55, 55, radial('#fff6c9cc', '#ffe58a00')) + sparkle(55, 55, 46, '#ffe184') + sparkle(55, 55, 27),
  );

/**
 * Mood and pose come after the spread, so they replace whatever the streamer's own look says.
 */
export const starBearer = () => holdingUp({ ...streamer(2005), mood: 'laugh', pose: 'relaxed' }, star(), 160);
