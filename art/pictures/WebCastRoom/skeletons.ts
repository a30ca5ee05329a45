/** What moves in the room besides its streamer. */
import type { Key } from '../../../src/engine';
import { circle, type Drawing, down, drawing, outlined, oval, random, times } from '../../drawing';
import { rays } from '../../kit';
import { shade } from '../../palette';
import { at, coinGold, heart, shadow, sparkle, star } from '../../shapes';
import {
  assemble,
  type Bones,
  both,
  type Clip,
  clip,
  hidden,
  light,
  type Piece,
  pulse,
  ring,
  type Slots,
  stars,
  turn,
} from '../../skeletons/things';
import { boxBody, boxLid, chest, present } from './controls';

const tones = ['#ff5fa2', '#ffc93d', '#4fc8ff', '#a97bff', '#4fe0a8'];

/**
 * Moves a drawing made around 0, 0 to the middle of a square, so its parts may reach at most half
 * the size, 22 by default, from the origin.
 */
const small = (svg: string, size = 44) => drawing(size, size, at(size / 2, size / 2, svg));
const heartPiece = (i: number) =>
  small(heart(0, 0, 17, down(shade(tones[i % 5], 0.4), tones[i % 5]), outlined('#ffffff', 1.2)));
const coin = small(
  circle(0, 0, 18, coinGold, outlined('#d98a1f', 3)) + circle(0, 0, 12, '#ffc93d') + star(0, 0, 9, '#fff6d0'),
);

/** Unseen before `from` and after `to`. */
const shownFor = (from: number, to: number): { alpha: Key[] } => ({
  alpha: [
    [0, 0],
    [from, 0],
    [from + 60, 1],
    [from + (to - from) * 0.65, 1],
    [to, 0],
  ],
});
/**
 * A move between two moments. The ease belongs to the first key; the last has none, because no
 * move follows it.
 */
const way = (from: number, to: number, start: number, end: number, ease?: Key[2]): Key[] => [
  [from, start, ease],
  [to, end],
];

/** Many small things that each move on their own. */
function swarm(count: number, draw: (i: number) => Drawing, move: (i: number) => [Bones[string], Slots[string]]) {
  // The same names join piece, bone and slot. They start at bit0 in each swarm, so two swarms in
  // one skeleton would clash.
  const names = times(count, i => `bit${i}`);
  // Each move is worked out once and then split into bone and slot, as it may draw random numbers
  // and a second call would give other ones.
  const moves = times(count, move);
  return {
    pieces: names.map((name, i): Piece => ({ name, drawing: draw(i) })),
    bones: Object.fromEntries(names.map((name, i) => [name, moves[i][0]])),
    slots: Object.fromEntries(names.map((name, i) => [name, moves[i][1]])),
    unseen: Object.fromEntries(names.map(name => [name, hidden])),
  };
}

/** Hearts that viewers tap, rising without end. */
export function likes() {
  // The last of the ten hearts starts at 9 * 660 = 5940 and ends at 8940, inside the clip, so no
  // heart is cut off when the clip starts again.
  const ms = 9000;
  const next = random('likes');
  const { pieces, bones, slots } = swarm(10, heartPiece, i => {
    const [from, sway] = [i * 660, 20 + next() * 40];
    const to = from + 3000;
    const x: Key[] = [
      [from, -40, 'sineInOut'],
      [from + 1000, -40 - sway, 'sineInOut'],
      [from + 2000, -50 + sway / 2, 'sineInOut'],
      [to, -40 - sway],
    ];
    return [
      {
        x,
        y: way(from, to, 0, -420 - next() * 120),
        ...both(way(from, from + 500, 0.2, 0.7 + next() * 0.4, 'backOut')),
      },
      shownFor(from, to),
    ];
  });
  return assemble([0, 0, 0, 0], pieces, [clip('play', ms, bones, slots)]);
}

