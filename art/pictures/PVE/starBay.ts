/** The third chapter: a red carpet leads over the islands of the bay, through the night, to the gala. */
import { circle, down, edged, group, icon, oval, path, random, rect, stroke } from '../../drawing';
import { deep, veil } from '../../palette';
import { opponent, stranger, streamer } from '../../people';
import { cloud, skyline, stars, sun } from '../../scenes';
import { all, halo, standing, twinkle } from '../../shapes';
import {
  beam,
  block,
  cottage,
  type Landscape,
  leafyTree,
  nightGlass,
  signboard,
  streetLamp,
  strewn,
  walker,
  windows,
} from './props';
import { stops, way } from './route';

/**
 * Shared by the fireworks, the carpet, the wheel and the sails, so a change of tone shows all over
 * the bay.
 */
const [gold, pink, ice] = ['#ffd76a', '#ff8fc4', '#8fe0ff'];
const orangeBrass = down('#fff6c9', '#f5a52d');
const tree = leafyTree('#3a8fa8');

export const firework = (radius: number, tone: string) =>
  halo(0, 0, radius * 1.3, tone, 0.3) +
  all(16, i => {
    // Sixteen rays at 22.5 degrees close the circle, and the odd ones are shorter: a radius of 52
    // gives 52 and 37 in turn. The spark sits at the full reach, apart from its ray, which stops
    // at 0.85.
    const reach = radius * (i % 2 ? 0.72 : 1);
    return group(
      `rotate(${i * 22.5})`,
      stroke(`M0 ${reach * 0.35} V${reach * 0.85}`, tone, 2) + circle(0, reach, 2.4, '#fff'),
    );
  });

/**
 * The sky runs down to 360 although the sea begins at 344. The sea is painted afterwards, so it
 * covers the overlap and the foot of the skyline, and no gap opens at the horizon.
 */
const night = () =>
  rect(0, 0, 720, 360, down('#140f4a', '#2f2488 60', '#7a4fc0')) +
  stars(random('bay'), 110, 320) +
  sun(110, 232, 36, '#fff6d6') +
  standing(232, 226, 1, firework(42, pink)) +
  standing(636, 222, 1, firework(52, gold)) +
  standing(570, 280, 1, firework(26, ice)) +
  skyline(random('shore'), 346, 56, '#33247f', gold, 36);

/**
 * The nine ovals are the moon's reflection and share its x of 110. They narrow from 40 to 16 and
 * fade from 0.7 to 0.22 as they come nearer, swaying by 6 to either side.
 */
const sea = () =>
  rect(0, 344, 720, 936, down('#4a44b8', '#253090 30', '#141a5e')) +
  all(9, i => oval(110 + ((i * 7) % 3) * 6 - 6, 354 + i * 11, 40 - i * 3, 2, veil('#fff6d6', 0.7 - i * 0.06))) +
  strewn('waves', 90, 370, 1280, () => stroke('M-14 0 q7 -6 14 0 t14 0', '#8fb0ff47', 2)) +
  strewn('glitter', 44, 370, 1280, i => twinkle(0, 0, 3 + (i % 4), i % 3 ? '#cfe0ffb3' : gold));

function island(x: number, y: number, rx: number, ry: number) {
  // Five ovals from the water up: ripple, glow, dark underside, pale shore and green top. The
  // offsets downwards give the island its thickness, and `x` and `y` mean the middle of its top.
  return (
    oval(x, y + 22, rx + 20, ry + 8, 'none', edged('#9fc4ff4d', 3)) +
    oval(x, y + 18, rx + 7, ry + 2, '#7fa8ff47') +
    oval(x, y + 15, rx, ry, '#33256f') +
    oval(x, y + 4, rx + 2, ry, '#b9a0d8') +
    oval(x, y, rx - 4, ry - 4, down('#4fa0b0', '#35709c'))
  );
}

/**
 * The same way is stroked again and again, ever narrower: red at 48 on gold at 56 leaves a gold
 * hem of 4 on either side. The copies moved down by 14 and 7 are the shadow and the carpet's
 * thickness. The rounds at the stops go last, to cover the carpet where it passes through.
 */
