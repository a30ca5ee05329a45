/** What the first places of any ranking get: medals, crowns, cups and steps. Places count from 1. */
import { across, circle, down, drawing, group, outlined, oval, path, rect, slant, stroke, text } from './drawing';
import { deep, gloss } from './palette';
import { all, bothSides, brass, sparkle } from './shapes';

/** Light, main and dark: gold, silver, bronze, and violet for all further places. */
const metals = [
  ['#fff6c2', '#ffc83d', '#c9820c'],
  ['#ffffff', '#c4d0f0', '#7784b8'],
  ['#ffe2c9', '#f0a070', '#b05f38'],
  gloss.grape,
];
/**
 * Places from 4 on share the last entry: place 7 gives index 3. Place 0 would give index -1 and no
 * metal at all, and the callers that take the tones apart would throw.
 */
export const metalOf = (place: number) => metals[Math.min(place, metals.length) - 1];
const rimOf = (place: number, width = 2.5) => outlined(metalOf(place)[2], width);

/**
 * Text stands on its baseline, so it is moved down by 0.37 of its size to put the middle of the
 * figure at y: about 12 for a size of 32.
 */
const numeral = (place: number, x: number, y: number, size: number) =>
  text(x, y + size * 0.37, String(place), size, '#ffffff', { rim: deep(metalOf(place)[2], 0.2), rimWidth: size / 6 });

export function placeMedal(place: number) {
  const [light, main] = metalOf(place);
  // The ribbon follows its own round of three, apart from the metal: place 4 is violet metal on a
  // rose ribbon again. The first tone of the gloss is left out.
  const [, band, shadow] = [gloss.rose, gloss.sky, gloss.mint][(place - 1) % 3];
  return drawing(
    68,
    76,
    path('M18 44 L8 70 20 67 27 75 34 54 41 75 48 67 60 70 50 44Z', down(shadow, band)) +
      circle(34, 32, 29, slant(light, main), rimOf(place)) +
      circle(34, 32, 22, slant(main, light), rimOf(place, 1.2)) +
      numeral(place, 34, 32, 32) +
      sparkle(54, 11, 8),
  );
}

export function crown(place: number) {
  const [light, main] = metalOf(place);
  // Each ball sits 2 above a point of the crown's outline below, so the two must be moved
  // together.
  const tips = [
    [8, 24],
    [50, 8],
    [92, 24],
  ];
  return drawing(
    100,
    78,
    path('M18 68 L8 26 31 40 50 10 69 40 92 26 82 68Z', down(light, main), rimOf(place)) +
      tips.map(([x, y]) => circle(x, y, 6, down('#ffd0e6', '#ff5fa2'), rimOf(place, 1.5))).join('') +
      rect(15, 64, 70, 11, across(main, light, main), 5, rimOf(place)) +
      numeral(place, 50, 47, 28),
  );
}

export function trophy(place: number) {
  const [light, main, dark] = metalOf(place);
  // Stroked twice along the same line, 10 wide in dark and then 6 in main, which leaves a rim of 2
  // on either side. Cup and foot come later and cover the ends.
  const handles = 'M32 26 H12 C10 52 24 62 40 64 M88 26 H108 C110 52 96 62 80 64';
  const shine = across(main, `${light} 35`, `${main} 70`, dark);
  return drawing(
    120,
    120,
    stroke(handles, dark, 10) +
      stroke(handles, main, 6) +
      path('M53 72 H67 Q66 90 78 96 H42 Q54 90 53 72Z', shine, rimOf(place)) +
      path('M28 14 H92 C94 56 80 78 60 78 S26 56 28 14Z', shine, rimOf(place)) +
      rect(24, 8, 72, 10, shine, 5, rimOf(place)) +
      rect(32, 95, 56, 20, down('#8a63e8', '#4f24c9'), 5) +
      rect(46, 101, 28, 8, light, 3) +
      path('M60 28 l5 11 12 1 -9 8 3 12 -11 -6 -11 6 3 -12 -9 -8 12 -1Z', '#ffffff', rimOf(place, 1.5)) +
      sparkle(98, 10, 9),
  );
}

/** A step of the podium; it stretches in its height. */
export function step(place: number) {
  const [light, main, dark] = metalOf(place);
  return drawing(
    224,
    100,
    rect(3, 28, 218, 72, across(dark, `${main} 14`, `${light} 40`, `${main} 80`, dark)) +
      path('M22 2 H202 L223 24 H1Z', down(main, light)) +
      rect(0, 22, 224, 12, down('#ffffff', main), 4) +
      rect(3, 34, 218, 5, `${dark}73`) +
      rect(0, 91, 224, 9, down(light, dark), 3),
  );
}

/** Where nobody's head is. */
export const nobody = () =>
  drawing(
    100,
    100,
    circle(50, 50, 50, down('#5b41a8', '#33206b')) + circle(50, 40, 18, '#8a6fd0') + oval(50, 80, 28, 18, '#8a6fd0'),
  );

export const laurelGold = down('#fff6c2', '#ffc83d 55', '#d98f14');

/** Two boughs around the origin, open at the top. */
export function wreath(radius: number, leaves = 9) {
  // The leaf is drawn for a radius of 130 and scaled with the wreath: at 65 it has half the size.
  const leaf = (turn: number) =>
    group(
      `rotate(${turn}) scale(${radius / 130})`,
      path('M0 0 C-13 -12 -10 -30 0 -42 C10 -30 13 -12 0 0Z', laurelGold),
    );
  // Starts 14 degrees from the bottom and climbs on the left; bothSides adds the other bough. The
  // last pair stays short of 142 degrees whatever the number of leaves, nearly 128 with 9, and
  // this keeps the top open.
  const pair = (i: number) =>
    group(`rotate(${(14 + (i * 128) / leaves).toFixed(1)}) translate(0 ${radius})`, leaf(-48) + leaf(-112));
  const bough = all(leaves, pair);
  return bothSides(bough);
}

/** Around 0, 0, about 100 wide. */
export const laurel = () =>
  bothSides(all(7, i => group(`rotate(${25 + i * 17}) translate(0 42) rotate(-30)`, oval(0, 0, 10, 4.5, brass))));
