/** The soul mates' own interface: rose, pearl and a thread of gold. */
import { across, circle, clip, down, drawing, outlined, oval, path, radial, rect, stroke, text } from '../../drawing';
import type { Effect } from '../../films';
import { colour, gloss, shade, veil } from '../../palette';
import { all, at, blossom, glow, heart, mirrored, sparkle, star } from '../../shapes';
import { leaf, rose } from './plants';

/**
 * A paint, not a plain colour, so it serves for fills and for outlines but cannot go where a
 * colour is mixed, as in shade() or veil(). The 55 is where the middle colour sits on the way
 * down.
 */
const gilt = down('#fff6cf', '#f5c15a 55', '#d9952e');
const rosy = down('#ffb3d4', '#ff5fa2 55', '#e03a86');
const wine = '#a3265f';

/**
 * The sprig grows right and down from its point, which suits an upper left corner. Turn it by 90
 * for the upper right and by 180 for the lower right. The largest rose comes last and hides the
 * stems of the others.
 */
const posy = (x: number, y: number, size: number, turn = 0) =>
  at(
    x,
    y,
    leaf(16, -2, -8) +
      leaf(-2, 16, 98) +
      leaf(8, 8, 45, 0.8) +
      rose(22, -2, 10, '#ffd0e2') +
      rose(-2, 22, 9, '#d9b8ff') +
      rose(0, 0, 17),
    size,
    turn,
  );

/**
 * Everything is measured by r, so the shine keeps its place at any size. With r = 41 at (50, 44),
 * the shadow lies about 2.9 lower and the gleam sits near (27, 20). The shadow must come first, or
 * it would darken the heart.
 */
const shinyHeart = (x: number, y: number, r: number) =>
  heart(x, y + r * 0.07, r, veil(wine, 0.35)) +
  heart(x, y, r, rosy, outlined('#ffffff', 0.7)) +
  at(x - r * 0.56, y - r * 0.58, oval(0, 0, r * 0.24, r * 0.11, '#ffffffb3'), 1, -38);

/** Hearts that swell, sway upwards and shrink away. */
export const risingHearts: Effect = (t, _w, h) =>
  all(9, i => {
    // Each heart starts a little after the one before and then stays at its end. The first is done
    // at t = 0.67; the ninth waits until 0.32 and finishes at 1.48 / 1.5, about 0.99, so all are
    // through by t = 1.
    const part = Math.min(1, Math.max(0, t * 1.5 - i * 0.06));
    // Steps of 2.4 radians scatter the hearts on both sides of the middle. The fan opens from 20
    // to 54 as they rise, and the second sine sways each by up to 5, out of step with its
    // neighbours.
    const x = Math.sin(i * 2.4) * (20 + part * 34) + Math.sin(part * 6 + i) * 5;
    // Half a sine wave: nothing at the start, the full 11, 16 or 21 midway, nothing again at the
    // end.
    const size = Math.sin(part * Math.PI) * (11 + (i % 3) * 5);
    // Hearts that are waiting or done have no size and are left out. The rest climb from h - 30 to
    // nearly the same distance above zero, so h counts from the middle: with h = 300 they go from
    // 270 to -270, or to no more than -228 for every fourth, which stops 42 lower.
    return size < 1 ? '' : shinyHeart(x, h - 30 - part * (2 * h - 60 - (i % 4) * 14), size);
  });

export const levelHeart = () => drawing(100, 92, shinyHeart(50, 44, 41));

/**
 * The golden heart is 11 larger than the pink one over it, and what is left showing makes the rim.
 * The lettering gets a wide dark rim of its own to stay readable on pink.
 */
export const dateButton = () =>
  drawing(
    184,
    172,
    heart(92, 88, 81, gilt, outlined('#c97d1c', 0.25)) +
      shinyHeart(92, 84, 70) +
      text(92, 88, '约会', 44, colour.white, { rim: wine, rimWidth: 8 }) +
      posy(30, 34, 0.8, 20) +
      sparkle(166, 104, 11, '#fff6cf') +
      sparkle(22, 112, 7),
  );

