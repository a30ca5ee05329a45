/** The counter at which a streamer buys more energy and more tries. */
import { across, down, icon, outlined, oval, path, place, rect, stroke, text } from '../../drawing';
import { bust } from '../../figures/figure';
import { cityWindow } from '../../furniture';
import { stranger } from '../../people';
import { popupScene } from '../../popupScene';
import { all, at, brass, edge, glow, sparkle, star } from '../../shapes';
import { bulb, neon } from '../../stage';
import { flask, shiny, stand } from '../../wares';

/** It fills the upper end of a pop-up of 640. */
export const counterSize = { width: 617, height: 318 };
const { width, height } = counterSize;
/**
 * The upper edge of the counter, from which the things on it are measured. Its front ends at top +
 * 70, here 332, past the height of 318; a top below 248 would leave a gap underneath.
 */
const top = 262;

/**
 * The icon is shifted by half its size, -50 of 100, so that the tilt of 12 turns it about its own
 * middle.
 */
const keeper = stranger('keeper', false, {
  hair: 'pony',
  hairColor: '#8a4a7a',
  eye: '#3fa08a',
  outfit: 'smart',
  main: '#2fb0a0',
  accent: '#ffd76a',
  mood: 'laugh',
  pose: 'wave',
  extra: 'cap',
  props: { held: at(0, -44, icon('high-voltage', -50, -50, 100), 1, 12) },
});

/**
 * The cords run to 54 and the board starts at 50, so it must follow them to cover their ends.
 */
const sign = () =>
  stroke('M66 0 V54 M252 0 V54', '#2a1660', 4) +
  rect(30, 50, 258, 82, '#241250', 18, outlined('#4a2a9a', 5)) +
  neon('M50 58 H268 Q280 58 280 70 V112 Q280 124 268 124 H50 Q38 124 38 112 V70 Q38 58 50 58Z', '#ff7fb8', 4) +
  glow(160, 91, 110, '#ffd76a', 0.35) +
  text(160, 108, '加油站', 48, '#fff6c9', { rim: '#f08a1f', rimWidth: 7 });

/**
 * Drawn around 0 0, so that a tilt turns it in place. The arcs bend inwards and bite a half circle
 * of radius 6 out of either side.
 */
const ticket = (tone: string) =>
  path('M-40 -22 H40 V-6 a6 6 0 0 0 0 12 V22 H-40 V6 a6 6 0 0 0 0 -12Z', shiny(tone), edge(tone, 2)) +
  star(-8, 0, 13, '#fff6c9') +
  stroke('M20 -16 V16', '#ffffffcc', 2, 'stroke-dasharray="2 5"');

/**
 * The foot lies near y 0, so the point given to at is where the bell stands.
 */
const bell = () =>
  oval(0, 2, 34, 6, '#1a0f3840') +
  rect(-30, -8, 60, 9, '#4a2a7a', 4) +
  path('M-25 -8 a25 24 0 0 1 50 0Z', brass, edge('#f5b23d', 2)) +
  rect(-4, -40, 8, 9, brass, 3) +
  stroke('M-14 -18 q3 -8 11 -9', '#ffffffcc', 3.5);

/**
 * The flasks are set at 241, one unit below the board's upper edge at 240, which leaves no slit
 * under them.
 */
const shelf = () =>
  rect(26, 240, 270, 10, across('#ffd79a', '#c98a4c'), 4) +
  ['#ff7fb8', '#5fd8a8', '#5fc8ff', '#ffcf4d'].map((tone, i) => stand(flask(tone), 64 + i * 64, 241, 78)).join('');

/**
 * The keeper comes before the counter, which hides her lower end; tickets and bell come after it
 * and lie on top.
 */
export const counter = () =>
  popupScene(
    width,
    height,
    rect(0, 0, width, height, down('#35188f', '#7a3fd6 55', '#d873c8')) +
      all(16, i => rect(i * 40, 0, 20, height, '#ffffff0d')) +
      cityWindow(350, 40, 236, 190, 2, 'counter') +
      path('M420 0 H520 L640 300 H300Z', down('#fff6cf80', '#fff6cf00')) +
      glow(470, 170, 190, '#fff0d0', 0.7) +
      shelf() +
      sign() +
      place(bust(keeper, 330, 300, 430), 306, 30, 330) +
      rect(0, top, width, 20, across('#ffe9c2', '#f0b878', '#ffe9c2')) +
      rect(0, top, width, 4, '#ffffffb3') +
      rect(0, top + 20, width, 50, down('#4a2494', '#1f1142')) +
      rect(0, top + 18, width, 4, brass) +
      at(62, top + 4, ticket('#ff5fa8'), 0.95, -14) +
      at(92, top + 2, ticket('#7c4dff'), 0.95, 8) +
      at(206, top + 12, bell(), 0.9) +
      sparkle(238, top - 34, 11) +
      all(15, i => bulb(20 + i * 41, top + 36, 3.2)),
  );
