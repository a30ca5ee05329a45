/** The shelf: small shapes that many drawings share, and what places them. */
import { circle, group, oval, path, radial, times } from './drawing';
import { veil } from './palette';

export const at = (x: number, y: number, svg: string, scale = 1, turn = 0) =>
  group(`translate(${x} ${y}) rotate(${turn}) scale(${scale})`, svg);

/** Something and its mirror image, about x. */
export const mirrored = (x: number, svg: string) => svg + group(`translate(${2 * x} 0) scale(-1 1)`, svg);

export const all = (count: number, make: (i: number) => string) => times(count, make).join('');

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

export function star(x: number, y: number, r: number, fill: string, more = '') {
  const corner = (i: number) => {
    const [far, angle] = [i % 2 ? r * 0.48 : r, (i * Math.PI) / 5];
    return `${(x + Math.sin(angle) * far).toFixed(1)} ${(y - Math.cos(angle) * far).toFixed(1)}`;
  };
  return path(`M${times(10, corner).join(' ')}Z`, fill, more);
}

export const blossom = (x: number, y: number, r: number, tone = '#ffd3e4') =>
  at(x, y, all(5, i => at(0, 0, oval(0, -5.6, 4, 5, tone), 1, i * 72 + x)) + circle(0, 0, 2.2, '#ff7fae'), r / 10);

export const glow = (x: number, y: number, r: number, tone: string, strength = 0.7) =>
  circle(x, y, r, radial(veil(tone, strength), `${veil(tone, strength * 0.35)} 45`, veil(tone, 0)));

export const shadow = (x: number, y: number, rx: number, ry = rx * 0.14) =>
  oval(x, y, rx, ry, radial('#2a1a4f59', '#2a1a4f40 60', '#2a1a4f00'));

export const cloud = (x: number, y: number, scale: number, fill = '#ffffff') =>
  at(x, y, path('M-48 14 a16 16 0 0 1 4 -31 a24 24 0 0 1 44 -10 a19 19 0 0 1 30 12 a15 15 0 0 1 12 29Z', fill), scale);

export const crescent = (x: number, y: number, r: number, fill: string, more = '') =>
  at(x, y, path('M3 -9.5 A10 10 0 1 0 9.5 3 A7.6 7.6 0 0 1 3 -9.5Z', fill, more), r / 10);

export const sparkle = (x: number, y: number, s: number, tone = '#ffffff') =>
  path(
    `M${x} ${y - s} Q${x + s * 0.14} ${y - s * 0.14} ${x + s} ${y} Q${x + s * 0.14} ${y + s * 0.14} ${x} ${y + s} Q${x - s * 0.14} ${y + s * 0.14} ${x - s} ${y} Q${x - s * 0.14} ${y - s * 0.14} ${x} ${y - s}Z`,
    tone,
  );

export const twinkle = (x: number, y: number, s: number, tone = '#ffffff') =>
  path(
    `M${x} ${y - s} Q${x} ${y} ${x + s} ${y} Q${x} ${y} ${x} ${y + s} Q${x} ${y} ${x - s} ${y} Q${x} ${y} ${x} ${y - s}Z`,
    tone,
  );

export const standing = (x: number, y: number, scale: number, svg: string) =>
  group(`translate(${x} ${y}) scale(${scale})`, svg);

/** Draws something and its mirror image; the middle of every figure is x 0. */
export const bothSides = (svg: string) => `${svg}<g transform="scale(-1 1)">${svg}</g>`;
