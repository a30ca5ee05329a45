/** Those who wait in the stages, each with the things that tell who they are. */
import { circle, down, group, icon, outlined, oval, path, radial, rect, stroke, times } from './drawing';
import { person } from './figures/figure';
import type { Look } from './figures/look';
import { deep, shade } from './palette';
import { all, bothSides, turned } from './shapes';

/**
 * One paint shared by everything gold here, so a change shows at once in badges, horns, coins, the
 * microphone and the crown.
 */
export const golden = down('#fff3b0', '#ffc23d', '#e08f10');
/**
 * Spreads `count` copies evenly around (0, 0), with the middle of the fan pointing straight up.
 * Nine copies at a step of 13 run from -52 to 52 degrees. An even count has no copy in the middle:
 * four at 20 stand at -30, -10, 10 and 30. What `make` draws must therefore rise from the origin,
 * which is the pivot.
 */
export const fanned = (count: number, step: number, make: (i: number) => string) =>
  all(count, i => turned(0, 0, (i - (count - 1) / 2) * step, make(i)));

// On the head

export const wrinkles = bothSides(stroke('M21 54 Q28 62 25 74 M53 27 l7 3 M52 33 l6 5', '#b8705f99', 2));
/**
 * The white line runs midway between the two edges: its ends at -38 lie between -26 and -50, its
 * control point at -71 between -58 and -84. Move all three curves together, or the line leaves the
 * middle of the band.
 */
const headband = (tone: string) =>
  path('M-78 -26 Q0 -58 78 -26 L77 -50 Q0 -84 -77 -50Z', tone) + stroke('M-77 -38 Q0 -71 77 -38', '#ffffff', 5);
/**
 * Only one half is drawn. It begins and ends at x = 0, so that the two halves meet without a gap
 * under the nose.
 */
export const moustache = (tone: string) => bothSides(path('M0 55 C12 48 28 54 38 68 C24 71 8 68 0 63Z', tone));
/**
 * The roll is drawn around its own centre, so `x` and `y` name that centre and `turn` spins it on
 * the spot. `tone` has to be a six-digit hex colour, because `shade` and `deep` read its digits.
 * The stripes stop at 11, short of the edge at 13, and leave the outline whole.
 */
const curler = (x: number, y: number, turn: number, tone: string) =>
  turned(
    x,
    y,
    turn,
    rect(-23, -13, 46, 26, down(shade(tone, 0.5), tone), 10, outlined(deep(tone), 2)) +
      stroke('M-11 -11 V11 M0 -11 V11 M11 -11 V11', deep(tone), 2),
  );
/**
 * Has no outline and the same paint for every size, so that overlapping puffs run together into
 * one cloud.
 */
const puff = (x: number, y: number, r: number) => circle(x, y, r, down('#b9c4ea', '#59619f'));
/**
 * Serves at two sizes: as it is in the hand, and at .3 on the hair of 3004. There it is moved to y
 * = -62 and reaches from -107 to -44, so a new shape has to fit both places.
 */
export const bolt = path(
  'M16 -150 L-36 -40 H-6 L-24 60 44 -70 H10 L46 -150Z',
  down('#ffffff', '#ffe14d'),
  outlined('#ff9f1f', 4),
);

// In the hand, which holds them at (0, 0)

const danceFan = turned(
  0,
  0,
  -14,
  fanned(9, 13, i =>
    path('M0 0 L-14 -96 Q0 -122 14 -96Z', down(i % 2 ? '#ffd0e4' : '#fff1a8', '#ff3f6f 40'), outlined('#d42f58', 1.5)),
  ),
);
/**
 * The keys are drawn pointing up like everything that is fanned, then the whole fan is turned by
 * 180 degrees so that they hang from the ring. Their pivot at (12, 2) lies close to the lowest
 * point of the ring, which is at y = 6.
 */