const carpet = () =>
  standing(0, 14, 1, stroke(way, '#0d0d4066', 58)) +
  standing(0, 7, 1, stroke(way, '#8a5a3a', 56)) +
  stroke(way, gold, 56) +
  stroke(way, '#c9234f', 48) +
  stroke(way, '#e63a63', 30) +
  stops.map(([x, y]) => oval(x, y + 7, 82, 38, '#8a5a3a') + oval(x, y, 80, 37, '#c9234f', edged(gold, 4))).join('');

/**
 * The mast comes first, so it stands behind the house. Its rings fade outwards, with 0.68 at 16
 * and 0.2 at 40; a radius of 50 would be invisible.
 */
const radioStation = () =>
  standing(
    34,
    -14,
    1,
    stroke('M-20 0 L0 -150 L20 0 M-15 -36 L11 -66 L-7 -96 M15 -36 L-11 -66 L7 -96', '#d8d0ff', 3) +
      [16, 28, 40].map(r => circle(0, -152, r, 'none', edged(veil(pink, 1 - r / 50), 2.5))).join('') +
      circle(0, -152, 6, '#ff5f7f'),
  ) +
  standing(
    -12,
    0,
    1,
    cottage(80, 56, '#8f7bd8', '#4a3aa0') + windows(80, -24, 1, nightGlass) + signboard(-52, 'ON AIR', '#ff3f6f', 13),
  );

/**
 * The rim, the spokes and the cabins all follow this, but the hub's height of 92 does not. At 62
 * the lowest spoke ends 30 above the ground, which leaves room for the cabin hanging from it.
 */
export const wheelRadius = 62;
const ferrisWheel = () =>
  halo(0, -92, 96, pink, 0.35) +
  circle(0, -92, wheelRadius, 'none', edged(pink, 4)) +
  circle(0, -92, 40, 'none', edged(ice, 2)) +
  all(10, i => {
    // A step of 0.628 is a tenth of a full turn. The first cabin is at the bottom, since the sine
    // is 0 and the cosine 1. Cabins are placed by these points and not rotated, so they stay
    // upright.
    const [x, y] = [Math.sin(i * 0.628) * wheelRadius, Math.cos(i * 0.628) * wheelRadius - 92];
    return stroke(`M0 -92 L${x} ${y}`, '#e8dcff', 1.5) + rect(x - 8, y - 3, 16, 16, [gold, ice, pink][i % 3], 6);
  }) +
  stroke('M-30 0 L0 -92 L30 0', '#f3eaff', 6) +
  circle(0, -92, 8, orangeBrass);

/**
 * The low block is the plinth. The columns end at -18, behind its front edge at -14, so they stand
 * on its top surface, and they lie slightly right of the middle to match its slant.
 */
const court = () =>
  block(108, 14, '#cfc4f0') +
  rect(-44, -80, 96, 62, down('#ffe9a8', '#e0955c')) +
  all(5, i => rect(-48 + i * 23, -80, 11, 62, down('#fff', '#cfc4f0'), 2)) +
  path('M-58 -78 L4 -122 L66 -78Z', down('#fff', '#b9a8e8')) +
  icon('balance-scale', -11, -112, 30);

/**
 * The beams go first and rise from behind the wall. The windows sink by up to 9 towards the
 * middle, following the rounded front.
 */
const stadium = () =>
  standing(-36, -50, 1, beam(-10, ice, 130)) +
  standing(36, -50, 1, beam(10, ice, 130)) +
  path('M-64 -52 V-14 A64 22 0 0 0 64 -14 V-52Z', down('#a98bf5', '#5f3fc0')) +
  all(7, i => rect(-54 + i * 16.5, -26 + Math.sin((i / 6) * Math.PI) * 9, 9, 15, nightGlass[0], 4)) +
  oval(0, -52, 64, 24, '#f3eaff') +
  oval(0, -51, 54, 17, down('#ff8fc4', '#fff0b8')) +
  stroke(
    all(7, i => `M${-36 + i * 14} ${-110 + (i % 2) * 12} l-5 16`),
    '#bfe0ffcc',
    2,
  ) +
  cloud(6, -132, 0.62, '#8f93d0') +
  path('M10 -124 l-14 24 h10 l-8 22 24 -30 h-11 l10 -16Z', gold);

