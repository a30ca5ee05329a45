/** Medals, banners, plates and cards that several features draw with. */
import {
  across,
  circle,
  clip,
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
  text,
  textWidth,
} from './drawing';
import { wordPicture } from './fonts';
import { colour, deep, type Gloss, gloss, mix, shade } from './palette';
import { scene } from './scenes';
import { all } from './shapes';

/** By the quality of cards: R, SR, SSR, SP. */
export const rank = ['', '', 'R', 'SR', 'SSR', 'SP'];

/**
 * Goes by the same index as `rank`: 2 is R in sky, 5 is SP in rose. 0 and 1 have a tone but no
 * letters. A new rank needs an entry in both lists.
 */
export const rankTone: Gloss[] = ['grey', 'mint', 'sky', 'grape', 'gold', 'rose'];

/**
 * Gives light, main and dark in that order, as the callers unpack them. A quality outside the list
 * turns grey instead of failing.
 */
export const rankColor = (q: number) => gloss[rankTone[q] ?? 'grey'];

/** Centred on a canvas of its own: what skeletons put in the place of a piece must have its proportions. */
export const fitted = (d: Drawing, width: number, height: number) => {
  // The smaller of the two ratios lets the whole drawing in without distorting it. A drawing of
  // 200 × 100 on a canvas of 100 × 100 gets 0.5, becomes 100 × 50 and leaves 25 free above and
  // below.
  const s = Math.min(width / d.width, height / d.height);
  const [w, h] = [d.width * s, d.height * s];
  return drawing(width, height, place(d, (width - w) / 2, (height - h) / 2, w, h));
};

/** An icon on a coloured disc. */
export const medal = (name: string, tone: string, size = 96) =>
  drawing(
    size,
    size,
    group(
      `scale(${size / 96})`,
      circle(48, 49, 46, deep(tone, 0.4)) +
        circle(48, 47, 42, down(shade(tone, 0.5), tone), edged('#fff', 3.5)) +
        oval(48, 22, 28, 13, '#ffffff4d') +
        icon(name, 18, 17, 60),
    ),
  );

/** A picture for lists and pop-ups: a place with something in front of it, rounded. */
export const banner = (where: string, things: string[], width: number, height: number, words = '') => {
  // Several things are drawn smaller than a single one, so that the row leaves room for the words
  // at the left.
  const size = height * (things.length > 1 ? 0.56 : 0.7);
  // Icons advance by 0.92 of their size and so overlap a little. With three things at a height of
  // 200, the size is 112 and the row starts about 323 from the right edge.
  const left = width - size * things.length * 0.92 - 14;
  // The dark veil lies over the scene but under the icons: it fades out towards the right and
  // gives the white words a calm ground without dulling the things.
  const picture =
    scene(where, where + width, width, height).svg +
    rect(0, 0, width, height, across('#2a1a4fa6', '#2a1a4f00 75')) +
    things.map((thing, i) => icon(thing, left + i * size * 0.92, (height - size) / 2, size)).join('');
  // `as const` keeps 'start' a literal type; otherwise it would widen to `string`.
  const title = { at: 'start', rim: '#5a2a9c' } as const;
  // Only the picture is clipped to the round corners. Words and frame come after it, and the frame
  // is drawn 1.5 inside so that its line of 3 isn't cut at the edge.
  return drawing(
    width,
    height,
    clip(rect(0, 0, width, height, '#000', 22), picture) +
      text(26, height * 0.58, words, Math.min(44, height * 0.24), '#fff', title) +
      rect(1.5, 1.5, width - 3, height - 3, 'none', 21, edged('#ffffffb0', 3)),
    { scale: 1.5 },
  );
};

/** Words on a small ribbon plate. */
export const plate = (words: string, tone: Gloss, size = 34) => {
  const [light, main, dark] = gloss[tone];
  // The plate grows with its words and adds 0.9 of the letter size on either side, which keeps
  // them clear of the pointed ends.
  const w = Math.round(textWidth(words, size) + size * 1.8);
  const h = Math.round(size * 1.7);
  return drawing(
    w,
    h,
    path(
      `M${h * 0.3} 2 H${w - h * 0.3} L${w - 2} ${h / 2} L${w - h * 0.3} ${h - 3} H${h * 0.3} L2 ${h / 2}Z`,
      across(light, main, light),
      outlined(dark),
    ) +
      stroke(`M${h * 0.42} 9 H${w - h * 0.42}`, '#ffffff99', 2.5) +
      text(w / 2, h / 2 + size * 0.36, words, size, '#fff', { rim: dark }),
  );
};

