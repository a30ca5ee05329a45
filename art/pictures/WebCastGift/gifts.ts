/** The gifts themselves. Their icons and their animations are made of these. */
import {
  across,
  blur,
  circle,
  clip,
  type Drawing,
  down,
  drawing,
  edged,
  group,
  outlined,
  oval,
  path,
  place,
  radial,
  rect,
  slant,
  stroke,
  text,
  times,
} from '../../drawing';
import { deep, shade, veil } from '../../palette';
import { all, goldLeaf, roundHeart, sparkle } from '../../shapes';

/**
 * Other code picks from these by position, up to index 4, so keep at least five and mind their
 * order. The garland goes round by the length and adapts by itself.
 */
export const neon = ['#4fe3ff', '#ff6fc0', '#ffe066', '#7dffb0', '#c08cff'];

/**
 * Leaving out `fill`, or passing undefined, gives gold leaf. That is how a caller can set `more`
 * and keep the gold.
 */
export function star(x: number, y: number, size: number, fill = goldLeaf, more = '') {
  const corner = (i: number) => {
    // Even corners are tips at the full size, odd ones are notches at half of it, 36 degrees
    // apart.
    const [reach, angle] = [i % 2 ? size * 0.5 : size, (i * Math.PI) / 5];
    // Sine for x and minus cosine for y put corner 0 straight up and go round clockwise. With x
    // and y 100 and size 20, corner 0 is 100.0 80.0 and corner 1 is 105.9 91.9.
    return `${(x + Math.sin(angle) * reach).toFixed(1)} ${(y - Math.cos(angle) * reach).toFixed(1)}`;
  };
  return path(`M${times(10, corner).join(' L')}Z`, fill, more);
}

/**
 * Drawn around its knot at the origin, with loops about 40 wide to either side, so `size` is
 * roughly half of the bow's width. The tails hang down about as far, which the caller must leave
 * room for. Outlines grow and shrink with it.
 */
export const bow = (x: number, y: number, size: number, tone: string) =>
  group(
    `translate(${x} ${y}) scale(${size / 40})`,
    path('M-3 2 L-24 34 -12 31 -7 41 0 8 7 41 12 31 24 34 3 2Z', deep(tone, 0.12)) +
      path(
        'M0 0 C-18 -26 -44 -24 -40 -2 C-38 16 -14 12 0 0 C14 12 38 16 40 -2 C44 -24 18 -26 0 0Z',
        down(shade(tone, 0.55), tone),
        outlined(deep(tone, 0.3), 2),
      ) +
      path(
        'M-6 -1 C-16 -11 -28 -12 -28 -4 C-24 2 -14 1 -6 -1 M6 -1 C16 -11 28 -12 28 -4 C24 2 14 1 6 -1',
        deep(tone, 0.25),
      ) +
      rect(-7, -8, 14, 16, shade(tone, 0.3), 6, outlined(deep(tone, 0.3), 2)),
  );

/**
 * The glow lies behind the tube. The tube ends at y 138 and the handle begins at 134, and the gold
 * collar from 128 to 142 is painted over both to cover the joint.
 */
export const glowStick = (tone: string) =>
  drawing(
    70,
    200,
    blur(7, rect(16, 12, 38, 126, veil(tone, 0.8), 19)) +
      rect(21, 14, 28, 124, across(tone, shade(tone, 0.45), tone), 14, outlined(deep(tone, 0.15), 2)) +
      rect(30, 24, 10, 104, down('#ffffff', '#ffffff80'), 5) +
      rect(21, 134, 28, 56, across('#b9a2f5', '#8462e0', '#5f3fb8'), 9) +
      rect(17, 128, 36, 14, goldLeaf, 6) +
      star(35, 164, 9, '#ffffff'),
  );

/**
 * It grows from the origin to the upper right, so the transform's translation is the point where
 * it joins the stem. A negative x scale makes it grow to the left.
 */
const leaf = (transform: string) =>
  group(
    transform,
    path('M0 0 C10 -24 40 -28 60 -16 C46 6 18 12 0 0Z', down('#8ff0a8', '#22a86a'), outlined('#17804f', 2)) +
      stroke('M4 -1 Q28 -12 52 -15', '#17804f', 2),
  );

