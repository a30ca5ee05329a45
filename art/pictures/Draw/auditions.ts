/** The stage on which candidates show what they can, behind the rules. */
import { alcove } from '../../alcove';
import { circle, down, group, oval, path, radial, random, rect } from '../../drawing';
import { bulbs } from '../../scenes';
import { all, sparkle, star } from '../../shapes';

/**
 * The point 0, 0 is the middle of the desk line. The panel is painted over the body, and the star
 * over the panel.
 */
const judge = (x: number, tone: string) =>
  group(
    `translate(${x} 238)`,
    path('M-36 0 C-36 -34 -18 -44 0 -44 S36 -34 36 0Z', '#2a1260') +
      circle(0, -58, 22, '#2a1260') +
      rect(-24, -26, 48, 26, tone, 5) +
      star(0, -13, 9, '#fff6c9'),
  );

/**
 * Four beams start wide apart and lean inwards: the first goes from about 102 to 140, the last
 * from 510 to 380. The judges stand in pairs around the middle, 96 with 504 and 176 with 424.
 */
export function auditions() {
  // The sparkles take three numbers each before bulbs draws from the same source, so changing
  // their count also changes the bulbs.
  const next = random('auditions');
  return alcove(
    rect(0, 0, 600, 280, down('#3a1260', '#a02f86 60', '#ff8fb8')) +
      all(13, i => path(`M${i * 48 - 4} 0 h48 v280 h-48Z`, i % 2 ? '#ffffff12' : '#2a126026')) +
      all(4, i => path(`M${96 + i * 136} -10 h12 L${190 + i * 80} 280 h-100Z`, down('#fff6cf80', '#fff6cf00'))) +
      circle(300, 170, 210, radial('#ffe9c2a6', '#ffe9c200')) +
      star(110, 142, 28, '#ffe184') +
      star(490, 142, 28, '#ffe184') +
      star(170, 92, 17, '#fff6c9') +
      star(430, 92, 17, '#fff6c9') +
      oval(300, 272, 190, 20, '#ffd0e480') +
      judge(96, '#ff5fa2') +
      judge(176, '#7c4dff') +
      judge(424, '#3fb8e8') +
      judge(504, '#ffab2e') +
      all(16, () => sparkle(60 + next() * 480, 50 + next() * 150, 3 + next() * 6, '#ffffffcc')) +
      bulbs(42, 24, next),
  );
}
