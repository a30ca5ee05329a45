/** The clubs, each one floor of the house. The host stands on the left, behind the counter. */
import {
  across,
  circle,
  crop,
  down,
  drawing,
  icon,
  outlined,
  oval,
  path,
  random,
  rect,
  stroke,
  text,
} from '../../drawing';
import { deep, shade, veil } from '../../palette';
import { skyline, stars } from '../../scenes';
import { all, at, crescent, darkBrass, glow, heart, mirrored, star } from '../../shapes';
import { bulb, glitter, neon, party } from '../../stage';

/**
 * `counter` is the height at which the counter begins. Walls end there, and things meant to stand
 * on it are drawn down to it.
 */
const [width, height, counter] = [680, 350, 226];

const wall = (...tones: string[]) => rect(0, 0, width, counter, down(...tones));
/**
 * Ten rows of twelve, the odd ones moved left by half a step: brick 13 lies at 31, 24. The last
 * row ends at 236, below the counter's edge, and `floor` crops it.
 */
const bricks = (tone: string) =>
  all(120, i => rect((i % 12) * 62 - (Math.floor(i / 12) % 2) * 31, Math.floor(i / 12) * 24, 58, 20, tone, 3));
/**
 * The shade comes after the bulb and covers its upper half, and its top at `y - 2` covers the end
 * of the cord.
 */
const pendant = (x: number, y: number, tone: string) =>
  stroke(`M${x} 0 V${y}`, '#3a2438', 2) +
  bulb(x, y + 20, 8) +
  path(`M${x - 22} ${y + 20} a22 22 0 0 1 44 0Z`, down(shade(tone, 0.3), tone));
/**
 * Starts above the ceiling, so that its narrow end stays out of sight, and spreads from 14 to 128.
 */
const beam = (x: number, turn: number, tone: string) =>
  at(x, -6, path('M-7 0 H7 L64 260 H-64Z', down(veil(tone, 0.7), veil(tone, 0))), 1, turn);
const board = (x: number, y: number, long: number, tone: string) =>
  rect(x, y, long, 7, down(shade(tone, 0.4), tone), 3);

/**
 * Puts a room behind its counter. The room is cropped at the counter's edge first, so a club may
 * draw past it, and the shadow under the ceiling falls on whatever the room holds. The tones of
 * the counter follow from `tone`, so a club passes a single colour for it.
 */
function floor(tone: string, room: string) {
  // Drawn for the left side; `mirrored` about the middle, 340, gives the right one, from 660 to
  // 680.
  const pillar =
    rect(0, 0, 20, height, across('#4a2a9a', '#9a7af0', '#5a36b8')) + all(5, i => bulb(10, 36 + i * 68, 3.5));
  // The pillars come last, over the ends of the room, the counter and the ledge at the bottom.
  return drawing(
    width,
    height,
    crop(0, 0, width, counter, room) +
      rect(0, 0, width, 26, down('#15083380', '#15083300')) +
      rect(0, counter, width, height - counter, down(deep(tone, 0.45), deep(shade(tone, -0.5), 0.6))) +
      all(32, i => rect(24 + i * 20, counter, 9, 112, '#ffffff08')) +
      rect(0, counter - 2, width, 9, down(shade(tone, 0.75), shade(tone, 0.15))) +
      rect(0, 336, width, 14, down('#d9c6ff', '#7c56d8 35', '#4a2a9a')) +
      mirrored(width / 2, pillar),
  );
}

