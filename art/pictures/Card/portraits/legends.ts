/** The streamers of quality SP: their art fills the whole picture. */
import { across, circle, down, outlined, oval, path, radial, rect, stroke, text } from '../../../drawing';
import { all, at, bothSides, gilt, sparkle } from '../../../shapes';
import { glitter, type Portrait, petal, strewn, wall } from '../portrait';

const ink = '#232046';

const brush =
  rect(-6, -110, 12, 190, across('#c9563a', '#6e2414'), 5) +
  stroke('M0 80 v22', '#ff3355', 3) +
  path('M0 100 l7 34 h-14z', '#ff3355') +
  rect(-11, -122, 22, 20, gilt, 4) +
  path(
    'M-11 -122 C-30 -156 -8 -180 12 -208 C10 -176 32 -152 11 -122Z',
    down(ink, `${ink} 45`, '#ffffff'),
    outlined(ink, 1.5),
  );

/**
 * Nine blades, 15 degrees apart, from -60 to 60. A blade is 30 wide at its outer edge, while
 * neighbours stand about 28 apart there, so they overlap and leave no gaps.
 */
const fan =
  all(9, i =>
    at(
      0,
      0,
      path('M-4 -30 L-15 -108 Q0 -112 15 -108 L4 -30Z', i % 2 ? '#fffaf0' : '#f2e6d0', outlined('#c9a25c', 1.5)) +
        stroke('M0 8 V-32', '#6e2414', 3),
      1,
      (i - 4) * 15,
    ),
  ) +
  text(0, -58, '墨', 40, ink) +
  rect(34, -70, 12, 12, '#e8263c', 2);

/**
 * Swims to the right until it is turned: at -78 degrees it heads almost straight up. Opacity
 * digits are added to `tone`, which therefore has to be six hex digits.
 */
const koi = (tone: string) =>
  path(
    'M-44 0 C-66 -4 -80 -26 -98 -24 C-88 -10 -86 -2 -76 4 C-86 12 -88 22 -92 34 C-72 30 -62 12 -44 8Z',
    `${tone}cc`,
  ) +
  path('M16 -14 C8 -36 -8 -42 -16 -40 L-4 -14Z M16 14 C8 36 -8 42 -16 40 L-4 14Z', `${tone}bb`) +
  path('M52 0 C46 -26 -6 -24 -52 4 C-6 22 46 26 52 0Z', down('#ffffff', '#ffeede'), outlined(tone, 2)) +
  oval(26, -3, 13, 11, tone) +
  oval(-8, 1, 15, 9, tone) +
  circle(41, -9, 2.6, ink) +
  circle(41, 9, 2.6, ink);

const blossom = (x: number, y: number, scale = 1) =>
  at(x, y, all(5, i => at(0, 0, circle(0, -8, 6.5, '#f03a5c'), 1, i * 72)) + circle(0, 0, 3.5, '#ffe08a'), scale);

/** One stroke of the brush, which winds around him. */
const inkBehind =
  path(
    'M196 84 C130 -30 -130 -30 -196 110 C-250 230 -190 380 -60 450 C-170 360 -206 230 -160 124 C-104 6 110 -10 196 84Z',
    down(ink, '#4a4fa0', '#7f8fe055'),
  ) +
  stroke('M170 40 C80 -34 -140 -20 -206 130 M-214 180 C-222 260 -190 340 -130 400', '#ffcf4d', 3) +
  path('M40 470 C180 480 250 560 222 650 C214 580 150 530 40 520Z', down('#7f8fe066', ink));
/**
 * Takes up the swirl where `inkBehind` leaves off, at (222, 650). That one is in the aura, painted
 * before the figure, and this one in front, so the ink seems to wind around him; the meeting point
 * has to match in both.
 */
const inkInFront =
  path('M222 650 C196 760 -40 850 -226 790 C-60 806 170 740 222 630Z', across('#7f8fe044', '#3a3c88', ink)) +
  stroke('M214 690 C160 780 -30 846 -190 818', '#ffcf4d', 3);

/**
 * Drawn for one side; `worn` mirrors it. It is painted before the arms, so the bare forearms lie
 * over it.
 */
const sleeve = path(
  'M82 400 L130 404 C150 480 150 560 124 620 C96 590 76 500 82 400Z',
  down('#f4f6ff', '#c4cdf5'),
  outlined('#5b6fc9', 4),
);

