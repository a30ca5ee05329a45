/** The gomoku show: a tea house by night, its table, and the players' hands. */
import {
  across,
  circle,
  clip,
  down,
  drawing,
  outlined,
  oval,
  path,
  radial,
  random,
  rect,
  slant,
  stroke,
  text,
} from '../../drawing';
import { deep, shade } from '../../palette';
import { all, at, blossom, flatCloud, glow, shadow } from '../../shapes';
import { glitter } from '../../stage';

/**
 * The gate, the scroll and the beam under the ceiling share this tone, so a change here shows in
 * all three.
 */
const wood = '#7a3f3a';
const gilt = '#ffd76a';

export const stoneAt = (x: number, y: number, isWhite: boolean, r = 16) =>
  circle(x + r * 0.1, y + r * 0.14, r, '#3a1c0a59') +
  circle(x, y, r, isWhite ? slant('#ffffff 35', '#cfc6dd') : slant('#6a6488', '#15102b 70')) +
  at(x - r * 0.35, y - r * 0.42, oval(0, 0, r * 0.34, r * 0.18, isWhite ? '#ffffff' : '#ffffff73'), 1, -38);

/**
 * With the centre at 20, the shadow reaches 37.6 to the right and 38.24 down, so it just fits into
 * 40. A larger radius needs a larger drawing.
 */
export const stone = (isWhite: boolean) => drawing(40, 40, stoneAt(20, 20, isWhite));

function plumBranch() {
  const next = random('plum');
  // These places follow the curves of the branch below and must move with them; chance decides
  // only the size of the blossoms.
  const buds = [
    [250, 300],
    [276, 262],
    [318, 268],
    [300, 306],
    [346, 232],
    [372, 250],
    [236, 340],
    [330, 330],
    [284, 232],
  ];
  // The bough starts at 200, 370, about 255 from the centre of the gate and so outside its opening
  // of 226. The clipping cuts it there, and it seems to reach in from behind the frame.
  return (
    stroke('M200 370 Q250 300 300 290 T372 244 M262 306 Q270 262 286 234 M300 290 Q320 310 334 330', '#3a1c40', 7) +
    buds.map(([x, y]) => blossom(x, y, 12 + next() * 6)).join('')
  );
}

function moonGate() {
  // The view fills 210 to 690 across and 180 to 660 down, a little more than the round opening, so
  // no bare corner shows at its rim.
  const view =
    rect(210, 180, 480, 480, down('#2f2a8f', '#8a5fd8 55', '#ffb3cf 85')) +
    glitter('tea house', 26, 200, 400) +
    glow(570, 310, 130, '#fff3c9') +
    circle(570, 310, 52, down('#fffdf0', '#ffe9a8')) +
    flatCloud(610, 356, 0.9, '#ffffff8c') +
    path('M210 520 Q270 380 330 470 Q400 400 470 480 Q580 360 690 490 V660 H210Z', '#7a55c9') +
    path('M210 560 Q300 470 400 540 Q560 460 690 550 V660 H210Z', '#55389f') +
    plumBranch();
  // The disc of 246 is covered by the view up to 226, which leaves a wooden ring 20 wide. The gilt
  // line comes last to cover the cut edge.
  return (
    circle(450, 420, 246, down('#a85f4a', wood), outlined(gilt, 3)) +
    clip(circle(450, 420, 226, '#000'), view) +
    circle(450, 420, 226, 'none', outlined(gilt, 4))
  );
}

/**
 * Paper, rod, cord and writing are all centred on x 132; shift them together.
 */
const scroll = () =>
  rect(84, 356, 96, 190, '#2f7f8f') +
  rect(94, 370, 76, 164, down('#fffaf0', '#f5e3c4')) +
  rect(76, 348, 112, 10, wood, 5) +
  stroke('M100 348 L132 322 164 348', gilt, 2) +
  text(132, 430, '棋', 56, '#3a2a4f') +
  text(132, 496, '趣', 56, '#3a2a4f') +
  rect(148, 510, 14, 14, '#e0344f', 2);

/**
 * The ceiling is painted after the gate, whose frame begins at 174, so the top of the frame tucks
 * under the beam. The lattice starts at 180 for the same reason.
 */
export const teaHouse = () =>
  drawing(
    720,
    1280,
    rect(0, 0, 720, 1280, down('#2f1a52', '#8f4f7a 18', '#e8a890 45')) +
      stroke(all(15, i => `M${i * 50 + 10} 180 V600`) + all(9, i => `M0 ${200 + i * 50} H720`), '#7a3f3a38', 4) +
      moonGate() +
      scroll() +
      rect(0, 0, 720, 182, down('#241245', '#4f2545')) +
      rect(0, 178, 720, 14, down('#a85f4a', wood)) +
      rect(0, 190, 720, 3, gilt),
  );

/**
 * The two ribs are as tall as the body, so they meet it at its poles, 68 and 148. The caps are
 * painted later and hide these meeting points.
 */
export const lantern = () =>
  drawing(
    96,
    220,
    stroke('M48 0 V66 M48 150 V176', gilt, 3) +
      glow(48, 108, 48, '#ffb86a') +
      oval(48, 108, 42, 40, radial('#ffe9a0', '#ff6a5f 60', '#d9284f')) +
      [14, 30].map(rx => oval(48, 108, rx, 40, 'none', outlined('#ffd76a99', 1.5))).join('') +
      [62, 144].map(y => rect(30, y, 36, 10, gilt, 3)).join('') +
      path('M42 172 h12 l4 42 h-20Z', down('#ff5470', '#c4103f')) +
      circle(48, 172, 6, gilt),
  );

