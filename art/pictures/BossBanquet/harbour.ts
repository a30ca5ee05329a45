/** The harbour at sunset, and the two places where companions wait. */
import { across, circle, clip, down, drawing, outlined, oval, path, place, random, rect, stroke } from '../../drawing';
import { cloud, skyline, stars, sun } from '../../scenes';
import { bush, flagLine, lampGlow, lamplight, lights, palm, ripples, streetLamp } from '../../seaside';
import { all, standing } from '../../shapes';
import { island } from './islands';
import { ghostShip, toast } from './pieces';
import { venue } from './venues';

/**
 * Sky ends and water begins here. Only the large harbour uses it; the framed scenes and postcards
 * have horizons of their own.
 */
const horizon = 500;
/**
 * The water is painted down to 700, 10 below this edge, so that no gap shows where the quay
 * begins.
 */
const quayEdge = 690;

/**
 * Drawn around its foot, so that it stands on the horizon at any scale. The rope hangs from the
 * jib at 58, which is also the middle of the load.
 */
const crane = (x: number, s: number) =>
  standing(
    x,
    horizon,
    s,
    stroke('M-16 0 L-8 -90 H8 L16 0 M-12 -44 H12 M-34 -90 H70 L0 -122Z M0 -122 V-90 M58 -90 v30', '#9a6fc0', 4) +
      rect(46, -60, 24, 12, '#d96fa0'),
  );

/**
 * The beam comes first, so that tower and lamp cover its bright end. The red bands follow the
 * slope of the tower, which narrows from 17 to 10 over a height of 110: at 24 above its base half
 * the width is about 15.5. If the tower changes, the bands have to change with it.
 */
const lighthouse = standing(
  668,
  horizon + 14,
  1,
  path('M0 -134 L-190 -172 V-108Z', across('#fff6c900', '#fff6c9aa')) +
    rect(-70, -12, 130, 14, down('#b89ad0', '#6b5aa8'), 5) +
    path('M-17 -12 L-10 -122 H10 L17 -12Z', across('#fff4ec', '#d9b8e0')) +
    path('M-15.5 -36 L-14 -58 H14 L15.5 -36Z M-12.6 -80 L-11.3 -102 H11.3 L12.6 -80Z', '#ff5470') +
    lampGlow(0, -134, 40) +
    rect(-8, -143, 16, 20, '#fffbe0') +
    stroke('M-14 -122 H14', '#4a2c6d', 5) +
    path('M-13 -142 L0 -160 L13 -142Z', '#d42f5f'),
);

/**
 * A white ring under a dashed red one. The circle is about 125.7 round, eight times 15.7, so four
 * red and four white parts close without a seam. Another radius needs another dash: an eighth of
 * its circumference.
 */
const buoy = (x: number, y: number) =>
  circle(x, y, 20, 'none', outlined('#ffffff', 12)) +
  circle(x, y, 20, 'none', `${outlined('#ff5470', 12)} stroke-dasharray="15.7"`);

/**
 * The joints between the slabs fan out from the middle: the one at 360 runs straight down, the
 * outermost lean 84 to the left and to the right.
 */
const quay = () =>
  rect(0, quayEdge, 720, 590, down('#f0c9b0', '#b8809a 10', '#2a1a5f 16')) +
  all(13, i => stroke(`M${i * 60} ${quayEdge} l${(i - 6) * 14} 60`, '#7a4a7a44', 2)) +
  rect(0, quayEdge - 6, 720, 10, down('#fff0dc', '#d9a090')) +
  all(7, i => {
    // A rope runs from its post to the next, whose post is painted later and so covers the rope's
    // end. The last rope starts at 720, the right edge, and falls outside the picture.
    const x = i * 120;
    return (
      stroke(`M${x} ${quayEdge - 34} q60 30 120 0`, '#fff0d0', 4) +
      rect(x - 7, quayEdge - 42, 14, 42, across('#6b5ab0', '#2f2263'), 5) +
      circle(x, quayEdge - 44, 9, down('#ffe98a', '#d9902f'))
    );
  }) +
  streetLamp(690, quayEdge + 20, 0.72) +
  buoy(600, quayEdge - 22);

