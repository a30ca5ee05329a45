/** What orders are for: merchandise with a mind of its own. Each is 320 × 320, with its feet at 300. */
import {
  circle,
  down,
  drawing,
  edged,
  group,
  outlined,
  oval,
  path,
  radial,
  rect,
  stroke,
  text,
  times,
} from '../../drawing';
import { polar } from '../../films';
import { colour, deep, shade } from '../../palette';
import { all, brass, edge, mirrored, twinkle } from '../../shapes';
import { bow, shiny } from '../../wares';

/**
 * Each name is a key of faces, so a new mood needs a drawing there before this compiles. 'fierce'
 * also reaches limbs, which then raises both arms.
 */
type Mood = 'cheeky' | 'happy' | 'sleepy' | 'singing' | 'smug' | 'fierce';

interface Product {
  tone: string;
  mood: Mood;
  /** The middle of its face, and the face's size. */
  face: [x: number, y: number, scale: number];
  /** Where its arms begin: how far from the middle, how high. */
  shoulders: [reach: number, y: number];
  /** Where a crown would sit. */
  top: number;
  /**
   * Returns markup in the coordinates of the whole picture. It is painted over the limbs and under
   * the face, so it has to hide the inner ends of the arms and legs.
   */
  body(tone: string): string;
}

const ink = '#35194f';
const gold = '#ffc23d';
const cream = '#fff6ec';
const rim = (tone: string) => edge(tone, 4.5);
const solid = (d: string, tone: string) => path(d, shiny(tone), rim(tone));
const block = (x: number, y: number, w: number, h: number, r: number, tone: string) =>
  rect(x, y, w, h, shiny(tone), r, rim(tone));
const ball = (x: number, y: number, r: number, tone: string) => circle(x, y, r, shiny(tone), rim(tone));
/**
 * Strokes the same line twice, the wider and darker one first, which leaves a rim of 4 on either
 * side. A width of 15 lies on a stroke of 23; in the reverse order the rim would cover the colour.
 */
const tube = (d: string, tone: string, width: number) =>
  stroke(d, deep(tone, 0.45), width + 8) + stroke(d, tone, width);
const gleam = (d: string, width = 7) => stroke(d, '#ffffffa0', width);
/**
 * The heart is drawn around (0, 0) and moved before it is scaled, so x and y stay in the caller's
 * units whatever the scale.
 */
const scaledHeart = (x: number, y: number, scale: number, tone: string) =>
  group(`translate(${x} ${y}) scale(${scale})`, path('M0 10 C-18 -2 -10 -16 0 -6 C10 -16 18 -2 0 10Z', tone));
/**
 * Ten corners, 36 degrees apart, take turns between the radius r and the smaller r * inner. The
 * 2.5 turns the first corner to -90 degrees. With r = 104 and inner = 0.64 the notches lie at
 * about 66.6.
 */
const starLine = (x: number, y: number, r: number, inner = 0.55) =>
  `M${times(10, i => {
    const [dx, dy] = polar(((i - 2.5) * Math.PI) / 5, i % 2 ? r * inner : r);
    return `${x + dx} ${y + dy}`;
  }).join(' L')}Z`;

/**
 * The iris sits at 0.92 of x, so for eyes at -28 and 28 it moves about 2.2 towards the nose and
 * the two look at the same thing. The highlights have fixed offsets instead, so the light falls
 * from the same side in both.
 */
const eye = (x: number, iris = '#7646ff') =>
  oval(x, 0, 17, 21, '#ffffff', edged(ink, 3.5)) +
  oval(x * 0.92, 2, 11.5, 15.5, down(ink, iris)) +
  circle(x * 0.92 - 4, -5, 5, '#ffffff') +
  circle(x * 0.92 + 4, 9, 2.2, '#ffffffcc');
const line = (d: string, width = 5) => stroke(d, ink, width);
/**
 * The tongue is not clipped to the mouth, so tongueY has to keep its 5 up and 5 down inside the
 * outline. In 'happy' the mouth spans 24 to 45 and the tongue 33 to 43.
 */
