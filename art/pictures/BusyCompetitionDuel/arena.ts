/** The top floor of a tower at night, with a boxing ring where the conference table stood. */
import {
  across,
  circle,
  down,
  drawing,
  group,
  outlined,
  oval,
  path,
  place,
  radial,
  random,
  rect,
  stroke,
  text,
  times,
} from '../../drawing';
import { bust } from '../../figures/figure';
import { golden } from '../../opponents';
import { colour, deep, gloss, shade, veil } from '../../palette';
import { stranger } from '../../people';
import { skyline, stars } from '../../scenes';
import { all, bothSides, turned } from '../../shapes';
import { star } from './things';

/** The player's corner and the opponent's. */
export type Corner = 'rose' | 'sky';
/**
 * The index decides the side: `inCorners` mirrors index 0, so rose stands on the left and sky on
 * the right. `arena` also picks the colour of its flashes by this index, and both must agree.
 */
const corners: Corner[] = ['rose', 'sky'];

/** Drawn to the right of the middle for "sky", and mirrored for "rose". */
const inCorners = (draw: (corner: Corner) => string) =>
  corners.map((corner, i) => group(`translate(360 0) scale(${i ? 1 : -1} 1)`, draw(corner))).join('');

function view() {
  // One generator serves the stars and then both skylines, so adding or swapping a call changes
  // what the later ones draw.
  const next = random('duel');
  // Painted from far to near: sky, stars, the paler skyline, the darker one with lit windows, then
  // the window bars and the glare on the glass. The sky ends at 660, and the ring's dark base
  // starts at 630, so no gap shows between them.
  return (
    rect(0, 0, 720, 660, down('#1a1048', '#4a2a98 45', '#c85aa8 85', '#ffa8a0')) +
    stars(next, 60, 330) +
    skyline(next, 600, 290, '#6a45b8', null, 52) +
    skyline(next, 630, 230, '#3f2888', '#ffe9a8', 66) +
    stroke('M120 0 V640 M280 0 V640 M440 0 V640 M600 0 V640 M0 214 H720', '#1f1450', 7) +
    path('M150 214 h50 l-70 300 h-10 v-200z M480 214 h70 l-110 420 v-240z', '#ffffff10')
  );
}

/** The two companies' share prices, at each other's throats. */
function chart() {
  // The wide, translucent stroke under the thin one makes the line glow. The arrowhead is placed
  // by hand at the end of `way`: the rose line ends at 414 338 and its head sits at 416 335,
  // turned 38 degrees to follow the last stretch. Whoever moves a line's end must move the head as
  // well.
  const price = (corner: Corner, way: string, [x, y, turn]: number[]) =>
    stroke(way, veil(gloss[corner][1], 0.35), 12) +
    stroke(way, gloss[corner][0], 4.5) +
    turned(x, y, turn, path('M0 -13 L10 6 H-10Z', gloss[corner][0]));
  // Shrinking to 0.75 would pull the panel to the left, and the shift of 90 puts its middle back:
  // 360 * 0.75 + 90 = 360. Its height then runs from 205 to 299.5.
  return group(
    'translate(90 -32) scale(0.75)',
    rect(284, 316, 152, 126, down('#160c4000', '#160c4080'), 12, outlined('#b9aedc59', 2)) +
      stroke(
        all(4, i => `M292 ${336 + i * 30} H428`),
        '#ffffff1f',
        1.5,
      ) +
      price('rose', 'M296 428 L314 402 L330 416 L366 372 L380 384 L414 338', [416, 335, 38]) +
      price('sky', 'M424 428 L408 410 L394 420 L354 366 L340 378 L306 340', [304, 337, -40]),
  );
}

/**
 * The coordinates count from the middle of the picture, as `inCorners` requires. The cloth from
 * 226 to 326 lands on 586 to 686 for sky, and mirrored on 34 to 134 for rose.
 */
function banner(corner: Corner) {
  const [light, main, dark] = gloss[corner];
  return (
    path('M226 20 H326 V176 L276 208 L226 176Z', across(dark, main, dark), outlined('#ffd76a', 3)) +
    stroke('M236 164 L276 190 L316 164', '#ffd76a', 3) +
    circle(276, 100, 34, veil(light, 0.35), outlined('#ffe9a8', 3)) +
    (corner === 'rose'
      ? turned(276, 101, 0, star(24))
      : turned(
          276,
          100,
          0,
          path('M-14 -16 H14 L24 -4 L0 22 L-24 -4Z', down('#ffffff', light), outlined(dark, 2)) +
            stroke('M-24 -4 H24 M-8 -4 L0 20 L8 -4', dark, 1.5),
        ))
  );
}