export function bloom(tone = '#ff3d6e') {
  // Both are derived from the tone, so that one colour is enough to shade a whole flower.
  const [light, dark] = [shade(tone, 0.42), deep(tone, 0.38)];
  const petal = (d: string, fill: string) => path(d, fill, outlined(dark, 2));
  // Painted from the back to the front: the rear petals, the dark opening with its spiral, the
  // middle petal, then the right and the left one. The left petal overlaps the right one because
  // it comes later.
  return drawing(
    130,
    120,
    petal('M24 38 C18 14 44 4 60 12 C78 0 110 12 106 38 L90 80 H40Z', down(tone, dark)) +
      oval(65, 32, 29, 16, deep(tone, 0.25), outlined(light, 2.5)) +
      stroke('M68 31 C60 25 52 33 62 37 C76 41 86 28 70 22 C56 18 42 26 46 35', light, 3) +
      petal('M34 34 C50 48 82 50 96 32 C102 70 84 92 65 92 C44 92 28 68 34 34Z', down(light, tone)) +
      petal(
        'M122 40 C104 32 70 52 54 86 C52 112 86 114 102 92 C114 74 108 56 122 40Z',
        slant(light, tone, deep(tone, 0.2)),
      ) +
      petal('M8 42 C30 30 72 56 84 96 C76 116 42 112 28 92 C16 74 22 56 8 42Z', slant(light, tone, deep(tone, 0.12))) +
      stroke('M22 46 C38 46 56 60 64 74', '#ffffff99', 3.5) +
      oval(42, 80, 4, 5.5, '#ffffffb0'),
  );
}

/**
 * The stem is stroked twice along the same path, 10 wide in dark and 6 wide in light green, which
 * leaves an edge of 2 on both sides. Change both paths together. The flower is placed at its
 * natural width of 130, so its middle meets the stem at x 75.
 */
export const rose = () =>
  drawing(
    150,
    220,
    stroke('M75 100 C80 140 70 176 76 214', '#17804f', 10) +
      stroke('M75 100 C80 140 70 176 76 214', '#3fc882', 6) +
      leaf('translate(78 150) rotate(-14)') +
      leaf('translate(74 160) scale(-.95 .95) rotate(-20)') +
      path('M46 108 L64 104 H88 L106 108 86 118 76 128 64 118Z', '#2fb872') +
      place(bloom(), 10, 0, 130) +
      bow(74, 178, 26, '#ffc94d'),
  );

/**
 * The handle comes first and disappears behind the body. The dark oval of the mouth sits 3 units
 * to the right of the golden one, so the rim is 13 wide on the left and 7 on the right, as if seen
 * at an angle.
 */
export const megaphone = () =>
  drawing(
    200,
    180,
    group('rotate(12 70 110)', rect(54, 96, 28, 70, across('#a98bff', '#5f36d6'), 11, outlined('#4a24ad'))) +
      rect(6, 66, 30, 40, goldLeaf, 12, outlined('#c97a0c')) +
      path(
        'M56 58 C96 54 126 36 150 12 V160 C126 136 96 118 56 114Z',
        down('#ffffff', '#fff1f8 50', '#e3c4ee'),
        outlined('#b04a8f'),
      ) +
      path('M104 45 Q116 39 126 32 V140 Q116 133 104 127Z', down('#8fe0ff', '#22aef5')) +
      rect(22, 54, 56, 64, down('#ff9cc8', '#ff4f97', '#d42f78'), 16, outlined('#b0246a')) +
      star(50, 87, 17) +
      oval(154, 86, 30, 78, goldLeaf, outlined('#c97a0c')) +
      oval(157, 86, 20, 64, across('#a81f66', '#ff6fae')) +
      oval(152, 86, 12, 19, down('#ffffff', '#ffd0e4')) +
      stroke('M34 62 H66', '#ffffffa6', 4),
  );

/**
 * The string starts at y 108, behind the knot, and the heart covers the top of the knot. The
 * darker and lighter shades come from the tone, while the highlights are half transparent white
 * and suit other tones too.
 */