const mouth = (d: string, tongueY: number) =>
  path(d, '#8c1f4b', outlined(ink, 3.5)) + oval(0, tongueY, 8, 5, '#ff8fae');
const fang = (x: number, y: number) => path(`M${x - 4.5} ${y} h9 l-4.5 9Z`, '#ffffff');

/**
 * Drawn around (0, 0) with the eyes on the line y = 0; productPicture moves and scales them to the
 * product's face. Fangs follow the mouth in the sum, since later shapes cover earlier ones.
 */
const faces: Record<Mood, string> = {
  happy: eye(-28) + eye(28) + mouth('M-15 24 H15 Q14 45 0 45 Q-14 45 -15 24Z', 38),
  cheeky:
    eye(-28) +
    line('M42 -9 L18 2 L42 10 M-44 -31 Q-30 -38 -16 -30') +
    mouth('M-17 25 L19 21 Q16 44 0 44 Q-13 43 -17 25Z', 37) +
    fang(9, 24),
  sleepy:
    line('M-44 0 Q-29 15 -14 0 M14 0 Q29 15 44 0') +
    line('M-14 24 Q-7 34 0 23 Q7 34 14 24', 4) +
    path('M-5 15 h10 l-5 7Z', '#ff6f9c'),
  singing: line('M-43 5 Q-29 -15 -15 5 M15 5 Q29 -15 43 5') + mouth('M0 16 C20 16 18 50 0 50 C-18 50 -20 16 0 16Z', 42),
  smug:
    eye(-28, '#22aef5') +
    eye(28, '#22aef5') +
    line('M-46 -24 L-14 -22 M14 -28 Q30 -42 46 -30', 6) +
    line('M-14 31 Q6 41 20 24'),
  fierce:
    eye(-28, '#ff3355') +
    eye(28, '#ff3355') +
    line('M-50 -29 L-10 -12 M50 -29 L10 -12', 10) +
    mouth('M-27 24 Q0 31 27 24 Q22 50 0 50 Q-22 50 -27 24Z', 43) +
    fang(-14, 28) +
    fang(14, 28),
};
const cheeks = [-50, 50].map(x => oval(x, 24, 13, 8, '#ff5f8f66')).join('');

/**
 * Works out the left side only and gets the right one by reflection about x = 160. The legs are
 * the same for every product, while the arms start from its shoulders.
 */
function limbs({ shoulders: [reach, y] }: Product, tone: string, isFierce: boolean) {
  const limb = deep(tone, 0.3);
  const x = 160 - reach;
  const arm = (isUp: boolean) => {
    // The hand is placed relative to the shoulder. For the mug, x = 160 - 76 = 84 and y = 206, so
    // a raised hand is at (48, 166) and a lowered one at (54, 244).
    const [handX, handY] = isUp ? [x - 36, y - 40] : [x - 30, y + 38];
    // Called for the thumb first and the palm second, so that the palm covers the thumb's root.
    const glove = (dx: number, dy: number, r: number) =>
      circle(handX + dx, handY + dy, r, down('#ffffff', '#e6dcf7'), edge('#b9a8e0', 3.5));
    return (
      tube(`M${x + 8} ${y} Q${x - 34} ${y + (isUp ? 4 : 0)} ${handX} ${handY}`, limb, 8) +
      glove(13, isUp ? 0 : -2, 7) +
      glove(0, 0, 15)
    );
  };
  // Starts at y = 250, behind the body, so a product whose body ends higher up there would show
  // the loose top of its legs.
  const leg =
    tube('M134 250 L130 284', limb, 9) +
    path('M100 299 Q98 277 124 277 Q148 275 148 299Z', shiny(colour.rose), edge(colour.rose, 4)) +
    rect(98, 294, 52, 8, '#ffffff', 4, edge('#b9a8e0', 2.5));
  // The legs can share one mirrored drawing, but the arms may differ: the left one is always up,
  // the right one only in a fierce mood. The transform turns x into 320 - x.
  return mirrored(160, leg) + arm(true) + group('translate(320 0) scale(-1 1)', arm(isFierce));
}