/**
 * Eighteen zigzags of 40 fill the width of 720 exactly: the last goes up to 700 and comes down at
 * 720. The lamps at 60 and 660 lie equally far from the middle.
 */
const truss =
  stroke(`M0 6 H720 M0 26 H720 M0 26 ${all(18, i => `L${i * 40 + 20} 6 L${i * 40 + 40} 26`)}`, '#8f82c8', 3) +
  [60, 660]
    .map(
      x => circle(x, 22, 44, radial('#fff6cfcc', '#fff6cf00')) + circle(x, 20, 16, '#fffbe6', outlined('#4a3a7a', 6)),
    )
    .join('');

/** The boards of directors watch from behind the ropes. */
const directors = all(11, i => {
  // The first five wear rose, the last five sky, and the one in the middle grape, so the sides
  // match those of the ring. The name passed in carries the index, which keeps the eleven apart.
  const look = stranger(`director ${i}`, i % 3 !== 1, {
    outfit: 'smart',
    main: gloss[i < 5 ? 'rose' : i > 5 ? 'sky' : 'grape'][2],
  });
  // With a width of 112 and a step of 66 the busts overlap, and later ones cover their left
  // neighbours. The middles run from 30 to 690, with number 5 at 360. Odd ones sit 10 lower, which
  // breaks up the row.
  return place(bust(look, 360, 440, 520), i * 66 - 26, 506 + (i % 2) * 10, 112);
});

function ring() {
  // A quadratic curve reaches only half way to its control point, so a rope at 566 sags by 8, to
  // 574, in the middle. The thinner stroke 3 below is its shaded underside.
  const rope = (y: number) =>
    stroke(`M44 ${y} Q360 ${y + 16} 676 ${y}`, '#ffffff', 6) +
    stroke(`M44 ${y + 3} Q360 ${y + 19} 676 ${y + 3}`, '#b9a0e8', 2);
  // These ropes run from the post towards the viewer and spread as they come nearer: from 566, 596
  // and 626 they drop to 596, 652 and 708. They end at 380 from the middle, past the picture's
  // edge at 360, so no loose end shows. The post is painted after them to hide where they start.
  const post = (corner: Corner) =>
    [566, 596, 626].map((y, i) => stroke(`M316 ${y} L380 ${y + 30 + i * 26}`, gloss[corner][0], 7)).join('') +
    rect(302, 544, 28, 116, across(...gloss[corner]), 11) +
    circle(316, 540, 11, golden);
  // The floor comes first, then its markings, the far ropes, the posts and last the front edge
  // with its lamps. "VS" is squashed to about a third of its height so that it seems to lie flat
  // on the canvas.
  return (
    rect(0, 630, 720, 60, '#24144f') +
    path('M40 648 H680 L800 800 H-80Z', down('#a88ae8', '#efe0ff')) +
    inCorners(corner => oval(180, 746, 190, 54, radial(veil(gloss[corner][1], 0.6), veil(gloss[corner][1], 0)))) +
    oval(360, 716, 130, 36, 'none', outlined('#ffffffb3', 4)) +
    group('translate(360 716) scale(1 0.34)', text(0, 44, 'VS', 128, '#ffffffc0')) +
    [566, 596, 626].map(rope).join('') +
    inCorners(post) +
    rect(0, 796, 720, 90, down('#5a2fc0', '#24144f')) +
    rect(0, 792, 720, 8, golden) +
    all(
      24,
      i => circle(15 + i * 30, 810, 10, radial('#fff3b0b3', '#fff3b000')) + circle(15 + i * 30, 810, 3, '#fffbe6'),
    )
  );
}

export function arena() {
  const next = random('stalls');
  // Even ones fall in the left half in rose, odd ones in the right half in sky. The three `next()`
  // calls give x, y and radius in that order. With 0.5 for all three, an even flash sits at 180,
  // 1040 with radius 19.
  const flashes = times(26, i => {
    const tone = gloss[corners[i % 2]][0];
    return circle(
      (i % 2) * 360 + next() * 360,
      930 + next() * 220,
      8 + next() * 22,
      radial(veil(tone, 0.45), veil(tone, 0)),
    );
  });
  // Painted from back to front. The dark band from 440 dims the directors, so that the fighters'
  // area stands out. The ring must follow the lower background: its front edge reaches down to
  // 886, while that background starts at 880 and would cut it off.
  return drawing(
    720,
    1280,
    view() +
      chart() +
      inCorners(banner) +
      truss +
      directors +
      rect(0, 440, 720, 210, down('#2a1a4f00', '#2a1a4f73 40', '#2a1a4fb3')) +
      inCorners(corner =>
        oval(180, 540, 170, 250, radial(veil(shade(gloss[corner][0], 0.5), 0.8), veil(gloss[corner][0], 0))),
      ) +
      rect(0, 880, 720, 400, down('#24144f', '#5a35a8 55', '#1a0f38')) +
      ring() +
      flashes.join(''),
  );
}