function cafe() {
  // Six flaps of 28 make 168, which reaches 6 past the window on either side.
  const awning = all(6, i => path(`M${476 + i * 28} 78 h28 v20 a14 12 0 0 1 -28 0Z`, i % 2 ? '#fff6ea' : '#e8586a'));
  // Drawn from its own corner and 76 high, so `at(228, 150, …)` sets its foot at 226, right on the
  // counter.
  const machine =
    rect(0, 8, 34, 68, across('#1f6a58', '#4fc0a0', '#1f6a58'), 6) +
    rect(0, 0, 92, 32, across('#aab0cc', '#ffffff', '#9aa0c0'), 8) +
    rect(0, 68, 98, 8, '#59619f', 3) +
    circle(18, 16, 9, '#fff6ea', outlined('#59619f', 2)) +
    stroke('M18 16 l4 -5 M44 12 h36 M44 20 h36', '#59619f', 2) +
    rect(52, 32, 22, 9, '#59619f', 3) +
    stroke('M74 37 h30', '#4a2434', 6) +
    stroke('M63 42 v10', '#7a4526', 3) +
    path('M51 51 h24 q0 17 -12 17 t-12 -17Z', '#ffffff', outlined('#b98a6a', 1.5)) +
    stroke('M75 54 q9 3 -2 9', '#ffffff', 3);
  // The wall, the bricks and the window go first, then the view, cropped to the inside of the
  // frame, and the bar over it. The awning follows, to hide the window's upper edge. The icons end
  // at 228, just past the counter's edge, so they seem to stand on it.
  return floor(
    '#b8703f',
    wall('#e0a070', '#ffe2b8') +
      bricks('#a8502a21') +
      rect(482, 84, 156, 128, down('#6a4fd0', '#ffa8c8'), 6, outlined('#7a4526', 7)) +
      crop(486, 88, 148, 120, at(480, 0, skyline(random('corner'), 420, 150, '#5a3fa8', '#ffe9a0'), 0.5)) +
      stroke('M560 84 V212', '#7a4526', 5) +
      awning +
      rect(352, 86, 108, 92, '#35463f', 6, outlined('#a86a38', 6)) +
      text(406, 112, '今日特调', 19, '#ffe9a0') +
      stroke('M366 130 h48 m14 0 h16 M366 146 h38 m24 0 h16 M366 162 h52 m10 0 h16', '#ffffffb3', 3) +
      at(228, 150, machine) +
      icon('hot-beverage', 346, 178, 50) +
      icon('shortcake', 404, 180, 48) +
      icon('potted-plant', 590, 156, 72) +
      pendant(52, 26, '#2f8a72') +
      pendant(232, 52, '#2f8a72') +
      pendant(616, 22, '#2f8a72'),
  );
}

function arcade() {
  // The number picks the tone, the title and the icon from three lists of four, which must stay
  // equally long. Cabinets are 104 apart and 96 wide at the foot, which leaves 8 between them.
  const cabinet = (i: number) => {
    const tone = ['#ff4f97', '#22aef5', '#ffab1f', '#25c48d'][i];
    // The glow comes first, to lie behind the case. The screen, the panel and its buttons are then
    // laid on the case in turn.
    return at(
      244 + i * 104,
      84,
      glow(44, 62, 84, tone, 0.6) +
        path('M4 0 H84 V96 L92 116 V146 H-4 V116 L4 96Z', down(shade(tone, 0.2), deep(tone, 0.5))) +
        rect(10, 5, 68, 18, '#fffbe6', 4) +
        text(44, 20, ['GO!', 'GOAL', 'HERO', 'JUMP'][i], 15, deep(tone)) +
        rect(11, 29, 66, 62, down('#0e0a30', deep(tone, 0.6)), 7, outlined('#ffffff80', 2)) +
        icon(['mushroom', 'soccer-ball', 'rocket', 'ghost'][i], 22, 37, 44) +
        path('M4 98 H84 L92 118 H-4Z', '#241250') +
        stroke('M22 110 V98', '#ffffff', 3) +
        circle(22, 96, 6, '#ff3355') +
        all(3, n => oval(46 + n * 13, 109, 5, 3.5, party[n])),
    );
  };
  return floor(
    '#4f5fe8',
    wall('#170e4a', '#3a2aa0') +
      stroke(all(18, i => `M${i * 40} 0 V226 `) + all(6, i => `M0 ${i * 40} H680 `), '#7fe3ff21', 1.5) +
      neon('M20 60 H60 L84 30 H250 M590 30 H620 L640 56 H670', '#4fe0ff', 4) +
      neon('M20 150 l24 -24 v48 l24 -24', '#ff7fd0', 4) +
      glow(130, 130, 140, '#7fe3ff', 0.5) +
      all(4, cabinet),
  );
}

