/** 火箭: a countdown, a start in billows of smoke, a flight past the planets, and a heart of stars. */
import { circle, down, drawing, edged, group, oval, path, random, rect, slant, stroke, times } from '../../drawing';
import { wordPicture } from '../../fonts';
import { skyline } from '../../scenes';
import { all, goldLeaf } from '../../shapes';
import { type Actor, during, move, play, speedUp, sway } from '../../skeletons/acts';
import { cloud, jet, neon, rocket } from './gifts';
import {
  firework,
  glint,
  goldStar,
  halo,
  headline,
  shockwave,
  sky,
  smallHeart,
  stageBox,
  starfield,
  streak,
} from './props';

const ms = 5600;
/**
 * The moments of the show in ms, which the parts below share. Keep them in this order and more
 * than 200 apart after `inSpace`, because the ship's keyframes are built from them and must run
 * forwards.
 */
const [ignites, lifts, inSpace, leaves, bursts] = [1250, 1500, 2400, 3400, 3950];
/**
 * The ship shrinks to this height and the heart opens around it, so the stars seem to come out of
 * the rocket.
 */
const heartY = -130;

/**
 * Eight zigzags of 50 make the tower's lattice, from y 20 to 420. The platform is painted over its
 * feet.
 */
const pad = () =>
  drawing(
    460,
    480,
    stroke(
      `M50 430 V20 H100 V430 ${times(8, i => `M50 ${20 + i * 50} l50 50 h-50`).join(' ')} M100 130 H160 M100 250 H156`,
      '#c9b0ff',
      6,
    ) +
      circle(75, 12, 10, '#ff5470') +
      path('M30 424 H430 L456 478 H4Z', down('#8a63e8', '#35207d')) +
      rect(22, 414, 416, 16, goldLeaf, 8) +
      all(9, i => circle(62 + i * 42, 454, 6, neon[i % 3])),
  );

/**
 * The ring is drawn whole, then the planet over it, and then its lower half once more. So the ring
 * passes behind the planet above and in front of it below.
 */
const ringed = () =>
  drawing(
    240,
    160,
    group(
      'rotate(-18 120 80)',
      oval(120, 80, 112, 26, 'none', edged('#ffe184', 10)) +
        circle(120, 80, 62, slant('#ffd0a8', '#ff6fae', '#8a3fd0')) +
        stroke('M66 58 Q120 72 174 58 M78 36 Q120 46 162 36', '#ffffff59', 7) +
        stroke('M8 80 A112 26 0 0 0 232 80', '#ffe184', 10),
    ),
  );

/**
 * The craters add two digits of opacity to `dark`, which must therefore be a colour of six hex
 * digits.
 */
const moon = (light: string, dark: string) =>
  drawing(
    120,
    120,
    circle(60, 60, 56, slant('#ffffff', light, dark)) +
      circle(42, 44, 12, `${dark}59`) +
      circle(78, 74, 16, `${dark}59`) +
      circle(44, 86, 7, `${dark}59`),
  );

function ground(): Actor {
  const town = drawing(
    400,
    220,
    rect(0, 96, 400, 60, '#2a1666') +
      skyline(random('launch'), 150, 120, '#3a2088', '#ffe27a', 44, 400) +
      rect(0, 150, 400, 70, down('#2a1666', '#1a0c44')),
  );
  // Billows come in pairs, one to each side, 70 ms apart. The first pair rolls out to 350 and the
  // sixth to 350 - 5 * 52 = 90, so the later ones fill the middle.
  const billow = (i: number): Actor => {
    const [at, side] = [ignites + (i >> 1) * 70, i % 2 ? 1 : -1];
    return {
      piece: cloud('#ffb8a0'),
      x: move(at, at + 1300, side * 20, side * (350 - (i >> 1) * 52), 'quintOut'),
      y: move(at, at + 1300, 380, 320 + (i % 3) * 40),
      scale: move(at, at + 900, 0.1, 1.3, 'quintOut'),
      alpha: move(at, at + 80, 0, 1),
    };
  };
  // The whole ground drops by 900, slowly at first, while the ship stays on the stage. This makes
  // the rocket seem to rise much higher than it moves.
  return {
    y: speedUp(lifts, inSpace + 100, 0, 900),
    alpha: move(inSpace, inSpace + 100, 1, 0),
    children: [{ piece: town, y: 470, scale: 1.9 }, { piece: pad(), y: 180 }, ...times(12, billow)],
  };
}

