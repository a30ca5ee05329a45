/** Somebody asks the player for a new name, on air. */
import { across, down, icon, outlined, path, place, rect, stroke, text } from '../../drawing';
import { bust } from '../../figures/figure';
import { streamer } from '../../people';
import { popupScene } from '../../popupScene';
import { all, glow } from '../../shapes';
import { glitter, neon } from '../../stage';

const [width, height] = [557, 244];
/**
 * The top of the desk. Its front is 40 high and so runs past the frame's lower edge at 244.
 */
const desk = 208;

/**
 * The tail reaches 4 under the bubble, which is drawn after it and covers the join.
 */
const question = () =>
  path('M338 116 L372 130 338 146Z', '#ffffff') +
  rect(36, 66, 306, 96, '#ffffff', 30, outlined('#ffc4de', 4)) +
  text(189, 108, '以后直播的时候，', 26, '#4a2c6d') +
  text(189, 142, '怎么称呼你？', 26, '#d42f78');

/**
 * The order sets the depth: the streamer's picture runs from y 20 to 250, and the desk, drawn
 * later, hides what is below its edge. The microphone comes after the desk and ends at 212, so it
 * seems to stand on the edge.
 */
export const newName = () =>
  popupScene(
    width,
    height,
    rect(0, 0, width, height, down('#35188f', '#8a3fc8 65', '#ff8fc4')) +
      all(14, i => rect(i * 42, 0, 21, height, '#ffffff0d')) +
      glitter('name', 20, 20, 190, width) +
      neon('M372 226 V120 Q372 50 444 50 Q516 50 516 120 V226', '#ff9cc8', 5) +
      glow(444, 130, 130, '#fff0d0', 0.7) +
      place(bust({ ...streamer(2005), mood: 'laugh', pose: 'wave' }, 290, 230, 440), 296, 20, 290) +
      question() +
      rect(0, desk, width, 40, down('#5a2fa8', '#2a1660')) +
      rect(0, desk - 4, width, 8, across('#ffe9c2', '#f5b23d', '#ffe9c2')) +
      icon('studio-microphone', 320, 150, 62) +
      stroke('M40 228 H516', '#ffffff2e', 2, 'stroke-dasharray="2 12"'),
  );
