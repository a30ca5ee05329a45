/** What stands on the maps. Each is placed by the middle of its foot. */
import {
  circle,
  down,
  edged,
  group,
  oval,
  path,
  place,
  radial,
  random,
  rect,
  stroke,
  text,
  textWidth,
} from '../../drawing';
import { fullFigure } from '../../figures/figure';
import type { Look } from '../../figures/look';
import { colour, deep, shade, veil } from '../../palette';
import { all, halo, standing } from '../../shapes';

/**
 * The shadow reaches past the thing that casts it and leans 8 to the right: a width of 100 gives
 * half axes of 62 and 13. It must come first in a drawing, or it would darken the foot.
 */
export const groundShadow = (width: number) => oval(8, -1, width * 0.62, 5 + width * 0.08, veil(colour.night, 0.24));

/** The side wall and the roof of a block run off this far to the upper right. */
const [dx, dy] = [20, 13];

/**
 * The front stands on 0 and is centred, while side and roof add 20 to the right and 13 above. With
 * a width of 80 and a height of 56, the front spans -40 to 40 and the far upper corner lies at 60
 * -69.
 */
export const block = (width: number, height: number, wall: string, top = shade(wall, 0.35)) =>
  groundShadow(width + dx) +
  path(`M${width / 2} 0 l${dx} ${-dy} v${-height} l${-dx} ${dy}Z`, deep(wall, 0.3)) +
  path(`M${-width / 2} ${-height} l${dx} ${-dy} h${width} l${-dx} ${dy}Z`, top) +
  rect(-width / 2, -height, width, height, down(shade(wall, 0.14), wall));

/** Rows of windows over a block's front, from `top` down. */
export function windows(width: number, top: number, rows: number, [lit, dark]: string[], size = 13) {
  const next = random(`windows ${width} ${top}`);
  // As many as fit with a gap of 8: a width of 80 gives 72 / 21, so 3 columns, starting at -27.5
  // and ending at 27.5. A front narrower than 29 gets no windows at the usual size.
  const columns = Math.floor((width - 8) / (size + 8));
  const left = (-columns * (size + 8)) / 2 + 4;
  return all(rows * columns, i => {
    // The index runs along a row before it goes down: with 3 columns, window 4 is the second one
    // of the second row.
    const [x, y] = [left + (i % columns) * (size + 8), top + Math.floor(i / columns) * (size + 11)];
    return (
      rect(x, y, size, size + 2, next() < 0.66 ? lit : dark, 3) + rect(x - 1, y + size + 1, size + 2, 2.5, '#ffffff8c')
    );
  });
}

/**
 * Lit glass first, dark second; `windows` takes the pair in that order.
 */
export const dayGlass = [down('#e6f9ff', '#7fc8f0'), '#6aa8e0'];
export const nightGlass = [down('#fffbe0', '#ffd27f'), '#2f2168'];

export const awning = (width: number, y: number, tone: string) => {
  // The stripes are stretched to fill the width exactly: 80 gives 6 of 13.33 instead of 6 of 13
  // and a gap. Even ones carry the tone, so an odd count has coloured stripes at both ends.
  const count = Math.round(width / 13);
  const wide = width / count;
  const stripe = (i: number) => `M${-width / 2 + i * wide} ${y} h${wide} v10 a${wide / 2} 5 0 0 1 ${-wide} 0z`;
  return all(count, i => path(stripe(i), i % 2 ? '#fff' : tone));
};

/**
 * The awning is painted last and its straight part ends at -30, so its scallops hang over the top
 * edge of the shop window and the door stays free below.
 */
export const shopFront = (width: number, tone: string) =>
  rect(-width / 2 + 6, -30, width - 12, 30, down('#fff6cf', '#ffc877'), 3) +
  rect(-9, -24, 18, 24, deep(tone, 0.35), 3) +
  awning(width + 6, -40, tone);

export function signboard(y: number, words: string, tone: string, size = 16) {
  // The board follows its words, with half a letter size to spare on either side.
  const width = textWidth(words, size) + size;
  return (
    rect(-width / 2, y, width, size * 1.55, down(shade(tone, 0.15), deep(tone, 0.1)), 7, edged('#fff', 2)) +
    text(0, y + size * 1.14, words, size, '#fff')
  );
}

