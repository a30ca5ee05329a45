import { pictures, sign } from '../declare';
import { across, circle, down, drawing, group, path, rect, text, times } from '../drawing';
import { sparkle } from '../ornaments';
import { gloss } from '../palette';

const ink = gloss.mint[2];

const stamp = () =>
  drawing(
    124,
    104,
    group(
      'translate(62 52) rotate(-14)',
      circle(0, 0, 47, '#effff8d9', `stroke="${ink}" stroke-width="4"`) +
        circle(0, 0, 39, 'none', `stroke="${ink}" stroke-width="1.5" stroke-dasharray="4 4"`) +
        times(6, i => sparkle(((i % 3) - 1) * 15, i < 3 ? -27 : 27, i % 3 === 1 ? 7 : 5, ink)).join('') +
        rect(-57, -18, 114, 36, down(gloss.mint[1], ink), 7, 'stroke="#fff" stroke-width="2"') +
        text(0, 9, '已领取', 26, '#ffffff'),
    ),
  );

export default pictures({
  'Selling/stamp.png': stamp,
  'Selling/hourglass.png': sign('hourglass-not-done', 46),
  'Selling/goalBand.png': () =>
    drawing(480, 42, path('M18 0 H480 V42 H0 V18 Q0 0 18 0Z', across('#7c4dff', '#b56bf5 62', '#ff9cc800'))),
  'Selling/trim.png': () =>
    drawing(16, 12, rect(0, 0, 16, 8, down('#fff1b8', '#f5b23d')) + rect(0, 8, 16, 4, '#2a1a4f40')),
});
