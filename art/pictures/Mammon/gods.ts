/** The five gods. Each stands on (0, 425), with his face around (0, 165). */
import { circle, down, drawing, outlined, oval, path, radial, rect, stroke, text, times } from '../../drawing';
import { deep, shade, veil } from '../../palette';
import { all, at, bothSides, flipped, gleam, twinkle } from '../../shapes';
import { bowl, bronze, carp, coin, cord, gilt, ingot, lacquer, sceptre } from './treasures';

const ink = '#4a1410';
/**
 * The common outline for bodies, cloth and hair; trim below is the thinner bronze one for gilt and
 * ornaments.
 */
const line = outlined(ink, 3);
const trim = outlined(bronze, 2.5);
const black = down('#4a3550', '#1f1426');
const white = down('#ffffff', '#e2dcec');
/**
 * This has to stay a plain colour, because face, nose and hand work out their darker and lighter
 * tones from it with deep and shade. Black and white above are made by down and serve as fills
 * only.
 */
const fair = '#ffdfc2';

/**
 * The ears come first so that the head covers their inner edges. The head spans 92 to 238 in
 * height and 78 to either side, and hats, beards and mouths are fitted to those numbers. Callers
 * add the features afterwards, or the head would hide them.
 */
const face = (skin: string) =>
  bothSides(
    path('M72 146 Q96 140 93 170 Q96 204 82 204 Q70 200 70 180Z', skin, line) +
      stroke('M82 158 q6 8 0 20', deep(skin, 0.25), 3),
  ) +
  path(
    'M0 92 C56 92 76 124 78 166 C86 216 46 238 0 238 C-46 238 -86 216 -78 166 C-76 124 -56 92 0 92Z',
    down(shade(skin, 0.25), skin),
    line,
  ) +
  bothSides(oval(52, 191, 21, 15, radial('#ff6f6fb0', '#ff6f6f00')));

const nose = (skin: string) => oval(0, 183, 11, 8, deep(skin, 0.12)) + oval(-3, 180, 4, 2.5, '#ffffff90');
const smilingEyes = bothSides(stroke('M19 168 Q33 151 48 167', ink, 5));
/**
 * The two eyes are listed by position instead of being mirrored, so that the large glint sits on
 * the left and the small one on the right in both. A mirror image would turn the glints of one eye
 * around.
 */
const openEyes = [-33, 33]
  .map(
    x =>
      oval(x, 167, 13, 16, down('#2a0e0a', '#9a4a1a'), line) +
      circle(x - 4, 161, 5.5, '#ffffff') +
      circle(x + 5, 174, 2.5, '#ffffff'),
  )
  .join('');
/**
 * Drawn about its own origin and then moved down to the given height, from which it reaches 25
 * further. Where there is a beard, the mouth has to follow it to stay visible; moustaches come
 * after the mouth and hang over its upper edge.
 */
const laugh = (y = 200) =>
  at(
    0,
    y,
    path('M-21 0 Q0 5 21 0 Q17 25 0 25 Q-17 25 -21 0Z', '#9a1626', line) +
      oval(0, 18, 10, 5.5, '#ff8a96') +
      path('M-16 3 Q0 7 16 3 L14 8 Q0 11 -14 8Z', '#ffffff'),
  );

/**
 * Call this after the thing being held, as the gods below do, so that the fingers close over it.
 * The skin has to be passed for anyone who isn't fair; the warrior does so.
 */
const hand = (x: number, y: number, skin = fair) =>
  circle(x, y, 17, skin, line) + stroke(`M${x - 5} ${y + 4} v10 M${x + 4} ${y + 4} v10`, deep(skin, 0.3), 2);
const swirl = stroke('M-14 6 q-8 -10 2 -14 q4 -12 15 -4 q13 -2 11 10 q-4 9 -13 3 q-3 -6 3 -7', '#ffd76a', 2.6);

