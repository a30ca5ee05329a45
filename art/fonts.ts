/** Bitmap fonts: numbers with a style of their own for each place. */
import { type Drawing, down, drawing, text } from './drawing';
import { deep, gloss, shade } from './palette';

interface Extras {
  /** Makes each cell wider by this much, for fonts whose letters the game sets closer together. */
  tight?: number;
  /** Characters that stand for a word. */
  words?: Record<string, string>;
}

const characters = '0123456789+-x×*/%.,:()LvVIPk万亿兆级阶星';
const narrow: Record<string, number> = {
  '.': 0.3,
  ',': 0.3,
  ':': 0.3,
  '(': 0.36,
  ')': 0.36,
  '/': 0.4,
  '-': 0.42,
  I: 0.34,
  '%': 0.94,
  V: 0.62,
  P: 0.64,
};
const widthOf = (character: string) => narrow[character] ?? (character.charCodeAt(0) > 0x2e80 ? 1 : 0.58);

/** A bitmap font, painted from light to dark. */
export function digits(size: number, light: string, dark: string, rim: string, { tight = 0, words = {} }: Extras = {}) {
  const edge = Math.max(3, size / 6);
  const glyph = (character: string) => {
    const shown = words[character] ?? character;
    const width = [...shown].reduce((sum, c) => sum + widthOf(c), 0) * size + edge * 0.8 + tight;
    const y = size * 0.98;
    return drawing(
      width,
      size * 1.26,
      text(width / 2, y + size * 0.05, shown, size, deep(rim, 0.4), { rim: deep(rim, 0.4), rimWidth: edge }) +
        text(width / 2, y, shown, size, down(light, dark), { rim, rimWidth: edge }),
    );
  };
  return () =>
    Object.fromEntries([...characters, ...Object.keys(words)].map(character => [character, glyph(character)]));
}

/** Big words with a rim and a shine, for titles and results. */
export function wordPicture(words: string, tone: keyof typeof gloss = 'gold', size = 64): Drawing {
  const [light, main, dark] = gloss[tone];
  const width = [...words].reduce((sum, c) => sum + widthOf(c), 0) * size * 1.04 + size * 0.5;
  const y = size * 1.06;
  const rim = deep(dark, 0.35);
  return drawing(
    Math.round(width),
    Math.round(size * 1.5),
    text(width / 2, y + size * 0.08, words, size, rim, { rim: deep(dark, 0.6), rimWidth: size * 0.3 }) +
      text(width / 2, y, words, size, '#fff', { rim: '#ffffff', rimWidth: size * 0.26 }) +
      text(width / 2, y, words, size, down('#ffffff', shade(light, 0.2), main), { rim, rimWidth: size * 0.13 }),
  );
}
