/** The streamers of quality R: one thing in their hands, and a place. */
import { circle, down, outlined, oval, path, radial, random, rect, stroke, text, times } from '../../../drawing';
import { all, at, iconAt } from '../../../shapes';
import { type Portrait, strewn, wall } from '../portrait';

/**
 * The two digits added to `tone` are its opacity, so it has to be a colour of six hex digits. The
 * glow is wider than the sign and fades to nothing at its edge.
 */
const neon = (x: number, y: number, words: string, tone: string, turn = 0) =>
  at(
    x,
    y,
    oval(0, 0, 95, 60, radial(`${tone}99`, `${tone}00`)) +
      rect(-54, -24, 108, 48, '#1a1040', 12, outlined(tone, 4)) +
      text(0, 9, words, 24, '#ffffff', { rim: tone, rimWidth: 3 }),
    1,
    turn,
  );

/** Seen from below. */
const umbrella =
  all(
    8,
    i =>
      at(
        0,
        0,
        path('M0 0 L-62 -150 Q0 -132 62 -150Z', i % 2 ? '#fff7d6' : '#ffd95e', outlined('#e8a92e', 2.5)),
        1,
        i * 45,
      ) + at(0, 0, circle(62, -150, 5, '#ff8fbd'), 1, i * 45),
  ) + circle(0, 0, 140, radial('#d9862866', '#d9862800'));

function nightTown() {
  // One generator serves the whole town, and each house draws 25 numbers from it: one for its
  // roof, then one per window, lit or not. An additional draw would change the houses after it.
  const next = random('rain');
  return all(8, i => {
    // Eight houses, 66 wide with gaps of 6, go from -285 to 285 and so cover the stage. Roofs lie
    // between 190 and 380; at 500 tall, even the highest house reaches 690, below the street's
    // upper edge at 660.
    const [x, top] = [-285 + i * 72, 190 + next() * 190];
    const windows = times(24, k =>
      next() < 0.45 ? rect(x + 10 + (k % 3) * 18, top + 16 + Math.floor(k / 3) * 34, 11, 16, '#ffe08acc', 2) : '',
    );
    return rect(x, top, 66, 500, down(i % 2 ? '#27357f' : '#1d2766', '#151a4d'), 4) + windows.join('');
  });
}

const drop = path('M0 -12 C5 -3 8 1 8 5 A8 8 0 0 1 -8 5 C-8 1 -5 -3 0 -12Z', down('#e6f7ff', '#6cc4ff'));

const note = (tone: string) => oval(-9, 16, 12, 9, tone) + stroke('M1 15 V-24 C4 -12 20 -14 17 2', tone, 5);

/**
 * The umbrella is in two layers: its roof lies behind the head in `behind`, in the figure's
 * coordinates, while the handle is held by the arm on the right, in the hand's coordinates. That
 * forearm points to 16 - 160 = -144 degrees, up and inwards, which brings the hand close to
 * shoulder height. A change to this arm moves the handle only, so the roof has to follow.
 */
export const xiaoyu: Portrait = {
  motto: '凌晨两点的电台',
  look: { extra: 'headphones' },
  tilt: -6,
  left: [24, -8],
  right: [16, -160, stroke('M8 -70 L-4 44 q-3 24 -22 20 q-12 -4 -9 -18', '#b8743a', 8)],
  behind: at(48, 150, umbrella, 1, 12),
  aura: oval(0, 908, 190, 24, '#8fd4ff66') + oval(0, 908, 140, 15, 'none', outlined('#ffffffaa', 2.5)),
  front:
    strewn('drops', 9, (_, chance) => at(0, 0, drop, 0.7 + chance * 0.6), 150) +
    at(-146, 250, note('#ffe08a'), 1, -12) +
    at(-128, 110, note('#ff9ac2'), 0.7, 10) +
    iconAt('radio', 150, 860, 110, 4),
  setting:
    wall('#24307e', '#4a62c4', '#8a86dd') +
    circle(-150, 70, 130, radial('#bfe0ff88', '#bfe0ff00')) +
    nightTown() +
    rect(-280, 660, 560, 120, down('#3a4aa8', '#1b2160')) +
    all(7, i => oval(-230 + i * 78, 690 + (i % 3) * 26, 34, 5, i % 2 ? '#ffe08a77' : '#ff9ac277')) +
    neon(-180, 440, 'ON AIR', '#ff5fa2', -5) +
    neon(190, 520, '24H', '#3fe0c0', 4) +
    strewn('rain', 70, () => stroke('M0 0 l-9 34', '#dff1ff77', 2.2)),
};

