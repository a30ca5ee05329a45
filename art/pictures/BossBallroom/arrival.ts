/** A grand hotel by night: the press along its red carpet, the drive, and a fountain before it. */
import {
  across,
  circle,
  down,
  drawing,
  group,
  outlined,
  oval,
  path,
  radial,
  random,
  rect,
  stroke,
  text,
} from '../../drawing';
import { person } from '../../figures/figure';
import { type Effect, wave } from '../../films';
import { golden } from '../../opponents';
import { veil } from '../../palette';
import { stranger } from '../../people';
import { skyline } from '../../scenes';
import { bush, fireRing, lampGlow, palm, streetLamp } from '../../seaside';
import { all, bothSides, standing, turned, twinkle } from '../../shapes';
import { brassTone, chandelier } from '../BossFight/ballroom';
import { post } from './hall';
import { door, forecourt, press, strips } from './plan';

const { width, height } = forecourt;
const stone = down('#8f6fb8', '#e0b8c0 60', '#ffe0c0');
const lit = down('#fff6c9', '#ffb04a');
const marble = across('#b898b8', '#fff8ec 40', '#c9a8c0');

/**
 * Each of the 110 stars takes four draws, for x, y, size and strength, and the skyline goes on
 * with the same sequence. Changing the number of stars therefore changes the houses.
 */
function night() {
  const next = random('arrival');
  return (
    rect(0, 0, width, 1140, down('#120c44', '#3a2a98 45', '#c868b0')) +
    all(110, () => circle(next() * width, next() * 620, 1.5 + next() * 3, veil('#ffffff', 0.3 + next() * 0.6))) +
    fireRing(210, 250, 130, '#ff7fd0') +
    fireRing(1370, 330, 110, '#ffd45a') +
    fireRing(1190, 130, 70, '#5fe0d0') +
    skyline(next, 1130, 620, '#2f2478', '#ffe08a', 110, width)
  );
}

/**
 * Here x and y mark the middle of the sill, and h includes the round top. For 34 by 54 the sides
 * rise 37 and a half circle of 17 completes the 54. So h mustn't be less than w / 2, or the sides
 * would run downwards.
 */
const archway = (x: number, y: number, w: number, h: number) =>
  path(`M${x - w / 2} ${y} v${w / 2 - h} a${w / 2} ${w / 2} 0 0 1 ${w} 0 V${y}Z`, lit, outlined('#a8704a', 4)) +
  stroke(`M${x} ${y} v${-h} M${x - w / 2} ${y - h * 0.6} h${w}`, '#a8704a', 3);

/** Its right half; the middle of the doors is x 0. */
const wing =
  rect(-1, 560, 681, 572, stone) +
  path('M0 470 H640 L694 562 H0Z', down('#6f5fd0', '#3a2a88')) +
  all(4, i => archway(330 + i * 92, 548, 34, 54)) +
  rect(-1, 556, 700, 16, golden) +
  rect(-1, 820, 690, 12, '#fff0dc') +
  all(4, i => archway(316 + i * 102, 780, 56, 150) + rect(280 + i * 102, 770, 72, 16, '#fff0dc', 4)) +
  all(3, i => archway(350 + i * 122, 1090, 76, 210)) +
  rect(-1, 390, 251, 742, down('#b898d0', '#f8d8c8 50', '#ffe8c8')) +
  path('M-1 190 A200 190 0 0 1 200 380 H-1Z', down('#ffe9a8', '#e0902f')) +
  stroke('M0 190 Q76 230 76 380 M0 190 Q150 220 150 380', '#b8682f88', 4) +
  stroke('M0 190 V120', brassTone, 8) +
  rect(-1, 374, 272, 24, '#fff0dc', 4) +
  all(3, i => archway(36 + i * 76, 560, 46, 126));

/**
 * What shows through the open doors. The steps of the carpet widen by 24 each and the last ends at
 * y 1130, where the ground outside begins. The lit panels and curtains are given for the right and
 * repeated on the left.
 */
