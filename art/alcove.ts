/** The arch over a window, in which somebody stands behind it. */
import { circle, clip, down, drawing, path, stroke } from './drawing';
import { gloss } from './palette';
import { all } from './shapes';

const [width, height] = [600, 280];
const [middle, spring] = [width / 2, 236];

/** Its edge, `inset` from the outermost line. */
const arch = (inset: number) => {
  const [wide, high] = [290 - inset, 226 - inset];
  return `M${middle - wide} ${height} V${spring} a${wide} ${high} 0 0 1 ${2 * wide} 0 V${height}Z`;
};

const bulb = (i: number) => {
  const turn = (Math.PI * i) / 18;
  const [x, y] = [middle - 279 * Math.cos(turn), spring - 215 * Math.sin(turn)];
  return circle(x, y, 9, '#fff3c94d') + circle(x, y, 4.5, i % 2 ? '#fff6d6' : '#ffb8dc');
};

/** With a view, 600 × 280, behind it. */
export const alcove = (view: string) =>
  drawing(
    width,
    height,
    path(arch(0), down(gloss.grape[0], gloss.grape[2])) +
      stroke(arch(2), '#ffe184', 4) +
      clip(path(arch(22), '#000'), view) +
      stroke(arch(22), '#ffe184', 3) +
      all(19, bulb),
  );
