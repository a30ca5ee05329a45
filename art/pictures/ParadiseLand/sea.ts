/** The sea from above: deeps and shallows, what swims and grows beneath, and the light on top. */
import { circle, crop, down, drawing, edged, group, oval, path, radial, random, rect, stroke } from '../../drawing';
import { type Effect, polar, wave } from '../../films';
import { veil } from '../../palette';
import { cloud } from '../../scenes';
import { all, twinkle } from '../../shapes';
import { anchors, moorings, sea, tiles } from './chart';

/**
 * Gives the next number of a random stream, used here as a fraction from 0 to 1. The helpers share
 * the caller's stream, so the order of their calls is part of the picture.
 */
type Next = () => number;

const { width, height } = sea;
/**
 * Whole numbers keep the long SVG text short.
 */
const n = Math.round;
/**
 * A soft spot, flattened to 62% of its width. The opacity falls to 60% of its value halfway out
 * and to nothing at the rim, so no edge shows: 0.75 goes through 0.45 to 0.
 */
const patch = (x: number, y: number, r: number, tone: string, opacity: number) =>
  oval(n(x), n(y), n(r), n(r * 0.62), radial(veil(tone, opacity), `${veil(tone, opacity * 0.6)} 50`, veil(tone, 0)));
/**
 * SVG applies the transforms from right to left: the shape is turned first and flattened
 * afterwards, as something lying in the water has to be. Turning last would tilt the flattened
 * shape instead.
 */
const lying = (x: number, y: number, turn: number, size: number, svg: string) =>
  group(`translate(${n(x)} ${n(y)}) scale(${size} ${size * 0.7}) rotate(${n(turn)})`, svg);

/** A soft, uneven ring. */
function shelf(x: number, y: number, r: number, next: Next) {
  // Twelve points, 30 degrees apart, at 0.86 to 1.14 of the radius.
  const points = Array.from({ length: 12 }, (_, i) => polar((i * Math.PI) / 6, r * (0.86 + next() * 0.28)));
  // The flattening happens here, after the ring is made round, and applies to corners and
  // midpoints alike.
  const at = ([px, py]: number[]) => `${n(x + px)} ${n(y + py * 0.62)}`;
  // Halfway from a point to the next; the remainder leads from the last point back to the first.
  const between = (i: number) => at(points[i].map((v, axis) => (v + points[(i + 1) % 12][axis]) / 2));
  // The points serve as the handles of the curves, and the midpoints as their ends. Neighbouring
  // curves share a tangent there, so the ring has no corners. It starts at the midpoint after
  // point 11, which is also where the last curve ends.
  return `M${between(11)} ${points.map((point, i) => `Q${at(point)} ${between(i)}`).join(' ')}Z`;
}

/** The floor rises in steps. */
const shallows = (x: number, y: number, r: number, next: Next) =>
  patch(x, y, r * 1.35, '#35d8e0', 0.75) +
  [1, 0.82, 0.66].map(part => path(shelf(x, y, r * part, next), '#8ff8e426')).join('');

/**
 * Used in turn by the 13 corals of a reef; the cooler tones at the end sink into the water.
 */
const coralTones = ['#ff8fb8', '#ffc27a', '#b08fff', '#1fa898', '#12809a'];

/**
 * One dark patch under 13 corals, scattered up to 70 sideways and 32 up or down.
 */
const reef = (x: number, y: number, next: Next) =>
  patch(x, y + 6, 110, '#0f6f9f', 0.45) +
  all(13, i => {
    // Three numbers are drawn in this order: across, down and size, the last from 7 to 16.
    const [cx, cy, r] = [x + (next() - 0.5) * 140, y + (next() - 0.5) * 64, 7 + next() * 9];
    // Five branches fan out from one root, half a radian apart, with the middle one at -1.57. The
    // second and fourth are longer, 2.3 radii against 1.8, which keeps the crown uneven.
    const lobes = all(5, k => `M0 0 Q${(k - 2) * 7} 0 ${polar(k * 0.5 - 2.57, r * (k % 2 ? 2.3 : 1.8)).join(' ')}`);
    return lying(cx, cy, 0, 1, stroke(lobes, veil(coralTones[i % 5], 0.55), n(r * 0.42)));
  });

