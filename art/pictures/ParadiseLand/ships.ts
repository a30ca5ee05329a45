/** The yachts from above at a slant, with room amidships for two. They head right, away from the eye or towards it. */
import {
  across,
  circle,
  down,
  drawing,
  group,
  outlined,
  oval,
  path,
  radial,
  random,
  rect,
  stroke,
} from '../../drawing';
import type { Effect } from '../../films';
import { deep, shade, veil } from '../../palette';
import { all } from '../../shapes';

/** The frame of a ship, and the point in it that lies on the water beneath its middle. */
export const shipFrame = { width: 340, height: 320, pivotX: 170, pivotY: 230 };
/**
 * The bands of each hull add up to this, so the deck sits on the top slice: the sloop's are 9 + 13
 * + 4 + 4. A change here needs a change in them all.
 */
export const deckHeight = 30;

/** How the ship's length, beam and height show in the picture. */
class Slant {
  /**
   * Cosine and sine of a turn of about 33 degrees.
   */
  private readonly cos = 0.84;
  /**
   * Its sign is the whole difference between the two headings: negative lifts the bow in the
   * picture, positive lowers it.
   */
  private readonly sin: number;

  constructor(readonly isAway: boolean) {
    this.sin = isAway ? -0.54 : 0.54;
  }

  /** A plan, with the bow to the right, at a height above the water. */
  flat(height: number, svg: string) {
    // Turns the plan and then flattens it to 0.6. Without height, the bow at 180 0 lands at about
    // 151 58, or at 151 -58 when the ship heads away. Height is taken off at full length.
    return group(`matrix(${this.cos} ${this.sin * 0.6} ${-this.sin} ${this.cos * 0.6} 0 ${-height})`, svg);
  }

  /** A side view whose y 0 is the deck, `side` nearer to the eye than the keel. */
  upright(svg: string, side = 0) {
    // Lengths along the ship are slanted while verticals stay vertical. `side` shifts the whole
    // view across the beam, and a positive one is nearer to the eye on both headings.
    return group(
      `matrix(${this.cos} ${this.sin * 0.6} 0 1 ${-this.sin * side} ${this.cos * 0.6 * side - deckHeight})`,
      svg,
    );
  }

  /** Something round that stands on the deck. */
  at(along: number, side: number, svg: string) {
    // The same sums as in `flat`, used just to find the spot. The drawing itself is not slanted,
    // so round things keep their shape.
    const [x, y] = [this.cos * along - this.sin * side, (this.sin * along + this.cos * side) * 0.6];
    return group(`translate(${x} ${y - deckHeight})`, svg);
  }

  /** A plan piled up from a height, in bands of [thickness, colour]. */
  pile(plan: string, from: number, bands: Band[], shape = (_part: number) => '') {
    // One tone for each unit of height: bands of 8, 11 and 5 give 24 slices. A thickness must be a
    // whole number, or making the array throws.
    const tones = bands.flatMap(([thickness, tone]) => Array<string>(thickness).fill(tone));
    // `shape` gets how far up the slice is, from 0 to just under 1, and answers with a transform,
    // by default none. That is how a hull flares or a float bulges.
    const slice = (tone: string, i: number) =>
      this.flat(from + i, group(shape(i / tones.length), path(plan, across(deep(tone, 0.3), tone, shade(tone, 0.1)))));
    // From the bottom up, so that a slice covers the one below and leaves just its edge in sight.
    return tones.map(slice).join('');
  }

  /** Things on the stern and on the bow, the farther ones first. */
  ends(stern: string, bow: string) {
    return this.isAway ? bow + stern : stern + bow;
  }
}

type Band = [thickness: number, tone: string];

const [white, glass, brassTone, teak] = ['#f8faff', '#3f9fe8', '#ffd76a', '#e8b878'];
/**
 * The stern is near x -155, the bow at 180, and the beam reaches about 57 on either side of the
 * keel.
 */