/**
 * Only the left half is written out. Its path begins and ends on x = 160, so the halves meet
 * without a gap. It takes no tone, so one drawing serves all bosses.
 */
const flames = mirrored(
  160,
  path(
    'M160 296 C70 300 22 258 16 186 Q30 204 42 204 C18 160 24 118 42 84 Q48 112 64 120 C58 80 74 46 102 24 Q100 52 116 62 C122 36 138 16 160 4Z',
    down('#ffd76ae0', '#ff4f97c0 45', '#7646ff40'),
  ),
);
/**
 * The base lies 6 below y and the middle tip 44 above it, before the tilt. The balls repeat the
 * three tips of the path, so both lists have to change together.
 */
const crown = (y: number) =>
  group(
    `translate(160 ${y}) rotate(-8)`,
    path('M-34 6 L-42 -34 L-19 -17 L0 -44 L19 -17 L42 -34 L34 6Z', brass, rim(gold)) +
      [
        [-42, -34],
        [0, -44],
        [42, -34],
      ]
        .map(([x, tip]) => circle(x, tip, 6, '#fff6d0', edge(gold, 3)))
        .join('') +
      path('M0 -18 l8 10 -8 10 -8 -10Z', colour.red),
  );

/** A boss is its product in a temper: crowned and aflame. */
export function productPicture(product: Product, isBoss = false) {
  const { tone } = product;
  // A product can be fierce without being a boss, as the parcel is: it then gets the face and the
  // raised arms, but neither flames nor crown.
  const mood = isBoss ? 'fierce' : product.mood;
  const [x, y, scale] = product.face;
  // The order of the sum is the order of painting: flames at the back, then shadow, limbs, body,
  // face, and the crown on top. The crown takes the place of the two twinkles.
  return drawing(
    320,
    320,
    (isBoss ? flames : '') +
      oval(160, 301, 104, 15, radial('#2a1a4f70', '#2a1a4f40 60', '#2a1a4f00')) +
      limbs(product, tone, mood === 'fierce') +
      product.body(tone) +
      group(`translate(${x} ${y}) scale(${scale})`, cheeks + faces[mood]) +
      (isBoss ? crown(product.top) : twinkle(284, 62, 13, '#ffe58a') + twinkle(34, 252, 9, '#ffe58a')),
  );
}

const mug: Product = {
  tone: '#7fd4ff',
  mood: 'cheeky',
  face: [160, 172, 1],
  shoulders: [76, 206],
  top: 84,
  // The handle comes before the cup, which hides its ends. The cream oval is as wide as the cup's
  // upper edge, 78 to 242, and the heart is flattened to lie on the coffee.
  body: tone =>
    stroke('M128 68 q-14 -14 0 -26 t0 -24 M164 62 q-14 -14 0 -26 t0 -24 M198 68 q-14 -14 0 -26', '#ffffffb0', 8) +
    tube('M236 122 C296 108 296 190 232 186', shade(tone, 0.2), 15) +
    solid('M78 100 H242 L234 232 Q232 264 198 264 H122 Q88 264 86 232Z', tone) +
    oval(160, 100, 82, 21, cream, rim(tone)) +
    oval(160, 103, 68, 13, down('#6b3a22', '#b9764a')) +
    group('translate(160 103) scale(1.7 .8)', scaledHeart(0, 0, 1, cream)) +
    gleam('M96 134 L100 180') +
    stroke('M122 244 q10 -18 14 -4 t12 -2 t12 0 t16 -4 h8', '#ffffff', 4) +
    scaledHeart(200, 240, 0.8, colour.rose),
};

