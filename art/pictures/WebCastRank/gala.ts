/** The stage on which the week's rooms are honoured. */
import {
  across,
  blur,
  circle,
  clip,
  down,
  drawing,
  edged,
  group,
  outlined,
  oval,
  path,
  place,
  radial,
  random,
  rect,
  stroke,
} from '../../drawing';
import { rays } from '../../kit';
import { gloss } from '../../palette';
import { all, goldLeaf, sparkle } from '../../shapes';
import { neon } from '../WebCastGift/gifts';

/**
 * The wall ends and the floor begins here, and the pool of light follows it. The curtains do not:
 * their hem is fixed at 690, 40 below, and has to be moved by hand.
 */
const floorY = 650;

/**
 * A full ring round (360, 520), of which the floor, painted later, hides everything below 650.
 * Each bulb is drawn at the top and turned into place, so 30 bulbs stand 12 degrees apart and 40
 * stand 9 apart.
 */
const arch = (radius: number, bulbs: number) =>
  circle(360, 520, radius, 'none', outlined('#ffd76a59', 5)) +
  all(bulbs, i =>
    group(
      `rotate(${(i * 360) / bulbs} 360 520)`,
      circle(360, 520 - radius, 13, radial('#fff3b0b0', '#fff3b000')) + circle(360, 520 - radius, 4.5, '#fffbe0'),
    ),
  );

const curtain = () =>
  all(4, i => {
    // Each fold is narrower than the one before and painted over it, so all four show as stripes.
    // The first measures 150, 52 and 84 at top, waist and hem; the last 36, 13 and 21.
    const [top, waist, hem] = [150 - i * 38, 52 - i * 13, 84 - i * 21];
    return path(
      `M-10 80 H${top} C${top} 260 ${waist + 30} 380 ${waist} 440 C${waist + 10} 520 ${hem} 600 ${hem} 690 H-10Z`,
      across('#8f1a66', '#c92a7d 60', '#ff6fae'),
    );
  }) + stroke('M-4 448 Q30 452 54 434', '#ffd76a', 10);

function confetti() {
  const next = random('confetti');
  return all(46, i => {
    // Every bit takes three draws, whether it becomes a strip or a sparkle: x, y, then an angle or
    // a size. So changing which ones sparkle leaves the places of the others as they were.
    const [x, y] = [60 + next() * 600, 150 + next() * 420];
    return i % 3
      ? group(`rotate(${Math.round(next() * 180)} ${x} ${y})`, rect(x, y, 12, 6, neon[i % neon.length], 1.5))
      : sparkle(x, y, 5 + next() * 7);
  });
}

export const gala = () =>
  drawing(
    720,
    1280,
    rect(0, 0, 720, floorY, down('#24115e', '#5a24b0 55', '#c24fc0')) +
      group('translate(360 440)', place(rays('#ffc2ec', 320, 20), -420, -420, 840)) +
      arch(250, 30) +
      arch(330, 40) +
      confetti() +
      rect(0, floorY, 720, 1280 - floorY, down('#7a3fd0', '#35187d 25', '#1c0f44')) +
      rect(0, floorY, 720, 4, '#ffd76a') +
      oval(360, floorY + 30, 380, 40, radial('#ffd0f0a6', '#ffd0f000')) +
      curtain() +
      group('translate(720 0) scale(-1 1)', curtain()),
  );

/**
 * The shape keeps at least 4 from every edge, which leaves the blur some room before the picture
 * ends.
 */
export const beam = () => drawing(100, 250, blur(2, path('M46 4 H54 L94 246 H6Z', down('#fff3d099', '#ffc2ec00'))));

export const chosen = () =>
  drawing(120, 64, rect(1.5, 1.5, 117, 61, down(gloss.rose[1], gloss.rose[2]), 30.5, outlined('#ffe184')), {
    grid: '31,34,31,34',
  });

/** A winner's plaque, with a pedestal for the gift on its left. */
export function plaque() {
  // One rounded shape serves three times: as the ground, as the mask that cuts off the rays and
  // the foot of the pedestal where they run over, and last as the golden edge on top of
  // everything. Rays, pedestal and its discs share the centre line x = 145.
  const shape = (fill: string, more = '') => rect(3, 3, 674, 320, fill, 30, more);
  return drawing(
    680,
    326,
    shape(across('#6a2aa8', '#2a1858 45', '#1f1142')) +
      clip(
        shape('#000'),
        place(rays('#ffc2ec'), -45, -60, 380) +
          path('M45 226 V330 H245 V226Z', across('#4f24c9', '#8a63e8', '#4f24c9')),
      ) +
      oval(145, 226, 106, 20, goldLeaf) +
      oval(145, 222, 96, 14, down('#ffffff', '#ffd9ee')) +
      rect(296, 224, 350, 2, across('#ffe184b0', '#ffe18400')) +
      sparkle(630, 50, 14, '#ffe184') +
      sparkle(598, 78, 7, '#ffe184') +
      shape('none', edged(goldLeaf, 5)),
  );
}