const lobby =
  rect(-214, door.y - 10, 428, door.height + 12, down('#ffd98a', '#fffbe0 60', '#ffc878')) +
  all(6, i => rect(-70 - i * 12, 1010 + i * 20, 140 + i * 24, 20, down('#ff6f88', '#d02850'))) +
  standing(0, 836, 0.62, chandelier(0, 90)) +
  bothSides(
    rect(130, door.y, 84, door.height, lit) +
      path(
        'M214 820 H140 Q150 980 196 1020 Q180 1080 184 1130 H214Z',
        across('#ff5470', '#8a1238', '#e03060', '#8a1238'),
      ) +
      stroke(`M130 ${door.y} v300`, '#c98a20', 5),
  );

/**
 * Twelve scallops of 48 run from x -288 to 288 in two alternating colours. The golden bar comes
 * last and covers their straight upper edges.
 */
const marquee =
  lampGlow(0, 700, 300) +
  path('M-270 770 V660 H-150 Q0 570 150 660 H270 V770Z', down('#4a2498', '#23124f'), outlined(brassTone, 8)) +
  text(0, 744, '星光大酒店', 72, golden, { rim: '#7a2a10', rimWidth: 6 }) +
  twinkle(0, 648, 24, '#fff3b0') +
  bothSides(all(4, i => lampGlow(250, 676 + i * 26, 16) + circle(250, 676 + i * 26, 5, '#ffffff'))) +
  all(12, i =>
    path(
      `M${-288 + i * 48} 772 h48 v34 a24 22 0 0 1 -48 0Z`,
      i % 2 ? down('#fff', '#ffe0d0') : down('#ff5470', '#b81f47'),
    ),
  ) +
  rect(-296, 764, 592, 14, golden, 6);

/**
 * The right-hand one; its twin comes from bothSides when the whole view is put together.
 */
const column = rect(216, 800, 46, 330, marble) + rect(208, 1108, 62, 24, golden, 4);

/**
 * Measured from the middle of the doors. Bands across the full picture start at -783, so they meet
 * both edges only while door.x is 783; moving the doors means changing that number here and in the
 * drive.
 */
const grounds =
  rect(-783, 1130, width, 570, down('#9a6fa8', '#4a3488')) +
  all(7, i => rect(-783, 1220 + i * 50 + i * i * 4, width, 2, '#ffffff22')) +
  bothSides(all(7, i => stroke(`M${190 + i * 96} 1190 L${260 + i * 150} 1696`, '#ffffff1c', 2))) +
  oval(0, 1260, 520, 220, radial('#ffe9a080', '#ffe9a000')) +
  all(3, i => rect(-290 - i * 22, 1130 + i * 20, 580 + i * 44, 20, down('#fff4e4', '#c9a0b0'))) +
  path('M-100 1130 H100 L186 1716 H-186Z', down('#ff5f78', '#d81f4a 40', '#a01240')) +
  all(3, i => rect(-104 - i * 3, 1146 + i * 20, 208 + i * 6, 4, '#7a123855')) +
  bothSides(stroke('M90 1132 L170 1714', brassTone, 5)) +
  turned(0, 1450, 0, group('scale(1 .5)', twinkle(0, 0, 96, '#ffd76a66')));

/**
 * Drawn about the point at which it is held, with the body, lens and flash all above it.
 */
const camera =
  rect(-26, -168, 52, 60, '#ffffff', 8, outlined('#2a2440', 10)) +
  rect(-78, -112, 156, 104, down('#5a5478', '#23203a'), 18) +
  circle(0, -60, 40, radial('#9fe0ff', '#28306f'), outlined('#d0d4e8', 10));

/**
 * The places are listed for one side, and a side of -1 mirrors the entire row, figures included.
 */
