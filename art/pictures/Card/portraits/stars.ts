/** The streamers of quality SSR: light and motion surround them. */
import {
  across,
  circle,
  down,
  group,
  outlined,
  oval,
  path,
  radial,
  random,
  rect,
  stroke,
  text,
  textWidth,
} from '../../../drawing';
import { all, at, bothSides, iconAt } from '../../../shapes';
import { glitter, type Portrait, petal, strewn, wall } from '../portrait';

/**
 * The halo is brightest at 84 % of its radius of 182, about 153, which is right under the tube at
 * 152. The narrower stroke of 18 over the one of 26 leaves a golden rim of 4 on either side.
 * Thirty bulbs at steps of 12 degrees close the circle.
 */
const ringLight =
  circle(0, 160, 182, radial('#fff3c900 60', '#fff3c9cc 84', '#fff3c900')) +
  circle(0, 160, 152, 'none', outlined('#ffcf4d', 26)) +
  circle(0, 160, 152, 'none', outlined('#fffdf0', 18)) +
  all(30, i => at(0, 160, circle(0, -152, 4, '#ffe08a'), 1, i * 12));

/**
 * The page lies 6 further right than the cover, so a strip of it shows. The tabs start at x 44,
 * under the cover's edge at 46, which hides their roots; they have to be drawn before the cover.
 */
const script =
  rect(-44, -60, 96, 122, '#fffaf0', 7) +
  ['#ffd76a', '#3fe0c0', '#8fd4ff'].map((tone, i) => rect(44, -46 + i * 26, 20, 16, tone, 3)).join('') +
  rect(-50, -62, 96, 122, down('#ff8fbd', '#e8488a'), 8, outlined('#ffffff', 2.5)) +
  text(0, -22, '台本', 27, '#ffffff') +
  iconAt('star', 0, 34, 30);

/**
 * A pill around (x, y), tilted by 5 degrees. The tone may carry its own transparency, as the
 * callers' last two digits do.
 */
function comment(x: number, y: number, words: string, tone: string) {
  // Leaves 14 on either side of the words: a text 84 wide gets a pill of 112. The size 21 has to
  // be the same here and in the text() below, or the pill no longer fits.
  const width = textWidth(words, 21) + 28;
  return at(
    x,
    y,
    rect(-width / 2, -19, width, 38, tone, 19, outlined('#ffffff', 2.5)) + text(0, 8, words, 21, '#ffffff'),
    1,
    -5,
  );
}

/**
 * Twelve houses at steps of 48 cover the width, the last one running a little past the right edge
 * at 280.
 */
function duskTown() {
  // One generator serves the whole row, so the order of the calls matters: each house takes one
  // number for its roof, then ten for its windows. An extra call would change what follows it.
  const next = random('dusk');
  return all(12, i => {
    // Roofs lie between 300 and 470. With a height of 400 even the tallest house reaches 700,
    // below the stage floor that is painted from 650.
    const top = 300 + next() * 170;
    // Each window lies 8 to 38 from the left side of its house, which is 46 wide, so with a radius
    // of 2.5 it stays on the wall. The lowest lies 212 below the roof.
    const lights = all(10, k => circle(-272 + i * 48 + next() * 30, top + 14 + k * 22, 2.5, '#ffe9b0'));
    // The wall has to come before the lights, although they are worked out first, or it would
    // cover them.
    return rect(-280 + i * 48, top, 46, 400, down(i % 2 ? '#8a4fc0' : '#6a3fb0', '#40248a')) + lights;
  });
}

/**
 * The lamp stand is drawn before the ring light, whose tube then covers the stand's upper end at
 * (120, 260). The six hearts rise from y 440 to 70 while they grow from 26 to 51, and the sine
 * sways them by up to 26 around x 176. In the setting the soft lights come before the town, so
 * houses hide those that fall behind them.
 */
