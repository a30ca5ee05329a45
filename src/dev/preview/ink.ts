import type { Rect } from '../../engine';

/** The part of a letter's box that even a thin one fills. */
const leastInk = 0.04;

/** Tells from two pictures of a screen, with and without its texts, how much the writing stands out. */
export class Ink {
  constructor(
    private written: ImageData,
    private blank: ImageData,
  ) {}

  /** Between the strokes or the rim of a letter and what lies behind them: from 1 (none) to 21 (black on white). */
  contrast(letter: Rect): number {
    const { width, height } = this.written;
    const contrasts: number[] = [];
    for (let y = Math.max(0, Math.round(letter.y)); y < Math.min(height, letter.bottom); y++) {
      for (let x = Math.max(0, Math.round(letter.x)); x < Math.min(width, letter.right); x++) {
        const at = 4 * (y * width + x);
        contrasts.push(ratio(brightness(this.written.data, at), brightness(this.blank.data, at)));
      }
    }
    return contrasts.sort((a, b) => b - a)[Math.floor(contrasts.length * leastInk)] ?? 1;
  }
}

const linear = Array.from({ length: 256 }, (_, value) => (value / 255) ** 2.2);

const brightness = (channels: ArrayLike<number>, at = 0) =>
  0.2126 * linear[channels[at]] + 0.7152 * linear[channels[at + 1]] + 0.0722 * linear[channels[at + 2]];

const ratio = (a: number, b: number) => (Math.max(a, b) + 0.05) / (Math.min(a, b) + 0.05);

/** Between two colours; NaN unless both are written as "#rrggbb". */
export function contrastOf(a: string, b: string): number {
  const channels = (color: string) => [1, 3, 5].map(i => Number.parseInt(color.slice(i, i + 2), 16));
  return ratio(brightness(channels(a)), brightness(channels(b)));
}