/** A wide robe with waves on its hem, over black boots. */
const robe = (cloth: string) =>
  bothSides(path('M14 404 H66 Q84 410 78 426 H14Z', black, line) + rect(14, 422, 66, 7, '#fff6e8', 3, line)) +
  path('M-54 222 Q-104 290 -108 400 Q0 424 108 400 Q104 290 54 222Z', cloth, line) +
  all(7, i =>
    [17, 11, 5]
      .map((r, k) =>
        path(
          `M${i * 30 - 90 - r} ${408 - Math.abs(i - 3) * 3} a${r} ${r * 1.3} 0 0 1 ${2 * r} 0Z`,
          k % 2 ? '#fff3d0' : '#2c8fb8',
          outlined(bronze, 1.2),
        ),
      )
      .join(''),
  ) +
  cord('M-106 400 Q0 423 106 400', '#ffc83a', 6) +
  bothSides(at(72, 362, swirl, 0.9)) +
  path('M-26 330 H26 L30 388 L0 402 L-30 388Z', gilt, trim) +
  text(0, 380, '福', 32, '#b3141f') +
  cord('M-92 322 Q0 352 92 322', '#ffc83a', 15) +
  [-60, -30, 0, 30, 60]
    .map(x => rect(x - 8, 331 - (x * x) / 560, 16, 12, '#3cc993', 3, outlined('#0b5f45', 1.5)))
    .join('') +
  cord('M-50 228 Q0 278 50 228', '#ffc83a', 10);

/** The arm on the right of the picture: bent before the chest, or lifted. */
const bentArm = (cloth: string) =>
  path('M56 226 Q116 240 130 306 Q134 356 98 366 Q62 350 58 284 Q74 274 76 266Z', cloth, line) +
  cord('M60 282 Q60 344 96 362', '#ffc83a', 8) +
  at(104, 304, swirl, 0.9);
/**
 * The sleeve's upper corner is at (122, 222), so the hand that goes with it belongs close by:
 * (141, 232) for the elder. Flipped to the other side, the same arm takes the scholar's hand at
 * (-140, 218).
 */
const liftedArm = (cloth: string) =>
  path('M56 226 Q92 240 122 222 Q160 250 152 318 Q112 336 80 292Z', cloth, line) +
  cord('M124 222 Q160 252 151 316', '#ffc83a', 8) +
  at(114, 280, swirl, 0.9);

/**
 * The ribbon swings out as far as the edge of the figure. It is the first thing its two wearers
 * paint, so that the body covers its middle. The tone must be a plain colour, since the outline is
 * darkened from it.
 */
const sash = (tone: string) =>
  bothSides(
    cord('M0 66 C110 50 164 120 138 196 C120 250 186 270 172 330 Q162 366 186 384', tone, 11, deep(tone, 0.45)),
  );

/**
 * He wears no robe, so his arms are skin-coloured cords 28 wide, ending at (-112, 212) and (106,
 * 296), where the ingot and the carp are held. The buns of hair go in before the face and the
 * fringe after it, since the fringe has to cover the top of the head.
 */
const child = () =>
  sash('#5fe0b8') +
  bothSides(
    path('M4 330 H66 Q92 376 66 404 H18 Q0 380 4 330Z', gilt, line) +
      oval(46, 414, 30, 14, lacquer, line) +
      circle(62, 404, 7, '#fff3d0', trim),
  ) +
  path('M-46 226 Q-80 290 -66 344 Q0 366 66 344 Q80 290 46 226Z', fair, line) +
  path(
    'M-30 236 H30 Q40 276 68 296 Q54 350 0 372 Q-54 350 -68 296 Q-40 276 -30 236Z',
    lacquer,
    outlined('#ffc83a', 5),
  ) +
  at(0, 312, coin('招财进宝'), 0.85) +
  cord('M-52 246 Q-92 250 -112 212', fair, 28, ink) +
  cord('M52 246 Q92 262 106 296', fair, 28, ink) +
  stroke('M-119 232 L-94 219', '#ffc83a', 7) +
  at(-126, 166, ingot('#ff5470'), 1.15, -14) +
  hand(-114, 206) +
  at(118, 306, carp(), 1.35, 62) +
  hand(98, 304) +
  bothSides(
    circle(62, 88, 31, black, line) +
      gleam('M50 72 q12 -8 24 2') +
      cord('M38 98 Q60 122 86 112', '#ff3a48', 8) +
      path('M86 112 l26 -6 -8 20Z M86 112 l12 28 -20 -6Z', lacquer, trim),
  ) +
  face(fair) +
  path(
    'M-76 150 Q-76 86 0 86 Q76 86 76 150 Q58 116 26 114 Q22 136 0 142 Q-22 136 -26 114 Q-58 116 -76 150Z',
    black,
    line,
  ) +
  gleam('M-34 100 Q0 90 30 99') +
  circle(0, 152, 4.5, '#e0283a') +
  openEyes +
  oval(0, 186, 5, 3.5, '#f0a888') +
  laugh(198);

