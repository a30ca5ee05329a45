/** The factories, the depots and the offices, with their forecourts. */
import {
  circle,
  down,
  drawing,
  edged,
  group,
  icon,
  oval,
  path,
  radial,
  random,
  rect,
  stroke,
  times,
} from '../../drawing';
import { deep, mix, shade, veil } from '../../palette';
import { all, flipped, halo, twinkle } from '../../shapes';
import {
  belt,
  chimneys,
  door,
  frames,
  hall,
  type Office,
  officeFrame,
  offices,
  storeyHeight,
  wallHeight,
} from './sizes';
import {
  atCorner,
  block,
  bush,
  carton,
  crate,
  cylinder,
  dome,
  face,
  framed,
  line,
  lit,
  onLeft,
  onRight,
  onTop,
  pane,
  shadow,
  steel,
  streetLamp,
} from './solids';

/**
 * In these drawings u runs along the front wall, v from back to front, and the third number is the
 * height above the ground.
 */
const { u: left, v: back, long, front } = hall;
const right = left + long;

interface Paint {
  wall: string;
  roof: string;
}
/**
 * A roof gets the height of the wall top and adds its own heights to it, so the same roof fits a
 * factory of any size and a depot.
 */
type Roof = (h: number, paint: Paint) => string;

/** A roof with this outline over the front wall. Steep sides that look to the right are glazed. */
function ridged(h: number, { wall, roof }: Paint, outline: [along: number, up: number][]) {
  // Outlines are given from the left end of the hall and from the wall top. Their ends are written
  // as 0 to 120, or 3 beyond on both sides, so they have to be redrawn if the hall's length
  // changes.
  const points = outline.map(([along, up]) => [left + along, h + up]);
  const sides = points.slice(1).map(([u, top], i) => {
    const [from, foot] = points[i];
    // Two points with the same `along` make an upright step. It has to go down, because the glass
    // is `foot - top` high: the saw's drop from 24 to 0 gives a wall of 24 with panes of 15.
    if (from === u)
      return onRight(
        [u, front, foot],
        rect(0, 0, hall.deep, foot - top, deep(wall, 0.25)) + all(6, n => pane(5 + n * 17.5, 4, 12, foot - top - 9)),
      );
    const rise = Math.atan2(top - foot, u - from);
    // Rising sides face the light and get paler the steeper they are, falling ones get darker. The
    // saw climbs 24 over 40, about 0.54 radians, so its shade is 0.12 + 0.19 = 0.31. Each side
    // also reaches 0.6 beyond its end to close the seam with the next.
    const tone = rise >= 0 ? shade(roof, 0.12 + rise * 0.35) : deep(roof, -rise * 0.32);
    return (
      face(tone, [from, back, foot], [u + 0.6, back, top], [u + 0.6, front + 3, top], [from, front + 3, foot]) +
      stroke(
        all(7, n => line([from, back + 14 * (n + 1), foot], [u, back + 14 * (n + 1), top])),
        '#ffffff38',
        1,
      )
    );
  });
  // The edge line lies 2 in front of the gable wall and is painted last, so it covers the joint
  // between the roof and that wall.
  const edge = points.map(([u, up]): [number, number, number] => [u, front + 2, up]);
  return (
    sides.join('') +
    face(shade(wall, 0.1), [left, front, h - 1], ...points.map(([u, up]): [number, number, number] => [u, front, up]), [
      right,
      front,
      h - 1,
    ]) +
    stroke(line(...edge), shade(roof, 0.6), 3.5)
  );
}

const porthole = (h: number) =>
  onLeft(
    [left + long / 2, front, h],
    circle(0, 0, 10, '#ffffff') + circle(0, 0, 8, lit) + stroke('M-8 0H8M0 -8V8', '#ffffff', 1.5),
  );

/**
 * The slab is 7 thick and overhangs by 3 all round. Things standing on it must therefore start at
 * h + 7. The paler field is inset 8 at the left and back but 4 on the other two sides, so a darker
 * strip remains there like the shadow of a rim.
 */
