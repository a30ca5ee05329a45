/** The frames of the cards: the rarer the streamer, the richer her frame. */
import {
  across,
  circle,
  clip,
  down,
  drawing,
  edged,
  group,
  outlined,
  oval,
  path,
  place,
  radial,
  random,
  rect,
  slant,
  stroke,
  text,
} from '../../drawing';
import { rays } from '../../kit';
import { rank, rankColor } from '../../ornaments';
import { deep, shade, veil } from '../../palette';
import { all, gilt, mirrored, sparkle } from '../../shapes';

const silver = down('#ffffff', '#e3dbff', '#a99be0');
const rainbow = slant('#ffd6ec', '#ff5fa2', '#ffd76a', '#8fe0ff', '#b06bff', '#ff7fd0');

/**
 * The shape reaches 10 units up and down from its middle, so size is half the height: 6 gives a
 * gem 12 tall. The white outline lies inside the scaled group and thins along with it.
 */
export const gem = (x: number, y: number, size: number, tone: string) =>
  group(
    `translate(${x} ${y}) scale(${size / 10})`,
    path('M0 -10 L8 0 0 10 -8 0Z', down(shade(tone, 0.5), tone), outlined('#fff', 2)) +
      path('M0 -8 L-6 0 H0Z', '#ffffffb0'),
  );

const rimmed = (tone: string) => outlined(tone, 1.2);

/**
 * Four feathers share one root at x, y. They turn from -8 to -74 degrees while shrinking from 1.15
 * to 0.64, and the smallest is painted last, over the others.
 */
const feathers = (x: number, y: number, fill: string, edge: string) =>
  all(4, i =>
    group(
      `translate(${x} ${y}) rotate(${-8 - i * 22}) scale(${1.15 - i * 0.17})`,
      path('M0 0 C-12 -10 -12 -32 -5 -46 C3 -30 7 -12 0 0Z', fill, rimmed(edge)),
    ),
  );

/**
 * Built as the module loads, so gem and rimmed must stand above it. Its points reach up to y =
 * -12, into the room that the card leaves above its top.
 */
const crown = path('M56 9 L52 -7 66 0 78 -12 90 0 104 -7 100 9Z', gilt, rimmed('#a85c00')) + gem(78, 2, 6, '#ff3355');

const curl = (fill: string) => stroke('M4 34 C2 12 12 2 34 4 M4 34 C12 34 14 24 9 22 M34 4 C34 12 24 14 22 9', fill, 3);

/**
 * The metal and the ornaments are finished strings, made once on loading. The pattern is a
 * function, so it is worked out anew for each frame.
 */
interface Style {
  metal: string;
  /** Behind the portrait. */
  pattern: () => string;
  /** On and around the rim. */
  ornaments: string;
}

/**
 * Keyed by quality, in the coordinates of the card, whose middle is x = 78. Paired ornaments are
 * drawn for the left side and mirrored there.
 */
const styles: Record<number, Style> = {
  2: {
    metal: slant('#e6f8ff', '#6cc8f7', '#c9efff', '#2f9fe0'),
    pattern: () => all(7, i => stroke(`M${i * 40 - 110} 160 l150 -160`, '#ffffff40', 13)),
    ornaments: mirrored(78, circle(10, 208, 2.6, '#fff')),
  },
  3: {
    metal: slant('#f0e6ff', '#a070ff', '#dcc8ff', '#7646ff'),
    // Six columns and six rows, 28 apart: gem 13 falls in column 1 of row 2, at 36, 66. What
    // passes the edge of the pane is clipped away.
    pattern: () => all(36, i => gem(8 + (i % 6) * 28, 10 + Math.floor(i / 6) * 28, 6, '#c9a8ff')),
    ornaments:
      mirrored(78, curl('#ffffff') + gem(4, 96, 8, '#b06bff') + gem(8, 210, 7, '#b06bff')) +
      path('M54 4 Q68 2 78 -7 Q88 2 102 4 Q88 6 78 12 Q68 6 54 4Z', silver, rimmed('#5a2fc0')) +
      gem(78, 3, 7, '#b06bff'),
  },
  4: {
    metal: slant('#fff6c9', '#ffb82e', '#fff0b0', '#e08a12', '#ffd76a'),
    // Half of 240 is 120, so the rays start from 78, 76, the same point as the glow that cardFrame
    // lays over them.
    pattern: () => place(rays('#ffffff', 240, 16), -42, -44, 240),
    ornaments:
      mirrored(
        78,
        curl('#fffbe0') +
          all(5, i =>
            oval(1, 146 - i * 15, 4, 9, gilt, `${rimmed('#a85c00')} transform="rotate(-24 1 ${146 - i * 15})"`),
          ) +
          gem(8, 210, 8, '#ff3355'),
      ) + crown,
  },
  5: {
    metal: rainbow,
    pattern() {
      // The source is made inside the call, so a frame doesn't carry on from the numbers another
      // one used up. One more next() among these would shift the sparkles that follow.
      const next = random('holo');
      const glitter = all(16, () => sparkle(next() * 156, next() * 150, 3 + next() * 6));
      return rect(0, 0, 156, 156, slant('#8fe0ffcc', '#ffb3dccc', '#fff0b0cc', '#c9a8ffcc')) + glitter;
    },
    ornaments:
      mirrored(
        78,
        feathers(16, 166, down('#ffffff', '#ffc2e2'), '#d42f78') +
          group('translate(72 7) rotate(-62) scale(.72)', feathers(0, 0, down('#ffffff', '#ffd6ec'), '#d42f78')) +
          gem(8, 210, 9, '#3fc1ff'),
      ) +
      circle(78, 1, 11, gilt, rimmed('#a85c00')) +
      sparkle(78, 1, 14, '#ff4f97') +
      sparkle(78, 1, 7) +
      sparkle(156, 60, 9) +
      sparkle(0, 84, 7),
  },
};