/** With a tiled roof. */
export const cottage = (width: number, height: number, wall: string, roof: string) => {
  // The eaves stand out 7 beyond the wall, and the ridge lies 34 above its top.
  const [half, ridge] = [width / 2 + 7, -height - 34];
  const tiles = all(Math.floor(width / 12), i => `M${-half + 12 + i * 12} ${-height + 1} l10 -31`);
  // The gable takes the same tone as the block's side wall, so the two look like one surface. The
  // chimney reaches 8 below the ridge and goes before the roof, which hides its foot.
  return (
    block(width, height, wall) +
    path(
      `M${width / 2} ${-height + 1} L${half + 6} ${ridge + 4} L${width / 2 + dx} ${-height - dy + 1}Z`,
      deep(wall, 0.3),
    ) +
    rect(width / 4, ridge - 12, 11, 20, deep(roof, 0.25), 2) +
    path(`M${-half} ${-height + 4} l13 -38 H${half + 8} l-11 38Z`, down(shade(roof, 0.25), roof)) +
    stroke(tiles, veil(deep(roof, 0.4), 0.35), 1.5) +
    stroke(
      `M${-half} ${-height + 4} H${half - 3} L${half + 8} ${ridge} L${width / 2 + dx + 4} ${-height - dy}`,
      deep(roof, 0.25),
      4,
    )
  );
};

/**
 * The remainders 0, 17, 10, 3 and 20 scatter the five specks in height without a random source.
 */
export const leafyTree = (tone: string) =>
  groundShadow(44) +
  rect(-4, -26, 8, 26, '#8a5d4a', 3) +
  circle(-15, -34, 17, deep(tone, 0.08)) +
  circle(16, -33, 17, deep(tone, 0.18)) +
  circle(0, -48, 23, down(shade(tone, 0.35), tone)) +
  all(5, i => circle(-16 + i * 8, -52 + ((i * 17) % 24), 2.4, '#ffffff8c'));

export const streetLamp = (tone: string) =>
  oval(0, 0, 30, 10, radial(veil(tone, 0.5), veil(tone, 0))) +
  stroke('M0 0 V-46', '#54448c', 3.5) +
  halo(0, -50, 26, tone, 0.75) +
  circle(0, -50, 6.5, shade(tone, 0.7));

/**
 * The width is half the height and centred on the foot. Only 0.96 of the height lies above the
 * ground: at 74 the top is at -71.
 */
export const walker = (look: Look, height = 74) => place(fullFigure(look), -height / 4, -height * 0.96, height / 2);

/** A searchlight that shines up from the ground. */
export const beam = (angle: number, tone: string, length = 330) =>
  group(`rotate(${angle})`, path(`M-5 0 L-44 ${-length} H44 L5 0Z`, down(veil(tone, 0), veil(tone, 0.55))));

/** A line with flags or laundry on it. */
export const bunting = (width: number, tones: string[]) => {
  const count = Math.round(width / 17);
  const flag = (i: number) => {
    const part = (i + 0.5) / count;
    // The line is a quadratic curve whose control point hangs at 28, so at a given part its height
    // is 2 * 28 * part * (1 - part), and the flags sit right on it. Halfway that is 14. Change the
    // 28 below and the 56 here together.
    return path(`M${part * width - 6} ${56 * part * (1 - part)} h12 l-6 14Z`, tones[i % tones.length]);
  };
  return stroke(`M0 0 Q${width / 2} 28 ${width} 0`, '#ffffffcc', 1.5) + all(count, flag);
};

export interface Landscape {
  ground: string;
  /**
   * Here `y` is both the place of the foot and the painting order; things at the same `y` keep the
   * order of the list.
   */
  things: [x: number, y: number, svg: string, scale?: number][];
}

/** The lower a thing stands, the nearer it is. Those below `bottom` are left out. */
export const paint = ({ ground, things }: Landscape, bottom = Infinity) =>
  ground +
  things
    .filter(([, y]) => y <= bottom)
    .sort((a, b) => a[1] - b[1])
    .map(([x, y, svg, scale = 1]) => standing(x, y, scale, svg))
    .join('');

/** So many of something, strewn over a band of the map. */
export function strewn(seed: string, count: number, top: number, bottom: number, make: (i: number) => string) {
  // Two numbers are drawn for a thing, x before y, so raising the count adds new ones and leaves
  // the earlier ones where they were.
  const next = random(seed);
  return all(count, i => standing(Math.round(next() * 720), Math.round(top + next() * (bottom - top)), 1, make(i)));
}