export const balloon = (tone: string) =>
  drawing(
    120,
    210,
    stroke('M60 108 C48 134 72 152 60 176 S56 196 60 206', '#ffe9f4', 2.5) +
      path('M60 100 L52 116 H68Z', deep(tone, 0.2)) +
      roundHeart(60, 54, 54, slant(shade(tone, 0.55), tone, deep(tone, 0.25)), outlined(deep(tone, 0.3), 2)) +
      stroke('M19 38 C19 24 30 18 40 21', '#ffffffd9', 7) +
      circle(22, 53, 3.5, '#ffffffb0') +
      stroke('M100 50 C96 66 84 78 72 88', '#ffffff4d', 4),
  );

/**
 * The body overlaps the lower edge of the ruffle, and the gold band from y 52 to 66 hides that
 * seam. The golden square is turned by 45 degrees around its own middle at 100 126. The character
 * is drawn outside that group and stays upright.
 */
export const luckyBag = () =>
  drawing(
    200,
    200,
    path(
      'M74 62 L50 18 Q64 8 78 20 Q100 0 122 20 Q136 8 150 18 L126 62Z',
      down('#ff8f9c', '#e0244f'),
      outlined('#a3123f'),
    ) +
      stroke('M54 19 Q64 13 78 24 Q100 5 122 24 Q136 13 146 19', '#ffd76a', 4) +
      path(
        'M74 58 C36 78 16 116 20 150 C24 184 60 192 100 192 S176 184 180 150 C184 116 164 78 126 58Z',
        slant('#ff8f9c', '#ff3d5e 45', '#c81a4d'),
        outlined('#a3123f'),
      ) +
      stroke('M54 92 C42 106 36 122 36 138', '#ffffff8c', 7) +
      stroke('M32 168 q11 -12 22 0 t23 4 t23 2 t23 -2 t23 -4 t22 0', '#ffd76a', 3) +
      group('rotate(45 100 126)', rect(68, 94, 64, 64, goldLeaf, 10, outlined('#c97a0c'))) +
      text(100, 141, '福', 42, '#d41f4a') +
      rect(66, 52, 68, 14, goldLeaf, 7, outlined('#c97a0c', 2)) +
      stroke('M128 60 C150 58 160 72 162 88', '#ffd76a', 4) +
      path('M157 92 H167 L173 120 H151Z', goldLeaf) +
      circle(162, 89, 7, '#5fe0b8'),
  );

// The sports car

export const wheelsAt = [142, 464];
/**
 * Height of the wheels' middles in the car's drawing. The body cuts its wheel arches here, with a
 * radius of 59 around the two places in `wheelsAt`. The small car icon repeats the result as a
 * fixed number, so a change has to be carried over there.
 */
export const axleY = 184;
/**
 * Used both as the painted shape and as the clip for the shine, the shadow and the wheel arches.
 * One string for both keeps these from spilling over the edge of the body.
 */
const carOutline =
  'M28 188 L16 140 Q14 112 46 105 L150 90 C200 48 250 34 310 36 C360 38 398 62 434 92 C502 98 556 116 584 144 Q596 162 588 186 L572 200 H44Z';

/**
 * One spoke is drawn pointing up and repeated every 72 degrees around 52 52. The hub comes last
 * and covers the inner ends of the spokes.
 */
export const wheel = () =>
  drawing(
    104,
    104,
    circle(52, 52, 50, '#2c2546', outlined('#5a4f85', 2)) +
      circle(52, 52, 37, '#1c1533', edged(goldLeaf, 6)) +
      all(5, i => group(`rotate(${i * 72} 52 52)`, path('M47 50 L42 18 H48 L52 40 56 18 H62 L57 50Z', '#ffe9a8'))) +
      circle(52, 52, 10, goldLeaf) +
      circle(52, 52, 4, '#ff3d5e'),
  );

