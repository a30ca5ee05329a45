/** The company's canteen, with a table laid for three meals. */
import { mealTime } from '../../../src/Modules/Weal/meals';
import { daily_energy } from '../../../tables/welfare';
import { padded } from '../../declare';
import {
  across,
  circle,
  crop,
  down,
  drawing,
  edged,
  group,
  icon,
  oval,
  path,
  radial,
  random,
  rect,
  stroke,
  text,
  times,
} from '../../drawing';
import type { Look } from '../../figures/look';
import { colour, gloss, veil } from '../../palette';
import { cloud, skyline } from '../../scenes';
import { all, brass, edge, sparkle } from '../../shapes';
import { holdingUp } from '../../skeletons/holding';
import { shiny } from '../../wares';

/**
 * Shared by the things on the table, so that their shadows match.
 */
const shadow = veil(colour.night, 0.16);
const silver = across('#aab4d4', '#ffffff 30', '#d5dcf0 65', '#98a2c6');
const china = edged('#d9c6ff', 2);

/**
 * The shade is painted over the bulb and ends at y = 56, so just the lower part of the bulb shows.
 * The cord runs to 26, slightly under the shade's top at 24, to leave no gap.
 */
const lamp = (x: number) =>
  circle(x, 70, 90, radial('#fff6c9b3', '#fff6c900')) +
  stroke(`M${x} 0 V26`, '#a8662f', 3) +
  circle(x, 58, 11, '#fffbe8') +
  path(`M${x - 32} 56 a32 32 0 0 1 64 0Z`, shiny('#2fcf9a'), edge('#2fcf9a'));

/**
 * The view is cropped 12 inside the white frame on every side. The wall goes down to 350 although
 * the tablecloth starts at 330, so no gap can open between them.
 */
const wall = () =>
  rect(0, 0, 720, 350, down('#ffcf9e', '#ffe9d2')) +
  all(18, i => rect(i * 40 + 10, 0, 20, 350, '#ffffff40')) +
  rect(34, 30, 392, 240, '#ffffff', 18) +
  crop(
    46,
    42,
    368,
    216,
    rect(0, 0, 720, 280, down('#5fb0ff', '#ffd9f2')) +
      cloud(120, 80, 0.5) +
      skyline(random('canteen'), 262, 110, '#a98bf5', '#fff3b0', 50),
  ) +
  rect(22, 262, 416, 14, '#fff6fb', 7) +
  rect(0, 290, 720, 60, down('#d9924a', '#b9703f')) +
  lamp(470) +
  lamp(676);

/** Checked, and nearer towards the bottom. */
const cloth =
  rect(0, 330, 720, 798, down('#fff6fb', '#ffffff')) +
  all(13, i => path(`M${(i - 6) * 76 + 341} 330 h38 L${(i - 6) * 130 + 392} 1128 h-64Z`, '#ff8fc433')) +
  all(8, i => rect(0, 344 + i * 66 + i * i * 5, 720, 30 + i * 5, '#ff8fc433')) +
  rect(0, 330, 720, 26, down('#c9286e40', '#c9286e00')) +
  rect(0, 1090, 720, 38, down('#ff8fc4', '#e0409a')) +
  all(24, i => circle(15 + i * 30, 1090, 15, '#ffffff') + circle(15 + i * 30, 1094, 4, '#ff8fc4'));

/**
 * Here ground is the height at which the thing stands. The icon is set 4% of its size below that,
 * over its shadow: the teapot, 128 large on 500, spans 377.12 to 505.12.
 */
const onTable = (name: string, x: number, ground: number, size: number) =>
  oval(x, ground - 4, size * 0.42, size * 0.1, shadow) + icon(name, x - size / 2, ground - size * 0.96, size);

/**
 * The flowers come before the vase, whose mouth at y = 376 hides the ends of their stems.
 */
const vase =
  oval(92, 470, 44, 10, shadow) +
  icon('tulip', 26, 296, 90) +
  icon('sunflower', 74, 288, 96) +
  path(
    'M70 376 H114 Q108 396 122 418 Q136 468 92 470 Q48 468 62 418 Q76 396 70 376Z',
    shiny('#3fc1ff'),
    edge('#3fc1ff'),
  ) +
  stroke('M72 424 Q68 442 76 452', '#ffffffb3', 5);

/**
 * Things on the table are listed from the far ones to the near ones, by rising ground, so that a
 * nearer one would cover a farther one.
 */
export const room = () =>
  drawing(
    720,
    1128,
    wall() +
      cloth +
      vase +
      onTable('teapot', 636, 500, 128) +
      onTable('teacup-without-handle', 610, 590, 70) +
      onTable('salt', 60, 590, 64) +
      onTable('tangerine', 126, 610, 58),
  );

/**
 * Drawn about x = 0 and wholly above y = 0, since it is worn as a head prop and not placed on a
 * sheet. The brim ends at -62 and bends upwards in the middle.
 */
