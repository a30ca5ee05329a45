/** The city's houses, and the people before them. */
import type { Key } from '../../src/engine';
import { beacons, building, buildingOf, turning, windowPiece, windowsOf } from '../buildings';
import {
  clip as cut,
  type Drawing,
  down,
  drawing,
  edged,
  group,
  icon,
  oval,
  path,
  place,
  rect,
  stroke,
  text,
  textWidth,
} from '../drawing';
import { skinTone } from '../figures/face';
import { headFront } from '../figures/figure';
import { hairBack } from '../figures/hair';
import type { Look } from '../figures/look';
import { deep, shade, veil } from '../palette';
import type { Skeleton } from './figure';
import { assemble, clip, light, type Piece, pulse, repeated, turn } from './things';

const off = { alpha: [[0, 0]] as Key[] };
const on = { alpha: [[0, 1]] as Key[] };

/** A lamp that is switched on and off. */
const switched = (...times: number[]): Key[] =>
  times.flatMap((ms, i): Key[] => [
    [ms, i % 2],
    [ms + 1, (i + 1) % 2],
  ]);

/** In the dark a house needs no fine lines. */
const coarse = (d: Drawing) => {
  // Drawn at 72 percent and enlarged again by the returned scale: a width of 200 becomes 144, and
  // 144 / 0.72 is 200. Drawing and scale belong together, so callers spread both into the piece.
  const part = 0.72;
  return { drawing: drawing(d.width * part, d.height * part, place(d, 0, 0, d.width * part)), scale: 1 / part };
};

/** Hangs on a closed house in place of its sign, and says when the house opens. */
function promise(words: string): Drawing {
  // The 58 are room for the lock, which takes 12 to 38, and for the margins. Words 100 wide give w
  // = 158 and a text centre of 93, so they run from 43 to 143.
  const w = textWidth(words, 20) + 58;
  return drawing(
    w,
    44,
    rect(2, 2, w - 4, 40, veil('#1b0f4a', 0.78), 20, edged('#b59bff', 2.5)) +
      icon('locked', 12, 9, 26) +
      text((w + 28) / 2, 29, words, 20, '#ffe9a8'),
  );
}

/**
 * A house; its origin is its top left corner, and it fills the box of its row. Closed features stay dark, "idle", and
 * say when they open.
 */
export function house(id: number, width: number, height: number, opening: string): Skeleton {
  const own = { ...buildingOf(id), width, height };
  const centre = { x: width / 2, y: height / 2 };
  const free = windowsOf(own)
    .filter(window => !window.isLit)
    .slice(0, 4);
  // Windows are given by their top left corner but pieces by their centre, hence the added halves.
  // A house with fewer than four unlit windows gets fewer pieces.
  const late = free.map(
    ({ x, y }, i): Piece => ({
      name: `window${i}`,
      drawing: windowPiece,
      x: x + windowPiece.width / 2,
      y: y + windowPiece.height / 2,
    }),
  );
  const beacon = beacons[own.crown];
  const top = turning[own.crown];
  // Later pieces lie in front: the lit house covers the dark one, and the late windows, the
  // turning part and the beacon come on top of it. The names are what the clips below use as keys.
  const pieces: Piece[] = [
    { name: 'dark', ...coarse(building(own, false)), ...centre },
    { name: 'promise', drawing: promise(opening), x: width / 2, y: height - 154 },
    { name: 'lit', drawing: building(own), ...centre },
    ...late,
    ...(top ? [{ name: 'turning', drawing: top.drawing, x: width / 2, y: top.y }] : []),
    ...(beacon
      ? [
          {
            name: 'beacon',
            drawing: light(beacon[3], 100),
            x: width / 2 + beacon[0],
            y: beacon[1],
            scale: beacon[2] / 100,
            lighter: true,
          },
        ]
      : []),
  ];
  const ms = 9000;
  const closed = ['dark', 'promise'];
  const dark = Object.fromEntries(pieces.map(({ name }) => [name, closed.includes(name) ? on : off]));
  // Each late window gets its own span: the first is on from 500 to 3900, the second from 2200 to
  // 5000, the third from 3900 to 6100 and the last from 5600 to 7200. All of them are dark again
  // before the 9000 ms are over. The beacon's three pulses of 3000 ms fill the clip exactly.
  const evening = {
    dark: off,
    promise: off,
    ...Object.fromEntries(late.map(({ name }, i) => [name, { alpha: switched(500 + i * 1700, 3900 + i * 1100) }])),
    ...(beacon && { beacon: { alpha: repeated(3, pulse(ms / 3, 0.35, 0.8)) } }),
  };
  // Eight keys, 180 ms apart, end at 1260 with full light, just inside the 1300 ms of `open`. A
  // longer list needs a longer clip.
  const flicker = [0, 0.9, 0.1, 0.1, 1, 0.3, 0.4, 1].map((alpha, i): Key => [i * 180, alpha]);
  // The four `play` clips differ only in name. `open` starts from the closed house and leaves
  // `dark` on, so there is something to see while the lit house in front flickers.
  return assemble([0, 0, width, height], pieces, [
    clip('idle', ms, {}, dark),
    ...['play', 'play1', 'play2', 'play3'].map(name =>
      clip(name, ms, top && { turning: { rotation: turn(ms) } }, evening),
    ),
    // The lights go on.
    clip('open', 1300, {}, { ...dark, promise: off, lit: { alpha: flicker } }),
  ]);
}