/**
 * Painted from back to front. The staff goes over the lifted sleeve and under the hand. The red
 * band at 180 covers the place where the two gilt circles meet, between 177 and 181. Beard, mouth
 * and moustache follow the face in that order, and the hat comes after them with its jewel on top.
 */
function elder() {
  const cloth = down('#f0a030', '#c25a14');
  return (
    robe(cloth) +
    liftedArm(cloth) +
    cord(
      'M140 424 Q130 330 142 230 Q150 160 134 124 Q122 88 152 82 Q180 86 168 112 Q158 120 152 108',
      '#9a5a2a',
      11,
      ink,
    ) +
    stroke('M144 136 Q168 138 172 158', '#e0283a', 4) +
    circle(174, 198, 21, gilt, trim) +
    circle(173, 168, 13, gilt, trim) +
    stroke('M162 180 h22', '#e0283a', 5) +
    hand(141, 232) +
    flipped(bentArm(cloth)) +
    face(fair) +
    path(
      'M-74 190 Q-60 210 -30 204 H30 Q60 210 74 190 Q84 256 40 290 Q24 322 0 332 Q-24 322 -40 290 Q-84 256 -74 190Z',
      white,
      line,
    ) +
    bothSides(stroke('M14 244 Q18 280 6 308 M44 232 Q48 256 32 278', '#c4bad6', 2.5)) +
    laugh(204) +
    bothSides(
      path('M0 192 Q34 184 52 222 Q22 218 0 202Z', white, line) +
        path('M14 142 Q42 120 64 146 Q76 162 70 184 Q58 148 14 150Z', white, outlined(ink, 2)),
    ) +
    smilingEyes +
    nose(fair) +
    path('M-76 122 Q-92 56 -40 48 Q0 26 40 48 Q92 56 76 122 Q0 96 -76 122Z', lacquer, line) +
    bothSides(at(46, 76, swirl, 0.9)) +
    cord('M-76 120 Q0 94 76 120', '#ffc83a', 13) +
    oval(0, 102, 15, 18, down('#b8ffdc', '#1fae7a'), trim) +
    at(-76, 284, ingot('#5fd08a'), 0.85, -8) +
    hand(-72, 316)
  );
}

/**
 * The wing arrives as a finished drawing, already moved to its place on the right, and is mirrored
 * together with its cord. The cord ends at (116, 84), so a wing should lie around there: the
 * scholar's coin is at (142, 74), the streamer's star at (138, 72). Both come before the cap,
 * which hides the cord's inner end.
 */
const wingedHat = (cloth: string, wing: string) =>
  bothSides(cord('M60 96 Q96 100 116 84', '#ffc83a', 7) + wing) +
  path('M-46 76 Q-52 18 0 16 Q52 18 46 76Z', cloth, line) +
  path('M-76 130 Q-80 60 0 58 Q80 60 76 130 Q0 106 -76 130Z', cloth, line) +
  cord('M-76 127 Q0 103 76 127', '#ffc83a', 12) +
  gleam('M-60 96 Q-54 76 -34 70 M-32 44 Q-28 30 -16 26');

/**
 * The four words on the scroll stand 39 apart, at 274, 313, 352 and 391, inside a strip that runs
 * from 228 to 406; a fifth would fall below it. The scroll covers part of the lifted sleeve and is
 * held by the hand painted after it.
 */
