/** Each contest has a colour, a sign and two stars who advertise it. */
import { across, circle, down, drawing, edged, icon, outlined, path, place, random, rect } from '../../drawing';
import { bust } from '../../figures/figure';
import { trophy } from '../../honours';
import { deep, shade, veil } from '../../palette';
import { streamer } from '../../people';
import { all, at, brass, glow, sparkle, star } from '../../shapes';
import { bulb, confetti, fan, glitter } from '../../stage';

/**
 * The two numbers are ids that poster hands to streamer.
 */
type Theme = [tone: string, sign: string, left: number, right: number];

/**
 * Keyed by contest id. The left star waves and the right one cheers, so swapping the two ids
 * changes the poses as well as the places.
 */
const themes: Record<number, Theme> = {
  101: ['#ff9a4d', 'sun', 2001, 2002],
  102: ['#25c48d', 'microphone', 2002, 2004],
  103: ['#f5a31f', 'crown', 2005, 2006],
  104: ['#ff6f5f', 'steaming-bowl', 2004, 2001],
  105: ['#e8305f', 'gem-stone', 2007, 2005],
  106: ['#4f5fe8', 'crescent-moon', 2003, 2008],
  107: ['#ff4f97', 'fire', 2006, 2003],
  108: ['#9a4dff', 'high-voltage', 2008, 2007],
  109: ['#d98a1f', 'fireworks', 2005, 2008],
  201: ['#22aef5', 'two-hearts', 2001, 2003],
  202: ['#1fbfb8', 'puzzle-piece', 2002, 2006],
  203: ['#c23de0', 'party-popper', 2007, 2004],
  301: ['#7646ff', 'rocket', 2003, 2005],
  302: ['#3d6bff', 'glowing-star', 2008, 2006],
  303: ['#2fb8d5', 'shooting-star', 2004, 2002],
};
/**
 * An unknown id gets the theme of 107; without it, both callers would fail when they take the
 * tuple apart.
 */
const themeOf = (id: number) => themes[id] ?? themes[107];

/**
 * posterFrame builds on this size too, but its lamps are counted by hand: 21 along the width, from
 * 26 to 686 of 712, and 10 down the sides. Another size needs other counts.
 */
const [width, height] = [688, 350];

export function poster(id: number) {
  const [tone, sign, left, right] = themeOf(id);
  const next = random(`poster ${id}`);
  // With 300 for each, the stars at 236 and 420 overlap by 116, and the one drawn later stands in
  // front.
  const figure = (who: number, x: number, pose: 'wave' | 'cheer') =>
    place(bust({ ...streamer(who), mood: 'laugh', pose }, 300, 300, 470), x, 62, 300);
  // Layers run from back to front. The 17 fans are set 78 apart and then shrunk to 0.55, so the
  // last lies at 1248 * 0.55 = 686, close to the right edge. The dusk over the left 400 comes last
  // and therefore also darkens part of the left star, who begins at 236.
  return drawing(
    width,
    height,
    rect(0, 0, width, height, down(deep(tone, 0.6), tone, deep(tone, 0.5))) +
      all(16, i => at(480, 170, path('M0 0 L-48 -560 H48Z', '#ffffff1f'), 1, i * 22.5)) +
      glow(480, 160, 250, shade(tone, 0.7), 0.9) +
      star(480, 165, 175, veil(shade(tone, 0.6), 0.25), outlined('#fff1b8', 4)) +
      glitter(`poster ${id}`, 26, 10, 300, width) +
      confetti(`poster ${id}`, 22, width, 240) +
      icon(sign, 432, 14, 96) +
      figure(left, 236, 'wave') +
      figure(right, 420, 'cheer') +
      place(trophy(1), 410, 200, 140) +
      at(
        0,
        262,
        all(17, i => fan(i * 78, 150 + next() * 24, next, deep(tone, 0.92), false)),
        0.55,
      ) +
      rect(0, 0, 400, height, across('#1a0e3dd9', '#1a0e3d99 50', '#1a0e3d00')),
  );
}

/** A rim with lamps, 12 wider on each side than the poster. */
export const posterFrame = () =>
  drawing(
    width + 24,
    height + 24,
    rect(11, 11, width + 2, height + 2, 'none', 12, outlined('#35188f', 16)) +
      rect(11, 11, width + 2, height + 2, 'none', 12, edged(brass, 10)) +
      all(21, i => bulb(26 + i * 33, 11, 3) + bulb(26 + i * 33, height + 13, 3)) +
      all(10, i => bulb(11, 38 + i * 33, 3) + bulb(width + 13, 38 + i * 33, 3)),
  );

/**
 * Takes tone and sign from the poster's theme, so the two agree, even for an id that falls back.
 * The stars are left out.
 */
export function emblem(id: number) {
  const [tone, sign] = themeOf(id);
  // Symmetrical about x 40, from 7 to 73, which leaves room for the outline within 80.
  const shield = 'M40 3 L73 13 V42 Q73 66 40 78 Q7 66 7 42 V13Z';
  return drawing(
    80,
    80,
    path(shield, down(shade(tone, 0.3), deep(tone, 0.45)), outlined('#ffe184', 3.5)) +
      circle(40, 38, 24, '#ffffff33') +
      icon(sign, 17, 15, 46) +
      sparkle(68, 11, 8),
  );
}
