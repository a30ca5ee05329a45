/*
 * Turns a person's colours and build into the SVG text of a dressed body. Small builders for
 * sleeves, shoes, skirts, shirts and trimmings return strings, and an outfit joins them into the
 * layers that `Clothes` names. What is joined later is painted over what came before, so the order
 * of the terms is part of each drawing. The body has x 0 in its middle and y growing downwards to
 * soles near 970, whereas the two pieces of an arm have coordinates of their own. Nothing is kept
 * between calls, and glitter is scattered from fixed seeds.
 */
import { circle, clip, down, edged, path, random, rect, stroke } from '../drawing';
import { deep, mix, shade, veil } from '../palette';
import { all, bothSides } from '../shapes';
import { cloth, legs, type Point, trunk } from './body';

/** A dressed body without head: pieces of the arms hang down from their joints, as in body.ts. */
export interface Clothes {
  /** Legs, shoes, and everything below the upper body. */
  lower: string;
  /**
   * From the neck to the hem. It has to overlap `lower`: skirts begin at y 438 and trousers at
   * 505, so a piece that ends above its partner leaves a gap.
   */
  upper: string;
  /** Over the arms: collars, ties, capes. */
  over?: string;
  /**
   * Upper arm, with the shoulder at (0, 0). Left out for bare arms, as in the woman's gown.
   */
  sleeve?: string;
  /**
   * Forearm, with the elbow at (0, 0). Left out with short and puffed sleeves.
   */
  cuff?: string;
  /** Behind the whole body. */
  behind?: string;
}
/**
 * What an outfit gets to know of its wearer. Unlike in `Look`, `skin` is required here, so the
 * caller has to settle on a tone first.
 */
interface Cut {
  /**
   * Missing counts as false and gives the woman's cut.
   */
  man?: boolean;
  main: string;
  accent: string;
  skin: string;
}
type Outfit = (cut: Cut) => Clothes;

/**
 * Ends on the plain colour, with which `low` begins, so that the two pieces of a long sleeve match
 * at the elbow.
 */
const high = (color: string) => down(shade(color, 0.16), color);
const low = (color: string) => down(color, deep(color, 0.14));
const tint = (color: string) => down(shade(color, 0.16), color, deep(color, 0.16));
/**
 * The line is partly transparent, so the gradient of the cloth shows through it. A closed path
 * works too and gives an outline, as on the front of `street`.
 */
const fold = (d: string, color: string, width = 2.6) => stroke(d, veil(deep(color, 0.5), 0.32), width);

/* Pieces that outfits are made of */

const sleeves = {
  // The upper piece is 28 units wide at y 110 and ends round, and the lower one starts just as
  // wide with a round top, so the elbow stays covered when the two turn against each other. The
  // band at the wrist runs from y 80 to 91 and hides the raw end of the forearm at 88.
  long: (c: string, cuff = shade(c, 0.5)) => ({
    sleeve: path(
      'M-16 -4 C-17 -23 14 -23 16 -4 C17 30 15 72 14 110 C14 126 -14 126 -14 110 C-15 72 -16 30 -16 -4Z',
      high(c),
    ),
    cuff:
      path('M-14 0 C-15 30 -12 62 -10.5 88 H10.5 C13 62 15 30 14 0 C14 -14 -14 -14 -14 0Z', low(c)) +
      fold('M-9 2 C-3 6 5 5 10 0', c, 2) +
      rect(-11.5, 80, 23, 11, cuff, 4),
  }),
  // Returns no `cuff`, so an outfit that spreads this has nothing over the forearm. The trim runs
  // 2 units above the curved edge and is 5 wide, which just covers that edge.
  short: (c: string, trim = shade(c, 0.5)) => ({
    sleeve:
      path('M-16 -4 C-17 -23 14 -23 16 -4 L18 50 C8 56 -8 56 -17 50Z', tint(c)) +
      stroke('M-16 48 C-8 54 8 54 17 48', trim, 5),
  }),
  // The cloth swells and then gathers to 29 units at y 46. The band has the same width and lies
  // from y 41 to 49, so it closes over the gathered edge; if one changes, the other has to follow.
  puff: (c: string, trim = shade(c, 0.5)) => ({
    sleeve:
      path('M-17 -4 C-20 -26 16 -26 20 -4 C27 18 25 38 15 46 C6 50 -8 50 -14 46 C-24 38 -22 14 -17 -4Z', tint(c)) +
      fold('M-8 -8 C-10 12 -9 28 -7 40 M6 -8 C10 12 9 28 7 40', c) +
      rect(-14, 41, 29, 8, trim, 4),
  }),
  // The forearm piece opens from 32 units at the elbow to 70 at y 134, while the one of `long`
  // narrows from 28 to 21. The trim follows the wide hem, and has no default colour here.
  wide: (c: string, trim: string) => ({
    sleeve: path(
      'M-16 -4 C-17 -23 14 -23 17 -4 C19 30 20 72 20 112 C18 124 -18 124 -18 112 C-18 72 -17 30 -16 -4Z',
      high(c),
    ),
    cuff:
      path('M-16 -4 C-20 40 -30 92 -36 134 C-14 146 16 146 34 134 C28 92 20 40 16 -4Z', low(c)) +
      stroke('M-36 132 C-14 144 16 144 34 132', trim, 7) +
      fold('M-6 20 C-10 60 -12 100 -12 136 M6 20 C10 60 12 100 12 136', c),
  }),
};