export function harbour() {
  // Stars, skyline and ripples draw from this one sequence in turn, so changing how many numbers
  // one takes, or their order, also changes those after it.
  const next = random('harbour');
  // The sun is a glow centred on the horizon; the water, painted later, hides its lower half. The
  // nine bars of its reflection widen from 50 to 90 on their way down, and the odd ones are
  // shifted by 14 to look broken by waves.
  return drawing(
    720,
    1280,
    rect(0, 0, 720, horizon, down('#3f2fb8', '#8f5fe0 38', '#ff8fb8 72', '#ffdca0')) +
      stars(next, 30, 260) +
      lampGlow(380, horizon, 260, '#fff0c0') +
      cloud(110, 300, 1, '#ffc9e0') +
      cloud(630, 262, 0.8, '#ffc9e0') +
      cloud(300, 420, 0.7, '#ffe4d0') +
      skyline(next, horizon, 96, '#b884d0', lamplight, 34, 90) +
      crane(150, 0.9) +
      crane(222, 0.62) +
      rect(0, horizon, 720, 200, down('#ffd0b8', '#6fc4e8 16', '#2f8fe0 55', '#3f5fd0')) +
      all(9, i => rect(350 - i * 3 + (i % 2) * 14, horizon + 5 + i * 9, 50 + i * 5, 3, '#fff3c9aa', 2)) +
      ripples(next, horizon + 14, 170, 70) +
      lighthouse +
      quay() +
      flagLine(380, 70, 740, 150, 22, 10),
  );
}

/** The ship that serves the islands, far out. */
export const liner = () =>
  drawing(
    170,
    80,
    oval(85, 72, 84, 5, '#ffffff88') +
      [58, 86].map(x => path(`M${x} 26 l3 -18 h14 v18Z`, '#ff5470') + rect(x + 3, 6, 14, 5, '#2f2263')).join('') +
      all(3, i => rect(40 - i * 11, 24 + i * 10, 78 + i * 22, 11, down('#ffffff', '#f0d9e8'), 4)) +
      all(3, i => stroke(`M${47 - i * 11} ${30 + i * 10} h${66 + i * 22}`, '#ffa83d', 3, 'stroke-dasharray="2 6"')) +
      path('M6 52 H140 L166 46 L148 72 H16Z', down('#4a4aa8', '#251a62')) +
      stroke('M18 60 H146', '#ffe9a0', 2.5, 'stroke-dasharray="0 8"'),
  );

/**
 * The scene may overrun its edges, as the drive and the jetty do, because it is clipped. The frame
 * is painted afterwards and is not clipped; it is 4 wide and set in by 2, so it ends right at the
 * picture's edge.
 */
const framed = (scene: string) =>
  drawing(
    660,
    600,
    clip(rect(0, 0, 660, 600, '#000', 22), scene) + rect(2, 2, 656, 596, 'none', 21, outlined('#ffd98a', 4)),
  );

/** The drive in front of a banquet's hall. */
export const drive = () =>
  framed(
    rect(0, 0, 660, 400, down('#251a72', '#7a4fd0 55', '#ff9ac0')) +
      stars(random('drive'), 40, 220) +
      place(venue(101), -30, -6, 720) +
      rect(0, 342, 660, 260, down('#8f6fc0', '#3f2f80')) +
      all(9, i => stroke(`M${i * 82} 342 L${330 + (i - 4) * 190} 600`, '#ffffff1f', 2)) +
      path('M306 342 H354 L600 600 H230Z', down('#ff5f7f', '#b01f4f'), outlined('#ffd45a', 4)) +
      streetLamp(616, 470, 1.1) +
      bush(620, 500, 1.2),
  );

