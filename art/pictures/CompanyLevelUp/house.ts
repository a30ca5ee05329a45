/** The company's house, storey by storey, and the square on which it is celebrated. */
import {
  across,
  circle,
  crop,
  down,
  drawing,
  group,
  icon,
  outlined,
  oval,
  path,
  place,
  radial,
  random,
  rect,
  stroke,
  text,
  times,
} from '../../drawing';
import { bust, fullFigure } from '../../figures/figure';
import { plant } from '../../furniture';
import { deep, shade, veil } from '../../palette';
import { streamer } from '../../people';
import { cloud, skyline, stars, tree } from '../../scenes';
import { all, sparkle, standing } from '../../shapes';

// A storey is drawn from the middle of its foot.

const wall = (width: number, height: number, tone: string) =>
  rect(-width / 2, -height, width, height, across(shade(tone, 0.3), `${tone} 30`, `${tone} 80`, deep(tone, 0.3))) +
  rect(-width / 2, -height + 12, width, 12, down('#2a1a4f4d', '#2a1a4f00')) +
  rect(-width / 2 - 9, -height, width + 18, 13, down('#ffffff', '#e3d2ff'), 5);

/**
 * The box measures the glass alone; the frame reaches 4 beyond it on each side. Nothing here clips
 * the inside, which lies over the glass and under the slanting gleam, so callers have to make it
 * fit. On a pane 100 wide the gleam runs from 60 to 80 at the top and from 20 to 40 at the foot.
 */
const pane = (x: number, y: number, width: number, height: number, inside = '') =>
  rect(x - 4, y - 4, width + 8, height + 8, '#fffaff', 7) +
  rect(x, y, width, height, down('#fff7d0', '#ffc070'), 4) +
  inside +
  path(`M${x + width * 0.6} ${y} h${width * 0.2} l${-width * 0.4} ${height} h${-width * 0.2}z`, '#ffffff38');

/**
 * The pose stands after the spread, so it replaces any that the streamer brings along. The bust is
 * made in the size of the glass and placed on its corner.
 */
const atWindow = (id: number, x: number, y: number, width: number, height: number) =>
  pane(x, y, width, height, place(bust({ ...streamer(id), pose: 'relaxed' }, width, height, 330), x, y, width));

/**
 * Two rings of the same radius make the lamp: the white one, 5 wide, leaves a pink edge of 2 on
 * either side of the 9 below it. The stand comes earlier, so the ring hides its upper end.
 */
const ringLight = (x: number, y: number) =>
  circle(x, y, 34, radial('#ffffff', '#ffffff00')) +
  stroke(`M${x} ${y + 16} v26 m-12 14 l12 -14 12 14`, '#5b4a86', 3) +
  circle(x, y, 16, 'none', outlined('#ff7fb5', 9)) +
  circle(x, y, 16, 'none', outlined('#ffffff', 5)) +
  rect(x - 4, y - 7, 8, 14, '#5b4a86', 2);

/**
 * Here x is the left edge. Six stripes of 20 make 120, so over a pane 100 wide it starts 10
 * further left: panes at -164 and 64 get awnings at -174 and 54.
 */
const awning = (x: number) =>
  rect(x + 2, -104, 116, 16, down('#2a1a4f4d', '#2a1a4f00')) +
  all(6, i =>
    path(
      `M${x + i * 20} -126 h20 v22 a10 9 0 0 1 -20 0z`,
      i % 2 ? down('#ffffff', '#ffe6f2') : down('#ff8fc4', '#f03f8b'),
    ),
  );

/**
 * The bricks lie in four rows of 11, with odd rows shifted by 6. Number 12 is in row 1, column 1,
 * at x -182 + 33 + 6 = -143 and y -146 + 34 = -112. They follow the wall at once, so that windows,
 * door and sign cover those in their way.
 */