/**
 * Only the shoe at positive x is written out, and `bothSides` supplies the other. The soles all
 * end at y 970 or 971; a new shoe has to do the same, or its wearer would seem to float or sink
 * beside the others.
 */
const shoes = {
  sneakers: (c: string) =>
    bothSides(
      path('M13 922 C13 916 38 916 38 922 L42 944 C52 950 56 958 54 966 H14 C10 950 12 936 13 922Z', tint(c)) +
        path('M12 959 H55 C56 966 54 971 48 971 H18 C12 971 11 966 12 959Z', '#fff') +
        stroke('M22 934 H36 M23 942 H39', '#fff', 3),
    ),
  // The outline goes down the thin heel between x 15 and 20 and returns along the arch to the toe
  // at x 50, so the space under the arch is really open.
  heels: (c: string) =>
    bothSides(
      path(
        'M15 930 C16 946 14 956 15 970 H20 L23 952 C32 960 40 970 50 970 C54 962 42 946 35 930 C34 940 22 942 15 930Z',
        tint(c),
      ),
    ),
  // The shaft starts at y 838, so legs or trousers have to be joined before the boots to disappear
  // in them. The other way round, trousers would cover most of the shaft down to their hem at 930.
  boots: (c: string) =>
    bothSides(
      path(
        'M9 838 C18 832 38 832 47 838 C46 880 42 910 41 938 C50 946 54 958 52 970 H14 C12 930 10 880 9 838Z',
        tint(c),
      ) +
        rect(8, 834, 40, 10, shade(c, 0.4), 4) +
        fold('M16 900 C24 906 34 905 40 899', c),
    ),
  leather: (c: string) =>
    bothSides(
      path('M10 926 H44 L46 946 C54 952 57 962 55 970 H10 C8 954 9 940 10 926Z', tint(c)) +
        stroke('M18 958 C28 954 40 954 50 958', '#ffffff40', 2.5),
    ),
  // Takes the skin tone because the bare foot is part of the drawing: first the foot, then the
  // straps across it, then the sole.
  sandals: (c: string, skin: string) =>
    bothSides(
      path('M17 928 H34 C36 944 46 954 48 966 H16 C14 950 16 940 17 928Z', skin) +
        stroke('M17 950 C26 944 36 946 42 956 M17 938 L34 938', c, 5) +
        rect(14, 964, 36, 7, c, 3),
    ),
};

/**
 * One leg, from the middle line to the outer seam, with the crotch at y 585. `width` moves the
 * outer seam by its full amount and the inner hem by half of it the other way: the hem runs from x
 * 11 to 48 at 0, and from 8 to 54 at 6. A negative value makes the leg slimmer. The waist lies at
 * y 505, so the shirt above needs a lower hem.
 */
const trousers = (c: string, width = 0) =>
  bothSides(
    path(
      `M0 505 H${57 + width} C${62 + width} 600 ${56 + width} 700 ${52 + width} 780 L${48 + width} 930 H${11 - width / 2} C10 850 8 760 5 690 L0 585Z`,
      tint(c),
    ) + fold(`M30 560 C32 680 30 800 30 926 M8 560 C16 566 30 560 40 548`, c),
  );

/**
 * `length` counts from the hip at y 470, not from the waist, and `flare` is what the hem gains on
 * each side over a half width of 62. A length of 118 with a flare of 16 ends at y 588 with a half
 * width of 78.
 */
const skirt = (c: string, trim: string, length: number, flare: number, pleats = 5) => {
  // Right edge from the waist to the hem. Waist and hip are fixed so that each skirt fits the same
  // body; halfway down, a little over half of the flare is reached, which bends the side slightly.
  const side: Point[] = [
    [37, 438],
    [52, 470],
    [60 + flare * 0.55, 470 + length * 0.5],
    [62 + flare, 470 + length],
  ];
  const bottom = 470 + length;
  // Used twice, as the painted cloth and as the clip for pleats and trim, so the two cannot drift
  // apart. The black of the clip is only there to give it a shape.
  const shape = cloth(side, 10);
  return (
    path(shape, tint(c)) +
    clip(
      path(shape, '#000'),
      all(pleats, i => {
        // Middle of a pleat's share of the width, scaled to -1 to 1. Five pleats give -0.8, -0.4,
        // 0, 0.4 and 0.8.
        const x = ((i + 0.5) / pleats - 0.5) * 2;
        // A wedge that starts as a point at the waist and is 9 units wide below the hem. It runs
        // 16 units too far on purpose, and the clip cuts it along the curved edge.
        return path(
          `M${x * 34} 440 L${x * (62 + flare)} ${bottom + 16} L${x * (62 + flare) + 9} ${bottom + 16}Z`,
          veil(deep(c, 0.55), 0.25),
        );
      }) + stroke(`M${-62 - flare} ${bottom - 9} Q0 ${bottom + 12} ${62 + flare} ${bottom - 9}`, trim, 6),
    )
  );
};

