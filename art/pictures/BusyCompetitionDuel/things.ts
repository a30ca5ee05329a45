/** What the jokes of a duel are played with. Each is drawn around (0, 0), in the size that it has beside a fighter. */
import { across, circle, down, outlined, oval, path, rect, stroke, text, times } from '../../drawing';
import { polar } from '../../films';
import { golden } from '../../opponents';
import { all, bothSides, turned, twinkle } from '../../shapes';

const ink = '#3a2358';
/**
 * Holds the rim width at 3, so that a thing names just its tone; a part that needs a thinner or
 * thicker rim goes to `outlined` itself.
 */
const line = (tone: string) => outlined(tone, 3);

/**
 * Walks around twice `points` corners, which lie by turns on the outer radius `size` and on `size
 * * inner`. With 5 points the step is 36 degrees, and `star(10)` has tips at 10, notches at 4.8
 * and a rim about 1.1 wide, since the rim grows with the size. Taking off a quarter turn shifts
 * corner 0, which is a tip.
 */
export const star = (size: number, fill = golden, rim = '#d97f00', points = 5, inner = 0.48) => {
  const corners = times(2 * points, i =>
    polar((i / points) * Math.PI - Math.PI / 2, i % 2 ? size * inner : size).join(' '),
  );
  return path(`M${corners.join(' L')}Z`, fill, outlined(rim, size / 9));
};

export const puff = [
  [-22, 6, 16],
  [0, -6, 22],
  [24, 6, 15],
]
  .map(([x, y, r]) => circle(x, y, r, down('#ffffff', '#e6dcff')))
  .join('');

const yellow = down('#fff27a', '#ffc21f');
const peelRim = line('#b9770a');

/** A banana peel with a mischievous face. */
export const peel =
  path('M-4 -8 C20 -22 40 -6 46 10 C30 4 14 10 0 18Z', '#f0b21a', peelRim) +
  bothSides(
    path('M4 -14 C22 8 44 22 64 8 C58 34 22 40 -2 12Z', yellow, peelRim) +
      stroke('M14 10 C28 26 44 26 56 18', '#fffbd0', 4),
  ) +
  path('M-6 -42 L-7 -56 L6 -58 L7 -42Z', '#7a4a1f', line('#5a3210')) +
  path('M-19 4 C-24 -24 -12 -44 0 -44 C12 -44 24 -24 19 4 C18 22 12 36 -2 44 C-12 32 -18 20 -19 4Z', yellow, peelRim) +
  bothSides(oval(8, -16, 2.8, 3.8, ink) + stroke('M4 -22 L13 -26', ink, 2.2)) +
  path('M-9 -6 Q0 -3 10 -8 Q4 8 -9 -6Z', '#8f2a3a') +
  [circle(-6, 18, 1.8, '#b9770a'), circle(4, 26, 1.4, '#b9770a')].join('');

/** A penguin that laughs at its own joke. */
export const penguin =
  bothSides(oval(14, 46, 13, 6, '#ff9f2e') + path('M26 -6 C44 0 52 -14 54 -24 C60 0 44 22 28 20Z', '#34406f')) +
  oval(0, 2, 34, 44, down('#4a5a9a', '#2a3260')) +
  path('M0 -22 C10 -38 28 -28 25 -8 C32 20 22 42 0 42 C-22 42 -32 20 -25 -8 C-28 -28 -10 -38 0 -22Z', '#ffffff') +
  bothSides(stroke('M7 -17 q6 -8 12 0', ink, 3) + oval(20, -6, 5, 3, '#ffb0c8')) +
  path('M-10 -10 H10 Q8 8 0 8 Q-8 8 -10 -10Z', '#c2304a', outlined('#ff9f2e', 4)) +
  bothSides(path('M0 18 L14 11 V25Z', '#ff4f97')) +
  stroke('M-48 -20 L-36 -2', ink, 5) +
  circle(-50, -26, 9, down('#e6e0f5', '#8f889f'), line(ink));

/**
 * The tail points down to the left. The three icicles are painted over the lower rim and follow
 * its curve as it climbs to the right: they start at y 68, 65.5 and 58, hang down by 24, 20 and
 * 16, and end 3, 4 and 5 higher than they began.
 */
