/** 星光城堡: it grows out of the clouds, a shooting star crowns it, and the sky celebrates. */
import { down, drawing, outlined, path, stroke, times } from '../../drawing';
import { rays } from '../../kit';
import { veil } from '../../palette';
import { goldLeaf } from '../../shapes';
import { type Actor, curve, during, move, play, sway } from '../../skeletons/acts';
import { castleParts, cloud, neon, star } from './gifts';
import {
  firework,
  glint,
  goldStar,
  halo,
  headline,
  shockwave,
  shower,
  sky,
  smallHeart,
  spray,
  stageBox,
  starfield,
} from './props';

const ms = 6600;
/**
 * The castle should stand before it is crowned. Parts start 130 ms apart and take 600 to rise, so
 * twelve parts would be done at 600 + 11 * 130 + 600 = 2630; more than that would still be growing
 * at 2700.
 */
const [grows, starFlies, crowned] = [600, 1800, 2700];
const foot = 230;
/**
 * The star's path ends at this height, and the shockwave and the spray start from it.
 */
const spire = foot - 600;

/**
 * Two arcs share their end points, and the smaller one bites the sickle out of the larger. Their
 * ends are about 86 apart, so a radius below 43 could not span them.
 */
const crescent = () =>
  drawing(120, 120, path('M78 6 A56 56 0 1 0 114 84 A46 46 0 0 1 78 6Z', down('#fffbe0', '#ffd76a')));

/**
 * Radii shrink by 9 per band while the stroke is 9.5 wide, so the bands overlap slightly and no
 * sky shows between them.
 */
const rainbow = () =>
  drawing(
    400,
    204,
    ['#ff7fb0', '#ffb86a', '#fff08a', '#8ff0c0', '#7fd0ff', '#b79bff']
      .map((tone, i) =>
        stroke(`M${8 + i * 9} 200 A${192 - i * 9} ${192 - i * 9} 0 0 1 ${392 - i * 9} 200`, veil(tone, 0.6), 9.5),
      )
      .join(''),
  );

/** Front parts first, so that the towers rise behind the wall. */
function castle(): Actor[] {
  const parts = castleParts();
  return parts.map(([piece, x], i) => {
    // The delay runs backwards through the list: the last part, which is painted in front, starts
    // at 600 and the first one starts last.
    const at = grows + (parts.length - 1 - i) * 130;
    // The actor's origin is on the ground and the piece is raised by half its height, so scaling
    // from 0 makes it grow upwards out of its foot instead of from its middle.
    return {
      x,
      y: foot,
      scaleX: move(at, at + 400, 0.6, 1.06, 'backOut'),
      scaleY: move(at, at + 600, 0, 1.06, 'backOut'),
      alpha: move(at, at + 100, 0, 1),
      children: [
        { piece, y: -piece.height / 2 },
        { piece: glint('#ffe184'), y: 20 - piece.height, scale: sway(at + 300, at + 800, 500, 0, 2) },
      ],
    };
  });
}

function clouds(y: number, tone: string, places: number[], scale: number): Actor[] {
  // Clouds come in from 420 further out on their own side: one at -280 starts at -700 and drifts
  // on to about -319. A place of 0 has no side, so that cloud only bobs. The periods differ by 500
  // ms to keep neighbours out of step.
  return places.map((x, i) => ({
    piece: cloud(tone),
    x: [
      [0, x + Math.sign(x) * 420, 'quintOut'],
      [1100, x, 'sineInOut'],
      [ms, x * 1.14],
    ],
    y: sway(0, ms, 2400 + i * 500, y + (i % 2) * 22, y + (i % 2) * 22 - 12),
    scale,
  }));
}

