/** The dresses that follow the first three of each place: a set in cherry blossom, and those for stars. */
import {
  across,
  circle,
  type Drawing,
  down,
  outlined,
  oval,
  path,
  radial,
  random,
  rect,
  slant,
  stroke,
  text,
} from '../../drawing';
import { all, at, blossom, glow, heart, mirrored, sparkle, star } from '../../shapes';
import { bed, curtains, gold, hung, ornament, toy } from './furniture';

const cherryWood = down('#c9836b', '#94544c');
/**
 * The order and the length both count: bloom cycles through the list with i % 3, and chimeCurtains
 * takes the third colour by its index for the strips under its bells.
 */
const petals = ['#ffd3e4', '#ffffff', '#ff9cc4'];

/** A cloud of blossoms around a point. */
function bloom(x: number, y: number, wide: number, high: number, count: number, size = 11) {
  // One generator serves the whole cloud, so successive flowers take successive values. Its seed
  // holds only the centre; wide, high and count do not enter it.
  const next = random(`bloom ${x} ${y}`);
  const flower = (i: number) => {
    // Sunflower spacing: 2.4 radians is close to the golden angle, so the flowers do not line up
    // in spokes, and the square root spreads them evenly over the area instead of crowding the
    // middle. With a count of 20, far runs from about 0.16 to 0.99; it stays below 1, which keeps
    // the centres inside the ellipse.
    const [angle, far] = [i * 2.4, Math.sqrt((i + 0.5) / count)];
    const [left, top] = [x + Math.cos(angle) * far * wide, y + Math.sin(angle) * far * high];
    // A next() of 0 shrinks the default size of 11 to 8.8, and 0.5 gives 11.55. Flowers near the
    // edge can reach past the ellipse.
    return blossom(left, top, size * (0.8 + next() * 0.5), petals[i % 3]);
  };
  // The oval goes first because SVG paints later shapes on top: it fills the gaps between the
  // flowers.
  return oval(x, y, wide, high, '#f57fb0') + all(count, flower);
}

/**
 * Drawn around its own origin, with the toes on the left of x = 0 handed to mirrored, so one shape
 * serves at scale 1 on the quilt of catBed and at 2.1 on its foot.
 */
const paw = (x: number, y: number, scale: number, tone: string) =>
  at(x, y, oval(0, 3, 6, 5, tone) + mirrored(0, circle(-7.5, -3, 2.6, tone) + circle(-2.8, -7, 2.6, tone)), scale);

// Beds

function blossomLoft() {
  // The parts share the centre line x = 34. The cord ends at 146, the top of the oval (164 - 18),
  // and the cap from 144 to 149 is painted later to cover that joint.
  const lantern =
    stroke('M34 124 V146', '#7a4658', 2) +
    glow(34, 164, 34, '#ffe3a8', 1) +
    oval(34, 164, 14, 18, radial('#fffbe6', '#ffb09c')) +
    rect(27, 144, 14, 5, '#7a4658', 2) +
    rect(27, 179, 14, 5, '#7a4658', 2);
  // Left half of the roof, without its closing Z. It starts and ends on the axis x = 160, so the Z
  // added below closes it along the axis, from y = 66 back up to 22, and the two halves meet there
  // without a gap.
  const roof = 'M160 22 Q120 84 20 110 Q22 130 48 130 Q120 112 160 66';
  // Within the head the blooms come last, so they lie on the roof and hide parts of its edge. The
  // lattice bars stand at x = 80 to 236 and the rails span 56 to 264, the width of the wall behind
  // them.
  return bed({
    head:
      path('M56 230 V116 L160 56 264 116 V230Z', down('#fff6ee', '#ffd9e0')) +
      all(7, i => rect(80 + i * 26, 108, 2.5, 120, '#d9a08f')) +
      all(3, i => rect(56, 132 + i * 30, 208, 2.5, '#d9a08f')) +
      circle(160, 136, 38, down('#ff9ec4', '#fff0d0'), outlined('#a8625a', 6)) +
      path('M130 156 L154 126 Q160 121 166 126 L190 156 Q160 186 130 156Z', '#b79be8') +
      path('M147 135 L154 126 Q160 121 166 126 L173 135 l-8 -2 -5 5 -5 -5Z', '#ffffff') +
      mirrored(
        160,
        rect(48, 112, 15, 150, cherryWood, 5) +
          lantern +
          path(`${roof}Z`, down('#d9608f', '#a83f6f'), outlined('#a83f6f', 3)) +
          stroke('M22 114 Q26 128 48 128 Q120 110 160 64', '#ffe08a', 4),
      ) +
      bloom(128, 52, 44, 24, 20) +
      bloom(80, 88, 34, 17, 13) +
      bloom(200, 56, 36, 20, 15) +
      bloom(256, 96, 30, 14, 10),
    quilt: '#ffa9c9',
    // Odd spots are blossoms and even ones are single petals, each turned 50 degrees per index. A
    // row in bed holds seven spots, an odd number, so the two kinds also alternate from one row to
    // the next.
    pattern: (x, y, i) => (i % 2 ? blossom(x, y, 12, '#ffffff') : at(x, y, oval(0, 0, 6, 3.5, '#fff0f6'), 1, i * 50)),
    cushion: blossom(160, 212, 31, '#ff7fae') + blossom(160, 212, 15, '#fff0f6'),
    foot:
      all(9, i => rect(35 + i * 30, 336, 9, 36, cherryWood, 3)) +
      rect(10, 330, 300, 11, cherryWood, 5) +
      rect(10, 362, 300, 16, cherryWood, 6) +
      mirrored(160, rect(2, 312, 20, 74, cherryWood, 7) + circle(12, 308, 11, gold)) +
      bloom(280, 336, 22, 11, 7),
  });
}