export const speech =
  path(
    'M-84 0 C-84 -88 84 -88 84 0 C84 62 10 74 -34 60 L-74 84 L-62 46 C-76 36 -84 20 -84 0Z',
    down('#ffffff', '#d4f1ff'),
    outlined('#5fb8ef', 5),
  ) +
  [-6, 18, 42].map((x, i) => path(`M${x} ${68 - i * i * 2.5} l7 ${24 - i * 4} l7 ${i * 3 - 27}Z`, '#bfe9ff')).join('');

export const snowflake = all(6, i => turned(0, 0, i * 60, stroke('M0 0 V-15 M-5 -13 L0 -8 L5 -13', '#ffffff', 2.6)));

/**
 * The last two digits of the block's tones are their opacity, 50 to 75 percent, so what is drawn
 * beneath the block shines through. The snow goes on last because it has to hide the upper rim,
 * and it juts out past the sides at -92 and 92.
 */
export const ice =
  rect(-92, -196, 184, 392, down('#d8f6ffa6', '#6fc8ff80', '#9fe0ffc0'), 24, outlined('#effcff', 5)) +
  path('M62 -192 Q88 -192 88 -168 V170 Q88 192 62 192Z', '#3f9fe859') +
  stroke('M-70 -60 L-20 -150 M-70 -20 L-52 -52 M10 160 L44 100', '#ffffffc0', 8) +
  stroke('M-90 90 l30 14 l-8 22 l26 16 M88 -70 l-26 18 l8 20', '#ffffff', 2.5) +
  path(
    'M-98 -176 Q-100 -208 -60 -206 H60 Q100 -208 98 -176 L86 -146 L76 -178 L56 -172 L48 -152 L38 -176 H-46 L-56 -150 L-66 -176 L-78 -174 L-88 -134Z',
    down('#ffffff', '#d4f1ff'),
  );

/**
 * Looks to the right. Beak and tail are painted before the body, which hides where they join it.
 */
export const crow =
  path('M-22 0 L-52 -12 L-46 0 L-52 12Z', '#231a3d', outlined('#ffffff', 3)) +
  path('M30 -18 L56 -10 L32 -4 L50 4 L28 4Z', '#ffb82e') +
  path('M-28 2 C-26 -14 -6 -16 6 -14 C10 -32 38 -28 36 -6 C34 20 -20 30 -28 2Z', '#2c2150', outlined('#ffffff', 3)) +
  circle(23, -12, 7, '#ffffff') +
  circle(24, -10, 2.2, ink) +
  stroke('M16 -15 H30', '#2c2150', 4) +
  stroke('M-4 18 l-6 12 M6 17 l-4 12', '#ffb82e', 2.5);
/**
 * Not part of `crow`, so it has to be painted as well. Its root lies near (0, 0), so a turn about
 * that point beats the wing while it stays on the body.
 */
export const wing = path('M10 2 C10 -22 -6 -38 -24 -40 C-18 -24 -22 -8 -14 4Z', '#463778', outlined('#ffffff', 3));

/**
 * Body, tail and head are separate drawings that share this fur and its rim; `leg` alone takes its
 * tone from the caller, and its paw stays cream.
 */
const fur = down('#ffd070', '#ee9a2e');
const furRim = line('#9a5514');
const cream = '#fff3d6';