/**
 * Follows the trunk down to `hem` and closes there. It serves for jackets and tops as well as
 * shirts, and `ease` loosens the fit.
 */
const shirt = (man: boolean | undefined, c: string, hem: number, ease = 0) => {
  // Points closer than 12 units above the hem are dropped, since two points at nearly the same
  // height would put a kink in the side. For a hem of 522 the points above 510 stay.
  const side = trunk(man, ease).filter(([, y]) => y < hem - 12);
  // The first point that was dropped lends its width to the hem, but not its height. This relies
  // on `trunk` listing its points from top to bottom. If the trunk ends before, the half width is
  // 58 plus the ease.
  const last = trunk(man, ease).find(([, y]) => y >= hem - 12) ?? [58 + ease, hem];
  return path(cloth([...side, [last[0], hem]], 5), tint(c));
};
/**
 * A patch of skin on top of the cloth, not a hole in it, so it has to be joined after the shirt.
 * The curve reaches only three quarters of the way to its control points: a depth of 10 ends at y
 * 291, and one of 34 at y 309.
 */
const neckline = (man: boolean | undefined, skin: string, depth: number) => {
  const w = man ? 21 : 19;
  return path(`M${-w} 279 C${-w * 0.8} ${285 + depth} ${w * 0.8} ${285 + depth} ${w} 279 L0 262Z`, skin);
};
/**
 * First fills the V between the lapels with `under`, then lays the lapels over its edges. They
 * meet in the middle from 8 above to 8 below `depth`, which hides the tip of the V. Ties and bows
 * belong after this call, or the filling would cover them.
 */
const lapels = (c: string, width: number, depth: number, under: string) =>
  path(`M${-width} 283 L0 ${depth} L${width} 283 L${width * 0.5} 275 H${-width * 0.5}Z`, under) +
  bothSides(
    path(
      `M${width * 0.62} 276 C${width + 8} 282 ${width + 14} 300 ${width + 8} 326 L${width - 1} 322 L${width + 1} 334 L0 ${depth + 8} V${depth - 8}Z`,
      tint(shade(c, 0.14)),
    ) + fold(`M${width + 8} 326 L0 ${depth + 8}`, c, 2),
  );
/**
 * Spreads `n` buttons evenly with both ends included: 3 from 424 to 490 sit at 424, 457 and 490.
 * The `Math.max` keeps a single button from dividing by zero, and puts it at `from`.
 */
const buttons = (c: string, from: number, to: number, n: number, x = 0) =>
  all(n, i => circle(x, from + ((to - from) * i) / Math.max(1, n - 1), 3.4, c));
/**
 * The tip lies at y 314 plus `length`, so 84 ends at 398. The stripes have fixed heights down to y
 * 354, and on a tie much shorter than 54 the lower one would stick out.
 */
const tie = (c: string, length: number) =>
  path(`M-7 290 H7 L4 302 L10 ${300 + length} L0 ${314 + length} L-10 ${300 + length} L-4 302Z`, tint(c)) +
  stroke(`M-5 ${320} L7 ${330} M-7 ${342} L8 ${354}`, '#ffffff59', 3);
/**
 * Drawn around (0, 0), then scaled, then moved, so `size` does not change where the knot sits. The
 * knot comes last and covers the place where the loops and ribbons of both sides meet.
 */
const bow = (c: string, y: number, size = 1) =>
  `<g transform="translate(0 ${y}) scale(${size})">${bothSides(path('M2 0 C12 -18 34 -20 38 -10 C40 0 38 12 34 14 C20 16 8 10 2 0Z', tint(c)) + path('M2 2 C8 16 12 30 22 40 L10 42 L0 10Z', deep(c, 0.12)))}${rect(-6, -7, 12, 14, shade(c, 0.3), 5)}</g>`;
/**
 * `w` is half the width at the upper edge. The buckle is only a frame without filling, so the belt
 * shows inside it.
 */