const reporters = (side: number) =>
  group(
    `scale(${side} 1)`,
    press
      .map(({ x, y }, i) => {
        // The seed contains the side as well as the index, so the mirrored row is made up of other
        // people.
        const look = stranger(`press ${side} ${i}`, undefined, { pose: 'wave', props: { held: camera } });
        // The shadow lies at the listed spot and the figure hangs 210 above it, shrunk to 0.23.
        // The minus sign turns the figure round, and the outer mirror turns it back on the other
        // side.
        return oval(x, y, 40, 9, '#1a0f3a66') + group(`translate(${x} ${y - 210}) scale(-.23 .23)`, person(look));
      })
      .join(''),
  );

const ropes = all(4, i => {
  // The four posts move outwards and down with the carpet: (164, 1350), (186, 1460), (208, 1570)
  // and (230, 1680).
  const [x, y] = [164 + i * 22, 1350 + i * 110];
  // A rope is tied 72 above the foot of its post. The first three drop 110 and go 22 outwards,
  // which is exactly where the next post has its own knot. The last one goes sideways instead, in
  // four swags of 140.
  const rope =
    i < 3
      ? stroke(`M${x} ${y - 72} q-4 110 22 110`, '#ff4f7a', 7)
      : stroke(`M${x} ${y - 72}${' q70 56 140 0'.repeat(4)}`, '#ff4f7a', 7);
  return rope + post(x, y, 0.76);
});

/**
 * Continues the ground downwards from y 1696. The short red piece is as wide as the carpet at its
 * lower end, 372, and carries it over the kerb.
 */
const drive =
  rect(-783, 1696, width, 22, down('#e8d0e0', '#8a70a8')) +
  rect(-783, 1718, width, 290, down('#2a2058', '#3f3078')) +
  rect(-186, 1696, 372, 24, down('#c01f47', '#7a1238')) +
  oval(0, 1790, 460, 70, radial('#ffd0a044', '#ffd0a000')) +
  all(8, i => rect(-750 + i * 200, 1900, 110, 10, '#ffffff88', 5)) +
  rect(-783, 2006, width, 24, down('#e8d0e0', '#8a70a8')) +
  rect(-783, 2030, width, 760, down('#4a3488', '#1f1650'));

/**
 * Painted from back to front: the basin, its water, the stem, and then the bowl with the jets.
 * Four jets on each side get thinner outwards, from 7 to 4, and come down between x 60 and 210,
 * all within the pool of 244. The angle of 0 makes turned a mere shift to y 2480.
 */
const fountain = turned(
  0,
  2480,
  0,
  lampGlow(0, -90, 330, '#8fe0ff') +
    path('M-270 0 v44 a270 84 0 0 0 540 0 V0Z', marble) +
    oval(0, 0, 270, 84, '#fff0e4') +
    oval(0, 0, 244, 68, radial('#d0f8ff', '#2f8fd8')) +
    path('M-44 10 Q-8 -40 -20 -130 H20 Q8 -40 44 10Z', marble) +
    path('M-120 -160 Q0 -70 120 -160Z', marble) +
    oval(0, -160, 120, 24, '#a8ecff', outlined('#fff0e4', 8)) +
    bothSides(
      all(4, i => stroke(`M0 -170 Q${30 + i * 34} ${-520 + i * 50} ${60 + i * 50} ${-30 + i * 4}`, '#e0faffb0', 7 - i)),
    ),
);

/** The renderer fails on people who stand far outside a strip. */
const whole = (withPress: boolean) =>
  night() +
  turned(
    door.x,
    0,
    0,
    bothSides(wing) +
      grounds +
      lobby +
      bothSides(
        column + palm(700, 1240, 2.6, -1) + bush(350, 1170, 1.3) + bush(480, 1170, 1.3) + bush(600, 1180, 1.3),
      ) +
      marquee +
      (withPress ? reporters(1) + reporters(-1) : '') +
      bothSides(ropes) +
      drive +
      bothSides(all(7, i => bush(70 + i * 112, 2100, 1.4)) + streetLamp(720, 1690, 1.5) + streetLamp(350, 2330, 1.2)) +
      fountain +
      bothSides(all(6, i => bush(70 + i * 140, height + 6, 2))),
  );

