/** The emblems of the ranks, and the banners that carry them. */
import { across, circle, down, drawing, group, outlined, oval, path, radial, rect, stroke, times } from '../../drawing';
import { laurel } from '../../honours';
import { type Gloss, gloss } from '../../palette';
import { all, bothSides, brass, sparkle } from '../../shapes';

const tones: Gloss[] = ['sky', 'rose', 'gold', 'grape', 'mint'];
/**
 * Tiers count from 1 and the five tones repeat: tier 5 is mint, tier 6 is sky again, tier 7 rose.
 * Tier 0 would give the index -1 and so no tone.
 */
const toneOf = (tier: number) => gloss[tones[(tier - 1) % tones.length]];
const rim = outlined('#c9862b', 2);

/** Around 0, 0. */
export const star = (r: number, fill: string, more = '') => {
  // Ten points, 36 degrees apart, lie by turns on the full radius and on 0.48 of it. Taking sine
  // for x and minus cosine for y puts the first tip straight up. For r = 20 the path starts at
  // (0.0, -20.0) and goes on to (5.6, -7.8).
  const corner = (i: number) => {
    const [angle, reach] = [(i * Math.PI) / 5, i % 2 ? r * 0.48 : r];
    return `${(Math.sin(angle) * reach).toFixed(1)} ${(-Math.cos(angle) * reach).toFixed(1)}`;
  };
  return path(`M${times(10, corner).join(' L')}Z`, fill, more);
};

/**
 * Drawn around 0, 0 like the star, so that `crest` can scale it about its middle without moving
 * it.
 */
const shield = (fill: string, more = '') =>
  path('M0 -62 Q26 -48 52 -50 V4 Q50 48 0 70 Q-50 48 -52 4 V-50 Q-26 -48 0 -62Z', fill, more);

/** Its wings grow with the tier. */
function crest(tier: number) {
  const [light, main, dark] = toneOf(tier);
  // A right-hand feather. Each further one sits 9 higher, turns 19 degrees more upward and is 7
  // longer: the first leans down by 22 degrees, the fifth rises by 54.
  const feather = (i: number) =>
    group(
      `translate(36 ${26 - i * 9}) rotate(${22 - i * 19})`,
      path(`M0 -10 Q40 -20 ${56 + i * 7} -12 Q46 16 0 12Z`, brass, rim),
    );
  // Tier 1 has three feathers on a side, tier 2 four, and from tier 3 on it stays at five. The
  // wings come first, so that the shield covers their roots. The coloured shield is the brass one
  // at 0.84, which leaves a brass border around it.
  return (
    bothSides(all(Math.min(5, 2 + tier), feather)) +
    shield(brass, rim) +
    group(
      'scale(0.84)',
      shield(down(light, main, dark)) + path('M0 -62 Q-26 -48 -52 -50 V4 Q-20 -8 0 -10Z', '#ffffff33'),
    ) +
    group('translate(0 -68)', star(22, brass, rim))
  );
}

export const emblem = (tier: number) =>
  drawing(
    220,
    200,
    circle(110, 100, 100, radial('#fff3d680', '#fff3d600')) + group('translate(110 100)', crest(tier)),
    { scale: 1.5 },
  );

/** So many stars: one large, or several in a ring. */
export function stars(count: number) {
  // In a ring the distance and the size add up to 32, half the sheet, so the outward tips just
  // reach its edge: five stars sit 19 from the middle with size 13. A single star stays in the
  // middle, at size 26.
  const [reach, size] = count > 1 ? [14 + count, 18 - count] : [0, 26];
  const one = (i: number) =>
    group(`translate(32 32) rotate(${(i * 360) / count}) translate(0 ${-reach})`, star(size, '#fff6c9', rim));
  return drawing(64, 64, all(count, one));
}

export const badge = () => drawing(84, 84, group('translate(42 46) scale(0.46)', crest(1) + star(30, '#fff6c9')));

/**
 * All measures are shares of the width and height, so the small name ribbon and the grand one keep
 * the same shape. x counts from the middle, which lets one tail be mirrored. The tail starts at
 * 0.7 of the half width, the body ends at 0.8, and the overlap hides the seam.
 */
function ribbon(width: number, height: number, [light, main, dark]: readonly string[]) {
  const [w, h] = [width / 2, height];
  const tail = path(
    `M${w * 0.7} ${h * 0.26} H${w - 3} L${w * 0.9} ${h * 0.6} L${w - 3} ${h * 0.96} H${w * 0.7}Z`,
    dark,
    outlined('#ffd76a', h / 40),
  );
  return drawing(
    width,
    height,
    group(
      `translate(${w} 0)`,
      bothSides(tail) +
        rect(
          -w * 0.8,
          h * 0.04,
          w * 1.6,
          h * 0.76,
          across(dark, main, main, dark),
          h / 10,
          outlined('#ffd76a', h / 26),
        ) +
        rect(-w * 0.77, h * 0.1, w * 1.54, h * 0.26, `${light}59`, h / 14),
    ),
    { scale: 1.5 },
  );
}

export const nameRibbon = (tier: number) => ribbon(240, 60, toneOf(tier));
export const grandRibbon = () => ribbon(600, 150, gloss.rose);

/**
 * The sparkles step by 83 and wrap at 200, which scatters them without random numbers: x runs 40,
 * 123, 206, 89, 172, 55, 138 while y falls evenly from 90 to 438.
 */
export const banner = () =>
  drawing(
    275,
    540,
    path('M12 12 H263 V480 L137.5 534 L12 480Z', down('#6a3fd6', '#43248f 60', '#35207a'), outlined('#ffd76a', 4)) +
      path('M24 24 H251 V472 L137.5 520 L24 472Z', 'none', outlined('#ffd76a59', 1.5)) +
      all(7, i => sparkle(40 + ((i * 83) % 200), 90 + i * 58, 4 + (i % 3) * 2, '#ffffff59')) +
      rect(4, 4, 267, 16, brass, 8, rim) +
      sparkle(137.5, 496, 14, '#ffd76a'),
  );

export const onward = () =>
  drawing(76, 64, stroke('M10 10 L32 32 10 54', '#ffd76a', 11) + stroke('M42 10 L64 32 42 54', '#ffab1f', 11));

/**
 * The five stars fan out from -38 to 38 degrees and shrink from 30 in the middle to 20 at the
 * ends. Their centres lie 266 from the middle and the disc ends at 250, so they straddle its rim.
 */
export const wreath = () =>
  drawing(
    640,
    600,
    oval(320, 300, 250, 250, radial('#ffd0e4', '#b57bf0 70', '#7646ff'), outlined('#ffd76a', 6)) +
      group('translate(320 300) scale(6.2)', laurel()) +
      all(5, i =>
        group(
          `translate(320 300) rotate(${(i - 2) * 19}) translate(0 -266)`,
          star(30 - Math.abs(i - 2) * 5, brass, rim),
        ),
      ),
  );