/**
 * Nose at x 14 and tail at -15, so it heads right before it is turned.
 */
const fish = 'M14 0 Q2 -8 -8 -1 L-15 -6 V6 L-8 1 Q2 8 14 0Z';
/**
 * The turn applies to the whole group, so the 13 fish head the same way. They are scattered over
 * 190 by 90 before turning and flattening.
 */
const shoal = (x: number, y: number, turn: number, tone: string, next: Next) =>
  lying(
    x,
    y,
    turn,
    1,
    all(13, () => group(`translate(${n((next() - 0.5) * 190)} ${n((next() - 0.5) * 90)})`, path(fish, tone))),
  );

/**
 * Translucent, so that the floor shows through what swims.
 */
const shadow = '#0a3f8f55';
const whale = path(
  'M190 0 Q186 -50 100 -52 Q70 -110 20 -122 Q50 -84 50 -50 Q-60 -40 -150 -9 Q-170 -56 -220 -66 Q-206 -24 -192 0 Q-206 24 -220 66 Q-170 56 -150 9 Q-60 40 50 50 Q50 84 20 122 Q70 110 100 52 Q186 50 190 0Z',
  shadow,
);
const manta =
  path('M44 -9 Q20 -24 -14 -74 Q-12 -26 -36 0 Q-12 26 -14 74 Q20 24 44 9 L34 0Z', shadow) +
  stroke('M-36 0 q-30 8 -60 -4', shadow, 3);
/**
 * The flippers and the head are one stroke beneath the shell, which hides where they join.
 */
const turtle =
  stroke('M10 -14 q10 -18 -10 -24 M10 14 q10 18 -10 24 M-16 -10 l-12 -8 M-16 10 l-12 8 M20 0 h12', '#1f9f8fb0', 10) +
  oval(0, 0, 24, 19, '#127f78d0') +
  stroke('M-10 -7 h16 l7 7 l-7 7 h-16 l-6 -7Z', '#7fe8c090', 2);

/** The net of light that ripples throw. */
function caustics(next: Next) {
  // Cells of 84 by 47 for the knots below. The last column starts at 2394 and the last row at
  // about 3031, so a sea larger than that would need more of them.
  const [columns, rows] = [30, 66];
  // Each knot may stray by up to 0.7 of a cell, so the order of neighbours is kept. The half cell
  // taken off starts the net outside the left and top edges.
  const knots = Array.from({ length: columns * rows }, (_, i) => [
    n(((i % columns) - 0.5 + next() * 0.7) * 84),
    n((Math.floor(i / columns) - 0.5 + next() * 0.7) * 47),
  ]);
  // Ties two knots with a slightly bent thread. At the end of a row the next knot in the list is
  // the first of the following row, far to the left, and the test against `x - 84` drops it.
  // Beneath the last row there is no knot, hence the optional `to`. About one thread in six is
  // left out at random to open the mesh.
  const thread = ([x, y]: number[], to?: number[]) =>
    to && to[0] > x - 84 && next() > 0.16
      ? `M${x} ${y} Q${n((x + to[0]) / 2 + next() * 24 - 12)} ${n((y + to[1]) / 2 + next() * 24 - 12)} ${to.join(' ')}`
      : '';
  // A knot is tied to its right and lower neighbours, so no thread is made twice.
  const net = knots.map((knot, i) => thread(knot, knots[i + 1]) + thread(knot, knots[i + columns])).join('');
  return stroke(net, '#d0ffff09', 11) + stroke(net, '#d0ffff12', 3);
}

/** Clouds close the map in. */
const rim = (next: Next) =>
  all(76, i => {
    // 76 clouds are 19 for each of the four sides. The step runs from 0 to 18, so the share along
    // the side goes from 0 to 1, plus a little scatter.
    const along = (Math.floor(i / 4) + next() * 0.6) / 18;
    // From -20 to 30; the sides below use it so that a larger value always reaches further in.
    const off = next() * 50 - 20;
    // The remainder picks the side: top, left, right, bottom.
    const [x, y] = [
      [along * width, off + 10],
      [off - 50, along * height],
      [width + 50 - off, along * height],
      [along * width, height - 20 - off],
    ][i % 4];
    // The shadow comes first, lower and to the right of its cloud. The cloud's size is 1.4 to 2.1.
    return patch(x + 30, y + 70, 220, '#0a3f8f', 0.25) + cloud(n(x), n(y), 1.4 + n(next() * 7) / 10);
  });