/**
 * The highlight is measured in fractions of r, so it keeps its place at each size: for r = 25 it
 * sits 8.3 up and to the left with a radius of 6.25, well inside the rim.
 */
const pearl = (x: number, y: number, r: number) =>
  circle(x, y, r, slant('#ffffff', '#f5e3ff', '#c9b0f0')) + circle(x - r / 3, y - r / 3, r / 4, '#ffffff');

/**
 * The ribs are listed from the outermost pair to the middle, so that each inner rib overlaps its
 * outer neighbours and the upright one is painted last. In the foot, i * 0.224 runs from 0 to
 * 3.136, almost π, so the row of pearls sags by 9 at its middle and comes back to 362 at the end.
 */
const shellBed = () =>
  bed({
    head:
      glow(160, 150, 150, '#9fe8ff', 0.7) +
      [-66, 66, -44, 44, -22, 22, 0]
        .map(turn => {
          // The point of the rib is at the origin, which at puts on (160, 226); the whole fan
          // therefore turns about one spot.
          const rib = path(
            'M0 0 L-27 -126 Q0 -176 27 -126Z',
            down('#b9f5f0', '#d9c8ff 55', '#ffd0e8'),
            outlined('#ffffff', 4),
          );
          // The middle rib is the largest: a turn of 0 gives a scale of 1.2, 22 gives 1.13, and 66
          // gives 1. Math.abs keeps left and right alike.
          return at(160, 226, rib + pearl(0, -134, 6), 1.2 - Math.abs(turn) / 330, turn);
        })
        .join('') +
      all(6, i =>
        circle(i % 2 ? 292 - i * 5 : 22 + i * 6, 118 - i * 15, 5 + (i % 3) * 3, '#ffffff40', outlined('#ffffffcc', 2)),
      ),
    quilt: '#3fc9d9',
    // Each scallop is 40 wide while bed sets its spots 42 apart, so those of one row almost touch.
    // The curve dips half of its control height, 13, from y - 6 to y + 7.
    pattern: (x, y) => stroke(`M${x - 20} ${y - 6} q20 26 40 0`, '#e0ffffb0', 3),
    cushion: glow(160, 208, 48, '#ffffff') + pearl(160, 208, 25),
    foot:
      all(15, i => pearl(20 + i * 20, 362 + Math.sin(i * 0.224) * 9, 11)) +
      at(40, 346, star(0, 0, 22, down('#ffb98f', '#ff7f8f'), outlined('#ff9c8f', 5)), 1, -16),
  });