export const linxia: Portrait = {
  motto: '星光的第一位主播',
  tilt: -5,
  lean: 1.5,
  left: [14, -112, at(-34, -6, script, 1, -10)],
  right: [30, 136],
  onHead:
    iconAt('glowing-star', -52, -62, 42, -14) +
    stroke('M72 34 Q66 72 30 74', '#f0e6ff', 3) +
    circle(29, 74, 5, '#ff5fa2'),
  aura: stroke('M120 260 L150 780 M150 780 L104 906 M150 780 L204 906 M150 780 V890', '#d9c6ff', 8) + ringLight,
  front:
    comment(-160, 470, '来了来了', '#7c4dffdd') +
    comment(160, 540, '夏夏晚上好', '#ff4f97dd') +
    comment(-150, 660, '已关注！', '#f59300dd') +
    all(6, i =>
      iconAt(i % 2 ? 'sparkling-heart' : 'red-heart', 176 + Math.sin(i * 2) * 26, 440 - i * 74, 26 + i * 5, i * 9 - 20),
    ) +
    iconAt('wrapped-gift', -140, 864, 100, -8) +
    glitter('lin', 10, '#fff3b0', 195),
  setting:
    wall('#5a34b8', '#e060b0', '#ffb070', '#ffd9a0') +
    strewn('lights', 22, (i, chance) => circle(0, 0, 10 + chance * 22, i % 3 ? '#ffffff26' : '#ffe08a44')) +
    duskTown() +
    stroke('M-190 -60 V660 M190 -60 V660 M-280 -10 H280', '#35207a', 12) +
    bothSides(path('M250 -40 L20 700 H270Z', down('#fff6c977', '#fff6c900'))) +
    rect(-280, 650, 560, 130, down('#6a42d0', '#2c1870')) +
    stroke('M-280 650 H280', '#ffd76a', 5) +
    iconAt('movie-camera', -214, 590, 130) +
    iconAt('potted-plant', 224, 600, 116),
};

/**
 * Both legs of the pirouette start their gradient with this tone, so they match where they leave
 * the skirt.
 */
const skin = '#ffe4d8';
/**
 * Drawn upright with the toe at (0, 44) and the ribbon above the foot. The standing leg uses it as
 * it is; the raised one turns it by 50 degrees.
 */
const slipper =
  path('M-11 -8 Q0 2 11 -8 C13 16 7 40 0 44 C-7 40 -13 16 -11 -8Z', down('#ffb8c9', '#ff7f9f')) +
  stroke('M-9 -34 L9 -22 -9 -12', '#ff9cb4', 3);

/** On the tip of one foot, the other drawn up to the knee. */
const pirouette =
  path(
    'M8 520 L58 506 C90 560 130 620 140 660 C144 684 100 720 30 768 L20 752 C50 716 80 686 98 660 C60 620 24 580 8 520Z',
    down(skin, '#ffd3c4'),
  ) +
  at(22, 762, slipper, 1, 50) +
  path(
    'M-54 520 H0 C2 600 -2 660 -4 700 C0 750 -2 810 -2 876 H-20 C-28 810 -38 750 -34 700 C-44 650 -56 590 -54 520Z',
    down(skin, '#ffd9cc'),
  ) +
  at(-11, 872, slipper) +
  all(9, i =>
    at(
      0,
      440,
      path(
        'M-16 0 C-56 90 -40 170 8 226 C44 160 50 80 16 0Z',
        down('#5cc8b0dd', '#d6fff2bb'),
        outlined('#ffffffaa', 2),
      ),
      1,
      (i - 4) * 15 + 6,
    ),
  ) +
  all(7, i =>
    at(
      0,
      432,
      path('M-16 0 C-44 60 -34 120 4 158 C34 116 40 56 16 0Z', down('#3fb39c', '#aef2de'), outlined('#ffe9a8', 2)),
      1,
      (i - 3) * 17 + 4,
    ),
  );

