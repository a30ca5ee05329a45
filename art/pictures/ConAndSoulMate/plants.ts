/*
 * Draws a leaf, two flowers and a split leaf around an origin of their own, which `at` then moves
 * into place, scales and turns.
 */
import { circle, down, outlined, oval, path, stroke } from '../../drawing';
import { deep, shade } from '../../palette';
import { all, at } from '../../shapes';

/**
 * The stalk end is the origin, so the leaf turns about (x, y); at size 1 it is 28 long.
 */
export const leaf = (x: number, y: number, turn: number, size = 1) =>
  at(x, y, path('M0 0 C6 -9 20 -9 28 0 C20 9 6 9 0 0Z', down('#a5e6b8', '#4fb586')), size, turn);

/**
 * Petals reach 5.4 + 5 = 10.4 units from the middle, so scaling by r / 10 makes `r` about the
 * outer radius.
 */
export const rose = (x: number, y: number, r: number, tone = '#ff7fae') =>
  at(
    x,
    y,
    all(6, i => at(0, 0, circle(0, -5.4, 5, i % 2 ? tone : deep(tone, 0.1)), 1, i * 60)) +
      circle(0, 0, 6.6, shade(tone, 0.25)) +
      stroke('M-1 0 a2 2 0 1 1 3 2 a4 4 0 0 1 -6 -5 M3 -5 a6 6 0 0 1 2 8', deep(tone, 0.25), 0.9),
    r / 10,
  );

/**
 * Nine petals at steps of 40 degrees close the ring.
 */
export const daisy = (x: number, y: number, r: number, tone = '#ffffff') =>
  at(
    x,
    y,
    all(9, i => at(0, 0, oval(0, -6.2, 2.4, 4.2, tone, outlined('#e0c9d9', 0.3)), 1, i * 40)) +
      circle(0, 0, 3, '#ffc63f'),
    r / 10,
  );

/** A split leaf that grows upwards from its stalk. */
export const bigLeaf = (x: number, y: number, turn: number, size: number) =>
  at(
    x,
    y,
    path(
      'M0 0 C20 18 50 4 50 -22 L24 -24 49 -34 Q48 -48 40 -58 L18 -48 34 -66 Q20 -86 0 -96 Q-20 -86 -34 -66 L-18 -48 -40 -58 Q-48 -48 -49 -34 L-24 -24 -50 -22 C-50 4 -20 18 0 0Z',
      down('#7fdca0', '#2f9a6a'),
    ) + stroke('M0 0 V-84 M0 -12 L26 -10 M0 -12 L-26 -10 M0 -30 L22 -38 M0 -30 L-22 -38', '#d0f7d9a6', 1.8),
    size,
    turn,
  );
