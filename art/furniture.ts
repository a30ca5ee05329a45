/** What stands in offices and classrooms. Things on the floor or on a desk are placed by the middle of their foot. */
import {
  across,
  circle,
  crop,
  down,
  group,
  outlined,
  oval,
  path,
  radial,
  random,
  rect,
  stroke,
  times,
} from './drawing';
import { deep, shade, veil } from './palette';
import { skyline } from './scenes';
import { all, at, glow, standing } from './shapes';

/**
 * The leaves come from the outside in, so the upright one lies on top, and they shrink with their
 * turn: 58 degrees gives a scale of about 0.69. The pot is painted last because it must hide the
 * point 30 above the floor where all leaves begin.
 */
export const plant = (x: number, y: number, scale = 1, pot = '#fff4e0') => {
  const leaf = (turn: number, i: number) =>
    group(
      `translate(0 -30) rotate(${turn}) scale(${1 - Math.abs(turn) / 190})`,
      path('M0 0 C-20 -30 -14 -66 0 -84 C14 -66 20 -30 0 0Z', down('#7fe8b4', i % 2 ? '#1f9a70' : '#35b987')) +
        stroke('M0 -4 V-70', '#ffffff59', 1.5),
    );
  return standing(
    x,
    y,
    scale,
    oval(0, 0, 26, 5, '#2a1a4f33') +
      [-58, 56, -30, 28, 0].map(leaf).join('') +
      path('M-20 -34 H20 L15 0 H-15Z', across(pot, deep(pot, 0.25))) +
      rect(-23, -39, 46, 9, shade(pot, 0.3), 4),
  );
};

/** Hangs from the ceiling, and throws its light down. */
export const pendant = (x: number, length: number, tone: string) =>
  path(`M${x - 16} ${length + 16} h32 l54 150 h-140z`, down('#fff6cf73', '#fff6cf00')) +
  stroke(`M${x} 0 V${length}`, deep(tone, 0.5), 2) +
  circle(x, length + 17, 7, '#fffbe6') +
  path(`M${x - 20} ${length + 16} a20 18 0 0 1 40 0z`, down(shade(tone, 0.35), tone));

/** A window on the town at dusk. */
export function cityWindow(x: number, y: number, width: number, height: number, panes: number, seed: string) {
  // Both skylines draw from this one generator, the far one first. The seed fixes the town, but
  // swapping the two calls, or taking a number in between, would change it.
  const next = random(seed);
  const view =
    rect(0, 0, width, height, down('#7f6bff', '#ff9ecb 65', '#ffe0a8')) +
    skyline(next, height, height * 0.7, '#a987e8', null, 40, width) +
    skyline(next, height + 12, height * 0.52, '#5f44b8', '#ffe9a8', 52, width) +
    path(`M${width * 0.2} 0 h40 l-70 ${height} h-40z M${width * 0.7} 0 h18 l-70 ${height} h-18z`, '#ffffff21');
  // One bar fewer than panes, at even steps: a width of 300 with 3 panes puts them at 100 and 200.
  // Unlike the view, which is drawn from 0, 0 and moved later, the bars are already in the
  // coordinates of the room.
  const bars = all(panes - 1, i => `M${x + (width * (i + 1)) / panes} ${y} v${height}`);
  return (
    rect(x - 6, y - 6, width + 12, height + 12, '#ffffff', 8) +
    crop(x, y, width, height, group(`translate(${x} ${y})`, view)) +
    stroke(bars, '#ffffff', 5) +
    rect(x - 12, y + height + 4, width + 24, 8, '#efe3ff', 4)
  );
}

const spines = ['#ff7fb5', '#ffcf4d', '#5fc8ff', '#9b7bff', '#5fd8a8', '#fff4e0', '#ff8a5c'];