/**
 * White and gold share one line, 9 and 4 wide, which leaves 2.5 of white on either side of the
 * gold. The white reaches from 0.5 to 164.5, so the canvas of 165 cuts nothing off. The middle has
 * no fill, for the portrait to show through.
 */
export const portraitFrame = () =>
  drawing(
    165,
    165,
    rect(5, 5, 155, 155, 'none', 27, outlined('#ffffff', 9)) +
      rect(5, 5, 155, 155, 'none', 27, outlined(gilt, 4)) +
      posy(146, 146, 0.68, 180),
    { scale: 2.5 },
  );

/** Around a portrait of 450 × 570. */
export const cardFrame = () =>
  drawing(
    530,
    650,
    rect(38, 38, 454, 574, 'none', 26, outlined('#ffffff', 20)) +
      rect(30, 30, 470, 590, 'none', 32, outlined(gilt, 5)) +
      rect(48, 48, 434, 554, 'none', 18, outlined(gilt, 3)) +
      posy(44, 44, 1.9) +
      posy(488, 606, 1.6, 180) +
      sparkle(496, 44, 22, '#fff6cf') +
      sparkle(32, 590, 14, '#fff6cf'),
  );

/** A card of the roster, in the colour of a quality. */
export const rosterCard = (tone: string) =>
  drawing(
    680,
    185,
    rect(2, 6, 676, 179, veil(colour.night, 0.3), 28) +
      clip(
        rect(2, 2, 676, 178, '#000', 28),
        rect(0, 0, 680, 185, across(shade(tone, 0.55), '#fffaff 34', '#fff4fa 72', shade(tone, 0.68))) +
          heart(600, 110, 110, veil(tone, 0.1)) +
          heart(500, 40, 26, veil(tone, 0.1)) +
          all(5, i => blossom(520 + i * 36, 170 - ((i * 37) % 30), 9 + (i % 3) * 3, '#ffffffb3')),
      ) +
      rect(3, 3, 674, 176, 'none', 27, outlined(shade(tone, 0.2), 4)) +
      rect(9, 9, 662, 164, 'none', 22, outlined('#ffffff', 2)),
  );

/**
 * The dark copy 4 lower is the plate's shadow and has to be painted first. The posy is turned by
 * 90 because it sits in the upper right corner and should grow inwards.
 */
export const namePlate = () =>
  drawing(
    256,
    164,
    rect(6, 12, 244, 150, veil(colour.night, 0.25), 26) +
      rect(6, 8, 244, 150, down('#ffffff', '#fff0f7'), 26, outlined(gilt, 4)) +
      heart(222, 134, 16, '#ffdcec') +
      rect(16, 74, 192, 40, across('#7a4fc9', '#b86fd0'), 20) +
      shinyHeart(46, 42, 33) +
      posy(236, 18, 0.66, 90),
  );

/**
 * The last two digits of each colour are its opacity, so a trace of what lies behind shows
 * through. The 2 left free all round makes room for the outer half of the border.
 */
export const glass = () =>
  drawing(96, 96, rect(2, 2, 92, 92, down('#4a2470ed', '#2a1a4ff2'), 24, outlined('#ffb8d8b3', 2.5)));

/**
 * Only the left half of the tails and flowers is written; mirrored() repeats it about 230, half
 * the width. The tails go first so that the bar covers their inner ends, and the dark triangle
 * just beneath its edge at 64 reads as the fold. Change the width and the bar, the lines and the
 * mirror must all follow.
 */
export const banner = () =>
  drawing(
    460,
    80,
    mirrored(230, path('M4 24 H70 V74 H4 L24 49Z', down('#e8488f', '#b82a6e')) + path('M44 64 H70 V74Z', '#7d1a4a')) +
      rect(44, 6, 372, 58, down('#ff8fc0', '#f0448f'), 10) +
      stroke('M54 12 H406 M54 58 H406', '#ffe9a8', 2) +
      mirrored(230, leaf(44, 30, -120, 0.8) + leaf(44, 38, 130, 0.8) + rose(46, 34, 17, '#ffd0e2')),
  );

