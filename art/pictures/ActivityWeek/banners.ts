/** The heads of the pages, those who present them, and the grounds below. */
import {
  circle,
  crop,
  down,
  drawing,
  group,
  outlined,
  oval,
  path,
  place,
  radial,
  random,
  rect,
  stroke,
  text,
} from '../../drawing';
import { bust } from '../../figures/figure';
import type { Look } from '../../figures/look';
import { wordPicture } from '../../fonts';
import { trophy } from '../../honours';
import { deep, shade } from '../../palette';
import { streamer } from '../../people';
import { bokeh, cloud, skyline, stars } from '../../scenes';
import { festival } from '../../selling';
import { all, bothSides, brass, edge, sparkle } from '../../shapes';
import { coins, present, shiny, shoppingBag, stand } from '../../wares';
import { balloon, gem, heap, hoard, lifebuoy, stardust } from './things';

/**
 * Drawn round an origin of its own, with x 0 in the middle and the shape wholly above y 0, since
 * it is worn as a head prop and not placed on a page. The blue band follows the white crown and
 * covers its lower edge.
 */
const sailorCap =
  path('M-84 -66 Q-104 -122 0 -128 Q104 -122 84 -66Z', down('#ffffff', '#dfe9ff'), outlined('#a9b8e0', 2.5)) +
  path('M-84 -74 Q0 -94 84 -74 V-56 Q0 -74 -84 -56Z', '#27407f') +
  circle(0, -98, 13, brass, edge('#f5b23d', 2));

/**
 * Checked with satisfies rather than annotated, so that the five names stay known to the compiler
 * and a misspelt host fails at build time. The cap has to be declared above, because the captain's
 * entry reads it while the module loads.
 */
export const hosts = {
  seller: {
    hair: 'pony',
    hairColor: '#c9603f',
    eye: '#d8437f',
    outfit: 'party',
    main: '#ffd36a',
    accent: '#ff5f8f',
    mood: 'laugh',
    extra: 'ribbon',
  },
  banker: {
    hair: 'wavy',
    hairColor: '#ffe0a0',
    eye: '#7a5be0',
    outfit: 'gown',
    main: '#e0457f',
    accent: '#ffd76a',
    mood: 'smile',
    extra: 'crown',
  },
  holidaymaker: {
    hair: 'braid',
    hairColor: '#6b4a3a',
    eye: '#3fa0b8',
    outfit: 'island',
    main: '#4fc3d8',
    accent: '#fff3b0',
    mood: 'wink',
    extra: 'flower',
  },
  captain: {
    hair: 'bob',
    hairColor: '#f0a85c',
    eye: '#2f80d8',
    outfit: 'campus',
    main: '#27407f',
    accent: '#ff5470',
    mood: 'laugh',
    props: { head: sailorCap },
  },
  stargazer: {
    hair: 'long',
    hairColor: '#c9d0f4',
    eye: '#8a5fd0',
    outfit: 'gown',
    main: '#5f6be0',
    accent: '#ffe08a',
    mood: 'smile',
    extra: 'earrings',
  },
} satisfies Record<string, Look>;

/**
 * A finished drawing rather than a function, made once at load and passed as it is to the seller's
 * skeleton. The turn goes round 58, 58, the middle of the 116 square.
 */
export const heldPresent = drawing(
  116,
  116,
  group('rotate(180 58 58)', place(present('#8a5cff', '#ffd76a'), 0, 0, 116)),
);

/**
 * The shelf is drawn first, from y 262 to 280. The goods stand at 268, a little below its upper
 * edge, so they seem to rest on it and not behind it.
 */