function catBed() {
  // The same paint covers the head, the footboard and the paws, which ties the parts behind the
  // quilt to those in front of it.
  const fur = radial('#fff6e6', '#ffe3b8 70', '#f5c08a');
  // The outline has the fill's own colour, so it simply thickens the triangle by 8, half its
  // width. The ear is painted before the head, which covers its base.
  const ear =
    path('M56 130 L58 44 130 84Z', '#f7c994', outlined('#f7c994', 16)) + path('M68 104 L69 62 106 84Z', '#ff9fb4');
  // Left half only, meant for mirrored about x = 160: the eye from 98 to 130 has its counterpart
  // from 190 to 222. Nose and mouth lie on the axis and are drawn separately.
  const face =
    stroke('M98 140 q16 16 32 0', '#6b4040', 5) +
    oval(92, 162, 15, 8, '#ff9fb499') +
    stroke('M30 146 l40 6 M30 168 l40 -4', '#b98a66', 3);
  // The head oval reaches down to y = 260, but bed paints the mattress from 204 on over it, so the
  // cat seems to lie behind the pillows. The stripes are centred on 137, 160 and 183, the middle
  // one being longer.
  return bed({
    head:
      stroke('M282 290 q40 -50 14 -100', '#f0b070', 22) +
      mirrored(160, ear) +
      oval(160, 166, 124, 94, fur) +
      all(3, i => rect(131 + i * 23, 74, 12, i === 1 ? 42 : 30, '#f0a050', 6)) +
      mirrored(160, face) +
      oval(160, 152, 8, 6, '#ff7f9f') +
      stroke('M144 162 q8 12 16 0 q8 12 16 0', '#6b4040', 4),
    quilt: '#ffc45f',
    pattern: (x, y) => paw(x, y, 1, '#fffaf0'),
    cushion:
      oval(154, 214, 26, 16, down('#9fe0ff', '#4fa8f0')) +
      path('M174 214 l20 -14 v28Z', '#4fa8f0') +
      circle(141, 211, 3, '#ffffff'),
    foot: rect(8, 348, 304, 32, fur, 16) + mirrored(160, oval(66, 358, 44, 30, fur) + paw(66, 360, 2.1, '#ff9fb4')),
  });
}

// Toys

function bunny() {
  const fur = radial('#ffffff', '#fff6fa 60', '#f5d9ea');
  // The ear stands on its own origin and reaches about 53 up from y = 54, which after the turn
  // leaves it barely 2 below the top of the toy's frame. A larger ear would be cut off.
  const ear = at(68, 54, oval(0, -24, 13, 29, fur) + oval(0, -22, 6, 20, '#ffb3cc'), 1, -12);
  const side =
    circle(69, 72, 4.5, '#6b2c4a') +
    oval(58, 84, 8, 5, '#ff8f9f80') +
    oval(52, 158, 21, 14, fur) +
    oval(48, 158, 9, 7, '#ffc4d9');
  // Seven seeds in two rows: i from 0 to 3 gives x = 70, 80, 90, 100 at 132, and 4 to 6 gives 75,
  // 85, 95 at 146, in the gaps. The paws are painted after the berry, so that they seem to hold
  // it.
  return toy(
    mirrored(85, ear) +
      oval(85, 130, 40, 38, fur) +
      oval(85, 74, 44, 35, fur) +
      mirrored(85, side) +
      stroke('M78 85 q3.5 6 7 0 q3.5 6 7 0', '#6b2c4a', 2) +
      oval(85, 80, 4, 3, '#ff7f9f') +
      path('M58 122 Q85 104 112 122 Q112 152 85 166 Q58 152 58 122Z', down('#ff7f8f', '#e62f55')) +
      all(7, i => oval(70 + (i % 4) * 10 + (i > 3 ? 5 : 0), i > 3 ? 146 : 132, 1.6, 2.6, '#fff3b0')) +
      path('M66 114 l12 -2 7 -9 7 9 12 2 -11 8 -8 -3 -8 3Z', '#4fd08a', outlined('#4fd08a', 3)) +
      mirrored(85, oval(56, 128, 12, 9, fur)) +
      blossom(112, 48, 13, '#ff9cc4'),
  );
}

