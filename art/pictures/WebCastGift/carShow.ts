/** 跑车: it roars in, races through a neon night, and leaves on a blue flame. */
import { across, blur, circle, clip, down, drawing, oval, path, radial, random, rect, times } from '../../drawing';
import { skyline } from '../../scenes';
import { all } from '../../shapes';
import { type Actor, during, move, play, speedUp, sway } from '../../skeletons/acts';
import { axleY, carBody, cloud, jet, neon, wheel, wheelsAt } from './gifts';
import {
  firework,
  glint,
  goldStar,
  halo,
  headline,
  shockwave,
  sky,
  smallHeart,
  spray,
  stageBox,
  starfield,
  streak,
} from './props';

const ms = 4800;
/**
 * Moments in milliseconds, which must stay in this order within the show's length. The car's path
 * also has a fixed moment at 2100, so arrives + 300 must stay below it and boosts - 200 above it.
 */
const [arrives, boosts, leaves, isGone] = [1000, 2700, 3150, 3650];
/**
 * The foot of the town and the top of the road are both reckoned from this height; y grows
 * downwards.
 */
const horizon = 90;

/**
 * Below 130 the disc is cut into slats that shrink from 19 to 7 while their spacing stays 24, so
 * the gaps widen towards the bottom.
 */
const sun = () =>
  drawing(
    300,
    300,
    clip(
      rect(0, 0, 300, 130, '#000') + all(7, i => rect(0, 135 + i * 24, 300, 19 - i * 2, '#000')),
      circle(150, 150, 148, down('#fff3a6', '#ff9a5c 45', '#ff3d9a')),
    ),
  );

/** Three lengths of town that slide by. */
function town(height: number, tone: string, lit: string, way: number): Actor {
  const width = 480;
  const piece = drawing(width, height + 40, skyline(random(tone), height + 40, height, tone, lit, 56, width - 60));
  // Pieces are placed by their centre, so half the height is taken off to stand the town on the
  // horizon. Copies are 430 apart but 480 wide and overlap by 50, which avoids gaps as they slide.
  return {
    x: move(0, ms, 0, -way),
    y: horizon - piece.height / 2,
    children: times(4, i => ({ piece, x: (i - 0.5) * (width - 50) })),
  };
}

function road(): Actor[] {
  const tarmac = drawing(
    32,
    200,
    rect(0, 0, 32, 200, down('#7a2fa8', '#2a1260 22', '#1a0c44f0 60', '#1a0c4400')) +
      rect(0, 0, 32, 2, '#ff8fe0') +
      rect(0, 98, 32, 2, '#4fe3ff'),
  );
  const dash = drawing(150, 12, path('M10 0 H150 L140 12 H0Z', '#ffe9a8'));
  const lamp = drawing(
    150,
    340,
    path('M96 16 L40 330 H150 L112 16Z', down('#fff3b073', '#fff3b000')) +
      path('M6 340 V30 Q6 6 30 6 H118 V14 H32 Q14 14 14 32 V340Z', '#b79bff') +
      oval(104, 16, 18, 6, '#fffbe0'),
  );
  // The dashes travel 6600 while the lamps travel 4200 in the same time, so the dashes seem
  // nearer. The counts fit these distances: the last lamp starts at 4280 and ends at 80, the last
  // dash goes from 6900 to 300. A longer way needs more copies.
  return [
    { piece: tarmac, y: horizon + 296, scaleX: 26, scaleY: 3 },
    { x: move(0, ms, 0, -4200), y: horizon - 160, children: times(8, i => ({ piece: lamp, x: i * 640 - 200 })) },
    { x: move(0, ms, 0, -6600), y: 330, children: times(25, i => ({ piece: dash, x: i * 300 - 300 })) },
  ];
}

function speedLines(): Actor[] {
  const next = random('speed');
  return times(30, i => {
    const at = 500 + i * 100;
    // A line crosses in 420 ms and a new one starts every 100, so up to five are under way at
    // once. The negative scaleX mirrors the streak because these run to the left, unlike the
    // trails behind the car.
    return {
      piece: streak(neon[i % 3]),
      lighter: true,
      x: move(at, at + 420, 560, -560),
      y: next() * 640 - 240,
      scaleX: -1 - next(),
      scaleY: 0.6,
      alpha: during(at, at + 420, 40),
    };
  });
}

