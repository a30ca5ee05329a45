/** Icons that the set lacks or that the game wants its own way, each on a square of 32. */
const coinEdge = '<circle cx="16" cy="17" r="14" fill="#c97a10"/><circle cx="16" cy="16" r="14" fill="#ffb52e"/>';
/**
 * Only the path data, so that each icon can give it a colour and size of its own. It is symmetric
 * about x = 16. The guild banner shrinks it to .65 and moves it by 5.6, which brings its middle
 * back to 16, since 16 × .65 + 5.6 = 16.
 */
const starShape = 'M16 6.6 L18.7 12.6 25.2 13.3 20.3 17.6 21.7 24 16 20.7 10.3 24 11.7 17.6 6.8 13.3 13.3 12.6Z';

/** A cut stone: outline, then its facets. */
const stone = (light: string, main: string, dark: string) =>
  `<path d="M8 5 H24 L30 13 16 29 2 13Z" fill="${main}"/><path d="M8 5 L11 13 H2Z M24 5 L21 13 H30Z" fill="${light}"/><path d="M8 5 H24 L21 13 H11Z" fill="#ffffff" fill-opacity=".75"/><path d="M11 13 H21 L16 29Z" fill="${light}"/><path d="M21 13 H30 L16 29Z" fill="${dark}"/>`;
/**
 * The full outline in the main tone comes first; the light left half and the white top are laid
 * over it, so the right side is simply what stays uncovered. The two small shards stand free at
 * the sides, the right one dark and the left one in the main tone, as if lit from the left.
 */
const crystal = (light: string, main: string, dark: string) =>
  `<path d="M16 1 L23 10 21 26 16 31 11 26 9 10Z" fill="${main}"/><path d="M16 1 L16 31 11 26 9 10Z" fill="${light}"/><path d="M16 1 L23 10 16 12 9 10Z" fill="#ffffff" fill-opacity=".7"/><path d="M25 13 L30 18 28 27 24 29 23 18Z" fill="${dark}"/><path d="M7 15 L2 20 4 28 8 29 9 19Z" fill="${main}"/>`;

/** The left half of a pair of headphones. Its dark outline tells it from any ground. */
const earCup =
  '<g stroke="#2a1660" stroke-width="1.1"><rect x="6.4" y="15" width="5.4" height="14" rx="2.6" fill="#fff"/><rect x="1.4" y="16.4" width="7.4" height="11.2" rx="3.4" fill="#3fd0ff"/></g><path d="M4.2 19.6 v4.4" stroke="#fff" stroke-width="1.3" stroke-linecap="round"/>';
/**
 * Draws the same line twice: first dark and 2.2 wider, then in its tone, which leaves a rim of 1.1
 * on each side. A width of 2.2 thus lies on a dark line of 4.4. The order matters, as the dark
 * line would cover the other.
 */
const band = (d: string, width: number, tone: string) =>
  `<g fill="none" stroke-linecap="round"><path d="${d}" stroke="#2a1660" stroke-width="${width + 2.2}"/><path d="${d}" stroke="${tone}" stroke-width="${width}"/></g>`;

/**
 * Each body is only the inside of an SVG, without the outer element, and its later shapes cover
 * the earlier ones. The headphones draw one cup and mirror it with x → 32 - x, so the cup between
 * 1.4 and 8.8 appears again between 23.2 and 30.6.
 */
export const ownIcons: Record<string, { body: string }> = {
  coin: {
    body: `${coinEdge}<circle cx="16" cy="16" r="11" fill="#ffd558"/><path d="M6 12 A11 11 0 0 1 20 5.8 L9 23.5 A11 11 0 0 1 6 12Z" fill="#ffe994"/><path d="${starShape}" fill="#f08f1a"/><path d="M16 6.6 L18.7 12.6 25.2 13.3 16 16Z" fill="#ffa93a"/>`,
  },
  'gem-stone': { body: stone('#8fe6ff', '#2fb4f5', '#1a82dc') },
  'pink-gem': { body: stone('#ffb8e0', '#f560ae', '#c9368a') },
  'blue-crystal': { body: crystal('#a8ecff', '#3fb8f0', '#2488cc') },
  'violet-crystal': { body: crystal('#dcc0ff', '#9b62f0', '#7440cc') },
  headphone: {
    body: `${band('M5 18 V15 a11 11 0 0 1 22 0 V18', 2.2, '#fff')}${band('M10.2 5.7 a11 11 0 0 1 11.6 0', 3.4, '#ffd558')}${earCup}<g transform="matrix(-1 0 0 1 32 0)">${earCup}</g>`,
  },
  'guild-banner': {
    body: `<path d="M6.5 5 H25.5 V24 L16 30.5 6.5 24Z" fill="#c9306f"/><path d="M6.5 5 H16 V30.5 L6.5 24Z" fill="#f0508f"/><path d="M8.6 7 V22.8 L16 27.9 23.4 22.8 V7" fill="none" stroke="#ffd558" stroke-width="1.1"/><g transform="translate(5.6 3.6) scale(.65)"><path d="${starShape}" fill="#ffe184"/></g><rect x="3.5" y="2.6" width="25" height="3.6" rx="1.8" fill="#ffb52e"/><circle cx="4" cy="4.4" r="2.3" fill="#ffd558"/><circle cx="28" cy="4.4" r="2.3" fill="#ffd558"/>`,
  },
  tyre: {
    body: '<circle cx="16" cy="16" r="15" fill="#2f2945"/><circle cx="16" cy="16" r="10.5" fill="#e8e4f4"/><path d="M16 16 L14 6 H18Z M16 16 L25 11 27 14.5Z M16 16 L24 23 20.5 25.6Z M16 16 L11.5 25.6 8 23Z M16 16 L5 14.5 7 11Z" fill="#8d84ab"/><circle cx="16" cy="16" r="3.2" fill="#ff5fa2"/>',
  },
};
