/** Cars and yachts, seen from the side. */
import { across, circle, type Drawing, down, drawing, path, rect, stroke, times } from './drawing';
import { mix } from './palette';

export { car } from './cars';

export function yacht(id: number): Drawing {
  const tone = ['#5f7bea', '#ff7fb0', '#2fb8a8', '#8a5cf0'][id % 4];
  const hull = 'M30 214 H574 C560 262 526 288 480 290 H130 C84 288 44 256 30 214Z';
  const svg =
    path('M150 214 L186 158 H470 L520 214Z', down('#ffffff', '#dfe3f6')) +
    path('M216 158 L244 112 H410 L444 158Z', down('#ffffff', '#e6e9f8')) +
    rect(268, 84, 110, 28, '#f4f6ff', 8) +
    stroke('M322 84 V40 M300 56 H346', '#aeb4d6', 6) +
    path('M206 200 L222 174 H462 L480 200Z M258 148 L270 126 H394 L410 148Z', down('#a8e0ff', '#4f8fd8')) +
    path('M326 40 L372 50 326 62Z', tone) +
    path(hull, down('#ffffff', '#e3e6f7 45', tone)) +
    path('M36 230 H568 L560 246 H46Z', tone) +
    times(7, i =>
      circle(130 + i * 56, 264, 8, '#fff6c9', `stroke="${mix(tone, '#2a1a4f', 0.4)}" stroke-width="3"`),
    ).join('') +
    path(
      'M40 282 C120 262 180 300 260 284 C340 268 400 300 480 284 C520 276 556 280 580 288 V316 H20Z',
      across('#ffffff00', '#ffffffcc 20', '#ffffffcc 80', '#ffffff00'),
    );
  return drawing(600, 320, svg, { scale: 1.5 });
}
