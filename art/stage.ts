/** What a show is made of: its lamps, its platform, and the fans before it. */
import { across, circle, down, group, outlined, oval, path, radial, random, rect, stroke } from './drawing';
import { deep, shade, veil } from './palette';
import { all, at, glow, heart, mirrored, sparkle, star } from './shapes';

/**
 * Confetti steps through these tones by index, while fans draw from them at random unless a caller
 * passes its own list.
 */
export const party = ['#ff7fb8', '#ffe27a', '#7fe3ff', '#c9a2ff', '#8bf0c9'];

/** A tube of light. */
export const neon = (d: string, tone: string, width = 8) =>
  [5, 3.4, 2].map(wide => stroke(d, veil(tone, 0.14), width * wide)).join('') +
  stroke(d, tone, width) +
  stroke(d, '#ffffff', width * 0.4);

export const bulb = (x: number, y: number, r = 6) => glow(x, y, r * 3.4, '#ffe9a0') + circle(x, y, r, '#fffbe6');

/**
 * Each sparkle takes three numbers from the seeded stream, in the order across, down, size.
 * Another draw in between would move every sparkle after it. The colour follows the index and so
 * costs no draw.
 */
export function glitter(seed: string, count: number, top: number, bottom: number, width = 720) {
  const next = random(seed);
  return all(count, i =>
    sparkle(next() * width, top + next() * (bottom - top), 4 + next() * 8, i % 2 ? '#ffffffd9' : '#ffe9a0'),
  );
}

/**
 * Tones repeat after 5 pieces and shapes after 3, so a pairing of the two returns only after 15.
 * The middle of a piece keeps 20 units from each side, so width and height must both be above 40
 * to leave room for scatter.
 */
export function confetti(seed: string, count: number, width: number, height: number) {
  const next = random(seed);
  return all(count, i => {
    const tone = party[i % party.length];
    const shape = [rect(-9, -4, 18, 8, tone, 2), star(0, 0, 10, tone), stroke('M-14 0 q7 -12 14 0 t14 0', tone, 4)][
      i % 3
    ];
    return at(20 + next() * (width - 40), 20 + next() * (height - 40), shape, 0.6 + next() * 0.7, next() * 360);
  });
}

/** The frame from which the lamps hang. */
export const truss = (y: number) =>
  stroke(
    all(24, i => `M${i * 30} ${y + (i % 2) * 22} l30 ${i % 2 ? -22 : 22}`),
    '#8f7fd0',
    3,
  ) + stroke(`M0 ${y} H720 M0 ${y + 22} H720`, '#b8a9f0', 5);

/** A round platform with lamps along its edge. */
export const podium = (x: number, y: number, r: number, tone: string) =>
  oval(x, y + 34, r * 1.15, r * 0.26, radial(veil(tone, 0.7), veil(tone, 0))) +
  path(
    `M${x - r} ${y} v30 a${r} ${r * 0.2} 0 0 0 ${2 * r} 0 v-30Z`,
    across(deep(tone, 0.6), deep(tone, 0.1), deep(tone, 0.6)),
  ) +
  oval(x, y, r, r * 0.2, down(shade(tone, 0.35), shade(tone, 0.8)), outlined('#ffffff', 3)) +
  oval(x, y, r * 0.78, r * 0.145, 'none', outlined(veil(tone, 0.6), 3)) +
  all(11, i => bulb(x + Math.cos((i + 0.5) * 0.2856) * r, y + 16 + Math.sin((i + 0.5) * 0.2856) * r * 0.2, 4));

/**
 * The head is centred on (x, y) and the body hangs 190 units below it. `next` belongs to the
 * caller and runs on from fan to fan: one with a placard uses four numbers, one without uses five,
 * so changing `hasPlacard` alters everybody drawn later from the same stream. `tones` must not be
 * empty.
 */
export function fan(x: number, y: number, next: () => number, dark: string, hasPlacard: boolean, tones = party) {
  const tone = tones[Math.floor(next() * tones.length)];
  const edge = outlined(veil(tone, 0.55), 2);
  // One sign sets the raised arm, the place of the thing held and the way it leans, so the three
  // agree.
  const side = next() < 0.5 ? -1 : 1;
  const hair = [circle(0, -32, 13, dark, edge), mirrored(0, oval(28, 4, 10, 24, dark, edge)), ''][
    Math.floor(next() * 3)
  ];
  const stick = glow(0, -28, 44, tone) + stroke('M0 -4 V-54', tone, 11) + stroke('M0 -8 V-52', '#ffffff', 4);
  // No words on a placard: the messages lie over it.
  const held = hasPlacard
    ? glow(0, -32, 70, tone, 0.5) +
      rect(-46, -58, 92, 52, '#241250', 10, outlined(tone, 4)) +
      all(3, i => star(26 * (i - 1), -32, i === 1 ? 17 : 11, shade(tone, 0.4)))
    : next() < 0.25
      ? glow(0, -26, 46, '#ff5fa2') + heart(0, -24, 22, '#ff7fb8', outlined('#ffffff', 1.2))
      : stick;
  // Later parts cover earlier ones: the arm ends at height -32, over the foot of the held thing at
  // -34, and the head hides the inner part of the hair.
  return at(
    x,
    y,
    at(side * 44, -34, held, 1, side * (4 + next() * 16)) +
      stroke(`M${side * 26} 56 Q${side * 52} 20 ${side * 44} -32`, dark, 15) +
      hair +
      circle(0, 0, 26, dark, edge) +
      path('M-46 190 V70 Q-44 30 0 26 Q44 30 46 70 V190Z', dark),
  );
}

/**
 * Twenty rays at steps of 18 degrees close the circle, and every second one is shorter. With size
 * 100 the reaches are 100 and 72, the white dots sit 5 further out, and the halo has a radius of
 * 120.
 */
export function firework(x: number, y: number, size: number, tone: string) {
  const ray = (i: number) => {
    const reach = size * (i % 2 ? 0.72 : 1);
    // A ray is drawn pointing up and turned afterwards, so a gradient from top to bottom runs from
    // its bright tip to nothing near the centre.
    const trail = path(
      `M0 ${(-reach * 0.25).toFixed(1)} L-1.8 ${(-reach).toFixed(1)} H1.8Z`,
      down(tone, veil(tone, 0)),
    );
    return group(`rotate(${i * 18})`, trail + circle(0, -reach - 5, 2.4, '#ffffff'));
  };
  // Inside this function the name hides the imported `glow`.
  const glow = circle(0, 0, size * 1.2, radial(veil(tone, 0.4), veil(tone, 0)));
  return group(`translate(${x} ${y})`, glow + all(20, ray));
}
