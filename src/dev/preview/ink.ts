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
        const [ink, ground] = [this.written, this.blank].map(picture => brightness(picture, y * width + x) + 0.05);
        contrasts.push(Math.max(ink / ground, ground / ink));
      }
    }
    return contrasts.sort((a, b) => b - a)[Math.floor(contrasts.length * leastInk)] ?? 1;
  }
}

const linear = Array.from({ length: 256 }, (_, value) => (value / 255) ** 2.2);

const brightness = ({ data }: ImageData, pixel: number) =>
  0.2126 * linear[data[4 * pixel]] + 0.7152 * linear[data[4 * pixel + 1]] + 0.0722 * linear[data[4 * pixel + 2]];