function bar() {
  // Two cones, the lower one larger: radius 15 at 140 and 23 at 190. The box ends at 228, so the
  // counter cuts it off cleanly.
  const speaker = (x: number) =>
    rect(x, 112, 62, 116, down('#3a2a55', '#1a1030'), 7, outlined('#7a5fa8', 2)) +
    all(
      2,
      i =>
        circle(x + 31, 140 + i * 50, 15 + i * 8, '#0e0820', outlined('#c9a2ff', 3)) +
        circle(x + 31, 140 + i * 50, 6 + i * 2, '#7a5fa8'),
    );
  const record = (x: number, y: number, tone: string) =>
    circle(x, y, 25, '#1a1030') + circle(x, y, 18, 'none', outlined('#ffffff30', 1.5)) + circle(x, y, 9, tone);
  // The bars and the beams lie behind the speakers and the instruments. The beams turn by -24 and
  // 24 degrees, towards each other.
  return floor(
    '#c2387a',
    wall('#35103f', '#8a2460') +
      bricks('#ffffff12') +
      record(52, 50, '#ffe27a') +
      record(226, 62, '#7fe3ff') +
      record(622, 52, '#ff7fb8') +
      all(16, i => {
        // Looks random but is the same each time: bar 1 is 67, bar 2 is 34, and the rest lies
        // between 30 and 99.
        const tall = 30 + ((i * 37) % 70);
        // The 26 added to the height brings each foot to 226, the counter, whatever the top: bar 1
        // runs from 133 down to it.
        return rect(312 + i * 16, 200 - tall, 11, tall + 26, down('#ffe27ab3', '#ff4f9780'), 4);
      }) +
      beam(250, -24, '#7fe3ff') +
      beam(610, 24, '#ffe27a') +
      glow(130, 130, 140, '#ff9cc8', 0.55) +
      speaker(240) +
      speaker(586) +
      icon('guitar', 300, 114, 116) +
      icon('drum', 404, 136, 96) +
      icon('saxophone', 490, 130, 98),
  );
}

function salon() {
  // Drawn around its middle, so `x` is the centre of the alcove. That is 134 high and set at 92,
  // which brings its foot to 226. The stand and the bust go before the gown, which covers all but
  // their ends.
  const gown = (x: number, tone: string) =>
    at(
      x,
      92,
      path('M-46 134 V30 a46 40 0 0 1 92 0 V134Z', down('#ffffff', '#ffe6f2'), outlined('#e8b04f', 4)) +
        stroke('M0 8 V134', '#c9862b', 4) +
        circle(0, 8, 6, darkBrass) +
        path('M-16 22 Q0 12 16 22 L10 52 H-10Z', '#f3dcc8') +
        path(
          'M-15 30 Q-7 25 0 34 Q7 25 15 30 L9 58 C30 76 38 102 40 120 Q0 134 -40 120 C-38 102 -30 76 -9 58Z',
          down(shade(tone, 0.35), tone, deep(tone)),
        ) +
        stroke('M-4 64 Q-18 92 -18 122 M4 64 Q18 92 18 122', '#ffffff66', 2) +
        rect(-11, 54, 22, 6, darkBrass, 3),
    );
  // Each board is laid after its icon and over the icon's last 2, so the thing stands on it: the
  // first icon ends at 86, and its board begins at 84. The mirror at the left is centred on the
  // host's place.
  return floor(
    '#d8609a',
    wall('#f7b8d8', '#ffeaf4') +
      all(17, i => rect(i * 40, 0, 20, counter, '#ffffff47')) +
      oval(130, 124, 88, 108, down('#e6f4ff', '#c9b8f5'), outlined('#e8b04f', 7)) +
      gown(296, '#ff4f97') +
      gown(402, '#7c4dff') +
      gown(508, '#22b8d5') +
      all(
        3,
        i =>
          icon(['womans-hat', 'handbag', 'high-heeled-shoe'][i], 586, 36 + i * 62, 50) +
          board(570, 84 + i * 62, 82, '#d9982f'),
      ) +
      glitter('salon', 12, 20, 200, width),
  );
}