/**
 * The line begins with the same pink at no opacity, so it fades in from the outer edge without
 * turning grey. The halves stop at their hearts, leaving the middle free.
 */
export const flourish = () =>
  drawing(500, 30, mirrored(250, rect(0, 14, 160, 3, across('#ffd0e400', '#ffd0e4')) + heart(174, 15, 9, '#ffd0e4')));

/**
 * One feather, pointing left from its root at (200, 140), is repeated at sizes 0.55 to 1.03 and
 * turned from -20 to 34. The small ones droop and the large ones rise, each over the one before,
 * and the mirror about 300 adds the other wing.
 */
export const wings = () =>
  drawing(
    600,
    200,
    mirrored(
      300,
      all(7, i =>
        at(
          200,
          140,
          path(
            'M0 0 C-30 -26 -130 -34 -190 0 C-130 20 -40 18 0 0Z',
            across('#ffffff', '#ffc9e0'),
            outlined('#ff9cc8', 1.5),
          ),
          0.55 + i * 0.08,
          -20 + i * 9,
        ),
      ),
    ),
  );

/**
 * The hearts lean towards each other by the same 14, and the golden one comes second so that it
 * overlaps the pink.
 */
export const bond = () =>
  drawing(
    150,
    96,
    at(52, 50, shinyHeart(0, 0, 36), 1, -14) +
      at(100, 54, heart(0, 0, 31, gilt, outlined('#ffffff', 0.7)), 1, 14) +
      sparkle(134, 16, 11),
  );

export const arrow = () => drawing(44, 26, path('M2 9 H24 V2 L42 13 24 24 V17 H2Z', across('#ffb8d8', '#ff5fa2')));
export const barBack = () => drawing(40, 28, rect(1, 1, 38, 26, '#1c1038', 9, outlined('#ffb8d8', 1.5)));
export const tokenBed = () => drawing(326, 40, rect(0, 0, 326, 40, '#22143f', 20));
export const barFill = () => drawing(144, 22, rect(0, 0, 144, 22, rosy, 3) + rect(2, 3, 140, 5, '#ffffff66', 2));
/**
 * Gives back a function rather than a drawing, so a tag with its tone chosen can be used like the
 * other pieces, which are drawn only when called.
 */
export const tag = (tone: 'rose' | 'grape') => () =>
  drawing(92, 42, rect(2, 2, 88, 38, gloss[tone][2], 14, outlined(gloss[tone][0], 2)));
/**
 * Dark but not solid, so that whatever it covers can still be made out.
 */
export const lockedVeil = () => drawing(118, 68, rect(0, 0, 118, 68, veil(colour.night, 0.62), 8), { scale: 1 });
export const mote = () => drawing(32, 32, glow(16, 16, 16, '#fff3d6', 0.9) + sparkle(16, 16, 9));

/**
 * The thread meets both edges at the same height, 4, so charms set side by side join into a
 * garland. It sags to 9 in the middle, which is where the short cord has to start.
 */
export const charm = () =>
  drawing(
    44,
    64,
    stroke('M0 4 Q22 14 44 4 M22 9 V26', '#ffe9c9', 1.6) +
      glow(22, 38, 22, '#ffd9a8', 0.7) +
      heart(22, 37, 11, down('#fff6e0', '#ffb0cf')),
  );

/**
 * The glow is painted before the paper, so it shines around the lantern without washing out its
 * colours.
 */
export const lantern = () =>
  drawing(
    44,
    60,
    glow(22, 32, 22, '#ffd98a', 0.7) +
      path('M8 16 C8 2 36 2 36 16 L31 48 H13Z', down('#ff9f8a', '#ffe9a8')) +
      oval(22, 48, 9, 3, '#fffbe0'),
  );