const hullPlan = 'M-150 -44 Q-60 -62 30 -56 Q120 -46 180 0 Q120 46 30 56 Q-60 62 -150 44 Q-160 0 -150 -44Z';
/**
 * A plan that is square at the back and rounded over its last 20 in front, so `to` must be more
 * than 20 beyond `from`.
 */
const room = (from: number, to: number, half: number) =>
  `M${from} ${-half} H${to - 20} Q${to} ${-half} ${to} 0 Q${to} ${half} ${to - 20} ${half} H${from}Z`;

/**
 * The shadow at height -8 falls a little below the ship, and the foam lies at the water line. Both
 * must come before the hull, which hides their middles.
 */
const afloat = (s: Slant, plan: string) =>
  s.flat(-8, path(plan, '#0a3f8f40', outlined('#0a3f8f20', 26))) +
  s.flat(0, group('scale(.9)', path(plan, '#ffffff', outlined('#ffffff50', 30)) + stroke(plan, '#ffffffd0', 12)));

/**
 * The slices grow from 0.88 to nearly full size, so the sides lean out towards the deck. The rim
 * is the full plan with a smaller deck on it. The seven planks get shorter away from the keel,
 * ending at x 150 in the middle and 84 at the sides, to stay inside the narrowing bow.
 */
const hull = (s: Slant, rim: string, deck: string, ...bands: Band[]) =>
  afloat(s, hullPlan) +
  s.pile(hullPlan, 0, bands, part => `scale(${(0.88 + 0.12 * part).toFixed(3)})`) +
  s.flat(
    deckHeight,
    path(hullPlan, rim) +
      group('scale(.93 .84)', path(hullPlan, across(deep(deck, 0.12), shade(deck, 0.2)))) +
      all(7, i => stroke(`M-138 ${i * 11 - 33} H${150 - Math.abs(i - 3) * 22}`, veil(deep(deck, 0.6), 0.25), 1.5)) +
      oval(0, 0, 46, 36, radial('#3a146650', '#3a146600')),
  );

/**
 * Walls and windows are 8 + 11 + 5 = 24 high, and the roof lies at that height. Ships with several
 * storeys raise `from` by 24 for each; change the bands and those steps must follow.
 */
const cabin = (s: Slant, plan: string, from: number, wall: string, pane: string, roof = white) =>
  s.pile(plan, deckHeight + from, [
    [8, wall],
    [11, pane],
    [5, wall],
  ]) + s.flat(deckHeight + from + 24, path(plan, roof, outlined(shade(roof, 0.4), 4)));

/**
 * Four pairs of posts around the bow, each 13 high, and the rail is a plan laid 13 above the deck
 * to meet their tops. The posts' places follow its curve.
 */
const railing = (s: Slant, tone: string) =>
  [
    [70, 48],
    [102, 40],
    [132, 28],
    [158, 13],
  ]
    .map(([along, side]) => [-side, side].map(at => s.at(along, at, stroke('M0 0 v-13', tone, 2))).join(''))
    .join('') + s.flat(deckHeight + 13, stroke('M70 -48 Q130 -36 176 0 Q130 36 70 48', tone, 2.5));
/**
 * Made for `upright`: y 0 is the deck, and the flag streams 32 towards the stern.
 */
const mast = (x: number, height: number, flag: string) =>
  stroke(`M${x} 0 V${-height}`, '#7a4a26', 5) + path(`M${x} ${-height} q-16 -2 -32 8 q16 0 32 7Z`, flag);
const sailEdge = outlined('#2b3a6b80', 1.5);

/**
 * A float in place of a hull: it has the same height, so `at` and `upright` still find its top.
 * The far parts of the ring come first, then the near wing, tail and neck.
 */
