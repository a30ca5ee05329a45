/** Badges, and the small things of guild life. */
import {
  circle,
  clip,
  down,
  drawing,
  group,
  icon,
  outlined,
  oval,
  path,
  radial,
  rect,
  stroke,
  text,
  times,
} from '../../drawing';
import { deep, type Gloss, gloss } from '../../palette';
import { all, bothSides, sparkle } from '../../shapes';
import { gold } from './hall';

/**
 * This is the edge colour the gold pieces share: `edged` passes it to the star, laurel, rays,
 * microphone, crown and crests, so a change here shows on every badge. It must stand above them
 * because these constants are built as the module loads.
 */
const bronze = '#b8690f';
const edged = outlined(bronze, 2);

/**
 * Walks ten points 36 degrees apart, the even ones at the full radius and the odd ones at 0.48 of
 * it. Since y subtracts the cosine, point 0 lies straight above the centre. For star(0, 0, 10) the
 * path begins at "0.0 -10.0" and goes on to "2.8 -3.9".
 */
function star(x: number, y: number, r: number, fill = gold) {
  const point = (i: number) => {
    const [angle, reach] = [(i * Math.PI) / 5, i % 2 ? r * 0.48 : r];
    return `${(x + reach * Math.sin(angle)).toFixed(1)} ${(y - reach * Math.cos(angle)).toFixed(1)}`;
  };
  return path(`M${times(10, point).join(' L')}Z`, fill, edged);
}

/**
 * Holds the right wing only, as `badge` mirrors it. Each feather's centre and half-length both
 * grow by 3, so its root stays at -4 while its tip moves from 44 out to 62. The turn goes from 24
 * to -48 degrees, which opens the fan upwards.
 */
const wing = all(4, i =>
  group(
    `translate(36 ${22 - i * 4}) rotate(${24 - i * 24})`,
    oval(20 + i * 3, 0, 24 + i * 3, 9, down('#ffffff', '#d9e4ff'), outlined('#8f9cd8', 1.5)),
  ),
);
/**
 * The transforms work from right to left: a leaf is tilted on the spot, pushed out 66 units, then
 * swung round the centre. The swing runs from 68 degrees, near the bottom, to -46, at the upper
 * right.
 */
const laurel = all(7, i => group(`rotate(${68 - i * 19}) translate(66 0) rotate(-58)`, oval(0, 0, 15, 7, gold, edged)));
/**
 * The turns of 15, 45 and so on to 165 degrees keep clear of the vertical axis, so the mirrored
 * copy falls between no others and doubles none: twelve rays, evenly 30 degrees apart.
 */
const rays = all(6, i => group(`rotate(${15 + i * 30})`, path('M-11 -52 L0 -81 L11 -52Z', gold, edged)));

const microphone =
  stroke('M-22 -4 a22 22 0 0 0 44 0 M0 18 V32 M-13 33 H13', '#fff1b8', 5) +
  rect(-14, -36, 28, 46, gold, 14, edged) +
  stroke('M-7 -22 H7 M-7 -14 H7 M-7 -6 H7', bronze, 2);
const crown =
  path('M-30 20 L-35 -18 L-16 -2 L0 -30 L16 -2 L35 -18 L30 20Z', gold, edged) +
  rect(-31, 18, 62, 10, gold, 4, edged) +
  circle(0, 6, 6, '#ff4f97') +
  bothSides(circle(35, -20, 4.5, '#fff')) +
  circle(0, -32, 5, '#fff');

/**
 * `behind` is half a drawing and gets mirrored, while `charge` is painted as it is. `shape` has to
 * be a closed outline centred on (0, 0), since `badge` uses it as rim, as clip and as a copy
 * shrunk towards the origin.
 */
const crests: { tone: Gloss; behind: string; shape: string; charge: string }[] = [
  {
    tone: 'grape',
    behind: wing,
    shape: 'M0 -62 Q24 -48 50 -50 V6 Q48 48 0 70 Q-48 48 -50 6 V-50 Q-24 -48 0 -62Z',
    charge: star(0, 2, 36),
  },
  { tone: 'sky', behind: laurel, shape: 'M0 -58 A58 58 0 0 1 0 58 A58 58 0 0 1 0 -58Z', charge: microphone },
  { tone: 'mint', behind: rays, shape: 'M0 -64 L56 -32 V32 L0 64 L-56 32 V-32Z', charge: crown },
];