const keyring =
  circle(8, -22, 28, 'none', outlined('#d9a23f', 6)) +
  turned(
    12,
    2,
    180,
    fanned(5, 22, i => {
      // Even keys are gold and odd ones silver, three against two. The shaft starts at y = -24,
      // exactly on the top of the bow, whose centre is at -14 with a radius of 10.
      const metal = i % 2 ? '#dfe4f5' : '#ffd25a';
      return circle(0, -14, 10, 'none', outlined(metal, 7)) + stroke('M0 -24 V-72 h10 M0 -59 h8', metal, 7);
    }),
  );
/**
 * Thirty keys in three rows of ten: `i % 10` is the column, `i / 10` rounded down the row. The
 * last column starts at 71.4 and ends at 86.4, inside the plate's edge at 96. Dividing the column
 * by 2.5 spreads four colours over ten columns as 3, 2, 3 and 2; column 9 gives 3.6 and so still
 * picks the last colour. The turn of 100 degrees stands the board almost on end.
 */
const keyboard = turned(
  14,
  -44,
  100,
  rect(-96, -34, 192, 68, '#2a2545', 10, outlined('#6ff0e0')) +
    all(30, i =>
      rect(
        -87 + (i % 10) * 17.6,
        -26 + Math.floor(i / 10) * 18.5,
        15,
        15,
        ['#ff7fc0', '#b08bff', '#6fd0ff', '#7ff0b0'][Math.floor((i % 10) / 2.5)],
        3,
      ),
    ),
);
/**
 * Drawn around the centre of the dial. The button comes first, so the case covers its lower end.
 * The red sector is a sixth of the circle: its corner (28.6, -16.5) is the point at 60 degrees on
 * a radius of 33, and the hand lies along that edge. Twelve marks are an even count, so they fall
 * at 15, 45 and so on, with none at the very top.
 */
const stopwatch = turned(
  0,
  -52,
  8,
  rect(-9, -58, 18, 20, '#c9cfe8', 4) +
    circle(0, 0, 42, down('#f2f5ff', '#8f98c0')) +
    circle(0, 0, 33, '#ffffff') +
    path('M0 0 V-33 A33 33 0 0 1 28.6 -16.5Z', '#ff6b85') +
    fanned(12, 30, () => stroke('M0 -31 v5', '#4a2c6d', 2)) +
    stroke('M0 0 L22 -13', '#4a2c6d', 4),
);
/**
 * Both tongues stand on y = 0 and grow upwards, so `x` and `y` name the foot and `size` doesn't
 * shift it. The tip is 138 high: at 1.9 on a foot of 520 it reaches about 258. The paler tongue
 * has to come second to lie inside the red one.
 */
const flame = (x: number, y: number, size: number) =>
  group(
    `translate(${x} ${y}) scale(${size})`,
    path(
      'M-40 0 C-62 -40 -30 -56 -28 -92 C-12 -78 -10 -66 -8 -58 C4 -84 -4 -112 16 -138 C18 -96 66 -60 40 0Z',
      down('#ff4f4f', '#ffa52e'),
    ) + path('M-20 0 C-32 -26 -8 -34 4 -68 C10 -40 34 -28 22 0Z', down('#ffe14d', '#fffbe0')),
  );
/**
 * The order hides the joints. The flame starts at -52, just below the rim at -58, so the pan
 * painted after it covers its foot; the pan also covers the top of the handle. The handle runs
 * through (0, 0), where the hand closes.
 */
const wok =
  flame(4, -52, 1) +
  stroke('M0 14 V-24', '#8a5a3a', 11) +
  path('M-58 -58 H66 C58 -10 -50 -10 -58 -58Z', down('#6a6488', '#2f2a48')) +
  stroke('M-58 -58 H66', '#c9c4e0', 6);
/**
 * The handle passes through the hand at the origin and ends at -40, under the head, which reaches
 * down to -34. The outer two lines of the grille are shorter because the corners of the head are
 * round.
 */
