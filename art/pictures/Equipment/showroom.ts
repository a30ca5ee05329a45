/** The studio in which the player shows off the equipment. */
import {
  across,
  circle,
  down,
  drawing,
  edged,
  group,
  oval,
  path,
  radial,
  random,
  rect,
  stroke,
  text,
} from '../../drawing';
import { colour, veil } from '../../palette';
import { all, sparkle } from '../../shapes';

/**
 * Where wall and floor meet. The foam is counted up from here and the arch and its columns stand
 * on it, but the podium has fixed coordinates and would not move along.
 */
const horizon = 800;

/** A line that glows. */
export const neon = (d: string, tone: string, width = 5) =>
  stroke(d, veil(tone, 0.12), width * 6) +
  stroke(d, veil(tone, 0.25), width * 3) +
  stroke(d, tone, width) +
  stroke(d, '#ffffffcc', width / 3);

/** Tiles of foam, their ridges turned against each other. */
const foamWall = () =>
  all(8 * 9, i => {
    // Rows are counted upwards from the floor: the first lies at y 710, the ninth at -10, so the
    // wall is covered to the top.
    const [x, y] = [(i % 8) * 90, horizon - 90 - Math.floor(i / 8) * 90];
    // The row is added in because a row has eight tiles, an even number; without it every row
    // would repeat the one below instead of making a chequerboard.
    const turn = ((i + Math.floor(i / 8)) % 2) * 90;
    const ridges = all(4, n => rect(x + 8, y + 9 + n * 19, 74, 15, down('#ffffff17', '#12063633'), 4));
    return group(`rotate(${turn} ${x + 45} ${y + 45})`, ridges);
  });

/** A screen behind the stage, on which the sound dances. */
function soundWall() {
  const next = random('levels');
  // The inset narrows width and radius together, so the top stays a half circle about x 360: inset
  // 14 gives radius 178 and width 356.
  const arch = (inset: number) =>
    `M${168 + inset} ${horizon} V480 a${192 - inset} ${192 - inset} 0 0 1 ${384 - 2 * inset} 0 V${horizon}`;
  // Lowest in the middle: column 6 has 4 to 10 blocks, the outer ones 10 to 16. The sixteenth
  // block still has an opacity of 0.09.
  const column = (i: number) =>
    all(4 + Math.floor(next() * 7 + Math.abs(i - 6)), n =>
      rect(194 + i * 26, horizon - 22 - n * 18, 20, 12, veil('#ffffff', 0.42 - n * 0.022), 3),
    );
  return (
    circle(360, 560, 380, radial('#ff8fd066', '#ff8fd000')) +
    path(`${arch(14)}Z`, down('#6a45e0', '#c873e8 55', '#ffb0cf')) +
    all(13, column) +
    all(14, () => sparkle(240 + next() * 240, 340 + next() * 220, 3 + next() * 7, '#ffffffb3')) +
    neon(arch(0), '#ff7fc4') +
    neon(arch(14), '#7fe0ff', 3)
  );
}

const floor = () =>
  rect(0, horizon, 720, 1280 - horizon, down('#5b35b5', '#2f1a6b 45', '#1f1147')) +
  all(13, i => stroke(`M${i * 60} ${horizon} L${360 + (i - 6) * 190} 1280`, '#b79bff24', 2)) +
  all(6, i => rect(0, horizon + 14 * (i + 1) ** 1.9, 720, 2, '#b79bff24')) +
  rect(0, horizon - 2, 720, 4, across('#7fe0ff33', '#ffd0ec', '#7fe0ff33')) +
  oval(360, 900, 350, 110, radial('#ff9cd880', '#ff9cd800'));

const podium = () =>
  oval(360, 912, 206, 50, '#1a0c4066') +
  path('M166 868 v30 a194 46 0 0 0 388 0 v-30Z', across('#4f2bb0', '#9c74ff', '#4f2bb0')) +
  neon('M168 886 a192 46 0 0 0 384 0', '#7fe0ff', 3) +
  oval(360, 868, 194, 46, down('#e5d3ff', '#fff4fb')) +
  oval(360, 866, 160, 35, radial('#ffffff', '#f1d6ff'), edged('#ffd76a', 3));

export const showroom = () =>
  drawing(
    720,
    1280,
    rect(0, 0, 720, horizon, down('#2c1768', '#4b2aa6')) + foamWall() + soundWall() + floor() + podium(),
  );

/** The beam under the ceiling on which the tabs stand, with the sign of a studio at work. */
export const tabRail = () =>
  drawing(
    720,
    190,
    rect(0, 0, 720, 186, down('#24125a', '#3d2290')) +
      rect(0, 183, 720, 7, across('#ff7fc4', '#fff3fb', '#7fe0ff')) +
      rect(16, 130, 118, 44, '#2a0f3f', 12) +
      neon('M28 130 h94 q12 0 12 12 v20 q0 12 -12 12 h-94 q-12 0 -12 -12 v-20 q0 -12 12 -12Z', colour.rose, 2.5) +
      text(75, 161, 'ON AIR', 24, '#ffe3f1'),
  );