/** The watchdog wears his uniform cap. He looks to the right. */
export const dog = {
  body:
    rect(-54, -30, 108, 60, fur, 30, furRim) +
    path('M-24 27 Q10 4 46 14 Q38 28 24 28Z', cream) +
    path('M-28 -29 Q-14 -4 8 -29Z', '#d98324') +
    stroke('M26 -28 Q30 0 52 6', '#e8305a', 9) +
    turned(42, 12, 0, star(10)),
  leg: (tone: string) =>
    path('M-10 -4 H10 L8 30 Q20 32 18 42 H-8Z', tone, furRim) + path('M-7 32 H8 Q17 34 16 40 H-7Z', cream),
  tail: path('M4 8 C-34 4 -40 -36 -12 -42 C4 -42 4 -26 -8 -24 C-14 -14 -2 -10 8 -10Z', fur, furRim),
  head:
    path('M-34 0 C-36 -42 26 -44 32 -10 C48 -10 58 -6 58 4 C58 16 30 18 10 18 C0 36 -34 30 -34 0Z', fur, furRim) +
    path('M8 16 C8 0 22 -8 34 -8 C48 -8 56 -4 56 4 C56 14 30 16 8 16Z', cream) +
    [24, 42].map(x => path(`M${x} 16 l4 10 l4 -11Z`, '#ffffff', outlined('#9a5514', 1.2))).join('') +
    oval(55, -5, 8, 6.5, ink) +
    oval(13, -12, 7, 8, '#ffffff') +
    circle(15, -11, 4.2, ink) +
    stroke('M3 -23 L23 -16', '#6a3508', 4) +
    path('M-22 -24 C-50 -22 -52 18 -36 20 C-22 16 -16 -8 -22 -24Z', '#b9651a', furRim) +
    path('M-28 -28 L-34 -48 Q0 -64 30 -50 L22 -30Z', down('#4a62c8', '#283a8f'), line('#1a2460')) +
    path('M-28 -28 Q6 -40 42 -26 Q6 -26 -28 -23Z', '#1a2460') +
    turned(4, -45, 0, star(7)),
  jaw: path('M0 -4 L42 0 Q42 14 22 14 Q2 14 0 -4Z', cream, furRim) + path('M6 -3 Q26 -9 38 0 Q22 7 6 -3Z', '#ff6f8f'),
};

const heart = path('M0 -2 C3 -8 11 -2 0 5 C-11 -2 -3 -8 0 -2Z', '#ff3355');

/** What he gets hold of: underpants with hearts. */
export const rag =
  path('M-20 -20 H20 L27 20 L6 24 L0 4 L-6 24 L-27 20Z', '#ffffff', outlined('#d42f78', 2)) +
  rect(-21, -23, 42, 8, '#ff4f97', 3) +
  bothSides([turned(10, -6, 0, heart), turned(16, 11, 0, heart)].join(''));

/**
 * Kept as bare path data because `can` and `spark` give the same shape different rims. Its upper
 * and lower tips are almost 27 from the middle, so on the can they stick out of the dark disc of
 * radius 23.
 */
const bolt = 'M6 -26 L-14 4 H-2 L-6 26 L14 -6 H2Z';
const tin = across('#b9b4d0', '#ffffff', '#9a94b8');

export const can =
  rect(-26, -52, 52, 104, tin, 8, line('#5a5480')) +
  rect(-31, -42, 62, 84, across('#17b878', '#7ff0b8 35', '#0f8f60'), 10, line('#0a6040')) +
  circle(0, 0, 23, '#0a4a38') +
  path(bolt, golden, outlined('#fff7c0', 2)) +
  stroke('M-22 -30 V30', '#ffffff99', 4) +
  oval(4, -56, 10, 4, 'none', line('#d8d4ea'));

export const drop = circle(0, 0, 8, down('#e8ffb0', '#5fe08a'), outlined('#ffffff', 1.5));
export const spark = path(bolt, golden, outlined('#ffffff', 2.5));

/**
 * An empty case: the bars come from `charge`. The cap is painted first and reaches 3 into the
 * case, so that no gap shows between them.
 */
export const battery =
  rect(-9, -55, 18, 12, '#ffffff', 3) + rect(-25, -46, 50, 96, '#2a1a4fe0', 10, outlined('#ffffff', 5));
export const charge = (tone: string) => rect(-17, -9, 34, 18, tone, 4);

/**
 * Legs first, then belly, skin and studs, so that the later parts cover the joints of the earlier
 * ones. The studs hang in a bow that matches the skin's front edge: the middle one is at y -9, the
 * outer ones, 45 to the side, at -19.8.
 */
export const drum =
  stroke('M-38 36 L-52 74 M38 36 L52 74 M-44 60 H44', '#6a3a1f', 9) +
  path(
    'M-50 -34 C-68 -8 -68 18 -50 40 Q0 58 50 40 C68 18 68 -8 50 -34Z',
    across('#c01f3a', '#ff5f6f 35', '#a01430'),
    line('#6a0a20'),
  ) +
  oval(0, -34, 50, 16, down('#fffaf0', '#f0d8a8'), line('#b9864a')) +
  all(7, i => circle((i - 3) * 15, -9 - (i - 3) ** 2 * 1.2, 3, '#ffe184')) +
  text(0, 35, '战', 36, golden, { rim: '#6a0a20' });

