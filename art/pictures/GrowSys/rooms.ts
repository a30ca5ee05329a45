/** The player's flat, the fitting room and the hall of honour. */
import { sleepingCat } from '../../cat';
import {
  circle,
  clip,
  down,
  drawing,
  fade,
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
} from '../../drawing';
import { boards, curtain, garland, hungBulb, plant } from '../../furniture';
import { crown, laurel, trophy } from '../../honours';
import { deep, shade } from '../../palette';
import { cloud, planks, skyline, stars, sun } from '../../scenes';
import { all, brass, glow, sparkle } from '../../shapes';

const warm = '#fff3d6';

/**
 * Gives path data, not a shape, so that the same outline can be painted or used to clip. The top
 * is a half circle of radius width / 2 whose highest point touches `top`; the opening must
 * therefore be at least half as high as it is wide. For the mirror (46, 196, 300, 790) the
 * straight sides end at y = 346.
 */
const arch = (x: number, top: number, width: number, bottom: number) =>
  `M${x} ${bottom} V${top + width / 2} a${width / 2} ${width / 2} 0 0 1 ${width} 0 V${bottom}Z`;

/**
 * x and y are the middle of the upper face. The parts are painted from the floor up: shadow, brass
 * foot, side wall with its rounded lower edge, and last the face, which hides the wall's straight
 * top.
 */
const podium = (x: number, y: number, r: number, tone: string) =>
  oval(x, y + 30, r + 30, r * 0.26, '#2a1a4f40') +
  oval(x, y + 20, r, r * 0.22, brass) +
  rect(x - r, y, 2 * r, 16, deep(tone, 0.2)) +
  oval(x, y + 14, r, r * 0.22, deep(tone, 0.2)) +
  oval(x, y, r, r * 0.22, down('#ffffff', tone), outlined('#ffe9a8'));

/** Tied back, on the left and on the right. */
function curtains(tone: string, tie: number, bottom: number) {
  // The curtain is stretched so that its own height of 600 lands on `tie`. For a tie at 540 the
  // factor is 460 / 600, about 0.77. `tie` must be greater than 80, or the factor is zero or
  // negative.
  const tall = (tie - 80) / 600;
  // The length is divided by the same factor that the group multiplies by, so the hem ends at
  // `bottom` whatever the stretch: for 760 it asks for about 887, which shrinks back to 680 below
  // the rail at 80.
  const half = group(`translate(0 80) scale(.72 ${tall})`, curtain(tone, (bottom - 80) / tall));
  // The mirror sends x to 720 - x, so the right half hangs from the other edge of the 720 wide
  // screen.
  return half + group('translate(720 0) scale(-1 1)', half);
}

/**
 * Six swags of 120 fill the width of 720 without a gap.
 */
const valance = (tone: string) =>
  all(6, i => path(`M${i * 120} 70 v20 q60 66 120 0 v-20Z`, down(deep(tone), tone), outlined('#ffd76a', 4)));

/**
 * Built once, when the module loads, and in the coordinates of the whole room, so it can't be
 * moved by an argument. The arms come after the cushions and cover their ends; the cat comes last,
 * to lie on top.
 */
const sofa =
  oval(130, 818, 134, 16, '#2a1a4f40') +
  stroke('M44 806 l-6 22 M212 806 l6 22', '#d99a2b', 9) +
  rect(28, 668, 200, 110, down('#ffb3d4', '#f2679f'), 38) +
  rect(32, 752, 192, 58, down('#ffd0e4', '#f77fb0'), 18) +
  stroke('M128 760 V802', '#e8558f80', 3) +
  [10, 206].map(x => rect(x, 724, 40, 86, down('#ffc2dd', '#e8558f'), 19)).join('') +
  place(sleepingCat(), 66, 656, 124);

/**
 * `foot` is the height of the base on the floor, and everything else is measured up from it. The
 * shade ends at 188 above the foot while the pole reaches 190, so no gap shows between them.
 */
const floorLamp = (x: number, foot: number) =>
  glow(x, foot - 226, 130, '#ffdf9a', 0.85) +
  oval(x, foot, 26, 6, '#c9862b') +
  rect(x - 3, foot - 190, 6, 190, brass) +
  path(`M${x - 22} ${foot - 254} h44 l18 66 h-80Z`, down('#fffbe0', '#ffc46b'), outlined('#e8a84f', 2));

