/** The benches, and the tools and machines that stand on them. */
import {
  across,
  circle,
  down,
  drawing,
  edged,
  group,
  icon,
  outlined,
  oval,
  path,
  radial,
  rect,
  stroke,
} from '../../drawing';
import { deep, gloss, mix, shade, veil } from '../../palette';
import { all, halo, sparkle } from '../../shapes';
import { neon } from '../Equipment/showroom';
import { deepBrass, flask, steel } from './rooms';

/** Room above a bench for what stands on it. */
export const headroom = 70;

/** A bench whose far edge lies at `top` on the stage; its front reaches the bottom. `things` stand on y 0. */
function bench(top: number, depth: number, tone: string, glow: string, things = '') {
  // From the far edge down to the bottom of a stage 1280 high: a top of 720 leaves 560, and the
  // picture is 630 high with its headroom.
  const height = 1280 - top;
  // The edge of the worktop is a strip 12 high below the surface, so with a depth of 26 the front
  // begins at 38.
  const front = depth + 12;
  // Four doors of 160, each with 10 free on both sides, fill the width of 720. A door is as high
  // as the whole bench, which puts its rounded lower corners below the picture.
  const door = (i: number) =>
    rect(i * 180 + 10, front + 12, 160, height, down('#ffffff1f', '#ffffff05'), 14, outlined('#ffffff1f', 2)) +
    oval(i * 180 + 90, height - 90, 130, 190, radial(veil(glow, 0.16), veil(glow, 0)));
  // Built from back to front: the front panel has to precede the doors, and the glow and the neon
  // line come last to shine over them.
  const body =
    rect(0, 0, 720, depth, down(shade(tone, 0.25), shade(tone, 0.7))) +
    oval(340, depth / 2, 300, depth / 2, radial(veil(glow, 0.7), veil(glow, 0))) +
    rect(0, depth, 720, height, down(deep(tone, 0.3), mix(tone, '#3a1f8a', 0.62), mix(tone, '#2a1568', 0.8))) +
    all(4, door) +
    rect(0, depth, 720, 12, down(tone, deep(tone, 0.4))) +
    rect(0, front, 720, 56, down(veil(glow, 0.45), veil(glow, 0))) +
    neon(`M0 ${front} H720`, glow, 3);
  // Everything moves down by the headroom, so things may reach up to y -70 without being cut off:
  // the cactus at -42 lands at 28.
  return drawing(720, height + headroom, group(`translate(0 ${headroom})`, body + things));
}

/** Dark glass, through which the bench shines. */
export const pane = () =>
  drawing(
    80,
    80,
    rect(1.5, 1.5, 77, 77, down('#160a3ab8', '#1d0e4ad1'), 20, outlined('#e0d0ff73', 2)) +
      stroke('M20 5 H60', '#ffffff4d', 2),
    { grid: '24,24,24,24' },
  );

/**
 * Two rows of fourteen keys. Dividing the column by 5 colours them in three blocks, of five, five
 * and four columns.
 */
const keyboard = (x: number) =>
  path(`M${x + 12} 6 h216 l12 24 h-240Z`, down('#3a4a94', '#1c2c66')) +
  all(28, i =>
    rect(
      x + 16 + (i % 14) * 15,
      9 + Math.floor(i / 14) * 10,
      12,
      7,
      ['#8fe0ff', '#b79bff', '#ff9cd8'][Math.floor((i % 14) / 5)],
      2,
    ),
  );

/**
 * y is the base, and the top lies 18 above it. The foot is 54 wide.
 */
const ingot = (x: number, y: number) => path(`M${x + 7} ${y - 18} h40 l7 18 h-54Z`, deepBrass, edged('#8a5218', 1.5));

export const reactorDesk = () => bench(720, 26, '#7a56d8', '#ff7fc4');
export const codingDesk = () =>
  bench(
    600,
    36,
    '#4f7ae0',
    '#7fe0ff',
    keyboard(160) + icon('cactus', 14, -42, 70) + icon('hot-beverage', 440, -22, 52),
  );
export const starDesk = () =>
  bench(600, 36, '#7646d8', '#ffd76a', icon('crystal-ball', 650, -34, 62) + icon('scroll', 256, -14, 46));