const belt = (c: string, w: number, y: number, buckle = '#ffd76a') =>
  path(
    cloth(
      [
        [w, y],
        [w + 2, y + 13],
      ],
      4,
    ),
    c,
  ) + rect(-9, y + 1, 18, 14, 'none', 3, edged(buckle, 3.5));
/** Glitter on cloth that is `x` wide at its top and `flare` times wider at its hem. */
const sparkle = (seed: string, n: number, x: number, top: number, bottom: number, c = '#ffffff', flare = 1) => {
  // Seeded, so that a garment keeps the same glitter each time it is drawn. Reordering the calls
  // below would rearrange all dots.
  const next = random(seed);
  return all(n, () => {
    // The share of the height from 0 to 1. Inside this callback the name hides the imported
    // `down`, so gradients cannot be made here.
    const down = next();
    // Widens the scatter in step with the cloth. For the gown, with 44 and a flare of 2.4, it is
    // 74.8 halfway down and 105.6 at the bottom. There is no clip, so these numbers have to stay
    // inside the skirt.
    const wide = x * (1 + (flare - 1) * down);
    return circle((next() * 2 - 1) * wide, top + down * (bottom - top), 1 + next() * 2.4, veil(c, 0.5 + next() * 0.5));
  });
};
/**
 * The step of 1.257 radians is a fifth of a circle. Petals of 0.72 r overlap their neighbours but
 * leave a small hole in the middle, which the yellow centre covers.
 */
const flower = (x: number, y: number, c: string, r = 7) =>
  all(5, i => circle(x + Math.cos(i * 1.257) * r, y + Math.sin(i * 1.257) * r, r * 0.72, c)) +
  circle(x, y, r * 0.55, '#ffe27a');

/* The outfits */

const daily: Outfit = ({ man, main, accent, skin }) =>
  man
    ? {
        lower: trousers('#5a6fa8') + shoes.sneakers(main),
        upper:
          shirt(man, '#ffffff', 522, 2) +
          neckline(man, skin, 10) +
          fold('M-30 500 C-10 508 12 506 30 498', '#ffffff') +
          bothSides(
            path('M24 278 C50 282 70 290 79 303 C72 380 62 440 64 534 L34 528 C38 440 40 360 24 278Z', tint(main)) +
              fold('M40 340 C44 400 44 460 42 520', main),
          ) +
          rect(30, 372, 18, 20, veil('#ffffff', 0.25), 3),
        ...sleeves.long(main, accent),
      }
    : {
        lower: legs(skin) + shoes.sneakers(accent) + skirt('#7f9fe6', '#ffffff', 118, 16, 4),
        upper:
          shirt(man, '#ffffff', 452, 1) +
          neckline(man, skin, 18) +
          path(
            cloth(
              [
                [36, 436],
                [37, 450],
              ],
              4,
            ),
            '#6b8ad6',
          ) +
          bothSides(
            path('M17 281 C38 285 52 291 60 303 C54 360 50 420 58 486 L34 482 C30 420 34 350 17 281Z', tint(main)) +
              fold('M36 350 C34 400 36 440 42 476', main),
          ) +
          path('M-8 372 C-8 362 0 362 0 370 C0 362 8 362 8 372 C8 380 0 386 0 388 C0 386 -8 380 -8 372Z', accent),
        ...sleeves.long(main, accent),
      };

/**
 * The jacket is a `shirt` in the main colour, and the white shirt is only the filling of its
 * lapels. The front seam starts 10 units below the depth of the lapels, 420 under 410 for a man,
 * so both numbers have to move together.
 */
const campus: Outfit = ({ man, main, accent, skin }) => ({
  lower: man
    ? trousers(mix(main, '#6a6f8a', 0.6)) + shoes.leather('#4a2f2a')
    : legs(skin) +
      bothSides(path('M10 790 C20 784 38 784 45 790 L37 930 H16Z', '#2f2b4a')) +
      shoes.leather('#5a3430') +
      skirt(accent, '#ffffff', 96, 26, 8),
  upper:
    shirt(man, main, man ? 528 : 500, 2) +
    lapels(main, man ? 30 : 24, man ? 410 : 392, '#ffffff') +
    (man ? tie(accent, 76) : bow(accent, 312, 0.72)) +
    fold(`M0 ${man ? 420 : 402} V${man ? 526 : 500}`, main, 3) +
    buttons('#ffd76a', man ? 440 : 420, man ? 490 : 462, 2, 9) +
    path(man ? 'M34 352 h20 v18 l-10 7 -10 -7z' : 'M24 346 h16 v15 l-8 6 -8 -6z', '#ffd76a'),
  ...sleeves.long(main, '#ffffff'),
});

/**
 * The wide ease makes the top hang loosely. The lighter piece around the neck goes before
 * `neckline`, whose skin then covers its middle and leaves a rim. The woman's socks come before
 * the shoes, so that the shoes close over them.
 */