/** The car stands on it. */
const turntable =
  oval(660, 822, 330, 46, '#2a1a4f4d') +
  oval(660, 812, 322, 44, '#9a72d8') +
  oval(660, 802, 322, 44, down('#ffffff', '#d3b5fa'), outlined('#ffe08a', 4)) +
  oval(660, 802, 268, 33, 'none', outlined('#ffffff', 2));

/**
 * The dashes are handed over as raw attributes: short strokes with round caps, which look like
 * stitches around the rug.
 */
const rug =
  oval(352, 880, 280, 50, down('#ff9fcb', '#e0559a'), outlined('#ffd76a', 5)) +
  oval(
    360,
    900,
    256,
    51,
    'none',
    'stroke="#ffffffb3" stroke-width="3" stroke-dasharray="4 12" stroke-linecap="round"',
  ) +
  oval(360, 882, 170, 34, radial('#fff6dcb3', '#fff6dc00'));

export function penthouse() {
  // One generator serves the stars and then both skylines, in the order of the calls. Another
  // number of stars, or a swapped line, would change the houses as well.
  const next = random('penthouse');
  // Painted from far to near: sky, town, window bars, floor, curtains, furniture. The sky ends at
  // 720 and the floor starts at 712, so they overlap. The sill and the skirting then cover the
  // seam.
  return drawing(
    720,
    1280,
    rect(0, 0, 720, 720, down('#35269a', '#7d4fdc 38', '#f07fc4 70', '#ffd9a8')) +
      stars(next, 60, 380) +
      sun(478, 430, 62, '#ffe9b8') +
      cloud(238, 372, 0.9, '#f9bfe6') +
      cloud(520, 470, 1.1, '#f2a6dc') +
      skyline(next, 720, 330, '#a878e0', null) +
      skyline(next, 720, 200, '#6b43c9', '#ffe9a0') +
      path('M200 80 h70 L180 700 V220Z M600 80 h40 L560 520 V280Z', '#ffffff1c') +
      stroke('M172 80 V700 M548 80 V700 M0 226 H720', '#fff0fa', 9) +
      boards(712, '#e6b6ea', '#5f3aa8') +
      rect(0, 688, 720, 18, down('#ffffff', '#e9d2fa'), 4) +
      rect(0, 704, 720, 16, '#b795e6') +
      curtains('#8a55ec', 540, 760) +
      garland(92, 92, 40, 13, hungBulb) +
      floorLamp(236, 790) +
      turntable +
      sofa +
      rug +
      plant(684, 908, 0.85),
  );
}

/** On its hanger, whose hook is at (0, 0). */
export const gown = (tone: string) =>
  stroke('M0 0 V16 L-30 34 H30 L0 16', '#e8b45c', 4) +
  path(
    'M-14 88 C-20 130 -32 168 -42 200 Q-32 213 -21 203 Q-10 215 0 205 Q10 215 21 203 Q32 213 42 200 C32 168 20 130 14 88Z',
    down(tone, `${shade(tone, 0.25)} 55`, shade(tone, 0.65)),
    outlined(deep(tone), 2),
  ) +
  stroke('M-6 96 Q-11 150 -21 198 M0 98 V200 M6 96 Q11 150 21 198', '#ffffff80', 2.5) +
  path(
    'M-25 30 L-15 52 Q0 62 15 52 L25 30 Q30 60 14 88 H-14 Q-30 60 -25 30Z',
    down(shade(tone, 0.3), tone),
    outlined(deep(tone), 2),
  ) +
  rect(-16, 82, 32, 9, brass, 4.5) +
  sparkle(-12, 138, 6) +
  sparkle(14, 164, 8) +
  sparkle(-20, 184, 5);

