import { each, pictures } from '../declare';
import {
  across,
  circle,
  clip,
  down,
  drawing,
  outlined,
  oval,
  path,
  place,
  radial,
  rect,
  stroke,
  text,
  times,
} from '../drawing';
import { hairStyles } from '../figures/hair';
import { rays } from '../kit';
import { colour, deep, quality, shade } from '../palette';
import { all, at, iconAt, sparkle } from '../shapes';

/** Somebody who is still to be met, around the middle of her head. */
const stranger =
  path(hairStyles.wavy.back, down('#4a2f96', '#2a1a5f')) +
  path('M-20 80 V124 C-90 130 -104 170 -110 330 H110 C104 170 90 130 20 124 V80Z', down('#5d40b0', '#35207a')) +
  oval(0, 10, 66, 82, '#6a4cc4') +
  path(hairStyles.wavy.front, down('#5d40b0', '#40288a')) +
  stroke('M-70 -50 C-56 -96 -20 -110 10 -108', '#ffffff66', 5) +
  text(0, 62, '?', 96, '#ffe9a8');

/** A photograph, stuck into the book with a strip of tape. */
function photograph(grade: number) {
  const tone = quality[grade];
  const pane = rect(12, 22, 166, 216, down(shade(tone, 0.6), tone), 6);
  return drawing(
    190,
    330,
    rect(3, 14, 186, 315, '#4a2c6d44', 10) +
      rect(1, 10, 186, 315, '#ffffff', 10, outlined(shade(tone, 0.3), 2)) +
      pane +
      clip(pane, place(rays('#ffffff', 320), -65, -50, 320) + sparkle(34, 56, 12) + sparkle(158, 90, 9)) +
      rect(12, 282, 166, 34, deep(colour.night, 0.2), 17) +
      at(95, 13, rect(-38, -10, 76, 22, `${shade(tone, 0.3)}cc`, 2), 1, grade % 2 ? 4 : -4),
  );
}

/** An open scrapbook on a desk. */
const album = () =>
  drawing(
    720,
    1280,
    rect(0, 0, 720, 1280, down('#b8743f', '#7a4426')) +
      stroke(times(9, i => `M0 ${i * 150 + 40} H720`).join(' '), '#4a241455', 3) +
      circle(560, 140, 420, radial('#ffe9b088', '#ffe9b000')) +
      rect(4, 262, 716, 868, '#2a1a4f66', 28) +
      rect(0, 246, 716, 870, down('#7646ff', '#4f24c9'), 26, outlined('#ffcf4d', 4)) +
      rect(18, 270, 684, 832, '#e8d8c0', 14) +
      rect(14, 262, 684, 830, across('#e8d8c0', '#fffaf0 7', '#fff6e6'), 14) +
      all(20, i => stroke(`M60 ${300 + i * 40} H680`, '#e6d6f7', 1.5)) +
      all(
        12,
        i => circle(30, 306 + i * 68, 6, '#4f24c9') + stroke(`M30 ${306 + i * 68} q-20 -14 -34 0`, '#ffcf4d', 6),
      ) +
      text(370, 1050, '每一次相遇，都值得收藏', 26, '#a88ac8') +
      iconAt('cherry-blossom', 130, 1040, 60, -10) +
      iconAt('fountain-pen', 630, 1040, 120, 8) +
      iconAt('camera-with-flash', 630, 136, 110, 12) +
      iconAt('hot-beverage', 80, 136, 84) +
      text(356, 156, '星光主播图鉴', 48, '#fff3c9', { rim: '#6e3a1c' }),
  );

export default pictures(
  {
    'res/Image/AnchorIllustration/album.jpg': album,
    'res/Image/Card/head112.png': () =>
      drawing(96, 96, clip(rect(0, 0, 96, 96, '#000', 14), at(48, 46, stranger, 0.36))),
    'res/Image/Card/hero111.png': () => drawing(166, 216, at(83, 88, stranger, 0.6)),
  },
  each([2, 3, 4, 5, 6], grade => `AnchorIllustration/anchor_bg_${grade}.png`, photograph),
);
