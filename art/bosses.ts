/** The owners of the six clubs, who hold court at banquets: larger than life, each with a trademark. */
import { circle, down, group, icon, outlined, oval, path, radial, rect, stroke, text, times } from './drawing';
import type { Look } from './figures/look';
import { polar } from './films';
import { bolt, fanned, golden, moustache, wrinkles } from './opponents';
import { deep, shade } from './palette';
import { all, bothSides, turned, twinkle } from './shapes';

/**
 * Shared by the gold pieces, so coins, crown, ingot and clasp get the same brown edge. It goes in
 * as the last argument of the shape.
 */
const goldRim = outlined('#a8600a');
/**
 * Sets `count` copies in a ring about the origin. Callers wrap the result in `turned` to bring the
 * ring behind the figure, as with the twelve beans moved to y 380.
 */
const around = (count: number, radius: number, make: (i: number) => string) =>
  all(count, i => {
    // The same share of the circle is needed twice: in radians for `polar` and in degrees for the
    // turn. With 12 copies, number 3 stands at a quarter of the circle and is turned by 90 + 90 =
    // 180 degrees. The added 90 makes the copies follow the ring instead of all standing upright.
    const [x, y] = polar((i / count) * 2 * Math.PI, radius);
    return turned(x, y, (i * 360) / count + 90, make(i));
  });
/**
 * All parts scale with `r`. For `coin(46)` the inner ring has radius 34 and the square in the
 * middle runs from -11.5 to 11.5.
 */
const coin = (r: number) =>
  circle(0, 0, r, golden, goldRim) +
  circle(0, 0, r * 0.74, 'none', outlined('#fff3b0', 2.5)) +
  rect(-r / 4, -r / 4, r / 2, r / 2, '#a8600a', 2);
/**
 * The path holds one half, from the middle at x 0 out to 250 at the hem, and `bothSides` supplies
 * the other. Keep its inner edge at x 0, or a gap opens down the back.
 */
const cloak = (lining: string, rim: string) =>
  bothSides(
    path('M0 286 H66 C170 330 190 600 250 870 Q120 916 0 890Z', down(lining, deep(lining, 0.55)), outlined(rim, 7)) +
      stroke('M96 420 Q130 640 160 870', '#00000026', 9),
  );

// The coffee baron

const bean =
  oval(0, 0, 22, 30, down('#b87a4a', '#5f3420'), outlined('#ffe2b8')) + stroke('M2 -26 Q-10 0 2 26', '#3a1c10', 4);
/**
 * Painted from the brim upwards: the crown covers the back of the brim, the green band covers the
 * foot of the crown, and the bean comes last so that it sits on the band. The bean shrinks from 44
 * × 60 to about 31 × 42.
 */
const topHat = turned(
  0,
  -84,
  -7,
  oval(0, 0, 118, 24, '#3a2018', outlined('#e0b070')) +
    path('M-66 -4 L-78 -124 Q0 -146 78 -124 L66 -4 Q0 14 -66 -4Z', down('#7a4a30', '#3a2018'), outlined('#e0b070')) +
    path('M-69 -36 Q0 -20 69 -36 L66 -6 Q0 12 -66 -6Z', '#2fb890') +
    stroke('M-54 -112 L-48 -52', '#ffffff40', 9) +
    group('translate(38 -30) rotate(24) scale(.7)', bean),
);
/**
 * Drawn upwards from the origin, like the other things to hold. The handle comes before the bowl,
 * which hides its ends, and the coffee's oval has the half-width of the bowl's mouth, 76, so the
 * two edges meet.
 */
const giantCup =
  stroke('M-28 -150 q-22 -26 0 -50 t0 -46 M24 -150 q-22 -26 0 -50', '#ffffffc0', 9) +
  stroke('M66 -108 c62 -6 56 70 -14 66', '#fff6ea', 16) +
  oval(0, -10, 92, 15, '#fff6ea', outlined('#c99a5a')) +
  path('M-76 -128 H76 C74 -44 40 -16 0 -16 S-74 -44 -76 -128Z', down('#ffffff', '#f0dcc0'), outlined('#c99a5a')) +
  stroke('M-68 -92 Q0 -72 68 -92', '#2fb890', 12) +
  oval(0, -128, 76, 17, '#7a4224', outlined('#ffd76a', 5)) +
  path('M0 -119 C-44 -130 -14 -144 0 -133 C14 -144 44 -130 0 -119Z', '#fff1d8');

// The king of the arcades