/** Only the two in the middle are seen from close by. */
export function strip(n: number) {
  // A strip takes in 4 of the next one, so that no gap shows where they meet; the last is held to
  // the full height. Strip n reads entries n - 1 and n, so four strips need five entries.
  const [top, bottom] = [strips[n - 1], Math.min(height, strips[n] + 4)];
  // The whole view is drawn for each strip and moved up until its part lies at 0. The press is
  // included for the third strip alone, so reporters placed outside it would be missing or cut.
  const picture = group(`translate(0 ${-top})`, whole(n === 3));
  return drawing(width, bottom - top, picture, { scale: n === 2 || n === 3 ? 1 : 0.5 });
}

/** The left one. */
export const doorWing = () =>
  drawing(
    door.width,
    door.height,
    rect(3, 3, 122, 294, down('#8a3a58', '#5a2048'), 0, outlined('#e0a83f', 6)) +
      path('M20 200 V66 a44 44 0 0 1 88 0 V200Z', down('#fff6c9', '#ffb04a'), outlined(brassTone, 4)) +
      stroke('M64 22 V200 M20 110 H108 M64 110 L30 40 M64 110 L98 40', '#c98a20', 3) +
      rect(20, 218, 88, 60, 'none', 4, outlined(brassTone)) +
      rect(113, 140, 7, 64, golden, 3),
  );

/** Its tail points at the waiter, to the right. */
export const speech = () =>
  drawing(
    310,
    104,
    path(
      'M26 3 H264 Q288 3 288 27 V62 L306 100 262 86 H26 Q3 86 3 62 V27 Q3 3 26 3Z',
      down('#ffffff', '#fff0d8'),
      outlined('#e0a83f'),
    ),
  );

/**
 * A large star and a smaller one turned by 45 degrees give eight points.
 */
export const flash = () =>
  drawing(160, 160, lampGlow(80, 80, 80, '#e8f4ff') + twinkle(80, 80, 76) + turned(80, 80, 45, twinkle(0, 0, 36)), {
    scale: 1,
  });

// Films

export const trail: Effect = (t, w, h) =>
  all(5, i => {
    // The remainder makes each line grow from w to nearly 1.9 w and start again, and 0.37 keeps
    // the five out of step. At t = 0 the second is 1.333 w long. A whole unit of t brings back the
    // same picture, so the film can loop.
    const length = w * (1 + ((t + i * 0.37) % 1) * 0.9);
    // Lines start at -w, so growth shows at the right-hand tip, which moves from 0 to almost 0.9
    // w.
    return rect(
      -w,
      (i * h) / 2.6 - h + 2,
      length,
      2.4,
      across('#ffffff00', i % 2 ? '#ffd76a' : '#ffffff', '#ff8fc400'),
      1,
    );
  });

export const admired: Effect = (t, w, h) =>
  all(12, i => {
    // Spreads the twelve evenly over the cycle, so that some are low while others are already
    // high.
    const part = (t + i / 12) % 1;
    // Sides alternate, and the distance varies by a fixed pattern instead of chance, which keeps a
    // sparkle in its column from frame to frame. For i = 1 it is 0.4 + 2 / 11, about 0.58 w to the
    // right.
    const x = (i % 2 ? 1 : -1) * w * (0.4 + ((i * 7) % 5) / 11);
    // Climbs from 0.8 h below the origin to 0.8 h above it; every third sparkle is white.
    return twinkle(x, h * (0.8 - part * 1.6), 9 * wave(part), i % 3 ? '#ffe14d' : '#ffffff');
  });

/** Blue lines and a drop of sweat, beside the head. */
export const snubbed: Effect = t =>
  all(4, i => stroke(`M${-9 + i * 5} -32 v${8 + ((i * 5) % 7) + t * 4}`, '#4a4fd0', 1.6)) +
  turned(20, -28 + t * 10, 0, path('M0 -9 Q10 6 0 7 Q-10 6 0 -9Z', down('#ffffff', '#5fc8ff'), outlined('#ffffff', 1)));