/** It faces right, and has no wheels. */
export const carBody = () =>
  drawing(
    600,
    240,
    path('M52 106 L44 76 H58 L76 104Z', '#8f1440') +
      path('M6 62 L98 70 Q104 80 92 82 L16 80Z', down('#ff7f8f', '#c8163f'), outlined('#8f1440', 2)) +
      path(carOutline, down('#ff9aa2', '#ff2f55 42', '#e01648 70', '#99103f'), outlined('#8f1440')) +
      clip(
        path(carOutline, '#000'),
        path('M0 122 C140 92 380 98 600 142 V152 C380 110 140 104 0 134Z', '#ffffff73') +
          path('M190 170 C280 172 350 162 410 138 L400 172 C330 182 260 182 190 180Z', '#8f144066') +
          rect(0, 186, 600, 20, '#35204f') +
          rect(200, 183, 206, 5, '#ffd76a') +
          wheelsAt.map(x => circle(x, axleY, 59, '#1c1030', outlined('#ff8f9c'))).join(''),
      ) +
      path(
        'M186 92 C226 60 262 48 308 50 C346 52 376 70 402 98Z',
        slant('#b8f0ff', '#4a6fd8 45', '#2a1f6b'),
        outlined('#35204f', 4),
      ) +
      path('M284 93 L316 53 334 56 304 94Z M314 94 L342 59 349 62 323 95Z', '#ffffff73') +
      stroke('M252 58 L246 92', '#35204f', 6) +
      stroke('M246 98 L268 176 H376 C392 150 398 126 396 104', '#a3123f', 2.5) +
      path('M196 116 L246 122 232 162 212 160Q210 134 196 116Z', down('#35204f', '#5f1a4a')) +
      rect(272, 118, 28, 6, '#ffe9a8', 3) +
      path('M376 92 Q382 78 400 82 L402 96Z', '#ff5f78', outlined('#8f1440', 2)) +
      star(328, 146, 15) +
      path('M520 120 C546 124 566 134 578 148 L540 144Z', down('#ffffff', '#9fe8ff'), outlined('#35204f', 2)) +
      path('M538 166 H588 L584 182 H532Z', '#35204f') +
      path('M17 124 L66 116 58 132 18 140Z', down('#fff0a8', '#ff9a3d')) +
      rect(12, 168, 30, 13, down('#ffffff', '#9a93b8'), 6) +
      stroke('M214 56 C250 40 300 38 340 44', '#ffffffb0', 3),
  );

// The rocket

const hull = 'M130 6 C196 70 208 200 182 350 H78 C52 200 64 70 130 6Z';
/**
 * The left fin. The right one is this shape mirrored by x to 260 - x, so the rocket's axis must
 * stay at 130.
 */
const fin = 'M74 226 C30 256 8 310 12 402 C34 368 58 348 88 340Z';

/**
 * Fins and nozzle come before the hull, which covers their roots. The bands are wider than the
 * hull and are cut to it by the clip. The outline is drawn afterwards without a fill, since the
 * bands would otherwise paint over its inner half. The narrow middle fin lies on top of
 * everything.
 */
export const rocket = () =>
  drawing(
    260,
    410,
    ['', 'translate(260 0) scale(-1 1)']
      .map(side =>
        group(
          side || 'scale(1)',
          path(fin, slant('#ff9cc8', '#ff3d86', '#c21f68'), outlined('#9c1a5c')) +
            stroke('M60 252 C38 274 26 306 23 346', '#ffffff8c', 4),
        ),
      )
      .join('') +
      path('M96 346 H164 L176 386 H84Z', across('#5f4aa8', '#c4b4f5 35', '#4a358f'), outlined('#35206f')) +
      path(hull, across('#e6dcff', '#ffffff 35', '#f0e8ff 60', '#b39cf0')) +
      clip(
        path(hull, '#000'),
        path('M40 0 H220 V92 Q130 122 40 92Z', across('#ff4f97', '#ff9cc8 38', '#d42f78 70')) +
          path(
            'M40 90 Q130 120 220 90 V102 Q130 132 40 102Z M40 304 Q130 330 220 304 V314 Q130 340 40 314Z',
            goldLeaf,
          ) +
          path('M40 314 Q130 340 220 314 V360 H40Z', across('#5f36d6', '#a98bff 38', '#4f24c9 75')),
      ) +
      path(hull, 'none', outlined('#6f4ac2')) +
      stroke('M112 40 C102 54 96 68 92 84', '#ffffffc0', 7) +
      circle(130, 178, 42, goldLeaf, outlined('#c97a0c')) +
      circle(130, 178, 31, slant('#b8f4ff', '#2f8ff0', '#3a35b8'), outlined('#c97a0c', 2)) +
      roundHeart(130, 181, 17, down('#ffd0e4', '#ff5fa2')) +
      stroke('M107 172 A24 24 0 0 1 124 155', '#ffffffd9', 4) +
      [104, 130, 156].map(x => star(x, x === 130 ? 246 : 241, 9, '#ffb82e')).join('') +
      path(
        'M130 268 C142 296 142 350 130 404 C118 350 118 296 130 268Z',
        across('#ff9cc8', '#d42f78'),
        outlined('#9c1a5c', 2.5),
      ),
  );