export const cardBack = (q: number, width: number, height: number) => {
  const [light, main, dark] = rankColor(q);
  // The main plate ends 3 above the dark one, which shows below as a thick edge. The five sparkles
  // are placed by shares of the card but keep their own size, so they don't grow with it.
  return drawing(
    width,
    height,
    rect(0, 2, width, height - 2, dark, 18) +
      rect(0, 0, width, height - 3, down(shade(light, 0.3), main), 18) +
      rect(5, 5, width - 10, height - 13, down(mix(light, '#ffffff', 0.55), mix(main, '#ffffff', 0.25)), 14) +
      circle(width / 2, height * 0.42, width * 0.55, radial('#ffffffd9', '#ffffff00')) +
      all(5, i =>
        path(
          `M${width * (0.12 + i * 0.19)} ${height * (0.2 + (i % 3) * 0.2)} l4 -9 4 9 9 4 -9 4 -4 9 -4 -9 -9 -4z`,
          '#ffffffa6',
        ),
      ),
    { grid: '24,24,24,24' },
  );
};

/** Awards and packs that grow with their number. */
export const packs = ['wrapped-gift', 'money-bag', 'gem-stone', 'purse', 'trophy', 'crown', 'glowing-star'];

/**
 * Each pair of digits is the column and row of one pip on a grid from 0 to 4. '002244' is the
 * diagonal of three, and the index is the number thrown.
 */
const pips = ['', '22', '0044', '002244', '00044044', '0004224044', '000204402444'];

/**
 * Each pair becomes a circle, 13 to a step: column 2 lands at 55, the middle of the canvas, and
 * row 2 at 52, the middle of the face. 0 has an entry without pips and leaves the face blank; a
 * number without an entry takes `pips[6]`. The single pip is rose, others are grape.
 */
export const dice = (n: number) =>
  drawing(
    110,
    110,
    rect(5, 8, 100, 98, '#c9b0f0', 24) +
      rect(5, 4, 100, 96, down('#ffffff', '#f0e6ff'), 24, edged(colour.lilac, 3)) +
      (pips[n] ?? pips[6]).replace(
        /(\d)(\d)/g,
        (_, x, y) =>
          `<circle cx="${29 + +x * 13}" cy="${26 + +y * 13}" r="9" fill="${n === 1 ? colour.rose : colour.grape}"/>`,
      ),
  );

/** Big words on a ribbon, 680 × 220. */
export function ribbonWords(words: string, tone: Gloss, paint: Gloss) {
  const [light, main, dark] = gloss[tone];
  // The right end of the ribbon with the dark fold where it goes behind. It is mirrored for the
  // left and painted before the band, which hides its root: the tail begins at 220, the band
  // reaches to 276.
  const tail =
    path('M230 84 L336 100 304 146 332 200 220 180Z', down(main, dark), outlined(deep(dark), 3)) +
    path('M220 180 L276 166 V150 H220Z', deep(dark, 0.5));
  const band =
    path('M-276 58 Q0 14 276 58 V168 Q0 126 -276 168Z', down(light, main, dark), outlined(deep(dark), 3)) +
    stroke('M-266 69 Q0 26 266 69 M-266 156 Q0 116 266 156', '#fff3b0b3', 3);
  const lettering = wordPicture(words, paint, 100);
  // Ribbon parts are drawn around x = 0 and moved to the middle at 340. The lettering is placed
  // outside that group, so it needs its own centring by its measured width.
  return drawing(
    680,
    220,
    group('translate(340 6)', tail + group('scale(-1 1)', tail) + band) +
      place(lettering, 340 - lettering.width / 2, 24, lettering.width),
  );
}

/**
 * Returns a function, so nothing is drawn until that is called. `sign` receives the dark tone of
 * the button, which lets one sign suit every colour.
 */
export const roundButton = (tone: Gloss, sign: (dark: string) => string) => () => {
  const [light, main, dark] = gloss[tone];
  return drawing(
    68,
    70,
    circle(34, 37, 32, deep(dark, 0.2)) +
      circle(34, 33, 31, down(light, main), outlined('#ffffffcc', 2)) +
      oval(34, 16, 19, 9, '#ffffff40') +
      sign(dark),
  );
};

/**
 * Unlike `roundButton` this draws at once. The dark disc lies 4 lower and is a little larger, so
 * it shows as the thickness of the button.
 */
export function iconButton(sign: string, tone: Gloss) {
  const [light, main, dark] = gloss[tone];
  return drawing(
    96,
    96,
    circle(48, 51, 45, dark) +
      circle(48, 47, 43, down(light, main), outlined('#ffffff', 4)) +
      oval(48, 24, 26, 13, '#ffffff4d') +
      icon(sign, 21, 20, 54),
  );
}
