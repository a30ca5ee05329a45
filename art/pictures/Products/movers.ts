/** What moves in the yard: forklifts, trucks, people, smoke, lights and the robot arm. */
import type { Key } from '../../../src/engine';
import { circle, down, drawing, edged, group, oval, path, rect, stroke, times } from '../../drawing';
import { type Effect, wave } from '../../films';
import { deep, shade, veil } from '../../palette';
import { all, halo } from '../../shapes';
import type { Skeleton } from '../../skeletons/figure';
import { clip } from '../../skeletons/things';
import { frames } from './sizes';
import {
  atCorner,
  block,
  type Corner,
  carton,
  crate,
  framed,
  line,
  lit,
  onLeft,
  onRight,
  onTop,
  shadow,
  steel,
} from './solids';

/**
 * Builds the yard's moving things as SVG text, and the robot arm as pictures hung on a chain of
 * bones. A vehicle asks `sideOf` for its tools once and is then described in lengths ahead and
 * across, which those tools turn into either view. Whatever comes later in the joined text covers
 * what came before, so the order of the parts is what gives depth. The films keep no state between
 * moments: each drawing follows from `t` and the size of its frame alone.
 */
const skin = '#ffe0cc';
const tyre = '#33265f';

/**
 * Draws a vehicle in its own measures: `a` runs ahead, `b` across. From the front it heads for the lower right, from
 * behind for the upper right.
 */
function sideOf(isFront: boolean) {
  // From behind, ahead turns into minus v and across into u. A point 8 ahead and 6 across is [8,
  // 6] from the front and [6, -8] from behind.
  const corner = (a: number, b: number, h = 0): Corner => (isFront ? [a, b, h] : [b, -a, h]);
  const onSide = (b: number, svg: string) => (isFront ? onLeft([0, b], svg) : onRight([b, 0], svg));
  return {
    corner,
    onSide,
    /** The end that looks at the player, from its middle. */
    onEnd: (a: number, svg: string) => (isFront ? onRight : onLeft)(corner(a, 0), svg),
    // `block` wants the hindmost corner and positive lengths, so from behind the part has to start
    // at its far end, `-a - long`. The forklift's tail, from -24 and 8 long, starts at [-24, -11]
    // from the front and at [-11, 16] from behind, where its length and width change places.
    part: (a: number, long: number, half: number, h: number, high: number, tone: string) =>
      isFront
        ? block([a, -half, h], long, 2 * half, high, tone)
        : block([-half, -a - long, h], 2 * half, long, high, tone),
    ground: (a: number, long: number, half: number) =>
      isFront ? shadow(a, -half, long, 2 * half) : shadow(-half, -a - long, 2 * half, long),
    // Drawn flat and then slanted onto the side. The axle lies `r` above the ground, so the tyre
    // touches it whatever the radius.
    wheel: (a: number, b: number, r: number, turn = 0) =>
      onSide(
        b,
        group(
          `translate(${a} ${-r}) rotate(${turn})`,
          circle(0, 0, r, tyre) + circle(0, 0, r * 0.55, '#e9e4ff') + stroke(`M${-r / 2} 0H${r / 2}`, steel, 1.4),
        ),
      ),
    /** Given from its tail to its nose. */
    inOrder: (...parts: string[]) => (isFront ? parts : parts.reverse()).join(''),
  };
}

/** A head under a hard hat, from its middle. */
const head = (isFront: boolean, hat: string) =>
  circle(0, 0, 9, isFront ? skin : '#6a4a5a') +
  (isFront
    ? [-5, 1.5].map(x => oval(x, 1.5, 1.2, 1.8, '#4a2c6d') + oval(x * 1.5 + 1, 4.6, 1.8, 1.1, '#ff9fb0')).join('') +
      stroke('M-3.2 5.2q1.4 1.4 2.8 0', '#c2506a', 0.9)
    : oval(-8, 2.5, 1.8, 2.4, skin)) +
  path('M-9.6 -2.5a9.6 9.6 0 0 1 19.2 0z', down(shade(hat, 0.45), hat)) +
  rect(-12.5, -3.6, 23, 2.8, deep(hat, 0.12), 1.4) +
  oval(-3, -8.5, 3, 1.4, '#ffffffb0');

/**
 * Both cargo functions take a corner and a side, so a forklift can stack either without knowing
 * which it has.
 */