const microphone = turned(
  0,
  0,
  -10,
  stroke('M0 30 V-40', '#d9def2', 10) +
    rect(-24, -106, 48, 72, golden, 22, outlined('#b8740f')) +
    stroke('M-17 -88 H17 M-20 -76 H20 M-20 -64 H20 M-17 -52 H17', '#b8740f', 3),
);
/**
 * Every note is the same, so the index isn't used. They start 4 above the pivot and spread from
 * -42.5 to 42.5 degrees; the dark outline keeps the overlapping ones apart.
 */
const banknotes = fanned(
  6,
  17,
  () => rect(-22, -104, 44, 100, down('#ffd0d8', '#ff7f9a'), 4, outlined('#d4406a', 2)) + circle(0, -74, 13, golden),
);
/**
 * A turn of 0 only moves the cup: its foot is the origin and comes to rest 22 above the hand. The
 * saucer is painted first so that the cup stands on it. In the blue wave each `t` mirrors the
 * curve before it, so crests and troughs take turns from x = -26 to 26.
 */
const teacup = turned(
  0,
  -22,
  0,
  oval(0, 2, 44, 9, '#dfeaff', outlined('#4f6fc0', 2)) +
    path('M-33 -44 H33 C32 -8 16 0 0 0 S-32 -8 -33 -44Z', '#ffffff', outlined('#4f6fc0', 2.5)) +
    stroke('M-26 -28 q6 -8 13 0 t13 0 t13 0 t13 0', '#4f6fc0', 3) +
    oval(0, -44, 33, 6, '#b8d878') +
    stroke('M-12 -58 q-12 -16 0 -30 t0 -30 M12 -58 q-12 -16 0 -30', '#ffffffb3', 5),
);
/**
 * `tone` must be a six-digit hex colour, since the glow is made by appending `cc` and `00` as its
 * opacity. The layers go from the glow through the coloured tube and its shorter white core to the
 * grip. The grip is centred on the origin, so several sticks with different turns cross in the
 * hand.
 */
const glowStick = (turn: number, tone: string) =>
  turned(
    0,
    0,
    turn,
    oval(0, -66, 38, 74, radial(`${tone}cc`, `${tone}00`)) +
      stroke('M0 -14 V-112', tone, 17) +
      stroke('M0 -18 V-108', '#ffffff', 7) +
      stroke('M0 14 V-14', '#4a2c6d', 13),
  );
/**
 * Nine lines in three groups of three. Each line adds 9, and each full group another 9, so they
 * lie at -44, -35, -26, then -8, 1, 10, then 28, 37, 46. Joined into one path they need only a
 * single stroke.
 */
const score = turned(
  6,
  -56,
  8,
  rect(-46, -62, 92, 120, '#fff8e6', 5, outlined('#c9a878', 2)) +
    stroke(times(9, i => `M-36 ${-44 + i * 9 + Math.floor(i / 3) * 9} h72`).join(' '), '#a8957a', 1.5) +
    icon('musical-notes', -34, -48, 56) +
    circle(20, 30, 17, 'none', outlined('#e0385f', 4)),
);

// Behind and on the body

const wings = bothSides(
  turned(
    40,
    370,
    62,
    fanned(7, 15, i =>
      path(
        `M0 0 C-34 -70 -26 ${-170 + i * 6} 0 ${-216 + i * 12} C26 -160 34 -70 0 0Z`,
        down('#8fe0ff', '#6f4fd8 45', '#2a1a66'),
        outlined('#d9c6ff', 2),
      ),
    ),
  ),
);
/**
 * One half, closed along x = 0, where it meets its mirror image. The pale collar comes second so
 * that it lies on the red cloth.
 */
const cape = bothSides(
  path('M0 286 H58 C130 330 160 560 200 860 Q100 900 0 880Z', down('#e0385f', '#7a1248'), outlined('#ffd76a', 5)) +
    path('M20 290 L104 226 Q108 280 70 320Z', '#fff6ea', outlined('#ffd76a', 4)),
);
/**
 * The tip of the V is at y = 384. The badges of 1002 and 1005 start at 380 to cover it, so they
 * have to move along with it.
 */
const lanyard = (tone: string) => stroke('M-20 292 L0 384 20 292', tone, 5);

