/** The room in which a soul mate tries her fashions on. */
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
  radial,
  random,
  rect,
  stroke,
} from '../../drawing';
import { planks } from '../../scenes';
import { all, brass, sparkle } from '../../shapes';
import { present, stand } from '../../wares';
import { gown } from '../GrowSys/rooms';

/**
 * The origin is on the rod, which begins at y -40: lowered by 26 in `boudoir`, it still starts
 * above the picture's top edge.
 */
function chandelier() {
  // Every part is placed from `x` alone, so a negative `x` gives the mirrored arm.
  const arm = (x: number) =>
    stroke(`M0 50 Q${x * 0.6} 104 ${x} 62`, '#f5c25c', 4) +
    circle(x, 40, 36, radial('#fff6d6e6', '#fff6d600')) +
    rect(x - 4, 42, 8, 20, '#fffdf0', 3) +
    oval(x, 35, 4, 7, '#ffd76a') +
    path(`M${x} 74 l5 11 -5 11 -5 -11Z`, '#ffffffd9');
  // The drop comes last and covers the rod's lower end at y 90.
  return (
    stroke('M0 -40 V90', '#f5c25c', 5) +
    [-92, -46, 46, 92].map(arm).join('') +
    path('M0 84 l9 18 -9 18 -9 -18Z', '#ffffff')
  );
}

export function boudoir() {
  // Only the twelve loose sparkles draw from this, three numbers each: x, y and size. The fixed
  // seed keeps the picture the same each time.
  const next = random('boudoir');
  // Folds are 49 wide at steps of 48, so that no gap shows between them. The eighth ends at 385,
  // under the brass rod that covers 380 to 390.
  const fold = (i: number) => rect(i * 48, 0, 49, 830, across('#b0469f', '#e57fc4 45', '#c257ad'));
  // Painted from back to front, so the order of the parts decides what covers what. The wallpaper
  // has 16 rows of 10, with odd rows moved by half a step: i 13 is column 3 of row 1, at x 3 * 76
  // + 38 = 266 and y 52. The light and the rug share the middle x 196, and the loose sparkles keep
  // left of 380. The gowns hang from y 154, on the rail drawn just before them at 150.
  return drawing(
    720,
    1280,
    rect(0, 0, 720, 830, down('#b98af0', '#ffd3e8')) +
      all(160, i => sparkle((i % 10) * 76 + (Math.floor(i / 10) % 2) * 38, Math.floor(i / 10) * 52, 9, '#ffffff40')) +
      all(8, fold) +
      rect(380, 0, 10, 830, brass) +
      rect(0, 820, 720, 200, down('#e2b8f5', '#8a5cd8')) +
      planks(820, '#5a34b855') +
      path('M150 90 h92 L400 900 H-8Z', down('#fff6dc73', '#fff6dc1a')) +
      oval(196, 910, 186, 54, down('#ffe9f4', '#ffb8dc'), outlined('#ffe9a8', 4)) +
      group('translate(216 26)', chandelier()) +
      all(12, () => sparkle(next() * 380, 160 + next() * 600, 4 + next() * 8, '#fffbe0')) +
      rect(408, 116, 290, 280, down('#4f2aa0', '#8a5cd8'), 18, outlined('#fff3fa', 9)) +
      circle(553, 150, 130, radial('#fff3d673', '#fff3d600')) +
      rect(412, 150, 282, 7, brass, 3) +
      ['#5f8ff0', '#ff6fa8', '#f5b23d', '#9a62e8']
        .map((tone, i) => group(`translate(${462 + i * 61} 154)`, gown(tone)))
        .join('') +
      icon('womans-hat', 430, 52, 70) +
      stand(present('#8fd0ff', '#ffffff'), 552, 114, 70) +
      rect(0, 1004, 720, 276, down('#fff3fa', '#dcb8f0')) +
      rect(0, 996, 720, 16, brass) +
      rect(20, 1036, 680, 224, down('#35188f', '#6b43c9'), 22, outlined('#ffd76a', 4)) +
      rect(22, 1050, 676, 7, brass) +
      [76, 314, 405, 643].map(x => rect(x, 1054, 4, 16, brass)).join(''),
  );
}

/** Its canvas of 300 × 380 begins at (40, 86). */
export const easel = () =>
  drawing(
    380,
    670,
    stroke('M190 440 V620', '#9a5f3a', 14) +
      stroke('M190 14 L150 70 M190 14 L230 70 M112 470 L74 654 M268 470 L306 654 M96 570 H284', '#c98a52', 16) +
      rect(18, 64, 344, 424, brass, 14, outlined('#c9862b')) +
      rect(
        29,
        75,
        322,
        402,
        'none',
        8,
        'stroke="#fff6d0" stroke-width="5" stroke-dasharray="1 11" stroke-linecap="round"',
      ) +
      rect(40, 86, 300, 380, down('#b9c6ff', '#ffe0f0'), 0, outlined('#c9862b')) +
      circle(190, 250, 146, radial('#ffffffe6', '#ffffff00')) +
      rect(6, 486, 368, 20, down('#e8b078', '#b8743f'), 8) +
      icon('ribbon', 156, 18, 68),
  );
