/** The company's tower at night, below the last row of the employee list. */
import {
  across,
  blur,
  circle,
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
  text,
} from '../../drawing';
import { gold } from '../../films';
import { veil } from '../../palette';
import { all, twinkle } from '../../shapes';

const [pink, cyan] = ['#ff7fc0', '#7ff0ff'];
/**
 * Colours for the wheel's cabins, taken in turn by `i % 3`.
 */
const lights = [pink, gold, cyan];

/**
 * `x` and `y` are the middle of the sign. Its posts hang from the lower edge at y + 17, towards
 * the roof below.
 */
const neon = (x: number, y: number, words: string, tone: string) => {
  // Used three times: doubled under the blur for a denser glow, then once more, sharp, over the
  // dark pane that covers the glow's inside.
  const tube = rect(x - 34, y - 17, 68, 34, 'none', 9, outlined(tone, 3));
  return (
    stroke(`M${x - 18} ${y + 17} v14 M${x + 18} ${y + 17} v14`, '#2a1763', 3) +
    blur(6, tube + tube) +
    rect(x - 34, y - 17, 68, 34, '#24104f', 9) +
    tube +
    text(x, y + 7, words, 19, '#ffffff')
  );
};

/**
 * Drawn straight up from its source and then turned about it, so a negative angle leans left. The
 * light is strongest at the source and gone at the far end.
 */
const beam = (angle: number, tone: string) =>
  group(`translate(360 300) rotate(${angle})`, path('M-5 0 L-44 -300 H44 L5 0Z', down(veil(tone, 0), veil(tone, 0.6))));

/**
 * The two bars at the end are strips of cloud and must follow the disc to cross it.
 */
const moon =
  circle(92, 66, 62, radial('#fff3c480', '#fff3c400')) +
  circle(92, 66, 29, down('#fffdf0', '#ffdf94')) +
  circle(83, 58, 6, '#e8b86a55') +
  circle(102, 76, 8, '#e8b86a55') +
  rect(84, 82, 84, 12, '#8f6be0b3', 6) +
  rect(40, 92, 80, 10, '#7a57cfb3', 5);

/**
 * Spokes run from the hub at 616 136 up to y 60, which is the rim's radius of 76.
 */
const wheel = () =>
  stroke('M584 300 L616 136 L648 300', '#8f6be0', 6) +
  all(12, i => group(`rotate(${i * 30} 616 136)`, stroke('M616 136 V60', '#b79cff99', 1.5))) +
  blur(5, circle(616, 136, 76, 'none', outlined(pink, 5))) +
  circle(616, 136, 76, 'none', outlined('#ffd3ea', 3)) +
  circle(616, 136, 46, 'none', outlined(veil(cyan, 0.8), 2)) +
  all(12, i => {
    // Cabins are placed by sine and cosine rather than by a turned group, so they stay upright all
    // the way round. Cabin 3 stands at 90 degrees, at the bottom: 616 212.
    const [x, y] = [616 + 76 * Math.cos((i * Math.PI) / 6), 136 + 76 * Math.sin((i * Math.PI) / 6)];
    return rect(x - 8, y - 2, 16, 16, lights[i % 3], 6) + rect(x - 5, y + 2, 10, 5, '#ffffffcc', 2);
  }) +
  circle(616, 136, 9, radial('#ffffff', gold));

/**
 * Five columns by seven rows of windows; the last one, i = 34, lies at 391 290. They begin at 164,
 * just below the name sign, which ends at 154.
 */
const tower = () =>
  path('M306 410 V112 L324 88 H396 L414 112 V410Z', across('#9b73ff', '#6a3fe0 55', '#44239e')) +
  all(35, i =>
    rect(315 + (i % 5) * 19, 164 + Math.floor(i / 5) * 21, 14, 14, veil(i % 4 ? gold : cyan, i % 3 ? 0.9 : 0.35), 2),
  ) +
  stroke('M306 410 V112 L324 88 H396 L414 112 V410', cyan, 2.5) +
  rect(340, 72, 40, 16, '#b79cff', 3) +
  circle(360, 44, 44, radial('#ffe27ab3', '#ffe27a00')) +
  path(
    'M360 16 l8.5 18 19.5 2.5 -14.5 13.5 4 19.5 -17.5 -10 -17.5 10 4 -19.5 -14.5 -13.5 19.5 -2.5z',
    down('#fffbe0', '#ffb52e'),
    outlined('#ffffff', 2),
  ) +
  blur(7, rect(292, 114, 136, 40, pink, 12)) +
  rect(292, 114, 136, 40, down('#ff8fc4', '#e0347f'), 12, outlined('#ffffff', 2.5)) +
  text(360, 143, '星光直播', 26, '#ffffff');

export function skyline() {
  // One sequence serves the stars, the far houses and the near ones in that order. An extra draw
  // anywhere shifts everything after it.
  const next = random('skyline');
  // `lit` is the share of bright windows. A bright one draws a second number for its strength, so
  // changing `lit` also alters what later houses get.
  const house = (x: number, width: number, top: number, tone: string, lit: number) =>
    rect(x + 12, top - 8, 18, 10, tone, 2) +
    rect(x, top, width, 340, down(tone, '#1f1142 70'), 5) +
    all(15, i =>
      next() < lit
        ? rect(x + 9 + (i % 3) * 15, top + 14 + Math.floor(i / 3) * 20, 8, 11, veil(gold, 0.45 + next() * 0.55), 2)
        : '',
    );
  // Back to front: far houses are dim and higher, near ones brighter and lower. Both rows overrun
  // the sheet at left and right, and every house runs past its lower edge, so no gap shows.
  return drawing(
    720,
    410,
    oval(360, 250, 520, 245, radial('#ff7fc0cc', '#7c4dff80 55', '#7c4dff00')) +
      all(26, () => twinkle(Math.round(next() * 720), Math.round(10 + next() * 120), 2 + next() * 5)) +
      moon +
      [beam(-40, cyan), beam(-20, pink), beam(20, gold), beam(40, cyan)].join('') +
      all(13, i => house(i * 58 - 20, 50, 140 + next() * 56, '#5a3aa8', 0.15)) +
      wheel() +
      all(11, i => house(i * 68 - 8, 56, 206 + (i % 3) * 14, '#43279a', 0.6)) +
      neon(88, 190, 'LIVE', cyan) +
      neon(224, 176, '加油', pink) +
      neon(496, 190, '爆单', gold) +
      tower() +
      rect(0, 300, 720, 110, down('#1f114200', '#1f1142 80')),
  );
}
