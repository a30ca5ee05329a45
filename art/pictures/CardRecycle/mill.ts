/** The mill that grinds things to dust, and the moments in which they fall apart. */
import {
  across,
  circle,
  type Drawing,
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
  times,
} from '../../drawing';
import { gloss } from '../../palette';
import { all, sparkle } from '../../shapes';
import { type Act, type Actor, curve, during, move, play, speedUp, sway } from '../../skeletons/acts';
import { light, picture, ring } from '../../skeletons/things';
import { brassRim, cardTones, deepBrass, dustBlue, fragment, gear, gold, jar, mote } from './things';

const enamel = across('#35bfae', '#a5f7e2 24', '#4fd8c0 60', '#1f9a9a');
const enamelRim = outlined('#156f7a');
/**
 * Drops and flying grains walk through these by index and start over after the last, so a tone can
 * be added or removed without touching them.
 */
const dustTones = [dustBlue, '#ffffff', '#ff9cc8', '#8fe0ff', gold];

/**
 * Three strokes along one way, each narrower than the one before. The dark one shows 2.5 on either
 * side of the brass, as wide as the brass rim elsewhere, and the pale one makes the shine.
 */
const pipe = (way: string) => stroke(way, '#a8620f', 31) + stroke(way, '#f5b23d', 26) + stroke(way, '#ffe9a8', 9);

const hopper = () =>
  path(
    'M72 62 L132 128 V146 H188 V128 L248 62Z',
    across(gloss.rose[1], '#ffc2dd 28', gloss.rose[2]),
    outlined('#a82462'),
  ) +
  sparkle(160, 100, 17, '#fff6c9') +
  sparkle(128, 88, 7, '#ffffffcc') +
  sparkle(192, 88, 7, '#ffffffcc') +
  rect(62, 50, 196, 20, deepBrass, 10, brassRim) +
  rect(120, 128, 80, 16, deepBrass, 6, brassRim);

/**
 * The dial has no needle, because that moves and is an actor of its own in running. Its hub is
 * placed there at the same 312, 134; move both together.
 */
const gauge = () =>
  rect(306, 150, 12, 36, deepBrass, 0, brassRim) +
  circle(312, 134, 29, deepBrass, brassRim) +
  circle(312, 134, 22, '#fffaff') +
  stroke('M297 140 A16 16 0 0 1 312 118', gloss.mint[1], 5) +
  stroke('M316 118.5 A16 16 0 0 1 327 140', gloss.rose[1], 5);

/**
 * The rivets sit at a radius of 76, midway between the opening of 68 and the brass edge of 84.
 * Swirl, glow and glint are laid over this middle, 160, 244, by running.
 */
const porthole = () =>
  circle(160, 250, 86, '#0f5f6a59') +
  circle(160, 244, 84, deepBrass, brassRim) +
  all(12, i => group(`rotate(${i * 30} 160 244)`, circle(160, 168, 3.5, '#fff9e0', outlined('#c47f1a', 1.5)))) +
  circle(160, 244, 68, radial('#8a4fe8', '#3a1f8a 60', '#1f1142'), brassRim);

/**
 * The still part of the mill. The case is painted over the pipe's beginning and the tops of the
 * feet, and hopper and porthole go on last. The five dark sockets, 32 apart from 96, must match
 * the lamps in running.
 */
const body = () =>
  drawing(
    440,
    400,
    oval(220, 392, 210, 8, '#2a1a4f4d') +
      pipe('M270 194 H346 Q374 194 374 220') +
      path('M356 216 H392 L386 242 H362Z', deepBrass, brassRim) +
      gauge() +
      [62, 218].map(x => path(`M${x} 360 h40 l8 34 h-56Z`, down('#4f24c9', '#8a5be6'), outlined('#35188f'))).join('') +
      rect(40, 138, 240, 234, enamel, 52, enamelRim) +
      rect(272, 174, 16, 40, deepBrass, 5, brassRim) +
      stroke('M56 214 V194 Q56 158 92 154', '#ffffffb3', 6) +
      rect(34, 340, 252, 34, down('#9a75ff', '#5a2fd0'), 15, outlined('#35188f')) +
      all(5, i => circle(96 + i * 32, 357, 8, '#2a1a4f', outlined(gold, 2))) +
      hopper() +
      porthole(),
  );