const street: Outfit = ({ man, main, accent, skin }) => ({
  lower: man
    ? trousers('#3a3550', 6) + bothSides(rect(38, 650, 24, 44, '#4b4568', 5)) + shoes.sneakers(accent)
    : legs(skin) +
      bothSides(path('M10 850 H44 L37 930 H16Z', '#fff')) +
      shoes.sneakers(main) +
      bothSides(
        path('M0 470 H50 C62 500 66 550 66 600 L6 606 L0 560Z', tint('#4b4568')) +
          fold('M34 500 C40 540 40 570 38 600', '#4b4568'),
      ) +
      belt('#2a2440', 46, 462, accent),
  upper:
    shirt(man, main, man ? 530 : 462, man ? 10 : 9) +
    path(
      man
        ? 'M-40 284 C-30 318 30 318 40 284 C24 270 -24 270 -40 284Z'
        : 'M-32 286 C-24 314 24 314 32 286 C20 274 -20 274 -32 286Z',
      tint(shade(main, 0.2)),
    ) +
    neckline(man, skin, 6) +
    bothSides(stroke(`M10 302 C12 320 11 330 12 344`, '#ffffff', 3.5)) +
    path(
      cloth(
        [
          [man ? 58 : 42, man ? 370 : 366],
          [man ? 54 : 40, man ? 396 : 388],
        ],
        2,
      ),
      accent,
    ) +
    fold(
      `M-${man ? 34 : 26} ${man ? 450 : 424} H${man ? 34 : 26} L${man ? 42 : 32} ${man ? 500 : 450} H-${man ? 42 : 32}Z`,
      main,
    ),
  over: stroke(man ? 'M-24 300 C-16 344 16 344 24 300' : 'M-18 300 C-12 332 12 332 18 300', '#ffe08a', 3),
  ...sleeves.long(main, accent),
});

/**
 * The man's main colour is a vest over a white shirt: its path leaves a V open down to y 400,
 * where the tie ends at 398, and the sleeves take the colour of the shirt. The woman's skirt
 * narrows again from 56 to 46 towards its hem, and her belt covers the place where blouse and
 * skirt overlap.
 */
const smart: Outfit = ({ man, main, accent, skin }) =>
  man
    ? {
        lower: trousers(deep(main, 0.2)) + shoes.leather('#4a2f2a') + belt('#4a2f2a', 54, 504),
        upper:
          shirt(man, '#fdfbff', 520, 1) +
          path('M-34 288 C-44 350 -54 420 -54 516 L0 530 L54 516 C54 420 44 350 34 288 L0 400Z', tint(main)) +
          neckline(man, skin, 12) +
          bothSides(path('M4 292 L22 276 L30 300 L14 312Z', '#ffffff') + fold('M14 312 L30 300', '#d8c8e8')) +
          tie(accent, 84) +
          buttons(accent, 424, 490, 3, 0),
        ...sleeves.long('#fdfbff', shade(main, 0.2)),
      }
    : {
        lower:
          legs(skin) +
          shoes.heels(accent) +
          path(
            cloth(
              [
                [37, 436],
                [55, 490],
                [56, 560],
                [46, 655],
              ],
              3,
            ),
            tint(main),
          ) +
          fold('M14 600 V656', main, 3),
        upper:
          shirt(man, '#fff8fc', 450, 1) +
          neckline(man, skin, 14) +
          bow(accent, 304, 0.8) +
          buttons(shade(accent, 0.2), 360, 420, 3) +
          belt(deep(main, 0.3), 36, 432) +
          fold('M-24 330 C-20 370 -20 400 -24 426 M24 330 C20 370 20 400 24 426', '#e8d0e4'),
        ...sleeves.puff('#fff8fc', accent),
      };

/**
 * The woman's dress reaches y 956, so neither legs nor shoes are drawn, and leaving out `sleeve`
 * and `cuff` keeps her arms bare. The band from y 424 to 442 hides the seam between bodice and
 * skirt. Each scatter of glitter has its own seed, so that the patterns differ.
 */