const scholar = () =>
  robe(lacquer) +
  flipped(liftedArm(lacquer)) +
  rect(-180, 228, 66, 178, lacquer, 3, outlined('#ffc83a', 4)) +
  [...'恭喜发财'].map((word, i) => text(-147, 274 + i * 39, word, 36, '#ffe98a')).join('') +
  cord('M-186 226 H-108 M-186 408 H-108', '#ffc83a', 8) +
  hand(-140, 218) +
  bentArm(lacquer) +
  face(fair) +
  path('M-24 224 Q-30 280 0 318 Q30 280 24 224Z', black, line) +
  bothSides(path('M70 200 Q78 250 52 282 Q58 240 54 220Z', black, line)) +
  laugh(202) +
  bothSides(
    path('M0 192 Q26 186 40 204 Q50 212 60 204 Q52 226 32 212 Q18 200 0 200Z', black, outlined(ink, 1.5)) +
      stroke('M18 145 Q36 134 54 146', '#2a1a30', 7),
  ) +
  smilingEyes +
  nose(fair) +
  wingedHat(lacquer, at(142, 74, coin(), 0.78)) +
  at(0, 82, ingot('#ff5470'), 0.56) +
  circle(0, 16, 11, lacquer, trim) +
  at(112, 256, sceptre('#ff5470'), 1.45, -14) +
  hand(84, 296);

function warrior() {
  // Passed to each hand, the face and the nose, so that they match; a hand without it would fall
  // back to the fair tone.
  const skin = '#d98a5c';
  // Six scales to a row, four rows: number 23 is column 5, row 3, and starts at (48, 301). They
  // are joined in reverse below, so that an upper row is painted over the one beneath it.
  const scales = times(24, i =>
    path(`M${(i % 6) * 24 - 72} ${250 + Math.floor(i / 6) * 17} a12 16 0 0 0 24 0Z`, gilt, outlined(bronze, 1.5)),
  );
  const cloth = down('#3f3a6e', '#221a40');
  // Drawn about (0, 0) and enlarged by 1.15 at (0, 356), where it covers the word that robe writes
  // on its gilt panel. It therefore has to come after the robe.
  const tiger =
    bothSides(circle(26, -24, 11, '#ffa82e', trim)) +
    oval(0, 0, 36, 30, down('#ffc04a', '#f0861a'), trim) +
    oval(0, 14, 18, 12, '#fff6e8') +
    text(0, -11, '王', 17, ink) +
    bothSides(circle(15, -2, 4.5, ink) + stroke('M35 2 h-9 M33 11 h-8 M0 12 q4 10 11 4', ink, 2.5)) +
    path('M-5 6 H5 L0 13Z', '#c4161f');
  // The two turns of 16 and 40 degrees, mirrored, make four flags behind the cape. Of the seven
  // pieces of the weapon, each is 22 high but set 21 above the last, so no gap shows. They narrow
  // from 20 to 12.8, and the shift of 0.6 per piece, half the loss in width, keeps them centred.
  return (
    bothSides(
      [16, 40]
        .map(turn =>
          at(
            30,
            250,
            cord('M0 0 V-200', '#ffc83a', 3) + path('M2 -200 L62 -160 L2 -128Z', lacquer, outlined('#ffc83a', 4)),
            1,
            turn,
          ),
        )
        .join(''),
    ) +
    path('M-60 226 Q-150 300 -146 410 H146 Q150 300 60 226Z', lacquer, line) +
    robe(cloth) +
    scales.toReversed().join('') +
    flipped(liftedArm(cloth)) +
    bentArm(cloth) +
    bothSides(path('M52 226 Q96 206 120 252 Q96 272 62 258Z', gilt, line) + circle(88, 243, 8, lacquer, trim)) +
    at(0, 356, tiger, 1.15) +
    at(
      -140,
      226,
      all(7, i => rect(-10 + i * 0.6, -46 - i * 21, 20 - i * 1.2, 22, gilt, 6, trim)) +
        cord('M0 -20 V40', '#c4161f', 9) +
        rect(-24, -28, 48, 11, gilt, 5, trim),
      1,
      -6,
    ) +
    hand(-140, 226, skin) +
    face(skin) +
    path(
      'M-78 172 Q-60 208 -28 198 H28 Q60 208 78 172 L92 214 L76 218 L78 250 L56 246 L46 276 L26 266 L0 294 L-26 266 L-46 276 L-56 246 L-78 250 L-76 218 L-92 214Z',
      black,
      line,
    ) +
    laugh(207) +
    bothSides(
      path('M0 192 Q34 186 58 196 Q40 216 0 202Z', black, outlined(ink, 1.5)) +
        path('M16 170 Q30 150 54 158 Q48 182 16 170Z', '#ffffff', line) +
        circle(33, 165, 7.5, ink) +
        circle(31, 162, 2.5, '#ffffff') +
        path('M10 156 Q34 130 70 130 Q56 150 14 161Z', '#1f1426'),
    ) +
    nose(skin) +
    path('M0 44 Q-26 14 4 4 Q36 0 44 30 Q22 18 8 46Z', lacquer, line) +
    bothSides(path('M66 128 Q108 116 112 68 Q92 88 66 84Z', gilt, line) + stroke('M78 112 Q96 104 102 88', bronze, 2)) +
    path('M-78 134 Q-82 48 0 42 Q82 48 78 134 Q40 112 0 132 Q-40 112 -78 134Z', gilt, line) +
    bothSides(stroke('M70 114 Q38 96 8 112', '#c4161f', 6) + circle(44, 74, 9, lacquer, trim)) +
    circle(0, 86, 17, lacquer, trim) +
    gleam('M-8 82 q3 -6 9 -6 M-62 92 Q-58 76 -54 72') +
    at(84, 282, bowl('#ff5470'), 0.8) +
    hand(80, 326, skin)
  );
}