const studio = () =>
  wall(370, 170, '#ffc9a8') +
  all(44, i =>
    rect(-182 + (i % 11) * 33 + (Math.floor(i / 11) % 2) * 6, -146 + Math.floor(i / 11) * 34, 22, 7, '#ffffff30', 2),
  ) +
  rect(-185, -22, 370, 22, down('#b98ad8', '#8b62c0')) +
  pane(-164, -104, 100, 72, ringLight(-114, -78) + icon('studio-microphone', -160, -64, 30)) +
  atWindow(2003, 64, -104, 100, 72) +
  awning(-174) +
  awning(54) +
  pane(-36, -100, 72, 96, stroke('M0 -100 V-4', '#fffaff', 4) + stroke('M-8 -58 v16 M8 -58 v16', '#c77700', 3)) +
  rect(-46, -148, 92, 34, down('#ff6f8f', '#e0244f'), 17, outlined('#ffffff')) +
  text(0, -124, '直播中', 20, '#ffffff') +
  rect(-52, -6, 104, 6, '#fffaff', 2) +
  plant(-190, 0, 0.55) +
  plant(190, 0, 0.55);

/**
 * The 28 bars run from -162 to 162 as separate pieces of one path, so a single stroke draws them.
 * The rail comes after the windows because it crosses their lower frames.
 */
const rooms = () =>
  wall(320, 120, '#ff9cc8') +
  [2001, 2002, 2004, 2005].map((id, i) => atWindow(id, -142 + i * 75, -88, 58, 60)).join('') +
  rect(-166, -32, 332, 5, '#ffffff', 2) +
  stroke(
    all(28, i => `M${-162 + i * 12} -28 V0`),
    '#ffffff',
    2.5,
  ) +
  [-174, 174].map(x => plant(x, 0, 0.45, '#8fe0ff')).join('');

/**
 * Bulbs 0 to 11 sit on the upper edge of the plate at -108, bulbs 12 to 23 on the lower one at
 * -46. If the plate moves or grows, both numbers have to follow.
 */
const sign = () =>
  wall(290, 130, '#9b7bff') +
  all(6, i => pane(-126 + i * 44, -34, 32, 24)) +
  oval(0, -76, 190, 56, radial('#ff7fd0a6', '#ff7fd000')) +
  rect(-128, -108, 256, 62, down('#2a1a4f', '#4b2a8f'), 16, outlined('#ffd76a', 4)) +
  all(24, i => circle(-110 + (i % 12) * 20, i < 12 ? -108 : -46, 3.5, '#fffbe6')) +
  text(0, -62, '星光直播', 41, '#ffffff', { rim: '#ff4fb0' }) +
  [-108, 108].map(x => sparkle(x, -77, 11, '#ffe184')).join('');

/**
 * The case leaves a rim of 6 round the picture, 228 by 108 against 216 by 96. The bust is made 96
 * high and placed at -112, the picture's upper edge, to match it.
 */
const screen = () =>
  wall(256, 140, '#5fb4ff') +
  rect(-114, -118, 228, 108, '#2a1a4f', 8) +
  rect(-108, -112, 216, 96, across('#7c4dff', '#ff7fc0', '#ffd08a'), 4) +
  place(bust(streamer(2006), 130, 96, 330), -104, -112, 130) +
  [icon('red-heart', 36, -62, 36), icon('sparkling-heart', 70, -84, 26), icon('wrapped-gift', 74, -48, 26)].join('') +
  rect(22, -105, 52, 20, '#ff3355', 10) +
  text(48, -89, 'LIVE', 15, '#ffffff');

/**
 * Lights 11 cells of a grid of 6 by 5. The columns repeat after 3 steps and the rows after 5, so
 * no cell comes twice before step 15, which would double its half-clear paint. Cell 4 falls in
 * column 4, row 2, at x 30.4 and y -91.6. The bars come later and hide the seams.
 */
const glass = () =>
  wall(204, 170, '#7f8cff') +
  rect(-92, -150, 184, 146, down('#8fe0ff', '#d6a8ff', '#ffb0c8', '#ffe0a8')) +
  all(11, i => rect(-92 + ((i * 4) % 6) * 30.6, -150 + ((i * 3) % 5) * 29.2, 30, 29, '#fff7d099')) +
  path('M10 -150 h40 l-80 146 h-40z M64 -150 h12 l-80 146 h-12z', '#ffffff4d') +
  stroke(all(7, i => `M${-92 + i * 30.6} -150 V-4`) + all(5, i => `M-92 ${-121 + i * 29.2} H92`), '#f3eaff', 2.5) +
  [-116, 116].map(x => tree(x, 0, 0.24, '#5fd09a')).join('');