const pixelWings = bothSides(
  ['....###', '..#####', '.######', '######.', '#####..', '####...', '##.....']
    .flatMap((line, y) =>
      [...line].map((cell, x) => {
        // One tone for each row of the pattern above, picked by the row's number. A further row
        // needs a further tone, or `shade` receives undefined. Cells are 35 × 39 on a grid of 38 ×
        // 42, which leaves gaps of 3.
        const tone = ['#5ff0ff', '#5fc4ff', '#7f9bff', '#a87fff', '#d86fff', '#ff6fd0', '#ff7f9f'][y];
        return cell === '#' ? rect(54 + x * 38, 190 + y * 42, 35, 39, down(shade(tone, 0.45), tone), 5) : '';
      }),
    )
    .join(''),
);
/**
 * The notch at (0, 30) leaves room for the nose. The crown's sideways steps, 18 + 19 + 22 + 19 +
 * 18, add up to 96 and take it from -48 to 48; a change to one step needs its twin changed too, or
 * the crown goes lopsided.
 */
const visor =
  path('M-78 -4 H78 L70 40 H16 L0 30 -16 40 H-70Z', down('#1d1450', '#4a2fb0'), outlined('#5ff0ff', 5)) +
  bothSides(stroke('M22 26 l14 -14 14 14', '#7dffb0', 7)) +
  path('M-48 -112 v-56 h18 v20 h19 v-36 h22 v36 h19 v-20 h18 v56Z', golden, goldRim);
/**
 * The stick starts at y -50, inside the box that is painted after it, so its lower end stays
 * hidden. The three buttons sit at x -42, 0 and 42.
 */
const joystick =
  stroke('M0 -50 L14 -150', '#e4e8f8', 14) +
  circle(16, -168, 38, down('#ff9aa8', '#e81f4f'), outlined('#8f1238')) +
  circle(4, -182, 10, '#ffffffb0') +
  rect(-74, -62, 148, 58, down('#5a4ab8', '#261c60'), 14, outlined('#5ff0ff', 5)) +
  ['#ffe14d', '#7dffb0', '#ff7fd0'].map((tone, i) => circle(-42 + i * 42, -32, 13, tone)).join('');

// The godfather of rock

const speaker = (y: number, size: number) =>
  rect(-size / 2, y, size, size * 1.3, down('#4a4468', '#1f1a36'), 14, outlined('#ff5a4f', 5)) +
  [0.32, 0.88]
    .map((part, i) => {
      // The small cone comes first, the large one below it. For `speaker(650, 196)` they lie at y
      // 713 and 822 with radii 35 and 63, inside a box that ends at 905. The second box,
      // `speaker(446, 156)`, ends at 649 and so stands on the first.
      const [middle, r] = [y + size * part, size * (0.18 + i * 0.14)];
      return (
        circle(0, middle, r, radial('#0f0c20', '#5f5888'), outlined('#ffb02e', 5)) + circle(0, middle, r / 3, '#ffb02e')
      );
    })
    .join('');
/**
 * The middle spike reaches -196, its neighbours -180 and the outer two -164. The 2 in the formula
 * is the middle index of five, so it has to change along with the count.
 */
const mohawk = turned(
  0,
  -30,
  0,
  fanned(5, 20, i => path(`M-22 -70 L0 ${-196 + Math.abs(i - 2) * 16} 22 -70Z`, down('#ffe14d', '#ff3f3f 70'))),
);
/**
 * One star is drawn about (34, 20), close to where the other bosses' eyeglasses are centred, and
 * `bothSides` makes the pair.
 */
const starShades = bothSides(
  group(
    'translate(34 20) rotate(8)',
    path('M0 -36 L11 -14 36 -11 18 8 22 32 0 20 -22 32 -18 8 -36 -11 -11 -14Z', '#241a48', outlined('#ffd76a', 5)),
  ),
);
/**
 * Held by the neck, with the V at the top. The neck begins at -200, well inside the V, so no gap
 * shows between them, and the seven frets run from -130, where the V ends, to -10.
 */
const guitar = turned(
  0,
  20,
  6,
  path('M0 -130 L-74 -290 -20 -262 0 -236 20 -262 74 -290Z', down('#ff8a5f', '#e01f3f'), outlined('#fff1d0', 6)) +
    rect(-10, -200, 20, 220, '#6a3a24', 4) +
    stroke(times(7, i => `M-9 ${-130 + i * 20} h18`).join(' '), '#ffe9b8', 2.5) +
    rect(-22, -226, 44, 14, golden, 4) +
    path('M-14 14 H14 L22 62 -10 50Z', '#e01f3f', outlined('#fff1d0')),
);

// The queen of fashion

const plume = (length: number, tone: string) =>
  path(
    `M0 0 C-54 ${-length * 0.5} -58 ${-length * 0.9} 0 ${-length} C58 ${-length * 0.9} 54 ${-length * 0.5} 0 0Z`,
    down(shade(tone, 0.35), deep(tone, 0.4)),
    outlined('#ffe9a8'),
  );