const gown: Outfit = ({ man, main, accent }) =>
  man
    ? {
        lower: trousers('#2b2348') + shoes.leather('#1f1836'),
        upper:
          shirt(man, '#2f2654', 532, 2) +
          lapels(main, 32, 430, '#ffffff') +
          bow('#241c40', 298, 0.56) +
          buttons('#2b2348', 350, 400, 3) +
          fold('M0 440 V530', '#2f2654', 3) +
          sparkle('tuxedo', 60, 62, 320, 520, accent) +
          path('M36 350 l20 -3 -2 16 -16 1z', accent),
        ...sleeves.long('#2f2654', '#ffffff'),
      }
    : {
        behind: path(
          cloth(
            [
              [40, 520],
              [110, 700],
              [166, 940],
            ],
            16,
          ),
          veil(shade(main, 0.5), 0.6),
        ),
        lower:
          path(
            cloth(
              [
                [36, 432],
                [57, 500],
                [62, 600],
                [84, 760],
                [132, 956],
              ],
              14,
            ),
            tint(main),
          ) +
          path(
            'M10 520 C36 640 60 800 70 966 C96 966 118 962 132 956 C100 820 60 660 48 480Z',
            veil(shade(main, 0.6), 0.45),
          ) +
          fold('M-20 480 C-30 640 -44 800 -66 960 M0 500 C0 660 6 820 10 970', main) +
          sparkle('gown', 150, 44, 480, 950, '#fff6c9', 2.4),
        upper:
          path(
            'M0 336 C-10 322 -36 312 -46 330 C-50 360 -38 400 -35 440 H35 C38 400 50 360 46 330 C36 312 10 322 0 336Z',
            tint(main),
          ) +
          path(
            cloth(
              [
                [36, 424],
                [38, 442],
              ],
              4,
            ),
            tint(accent),
          ) +
          sparkle('bodice', 34, 38, 332, 424, '#fff6c9') +
          flower(30, 432, shade(accent, 0.4), 7) +
          fold('M0 338 V424', main),
        over: stroke('M-17 290 C-10 312 10 312 17 290', '#ffe9a8', 2.6) + path('M0 304 l6 8 -6 10 -6 -10z', '#8fe3ff'),
      };

const hanfu: Outfit = ({ man, main, accent }) => {
  const under = '#fffaf2';
  // Two bands that cross on the chest. The second starts at positive x and lies on top, so
  // swapping them would close the robe the other way.
  const collar =
    path('M-24 278 L10 420 L-4 424 L-38 286Z', accent) +
    path('M24 278 L-22 424 L-6 428 L38 286Z', tint(shade(accent, 0.12)));
  // Shoes come first because the robe has to fall over them. The woman's robe is a pale layer with
  // a translucent one in the main colour above it. The sash starts at y 420 and hides the loose
  // ends of the collar, which stop between 420 and 428.
  return {
    lower:
      (man ? shoes.boots('#3b2d4f') : shoes.leather(accent)) +
      path(
        cloth(
          [
            [man ? 52 : 38, 430],
            [man ? 64 : 62, 540],
            [man ? 78 : 88, 760],
            [man ? 88 : 112, 944],
          ],
          10,
        ),
        tint(man ? main : under),
      ) +
      (man
        ? ''
        : path(
            cloth(
              [
                [37, 436],
                [64, 560],
                [94, 800],
                [106, 900],
              ],
              8,
            ),
            veil(main, 0.55),
          )) +
      fold('M-30 480 C-40 640 -46 800 -54 936 M0 480 V950 M30 480 C40 640 46 800 54 936', man ? main : accent, 3) +
      stroke(man ? 'M-86 930 Q0 954 86 930' : 'M-110 930 Q0 954 110 930', accent, 8) +
      flower(-46, 850, shade(accent, 0.45), 9) +
      flower(38, 888, shade(accent, 0.45), 8) +
      flower(58, 800, shade(accent, 0.6), 6),
    upper:
      shirt(man, main, man ? 470 : 452, 3) +
      path('M-18 276 L0 330 L18 276Z', under) +
      collar +
      path(
        cloth(
          [
            [man ? 55 : 38, 420],
            [man ? 55 : 39, 452],
          ],
          4,
        ),
        tint(accent),
      ) +
      stroke(`M-${man ? 50 : 34} 436 H${man ? 50 : 34}`, '#ffe9a8', 3),
    over: path('M12 440 C16 500 8 560 18 610 L26 608 C20 560 26 500 20 440Z', accent) + circle(16, 452, 8, '#9fe8c4'),
    ...sleeves.wide(main, accent),
  };
};

const cyber: Outfit = ({ man, main, accent, skin }) => {
  const black = '#2a2346';
  // A wide, faint stroke under a thin, bright one looks like a glowing tube without any filter.
  const neon = (d: string, c: string) => stroke(d, veil(c, 0.35), 9) + stroke(d, shade(c, 0.35), 3);
  // Kept in a variable instead of being spread, because both pieces get a light line on top.
  const dress = sleeves.long(black, main);
  // The lines on the arms stop at y 108 and 78, just before the elbow at 110 and the wrist band at
  // 80, so they stay on the cloth. Those on the body are drawn for one side and mirrored, but an
  // arm piece is not, as it has its own middle.
  return {
    lower: man
      ? trousers(black, 2) + bothSides(neon('M50 560 C52 660 48 760 46 860', main)) + shoes.boots('#3a3160')
      : legs(skin) +
        bothSides(
          path('M6 640 C18 632 44 632 52 640 C50 760 42 850 38 930 H16 C12 840 4 740 6 640Z', tint(black)) +
            neon('M10 652 H50', main),
        ) +
        shoes.boots('#3a3160') +
        skirt(black, main, 76, 20, 6),
    upper:
      shirt(man, black, man ? 526 : 470, 5) +
      path(man ? 'M-26 288 L0 430 L26 288Z' : 'M-20 290 L0 400 L20 290Z', '#f4efff') +
      neckline(man, skin, 8) +
      bothSides(
        neon(man ? 'M26 290 L2 428 V520' : 'M20 292 L2 398 V462', main) +
          neon(man ? 'M44 352 H64' : 'M30 346 H48', accent),
      ) +
      bothSides(
        path(man ? 'M30 282 C40 268 36 258 30 252 L20 280Z' : 'M24 284 C32 270 30 262 25 256 L16 280Z', '#3a3160'),
      ),
    sleeve: dress.sleeve + neon('M8 10 C10 50 9 80 8 108', main),
    cuff: dress.cuff + neon('M8 8 C9 40 8 60 6 78', accent),
  };
};