export function fittingRoom() {
  // The glass is 24 smaller than the brass frame on both sides and at the top. It clips the
  // reflections, whose slanting bands run beyond the mirror.
  const glass = arch(46, 196, 300, 790);
  const lamp = (x: number, y: number) => glow(x, y, 26, warm) + circle(x, y, 8, '#fffdf0');
  // Nine lamps on a half circle around (196, 346): the first at the left (34, 346), the fifth on
  // top (196, 184), the last at the right (358, 346). The radius of 162 lies midway between the
  // glass (150) and the frame (174).
  const around = (i: number) => lamp(196 - 162 * Math.cos((i * Math.PI) / 8), 346 - 162 * Math.sin((i * Math.PI) / 8));
  // The wall, the rail and the floor come before the mirror, and the lamps after it, on its frame.
  // The two upright rows of lamps use x = 34 and 358, where the arc of nine ends. The gowns hang
  // at y = 176 because their hooks are at their own origin, and the rail lies there, from 172 to
  // 179.
  return drawing(
    720,
    1280,
    rect(0, 0, 720, 790, down('#e7a6e8', '#ffd9e8')) +
      all(15, i => rect(i * 48 + 10, 0, 22, 640, '#ffffff30')) +
      rect(0, 640, 720, 150, down('#fff3fa', '#efcdf0')) +
      rect(0, 634, 720, 8, brass) +
      rect(0, 780, 720, 500, down('#c79af0', '#6b43c9 28', '#38207d')) +
      fade(0.4, planks(780, '#5a34b8')) +
      curtains('#f2569b', 520, 800) +
      rect(396, 112, 300, 230, down('#7d4fd0', '#a97ef0'), 16, outlined('#fff3fa', 8)) +
      glow(546, 130, 110, warm) +
      rect(400, 172, 292, 7, brass, 3) +
      ['#ff6fa8', '#3f9af0', '#f5b23d', '#2fb892', '#9a62e8']
        .map((tone, i) => group(`translate(${440 + i * 53} 176) scale(.76)`, gown(tone)))
        .join('') +
      ['womans-hat', 'handbag', 'top-hat', 'high-heeled-shoe']
        .map((name, i) => icon(name, 420 + i * 68, 122, 50))
        .join('') +
      path(arch(22, 172, 348, 800), brass, outlined('#c9862b')) +
      clip(
        path(glass, '#000'),
        rect(46, 196, 300, 600, down('#b9c6ff', '#e9dcff 60', '#cfa9f2')) +
          path('M46 480 L300 196 h60 L46 560Z M46 610 L346 280 v26 L46 636Z', '#ffffff59') +
          glow(196, 480, 220, warm),
      ) +
      all(9, around) +
      all(6, i => lamp(34, 412 + i * 68) + lamp(358, 412 + i * 68)) +
      podium(196, 846, 156, '#ffd3ec'),
  );
}

export function hall() {
  // x is the left edge of a column 40 wide; its two grooves lie 12 from either side.
  const column = (x: number) =>
    rect(x, 80, 40, 380, down('#fff3fa', '#c9a8fa')) +
    stroke(`M${x + 12} 130 V440 M${x + 28} 130 V440`, '#a67ceb66', 4);
  // The niche, the laurel, the crown, the trophy and the pedestal share the middle line x = 260,
  // so they have to be moved together. The band of carpet is painted before the pedestal, which
  // stands on it, and the curtains and the valance come last, as the nearest. Below 474 there is
  // nothing but the background.
  return drawing(
    720,
    1280,
    rect(0, 0, 720, 1280, down('#4b2aa8', '#8a4fd8 30', '#38207d')) +
      path(arch(124, 116, 272, 440), down('#2f1a73', '#7a3fc0'), outlined('#ffd76a', 6)) +
      [64, 416, 668].map(column).join('') +
      glow(260, 260, 190, warm) +
      glow(560, 280, 170, warm) +
      rect(0, 404, 720, 70, down('#e8558f', '#a82a6e')) +
      group('translate(260 270) scale(2.5)', laurel()) +
      place(crown(1), 216, 132, 88) +
      place(trophy(1), 185, 208, 150) +
      rect(190, 364, 140, 60, down('#ffffff', '#d9c6ff'), 6) +
      rect(178, 356, 164, 14, brass, 6) +
      sparkle(260, 396, 17, '#ffb82e') +
      curtains('#e8458b', 330, 470) +
      valance('#e8458b'),
  );
}
