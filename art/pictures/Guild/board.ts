/** The board in the hall: what the leader pinned to it, and the slate with the news. */
import { sleepingCat } from '../../cat';
import { across, circle, clip, down, drawing, outlined, oval, path, place, random, rect, stroke } from '../../drawing';
import { deep, shade } from '../../palette';
import { all } from '../../shapes';

const wood = down('#ffdf9e', '#d98a4a 50', '#a85c3a');

/** Cork with a frame of wood. */
export function corkBoard() {
  const next = random('cork');
  const crumbs = all(220, i =>
    oval(next() * 708, next() * 216, 2 + next() * 4, 1.5 + next() * 2, i % 2 ? '#b8683f47' : '#fff0c83d'),
  );
  return drawing(
    708,
    216,
    rect(1, 4, 706, 211, '#1a0a4a73', 20) +
      rect(1, 1, 706, 208, wood, 20) +
      clip(
        rect(12, 12, 684, 186, '#000', 12),
        rect(0, 0, 708, 216, across('#e8a878', '#d98f66 50', '#e8a878')) + crumbs,
      ) +
      rect(12, 12, 684, 186, 'none', 12, outlined('#8a4a3259', 4)) +
      all(4, i => circle(i % 2 ? 701 : 7, i < 2 ? 8 : 202, 3, '#fff6d6')),
    { scale: 1 },
  );
}

/** A sheet with lines, one corner turned up. */
export const sheet = (tone: string) => () =>
  drawing(
    330,
    178,
    path('M8 8 H322 V176 H8Z', '#5a2a3a4d') +
      path('M4 3 H326 V142 L296 173 H4Z', down('#ffffff', tone), outlined(deep(tone, 0.08), 1.5)) +
      all(3, i => stroke(`M18 ${88 + i * 29} H${i === 2 ? 284 : 312}`, deep(tone, 0.12), 1.5)) +
      path('M326 142 L296 173 Q302 150 298 146 Q308 148 326 142Z', shade(deep(tone, 0.14), 0.2)),
  );

/** In a frame of wood, with chalk on its ledge, where the studio's cat sleeps. */
export const slate = () =>
  drawing(
    708,
    232,
    rect(1, 4, 706, 227, '#1a0a4a73', 20) +
      rect(1, 1, 706, 226, wood, 20) +
      rect(12, 12, 684, 192, down('#2c1c5e', '#3a2574'), 10, outlined('#7a3f2c80', 4)) +
      path('M30 14 H250 L120 202 H14 V60Z M300 14 H350 L220 202 H170Z', '#ffffff08') +
      `<g opacity=".2">${stroke('M520 46 q10 -16 22 -4 q12 -12 22 4 q2 16 -22 30 q-24 -14 -22 -30Z M600 40 v34 M600 40 l22 -6 v32', '#ffd0ec', 4)}${circle(594, 76, 7, '#ffd0ec')}${circle(616, 68, 7, '#ffd0ec')}${stroke('M470 70 l8 16 18 2 -13 12 4 18 -17 -9 -16 9 3 -18 -13 -12 18 -2Z', '#ffe184', 4)}</g>` +
      rect(8, 204, 692, 14, down('#ffe9b0', '#c87a44'), 5) +
      rect(30, 198, 34, 8, '#ffffff', 4) +
      rect(72, 199, 26, 7, '#ff9cc8', 3.5) +
      rect(106, 199, 30, 7, '#8fe0ff', 3.5) +
      place(sleepingCat(), 596, 124, 102),
  );