const scroll =
  path(
    'M-206 866 C-110 830 -60 900 30 872 S150 846 206 860 V918 C150 904 110 906 30 928 S-110 890 -206 924Z',
    down('#fffaf0', '#f0dfbc'),
    outlined('#c9a25c', 2.5),
  ) +
  stroke('M-170 892 l26 -22 18 18 16 -10 24 24 M70 900 l24 -26 20 16 18 -14 30 14', '#4a4f80', 4) +
  bothSides(rect(202, 848, 16, 84, gilt, 7));

/**
 * The range is 760 wide and the stage 560, so `shift` can go up to 100 either way before an edge
 * comes into view. The foot fades out, and a nearer range is painted later, lower and darker.
 */
const peaks = (y: number, tone: string, shift: number) =>
  at(
    shift,
    y,
    path(
      'M-380 200 L-300 40 Q-280 -10 -256 40 L-220 100 -170 -40 Q-150 -80 -128 -30 L-60 130 20 80 90 120 150 -10 Q170 -50 190 0 L230 80 280 -30 380 200Z',
      down(tone, `${tone}00`),
    ),
  );

/**
 * The left forearm is at 22 - 112 = -90 degrees, level and inwards, which holds the fan before the
 * body; the right one, at 168, points up and lifts the brush. Among the 14 strewn things, numbers
 * 0, 3, 6, 9 and 12 are blossoms, the rest ink drops.
 */
export const mobai: Portrait = {
  motto: '落笔生花的少爷',
  tilt: 4,
  bareForearms: true,
  worn: bothSides(sleeve),
  left: [22, -112, at(0, 0, fan, 0.9, -24)],
  right: [22, 146, at(0, 0, brush, 1, 14)],
  onHead: at(
    0,
    -116,
    stroke('M-46 -8 L48 -16', '#ffcf4d', 5) +
      path('M-20 6 L-16 -22 0 -34 16 -22 20 6Z', gilt, outlined('#a85c00', 1.5)) +
      circle(0, -10, 6, '#3fd0b0'),
  ),
  behind: bothSides(
    path(
      'M70 304 C130 420 190 680 170 850 C130 880 90 860 60 880Z',
      down('#4a55b0', '#2a2c70', '#6f7fe0'),
      outlined('#ffcf4d', 3),
    ),
  ),
  aura:
    inkBehind +
    strewn('ink', 14, (i, chance) => (i % 3 ? circle(0, 0, 2 + chance * 6, ink) : blossom(0, 0)), 120) +
    glitter('leaf', 20, '#ffd76a', 150),
  front:
    inkInFront +
    scroll +
    at(-150, 236, koi('#ff5a3c'), 0.85, -78) +
    at(150, 610, koi('#ffab1f'), 0.95, 128) +
    at(-140, 690, koi('#ff5a3c'), 0.7, -150),
  setting:
    wall('#fff3dc', '#c9d2ee', '#e6e2f5') +
    circle(20, 150, 240, radial('#ff8a6b77', '#ff8a6b00')) +
    circle(20, 150, 136, down('#ff8a5c', '#e8364c')) +
    peaks(330, '#8a94c8', 40) +
    peaks(480, '#4f5898', -50) +
    peaks(640, ink, 20) +
    [400, 560]
      .map((y, i) => stroke(`M${-280 + i * 330} ${y} h170 a14 14 0 0 1 0 28 h-80 a14 14 0 0 0 0 28 h150`, '#e8b040', 4))
      .join('') +
    stroke('M-280 60 L-200 20 -150 34 -80 -14 M-200 20 L-180 -30 M-150 34 L-130 76', '#4a2a24', 8) +
    [
      [-180, -26],
      [-206, 26],
      [-146, 30],
      [-130, 76],
      [-84, -12],
      [-246, 36],
      [-112, 4],
    ]
      .map(([x, y]) => blossom(x, y, 1.2))
      .join('') +
    [...'落笔生花'].map((word, i) => text(240, 96 + i * 42, word, 36, ink)).join('') +
    rect(226, 240, 28, 28, '#e8263c', 4),
};

/**
 * Grows upwards from (0, 0), so turning copies about that point spreads them like a fan. Height
 * follows `length`, with the eye at 84 percent of it, but the width stays the same.
 */
