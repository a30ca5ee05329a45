/** Text colours by quality, for dark and for light backgrounds; -1 is for names of players, 0 for all else. */
const colors: Record<number, [dark: string, light: string]> = {
  [-1]: ['#83db0f', '#2e9500'],
  0: ['#ffffff', '#343c4f'],
  1: ['#16b37a', '#0eae37'],
  2: ['#66b2ff', '#098cf0'],
  3: ['#d943ff', '#bc47e3'],
  4: ['#ffce6f', '#ef7203'],
  5: ['#fe5970', '#ee0a0a'],
  6: ['#ff579e', '#f30abf'],
};

/** `type` 1: on a dark background. */
export function chatColor(color = 0, type = 0): string {
  const [dark, light] = colors[color] ?? colors[0];
  return type ? dark : light;
}
