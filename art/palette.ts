/** The colours of the game. */
export const colour = {
  ink: '#4a2c6d',
  soft: '#8a6fb0',
  paper: '#fffaff',
  mist: '#f3eaff',
  line: '#dcc8f7',
  lilac: '#d9c6ff',
  grape: '#7c4dff',
  rose: '#ff5fa2',
  sky: '#3fc1ff',
  gold: '#ffb82e',
  mint: '#2fcf9a',
  red: '#ff3355',
  grey: '#b3adc2',
  night: '#2a1a4f',
  white: '#ffffff',
};

/** Frames and names of goods: grey, green, blue, purple, orange, red, pink. */
export const quality = ['#b9b4c7', '#5fd08a', '#4fb2ff', '#b06bff', '#ff9f3d', '#ff5470', '#ff7fd0'];

/** Chips of equipment, by their type. */
export const chipTones = ['#9b6bff', '#ffb02e', '#2fc48d', '#2fa8f5'];

/** Light, main and dark tone of what shines: buttons, ribbons, bars. */
export const gloss = {
  rose: ['#ff9cc8', '#ff4f97', '#d42f78'],
  gold: ['#ffe184', '#ffab1f', '#d97f00'],
  grape: ['#b79bff', '#7646ff', '#4f24c9'],
  sky: ['#8fe0ff', '#22aef5', '#0d82c4'],
  mint: ['#8bf0c9', '#25c48d', '#12946a'],
  grey: ['#dcd8e6', '#b3adc2', '#8f889f'],
  /** Quiet, but alive: what can't be done now has no colour at all. */
  lilac: ['#d3c3fc', '#967cdd', '#6b51b3'],
} as const;
export type Gloss = keyof typeof gloss;

const parts = (hex: string) => [1, 3, 5].map(i => Number.parseInt(hex.slice(i, i + 2), 16));
const join = (values: number[]) =>
  `#${values
    .map(v =>
      Math.round(Math.max(0, Math.min(255, v)))
        .toString(16)
        .padStart(2, '0'),
    )
    .join('')}`;

/** From a towards b, by t from 0 to 1. */
export const mix = (a: string, b: string, t: number) => {
  const to = parts(b);
  return join(parts(a).map((v, i) => v + (to[i] - v) * t));
};

/** Lighter above 0, darker below, as far as 1 and −1. */
export const shade = (hex: string, by: number) => mix(hex, by < 0 ? '#000000' : '#ffffff', Math.abs(by));

/** The shadow of a colour: deeper and a little cooler, never dirty. */
export const deep = (hex: string, by = 0.25) => mix(hex, '#3a1466', by);

/** With an opacity from 0 to 1. */
export const veil = (hex: string, opacity: number) =>
  `${hex}${Math.round(opacity * 255)
    .toString(16)
    .padStart(2, '0')}`;
