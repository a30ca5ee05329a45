/** The hall in which achievements are honoured. */
import {
  across,
  circle,
  clip,
  down,
  drawing,
  group,
  icon,
  outlined,
  oval,
  path,
  place,
  rect,
  stroke,
} from '../../drawing';
import type { Look } from '../../figures/look';
import { trophy } from '../../honours';
import { rays } from '../../kit';
import { deep, shade } from '../../palette';
import { all, halo, sparkle } from '../../shapes';
import { holdingUp } from '../../skeletons/holding';
import { stand } from '../../wares';
import { beam, confetti, gilt, inHand, star } from './festive';

const velvet = across('#8c1650', '#e0457f 40', '#b02463 70', '#7a1248');

/**
 * Four folds gathered by a gilt tie. Fold i is 30 wide at the top, narrows to 16 at y 200 and
 * spreads to 28 at the hem. The tops are 20 apart, so neighbours overlap and show no gap. It is
 * drawn for the left edge; the hall mirrors it for the right.
 */
const curtain =
  all(4, i =>
    path(
      `M${i * 20 - 10} 0 h30 C${i * 20 + 22} 110 ${i * 8 + 10} 170 ${i * 6 + 8} 200 L${i * 10 + 16} 310 H${i * 10 - 12} L${i * 6 - 8} 200Z`,
      velvet,
    ),
  ) + rect(-6, 192, 42, 12, gilt, 6);

/**
 * Eight swags of 85 make up 680, the width of the hall, so a change to either number has to be
 * matched by the other.
 */
const valance = all(8, i => {
  const hem = `M${i * 85} 10 q42.5 52 85 0`;
  // The hem serves twice: closed up to the top edge it is the cloth, and alone it is the gold
  // trim, which therefore follows the cloth exactly.
  return path(`${hem} V0 H${i * 85}Z`, down('#8c1650', '#e0457f')) + stroke(hem, '#ffd76a', 3.5);
});

/**
 * The given top is where the trophy stands, with the halo centred half a trophy higher: for a top
 * of 268 and a size of 88 that is y 224, with a radius of 70.4. The trophy is drawn last, over the
 * gilt ledge.
 */
const plinth = (x: number, top: number, rank: number, size: number) =>
  halo(x, top - size / 2, size * 0.8, '#ffe9a8', 0.7) +
  rect(x - 36, top, 72, 80, across('#b79bff', '#efe4ff 40', '#9a78ee')) +
  rect(x - 42, top - 3, 84, 10, gilt, 4) +
  stand(trophy(rank), x, top, size);

/**
 * The clip and the gold frame are some 380 high in a picture of 330, so their lower corners fall
 * outside: the top is round and the bottom runs off straight. The plinth of rank 1 comes after its
 * two neighbours and stands in front of them. Curtain and valance follow the confetti to cover
 * what strays to the edges.
 */
export const hall = () =>
  drawing(
    680,
    330,
    clip(
      rect(0, 0, 680, 380, '#000', 34),
      rect(0, 0, 680, 330, down('#2c1668', '#6a35c4 70', '#a45fe0')) +
        all(9, i => rect(i * 80 + 4, 30, 30, 300, across('#ffffff00', '#ffffff1f', '#ffffff00'))) +
        halo(510, 170, 220, '#ffcf7a', 0.7) +
        beam(400, 0, -24, 340, '#fff1c2') +
        beam(630, 0, 24, 340, '#fff1c2') +
        plinth(122, 280, 2, 70) +
        plinth(318, 284, 3, 64) +
        plinth(220, 268, 1, 88) +
        confetti('hall', 46, 680, 270) +
        curtain +
        group('translate(680 0) scale(-1 1)', curtain) +
        valance,
    ) + rect(2, 2, 676, 380, 'none', 32, outlined('#ffd76a', 4)),
  );