export function bookshelf(x: number, y: number, width: number, rows: number, seed: string) {
  const next = random(seed);
  // Takes three numbers for a place even if it stays empty, which happens for about 12 in 100. As
  // height and tone are taken before the gap is decided, changing the share of gaps leaves the
  // other books as they are. The height stays below 38 and so fits under the 42 of a shelf.
  const book = (left: number, foot: number) => {
    const height = 26 + next() * 12;
    const tone = spines[Math.floor(next() * spines.length)];
    return next() < 0.12
      ? ''
      : rect(left, foot - height, 11, height, across(tone, deep(tone, 0.2)), 2) +
          rect(left + 2, foot - height + 6, 7, 3, '#ffffffa6');
  };
  // Shelves repeat every 48 and are 42 high, which leaves boards of 6 between them; the extra 6 in
  // the height of the case is the last board. Books are 11 wide in steps of 12: a width of 200 has
  // room for 15. Their feet at 48 meet the lower edge of the shelf.
  const shelf = (row: number) =>
    rect(x + 6, y + 6 + row * 48, width - 12, 42, down('#5a3526', '#7d4e36')) +
    all(Math.floor((width - 16) / 12), i => book(x + 9 + i * 12, y + 48 + row * 48));
  return rect(x, y, width, rows * 48 + 6, across('#d9a06a', '#b9794a'), 5) + all(rows, shelf);
}

export const books = (x: number, y: number, count: number, scale = 1) =>
  standing(
    x,
    y,
    scale,
    all(count, i => {
      // Shifts the books by 0, 7, 5, 3, 1, 8 and so on, so the pile looks untidy but is the same
      // each time without a seed. The pages end flush with the right edge of their book, as 8 + 42
      // is 50.
      const left = -26 + ((i * 7) % 9);
      return rect(left, -11 * (i + 1), 50, 11, spines[i % 5], 3) + rect(left + 8, -11 * (i + 1) + 3, 42, 5, '#fffaf0');
    }),
  );

/** Seen from behind, as it faces whoever sits at the desk. */
export const laptop = (x: number, y: number, tone: string, scale = 1) =>
  standing(
    x,
    y,
    scale,
    oval(0, -40, 48, 26, radial('#d9f4ff8c', '#d9f4ff00')) +
      path('M-33 -42 H33 L30 -3 H-30Z', down(shade(tone, 0.65), shade(tone, 0.15)), outlined(deep(tone, 0.25), 2)) +
      path('M0 -16 C-14 -25 -7 -35 0 -28 C7 -35 14 -25 0 -16Z', '#ffffff') +
      rect(-36, -4, 72, 5, deep(tone, 0.3), 2),
  );

/**
 * The handle goes first, so that the cup covers its ends. There is no scale here: x and y are used
 * directly as the middle of the foot.
 */
export const mug = (x: number, y: number, tone: string) =>
  stroke(`M${x + 7} ${y - 15} q10 4 0 10`, tone, 3) +
  rect(x - 8, y - 19, 16, 19, across(shade(tone, 0.4), tone), 4) +
  stroke(`M${x - 2} ${y - 24} q-4 -5 0 -9 t0 -8`, '#ffffffb3', 2);

export const officeChair = (x: number, y: number, scale: number, tone: string) =>
  standing(
    x,
    y,
    scale,
    oval(0, 0, 44, 6, '#1a0f3840') +
      stroke('M0 -40 V-12 M-30 -5 L0 -14 30 -5', '#b9aedc', 6) +
      [-31, 0, 31].map(wheel => circle(wheel, -4, 5, '#4a3a7a')).join('') +
      stroke('M-30 -46 h-9 v-24 M30 -46 h9 v-24', '#b9aedc', 5) +
      rect(-28, -116, 56, 68, across(shade(tone, 0.25), tone, deep(tone, 0.25)), 18) +
      stroke('M-10 -104 V-62 M10 -104 V-62', veil(deep(tone, 0.4), 0.4), 2) +
      rect(-35, -52, 70, 16, down(shade(tone, 0.35), deep(tone, 0.15)), 8),
  );