const island: Outfit = ({ man, main, accent, skin }) => {
  // The colour depends on the place in the list: even entries take the accent, odd ones are white.
  // Nothing clips the flowers, so the points must lie well inside the garment.
  const blossoms = (list: Point[]) =>
    list.map(([x, y], i) => flower(x, y, i % 2 ? '#ffffff' : shade(accent, 0.2), 7)).join('');
  return man
    ? {
        lower:
          legs(skin) +
          shoes.sandals('#8a5a3a', skin) +
          bothSides(
            path('M0 500 H58 C68 560 70 640 68 700 L8 706 L0 590Z', tint('#fff4e0')) +
              fold('M36 540 C42 600 42 650 40 700', '#e8d8c0'),
          ),
        upper:
          shirt(man, main, 530, 8) +
          path('M-24 280 L0 380 L24 280 L0 268Z', skin) +
          bothSides(path('M14 276 L36 284 L30 330 L2 384Z', tint(shade(main, 0.25)))) +
          blossoms([
            [-44, 350],
            [40, 390],
            [-30, 430],
            [46, 470],
            [-50, 500],
            [14, 500],
          ]) +
          fold('M0 384 V530', main),
        ...sleeves.short(main, accent),
      }
    : {
        lower:
          legs(skin) +
          shoes.sandals(accent, skin) +
          skirt(main, '#ffffff', 240, 40, 5) +
          blossoms([
            [-40, 540],
            [22, 580],
            [-66, 650],
            [50, 670],
            [-14, 640],
            [0, 500],
          ]),
        upper:
          path(
            'M-38 316 C-26 330 -10 334 0 342 C10 334 26 330 38 316 C50 330 48 360 42 388 L37 446 H-37 L-42 388 C-48 360 -50 330 -38 316Z',
            tint(main),
          ) +
          bothSides(stroke('M34 320 L26 290', main, 5)) +
          path(
            cloth(
              [
                [36, 430],
                [38, 446],
              ],
              4,
            ),
            accent,
          ) +
          blossoms([
            [-24, 362],
            [22, 384],
          ]) +
          bow(accent, 346, 0.42),
      };
};

const stage: Outfit = ({ man, main, accent, skin }) => {
  const gold = '#ffd76a';
  // (x, y) is a point on the right shoulder. Six threads start one unit above the lower edge of
  // the plate, which leaves no gap, and run from x - 21 to x + 11, inside its width.
  const epaulet = (x: number, y: number) =>
    path(
      `M${x - 26} ${y} C${x - 18} ${y - 14} ${x + 8} ${y - 10} ${x + 14} ${y + 8} L${x + 12} ${y + 14} H${x - 24}Z`,
      gold,
    ) + all(6, i => stroke(`M${x - 21 + i * 6.4} ${y + 13} v11`, '#f2a93b', 3.4));
  // The longer skirt goes first and the shorter one over it, so 28 units of the lower one show as
  // a border. The shoulder pieces are in `over`, since the arms would otherwise cover them.
  return {
    behind: man
      ? path('M-70 300 C-120 500 -130 700 -116 850 L116 850 C130 700 120 500 70 300Z', tint(accent))
      : path('M-40 440 C-90 560 -110 680 -100 800 C-60 770 60 770 100 800 C110 680 90 560 40 440Z', tint(accent)),
    lower: man
      ? trousers('#fbf7ff') + bothSides(stroke('M55 520 C56 680 52 800 48 925', gold, 4)) + shoes.boots('#4a3a78')
      : legs(skin) +
        shoes.boots('#fdf8ff') +
        skirt(shade(accent, 0.35), gold, 110, 42, 6) +
        skirt(main, gold, 82, 34, 6),
    upper:
      shirt(man, main, man ? 510 : 450, 2) +
      path(man ? 'M-22 284 L-30 500 H30 L22 284Z' : 'M-16 286 L-20 440 H20 L16 286Z', '#ffffff') +
      bothSides(
        stroke(man ? 'M22 288 L30 506' : 'M16 288 L20 440', gold, 4) +
          all(4, i => stroke(`M2 ${(man ? 330 : 322) + i * (man ? 38 : 26)} H${man ? 26 : 18}`, gold, 3.4)),
      ) +
      path(
        man ? 'M-30 284 C-24 262 24 262 30 284 L22 296 H-22Z' : 'M-22 286 C-18 266 18 266 22 286 L16 296 H-16Z',
        tint(main),
      ) +
      stroke(man ? 'M-30 284 C-20 296 20 296 30 284' : 'M-22 286 C-14 296 14 296 22 286', gold, 3.5) +
      belt(gold, man ? 53 : 36, man ? 476 : 432, '#ffffff'),
    over:
      bothSides(epaulet(man ? 66 : 50, man ? 300 : 300)) +
      stroke(man ? 'M-60 318 C-50 380 -20 384 -4 350' : 'M-44 316 C-38 360 -18 364 -4 338', gold, 3) +
      path('M-8 304 l8 -6 8 6 -3 10 h-10z', accent),
    ...sleeves.long(main, gold),
  };
};