/**
 * `more` is spread last and replaces whole fields. An entry with `props` of its own therefore
 * loses the wrinkles and the moustache given here and must name again those it wants: 2005 does
 * so, and the woman in `council` passes the wrinkles alone to be without a moustache.
 */
const elder = (hairColor: string, main: string, more: Partial<Look> = {}): Look => ({
  man: true,
  hair: 'tied',
  hairColor,
  eye: '#6a5a4a',
  skin: '#f3cfb2',
  outfit: 'hanfu',
  main,
  accent: '#e0b85a',
  mood: 'calm',
  props: { head: wrinkles + moustache(hairColor) },
  ...more,
});
/**
 * Two whole figures at about three quarters of the size, 128 to either side, joined into one
 * string that 2005 wears as its `behind`. The man gives no `props` and so keeps those of `elder`,
 * with a moustache in the colour of his hair.
 */
const council = () =>
  group('translate(-128 110) scale(.76)', person(elder('#8a8fa8', '#5f7fb8', { extra: 'glasses', hair: 'slick' }))) +
  group(
    'translate(128 110) scale(.76)',
    person(elder('#e8e4f2', '#b8607a', { man: false, hair: 'bun', mood: 'smile', props: { head: wrinkles } })),
  );

/** By the ids of their rows in `Character`. */
export const opponents: Record<number, Look> = {
  1002: {
    man: true,
    hair: 'curly',
    hairColor: '#3a2f38',
    eye: '#7a4f2f',
    skin: '#e0a878',
    outfit: 'street',
    main: '#2fb8a0',
    accent: '#ffe14d',
    mood: 'laugh',
    pose: 'wave',
    props: {
      head: headband('#ff4f6f') + moustache('#3a2f38'),
      body: lanyard('#ff4f6f') + rect(-8, 380, 30, 14, golden, 4) + circle(-2, 394, 13, golden),
      held: danceFan,
    },
  },
  1003: {
    hair: 'curly',
    hairColor: '#8a4a52',
    eye: '#7a5238',
    skin: '#f8d4bc',
    outfit: 'daily',
    main: '#e0608a',
    accent: '#ffe08a',
    mood: 'calm',
    pose: 'wave',
    extra: 'earrings',
    frown: 16,
    props: {
      head:
        wrinkles +
        circle(-30, 66, 3.4, '#6a3a38') +
        curler(-62, -70, -50, '#6fd0ff') +
        curler(-24, -104, -18, '#ff8fc4') +
        curler(26, -104, 18, '#ffd76a') +
        curler(62, -70, 50, '#7fe0b0'),
      body:
        stroke('M-26 344 L-20 290 M26 344 L20 290', '#fff1d0', 7) +
        path(
          'M-32 340 H32 L38 420 C66 470 74 560 76 620 Q0 646 -76 620 C-74 560 -66 470 -38 420Z',
          down('#fff8e0', '#ffe2a8'),
          outlined('#f0a85c'),
        ) +
        all(9, i => icon('cherry-blossom', -12 + ((i % 3) - 1) * (18 + i * 3), 356 + i * 27, 24)),
      held: keyring,
    },
  },
  1004: {
    man: true,
    hair: 'wolf',
    hairColor: '#35405c',
    eye: '#4a5a7a',
    skin: '#f6e2d8',
    outfit: 'street',
    main: '#55607f',
    accent: '#7ff0b0',
    mood: 'wink',
    pose: 'wave',
    extra: 'headphones',
    props: {
      head:
        bothSides(
          circle(32, 20, 27, down('#ffffff', '#bfe4ff'), outlined('#2a2545', 5)) +
            stroke('M32 20 a3 3 0 0 1 6 0 a7 7 0 0 1 -14 0 a11 11 0 0 1 22 0 a15 15 0 0 1 -30 0', '#7f9fd0', 2.5),
        ) + stroke('M-6 16 H6', '#2a2545', 5),
      held: keyboard,
    },
  },
  1005: {
    hair: 'bob',
    hairColor: '#26223a',
    eye: '#8a3f5c',
    outfit: 'business',
    main: '#30365f',
    accent: '#e0385f',
    mood: 'calm',
    pose: 'wave',
    frown: 20,
    props: {
      head:
        bothSides(path('M8 12 L62 0 C62 30 50 40 34 40 S10 32 8 12Z', '#ffffff30', outlined('#d42f58', 4.5))) +
        stroke('M-8 14 H8', '#d42f58', 4) +
        stroke('M-8 67 H8', '#c21f48', 5),
      body:
        lanyard('#3fc1ff') +
        rect(-18, 380, 36, 46, '#ffffff', 5) +
        circle(0, 396, 8, '#7c4dff') +
        stroke('M-10 414 H10', '#8a6fb0', 4),
      held: stopwatch,
    },
  },
  2001: {
    man: true,
    hair: 'crop',
    hairColor: '#f0482f',
    eye: '#e08a1f',
    outfit: 'stage',
    main: '#ff7a2f',
    accent: '#ffe14d',
    mood: 'laugh',
    pose: 'wave',
    frown: 12,
    props: {
      head:
        bothSides(path('M36 -92 C56 -104 64 -126 60 -152 C90 -126 88 -90 64 -66Z', golden, outlined('#c9600f'))) +
        headband('#2f2a48') +
        turned(-44, 54, -20, rect(-14, -6, 28, 12, '#fff1d0', 4)) +
        path('M5 69 l3 9 4 -10z', '#ffffff'),
      behind: flame(-86, 520, 1.9) + flame(70, 540, 1.7),
      held: wok,
    },
  },
  2003: {
    hair: 'wavy',
    hairColor: '#2f2a6a',
    eye: '#2fb8c8',
    outfit: 'gown',
    main: '#4a3fb0',
    accent: '#8fe0ff',
    mood: 'wink',
    pose: 'wave',
    extra: 'earrings',
    props: {
      head:
        turned(
          -56,
          -56,
          -32,
          fanned(4, 20, i =>
            path('M0 0 C-18 -30 -12 -70 0 -92 C12 -70 18 -30 0 0Z', down('#ffffff', i % 2 ? '#6fe0e8' : '#b08bff')),
          ) + circle(0, 0, 12, golden),
        ) + circle(45, 48, 2.4, '#3a2a5c'),
      behind: wings,
      held: microphone,
    },
  },
  2004: {
    man: true,
    hair: 'slick',
    hairColor: '#e8c04f',
    eye: '#6a4a2a',
    skin: '#eebf98',
    outfit: 'business',
    main: '#e0a82f',
    accent: '#7a2fb8',
    mood: 'laugh',
    pose: 'wave',
    props: {
      head:
        bothSides(path('M5 4 H62 C62 36 50 44 34 44 S7 34 5 4Z', down('#1d1440', '#8a3fb0'), outlined('#ffd76a', 4))) +
        stroke('M-6 8 H6', '#ffd76a', 4) +
        stroke('M22 32 L40 12 M-44 32 L-26 12', '#ffffff80', 4) +
        rect(2, 69, 7, 7, '#ffc23d', 1),
      body:
        all(13, i => circle((i - 6) * 7.4, 372 - (i - 6) ** 2 * 2.1, 7.5, golden, outlined('#a8600a', 1.5))) +
        circle(0, 402, 27, golden, outlined('#a8600a')) +
        icon('shark', -20, 382, 40),
      held: banknotes,
    },
  },
  2005: elder('#f2f0fa', '#3f8f7a', {
    pose: 'wave',
    props: {
      head:
        wrinkles +
        path(
          'M-46 68 Q-24 88 0 82 Q24 88 46 68 C44 130 18 160 0 204 C-18 160 -44 130 -46 68Z',
          down('#ffffff', '#d4d4ea'),
        ) +
        stroke('M-16 104 Q-14 140 -4 166 M14 104 Q14 132 8 150', '#b9b9d8', 2) +
        moustache('#ffffff') +
        bothSides(path('M12 2 C30 -20 66 -12 76 36 C60 8 38 -2 12 2Z', '#ffffff')),
      behind: council(),
      held: teacup,
    },
  }),
  3002: {
    hair: 'twin',
    hairColor: '#ffb04f',
    eye: '#e0608a',
    outfit: 'campus',
    main: '#ff7fb0',
    accent: '#8fe0ff',
    mood: 'laugh',
    pose: 'wave',
    props: {
      head:
        bothSides(stroke('M30 -98 q16 -10 6 -18 t12 -16', '#7c4dff', 3.5) + icon('glowing-star', 28, -160, 44)) +
        headband('#ff5fa2') +
        icon('red-heart', 36, 42, 20),
      held: glowStick(-22, '#ff7fd0') + glowStick(2, '#ffe14d') + glowStick(26, '#5fe0ff'),
    },
  },
  3003: {
    man: true,
    hair: 'wolf',
    hairColor: '#7a6a5f',
    eye: '#5f8a4a',
    outfit: 'smart',
    main: '#7a4a8f',
    accent: '#ffd76a',
    mood: 'wink',
    pose: 'wave',
    frown: -14,
    props: {
      head:
        turned(-12, -88, -14, stroke('M0 -40 l6 -14', '#8a1f3f', 8) + oval(0, 0, 98, 42, down('#e0506a', '#9a2448'))) +
        bothSides(stroke('M3 59 C14 54 22 66 34 60 C42 55 36 46 31 51', '#4a3a34', 4)) +
        path('M-8 86 H8 L0 116Z', '#4a3a34') +
        circle(-31, 22, 23, '#ffffff30', outlined('#ffd76a', 4)) +
        stroke('M-52 32 Q-72 80 -50 124', '#ffd76a', 2),
      body:
        path('M-34 272 Q0 294 34 272 L42 300 Q0 330 -42 300Z', '#ffc23d') +
        path('M-34 304 L-8 314 -16 440 -48 432Z', down('#ffc23d', '#f08f2f')) +
        stroke('M-44 404 l28 7 M-45 418 l28 7', '#9a2448', 5),
      held: score,
    },
  },
  3004: {
    man: true,
    hair: 'crop',
    hairColor: '#59619f',
    eye: '#ffd21f',
    skin: '#b4cdf5',
    outfit: 'cyber',
    main: '#4f7fe0',
    accent: '#ffe14d',
    mood: 'laugh',
    pose: 'wave',
    frown: 22,
    props: {
      head:
        [
          [-84, -20, 30],
          [84, -20, 30],
          [-72, -70, 42],
          [72, -70, 42],
          [-28, -104, 44],
          [32, -102, 46],
          [-36, -56, 30],
          [38, -56, 30],
          [0, -62, 34],
        ]
          .map(([x, y, r]) => puff(x, y, r))
          .join('') + group('translate(0 -62) scale(.3)', bolt),
      behind: bothSides(
        puff(150, 400, 50) +
          puff(96, 340, 58) +
          stroke('M120 460 l-6 30 M156 470 l-6 30 M186 450 l-6 30 M138 520 l-6 30', '#a8e0ff', 5),
      ),
      held: circle(4, -50, 90, radial('#fff3b0b3', '#fff3b000')) + bolt,
    },
  },
  3005: {
    hair: 'pony',
    hairColor: '#e4e0f5',
    eye: '#d8385f',
    outfit: 'gown',
    main: '#f6f0ff',
    accent: '#ffc23d',
    mood: 'calm',
    pose: 'wave',
    frown: 10,
    props: {
      head:
        path(
          'M-46 -88 L-58 -142 -26 -118 0 -158 26 -118 58 -142 46 -88 Q0 -104 -46 -88Z',
          golden,
          outlined('#b8740f'),
        ) + circle(0, -116, 8, '#e0385f'),
      behind: cape,
      body: path('M-50 300 L-32 292 46 440 30 458Z', '#e0385f', outlined('#ffd76a')),
      held: icon('trophy', -54, -112, 112),
    },
  },
};
