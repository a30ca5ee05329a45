/** What a room is dressed with: three pieces for each place, from plain to splendid. */
import {
  across,
  circle,
  clip,
  type Drawing,
  down,
  drawing,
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
import { bust } from '../../figures/figure';
import { deep, shade } from '../../palette';
import { streamers } from '../../people';
import { all, at, blossom, crescent, flatCloud, glow, heart, mirrored, shadow, sparkle, star } from '../../shapes';

/**
 * Also imported by collection.ts, so a change here recolours pieces in both sets.
 */
export const gold = down('#fff0b0', '#e09a2f');
export const wood = down('#e0b088', '#b57c55');

// Beds, seen from their foot

interface Bedding {
  /**
   * Painted right after the shadow; mattress, pillows and quilt cover whatever reaches below y =
   * 204 in their area.
   */
  head: string;
  /**
   * Has to be a plain hex colour, not a gradient: bed passes it to shade and deep and writes a
   * stop number after it.
   */
  quilt: string;
  /**
   * Receives the centre of a spot and its index from 0 to 20, counted row by row. It may draw
   * beyond the quilt, since bed clips the result.
   */
  pattern: (x: number, y: number, i: number) => string;
  /**
   * Painted last, over the lower edge of the quilt.
   */
  foot: string;
  /**
   * Sits near (160, 212), in front of the pillows. The turned-down sheet starts at y = 232 and
   * hides what reaches lower.
   */
  cushion: string;
}

export function bed({ head, quilt, pattern, foot, cushion }: Bedding): Drawing {
  // Serves as both the clip and the painted shape, so the pattern ends exactly at the quilt's
  // edge.
  const cover = 'M44 236 H276 L310 310 V356 Q160 372 10 356 V310Z';
  // The left pillow covers x = 62 to 154; reflected about 160, the other covers 166 to 258, with a
  // gap of 12 between them.
  const pillow = rect(62, 180, 92, 50, down('#ffffff', '#e9defa'), 22, outlined('#d9c8f0', 2));
  // The layers run from back to front, and each hides the lower edge of the one before. The spots
  // form three rows of seven, 42 apart across and 30 down, with the middle row shifted by 20: i =
  // 8 is column 1 of row 1 and lands on (88, 302). The darker stop at 62 follows closely on the
  // one at 58, which gives the quilt a sharp crease there.
  return drawing(
    320,
    400,
    shadow(160, 380, 160, 20) +
      head +
      path('M54 204 H266 L290 270 H30Z', down('#efe6fb', '#ffffff')) +
      mirrored(160, pillow) +
      cushion +
      clip(
        path(cover, '#000'),
        path(cover, down(shade(quilt, 0.3), `${quilt} 58`, `${deep(quilt, 0.18)} 62`, quilt)) +
          all(21, i => pattern(26 + (i % 7) * 42 + (Math.floor(i / 7) % 2) * 20, 272 + Math.floor(i / 7) * 30, i)),
      ) +
      path('M44 232 H276 Q286 244 286 258 Q160 266 34 258 Q34 244 44 232Z', down('#ffffff', shade(quilt, 0.7))) +
      foot,
  );
}

/**
 * The curved rail is painted after the slats, and the posts after the rail, so each joint is
 * covered. The knobs share the centre line of their posts: 38 + 10 = 48 at the head and 2 + 11 =
 * 13 at the foot.
 */
const woodenBed = () =>
  bed({
    head:
      all(6, i => rect(66 + i * 33, 124, 22, 96, wood, 5)) +
      path('M44 140 Q160 72 276 140 V160 Q160 100 44 160Z', wood) +
      mirrored(160, rect(38, 116, 20, 150, wood, 8) + circle(48, 112, 14, wood)),
    quilt: '#7fc0f0',
    // Clouds and dots alternate by index, and because a row holds seven they alternate down the
    // columns too.
    pattern: (x, y, i) => (i % 2 ? flatCloud(x, y, 0.26) : circle(x, y, 4, '#fff3b0')),
    cushion: star(160, 212, 28, down('#fff3a6', '#ffc94d'), outlined('#ffd76a', 6)),
    foot: rect(10, 344, 300, 28, wood, 8) + mirrored(160, rect(2, 310, 22, 76, wood, 8) + circle(13, 306, 13, wood)),
  });

/**
 * The translucent drape is drawn for the left side, starts on the axis x = 160 and goes first, so
 * the headboard stands before it. The beads at the foot run from x = 22 to 297 and overlap, being
 * 32 wide but 25 apart.
 */
const princessBed = () =>
  bed({
    head:
      mirrored(
        160,
        path('M160 30 C120 60 30 90 14 300 H70 C70 170 120 100 160 60Z', across('#ffd9eae6', '#ffffffb0', '#ffb9d9d9')),
      ) +
      path(
        'M50 230 V150 Q50 120 90 122 Q110 84 160 96 Q210 84 230 122 Q270 120 270 150 V230Z',
        down('#ffb3d4', '#f57fb0'),
        outlined('#ffe08a', 7),
      ) +
      all(9, i => circle(84 + i * 19, 140 + (i % 2) * 22, 3.5, '#fff6e0')) +
      path('M126 50 L120 14 142 30 160 4 178 30 200 14 194 50Z', gold, outlined('#d98a1f', 2)) +
      circle(160, 36, 6, '#ff4f97'),
    quilt: '#ff8fbf',
    pattern: (x, y) => blossom(x, y, 9, '#ffffff'),
    cushion: heart(160, 212, 28, down('#ff7f9f', '#e6336b')),
    foot:
      all(12, i => circle(22 + i * 25, 362, 16, down('#ffffff', '#ffe0ee'))) +
      stroke('M12 348 Q160 362 308 348', '#ffe08a', 6),
  });

/**
 * The sparkles are scattered by multiplying and taking the remainder, so their places are fixed: i
 * = 1 gives (177, 103) and i = 3 gives (161, 161). Their sizes cycle through 4, 7 and 10.
 */
const galaxyBed = () =>
  bed({
    head:
      glow(150, 140, 140, '#ffe9a8', 0.6) +
      circle(160, 150, 104, down('#2a1a78', '#6a45d6')) +
      all(8, i => sparkle(130 + ((i * 47) % 110), 74 + ((i * 29) % 90), 4 + (i % 3) * 3)) +
      crescent(156, 146, 122, slant('#fffbd9', '#ffc94d')) +
      stroke('M190 32 V78', '#ffe58a', 2) +
      star(190, 92, 17, gold),
    quilt: '#5540cc',
    pattern: (x, y, i) => (i % 2 ? star(x, y, 8, '#ffe58a') : sparkle(x, y, 6, '#b9ecff')),
    cushion:
      circle(160, 212, 22, slant('#9fe8ff', '#8f6bff')) +
      at(160, 212, oval(0, 0, 36, 8, 'none', outlined('#ffe9b0', 4)), 1, -18),
    foot: all(5, i => flatCloud(62 + i * 50, 368 + (i % 2) * 8, 1, down('#ffffff', '#d0c2ff'))),
  });

// Toys

export const toy = (svg: string) => drawing(170, 180, shadow(85, 168, 76) + svg);

function teddy() {
  const fur = radial('#f0c08f', '#d9975f');
  // Ear and arm form a group of their own because they belong behind the body and the head; front
  // holds the parts that go before them.
  const half = circle(48, 28, 19, fur) + circle(49, 29, 10, '#ffd9c4') + at(42, 112, oval(0, 0, 15, 28, fur), 1, 32);
  // The bow's half ends on the axis x = 85, so the two halves touch there, and the round knot
  // painted last covers the point where they meet.
  const front =
    oval(46, 150, 25, 21, fur) +
    oval(44, 151, 13, 13, '#ffe6d0') +
    circle(67, 54, 5, '#4a2c2c') +
    circle(65.5, 52, 1.8, '#ffffff') +
    oval(56, 70, 8, 5, '#ff8f9f80') +
    path('M85 100 L60 88 V114Z', '#ff5f97', outlined('#ff5f97', 5));
  // The order makes the depth: half, body, belly, head, front, then the muzzle with nose and
  // mouth. Moving half further down would put the ears and arms on top of the fur.
  return toy(
    mirrored(85, half) +
      oval(85, 126, 42, 42, fur) +
      oval(85, 132, 25, 27, '#ffe6d0') +
      oval(85, 56, 47, 42, fur) +
      mirrored(85, front) +
      oval(85, 71, 19, 15, '#ffe6d0') +
      oval(85, 65, 7, 5, '#4a2c2c') +
      stroke('M85 68 V75 M77 76 q8 7 16 0', '#4a2c2c', 2) +
      circle(85, 101, 7, '#d42f78'),
  );
}

/**
 * Here x and y are the centre of the note's head. The stem rises 22 from its right side and the
 * flag ends 16 right of x, so leave that much room in the frame.
 */
const note = (x: number, y: number, tone: string) =>
  oval(x, y, 7, 5.5, tone) + stroke(`M${x + 6} ${y} v-22 q8 2 10 10`, tone, 3);

/**
 * Painted from the back: lid, mirror, turntable, dancer, then the front of the box. The box starts
 * at y = 114 and hides the lower part of the turntable, which reaches 119, so the dancer seems to
 * rise out of it.
 */
const musicBox = () =>
  toy(
    path('M30 112 V44 Q85 -4 140 44 V112Z', down('#ff9cc8', '#e0568f'), outlined('#ffe08a', 4)) +
      oval(85, 68, 40, 38, slant('#f0fbff', '#b9d8f5'), outlined('#ffe9b0', 3)) +
      oval(85, 112, 30, 7, gold) +
      stroke('M85 88 V110 M86 90 l12 8 -12 5 M81 66 q-14 -16 0 -26 M89 66 q14 -16 0 -26', '#ffd0b8', 4) +
      path('M80 62 h10 l1 16 q20 2 24 12 H55 q4 -10 24 -12Z', down('#ffffff', '#ffb3d9')) +
      circle(85, 54, 8, '#ffd9c4') +
      circle(85, 45, 5, '#8a4b47') +
      rect(20, 114, 130, 50, down('#ff8fbf', '#d4437f'), 9, outlined('#ffe08a', 4)) +
      heart(85, 139, 13, gold) +
      mirrored(85, circle(34, 167, 7, gold) + blossom(46, 139, 10, '#ffffff')) +
      stroke('M152 138 h10 v-14', '#e09a2f', 5) +
      note(12, 62, '#8f6bff') +
      note(150, 34, '#3fc1ff'),
  );

function luckyCat() {
  const coat = radial('#ffffff', '#ffffff 60', '#eadff5');
  // Kept apart from cheek because the ear goes behind the head and the cheek in front of it.
  const half = path('M42 42 L44 8 72 24Z', '#ffffff', outlined('#ffffff', 6)) + path('M49 32 L50 16 64 25Z', '#ff8fa8');
  const cheek =
    stroke('M58 56 q8 -9 16 0', '#4a2c4a', 3.5) +
    stroke('M40 64 h14 M42 73 l13 -4', '#b9a0b0', 2) +
    oval(60, 68, 7, 4, '#ff9fb499');
  // The raised arm is painted before the head, the lower paw after the gold oval. That oval starts
  // at x = 54 and the paw reaches 65, so the cat appears to hold it.
  return toy(
    glow(85, 90, 86, '#ffe08a') +
      rect(14, 150, 142, 22, down('#ff5f6f', '#c2203f'), 11, outlined('#ffd76a', 3)) +
      oval(85, 118, 50, 42, coat) +
      rect(126, 48, 28, 68, coat, 14) +
      circle(140, 62, 6, '#ffb3c4') +
      mirrored(85, half) +
      oval(85, 56, 50, 39, coat) +
      path('M92 18 Q122 20 130 42 Q104 46 92 18Z', '#ffb84d') +
      mirrored(85, cheek + oval(58, 152, 17, 10, coat)) +
      stroke('M76 70 q4.5 7 9 0 q4.5 7 9 0', '#4a2c4a', 2.5) +
      oval(85, 65, 4, 3, '#ff7f9f') +
      stroke('M50 88 Q85 104 120 88', '#e62f4f', 8) +
      oval(78, 128, 24, 29, gold, outlined('#c27a14', 2)) +
      text(78, 138, '福', 27, '#c2203f') +
      circle(94, 101, 8, gold) +
      oval(50, 120, 15, 11, coat) +
      sparkle(18, 40, 11, '#fff3a6'),
  );
}

// Curtains

export function curtains(cloth: string, tie: string, onCloth: string, pelmet: string): Drawing {
  // The left curtain alone, gathered to x = 46 at y = 268, where the tie is laid across it.
  // theatreCurtains repeats the inner edge with an offset, so the two have to change together.
  const side = 'M8 18 H116 C112 130 84 220 46 268 C62 310 70 350 72 392 Q40 402 8 392Z';
  // The folds follow the gathering of the cloth: they are 24 apart at the top, 8 at the tie and 14
  // at the hem. Fold 0 passes x = 28, 16 and 18, fold 3 passes 100, 40 and 60.
  const fold = (i: number) =>
    `M${28 + i * 24} 20 C${28 + i * 22} 130 ${22 + i * 14} 220 ${16 + i * 8} 268 L${18 + i * 14} 394`;
  // onCloth comes after the folds and inside the clip, so a decoration can be wider than the
  // curtain and is trimmed at its edge. The two digits added to the deepened tone are its opacity,
  // so cloth must be a hex colour; tie is used only as a fill and may be a gradient such as gold.
  const drape = clip(
    path(side, '#000'),
    path(side, down(shade(cloth, 0.25), cloth)) +
      all(4, i => stroke(fold(i), `${deep(cloth, 0.4)}47`, 7) + at(9, 0, stroke(fold(i), '#ffffff4d', 4))) +
      onCloth,
  );
  // The tie is mirrored along with the drape but stays outside the clip, so its end shows beyond
  // the cloth at x = 54. The pelmet is neither mirrored nor clipped: it uses the full width of 380
  // and covers the rail.
  return drawing(
    380,
    410,
    mirrored(190, drape + rect(4, 260, 50, 15, tie, 7)) +
      rect(4, 10, 372, 11, gold, 5) +
      mirrored(190, circle(10, 15, 10, gold)) +
      pelmet,
  );
}

/**
 * The stripes are 120 wide although the cloth ends at 116; the clip in curtains cuts the rest. The
 * rings are a pelmet, which is why they need a mirrored call of their own.
 */
const cottonCurtains = () =>
  curtains(
    '#8fdcc8',
    '#fff3d0',
    all(13, i => rect(0, 30 + i * 30, 120, 12, '#ffffff47')),
    mirrored(
      190,
      all(4, i => circle(30 + i * 26, 17, 8, 'none', outlined('#ffffff', 3))),
    ),
  );

/**
 * Eleven rows of four blossoms run from y = 60 to 380, and odd rows are shifted by 12 so that they
 * do not stand in columns.
 */
const laceCurtains = () =>
  curtains(
    '#ffc4de',
    '#ff6fa8',
    all(44, i => blossom(18 + (i % 4) * 28 + (Math.floor(i / 4) % 2) * 12, 60 + Math.floor(i / 4) * 32, 7, '#ffffff')),
    all(4, i => {
      // Four swags of 90 start at 10, 100, 190 and 280 and end at 370. The bows at 100, 190 and
      // 280 sit on the seams between them.
      const x = 10 + i * 90;
      // Nine steps of 0.349 make about π, so the circles follow half a sine wave: the first lies
      // at y = 32, the middle one at 62. Adding 0.5 to n centres each circle in its tenth of the
      // width and keeps the row symmetrical.
      const frill = (n: number) => circle(x + 5 + n * 10, 26 + Math.sin((n + 0.5) * 0.349) * 36, 8, '#ffffff');
      // The frill goes under the swag, so only its outer edge shows as lace. The cloth hangs to y
      // = 58, while the lowest circle reaches 70.
      return all(9, frill) + path(`M${x} 16 h90 q-4 42 -45 42 t-45 -42Z`, down('#ff9cc8', '#ffd3e6'));
    }) +
      all(3, i =>
        at(
          100 + i * 90,
          22,
          path('M0 0 L-17 -10 V12Z M0 0 L17 -10 V12Z', '#ff4f97', outlined('#ff4f97', 4)) + circle(0, 0, 5, '#ffe08a'),
        ),
      ),
  );

function meteorCurtains() {
  // Each star on the cloth takes two values, first x and then y. An extra next() among them would
  // move the stars that follow.
  const next = random('meteors');
  // The trail starts transparent at its upper end and grows brighter towards (x, y), where the
  // star covers its foot.
  const meteor = (x: number, y: number) =>
    path(`M${x} ${y} l30 -44 -24 48Z`, down('#8fe0ff00', '#d9f6ff')) + star(x + 2, y + 3, 7, '#ffe58a');
  const pendant = (i: number) => {
    // The strings stand 22 apart from 124 to 256, with the fourth on the axis at 190. The
    // remainder of i * 53 by 70 varies their lengths: y = 70, 123, 106, 89 and so on, below 140.
    const [x, y] = [124 + i * 22, 70 + ((i * 53) % 70)];
    return stroke(`M${x} 30 V${y}`, '#ffe9b0', 1.5) + glow(x, y, 20, '#ffe58a') + star(x, y, 9, gold);
  };
  // The factor 1 - i / 6 narrows the scatter as the meteors go down, since the cloth narrows too:
  // i = 1 lands at about x = 53 and i = 4 at 34. The pelmet is painted after the pendants and
  // hides the tops of their strings.
  return curtains(
    '#4a35c0',
    gold,
    all(40, () => circle(next() * 116, next() * 400, 1.6, '#ffffff')) +
      all(5, i => meteor(22 + ((i * 37) % 56) * (1 - i / 6), 100 + i * 64)),
    all(7, pendant) +
      path('M8 14 H372 V44 Q280 66 190 40 Q100 66 8 44Z', down('#2f2090', '#6a4fe0'), outlined('#ffe08a', 3)) +
      crescent(190, 28, 20, gold),
  );
}

// Wall pictures

export const hung = (svg: string) => drawing(200, 220, svg);

/**
 * The portraits end on the lower edge of the print at y = 181: 73 + 108 for the two at the back
 * and 97 + 84 for the one in front, which is painted last. A new height therefore needs a new y.
 */
const familyPhoto = () =>
  hung(
    stroke('M50 52 L100 14 150 52', '#a8825f', 3) +
      circle(100, 14, 5, gold) +
      rect(10, 54, 186, 150, '#2a1a4f26', 10) +
      rect(6, 48, 186, 150, wood, 10) +
      rect(16, 58, 166, 130, '#fffaf0', 4) +
      rect(23, 65, 152, 116, down('#aee0ff', '#fff0d9')) +
      place(bust(streamers[2004], 84, 108, 420), 23, 73, 84) +
      place(bust(streamers[2007], 84, 108, 420), 91, 73, 84) +
      place(bust(streamers[2003], 76, 84, 360), 61, 97, 76) +
      heart(99, 80, 8, '#ff5f97'),
  );

/**
 * The poster is laid out around its own middle and then moved to (100, 110), so the tilt of -3
 * turns it as one sheet. The portrait reaches down to y = 62 and the caption bar, painted later
 * from 52, covers its cut edge.
 */
const tourPoster = () =>
  hung(
    at(
      100,
      110,
      rect(-72, -96, 152, 204, '#2a1a4f30') +
        rect(-76, -102, 152, 204, down('#3a1d9a', '#c24fd0', '#ff8fa8'), 3, outlined('#ffffff', 5)) +
        all(5, i => path(`M0 60 L${-72 + i * 32} -99 h16Z`, '#ffffff2b')) +
        place(bust(streamers[2008], 136, 150, 430), -68, -88, 136) +
        rect(-73, 52, 146, 47, '#2a1a4fe0') +
        text(0, 79, '星光巡演', 25, '#ffe27a') +
        text(0, 94, 'WORLD TOUR', 11, '#ffffff') +
        sparkle(-56, -76, 11) +
        sparkle(58, -50, 8, '#ffe58a') +
        mirrored(0, at(-70, -98, rect(-17, -6, 34, 12, '#ffe9a8d9'), 1, -36)),
      1,
      -3,
    ),
  );

function dreamMap() {
  const lands = [
    'M30 78 q20 -16 46 -6 q6 14 -12 24 q-4 14 -14 8 q-6 -16 -20 -26Z',
    'M58 114 q18 -4 20 12 q-6 22 -16 32 q-8 -22 -4 -44Z',
    'M96 76 q36 -16 74 0 q2 18 -18 28 q-14 10 -22 -4 q-10 2 -10 16 q-2 24 -12 26 q-14 -18 -16 -36 q10 -10 4 -30Z',
    'M144 136 q16 -10 26 2 q0 14 -14 14 q-12 -2 -12 -16Z',
  ];
  // A pin is centred on its point, so it can take the same coordinates as the route.
  const pin = (x: number, y: number) =>
    glow(x, y, 16, '#ffffff', 0.9) + star(x, y, 8, '#ff4f97', outlined('#ffffff', 1.5));
  // The dashed route passes through (50, 86), (144, 88), (157, 142) and (67, 130), the places of
  // the four pins. They are written out twice, so moving a pin means changing the path as well.
  // The pins follow the route to cover its corners.
  return hung(
    glow(100, 114, 100, '#ffe08a', 0.5) +
      rect(4, 42, 192, 144, gold, 14, outlined('#c27a14', 2)) +
      rect(15, 53, 170, 122, radial('#3f7fe8', '#23248f'), 7) +
      all(3, i => stroke(`M15 ${84 + i * 30} H185 M${58 + i * 42} 53 V175`, '#ffffff26', 1)) +
      lands.map(land => path(land, down('#ffeeb0', '#f0b84d'))).join('') +
      stroke('M50 86 Q96 44 144 88 Q176 112 157 142 Q110 170 67 130', '#ffffff', 2, 'stroke-dasharray="2 6"') +
      pin(50, 86) +
      pin(144, 88) +
      pin(157, 142) +
      pin(67, 130) +
      mirrored(
        100,
        circle(11, 49, 9, gold) + circle(11, 179, 9, gold) + stroke('M96 40 q-16 -18 -34 -2', '#f0b84d', 6),
      ) +
      star(100, 32, 19, gold, outlined('#c27a14', 2)),
  );
}

// Ornaments, for the cabinet

export const ornament = (svg: string) => drawing(140, 170, shadow(70, 158, 52) + svg);

function pothos() {
  // The vein is drawn inside the same at call, so it turns with the leaf. The index picks one of
  // three greens by remainder.
  const leaf = (x: number, y: number, turn: number, i: number) =>
    at(
      x,
      y,
      heart(0, 0, 16, down(['#8fe88f', '#5fd08a', '#b9f08f'][i % 3], '#23a066')) +
        stroke('M0 -8 V11', '#e6ffd9a0', 1.5),
      1,
      turn,
    );
  // The leaves spiral outwards in steps of 2.4 radians. Leaf 0 sits at (70, 68) and leaf 13 may
  // lie up to 48 aside and 52 up. Math.abs folds the lower half of the spiral upwards, so no leaf
  // centre falls below y = 76, and the turn leans each leaf to its own side.
  const crown = (i: number) =>
    leaf(
      70 + Math.sin(i * 2.4) * (14 + i * 2.6),
      76 - Math.abs(Math.cos(i * 2.4)) * (8 + i * 3.4),
      180 + Math.sin(i * 2.4) * 70,
      i,
    );
  // Counting down with 13 - i paints the outer leaves first and the small inner ones on top. The
  // trailing leaves come after the pot, so they hang in front of its rim.
  return ornament(
    path('M38 104 H102 L94 158 H46Z', across('#ffc9a8', '#e68a66')) +
      rect(33, 96, 74, 16, across('#ffd9c0', '#f09f7a'), 6) +
      stroke('M58 130 v3 M82 130 v3 M64 140 q6 5 12 0', '#8a4b3a', 3) +
      stroke('M70 96 V50 M66 96 L40 60 M74 96 L100 60', '#2f9f66', 3) +
      all(14, i => crown(13 - i)) +
      all(3, i => leaf(28 - i * 4, 96 + i * 23, 20 - i * 16, i)) +
      leaf(112, 100, -24, 1),
  );
}

/**
 * The horn's mouth and its dark inside share one at call, so the inner oval's offset of 3 follows
 * the tilt of 32 degrees.
 */
const gramophone = () =>
  ornament(
    rect(22, 118, 96, 40, down('#b5654a', '#7a3a33'), 6) +
      rect(32, 128, 76, 20, 'none', 4, outlined('#ffd76a', 2)) +
      oval(66, 116, 44, 9, '#2a1a3a') +
      oval(66, 115, 13, 3.5, '#ff5f7f') +
      stroke('M118 138 h12 v-12', '#e09a2f', 4) +
      stroke('M106 116 C124 96 118 80 98 70', '#e0a23d', 9) +
      path('M104 66 Q80 50 72 10 L26 84 Q66 70 98 78Z', slant('#ffe9a0', '#d98a1f')) +
      at(
        48,
        47,
        oval(0, 0, 25, 45, gold, outlined('#fff3c4', 3)) + oval(3, 0, 17, 34, radial('#6b3410', '#e09a2f')),
        1,
        32,
      ) +
      note(112, 34, '#ff5fa2'),
  );

/**
 * The ball reaches down to y = 126 and is painted after the stand, which starts at 118, so it
 * seems to rest in it. The cloud then covers the foot of the castle at 108.
 */
const crystalBall = () =>
  ornament(
    glow(70, 76, 70, '#d9a8ff', 0.9) +
      path('M44 118 H96 L108 158 H32Z', gold) +
      rect(28, 148, 84, 12, down('#8f5fe8', '#5a2fc0'), 6) +
      circle(70, 76, 50, radial('#ffc4f0', '#9a6bff 60', '#4f35c0'), outlined('#e9dcff', 2)) +
      path('M46 108 V84 l7 -14 7 14 V72 L70 48 80 72 V84 l7 -14 7 14 V108Z', down('#ffffff', '#ffd9f0')) +
      path('M65 108 v-10 a5 5 0 0 1 10 0 v10Z', '#8f5fe8') +
      flatCloud(70, 112, 0.6) +
      stroke('M32 66 A40 40 0 0 1 60 37', '#ffffffc0', 5) +
      sparkle(98, 56, 8) +
      sparkle(124, 30, 10, '#fff3a6') +
      star(70, 138, 8, '#ff5fa2'),
  );

// Lamps

const deskLamp = () =>
  drawing(
    200,
    230,
    glow(100, 100, 100, '#ffe9a8', 0.85) +
      shadow(100, 218, 42) +
      path('M94 130 h12 v24 q26 20 16 50 q-4 14 -22 14 t-22 -14 q-10 -30 16 -50Z', across('#ffd0e4', '#f58fb8')) +
      path('M72 52 H128 L152 130 Q100 142 48 130Z', down('#fffdf0', '#ffdf8f')) +
      all(5, i => stroke(`M${78 + i * 11} 54 L${62 + i * 19} 132`, '#f0b84d59', 2)) +
      all(9, i => circle(52 + i * 12, 133 + Math.sin(i * 0.393) * 6, 4.5, '#ff9cc4')) +
      stroke('M126 138 v22', '#e09a2f', 2) +
      circle(126, 163, 4, gold),
  );

/**
 * The crossed legs end at y = 170, behind the globe, which reaches 184 and is painted over them.
 * The triples are x, y and radius of the spots, and each of them lies wholly inside the globe's
 * radius of 60.
 */
const moonLamp = () =>
  drawing(
    200,
    230,
    glow(100, 120, 100, '#fff3c4', 1) +
      shadow(100, 218, 46) +
      stroke('M70 216 L122 170 M130 216 L78 170', '#b57c55', 10) +
      circle(100, 124, 60, radial('#ffffff', '#fff3c4 60', '#ffd98a')) +
      [
        [78, 104, 13],
        [120, 140, 16],
        [116, 94, 7],
        [80, 148, 8],
        [140, 112, 5],
      ]
        .map(([x, y, r]) => circle(x, y, r, '#f0c46a59'))
        .join('') +
      sparkle(36, 64, 10) +
      sparkle(164, 70, 7),
  );

function galaxyChandelier() {
  const tones = ['#8fe0ff', '#ff9cd0', '#ffe58a', '#c4a8ff'];
  const drop = (i: number) => {
    // Eight steps of 0.393 make about π, so the drops hang in a bow: 372 at both ends and 422 in
    // the middle. Odd ones hang 30 lower still. They run from x = 34 to 206, evenly about the axis
    // at 120.
    const [x, y, tone] = [34 + i * 21.5, 372 + Math.sin(i * 0.393) * 50 + (i % 2) * 30, tones[i % 4]];
    // Even drops are balls and odd ones stars; with four tones in turn, each tone belongs to one
    // kind only.
    const body = i % 2 ? star(x, y, 13, down('#ffffff', tone)) : circle(x, y, 10, slant('#ffffff', tone));
    return stroke(`M${x} 326 V${y}`, '#ffe9b0', 1.5) + glow(x, y, 28, tone, 0.9) + body;
  };
  // The hoop comes after the drops and the lit globe after the hoop, so that the globe floats in
  // front. The lowest stars reach about y = 461, which the height of 490 has to allow for.
  return drawing(
    240,
    490,
    glow(120, 350, 120, '#c9b0ff', 0.8) +
      stroke('M120 0 V280 M120 262 L32 324 M120 262 L208 324', '#f0c46a', 3) +
      all(9, drop) +
      oval(120, 326, 92, 16, 'none', outlined('#ffd76a', 7)) +
      glow(120, 310, 60, '#ffffff', 0.9) +
      circle(120, 308, 30, slant('#d9f6ff', '#8f6bff')) +
      at(120, 308, oval(0, 0, 52, 10, 'none', outlined('#fff3c4', 4)), 1, -16),
  );
}

/** By dress type. */
export const furniture: Record<number, (() => Drawing)[]> = {
  2: [woodenBed, princessBed, galaxyBed],
  3: [teddy, musicBox, luckyCat],
  4: [cottonCurtains, laceCurtains, meteorCurtains],
  5: [familyPhoto, tourPoster, dreamMap],
  6: [pothos, gramophone, crystalBall],
  7: [deskLamp, moonLamp, galaxyChandelier],
};