/** Held at (0, 0). */
export const drumstick =
  stroke('M0 0 L0 -50', '#f0c890', 7) + circle(0, -56, 12, down('#ff8f9f', '#e02848'), line('#6a0a20'));

/**
 * The same tubes are stroked twice, 10 wide in brown and then 5 wide in yellow, which leaves a
 * brown rim of 2.5 along both edges. A change to one path has to be made in the other too. The
 * bell follows because it hides the end of the tube.
 */
export const trumpet =
  stroke('M-56 0 H16 M-34 0 q-10 22 10 22 H2 q16 0 10 -22 M-22 0 v-14 M-10 0 v-14 M2 0 v-14', '#9a5f00', 10) +
  stroke('M-56 0 H16 M-34 0 q-10 22 10 22 H2 q16 0 10 -22 M-22 0 v-14 M-10 0 v-14 M2 0 v-14', '#ffd24a', 5) +
  path('M12 -5 Q38 -8 50 -30 V30 Q38 8 12 5Z', golden, line('#9a5f00')) +
  oval(51, 0, 7, 30, '#c98410', line('#9a5f00'));

export const note = (tone: string) =>
  path('M0 12 V-22 Q16 -18 18 -2 Q12 -10 5 -10 V14 A10 8 0 1 1 0 7Z', tone, outlined('#ffffff', 2.5));

export const flame =
  path(
    'M0 44 C-40 40 -34 0 -18 -16 C-16 -4 -10 -2 -8 -4 C-14 -24 -4 -40 8 -50 C6 -24 34 -14 30 16 C28 34 16 44 0 44Z',
    down('#ff4f5f', '#ff9f2e'),
  ) + path('M0 42 C-18 38 -16 18 -2 0 C2 14 16 16 14 28 C12 38 8 42 0 42Z', down('#ffd24a', '#fffbd0'));

/**
 * Cord and tassels are painted first and start 2 inside the body, which hides their ends.
 */
export const amulet =
  stroke('M0 -40 C-22 -66 22 -66 0 -40', '#ffd76a', 4) +
  stroke('M-6 46 v16 M0 46 v20 M6 46 v16', '#ffd76a', 4) +
  path('M-16 -42 H16 L32 -24 V40 Q32 48 24 48 H-24 Q-32 48 -32 40 V-24Z', down('#ff6a78', '#d01f40'), line('#8a0f28')) +
  rect(-21, -14, 42, 52, '#fff3d0', 6, outlined('#ffc23d', 3)) +
  text(0, 24, '福', 33, '#d01f40') +
  bothSides(stroke('M0 -29 C10 -44 24 -30 0 -29 L10 -19', '#ffe184', 3.5));

/** The soul of a beaten fighter, free or caught again. */
export const soul = (isCaught: boolean) =>
  oval(0, -62, 24, 7, 'none', outlined('#ffe14d', 5)) +
  bothSides(path('M28 4 C48 -22 68 -14 62 -2 C60 12 44 20 28 18Z', '#ffffff', outlined('#c8d8ff', 2))) +
  path(
    'M-34 -8 C-34 -60 34 -60 34 -8 C34 34 8 40 12 68 C-22 54 -34 26 -34 -8Z',
    down('#ffffff', '#d0e4ffe0'),
    outlined('#b0c4f5', 2),
  ) +
  path('M0 14 L6 20 L4 38 L0 43 L-4 38 L-6 20Z', '#7c4dff') +
  (isCaught
    ? bothSides(circle(13, -18, 9, '#ffffff', line(ink)) + circle(13, -15, 3, ink)) + oval(0, 2, 7, 8, '#8f2a3a')
    : bothSides(stroke('M7 -16 q6 -8 13 0', ink, 3) + oval(23, -6, 6, 3.5, '#ffb0c8')) +
      stroke('M-7 -4 q7 8 14 0', ink, 3));

export const noose = oval(0, 0, 38, 9, 'none', outlined('#ff3355', 6));
export const glint = twinkle(0, 0, 16, '#fff7c0');
