/** Where the other banquets are held: a lit hall on the waterfront, with its city's landmark behind. 640 × 400. */
import { across, circle, down, drawing, outlined, oval, path, radial, rect, stroke } from '../../drawing';
import { deep, shade } from '../../palette';
import { bush, fireRing, lampGlow, lamplight, lights, palm, streetLamp } from '../../seaside';
import { all, standing } from '../../shapes';

const lit = down('#fff6c9', '#ffa83d');

/**
 * x is the centre and the foot is at 310, which the terrace, starting at 304, later hides. Rows of
 * windows are 16 apart and end above 280: a top of 42 gives 14 rows, the last at y = 262. The dash
 * gaps cycle through 9, 13 and 17 so that the rows differ.
 */
const tower = (x: number, width: number, top: number, tone: string) =>
  rect(x - width / 2, top, width, 310 - top, across(shade(tone, 0.2), deep(tone, 0.2)), 3) +
  all(Math.floor((280 - top) / 16), i =>
    stroke(
      `M${x - width / 2 + 8} ${top + 12 + i * 16} h${width - 14}`,
      lamplight,
      4,
      `stroke-dasharray="1 ${9 + (i % 3) * 4}"`,
    ),
  );

/**
 * The curve from 436 to 504 along the lower edge cuts the arch between the two feet.
 */
const ironTower = () =>
  path(
    'M470 8 Q464 170 396 300 H436 Q470 230 504 300 H544 Q476 170 470 8Z',
    down('#fff0a8', '#e0902f'),
    outlined('#b8682f', 2),
  ) +
  stroke('M464 100 l14 26 l-22 30 l32 30 M476 100 l-14 26 l22 30 l-32 30', '#b8682f', 2) +
  stroke('M458 96 h24 M442 188 h56 M424 232 h92', '#fff6c9', 7) +
  lampGlow(470, 14, 14);

const cathedral = () =>
  all(9, i => {
    // Tops step down by 24 from the middle spire: i = 4 gives (320, 22), and i = 0 gives (200,
    // 118). The spires are 30 wide and 30 apart, so they touch without a gap.
    const [x, top] = [200 + i * 30, 22 + Math.abs(i - 4) * 24];
    return path(`M${x - 15} 300 V${top + 74} l9 -8 L${x} ${top} l6 66 l9 8 V300Z`, across('#fff4f0', '#d9b0d0'));
  }) + circle(320, 116, 12, lit);

/**
 * The narrow tower at 430 is drawn before the wide one, which covers its lower part and leaves it
 * standing out as an upper storey.
 */
const skyscrapers = () =>
  tower(150, 60, 120, '#7a6fd0') +
  tower(226, 66, 70, '#5f7fd8') +
  stroke('M430 6 V50', '#fff0c9', 4) +
  tower(430, 34, 42, '#8f7fe0') +
  tower(430, 70, 86, '#8f7fe0') +
  tower(510, 58, 140, '#5f7fd8');

/**
 * The pairs are the height and radius of the spheres. They follow the shafts so as to cover them,
 * and the band of windows is as wide as its sphere.
 */
const pearlTower = () =>
  tower(150, 58, 110, '#5f7fd8') +
  tower(220, 48, 56, '#7a6fd0') +
  stroke('M470 6 V90', '#ffe9f4', 4) +
  stroke('M462 80 V300 M478 80 V300', '#e9dcff', 7) +
  [
    [44, 8],
    [88, 24],
    [180, 34],
  ]
    .map(([y, r]) => circle(470, y, r, down('#ffc9e8', '#e0408f')) + rect(470 - r, y - 2, 2 * r, 4, lamplight, 2))
    .join('');

const peak = () =>
  path('M40 310 Q150 190 230 150 Q330 100 420 44 Q470 30 600 310Z', down('#7fd0b0', '#3f7f9a')) +
  lights(440, 52, 96, 250, 6, 12) +
  lampGlow(436, 40, 36) +
  path('M404 22 h64 l-14 28 h-36Z', lit, outlined('#ffffff', 3));

/**
 * Stands in for a landmark when the id has no entry in looks.
 */
const grove = () => all(7, i => palm(116 + i * 68, 308, 1.1 + (i % 3) * 0.25, i < 3 ? -1 : 1));

/**
 * The origin is the middle of the hall's foot, so heights are negative. The porch is drawn after
 * the row of windows and covers the four middle ones, i = 4 to 7.
 */
const hall = (roof: string) =>
  standing(
    320,
    312,
    1,
    lampGlow(0, -70, 190) +
      path('M-200 -84 l18 -28 H182 l18 28Z', down(shade(roof, 0.25), roof)) +
      rect(-194, -86, 388, 86, down('#fff8ec', '#f0cfc0')) +
      rect(-202, -90, 404, 8, '#ffffff', 3) +
      all(12, i => path(`M${-180 + i * 31} -14 v-44 a9 9 0 0 1 18 0 v44Z`, lit, outlined('#c9906a', 1.5))) +
      path('M-54 -128 A54 56 0 0 1 54 -128Z', across(shade(roof, 0.4), deep(roof, 0.2))) +
      stroke('M0 -184 v-14', '#ffd45a', 5) +
      rect(-66, -112, 132, 112, down('#ffd98a', '#e08f4a')) +
      path('M-20 0 v-56 a20 20 0 0 1 40 0 V0Z', '#fffbe0') +
      [-66, -42, 30, 54].map(x => rect(x, -110, 12, 110, across('#ffffff', '#e9d0d0'))).join('') +
      path('M-80 -106 L0 -148 L80 -106Z', '#fff8ec', outlined('#e0a83f', 3)) +
      circle(0, -122, 8, roof),
  );

const terrace = () =>
  oval(320, 356, 310, 42, radial('#ffe9a0aa', '#ffe9a000')) +
  path('M70 304 H570 L606 334 H34Z', down('#f5dcd9', '#d9b0c9')) +
  rect(34, 334, 572, 20, down('#9a7fc0', '#5a4a9a'), 3) +
  all(11, i => rect(70 + i * 48, 362 + (i % 3) * 8, 26, 3, '#ffe9a0cc', 2));

/**
 * The carpet starts at the hall's foot, widens from 40 to 92 up to the edge at y = 334, and then
 * falls straight down over the step. Bushes and lamps mirror each other about x = 320.
 */
const approach = () =>
  path('M300 312 H340 L366 334 V356 H274 V334Z', down('#ff5470', '#c01f4f')) +
  [150, 230, 410, 490].map(x => bush(x, 324, 0.55)).join('') +
  [76, 564].map(x => streetLamp(x, 330, 0.42)).join('');

/**
 * Landmarks are kept as functions, so just the one for the requested id is drawn. An id may be
 * left out here, as venue has a fallback.
 */
const looks: Record<number, [landmark: () => string, roof: string]> = {
  101: [ironTower, '#4f6bb8'],
  102: [cathedral, '#d9604f'],
  103: [skyscrapers, '#2f9a8f'],
  201: [pearlTower, '#7646ff'],
  202: [peak, '#d83f6f'],
  301: [skyscrapers, '#d97f00'],
};

export function venue(id: number) {
  const [landmark, roof] = looks[id] ?? [grove, '#8a5fc0'];
  const sky = fireRing(96, 70, 48, '#ff7fd0') + fireRing(572, 84, 40, '#ffd45a');
  // The order gives the depth: the terrace hides the landmark's feet, the hall stands in front of
  // both, and the approach covers the hall's threshold.
  return drawing(640, 400, sky + landmark() + terrace() + hall(roof) + approach());
}