/** A card of 156 × 220, with 12 more at its sides and 14 above for what reaches out. */
export function cardFrame(quality: number) {
  const [light, main, dark] = rankColor(quality);
  // A quality without a style of its own gets the metal, pattern and ornaments of quality 2, yet
  // keeps the colours that rankColor gives it.
  const { metal, pattern, ornaments } = styles[quality] ?? styles[2];
  const night = deep(dark, 0.8);
  // Serves twice: as the painted ground behind the portrait and as the shape that clips the
  // pattern and the glow.
  const pane = rect(8, 8, 140, 146, down(shade(light, 0.5), main), 10);
  // Starts at y = 150, four units above the lower edge of the pane, and so has to be painted after
  // it.
  const ribbon =
    mirrored(78, path('M-5 155 H14 V185 H-5 L2 170Z', deep(dark, 0.3))) +
    rect(3, 150, 150, 33, down(main, dark), 6, edged(shade(light, 0.6), 2)) +
    rect(8, 153, 140, 11, down('#ffffff66', '#ffffff0d'), 4);
  // The shift by 12 and 14 keeps negative coordinates on the canvas, such as the ribbon's tails at
  // x = -5. The layers go from back to front: shadow, metal, dark panel, pane, pattern, ornaments,
  // ribbon.
  return drawing(
    180,
    244,
    group(
      'translate(12 14)',
      rect(-2, 3, 160, 223, '#12082e80', 17) +
        rect(0, 0, 156, 220, metal, 15, edged(deep(dark, 0.5), 1.5)) +
        rect(6, 6, 144, 208, down(night, '#170c33'), 11) +
        pane +
        clip(pane, pattern() + circle(78, 76, 70, radial('#ffffffcc', '#ffffff00'))) +
        ornaments +
        ribbon,
    ),
    { scale: 2 },
  );
}

/** The letters of a quality, slanted, on a streak of its colour. */
export function qualityMark(quality: number, size: number) {
  const [light, main, dark] = rankColor(quality);
  const letters = rank[quality] || 'R';
  // Grows by 27 a letter, so three letters make 88.
  const width = 34 + 27 * letters.length;
  // The skew leans the letters to the right but also pulls them left, by about 9 at y = 42; the
  // shift of 7 makes up for most of that.
  const words = (y: number, fill: string, rim: string, rimWidth: number) =>
    group('translate(7 0) skewX(-12)', text(width / 2, y, letters, 40, fill, { rim, rimWidth }));
  const paint = quality === 5 ? across('#fff0b0', '#ffffff', '#b8ecff') : down('#ffffff', shade(light, 0.4), light);
  // The words are set twice: the lower, darker ones with the wider rim look like the thickness of
  // the upper ones.
  const mark =
    path(`M12 16 H${width - 2} L${width - 12} 50 H2Z`, across(dark, main, veil(main, 0.3))) +
    words(45, deep(dark, 0.7), deep(dark, 0.7), 9) +
    words(42, paint, deep(dark, 0.45), 7) +
    (quality > 3 ? sparkle(width - 11, 11, 9) : '');
  // The letters are set at 40, so size is their final height: 52 scales by 1.3, and three letters
  // give a picture of 114 by 70.
  const scale = size / 40;
  return drawing(Math.round(width * scale), Math.round(54 * scale), group(`scale(${scale})`, mark), { scale: 2 });
}