/**
 * Centred on (0, 0) with its points about 34 away, so the streamer can use the one shape at three
 * scales: on the necklace, on the hat and on its wings.
 */
const star = (fill: string) => path('M0 -34 L10 -12 34 -10 16 7 21 31 0 19 -21 31 -16 7 -34 -10 -10 -12Z', fill, trim);

/** The god who is a streamer himself. */
function streamer() {
  const cloth = down('#ff5f9e', '#d9205c 50', '#8a1c8f');
  // The nine beads follow a parabola: the outer ones are at (-48, 244) and (48, 244), the middle
  // one at (0, 292), just above the star at 304. The necklace is painted after the arms so that no
  // sleeve covers it, and the dark glasses after the face, in place of eyes.
  return (
    sash('#ffd76a') +
    robe(cloth) +
    liftedArm(cloth) +
    at(
      146,
      180,
      rect(-25, -44, 50, 86, black, 9, outlined('#ffc83a', 4)) +
        rect(-19, -36, 38, 68, down('#8fe0ff', '#ff9cc8'), 4) +
        at(0, -4, ingot(), 0.36) +
        text(0, 26, 'LIVE', 13, '#c4161f'),
      1,
      10,
    ) +
    hand(138, 226) +
    flipped(bentArm(cloth)) +
    all(9, i => circle(i * 12 - 48, 292 - (i - 4) ** 2 * 3, 7, gilt, trim)) +
    at(0, 304, star(gilt), 0.7) +
    face(fair) +
    laugh(202) +
    path('M-10 236 Q0 270 10 236Z', white, outlined(ink, 2)) +
    bothSides(
      path('M0 192 Q28 184 44 196 Q54 198 56 186 Q66 210 40 210 Q18 202 0 200Z', white, outlined(ink, 2)) +
        path('M6 148 H66 Q68 184 38 184 Q10 184 6 148Z', down('#2a1a4f', '#a03fd0'), outlined('#ffc83a', 4)) +
        stroke('M0 154 H8 M66 152 L78 148', '#ffc83a', 4),
    ) +
    gleam('M-52 172 l14 -16 M-40 174 l8 -9 M22 170 l14 -15') +
    nose(fair) +
    wingedHat(cloth, at(138, 72, star(gilt), 0.95, 14)) +
    bothSides(rect(72, 136, 28, 54, gilt, 13, line) + rect(88, 148, 9, 30, '#ff5f9e', 4)) +
    at(0, 76, star(gilt), 0.8) +
    at(
      -78,
      300,
      rect(-7, -40, 14, 70, black, 6, line) +
        circle(0, -52, 21, gilt, line) +
        stroke('M-18 -58 H18 M-19 -48 H19 M-6 -70 V-34 M6 -70 V-34', '#b8650a', 1.6),
      1,
      14,
    ) +
    hand(-78, 302) +
    twinkle(-150, 160, 16, '#fff3b0') +
    twinkle(-96, 30, 11, '#fff3b0') +
    twinkle(84, 24, 14, '#fff3b0')
  );
}

