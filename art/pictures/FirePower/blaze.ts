/** The head of the fire-power list: two stars of the company in front of a blaze. */
import { down, drawing, group, outlined, path, place, random, stroke, times } from '../../drawing';
import { bust } from '../../figures/figure';
import { wordPicture } from '../../fonts';
import { streamer } from '../../people';
import { goldLeaf, sparkle } from '../../shapes';
import { type Actor, during, move, play, sway } from '../../skeletons/acts';
import { glint, halo } from '../WebCastGift/props';

const tongue =
  'M56 2 C62 30 96 44 104 78 C110 112 86 134 56 134 S2 114 8 82 C10 68 18 56 26 46 C28 56 32 62 38 66 C34 42 42 18 56 2Z';

/**
 * The three tongues share one outline and nearly one foot: the inner ones end at 42 + 134 × 0.68 =
 * 133 and 84 + 134 × 0.36 = 132. Changing a scale means moving that tongue as well.
 */
export const flame = (scale = 1) =>
  drawing(
    112 * scale,
    136 * scale,
    group(
      `scale(${scale})`,
      path(tongue, down('#ff3d7a', '#ff5f3d 50', '#ff9a2e')) +
        group('translate(18 42) scale(.68)', path(tongue, down('#ff9a2e', '#ffd24d'))) +
        group('translate(36 84) scale(.36)', path(tongue, down('#fff3a6', '#ffffff'))),
    ),
  );

/** 墨白 and 林夏, whose fragments a party wins, behind its name. */
export function poster() {
  // Made first, because its width is needed to centre it on 350.
  const title = wordPicture('火力全开', 'gold', 96);
  const band = 'M44 312 Q350 276 656 312 L636 366 656 424 Q350 392 44 424 L64 366Z';
  // Painted from back to front: the second figure overlaps the first by 60, and the band covers
  // both below.
  return drawing(
    700,
    440,
    place(bust(streamer(2007), 340, 380, 470), 70, 10, 310) +
      place(bust(streamer(2005), 340, 380, 470), 320, 10, 310) +
      path(band, down('#ff6f5c', '#d41f5a'), outlined(goldLeaf, 6)) +
      stroke('M76 322 Q350 290 624 322', '#ffffff66', 3) +
      [76, 560].map(x => place(flame(), x, 322, 64)).join('') +
      place(title, 350 - title.width / 2, 280, title.width) +
      sparkle(178, 300, 18) +
      sparkle(540, 400, 12),
  );
}

/**
 * Length of the loop that the blaze and the sparks share; the embers are timed to fit inside it.
 */
const ms = 2400;

/** Sparks that rise from a line. */
function embers(count: number, width: number, height: number): Actor[] {
  const next = random(`embers ${count}`);
  return times(count, i => {
    // Starts are spread over the loop less one flight of 900, so none is cut off at the end: the
    // last of 18 starts at 1417 and is gone by 2317.
    const [at, x] = [(i / count) * (ms - 900), (next() - 0.5) * width];
    return {
      piece: glint('#ffd24d'),
      x: move(at, at + 900, x, x * 1.1),
      y: move(at, at + 900, 0, -height * (0.6 + next() * 0.4)),
      scale: move(at, at + 900, 0.8, 0.3),
      alpha: during(at, at + 900, 120, 400),
    };
  });
}

/** Its origin is the middle of its foot. */
export function blaze() {
  // Flames lean outward by x / 30 degrees, so one at 225 sways between 4.5 and 10.5. The picture
  // hangs above the pivot, which makes it swing and stretch from its foot. A negative width
  // mirrors those at or right of the middle.
  const burning = (x: number, size: number, i: number): Actor => ({
    x,
    y: 30,
    rotation: sway(0, ms, 800 + (i % 3) * 400, x / 30 - 3, x / 30 + 3),
    scaleX: x < 0 ? size : -size,
    scaleY: sway(0, ms, 480 + (i % 2) * 120, size * 1.1, size * 1.24),
    children: [{ piece: flame(2), y: -126 }],
  });
  const flames = [
    [0, 1.4],
    [-130, 1.25],
    [130, 1.25],
    [-225, 0.95],
    [225, 0.95],
    [-282, 0.55],
    [282, 0.55],
  ];
  // The order is the depth: the halo lies behind, the outer flames overlap the inner ones, and the
  // embers fly in front.
  const actors = [
    halo('#ff7a3d', 4, { y: -130, alpha: sway(0, ms, 1200, 0.5, 0.8) }),
    ...flames.map(([x, size], i) => burning(x, size, i)),
    ...embers(18, 640, 430),
  ];
  return play([-340, -400, 680, 400], { idle: { ms, actors } });
}

/** Around the start button. */
export function sparks() {
  const outline = drawing(
    360,
    110,
    `<rect x="10" y="10" width="340" height="90" rx="45" fill="none" ${outlined('#ff9a3d', 5)}/>`,
  );
  // The height grows by half and the width by only 0.16, as the shape is flat: that is about 22
  // and 27 on each side, so the ring widens almost evenly.
  const wave = (at: number): Actor => ({
    piece: outline,
    scaleX: move(at, at + 1200, 1, 1.16, 'quintOut'),
    scaleY: move(at, at + 1200, 1, 1.5, 'quintOut'),
    alpha: during(at, at + 1200, 60, 1000),
  });
  // The second wave starts as the first ends, and together they fill the loop.
  return play([-170, -46, 340, 92], {
    idle: { ms, actors: [wave(0), wave(1200), { y: -24, children: embers(10, 330, 70) }] },
  });
}
