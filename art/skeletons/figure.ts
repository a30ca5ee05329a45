/** People that breathe, blink, walk, wave, win, and lose. */
import type { Key, SkFile } from '../../src/engine';
import { type Drawing, drawing, group, oval, times } from '../drawing';
import { buildOf, chest, elbow, ground, neck, poses } from '../figures/body';
import { eyes, face, openMouth } from '../figures/face';
import { dress, headAt, headExtras } from '../figures/figure';
import { hairBack, hairFront } from '../figures/hair';
import type { Look } from '../figures/look';

/**
 * A skin's `frame` in `file.slots` is a key of `pieces`, so a piece can't be renamed on one side
 * only.
 */
export interface Skeleton {
  file: Omit<SkFile, 'frames'>;
  pieces: Record<string, Drawing>;
}
type Clip = SkFile['clips'][number];
type Moves = NonNullable<Clip['bones']>;

/** Soul mates fill the screen on their own page; everywhere else people are as high as the fights expect. */
export const heights = { page: 880, fight: 260 };

/** From the feet to the top of the hair. */
const full = 870;

/** A number that swings to each side and back, `times` in a clip. */
const swing = (ms: number, by: number, times = 1, middle = 0): Key[] => {
  // The two ends of a swing lie at a quarter and three quarters of its share of the clip, and the
  // last key returns to the middle, so first and last pose agree. swing(1200, 12, 2, 122) gives
  // 122 at 0, 134 at 150, 110 at 450, 134 at 750, 110 at 1050 and 122 at 1200.
  const keys: Key[] = [[0, middle, 'sineInOut']];
  for (let i = 0; i < times; i++) {
    keys.push(
      [((i + 0.25) * ms) / times, middle + by, 'sineInOut'],
      [((i + 0.75) * ms) / times, middle - by, 'sineInOut'],
    );
  }
  return [...keys, [ms, middle]];
};
/** Up to a value, and back at the end. */
const hold = (ms: number, value: number, rise = 0.18): Key[] => [
  [0, 0, 'sineInOut'],
  [ms * rise, value],
  [ms * (1 - rise), value, 'sineInOut'],
  [ms, 0],
];
const breath = (ms: number): Key[] => [
  [0, 1, 'sineInOut'],
  [ms / 2, 1.014, 'sineInOut'],
  [ms, 1],
];
/**
 * Y grows downwards, so up is negative. hop(720, 14, 2) is 14 up at 180 and 540 and on the ground
 * at 0, 360 and 720.
 */
const hop = (ms: number, height: number, times: number): Key[] => {
  const keys: Key[] = [[0, 0, 'sineInOut']];
  for (let i = 0; i < times; i++)
    keys.push([((i + 0.5) * ms) / times, -height, 'sineInOut'], [((i + 1) * ms) / times, 0, 'sineInOut']);
  return keys;
};
/**
 * The moments must rise and lie more than 130 ms apart, or the keys get out of order. blink(1500,
 * 3100) shuts the eyes from 1500 to 1630 and from 3100 to 3230.
 */
const blink = (...at: number[]): Clip['slots'] => ({
  eyes: {
    skin: [
      [0, 'open'],
      ...at.flatMap((ms): [number, string][] => [
        [ms, 'shut'],
        [ms + 130, 'open'],
      ]),
    ],
  },
});
/**
 * 1800 ms give 12 keys, from 0 to 1650. The last has the odd index 11, so the mouth ends shut; an
 * odd number of keys would leave it open.
 */
const speech = (ms: number): Clip['slots'] => ({
  mouth: { skin: times(Math.floor(ms / 150), (i): [number, string] => [i * 150, i % 2 ? 'shut' : 'open']) },
});
const hair = (ms: number, by = 1.1, times = 1): Moves => ({ hair: { rotation: swing(ms, by, times) } });

/**
 * Slots that are passed in replace the default blink, which is why `talk` spreads a blink of its
 * own beside its speech.
 */
const clip = (name: string, ms: number, bones: Moves, slots: Clip['slots'] = blink(ms * 0.4)): Clip => ({
  name,
  ms,
  bones,
  slots,
});
/**
 * The lunge goes towards negative x and is farthest out at 35 percent, 245 of 700 ms. The arm is
 * up from 25 to 75 percent, 175 to 525 ms, so it is already raised when the figure gets there.
 */