function lounge() {
  // The stars draw first, then the skyline; swapping them would change both.
  const next = random('lounge');
  // 24 high from rim to foot. The tower sets its rows 25 apart, so a glass stands on the rims of
  // those below.
  const glass = (x: number, y: number) =>
    path(`M${x - 13} ${y} h26 q0 13 -13 13 t-13 -13Z`, down('#fffbe6', '#ffc94d')) +
    stroke(`M${x} ${y + 13} v11 m-7 0 h14`, '#fff6d0', 2.5);
  // Cover the foot of the skyline, which is scaled to 0.58 and so ends near 220. They are 62 apart
  // and 116 wide, and overlap without a gap.
  const clouds = all(12, i => oval(i * 62, 222 - (i % 3) * 9, 58, 24, down('#ffffffd9', '#c9b8ffb3')));
  // From far to near: sky, moon, city, clouds, window bars, then the furniture. Row `row` of the
  // tower has `row + 1` glasses and starts 14 further left, half a step, so four rows make ten
  // glasses centred on 560. The sofa's arms are mirrored about its middle, 375.
  return floor(
    '#2f5fb8',
    wall('#101a5a', '#4a4fc0', '#f0a0c8') +
      stars(next, 50, 150) +
      glow(612, 56, 70, '#fff6d0') +
      crescent(612, 56, 24, '#fff6d0') +
      at(0, 0, skyline(next, 380, 170, '#2f2f8a', '#ffe9a0', 60, 1200), 0.58) +
      clouds +
      all(5, i => rect(96 + i * 140, 0, 6, counter, darkBrass)) +
      all(4, row => all(row + 1, i => glass(560 - row * 14 + i * 28, 124 + row * 25))) +
      rect(290, 164, 170, 62, down('#e0506a', '#8a1f48'), 22) +
      all(4, i => circle(321 + i * 36, 186, 3, '#ffd76a')) +
      mirrored(375, rect(274, 188, 34, 44, down('#f06a80', '#9a2448'), 15)) +
      icon('bottle-with-popping-cork', 452, 160, 66),
  );
}

function theatre() {
  // Four folds for the left side. They are 24 apart at the top, 12 where they are gathered at 160,
  // and 14 at the foot, so the cloth seems tied there.
  const curtain = all(4, i =>
    path(
      `M${84 - i * 24} 0 h28 Q${104 - i * 24} 110 ${50 - i * 12} 160 L${60 - i * 14} 230 h-28 Q${60 - i * 22} 110 ${84 - i * 24} 0Z`,
      across('#7a1248', '#f0486a', '#8a1440'),
    ),
  );
  // The middle pipe begins highest, at 96, and each step outwards is 15 lower. The length stays
  // 140, so the feet differ, but even the shortest reach, 236, lies below the counter's edge and
  // is cropped.
  const pipes = all(9, i =>
    rect(348 + i * 17, 96 + Math.abs(i - 4) * 15, 13, 140, across('#c9862b', '#fff1b8', '#c9862b'), 6),
  );
  // The curtain comes after the stage and the instruments, to frame them. The scallops come last:
  // ten of 68 span the 680 and hide the tops of the folds and of the cords.
  return floor(
    '#8a2a6a',
    wall('#120a40', '#4a2aa8') +
      stars(random('theatre'), 90, counter) +
      glow(424, 190, 190, '#ffd76a', 0.55) +
      all(3, i => circle(424, 236, 110 + i * 26, 'none', outlined(veil('#ffd76a', 0.7 - i * 0.2), 4))) +
      pipes +
      all(
        4,
        i =>
          stroke(`M${[236, 290, 556, 590][i]} 0 V${90 + (i % 2) * 40}`, '#ffe9a080', 1.5) +
          star([236, 290, 556, 590][i], 100 + (i % 2) * 40, 15, darkBrass),
      ) +
      beam(130, 0, '#fff6d0') +
      icon('violin', 262, 156, 72) +
      icon('performing-arts', 520, 160, 68) +
      mirrored(width / 2, curtain) +
      all(10, i => path(`M${i * 68} 0 q34 38 68 0Z`, down('#8a1440', '#e0385f'), outlined('#ffd76a', 2.5))),
  );
}

