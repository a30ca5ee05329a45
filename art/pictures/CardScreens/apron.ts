/** The front of a streamer's stage, and what lies on it. */
import { across, circle, down, drawing, group, icon, outlined, oval, path, radial, rect, stroke } from '../../drawing';
import { deep, type Gloss, gloss } from '../../palette';
import { all, gilt, sparkle } from '../../shapes';
import { rings } from './marks';

/** Velvet in folds, under the footlights. */
export const apron = () =>
  drawing(
    720,
    400,
    rect(0, 0, 720, 400, down('#7a45d6', '#4d2aa8 32', '#2c1670')) +
      all(15, i => rect(i * 50 - 12, 0, 34, 400, across('#1a0a4a00', '#1a0a4a4d', '#c9a6ff14', '#1a0a4a00'))) +
      [190, 530].map((x, i) => oval(x, 350, 230, 120, radial(i ? '#ff6fb04d' : '#ffc0594d', '#ff6fb000'))).join('') +
      all(13, i => oval(i * 60, 10, 58, 44, radial('#ffe9b04d', '#ffe9b000'))) +
      rect(0, 0, 720, 10, gilt) +
      rect(0, 10, 720, 4, '#7a3c1480') +
      all(24, i => circle(i * 30 + 15, 5, 3.2, i % 2 ? '#fffdf0' : '#ff8fc4')) +
      sparkle(700, 86, 7, '#ffe9b0b3') +
      sparkle(12, 236, 8, '#ffd0ecb3') +
      sparkle(708, 262, 9, '#d9c6ffb3'),
    { scale: 1 },
  );

/** Through it the velvet shimmers. */
export const glass = () =>
  drawing(
    80,
    80,
    rect(1.5, 1.5, 77, 77, '#1b0d48c7', 20, outlined('#c3a6ff80', 2)) + stroke('M20 5 H60', '#ffffff40', 2),
    { grid: '24,24,24,24' },
  );

/**
 * Icon and tone by skill id. The ids have a gap between 6 and 50, so they can't serve as list
 * positions. A new entry here is enough for a new picture, since the ids handed to the drawing
 * table are read from these keys.
 */
const skills: Record<number, [string, Gloss]> = {
  1: ['sparkling-heart', 'rose'],
  2: ['microphone', 'sky'],
  3: ['megaphone', 'gold'],
  4: ['clinking-glasses', 'grape'],
  5: ['chart-increasing', 'mint'],
  6: ['handshake', 'sky'],
  50: ['money-bag', 'gold'],
};
/**
 * Object keys are strings, so they are turned back into numbers; they come in ascending order, 1
 * to 6 and then 50.
 */
export const skillIds = Object.keys(skills).map(Number);

/**
 * The id must be a key of the table above, as taking apart a missing entry throws. A dark disc
 * lies two units lower than the bright one and shows beneath it as a thick edge. The icon of 30
 * starts at 11, 10, which puts its middle at 26, 25, the centre of the bright disc.
 */
export function skill(id: number) {
  const [sign, tone] = skills[id];
  const [light, main, dark] = gloss[tone];
  return drawing(
    52,
    52,
    circle(26, 27, 24, deep(dark, 0.4)) +
      circle(26, 25, 23, down('#ffffff', light), outlined(main, 3)) +
      icon(sign, 11, 10, 30),
  );
}

/** A card for the ties between streamers. */
export const ties = () =>
  drawing(
    330,
    164,
    rect(1, 4, 328, 159, '#1a0a4a80', 22) +
      rect(2, 2, 326, 156, down('#ffffff', '#fff4fb 60', '#ffdcef'), 22, outlined('#ffb0d6', 3)) +
      path('M4 48 V24 Q4 4 24 4 H306 Q326 4 326 24 V48Z', across('#ffc4e2', '#f3dcff')) +
      stroke('M8 49 H322', '#ff8fc466', 2, 'stroke-dasharray="2 8"') +
      group('translate(232 82) scale(1.85)', `<g opacity=".2">${rings('#ff8fc4', '#b07aff')().svg}</g>`) +
      sparkle(26, 138, 7, '#ffb0d6') +
      sparkle(190, 146, 5, '#d9b8ff'),
  );