export const lightStick: Product = {
  tone: '#ffd95a',
  mood: 'happy',
  face: [160, 122, 0.85],
  shoulders: [66, 150],
  top: 56,
  // The two stars share their centre and their 0.64, so the thin line keeps to the shape of the
  // edge. The stick is painted before them and vanishes behind the star.
  body: tone =>
    circle(160, 124, 122, radial('#fff3b0cc', '#ffe58a55 65', '#ffe58a00')) +
    block(130, 176, 60, 92, 20, '#a98bff') +
    rect(130, 238, 60, 9, '#ffffffb0') +
    path(starLine(160, 124, 104, 0.64), shiny(tone), edge(tone, 6)) +
    path(starLine(160, 124, 88, 0.64), 'none', outlined('#ffffff90')) +
    group('translate(107 184) scale(1.1)', bow(colour.rose)),
};

const pillow: Product = {
  tone: '#ffc58a',
  mood: 'sleepy',
  face: [160, 176, 1.15],
  shoulders: [96, 204],
  top: 92,
  // Tail and ears come first, because the big cushion shape has to cover where they begin.
  body: tone =>
    tube('M236 250 C300 268 312 226 292 196', deep(tone, 0.1), 14) +
    mirrored(
      160,
      solid('M66 130 Q56 70 72 48 Q110 60 134 96Z', tone) + path('M80 104 Q76 80 81 66 Q100 76 112 94Z', '#ff9cb8'),
    ) +
    solid('M62 104 Q160 72 258 104 Q276 176 262 256 Q160 280 58 256 Q44 176 62 104Z', tone) +
    oval(160, 214, 62, 40, '#fff6ecb0') +
    stroke('M160 94 v30 M134 96 l4 22 M186 96 l-4 22', deep(tone, 0.22), 9) +
    mirrored(160, stroke('M66 190 l24 4 M68 216 l22 -5', deep(tone, 0.5), 3.5)) +
    stroke('M74 244 Q160 264 246 244', '#ffffffc0', 3, 'stroke-dasharray="8 9"'),
};

const headphones: Product = {
  tone: '#ff8fc4',
  mood: 'smug',
  face: [160, 176, 0.95],
  shoulders: [84, 226],
  top: 66,
  // The band ends at (68, 170) and (252, 170), under the ear cups that are painted after it. The
  // small microphone stands outside the mirrored parts, since it belongs on one side only.
  body: tone =>
    mirrored(
      160,
      solid('M78 104 Q66 56 78 30 Q116 40 136 72Z', tone) + path('M90 80 Q85 62 88 48 Q106 56 116 70Z', '#8ff4ff'),
    ) +
    ball(160, 180, 84, '#efe6ff') +
    tube('M68 170 C56 36 264 36 252 170', tone, 17) +
    gleam('M96 92 Q120 70 152 68', 5) +
    mirrored(
      160,
      block(72, 134, 24, 92, 12, '#6a4fd0') + block(42, 142, 40, 76, 19, tone) + oval(59, 180, 7, 22, '#8ff4ff'),
    ) +
    tube('M256 214 Q252 250 204 246', '#6a4fd0', 3) +
    ball(200, 246, 9, tone),
};

const microphone: Product = {
  tone: '#ffcf5c',
  mood: 'singing',
  face: [160, 132, 0.95],
  shoulders: [82, 180],
  top: 48,
  body: tone =>
    tube('M76 146 C72 262 248 262 244 146', '#b9a8f0', 11) +
    block(126, 228, 68, 38, 12, '#8a6be8') +
    block(90, 34, 140, 182, 68, tone) +
    stroke('M128 56 h64 M112 72 h96 M104 88 h112', deep(tone, 0.25), 5) +
    gleam('M104 108 v30') +
    mirrored(160, ball(80, 146, 14, '#b9a8f0') + solid('M160 226 L122 206 Q114 226 122 246Z', colour.red)) +
    ball(160, 226, 10, colour.red) +
    tube('M272 128 V92 l20 8', colour.sky, 3) +
    oval(263, 129, 11, 8, colour.sky, edge(colour.sky, 3.5)),
};

