/** Bitmap fonts: numbers with a style of their own for each place. */
import { type Drawing, down, drawing, text } from './drawing';
import { deep, gloss, shade } from './palette';

interface FontStyle {
  size: number;
  fill: readonly string[];
  rim: string;
  /** Letter spacing that the game takes off again; the cells are so much wider. */
  tight?: number;
  /** Characters that stand for a word. */
  words?: Record<string, string>;
}

const style = (size: number, light: string, dark: string, rim: string, more: Partial<FontStyle> = {}): FontStyle => ({
  size,
  fill: [light, dark],
  rim,
  ...more,
});

const styles: Record<string, FontStyle> = {
  mainui: style(28, '#fff6c2', '#ffbe3b', '#8a4a00'),
  CardFeatureNum: style(30, '#ffffff', '#d7c7ff', '#5a35b8'),
  BossGrayFont: style(44, '#ffffff', '#cfd3e6', '#4a4a6a', { tight: 7 }),
  BossRedFont: style(44, '#ffc2c2', '#ff3b52', '#7a0f26', { tight: 7 }),
  BossGreenFont: style(44, '#dcffd0', '#3fce6a', '#12662f', { tight: 7 }),
  BossCritFont: style(58, '#fff7a8', '#ff7a1f', '#8f1d00', { tight: 7, words: { k: '暴击' } }),
  SoulNum: style(30, '#ffe6f1', '#ff7fb5', '#a82560'),
  charm: style(34, '#fff0f7', '#ff8fc4', '#b0306e'),
  strength: style(34, '#fff3d0', '#ff9f3d', '#96470a'),
  LuxuryFnt: style(34, '#fffbe0', '#f2c14e', '#7a4c10'),
  DeluxeFnt: style(40, '#ffffff', '#ffcf5a', '#a3560a'),
  '1_Yellow': style(46, '#fffbc4', '#ffc61f', '#a35200'),
  '2_Orange': style(46, '#ffe6b8', '#ff8a1f', '#923400'),
  '3_Red': style(46, '#ffd0d0', '#ff4a5c', '#8a1230'),
  YellowOrange: style(50, '#fff59a', '#ff8f1f', '#9a3400'),
  t4: style(46, '#d8f4ff', '#2fa8f5', '#0b4f8a'),
  t5: style(46, '#ffd6ec', '#e0409f', '#7a1156'),
  card_stage: style(32, '#f3ebff', '#b98cff', '#5526a8'),
  TimerWithStart: style(90, '#ffffff', '#ffd04a', '#c2306e', { words: { k: '开始' } }),
  daily_num: style(30, '#ffffff', '#ffe9a8', '#c24a1f', { tight: 5 }),
  vipFont: style(34, '#fff8c9', '#ffb52e', '#8a3d00'),
  renqi: style(32, '#ffffff', '#ffc9e0', '#c22f72'),
  sgVip: style(30, '#ffe9b0', '#e09a2f', '#5f3208'),
  giftNum: style(54, '#fff9b8', '#ffb01f', '#d4337a'),
  WebCastFont: style(36, '#ffffff', '#a8e6ff', '#2a62c4'),
};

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

export const bitmapFonts = Object.keys(styles);

/** The characters of "res/Font/NAME.fnt". */
export function bitmapFont(path: string): Record<string, Drawing> | null {
  const font = styles[/^res\/Font\/(.+)\.fnt$/.exec(path)?.[1] ?? ''];
  if (!font) return null;
  const { size, fill, rim, tight = 0, words = {} } = font;
  const edge = Math.max(3, size / 6);
  const glyph = (character: string) => {
    const shown = words[character] ?? character;
    const width = [...shown].reduce((sum, c) => sum + widthOf(c), 0) * size + edge * 0.8 + tight;
    const y = size * 0.98;
    return drawing(
      width,
      size * 1.26,
      text(width / 2, y + size * 0.05, shown, size, deep(rim, 0.4), { rim: deep(rim, 0.4), rimWidth: edge }) +
        text(width / 2, y, shown, size, down(fill[0], fill[1]), { rim, rimWidth: edge }),
    );
  };
  return Object.fromEntries([...characters].map(character => [character, glyph(character)]));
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