const toque =
  path(
    'M-70 -62 V-90 C-118 -98 -98 -150 -48 -136 C-30 -166 30 -166 48 -136 C98 -150 118 -98 70 -90 V-62 Q0 -86 -70 -62Z',
    down('#ffffff', '#efe9fb'),
    china,
  ) + stroke('M-70 -86 Q0 -108 70 -86 M-28 -102 V-124 M28 -102 V-124', '#d9c6ff', 3);

const whites: Look = {
  hair: 'bob',
  hairColor: '#8a4a2b',
  eye: '#b9703f',
  outfit: 'daily',
  main: '#fff6fb',
  accent: '#ff5470',
  mood: 'laugh',
  props: { head: toque },
};

/**
 * The pan is turned half round about the middle of its 110 sheet before it is handed over.
 */
export const cook = () =>
  holdingUp(whites, drawing(110, 110, group('rotate(180 55 55)', icon('shallow-pan-of-food', 0, 0, 110))), 160);

/** All that stands at one place is drawn on the same sheet, with the plate's middle at 170, 170. */
const atPlace = (svg: string) => drawing(340, 260, svg);

/**
 * The plate is 120 to each side of its middle and the dome of cloche about 100, so the brass rim
 * of the plate still shows around a covered meal.
 */
export const setting = () =>
  atPlace(
    oval(170, 180, 168, 78, shadow) +
      oval(170, 172, 168, 78, down('#b79bff', '#8a63f0')) +
      oval(170, 172, 158, 70, 'none', 'stroke="#fff" stroke-width="2" stroke-dasharray="6 7"') +
      oval(170, 178, 120, 56, shadow) +
      oval(170, 170, 120, 56, down('#ffffff', '#f3eaff'), edged(brass, 4)) +
      oval(170, 172, 86, 38, down('#ece2fb', '#ffffff')) +
      stroke('M308 132 L300 212 M319 138 L310 208', '#8a4a2b', 5) +
      stroke('M32 160 L38 210', '#eef2ff', 6) +
      oval(30, 148, 10, 16, silver),
  );

/**
 * The point (x, y) is the middle of the bowl's opening. The food comes last and in the bowl's own
 * coordinates, so negative y heaps it above the rim; nothing clips it, and it must keep within the
 * front of the opening by itself.
 */
const bowl = (x: number, y: number, tone: string, inside: string) =>
  group(
    `translate(${x} ${y})`,
    oval(0, 72, 58, 12, shadow) +
      path('M-84 0 Q-80 60 -34 68 V76 H34 V68 Q80 60 84 0Z', shiny(tone), edge(tone)) +
      stroke('M-64 36 Q0 66 64 36', '#fff3b0', 5, 'stroke-dasharray="1 13"') +
      oval(0, 0, 84, 30, '#fffaf0', edge(tone)) +
      inside,
  );

const egg = (x: number, y: number) => oval(x, y, 20, 14, '#ffffff', china) + oval(x, y, 10, 7.5, shiny('#ffab1f'));
/**
 * The remainders scatter the bits without a generator, the same way each time: x goes 0, 17, 34,
 * 7, 24, 41, 14. The point given is the upper left of the patch, not its middle.
 */
const greens = (x: number, y: number) =>
  all(7, i => oval(x + ((i * 17) % 44), y + ((i * 7) % 16), 4.5, 3, i % 2 ? '#25c48d' : '#8bdc6a'));
/**
 * The turn is about the slice's own (x, y); without that pivot it would swing around the bowl's
 * middle.
 */
const meat = (x: number, y: number) =>
  group(
    `rotate(-18 ${x} ${y})`,
    rect(x - 11, y - 20, 24, 40, shiny('#c9642b'), 8, edge('#c9642b', 2)) +
      stroke(`M${x - 4} ${y - 12} v20`, '#ffd9a8', 3),
  );

/**
 * Shrimp and tomato are added outside bowl, so they are placed on the sheet and lie beside it.
 */
const riceBowl =
  bowl(
    170,
    116,
    '#4f9be8',
    path('M-76 2 Q-66 -52 0 -52 Q66 -52 76 2 Q0 44 -76 2Z', down('#ffffff', '#f5ecdc'), china) +
      all(4, i => meat(-46 + i * 19, -14 + i * 3)) +
      icon('broccoli', 6, -66, 50) +
      egg(42, -2) +
      greens(-26, 8),
  ) +
  icon('fried-shrimp', 56, 156, 56) +
  icon('tomato', 232, 164, 42);

/**
 * The cream follows the front of the top: the middle dab sits at y = 131 and the outer two at 131
 * - 9 * 1.7 = 115.7. The top is painted afterwards and covers their upper parts. The cake stands
 * 20 left of the plate's middle to make room for the drink.
 */