export const offers = () =>
  festival(
    ['#e02f7c', '#ffb08a'],
    rect(0, 262, 720, 18, down('#fff3f8', '#ffc9e0')) +
      stand(shoppingBag('#8a5cff'), 54, 268, 104) +
      stand(present('#ffd36a', '#ff5470'), 128, 268, 74) +
      stand(present('#3fc1ff', '#ffffff'), 190, 268, 58) +
      stand(shoppingBag('#2fcf9a'), 256, 268, 76) +
      stand(present('#ffffff', '#ff5fa2'), 322, 268, 66) +
      stand(present('#8a5cff', '#ffd76a'), 402, 268, 94),
  );

/**
 * The mound of gold lies behind, and the rest is set on it. The twelve coin stacks vary without a
 * generator: their base steps through y 268, 262 and 256, and their count through 2, 3, 4 and 5,
 * so the pattern repeats after twelve.
 */
export const vault = () =>
  festival(
    ['#3a1c9c', '#c066e8'],
    path('M0 280 V236 Q70 206 150 240 T320 238 T520 232 T720 220 V280Z', down('#ffe184', '#e08a12')) +
      all(12, i => coins(16 + i * 62, 268 - (i % 3) * 6, 2 + ((i * 5) % 4), 19)) +
      stand(hoard(5), 84, 276, 116) +
      heap(250, 254, 3, 40) +
      stand(hoard(2), 400, 274, 96) +
      gem(690, 150, 34, '#ff7fc0') +
      gem(452, 170, 26),
  );

/**
 * The tree is drawn with its foot at the origin, so x and y say where it stands, and the scale
 * grows it upward from there. At a scale of 1.5 and a foot at y 270 the crown sits at 270 - 144,
 * which is 126.
 */
export function palm(x: number, y: number, scale: number) {
  // A frond begins at the crown, 14, -96, and points right at a turn of 0; negative turns raise it
  // and carry it over to the left.
  const frond = (turn: number) =>
    group(
      `translate(14 -96) rotate(${turn})`,
      path('M0 0 Q30 -26 64 6 Q32 -6 0 0Z', down('#6fe0a0', '#16a06a'), outlined('#128a5c', 1.5)),
    );
  // The mirrored pair is flipped about x 14, the middle of the crown, so it springs from the same
  // point as the other five. The nuts come last and hide where the fronds join.
  return group(
    `translate(${x} ${y}) scale(${scale})`,
    path('M-7 0 Q-6 -56 10 -96 H18 Q6 -54 7 0Z', down('#d9a066', '#a8683f')) +
      [-150, -105, -55, -15, 25].map(frond).join('') +
      group('translate(28 0) scale(-1 1)', frond(-10) + frond(30)) +
      circle(10, -90, 6, '#8a5230') +
      circle(20, -89, 6, '#a8683f'),
  );
}

/**
 * Eight waves of 90 units cover a width of 720, and the shape is closed down to y 280. Crests and
 * troughs lie 6 units off the given height, so bands closer together than that would run into each
 * other.
 */
const surf = (y: number, tone: string) => path(`M0 ${y} ${'q22 -12 45 0 t45 0 '.repeat(8)}V280 H0Z`, tone);

/**
 * Two bands of water and then the sand, from back to front; each covers the lower part of the one
 * before, so their order makes the shoreline.
 */
export const beach = () =>
  festival(
    ['#f0506e', '#ffd27a'],
    surf(208, '#35b6e8') +
      surf(228, '#7fe0f0') +
      path('M0 280 V240 Q200 226 400 254 T720 244 V280Z', down('#fff3c9', '#ffd98f')) +
      palm(30, 262, 1.15) +
      palm(704, 270, 1.5) +
      stand(hoard(4), 226, 274, 92) +
      heap(310, 258, 2, 30) +
      coins(150, 264, 3) +
      place(lifebuoy(), 372, 204, 68),
  );

/**
 * The first band of water is painted over the skyline and hides the feet of the buildings. The
 * darker band is in front here, the reverse of the beach.
 */