export function badge(id: number) {
  // Ids count from 1 and go round: 1 is the grape crest, 3 the mint one, and 4 is grape again. An
  // id of 0 would give index -1 and the destructuring would throw.
  const { tone, behind, shape, charge } = crests[(id - 1) % crests.length];
  const [light, main, dark] = gloss[tone];
  // The pale oval is a shine that reaches from -84 to 56 across, wider than the shield, so the
  // field must be clipped before it is painted.
  const field = path(shape, down(light, `${main} 45`, dark)) + oval(-14, -46, 70, 40, '#ffffff38');
  // Paints from back to front. The full shape in gold stays visible as a rim around the copy
  // scaled to .85, about 7.5 units wide where the shield is 50 from the middle. The charge lies
  // outside that group and keeps its own size.
  const crest =
    bothSides(behind) +
    path(shape, gold, edged) +
    group('scale(.85)', clip(path(shape, '#000'), field) + path(shape, 'none', edged)) +
    charge +
    sparkle(36, -42, 11);
  // The origin moves to the middle of the canvas, which leaves 84 units each way. The level
  // feather of the wing reaches 36 + 50 = 86, so without the .94 it would be cut off; with it, it
  // ends near 81.
  return drawing(168, 168, group('translate(84 84) scale(.94)', crest), { scale: 2 });
}

/** The light on the chosen badge. */
export const chosen = () =>
  drawing(
    220,
    230,
    circle(110, 100, 100, radial('#fff3c9', '#ffd76a99 55', '#ffd76a00')) +
      rect(62, 180, 96, 32, down(gloss.mint[1], gloss.mint[2]), 16, outlined('#ffffff', 2)) +
      text(110, 204, '已选择', 21, '#ffffff'),
  );

/**
 * One page is drawn from x 0 to 80 and mirrored at the fold, which the group puts at 96. The
 * bookmark comes last, to lie over the lower edge.
 */
const book =
  oval(96, 184, 78, 11, '#2a1a4f40') +
  path('M14 126 L96 136 L178 126 L184 178 L96 186 L8 178Z', down('#b0508f', '#7a2c6c')) +
  group(
    'translate(96 0)',
    bothSides(
      path('M0 128 Q34 106 74 118 L80 170 Q36 160 0 179Z', down('#ffffff', '#ffeccb')) +
        stroke('M14 136 Q38 124 62 130 M14 148 Q38 136 64 142 M14 160 Q38 148 50 151', '#d9b9e6', 3),
    ),
  ) +
  path('M92 178 h10 v22 l-5 -6 l-5 6Z', '#ff4f97');

const quill = (light: string, dark: string) =>
  path('M104 138 C98 90 124 46 168 28 C170 70 146 112 104 138Z', down(light, dark), outlined(deep(dark, 0.2), 1.5)) +
  stroke('M98 150 Q122 92 158 44', deep(dark, 0.3), 2.5);

/**
 * The strings are made once, at load, so `crown` has to be defined above. Each key also picks a
 * tone from `gloss` in `signing`.
 */
const signings: Record<'sky' | 'grape' | 'gold', string> = {
  sky: quill('#ffffff', '#bfe4ff') + icon('hot-beverage', 20, 62, 54),
  grape: quill('#ffd0ea', '#ff6fb0') + icon('bouquet', 10, 38, 78),
  gold: quill('#fff4c2', '#ffb82e') + group('translate(60 72) rotate(-12) scale(1.15)', crown),
};

