/** What lies over the two halves of a fight, and its verdict. */
import { hpBar } from '../../../src/Modules/CardFight/enums';
import {
  across,
  circle,
  down,
  drawing,
  fade,
  group,
  icon,
  outlined,
  oval,
  path,
  radial,
  random,
  rect,
  stroke,
  text,
  times,
} from '../../drawing';
import { type Effect, polar } from '../../films';
import { colour, deep, type Gloss, gloss, veil } from '../../palette';
import { all, twinkle } from '../../shapes';

const { PI } = Math;

/** The outline of a comic's bang. */
const spikes = (count: number, outer: number, inner: number) =>
  `M${times(count * 2, i => polar((i * PI) / count, i % 2 ? inner : outer * (1 - ((i * 7) % 5) * 0.06))).join('L')}Z`;

// Bars

const { width, height } = hpBar;
/**
 * The bed and the rim are 14 larger than the bar, which thus starts at (7, 7) in both. The bed
 * shows 4 around it.
 */
export const barBed = () => drawing(width + 14, height + 14, rect(3, 3, width + 8, height + 8, '#150a33', 12));
/**
 * Nine ticks divide the bar into tenths. They run from height to height + 7, the lowest 7 units of
 * the bar.
 */
export const barRim = () =>
  drawing(
    width + 14,
    height + 14,
    stroke(times(9, i => `M${7 + ((i + 1) * width) / 10} ${height} v7`).join(' '), '#150a3366', 2) +
      rect(5, 5, width + 4, height + 4, 'none', 9, outlined('#150a33', 6)) +
      rect(2, 2, width + 10, height + 10, 'none', 12, outlined('#e9dcff', 2.5)),
  );
/**
 * The colour runs 2 past both sides, so the ends of the picture are as full as its middle when it
 * is stretched.
 */
export const barFill = (...tones: string[]) =>
  drawing(24, height, rect(-2, 0, 28, height, down(...tones)) + rect(-2, 3, 28, 5, '#ffffff66'), { grid: '1,2,1,2' });

/**
 * The light line of 3 over the dark one of 7 leaves an outline of 2.
 */
export const markPin = () =>
  drawing(
    18,
    52,
    stroke('M9 3 V40', '#150a33', 7) + stroke('M9 3 V40', '#ffe56d', 3) + path('M1 50 L9 36 17 50Z', '#ffe56d'),
  );
export const headFrame = () => drawing(118, 118, rect(3, 3, 112, 112, 'none', 20, outlined(gloss.rose[0], 5)));

export const bossPlate = () =>
  drawing(720, 112, rect(6, 2, 660, 104, across('#2a1a4fe6', '#7a1a58f2'), 22, outlined('#ff9cc8', 2.5)));

/** The player's desk, behind which the figure stands. */
export const desk = () =>
  drawing(
    720,
    170,
    rect(0, 22, 720, 148, down('#27308a', '#170f45')) +
      path('M0 12 Q360 -8 720 12 V32 Q360 12 0 32Z', down('#e6f6ff', '#5fb8f5')) +
      rect(0, 26, 720, 34, down('#5fd0ff59', '#5fd0ff00')),
  );

// The line between the halves

const edge = 'M-10 38 L730 158';
/**
 * The line starts and ends 10 outside the picture, so its ends stay hidden. Rose lies 7 above it
 * for the opponent's half, sky 7 below for the player's.
 */
export const divide = () =>
  drawing(
    720,
    200,
    stroke(edge, '#150a33', 26) +
      group('translate(0 -7)', stroke(edge, gloss.rose[1], 7)) +
      group('translate(0 7)', stroke(edge, gloss.sky[1], 7)),
  );
/**
 * Follows the same line as the divide, but with numbers of its own, so both have to be changed
 * together.
 */
export function spark() {
  const next = random('spark');
  // 38 points at steps of 20 go from x -10 to 730. The line falls by 120 over 740, which makes
  // 3.243 a step and ends at 158. Odd points swing below it and even ones above, by up to 13.
  const zigzag = `M${times(38, i => `${i * 20 - 10} ${(38 + i * 3.243 + (i % 2 ? 1 : -1) * next() * 13).toFixed(1)}`).join('L')}`;
  // From wide and faint to narrow and white, which makes the line glow.
  return drawing(
    720,
    200,
    stroke(zigzag, '#ffe9a833', 26) + stroke(zigzag, '#ffe56d99', 9) + stroke(zigzag, '#ffffff', 3.5),
  );
}
/**
 * The star is drawn around (0, 0) and moved to the middle. Its points are uneven by a fixed
 * pattern that shortens some by up to 24 %, so it needs no chance.
 */
export const versus = () =>
  drawing(
    170,
    170,
    group(
      'translate(85 85)',
      circle(0, 0, 85, radial('#ffe9a8cc', '#ffe9a800')) +
        path(spikes(11, 76, 50), across(gloss.sky[1], gloss.grape[1], gloss.rose[1]), outlined('#ffffff', 4)) +
        group('skewX(-10)', text(0, 23, 'PK', 64, down('#ffffff', '#ffd23d'), { rim: '#4a1a6d', rimWidth: 11 })),
    ),
  );

// Words and blows