export const harbour = () =>
  festival(
    ['#1f7fe0', '#a8ecff'],
    cloud(90, 196, 0.7) +
      cloud(400, 186, 0.55) +
      skyline(random('harbour'), 250, 56, '#7fb8f0', '#ffffff', 36) +
      surf(244, '#4fcdf0') +
      surf(262, '#35b6e8'),
  );

function ferrisWheel(x: number, y: number, r: number) {
  // The step of 0.628 is a tenth of a full turn in radians, so it belongs with the ten arms drawn
  // below. For a radius of 64 arm 1 ends at 52, 38 from the hub.
  const arm = (i: number) => {
    const [dx, dy] = [Math.cos(i * 0.628) * r, Math.sin(i * 0.628) * r].map(Math.round);
    // The cabin is set by its corner and not turned with the arm, so it stays upright all the way
    // round. Its top is 4 units above the end of the arm, which makes it appear to hang there.
    return (
      stroke(`M${x} ${y} l${dx} ${dy}`, '#ffffff80', 2) +
      rect(x + dx - 9, y + dy - 4, 18, 18, ['#ffe184', '#ff9cc8', '#8fe0ff'][i % 3], 6)
    );
  };
  // The legs run down to y 280 wherever the hub is, and they are drawn last to stand in front of
  // the arms.
  return (
    circle(x, y, r, 'none', outlined('#ffffff99', 4)) +
    all(10, arm) +
    stroke(`M${x - 30} 280 L${x} ${y} L${x + 30} 280`, '#ffffffb3', 5)
  );
}

/**
 * The foot is fixed at y 280 and just x moves. The roof reaches down to 248, over the top of the
 * wall at 244, so no gap opens under the eaves. The white stripe is laid over the coloured roof.
 */
const tent = (x: number, tone: string) =>
  rect(x - 40, 244, 80, 36, '#fff6fb') +
  path(`M${x - 12} 280 L${x} 250 L${x + 12} 280Z`, deep(tone, 0.4)) +
  path(`M${x - 48} 248 Q${x - 14} 230 ${x} 204 Q${x + 14} 230 ${x + 48} 248Z`, shiny(tone)) +
  path(`M${x - 16} 248 L${x} 204 L${x + 16} 248Z`, '#ffffff');

export const funfair = () =>
  festival(
    ['#6a3be8', '#ff9cc8'],
    ferrisWheel(66, 250, 64) +
      tent(204, '#ff5470') +
      tent(306, '#3fc1ff') +
      balloon(400, 214, 22, '#ffc63f') +
      stand(present('#2fcf9a', '#ffffff'), 424, 276, 60) +
      stand(present('#ff5fa2', '#ffe184'), 686, 276, 70),
  );

/**
 * Shared by the cat and its separate paw, as are the outline's tone and width below; the two
 * pictures match as long as both use them.
 */
const fur = down('#ffffff', '#ffeef0');
const furRim = outlined('#d9a8b8', 3);

/** The cat that beckons luck; its raised paw is a picture of its own. */
export const luckyCat = () =>
  drawing(
    220,
    250,
    group(
      'translate(110 0)',
      path('M-58 120 C-96 170 -92 244 -50 246 H50 C92 244 96 170 58 120Z', fur, furRim) +
        bothSides(
          oval(52, 236, 30, 13, fur, furRim) +
            path('M24 30 L70 4 Q86 34 78 66Z', fur, furRim) +
            path('M42 32 L66 18 Q72 36 70 50Z', '#ff9cb8'),
        ) +
        oval(0, 82, 88, 62, fur, furRim) +
        path('M-70 46 Q-52 22 -20 22 Q-18 52 -44 58 Q-62 60 -70 46Z', '#ffc06a') +
        bothSides(
          stroke('M22 80 Q36 62 50 80', '#4a2c6d', 5) +
            oval(56, 100, 14, 9, '#ffb3c9') +
            stroke('M72 90 l26 -6 M72 100 l28 2', '#b8859c', 2.5) +
            stroke('M0 96 q2 14 18 8', '#4a2c6d', 3.5),
        ) +
        path('M-7 90 H7 L0 98Z', '#ff5f8f', outlined('#ff5f8f', 3)) +
        stroke('M-58 132 Q0 160 58 132', '#f0304f', 13) +
        oval(-4, 204, 40, 42, brass, edge('#f5b23d', 3)) +
        text(-4, 220, '福', 44, '#d42f4f') +
        circle(0, 152, 13, brass, edge('#f5b23d', 2)) +
        group('rotate(24 -52 182)', oval(-52, 182, 28, 18, fur, furRim)),
    ),
  );

