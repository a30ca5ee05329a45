/** The night market: stalls under lanterns, and the trader who runs it. */
import { car } from '../../cars';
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
  random,
  rect,
  stroke,
  text,
} from '../../drawing';
import { colour, deep, shade, veil } from '../../palette';
import { skyline, stars } from '../../scenes';
import { all, brass, edge, sparkle } from '../../shapes';
import { holdingUp } from '../../skeletons/holding';
import { present, shiny, shoppingBag, stand } from '../../wares';
import { device } from '../Equipment/devices';

/**
 * A finished paint for fills, while teal below is a bare colour, as awning passes its tone on to
 * deep and shade.
 */
export const wood = down('#f0b877', '#b9733a');
export const teal = '#1fb5a8';

/** Striped cloth with a scalloped hem, narrower at the top by `lean` on each side. */
export function awning(width: number, height: number, tone: string, count: number, lean = 0) {
  // The width of a stripe at the hem. With a width of 170 and 7 stripes it is about 24.3.
  const step = width / count;
  // Edge i of the stripes at the top, where i runs from 0 to count. With a lean of 14 the 170
  // shrink to 142: the first edge is at 14, the last at 156.
  const top = (i: number) => lean + (i * (width - 2 * lean)) / count;
  // A short drop of 5, then half an ellipse drawn back from right to left, which bulges downwards.
  // It hangs 5 + step / 2.6 below the given height, about 14 for a stall, so leave room for it.
  const hem = (i: number) => `M${i * step} ${height} h${step} v5 a${step / 2} ${step / 2.6} 0 0 1 ${-step} 0Z`;
  // Even stripes take the tone and odd ones are pale, so an odd count, as in the calls here, ends
  // in colour on both sides. The shadow comes first and lies 5 lower, under the stripe's own hem.
  const stripe = (i: number) =>
    group('translate(0 5)', path(hem(i), '#140a3040')) +
    path(
      `M${top(i)} 0 H${top(i + 1)} L${(i + 1) * step} ${height} H${i * step}Z`,
      i % 2 ? down('#d9c3e0', '#fffaf0') : down(deep(tone, 0.3), shade(tone, 0.15)),
    ) +
    path(hem(i), i % 2 ? '#f7e8e4' : tone);
  return all(count, stripe);
}

/**
 * The reach changes the glow alone; the bright core stays at 3.5.
 */
const bulb = (x: number, y: number, reach = 16) =>
  circle(x, y, reach, radial('#ffe9a0cc', '#ffe9a000')) + circle(x, y, 3.5, '#fffbe0');

/** 170 × 150; its wares stand at the height 106. */
const stall = (tone: string, name: string, wares: string) =>
  rect(10, 28, 150, 84, down('#5a2a6e', '#d9824a')) +
  oval(85, 78, 84, 46, radial('#fff0b8d9', '#fff0b800')) +
  [7, 157].map(x => rect(x, 24, 6, 126, across('#f0b877', '#8a4f2a'))).join('') +
  wares +
  rect(6, 110, 158, 40, down(deep(tone, 0.25), deep(tone, 0.55))) +
  rect(0, 104, 170, 9, wood, 3) +
  rect(45, 118, 80, 26, '#fff3d9', 6, outlined('#b9733a', 2)) +
  text(85, 138, name, 18, deep(tone, 0.5)) +
  awning(170, 28, tone, 7, 14);

/**
 * Wares are drawn before the counter board, which starts at 104, so feet at 106 are tucked 2
 * behind it.
 */
const gadgets = stand(device(1, 3), 36, 106, 54) + stand(device(5, 2), 86, 106, 54) + stand(device(6, 1), 134, 106, 52);
/**
 * Icons are placed by their upper corner, so y and size must add up to 106: 52 + 54 for the dress,
 * 54 + 52 for the kimono.
 */
const clothes = icon('dress', 14, 52, 54) + icon('kimono', 60, 54, 52) + stand(shoppingBag(colour.sky), 134, 106, 48);
const curios = place(car(2), 12, 62, 100) + stand(present(colour.rose, colour.gold), 136, 106, 46);