const plume = (length: number, tone: string) =>
  path(
    `M0 0 C-20 ${-length * 0.4} -50 ${-length * 0.86} 0 ${-length} C50 ${-length * 0.86} 20 ${-length * 0.4} 0 0Z`,
    down('#ffffff', tone, '#b0246e'),
    outlined('#ffd76a', 2),
  ) +
  oval(0, -length * 0.84, 13, 19, gilt) +
  oval(0, -length * 0.84, 7, 11, down('#8fe0ff', '#3a5ce0'));

/**
 * The long row goes first: its middle plume is 340 and the outer ones about 249, which rounds off
 * the wheel. The short row, 228 long, covers the lower parts and leaves the middle eye, at about
 * 286, in view. Both spring from (0, 330).
 */
const plumage =
  at(
    0,
    330,
    all(9, i => at(0, 0, plume(340 - Math.abs(i - 4) ** 1.3 * 15, '#ff8fc8'), 1, (i - 4) * 15)),
  ) +
  at(
    0,
    330,
    all(12, i => at(0, 0, plume(228, '#ffc2e0'), 1, (i - 5.5) * 19)),
  );

const train =
  path(
    'M-40 450 C-90 600 -150 790 -228 890 Q-170 934 -100 912 Q0 944 100 912 Q170 934 228 890 C150 790 90 600 40 450Z',
    down('#c02a70', '#ff6fae', '#ffd0a0'),
    outlined('#ffd76a', 4),
  ) + bothSides(stroke('M50 540 C80 680 120 800 168 904 M40 600 C60 720 80 820 100 908', '#ffffff55', 4));

const tiara =
  path(
    'M-50 0 L-58 -36 -32 -20 -24 -50 -10 -26 0 -64 10 -26 24 -50 32 -20 58 -36 50 0 Q0 -16 -50 0Z',
    gilt,
    outlined('#b06a10', 2),
  ) +
  path('M0 -36 l9 12 -9 12 -9 -12z', '#ff2f6e') +
  bothSides(circle(30, -13, 4.5, '#8fe0ff')) +
  sparkle(0, -64, 13);

/**
 * Seven balls per side, 24 apart with radii from 21 down to 15, so neighbours overlap and read as
 * one strand of fur; the sine lets it swing out by 12.
 */
const stole = bothSides(
  all(7, i => circle(62 + Math.sin(i * 0.5) * 12, 322 + i * 24, 21 - i, down('#ffffff', '#f2dcf0'))),
);

const flash = (x: number, y: number, size: number) =>
  circle(x, y, size * 1.3, radial('#ffffffdd', '#bfa8ff00')) + sparkle(x, y, size);

/**
 * The right arm goes up, with the upper arm at 126 degrees and the forearm at 198, so the hand
 * ends well above the shoulder. The lips are in `onHead` because that is painted after the face.
 * In the setting the floor covers the feet of the arches, and the crowd comes after the runway.
 */
export const anna: Portrait = {
  motto: '压轴登场的超模',
  tilt: 7,
  lean: -1.5,
  left: [38, -100],
  right: [126, 72],
  onHead:
    at(0, -94, tiara) + circle(30, 62, 2, '#8a4a3a') + path('M-12 63 Q-5 60 0 63 Q5 60 12 63 Q0 80 -12 63Z', '#e01e50'),
  worn: stole,
  behind: plumage + train,
  front:
    strewn('roses', 14, (_, chance) => petal('#ff2f6e', chance * 360, 0.8 + chance * 0.5), 110) +
    glitter('gala', 26, '#fff3b0', 90) +
    flash(-176, 560, 34) +
    flash(184, 690, 28),
  setting:
    wall('#160a3c', '#3c1478', '#8a2a8c') +
    bothSides(all(3, i => path(`M${90 + i * 80} -60 L${-120 + i * 90} 700 h130Z`, down('#ffe9b066', '#ffe9b000')))) +
    all(3, i =>
      rect(
        -262 + i * 28,
        -40 + i * 30,
        524 - i * 56,
        900,
        'none',
        220,
        outlined(i ? '#ffd76a88' : '#ffd76a', 6 - i * 2),
      ),
    ) +
    rect(-280, 600, 560, 180, '#12082e') +
    path('M-70 600 H70 L220 780 H-220Z', down('#ff8fc8', '#c8205c'), outlined('#ffd76a', 5)) +
    bothSides(all(8, i => circle(120 + (i % 4) * 48 + (i >> 2) * 50, 600 + (i >> 2) * 70, 24, '#0a0420'))) +
    strewn('press', 14, (_, chance) => flash(0, 0, 10 + chance * 18), 150),
};
