/** What moves in the sky over the city. */
import type { Key } from '../../src/engine';
import { across, circle, down, drawing, group, path, radial, random, rect, stroke, times } from '../drawing';
import { veil } from '../palette';
import { sparkle } from '../shapes';
import type { Skeleton } from './figure';
import { assemble, type Bones, both, clip, type Piece, pulse, repeated, turn } from './things';

/** Beams that search the evening sky, from below the horizon. */
export function searchlights(): Skeleton {
  const beam = drawing(
    150,
    760,
    path('M66 760 L10 0 H140 L84 760Z', down('#ffffff00', veil('#cfc0ff', 0.28), veil('#fff3d0', 0.6))),
    { scale: 0.5 },
  );
  const sweep = (from: number, to: number): Key[] => pulse(14000, from, to);
  const parts: Piece[] = [
    { name: 'left', drawing: beam, x: -210 },
    { name: 'right', drawing: beam, x: 190 },
  ].map(part => ({ ...part, lighter: true }));
  const made = assemble([-360, -840, 720, 840], parts, [
    clip(
      'play',
      14000,
      { left: { rotation: sweep(-26, 16) }, right: { rotation: sweep(24, -22) } },
      {
        left: { alpha: pulse(14000, 0.5, 0.9) },
        right: { alpha: pulse(14000, 0.9, 0.5) },
      },
    ),
  ]);
  // Half of the beam's 760, upwards: its narrow lower end now sits on the bone, and the beam turns
  // about that end instead of its middle. The slots exist only once `assemble` has run.
  for (const slot of made.file.slots) Object.values(slot.skins)[0].y = -380;
  return made;
}

const skyTime = 36_000;

const bird = drawing(34, 16, stroke('M2 4 Q10 0 17 12 Q24 0 32 4', '#3b2a78', 3.5));
const balloon = drawing(
  84,
  112,
  path(
    'M42 2 C72 2 84 30 78 50 C74 64 60 74 54 84 H30 C24 74 10 64 6 50 C0 30 12 2 42 2Z',
    down('#ffd0e6', '#ff6fae'),
  ) +
    path(
      'M42 2 C56 2 62 30 58 50 C56 64 50 76 48 84 H36 C34 76 28 64 26 50 C22 30 28 2 42 2Z',
      down('#fff6e0', '#ffd27f'),
    ) +
    stroke('M31 84 L35 96 M53 84 L49 96', '#7a4a36', 2) +
    rect(32, 95, 20, 14, down('#c98a5a', '#8a5a3a'), 4),
);
const meteor = drawing(150, 10, path('M0 5 L138 1 Q150 5 138 9Z', across('#ffffff00', '#ffffff')));
/**
 * 16 sparks at 22.5 degrees make the full circle, long and short in turn. The longest reaches 66 +
 * 4 = 70 from the centre, which fits the 75 to the edge.
 */
const firework = (tone: string) => {
  const sparks = times(16, i => {
    const far = i % 2 ? 50 : 66;
    const spark = stroke(`M0 20 V${far - 12}`, tone, 3) + circle(0, far, 4, '#ffffff');
    return group(`translate(75 75) rotate(${i * 22.5})`, spark);
  });
  return drawing(150, 150, sparks.join(''));
};

/** Stays at its first value until its time has come. */
const once = (at: number, ms: number, from: number, to: number): Key[] => [
  [0, from],
  [at, from, 'quintOut'],
  [at + ms, to],
];
/**
 * `ms` must be more than 120, or the full light would end before it is reached. flash(26_000, 900)
 * is bright from 26,060 to 26,450 and gone at 26,900.
 */
const flash = (at: number, ms: number): Key[] => [
  [0, 0],
  [at, 0],
  [at + 60, 1],
  [at + ms / 2, 1],
  [at + ms, 0],
];

