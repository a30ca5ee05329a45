/** The stall of the daily packs, and the packs. */
import {
  across,
  circle,
  crop,
  down,
  drawing,
  edged,
  group,
  icon,
  outlined,
  oval,
  path,
  place,
  radial,
  rect,
  stroke,
  times,
} from '../../drawing';
import { colour, deep, veil } from '../../palette';
import { cloud, sun } from '../../scenes';
import { paperConfetti, sunburst } from '../../selling';
import { all, brass, edge, sparkle } from '../../shapes';
import { holdingUp } from '../../skeletons/holding';
import { chest, flask, present, shiny, shoppingBag, stand } from '../../wares';

const orange = '#ff8a4c';

/**
 * The stripes widen towards the viewer: 60 each at the top, from x = 50 to 650, and 70 each at the
 * bottom, from 0 to 700. The arc's radius of 35 is half a stripe, so each scallop ends exactly
 * where its stripe began.
 */
const awning = all(10, i => {
  const [top, bottom] = [50 + i * 60, i * 70];
  // Even stripes are orange and odd ones pale, so with ten of them the two outer ends differ.
  const cloth = i % 2 ? down('#ffe9d6', '#ffffff') : down('#f0613a', '#ffa45c');
  return path(`M${top} 6 h60 L${bottom + 70} 64 a35 30 0 0 1 -70 0Z`, cloth, outlined('#c9502a', 1.5));
});

/**
 * The sky is cropped to a window, and what follows hides the cut edges: the posts cover x = 26 and
 * 674, the panel from y = 376 covers the bottom at 380, and the awning, painted last, covers the
 * top at 50. Move one and its neighbour has to move too.
 */
export const stall = () =>
  drawing(
    700,
    1060,
    crop(
      26,
      50,
      648,
      330,
      rect(0, 0, 700, 380, down('#ff7fb0', '#ffc98a 70', '#fff0b8')) +
        sunburst(500, 330, 700, '#ffffff33') +
        sun(500, 300, 110) +
        cloud(110, 316, 1) +
        cloud(640, 170, 0.6) +
        paperConfetti('stall', 26, 700, 340),
    ) +
      [16, 666].map(x => rect(x, 50, 18, 340, across('#f5b23d', '#fff1b8', '#e0961f'))).join('') +
      rect(12, 376, 676, 672, down('#f0705c', '#c9366b'), 30, edged(brass, 5)) +
      all(13, i => rect(40 + i * 50, 390, 22, 646, '#ffffff12')) +
      awning,
  );

/**
 * The goods have their feet at 102 to 104, a little below the board's top edge at 96, so that they
 * stand on it and not behind it. The stretch from about 314 to 616 stays free.
 */
export const counter = () =>
  drawing(
    700,
    130,
    rect(0, 96, 700, 26, down('#fffaff', '#ffd0b0'), 10, edge(orange, 2)) +
      stand(present(colour.grape, colour.gold), 82, 102, 92) +
      stand(shoppingBag(colour.sky), 158, 102, 76) +
      stand(present(colour.mint, '#ffffff'), 214, 104, 54) +
      icon('teddy-bear', 252, 42, 62) +
      icon('tulip', 616, 44, 58),
  );

/**
 * The present is turned upside down about the middle of its own sheet before holdingUp takes it,
 * just as the canteen's cook does with the pan. Another size of sheet needs another pivot: half of
 * it each way.
 */
export const courier = () =>
  holdingUp(
    {
      hair: 'bob',
      hairColor: '#b5603a',
      eye: '#4f9a6f',
      outfit: 'street',
      main: '#ffc63f',
      accent: '#ff6f8f',
      mood: 'laugh',
      extra: 'cap',
    },
    drawing(150, 150, group('rotate(180 75 75)', place(present(colour.rose, colour.gold), 0, 0, 150))),
    190,
  );

/** A coupon, with the pack on its stub. */
export const coupon = () =>
  drawing(
    640,
    196,
    rect(1, 6, 638, 189, '#5a14404d', 22) +
      rect(1, 1, 638, 188, down('#fffdf7', '#fff0e0'), 22) +
      path('M23 1 H170 V189 H23 Q1 189 1 167 V23 Q1 1 23 1Z', down('#ffe9a8', '#ffc2a0')) +
      stroke('M170 8 V184', '#e08a5c', 2.5, 'stroke-dasharray="2 9"') +
      rect(182, 62, 260, 2, across('#ffc2a0', '#ffc2a000')),
  );

/**
 * Things are placed on a sheet of 168 by 150, over the glow and under the two sparkles.
 */
const heaped = (things: string) =>
  drawing(
    168,
    150,
    circle(84, 76, 74, radial('#ffffff', '#ffffff00')) + things + sparkle(148, 26, 11) + sparkle(18, 48, 8),
    { scale: 2 },
  );

/**
 * Painted from back to front: the handle, then the goods, then the woven front from y = 84, which
 * hides their lower ends, and last the cloth over its rim.
 */
const basket =
  stroke('M34 84 C34 0 134 0 134 84', '#c9820c', 7) +
  icon('baguette-bread', 30, 30, 66) +
  icon('sunflower', 84, 34, 56) +
  place(flask(colour.sky), 56, 44, 56) +
  oval(84, 138, 54, 7, '#2a1a4f33') +
  path('M26 84 H142 L128 136 H40Z', shiny('#e8a55c'), edge('#e8a55c')) +
  stroke(
    `M32 102 H136 M36 119 H132 ${times(5, i => `M${48 + i * 18} 86 v48`).join(' ')}`,
    veil(deep('#e8a55c', 0.5), 0.45),
    2,
  ) +
  path('M24 82 H144 L120 104 102 90 84 108 66 90 48 104Z', '#fff3f6', edge(colour.rose, 2));

/** By the ids of their rows in `pay`. */
export const packPictures: Record<number, () => ReturnType<typeof drawing>> = {
  // A new pack needs an entry under its row's id; the type Record<number, ...> does not point out
  // one that is lacking.
  101: () => heaped(basket),
  102: () =>
    heaped(
      icon('balloon', 6, 4, 64) +
        stand(present(colour.grape, colour.gold), 88, 138, 116) +
        icon('bubble-tea', 110, 84, 56) +
        icon('pink-gem', 14, 102, 40),
    ),
  103: () =>
    heaped(
      stand(chest('#f0405f', 'glowing-star'), 84, 140, 126) +
        icon('crown', 54, -4, 58) +
        icon('pink-gem', 2, 104, 42) +
        icon('pink-gem', 126, 106, 40),
    ),
};