const robot: Product = {
  tone: '#7fe3c4',
  mood: 'happy',
  face: [160, 122, 0.88],
  shoulders: [56, 216],
  top: 60,
  // The screen spans 94 to 226 across and 80 to 174 down. At a scale of 0.88 even the fierce mouth
  // ends at 122 + 50 * 0.88 = 166, still inside it.
  body: tone =>
    tube('M196 60 L208 30', '#b9a8f0', 4) +
    ball(210, 24, 11, colour.red) +
    block(102, 180, 116, 86, 22, tone) +
    rect(126, 204, 68, 44, down('#35188f', '#5a2fc0'), 12) +
    scaledHeart(160, 227, 1.35, colour.rose) +
    mirrored(160, block(58, 102, 26, 52, 10, gold) + circle(113, 252, 3.5, deep(tone, 0.45))) +
    block(76, 58, 168, 132, 38, tone) +
    rect(94, 80, 132, 94, down('#ffffff', '#d9f6ff'), 26, edge(tone, 3.5)) +
    gleam('M108 69 h44', 5),
};

/**
 * Shared by the gift and the parcel. The lid sticks out 12 on either side and is painted over the
 * top of its own shadow strip. The ribbon stays on the lid, which keeps the front free for the
 * face.
 */
const box = (tone: string, ribbon: string) =>
  block(76, 124, 168, 142, 16, tone) +
  rect(78, 140, 164, 12, '#35194f26') +
  block(64, 100, 192, 42, 12, shade(tone, 0.15)) +
  rect(144, 100, 32, 42, shiny(ribbon), 3, edge(ribbon, 3)) +
  gleam('M80 112 h40', 5);

const giftBox: Product = {
  tone: '#ff8fb8',
  mood: 'cheeky',
  face: [160, 196, 1],
  shoulders: [84, 200],
  top: 90,
  // Puts the bow's x = 48 on the middle of the picture: 64 + 2 * 48 = 160.
  body: tone => box(tone, gold) + group('translate(64 42) scale(2)', bow(gold)),
};

/** Stands for every order that is on its way. */
export const parcel: Product = {
  tone: '#e8b070',
  mood: 'fierce',
  face: [160, 192, 1.1],
  shoulders: [84, 200],
  top: 100,
  // The label reads "urgent". It turns about (250, 130), next to its own middle, so the tilt
  // hardly shifts it.
  body: tone =>
    box(tone, cream) +
    group('rotate(14 250 130)', block(216, 110, 66, 40, 6, colour.red) + text(249, 139, '加急', 24, '#ffffff')),
};

const milkTea: Product = {
  tone: '#f0c59a',
  mood: 'happy',
  face: [160, 158, 0.92],
  shoulders: [66, 190],
  top: 70,
  // The waves of the milk step back 34 + 33 + 33 + 34 = 134, from 227 to 93, which mirrors the
  // right end. A change to one wave has to be made up for in another.
  body: tone =>
    tube('M174 80 L194 16', colour.grape, 13) +
    solid('M96 98 Q92 68 124 66 Q138 40 166 52 Q196 46 202 70 Q228 72 224 98Z', cream) +
    solid('M86 104 H234 L216 248 Q214 266 194 266 H126 Q106 266 104 248Z', tone) +
    path('M90 108 H230 L227 126 q-17 12 -34 0 t-33 0 t-33 0 t-34 0Z', '#fff6ecd0') +
    all(9, i => {
      // Two rows of pearls: five at x = 122 to 198 on the bottom, then four at 131 to 189.5, which
      // rest in the gaps between them.
      const [x, y] = i < 5 ? [122 + i * 19, 250] : [131 + (i - 5) * 19.5, 231];
      return circle(x, y, 9.5, down('#7a4630', '#3d1c14')) + circle(x - 3, y - 3, 2.5, '#ffffff90');
    }) +
    block(76, 92, 168, 18, 9, colour.rose),
};