/** What the rocket leaves behind sinks through the stage. */
const passing = (piece: Actor['piece'], at: number, lasts: number, x: number, more: Actor = {}): Actor => ({
  piece,
  x,
  y: move(at, at + lasts, -760, 800),
  alpha: during(at, at + lasts, 60),
  ...more,
});

/**
 * Speed tells the distance: planets need 1600 to 2400 ms for the way down, clouds 650 and streaks
 * 380. The last streak starts at 1900 + 25 * 65 = 3525 and is gone at 3905, before the burst at
 * 3950.
 */
function flight(): Actor[] {
  const next = random('flight');
  return [
    passing(ringed(), 2200, 2100, 210, { scale: 1.3 }),
    passing(moon('#b8e8ff', '#5f6fe0'), 2500, 1600, -240, { scale: 1.2 }),
    passing(moon('#ffe9a8', '#f08a3d'), 2000, 2400, -150, { scale: 0.5 }),
    ...times(26, i =>
      passing(streak(neon[i % 2]), 1900 + i * 65, 380, next() * 700 - 350, {
        rotation: 90,
        scaleX: 1 + next(),
        scaleY: 0.5,
        lighter: true,
      }),
    ),
    ...times(5, i =>
      passing(cloud('#d9b8ff'), 1750 + i * 130, 650, (i % 2 ? 1 : -1) * (170 + next() * 110), {
        scale: 1.2 + next() * 0.5,
      }),
    ),
  ];
}

function ship(): Actor {
  // Two scales are nested: the outer one lets the flame grow until space is reached, and the inner
  // one makes it flicker. The jet is 280 high, and moving it down by 138 brings its upper edge to
  // the origin, so both stretch it downwards from the nozzle.
  const flame: Actor = {
    y: 176,
    scaleX: 1.15,
    scaleY: move(ignites, inSpace, 0.2, 1.7),
    alpha: move(ignites, ignites + 60, 0, 1),
    children: [{ scaleY: sway(ignites, bursts, 110, 0.88, 1.1), children: [{ piece: jet(), y: 138 }] }],
  };
  // Embers are children of the ship and follow its swaying. The eighteenth ends at 1800 + 17 * 90
  // + 600 = 3930, just before the ship is gone.
  const ember = (i: number): Actor => {
    const at = 1800 + i * 90;
    return {
      piece: i % 3 ? goldStar() : smallHeart(),
      x: move(at, at + 600, 0, ((i * 67) % 260) - 130),
      y: move(at, at + 600, 300, 760),
      rotation: move(at, at + 600, 0, 120),
      scale: 0.8,
      alpha: during(at, at + 600, 60, 300),
    };
  };
  // It shivers by 3 from 1000, shortly before ignition, and drifts by 16 in space, where the tilt
  // has the same rhythm and so leans with the drift. At the end it shrinks to 0.04 and vanishes in
  // the last 40 ms.
  return {
    x: [[ignites - 300, 0], ...sway(ignites - 250, inSpace - 200, 80, -3, 3), ...sway(inSpace, leaves, 1000, 0, 16)],
    y: [
      [lifts, 152, 'sineInOut'],
      [inSpace + 200, -60, 'sineInOut'],
      [leaves, 10, 'sineInOut'],
      [bursts, heartY],
    ],
    rotation: sway(inSpace, leaves, 1000, 0, 4),
    scale: [
      [lifts, 1, 'sineInOut'],
      [inSpace + 200, 1.2],
      [leaves, 1.2, 'sineInOut'],
      [bursts, 0.04],
    ],
    alpha: move(bursts - 40, bursts, 1, 0),
    children: [
      halo('#ff9a4d', 2.6, { y: 270, alpha: move(ignites, ignites + 150, 0, 0.9) }),
      ...times(18, ember),
      flame,
      { piece: rocket() },
    ],
  };
}

