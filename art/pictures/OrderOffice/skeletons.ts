/** Who and what works in the office. Each rests with its first clip, and works with its second. */
import type { Key } from '../../../src/engine';
import { across, circle, down, drawing, outlined, oval, path, radial, rect, stroke } from '../../drawing';
import type { Look } from '../../figures/look';
import { stranger } from '../../people';
import { all } from '../../shapes';
import { figureSkeleton, type Skeleton } from '../../skeletons/figure';
import { type Clip, clip } from '../../skeletons/things';

/**
 * Pairs each moment with the value at the same index, so both lists must have the same length: a
 * shorter list of values would leave undefined in the later keys.
 */
const keysAt = (moments: number[], values: number[]) => moments.map((ms, i): Key => [ms, values[i], 'sineInOut']);

/** She crouches, lets go in a jump after 300 ms, and lands. */
const toss = (...values: number[]) => keysAt([0, 190, 340, 480, 680, 1000], values);
/**
 * Each track ends on the value it began with, 0 or 1, so the clip can repeat or give way to rest
 * without a jump. Keys share a moment across the bones: at 190 ms scaleY is 0.92 for the crouch,
 * and at 480 ms she is highest, with y at -96.
 */
const throwing = clip('throw', 1000, {
  root: { x: toss(0, 34, -44, -56, -30, 0), y: toss(0, 0, -70, -96, 0, 0), scaleY: toss(1, 0.92, 1.04, 1, 0.95, 1) },
  body: { rotation: toss(0, 9, -11, -8, -2, 0) },
  head: { rotation: toss(0, -5, 7, 6, 0, 0) },
  hair: { rotation: toss(0, 3, -5, -2, 3, 0) },
  armLeft: { rotation: toss(0, -26, 112, 142, 70, 0) },
  armRight: { rotation: toss(0, -12, -48, -62, -20, 0) },
});

/** People are small here, so their heads are large. */
function bigHeaded({ bones = {}, ...move }: Clip): Clip {
  // Keeps the bone's other tracks, such as rotation, but replaces its scale tracks with one key at
  // 0, which holds for the whole clip. A bone the clip doesn't move spreads undefined, which adds
  // nothing.
  const sized = (bone: string, x: number, y = x) => ({
    ...bones[bone],
    scaleX: keysAt([0], [x]),
    scaleY: keysAt([0], [y]),
  });
  // The three sized bones must follow the spread, or the clip's own tracks would win. The result
  // is a new object, so the clip passed in stays as it was.
  return {
    ...move,
    name: `office_${move.name}`,
    bones: {
      ...bones,
      figure: sized('figure', 1.16, 1.06),
      head: sized('head', 1.3, 1.42),
      hair: sized('hair', 1, 0.9),
    },
  };
}

/** Other screens call her clips by name. */
export function employee(look: Look): Skeleton {
  const figure = figureSkeleton(look);
  // The two enlarged copies go to the front, since rest and work are found by position. The
  // figure's own clips stay behind them under their old names, for callers that ask by name.
  figure.file.clips.unshift(...[figure.file.clips[0], throwing].map(bigHeaded));
  return figure;
}

/** Who stands at the control desk. */
export const operatorLook = () =>
  stranger('operator', true, { outfit: 'street', extra: 'headphones', main: '#2f9fe8', hairColor: '#4a3560' });

export function operator(): Skeleton {
  const figure = figureSkeleton(operatorLook(), 156);
  // Here the list is replaced, not extended. The filter keeps the figure's order, so idle must
  // come before work there for the operator to rest with the first clip.
  figure.file.clips = figure.file.clips.filter(({ name }) => name === 'idle' || name === 'work').map(bigHeaded);
  return figure;
}

/**
 * Where the first joint sits in the skeleton's coordinates. The pedestal bone is placed here, and
 * reach subtracts it from its target, so the two can't drift apart.
 */
const shoulder = { x: 24, y: 30 };
/**
 * From joint to joint, and for the torch from joint to tip. The drawings, the bones and reach
 * share these numbers, so a change here alters the arm's look and its geometry together.
 */
const lengths = { upper: 108, fore: 78, torch: 48 };
const rim = outlined('#9a4a12', 2.5);
const paint = down('#ffe9a0', '#ffb52e 45', '#ee8412');

const joint = (x: number, y: number, r: number) =>
  circle(x, y, r, down('#6f5bb8', '#3b2a78'), outlined('#f4f0ff', 2.5)) +
  circle(x, y, r * 0.45, radial('#ffffff', '#5fe4ff'));

/** It points to the right, from its joint at (20, 20). */
const limb = (length: number, r: number) =>
  drawing(
    length + 40,
    40,
    path(`M20 ${20 - r} L${20 + length} ${24 - r} v${2 * r - 8} L20 ${20 + r}Z`, paint, rim) +
      rect(24 + r, 17, length - 2 * r - 12, 6, '#9a4a1259', 3) +
      joint(20, 20, r + 3),
  );