/**
 * A wire between two points of equal height with bulbs about 30 apart. Neighbouring pieces share
 * their end points, at 250 and 520 in the market, and so look like one line.
 */
function garland(from: number, to: number, y: number, sag: number) {
  const count = Math.round((to - from) / 30);
  // 4 * sag * part * (1 - part) is the height of the wire's own curve, so the bulbs follow it, 3
  // lower. For the piece from -10 to 250 with a sag of 16 the middle bulb lies at x 120, y 88 + 16
  // + 3 = 107.
  const at = (part: number) => bulb(from + part * (to - from), y + 4 * sag * part * (1 - part) + 3, 12);
  // The control point lies 2 * sag down because such a curve passes halfway to it; the wire's
  // middle then hangs by sag.
  const wire = stroke(`M${from} ${y} Q${(from + to) / 2} ${y + 2 * sag} ${to} ${y}`, '#ffffff66', 1.5);
  // The half step keeps bulbs off the ends, where two pieces would otherwise put one on top of the
  // other.
  return wire + all(count, i => at((i + 0.5) / count));
}

/** Where the trader's counter begins. */
const counterTop = 290;

export function nightMarket() {
  // Handed to stars first and to skyline second, so the order of those calls is part of how the
  // picture comes out.
  const next = random('night market');
  // From far to near. The stalls grow from 0.7 to 1.06, and the largest comes last to overlap its
  // neighbour. Their feet end at 275, 285 and 289, just above the counter; a new scale needs a new
  // offset.
  const street =
    rect(0, 0, 720, counterTop, down('#1c1456 25', '#5b32a8 62', '#f08aa0')) +
    stars(next, 40, 190) +
    skyline(next, 270, 150, '#43288f', '#ffd98a', 46) +
    rect(0, 262, 720, 30, down('#a8608f', '#5a3480')) +
    garland(-10, 250, 88, 16) +
    garland(250, 520, 88, 16) +
    garland(520, 730, 88, 12) +
    group('translate(338 170) scale(.7)', stall(colour.gold, '好物', curios)) +
    group('translate(176 150) scale(.9)', stall(colour.rose, '衣橱', clothes)) +
    group('translate(-2 130) scale(1.06)', stall(teal, '设备', gadgets)) +
    circle(630, 210, 130, radial('#ffe9b8a6', '#ffe9b800'));
  // Everything hangs from counterTop down to 1280. The shadow starts 14 below it, 2 under the
  // board of 16 that is drawn later, so no gap opens between them.
  const front =
    rect(0, counterTop, 720, 1280 - counterTop, down('#4a2a94', '#2a1763')) +
    all(12, i => rect(i * 60 + 29, counterTop, 2, 1280 - counterTop, '#140a3040')) +
    rect(0, counterTop + 14, 720, 26, down('#140a3099', '#140a3000')) +
    rect(0, counterTop, 720, 16, wood) +
    rect(0, counterTop, 720, 3, '#ffe6bd') +
    rect(0, 1184, 720, 96, down('#241252', '#170b38')) +
    rect(0, 1182, 720, 4, brass);
  return drawing(720, 1280, street + front);
}

/**
 * Two narrower ovals of the same height serve as ribs and make the body look round. The caps come
 * after them and cover the points where they meet.
 */
export const lantern = () =>
  drawing(
    72,
    110,
    circle(36, 58, 36, radial('#ffb86ab3', '#ffb86a00')) +
      stroke('M36 0 V38', '#ffd76a', 2) +
      oval(36, 58, 23, 20, radial('#fff0b0', '#ff7a4a 55', '#e0305a')) +
      [8, 16].map(rx => oval(36, 58, rx, 20, 'none', outlined('#c2284a80', 1.2))).join('') +
      rect(27, 35, 18, 6, brass, 2) +
      rect(27, 75, 18, 6, brass, 2) +
      stroke('M32 82 V100 M36 82 V104 M40 82 V100', '#ffb82e', 2.5),
  );