/**
 * From what a walker carries to the name of its icon. The type allows any string, so a new
 * `carries` needs an entry here.
 */
const bags: Record<string, string> = {
  phone: 'mobile-phone',
  tea: 'bubble-tea',
  balloon: 'balloon',
  shopping: 'shopping-bags',
};

interface Walker extends Look {
  carries?: keyof typeof bags;
  skirt?: boolean;
}

/** Passers-by. */
export const walkers: Walker[] = [
  {
    hair: 'bob',
    hairColor: '#ff9cc4',
    eye: '#d8437f',
    outfit: 'daily',
    main: '#ff8fbd',
    accent: '#ffe08a',
    skirt: true,
    carries: 'phone',
  },
  {
    man: true,
    hair: 'crop',
    hairColor: '#5a3f36',
    eye: '#6a5a9f',
    outfit: 'daily',
    main: '#4f8fe0',
    accent: '#3d3478',
    extra: 'headphones',
  },
  {
    hair: 'bun',
    hairColor: '#8a5a3a',
    eye: '#4f9a5c',
    outfit: 'daily',
    main: '#62c2a4',
    accent: '#ffffff',
    skirt: true,
    carries: 'tea',
  },
  {
    man: true,
    hair: 'curly',
    hairColor: '#e0a04c',
    eye: '#3f9f6f',
    outfit: 'daily',
    main: '#ffb35c',
    accent: '#5f4aa0',
    mood: 'laugh',
    carries: 'balloon',
  },
  {
    hair: 'bob',
    hairColor: '#6a5ad0',
    eye: '#3fa0d8',
    outfit: 'daily',
    main: '#b98cff',
    accent: '#ffd76a',
    skirt: true,
    extra: 'ribbon',
    carries: 'shopping',
  },
  {
    man: true,
    hair: 'slick',
    hairColor: '#2c2836',
    eye: '#6b5a7a',
    outfit: 'daily',
    main: '#f4efff',
    accent: '#3f4468',
    extra: 'glasses',
  },
];

/** What a walker holds in the front hand. A balloon floats ahead, clear of the face. */
function carried(thing: keyof typeof bags): Piece {
  if (thing !== 'balloon')
    return { name: 'thing', drawing: drawing(36, 36, icon(bags[thing], 0, 0, 36)), x: -20, y: -38 };
  // The string is drawn before the icon, so its upper end is hidden behind the balloon. With the
  // 80 by 128 picture centred on -54, -100, the lower end at 76, 126 comes to -18, -38, close to
  // where the other things are held, at -20, -38.
  const balloon = stroke('M76 126 Q30 110 24 44', '#ffffff', 2) + icon(bags[thing], 0, 0, 56);
  return { name: 'thing', drawing: drawing(80, 128, balloon), x: -54, y: -100 };
}

