/** Glitter, fireworks and other things that the gifts' animations share. */
import {
  across,
  circle,
  type Drawing,
  down,
  drawing,
  group,
  outlined,
  path,
  radial,
  random,
  rect,
  times,
} from '../../drawing';
import { wordPicture } from '../../fonts';
import { type Gloss, shade, veil } from '../../palette';
import { all, roundHeart, sparkle } from '../../shapes';
import { type Actor, curve, during, move, sway } from '../../skeletons/acts';
import { light } from '../../skeletons/things';
import { star } from './gifts';

/** The stage, seen from where the animations play. */
export const stageBox: [number, number, number, number] = [-360, -620, 720, 1280];

export const glint = (tone = '#ffffff') =>
  drawing(
    48,
    48,
    circle(24, 24, 12, radial(veil(tone, 0.8), veil(tone, 0))) +
      path('M24 1 Q25 23 47 24 Q25 25 24 47 Q23 25 1 24 Q23 23 24 1Z', tone),
  );
/**
 * The undefined keeps the star's default gold while an outline is added.
 */
export const goldStar = () => drawing(48, 48, star(24, 25, 21, undefined, outlined('#fff6c2', 2)));
export const smallHeart = (tone = '#ff5fa2') =>
  drawing(48, 48, roundHeart(24, 24, 21, down(shade(tone, 0.5), tone), outlined('#ffffff', 4)));
/** Its head is on the right. */
export const streak = (tone: string) => drawing(200, 8, rect(0, 0, 200, 8, across(veil(tone, 0), tone, '#ffffff'), 4));

/**
 * `more` is spread last and can replace what is set here. A scale given there is taken as it is,
 * without the doubling.
 */
export const halo = (tone: string, scale: number, more: Actor = {}): Actor => ({
  piece: light(tone, 100),
  scale: scale * 2,
  lighter: true,
  ...more,
});

/** Colours the whole stage, from top to bottom. It reaches beyond it, so that its soft edge is never seen. */
export const sky = (...tones: string[]): Actor => ({
  piece: drawing(32, 128, rect(0, 0, 32, 128, down(...tones))),
  y: 20,
  scaleX: 26,
  scaleY: 10.4,
});

/** Stars that twinkle in the upper part of the stage. */
export function starfield(ms: number, count: number, bottom: number): Actor[] {
  // Seeded by the count, so two skies with the same count draw from the same seed. The order of
  // the calls below matters too: a new one in between shifts the values that follow.
  const next = random(`stars ${count}`);
  return times(count, () => ({
    piece: glint(),
    x: next() * 700 - 350,
    y: next() * (bottom + 600) - 600,
    scale: sway(0, ms, 700 + next() * 900, 0.15, 0.35 + next() * 0.5),
  }));
}

interface Spray {
  at: number;
  count: number;
  /**
   * The farthest a piece can get before its fall is added. Pieces stop between half of this and
   * the whole.
   */
  reach: number;
  ms?: number;
  /** How far they sink meanwhile. */
  fall?: number;
  size?: number;
}

/** Pieces that fly apart. */
export function spray(pieces: Drawing[], { at, count, reach, ms = 1000, fall = 80, size = 1 }: Spray): Actor[] {
  const next = random(`spray ${at} ${count}`);
  // Fast at first and then slowing down: after half of the time a piece has covered 0.875 of its
  // way.
  const flown = (part: number) => 1 - (1 - part) ** 3;
  return times(count, i => {
    // Each piece gets its own slice of the circle and a random angle within it, so they spread all
    // round without clumping. With 22 pieces a slice is about 16 degrees.
    const [angle, far] = [((i + next()) / count) * 2 * Math.PI, reach * (0.5 + next() * 0.5)];
    // The fall grows with the square of the time, so it is hardly seen at first: halfway it is 20
    // of the default 80. Pieces fade during the last 40 percent of their flight.
    return {
      piece: pieces[i % pieces.length],
      x: curve(at, at + ms, part => Math.cos(angle) * far * flown(part), 6),
      y: curve(at, at + ms, part => Math.sin(angle) * far * flown(part) + fall * part ** 2, 6),
      rotation: move(at, at + ms, 0, next() * 240 - 120),
      scale: size * (0.55 + next() * 0.55),
      alpha: during(at, at + ms, 60, ms * 0.4),
    };
  });
}

