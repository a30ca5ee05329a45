/** The night of the opening party, and the weekend's party by the pool. */
import {
  across,
  circle,
  clip,
  down,
  drawing,
  icon,
  outlined,
  oval,
  path,
  place,
  radial,
  random,
  rect,
  stroke,
  times,
} from '../../drawing';
import type { Look } from '../../figures/look';
import { veil } from '../../palette';
import { cloud, sun } from '../../scenes';
import { all, halo, sparkle } from '../../shapes';
import { holdingUp } from '../../skeletons/holding';
import { balloon, beam, brights, bunting, confetti, gilt, inHand } from './festive';

/** The bars of a sound meter, as the club's back wall. */
function meter() {
  // One generator serves the whole wall, so the height of a bar depends on how many bars were
  // drawn before it.
  const next = random('meter');
  // A bar has 3 to 12 blocks, stacked upward from y 420 in steps of 16 with a gap of 4. Opacity
  // falls by 0.025 a block and is still 0.145 at the twelfth; bars of more than 16 blocks would
  // drive it below zero.
  const bar = (i: number) =>
    times(3 + Math.floor(next() * 10), n =>
      rect(i * 30 + 3, 420 - n * 16, 24, 12, veil(brights[i % 5], 0.42 - n * 0.025), 3),
    );
  // Each bar is a list of blocks. Without the flattening, join would turn the inner lists into
  // text with commas between the shapes.
  return times(24, bar).flat().join('');
}

/**
 * The 24 bars of the meter, 30 units apiece, fill the width of 720. A positive turn swings a beam
 * to the left and a negative one to the right, so the two outer beams lean inward: the blue one
 * runs from 20, 70 to about 296, 511. The two strings of pennants meet at x 400 and y 84, and
 * their outer ends lie beyond the picture.
 */
export const club = () =>
  drawing(
    720,
    1280,
    rect(0, 0, 720, 1280, down('#1c0d4d', '#5a1fa0 22', '#c43a9e 36')) +
      meter() +
      halo(550, 290, 240, '#ff9cd6', 0.7) +
      beam(20, 70, -32, 520, '#5fd6ff') +
      beam(250, 60, 14, 460, '#ff6fae') +
      beam(700, 70, 34, 520, '#ffd24d') +
      confetti('club', 70, 720, 430) +
      bunting(-10, 400, 84, 26) +
      bunting(400, 730, 84, 16),
  );

/**
 * The beam widens to a fifth of its length on either side, 84 here, so it spans x 16 to 184 and
 * fits the width of 200. A longer beam needs a wider picture.
 */
export const searchlight = () => drawing(200, 420, beam(100, 0, 0, 420, '#ffffff'), { scale: 0.5 });

export function mirrorBall() {
  const next = random('ball');
  // The tile lookup below multiplies by a literal 5, the length of this list; the two change
  // together.
  const tones = ['#ffffff', '#d9c6ff', '#9fe0ff', '#ffc2e6', '#a68cf0'];
  // Seven rows of seven. Tiles are 9 wide at a pitch of 10, so the violet ball beneath shows
  // through as thin seams. The grid runs from 5 to 74 across and from 65 to 134 down, enough to
  // cover the ball of radius 34.
  const tiles = times(49, i =>
    rect(5 + (i % 7) * 10, 65 + Math.floor(i / 7) * 10, 9, 9, tones[Math.floor(next() * 5)]),
  );
  // One circle used three times, as the dark base, as the shape that clips the square tiles and as
  // the shading on top, which keeps the three in register. The black fill matters only as a clip.
  const ball = (fill: string) => circle(40, 100, 34, fill);
  return drawing(
    80,
    140,
    stroke('M40 0 V68', '#e6d6ff', 2.5) +
      ball('#5a3fa8') +
      clip(ball('#000'), tiles.join('')) +
      ball(radial('#2a1a4f00 55', '#2a1a4f80')) +
      sparkle(24, 82, 15) +
      sparkle(62, 116, 9),
  );
}

/**
 * Flattened ovals make the deck look as if seen from the side. Its height of 24 is fixed to the
 * desk of the booth, so just x varies.
 */
const turntable = (x: number) =>
  oval(x, 24, 56, 14, '#160b33', outlined('#b79bff', 2)) +
  oval(x, 24, 36, 8, 'none', outlined('#ffffff40', 1.5)) +
  oval(x, 24, 15, 4, '#ff6fae');

/** The mixing desk in front of the DJ, and the dance floor below it. */
export const booth = () =>
  drawing(
    720,
    860,
    rect(0, 0, 720, 860, down('#47219c', '#2a1466')) +
      rect(0, 0, 720, 46, down('#7a55e0', '#4f2da6')) +
      turntable(466) +
      turntable(650) +
      all(
        4,
        i => rect(535 + i * 14, 12, 3, 24, '#160b33') + rect(531 + i * 14, 14 + ((i * 7) % 16), 11, 5, brights[i], 2),
      ) +
      all(12, i => halo(22 + i * 32, 24, 14, brights[i % 5], 0.7) + circle(22 + i * 32, 24, 5, '#ffffff')) +
      rect(0, 0, 720, 3, '#e6d6ff') +
      rect(0, 44, 720, 5, across(...brights)) +
      all(108, i =>
        (i + Math.floor(i / 9)) % 2 ? rect((i % 9) * 80, 52 + Math.floor(i / 9) * 80, 80, 80, '#ffffff08') : '',
      ),
  );