/**
 * The eye of a feather is placed by `length`, a fixed distance from the tip, so it moves along
 * when a feather gets shorter. Gold, pink and violet are stacked from large to small.
 */
const peacock = turned(
  0,
  560,
  0,
  fanned(11, 17, i => {
    // The middle feather, number 5, is 400 long and the outermost two are 400 - 85 = 315, which
    // rounds off the fan. The 5 belongs to the count of eleven.
    const length = 400 - Math.abs(i - 5) * 17;
    return (
      plume(length, i % 2 ? '#1fb8b0' : '#2f8fe0') +
      oval(0, 62 - length, 25, 33, golden) +
      oval(0, 66 - length, 16, 22, '#ff4f97') +
      circle(0, 70 - length, 8, '#35188f')
    );
  }),
);
/**
 * The three feathers are painted first, so brim and crown cover their roots. Squeezing the plume
 * to half its width makes it slender without a second shape.
 */
const wideHat = turned(
  0,
  -70,
  9,
  turned(
    46,
    -34,
    34,
    fanned(3, 24, () => group('scale(.5 1)', plume(130, '#ffc4e0'))),
  ) +
    oval(0, 4, 164, 36, down('#ff7fb8', '#c21f68'), outlined('#ffe9a8', 4)) +
    path('M-74 -4 C-74 -96 74 -96 74 -4 Q0 18 -74 -4Z', down('#ff9cc8', '#e0407f')) +
    stroke('M-70 -14 Q0 8 70 -14', '#2a1a4f', 16) +
    icon('rose', 22, -52, 60),
);
/**
 * The plumes all start at the origin, and the gold disc painted last covers the point where they
 * meet. Pink takes the even places of the seven, so both ends of the fan are pink.
 */
const featherFan =
  fanned(7, 17, i => group('scale(.55 1)', plume(160, i % 2 ? '#ffffff' : '#ff9cc8'))) + circle(0, 0, 12, golden);

// The master of the penthouse

const furCollar = bothSides(
  all(6, i => circle(96 - i * 12 - (i > 2 ? 6 : 0), 300 + i * 24, 32 - i * 3, down('#ffffff', '#ddd4ea'))) +
    stroke('M92 296 v12 M66 352 v10', '#3a2a4f', 5),
);
/**
 * The glow fades to the same tone at zero opacity, so its rim doesn't show. The gold dome is
 * painted before the boat-shaped body, which hides its lower half.
 */
const ingot = turned(
  0,
  -14,
  0,
  circle(0, -64, 120, radial('#fff3b0b3', '#fff3b000')) +
    oval(0, -82, 44, 42, golden, goldRim) +
    path('M-96 -96 Q-50 -58 0 -58 T96 -96 C84 -20 54 0 0 0 S-84 -20 -96 -96Z', golden, goldRim) +
    stroke('M-62 -56 Q-44 -22 -10 -18', '#ffffffb0', 7) +
    twinkle(62, -128, 24),
);

// The diva of the starry stage

const crescent = path(
  'M40 -250 A250 250 0 1 0 232 96 A205 205 0 1 1 40 -250Z',
  down('#fffbe0', '#ffd25a'),
  outlined('#ffffff', 4),
);
/**
 * `icon` is placed by its corner. Starting at -r with size 2r centres the star on the origin, so
 * turning it doesn't shift it: `star(34)` spans -34 to 34.
 */
const star = (r: number) => icon('star', -r, -r, 2 * r);
/**
 * The crescent is the one that hangs behind her, about 250 in radius, shrunk by .24 to about 60.
 * It is painted after the shaft and covers its top end at y -170.
 */
const moonStaff =
  stroke('M0 70 V-170', '#e8e0ff', 11) +
  circle(0, -212, 96, radial('#b8f0ffcc', '#b8f0ff00')) +
  group('translate(0 -212) scale(.24)', crescent) +
  circle(8, -218, 26, down('#ffffff', '#6fd0ff'));