/** 528 square; its lines run from 19 in steps of 35. */
export const board = () =>
  rect(-10, 2, 556, 556, '#1c0a1a59', 16) +
  rect(-12, -4, 552, 552, '#a8662f', 14) +
  rect(-12, -12, 552, 552, slant('#ffe2a8', '#f0b865'), 14, outlined('#fff1cf', 2)) +
  stroke(
    all(12, i => `M${i * 44 + 10} -8 q${14 - (i % 3) * 12} 180 2 300 t4 244`),
    '#c98a3f26',
    5,
  ) +
  stroke(
    all(15, i => `M19 ${19 + i * 35} H509 M${19 + i * 35} 19 V509`),
    '#8a5226',
    1.6,
  ) +
  rect(19, 19, 490, 490, 'none', 0, outlined('#7a4420', 3.5)) +
  [
    [3, 3],
    [11, 3],
    [7, 7],
    [3, 11],
    [11, 11],
  ]
    .map(([x, y]) => circle(19 + x * 35, 19 + y * 35, 5, '#7a4420'))
    .join('');

function bowl(x: number, y: number, isWhite: boolean) {
  // Six stones stand in a ring, 1.05 radians apart, which is close to a sixth of a turn; the
  // seventh lies in the middle on top. The ring reaches 17 + 11 = 28 and so stays inside the dark
  // hollow of 31.
  const heap = all(7, i =>
    stoneAt(x + (i < 6 ? Math.cos(i * 1.05) * 17 : 0), y + (i < 6 ? Math.sin(i * 1.05) * 17 : 0), isWhite, 11),
  );
  return (
    shadow(x + 3, y + 8, 48, 48) + circle(x, y, 39, slant('#e09a5a', '#8a4a26')) + circle(x, y, 31, '#4f2614') + heap
  );
}

/**
 * Painted from the saucer inwards, with the blossom last so that it floats on the tea.
 */
const cup = (x: number, y: number) =>
  shadow(x + 2, y + 6, 38, 38) +
  circle(x, y, 32, slant('#d9fff0', '#6fc9b0')) +
  circle(x, y, 22, '#f2fffa', outlined('#4fa890', 1.5)) +
  circle(x, y, 17, radial('#e8d96a', '#b8a83a')) +
  blossom(x + 3, y - 2, 7);

export function table() {
  const next = random('petals');
  // The board is 528 wide, so 96 centres it, and its middle point lands on 19 + 7 * 35 + 96 = 360.
  // Its frame takes up 84 to 636. Blossoms, bowls and cups keep to the strips beside it: a bowl at
  // 42 with a rim of 39 ends at 81.
  return drawing(
    720,
    750,
    rect(0, 30, 720, 720, down('#8a4a45', '#55284a')) +
      stroke(
        all(14, i => `M0 ${70 + i * 50} q200 ${12 - (i % 3) * 12} 380 0 t340 0`),
        '#2a0f2a26',
        3,
      ) +
      rect(0, 24, 720, 16, down('#d9906a', '#9f5a48')) +
      rect(0, 270, 720, 150, down('#2f8f9f', '#236a85')) +
      stroke('M0 280 H720 M0 410 H720', gilt, 3) +
      all(16, i => blossom((i % 2) * 640 + 14 + next() * 52, 60 + next() * 560, 7 + next() * 5)) +
      at(96, 76, board()) +
      bowl(42, 150, true) +
      bowl(678, 470, false) +
      cup(42, 344) +
      cup(678, 190),
  );
}

/** From above, with the fingertips at the left edge and a long sleeve. */
export function hand(sleeve: string) {
  const [skin, line] = ['#ffe0cc', '#e0a48a'];
  // Each finger is stroked twice, and the wider stroke beneath leaves an outline of 2 on either
  // side.
  const finger = (d: string, width = 21) => stroke(d, line, width + 4) + stroke(d, skin, width);
  const back = 'M84 62 Q120 50 160 66 L214 76 V130 L160 138 Q110 146 88 122Z';
  // The back of the hand goes over the fingers to hide their roots, and the cuff goes over the
  // seam between wrist and sleeve. The nails sit on the end points of two fingers, 22, 72 and 16,
  // 92, and must move with them.
  return drawing(
    860,
    190,
    finger('M150 72 Q112 34 74 44', 23) +
      finger('M112 130 L72 132', 18) +
      finger('M104 114 L54 114') +
      finger('M104 72 Q60 62 22 72') +
      finger('M104 94 Q56 92 16 92') +
      path(back, down('#ffe9da', '#ffd3ba')) +
      stroke('M136 58 L160 65 214 75 M112 140 Q136 143 160 139 L214 131', line, 2) +
      oval(22, 72, 8, 6, '#ffb8c4') +
      oval(16, 92, 8, 6.5, '#ffb8c4') +
      stroke('M58 62 v10 M54 88 v10', line, 1.5) +
      path('M216 58 L860 20 V176 L216 148Z', down(shade(sleeve, 0.3), sleeve, deep(sleeve, 0.3))) +
      stroke('M290 80 Q380 74 470 84 M330 124 Q440 122 540 134', deep(sleeve, 0.25), 3) +
      rect(198, 56, 40, 94, across('#ffffff', '#ece4fa'), 8, outlined('#c9b8e8', 2)) +
      circle(218, 126, 6, gilt),
    { scale: 1.25 },
  );
}
