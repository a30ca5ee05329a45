/** The shelf: metals, lights and small shapes that many drawings share, and what places them. */
import { circle, down, drawing, group, icon, outlined, oval, path, radial, stroke, times } from './drawing';
import { deep, veil } from './palette';

// Metals

export const brass = down('#fff1b8', '#f5b23d');
export const darkBrass = down('#fff1b8', '#e8a02f');
export const warmBrass = down('#fff6c9', '#ffc23d 55', '#e08f1a');
export const gilt = down('#fff6c9', '#ffcf4d', '#e08a12');
export const goldLeaf = down('#fff6c2', '#ffcf4d 55', '#f09a1a');
export const coinGold = down('#fff3b8', '#ffb52e');

// Placing and repeating

/** Draws something around (0, 0), and puts it where it belongs. */
export const at = (x: number, y: number, svg: string, scale = 1, turn = 0) =>
  group(`translate(${x} ${y}) rotate(${turn}) scale(${scale})`, svg);

/** Only scaled: what stands upright, by the middle of its foot. */
export const standing = (x: number, y: number, scale: number, svg: string) =>
  group(`translate(${x} ${y}) scale(${scale})`, svg);

/** Only turned, by degrees. */
export const turned = (x: number, y: number, turn: number, svg: string) =>
  group(`translate(${x} ${y}) rotate(${turn})`, svg);

export const flipped = (svg: string) => group('scale(-1 1)', svg);

/** Something and its mirror image, about x 0. */
export const bothSides = (svg: string) => `${svg}<g transform="scale(-1 1)">${svg}</g>`;

/** The same about any x. */
export const mirrored = (x: number, svg: string) => svg + group(`translate(${2 * x} 0) scale(-1 1)`, svg);

/** As `times`, joined. */
export const all = (count: number, make: (i: number) => string) => times(count, make).join('');

/** A drawing whose (0, 0) is its middle. */
export const centred = (width: number, height: number, svg: string) =>
  drawing(width, height, group(`translate(${width / 2} ${height / 2})`, svg));

// Lights and shadows

/** Bright in its middle. */
export const glow = (x: number, y: number, r: number, tone: string, strength = 0.7) =>
  circle(x, y, r, radial(veil(tone, strength), `${veil(tone, strength * 0.35)} 45`, veil(tone, 0)));

/** Fades evenly. */
export const halo = (x: number, y: number, r: number, tone: string, strength = 0.6) =>
  circle(x, y, r, radial(veil(tone, strength), veil(tone, 0)));

/** On the ground. */
export const shadow = (x: number, y: number, rx: number, ry = rx * 0.14) =>
  oval(x, y, rx, ry, radial('#2a1a4f59', '#2a1a4f40 60', '#2a1a4f00'));

/** The light that a shiny thing catches, along a line. */
export const gleam = (d: string, width = 3) => stroke(d, '#ffffffb8', width);

/** A line around a shape, in a deep tone of its colour. */
export const edge = (tone: string, width = 2.5) => outlined(deep(tone, 0.45), width);

// Shapes

export function star(x: number, y: number, r: number, fill: string, more = '') {
  const corner = (i: number) => {
    const [far, angle] = [i % 2 ? r * 0.48 : r, (i * Math.PI) / 5];
    return `${(x + Math.sin(angle) * far).toFixed(1)} ${(y - Math.cos(angle) * far).toFixed(1)}`;
  };
  return path(`M${times(10, corner).join(' ')}Z`, fill, more);
}

export const heart = (x: number, y: number, r: number, fill: string, more = '') =>
  at(
    x,
    y,
    path(
      'M0 10 C-15 0 -11 -10 -4.5 -10 C-2 -10 -0.6 -8.4 0 -6.6 C0.6 -8.4 2 -10 4.5 -10 C11 -10 15 0 0 10Z',
      fill,
      more,
    ),
    r / 10,
  );

/** With a deep notch; about 2 `size` wide. */
export const roundHeart = (x: number, y: number, size: number, fill: string, more = '') =>
  group(
    `translate(${x} ${y}) scale(${size / 50})`,
    path('M0 48 C-20 32 -50 10 -50 -16 C-50 -46 -12 -54 0 -24 C12 -54 50 -46 50 -16 C50 10 20 32 0 48Z', fill, more),
  );

/** A star of four points. */
export const sparkle = (x: number, y: number, s: number, tone = '#ffffff') =>
  path(
    `M${x} ${y - s} Q${x + s * 0.14} ${y - s * 0.14} ${x + s} ${y} Q${x + s * 0.14} ${y + s * 0.14} ${x} ${y + s} Q${x - s * 0.14} ${y + s * 0.14} ${x - s} ${y} Q${x - s * 0.14} ${y - s * 0.14} ${x} ${y - s}Z`,
    tone,
  );

/** As thin as a needle. */
export const twinkle = (x: number, y: number, s: number, tone = '#ffffff') =>
  path(
    `M${x} ${y - s} Q${x} ${y} ${x + s} ${y} Q${x} ${y} ${x} ${y + s} Q${x} ${y} ${x - s} ${y} Q${x} ${y} ${x} ${y - s}Z`,
    tone,
  );

export const crescent = (x: number, y: number, r: number, fill: string, more = '') =>
  at(x, y, path('M3 -9.5 A10 10 0 1 0 9.5 3 A7.6 7.6 0 0 1 3 -9.5Z', fill, more), r / 10);

export const flatCloud = (x: number, y: number, scale: number, fill = '#ffffff') =>
  at(x, y, path('M-48 14 a16 16 0 0 1 4 -31 a24 24 0 0 1 44 -10 a19 19 0 0 1 30 12 a15 15 0 0 1 12 29Z', fill), scale);

export const blossom = (x: number, y: number, r: number, tone = '#ffd3e4') =>
  at(x, y, all(5, i => at(0, 0, oval(0, -5.6, 4, 5, tone), 1, i * 72 + x)) + circle(0, 0, 2.2, '#ff7fae'), r / 10);

/** An icon by its middle. */
export const iconAt = (name: string, x: number, y: number, size: number, turn = 0) =>
  at(x, y, icon(name, -size / 2, -size / 2, size), 1, turn);
