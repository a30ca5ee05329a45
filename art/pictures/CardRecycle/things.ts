/** What stands about in the recycling workshop. */
import { circle, clip, down, drawing, group, outlined, oval, path, radial, random, rect, stroke } from '../../drawing';
import { deep, shade, veil } from '../../palette';
import { all, sparkle } from '../../shapes';

/**
 * The brass shared by mill, jars and workshop; it goes with the rim below.
 */
export const deepBrass = down('#fff1b8', '#f5b23d 60', '#d98a1f');
export const brassRim = outlined('#a8620f', 2.5);
export const gold = '#ffd76a';
export const dustBlue = '#6fb0ff';
/**
 * The whirl takes these by i % 4, and the mill feeds itself one fragment of each, so both count on
 * there being four.
 */
export const cardTones = ['#4fb2ff', '#b06bff', '#ff9f3d', '#ff7fd0'];

/**
 * The glow fades to nothing at the edge of the 40 × 40 drawing, so no square shows when grains
 * overlap.
 */
export const mote = (tone: string) =>
  drawing(40, 40, circle(20, 20, 20, radial(veil(tone, 0.7), veil(tone, 0))) + sparkle(20, 20, 16, shade(tone, 0.3)));

/** A corner torn off a card. */
export const fragment = (tone: string) =>
  drawing(
    56,
    64,
    path(
      'M12 4 H46 Q52 4 52 10 V34 L42 38 44 48 32 48 28 60 H12 Q6 60 6 54 V10 Q6 4 12 4Z',
      down(shade(tone, 0.45), tone),
      outlined('#ffffff', 3.5),
    ) + path('M28 40 C10 28 16 14 24 17 Q27 18 28 22 Q30 18 33 17 C42 15 45 29 28 40Z', '#ffffffe6'),
  );

/**
 * Keeps 3 free around the teeth, since half of the 2.5 rim lies outside them. A radius of 54 gives
 * a drawing of 114.
 */
export function gear(radius: number, teeth: number, tone: string) {
  const rim = outlined(deep(tone, 0.45), 2.5);
  const around = (count: number, svg: string) => all(count, i => group(`rotate(${(360 * i) / count})`, svg));
  // The teeth come first and are 22 long, while the disc is only 12 smaller than the radius. Their
  // inner 10 vanish under it, so they seem to grow out of the wheel. The holes scale with the
  // radius, but the teeth stay 16 wide: a small gear bears fewer.
  const wheel =
    around(teeth, rect(-8, -radius, 16, 22, tone, 4, rim)) +
    circle(0, 0, radius - 12, radial(shade(tone, 0.5), tone), rim) +
    around(4, circle(0, -radius * 0.46, radius * 0.13, deep(tone, 0.55))) +
    circle(0, 0, radius * 0.17, '#fff6dc', rim);
  return drawing(2 * radius + 6, 2 * radius + 6, group(`translate(${radius + 3} ${radius + 3})`, wheel));
}

/** A jar of dust, open or with its cork. */
export function jar(tone: string, corked = true) {
  // Seeded with the tone, so jars of one colour have the same grains wherever they stand.
  const next = random(tone);
  // One outline serves three times, as tint, as clip and as rim; a change of shape keeps them in
  // step.
  const glass = 'M38 24 H82 V38 C104 46 112 60 112 80 V114 Q112 136 90 136 H30 Q8 136 8 114 V80 C8 60 16 46 38 38Z';
  // The heap runs from 0 to 120, wider than the glass, and needs the clip to take the jar's shape.
  // The tone has to be a bare colour, because a stop position is appended to it.
  const dust =
    circle(60, 78, 52, radial(veil(tone, 0.7), veil(tone, 0))) +
    path(
      'M0 88 Q30 84 46 72 Q60 62 74 72 Q92 84 120 88 V140 H0Z',
      down(shade(tone, 0.7), `${tone} 45`, deep(tone, 0.22)),
    ) +
    all(36, () => circle(12 + next() * 96, 84 + next() * 50, 0.7 + next() * 1.3, '#ffffffcc')) +
    sparkle(62, 104, 17) +
    sparkle(88, 116, 8) +
    sparkle(36, 118, 6) +
    sparkle(82, 60, 7) +
    sparkle(46, 54, 5);
  // The cork is painted before the brass collar, which hides its lower end. The size is the same
  // without a cork, so an open jar stands where a corked one would. The rim follows the dust and
  // keeps the outline crisp.
  return drawing(
    120,
    140,
    (corked ? rect(42, 3, 36, 24, down('#f2bd7a', '#c07f3c'), 7) : '') +
      path(glass, '#dff4ff4d') +
      clip(path(glass, '#000'), dust) +
      path(glass, 'none', outlined('#f4fbff', 3.5)) +
      stroke('M20 104 V82 Q20 62 34 53', '#ffffffb3', 5) +
      rect(31, 19, 58, 13, deepBrass, 6, brassRim) +
      oval(60, 23, 20, 1.5, '#ffffffb3'),
  );
}

/** It points down, as an arm does that hangs. */
export const spanner = () =>
  drawing(
    70,
    170,
    rect(25, 4, 20, 120, down('#ff9cc8', '#ff4f97'), 10, outlined('#b82a6a', 2.5)) +
      path(
        'M26 96 H44 V108 C68 116 72 150 48 165 V138 L35 131 22 138 V165 C-2 150 2 116 26 108Z',
        down('#b4bfe0', '#ffffff'),
        outlined('#6f74a8', 2.5),
      ),
  );

/** Over an item that goes into the mill. */
export const pickedMark = () =>
  drawing(
    140,
    140,
    rect(7, 7, 126, 126, 'none', 26, outlined('#2fe8b0', 8)) +
      rect(10, 10, 120, 120, 'none', 23, outlined('#eafff7', 2)) +
      circle(116, 24, 21, down('#8bf0c9', '#12b47f'), outlined('#ffffff', 4)) +
      stroke('M106 24 l7 8 13 -15', '#ffffff', 5.5),
  );

/** Nothing is left but a pinch of dust. */
export const sweptUp = () =>
  drawing(
    260,
    190,
    circle(130, 100, 90, radial('#b79bff66', '#b79bff00')) +
      oval(130, 174, 108, 10, '#12082e66') +
      path('M128 174 Q156 166 168 146 Q176 136 184 146 Q198 166 226 174Z', down('#d6f0ff', dustBlue)) +
      sparkle(178, 112, 13, gold) +
      sparkle(208, 134, 8) +
      sparkle(152, 128, 6) +
      group(
        'rotate(20 80 170)',
        rect(70, 8, 11, 112, down('#f7c98a', '#c07f3c'), 5) +
          path('M58 118 H93 Q108 146 110 174 H41 Q43 146 58 118Z', down('#ffc2dd', '#ff5fa2')) +
          stroke('M62 140 L56 172 M76 140 V172 M89 140 L95 172', '#d42f78', 2.5) +
          rect(54, 112, 43, 14, deepBrass, 6, brassRim),
      ),
  );