const count = (digit: string, i: number): Actor => {
  // The digits follow at 150, 520 and 890, and the last one ends at 1260, right at the ignition at
  // 1250. Change 370 and `ignites` together.
  const at = 150 + i * 370;
  return {
    piece: wordPicture(digit, 'gold', 130),
    y: -280,
    scale: move(at, at + 300, 2.6, 1.4, 'quintOut'),
    alpha: during(at, at + 370, 50, 90),
  };
};

/** Points on the outline of a heart, equally far apart. */
function heartOutline(count: number): number[][] {
  // Samples the heart curve in half degrees, once round. The y is negated because it grows
  // downwards here: the notch lies at 0 -5 and the tip at 0 17.
  const fine = times(721, i => {
    const t = (i / 360) * Math.PI;
    return [16 * Math.sin(t) ** 3, -13 * Math.cos(t) + 5 * Math.cos(2 * t) + 2 * Math.cos(3 * t) + Math.cos(4 * t)];
  });
  // The length of the curve up to each sample. Equal steps of t are not equal distances, so the
  // stars are spaced by this length instead.
  const ways = [0];
  for (const [i, [x, y]] of fine.slice(1).entries()) ways.push(ways[i] + Math.hypot(x - fine[i][0], y - fine[i][1]));
  // Takes the first sample that has come far enough. As i stays below the count, the starting
  // point is not used twice.
  return times(count, i => fine[ways.findIndex(way => way >= (i / count) * ways[720])]);
}

/** Stars fly out to the outline of a heart. */
function starHeart(count: number, size: number, piece: Actor['piece']): Actor[] {
  // The curve is 16 wide to either side, so size 17 gives a heart of 272 to both sides, within the
  // stage's 360.
  const out = (to: number) => move(bursts, bursts + 900, 0, to * size, 'quintOut');
  return heartOutline(count).map(([x, y], i) => ({
    piece,
    x: out(x),
    y: out(y),
    scale: sway(bursts, ms, 350 + (i % 4) * 70, 0.65, 1),
    alpha: move(bursts, bursts + 50, 0, 1),
  }));
}

export function rocketShow() {
  // Listed from back to front. The launch sky fades away while the space sky, which lies over it,
  // has already been fading in, so the stage is not left bare between them.
  const children: Actor[] = [
    { ...sky('#1a0f55e6', '#4a24a8f5 45', '#ff7fb0fa 80'), alpha: move(inSpace - 300, inSpace + 200, 1, 0) },
    { ...sky('#0c0630f2', '#1c0f5cf7 50', '#4a1f96d9'), alpha: move(lifts, inSpace - 200, 0, 1) },
    ...starfield(ms, 30, 400),
    ...flight(),
    ground(),
    shockwave(ignites, '#ffd76a', 520, { y: 350 }),
    ship(),
    ...['3', '2', '1'].map(count),
    firework(bursts + 250, -230, 170, neon[0]),
    firework(bursts + 400, 230, 130, neon[2]),
    firework(bursts + 520, -200, -450, neon[4], 1.2),
    firework(bursts + 600, 220, -470, neon[1], 1.2),
    {
      y: heartY,
      children: [
        halo('#ff8fc4', 4.5, { alpha: during(bursts - 60, ms, 80, 1500) }),
        shockwave(bursts, '#ffffff', 640),
        ...starHeart(40, 17, goldStar()),
        ...starHeart(24, 11, smallHeart()),
        ...starHeart(12, 5.5, glint()),
      ],
    },
    headline('一飞冲天', 'gold', bursts + 100, ms, 300),
  ];
  // One parent holds the whole show, so it fades in and out as one. It is gone 40 ms before the
  // end.
  return play(stageBox, { play: { ms, actors: [{ alpha: during(0, ms - 40, 250, 400), children }] } });
}