/**
 * The corner radius of 26 is half the width of 52, which makes both ends fully round. The middle
 * toe sits 7 units higher than its neighbours.
 */
export const paw = () =>
  drawing(
    64,
    124,
    rect(6, 4, 52, 116, fur, 26, furRim) +
      oval(32, 42, 12, 10, '#ff9cb8') +
      [17, 32, 47].map((x, i) => circle(x, i === 1 ? 19 : 26, 5.5, '#ff9cb8')).join(''),
  );

/** What lies behind the pages: quilted cloth in a soft light. */
export function ground(tone: string) {
  // Two crossing diagonals, 90 units from the next pair. Twenty pairs are needed: the slope that
  // falls to the right starts at x -1050 for the first and at 660 for the last, so the lower left
  // corner and the right edge are both reached. A taller ground would need longer lines and more
  // of them.
  const seam = (i: number) => stroke(`M${i * 90 - 1050} 0 l1050 1050 M${i * 90} 0 l-1050 1050`, '#ffffff14', 2);
  const cloth =
    rect(0, 0, 720, 1050, down(shade(tone, 0.1), deep(tone, 0.45))) +
    circle(360, 560, 480, radial('#ffffff33', '#ffffff00'));
  // The crop cuts off the seams and the round glow, which run well past the edges. The tone also
  // seeds the lights, so grounds of different colours get their own scatter.
  return drawing(
    720,
    1050,
    crop(0, 0, 720, 1050, cloth + all(20, seam) + bokeh(random(tone), 22, ['#ffffff', '#ffd0e4'], 280, 1050)),
    { scale: 0.75 },
  );
}

/** The banner of an activity in the centre. */
export function poster(title: string, id: number) {
  // The width of the finished lettering is needed twice below: to place it at its own size, and to
  // centre the smaller line under it. A title 300 wide puts that line's middle at 30 + 150, which
  // is 180.
  const words = wordPicture(title, 'gold', 76);
  // The portrait repeats after eight activities: id 1 takes streamer 2002, id 7 takes 2008 and id
  // 8 is back at 2001. It is laid down before the words, so a long title runs over it and stays
  // legible.
  const things =
    place(bust(streamer(2001 + (id % 8))), 370, 6, 290) +
    place(words, 30, 70, words.width) +
    text(30 + words.width / 2, 212, '完成目标，赢取好礼', 26, '#fff', { rim: '#5a2fc0' });
  // The size is given here because the portrait is fitted to it: 370 plus 290 ends exactly at the
  // right edge of 660.
  return festival(['#5a2fd8', '#ff8fc4'], things, 660, 300);
}

/** The head of the collectors' ranking. */
export const collectors = () =>
  drawing(
    640,
    150,
    rect(0, 0, 640, 150, down('#241a6b', '#7a4fd8'), 20) +
      stars(random('collectors'), 50, 150) +
      circle(320, 80, 74, radial('#fff3b099', '#fff3b000')) +
      all(6, i =>
        place(stardust(), [40, 120, 196, 380, 464, 548][i], [70, 26, 64, 64, 26, 70][i], [50, 58, 66, 66, 58, 50][i]),
      ) +
      stand(trophy(1), 320, 136, 110) +
      sparkle(366, 28, 12),
  );
