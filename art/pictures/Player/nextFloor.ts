/** Another floor of the company has its lights on. The new level is written on the sign. */
import { across, crop, down, edged, outlined, path, place, random, rect, stroke } from '../../drawing';
import { bust } from '../../figures/figure';
import { streamer } from '../../people';
import { popupScene } from '../../popupScene';
import { cloud, skyline, stars } from '../../scenes';
import { sunburst } from '../../selling';
import { all, glow, sparkle } from '../../shapes';
import { bulb, confetti, firework } from '../../stage';

/**
 * Strings joined with + are painted in that order, so in the scene below whatever comes later
 * covers what came before.
 */
const [width, height] = [617, 250];
/**
 * The floor strip starts here and is 40 high, so it reaches 254 and runs past the bottom edge at
 * 250. The gold edge starts 4 above it.
 */
const ledge = 214;
/**
 * The panel spans 22 to 378 across and 76 to 176 down. The nine bulbs on each long edge sit at 56,
 * 92 and so on to 344, which leaves 34 free at both ends, so a new width needs a new step or
 * count.
 */
const sign = { x: 22, y: 76, width: 356, height: 100 };

export function nextFloor() {
  // The stars and both skylines draw from this one sequence in turn, so reordering them or adding
  // a draw changes the ones after it.
  const next = random('next floor');
  const { x, y } = sign;
  return popupScene(
    width,
    height,
    rect(0, 0, width, height, down('#4a2cb0', '#b06ae0 50', '#ff9cb8 80', '#ffd0a0')) +
      stars(next, 30, 110) +
      crop(0, 0, width, height, sunburst(488, 150, 620, '#ffffff1f')) +
      cloud(430, 60, 0.42, '#f6b8ec') +
      skyline(next, height, 140, '#8f5fdc', null, 46, width) +
      skyline(next, height, 96, '#5a34b8', '#ffe9a0', 58, width) +
      firework(76, 44, 30, '#ffe184') +
      firework(346, 42, 26, '#ff9cc8') +
      glow(488, 140, 150, '#fff0d0', 0.85) +
      confetti('next floor', 26, width, 180) +
      place(bust({ ...streamer(2001), pose: 'cheer', mood: 'laugh' }, 340, 260, 430), 318, 16, 340) +
      stroke(`M${x + 60} ${y + 90} V${ledge + 4} M${x + sign.width - 60} ${y + 90} V${ledge + 4}`, '#3d2288', 9) +
      rect(x + 3, y + 8, sign.width, sign.height, '#2a1a4f4d', 26) +
      rect(x, y, sign.width, sign.height, down('#ffffff', '#ffeaf5'), 26, outlined('#ffd76a', 6)) +
      all(9, i => bulb(x + 34 + i * 36, y, 3.6) + bulb(x + 34 + i * 36, y + sign.height, 3.6)) +
      path(`M${x + 16} ${y + 18} q2 -8 12 -8 h60`, 'none', edged('#ffffff', 4)) +
      rect(0, ledge, width, 40, down('#6a35c4', '#2a1660')) +
      rect(0, ledge - 4, width, 9, across('#ffe9c2', '#f5b23d', '#ffe9c2')) +
      sparkle(390, 88, 10, '#fff6c9') +
      sparkle(594, 70, 12, '#fff6c9'),
  );
}