const cake: Product = {
  tone: '#ffb3cf',
  mood: 'singing',
  face: [160, 202, 0.9],
  shoulders: [94, 210],
  top: 80,
  // Painted from the candle down, so the lower tier covers the foot of the upper one. The drips of
  // the icing are relative steps that have to add up to its width: 24 + 28 + 28 + 24 + 16 = 120
  // above, and 192 below.
  body: tone =>
    circle(160, 30, 28, radial('#ffe58ac0', '#ffe58a00')) +
    block(153, 44, 14, 44, 5, colour.sky) +
    path('M160 12 C176 32 170 42 160 42 C150 42 144 32 160 12Z', down('#fff3a6', '#ff8a3d')) +
    block(102, 84, 116, 72, 16, '#c9a8ff') +
    solid(
      'M100 100 Q100 82 120 82 H200 Q220 82 220 100 q-4 26 -24 6 q-12 26 -28 2 q-16 20 -28 0 q-14 22 -24 -2 q-14 10 -16 -6Z',
      cream,
    ) +
    block(66, 148, 188, 112, 20, tone) +
    solid(
      'M64 166 Q64 144 88 144 H232 Q256 144 256 166 q-8 28 -28 2 q-16 14 -34 0 q-17 12 -34 0 q-17 12 -34 0 q-18 14 -34 0 q-20 26 -28 -2Z',
      cream,
    ) +
    mirrored(
      160,
      solid('M74 144 Q70 120 88 112 Q106 120 102 144Z', colour.red) +
        circle(84, 128, 2, cream) +
        circle(93, 135, 2, cream),
    ) +
    block(54, 254, 212, 14, 7, '#e6dcf7'),
};

const book: Product = {
  tone: '#8f9bff',
  mood: 'smug',
  face: [166, 178, 0.95],
  shoulders: [80, 196],
  top: 60,
  // The spine takes 24 off the left, so star, glasses and face centre on x = 166 instead of 160.
  // The glasses at 139 and 193 fit eyes that land 28 * 0.95 = 26.6 from there.
  body: tone =>
    block(92, 62, 154, 204, 14, cream) +
    stroke('M238 78 V250', '#d9c6a8', 2.5) +
    solid('M196 30 h24 v40 h-24Z', colour.red) +
    block(78, 54, 154, 204, 14, tone) +
    block(78, 54, 24, 204, 10, deep(tone, 0.2)) +
    stroke('M82 84 h16 M82 228 h16 M114 86 V68 h18 M218 86 V68 h-18 M114 228 v18 h18 M218 228 v18 h-18', gold, 5) +
    path(starLine(166, 102, 32), brass, edge(gold, 3.5)) +
    [139, 193].map(x => circle(x, 178, 25, '#ffffff30', edged(gold, 5))).join(''),
};

const piggyBank: Product = {
  tone: '#ffcf6a',
  mood: 'happy',
  face: [160, 152, 1.15],
  shoulders: [92, 196],
  top: 84,
  // The snout belongs to the body and the face is painted later, so the mouth, which starts near y
  // = 180, overlaps the snout's lower edge at 184.
  body: tone =>
    ball(160, 52, 30, gold) +
    circle(160, 52, 21, 'none', edged('#fff6d0', 3)) +
    rect(152, 44, 16, 16, deep(gold, 0.4), 2) +
    mirrored(
      160,
      solid('M76 128 Q58 84 72 62 Q108 62 128 92Z', tone) + path('M84 106 Q76 88 81 76 Q98 78 108 92Z', '#ff9cb8'),
    ) +
    oval(160, 174, 100, 92, shiny(tone), rim(tone)) +
    rect(130, 90, 60, 9, deep(tone, 0.55), 4.5) +
    gleam('M80 150 Q86 124 106 110') +
    solid('M92 228 Q160 206 228 228 Q206 266 160 266 Q114 266 92 228Z', colour.red) +
    text(160, 254, '福', 30, '#ffe58a') +
    oval(160, 172, 19, 12, shiny('#ff9cb8'), edge('#ff9cb8', 3)) +
    mirrored(160, oval(153, 172, 3, 5, '#b03a66')),
};