const swirl = () => {
  const arm = (tone: string) =>
    path('M0 0 C6 -26 40 -34 58 -6 C40 -20 16 -16 0 0Z', tone) + sparkle(42, 16, 7) + circle(24, -42, 2.5, '#ffffff');
  const arms = ['#ff9cc8', gold, '#8fe0ff', '#d9c6ff'].map((tone, i) => group(`rotate(${i * 90})`, arm(tone)));
  return drawing(132, 132, group('translate(66 66)', arms.join('')));
};

const glint = () => drawing(132, 132, stroke('M16 56 A52 52 0 0 1 56 16', '#ffffff99', 7));
/**
 * The lower half of the drawing is left empty so that the hub, at 4, 20, is the exact middle about
 * which the needle turns.
 */
const needle = () => drawing(8, 40, path('M4 1 L7 20 H1Z', '#4a2c6d') + circle(4, 20, 4, '#4a2c6d'));

/** A place in the drawing of the body, seen from the mill's foot. */
const inBody = (x: number, y: number) => ({ x: x - 220, y: y - 400 });

/** One turn of its wheels, with these things in its hopper. */
function running(ms: number, feed: Drawing[]): Act {
  const isFed = feed.length > 0;
  // The act repeats, so a wheel has to end looking as it began. The swirl has four different
  // colours and needs whole turns. The small gear gets by with one and a half: eight teeth and
  // four holes look the same after 180 degrees.
  const turns = (degrees: number) => move(0, ms, 0, degrees);
  // Made for four things: they hang at 94, 138, 182 and 226, inside the hopper's rim, which ends
  // at 258. A fifth would float beside it. The outer two hang lower, and neighbours bob in
  // opposite directions.
  const hovering = feed.map((piece, i): Actor => {
    const { x, y } = inBody(94 + i * 44, i % 3 ? 14 : 28);
    const [from, to] = i % 2 ? [y - 6, y + 6] : [y + 6, y - 6];
    return { piece, x, y: sway(0, ms, ms / 2, from, to), rotation: i * 16 - 24, scale: 0.9 };
  });
  const drops = times(isFed ? 12 : 3, (i): Actor => {
    // Spreads the starts so that the last drop, which falls for 700, lands just as the act ends
    // and none is cut off by the repeat. When idle, 9000 long, the three start at 0, 4150 and
    // 8300.
    const from = (i * (ms - 700)) / (isFed ? 11 : 2);
    const { x, y } = inBody(368 + (i % 3) * 6, 240);
    const piece = mote(dustTones[i % dustTones.length]);
    return { piece, x, y: move(from, from + 700, y, y + 92), alpha: during(from, from + 700, 100), scale: 0.7 };
  });
  const lamps = times(5, (i): Actor => {
    // A lamp is lit for half the act, and the next follows an eighth later. The fifth begins at
    // 4/8 and ends at 8/8, so the chase closes with the act.
    const alpha = during((i * ms) / 8, ((i + 4) * ms) / 8, ms / 8);
    return { piece: light(gold, 40), ...inBody(96 + i * 32, 357), alpha, lighter: true };
  });
  // Listed from back to front. The gears stick out from behind the case, and the feed lies before
  // the body so that the hopper hides its lower part. The drops come after the jar, or its glass
  // would cover them.
  const actors: Actor[] = [
    { piece: gear(54, 10, '#ffc24d'), ...inBody(44, 178), rotation: turns(360) },
    { piece: gear(36, 8, '#ff8fbd'), ...inBody(24, 258), rotation: turns(-540) },
    ...(isFed ? [{ piece: light(gold), ...inBody(160, 44), scaleY: 0.6, lighter: true }, ...hovering] : []),
    { piece: body(), ...inBody(220, 200) },
    { piece: swirl(), ...inBody(160, 244), rotation: turns(-720) },
    { piece: light(gold), ...inBody(160, 244), scale: sway(0, ms, ms / 2, 0.3, isFed ? 0.8 : 0.4), lighter: true },
    { piece: glint(), ...inBody(160, 244) },
    { piece: needle(), ...inBody(312, 134), rotation: isFed ? sway(0, ms, 300, 50, 80) : sway(0, ms, 2000, -70, -50) },
    ...lamps,
    { piece: jar(dustBlue, false), ...inBody(374, 326) },
    ...drops,
  ];
  return { ms, actors };
}