// The entries on her page

const entry = (tone: string, thing: string) => () =>
  drawing(
    100,
    100,
    circle(50, 52, 46, veil(colour.night, 0.3)) +
      circle(50, 48, 45, radial('#ffffff', `${shade(tone, 0.7)} 60`, shade(tone, 0.3)), outlined(gilt, 4)) +
      at(50, 46, thing) +
      sparkle(82, 70, 7),
  );

/**
 * Like the things in the other entries, the book is drawn around (0, 0) and must stay within the
 * disc's radius of 45. The pages are mirrored, but the writing is not: lines fill the left page
 * only, and the right one is kept for the heart.
 */
export const storyEntry = entry(
  '#b06bff',
  path('M-33 -16 H33 V24 H6 Q0 30 -6 24 H-33Z', '#8a4fe0') +
    mirrored(
      0,
      path('M0 -16 C8 -25 20 -24 29 -21 V18 C20 15 8 15 0 22Z', down('#ffffff', '#ffeedd'), outlined('#d9b8f0', 1)),
    ) +
    stroke('M-23 -11 Q-14 -14 -6 -9 M-23 -2 Q-14 -5 -6 0 M-23 7 Q-14 4 -6 9', '#c9a8f0', 2) +
    heart(15, -3, 9, rosy) +
    path('M2 20 H9 V34 L5.5 30 2 34Z', colour.rose),
);

/**
 * The glow comes after the glass and before the stars, so the bottle seems lit from within while
 * the stars stay crisp. The ribbon is last, to lie around the neck.
 */
export const wishEntry = entry(
  '#3fc1ff',
  rect(-10, -35, 20, 12, down('#e8b482', '#b97a45'), 3) +
    path(
      'M-11 -25 H11 V-18 C34 -8 30 30 12 30 H-12 C-30 30 -34 -8 -11 -18Z',
      down('#b8ecff', '#5f8ff0'),
      outlined('#ffffff', 2.5),
    ) +
    glow(0, 8, 22, '#fff6cf') +
    star(0, 7, 14, gilt) +
    star(-14, 21, 5, '#ffd0e6') +
    star(14, 20, 5, '#ffffff') +
    stroke('M-12 -21 H12 l9 8', colour.rose, 3.5),
);

/**
 * Skirt and bodice are separate shapes that meet at about -5; the golden belt from -7 to -2 is
 * painted last to hide the seam.
 */
export const fashionEntry = entry(
  '#ff7fb0',
  stroke('M-8 -30 V-20 M8 -30 V-20', wine, 2) +
    path('M-9 -5 H9 C20 4 28 16 31 25 C14 35 -14 35 -31 25 C-28 16 -20 4 -9 -5Z', rosy) +
    stroke('M-28 24 C-12 33 12 33 28 24 M-5 0 L-12 27 M5 0 L12 27', '#ffffffb3', 2) +
    path('M-13 -21 Q-6 -26 0 -19 Q6 -26 13 -21 L9 -4 H-9Z', '#e8488f') +
    rect(-11, -7, 22, 5, gilt, 2),
);

/**
 * The ears are painted before the head and the eyes after it. The window behind them is laid on
 * the cabinet first, leaving its lower part free for the button and the slot.
 */
export const dollEntry = entry(
  '#2fcf9a',
  rect(-25, -32, 50, 64, rosy, 8) +
    rect(-20, -22, 40, 36, down('#e6f9ff', '#9fdcf5'), 4) +
    stroke('M0 -22 V-14 M-8 -5 Q-9 -14 0 -14 Q9 -14 8 -5', '#6b5aa0', 2.5) +
    mirrored(0, circle(7, -1, 3.5, '#e0a060')) +
    circle(0, 6, 8.5, '#f0b878') +
    mirrored(0, circle(3, 5, 1.2, colour.ink)) +
    circle(-10, 22, 4, '#ffe184') +
    rect(2, 19, 16, 7, wine, 2),
);