const attack = (name: string, ms: number, turn: number, arm: number): Clip =>
  clip(name, ms, {
    root: {
      x: [
        [0, 0, 'quintOut'],
        [ms * 0.35, -60, 'sineInOut'],
        [ms, 0],
      ],
    },
    body: { rotation: hold(ms, -turn, 0.3) },
    armLeft: { rotation: hold(ms, arm, 0.25) },
    foreLeft: { rotation: hold(ms, -24, 0.25) },
    ...hair(ms, 3),
  });

/** Flat on the floor, with the head to the side that the figure looks to. */
const lying = { x: -120, y: 250, turn: -86 };
/** Reels back, tips over and bounces once. */
const topple = (to: number): Key[] => [
  [0, 0, 'sineInOut'],
  [220, to * -0.08],
  [400, to * 0.25],
  [560, to, 'sineInOut'],
  [700, to * 0.9, 'sineInOut'],
  [840, to],
];
const eyesShut: Clip['slots'] = { eyes: { skin: [[0, 'shut']] } };

const idle = (name: string) =>
  clip(
    name,
    3600,
    {
      chest: { scaleY: breath(3600) },
      head: { y: swing(3600, 1.6), rotation: swing(3600, 0.7) },
      armLeft: { rotation: swing(3600, 1.4) },
      armRight: { rotation: swing(3600, -1.4) },
      ...hair(3600),
    },
    blink(1500, 3100),
  );

/** What every figure can do; the first clip plays unasked. Stories call it by the second name. */
const clips: Clip[] = [
  idle('idle'),
  idle('stand_daiji'),
  clip('walk', 720, {
    root: { y: hop(720, 14, 2) },
    body: { rotation: swing(720, 2.6) },
    armLeft: { rotation: swing(720, 16) },
    armRight: { rotation: swing(720, 16) },
    ...hair(720, 2.4),
  }),
  clip(
    'talk',
    1800,
    {
      head: { rotation: swing(1800, 3, 2) },
      armRight: { rotation: hold(1800, -24) },
      foreRight: { rotation: hold(1800, -86) },
      chest: { scaleY: breath(1800) },
      ...hair(1800),
    },
    { ...blink(720), ...speech(1800) },
  ),
  clip('jieshao', 2400, {
    head: { rotation: hold(2400, 4) },
    armRight: { rotation: hold(2400, -52) },
    foreRight: {
      rotation: [
        [0, 0, 'sineInOut'],
        [430, -96, 'sineInOut'],
        [800, -124, 'sineInOut'],
        [1200, -96, 'sineInOut'],
        [1600, -124, 'sineInOut'],
        [1970, -96, 'sineInOut'],
        [2400, 0],
      ],
    },
    ...hair(2400, 1.8),
  }),
  clip('cheer', 1200, {
    root: { y: hop(1200, 46, 2) },
    armLeft: { rotation: swing(1200, 12, 2, 122) },
    armRight: { rotation: swing(1200, -12, 2, -122) },
    ...hair(1200, 3, 2),
  }),
  clip('cele', 1200, {
    root: { y: hop(1200, 34, 2) },
    armRight: { rotation: swing(1200, -14, 2, -120) },
    head: { rotation: swing(1200, 3, 2) },
    ...hair(1200, 3, 2),
  }),
  clip('win', 1200, {
    root: { y: hop(1200, 30, 2) },
    armLeft: { rotation: swing(1200, 10, 2, 118) },
    armRight: { rotation: swing(1200, -10, 2, -118) },
    ...hair(1200, 3, 2),
  }),
  clip('work', 900, {
    body: { rotation: swing(900, 1.4) },
    foreLeft: { rotation: swing(900, 14, 1, 74) },
    foreRight: { rotation: swing(900, 14, 1, -74) },
    head: { rotation: swing(900, 1.6) },
    ...hair(900),
  }),
  attack('act', 700, 7, 96),
  attack('attack', 700, 9, 104),
  attack('atk1', 600, 8, 92),
  attack('atk2', 700, 11, 118),
  attack('atk3', 800, 13, 76),
  attack('atk4', 900, 6, 130),
  clip(
    'hurt',
    500,
    { body: { rotation: hold(500, 9, 0.3) }, head: { rotation: hold(500, 8, 0.3) }, ...hair(500, 4) },
    {
      eyes: {
        skin: [
          [0, 'shut'],
          [430, 'open'],
        ],
      },
    },
  ),
  clip(
    'lose5',
    1200,
    {
      root: { x: topple(lying.x) },
      body: { y: topple(lying.y), rotation: topple(lying.turn) },
      armRight: { rotation: hold(1200, -70, 0.4) },
      ...hair(1200, 5),
    },
    eyesShut,
  ),
  clip(
    'lose6',
    2200,
    {
      root: { x: [[0, lying.x]] },
      body: { y: [[0, lying.y]], rotation: [[0, lying.turn]] },
      chest: { scaleY: breath(2200) },
      head: { rotation: swing(2200, 3) },
    },
    eyesShut,
  ),
];