/**
 * Ten corners, 36 degrees apart, alternate between reach 54 and 24. The minus before the cosine
 * puts the first at the top: 0.0 -54.0, then 14.1 -19.4. The list stays unjoined until crown links
 * it with L into a closed path.
 */
const starPoints = times(10, i => {
  const [turn, reach] = [(i * Math.PI) / 5, i % 2 ? 24 : 54];
  return `${(Math.sin(turn) * reach).toFixed(1)} ${(-Math.cos(turn) * reach).toFixed(1)}`;
});

/**
 * The small wall stands at -50 on a wall 52 high, so they overlap by 2 and leave no gap. The spire
 * is drawn first: the small wall hides its foot at -76 and the star its tip at -126.
 */
const crown = () =>
  circle(0, -138, 100, radial('#fff3b0e6', '#fff3b000')) +
  path('M-26 -76 L0 -126 26 -76Z', across('#fff0b0', '#d98f00')) +
  standing(0, -50, 1, wall(90, 32, '#ffc94d')) +
  wall(150, 52, '#ffb82e') +
  all(5, i => pane(-60 + i * 26, -30, 16, 22)) +
  standing(0, -138, 1, path(`M${starPoints.join('L')}Z`, down('#fffbe0', '#ffc02e'), outlined('#e08a00', 4))) +
  sparkle(-64, -160, 12) +
  sparkle(66, -112, 9);

/**
 * The order is the level, counted from 1. For the first five, height repeats the height given to
 * wall, so change both together.
 */
export const storeys = [
  { height: 170, draw: studio },
  { height: 120, draw: rooms },
  { height: 130, draw: sign },
  { height: 140, draw: screen },
  { height: 170, draw: glass },
  { height: 190, draw: crown },
];

/**
 * The level must be a whole number from 1 to 6; for any other the lookup gives undefined and
 * taking it apart throws.
 */
export function storey(level: number) {
  const { height, draw } = storeys[level - 1];
  // The extra 50 leaves air above for what outgrows the stated height: the crown's star reaches
  // 138 + 54 = 192, against 190.
  const room = height + 50;
  return drawing(440, room, standing(220, room, 1, draw()), { scale: level < 4 ? 2 : 1.5 });
}

/**
 * Sixteen rays of 22.5 degrees close the circle. Each is drawn straight down from the origin, then
 * turned and moved to the centre. With r 62, even rays end at 50.8 with a dot at 62, odd ones at
 * 38.4 with a dot at 47.1.
 */
const firework = (x: number, y: number, r: number, tone: string) =>
  circle(x, y, r * 1.3, radial(veil(tone, 0.3), veil(tone, 0))) +
  all(16, i =>
    group(
      `translate(${x} ${y}) rotate(${i * 22.5})`,
      stroke(`M0 ${r * 0.3} V${r * (i % 2 ? 0.62 : 0.82)}`, tone, 2.5) +
        circle(0, r * (i % 2 ? 0.76 : 1), 3, '#ffffff'),
    ),
  );

export function square() {
  // The stars and both skylines take from this one source in turn, so a change to an earlier one
  // can alter those after it.
  const next = random('company square');
  // The joints fan out from 60 apart at the horizon to 190 apart at the foot, which gives the
  // ground its depth. Joint 6 stays upright at 360, while joint 0 runs from 0 to -780, outside the
  // picture.
  const paving = all(13, i => `M${i * 60} 780 L${360 + (i - 6) * 190} 1280`);
  return drawing(
    720,
    1280,
    rect(0, 0, 720, 790, down('#231560', '#6a3fd0 40', '#f078c0 78', '#ffd7a0')) +
      stars(next, 70, 420) +
      firework(92, 250, 62, '#ffd76a') +
      firework(630, 300, 74, '#ff9cd8') +
      firework(560, 190, 36, '#8fe0ff') +
      cloud(90, 440, 1, '#ffc0e0') +
      cloud(650, 470, 0.8, '#ffd0d8') +
      skyline(next, 780, 300, '#a47ae0', null, 60) +
      skyline(next, 790, 200, '#6c48bc', '#ffe9a8') +
      tree(30, 790, 0.85, '#3fb890') +
      tree(692, 790, 0.9, '#3fb890') +
      rect(0, 780, 720, 500, down('#c9a2ee', '#6c48bc 35', '#231560')) +
      stroke(`${paving}M0 806 H720 M0 850 H720 M0 920 H720`, '#ffffff26', 2) +
      oval(360, 800, 360, 46, radial('#fff0c0b3', '#fff0c000')) +
      crop(0, 788, 720, 130, path('M316 788 H404 L470 918 H250Z', down('#ff4f7f', '#c8205a'), outlined('#ffd76a', 4))),
  );
}