const flamingo = (s: Slant) => {
  const ring = 'M-100 0 A100 72 0 0 1 100 0 A100 72 0 0 1 -100 0Z';
  const pink = down('#ffb8d8', '#ff6fa8');
  // A wide dark stroke with a narrower, lighter one on it makes the neck look round. It is drawn
  // about its own foot, which `at` sets down at the front.
  const neck =
    stroke('M0 8 C30 -30 -22 -56 -2 -88', '#f55f9c', 25) +
    stroke('M-2 6 C28 -30 -24 -56 -4 -88', '#ff9cc8', 15) +
    path('M20 -104 Q48 -100 46 -68 Q36 -84 18 -82Z', '#fff3dc') +
    path('M40 -93 Q48 -84 46 -68 Q41 -77 34 -81Z', '#2a1a4f') +
    oval(7, -95, 20, 17, pink) +
    circle(13, -98, 3.4, '#2a1a4f') +
    path('M-6 -109 l-3 -16 l8 7 l6 -11 l4 11 l9 -6 l-4 16Z', brassTone);
  const tail = path('M14 8 Q-30 8 -40 -36 Q-24 -30 -18 -22 Q-22 -40 -14 -48 Q0 -34 2 -22 Q14 -16 14 8Z', pink);
  return (
    afloat(s, ring) +
    s.pile(
      ring,
      0,
      [
        [12, '#f04f90'],
        [18, '#ff86b8'],
      ],
      part => `scale(${(0.88 + 0.12 * Math.sin(part * 2.6)).toFixed(3)})`,
    ) +
    s.flat(deckHeight, oval(0, 0, 94, 68, '#ffb0d2') + oval(0, 0, 66, 44, radial('#ffe9f2', '#ffd0e4 80', '#f06fa4'))) +
    s.upright(path('M30 6 Q0 -10 -58 -8 Q-50 2 -40 4 Q-46 10 -30 13 Q0 28 30 6Z', down('#ffffff', '#ffc0dc')), 66) +
    s.at(-88, 0, tail) +
    s.at(88, 0, neck)
  );
};

/**
 * The mainsail runs aft from the mast at -60 and the foresail forward from the one at 70, which
 * keeps the space amidships open.
 */
const sloop = (s: Slant) =>
  hull(s, white, teak, [9, '#1f5fb8'], [13, white], [4, '#c98a4c'], [4, white]) +
  railing(s, white) +
  s.upright(
    path('M-62 -146 Q-120 -96 -158 -22 H-62Z', across('#dbe5fa', '#ffffff'), sailEdge) +
      path('M-62 -62 H-135 L-144 -48 H-62Z', '#2f8fe8') +
      path('M-62 -78 H-125 L-130 -70 H-62Z', '#ff5470') +
      mast(-60, 158, '#ff5470') +
      path('M72 -132 Q160 -96 172 -14 Q120 -34 76 -22 Q92 -80 72 -132Z', across('#ffe27a', '#ff9a4d'), sailEdge) +
      path('M72 -132 Q116 -84 116 -26 L138 -24 Q132 -90 72 -132Z', '#ffffffd9') +
      mast(70, 140, '#3fc1ff'),
  );

/**
 * Three storeys, each shorter and narrower than the one below, on roofs 24 apart. The top roof is
 * 72 above the deck, where the mast starts.
 */
const liner = (s: Slant) =>
  hull(s, white, teak, [4, '#23267a'], [3, brassTone], [16, '#34389f'], [7, white]) +
  s.flat(deckHeight, path(room(66, 134, 22), across('#3fd0f0', '#b8fff8'), outlined(white, 6))) +
  railing(s, white) +
  all(3, i => cabin(s, room(-144 + i * 6, -56 - i * 13, 38 - i * 6), i * 24, white, glass)) +
  s.at(-108, 0, stroke('M0 -72 l-5 -36 M-16 -96 h24', white, 5) + circle(14, -80, 9, down(white, '#c9d4ee')));

/**
 * The windscreen is 22 curves, one for each unit of height; they move aft as they rise, so the
 * glass leans back, and the top two are white for its frame. The wing lies at 42, the height at
 * which its struts end.
 */
