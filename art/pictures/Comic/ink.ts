/** The marks of a comic: frames, dots, lines of speed, noises and balloons. */
import { clip, crop, drawing, outlined, oval, path, random, rect, stroke, text, times } from '../../drawing';
import { all, at } from '../../shapes';

export const ink = '#241a3c';
export const inked = (width = 4) => outlined(ink, width);

/** A framed picture; its left and right edge may lean, by so much at the top. */
export function panel(width: number, height: number, content: string, [left, right] = [0, 0]) {
  const inset = (lean: number) => 4 + Math.max(0, lean);
  const shape = `M${inset(left)} 4 H${width - inset(-right)} L${width - inset(right)} ${height - 4} H${inset(-left)}Z`;
  const picture = clip(path(shape, '#000'), crop(0, 0, width, height, content));
  return drawing(width, height, picture + path(shape, 'none', inked(7)), { scale: 1.5 });
}

/** Printer's dots, which grow from one height to the other. */
export function dots(width: number, from: number, to: number, tone: string, largest = 9) {
  const rows = Math.round(Math.abs(to - from) / 9);
  const row = (i: number) => `M${(i % 2) * 8} ${from + ((to - from) * i) / rows} H${width + 8}`;
  return all(rows + 1, i => stroke(row(i), tone, 1 + (largest * i) / rows, 'stroke-dasharray="0.01 16"'));
}

/** Lines that rush towards a point, and leave room around it. */
export function rush(x: number, y: number, room: number, tone: string) {
  const next = random(x + y);
  const line = (width: number) => path(`M0 ${-room * (1 + next() * 0.6)} L${-width} -700 H${width}Z`, tone);
  return all(56, i => at(x, y, line(3 + next() * 10), 1, (i + next()) * (360 / 56)));
}

export const noise = (x: number, y: number, words: string, size: number, tone: string, turn = -10) =>
  at(
    x,
    y,
    text(0, 0, words, size, '#ffffff', { rim: '#ffffff', rimWidth: size * 0.32 }) +
      text(0, 0, words, size, tone, { rim: ink, rimWidth: size * 0.16 }),
    1,
    turn,
  );

/** Its tail lies within a corner, so that it keeps its shape. */
export function balloon(side: 'left' | 'right') {
  const shape = path(
    'M48 3 H112 A45 45 0 0 1 112 93 H62 Q60 108 67 118 Q42 110 38 92 A45 45 0 0 1 48 3Z',
    '#ffffff',
    inked(),
  );
  return drawing(160, 122, side === 'left' ? shape : `<g transform="translate(160 0) scale(-1 1)">${shape}</g>`);
}

export function shout() {
  const next = random('shout');
  const point = (i: number) => {
    const [angle, reach] = [(i * Math.PI) / 16, i % 2 ? 0.76 : 0.9 + next() * 0.09];
    return `${180 + 178 * reach * Math.cos(angle)} ${115 + 113 * reach * Math.sin(angle)}`;
  };
  return drawing(
    360,
    230,
    path(`M${times(32, point).join('L')}Z`, '#fff36b', inked(5)) + oval(180, 115, 124, 74, '#fffbd0'),
  );
}

export const captionBox = () => drawing(64, 64, rect(8, 8, 55, 55, ink) + rect(2, 2, 54, 54, '#ffe9a0', 0, inked()));

export const paper = () =>
  drawing(720, 1280, rect(0, 0, 720, 1280, '#fff8ea') + dots(720, 260, 0, '#ffdcc8') + dots(720, 960, 1280, '#e6d6f7'));