export const labDesk = () =>
  bench(
    570,
    24,
    '#2fb0b8',
    '#8bf0c9',
    flask(50, 16, 0.95, '#ffd76a') + flask(124, 18, 0.7, '#b06bff') + flask(500, 18, 0.75, '#3fc1ff'),
  );
/**
 * The third ingot rests on the other two: its base at 2 is their base of 20 less the height of 18,
 * and its x of 58 is midway between 30 and 86.
 */
export const smithsDesk = () => bench(620, 26, '#b5603a', '#ffab1f', ingot(30, 20) + ingot(86, 20) + ingot(58, 2));

/** Turns inside the reactor. */
export const rotor = () =>
  drawing(
    340,
    340,
    all(6, i =>
      group(
        `rotate(${i * 60} 170 170)`,
        stroke('M130 20 A155 155 0 0 1 210 20', i % 2 ? '#7fe0ff' : '#ffd76a', 9) +
          sparkle(247, 36, 10) +
          path('M170 170 L150 42 h40Z', down('#ffffff00', '#ffffff66')),
      ),
    ),
  );

const pipeShape = (fill: string) => rect(10, 0, 20, 240, fill, 4);
/**
 * Four collars, 56 apart from y 30, are drawn over the pipe and stand out by 4 on each side.
 */
export const pipe = () =>
  drawing(
    40,
    240,
    pipeShape(across('#2a1560', '#7a62c8 40', '#1c0f45')) + all(4, i => rect(6, 30 + i * 56, 28, 10, steel, 3)),
  );
/**
 * Has the same size as pipe, so the two can be laid over each other. The bright core from 14 to 26
 * then falls within the pipe's 10 to 30.
 */
export const litPipe = () =>
  drawing(
    40,
    240,
    rect(0, 0, 40, 240, across('#ffab1f00', '#ffab1faa', '#ffab1f00')) +
      rect(14, 0, 12, 240, across('#ffab1f', '#fffbe6', '#ffab1f')),
  );

/** Holds one material. */
export const socket = () =>
  drawing(
    136,
    136,
    rect(4, 8, 128, 128, '#12063680', 30) +
      rect(4, 2, 128, 128, down('#efe6ff', '#8d76dc 40', '#4a3299'), 30) +
      rect(13, 11, 110, 110, down('#1c0f45', '#3d2290'), 23) +
      [
        [14, 12],
        [122, 12],
        [14, 120],
        [122, 120],
      ]
        .map(([x, y]) => circle(x, y, 5, deepBrass))
        .join(''),
  );

/**
 * The outline is given as plain SVG attributes, which carry the dashes.
 */
export const hollow = () =>
  drawing(
    104,
    104,
    rect(
      4,
      4,
      96,
      96,
      radial('#ffffff38', '#ffffff08'),
      20,
      'stroke="#ffffffb0" stroke-width="3" stroke-dasharray="10 7"',
    ),
  );

/** Throws the light on which a piece floats. */
export const projector = () =>
  drawing(
    240,
    280,
    path('M70 250 L4 0 H236 L170 250Z', down('#ffe18400', '#ffe18455 60', '#fff6d6cc')) +
      path('M50 250 v14 a70 14 0 0 0 140 0 v-14Z', across('#8a5218', '#ffe184', '#8a5218')) +
      oval(120, 250, 70, 14, deepBrass) +
      oval(120, 249, 50, 8, radial('#ffffff', '#ffe184')),
  );

/**
 * The liquid is drawn before the glass edge and the metal bands, which cover its sides and bottom.
 * In the wave, t mirrors the curve before it, so crest and trough alternate in four steps of 50
 * from x 20 to 220.
 */
export const washingTank = () =>
  drawing(
    240,
    270,
    rect(16, 20, 208, 226, down('#ffffff30', '#7fe0ff66'), 30) +
      path('M20 66 q25 -14 50 0 t50 0 t50 0 t50 0 V240 H20Z', down('#b8fff0cc', '#22aef5cc')) +
      halo(120, 140, 110, '#ffffff', 0.8) +
      rect(16, 20, 208, 226, 'none', 30, edged('#eaffff', 4)) +
      rect(28, 50, 8, 150, '#ffffff99', 4) +
      rect(8, 8, 224, 28, across('#3f8fa8', '#eaffff 35', '#3f8fa8'), 12) +
      rect(2, 232, 236, 36, across('#2a6f8c', '#d6fff5 35', '#2a6f8c'), 12) +
      ['#ff7fc4', '#ffd76a', '#25c48d'].map((tone, i) => circle(96 + i * 24, 250, 7, tone, edged('#fff', 2))).join(''),
  );

