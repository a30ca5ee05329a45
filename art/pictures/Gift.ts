/*
 * Draws a single picture, a present under a parachute, layered from back to front: glow, cords,
 * canopy, clouds, present, coins and words.
 */
import { pictures } from '../declare';
import { circle, down, drawing, icon, outlined, path, place, radial, stroke, times } from '../drawing';
import { wordPicture } from '../fonts';
import { colour } from '../palette';
import { cloud } from '../scenes';
import { all } from '../shapes';
import { present } from '../wares';

/** A present that comes down by parachute. */
function windfall() {
  const seams = times(6, i => 100 + i * 56);
  // A panel spans from its seam to the next, 56 further on, so six seams from 100 to 380 give five
  // panels and the last seam starts none. The colours alternate, with pink at both outer ends.
  const panel = (x: number, i: number) =>
    path(
      `M240 8 Q${x} 14 ${x} 120 q28 -24 56 0 Q${x + 56} 14 240 8Z`,
      i % 2 ? down('#ffffff', '#ffe9c2') : down('#ff9cc8', '#ff4f97'),
      outlined('#d42f78', 2),
    );
  const words = wordPicture('天降鸿福', 'gold', 70);
  // The cords meet at 240,220, where the present covers the knot.
  return drawing(
    480,
    410,
    circle(240, 210, 200, radial('#fff0b0cc', '#fff0b000')) +
      stroke(seams.map(x => `M${x} 120 L240 220`).join(' '), '#fff6dc', 2.5) +
      seams.slice(0, -1).map(panel).join('') +
      cloud(104, 296, 1) +
      cloud(380, 296, 1) +
      place(present('#f0405f', colour.gold), 160, 160, 160) +
      all(4, i => icon('coin', [70, 122, 330, 376][i], [170, 220, 214, 160][i], 44)) +
      place(words, 240 - words.width / 2, 300, words.width),
  );
}

export default pictures({ 'Gift/windfall.png': windfall });