export const fleets = {
  purchase: { tone: '#ffb82e', cargo: carton },
  store: { tone: '#ff6fa8', cargo: crate },
};
type Fleet = (typeof fleets)[keyof typeof fleets];

/** `t` is the moment of its drive. */
export function forklift({ tone, cargo }: Fleet, isFront: boolean, boxes: number, t = 0) {
  const { corner, onEnd, part, ground, wheel, inOrder } = sideOf(isFront);
  // One side's pair of posts. The far pair goes in before the driver and the near pair after him,
  // which seats him inside the cab.
  const posts = (b: number) =>
    stroke(line(corner(-17, b, 16), corner(-17, b, 40)) + line(corner(3, b, 16), corner(1, b, 40)), tyre, 1.8);
  // `head` looks to the left; the negative scale mirrors it, because a forklift heads for the
  // right in both views.
  const driver = atCorner(
    corner(-7, 0, 17),
    rect(-5.5, -9, 11, 11, '#5f8bea', 4) + group(`translate(0 -13) scale(${-0.72} 0.72)`, head(isFront, '#ffffff')),
  );
  const roof = stroke(
    `${line(corner(-17, -9, 40), corner(1, -9, 40), corner(1, 9, 40), corner(-17, 9, 40))}Z${line(corner(-8, -9, 40), corner(-8, 9, 40))}`,
    tone,
    2.6,
  );
  // Kept out of `inOrder`, since it has to shine over every part of the body in both views.
  const beacon = atCorner(
    corner(-17, 0, 43),
    halo(0, 0, 5 + 6 * wave(t), '#ff8a4c', 0.9) + circle(0, 0, 2.6, '#fff0b0'),
  );
  // Its rear lamps show only from behind, when the tail is the end that looks at the player.
  const tail =
    part(-24, 8, 11, 4, 16, deep(tone, 0.1)) +
    (isFront ? '' : onEnd(-24, [-9, 4].map(x => rect(x, -16, 5, 4, '#ff3355', 1)).join('')));
  const cab = part(-16, 22, 11, 4, 12, tone) + posts(-9) + driver + posts(9) + roof;
  const mast = stroke(
    [-6, 6].map(b => line(corner(8, b, 3), corner(8, b, 44))).join('') + line(corner(8, -6, 44), corner(8, 6, 44)),
    deep(steel, 0.35),
    2.8,
  );
  const forks = stroke([-5, 5].map(b => line(corner(8, b, 4), corner(28, b, 4))).join(''), '#e9e4ff', 2.6);
  // From behind, a box that starts 10 ahead and is 16 long begins at v = -26. Boxes are 14.4 high
  // but rise by 14, so each one covers the top edge of the one below by a little and no gap shows.
  const load = all(boxes, i => cargo(isFront ? [10, -8, 5 + i * 14] : [-8, -26, 5 + i * 14], 16));
  // The shadow and the wheels stay outside the group that bobs, so the body shakes while the tyres
  // keep to the ground. Half a turn in one cycle is enough: the spoke is a plain line through the
  // hub and looks the same after 180 degrees.
  return (
    ground(-22, 44, 10) +
    group(`translate(0 ${-wave(2 * t)})`, inOrder(tail, cab, mast, forks + load) + beacon) +
    wheel(-16, 12, 5.5, t * 180) +
    wheel(1, 12, 6.5, t * 180)
  );
}

export const standing = (fleet: Fleet, isFront: boolean, boxes: number) =>
  framed(frames.forklift, forklift(fleet, isFront, boxes));

/**
 * Moves the top of the vehicle's own frame, at -68, to `-h`, the top of the film's frame, whose
 * origin is its middle. With a frame 94 high `h` is 47, and the drawing goes down by 21.
 */
export const driving =
  (fleet: Fleet, isFront: boolean): Effect =>
  (t, _, h) =>
    group(`translate(0 ${-frames.forklift.y - h})`, forklift(fleet, isFront, 3, t));