/** Its origin is at its foot. */
const mill = (feed: Drawing[]) => play([-240, -420, 460, 420], { idle: running(9000, []), fed: running(2400, feed) });

export const fragmentMill = () => mill(cardTones.map(fragment));
export const scrapMill = () =>
  mill(['headphone', 'studio-microphone', 'radio', 'video-camera'].map(name => picture(name, 76)));

/** Grains that fly apart from the middle. */
function scatter(count: number, from: number, to: number, reach: number, size = 1): Actor[] {
  // Seeded with the count: the same number of grains flies the same way each time.
  const next = random(count);
  return times(count, i => {
    // Steps of 2.4 radians, about 137.5 degrees, keep successive grains well apart without chance.
    // The distance is between 35 and 100 percent of the reach: 45.5 to 130 for a reach of 130.
    const [angle, far] = [i * 2.4, reach * (0.35 + 0.65 * next())];
    // Fast at first, then slowing: halfway through the time a grain has covered 1 - 0.5 ** 3 =
    // 0.875 of its way.
    const out = (end: number) => curve(from, to, part => end * (1 - (1 - part) ** 3), 6);
    const [x, y] = [out(far * Math.cos(angle)), out(far * Math.sin(angle))];
    const piece = mote(dustTones[i % dustTones.length]);
    return { piece, x, y, scale: size * (0.5 + next() * 0.8), alpha: during(from, to, 60, 400) };
  });
}

/** As large as an item. */
export const crumble = () =>
  play([-90, -90, 180, 180], {
    crumble: {
      ms: 1500,
      actors: [
        { piece: light(gold), scale: move(0, 300, 0.9, 0.3), alpha: move(0, 300, 1, 0), lighter: true },
        ...scatter(22, 0, 1500, 130, 0.55),
      ],
    },
  });

/** Glass shows best against the dark. */
const dusk = () => drawing(200, 200, circle(100, 100, 100, radial('#5a2fc0', '#3a1f8ae6 55', '#3a1f8a00')));

/** Fragments circle inwards and burst; a jar stays. */
export function whirl() {
  // The moment on which the act hinges: the fragments arrive, the grains and the jar set out. The
  // flashes start 60 earlier to hide the change.
  const burst = 700;
  // The outer actor turns while its child slides along x to the middle, and the two together make
  // a spiral. The starting distances are 220, 264 and 308 in turn.
  const circling = times(12, (i): Actor => {
    const shard = { piece: fragment(cardTones[i % 4]), x: speedUp(0, burst, 220 + (i % 3) * 44, 0) };
    return {
      rotation: speedUp(0, burst, i * 30, i * 30 + 260),
      alpha: during(0, burst, 120, 60),
      children: [{ ...shard, scale: speedUp(0, burst, 1.5, 0.4), rotation: 90 }],
    };
  });
  const flash = (piece: Actor['piece'], size: number): Actor => {
    const alpha = during(burst - 60, burst + 500, 60, 400);
    return { piece, scale: move(burst - 60, burst + 500, 0.4, size), alpha, lighter: true };
  };
  // The violet light fades in the same 200 in which the dark disc appears behind the jar. Neither
  // disc nor jar fades again, so both are left when the grains are gone.
  const actors: Actor[] = [
    { piece: light('#b79bff'), scale: move(0, burst, 0.4, 2.2), alpha: move(burst, burst + 200, 1, 0), lighter: true },
    { piece: dusk(), scale: 2.2, alpha: move(burst, burst + 200, 0, 1) },
    ...circling,
    ...scatter(40, burst, 2400, 380),
    { piece: { ...jar(dustBlue), scale: 4 }, scale: move(burst, burst + 400, 0, 2.3, 'backOut') },
    flash(light(gold), 4),
    flash(ring(gold), 3.6),
  ];
  return play([-340, -340, 680, 680], { whirl: { ms: 2400, actors } });
}