/** A board on the wall; what is on it is drawn from its corner. */
export const board = (x: number, y: number, width: number, height: number, face: string, rim: string, on: string) =>
  rect(x - 3, y, width + 10, height + 9, '#2a1a4f26', 8) +
  rect(x - 5, y - 5, width + 10, height + 10, rim, 8) +
  rect(x, y, width, height, face, 4) +
  standing(x, y, 1, on);

/** A wall with its skirting, and boards that run towards the eye. */
export function roomShell(width: number, height: number, floorAt: number, wall: string, floor: string) {
  // The seams start a 14th of the width apart at the wall and end a 9th apart at the front, which
  // gives the depth. For a width of 720 that is about 51 and 80. The eighth one is upright, and
  // the outer ones run out of the picture.
  const seams = times(15, i => `M${(i * width) / 14} ${floorAt} L${(i - 7) * (width / 9) + width / 2} ${height}`);
  return (
    rect(0, 0, width, floorAt, down(shade(wall, 0.45), wall)) +
    all(Math.ceil(width / 36), i => rect(i * 36, 0, 18, floorAt, '#ffffff1a')) +
    rect(0, floorAt, width, height - floorAt, down(deep(floor, 0.15), shade(floor, 0.2))) +
    stroke(seams.join(''), veil(deep(floor, 0.4), 0.3), 1.5) +
    rect(0, floorAt - 9, width, 9, '#fffaff') +
    rect(0, 0, width, 24, down('#2a1a4f40', '#2a1a4f00'))
  );
}

/** A colour across the whole stage. */
export const band = (from: number, to: number, ...tones: string[]) => rect(0, from, 720, to - from, down(...tones));

/** Boards that run towards the middle of the picture. */
export const boards = (y: number, far: string, near: string) =>
  band(y, 1280, far, near) +
  stroke(
    all(15, i => `M${360 + (i - 7) * 58} ${y} L${360 + (i - 7) * 170} 1280`),
    veil(deep(near, 0.5), 0.3),
    2,
  ) +
  band(y, y + 40, veil(deep(near, 0.6), 0.35), veil(deep(near, 0.6), 0));

/** The left one of a pair, gathered at its side. */
export const curtain = (tone: string, bottom: number) =>
  all(5, i => {
    // The folds lie 40 apart at the top, 13 at the waist and 22 at the hem, so they gather at the
    // height of the band. They are painted from the inner edge to the side, each lying over the
    // one before.
    const [top, waist, hem] = [(4 - i) * 40, (4 - i) * 13, (4 - i) * 22];
    return path(
      `M${top - 6} 0 h48 C${top + 40} 300 ${waist + 50} 480 ${waist + 18} 600 Q${hem + 26} 740 ${hem + 28} ${bottom} h-34 L${waist - 6} 600 C${waist + 10} 480 ${top - 6} 300 ${top - 6} 0Z`,
      across(deep(tone, 0.3), shade(tone, 0.12), deep(tone, 0.3)),
    );
  }) + stroke('M-4 590 Q40 616 72 596', '#f7c95c', 8);

/** A string that sags, with something hung on it at even steps. */
export const garland = (from: number, to: number, sag: number, count: number, hang: (i: number) => string) =>
  stroke(`M-10 ${from} Q360 ${(from + to) / 2 + sag * 2} 730 ${to}`, '#ffffff8c', 2) +
  all(count, i => {
    // Half a step in from either end. The height below is the exact equation of the curve above,
    // whose control point lies at twice the sag: at part = 0.5 both hang by sag below the middle
    // of from and to. Change one only together with the other, or things will float off the
    // string.
    const part = (i + 0.5) / count;
    return at(
      Math.round(part * 740 - 10),
      Math.round(from + (to - from) * part + 4 * sag * part * (1 - part)),
      hang(i),
    );
  });

export const hungBulb = () => glow(0, 9, 24, '#ffe9a8', 0.8) + circle(0, 9, 6, '#fffbe0');