export function truck(isFront: boolean, isLoaded: boolean) {
  const { corner, onSide, onEnd, part, ground, wheel, inOrder } = sideOf(isFront);
  const glass = down('#d8fbff', '#5fb4f0');
  const lamps = (fill: string) => [-12, 6].map(x => rect(x, -15, 6, 4.5, fill, 2)).join('');
  // Presents are 20 long, so from behind the hindmost corner lies at `-a - 20`, as in `part`.
  const present = (a: number, h: number, tone: string) => {
    const [u, v] = isFront ? [a, -10] : [-10, -a - 20];
    return crate([u, v, h], 20, tone);
  };
  // The bed's top is at 7 + 9 = 16, and a present is 18 high, so the third rests at exactly 34. It
  // spans -22 to -2 and covers the gap between the lower two. It comes last in both views because
  // it lies on top of them.
  const load = isLoaded
    ? inOrder(present(-33, 16, '#ff8fc4'), present(-11, 16, '#ffd76a')) + present(-22, 34, '#8fe0ff')
    : '';
  const bed =
    part(-36, 48, 14, 7, 9, '#f4efff') +
    onSide(14, rect(-36, -12, 48, 3, '#ff5fa2')) +
    (isFront ? '' : onEnd(-36, lamps('#ff3355'))) +
    load;
  // The windscreen and headlamps belong to the nose, 35 ahead, and are left out from behind, where
  // that end is hidden.
  const cab =
    part(13, 22, 14, 6, 30, '#3fc1ff') +
    onSide(14, rect(17, -32, 15, 12, glass, 2.5, edged('#ffffff', 1)) + rect(17, -16, 5, 1.6, '#ffffff')) +
    (isFront
      ? onEnd(
          35,
          rect(-11.5, -32, 23, 12, glass, 2.5, edged('#ffffff', 1)) + lamps(lit) + rect(-14, -8, 28, 3, '#e9e4ff', 1),
        )
      : '') +
    atCorner(corner(24, 0, 38), halo(0, 0, 9, '#ffe08a', 0.7) + oval(0, 0, 4, 3, '#fff0b0'));
  return framed(
    frames.truck,
    ground(-35, 70, 13) + inOrder(bed, cab) + [-26, -12, 24].map(a => wheel(a, 15, 6.5)).join(''),
  );
}

/** In overalls, looking to the left, from between the feet. */
function hand(isFront: boolean, step: number, arms: string, tone = '#5f8bea') {
  // The foot lands where the leg ends: `swing * 4` to the side and lifted by the size of the
  // swing. The two legs get opposite swings, so they part and meet again.
  const leg = (x: number, swing: number) =>
    stroke(`M${x} -13l${swing * 4} ${10 - Math.abs(swing)}`, deep(tone, 0.25), 4.6) +
    oval(x + swing * 4 - 1, -1.5 - Math.abs(swing), 3.6, 2.2, tyre);
  return (
    oval(0, 0, 11, 4, '#2a1a4f40') +
    leg(3, -step) +
    leg(-3, step) +
    group(
      `translate(0 ${-Math.abs(step) * 1.2})`,
      rect(-7, -27, 14, 17, down(shade(tone, 0.2), tone), 5) +
        rect(-7, -19, 14, 2.6, '#fff3a6') +
        group('translate(0 -34)', head(isFront, '#ffc83d')) +
        arms,
    )
  );
}
const arm = (x: number, toX: number, toY: number) =>
  stroke(`M${x} -24L${toX} ${toY}`, '#ffffff', 3.8) + circle(toX, toY, 2.3, skin);

export const porter =
  (isFront: boolean, hasBox: boolean): Effect =>
  (t, _, h) => {
    // One whole sine wave in a cycle: the stride at t = 1 is the one at t = 0, and the film can
    // repeat without a jump.
    const step = Math.sin(t * 2 * Math.PI);
    const box = group(`translate(-6 ${isFront ? -12 : -21})`, carton([-5.5, -5.5], 11));
    // From the front the box is painted over the body along with the arms. From behind it goes in
    // before the body, which then hides part of it.
    const arms = hasBox
      ? (isFront ? box : '') + arm(5, isFront ? 1 : 8, isFront ? -14 : -19)
      : arm(-6, -8 - step * 3, -15) + arm(6, 8 + step * 3, -15);
    return group(`translate(0 ${h - 5})`, (hasBox && !isFront ? box : '') + hand(isFront, step, arms));
  };