/** Pieces that sink through the upper stage, each for a while between `from` and `to`. */
export function shower(pieces: Drawing[], from: number, to: number, count: number): Actor[] {
  const next = random(`shower ${from}`);
  const ms = 1500;
  return times(count, i => {
    // Starts are spread so that the last piece is gone by `to`. This needs at least 1500 ms
    // between `from` and `to`, since with less the later pieces would start before `from`.
    const [at, x, y] = [from + (i / count) * (to - from - ms), next() * 700 - 350, next() * 600 - 640];
    return {
      piece: pieces[i % pieces.length],
      x: sway(at, at + ms, ms, x, x + 30),
      y: move(at, at + ms, y, y + 520),
      rotation: move(at, at + ms, 0, next() * 360 - 180),
      scale: 0.4 + next() * 0.5,
      alpha: during(at, at + ms, 200, 500),
    };
  });
}

const chrysanthemum = (tone: string) =>
  drawing(
    240,
    240,
    all(20, i => {
      // Long and short rays take turns, with tips 112 and 90 units away from the middle.
      const tip = i % 2 ? 30 : 8;
      // A wedge that is pointed 24 units from the middle and 6 wide at its tip, where the colour
      // is strongest. It fades towards the middle.
      const trail = `<path d="M120 96 L117 ${tip} H123Z" fill="${down(tone, veil(tone, 0))}"/>`;
      return group(
        `rotate(${i * 18} 120 120)`,
        trail + circle(120, tip, 7, radial(tone, veil(tone, 0))) + circle(120, tip, 2.8, '#ffffff'),
      );
    }),
  );

/** It climbs, and bursts at `at`. */
export function firework(at: number, x: number, y: number, tone: string, size = 1.4): Actor {
  // The sparks spread quickly, sink by up to 36 and fade in the second half of their 1100 ms.
  const opening = (scale: number, rotation: number): Actor => ({
    piece: chrysanthemum(tone),
    lighter: true,
    rotation,
    y: curve(at, at + 1100, part => 36 * part ** 2, 4),
    scale: move(at, at + 1100, 0.1, scale, 'quintOut'),
    alpha: during(at, at + 1100, 40, 550),
  });
  // The climb takes the 320 ms before the burst, so `at` should not be smaller than that. Turned
  // by -90 degrees, the streak has its head on top. It is 120 long at this scale and stops 50
  // below, so its head arrives at the point of the burst.
  const climb: Actor = {
    piece: streak(tone),
    lighter: true,
    rotation: -90,
    scale: 0.6,
    y: move(at - 320, at, 380, 50),
    alpha: during(at - 320, at, 100, 40),
  };
  // The inner flower is turned by 9 degrees, half of the 18 between two rays, so its rays fall
  // into the gaps of the outer one.
  return {
    x,
    y,
    children: [
      climb,
      halo(tone, size * 1.3, { alpha: during(at, at + 500, 40, 440, 0.8) }),
      opening(size, 0),
      opening(size * 0.6, 9),
    ],
  };
}

/**
 * The ring starts to brighten at 88 of its radius of 100, and dividing by 88 makes that part end
 * at `reach`. A reach of 520 gives a final scale of about 5.9.
 */
export const shockwave = (at: number, tone: string, reach: number, more: Actor = {}): Actor => ({
  piece: drawing(
    200,
    200,
    circle(100, 100, 100, radial(`${veil(tone, 0)} 68`, `${veil(tone, 0.5)} 88`, '#ffffff 91', `${veil(tone, 0)} 96`)),
  ),
  lighter: true,
  scale: move(at, at + 800, 0.1, reach / 88, 'quintOut'),
  alpha: during(at, at + 700, 30, 600),
  ...more,
});

/** The name of a great gift slams in between two lines of light. */
export function headline(words: string, tone: Gloss, from: number, to: number, y: number): Actor {
  const line = drawing(300, 12, rect(0, 4, 280, 4, across('#ffe18400', '#ffe184')) + sparkle(288, 6, 6, '#ffffff'));
  // The side flips both the drawing and the way it comes from. The left wing slides from -420 to
  // -150, and its bright end then stops about 15 short of the star in the middle.
  const wing = (side: number): Actor => ({
    piece: line,
    scaleX: side * 0.9,
    y: 78,
    x: move(from, from + 500, -side * 420, -side * 150, 'quintOut'),
  });
  // The words land after 380 ms with a slight overshoot, and the glint starts to cross them at
  // 400. It needs until 1100, so `to` should lie later than that.
  return {
    y,
    alpha: during(from, to, 120, 300),
    children: [
      wing(1),
      wing(-1),
      { piece: goldStar(), y: 78, scale: 0.7 },
      { piece: wordPicture(words, tone, 92), scale: move(from, from + 380, 2.4, 1, 'backOut') },
      {
        piece: glint(),
        x: move(from + 400, from + 1100, -190, 190, 'sineInOut'),
        y: -32,
        scale: 1.6,
        rotation: move(from, to, 0, 360),
        alpha: during(from + 400, from + 1100),
      },
    ],
  };
}