/** A fountain of the period's income. */
export function coins() {
  const next = random('coins');
  const { pieces, bones, slots } = swarm(
    9,
    () => coin,
    i => {
      const [from, to] = [i * 60, i * 60 + 1000];
      // The width swings between 1 and 0.2 every quarter second and is back at 1 when the coin
      // ends, which looks like a coin turning over.
      const spin = times(5, (n): Key => [from + n * 250, n % 2 ? 0.2 : 1, 'sineInOut']);
      // Four and nine share no divisor, so the nine coins get nine different columns, and coins
      // that follow each other land apart: 0, 1 and 2 end at -88, 0 and 88.
      return [
        {
          x: way(from, to, 0, (((i * 4) % 9) - 4) * 22, 'circOut'),
          y: way(from, to, 40, -90 - next() * 130, 'circOut'),
          scaleX: spin,
        },
        shownFor(from, to),
      ];
    },
  );
  return assemble([0, 0, 0, 0], pieces, [clip('play', 1500, bones, slots)]);
}

/** Light that bursts over the room. It rests unseen. */
export function levelUp() {
  const ms = 1700;
  const next = random('level');
  const sparks = swarm(
    28,
    i => small(i % 2 ? sparkle(0, 0, 20, tones[i % 5]) : star(0, 0, 16, '#ffd76a')),
    i => {
      // 2.4 radians is about 137.5 degrees, the golden angle, which spreads the sparks around
      // without gathering them in spokes.
      const [angle, far] = [i * 2.4, 260 + next() * 260];
      const flight = (by: number) => way(0, ms, 0, by * far, 'quintOut');
      return [
        {
          x: flight(Math.cos(angle) * 0.8),
          y: flight(Math.sin(angle)),
          rotation: turn(ms, 200),
          ...both(way(0, ms, 1.6, 0.7)),
        },
        shownFor(0, ms),
      ];
    },
  );
  // In idle everything is hidden and nothing moves. In play the ring grows for 800 but has faded
  // by 700, so its stop is unseen.
  return assemble(
    [0, 0, 0, 0],
    [
      { name: 'rays', drawing: rays('#ffb52e', 320), scale: 3.4 },
      { name: 'ring', drawing: ring('#ff9f3d') },
      ...sparks.pieces,
    ],
    [
      clip('idle', 60_000, {}, { rays: hidden, ring: hidden, ...sparks.unseen }),
      clip(
        'play',
        ms,
        {
          rays: { rotation: turn(ms, 40), ...both(way(0, 400, 0.2, 1, 'quintOut')) },
          ring: both(way(0, 800, 0.3, 6, 'quintOut')),
          ...sparks.bones,
        },
        {
          rays: {
            alpha: [
              [0, 0.4],
              [900, 0.3],
              [ms, 0],
            ],
          },
          ring: shownFor(0, 700),
          ...sparks.slots,
        },
      ),
    ],
  );
}

/** The box's clips, by how full it is; "play1" is the arrival of a gift. */
const boxTimes = { idle: 2600, play2: 1800, play1: 900, play3: 1000 };
const boxTone = '#ff4f97';
/** Drawn around the middle of the box's foot. */
const boxPart = (svg: string) => drawing(150, 260, at(75, 130, svg, 1.08));

/**
 * Begins and ends at 0, so a repeat joins without a jump. With ms 1800 and by 2 it leans to 2 at
 * 450 and to -2 at 1350.
 */
const wobble = (ms: number, by: number): Key[] => [
  [0, 0, 'sineInOut'],
  [ms / 4, by, 'sineInOut'],
  [ms * 0.75, -by, 'sineInOut'],
  [ms, 0],
];