/** A jetty, with a berth at its left. */
export function jetty() {
  const next = random('jetty');
  // The jetty keeps to the right and the island stays small and far off, which leaves open water
  // at the lower left for the berth.
  return framed(
    rect(0, 0, 660, 250, down('#7a5fe0', '#ff9ac0 62', '#ffe4b0')) +
      sun(420, 214, 34, '#ffe08a') +
      cloud(500, 80, 0.8, '#ffdcec') +
      cloud(80, 70, 0.6, '#ffdcec') +
      rect(0, 250, 660, 350, down('#ffdcc0', '#6fd4e8 14', '#2f8fe0 60', '#2f5fc8')) +
      ripples(next, 262, 330, 70, 660) +
      place(island(2), 10, 84, 340) +
      path('M430 330 H600 L680 420 V600 H316Z', down('#f0c08e', '#a8642f')) +
      path('M430 330 L316 600 H302 L424 336Z', '#6b3a1a') +
      all(9, i => {
        // The joints of the planks move apart towards the viewer: 342, 359.7, 380.8 and so on to
        // 578.8.
        const y = 342 + i * (16 + i * 1.7);
        // Both ends follow the sides of the jetty: the left one moves 114 over a height of 270, or
        // 0.422, the right one 80 over 90, or 0.89. The right end stops at 660, the picture's
        // edge, from the fourth joint on.
        return stroke(`M${430 - (y - 330) * 0.422} ${y} H${Math.min(660, 600 + (y - 330) * 0.89)}`, '#5a2f1455', 2);
      }) +
      streetLamp(600, 372, 0.85) +
      lights(600, 170, 670, 200, 10, 3) +
      buoy(604, 330) +
      bush(636, 440, 1),
  );
}

/**
 * Sky and foreground are the caller's, the sea is common to both cards. The water starts at 170
 * and is painted over the sky and over the lowest part of the sun, which reaches to 176, so the
 * sun seems to be setting.
 */
const postcard = (sky: string, front: string) =>
  drawing(
    640,
    340,
    clip(
      rect(0, 0, 640, 340, '#000', 22),
      rect(0, 0, 640, 180, sky) +
        cloud(110, 70, 0.7, '#ffdcec') +
        cloud(530, 50, 0.55, '#ffdcec') +
        sun(500, 150, 26, '#ffe08a') +
        rect(0, 170, 640, 170, down('#ffdcc0', '#6fd4e8 18', '#2f6fd0')) +
        ripples(random('postcard'), 180, 150, 46, 640) +
        front,
    ),
  );

/**
 * The rope sags to 283 in its middle, half way to its control point at 310, and so just clears the
 * planks at 286. The buoy comes last, to hang in front of the right post.
 */
export const emptyBerth = () =>
  postcard(
    down('#5fa8f5', '#ffe4dc'),
    standing(150, 96, 1, ghostShip) +
      rect(0, 286, 640, 54, down('#f0c08e', '#a8642f')) +
      [50, 590].map(x => rect(x - 14, 236, 28, 66, across('#d9a066', '#7a4220'), 7)).join('') +
      stroke('M50 256 Q320 310 590 256', '#fff0d0', 5) +
      buoy(590, 280),
  );

/** Laid for two, who haven't come yet. */
export const emptyTable = () =>
  postcard(
    down('#7a5fe0', '#ff9ac0 62', '#ffe4b0'),
    rect(0, 270, 640, 70, down('#f0c9b0', '#b8809a')) +
      lights(0, 14, 640, 14, 26, 18) +
      palm(20, 300, 1.3) +
      palm(626, 300, 1.1, -1) +
      [1, -1]
        .map(side =>
          stroke(`M${320 - side * 170} 190 l${side * 10} 140 m${side * -4} -52 h${side * 54} v52`, '#fff0d0', 9),
        )
        .join('') +
      path('M232 226 H408 L420 326 Q320 346 220 326Z', across('#ffffff', '#f0d0e8')) +
      oval(320, 226, 88, 15, '#ffffff', outlined('#ff9ac0', 3)) +
      standing(320, 194, 0.8, toast),
  );