/** The screens also ask for clips by the name of the player's head. */
const named = (all: Clip[], head?: string) => (head ? all.flatMap(c => [{ ...c, name: `${c.name}_${head}` }, c]) : all);

/** A hand that rests on the hip or in a pocket leaves its place before the arm is thrown up. */
function withFreeHand(move: Clip, swingOut: number, bend: number): Clip {
  // The name has to be tested first: clips such as `hurt` have no `armRight`, and reading its
  // `rotation` would throw.
  const raised = ['cheer', 'cele', 'win'].includes(move.name) && move.bones?.armRight.rotation;
  if (!raised) return move;
  // How far this figure's resting arm is from the relaxed one; both are 0 for a relaxed pose. The
  // bone rests at -swingOut, so adding `shoulder` to a turn leaves -poses.relaxed[0] plus that
  // turn, and the hand goes as high as a relaxed one would.
  const [shoulder, fore] = [swingOut - poses.relaxed[0], bend - poses.relaxed[1]];
  const armRight = { rotation: raised.map(([ms, turn, ...ease]): Key => [ms, turn + shoulder, ...ease]) };
  // Copies, because all figures share the clips in the list. The three clips have no `foreRight`
  // of their own that the fixed elbow could overwrite.
  return { ...move, bones: { ...move.bones, armRight, foreRight: { rotation: [[0, fore]] } } };
}

type Box = [x: number, y: number, width: number, height: number];
interface Part {
  bone: string;
  /** In the figure's coordinates, or from the joint for arms. */
  box: Box;
  svg: string;
}

/**
 * `parts` says what is drawn on which bone; the loop turns each part into a piece and a slot, and
 * the bones are placed last. `height` changes only the outermost bone's scale and the box,
 * `detail` only the drawings, and `head` only adds renamed copies of the clips.
 */