/**
 * The joint sits at (20, 20) as in a limb, so the tip that reach aims lies at x = 20 + 48 = 68,
 * just beyond the nozzle's end at 64.
 */
const torch = drawing(
  lengths.torch + 40,
  40,
  circle(64, 20, 15, radial('#ffffff', '#5fe4ffb3', '#5fe4ff00')) +
    path('M44 13 L64 18.5 v3 L44 27Z', down('#ffffff', '#9a90c4'), outlined('#4a3a7a', 2)) +
    rect(22, 9, 25, 22, paint, 5, rim) +
    joint(20, 20, 11),
);

const pedestal = drawing(
  70,
  124,
  oval(35, 115, 34, 8, '#1a0f3852') +
    rect(25, 4, 20, 60, across('#8f86b8', '#f4f0ff 35', '#7a70a6')) +
    path('M19 44 H51 L56 102 H14Z', across('#ffe9a0', '#ffb52e 45', '#ee8412'), rim) +
    stroke(
      all(3, i => `M${21 + i * 10} 94 l7 -12`),
      '#3b2a78',
      4,
    ) +
    circle(35, 60, 4.5, '#4fe0a8', outlined('#ffffff', 1.5)) +
    rect(6, 100, 58, 16, down('#6f5bb8', '#3b2a78'), 6),
);

type Aim = [x: number, y: number, degrees: number];

/** The turns of the three joints that bring the torch's tip to a point, with the elbow to the right. */
function reach([x, y, degrees]: Aim) {
  // Solved backwards from the tip: step back along the torch to find the wrist, then bend the two
  // longer parts to meet it. For raised this gives turns of -77, -57 and -81 degrees, which add up
  // to its -215.
  const { upper, fore } = lengths;
  const aim = (degrees * Math.PI) / 180;
  const [dx, dy] = [x - Math.cos(aim) * lengths.torch - shoulder.x, y - Math.sin(aim) * lengths.torch - shoulder.y];
  // Law of cosines. The minus sign picks which of the two possible bends is used. The wrist must
  // lie between 30 (108 - 78) and 186 (108 + 78) from the shoulder, or acos returns NaN and spoils
  // the keys.
  const elbow = -Math.acos((dx * dx + dy * dy - upper * upper - fore * fore) / (2 * upper * fore));
  const first = Math.atan2(dy, dx) - Math.atan2(fore * Math.sin(elbow), upper + fore * Math.cos(elbow));
  // Each bone turns relative to its parent, so the torch gets what remains of the wanted direction
  // after the first two turns.
  return [first, elbow, aim - first - elbow].map(turn => Math.round((turn * 180) / Math.PI));
}

/**
 * The order matches what reach returns, because moving picks each turn by index.
 */
const joints = ['upper', 'fore', 'torch'] as const;

/**
 * The last aim's time becomes the clip's length, so aims must be given in order of time, and at
 * least one is needed.
 */
function moving(name: string, ...aims: [ms: number, aim: Aim][]) {
  const track = (i: number) => aims.map(([ms, aim]): Key => [ms, reach(aim)[i], 'sineInOut']);
  return clip(name, aims.at(-1)![0], Object.fromEntries(joints.map((bone, i) => [bone, { rotation: track(i) }])));
}

/**
 * Both clips begin and end in this pose, so idle and make can follow each other smoothly.
 */
const raised: Aim = [-46, -104, -215];
/** Where the scene shows the sparks. */
const seam: Aim = [-58, -42, -222];
const drawnBack: Aim = [-42, -60, -226];

export function robotArm(): Skeleton {
  // Each weld is a pair of keys: back at 1030 ms, on the seam at 1230, back again at 1430, and so
  // on to 2430. They must stay between the reaching pose at 500 ms and the return at 3130.
  const welds = [1230, 1630, 2030, 2430].flatMap((ms): [number, Aim][] => [
    [ms - 200, drawnBack],
    [ms, seam],
  ]);
  // Half a part's length shifts its drawing so that the joint at x = 20 falls on the bone. The
  // upper limb is 148 wide with its middle at 74, and 74 - 54 = 20.
  const slot = (name: string, x: number, y = 0) => ({ name, bone: name, skins: { own: { frame: name, x, y } } });
  return {
    pieces: { pedestal, upper: limb(lengths.upper, 14), fore: limb(lengths.fore, 11), torch },
    file: {
      box: [-70, -140, 150, 290],
      bones: [
        { name: 'pedestal', ...shoulder },
        { name: 'upper', parent: 'pedestal' },
        { name: 'fore', parent: 'upper', x: lengths.upper },
        { name: 'torch', parent: 'fore', x: lengths.fore },
      ],
      slots: [slot('pedestal', 0, 58), ...joints.map(name => slot(name, lengths[name] / 2))],
      clips: [
        moving('idle', [0, raised], [2400, [-44, -96, -226]], [4800, raised]),
        moving('make', [0, raised], [500, [-40, -124, -195]], ...welds, [3130, raised]),
      ],
    },
  };
}
