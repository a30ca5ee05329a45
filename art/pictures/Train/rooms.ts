/** The classrooms. The pupil sits in the left half; her numbers lie over the right. */
import {
  across,
  circle,
  clip,
  down,
  drawing,
  icon,
  outlined,
  oval,
  path,
  place,
  radial,
  rect,
  stroke,
  text,
} from '../../drawing';
import { bust, fullFigure } from '../../figures/figure';
import {
  board,
  books,
  bookshelf,
  cityWindow,
  laptop,
  mug,
  officeChair,
  pendant,
  plant,
  roomShell,
} from '../../furniture';
import { deep, shade } from '../../palette';
import { stranger } from '../../people';
import { popupScene } from '../../popupScene';
import { all, gilt, sparkle, standing } from '../../shapes';

/**
 * The three classrooms and the waiting room are drawn to this size, but many positions in them are
 * plain numbers, so a change here does not move the furniture.
 */
export const roomSize = { width: 628, height: 244 };
/** The middle of the pupil's seat. */
export const seat = 104;

const { width, height } = roomSize;
/**
 * The black rect gives the clip its shape, with corners of 16. Things in a room may therefore run
 * past its edges.
 */
const framed = (svg: string) =>
  drawing(width, height, clip(rect(0, 0, width, height, '#000', 16), svg), { scale: 1.5 });

/**
 * This look and the next are shared by the classrooms, morning and breakTime, so that each teacher
 * stays the same person from picture to picture.
 */
const senior = stranger('senior', false, { outfit: 'smart', main: '#5fb8f0', pose: 'wave', mood: 'smile' });
const master = stranger('master', true, { outfit: 'business', hairColor: '#d8d4e6', extra: 'glasses', pose: 'wave' });
/**
 * The flip turns the figure to face the other way and moves its span from 0 to 150 over to -150 to
 * 0. The 306 is therefore its right edge, and a wider figure would grow to the left.
 */
const teacher = (look: typeof senior) =>
  standing(306, 34, 1, `<g transform="scale(-1 1)">${place(fullFigure(look, false), 0, 0, 150)}</g>`);

/**
 * The window fills the gap between the shelves: they end at 156 and begin again at 314, which
 * leaves 24 on either side of it.
 */
const library = () =>
  roomShell(width, height, 204, '#ffd9a8', '#c98f5c') +
  bookshelf(6, 8, 150, 4, 'left') +
  cityWindow(180, 28, 110, 130, 2, 'library') +
  bookshelf(314, 8, 310, 4, 'right') +
  pendant(236, 14, '#2fcf9a');

/**
 * The bars of the chart share a foot at 102, because y falls by the same 15 by which the height
 * grows: the first is 92 + 10, the last 32 + 70. The teacher comes last, to stand in front of
 * board and window.
 */
const studio = () =>
  roomShell(width, height, 204, '#a8dcff', '#b9a2e8') +
  board(
    16,
    22,
    190,
    110,
    '#ffffff',
    '#7fb4e8',
    all(5, i => rect(14 + i * 36, 92 - i * 15, 22, 10 + i * 15, i % 2 ? '#ff9cc8' : '#8fe0ff', 3)),
  ) +
  cityWindow(330, 24, 280, 140, 3, 'studio') +
  teacher(senior);

/**
 * The light widens from 36 to 176 and falls by a fixed 244, the height of the room. It lies over
 * the board but behind the teacher, so the order of the three matters.
 */
const lectureHall = () =>
  roomShell(width, height, 204, '#b8407a', '#8a4a3a') +
  board(
    16,
    20,
    590,
    120,
    down('#2f6a58', '#1f4a40'),
    '#ffcf4d',
    text(26, 34, '名', 24, '#ffffffcc') +
      text(26, 64, '师', 24, '#ffffffcc') +
      text(26, 94, '课', 24, '#ffffffcc') +
      sparkle(160, 24, 11, '#ffe184'),
  ) +
  path('M214 0 h36 l70 244 h-176z', down('#fff3b099', '#fff3b01a')) +
  teacher(master);