const flat: Roof = (h, { roof }) =>
  block([left - 3, back - 3, h], long + 6, hall.deep + 6, 7, roof) +
  onTop(
    rect(left + 4, back + 4, long - 8, hall.deep - 8, deep(roof, 0.2), 3) +
      rect(left + 8, back + 8, long - 12, hall.deep - 12, mix(roof, '#ffffff', 0.15), 3),
    h + 7,
  );

/**
 * `satisfies` types the parameters of each entry and checks it as a Roof, yet keeps the exact
 * keys, so a misspelt name such as `roofs.sow` is a compile error.
 */
const roofs = {
  saw: (h, paint) =>
    ridged(h, paint, [
      [0, 0],
      [40, 24],
      [40, 0],
      [80, 24],
      [80, 0],
      [120, 24],
      [120, 0],
    ]),
  // Thirteen points make twelve strips of a half ellipse: i = 0 is at 0, 0, i = 6 at 60, 34 and i
  // = 12 back at 120, 0. No two share the same `along`, so no strip turns into a glazed step.
  barrel: (h, paint) =>
    ridged(
      h,
      paint,
      times(13, i => [60 - 60 * Math.cos((i * Math.PI) / 12), 34 * Math.sin((i * Math.PI) / 12)]),
    ) + porthole(h + 14),
  gable: (h, paint) =>
    ridged(h, paint, [
      [-3, -2],
      [60, 34],
      [123, -2],
    ]) +
    all(3, i => {
      // Three skylights, 32 apart. They fall 19 over 33, close to the 36 over 63 of the roof, so
      // they seem to lie in its right slope.
      const v = back + 12 + i * 32;
      return (
        face('#ffffff', [63, v - 2, h + 27], [96, v - 2, h + 8], [96, v + 24, h + 8], [63, v + 24, h + 27]) +
        face(lit, [65, v, h + 26], [94, v, h + 9], [94, v + 22, h + 9], [65, v + 22, h + 26])
      );
    }) +
    porthole(h + 12),
  // The deck comes first because everything else stands on it. A tank's body runs from h + 7 to h
  // + 29, its coloured band covers the last 7 of that, and the dome sits on top. The mixed arrays
  // are typed as string or number, which is why `+u`, `+v` and the template string turn the values
  // back into plain numbers and text.
  tanks: (h, paint) =>
    flat(h, paint) +
    [
      [22, -100, '#ff8fc4'],
      [22, -56, '#8fe0ff'],
    ]
      .map(
        ([u, v, tone]) =>
          cylinder([+u, +v, h + 7], 22, 22, '#f4efff') +
          cylinder([+u, +v, h + 22], 22.5, 7, `${tone}`) +
          dome([+u, +v, h + 29], 22, '#f4efff'),
      )
      .join('') +
    all(3, i => {
      const v = -118 + i * 31;
      return (
        face('#ffffff', [60, v - 1, h + 21], [100, v - 1, h + 8], [100, v + 26, h + 8], [60, v + 26, h + 21]) +
        face(down('#6fb4ff', '#3d4cc0'), [61, v, h + 21], [99, v, h + 9], [99, v + 25, h + 9], [61, v + 25, h + 21])
      );
    }),
} satisfies Record<string, Roof>;

const badge = (x: number, y: number, r: number, tone: string, sign: string) =>
  halo(x, y, r * 1.9, '#ffe08a', 0.7) +
  circle(x, y, r, '#ffffff', edged(tone, 3)) +
  icon(sign, x - r * 0.7, y - r * 0.7, r * 1.4);

/**
 * Everything hangs from the top edge of the opening, with y running down to the ground. The three
 * stacks inside differ in height but all end at 44: the outer ones are 26 + 18, the middle one 17
 * + 27.
 */
const doorway = (u: number, tone: string) =>
  onLeft(
    [u, front, door.height],
    halo(door.width / 2, 20, 40, '#ffe08a', 0.7) +
      rect(-3, -3, door.width + 6, door.height + 3, deep(tone, 0.45), 2) +
      rect(0, 0, door.width, door.height, down('#ffb85c', '#fffbe0')) +
      all(3, i => rect(4 + i * 10, 26 - (i % 2) * 9, 8, 18 + (i % 2) * 9, '#e8964a80', 1)) +
      rect(-16, -6, door.width + 32, 4, deep(steel, 0.3), 2),
  );

