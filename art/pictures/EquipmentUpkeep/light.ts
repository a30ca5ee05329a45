/** Lights and metals that the workbenches share. */
import { circle, down, stroke } from '../../drawing';
import { veil } from '../../palette';

export const steel = down('#f4f0ff', '#b4a8dc 55', '#7d6cb5');
export const deepBrass = down('#fff1b8', '#f5b23d 60', '#c97d1c');

/** A wire that glows. */
export const wire = (d: string, tone: string, width = 4) =>
  stroke(d, veil(tone, 0.16), width * 4) + stroke(d, tone, width) + stroke(d, '#ffffffb3', width / 3);

/**
 * The slot follows the radius: for r = 8 it runs from 4 left of and below the middle to 4 right of
 * and above it.
 */
export const screw = (x: number, y: number, r = 6) =>
  circle(x, y, r, steel) + stroke(`M${x - r / 2} ${y + r / 2} l${r} ${-r}`, '#5a4a94', r / 3.5);
