/** Titles, and the small things of the player's own screens. */
import {
  across,
  circle,
  down,
  drawing,
  group,
  icon,
  outlined,
  oval,
  path,
  place,
  random,
  rect,
  stroke,
  text,
} from '../../drawing';
import type { Look } from '../../figures/look';
import { trophy } from '../../honours';
import { type Gloss, gloss } from '../../palette';
import { all, bothSides, brass, sparkle } from '../../shapes';
import { holdingUp } from '../../skeletons/holding';

/** Words on a winged band, under a crest. */
export function wingedBand(words: string, tone: Gloss, crest: string) {
  // Each gloss tone is used as three shades in the order light, main, dark; the band's fill puts
  // the main shade between two dark ends.
  const [light, main, dark] = gloss[tone];
  // The three feathers are right-hand ones, with x measured from the middle of the band. Their
  // tips climb outward from (116, 56) through (125, 35) to (134, 14), and with the shift of 137
  // the furthest reaches 271 of 274. A fourth feather or a wider step would be cut off.
  const feather = (i: number) =>
    path(
      `M80 ${62 - i * 8} Q${112 + i * 6} ${72 - i * 14} ${116 + i * 9} ${56 - i * 21} Q100 ${48 - i * 10} 80 ${44 - i * 8}Z`,
      brass,
      outlined('#c9862b', 1.5),
    );
  // Later shapes cover earlier ones: the feathers come first so that the band hides their roots.
  // The band (40 to 234), the crest and the words share the middle line x = 137.
  return drawing(
    274,
    80,
    group('translate(137 4)', bothSides(all(3, feather))) +
      icon(crest, 121, 0, 32) +
      path('M58 27 H216 L234 52 L216 77 H58 L40 52Z', across(dark, main, dark), outlined('#ffe184', 3)) +
      path('M60 31 H214 L226 48 H48Z', `${light}66`) +
      text(137, 63, words, 31, '#ffffff', { rim: dark }) +
      sparkle(58, 30, 9) +
      sparkle(220, 70, 7),
  );
}

export const plaque = () =>
  drawing(
    648,
    146,
    rect(2, 2, 644, 142, across('#4a2a9c', '#2f1c66'), 20, outlined('#8a68dd', 2)) +
      oval(157, 76, 140, 56, '#b79bff26') +
      stroke('M304 26 V120', '#ffffff26', 2),
  );

/**
 * It has the same 648 by 146 sheet as `plaque`, and a fill of only about 8 % opacity (hex 14), so
 * that a plaque beneath it would show through.
 */
export const plaqueWorn = () =>
  drawing(
    648,
    146,
    rect(3, 3, 642, 140, '#ffd76a14', 20, outlined('#ffd76a', 4)) +
      path('M3 34 V23 Q3 3 23 3 H104 L92 34Z', brass) +
      text(48, 26, '佩戴中', 20, '#8a4a00'),
  );

export const stripe = () => drawing(240, 36, rect(0, 0, 240, 36, across('#ffffff24', '#ffffff0a'), 8));

/**
 * The dark strip lies 4 lower than the brass one, so just its lower edge shows, as a shadow.
 */
export const rail = () => drawing(720, 24, rect(0, 8, 720, 10, '#2a1a4f40') + rect(0, 4, 720, 10, brass));

export const hanger = () =>
  drawing(
    140,
    52,
    stroke('M60 10 a10 8 0 0 1 20 0 q0 8 -10 12 v6', '#fff6fb', 4) +
      path('M70 25 L134 42 q4 8 -6 8 H12 q-10 0 -6 -8Z', down('#ffd9a0', '#e09a4a'), outlined('#b5702a', 2)) +
      circle(70, 38, 4, '#fff6c9'),
  );

export function glitter() {
  // Each sparkle takes three numbers in turn: x, y, size. One more call to `next` in between would
  // move all the sparkles after it. With numbers from 0 to 1, centres stay within 20 to 280 and
  // sizes within 5 to 16, clear of the edges.
  const next = random('glitter');
  const one = (i: number) =>
    sparkle(20 + next() * 260, 20 + next() * 260, 5 + next() * 11, i % 2 ? '#ffffff' : '#ffe184');
  return drawing(300, 300, all(16, one));
}

const eveningWear: Look = {
  hair: 'braid',
  hairColor: '#3d2a5c',
  eye: '#c9862b',
  outfit: 'smart',
  main: '#e8458b',
  accent: '#ffd76a',
  mood: 'laugh',
};

/** She hands over the honours. */
export const presenter = () =>
  holdingUp(eveningWear, drawing(130, 150, group('rotate(180 65 75)', place(trophy(1), 5, 5, 120))), 158);