/** A small figure that walks: large head, short legs. Its origin is between its feet. */
export function walker(look: Walker): Skeleton {
  const skin = skinTone(look);
  const { main, accent, skirt, carries } = look;
  // Below a skirt the legs are bare, so they take the colour of the skin.
  const trousers = skirt ? skin : accent;
  const head = drawing(
    100,
    112,
    group(
      'translate(50 58) scale(.42)',
      cut(rect(-150, -160, 300, 300, '#000'), hairBack(look.hair, look.hairColor)) + headFront(look),
    ),
  );
  const body = drawing(
    48,
    52,
    path('M14 4 H34 Q42 6 42 16 L40 46 Q24 52 8 46 L6 16 Q6 6 14 4Z', down(shade(main, 0.2), main)) +
      (skirt ? path('M9 30 H39 L46 48 Q24 56 2 48Z', down(main, deep(main, 0.2))) : rect(9, 40, 30, 8, accent, 4)) +
      path('M18 4 L24 13 30 4Z', skin),
  );
  const leg = drawing(
    20,
    36,
    rect(5, 0, 10, 28, trousers, 5) + path('M3 25 H14 Q18 27 18 33 H3Z', skirt ? '#ffffff' : '#4a3c7a'),
  );
  const arm = drawing(16, 36, rect(3, 0, 10, 22, deep(main, 0.08), 5) + rect(4, 16, 8, 16, skin, 4));
  // From back to front: the far arm and leg are behind the body, and the front arm comes after the
  // thing, so the hand covers it.
  const parts: Piece[] = [
    { name: 'shadow', drawing: drawing(60, 12, oval(30, 6, 28, 5, veil('#2a1a4f', 0.35))) },
    { name: 'armBack', drawing: arm, x: 15, y: -64 },
    { name: 'legBack', drawing: leg, x: 7, y: -34 },
    { name: 'legFront', drawing: leg, x: -7, y: -34 },
    { name: 'body', drawing: body, x: 0, y: -52 },
    { name: 'head', drawing: head, x: 0, y: -76 },
    ...(carries ? [carried(carries)] : []),
    { name: 'armFront', drawing: arm, x: -16, y: -64 },
  ];
  const swing = (by: number): Key[] => [
    [0, 0, 'sineInOut'],
    [160, by, 'sineInOut'],
    [480, -by, 'sineInOut'],
    [640, 0],
  ];
  // Two lifts in each stride, at 160 and 480, the moments at which `swing` has the legs farthest
  // apart. Body, head, arms and thing share these keys; with different ones they would drift
  // apart.
  const bob: Key[] = [
    [0, 0, 'sineInOut'],
    [160, -4, 'sineInOut'],
    [320, 0, 'sineInOut'],
    [480, -4, 'sineInOut'],
    [640, 0],
  ];
  const made = assemble([-30, -130, 60, 130], parts, [
    clip('walk', 640, {
      legFront: { rotation: swing(26) },
      legBack: { rotation: swing(-26) },
      armFront: { rotation: swing(-24), y: bob },
      armBack: { rotation: swing(24), y: bob },
      body: { y: bob },
      head: { y: bob, rotation: swing(2) },
      thing: { y: bob },
    }),
    clip('idle', 2400, { head: { y: pulse(2400, 0, 1.5) }, body: { scaleY: pulse(2400, 1, 1.03) } }),
  ]);
  // Limbs hang from their joints, the head stands on its neck.
  for (const slot of made.file.slots) {
    // Limb pictures are 36 high, so moving their centre down by 16 puts the joint 2 below the top
    // edge, and they swing from there. The head, 112 high, goes up by 36, which leaves its lower
    // edge 20 below the neck. The other pieces keep their centre on the bone.
    const [own] = Object.values(slot.skins);
    if (/^(leg|arm)/.test(slot.name)) own.y = 16;
    if (slot.name === 'head') own.y = -36;
  }
  return made;
}