const camera: Product = {
  tone: '#9fe6d2',
  mood: 'cheeky',
  face: [160, 160, 0.72],
  shoulders: [98, 180],
  top: 76,
  // The photo is painted first, so the case hides its lower end and it seems to slide out. The
  // lens then covers the middle of the stripes. Its inner circle of 59 is why the face is scaled
  // down to 0.72.
  body: tone =>
    group(
      'rotate(-9 160 70)',
      rect(122, 18, 84, 84, '#ffffff', 6, edge('#b9a8e0', 3.5)) +
        rect(131, 27, 66, 48, down('#8fe0ff', '#ffd0e4'), 3) +
        scaledHeart(164, 52, 1.3, colour.rose),
    ) +
    block(78, 68, 34, 22, 7, colour.red) +
    block(60, 82, 200, 180, 36, tone) +
    ['#ff5f7e', '#ffc23d', '#3fc1ff'].map((stripe, i) => rect(63, 208 + i * 8, 194, 8, stripe)).join('') +
    ball(160, 170, 72, '#6a4fd0') +
    circle(160, 170, 59, down('#ffffff', '#d9ecff'), edge('#6a4fd0', 3)) +
    block(218, 98, 28, 22, 7, '#fff3a6') +
    twinkle(244, 96, 22),
};

const rocket: Product = {
  tone: '#f1eaff',
  mood: 'smug',
  face: [160, 150, 0.85],
  shoulders: [64, 172],
  top: 50,
  // Flame and fins come before the hull, which covers their inner ends. The red nose starts from
  // the same tip as the hull, (160, 12), so a new shape for one needs the other adjusted.
  body: tone =>
    path('M142 252 Q140 284 160 298 Q180 284 178 252Z', down('#fff3a6', '#ff7a3d')) +
    mirrored(160, solid('M108 190 Q60 214 62 270 Q88 246 122 246Z', colour.red)) +
    block(124, 238, 72, 24, 8, '#8a6be8') +
    solid('M160 12 C236 66 244 170 208 246 H112 C76 170 84 66 160 12Z', tone) +
    solid('M160 12 Q202 42 218 90 Q160 74 102 90 Q118 42 160 12Z', colour.red) +
    gleam('M126 66 Q136 46 152 33', 6) +
    path('M102 212 Q160 226 218 212 L212 234 Q160 246 108 234Z', shiny(colour.sky)) +
    path(starLine(160, 226, 17), brass, edge(gold, 2.5)),
};

const trophy: Product = {
  tone: gold,
  mood: 'smug',
  face: [160, 118, 0.98],
  shoulders: [56, 236],
  top: 50,
  // The handles end inside the cup and are hidden by it. They take up its sides, which is why the
  // shoulders are down at y = 236, on the base.
  body: tone =>
    mirrored(160, tube('M88 76 C24 62 30 156 102 156', shade(tone, 0.2), 11)) +
    solid('M142 186 h36 l10 44 h-56Z', tone) +
    solid('M82 54 H238 C242 150 210 198 160 198 C110 198 78 150 82 54Z', tone) +
    block(72, 42, 176, 20, 10, shade(tone, 0.25)) +
    gleam('M98 78 Q98 104 102 122') +
    block(102, 222, 116, 46, 10, '#7c4dff') +
    rect(124, 232, 72, 26, brass, 5) +
    text(160, 253, 'No.1', 21, deep(tone, 0.6)),
};

/** By stage, from 1. */
export const stageProducts = [mug, lightStick, pillow, headphones, microphone, robot];

/**
 * Looked up by number, with gaps between the entries. A number that is not listed gives undefined
 * at run time, although the type promises a Product.
 */
export const orderProducts: Record<number, Product> = {
  101: giftBox,
  2001: milkTea,
  2002: cake,
  2007: book,
  2008: piggyBank,
  3001: camera,
  3002: rocket,
  3003: trophy,
};