/** By the rows of `talent_fight`. */
export const clubs = [cafe, arcade, bar, salon, lounge, theatre];

/**
 * The same floor with nothing in it, so it has the clubs' size and counter and can stand in the
 * place of one.
 */
export const vacant = () => floor('#6a5a9a', wall('#2a1a4f', '#4a3a7a') + bricks('#ffffff0d'));

// The house and its street

export const shutter = () =>
  drawing(
    640,
    336,
    all(14, i => rect(0, i * 24, 640, 24, down('#8f7fc8', '#6a58a8 30', '#4f3f8a 88', '#2f2260'))) +
      rect(0, 0, 640, 336, across('#15083380', '#15083300', '#15083380')) +
      glow(320, 160, 170, '#ffd0e4', 0.35) +
      at(130, 170, text(0, 0, '敬请', 58, '#ff9cc8', { rim: '#35188f' }), 1, -8) +
      at(510, 190, text(0, 0, '期待', 58, '#8fe0ff', { rim: '#35188f' }), 1, 7) +
      star(214, 80, 18, '#ffe27a') +
      heart(440, 250, 18, '#ff9cc8') +
      rect(270, 304, 100, 12, down('#ffffff', '#8f7fc8'), 6),
  );

/**
 * One flat, half clear tone without an edge or a pattern, so stretching it changes nothing.
 */
export const unlit = () => drawing(16, 16, rect(0, 0, 16, 16, '#150833a8'), { grid: '4,4,4,4' });

/**
 * The bow is stroked twice, 17 wide and then 11, which leaves a dark rim of 3 on both sides. The
 * body is drawn later and starts at 50, so it covers the ends of the bow at 56.
 */
export const padlock = () =>
  drawing(
    106,
    120,
    stroke('M28 56 V36 a25 25 0 0 1 50 0 V56', '#4a3a7a', 17) +
      stroke('M28 56 V36 a25 25 0 0 1 50 0 V56', '#e6def7', 11) +
      rect(8, 50, 90, 66, darkBrass, 16, outlined('#a8600a', 3)) +
      rect(16, 56, 74, 14, '#ffffff66', 7) +
      star(53, 87, 19, '#7a3d00'),
  );

/**
 * The neon traces the plate's own edge, 272 × 54 with ends of radius 27, so both must change
 * together. The stars stand at 42 and 258, and the space between them stays free.
 */
export const sign = () =>
  drawing(
    300,
    76,
    stroke('M70 0 V14 M230 0 V14', '#d9c6ff', 3) +
      rect(14, 12, 272, 54, '#241250eb', 27) +
      neon('M41 12 H259 a27 27 0 0 1 0 54 H41 a27 27 0 0 1 0 -54Z', '#ff7fc0', 3.5) +
      mirrored(150, star(42, 39, 10, '#ffe27a')),
  );

export function night() {
  const next = random('club street');
  // The far houses are higher and lighter and go first; the near ones, 220 against 420, leave
  // their upper parts in sight.
  return drawing(
    720,
    1280,
    rect(0, 0, 720, 1280, down('#1c1058', '#5a2fc0 60', '#e878b8')) +
      stars(next, 90, 800) +
      skyline(next, 1180, 420, '#4a2aa0', '#ffe9a0') +
      skyline(next, 1200, 220, '#2f1a72', '#ffe9a0'),
  );
}

