/** What frames a battle: the head with its heat bar, the commentator's corner, the face-off and the result. */
import { heatBarWidth } from '../../../src/Modules/Battle/enums';
import {
  across,
  circle,
  clip,
  down,
  drawing,
  group,
  icon,
  outlined,
  oval,
  path,
  place,
  rect,
  stroke,
  text,
} from '../../drawing';
import { bust } from '../../figures/figure';
import { deep, type Gloss, gloss, veil } from '../../palette';
import { streamer } from '../../people';
import { all, at, brass, glow, heart, mirrored, sparkle, star } from '../../shapes';
import { bulb, glitter, neon } from '../../stage';

/**
 * Drawn for the left half, with a round outer end and a slanted inner one from x 318 to 296. The
 * backdrop flips it for the right half, so it stops just short of the medallion, whose edge
 * reaches x 310.
 */
const wing = (side: Gloss) =>
  path('M84 22 H318 L296 84 H84 a31 31 0 0 1 0 -62Z', across(veil(gloss[side][2], 0.2), gloss[side][1])) +
  stroke('M110 84 H296 L318 22', gloss[side][0], 3);

/**
 * The desk is painted last because it hides where the figure ends: the bust reaches down to y 1230
 * and the desk begins at 1218.
 */
const commentator = () =>
  glow(612, 1130, 150, '#b08bff', 0.6) +
  place(
    bust({ ...streamer(2003), extra: 'headphones', mood: 'laugh', pose: 'relaxed' }, 220, 230, 400),
    504,
    1000,
    220,
  ) +
  icon('studio-microphone', 508, 1144, 80) +
  path('M516 1218 H712 L720 1280 H506Z', down('#7646ff', '#35188f'), outlined('#b79bff', 3)) +
  text(614, 1261, '现场解说', 26, '#ffe27a', { rim: '#35188f' });

/**
 * Later shapes cover earlier ones, so the medallion follows the wings and their glow. Its twelve
 * dots sit on the rim, 30 degrees apart. From y 210 to 980 there is just the base colour, and the
 * panel at the foot ends at x 502 to leave the commentator the right-hand corner.
 */
export const backdrop = () =>
  drawing(
    720,
    1280,
    rect(0, 0, 720, 1280, '#1a0e3d') +
      rect(0, 0, 720, 210, across('#5a1460', '#241250', '#123a80')) +
      glitter('battle', 16, 10, 190) +
      wing('rose') +
      group('translate(720 0) scale(-1 1)', wing('sky')) +
      glow(360, 60, 130, '#ffd76a', 0.5) +
      circle(360, 58, 50, down('#4a2aa8', '#1d0f45'), outlined('#ffd76a', 6)) +
      all(12, i => at(360, 58, circle(0, -50, 2.5, '#ffffff'), 1, i * 30)) +
      rect(0, 980, 720, 300, down('#1a0e3d', '#35187a')) +
      rect(10, 994, 492, 278, '#120830b3', 20, outlined('#7c5fd0', 2)) +
      commentator(),
  );

/** Over the two rooms: their edges, and the seam between them. */
export const seam = () =>
  drawing(40, 780, neon(`M20 0 ${all(13, i => `L${i % 2 ? 14 : 26} ${i * 60 + 30} `)}L20 780`, '#ffd76a', 5));

/**
 * Both bands overhang the 16 wide canvas by 2 at each side, which fills the strip to its very
 * edges. The height of 40 is that of the opening in heatFrame.
 */
export const heatFill = (side: Gloss) =>
  drawing(16, 40, rect(-2, 0, 20, 40, down(...gloss[side])) + rect(-2, 5, 20, 9, '#ffffff59'));

/** Its opening lies 80 from the left and 20 from the top. */
export function heatFrame() {
  // A round cap over one end of the bar. The left one, at 54 with a radius of 33, reaches x 87 and
  // so overlaps the opening, which starts at 80.
  const end = (x: number, side: Gloss) =>
    circle(x, 40, 33, down(...gloss[side]), outlined('#fff1b8', 5)) +
    heart(x, 42, 18, '#ffffff') +
    sparkle(x + 22, 16, 10);
  // A stroke is centred on its line, so the gold one, 6 wide and set 3 outside, has its inner edge
  // exactly at 80 and 20. The frame follows heatBarWidth, but the right cap stands at a fixed 666:
  // a new bar width needs that number looked at too.
  return drawing(
    720,
    80,
    rect(77, 17, heatBarWidth + 6, 46, 'none', 8, outlined('#ffd76a', 6)) +
      rect(80, 20, heatBarWidth, 40, 'none', 6, outlined('#35188f', 2)) +
      end(54, 'rose') +
      end(666, 'sky'),
  );
}