/**
 * The light widens from 20 at the top to the full 340 at the foot and fades from an opacity of 0.4
 * to nothing, so its lower edge leaves no line.
 */
export const beam = () =>
  drawing(340, 860, path('M160 20 H180 L340 860 H0Z', down('#fff6cf66', '#fff6cf1f 60', '#fff6cf00')), { scale: 0.5 });

/** A company's staff from behind, with glow sticks and a placard. */
export function fans(corner: Corner) {
  const [light, main, dark] = gloss[corner];
  // Named after the corner, so the two crowds hold up their arms at different angles.
  const next = random(corner);
  const fan = (x: number, y: number, tone: string, i: number) => {
    const glowStick = stroke('M0 -58 V-96', veil(main, 0.4), 17) + stroke('M0 -58 V-96', shade(light, 0.4), 7);
    // Takes one random number per fan, for a tilt between -6 and 24 degrees. The glow stick lies
    // inside the turned group, just beyond the end of the arm, and so follows the hand.
    const arm = turned(x + 30, y + 44, next() * 30 - 6, glowStick + stroke('M0 0 V-56', tone, 15));
    // Chosen by `i % 3`: nothing, a bun above the head, or bunches on both sides. The bun is
    // already placed at x and y, but the bunches are mirrored around 0 and have to be moved to the
    // head afterwards, hence the condition below.
    const hair = ['', circle(x, y - 30, 13, tone), bothSides(oval(28, 12, 9, 22, tone))][i % 3];
    return (
      arm +
      rect(x - 44, y + 26, 88, 130, down(tone, deep(tone, 0.3)), 34) +
      (i % 3 === 2 ? turned(x, y, 0, hair) : hair) +
      circle(x, y, 28, tone) +
      stroke(`M${x - 22} ${y - 15} a27 27 0 0 1 44 0`, veil(light, 0.7), 2.5)
    );
  };
  const placard = turned(
    190,
    62,
    corner === 'rose' ? -6 : 6,
    stroke('M0 20 V110', '#8f6fc0', 7) +
      rect(-82, -30, 164, 60, down('#ffffff', shade(light, 0.5)), 10, outlined(main, 4)) +
      text(0, 12, corner === 'rose' ? '老板加油' : '赢了加薪', 32, dark),
  );
  // The placard comes first, so heads and arms cover its pole. The back row passes `i + 1` and the
  // front row `i`, which gives the hair orders 1, 2, 0, 1 and 0, 1, 2, 0, so no one stands behind
  // the same hair. The front row is darker and lower, and the bodies run out of the picture below.
  return drawing(
    380,
    290,
    placard +
      all(4, i => fan(50 + i * 84, 136 + (i % 2) * 10, '#3a2278', i + 1)) +
      all(4, i => fan(46 + i * 90, 204 - (i % 2) * 10, '#1c1042', i)),
  );
}

/**
 * `bothSides` mirrors around x 0, so the group is first moved to the middle at 170. The bulbs at
 * 146 thus land on 24 and 316, on the board's two sides.
 */
export const scoreboard = () =>
  drawing(
    340,
    196,
    stroke('M70 0 V30 M270 0 V30', '#b9aedc', 5) +
      rect(8, 26, 324, 162, down('#4a2fa0', '#24144f'), 28, outlined('#ffd76a', 5)) +
      rect(76, 116, 188, 58, '#120930', 14, outlined('#6a4fc0', 2)) +
      group(
        'translate(170 0)',
        bothSides(
          all(
            5,
            i =>
              circle(146, 55 + i * 26, 9, radial('#fff3b0cc', '#fff3b000')) + circle(146, 55 + i * 26, 3.5, '#fffbe6'),
          ) + turned(119, 146, 0, star(12)),
        ),
      ),
  );

export function cornerPlate(corner: Corner) {
  const [light, , dark] = gloss[corner];
  return drawing(
    344,
    120,
    rect(2, 2, 340, 116, down(deep(dark, 0.25), deep(dark, 0.7)), 22, outlined(light, 3)) +
      rect(10, 7, 324, 34, down('#ffffff33', '#ffffff00'), 16),
  );
}

/**
 * The large square has no fill, so whatever lies beneath shows through. "Lv" stands at the left of
 * the small plate, which leaves its right half free.
 */
export const portraitFrame = () =>
  drawing(
    96,
    108,
    rect(3, 3, 90, 90, 'none', 16, outlined('#ffd76a', 5)) +
      rect(10, 81, 76, 25, colour.night, 12, outlined('#ffd76a', 2)) +
      text(28, 100, 'Lv', 16, '#ffe184'),
  );