function walls(h: number, { wall, roof }: Paint, sign: string) {
  // The seed joins the sign and the height, so each factory size has its own pattern of windows.
  // The front wall draws its six numbers before the side wall draws any.
  const next = random(sign + h);
  const plinth = (width: number) =>
    rect(0, h - 9, width, 9, veil(deep(wall, 0.6), 0.45)) + rect(0, 0, width, 4, veil(deep(wall, 0.7), 0.3));
  // Counts the rows of side windows that fit above the plinth. At a height of 76 that is floor(58
  // / 26) = 2 rows, so six panes, the last ending 55 below the top while the plinth starts at 67.
  // The front panes need h above 62, as their height is h - 62 up to a limit of 22.
  const rows = Math.floor((h - 18) / 26);
  return (
    block([left, back], long, hall.deep, h, wall) +
    onLeft(
      [left, front, h],
      plinth(long) + all(6, i => pane(8 + i * 18.5, 8, 12, Math.min(h - 62, 22), next() > 0.15)),
    ) +
    onRight(
      [right, front, h],
      plinth(hall.deep) +
        all(rows * 3, i => pane(52 + (i % 3) * 19, 11 + Math.floor(i / 3) * 26, 13, 18, next() > 0.2)) +
        badge(26, 32, 18, roof, sign),
    )
  );
}

/**
 * Here h is the height of the rim, not a base. The shaft ends at h - 36, three bands of 11 lead to
 * h - 3, and the cap overlaps them by 1 and closes at h, where the dark opening is laid.
 */
const chimney = ({ u, v, h }: { u: number; v: number; h: number }, tone: string) =>
  cylinder([u, v], 11, h - 36, '#f4efff') +
  [tone, '#f4efff', tone].map((band, i) => cylinder([u, v, h - 36 + i * 11], 11, 11, band)).join('') +
  cylinder([u, v, h - 4], 13, 4, steel) +
  atCorner([u, v, h], oval(0, 0, 9, 5, '#3a2a78'));

/**
 * The order is the kind number in the file names, counted from 1. Moving an entry gives another
 * factory its look.
 */
const works: (Paint & { shape: Roof; sign: string })[] = [
  { wall: '#f58f72', roof: '#d9486a', shape: roofs.saw, sign: 'mobile-phone' },
  { wall: '#6fb4f0', roof: '#5f6be0', shape: roofs.barrel, sign: 'headphone' },
  { wall: '#ffcf7a', roof: '#35b49a', shape: roofs.gable, sign: 'laptop' },
  { wall: '#e98fd0', roof: '#8f6bf0', shape: roofs.tanks, sign: 'studio-microphone' },
];

/** From size 2 on it has pipes along its side, at size 3 a string of lights. */
export function factory(size: number, kind: number) {
  // Kinds run from 1 to 4; any other number finds no entry, and reading its colours would throw.
  const paint = works[kind - 1];
  const h = wallHeight(size);
  // The same course is stroked twice, a dark 6 and a pale 3 lifted by 1, which makes the pipe look
  // round. It goes along the side at height 16, then up at v = -124.
  const pipes =
    stroke(line([right + 3, -66, 16], [right + 3, -124, 16], [right + 3, -124, h - 4]), deep(steel, 0.2), 6) +
    stroke(line([right + 3, -66, 17], [right + 3, -124, 17], [right + 3, -124, h - 4]), '#e9e4ff', 3);
  const bulb = (i: number) =>
    halo(0, 0, 8, ['#ffe08a', '#8fe8ff', '#ff9fd0'][i % 3], 0.95) + circle(0, 0, 2.2, '#ffffff');
  // Ten bulbs on each wall, every second one 3 lower so that the string sags. The side wall starts
  // one colour later than the front.
  const lights = all(
    10,
    i =>
      atCorner([left + 4 + i * 12.5, front + 3, h - 36 - (i % 2) * 3], bulb(i)) +
      atCorner([right + 2, front - 6 - i * 11, h - 4 - (i % 2) * 3], bulb(i + 1)),
  );
  // The chimneys are painted first, last one in the list foremost in the string, so that walls and
  // roof cover their feet. The hatch is 30 wide and starts at `belt.u - 15`, which centres it on
  // the conveyor's line. The roof comes after the pipes and hides their upper ends where they
  // meet.
  return framed(
    frames.factory,
    chimneys(size)
      .reverse()
      .map(one => chimney(one, paint.roof))
      .join('') +
      walls(h, paint, paint.sign) +
      doorway(door.factory, paint.wall) +
      onLeft(
        [belt.u - 15, front, 40],
        rect(0, 0, 30, 32, '#ffd76a', 4) +
          rect(3, 3, 24, 29, '#2a1a4f', 2) +
          all(4, i => rect(4 + i * 5.7, 3, 4.8, 15, '#7f6bd0', 1)),
      ) +
      (size > 1 ? pipes : '') +
      paint.shape(h, paint) +
      (size > 2 ? lights : '') +
      bush([118, -44], 8) +
      bush([119, -58], 6, '#f08fc0'),
  );
}