/** By the row of `train`. */
const courses = [
  {
    room: library,
    wood: '#d9a06a',
    things: laptop(seat, 62, '#ff7fb5', 0.9) + books(196, 62, 4) + mug(36, 62, '#5fc8ff') + plant(262, 62, 0.5),
  },
  {
    room: studio,
    wood: '#8fb8f0',
    things: laptop(seat, 62, '#9b7bff', 0.9) + books(34, 62, 2, 0.8) + mug(170, 62, '#ffcf4d'),
  },
  {
    room: lectureHall,
    wood: '#b9603f',
    things: icon('open-book', seat - 32, 10, 64) + icon('trophy', 8, 18, 46) + mug(170, 62, '#fff4e0'),
  },
];

/**
 * Types count from 1, so type 3 takes courses[2]; a type without a row throws. The room is kept as
 * a function and drawn on request, while the things on its desk are finished strings.
 */
export const classroom = (type: number) => framed(courses[type - 1].room());

/**
 * A picture of its own, apart from the room, so that something can be placed between the two.
 */
export function desk(type: number) {
  const { wood, things } = courses[type - 1];
  // The things come first: they stand at about 62, and the desk top, painted last from 60 to 71,
  // covers their lower edge. The front is rounded at the lower left alone, by the same 16 that
  // framed uses for its corners. Both tones are derived from wood, so a course names one colour.
  return drawing(
    300,
    120,
    things +
      path('M0 66 H292 V120 H16 Q0 120 0 104Z', down(deep(wood, 0.35), deep(wood, 0.1))) +
      rect(0, 60, 298, 11, down(shade(wood, 0.55), wood), 5),
  );
}

/**
 * Returns the bare room, without a frame, so that shutRoom can lay its blind over it before the
 * corners are clipped. The blind's ten slats and its bar reach down to 210, which leaves the
 * lowest 34 units of the room in view.
 */
const waitingRoom = () =>
  roomShell(width, height, 190, '#cdb8ff', '#d9a878') +
  bookshelf(24, 40, 110, 3, 'vacant') +
  cityWindow(400, 28, 200, 124, 2, 'vacant') +
  pendant(314, 6, '#ff5fa2') +
  officeChair(190, 226, 1.15, '#ff7fb5') +
  plant(590, 232, 1);

/**
 * The same room as behind the blind, so an opened one shows the furniture that was partly visible
 * before.
 */
export const vacantRoom = () => framed(waitingRoom());

/** Behind a blind that is let down nearly all the way. */
export const shutRoom = () =>
  framed(
    waitingRoom() +
      rect(0, 0, width, height, '#1f1142b3') +
      all(10, i => rect(0, i * 20, width, 19, down('#6a55b0', '#3d2a78'), 2)) +
      rect(0, 198, width, 12, down('#b9a2ff', '#5a3fc0')) +
      stroke('M70 0 V198 M558 0 V198', '#24124f', 3),
  );

/** Both teachers wait for whoever is chosen. */
export const morning = () =>
  drawing(
    640,
    208,
    clip(
      rect(0, 0, 640, 208, '#000', 20),
      roomShell(640, 208, 208, '#c9a8ff', '#c98f5c') +
        cityWindow(24, 26, 120, 120, 2, 'morning') +
        bookshelf(500, 18, 130, 4, 'morning') +
        board(
          196,
          26,
          248,
          112,
          down('#2f6a58', '#1f4a40'),
          '#ffcf4d',
          text(124, 52, '今天谁来上课？', 29, '#ffffff') +
            stroke('M26 70 H222', '#ffffff59', 2, 'stroke-dasharray="10 7"') +
            [58, 102, 146, 190]
              .map((x, i) => sparkle(x, 90, 9, ['#ffe184', '#ff9cc8', '#8fe0ff', '#8bf0c9'][i]))
              .join(''),
        ) +
        pendant(320, -12, '#ff5fa2') +
        place(bust(senior, 230, 200, 440), 44, 10, 230) +
        `<g transform="translate(640 0) scale(-1 1)">${place(bust(master, 230, 200, 440), 44, 10, 230)}</g>` +
        rect(0, 174, 640, 34, down('#b9794a', '#8a5232')) +
        rect(0, 170, 640, 9, down('#ffdcae', '#d9a06a')) +
        books(272, 172, 3, 0.8) +
        icon('red-apple', 300, 140, 34) +
        mug(366, 172, '#5fc8ff'),
    ),
  );