const cake =
  oval(150, 192, 74, 14, shadow) +
  path('M80 106 V178 A70 22 0 0 0 220 178 V106Z', across('#f5c77a', '#ffe9b8 40', '#eab55f')) +
  stroke('M83 152 A70 22 0 0 0 217 152', '#ff8fc4', 9) +
  all(7, i => circle(89 + i * 20.3, 131 - (i - 3) ** 2 * 1.7, 12, '#fff6fb')) +
  oval(150, 106, 72, 24, down('#ffffff', '#ffe3f0')) +
  all(3, i => icon('strawberry', 92 + i * 38, 66 + (i % 2) * 12, 42)) +
  icon('bubble-tea', 196, 96, 104);

/**
 * Each strand starts 5 further right and 5 lower than the last. The lifted noodles come before the
 * chopsticks, which therefore lie across them.
 */
const noodles =
  bowl(
    170,
    116,
    '#ff5470',
    oval(0, 2, 75, 24, down('#e08a2b', '#ffc46b')) +
      stroke(times(5, i => `M${-52 + i * 5} ${-6 + i * 5} q12 -10 24 0 t24 0 t24 0`).join(' '), '#fff0b3', 4) +
      group('rotate(10 46 -24)', rect(28, -46, 36, 42, '#2f5d46', 4)) +
      egg(44, 2) +
      greens(-56, -2) +
      stroke('M-22 -4 q-5 -30 0 -62 M-12 -2 q5 -30 0 -66 M-2 -4 q-5 -30 0 -66', '#ffe184', 5) +
      stroke('M-44 -58 L86 -92 M-42 -68 L84 -104', '#8a4a2b', 5),
  ) +
  icon('dumpling', 54, 152, 58) +
  icon('dumpling', 226, 156, 56);

/**
 * Meals count from 1, and this list has to keep the order of the rows in daily_energy, which
 * reserved reads by the same number.
 */
export const dish = (meal: number) => atPlace([riceBowl, cake, noodles][meal - 1]);

/**
 * Each sparkle takes its x from the first list and its y from the second: the last is at (268,
 * 40), 8 large. A fifth one would need an entry in both.
 */
export const steam = () =>
  atPlace(
    circle(170, 120, 118, radial('#fff1a8', '#fff1a800')) +
      stroke(times(3, i => `M${120 + i * 46} 62 q-14 -14 0 -26 t0 -26`).join(' '), '#ffffff', 7) +
      all(4, i => sparkle([56, 286, 84, 268][i], [96, 84, 44, 40][i], 14 - i * 2, '#ffc533')),
  );

/**
 * Kept as a bare string, so that cloche and reserved can each put it on a sheet of their own. The
 * knob comes first and the dome covers its foot.
 */
const dome =
  circle(170, 56, 13, brass, edge('#f5b23d', 2)) +
  path('M70 168 C66 34 274 34 270 168 A100 36 0 0 1 70 168Z', silver, edge('#aab4d4', 2)) +
  stroke('M68 168 A102 38 0 0 0 272 168', brass, 8) +
  stroke('M96 128 Q104 94 136 84', '#ffffff', 7);

export const cloche = () => atPlace(dome);

const placeCard = (words: string, tone: string) =>
  path('M84 196 H256 L268 250 H72Z', '#d9c6ff') +
  rect(80, 192, 180, 54, down('#ffffff', '#fff6e0'), 8, edged(gloss.gold[1], 3)) +
  text(170, 228, words, 26, tone);

/**
 * Takes minutes since midnight: 750 gives 12:30 and 545 gives 9:05. The hour is not padded and
 * does not wrap, so 1440 would read 24:00.
 */
const clockTime = (minutes: number) => `${Math.floor(minutes / 60)}:${padded(minutes % 60, 2)}`;

/** Still covered, behind a card that tells its time. */
export function reserved(meal: number) {
  // The times come from the game's own table and mealTime, so none is typed here and a change
  // there reaches the card.
  const { first, last } = mealTime(daily_energy[meal - 1]);
  return atPlace(dome + placeCard(`${clockTime(first)}-${clockTime(last)}`, colour.ink));
}

/**
 * The crumbs are scattered by remainders as in greens, within 120 by 34, with radii running 2, 3,
 * 4.
 */
export const leftovers = () =>
  atPlace(
    all(9, i => circle(112 + ((i * 47) % 120), 150 + ((i * 13) % 34), 2 + (i % 3), '#eab55f')) +
      icon('face-savoring-food', 126, 78, 88) +
      icon('red-heart', 214, 70, 34) +
      placeCard('已用餐', gloss.mint[2]),
  );

/**
 * The glow touches all four sides of the sheet and fades to nothing there, so no edge shows.
 */
export const energyGain = () =>
  drawing(
    260,
    130,
    oval(130, 65, 130, 65, radial('#fffbe8', '#fff1a8 50', '#fff1a800')) +
      icon('high-voltage', 14, 22, 86) +
      text(166, 82, '体力+', 48, '#ffffff', { rim: gloss.gold[2], rimWidth: 10 }),
  );