const dj: Look = {
  hair: 'bob',
  hairColor: '#7fe0f0',
  eye: '#d8437f',
  outfit: 'cyber',
  main: '#ff5fa2',
  accent: '#ffe08a',
  mood: 'laugh',
  extra: 'headphones',
};

/**
 * Drawn to fill a square of 110, the size discJockey hands to inHand. The two glints are each
 * other's half turn, 22, 16 becoming 88, 94, so they look the same after the record is turned
 * over. The gilt label comes later and hides their points.
 */
const record =
  circle(55, 55, 52, '#1d1140', outlined('#ffd76a')) +
  [42, 34].map(r => circle(55, 55, r, 'none', outlined('#ffffff33', 1.5))).join('') +
  path('M55 55 L22 16 A51 51 0 0 1 44 5Z M55 55 L88 94 A51 51 0 0 1 66 105Z', '#ffffff33') +
  circle(55, 55, 19, gilt) +
  circle(55, 55, 4, '#1d1140');

/**
 * The record already fills its square of 110, so it goes in without being placed or scaled.
 */
export const discJockey = () => holdingUp(dj, inHand(110, record), 166);

/**
 * The clip is 330 high in a picture of 290, which rounds the top corners and leaves the bottom
 * straight. The water follows the sun and hides what lies below y 206. The waves are scattered by
 * remainders instead of a generator: wave 7 starts at x 679 % 620, which is 59. The swimming ring
 * is one oval stroked twice, white and then dashed, which gives the stripes.
 */
export const pool = () =>
  drawing(
    640,
    290,
    clip(
      rect(0, 0, 640, 330, '#000', 24),
      rect(0, 0, 640, 290, down('#7a55e8', '#f277c0 50', '#ffcf94 74')) +
        sun(400, 196, 46) +
        cloud(90, 170, 0.7, '#ffd6ea') +
        cloud(590, 110, 0.6, '#ffd6ea') +
        rect(0, 206, 640, 90, down('#6fdcf0', '#2f8fe0')) +
        all(14, i => stroke(`M${(i * 97) % 620} ${218 + ((i * 23) % 64)} q10 -6 20 0 t20 0`, '#ffffff99', 2.5)) +
        oval(372, 256, 34, 12, 'none', outlined('#ffffff', 14)) +
        oval(372, 256, 34, 12, 'none', 'stroke="#ff5f8a" stroke-width="14" stroke-dasharray="19 19"') +
        confetti('pool', 30, 640, 190) +
        bunting(-10, 650, 0, 14) +
        place(balloon(brights[1]), 366, 50, 40),
    ),
  );

/**
 * Sixteen scallops of 40 make up the width of 640 and alternate between rose and white, starting
 * with rose. Only the lower corners are rounded, so the straight top can meet the straight bottom
 * of the pool, which has the same width.
 */
export const poolside = () =>
  drawing(
    640,
    700,
    path('M0 0 H640 V676 Q640 700 616 700 H24 Q0 700 0 676Z', down('#5a34b8', '#38207d')) +
      all(16, i => path(`M${i * 40} 0 h40 v8 a20 12 0 0 1 -40 0Z`, i % 2 ? '#fff6fb' : '#ff6fae')),
  );

const bather: Look = {
  man: true,
  hair: 'crop',
  hairColor: '#5b3a8f',
  eye: '#a8602c',
  outfit: 'island',
  main: '#ffb82e',
  accent: '#ff5fa2',
  mood: 'wink',
};

/**
 * The icon fills the whole square of 100 that inHand turns, so both sizes change together.
 */
export const poolHost = () => holdingUp(bather, inHand(100, icon('tropical-drink', 0, 0, 100)), 160);

/** A place of the counter. */
export const digitTube = () =>
  drawing(
    64,
    84,
    rect(2, 2, 60, 80, down('#160b33', '#3a1a78'), 13, outlined('#ffd76a', 3.5)) +
      rect(7, 7, 50, 33, '#ffffff1f', 9) +
      rect(4, 41, 56, 2, '#00000066'),
  );

/** A ticket for a goal that brings points. */
export const ticket = () =>
  drawing(
    146,
    176,
    path(
      'M18 2 H128 Q144 2 144 18 V120 a9 9 0 0 0 0 18 V158 Q144 174 128 174 H18 Q2 174 2 158 V138 a9 9 0 0 0 0 -18 V18 Q2 2 18 2Z',
      down('#ffffff', '#f3e4ff 72', '#ff6fae 73', '#d42f78'),
    ) +
      circle(73, 40, 33, down('#e6d6ff', '#ffd6ea')) +
      stroke('M18 127 H128', '#ffffff', 2.5, 'stroke-dasharray="3 7"'),
  );

/**
 * Keyed by link id, not by position. Link 22 gives 'wrapped-gift'; a link that is not listed still
 * gets a picture, with 'party-popper'.
 */
const subjects: Record<number, string> = {
  3: 'crossed-swords',
  5: 'glowing-star',
  16: 'house-with-garden',
  17: 'calendar',
  22: 'wrapped-gift',
  23: 'studio-microphone',
};

/** By the link that leads to where the goal is done. */
export const goalIcon = (link: number) => drawing(52, 52, icon(subjects[link] ?? 'party-popper', 0, 0, 52));