export const foam = () =>
  drawing(
    200,
    110,
    all(16, i => {
      // The remainders scatter the bubbles in a fixed pattern: bubble 1 lies at 63 45 with radius
      // 9. Radii alternate between 4 and 9, and x stays below 186 and y below 96, so no bubble
      // leaves the picture.
      const [x, y, r] = [16 + ((i * 47) % 170), 16 + ((i * 29) % 80), 4 + ((i * 5) % 10)];
      // The small highlight sits up and left by a third of the radius, so it moves and grows with
      // its bubble.
      return (
        circle(x, y, r, radial('#ffffff11', '#ffffff88'), edged('#fff', 1.5)) +
        circle(x - r / 3, y - r / 3, r / 4, '#ffffff')
      );
    }),
  );

/**
 * Shadow and foot come first, then the block that overlaps the foot, and at last the pale face
 * along its upper edge.
 */
export const anvil = () =>
  drawing(
    320,
    110,
    oval(170, 102, 120, 8, '#1a062a77') +
      path('M116 44 H230 Q214 70 262 86 V102 H82 V86 Q132 70 116 44Z', down('#2a2050', '#5a4f94')) +
      path('M2 8 H312 V34 Q270 50 230 50 H110 Q40 46 2 8Z', down('#a9a0dc', '#4a3f84 40', '#2f2560')) +
      path('M2 8 L60 0 H302 L312 8 Z', across('#d9d0ff', '#fff1b8', '#d9d0ff')) +
      sparkle(172, 28, 13, '#ffd76a'),
  );

/** Its grip ends at the bottom. */
export const hammer = () =>
  drawing(
    110,
    190,
    rect(46, 30, 18, 158, across('#8a4a24', '#e0a066', '#8a4a24'), 8) +
      all(4, i => rect(43, 130 + i * 13, 24, 10, '#d42f78', 4)) +
      rect(4, 6, 102, 56, down('#f2eeff', '#8a78d0', '#45357f'), 10) +
      [18, 80].map(x => rect(x, 3, 12, 62, deepBrass, 3)).join(''),
  );

/**
 * The red stroke runs from corner to corner of the icon's box, 8 to 32, and must follow the icon
 * to strike it out.
 */
export const unforgeable = () =>
  drawing(
    40,
    40,
    circle(20, 20, 18, down('#8f889f', '#4a4460'), edged('#fff', 2.5)) +
      icon('hammer', 8, 8, 24) +
      stroke('M8 8 L32 32', '#ff5470', 4),
  );

/**
 * Fourteen turns of 25.7 degrees come to 359.8, nearly a full circle. The rays start at 4, 20 or
 * 36 from the top in turn, which makes the rim ragged, and each is 62 long, so none reaches the
 * centre.
 */
export const sparks = () =>
  drawing(
    240,
    240,
    halo(120, 120, 90, '#fff1b8', 0.9) +
      all(14, i =>
        group(
          `rotate(${i * 25.7} 120 120)`,
          path(`M120 ${4 + (i % 3) * 16} l5 16 -5 46 -5 -46Z`, down('#ffffff', '#ffab1f')),
        ),
      ),
  );

/** A choice of the target pop-up. */
export const choice = (isChosen: boolean) =>
  drawing(
    96,
    66,
    rect(2, 5, 92, 60, '#12063666', 18) +
      rect(
        2,
        2,
        92,
        59,
        isChosen ? down(gloss.grape[0], `${gloss.grape[1]} 65`, '#6536ee') : down('#dccbfb', '#eee4ff'),
        18,
        edged(isChosen ? '#ffffff' : '#c7b0ef', 3),
      ),
    { grid: '21,21,24,21' },
  );

/**
 * A corner radius of 7 is half the height, which makes the ends round. The tone goes from deeper
 * on the left to paler on the right.
 */
export const glowStrip = (tone: string) =>
  drawing(400, 14, rect(0, 0, 400, 14, across(deep(tone, 0.2), shade(tone, 0.7)), 7));
