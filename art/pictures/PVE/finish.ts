/** The end of a chapter's road: two streamers cheer beside the box that its stars open. */
import { across, circle, down, oval, path, place, radial, random, rect } from '../../drawing';
import { bust } from '../../figures/figure';
import { streamer } from '../../people';
import { popupScene } from '../../popupScene';
import { skyline, stars } from '../../scenes';
import { bunting } from '../../selling';
import { all } from '../../shapes';
import { bulb, confetti } from '../../stage';

const [width, height] = [557, 312];
/**
 * The table's top edge, 50 above the bottom of the picture. The tabletop, the shadow and the bulbs
 * are measured from it.
 */
const table = 262;

/**
 * Pose and mood follow the spread, so they replace whatever the streamer's look brings. The two
 * calls put one fan at -46 and one at 557 - 224 = 333, so with a width of 270 each overlaps its
 * side by 46.
 */
const fan = (id: number, x: number) =>
  place(bust({ ...streamer(id), pose: 'cheer', mood: 'laugh' }, 300, 270, 420), x, 30, 270);

export function finish() {
  // Stars and skyline draw from this one sequence in turn, so another number of stars also changes
  // the roofs. The table is painted after the fans to hide their lower edge. The box isn't drawn
  // here, just the glow and the shadow at its place.
  const next = random('finish');
  return popupScene(
    width,
    height,
    rect(0, 0, width, height, down('#35188f', '#9a4fd8 60', '#ff9cc8')) +
      stars(next, 30, 140) +
      skyline(next, height, 150, '#5a34b8', '#ffe9a0', 54, width) +
      all(4, i => path(`M${50 + i * 152} -10 h14 L${130 + i * 110} ${height} h-110Z`, down('#fff6cf59', '#fff6cf00'))) +
      bunting(-10, width + 10, 34) +
      circle(width / 2, 170, 190, radial('#fff6c9d9', '#ffe58a59 45', '#ffe58a00')) +
      confetti('finish', 26, width, 200) +
      fan(2003, -46) +
      fan(2002, width - 224) +
      rect(0, table, width, 60, down('#6a35c4', '#2a1660')) +
      rect(0, table - 4, width, 10, across('#ffe9c2', '#f5b23d', '#ffe9c2')) +
      oval(width / 2, table + 2, 120, 12, '#2a1a4f66') +
      all(14, i => bulb(20 + i * 40, table + 28, 3.4)),
  );
}