/**
 * The order is the numbering: god 1 is the child, god 5 the streamer. Inserting a figure anywhere
 * but at the end renumbers those behind it.
 */
const figures = [child, elder, scholar, warrior, streamer];
/**
 * Kept in the same order as the figures and equally long, because throne picks its tone by the
 * same number.
 */
const cloudTones = ['#8fe8c8', '#8fd0ff', '#d0a8ff', '#ffc878', '#ff9cb8'];

/**
 * Moves the figure's centre line to the middle of the canvas and its soles from 425 to 429, within
 * the height of 440. Numbers start at 1; one outside 1 to 5 finds no figure and the call throws.
 */
export const god = (id: number) => drawing(400, 440, at(200, 4, figures[id - 1]()));

/**
 * Drawn about (0, 0) but lopsided: it reaches further to the right, to 108. At the throne's scale
 * of 0.72, placed at 126, that end comes to about 204 and stays inside the half width of 210.
 */
export const cloud = (tone: string) =>
  path(
    'M-62 20 Q-84 18 -76 -2 Q-70 -16 -52 -12 Q-50 -38 -22 -32 Q0 -54 24 -32 Q52 -38 54 -12 Q78 -16 78 4 Q92 14 108 8 Q92 30 56 24 Q0 36 -62 20Z',
    down('#ffffff', tone),
    outlined('#e0a030', 3),
  ) +
  stroke('M-14 10 q-16 -12 -2 -24 q16 -8 22 6 q0 12 -11 8 M-52 10 q-8 -12 6 -13 M34 12 q16 -2 12 -14', '#e0a030', 3);

/** A lotus of gold on clouds. */
export function throne(id: number) {
  const petal =
    path('M0 26 Q-34 6 0 -26 Q34 6 0 26Z', gilt, trim) + path('M0 16 Q-15 4 0 -12 Q15 4 0 16Z', veil('#e0283a', 0.75));
  const clouds = cloud(cloudTones[id - 1]);
  // The petals are painted from the outside in, so that the middle one lies on top. With i = 4 a
  // petal sits 136 out, at 80 - 20.8 = 59.2, and is turned by 36 degrees; the square lifts the
  // outer ones along the curve of the seat. The clouds come last and cover the foot.
  return drawing(
    420,
    140,
    at(
      210,
      0,
      oval(0, 40, 150, 32, gilt, trim) +
        oval(0, 37, 134, 23, lacquer) +
        [4, 3, 2, 1, 0].map(i => bothSides(at(i * 34, 80 - i * i * 1.3, petal, 1, i * 9))).join('') +
        bothSides(at(126, 104, clouds, 0.72)) +
        at(-6, 119, clouds, 0.55),
    ),
  );
}

/** A hanging board with his name from top to bottom. */
export function nameBoard(name: string) {
  // Longer names are set closer to stay on the panel, which runs from 24 to 214. Four characters
  // at 42 stand at 69, 111, 153 and 195; at 52 the last would be at 210, almost on the lower edge.
  const step = name.length > 3 ? 42 : 52;
  // Half of the name's total spacing is taken off, which keeps it centred around 132: three
  // characters stand at 80, 132 and 184, a single one at 132. An empty name leaves the board
  // blank.
  const top = 132 - (step * (name.length - 1)) / 2;
  return drawing(
    80,
    250,
    stroke('M40 0 V24', '#ffc83a', 4) +
      path('M33 218 L28 248 H52 L47 218Z', lacquer, trim) +
      path('M20 18 H60 L74 32 V206 L60 220 H20 L6 206 V32Z', gilt, trim) +
      path('M23 24 H57 L68 35 V203 L57 214 H23 L12 203 V35Z', down('#b3141f', '#6e0c18')) +
      [...name].map((word, i) => text(40, top + i * step, word, 38, '#ffeea8')).join(''),
  );
}