export function street() {
  const post = (x: number) =>
    rect(x - 3, 34, 6, 46, darkBrass, 3) + circle(x, 32, 7, darkBrass) + oval(x, 80, 13, 4, '#c9862b');
  // The rope hangs 15 deep in the middle. It goes before the posts, which hide its ends.
  const rope = (x: number) => stroke(`M${x} 40 q36 30 72 0`, '#ff4f6f', 5) + post(x) + post(x + 72);
  // The joints of the paving are 56 apart at the back and 70 in front, both counted from 360, so
  // the middle one is upright. The carpet and the pair of ropes share that middle: the ropes span
  // 168 to 240 and, mirrored, 480 to 552.
  return drawing(
    720,
    120,
    rect(0, 12, 720, 108, down('#6a4ab8', '#2f1a72')) +
      stroke(
        `${all(15, i => `M${i * 56 - 32} 14 L${(i - 7) * 70 + 360} 120 `)} M0 46 H720 M0 86 H720`,
        '#ffffff1a',
        2,
      ) +
      rect(0, 8, 720, 8, down('#efe4ff', '#9a7af0')) +
      path('M290 16 H430 L480 120 H240Z', down('#c2285a', '#ff5f86'), outlined('#ffd76a', 3)) +
      star(360, 70, 26, darkBrass) +
      mirrored(360, rope(168)) +
      icon('potted-plant', 14, 14, 80) +
      icon('cat', 96, 48, 56),
  );
}

/**
 * The awning flares: five stripes of 16 at the top become 22 at the hem, from 5 to 115, wider than
 * the stall. It and the sign come after the goods, to lie in front of them.
 */
export const kiosk = () =>
  drawing(
    120,
    110,
    rect(14, 28, 92, 76, down('#ffe2b8', '#e0a070'), 6) +
      icon('wrapped-gift', 24, 38, 36) +
      icon('teddy-bear', 60, 38, 36) +
      all(5, i => path(`M${20 + i * 16} 4 h16 L${27 + i * 22} 28 a11 10 0 0 1 -22 0Z`, i % 2 ? '#fff6ea' : '#ff4f97')) +
      rect(8, 72, 104, 34, down('#8f6bf0', '#4f24c9'), 8, outlined('#ffd76a', 2)) +
      text(60, 97, '商店', 22, '#ffffff'),
  );

/** Paper around a window, through which the photo shows. */
export const snapshot = () =>
  drawing(
    600,
    500,
    path('M14 498 Q596 502 596 484 V20 H592 V490 H14Z', '#15083366') +
      path(
        'M18 4 H582 Q594 4 594 16 V478 Q594 490 582 490 H18 Q6 490 6 478 V16 Q6 4 18 4Z M30 28 V408 H570 V28Z',
        down('#ffffff', '#fff0e6'),
      ) +
      rect(30, 28, 540, 380, 'none', 2, outlined('#dcc8f7', 3)),
  );

/**
 * Both are drawn around 0,0, so that `at` tilts each about its own middle. The small one comes
 * second and lies in front.
 */
export const hearts = () =>
  drawing(
    120,
    110,
    at(50, 60, heart(0, 0, 40, down('#ff9cc8', '#ff3f7f'), outlined('#ffffff', 1.4)), 1, -12) +
      at(94, 30, heart(0, 0, 20, darkBrass, outlined('#ffffff', 2)), 1, 18),
  );

/** Lies over the awards, of which only the first two fit: they slide on beneath its right end. */
export const awardSlot = () =>
  drawing(
    198,
    97,
    path('M176 2 H184 q12 0 12 12 V83 q0 12 -12 12 H176Z', '#241250') +
      rect(2, 2, 194, 93, 'none', 13, outlined('#ffd76ab3', 2)) +
      stroke('M182 39 l8 9.5 -8 9.5', '#ffd76a', 3.5),
  );
