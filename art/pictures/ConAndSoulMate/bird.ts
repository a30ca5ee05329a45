import { circle, path, stroke } from '../../drawing';
import { fabric } from './tailoring';

/** It stands at (0, 0) and looks to the right. */
export const bird = (body: string, wing: string) =>
  stroke('M-2 -14 V0 h7 M9 -14 V0 h7', '#ff9a5c', 2.5) +
  path('M32 -62 L48 -56 32 -52Z', '#ffb82e') +
  fabric('M-46 -34 C-20 -36 0 -40 6 -58 C10 -78 38 -74 35 -54 C40 -16 4 -2 -22 -20Z', body) +
  fabric('M-40 -28 C-16 -44 14 -46 14 -30 C10 -14 -18 -18 -40 -28Z', wing) +
  circle(25, -60, 2.6, '#2a1a4f');