/** With its tail to the right or, mirrored, to the left. */
export function bubble(tone: Gloss, toRight: boolean) {
  // The tail points to the lower right, at (412, 150).
  const shape =
    'M54 10 H334 Q378 10 378 54 V104 L412 150 356 146 Q346 154 330 154 H54 Q10 154 10 110 V54 Q10 10 54 10Z';
  // The shadow is the same shape, 7 lower, and has to come first.
  const svg =
    group('translate(0 7)', path(shape, veil(colour.night, 0.4))) +
    path(shape, down('#ffffff', '#ffffff 60', '#f0e8ff'), outlined(gloss[tone][1], 6));
  // Mirrored about the picture's width of 420. This works because the bubble holds no words, which
  // would be reversed too.
  return drawing(420, 170, toRight ? svg : group('translate(420 0) scale(-1 1)', svg));
}

/** Lines that rush towards who speaks. */
export const aura = () =>
  drawing(
    760,
    760,
    group(
      'translate(380 380)',
      circle(0, 0, 300, radial('#ffffffb3', '#fff1b866 55', '#fff1b800')) +
        all(36, i =>
          group(
            `rotate(${i * 10 + ((i * 7) % 5)})`,
            path(
              `M0 ${-150 - ((i * 37) % 70)} L${-5 - (i % 3) * 4} -378 H${5 + (i % 3) * 4}Z`,
              down('#ffffff00', '#ffffffd9 45'),
            ),
          ),
        ),
    ),
    { scale: 1 },
  );

/** A remark on its way upwards. */
export const remark = (tone: Gloss) =>
  drawing(
    130,
    300,
    path('M14 66 L65 298 116 66Z', down('#ffffff', veil(gloss[tone][0], 0.8), veil(gloss[tone][1], 0))) +
      group('translate(65 66)', path(spikes(9, 62, 42), gloss[tone][1], outlined('#ffffff', 5)) + twinkle(0, 0, 34)),
  );

/** Darkens a half of the screen, whose upper edge falls by so much. */
export const gloom = (slope: number) =>
  drawing(144, 138, path(`M0 0 L144 ${slope / 5} V138 H0Z`, down('#150a38c4', '#150a38b3')));

export const flash = () => drawing(72, 64, oval(36, 32, 60, 32, radial('#ffffffe6', '#ff5f8a99 55', '#ff5f8a00')));

/**
 * n runs from 1 to 4. Another number finds no tone, and spreading the missing gloss throws.
 */
export const heart = (n: number) =>
  drawing(
    44,
    42,
    path(
      'M22 38 C-10 16 8 -6 22 11 C36 -6 54 16 22 38Z',
      down(...gloss[(['rose', 'gold', 'sky', 'mint'] as const)[n - 1]]),
      outlined('#ffffff', 2.5),
    ),
  );

export const bang =
  (tone: string, sound: string): Effect =>
  (t, w) => {
    // One size for each fifth of the time: small at 0, largest at 0.2, then settling to 0.98 at
    // 0.8. The list has five entries, so t has to stay below 0.9.
    const size = [0.62, 1, 0.92, 0.95, 0.98][Math.round(t * 5)];
    // The points reach w - 2, which leaves room for the outline. A smaller pale star lies inside.
    const star =
      path(spikes(12, w - 2, w * 0.55), tone, outlined('#ffffff', 1.6)) +
      path(spikes(12, w * 0.72, w * 0.42), radial('#ffffff', '#fff1a8'));
    const word = text(0, w * 0.2, sound, w * 0.56, tone, { rim: deep(tone, 0.7), rimWidth: 4 });
    // Half transparent once t passes 0.7. The turn starts at -14 degrees and has come to -2.8 at t
    // = 0.8.
    return fade(t > 0.7 ? 0.5 : 1, group(`scale(${size}) rotate(${t * 14 - 14})`, star + word));
  };

/** Things that are knocked out of somebody, from a little left of the middle. */
export const scatter =
  (...things: string[]): Effect =>
  (t, w, h) => {
    // Fast at first, then slower: almost half the way is done at t = 0.2, and 0.875 of it at 0.5.
    const out = 1 - (1 - t) ** 3;
    return all(11, i => {
      // Eleven steps of 0.571 make a full circle, so the count and the angle belong together. The
      // things fly between 0.4 and 0.7 of w.
      const [x, y] = polar(i * 0.571, out * w * (0.4 + ((i * 3) % 4) * 0.1));
      // Starts at half size, is full by t = 0.17 and shrinks again from 0.75 to nothing at 1.
      const size = (12 + (i % 3) * 3) * Math.min(1, 0.5 + 3 * t, 4 * (1 - t));
      // The start lies a little left of and above the middle. The term with t * t pulls things
      // down ever faster, and neighbours turn in opposite directions.
      const spot = `translate(${x - w * 0.14} ${(y - h * 0.16 + t * t * h * 0.4).toFixed(1)}) rotate(${(i % 2 ? 90 : -90) * t})`;
      // The things are used in turn, so at least one has to be given.
      return group(spot, icon(things[i % things.length], -size / 2, -size / 2, size));
    });
  };

// The verdict

export const verdict = () =>
  drawing(
    720,
    520,
    rect(0, 8, 720, 504, down('#45239a', '#22134f 45', '#190d3f')) +
      oval(360, 20, 380, 130, radial('#b08bff80', '#b08bff00')) +
      [4, 510].map(y => rect(0, y, 720, 6, across('#ffd76a33', '#fff3b0', '#ffd76a33'))).join('') +
      all(10, i => twinkle(i % 2 ? 682 - (i % 3) * 12 : 34 + (i % 3) * 10, 60 + i * 44, 6 + (i % 3) * 3, '#d9c6ff66')),
  );