const racer = (s: Slant) =>
  hull(s, '#ff5a6e', '#f03a58', [8, '#96123a'], [6, '#e0234a'], [6, white], [10, '#e0234a']) +
  s.flat(
    deckHeight,
    path('M-140 -9 H168 L176 0 L168 9 H-140Z', white) +
      path(room(-84, 62, 38), '#fff0d8', outlined('#96123a', 5)) +
      circle(112, 0, 19, white, outlined(brassTone, 4)) +
      stroke('M104 -8 H120 L109 10', '#d41f45', 5),
  ) +
  all(22, i =>
    s.flat(
      deckHeight + i,
      stroke(`M${44 - i / 2} -40 Q${104 - i} 0 ${44 - i / 2} 40`, i > 19 ? white : '#8fe0ff70', 3),
    ),
  ) +
  s.pile(room(-84, -62, 32), deckHeight, [[20, '#e0b884']]) +
  [-30, 30].map(side => s.upright(path('M-112 0 L-132 -42 H-146 L-138 0Z', '#b8163a'), side)).join('') +
  s.flat(
    deckHeight + 42,
    rect(-158, -52, 34, 104, '#ff5a6e', 8, outlined(white, 3)) + rect(-158, -8, 34, 16, brassTone),
  );

/**
 * The sail hangs aft of the mast at `x`. Its four battens start at 0.86, 0.93, 1 and 1 of the
 * width, since the edge swells out towards the foot; the limit of 2 stops them from passing it.
 */
const lugSail = (x: number, top: number, width: number) =>
  mast(x, top + 12, brassTone) +
  path(
    `M${x + 16} ${14 - top} L${x - width * 0.7} ${-top} Q${x - width - 10} ${-top / 2} ${x - width} -30 H${x + 18}Z`,
    across('#b8162e', '#ff6a4a'),
    sailEdge,
  ) +
  all(4, i =>
    stroke(
      `M${x - width * (0.86 + Math.min(i, 2) * 0.07)} ${-top + (i + 1) * (top / 6.4)} L${x + 16} ${10 - top + (i + 1) * (top / 6.8)}`,
      brassTone,
      2,
    ),
  );

const lantern =
  stroke('M0 0 V-34', '#5a2f14', 3) + oval(0, -40, 9, 11, radial(brassTone, '#ff3b3b'), outlined(brassTone, 1.5));

/**
 * Cabin and aft sail go together as the stern, foresail and lantern as the bow, because which of
 * them overlaps the other depends on the heading.
 */
const junk = (s: Slant) =>
  hull(s, '#c2282f', '#d9a066', [14, '#8a5230'], [3, brassTone], [8, '#c2282f'], [5, '#b9763a']) +
  s.ends(
    cabin(s, room(-146, -84, 34), 0, '#c2282f', '#ffe9a0', '#22a88f') + s.upright(lugSail(-72, 150, 70)),
    s.upright(lugSail(128, 122, 58)) + s.at(170, 0, lantern),
  );

/**
 * The foot is at y 0. Three puffs grow from 7 to 11 as they trail aft and up.
 */
const funnel =
  rect(-9, -84, 18, 86, across('#56608c', '#232a4d'), 5) +
  rect(-9, -62, 18, 8, '#ff5f92') +
  path('M-9 -80 l-6 -16 l10 6 l5 -9 l5 9 l10 -6 l-6 16Z', brassTone) +
  all(3, i => circle(-8 - i * 15, -106 - i * 6, 7 + i * 2, '#ffffffa0'));

/**
 * Ten blades, 36 degrees apart. The hub is 2 above the deck and the wheel's radius 30, so it dips
 * to about the water line, 30 below the deck.
 */
const paddles = group(
  'translate(-104 -2)',
  circle(0, 0, 30, '#7a1f3a', outlined('#e0234a', 7)) +
    all(10, i => group(`rotate(${i * 36})`, rect(-1.5, -30, 3, 30, '#ff7a86') + rect(-4, -37, 8, 12, white, 2))) +
    circle(0, 0, 8, brassTone),
);

/**
 * The far paddle wheel comes before the cabins and the near one after them, so the cabins stand
 * between the two. The stripes lie at 48, the roof of the second storey.
 */