/** A flock, a balloon, a falling star and, far off, fireworks: something always happens in the sky. */
export function skyLife(): Skeleton {
  // A wedge with bird 2 in the lead at x -48, while birds 0 and 4 start at -100 and -116. All wait
  // left of the box, which begins at 0.
  const flock = times(5, i => ({ name: `bird${i}`, x: -40 - Math.abs(i - 2) * 30 - i * 4, y: 430 + (i - 2) * 17 }));
  const shots = [
    { name: 'gold', x: 210, y: 560, tone: '#ffd76a', at: 19_000 },
    { name: 'rose', x: 330, y: 510, tone: '#ff9cd8', at: 19_900 },
    { name: 'sky', x: 270, y: 590, tone: '#8fe0ff', at: 20_800 },
  ];
  const parts: Piece[] = [
    { name: 'balloon', drawing: balloon, x: 780, y: 470, scale: 0.8 },
    ...flock.map(place => ({ ...place, drawing: bird })),
    { name: 'meteor', drawing: meteor, x: 560, y: 130, lighter: true },
    ...shots.map(({ name, x, y, tone }) => ({ name, drawing: firework(tone), x, y, lighter: true })),
  ];
  // 960 takes even the last bird from -116 to 844, beyond the right edge at 720. The 34 wing beats
  // of 450 ms make 15,300 ms, so they outlast the crossing.
  const flight: Bones[string] = {
    x: [
      [0, 0],
      [15_000, 960],
    ],
    y: [
      [0, 0, 'sineInOut'],
      [7500, -70, 'sineInOut'],
      [15_000, -20],
    ],
    scaleY: repeated(34, pulse(450, 1, -0.4)),
  };
  // The balloon goes from 780 to -100, and both places are outside the box, so its return to the
  // start is not seen. The meteor's 155.5 degrees is the direction of its path, 330 to the left
  // and 150 down; change one and the other must follow.
  const moves: Bones = {
    balloon: { x: turn(skyTime, -880), y: repeated(4, pulse(skyTime / 4, 0, -26)) },
    meteor: { x: once(26_000, 900, 0, -330), y: once(26_000, 900, 0, 150), rotation: [[0, 155.5]] },
    ...Object.fromEntries(flock.map(({ name }) => [name, flight])),
    ...Object.fromEntries(shots.map(({ name, at }) => [name, both(once(at, 1300, 0.1, 1))])),
  };
  // These times have to match those in `moves`: the meteor is lit just while it flies, and a
  // firework, full-grown after 1300 ms, is gone after 1500.
  const lights = {
    meteor: flash(26_000, 900),
    ...Object.fromEntries(shots.map(({ name, at }) => [name, flash(at, 1500)])),
  };
  const slots = Object.fromEntries(Object.entries(lights).map(([name, alpha]) => [name, { alpha }]));
  return assemble([0, 0, 720, 700], parts, [clip('idle', skyTime, moves, slots)]);
}

/** What only the night shows. */
export function nightStars(): Skeleton {
  const next = random('night');
  const star = drawing(24, 24, sparkle(12, 12, 11));
  const moon = drawing(
    130,
    130,
    circle(65, 65, 64, radial('#fff6d066', '#fff6d000')) +
      path('M74 24 A42 42 0 1 0 106 84 A36 36 0 0 1 74 24Z', down('#fffdf0', '#ffe3a0')),
  );
  const ms = 12_000;
  const stars = times(26, i => {
    const place = { x: next() * 720, y: 90 + next() * 420, scale: 0.25 + next() * 0.55 };
    // 3, 4 or 5 blinks, of 4000, 3000 or 2400 ms. Each count fills the 12,000 ms exactly, so no
    // star is cut off in the middle of a blink.
    const blinks = 3 + (i % 3);
    return { name: `star${i}`, drawing: star, ...place, alpha: repeated(blinks, pulse(ms / blinks, 0.25, 1)) };
  });
  const slots = Object.fromEntries(stars.map(({ name, alpha }) => [name, { alpha }]));
  return assemble(
    [0, 0, 720, 560],
    [...stars, { name: 'moon', drawing: moon, x: 572, y: 338 }],
    [clip('idle', ms, {}, slots)],
  );
}
