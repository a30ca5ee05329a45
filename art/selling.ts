/** For the banners of rewards, plans and activities. */
import { circle, crop, down, drawing, edged, group, path, radial, random, rect, stroke, text } from './drawing';
import type { Look } from './figures/look';
import { deep, shade, veil } from './palette';
import { all, sparkle } from './shapes';
import { figureSkeleton } from './skeletons/figure';

const paperTones = ['#ffe184', '#ff8fc4', '#8fe0ff', '#ffffff', '#8bf0c9'];

/** Beams of light from one point. */
export const sunburst = (x: number, y: number, reach: number, tone = '#ffffff24') =>
  all(16, i =>
    group(`translate(${x} ${y}) rotate(${i * 22.5})`, path(`M0 0 L${reach} ${-reach / 10} v${reach / 5}Z`, tone)),
  );

export function paperConfetti(seed: string, count: number, width: number, height: number) {
  const next = random(seed);
  const scrap = (i: number) =>
    i % 3 ? rect(-6, -3, 12, 6, veil(paperTones[i % 5], 0.85), 2) : sparkle(0, 0, 6 + next() * 8, '#fff6c9');
  const thrown = () => `translate(${next() * width} ${next() * height}) rotate(${Math.round(next() * 180)})`;
  return all(count, i => group(thrown(), scrap(i)));
}

/** Little flags on a string that sags between two points. */
export function bunting(from: number, to: number, y: number, sag = 22) {
  const count = Math.round((to - from) / 40);
  const flag = (i: number) => {
    const part = (i + 0.5) / count;
    const tone = paperTones[i % 5];
    const at = `translate(${from + part * (to - from)} ${y + 4 * sag * part * (1 - part)}) rotate(${(0.5 - part) * 24})`;
    return group(at, path('M-14 0 H14 L0 28Z', down(shade(tone, 0.3), deep(tone, 0.08))));
  };
  return all(count, flag) + stroke(`M${from} ${y} Q${(from + to) / 2} ${y + 2 * sag} ${to} ${y}`, '#fff', 2);
}

/** The picture of a `Banner`, from a dark tone to a light one. `things` lie on it; the figure will stand on the right. */
export function festival([dark, light]: readonly [string, string], things = '', width = 720, height = 280) {
  const [x, y] = [width - 150, height * 0.62];
  const air =
    rect(0, 0, width, height, down(dark, light)) +
    sunburst(x, y, width) +
    circle(x, y, 230, radial('#fff6dcb3', '#fff6dc00')) +
    paperConfetti(dark, 34, width, height) +
    bunting(-20, width / 2, -4, 14) +
    bunting(width / 2, width + 20, -4, 14);
  return drawing(width, height, crop(0, 0, width, height, air + things));
}

/** The figure of a `Banner`. `holdingUp` makes one of the same size with a thing in its hand. */
export const presenter = (look: Look) => figureSkeleton(look, 620, 1.1);

export const soldOut = () =>
  drawing(
    140,
    76,
    group(
      'rotate(-9 70 38)',
      rect(8, 13, 124, 50, '#fff3f6', 9, edged('#e0305a', 4)) +
        rect(14, 19, 112, 38, 'none', 5, edged('#e0305a', 1.5)) +
        text(70, 48, '已售罄', 28, '#e0305a'),
    ),
  );