export const heatSpark = () =>
  drawing(96, 110, glow(48, 62, 48, '#fff6d0', 0.9) + icon('fire', 12, 12, 72) + sparkle(80, 30, 10));

/**
 * The margin of 1 leaves room for the outer half of the outline, and a radius of 13 on a height of
 * 26 makes the ends true half circles.
 */
export const campBadge = (side: Gloss) =>
  drawing(60, 28, rect(1, 1, 58, 26, down(gloss[side][1], gloss[side][2]), 13, outlined(gloss[side][0], 1.5)));

/** One half of the face-off, 420 × 900, slanted towards the other. */
export function corner(side: Gloss) {
  const [light, tone, dark] = gloss[side];
  // The half is 420 wide at the top and 300 at the foot, so its inner edge leans by 120.
  const shape = path('M0 0 H420 L300 900 H0Z', '#000');
  // Fourteen rays at steps of 25.7 degrees add up to 359.8, near enough to a full turn. The bulbs
  // run on to x 412 in both bands; those past the slant at the foot are cut away by the shape.
  const inside =
    rect(0, 0, 420, 900, down(deep(dark, 0.6), tone, deep(dark, 0.7))) +
    all(14, i => at(180, 380, path('M0 0 L-50 -620 H50Z', '#ffffff1c'), 1, i * 25.7)) +
    glow(180, 380, 280, light, 0.9) +
    star(180, 380, 220, 'none', outlined('#ffffff59', 8)) +
    glitter(side, 22, 30, 860, 380) +
    rect(0, 640, 420, 260, down(veil(deep(dark, 0.8), 0), deep(dark, 0.8))) +
    [8, 892].map(y => rect(0, y - 8, 420, 16, brass) + all(11, i => bulb(i * 40 + 12, y, 4))).join('');
  const half = clip(shape, inside) + stroke('M418 0 L298 900', '#fff6d0', 6);
  // The sky half is turned by 180 degrees about the centre, not mirrored, because only then do the
  // two slants run parallel. Its left edge goes from x 120 at the top to 0 at the foot, so placed
  // 300 further right it meets the rose half exactly. The turn also brings the darkened foot to
  // the top and moves the star from (180, 380) to (240, 520).
  return drawing(420, 900, side === 'rose' ? half : group('rotate(180 210 450)', half));
}

/**
 * The corners of the coloured upper band lie on the slanted sides of the dark plate, so a change
 * to one path needs the other changed as well.
 */
export const namePlate = (side: Gloss) =>
  drawing(
    330,
    120,
    path('M22 4 H326 L308 116 H4Z', down('#2a1560f2', '#150a33f2'), outlined(gloss[side][0], 4)) +
      path('M22 4 H326 L316 64 H12Z', down(gloss[side][1], gloss[side][2])),
  );

/** The lamps are out, and somebody has a word of comfort. */
export const emptyStage = () =>
  drawing(
    720,
    330,
    path('M320 0 H400 L530 300 H190Z', down('#bfd0ff00', '#bfd0ff4d')) +
      oval(360, 300, 190, 26, '#bfd0ff40') +
      mirrored(
        360,
        stroke('M130 300 V170 m-26 130 l26 -30 l26 30', '#6a58b8', 6) +
          at(
            130,
            156,
            rect(-30, -22, 60, 44, '#3b2a78', 10, outlined('#8f7fd0', 3)) + oval(30, 0, 8, 22, '#8f9fe0'),
            1,
            20,
          ),
      ) +
      place(bust({ ...streamer(2005), pose: 'wave' }, 300, 300, 440), 210, 10, 300) +
      rect(170, 296, 380, 22, down('#7646ff', '#35188f'), 11, outlined('#b79bff', 2)),
  );