function car(): Actor {
  const beam = drawing(260, 140, blur(4, path('M6 62 L256 10 V130 L6 74Z', across('#ffffffd9', '#9fe8ff00'))));
  const underglow = drawing(200, 40, oval(100, 20, 100, 20, radial('#4fe3ff', '#4fe3ff00')));
  // The quarter turn lays the jet along the car, so its offset of 136 points backwards and scaleY
  // changes the length of the flame.
  const flame: Actor = {
    x: -284,
    y: 54,
    rotation: 90,
    scaleX: 0.6,
    scaleY: sway(boosts, isGone, 110, 0.8, 1.2),
    alpha: during(boosts, isGone + 100, 80),
    children: [{ piece: jet('#5f6fff', '#6ff0ff'), y: 136 }],
  };
  // The glint swells and shrinks once within its 500 ms. The three calls below start 350 apart and
  // move from the nose to the tail, so the gleam seems to run along the car.
  const shine = (at: number, x: number, y: number): Actor => ({
    piece: glint(),
    x,
    y,
    rotation: move(at, at + 500, 0, 90),
    scale: sway(at, at + 500, 500, 0, 1.8),
  });
  // The wheels are left out of this group, so the body rocks on its springs while they keep to the
  // road.
  const body: Actor = {
    y: sway(0, ms, 240, 0, 2.5),
    children: [
      { piece: beam, lighter: true, x: 440, y: 24, scale: 1.5 },
      flame,
      { piece: carBody() },
      halo('#9fe8ff', 0.7, { x: 258, y: 16 }),
      shine(1300, 210, -12),
      shine(1650, 10, -80),
      shine(2000, -230, -46),
    ],
  };
  const wheels = wheelsAt.map(
    (x): Actor => ({ piece: wheel(), x: x - 300, y: axleY - 120, rotation: move(0, ms, 0, 3900) }),
  );
  // It rears around its back wheel.
  const [pivotX, pivotY] = [wheelsAt[0] - 300, 114];
  // The outer actor sits on the pivot and the inner one is moved back by the same amount, so at
  // rotation 0 nothing shifts, and at -8 the nose lifts while the back axle stays put. The glow on
  // the road lies outside this group and doesn't tilt.
  return {
    x: [
      [250, -820, 'quintOut'],
      [arrives + 300, 20, 'sineInOut'],
      [2100, -10, 'sineInOut'],
      [boosts - 200, 20, 'sineInOut'],
      ...speedUp(leaves, isGone, 110, 1100),
    ],
    y: 160,
    scale: move(boosts - 200, leaves, 1.06, 0.8, 'sineInOut'),
    children: [
      { piece: underglow, lighter: true, y: 112, scaleX: 3.8, scaleY: 2 },
      {
        x: pivotX,
        y: pivotY,
        rotation: [
          [boosts, 0, 'backOut'],
          [leaves, -8],
          [isGone, -3],
        ],
        children: [{ x: -pivotX, y: -pivotY, children: [body, ...wheels] }],
      },
    ],
  };
}

const smoke = (i: number): Actor => {
  const at = boosts + i * 80;
  // Puffs start 80 ms apart and drift left as they grow, ending at heights of 220, 200 or 180 in
  // turn.
  return {
    piece: cloud('#c9b0ff'),
    x: move(at, at + 700, -60, -400),
    y: move(at, at + 700, 270, 220 - (i % 3) * 20),
    scale: move(at, at + 700, 0.2, 0.9),
    alpha: during(at, at + 700, 60, 500, 0.8),
  };
};

/**
 * The movement starts 100 ms before the streak begins to show, so it is already in motion when it
 * appears.
 */
const trail = (tone: string, i: number): Actor => ({
  piece: streak(tone),
  lighter: true,
  x: move(leaves + 200, isGone + 700, -100, 500),
  y: 140 + i * 44,
  scaleX: 5,
  scaleY: 2,
  alpha: during(leaves + 300, isGone + 700, 100, 600),
});

/**
 * Children are painted in order, from the sky to the headline. The smoke comes before the car and
 * so stays behind it.
 */
export function carShow() {
  const children: Actor[] = [
    sky('#150a3de6', '#3a1580f7 25', '#c23fa0f5 54', '#1a0c44e0 58', '#1a0c4499'),
    ...starfield(ms, 16, -200),
    { piece: sun(), scale: 1.6, y: move(0, 1400, 20, -80, 'quintOut') },
    town(230, '#6a35b0', '#ffb8e8', 260),
    town(150, '#2f1870', '#ffe27a', 640),
    ...road(),
    ...speedLines(),
    ...times(8, smoke),
    car(),
    shockwave(leaves + 100, '#6ff0ff', 420, { x: -200, y: 210 }),
    ...neon.slice(0, 3).map(trail),
    firework(3450, -190, -200, neon[1], 1.6),
    firework(3600, 200, -120, neon[0], 1.5),
    {
      y: 160,
      children: spray([goldStar(), smallHeart(), glint('#ffe184')], {
        at: 3500,
        count: 24,
        reach: 380,
        ms: 1200,
        size: 1.2,
      }),
    },
    headline('极速跑车', 'rose', arrives, ms, -420),
  ];
  // One parent holds the whole scene, so a single fade covers it. The fade ends 40 ms before the
  // show does, which leaves the last moment empty.
  return play(stageBox, { play: { ms, actors: [{ alpha: during(0, ms - 40, 300, 450), children }] } });
}