/**
 * Layers go from the floor up to the clouds, and they draw on one stream. Adding, removing or
 * moving a piece that takes numbers shifts what comes after it.
 */
function wholeSea() {
  const next = random('sea');
  // Two numbers, taken before those in the arguments that follow it in a call.
  const anywhere = (): [number, number] => [next() * width, next() * height];
  // Four reefs around each anchor, 370 out, within the shallows of radius 470. This runs before
  // the layers are put together, so it takes the first numbers of the stream.
  const ashore = anchors.flatMap(({ x, y }) =>
    [0.5, 2.5, 3.4, 6].map(angle => polar(angle + next() * 0.4, 370)).map(([dx, dy]) => [x + dx, y + dy * 0.62]),
  );
  return (
    rect(0, 0, width, height, down('#27a8ea', '#1a8ade 45', '#1670cf')) +
    all(26, () => patch(...anywhere(), 260 + next() * 300, '#0f48b0', 0.42)) +
    all(16, () => patch(...anywhere(), 200 + next() * 220, '#45d0f5', 0.34)) +
    anchors.map(({ x, y }) => shallows(x, y, 470, next)).join('') +
    moorings.map(({ x, y }) => shallows(x - 90, y, 220, next)).join('') +
    ashore.map(([x, y]) => reef(x, y, next)).join('') +
    lying(1720, 2010, 200, 1, whale) +
    lying(1810, 2100, 205, 0.45, whale) +
    lying(330, 2380, -40, 1, whale) +
    all(9, () => lying(...anywhere(), next() * 360, 1, manta)) +
    all(12, () => lying(...anywhere(), next() * 360, 0.9, turtle)) +
    all(30, i => shoal(...anywhere(), next() * 360, i % 3 ? shadow : '#ffd76a99', next)) +
    caustics(next) +
    all(520, () => stroke(`M${anywhere().map(n).join(' ')} q9 5 17 -3 q8 8 17 3`, '#ffffff40', 2.5)) +
    all(700, () => oval(...anywhere(), 2 + n(next() * 5), 1.4, '#ffffff80')) +
    rim(next)
  );
}

/** From 1. */
export function seaTile(number: number) {
  // Counted from 1, and a number without a tile throws. `width` and `height` here are the tile's
  // and hide those of the sea.
  const { x, y, width, height } = tiles[number - 1];
  // The whole sea is drawn for each tile and then cut, in the sea's own coordinates, before the
  // move to the corner. Tiles meet at the seams because `wholeSea` starts from the same seed each
  // time.
  const part = group(`translate(${-x} ${-y})`, crop(x, y, width, height, wholeSea()));
  return drawing(width, height, part, { scale: 0.75 });
}

// What moves on it

/** A crest rises, rolls on and melts. */
export const breaker: Effect = t =>
  all(3, i => {
    // Three crests, a third of the film apart: at t 0.5 their ages are 0.5, 0.83 and 0.17. The
    // remainder starts a crest over when its time is up.
    const age = (t + i / 3) % 1;
    const foam = veil('#ffffff', wave(age) * 0.8);
    return group(
      `translate(${[-34, 30, -6][i] + n(age * 14)} ${[-18, 0, 22][i]})`,
      path('M-30 3 Q-10 2 2 -8 Q4 -1 12 0 Q18 -1 22 -4 Q24 2 32 3 Q0 7 -30 3Z', foam) +
        oval(0, 8, 28, 3, veil('#0a3f8f', wave(age) * 0.2)),
    );
  });

export const sunGlints: Effect = t => {
  // Started anew for each frame, so a glint keeps its place and phase and changes in size alone.
  // One stream kept across frames would make the glints jump about.
  const next = random('glints');
  return all(12, () => {
    // Within 85 of the middle sideways and 55 up or down. The numbers are taken in the order x, y,
    // phase, size.
    const [x, y, size] = [n((next() - 0.5) * 170), n((next() - 0.5) * 110), wave((t + next()) % 1) * (3 + next() * 7)];
    return circle(x, y, size, radial('#ffffff90', '#ffffff00')) + twinkle(x, y, +size.toFixed(1), '#fffdf0');
  });
};