/** Works the keys of a desk. */
export const operator: Effect = (t, _, h) =>
  group(
    `translate(8 ${h - 20})`,
    hand(
      true,
      0,
      arm(-6, -13, -17 - 4 * wave(2 * t)) + arm(6, t < 0.5 ? 12 : -2, t < 0.5 ? -32 - 4 * wave(4 * t) : -14),
      '#2fbf94',
    ) +
      block([-10, 10], 18, 9, 15, steel) +
      onTop(rect(-8, 12, 8, 5, '#8fe8ff', 1) + circle(4, 14.5, 2, t % 0.5 < 0.25 ? '#ff5f7f' : '#8bf0c9'), 15),
  );

/** A fan in a chimney's mouth, which is 20 from the frame's left edge and 8 above its foot, and the smoke that it blows. */
export const smoke: Effect = (t, w, h) => {
  // Puffs are made from the oldest to the youngest, so the young ones near the chimney cover the
  // old.
  const puffs = times(5, i => {
    // Ages are a fifth apart: 0.8, 0.6, 0.4, 0.2 and 0 at t = 0. By t = 1 each puff has reached
    // the place of the one before it. The oldest is then at age 1 and the next to appear at age 0,
    // both with an opacity of 0, so the repeat can't be seen.
    const age = (4 - i + t) / 5;
    const [x, y, r] = [age * age * 34 + Math.sin(age * 7) * 3, -6 - age * 66, 6 + age * 13];
    const opacity = Math.min(1, age * 9) * (1 - age ** 2) * 0.92;
    const fill = down(veil('#ffffff', opacity), veil('#f5d0f0', opacity));
    return (
      circle(x + r * 0.55, y + r * 0.3, r * 0.68, fill) +
      circle(x - r * 0.6, y + r * 0.25, r * 0.6, fill) +
      circle(x, y, r * 0.85, fill)
    );
  });
  return group(
    `translate(${20 - w} ${h - 8})`,
    group(`scale(1 0.55) rotate(${t * 180})`, stroke('M-7 0H7M0 -7V7', '#cfc3f0', 2.6)) + puffs.join(''),
  );
};

export function robotArm(): Skeleton {
  // The joint sits 7 above the lower edge, which is half of `length` below the picture's middle.
  const limb = (length: number, tone: string) =>
    drawing(
      14,
      length + 14,
      rect(2.5, 4, 9, length + 6, down(shade(tone, 0.3), tone), 4.5, edged(deep(tone, 0.3), 1)) +
        circle(7, length + 7, 6, '#f4efff') +
        circle(7, length + 7, 2.6, steel),
    );
  const pieces = {
    base: framed({ x: -20, y: -24, width: 40, height: 40 }, shadow(-6, -6, 12, 12) + block([-8, -8], 16, 16, 9, steel)),
    upper: limb(30, '#ff8a4c'),
    fore: limb(26, '#ffb82e'),
    claw: drawing(
      20,
      20,
      stroke('M4 3L3 10L10 15L17 10L16 3', deep(steel, 0.3), 2.8) +
        circle(10, 15, 4, '#f4efff') +
        halo(10, 5, 5, '#8fe8ff', 1),
    ),
  };
  // How far each picture's middle lies above its bone, so that the joint falls on the bone itself:
  // 15 for the limb of 30, 13 for the limb of 26. A changed length must be changed here and in the
  // `y` of the next bone. The names also serve as keys of `pieces` and as bones, and must agree
  // with both.
  const middles = { base: -4, upper: -15, fore: -13, claw: -5 };
  // Leans by `by` until 700, holds until 1000 and is back at 0 by 2000, the length of the clip, so
  // it ends where it began.
  const nod = (by: number): Key[] => [
    [0, 0, 'sineInOut'],
    [700, by, 'sineInOut'],
    [1000, by, 'sineInOut'],
    [2000, 0],
  ];
  return {
    pieces,
    file: {
      box: [-60, -80, 90, 96],
      bones: [
        { name: 'base' },
        { name: 'upper', parent: 'base', y: -11, rotation: 12 },
        { name: 'fore', parent: 'upper', y: -30, rotation: -72 },
        { name: 'claw', parent: 'fore', y: -26, rotation: -70 },
      ],
      slots: Object.entries(middles).map(([name, y]) => ({ name, bone: name, skins: { own: { frame: name, y } } })),
      clips: [
        clip('work', 2000, {
          upper: { rotation: nod(-26) },
          fore: { rotation: nod(-14) },
          claw: { rotation: nod(-10) },
        }),
      ],
    },
  };
}