/** Between two lessons. What is asked about is on the board. */
export const breakTime = () =>
  popupScene(
    557,
    212,
    roomShell(557, 212, 212, '#c9a8ff', '#c98f5c') +
      cityWindow(14, 34, 128, 110, 2, 'break') +
      bookshelf(424, 26, 126, 3, 'break') +
      board(178, 28, 201, 148, down('#3a7f6a', '#1f4a40'), '#ffcf4d', '') +
      circle(278, 104, 96, radial('#fff6cf73', '#fff6cf00')) +
      place(bust(senior, 230, 200, 440), -18, 8, 236) +
      `<g transform="translate(557 0) scale(-1 1)">${place(bust(master, 230, 200, 440), -18, 8, 236)}</g>` +
      rect(0, 180, 557, 34, down('#b9794a', '#8a5232')) +
      rect(0, 176, 557, 9, down('#ffdcae', '#d9a06a')) +
      books(196, 178, 2, 0.7) +
      mug(362, 178, '#5fc8ff'),
  );

/**
 * The glow fades into its own tone with alpha 00 rather than into another colour, which would tint
 * the rim. Appending the two digits needs shade to return a colour of six digits. The flat oval at
 * 106 is the ground on which the emblems stand.
 */
const halo = (tone: string) =>
  circle(80, 60, 58, radial(shade(tone, 0.5), `${shade(tone, 0.5)}00`)) + oval(80, 106, 56, 7, '#2a1a4f26');

/**
 * In the order of courses, and built once while the module loads. In the second the easel's legs
 * come before the board, which ends at 80 and so hides their tops at 70. The points of its curve
 * count from the board's own corner, not from the picture's.
 */
const emblems = [
  halo('#ffb82e') + books(52, 106, 5, 1.1) + laptop(106, 106, '#ff7fb5', 1.1),
  halo('#3fc1ff') +
    stroke('M52 106 L66 70 M108 106 L94 70', '#b9794a', 5) +
    board(
      32,
      18,
      96,
      62,
      '#ffffff',
      '#5fb8f0',
      stroke('M10 50 L32 32 52 40 84 12', '#ff5fa2', 4) + circle(84, 12, 5, '#ffb82e'),
    ),
  halo('#ff7a1a') +
    path('M48 62 H112 L104 106 H56Z', across('#d98a5c', '#9a4a2c')) +
    rect(40, 56, 80, 10, gilt, 4) +
    sparkle(80, 86, 13, '#ffe184') +
    icon('graduation-cap', 48, 0, 64) +
    sparkle(132, 30, 10, '#ffb82e') +
    sparkle(28, 48, 7, '#ffb82e'),
];

/**
 * Type 1 takes the first entry. The numbers in emblems are laid out for this size of 160 by 116.
 */
export const emblem = (type: number) => drawing(160, 116, emblems[type - 1]);

/**
 * The sand is one shape for both halves, joined by a thread 2 wide at the neck. It starts at 42
 * while the glass starts at 22, so the upper half looks partly run out. The two caps come last and
 * cover the open ends of the glass at 22 and 118.
 */
export const hourglass = () =>
  drawing(
    140,
    140,
    circle(70, 70, 68, radial('#b79bff80', '#b79bff00')) +
      path(
        'M42 22 C40 56 64 60 64 70 S40 84 42 118 H98 C100 84 76 80 76 70 S100 56 98 22Z',
        '#d9f4ff59',
        outlined('#e4f6ff', 3),
      ) +
      path(
        'M48 42 C54 58 68 60 69 70 V98 C60 100 48 106 46 116 H94 C92 106 80 100 71 98 V70 C72 60 86 58 92 42Z',
        gilt,
      ) +
      [12, 116].map(y => rect(32, y, 76, 12, down('#ff9cc8', '#d42f78'), 6)).join('') +
      sparkle(118, 48, 9),
  );

/** The edge of the stage on which the graduates cheer. */
export const stageFront = () =>
  drawing(
    680,
    90,
    rect(10, 14, 660, 76, down('#b8306e', '#6a1848'), 8) +
      all(11, i => path(`M${10 + i * 60} 18 a30 30 0 0 0 60 0z`, i % 2 ? '#ffcf4d' : '#ff9cc8')) +
      rect(0, 4, 680, 16, gilt, 8),
  );