/**
 * Heads right, with the snout at x 44. The fins on the back and tail lie beneath the body, the
 * flipper and the eye above it.
 */
const dolphinBody =
  path(
    'M-4 -13 Q-10 -26 -21 -27 Q-15 -19 -18 -10Z M-38 6 Q-48 0 -56 3 Q-48 7 -47 11 Q-50 15 -48 22 Q-40 17 -36 9Z',
    '#4a5fb8',
  ) +
  path(
    'M44 5 Q40 1 34 0 Q26 -17 -2 -15 Q-26 -12 -41 9 Q-20 2 0 7 Q22 11 44 5Z',
    down('#5f78d8', '#a8c4ff 60', '#ffffff'),
  ) +
  path('M12 4 Q8 16 -2 18 Q2 10 1 4Z', '#4a5fb8') +
  circle(26, -2, 1.8, '#1c1145');

/**
 * Outside ages 0 to 1 there is nothing, so the caller can time a splash by a plain formula in t.
 * The ring widens from 10 to 32 as it fades; of the five drops the middle one leaps highest, 24,
 * and the outer two 12.
 */
const splash = (x: number, age: number) =>
  age < 0 || age > 1
    ? ''
    : oval(x, 22, 10 + age * 22, 3 + age * 8, 'none', edged(veil('#ffffff', 1 - age), 3)) +
      all(5, i =>
        circle(
          x + (i - 2) * (4 + age * 8),
          18 - Math.sin(age * 3) * (24 - Math.abs(i - 2) * 6),
          3 - age * 2,
          '#ffffffd0',
        ),
      );

/** Out of the water and back into it. */
export const leap: Effect = t => {
  // One number serves as both place and angle: from -62 to 68, first nose up, then nose down. The
  // height peaks near t 0.46, at -32.
  const pose = `translate(${n(t * 130 - 62)} ${n(44 - Math.sin(t * 3.4) * 76)}) rotate(${n(t * 130 - 62)})`;
  // The crop ends at y 22, the water line, and so hides the part of the body still under it. The
  // splashes lie outside the crop and keep their lower halves. The first is over at t 0.625 and
  // the second begins at 0.667.
  return crop(-128, -100, 256, 122, group(pose, dolphinBody)) + splash(-50, t * 1.6) + splash(50, t * 3 - 2);
};

/** From above, heading up and to the left, with its shadow on the water. */
export const gull: Effect = t => {
  // As the wave goes from 0 to 1 the wing stretches from 30 to 50 and its end moves from 12 to -2.
  const [span, sweep] = [n(30 + wave(t) * 20), n(12 - wave(t) * 14)];
  // The right wing alone; `wings` mirrors it for the left.
  const wing = `M0 -8 Q${span * 0.4} -24 ${span * 0.66} ${sweep - 12} L${span} ${sweep + 6} Q${span * 0.5} ${sweep - 6} 0 7Z`;
  // Uses the same end point as the wing, so the dark tip stays on it through the beat.
  const tip = `M${span * 0.72} ${sweep - 9} L${span} ${sweep + 6} L${span * 0.7} ${sweep}Z`;
  const wings = (svg: string) => svg + group('scale(-1 1)', svg);
  // Points straight up; the turn of -45 in both groups sets the course.
  const body = 'M0 -22 Q8 -16 5 6 L8 22 H-8 L-5 6 Q-8 -16 0 -22Z';
  return (
    group('translate(22 70) rotate(-45) scale(.7)', path(body, '#0a3f8f30') + wings(path(wing, '#0a3f8f30'))) +
    group(
      'rotate(-45)',
      wings(path(wing, down('#ffffff', '#d0dcf5')) + path(tip, '#3a3f68')) +
        path('M-2.5 -20 L0 -30 L2.5 -20Z', '#ffab1f') +
        path(body, '#ffffff'),
    )
  );
};