/** It stands in front of the host, and holds the list. */
export const cabinet = () =>
  drawing(
    680,
    840,
    path('M2 8 H678 V804 Q678 838 644 838 H36 Q2 838 2 804Z', down('#5a2fb8', '#331a78'), outlined('#ffd76a', 4)) +
      rect(0, 0, 680, 14, gilt, 7) +
      rect(14, 86, 652, 738, '#1d1140', 22, outlined('#8a63e8', 2)) +
      star(622, 52, 17, gilt) +
      sparkle(650, 34, 8) +
      sparkle(598, 68, 6),
  );

const host: Look = {
  man: true,
  hair: 'crop',
  hairColor: '#d9a55a',
  eye: '#3f8fd6',
  outfit: 'business',
  main: '#f6f0ff',
  accent: '#e0457f',
  mood: 'laugh',
};

/**
 * All three 130s are one measure: the square that inHand turns round its middle has to be the one
 * the trophy fills.
 */
export const presenter = () => holdingUp(host, inHand(130, place(trophy(1), 0, 0, 130)), 176);

/**
 * Both states have the same size, frame outline and dark title strip, so one can replace the other
 * in place. The lit one adds a halo at x 62, to the left of the strip, and some sparkles; the
 * other adds nothing.
 */
export const plaque = (isLit: boolean) =>
  drawing(
    628,
    164,
    rect(
      2,
      2,
      624,
      160,
      isLit ? across('#b8582e', '#8a3a8f 45', '#6a2fb0') : down('#46298f', '#37207a'),
      18,
      outlined(isLit ? '#ffd76a' : '#6f4fd0'),
    ) +
      path('M116 4 H608 Q624 4 624 20 V52 H134 Q116 52 116 34Z', '#160b33') +
      (isLit
        ? halo(62, 84, 62, '#ffe9a8', 0.7) + sparkle(22, 30, 9) + sparkle(102, 138, 7) + sparkle(428, 76, 8, '#ffe9a8')
        : ''),
    { scale: 1.5 },
  );

/**
 * The leaf starts 44 units below the medal's centre and is turned round it by 22 to 127 degrees,
 * which carries it up the left side. The medal adds the right side by mirroring. Starting at 22
 * leaves a gap at the foot of the wreath.
 */
const laurel = all(6, i =>
  group(
    `rotate(${22 + i * 21} 52 84)`,
    oval(52, 128, 10, 4.5, down('#fff1b8', '#e9a22a'), 'transform="rotate(24 52 128)"'),
  ),
);

const medals = [
  ['#ff5fa2', 'crown'],
  ['#25c48d', 'seedling'],
  ['#22aef5', 'movie-camera'],
  ['#ff7a3d', 'fire'],
];

/** By the tab, from 1. */
export function medal(tab: number) {
  // A tab outside 1 to 4 finds no pair, and taking it apart throws.
  const [tone, emblem] = medals[tab - 1];
  // One slanting strap with a white stripe; it crosses with its mirror image above the disc.
  const band =
    path('M16 2 H42 L62 54 H40Z', down(shade(tone, 0.2), deep(tone, 0.2))) + path('M26 2 H32 L54 54 H48Z', '#ffffffd9');
  // The 104 is the picture's width, which puts the mirror line at x 52, the centre of the discs.
  // Widening the picture means moving both.
  const mirrored = (svg: string) => svg + group('translate(104 0) scale(-1 1)', svg);
  // The gilt disc covers the ends of the straps: they stop at y 54, while the disc begins at 47.
  return drawing(
    104,
    140,
    mirrored(band) +
      mirrored(laurel) +
      circle(52, 84, 37, gilt, outlined('#b86e0a', 2)) +
      circle(52, 84, 29, down(deep(tone, 0.55), deep(tone, 0.15)), outlined('#fff6cf', 2)) +
      icon(emblem, 32, 63, 40) +
      sparkle(78, 58, 9),
  );
}

/**
 * Rays and trophy share the centre line x 200: 20 plus half of 360, and 90 plus half of 220. The
 * confetti lies between them, so it does not cover the trophy.
 */
export const fullCabinet = () =>
  drawing(
    400,
    360,
    place(rays('#ffd24d'), 20, 0, 360) + confetti('cabinet', 30, 390, 340) + place(trophy(1), 90, 70, 220),
    { scale: 1 },
  );