/**
 * Shoes come before the trousers here, so that the hem falls over them. The woman's deep neckline
 * has to follow `lapels`: it covers the upper part of the white filling and leaves the rest as a
 * blouse.
 */
const business: Outfit = ({ man, main, accent, skin }) => ({
  lower: (man ? shoes.leather('#3a2a34') : shoes.heels('#3a2a44')) + trousers(main, man ? 0 : -3),
  upper:
    shirt(man, main, man ? 534 : 512, 2) +
    lapels(main, man ? 32 : 25, man ? 418 : 396, '#ffffff') +
    (man
      ? tie(accent, 80) + path('M-26 350 L0 420 L26 350 L20 420 L0 440 L-20 420Z', deep(main, 0.25))
      : neckline(man, skin, 34) + stroke('M-14 292 C-8 312 8 312 14 292', '#ffe08a', 2.6)) +
    fold(`M0 ${man ? 428 : 406} V${man ? 530 : 512}`, main, 3) +
    buttons(accent, man ? 446 : 420, man ? 492 : 450, 2, 8) +
    path(man ? 'M36 352 l20 -4 -2 14 -17 2z' : 'M25 348 l15 -3 -2 11 -12 2z', '#ffffff') +
    bothSides(fold(man ? 'M30 470 H52' : 'M24 462 H42', main, 3)),
  ...sleeves.long(main, '#ffffff'),
});

/**
 * As on stage, two skirts of different length make a border, here 26 units wide. The man's open
 * collar is a V of skin on the shirt, with the two collar flaps laid over its edges.
 */
const party: Outfit = ({ man, main, accent, skin }) =>
  man
    ? {
        lower: trousers('#fbf8ff') + shoes.leather('#e9dfee') + belt('#c9b6d8', 54, 504),
        upper:
          shirt(man, main, 520, 4) +
          path('M-20 278 L0 372 L20 278 L0 262Z', skin) +
          bothSides(path('M12 274 L32 284 L26 322 L2 374Z', tint(shade(main, 0.22)))) +
          fold('M0 374 V518 M-40 400 C-30 440 -30 470 -36 500 M40 400 C30 440 30 470 36 500', main) +
          stroke('M-14 290 C-8 320 8 320 14 290', '#ffe08a', 2.6),
        ...sleeves.long(main, accent),
      }
    : {
        lower:
          legs(skin) +
          shoes.heels(accent) +
          skirt(shade(main, 0.3), '#ffffff', 150, 44, 6) +
          skirt(main, accent, 124, 38, 6),
        upper:
          path(
            'M-40 318 C-24 332 -8 326 0 338 C8 326 24 332 40 318 C50 334 46 366 42 390 L36 446 H-36 L-42 390 C-46 366 -50 334 -40 318Z',
            tint(main),
          ) +
          path(
            cloth(
              [
                [36, 428],
                [38, 446],
              ],
              4,
            ),
            accent,
          ) +
          bow(accent, 440, 0.8) +
          stroke('M-40 320 C-24 334 -8 328 0 340 C8 328 24 334 40 320', '#ffffffb0', 4) +
          sparkle('party', 16, 34, 350, 420),
        over: stroke('M-15 292 C-8 310 8 310 15 292', '#ffe9a8', 2.6),
        ...sleeves.puff(shade(main, 0.4), accent),
      };

/**
 * Left without a type annotation on purpose: `Look` takes the allowed outfit names from these
 * keys, and a record with string keys would let any name pass.
 */
export const outfits = { daily, campus, street, smart, gown, hanfu, cyber, island, stage, business, party };
