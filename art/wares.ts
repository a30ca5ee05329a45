/** Boxes, chests and bottles: as pictures of items, and on the shelves of the shops. Each is drawn on a square of 96. */
import {
  across,
  circle,
  type Drawing,
  down,
  drawing,
  edged,
  group,
  icon,
  outlined,
  oval,
  path,
  place,
  radial,
  rect,
  stroke,
} from './drawing';
import { deep, shade, veil } from './palette';
import { all, brass, edge, sparkle } from './shapes';

export const ware = (svg: string) => drawing(96, 96, svg);
export const shiny = (tone: string) => down(shade(tone, 0.4), `${tone} 55`, deep(tone, 0.15));

/** Stands a thing on a shelf at this height, with its shadow. */
export const stand = (thing: Drawing, middle: number, shelf: number, size: number) =>
  oval(middle, shelf, size * 0.42, size * 0.06, '#2a1a4f40') +
  place(thing, middle - size / 2, shelf - size * 0.94, size);

export const bow = (tone: string) =>
  path('M48 28 C34 4 14 10 22 23 C26 30 40 29 48 28 C56 29 70 30 74 23 C82 10 62 4 48 28Z', shiny(tone), edge(tone)) +
  stroke('M44 26 Q34 17 28 19 M52 26 Q62 17 68 19', deep(tone, 0.3), 2.5) +
  rect(41, 21, 14, 11, shade(tone, 0.2), 4, edge(tone));

/** `mark` lies on its front. */
export const present = (paper: string, ribbon: string, mark = '') =>
  ware(
    rect(16, 42, 64, 48, shiny(paper), 6, edge(paper)) +
      rect(17, 46, 62, 7, veil(deep(paper, 0.5), 0.35)) +
      rect(10, 30, 76, 18, shiny(shade(paper, 0.15)), 5, edge(paper)) +
      rect(41, 30, 14, 60, across(ribbon, shade(ribbon, 0.4), ribbon)) +
      rect(15, 34, 20, 4, '#ffffff99', 2) +
      bow(ribbon) +
      mark,
  );

/** An icon of the set is its lock. */
export const chest = (wood: string, lock: string) =>
  ware(
    rect(9, 48, 78, 40, shiny(deep(wood, 0.12)), 6, edge(wood)) +
      path('M7 50 V38 C7 22 18 16 30 16 H66 C78 16 89 22 89 38 V50Z', shiny(wood), edge(wood)) +
      stroke('M34 23 H62', '#ffffff99', 4) +
      [18, 68].map(x => rect(x, 18, 10, 70, brass, 3, edge('#f5b23d', 1.5))).join('') +
      rect(5, 46, 86, 9, brass, 4, edge('#f5b23d', 1.5)) +
      circle(48, 54, 17, '#fff8e1', edge('#f5b23d')) +
      icon(lock, 35, 41, 26) +
      sparkle(84, 16, 9),
  );

/** A round bottle with something that glows in it. */
export const flask = (liquid: string, mark = sparkle(48, 65, 14)) =>
  ware(
    path('M39 16 H57 V31 A30 30 0 1 1 39 31Z', '#f1f8ffb3', edge('#a9b8f0')) +
      path('M23 52 Q36 46 48 52 T73 52 A26 26 0 1 1 23 52Z', shiny(liquid)) +
      rect(38, 4, 20, 13, shiny('#d9924a'), 4, edge('#d9924a', 2)) +
      rect(34, 14, 28, 7, '#f6f9ff', 3.5, edge('#a9b8f0', 2)) +
      stroke('M27 50 Q30 41 37 38', '#ffffff', 4) +
      mark,
  );

/** A jar of stardust. */
export const jar = (dust: string) =>
  ware(
    circle(48, 60, 36, radial(veil(dust, 0.6), veil(dust, 0))) +
      rect(22, 22, 52, 68, '#ffffff4d', 14, edged('#e9e2ff', 2.5)) +
      path('M26 58 Q38 44 50 52 T70 50 V76 Q70 86 60 86 H36 Q26 86 26 76Z', shiny(dust)) +
      all(4, i => sparkle(36 + i * 9, [70, 40, 64, 76][i], [6, 6, 8, 4][i])) +
      rect(27, 10, 42, 14, brass, 5, edge('#f5b23d', 2)) +
      stroke('M29 34 V48', '#ffffffcc', 3),
  );

export const shoppingBag = (paper: string) =>
  ware(
    stroke('M34 32 C34 2 62 2 62 32', deep(paper, 0.3), 4) +
      path('M20 28 H76 L82 90 H14Z', shiny(paper), edge(paper)) +
      path('M66 29 H75 L81 89 H70Z', veil(deep(paper, 0.5), 0.25)) +
      group('translate(-3 0)', sparkle(48, 60, 17)),
  );

/** A pile that stands at (x, y). */
export const coins = (x: number, y: number, count: number, r = 15) =>
  all(count, i => {
    const top = y - i * r * 0.4;
    return oval(x, top + r * 0.25, r, r * 0.42, '#d97f00') + oval(x, top, r, r * 0.42, brass, outlined('#e59a1f', 1));
  });
