/** The room in which careers are planned: a board on the wall, a planner, and a table of files. */
import { tables } from '../../../tables';
import {
  across,
  circle,
  down,
  drawing,
  group,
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
import { bust } from '../../figures/figure';
import type { Look } from '../../figures/look';
import { books, cityWindow, laptop, mug, plant } from '../../furniture';
import { type Gloss, gloss, shade } from '../../palette';
import { soulMate, streamer } from '../../people';
import { nameOf } from '../../rows';
import { all, standing } from '../../shapes';

/**
 * The point given is the foot of the pole. The pennant starts 37 above it and points 22 to the
 * right.
 */
const flag = (x: number, y: number, tone: string) =>
  oval(x, y, 7, 2.5, '#2a1a4f66') +
  stroke(`M${x} ${y} v-36`, '#fffaff', 2.5) +
  path(`M${x} ${y - 37} l22 8 -22 8z`, tone);

/**
 * Sixteen rows of ten, with odd rows shifted left by half a brick. Their tenth brick still reaches
 * x 756, past the right edge of the wall. Every fifth brick is pink: number 15 is in row 1, column
 * 5, at x 360, y 100.
 */
const bricks = all(160, i => {
  const row = Math.floor(i / 10);
  return rect((i % 10) * 80 - (row % 2) * 40, 70 + row * 30, 76, 26, (i * 7) % 5 ? '#ffffff0d' : '#ff9cc81f', 3);
});

/**
 * Shared by room, which draws the lamps, and light, which draws their beams as a separate picture.
 * Moving a lamp here moves its beam too.
 */
const lampsAt = [300, 570];

/**
 * The pale tube is drawn first, so the shade covers its upper part and only the strip from 117 to
 * 123 shows below.
 */
const lamp = (x: number) =>
  rect(x - 34, 113, 68, 10, '#fffbe6', 5) +
  path(`M${x - 42} 117 q2 -20 20 -20 h44 q18 0 20 20z`, down('#fff0b0', '#d98f00'), outlined('#7d4a2a', 1.5));

/**
 * Painted from back to front: wall, window, board, lamps, table and what lies on it, then the
 * lower panels. The table runs past both sides and down to 566, so the panel starting at 564 must
 * come later to cut its front edge straight.
 */
export const room = () =>
  drawing(
    720,
    1280,
    rect(0, 0, 720, 540, down('#35207a', '#6a45b8')) +
      bricks +
      cityWindow(-20, 126, 160, 250, 2, 'strategy') +
      rect(166, 124, 544, 382, '#1a0f3866', 14) +
      rect(162, 112, 542, 382, down('#e8b47c', '#a86a3c'), 12, outlined('#7d4a2a', 2)) +
      rect(176, 126, 514, 354, '#1d3f8f', 4) +
      lampsAt.map(lamp).join('') +
      // The table, with a map of the town to be won.
      path('M20 520 H700 L760 566 H-40Z', down('#c98d5c', '#eab884')) +
      path('M330 524 H540 L566 560 H306Z', '#fff4dc') +
      stroke('M340 552 Q400 524 440 544 T534 530', '#8fd0ff', 5) +
      stroke('M380 524 L370 560 M480 524 L494 560 M320 540 H552', '#e0c8a0', 1.5) +
      flag(356, 546, '#ff4f7f') +
      flag(436, 554, '#ffc02e') +
      flag(506, 540, '#2fcf9a') +
      laptop(620, 552, '#b59bff', 1.05) +
      mug(280, 554, '#ff7fb5') +
      plant(700, 552, 0.6) +
      books(222, 558, 2, 0.9) +
      rect(0, 564, 720, 716, down('#2a1a5c', '#3d2580')) +
      rect(0, 564, 720, 12, down('#a86a3c', '#7d4a2a')) +
      rect(0, 576, 720, 30, down('#120a2e99', '#120a2e00')) +
      rect(8, 654, 704, 500, down('#6a45c8', '#46299a'), 16, outlined('#ffd76a', 3)) +
      rect(0, 1134, 720, 146, down('#2c1a63', '#170d38')) +
      rect(0, 1132, 720, 4, across('#ffab1f', '#fff0b0', '#ffab1f')) +
      circle(82, 1204, 100, radial('#ffd76a4d', '#ffd76a00')),
  );

/**
 * Each beam is centred 150 to the left of its lamp's place in the room: lamps at 300 and 570 give
 * 150 and 420. It widens from 72 at the top to 260 at the bottom.
 */
export const light = () =>
  drawing(
    570,
    260,
    lampsAt.map(x => path(`M${x - 186} 24 h72 l94 236 h-260z`, down('#fff6cf59', '#fff6cf00'))).join(''),
    { scale: 1 },
  );

/**
 * The held pointer is a line with a ball on its end; both use the point 44, -104, so they have to
 * change together.
 */
const plannerLook: Look = {
  hair: 'bob',
  hairColor: '#5a3a6e',
  eye: '#b0508f',
  outfit: 'business',
  main: '#fff4f8',
  accent: '#ff5fa2',
  mood: 'wink',
  pose: 'wave',
  extra: 'glasses',
  props: { held: stroke('M-6 16 L44 -104', '#ffd76a', 6) + circle(44, -104, 8, '#ff4f7f') },
};

/**
 * The bust is made 380 high for a picture of 362, so its lowest strip falls outside.
 */
export const planner = () => drawing(330, 362, bust(plannerLook, 330, 380, 520).svg);

/**
 * The sign is an icon name and the words are the caption under it on a pinned note.
 */
type Step = [sign: string, words: string];

/** By category: its tone, whose photo hangs there, its motto, and three steps to its emblem. */
const plans: [tone: Gloss, who: () => Look, motto: string, emblem: string, ...steps: Step[]][] = [
  [
    'rose',
    () => streamer(2003),
    '让全城都认识你',
    'glowing-star',
    ['dress', '造型'],
    ['clapper-board', '作品'],
    ['megaphone', '宣传'],
  ],
  [
    'grape',
    () => streamer(2005),
    '今晚八点见！',
    'movie-camera',
    ['couch-and-lamp', '布置'],
    ['microphone', '开场'],
    ['wrapped-gift', '答谢'],
  ],
  [
    'mint',
    () => streamer(2002),
    '朋友多了路好走',
    'handshake',
    ['speech-balloon', '结识'],
    ['graduation-cap', '培训'],
    ['briefcase', '任职'],
  ],
  [
    'sky',
    () => streamer(2001),
    '好声音靠好装备',
    'headphone',
    ['studio-microphone', '配齐'],
    ['wrench', '保养'],
    ['gem-stone', '精炼'],
  ],
  [
    'gold',
    () => streamer(2004),
    '冠军只有一个',
    'trophy',
    ['light-bulb', '备战'],
    ['crossed-swords', '对决'],
    ['sports-medal', '上榜'],
  ],
  [
    'sky',
    () => streamer(2006),
    '开着爱车去直播',
    'racing-car',
    ['key', '提车'],
    ['gear', '改装'],
    ['chequered-flag', '兜风'],
  ],
  [
    'rose',
    () => soulMate(tables.beauty[0].id),
    '遇见懂你的人',
    'growing-heart',
    ['love-letter', '相识'],
    ['bouquet', '心意'],
    ['ferris-wheel', '约会'],
  ],
];

/**
 * Ids count from 1 and wrap round the seven plans, so 8 gives the first again. An id of 0 gives
 * index -1 and therefore undefined, on which the callers fail.
 */
const planOf = (id: number) => plans[(id - 1) % plans.length];

/** Where the steps are pinned. */
const routes = [
  [
    [226, 226],
    [318, 122],
    [424, 226],
  ],
  [
    [232, 118],
    [326, 228],
    [436, 214],
  ],
  [
    [232, 200],
    [334, 172],
    [440, 232],
  ],
];

/**
 * The head is centred on the given point, with its shadow to the lower right and a glint to the
 * upper left.
 */
const pin = (x: number, y: number, tone = '#ff3355') =>
  circle(x + 2, y + 3, 7, '#0d1a4a66') +
  circle(x, y, 7, down(shade(tone, 0.4), tone)) +
  circle(x - 2, y - 2, 2, '#ffffff');

/** Hangs from the middle of its upper edge. */
const paper = (x: number, y: number, turn: number, width: number, height: number, tone: string, on: string) =>
  group(
    `translate(${x} ${y}) rotate(${turn})`,
    rect(-width / 2 + 3, -4, width, height, '#0d1a4a59', 3) +
      rect(-width / 2, -9, width, height, down(shade(tone, 0.4), tone), 3) +
      on,
  );

/**
 * Drawn around the origin so that emblem and plan can set it down at their own place and size. It
 * reaches from about -62 at the top petal to 63 at the ribbon ends.
 */
function rosette(id: number) {
  // The two gaps skip the person and the motto; the fourth entry is the plan's emblem, not the
  // sign of one of its steps.
  const [tone, , , sign] = planOf(id);
  const [light, main, dark] = gloss[tone];
  // Order matters: the ribbon tails lie behind the petals, and the disc hides the inner halves of
  // the petals. Sixteen petals at 22.5 degrees close the full circle, alternating between two
  // golds.
  return (
    path('M-30 20 L-42 62 -24 54 -12 63 0 30 12 63 24 54 42 62 30 20Z', down(main, dark)) +
    all(16, i => group(`translate(0 -8) rotate(${i * 22.5})`, circle(0, 44, 10, i % 2 ? '#ffc02e' : '#ffdb70'))) +
    circle(0, -8, 42, down(shade(light, 0.6), light), outlined('#fff6d6')) +
    icon(sign, -30, -39, 60)
  );
}

/**
 * Set at the middle of 128, the rosette spans roughly 2 to 127 in height, so there is almost no
 * room to enlarge it.
 */
export const emblem = (id: number) => drawing(128, 128, standing(64, 64, 1, rosette(id)));

/**
 * Draws the board for one category: photo, three notes and the emblem as the target, joined by a
 * string. The plan holds its person as a function, so the look, and the beauty table behind one of
 * them, is read only when a board is drawn.
 */
export function plan(id: number) {
  const [tone, who, motto, , ...steps] = planOf(id);
  // The route is chosen by id modulo 3, apart from the choice of plan: id 1 takes the second
  // route, id 3 the first.
  const route = routes[id % routes.length];
  // The string runs from the photo through the three steps to the target. The first four points
  // are also where the papers hang; the last gets no pin, since the rosette stands there.
  const pins = [[104, 98], ...route, [440, 128]];
  // One colour per step. Like a route, this holds three entries, so a plan with a fourth step
  // would find no place to hang it.
  const notes = ['#fff09a', '#ffd0e4', '#c8f5dc'];
  const grid = all(20, i => `M${i * 25 + 17} 0 V350 M0 ${i * 25 + 12} H510`);
  // Coordinates are relative to the middle of the paper's upper edge. The photo is 108 wide on a
  // sheet of 124, leaving 8 on each side. The pose is replaced in a copy of the look.
  const photo =
    rect(-54, 2, 108, 118, down(gloss[tone][0], gloss[tone][1])) +
    place(bust({ ...who(), pose: 'relaxed' }, 108, 118, 340), -54, 2, 108) +
    text(0, 141, '榜样', 18);
  // The string goes under the papers and the pins go over them, so the pins must stay last. The
  // five bars grow with the square of their number, from 6 to 54 high, and their tops are worked
  // out backwards from a common foot at 330.
  return drawing(
    510,
    350,
    rect(0, 0, 510, 350, down('#2f6fd8', '#1d3f9f')) +
      stroke(grid, '#ffffff1f', 1) +
      rect(7, 7, 496, 336, 'none', 4, outlined('#ffffff73', 1.5)) +
      text(26, 58, nameOf('strategy', id), 38, '#ffffff', { at: 'start', rim: '#17307f' }) +
      text(190, 56, motto, 22, '#ffe9a0', { at: 'start' }) +
      stroke('M26 72 q80 -8 156 -1', '#ffe184', 4) +
      all(5, i => rect(66 + i * 18, 330 - (i + 2) ** 2 * 1.5, 12, (i + 2) ** 2 * 1.5, '#bfe6ff8c', 2)) +
      stroke('M62 312 Q110 304 134 270 m-13 3 l13 -3 2 13', '#ffe184', 3) +
      circle(440, 84, 62, 'none', `${outlined('#ffffffb3', 2.5)} stroke-dasharray="9 8"`) +
      stroke(`M${pins.map(([x, y]) => `${x + 1} ${y + 3}`).join('L')}`, '#0d1a4a59', 3) +
      stroke(`M${pins.map(at => at.join(' ')).join('L')}`, '#ff7f98', 4) +
      paper(104, 98, -4, 124, 160, '#fffaff', photo) +
      steps
        .map(([sign, words], i) =>
          paper(
            route[i][0],
            route[i][1],
            i % 2 ? -5 : 4,
            88,
            104,
            notes[i],
            icon(sign, -28, 8, 56) + text(0, 86, words, 20),
          ),
        )
        .join('') +
      standing(440, 90, 0.92, rosette(id)) +
      pins
        .slice(0, -1)
        .map(([x, y]) => pin(x, y))
        .join(''),
  );
}

/** The tab of a file. */
export const tab = (top: string, bottom: string, edge: string) =>
  drawing(
    146,
    72,
    path('M2 72 L10 20 Q12 6 26 6 H120 Q134 6 136 20 L144 72', down(top, bottom), outlined(edge, 2.5)) +
      stroke('M28 13 H118', '#ffffff40', 3),
  );

/**
 * The same line twice: the wider brown stroke leaves a rim of 2 on each side of the gold one.
 */
export const arrow = () =>
  drawing(28, 40, stroke('M7 7 L21 20 7 33', '#7d4a2a', 10) + stroke('M7 7 L21 20 7 33', '#ffd76a', 6));

/** A goal's index card. Its badge covers the target. */
export const goal = () =>
  drawing(
    676,
    98,
    rect(1, 4, 674, 94, '#120a2e66', 14) +
      rect(1, 1, 674, 93, down('#fffdf8', '#fdeed8'), 14, outlined('#ffffff', 1.5)) +
      path('M510 2 H661 q13 0 13 13 V80 q0 13 -13 13 H510Z', down('#f1e8ff', '#dccbfa')) +
      stroke('M108 50 H492', '#f0b8c8', 1.5) +
      stroke('M510 10 V86', '#9b7bff', 2, 'stroke-dasharray="2 8"') +
      [32, 24, 16, 8].map((r, i) => circle(52, 47, r, i % 2 ? '#fff4f8' : '#ff6fa8')).join(''),
  );

export const reached = () => drawing(40, 35, rect(0, 0, 40, 35, down('#124a30', '#0a3320'), 9));

/** By category, in the order of its goals. */
const goalSigns = [
  ['dress', 'world-map', 'newspaper', 'military-medal', 'smiling-face-with-hearts'],
  ['microphone', 'couch-and-lamp', 'party-popper', 'clipboard'],
  ['people-hugging', 'speech-balloon', 'graduation-cap', 'briefcase'],
  ['headphone', 'wrench', 'floppy-disk', 'gem-stone'],
  ['trophy', 'guitar', 'crown', 'package'],
  ['automobile', 'fuel-pump', 'glowing-star', 'balance-scale'],
  ['love-letter', 'wrapped-gift', 'ferris-wheel', 'shooting-star'],
];

/**
 * The id is the category times 100 plus the step, both counted from 1: 203 is category 2, step 3,
 * a party-popper in grape. Ids below 100 give category 0, which has no plan, and fail at the tone.
 */
export function goalBadge(id: number) {
  const [category, step] = [Math.floor(id / 100), id % 100];
  // Taking the tone from the plan keeps a badge in the colours of its category's board and emblem.
  const [light, main, dark] = gloss[planOf(category)[0]];
  // A step without a sign shows a bullseye: 205 does, as its row has four signs. So does 801,
  // whose tone wraps round to the first plan while its signs do not.
  return drawing(
    84,
    84,
    circle(42, 44, 39, '#2a1a4f40') +
      circle(42, 41, 39, down(light, main), outlined(dark, 1.5)) +
      circle(42, 41, 32, down(shade(light, 0.4), '#ffffff'), outlined('#ffffff', 2)) +
      stroke('M12 28 A33 33 0 0 1 32 9', '#ffffffb3', 2.5) +
      icon(goalSigns[category - 1]?.[step - 1] ?? 'bullseye', 17, 16, 50),
  );
}