/**
 * The arches are painted from the largest to the smallest, and each one leaves a band of 22 of the
 * one before. The bulbs sit at 111, halfway between 122 and 100, and 13 of them at steps of 15
 * degrees reach from one foot to the other.
 */
const galaHall = () =>
  [-34, -14, 14, 34].map((angle, i) => standing(angle * 2, -20, 1, beam(angle, i % 3 ? gold : pink, 270))).join('') +
  halo(0, -80, 170, gold, 0.5) +
  [122, 100, 78, 56]
    .map((r, i) =>
      path(
        `M${-r} 0 V-22 A${r} ${r} 0 0 1 ${r} -22 V0Z`,
        i % 2 ? down('#ffe9a8', '#ff9f6a') : down('#b06bff', deep('#7646ff', 0.3)),
        edged(gold, 3),
      ),
    )
    .join('') +
  all(13, i => circle(Math.cos((i * Math.PI) / 12) * 111, -22 - Math.sin((i * Math.PI) / 12) * 111, 4, '#fff')) +
  icon('glowing-star', -30, -190, 60);

const boat = (sail: string) =>
  oval(0, 4, 36, 6, '#9fc4ff40') +
  path('M-28 -10 H30 L18 4 H-18Z', '#f3eaff') +
  path('M2 -14 V-66 Q26 -44 26 -14Z', sail) +
  path('M-3 -14 V-56 L-24 -14Z', '#fff');

/**
 * A finished string rather than a function, since its places differ only in position and scale.
 */
export const lantern =
  halo(0, -8, 24, '#ffb35c', 0.7) + rect(-7, -16, 14, 16, down('#fff6c9', '#ff9f3d'), 4) + oval(0, 1, 11, 3, '#a8503a');

/**
 * The ground is painted in this order, so the carpet must follow the islands it crosses. The
 * things may be listed in any order, as `paint` sorts them by y; only ties count, like the hall
 * and the lamp at 366, where the later one is in front. Painted down to 420, as for the chapter's
 * cover, just the hall, one tree and that lamp remain.
 */
export const starBay = (): Landscape => ({
  ground:
    night() +
    sea() +
    island(430, 384, 170, 52) +
    island(120, 536, 170, 52) +
    island(592, 668, 170, 56) +
    island(126, 798, 174, 56) +
    island(584, 912, 176, 58) +
    island(60, 1240, 150, 60) +
    carpet(),
  things: [
    [430, 366, galaHall()],
    [292, 384, tree, 0.7],
    [566, 366, streetLamp(gold), 0.8],
    [66, 540, stadium()],
    [520, 530, boat(pink), 0.85],
    [640, 480, boat(ice), 0.6],
    [420, 540, lantern],
    [646, 662, court()],
    [618, 712, walker(opponent(3003))],
    [702, 706, tree, 0.8],
    [210, 664, lantern],
    [260, 650, lantern, 0.8],
    [68, 790, ferrisWheel()],
    [50, 842, walker({ ...opponent(3002), pose: 'cheer' })],
    [96, 850, walker(stranger('fan', true, { pose: 'wave' }), 68)],
    [450, 780, lantern],
    [640, 770, lantern, 0.8],
    [650, 900, radioStation()],
    [612, 956, walker(streamer(2001), 78)],
    [700, 946, tree, 0.8],
    [220, 960, boat(gold), 1.1],
    [90, 940, lantern],
    [330, 930, lantern],
    [40, 1240, tree, 1.4],
    [130, 1250, streetLamp(gold), 1.4],
    [560, 1240, boat(pink), 1.3],
    [450, 1210, lantern, 1.3],
  ],
});
