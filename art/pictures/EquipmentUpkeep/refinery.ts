/** The refinery: a crystal furnace in a ring of eight parts, and its keeper. */
import { across, circle, down, drawing, edged, group, oval, path, radial, random, rect, stroke } from '../../drawing';
import type { Look } from '../../figures/look';
import { deep, shade, veil } from '../../palette';
import { all, halo, sparkle } from '../../shapes';
import { figureSkeleton } from '../../skeletons/figure';
import { deepBrass, screw, wire } from './light';

/** The middles of the furnace and of the parts around it. */
export const furnace = { x: 360, y: 478 };
/**
 * The left side comes first, then the right, each from top to bottom and mirrored at the furnace's
 * x: 206 and 514 both lie 154 from 360, 76 and 644 both 284.
 */
export const ring = [
  [206, 264],
  [76, 392],
  [76, 566],
  [206, 700],
  [514, 264],
  [644, 392],
  [644, 566],
  [514, 700],
];

const ember = '#ff9f4d';

const crystal = (x: number, y: number, height: number, lean: number, tone: string) => {
  // Half the width at the shoulders: 25.6 for a height of 128. The foot stays at x y, and lean
  // turns the crystal about it.
  const w = height * 0.2;
  return group(
    `translate(${x} ${y}) rotate(${lean})`,
    path(
      `M${-w * 0.7} 0 L${-w} ${-height * 0.72} L0 ${-height} L${w} ${-height * 0.72} L${w * 0.7} 0Z`,
      down(shade(tone, 0.6), tone, deep(tone, 0.4)),
    ) +
      path(`M0 0 V${-height} L${w} ${-height * 0.72} L${w * 0.7} 0Z`, '#2a0f5f40') +
      stroke(`M${-w * 0.6} ${-height * 0.68} L${-w * 0.15} ${-height * 0.86}`, '#ffffffcc', height / 34),
  );
};

/**
 * The size is the height of the middle crystal; the two leaning ones, 0.66 and 0.74 as tall, are
 * painted first so that it stands in front.
 */
const cluster = (x: number, y: number, size: number, tone: string) =>
  crystal(x - size * 0.16, y, size * 0.66, -26, tone) +
  crystal(x + size * 0.16, y, size * 0.74, 22, tone) +
  crystal(x, y, size, -3, tone);

const pipe = ([x, y]: number[]) => {
  // Runs from middle to middle; the hearth and the mounts, painted later, cover both ends.
  const d = `M${furnace.x} ${furnace.y} L${x} ${y}`;
  return stroke(d, '#1c0830', 24) + stroke(d, '#c9853a', 18) + stroke(d, '#3a1030', 11) + wire(d, '#ff8fd0', 4);
};

const mount = ([x, y]: number[]) => rect(x - 58, y - 58, 116, 116, down('#4a1a58', '#26092f'), 26, edged('#a050a8', 3));

function hearth() {
  const { x, y } = furnace;
  // Sixteen rivets 22.5 degrees apart at radius 172, about midway across the brass rim between 161
  // and 184.
  const rivet = (i: number) => screw(x + Math.cos((i * Math.PI) / 8) * 172, y + Math.sin((i * Math.PI) / 8) * 172, 5);
  // Stand and neck come before the disc, which covers their ends: the neck reaches down to 310,
  // the disc begins at 294. Heights such as 790, 786 and 180 are fixed, so moving the furnace's y
  // shifts the disc but neither the foot nor the neck.
  return (
    path(
      `M${x - 70} ${y + 150} L${x - 92} 790 H${x + 92} L${x + 70} ${y + 150}Z`,
      across('#3a1245', '#7a3480', '#3a1245'),
    ) +
    path(
      `M${x - 54} 786 V742 a54 46 0 0 1 108 0 V786Z`,
      down('#5a0f2f', '#ff7a3d 70', '#ffe9a0'),
      edged(deepBrass, 5),
    ) +
    path(
      `M${x - 34} 784 q-10 -26 12 -40 q0 16 10 14 q-4 -26 18 -42 q0 26 20 36 q14 14 6 32Z`,
      down('#ffb84d', '#fffbe0'),
    ) +
    rect(x - 30, 180, 60, 130, across('#8a5220', '#ffe0a0', '#8a5220')) +
    rect(x - 40, 236, 80, 16, deepBrass, 6) +
    circle(x, y + 6, 188, '#14042499') +
    circle(x, y, 184, deepBrass) +
    circle(x, y, 161, radial('#fff6dc', '#ffb070 38', '#d23f9a 72', '#4a1060'), edged('#6a2f10', 5)) +
    all(16, rivet) +
    stroke(`M${x - 136} ${y - 50} a145 145 0 0 1 70 -80`, '#ffffff8c', 7)
  );
}