function rockingUnicorn() {
  const coat = down('#ffffff', '#e9dcfa');
  // The tail takes rainbow[i] for four strands, so it needs all four entries; the mane has five
  // tufts and wraps with i % 4, so the last repeats the first colour.
  const rainbow = ['#ff8fc4', '#ffd76a', '#7fe0c9', '#a98bff'];
  // The legs come before the body, which hides their tops. The mane follows the neck: its x goes
  // 60, 66.5, 73, then slows to 77.5 and 82, because from the fourth tuft on the correction takes
  // 2 more off each step.
  return toy(
    glow(85, 90, 84, '#ffd9f5') +
      all(4, i => stroke(`M128 92 q${26 - i * 3} ${-8 + i * 4} ${28 - i * 7} ${30 + i * 3}`, rainbow[i], 7)) +
      stroke('M64 112 L46 154 M116 112 L130 154', '#f0e6ff', 14) +
      oval(92, 102, 42, 24, coat) +
      path('M52 104 Q50 80 50 70 L26 76 Q10 70 18 56 L42 32 Q66 24 74 50 L84 86Z', coat) +
      all(5, i => circle(60 + i * 6.5 - (i > 2 ? i - 2 : 0) * 2, 32 + i * 11, 10, rainbow[i % 4])) +
      path('M38 36 L30 4 50 30Z', gold, outlined('#e09a2f', 1.5)) +
      stroke('M36 52 q5 6 11 0', '#4a2c6d', 2.5) +
      oval(44, 63, 6, 4, '#ff9fb499') +
      path('M80 80 H112 V100 Q96 116 80 100Z', down('#ff9cc8', '#e0568f'), outlined('#ffe08a', 3)) +
      star(96, 94, 8, '#fff3b0') +
      stroke('M14 144 Q88 186 160 144', '#b07fe8', 11) +
      stroke('M16 142 Q88 182 158 142', '#ffe08a', 3) +
      sparkle(140, 40, 12, '#fff3a6'),
  );
}

// Curtains

function chimeCurtains() {
  const chime = (i: number) => {
    // The chimes hang at x = 148, 190 and 232, so the longer middle one falls on the axis of the
    // 380 wide drawing.
    const [x, y] = [148 + i * 42, i === 1 ? 112 : 84];
    const bell = path(`M${x - 14} ${y} a14 16 0 1 1 28 0Z`, slant('#ffffff', '#9fdcff'), outlined('#ffffff', 1.5));
    // The cord runs to y + 14, 2 below the top of the strip, and is painted first; bell and strip
    // then cover its end.
    return stroke(`M${x} 20 V${y + 14}`, '#d9608f', 1.5) + bell + rect(x - 5, y + 12, 10, 30, petals[2], 2);
  };
  // The cloth is decorated for one side only, since curtains mirrors it. Multiplying by 37 modulo
  // 90 scatters the blossoms without a generator: x = 16, 53, 90, 37 and so on. The blooms follow
  // the chimes to hide the tops of their cords.
  return curtains(
    '#f7a8d0',
    '#a83f6f',
    rect(0, 0, 120, 400, down('#ffffffd9', '#ffffff00 70')) +
      all(22, i => blossom(16 + ((i * 37) % 90), 70 + i * 15, 6 + (i % 3) * 2, i < 11 ? '#ff8fbf' : '#ffffff')),
    all(3, chime) + all(6, i => bloom(42 + i * 59, 28 + (i % 2) * 4, 30, 14, 10)),
  );
}

/**
 * The trim repeats the inner edge of the side path in curtains, moved 4 to the left. With a width
 * of 7 it stays 0.5 within the cloth, so a change to that edge must be repeated here.
 */
const theatreCurtains = () =>
  curtains(
    '#c9204a',
    gold,
    stroke('M112 18 C108 130 80 220 42 268 C58 310 66 350 68 392', '#ffd76a', 7) + rect(0, 378, 120, 24, gold),
    all(3, i => {
      // Swags of 121 start at x = 8, 129.5 and 251 and end at 372. The t command reflects the
      // previous control point, which makes the second half of the curve match the first.
      const swag = `M${8 + i * 121.5} 14 h121 q-6 58 -60.5 58 t-60.5 -58Z`;
      const fold = stroke(`M${28 + i * 121.5} 22 q40 52 81 0`, '#7a0f3359', 5);
      // The fold goes over the swag as a translucent shade. The tassel that follows hangs at x =
      // 129, and its reflection about 190 at 251, so the two cover the seams between the swags.
      return path(swag, down('#8f1238', '#f0456b'), outlined('#ffd76a', 5)) + fold;
    }) +
      mirrored(
        190,
        stroke('M129 16 V78', '#ffd76a', 3) + path('M129 72 l9 28 h-18Z', gold) + circle(129, 74, 6, gold),
      ) +
      glow(190, 30, 40, '#ffe58a') +
      star(190, 30, 24, gold, outlined('#c27a14', 2)),
  );

// Wall pictures