const gamepad =
  path(
    'M-34 -26 H34 C56 -26 66 22 54 32 C44 38 32 18 24 14 H-24 C-32 18 -44 38 -54 32 C-66 22 -56 -26 -34 -26Z',
    down('#ffffff', '#cfd0f0'),
    outlined('#3a2a6e'),
  ) +
  stroke('M-42 -6 H-22 M-32 -16 V4', '#3a2a6e', 7) +
  ['#ff4f6e', '#22aef5', '#25c48d', '#ffab1f']
    .map((tone, i) => at(32, -6, circle(0, -10, 5, tone), 1, i * 90))
    .join('');

const monitor = (x: number, y: number, tone: string, shows: string, turn: number) =>
  at(
    x,
    y,
    oval(0, 0, 130, 100, radial(`${tone}77`, `${tone}00`)) +
      rect(-8, 40, 16, 34, '#120c33') +
      rect(-72, -50, 144, 98, down(tone, '#2a1a6f'), 9, outlined('#120c33', 7)) +
      iconAt(shows, 0, 4, 58) +
      rect(-58, -40, 70, 7, '#7dff9a', 3),
    1,
    turn,
  );

/**
 * The head turns within the leaning figure, so it ends up -2 + 6 = 4 degrees to the right. The
 * right forearm is at 20 + 158 = 178 degrees, almost straight up, which lifts the gamepad to the
 * shoulder.
 */
export const akai: Portrait = {
  motto: '嘴强王者解说',
  look: { extra: 'headphones', accent: '#3fe0c0' },
  tilt: 6,
  lean: -2,
  left: [36, -96],
  right: [20, 158, at(-16, -30, gamepad, 1, -14)],
  onHead: stroke('M-78 36 Q-72 80 -32 80', '#2a1a4f', 5) + oval(-30, 80, 10, 7, '#2a1a4f'),
  front:
    at(140, 178, text(0, 0, '666', 44, '#fff36b', { rim: '#c2410c', rimWidth: 9 }), 1, -14) +
    iconAt('high-voltage', -124, 110, 56, 12) +
    iconAt('trophy', -150, 858, 104, -4) +
    iconAt('cup-with-straw', 150, 866, 96, 4),
  setting:
    wall('#150d45', '#3a1a8a', '#12709a') +
    stroke(times(11, i => `M${-275 + i * 55} -60 V620 M-280 ${-40 + i * 62} H280`).join(' '), '#6a5cff44', 2) +
    circle(0, 180, 190, radial('#3fe0c0aa', '#3fe0c000')) +
    monitor(-170, 230, '#ff5fa2', 'crossed-swords', -6) +
    monitor(178, 60, '#22aef5', 'trophy', 6) +
    monitor(-176, 520, '#22aef5', 'rocket', 0) +
    monitor(176, 520, '#ff9f3d', 'fire', 0) +
    neon(-170, 10, 'WIN!', '#ffab1f', -6) +
    rect(-280, 592, 560, 190, down('#241466', '#0e0930')) +
    stroke('M-280 594 H280', '#3fe0c0', 6) +
    all(48, i => {
      // The colour changes after four keys and a row has 16, so the rows start alike and the
      // colours stand in columns.
      const tone = ['#ff5fa2', '#ffd76a', '#3fe0c0', '#8f7bff'][Math.floor(i / 4) % 4];
      return rect(-258 + (i % 16) * 33, 622 + Math.floor(i / 16) * 26, 26, 18, `${tone}99`, 4);
    }),
};