/**
 * Stripes are 8 wide, so the width should be a multiple of 8: 112 gives 14. The cloth slopes from
 * height 58 at the wall to 50 at 14 in front of it, and each stripe ends in its own scallop.
 */
const awning = (u: number, width: number, tone: string) =>
  all(width / 8, i => {
    const [from, to, fill] = [u + i * 8, u + i * 8 + 8, i % 2 ? '#ffffff' : tone];
    return (
      face(fill, [from, front, 58], [to, front, 58], [to, front + 14, 50], [from, front + 14, 50]) +
      onLeft([from, front + 14, 50], path('M0 0h8v2a4 4 0 0 1 -8 0z', deep(fill, 0.1)))
    );
  });

const depotHeight = 76;
/**
 * The finished building goes through `flipped` as a whole, so positions in `more` are written in
 * the same directions as for a factory. `more` is painted over the walls and the doorway but under
 * the bushes, and its own parts must already be in order from back to front.
 */
const depot = (paint: Paint, sign: string, doorAt: number, more: string) =>
  framed(
    frames.depot,
    flipped(
      walls(depotHeight, paint, sign) +
        doorway(doorAt, paint.wall) +
        more +
        bush([118, -44], 8) +
        bush([119, -58], 6, '#f08fc0'),
    ),
  );

export function purchase() {
  const paint = { wall: '#f2b46a', roof: '#e0705f' };
  // The surface of the flat roof, 76 + 7 = 83. The crane and the stock stand on it.
  const top = depotHeight + 7;
  // The mast is 52 high and its four braces climb 13 each, so they fill it exactly. The cable
  // hangs at v = -40, within the arm, which reaches from -116 to -32.
  const crane =
    block([78, -108, top], 9, 9, 52, '#ffc83d') +
    stroke(
      all(4, i => line([78, -99, top + i * 13], [87, -99, top + i * 13 + 13])),
      '#b36a00',
      1.2,
    ) +
    block([75, -128, top + 44], 14, 14, 14, steel) +
    block([78, -116, top + 52], 8, 84, 7, '#ffc83d') +
    stroke(line([84, -40, top + 52], [84, -40, top + 24]), '#4a3c86', 1.5) +
    carton([76, -48, top + 10], 16);
  const stock =
    carton([8, -74, top], 20) +
    carton([8, -52, top], 20, '#d8905a') +
    carton([32, -60, top], 20) +
    carton([10, -64, top + 18], 18, '#f0bc78');
  // The boxes differ in height but share the bottom line of the pane: 13 + 11 and 9 + 15 are both
  // 24.
  const counter = onLeft(
    [0, front, 42],
    pane(0, 0, 52, 24) + all(4, i => rect(4 + i * 12, 13 - (i % 2) * 4, 9, 11 + (i % 2) * 4, '#d8905a', 1)),
  );
  return depot(
    paint,
    'shopping-cart',
    door.purchase,
    counter + awning(-6, 112, '#ff5fa2') + flat(depotHeight, paint) + stock + crane,
  );
}

export function store() {
  const paint = { wall: '#62c2b4', roof: '#e9e4ff' };
  // The third crate is lifted by 15 and spans the gap between the lower two, so it has to come
  // last.
  const stock = crate([72, -18], 17) + crate([91, -18], 17, '#a88ff0') + crate([80, -18, 15], 17, '#ff8fc4');
  // The barrel roof gets its own blue, while the badge on the wall keeps the pale tone of `paint`.
  // That is why the colours are spread and overridden instead of changed.
  return depot(paint, 'package', door.store, roofs.barrel(depotHeight, { ...paint, roof: '#4f9fe0' }) + stock);
}