/** It points down, from the middle of its upper edge. */
export const jet = (outer = '#ff5f3d', inner = '#ffd24d') =>
  drawing(
    120,
    280,
    path(
      'M24 4 H96 C122 60 104 120 92 150 L88 128 C84 190 70 236 60 276 C50 236 36 190 32 128 L28 150 C16 120 -2 60 24 4Z',
      down(inner, `${outer} 45`, veil(outer, 0.2)),
    ) +
      path('M34 4 H86 C100 60 76 140 60 204 C44 140 20 60 34 4Z', down('#ffffff', inner, veil(inner, 0.5))) +
      path('M44 4 H76 C82 40 70 84 60 120 C50 84 38 40 44 4Z', '#ffffff'),
  );

// The castle

const wall = across('#e9d8ff', '#ffffff 35', '#f3e6ff 60', '#bfa2f0');
/**
 * x is the middle and y the top of the arch, and the height includes the round part. That part
 * takes half of the width, so the height must not be less. For 100, 132, 96, 118 the sides run
 * from 250 up to 180, and the arch peaks at 132.
 */
const archway = (x: number, y: number, width: number, height: number) =>
  `M${x - width / 2} ${y + height} V${y + width / 2} a${width / 2} ${width / 2} 0 0 1 ${width} 0 V${y + height}Z`;
/**
 * The glow is painted first and reaches beyond the window, so leave it some room. With y 50 and
 * width 20 it has a radius of 30 around y 70, and the window goes from 50 to 88.
 */
const litWindow = (x: number, y: number, width: number) =>
  circle(x, y + width, width * 1.5, radial('#ffe27a99', '#ffe27a00')) +
  path(archway(x, y, width, width * 1.9), down('#fffbd6', '#ffb82e'), outlined('#9a72dc', 2.5));

/**
 * The width and height are those of the shaft. The drawing is 28 wider, for the overhanging roof,
 * and taller by the roof and its flag. Its lower edge is the tower's foot, on which the castle
 * lines its parts up.
 */
function tower(width: number, height: number, tone: string): Drawing {
  // The roof's height follows from the width, so broad towers get tall roofs. A width of 100 gives
  // the middle 64 and the eaves 179, and with a height of 390 the drawing is 128 by 569.
  const [middle, eaves] = [width / 2 + 14, 44 + width * 1.35];
  // The control points lie nearer to the axis than a straight slope would, which bends the sides
  // inwards like a bell. The lower edge sags by 8, half of the 16 given to its control point.
  const roof = `M${middle} 40 Q${middle + width * 0.2} ${eaves - width * 0.5} ${width + 26} ${eaves} Q${middle} ${eaves + 16} 2 ${eaves} Q${middle - width * 0.2} ${eaves - width * 0.5} ${middle} 40Z`;
  // Rows of tiles, 20 apart, counted upwards from the eaves. They run across the full drawing and
  // are clipped to the roof. On narrow towers the highest rows lie above the tip and vanish in the
  // clip.
  const tiles = times(
    5,
    i => `M0 ${eaves - 18 - i * 20} Q${middle} ${eaves - i * 20} ${2 * middle} ${eaves - 18 - i * 20}`,
  );
  // A storey takes 84. Its ledge ends 114 below the eaves, plus 84 for each storey above, and
  // taking off 30 before the division counts just those storeys whose ledge still fits. A height
  // of 390 gives 4, and 170 gives 1. The roof is painted after the walls to cover their upper
  // edge.
  return drawing(
    width + 28,
    eaves + height,
    rect(14, eaves, width, height, wall, 0, outlined('#9a72dc', 2)) +
      rect(8, eaves, width + 12, 26, wall, 6, outlined('#9a72dc', 2)) +
      rect(14, eaves + 27, width, 8, '#9a72dc4d') +
      all(
        Math.floor((height - 30) / 84),
        i =>
          litWindow(middle, eaves + 46 + i * 84, width * 0.3) +
          rect(11, eaves + 108 + i * 84, width + 6, 6, goldLeaf, 3),
      ) +
      stroke(`M${middle} 44 V6`, '#ffd76a', 3) +
      path(`M${middle} 6 q12 -4 30 8 q-16 2 -30 12Z`, '#ff7fb8') +
      path(roof, across(tone, `${shade(tone, 0.5)} 38`, `${deep(tone, 0.35)} 85`), outlined(deep(tone, 0.4), 2)) +
      clip(path(roof, '#000'), stroke(tiles.join(' '), '#ffffff59', 2)) +
      stroke(`M4 ${eaves} Q${middle} ${eaves + 16} ${width + 24} ${eaves}`, '#ffd76a', 5) +
      circle(middle, 40, 6, goldLeaf),
  );
}