const steamer = (s: Slant) =>
  hull(s, white, teak, [14, '#1fa8a0'], [4, white], [12, '#3fd0bc']) +
  railing(s, white) +
  s.upright(paddles, -56) +
  all(2, i => cabin(s, room(-144 + i * 8, -60 - i * 8, 38 - i * 6), i * 24, '#fff0dc', '#ffc24a', '#ff7fa8')) +
  s.flat(
    deckHeight + 48,
    all(3, i => rect(-128 + i * 19, -31, 9, 62, white)),
  ) +
  s.upright(paddles, 58) +
  [-16, 16].map(side => s.at(104, side, funnel)).join('');

/**
 * The second cabin starts at 24, on the roof of the first, and the fin at 48, on the roof of the
 * second.
 */
const explorer = (s: Slant) =>
  hull(s, '#56608c', '#8f9ac4', [13, '#232a55'], [4, '#7fffd4'], [3, '#c48aff'], [10, '#3a4478']) +
  s.flat(
    deckHeight,
    circle(104, 0, 30, '#2f3868', outlined(brassTone, 3)) + stroke('M93 -14 V14 M115 -14 V14 M93 0 H115', white, 5),
  ) +
  cabin(s, 'M-146 -38 H-84 L-52 0 L-84 38 H-146Z', 0, white, '#2f3868') +
  cabin(s, 'M-138 -28 H-96 L-72 0 L-96 28 H-138Z', 24, '#3a4478', '#7fe8ff', '#56608c') +
  s.upright(
    path('M-98 -48 L-128 -96 H-140 L-126 -48Z', down(white, '#aab6dc')) + stroke('M-146 -80 H-106', '#7fffd4', 4),
  );

/** By `LuxuryShipModel`; who has no yacht comes on a float. */
const models = [flamingo, sloop, liner, racer, junk, steamer, explorer];

/**
 * `model` counts from 0, and a number outside the list throws. The drawing's origin, the water
 * under the ship's middle, is moved to the frame's pivot.
 */
export function ship(model: number, isAway: boolean) {
  const { width, height, pivotX, pivotY } = shipFrame;
  return drawing(width, height, group(`translate(${pivotX} ${pivotY})`, models[model](new Slant(isAway))));
}

/**
 * The sloop itself at about a third of its size, heading towards the eye.
 */
export const dinghy = () => drawing(130, 110, group('translate(65 80) scale(.36)', sloop(new Slant(false))));

/** Foam that parts at the bow and spreads behind the stern. The ship's middle is 130 right of the frame's, and 50 ahead. */
export const wake =
  (isAway: boolean): Effect =>
  t => {
    // Each fleck has three twins ahead of it, and takes the place of the next as the film repeats.
    const foam = all(192, i => {
      // The four twins share one seed, so they get the same numbers: 192 flecks are 48 different
      // ones.
      const next = random(`fleck ${i >> 2}`);
      // With a first number of 0.1 the twins are at 0.1, 0.35, 0.6 and 0.85; at t 1 they have
      // reached 0.35, 0.6, 0.85 and 0.1, the same set.
      const age = (next() + (t + (i % 4)) / 4) % 1;
      // Left arm, middle or right arm, in turn by seed.
      const side = ((i >> 2) % 3) - 1;
      // The arms start at the bow, 150, and end at -410; the middle starts behind the stern.
      const along = side ? 150 - age * 560 : -110 - age * 320;
      // The root spreads the arms quickly at first and then ever more slowly, from 34 to 110.
      const spread = side * (34 + Math.sqrt(age) * 76) + (next() - 0.5) * (side ? 16 : 70);
      const size = 3 + next() * 6 + age * 4;
      // Gone by age 1, so the jump back to the start is not seen.
      return oval(along, spread, size * 1.8, size, veil('#ffffff', 0.85 * (1 - age ** 1.5)));
    });
    // Narrow at the bow and as long as the arms, it lies beneath the flecks.
    const trail = path('M150 0 Q80 -84 -410 -104 V104 Q80 84 150 0Z', across('#c8ffff00', '#c8ffff70 50', '#ffffff90'));
    return group(`translate(130 ${isAway ? -50 : 50})`, new Slant(isAway).flat(0, trail + foam));
  };