export function figureSkeleton(look: Look, height = heights.fight, detail = 1, head?: string): Skeleton {
  const d = dress(look);
  const { shoulder, arm: armWidth } = buildOf(look.man);
  const neckY = 268;
  // In the coordinates of the upright figure. The arm bones have no entry, since their boxes
  // already count from the joint; the loop then falls back to [0, 0].
  const joints: Record<string, [number, number]> = {
    root: [0, ground],
    body: [0, 600],
    chest: [0, 520],
    head: [0, neckY],
    hair: [0, 110],
  };
  const upright = (svg: string) => headAt(look, svg, false);
  const wide = (svg: string) => group(`scale(${armWidth} 1)`, svg);
  const upper: Box = [-32, -30, 64, 158];
  const lower: Box = [-52, -22, 104, 174];

  // The slots are pushed in this order, from back to front. The keys become slot names, and the
  // clips rely on `eyes` and `mouth`.
  const parts: Record<string, Part> = {
    shadow: { bone: 'root', box: [-110, ground - 14, 220, 32], svg: oval(0, ground + 2, 100, 13, '#2a1a4f38') },
    ...(d.behind ? { behind: { bone: 'body', box: [-180, 280, 360, 650], svg: d.behind } } : {}),
    hairBack: { bone: 'hair', box: [-156, -24, 312, 560], svg: upright(hairBack(look.hair, look.hairColor)) },
    lower: { bone: 'body', box: [-170, 420, 340, 510], svg: d.lower },
    upper: {
      bone: 'chest',
      box: [-92, 222, 184, 334],
      svg: chest(look.man, d.skin) + neck(look.man, d.skin) + d.upper,
    },
    foreLeft: { bone: 'foreLeft', box: lower, svg: wide(d.lowerArm) },
    armLeft: { bone: 'armLeft', box: upper, svg: wide(d.upperArm) },
    foreRight: { bone: 'foreRight', box: lower, svg: wide(d.lowerArm) },
    armRight: { bone: 'armRight', box: upper, svg: wide(d.upperArm) },
    ...(d.over ? { over: { bone: 'chest', box: [-100, 250, 200, 370], svg: d.over } } : {}),
    face: { bone: 'head', box: [-96, 60, 192, 202], svg: upright(face(look, true, false)) },
    eyes: { bone: 'head', box: [-70, 146, 140, 68], svg: upright(eyes(look)) },
    mouth: { bone: 'head', box: [-24, 204, 48, 52], svg: upright(openMouth(look)) },
    hairFront: {
      bone: 'head',
      box: [-108, 0, 216, 340],
      svg: upright(hairFront(look.hair, look.hairColor) + headExtras(look)),
    },
  };

  const pieces: Record<string, Drawing> = {};
  const slots: SkFile['slots'] = [];
  const cut = ([x, y, w, h]: Box, svg: string) =>
    drawing(w, h, group(`translate(${-x} ${-y})`, svg), { scale: detail });
  for (const [name, { bone, box, svg }] of Object.entries(parts)) {
    const [x, y] = joints[bone] ?? [0, 0];
    // A picture is placed by its centre, counted from the joint of its bone. For the eyes, x is
    // -70 + 70 - 0 = 0 and y is 146 + 34 - 268 = -88, which is above the neck.
    const centre = { x: box[0] + box[2] / 2 - x, y: box[1] + box[3] / 2 - y };
    // Both arms share the pictures of their sleeves.
    const frame = name.replace('Left', 'Right');
    // The left parts come first and make the pictures; for the right ones `??=` finds them and
    // cuts nothing. On the left, scaleX -1 on the arm's bone mirrors them.
    pieces[frame] ??= cut(box, svg);
    const skins: SkFile['slots'][number]['skins'] = { open: { frame, ...centre } };
    if (name === 'eyes') {
      pieces.eyesShut = cut(box, upright(eyes(look, false)));
      skins.shut = { frame: 'eyesShut', ...centre };
    }
    if (name === 'mouth') {
      // A closed mouth is part of the face, so nothing is drawn over it.
      pieces.nothing = cut([0, 0, 2, 2], '');
      skins.shut = { frame: 'nothing' };
    }
    // Only `talk` has keys for the mouth. Elsewhere the slot keeps this first skin, and `shut`
    // leaves the face's own mouth in view.
    slots.push({ name, bone, skin: name === 'mouth' ? 'shut' : 'open', skins });
  }

  const from = (parent: string, name: string) => {
    const [[x, y], [px, py]] = [joints[name], joints[parent]];
    return { name, parent, x: x - px, y: y - py };
  };
  const [sx, sy] = shoulder;
  // Only the right arm follows the pose, and only for these two; the left arm is relaxed in every
  // figure.
  const [swingOut, bend] = poses[look.pose === 'hip' || look.pose === 'pocket' ? look.pose : 'relaxed'];
  const scale = height / full;
  // The scale has a bone of its own above `root`, so clips move `root` in the figure's units at
  // any height; 260 gives 260 / 870, about 0.3. The origin is on the ground, and the box reaches
  // up from there. `withFreeHand` must run before `named`, because it knows the clips by their
  // bare names.
  const file: Skeleton['file'] = {
    box: [-height * 0.2, -height, height * 0.4, height],
    bones: [
      { name: 'figure', scaleX: scale, scaleY: scale },
      { name: 'root', parent: 'figure' },
      from('root', 'body'),
      from('body', 'chest'),
      from('chest', 'head'),
      from('head', 'hair'),
      { name: 'armLeft', parent: 'chest', x: -sx, y: sy - joints.chest[1], rotation: poses.relaxed[0], scaleX: -1 },
      { name: 'foreLeft', parent: 'armLeft', y: elbow, rotation: -poses.relaxed[1] },
      { name: 'armRight', parent: 'chest', x: sx, y: sy - joints.chest[1], rotation: -swingOut },
      { name: 'foreRight', parent: 'armRight', y: elbow, rotation: -bend },
    ],
    slots,
    clips: named(
      clips.map(move => withFreeHand(move, swingOut, bend)),
      head,
    ),
  };
  return { file, pieces };
}
