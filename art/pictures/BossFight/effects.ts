/** What flies, bursts and glows in a boss fight. */
import { circle, down, fade, group, icon, outlined, oval, path, radial, stroke, times } from '../../drawing';
import { type Effect, fading, outwards, polar, wave } from '../../films';
import { veil } from '../../palette';
import { all, turned, twinkle } from '../../shapes';

const note = path(
  'M11 5 L29 1 V22 A6 5 0 1 1 25 17 V9 L15 11.5 V26 A6 5 0 1 1 11 21Z',
  down('#a8f4ff', '#3f9fff'),
  outlined('#ffffff', 1.5),
);

/** An icon of the set, but for the note: the set's is black, and lost in a dark room. */
export const token = (name: string, x: number, y: number, size: number) =>
  name === 'note' ? group(`translate(${x} ${y}) scale(${size / 32})`, note) : icon(name, x, y, size);

/** A comic-strip star, from which things fly apart. */
export const impact =
  (tone: string, thing: string): Effect =>
  (t, w) => {
    const size = w * (0.34 + 0.3 * outwards(t));
    const points = times(20, i => polar((i * Math.PI) / 10, size * (i % 2 ? 0.45 : 1 - (i % 4) * 0.1)).join(' '));
    const things = times(7, i => {
      const [x, y] = polar(i * 0.9 + 0.4, w * (0.3 + 0.54 * outwards(t)));
      return turned(x, y, i * 9 - 27, token(thing, -14, -14, 28));
    });
    const flash =
      t < 0.5 ? path(`M${points.join(' L')}Z`, radial('#ffffff', veil(tone, 0.9 - t)), outlined('#ffffff', 2)) : '';
    return flash + fading(t, things.join(''));
  };

/** Rings that run over the floor. */
export const shockwave: Effect = (t, w, h) =>
  fading(
    t,
    all(3, i => {
      const r = w * outwards(t) * (0.95 - i * 0.22) + 4;
      return oval(0, 0, r, (r * h) / w, 'none', outlined(['#ffffff', '#ffd76a', '#ff7fb0'][i], 7 * (1 - t) + 1));
    }),
  );

/** Arcs of sound that travel to the right from the left edge. */
export const soundWaves: Effect = (t, w, h) =>
  all(4, i => {
    const part = t * 1.5 - i * 0.14;
    if (part <= 0 || part >= 1) return '';
    const [x, r] = [(part * 1.8 - 0.95) * w, h * (0.2 + part * 0.7)];
    const arc = `M${x} ${-r} q${r * 0.7} ${r} 0 ${2 * r}`;
    return fading(part, stroke(arc, i % 2 ? '#ff7fd0' : '#5fe0ff', 9) + stroke(arc, '#ffffff', 3));
  });

/** A shaft of light from above, with things that rise in it. */
export const shaft =
  (tone: string, thing: string): Effect =>
  (t, w, h) => {
    const strength = Math.sin((t * 0.9 + 0.08) * Math.PI);
    const things = times(6, i => icon(thing, ((i * 53) % 100) - 64, h * (0.7 - ((t + i / 6) % 1) * 1.2), 26));
    return (
      path(
        `M${-w * 0.25} ${-h} H${w * 0.25} L${w * 0.9} ${h * 0.86} H${-w * 0.9}Z`,
        down(veil(tone, 0), veil(tone, 0.6 * strength)),
      ) +
      oval(0, h * 0.86, w * 0.9, h * 0.1, veil(tone, 0.6 * strength), outlined(veil('#ffffff', strength))) +
      fade(+strength.toFixed(2), things.join(''))
    );
  };

/** The little ghost over somebody who has fainted. */
export const ghost: Effect = t =>
  group(
    `translate(0 ${-4 - wave(t) * 12}) rotate(${Math.sin(t * 2 * Math.PI) * 7})`,
    oval(0, -32, 14, 4, 'none', outlined('#ffe14d')) +
      path('M-20 -2 C-20 -32 20 -32 20 -2 C20 22 4 24 6 44 C-14 34 -20 18 -20 -2Z', down('#ffffff', '#d0e4ffb0')) +
      stroke('M-12 -8 l7 6 m0 -6 l-7 6 M5 -8 l7 6 m0 -6 l-7 6', '#5a4a8f', 2) +
      oval(0, 7, 3, 4, '#ff8fb0'),
  );

/** The streaks in which the holder vanishes and appears. */
export const blink: Effect = (t, w, h) =>
  fading(
    t,
    oval(0, 0, w * (0.9 - t * 0.5), h * 0.9, radial('#fffbe0e6', '#ffd76a00')) +
      all(5, i => stroke(`M${(i - 2) * 9} ${h * 0.6 - t * h * (0.6 + (i % 2) * 0.4)} v${-h * 0.5}`, '#fff3b0', 1.2)) +
      twinkle(0, -h * t * 0.6, 12) +
      circle(0, 0, 2, '#ffffff'),
  );

/** With an empty last frame, on which it may rest. */
export const vanishing =
  (effect: Effect): Effect =>
  (t, w, h) =>
    t > 0.9 ? '' : effect(t, w, h);