/** The guild's book, and what one signs it with. */
export const signing = (tone: keyof typeof signings) => () => {
  const [light, main, dark] = gloss[tone];
  // Twelve beams turn about (96, 120), the same point as the glow. They are 160 long, more than
  // the 154 or so to the farthest corner, so none ends within the picture and the clip trims the
  // rest.
  const beams = all(12, i => group(`rotate(${i * 30} 96 120)`, path('M96 120 L80 -40 H112Z', '#ffffff21')));
  const glitter = sparkle(26, 26, 9) + sparkle(172, 104, 7) + sparkle(104, 22, 6);
  const scene =
    rect(0, 0, 192, 210, down(dark, `${main} 45`, light)) +
    beams +
    circle(96, 120, 90, radial('#ffffff99', '#ffffff00'));
  // Only the scene is cut to rounded corners. The book covers the beams, and the quill with its
  // companion covers the book.
  return drawing(192, 210, clip(rect(0, 0, 192, 210, '#000', 16), scene) + book + signings[tone] + glitter, {
    scale: 2,
  });
};

/**
 * Everything turns together about the canvas centre. The outer ring with its edge reaches 56.5 of
 * the 60 units above and below, so there is little room to enlarge it.
 */
export const signed = () =>
  drawing(
    170,
    120,
    group(
      'rotate(-12 85 60)',
      circle(85, 60, 54, '#ffffff99', outlined('#e8366f', 5)) +
        circle(85, 60, 46, 'none', outlined('#e8366f', 1.5)) +
        rect(14, 38, 142, 44, '#e8366f', 8) +
        text(85, 72, '已签到', 32, '#ffffff') +
        sparkle(85, 26, 8, '#e8366f') +
        sparkle(85, 94, 8, '#e8366f'),
    ),
  );

/**
 * Gives the finished drawing at once, whereas `chevrons` gives a function that draws when called.
 */
export const jobPlate = (tone: Gloss) =>
  drawing(
    120,
    38,
    path(
      'M14 2 H106 L118 19 L106 36 H14 L2 19Z',
      down(gloss[tone][1], deep(gloss[tone][2], 0.2)),
      outlined(gloss[tone][0], 2),
    ),
  );

/** On the sleeve of a job. */
export const chevrons = (tone: Gloss, count: number) => () =>
  drawing(
    64,
    64,
    path('M8 6 H56 V42 L32 60 L8 42Z', down(gloss[tone][0], gloss[tone][2]), outlined('#ffcb4d', 3)) +
      star(32, 20, 10) +
      all(count, i => stroke(`M20 ${33 + i * 8} l12 8 l12 -8`, '#fff4c2', 4)),
  );

/**
 * The point (x, y) is near the top of the head: the face centres on y + 4 and the shoulders end at
 * y + 38. Hair goes on last, over the face.
 */
const somebody = (x: number, y: number, tone: Gloss) =>
  path(`M${x - 18} ${y + 38} a18 22 0 0 1 36 0Z`, down(gloss[tone][0], gloss[tone][1]), outlined('#ffffff', 2)) +
  circle(x, y + 4, 12, '#ffd9bd', outlined('#ffffff', 2)) +
  path(`M${x - 12} ${y + 4} a12 12 0 0 1 24 0 q-14 0 -17 -6Z`, gloss[tone][2]);

/**
 * The later figure stands in front: its shoulders end at 58 against 52, and it covers part of the
 * first.
 */
export const members = () => drawing(64, 64, somebody(43, 14, 'rose') + somebody(22, 20, 'sky'));

export const onwards = () =>
  drawing(
    80,
    80,
    path('M8 28 H40 V10 L74 40 L40 70 V52 H8Z', down(gloss.mint[0], gloss.mint[2]), outlined('#ffffff', 4)),
  );

/** A pole that waits for its flag. */
export const emptyPole = () =>
  drawing(
    200,
    200,
    circle(100, 100, 98, radial('#b79bff66', '#b79bff00')) +
      oval(62, 184, 44, 10, down('#b79bff', '#7646ff')) +
      rect(58, 26, 8, 158, gold, 4) +
      circle(62, 22, 10, gold) +
      path(
        'M68 40 Q96 26 120 42 T176 42 V112 Q148 126 120 110 T68 110Z',
        '#ffffff1f',
        `${outlined('#d9c6ff', 3)} stroke-dasharray="9 7"`,
      ) +
      text(120, 94, '?', 48, '#d9c6ff'),
  );