export function refinery() {
  const next = random('embers');
  // All pipes are laid before the first mount, so none lies over a mount, and the hearth comes
  // last over their inner ends. The cluster turned about 60 190 hangs down from there. Sparks take
  // x, y and size in turn and keep between 200 and 770, above the floor at 784.
  return drawing(
    720,
    1280,
    rect(0, 0, 720, 790, down('#2a0f4a', '#5a1a68')) +
      all(6, i => path(`M${i * 130 - 20} 790 V300 a55 70 0 0 1 110 0 V790Z`, down('#16052e80', '#16052e1a'))) +
      halo(furnace.x, furnace.y, 400, ember, 0.5) +
      rect(0, 786, 720, 494, down('#4a1860', '#1f0c3f 60')) +
      rect(0, 784, 720, 5, across('#ffb07033', '#ffe0a0', '#ffb07033')) +
      oval(360, 800, 300, 40, radial(veil(ember, 0.6), veil(ember, 0))) +
      halo(64, 740, 110, '#7fe0ff', 0.5) +
      cluster(64, 790, 128, '#5fc8ff') +
      halo(700, 740, 110, '#7fe0ff', 0.5) +
      cluster(704, 790, 112, '#5fc8ff') +
      group('rotate(180 60 190)', cluster(60, 190, 96, '#ff7fd0')) +
      all(36, () => sparkle(next() * 720, 200 + next() * 570, 2 + next() * 5, '#ffd9a0b3')) +
      ring.map(pipe).join('') +
      ring.map(mount).join('') +
      hearth(),
  );
}

/** It turns within the furnace. */
export const runes = () =>
  drawing(
    310,
    310,
    group(
      'translate(155 155)',
      circle(0, 0, 148, 'none', edged('#fff3c9b3', 2)) +
        circle(0, 0, 128, 'none', 'stroke="#fff3c999" stroke-width="3" stroke-dasharray="26 9 4 9"') +
        all(12, i =>
          group(
            `rotate(${i * 30})`,
            i % 2 ? circle(0, -138, 3, '#fff') : path('M0 -152 l8 14 -8 14 -8 -14Z', '#fff6dc'),
          ),
        ),
    ),
  );

/**
 * The eight small sparkles step by 0.785, an eighth of a turn, and the added 0.4 keeps them off
 * the level and upright axes. Their middles lie 78 out, inside the ring of 96.
 */
export const flare = (tone: string) =>
  drawing(
    240,
    240,
    halo(120, 120, 120, tone, 0.45) +
      circle(120, 120, 96, 'none', edged('#ffffffcc', 4)) +
      sparkle(120, 120, 64) +
      all(8, i => sparkle(120 + Math.cos(i * 0.785 + 0.4) * 78, 120 + Math.sin(i * 0.785 + 0.4) * 78, 12)),
  );

/**
 * A foot at 90 and a size of 86 put the tallest tip about 4 below the upper edge.
 */
export const emblem = () => drawing(96, 96, cluster(48, 90, 86, '#b06bff') + sparkle(76, 20, 12, '#fff6c9'));

const robe: Look = {
  hair: 'long',
  hairColor: '#e8d8ff',
  eye: '#e0609a',
  outfit: 'cyber',
  main: '#7a3fd0',
  accent: '#ffc94d',
  mood: 'wink',
  pose: 'hip',
  extra: 'earrings',
};
export const keeper = () => figureSkeleton(robe, 385, 0.8);