/** By the ids of their rows in `boss`. */
export const bosses: Record<number, Look> = {
  1: {
    man: true,
    hair: 'curly',
    hairColor: '#c9885a',
    eye: '#6a4224',
    skin: '#f3c9a5',
    outfit: 'business',
    main: '#8a4f2f',
    accent: '#2fb890',
    mood: 'laugh',
    pose: 'wave',
    props: {
      head:
        topHat +
        bothSides(path('M0 52 C16 40 34 62 54 48 C62 42 60 32 54 30 C78 34 72 76 36 72 C20 70 8 66 0 62Z', '#7a4224')) +
        circle(32, 20, 25, '#ffffff30', outlined('#ffd76a', 5)),
      behind:
        turned(0, 380, 0, circle(0, 0, 236, 'none', outlined('#ffe2b8b0', 6)) + around(12, 236, () => bean)) +
        cloak('#2fa884', '#ffe2b8'),
      body: stroke('M-36 440 Q-10 480 22 446', '#ffd76a', 5) + circle(24, 452, 15, golden, goldRim),
      held: giantCup,
    },
  },
  2: {
    man: true,
    hair: 'wolf',
    hairColor: '#3fd0e8',
    eye: '#7dffb0',
    outfit: 'cyber',
    main: '#4a35c0',
    accent: '#5ff0ff',
    mood: 'laugh',
    pose: 'wave',
    extra: 'headphones',
    props: {
      head: visor,
      behind: pixelWings,
      body: rect(-46, 470, 92, 46, golden, 12, goldRim) + text(0, 505, '1P', 34, '#7a2f00'),
      held: joystick,
    },
  },
  3: {
    man: true,
    hair: 'crop',
    hairColor: '#e8352f',
    eye: '#e08a1f',
    skin: '#dfa57a',
    outfit: 'stage',
    main: '#2f2848',
    accent: '#ff5a4f',
    mood: 'laugh',
    pose: 'wave',
    frown: 18,
    props: {
      head: mohawk + starShades + path('M-14 88 H14 L0 132Z', '#e8352f'),
      behind: bothSides(
        turned(190, 0, 0, speaker(650, 196) + speaker(446, 156)) +
          group('translate(216 340) rotate(24) scale(1.1)', bolt),
      ),
      body: bothSides(
        turned(
          74,
          306,
          28,
          fanned(3, 34, () => path('M-11 -14 L0 -62 11 -14Z', down('#ffffff', '#9aa0c8'))) +
            oval(0, 0, 36, 24, '#ff5a4f', outlined('#2f2848')),
        ),
      ),
      held: guitar,
    },
  },
  4: {
    hair: 'wavy',
    hairColor: '#f6d488',
    eye: '#1fa8a0',
    outfit: 'gown',
    main: '#e02f7f',
    accent: '#ffe08a',
    mood: 'wink',
    pose: 'wave',
    extra: 'earrings',
    frown: 8,
    props: {
      head: wideHat + circle(32, 62, 3, '#5a2a3a'),
      behind: peacock,
      body: all(9, i => circle((i - 4) * 8, 330 - (i - 4) ** 2 * 2.2, 6, '#ffffff', outlined('#e0c8d8', 1.5))),
      held: featherFan,
    },
  },
  5: {
    man: true,
    hair: 'slick',
    hairColor: '#e8e6f2',
    eye: '#8a6a2a',
    skin: '#f0c8a4',
    outfit: 'hanfu',
    main: '#e0a020',
    accent: '#b81f3f',
    mood: 'calm',
    pose: 'wave',
    props: {
      head:
        wrinkles +
        bothSides(
          circle(32, 22, 24, down('#1d1440', '#6a3f90'), outlined('#ffd76a', 5)) +
            stroke('M22 26 L36 10', '#ffffff80', 4),
        ) +
        stroke('M-8 18 H8', '#ffd76a', 5) +
        path('M-20 86 Q0 94 20 86 C18 124 6 146 0 168 C-6 146 -18 124 -20 86Z', '#ffffff') +
        moustache('#ffffff'),
      behind:
        turned(0, 330, 0, circle(0, 0, 270, radial('#ffe9a8b0', '#ffd76a00')) + around(11, 228, () => coin(46))) +
        cloak('#d0284f', '#ffffff'),
      body: furCollar,
      held: ingot,
    },
  },
  6: {
    hair: 'long',
    hairColor: '#c9c4ff',
    eye: '#7a4fe0',
    outfit: 'gown',
    main: '#3a35b8',
    accent: '#ffe08a',
    mood: 'smile',
    pose: 'wave',
    extra: 'earrings',
    props: {
      head:
        turned(
          0,
          -10,
          0,
          fanned(
            5,
            24,
            i =>
              stroke('M0 -104 V-140', '#ffe08a', 4) + turned(0, -160 + Math.abs(i - 2) * 6, 0, star(i === 2 ? 32 : 21)),
          ),
        ) + twinkle(48, 52, 9, '#ffd76a'),
      behind:
        turned(
          0,
          340,
          0,
          circle(0, 0, 300, radial('#8f7bffb0', '#8f7bff00')) +
            crescent +
            turned(170, -160, 12, star(34)) +
            turned(240, -50, -10, star(22)),
        ) +
        cloak('#6a55e0', '#b8f0ff') +
        bothSides(all(7, i => twinkle(120 + ((i * 37) % 50) + i * 8, 480 + i * 56, 9 + (i % 3) * 5, '#fff3b0'))),
      held: moonStaff,
    },
  },
};