/**
 * Thirteen battlements of 22 stand 36 apart and end at 458, flush with the wall. The wall begins
 * at y 20 and covers their lower 8 units, so no gap can show between them.
 */
const rampart = () =>
  drawing(
    460,
    120,
    all(13, i => rect(4 + i * 36, 2, 22, 26, '#f6ecff', 3, outlined('#9a72dc', 2))) +
      rect(2, 20, 456, 100, down('#fbf4ff', '#cdb2f5'), 0, outlined('#9a72dc', 2)) +
      rect(2, 30, 456, 6, goldLeaf) +
      [66, 394].map(x => litWindow(x, 50, 20)).join(''),
  );

/**
 * The two archways are nested: the inner one is 18 narrower and starts 9 lower, which leaves a
 * golden frame of 9 at the sides and the top. Both end at y 250, the foot of the building, so the
 * frame is open below.
 */
const gatehouse = () =>
  drawing(
    200,
    250,
    path('M16 96 L100 20 184 96 V250 H16Z', wall, outlined('#9a72dc', 2)) +
      path('M2 98 L100 6 198 98 182 108 100 32 18 108Z', down('#ff9cc8', '#e0408c'), outlined('#ffd76a')) +
      circle(100, 92, 27, goldLeaf) +
      circle(100, 92, 21, slant('#8fe0ff', '#7646ff')) +
      star(100, 93, 16, '#fffbd6') +
      path(archway(100, 132, 96, 118), goldLeaf) +
      path(archway(100, 141, 78, 109), down('#ffb85c', '#fff3b0', '#ffffff')) +
      roundHeart(100, 186, 18, '#ff7fb8') +
      [34, 166].map(x => path(`M${x - 10} 128 h20 v52 l-10 -10 -10 10Z`, down('#a98bff', '#6d3df5'))).join(''),
  );

/** From back to front: how far from the middle each part stands, with its foot on one line. */
export const castleParts = (): [part: Drawing, x: number][] => [
  [tower(56, 300, '#4fa8ff'), -150],
  [tower(56, 330, '#4fa8ff'), 150],
  [tower(100, 390, '#ff5fa2'), 0],
  [tower(62, 290, '#9a6bff'), -82],
  [tower(62, 270, '#9a6bff'), 84],
  [rampart(), 0],
  [tower(80, 170, '#ff5fa2'), -236],
  [tower(80, 170, '#ff5fa2'), 236],
  [gatehouse(), 0],
];

/**
 * The tone tints the lower part and the creases, and the top stays white, so clouds of different
 * tones still look lit from above.
 */