export function orderHouse() {
  const paint = { wall: '#9f7df5', roof: '#ff8fc4' };
  const top = depotHeight + 7;
  // The posts reach down to 62 and the board hangs at top + 62, so their feet touch the roof. They
  // start at 44, behind the panel that ends at 48.
  const board = onLeft(
    [0, -112, top + 62],
    stroke('M20 44V62M80 44V62', deep(steel, 0.3), 4) +
      rect(0, 0, 100, 48, '#ffd76a', 6) +
      rect(4, 4, 92, 40, down('#3a2494', '#7a3fc0'), 4) +
      icon('delivery-truck', 32, 4, 38) +
      twinkle(18, 18, 8, '#ffe08a') +
      twinkle(84, 28, 7) +
      twinkle(22, 34, 4),
  );
  // The landing circle lies flat at roof height. The fans are laid on boxes 11 high, so they are
  // drawn at top + 11 and centred 9 and 11 in from the box corner.
  const terrace =
    onTop(
      circle(40, -62, 27, '#8f6bf0', edged('#ffffff', 3)) + stroke('M31 -74v24M49 -74v24M31 -62h18', '#ffffff', 4),
      top,
    ) +
    [-84, -56]
      .map(v => block([80, v, top], 18, 22, 11, '#e9e4ff') + onTop(circle(89, v + 11, 6.5, steel), top + 11))
      .join('');
  const counter = onLeft([60, front, 42], pane(0, 0, 42, 24) + icon('wrapped-gift', 11, 3, 20));
  return depot(
    paint,
    'clipboard',
    door.order,
    counter + awning(-6, 112, '#3fc1ff') + flat(depotHeight, paint) + board + terrace,
  );
}

const hazard = (u: number, v: number, side: number) =>
  rect(u, v, side, side, '#ffffff24', 3, 'stroke="#ffd76a" stroke-width="2" stroke-dasharray="6 4"');

/**
 * The slab is 3 thick and starts at -3, so its surface is at height 0, where the hall stands. The
 * glow is centred on the middle of the door, so `doorAt` has to be the value the building itself
 * uses. The hall's shadow goes last to darken the joints and marks beneath it.
 */
const forecourt = (tone: string, doorAt: number, marks: string) =>
  block([-64, -142, -3], 186, 206, 3, tone, down(shade(tone, 0.3), shade(tone, 0.12))) +
  onTop(
    stroke(
      all(5, i => `M${-33 + i * 31} -142V64`) + all(6, i => `M-64 ${-112 + i * 30}H122`),
      veil(deep(tone, 0.4), 0.16),
      1,
    ) +
      oval(doorAt + door.width / 2, 0, 48, 56, radial('#fff3b8d0', '#ffe08a00')) +
      marks,
  ) +
  shadow(left, back, long + 5, hall.deep + 3);

export const factoryGround = () =>
  framed(
    frames.factoryGround,
    forecourt('#cdb8f2', door.factory, hazard(-56, 14, 46) + hazard(62, 16, 46)) +
      cylinder([-44, -78], 9, 18, '#ff8f7a') +
      cylinder([-40, -58], 9, 18, '#6fc4f0'),
    1.5,
  );

/**
 * Returns a maker for one tone and door. It is flipped like the depots; without that the glow
 * would lie away from the doorway.
 */
export const depotGround = (tone: string, doorAt: number) => () =>
  framed(
    frames.depotGround,
    flipped(
      forecourt(tone, doorAt, stroke('M10 62V6H50V62', '#ffffffd0', 2.5)) +
        streetLamp([-42, 50], 28) +
        bush([-48, 24], 8, '#f08fc0') +
        bush([-48, 2], 10),
    ),
    1.5,
  );