export function giftBox() {
  const { idle, play1, play2, play3 } = boxTimes;
  // The hearts leave at 120, the moment the squash below is at its flattest. Their heights come
  // from a remainder, not from chance, and end 150 to 199 up.
  const spray = swarm(8, heartPiece, i => [
    {
      x: way(120, play1, 0, (i - 4.5) * 20, 'circOut'),
      y: way(120, play1, -60, -150 - ((i * 37) % 70), 'quintOut'),
      ...both(way(120, 400, 0.3, 0.8)),
    },
    shownFor(120, play1),
  ]);
  const squash: Key[] = [
    [0, 1, 'sineInOut'],
    [120, 0.82, 'backOut'],
    [360, 1.06, 'sineInOut'],
    [play1, 1],
  ];
  // Lid and gifts move together. A larger y is lower, so the gifts keep 26 to 30 below the lid's
  // offset: in play3 the lid moves between -26 and -38 and the gifts between 0 and -8.
  const lifted = (ms: number, from: number, to: number, tilt: number): Bones => ({
    lid: { y: pulse(ms, from, to), rotation: wobble(ms, tilt) },
    gifts: { y: pulse(ms, from + 26, to + 30) },
  });
  // Gifts and hearts are listed before box and lid, so the box covers them until they rise out of
  // it. The swarm needs slots in each clip, spray.slots in play1 and spray.unseen in the other
  // three, or the hearts would stand still in view.
  return assemble(
    [-70, -120, 140, 130],
    [
      { name: 'ground', drawing: boxPart(shadow(0, 2, 68, 12)) },
      {
        name: 'gifts',
        drawing: boxPart(
          present(-24, -52, 0.36, '#3fb8ff', -12) +
            present(26, -52, 0.34, '#8f5fff', 12) +
            heart(0, -76, 15, '#ffd76a'),
        ),
      },
      ...spray.pieces,
      { name: 'box', drawing: boxPart(boxBody(boxTone)) },
      { name: 'lid', drawing: boxPart(boxLid(boxTone)) },
    ],
    [
      clip('idle', idle, { lid: { y: pulse(idle, 0, -2) } }, { gifts: hidden, ...spray.unseen }),
      clip('play2', play2, lifted(play2, -6, -18, 2), spray.unseen),
      clip(
        'play1',
        play1,
        {
          box: { scaleY: squash },
          lid: {
            y: [
              [0, 0, 'sineInOut'],
              [120, 12, 'quintOut'],
              [460, -72, 'sineInOut'],
              [play1, -10],
            ],
            rotation: pulse(play1, 0, -16),
          },
          gifts: { y: pulse(play1, 26, -10) },
          ...spray.bones,
        },
        spray.slots,
      ),
      clip('play3', play3, { ...lifted(play3, -26, -38, 4), box: { scaleY: pulse(play3, 1, 1.05) } }, spray.unseen),
    ],
  );
}

export function giftBoxLight() {
  // One strength for each clip in boxTimes. The names have to match, because the cast in shine
  // hides a missing one from the type check. The 0 leaves the idle box unlit.
  const strengths = { idle: 0, play2: 0.3, play1: 0.9, play3: 0.6 };
  // With strength 0.9, play1 takes the light between 0.18 and 0.54 and the stars between 0 and
  // 0.99.
  const shine = ([name, ms]: [string, number]): Clip => {
    const strength = strengths[name as keyof typeof strengths];
    return clip(
      name,
      ms,
      { stars: { rotation: turn(ms, 60), ...both(pulse(ms, 0.8, 1.1)) } },
      { light: { alpha: pulse(ms, strength * 0.2, strength * 0.6) }, stars: { alpha: pulse(ms, 0, strength * 1.1) } },
    );
  };
  // Frame, clip names and lengths are those of giftBox, so both can play in step, one over the
  // other.
  return assemble(
    [-70, -120, 140, 130],
    [
      { name: 'light', drawing: light('#ffb52e', 150), y: -76 },
      { name: 'stars', drawing: stars('#ffd76a', 190), y: -70 },
    ],
    Object.entries(boxTimes).map(shine),
  );
}

/** The chest of a party's tier, when it can be opened: "play1" to "play5". */
export function readyChest() {
  const ms = 900;
  // These names serve for the pieces and also tell each clip which four other chests to hide.
  const tiers = times(5, i => `chest${i + 1}`);
  const halo = drawing(110, 110, oval(55, 55, 40, 40, '#ffb52e59'));
  return assemble(
    [-34, -34, 68, 68],
    [
      { name: 'halo', drawing: halo },
      { name: 'rays', drawing: rays('#ffd24d', 124) },
      ...tiers.map((name, i) => ({ name, drawing: chest(i + 1) })),
    ],
    tiers.map((own, i) =>
      clip(
        `play${i + 1}`,
        ms,
        { rays: { rotation: turn(ms, 360 / 14) }, [own]: { rotation: wobble(ms, 9), ...both(pulse(ms, 1, 1.16)) } },
        Object.fromEntries(tiers.filter(name => name !== own).map(name => [name, hidden])),
      ),
    ),
  );
}