const cheering = (id: number, x: number, y: number, width: number, pose: 'cheer' | 'wave') =>
  place(fullFigure({ ...streamer(id), pose, mood: 'laugh' }), x, y, width);

/**
 * In either pair the inner figure comes second and so stands in front of the outer one, whose box
 * it overlaps. The middle, from 198 to 522, stays empty.
 */
export const friends = () =>
  drawing(
    720,
    280,
    cheering(2002, -8, 4, 128, 'wave') +
      cheering(2001, 66, 14, 132, 'cheer') +
      cheering(2004, 596, 4, 128, 'wave') +
      cheering(2005, 522, 14, 132, 'cheer'),
  );

/**
 * Paper and balloons pick with i % 5, so a shorter list would yield undefined and a longer one
 * would leave its tail unused.
 */
const festive = ['#ff5f8f', '#ffc93d', '#5fc8ff', '#b58cff', '#5fd8a8'];

/** Balloons, two of which carry a greeting, in a rain of paper. */
export function balloons() {
  const next = random('balloons');
  // The string starts at y + r, inside the body, which reaches 1.05 r down; the body is drawn
  // later and hides that end.
  const balloon = (x: number, y: number, r: number, tone: string) =>
    stroke(`M${x} ${y + r} q-9 26 0 48 t0 40`, '#ffffff99', 1.5) +
    path(`M${x} ${y + r} l6 12 h-12z`, deep(tone, 0.15)) +
    oval(x, y, r * 0.88, r * 1.05, down(shade(tone, 0.4), tone, deep(tone, 0.15))) +
    oval(x - r * 0.34, y - r * 0.42, r * 0.16, r * 0.26, '#ffffffa6');
  // The words run downwards, one character per line, at 166, 208, 250 and 292. The banner's notch
  // is at 304, so four characters are the most it holds.
  const greeting = (x: number, words: string) =>
    balloon(x, 56, 48, '#ff4668') +
    path(`M${x - 28} 124 h56 v196 l-28 -16 -28 16z`, down('#ff4668', '#d01848'), outlined('#ffd76a')) +
    [...words].map((word, i) => text(x, 166 + i * 42, word, 36, '#fff0b0')).join('');
  // The row of seven rises to an arch, with odd balloons 26 lower: the ends are at y 170, the
  // middle one at 170 - 90 + 26 = 106.
  return drawing(
    720,
    340,
    all(50, i =>
      group(
        `translate(${Math.round(next() * 720)} ${Math.round(next() * 330)}) rotate(${i * 47})`,
        rect(-6, -3, 12, 6, festive[i % 5], 2),
      ),
    ) +
      all(7, i => balloon(195 + i * 55, 170 - Math.sin((i * Math.PI) / 6) * 90 + (i % 2) * 26, 27, festive[i % 5])) +
      greeting(100, '开业大吉') +
      greeting(620, '人气长虹'),
  );
}

export const ribbon = () =>
  drawing(232, 44, path('M0 4 Q110 30 232 12 V34 Q110 52 0 26Z', down('#ff7f98', '#e01848'), outlined('#ffd76a', 2)));

/**
 * Eight loops turn about (55, 46); the knot at the same point comes last and covers where they
 * meet.
 */
export const bow = () =>
  drawing(
    110,
    110,
    path('M50 50 L22 104 40 98 48 108 55 70 62 108 70 98 88 104 60 50Z', '#d01848') +
      all(8, i =>
        group(
          `translate(55 46) rotate(${i * 45})`,
          oval(0, -22, 15, 20, down('#ff8fa8', '#e01848'), outlined('#b01040', 1.5)),
        ),
      ) +
      circle(55, 46, 13, down('#fff0b0', '#ffab1f')),
  );