/**
 * The awning widens downwards: each strip is 10 wide at the top and 12.4 at the bottom, so 50
 * becomes 62 and neighbours still meet. The arc's radius of 6.2 is half of 12.4, which makes every
 * scallop a half circle; the three numbers must change together. The rail covers the upper ends.
 */
export const shopEntry = entry(
  '#ffb82e',
  rect(-25, -10, 50, 38, down('#c9a8ff', '#8a5fe8'), 4) +
    rect(-18, 0, 36, 22, '#fff6e0', 3) +
    star(0, 12, 10, gilt, outlined('#d9952e', 1)) +
    all(5, i =>
      path(`M${-25 + i * 10} -27 h10 L${-19 + i * 12.4} -8 a6.2 6.2 0 0 1 -12.4 0Z`, i % 2 ? '#ffffff' : colour.rose),
    ) +
    rect(-27, -30, 54, 5, wine, 2),
);

/** Writing paper with pressed flowers. */
export const letterPaper = () =>
  drawing(
    640,
    400,
    rect(0, 0, 640, 400, down('#fffaf5', '#ffe9f3')) +
      glow(120, 200, 260, '#ffc2dd', 0.6) +
      all(9, i => heart(40 + ((i * 233) % 600), 20 + ((i * 97) % 370), 8 + (i % 3) * 4, '#ffd3e459')) +
      heart(570, 150, 46, '#ffdcec80') +
      posy(618, 22, 1.2, 90),
  );

// Her skills, in the order of her wishes

const skillSigns: [tone: string, sign: string][] = [
  [
    '#b06bff',
    at(-10, -2, shinyHeart(0, 0, 19), 1, -14) + at(13, 6, heart(0, 0, 16, gilt, outlined('#ffffff', 0.7)), 1, 14),
  ],
  [
    '#3fa0f0',
    stroke('M-9 14 V-17 L19 -23 V8 M-9 -9 L19 -15', '#ffffff', 5) + heart(-16, 16, 11, rosy) + heart(12, 10, 11, gilt),
  ],
  [
    '#25b48d',
    stroke('M0 -26 V22 a6 6 0 0 1 -12 0', '#ffffff', 4) +
      path('M-29 2 C-27 -32 27 -32 29 2 q-10 -9 -19 0 q-10 -9 -20 0 q-9 -9 -19 0Z', rosy, outlined('#ffffff', 2)) +
      heart(13, 16, 8, gilt),
  ],
  [
    '#5a4ad0',
    all(10, i => at(0, -6, stroke('M0 -9 V-21', i % 2 ? '#ffe184' : '#ff9cc8', 3), 1, i * 36)) +
      star(0, -6, 7, '#ffffff') +
      all(5, i => rect(i * 10 - 24, 22 - (i % 2) * 6, 8, 8 + (i % 2) * 6, '#d9c6ff', 1)),
  ],
  [
    '#ff8f3d',
    stroke('M-24 6 C-28 -36 28 -36 24 6', '#ffffff', 5) +
      mirrored(0, rect(18, -2, 12, 24, down('#b79bff', '#7646ff'), 6, outlined('#ffffff', 2))) +
      shinyHeart(0, 6, 14),
  ],
];

/**
 * Counts from 0, in the order of the list above, whose signs are all drawn around (0, 0).
 */
export function skillSign(index: number) {
  // The list has five entries, so the index must lie between 0 and 4. Beyond that there is nothing
  // to unpack and the call throws.
  const [tone, sign] = skillSigns[index];
  // With half its outline the disc reaches 44 + 2.5 = 46.5 from the centre, which stays inside the
  // canvas's 48.
  const disc = circle(48, 48, 44, radial(shade(tone, 0.45), tone), outlined(gilt, 5));
  return drawing(96, 96, disc + at(48, 47, sign) + sparkle(78, 18, 9));
}