export function cloud(tone = '#ffc9ec') {
  const outline =
    'M44 128 C4 132 -4 84 36 78 C34 44 78 28 100 48 C108 -4 186 -8 198 42 C228 24 266 48 260 80 C304 82 304 130 262 128 C240 140 214 138 198 130 C170 142 130 142 104 130 C86 140 60 138 44 128Z';
  return drawing(
    300,
    140,
    path(outline, down('#ffffff', `${shade(tone, 0.7)} 45`, tone)) +
      stroke(
        'M100 48 C110 54 114 62 114 72 M198 42 C190 50 188 58 189 66 M36 78 C48 76 58 80 64 88 M260 80 C250 78 240 82 234 90 M132 108 q20 -20 42 0',
        veil(tone, 0.8),
        3,
      ),
  );
}

// Icons

const size = 200;
/**
 * Turns around 100 100, the middle of an icon's square of 200.
 */
const turned = (degrees: number, content: string) => group(`rotate(${degrees} 100 100)`, content);

/**
 * Each entry is a function, so a picture is drawn when it is asked for and not while the module
 * loads. The result is bare content for a square of 200, and `giftIcon` makes it a drawing. The
 * chest's heap refers to these numbers.
 */
const icons: Record<number, () => string> = {
  3001: () =>
    group('rotate(-24 100 160)', place(glowStick(neon[0]), 65, 0, 68)) +
    group('rotate(24 100 160)', place(glowStick(neon[1]), 67, 0, 68)) +
    sparkle(100, 30, 15, '#ffe066'),
  3002: () => turned(18, place(rose(), 32, 0, 136)),
  3003: () =>
    turned(-16, place(megaphone(), 4, 22, 176)) +
    stroke('M172 30 L186 16 M182 62 L196 58 M184 96 L196 102', '#ffc94d', 6),
  3004: () =>
    group('rotate(-24 100 190)', place(balloon('#b07bff'), 52, 26, 92)) +
    group('rotate(24 100 190)', place(balloon('#ffb84d'), 56, 26, 92)) +
    place(balloon('#ff4f8f'), 43, 0, 114) +
    bow(100, 176, 20, '#6fd0ff'),
  // The body is squeezed to a third in width but to 0.42 in height, which makes a stubby car. The
  // wheels are placed apart from it so that they stay round. Their middles must meet the scaled
  // axle: 184 * 0.42 + 52 = 129.3, and 108 + 21 = 129.
  3005: () =>
    turned(
      -14,
      stroke('M10 62 H64 M30 46 H104 M40 158 H130 M84 172 H160', '#ffc94d', 5) +
        group('translate(0 52) scale(.333 .42)', carBody().svg) +
        wheelsAt.map(x => place(wheel(), x / 3 - 21, 108, 42)).join(''),
    ) + sparkle(168, 50, 16, '#ffe066'),
  // The flame is painted first, and its upper edge at y 136 is hidden behind the nozzle, which
  // reaches down to about 150. Both are centred on x 100.
  3006: () =>
    turned(42, place(jet(), 79, 136, 42, 84) + place(rocket(), 46, -20, 108)) +
    sparkle(40, 44, 14, '#ffe066') +
    sparkle(170, 150, 10, '#8fe0ff'),
  // Subtracting a part's full height puts its foot on the line at y 176, whatever its size. The
  // clouds are drawn over that line and hide where the walls end. At a scale of 0.31 the tallest
  // tower, 569 high, just fills the space above.
  3007: () =>
    group(
      'translate(100 176) scale(.31)',
      castleParts()
        .map(([part, x]) => place(part, x - part.width / 2, -part.height, part.width))
        .join(''),
    ) +
    [0, 54, 108].map(x => place(cloud(), x, 156, 92)).join('') +
    star(100, 14, 14) +
    sparkle(28, 50, 12, '#ffe066') +
    sparkle(176, 36, 9, '#ffe066'),
  3008: () => place(luckyBag(), 4, 2, 192),
};

/**
 * Object keys are strings, hence the conversion. Keys that look like whole numbers are listed in
 * ascending order, so the order of the entries above does not matter.
 */
export const giftIds = Object.keys(icons).map(Number);

/**
 * Draws the gift anew at each call, scaled as a whole with its outlines: a side of 150 means 0.75.
 * The id must be one of `giftIds`, since another one finds no function to call and throws.
 */
export const giftIcon = (id: number, side = size) => drawing(side, side, group(`scale(${side / size})`, icons[id]()));