/** Where a factory will stand. */
export function plot() {
  // Posts and boards are drawn upwards from the ground line at 0. Four posts are spread so that
  // the last ends exactly at `length`: for 120 they start at 0, 38.7, 77.3 and 116.
  const fence = (length: number) =>
    all(4, i => rect((i * (length - 4)) / 3, -24, 4, 24, '#f4efff', 1.5)) +
    rect(0, -22, length, 9, '#ffd76a', 2) +
    all(Math.floor(length / 16), i => path(`M${4 + i * 16} -13l5 -9h7l-5 9z`, '#5a3fa8'));
  const footing = (i: number) => {
    // Turns 0 to 5 into three columns and two rows: 4 lands at u = 44, v = -50. Even numbers are
    // 14 high, odd ones 26.
    const [u, v] = [6 + (i % 3) * 38, -116 + Math.floor(i / 3) * 66];
    return (
      block([u, v], 13, 13, 14 + (i % 2) * 12, '#cfc3e8') +
      stroke(
        line([u + 4, v + 6, 16 + (i % 2) * 12], [u + 4, v + 6, 28 + (i % 2) * 12]) +
          line([u + 10, v + 6, 16 + (i % 2) * 12], [u + 10, v + 6, 28 + (i % 2) * 12]),
        '#b8507a',
        1.5,
      )
    );
  };
  const cone = (u: number, v: number) =>
    atCorner(
      [u, v],
      oval(0, 0, 8, 4.5, '#d9602f') +
        path('M-6 0L-1.5 -18h3L6 0q-6 4 -12 0', '#ff8a4c') +
        path('M-4.3 -7l1.2 -5h6.2l1.2 5z', '#ffffff'),
    );
  // The two far fences come before the footings and the two near ones after, so the site looks
  // enclosed.
  return framed(
    frames.plot,
    onTop(rect(left - 4, back - 4, long + 8, hall.deep + 8, down('#b98f9f', '#d8a8a0'), 6)) +
      onLeft([left, back], fence(long)) +
      onRight([left, front], fence(hall.deep)) +
      all(6, footing) +
      onLeft([left, front], fence(long)) +
      onRight([right, front], fence(hall.deep)) +
      cone(14, 8) +
      cone(104, 6),
  );
}

export const doorLeaf = () =>
  drawing(
    18,
    56,
    onLeft(
      [0, 0],
      rect(0, 0, 18, door.height, down('#f4efff', '#b9aee6'), 1, edged(steel, 1)) +
        rect(4, 7, 10, 11, lit, 2) +
        rect(0.5, 30, 17, 5, '#ffc83d'),
    ),
  );

export function conveyor() {
  // The belt is 22 wide and centred on `belt.u`, in line with the hatch in the factory wall. It
  // starts at the front wall and ends 4 beyond `belt.from`.
  const [u, length] = [belt.u - 11, belt.from + 4 - front];
  return framed(
    frames.conveyor,
    shadow(u, front + 4, 22, length - 4) +
      all(4, i => block([u + 17, front + 6 + i * 24], 4, 4, 8, deep(steel, 0.2))) +
      block([u + 1, belt.from - 1], 4, 4, 8, deep(steel, 0.2)) +
      block([u, front, belt.height - 6], 22, length, 6, '#ffc83d') +
      onTop(
        rect(u + 2.5, front, 17, length - 1, '#4a3c86') +
          stroke(
            all(12, i => `M${u + 4} ${front + 4 + i * 7}h14`),
            '#7f70c4',
            1.4,
          ),
        belt.height,
      ) +
      onRight(
        [u + 22, belt.from + 4, belt.height - 3],
        all(9, i => circle(5 + i * 9.5, 0, 1.6, '#fff6cf')),
      ),
  );
}

/**
 * Typed by `Office`, so a new office without a look does not compile. The crown receives the
 * height of the roof's upper surface and the roof colour, and may ignore the latter.
 */
const officeLooks: Record<
  Office,
  [wall: string, roof: string, sign: string, crown: (h: number, tone: string) => string]