const roundFan = () =>
  hung(
    circle(104, 96, 84, '#2a1a4f26') +
      rect(94, 160, 12, 52, cherryWood, 5) +
      stroke('M100 200 q26 -10 30 4', '#e6336b', 2) +
      path('M130 200 l7 19 h-14Z', '#e6336b') +
      circle(100, 90, 82, down('#ffe9f0', '#fff8e6 55', '#c9ecff'), outlined('#a8625a', 7)) +
      circle(134, 72, 24, '#ffd9a8') +
      path('M38 138 L84 96 110 120 128 106 164 136 Q100 204 38 138Z', down('#b79be8', '#d9e6ff')) +
      stroke('M24 84 Q70 76 112 40 M62 74 Q84 84 104 78', '#7a4658', 4) +
      bloom(58, 66, 22, 13, 8) +
      bloom(104, 40, 20, 11, 7) +
      blossom(104, 80, 10, '#ff9cc4') +
      all(4, i => at(120 + i * 11, 100 + ((i * 17) % 30), oval(0, 0, 5, 3, '#ff9cc4'), 1, i * 50)),
  );

/**
 * The grooves have radii of 30, 39, 48 and 57, between the label at 21 and the rim at 64. Both
 * light wedges pass through the centre, with end points opposite each other, and the label is
 * painted over the spot where they meet.
 */
const platinumRecord = () =>
  hung(
    glow(100, 110, 100, '#ffe08a', 0.5) +
      rect(18, 12, 172, 204, '#2a1a4f30', 10) +
      rect(14, 6, 172, 204, gold, 10, outlined('#c27a14', 2)) +
      rect(24, 16, 152, 184, down('#3a1d78', '#1f1257'), 5) +
      circle(100, 88, 64, slant('#ffffff', '#b9c0e0', '#ffffff', '#9aa0c9')) +
      all(4, i => circle(100, 88, 30 + i * 9, 'none', outlined('#6b6fa059', 1.2))) +
      path('M100 88 L62 37 84 26Z M100 88 L138 139 116 150Z', '#ffffff99') +
      circle(100, 88, 21, down('#ff8fc4', '#d42f78')) +
      heart(100, 89, 10, '#ffffff') +
      rect(44, 162, 112, 28, gold, 5) +
      text(100, 183, '百万销量', 19, '#7a3d00') +
      sparkle(152, 44, 15),
  );

// Ornaments

const bonsai = () =>
  ornament(
    stroke('M72 134 Q50 106 72 86 Q86 72 72 48 M66 98 Q46 92 34 78 M76 82 Q96 88 108 76', '#7a4658', 9) +
      bloom(70, 38, 34, 20, 18, 9) +
      bloom(30, 72, 20, 13, 9, 9) +
      bloom(110, 70, 20, 13, 9, 9) +
      oval(70, 131, 38, 8, '#6fcf8f') +
      path('M26 132 H114 L104 158 H36Z', down('#8fb8f5', '#4f6fd0'), outlined('#4f6fd0', 3)) +
      rect(21, 128, 98, 9, down('#d9e9ff', '#8fb8f5'), 4) +
      blossom(70, 148, 8, '#ffffff'),
  );

function trophy() {
  const metal = across('#e09a2f', '#fff6c9 35', '#ffc94d 60', '#c27a14');
  // The handles precede the cup, which hides their inner ends. The star reaches down to about 48,
  // and the rim painted later from 42 to 51 makes it stand behind the cup.
  return ornament(
    glow(70, 70, 70, '#ffe58a', 0.9) +
      mirrored(70, stroke('M38 56 C8 48 10 92 48 94', '#f0b03d', 7)) +
      star(70, 26, 22, down('#ffffff', '#ff8fc4'), outlined('#ff6fae', 2)) +
      path('M34 46 H106 Q106 100 77 108 V120 L92 132 H48 L63 120 V108 Q34 100 34 46Z', metal) +
      rect(30, 42, 80, 9, metal, 4) +
      heart(70, 76, 14, down('#ff7f9f', '#d42f58')) +
      rect(34, 130, 72, 28, down('#6a45d6', '#33207f'), 6) +
      rect(48, 138, 44, 12, gold, 3) +
      sparkle(118, 26, 11) +
      sparkle(20, 116, 8),
  );
}

/** By dress type. */
export const collection: Record<number, (() => Drawing)[]> = {
  2: [blossomLoft, shellBed, catBed],
  3: [bunny, rockingUnicorn],
  4: [chimeCurtains, theatreCurtains],
  5: [roundFan, platinumRecord],
  6: [bonsai, trophy],
};
