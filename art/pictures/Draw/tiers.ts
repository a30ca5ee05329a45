/** The stages on which the streamers of a recruitment are presented, the rarest on the grandest. */
import {
  across,
  circle,
  clip,
  down,
  drawing,
  group,
  icon,
  outlined,
  oval,
  path,
  radial,
  rect,
  stroke,
} from '../../drawing';
import { deep, type Gloss, gloss, shade, veil } from '../../palette';
import { all, sparkle } from '../../shapes';

const [width, height] = [684, 320];
/**
 * The line where backdrop meets floor. Curtain hem, beams, floor boards and the pool of light are
 * all measured from it.
 */
const floorAt = 236;

/**
 * The left half only. Four folds, 30 wide and 26 apart, overlap by 4 so that no gap opens between
 * them.
 */
const curtain = ([light, main, dark]: readonly string[]) =>
  all(4, i => {
    const [x, wide] = [i * 26, 30];
    // Each fold drifts left by 6 times its number on the way down to the hem at 270: the last
    // covers 78 to 108 at the top and 60 to 90 at the bottom.
    return path(
      `M${x} 0 h${wide} q${6 - i * 3} 130 ${-i * 6} ${floorAt + 34} h${-wide} q${i * 3} -130 ${i * 6} ${-floorAt - 34}Z`,
      across(deep(dark, 0.25), light, main, deep(dark, 0.35)),
    );
  }) + stroke(`M0 158 q50 24 92 -4`, '#ffe184', 6);

/**
 * The sign is drawn before the column, whose top then overlaps its foot.
 */
const plinth = (x: number, sign: string) =>
  circle(x, 170, 62, radial('#fff3c980', '#fff3c900')) +
  icon(sign, x - 32, 136, 64) +
  path(`M${x - 34} 206 h68 l6 46 h-80Z`, across('#c9a6ff', '#ffffff', '#b07ae8')) +
  oval(x, 206, 34, 7, '#fffaff');

export function tier(tone: Gloss, sign: string) {
  const [light, main, dark] = gloss[tone];
  // The lean moves the foot of the beam: 200 with 60 lands around 260, and 484 with -60 around
  // 424.
  const beam = (x: number, lean: number) =>
    path(`M${x - 8} 0 h16 L${x + lean + 74} ${floorAt + 40} h-148Z`, down('#ffffff66', '#ffffff00'));
  // Built once and used twice; the second copy is mirrored across the full width, so both sides
  // match.
  const half = curtain([light, main, dark]);
  // The rounded clip trims the scenery, while the gold rim and bulbs are added outside it to stay
  // whole. The floor lines double their spacing towards the viewer, from 60 to 120.
  return drawing(
    width,
    height,
    clip(
      rect(3, 3, width - 6, height - 6, '#000', 26),
      rect(0, 0, width, height, down(deep(dark, 0.55), deep(main, 0.35), shade(main, 0.25))) +
        beam(200, 60) +
        beam(342, 0) +
        beam(484, -60) +
        rect(0, floorAt, width, height - floorAt, down(deep(main, 0.3), deep(dark, 0.5))) +
        oval(342, floorAt + 46, 300, 40, radial(veil(light, 0.9), veil(light, 0))) +
        all(9, i => stroke(`M${342 + (i - 4) * 60} ${floorAt} L${342 + (i - 4) * 120} ${height}`, '#ffffff1a', 2)) +
        plinth(134, sign) +
        plinth(550, sign) +
        half +
        group(`translate(${width} 0) scale(-1 1)`, half) +
        all(10, i => sparkle(70 + ((i * 137) % 540), 40 + ((i * 61) % 150), 4 + (i % 3) * 3, '#ffffffcc')),
    ) +
      rect(3, 3, width - 6, height - 6, 'none', 26, outlined('#ffe184', 4)) +
      all(21, i => circle(32 + i * 31, height - 4, 3.5, '#fffbe0')),
    { scale: 1 },
  );
}