> = {
  company: [
    '#5f8bea',
    '#ffd76a',
    'star',
    (h, tone) =>
      block([-20, -20, h], 40, 40, 14, '#7fa8f5') +
      cylinder([0, 0, h + 14], 3, 16, tone) +
      atCorner([0, 0, h + 44], halo(0, 0, 34, '#ffe08a', 0.7) + icon('star', -20, -22, 40)),
  ],
  humanResource: [
    '#f08fc0',
    '#ffffff',
    'necktie',
    h => bush([-12, -12, h], 11) + bush([12, -10, h], 9, '#ffa6cc') + bush([-10, 12, h], 9, '#6cc69c'),
  ],
  analysisDepart: [
    '#62c2b4',
    '#e9e4ff',
    'bar-chart',
    h => atCorner([0, 0, h], icon('satellite-antenna', -24, -42, 48)),
  ],
  designDepart: [
    '#a67df0',
    '#ff9fd0',
    'artist-palette',
    (h, tone) => dome([0, 0, h], 28, tone) + atCorner([0, 0, h + 32], twinkle(0, 0, 9, '#fff3a6')),
  ],
  salesDepart: [
    '#f2a86a',
    '#ff6f8f',
    'megaphone',
    (h, tone) =>
      face(shade(tone, 0.2), [-27, 27, h], [27, 27, h], [0, 0, h + 44]) +
      face(deep(tone), [27, -27, h], [27, 27, h], [0, 0, h + 44]),
  ],
  finincePart: ['#9a6fd8', '#d9b8ff', 'coin', (h, tone) => block([-14, -14, h], 28, 28, 12, tone)],
  cardEntrance: ['#d87fc8', '#ffc8e8', 'ticket', (h, tone) => dome([0, 0, h], 22, tone)],
};

export function office(name: Office) {
  const { half, storeys } = offices[name];
  const [wall, roof, sign, crown] = officeLooks[name];
  const [side, h] = [2 * half, storeys * storeyHeight];
  const next = random(name);
  const columns = Math.floor(side / 16);
  // Spreads the columns over the wall so that the margins stay even. A side of 70 has 4 columns
  // with a step of 16: panes 11 wide start at 5, 21, 37 and 53, and the last ends at 64.
  const step = (side - 6) / columns;
  // A function, not a finished string, because both walls call it and each should draw its own
  // random windows.
  const windows = () =>
    all(columns * storeys, i =>
      pane(5 + (i % columns) * step, 6 + Math.floor(i / columns) * storeyHeight, step - 5, 13, next() > 0.25),
    );
  // The roof plate is 5 thick, so the crown starts at h + 5. The company has a star on its roof
  // instead of a badge at the corner.
  return framed(
    officeFrame(name),
    shadow(-half + 2, -half + 2, side - 2, side - 2) +
      block([-half, -half], side, side, h, wall) +
      onLeft([-half, half, h], windows()) +
      onRight([half, half, h], windows()) +
      block([-half - 2, -half - 2, h], side + 4, side + 4, 5, roof) +
      crown(h + 5, roof) +
      (name === 'company' ? '' : atCorner([half, half, h - 12], badge(0, 0, 13, roof, sign))) +
      bush([-half + 8, half + 3], 7) +
      bush([half + 3, -half + 8], 7),
  );
}

/** Stands around an office while it is built up. */
export function scaffold() {
  // Four uprights and four rails 24 apart, then zigzag braces in the lowest and third bays. The
  // feet are at 0 and everything rises into negative y.
  const side = `${all(4, i => `M${i * 20} 0V-92M0 ${-14 - i * 24}H60`)}M0 -14L20 -38L40 -14L60 -38M0 -62L20 -86L40 -62L60 -86`;
  // The same lines are stroked twice, 4.6 dark and then 3 yellow, which leaves a rim of 0.8 on
  // both sides. The net goes underneath.
  const frame = rect(0, -86, 60, 48, '#2fcf9ad0') + stroke(side, '#8a5200', 4.6) + stroke(side, '#ffd76a', 3);
  // Both sides are 60 long and meet at the corner 30, 30, so they wrap around the two visible
  // walls. The shift to 64 centres them in the width of 128.
  return drawing(128, 136, group('translate(64 96)', onLeft([-30, 30], frame) + onRight([30, 30], frame)));
}

/**
 * The radius of 16.5 plus half of the 2.5 edge is 17.75, which just stays inside the 36 wide
 * picture.
 */
export const levelSeal = () => drawing(36, 36, circle(18, 18, 16.5, down('#ffe184', '#ffab1f'), edged('#ffffff', 2.5)));