/** It sweeps once around the castle, and leaves glitter on its way. */
function shootingStar(): Actor[] {
  // Three quarters of a turn with a shrinking radius: x is -400 at the start, 0 after a third,
  // about 313 after two thirds, and 0 at the end. Together with yAt, which ends at the spire's
  // height, this lands the star on the top.
  const xAt = (part: number) => -Math.cos(part * 1.5 * Math.PI) * (400 - 130 * part);
  const yAt = (part: number) => 60 + (spire - 60) * part ** 2 + 130 * Math.sin(part * Math.PI);
  const dust = (i: number): Actor => {
    // A grain starts when the star passes its place, since both use the same functions and the
    // same span of time: grain 12 has part 1/3 and starts at 2100.
    const [part, at] = [i / 36, starFlies + (i / 36) * (crowned - starFlies)];
    return {
      piece: glint(i % 2 ? '#ffe184' : '#ffffff'),
      x: xAt(part),
      y: move(at, at + 800, yAt(part), yAt(part) + 20 + (i % 3) * 20),
      scale: move(at, at + 800, 1.5, 0.2),
      alpha: during(at, at + 800, 30, 400),
    };
  };
  const crown = drawing(120, 120, star(60, 63, 54, goldLeaf, outlined('#fffbe0', 5)) + star(60, 63, 26, '#fffbe0'));
  // The dust comes first so that the star is painted over it. Two full turns end at 0, which sets
  // the star upright as it lands.
  return [
    ...times(36, dust),
    {
      x: curve(starFlies, crowned, xAt, 20),
      y: curve(starFlies, crowned, yAt, 20),
      alpha: move(starFlies, starFlies + 100, 0, 1),
      children: [
        halo('#ffd76a', 1.4),
        {
          piece: crown,
          rotation: move(starFlies, crowned, -720, 0),
          scale: [[crowned - 10, 0.7], [crowned + 80, 1.8, 'elasticOut'], ...sway(crowned + 900, ms, 900, 1, 1.15)],
        },
      ],
    },
  ];
}

/**
 * Places alternate between left and right; they go off in this order, 340 ms apart.
 */
const fireworks = [
  [-230, -330],
  [240, -390],
  [-130, -500],
  [270, -130],
  [-270, -110],
  [130, -520],
  [-240, -420],
  [230, -300],
];

/**
 * Fireworks and one bank of clouds are painted before the castle, and two banks after it, which
 * hide the line where it meets the ground. Castle and star share a swaying parent, so the star
 * stays on its spire.
 */
export function castleShow() {
  const children: Actor[] = [
    sky('#120838e6', '#2f1580f0 35', '#8a3fc0f0 64', '#2f1580e6 82', '#12083899'),
    ...starfield(ms, 34, 100),
    { piece: crescent(), x: -250, y: move(0, 1500, -430, -490, 'quintOut') },
    {
      piece: rays('#ffe9a8', 300, 18),
      lighter: true,
      y: -110,
      rotation: move(0, ms, 0, 70),
      scale: move(crowned, crowned + 900, 0.5, 3.8, 'quintOut'),
      alpha: move(crowned, crowned + 200, 0, 0.6),
    },
    {
      y: 160,
      scale: move(crowned, crowned + 900, 1, 2, 'backOut'),
      alpha: move(crowned, crowned + 500, 0, 1),
      children: [{ piece: rainbow(), y: -102 }],
    },
    ...fireworks.map(([x, y], i) =>
      firework(crowned + 350 + i * 340, x, y, neon[i % neon.length], 1.3 + (i % 3) * 0.15),
    ),
    ...clouds(foot - 40, '#b79bff', [-290, 290], 1.3),
    { y: sway(crowned, ms, 2600, 0, -10), children: [...castle(), ...shootingStar()] },
    ...clouds(foot + 34, '#e0b0ff', [-280, 0, -150, 150, 280], 1.05),
    ...clouds(foot + 96, '#ffb8e0', [-230, 10, 240], 1.3),
    {
      y: spire,
      children: [
        shockwave(crowned, '#ffe9a8', 760),
        ...spray([goldStar(), glint()], { at: crowned, count: 20, reach: 340, ms: 1300, fall: 160 }),
      ],
    },
    ...shower([goldStar(), glint('#ffe184'), smallHeart()], crowned + 300, ms, 30),
    headline('星光城堡', 'gold', crowned + 200, ms, 400),
  ];
  return play(stageBox, { play: { ms, actors: [{ alpha: during(0, ms - 40, 400, 550), children }] } });
}
