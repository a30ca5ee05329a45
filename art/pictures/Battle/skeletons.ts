/*
 * Builds the moving pictures of a battle: the skill banner, the countdown and the shower of signs.
 * Each goes through assemble, which takes the bounds, the parts and the clips, and has one clip
 * called play. A clip refers to its parts by name and gives them keys of time in milliseconds,
 * value and sometimes an easing, so a renamed part must be renamed in the clip too. The countdown
 * is assembled nearly empty and filled in afterwards.
 */
import type { Key } from '../../../src/engine';
import { down, drawing, path, random, rect, stroke, times } from '../../drawing';
import { wordPicture } from '../../fonts';
import { veil } from '../../palette';
import { all } from '../../shapes';
import type { Skeleton } from '../../skeletons/figure';
import { assemble, both, clip, picture, ring } from '../../skeletons/things';

/** The banner of a skill. Its three pictures are put in while it plays. */
export function skillBanner(tone: readonly string[], own: boolean) {
  // The own banner comes in from the left and leaves to the right, the other one the opposite way.
  // At 760 a banner 720 wide is wholly out of view.
  const from = own ? -760 : 760;
  const ms = 2200;
  // Parts arrive one after another but leave together, from 1940 to 2200. With a delay of 300 a
  // part waits, sets off at 300 and rests from 680. The delay must stay below 1560, or arrival
  // would run into departure.
  const slide = (delay: number): Key[] => [
    [0, from],
    [delay, from, 'quintOut'],
    [delay + 380, 0],
    [ms - 260, 0, 'sineInOut'],
    [ms, -from],
  ];
  // Holds a place of the right size; the three sizes are those of the figure, name and call
  // pictures made for a skill.
  const blank = (w: number, h: number) => drawing(w, h, '');
  return assemble(
    [-360, -200, 720, 400],
    [
      {
        name: 'back',
        drawing: drawing(
          720,
          230,
          rect(0, 24, 720, 182, down(veil(tone[0], 0.92), veil(tone[2], 0.92))) +
            stroke('M0 24 H720 M0 206 H720', '#ffffffd0', 6) +
            all(9, i => path(`M${i * 90} 200 L${i * 90 + 50} 30 H${i * 90 + 74} L${i * 90 + 24} 200Z`, '#ffffff1f')),
        ),
      },
      { name: 'skillHero', drawing: blank(360, 400), x: own ? -190 : 190, y: -62 },
      { name: 'skillName', drawing: blank(320, 75), x: own ? 130 : -130, y: -36 },
      { name: 'skillDesc', drawing: blank(360, 54), x: own ? 130 : -130, y: 46 },
    ],
    [
      clip('play', ms, {
        back: { x: slide(0) },
        skillHero: { x: slide(120) },
        skillName: { x: slide(220) },
        skillDesc: { x: slide(300) },
      }),
    ],
  );
}

/** The last nine seconds of a battle. */
export function countdown(): Skeleton {
  const skeleton = assemble([-80, -80, 160, 160], [{ name: 'number', drawing: drawing(1, 1, '') }], []);
  // From '9' down to '1'. This array carries the order: an object with such keys lists them
  // ascending, so the two maps below can't.
  const digits = times(9, i => String(9 - i));
  skeleton.pieces = Object.fromEntries(digits.map(d => [d, wordPicture(d, 'gold', 84)]));
  // One slot shows nine pictures in turn. Each skin names its frame, which must be a key of the
  // pieces set above.
  skeleton.file.slots[0].skins = Object.fromEntries(digits.map(d => [d, { frame: d }]));
  skeleton.file.slots[0].skin = '9';
  // Each digit starts at 1.8 and settles at 1 within 300 ms. The key at 999 holds it there;
  // without it the value would creep back up to 1.8 until the next second. The 7, with i = 2, has
  // keys at 2000, 2300 and 2999.
  const beats = digits.flatMap((_, i): Key[] => [
    [i * 1000, 1.8, 'backOut'],
    [i * 1000 + 300, 1],
    [i * 1000 + 999, 1],
  ]);
  skeleton.file.clips = [
    clip(
      'play',
      9000,
      { number: both(beats) },
      {
        number: {
          skin: digits.map((d, i) => [i * 1000, d]),
          alpha: [
            [0, 1],
            [8800, 1],
            [9000, 0],
          ],
        },
      },
    ),
  ];
  return skeleton;
}

/** What a skill showers a room with. Its origin is at the streamer's knees. */
export function shower(tone: string, signs: string[]) {
  const ms = 2000;
  const next = random(signs.join());
  // Twelve signs share six columns from -140 to 140. A delay stays under 700 because a flight
  // lasts 1290, and the sum must fit into the 2000 of the clip.
  const flights = times(12, i => ({
    name: `sign${i}`,
    x: (i % 6) * 56 - 140,
    delay: next() * 700,
    size: 52 + next() * 40,
  }));
  // The extra 1 keeps the second key apart from the first when from is 0, as it is for the light.
  const fading = (from: number): { alpha: Key[] } => ({
    alpha: [
      [0, 0],
      [from + 1, 0],
      [from + 200, 1],
      [from + 950, 1],
      [from + 1290, 0],
    ],
  });
  // Each call draws a height of its own, between 300 and 500 upwards, after the draws for delays
  // and sizes.
  const rising = (from: number): { y: Key[] } => ({
    y: [
      [from, 0, 'sineInOut'],
      [from + 1290, -300 - next() * 200],
    ],
  });
  // The signs alternate through the list, which therefore mustn't be empty, while the part names
  // stay unique by number.
  return assemble(
    [-180, -520, 360, 640],
    [
      { name: 'light', drawing: ring(tone, 340), y: -140, lighter: true },
      ...flights.map(({ name, x, size }, i) => ({
        name,
        x,
        drawing: picture(signs[i % signs.length], Math.round(size)),
      })),
    ],
    [
      clip('play', ms, Object.fromEntries(flights.map(({ name, delay }) => [name, rising(delay)])), {
        light: fading(0),
        ...Object.fromEntries(flights.map(({ name, delay }) => [name, fading(delay)])),
      }),
    ],
  );
}
