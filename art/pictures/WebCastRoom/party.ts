/** What a party brings into any room. */
import { circle, down, drawing, group, outlined, oval, radial, random, rect, stroke } from '../../drawing';
import { veil } from '../../palette';
import { all, glow, sparkle } from '../../shapes';

const tones = ['#ff6fc4', '#ffd76a', '#5fd8ff', '#a98bff'];

/** Dims the room, and leaves the streamer's place in the light. */
export const night = () =>
  drawing(
    720,
    1280,
    rect(0, 0, 720, 1280, down('#1c0b52d9', '#3a1480a6 45', '#5a1a7a73')) +
      oval(360, 1040, 400, 130, radial('#ff8fd0a6', '#ff8fd04d 55', '#ff8fd000')),
    { scale: 0.3 },
  );

/** Specks of light that a mirror ball throws on the walls. Only light is added, so what is black is unseen. */
export function specks(which: number) {
  const next = random(`specks ${which}`);
  const speck = (i: number) => {
    const [x, y, size] = [30 + next() * 740, 40 + next() * 860, 9 + next() * 13];
    return (
      glow(x, y, size * 2.2, tones[(i + which) % 4], 0.4) +
      oval(x, y, size, size * 0.7, veil(tones[(i + which) % 4], 0.75))
    );
  };
  return drawing(800, 940, rect(0, 0, 800, 940, '#000000') + all(34, speck), { scale: 0.4 });
}

const radius = 44;

export function mirrorBall() {
  const middle = 330;
  const shade = ['#ffffff', '#d7c6ff', '#9f8bff', '#ffb3dc', '#8fdcff'];
  const next = random('ball');
  const row = (j: number) => {
    const angle = ((j + 0.5) / 9 - 0.5) * Math.PI;
    const half = Math.cos(angle) * radius;
    const edge = (i: number) => Math.sin((i / 8 - 0.5) * Math.PI) * half;
    const [top, height] = [Math.sin(angle - Math.PI / 18) * radius, Math.cos(angle) * 15.4];
    return all(8, i => rect(edge(i), top, edge(i + 1) - edge(i) - 1, height - 1, shade[Math.floor(next() * 5)]));
  };
  return drawing(
    120,
    390,
    stroke(`M60 0 V${middle - radius}`, '#d9c6ff', 3) +
      glow(60, middle, 60, '#ffffff', 0.5) +
      circle(60, middle, radius + 1, '#4a2fa8', outlined('#ffffff', 2)) +
      group(`translate(60 ${middle})`, all(9, row)) +
      oval(46, middle - 20, 15, 10, '#ffffffb3') +
      sparkle(92, middle - 26, 15) +
      sparkle(30, middle + 30, 10),
  );
}