/**
 * (x, y) is the point on the beam where the strings meet. The load comes with coordinates of the
 * whole scales, not of the pan, so moving a pan means moving its load too. The dish is drawn last
 * and hides the load's foot.
 */
const pan = (x: number, y: number, load: string) =>
  stroke(`M${x - 17} ${y + 38} L${x} ${y} L${x + 17} ${y + 38}`, '#ffe184', 1.8) +
  load +
  path(`M${x - 20} ${y + 37} h40 a20 12 0 0 1 -40 0Z`, brass, edge(colour.gold, 2));

/** 124 × 120: a diamond against a present. */
export const scales =
  rect(58, 16, 8, 100, across('#fff1b8', '#e09a2d'), 4, edge(colour.gold, 2)) +
  pan(22, 28, icon('gem-stone', 7, 40, 30)) +
  pan(102, 20, place(present(colour.rose, '#ffffff'), 87, 30, 30)) +
  stroke('M22 28 L102 20', '#b8700a', 8) +
  stroke('M22 28 L102 20', '#ffe184', 4.5) +
  circle(62, 24, 7, shiny(colour.red), edge(colour.gold, 2)) +
  sparkle(62, 8, 8, '#fff6c9');

/**
 * The transforms apply from right to left: 1.2 enlarges the scales to about 149 by 144, then a
 * half turn about (75, 73) sets them upside down within the 150 by 146 handed to holdingUp.
 */
export const trader = () =>
  holdingUp(
    {
      hair: 'bun',
      hairColor: '#6b3a3a',
      eye: '#c2783f',
      outfit: 'hanfu',
      main: teal,
      accent: '#ffd76a',
      mood: 'laugh',
      extra: 'flower',
    },
    drawing(150, 146, group('rotate(180 75 73) scale(1.2)', scales)),
    185,
  );

/**
 * A bulb on a wire takes the place of the wares. The wire's top at 36 is hidden, as the awning is
 * drawn after the wares and hangs to about 42. At 1.2 the stall is 204 wide, which leaves 18 on
 * each side.
 */
export const emptyStall = () =>
  drawing(
    240,
    190,
    oval(120, 178, 112, 10, '#0d062666') +
      group(
        'translate(18 0) scale(1.2)',
        stall('#8f7ad9', '待补货', bulb(85, 60, 30) + stroke('M85 36 V56', '#5a3480', 2)),
      ),
  );

/**
 * The panel is inset by 8 and the brace by 10, so a crate has to be well over 20 in both
 * directions. In the stack below, both lower crates end at 196 and the upper one ends at 134,
 * where the first begins.
 */
const crate = (x: number, y: number, width: number, height: number) =>
  rect(x, y, width, height, wood, 4, outlined('#6e3d1c', 2)) +
  rect(x + 8, y + 8, width - 16, height - 16, down('#a8642f', '#cf8f4f'), 2) +
  stroke(`M${x + 10} ${y + height - 10} L${x + width - 10} ${y + 10}`, '#e8ac6a', 7);

/** Stock in the corner, and the cat that guards it. */
export const crates = () =>
  drawing(
    152,
    204,
    circle(76, 110, 76, radial('#ffe9a040', '#ffe9a000')) +
      oval(76, 197, 74, 7, '#0d062680') +
      crate(4, 134, 80, 62) +
      crate(86, 146, 62, 50) +
      crate(14, 80, 66, 54) +
      stand(present(teal, colour.gold), 117, 147, 60) +
      icon('cat', 12, 16, 68),
  );

/** The roof of a dialog. */
export const canopy = () =>
  drawing(
    660,
    124,
    group('translate(0 26)', awning(660, 56, teal, 15, 36)) +
      rect(30, 18, 600, 12, wood, 6) +
      rect(200, 3, 260, 66, down('#5a2fc9', '#35188f'), 22, outlined('#ffd76a', 5)) +
      [224, 436].map(x => sparkle(x, 36, 10, veil('#ffe184', 0.95))).join(''),
  );