/** A band of silk along a line. */
const silk = (line: string) =>
  stroke(line, across('#ff8f6b', '#ffd76a', '#ff7fb2'), 22, 'opacity=".9"') +
  group('translate(5 -7)', stroke(line, '#fff3d6', 7, 'opacity=".75"'));

/**
 * (x, y) is the point where the petals spring from, just above the middle of the leaf. The turns
 * go from the outermost pair inwards, so each petal overlaps its outer neighbour and the upright
 * one lies on top.
 */
const lotus = (x: number, y: number, scale: number) =>
  at(
    x,
    y,
    oval(0, 6, 66, 14, down('#5fd6a8', '#1f9478')) +
      [-72, 72, -46, 46, -22, 22, 0]
        .map(turn =>
          at(
            0,
            0,
            path(
              'M0 0 C-22 -18 -16 -48 0 -62 C16 -48 22 -18 0 0Z',
              down('#ff8fbd', '#ffffff'),
              outlined('#ff9cc4', 1.5),
            ),
            1,
            turn,
          ),
        )
        .join(''),
    scale,
  );

/**
 * The silk is one band cut into pieces, two behind the figure and one in front. The pieces meet at
 * (-184, 496) and (176, 790), and the two rear ones both start at (126, 116), so a joint has to be
 * moved in both lines that share it. The reflections on the water keep to the moon's x of -20 and
 * narrow from 150 to 66 on the way down. For petals one chance sets both the turn and the size,
 * 0.7 to 1.3.
 */
export const sumu: Portrait = {
  motto: '一舞惊鸿的首席',
  look: { mood: 'calm' },
  tilt: -9,
  lean: -4,
  left: [24, 24],
  right: [138, 42],
  legs: pirouette,
  behind:
    silk('M126 116 C90 -20 -120 -10 -160 110 C-190 210 -120 290 -170 350 C-214 400 -206 450 -184 496') +
    silk('M126 116 C230 130 236 260 180 340 C130 410 240 470 220 570 C204 650 150 700 176 790'),
  worn: rect(-38, 420, 76, 16, down('#fff0b0', '#f0b030'), 7) + iconAt('cherry-blossom', 24, 428, 38),
  onHead: path('M0 -34 l5 9 -5 9 -5 -9z', '#ff5470'),
  aura: oval(20, 908, 200, 22, radial('#bffff0cc', '#bffff000')),
  front:
    silk('M-184 496 C-170 540 -214 590 -196 660 C-184 720 -120 770 -30 800 C60 830 130 820 176 790') +
    lotus(-140, 904, 1.2) +
    lotus(164, 910, 0.9) +
    strewn('petals', 16, (_, chance) => petal('#ff8fbd', chance * 360, 0.7 + chance * 0.6), 105) +
    glitter('dance', 10, '#fffbe0'),
  setting:
    wall('#0e3a66', '#17789a', '#6fd6c8') +
    strewn('night', 40, (_, chance) => circle(0, -60, 1 + chance * 2, '#ffffffcc')) +
    circle(-20, 170, 280, radial('#fff6c9aa 45', '#fff6c900')) +
    circle(-20, 170, 156, down('#fffdf0', '#ffe9a8')) +
    path('M-280 520 Q-200 400 -120 500 T40 490 T180 470 T280 500 V600 H-280Z', '#16688a') +
    rect(-280, 570, 560, 210, down('#3fb8c0', '#0e4a72')) +
    all(7, i => oval(-20, 590 + i * 26, 150 - i * 14, 4, '#fff6c988')) +
    bothSides(
      all(5, i =>
        stroke(
          `M${190 + i * 20} -60 q-14 ${90 + i * 30} 0 ${170 + i * 56}`,
          '#7fe0b0aa',
          6,
          'stroke-dasharray="13 10"',
        ),
      ),
    ) +
    lotus(-210, 660, 0.9) +
    lotus(206, 620, 0.7) +
    lotus(200, 750, 1.1),
};
