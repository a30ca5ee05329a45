/** The whole staff, which is two people, reads what the players write. */
import { across, down, edged, outlined, path, place, rect } from '../../drawing';
import { bust } from '../../figures/figure';
import { cityWindow, laptop, mug, pendant, plant } from '../../furniture';
import { stranger } from '../../people';
import { popupScene } from '../../popupScene';
import { all, at, glow, heart, sparkle } from '../../shapes';

const [width, height] = [617, 262];
/**
 * The height at which the desk begins; the laptop, the mug, the plant and the pile of letters are
 * set by it.
 */
const desk = 214;

/**
 * Centred on 0,0, so that `at` can turn and scale it in place, both in a hand and on the desk.
 */
const letter = (tone: string) =>
  rect(-34, -24, 68, 48, '#ffffff', 6, edged(tone, 3)) +
  path('M-32 -20 L0 6 32 -20', 'none', outlined(tone)) +
  heart(0, 4, 8, tone);

/**
 * Their order counts: `readers` puts the first at the left and the second at the right. Each holds
 * a letter, tilted the opposite way to the other's.
 */
const staff = [
  stranger('reader', false, {
    hair: 'pony',
    hairColor: '#6b4a3a',
    eye: '#5f7fd8',
    outfit: 'daily',
    main: '#ffd36a',
    accent: '#ff8fbd',
    mood: 'laugh',
    pose: 'wave',
    extra: 'glasses',
    props: { held: at(4, -40, letter('#ff5fa8'), 1.25, 14) },
  }),
  stranger('writer', true, {
    hair: 'curly',
    hairColor: '#a8623f',
    eye: '#4f9a6f',
    outfit: 'street',
    main: '#4fb8a8',
    accent: '#ffffff',
    mood: 'smile',
    pose: 'wave',
    props: { held: at(4, -40, letter('#7c4dff'), 1.25, -10) },
  }),
];

/**
 * The figures come before the desk, which covers their lower ends, and the things on the desk come
 * after it. Each is 290 wide, from 8 and from 318, which leaves 20 between them. The letters pile
 * up by 4 each, turning from -16 to 20 degrees, so the edges of the lower ones show.
 */
export const readers = () =>
  popupScene(
    width,
    height,
    rect(0, 0, width, height, down('#4a2a9a', '#a86fe0')) +
      all(16, i => rect(i * 40, 0, 20, height, '#ffffff0d')) +
      cityWindow(214, 50, 190, 120, 3, 'readers') +
      pendant(120, 30, '#ff5fa2') +
      pendant(500, 30, '#3fc1ff') +
      glow(150, 130, 130, '#fff0d0', 0.5) +
      glow(470, 130, 130, '#fff0d0', 0.5) +
      place(bust(staff[0], 290, 240, 440), 8, 24, 290) +
      place(bust(staff[1], 290, 240, 440), 318, 24, 290) +
      rect(0, desk, width, 50, down('#b9794a', '#7d4a30')) +
      rect(0, desk - 5, width, 10, across('#ffe0b0', '#e0a870', '#ffe0b0')) +
      laptop(310, desk, '#9b7bff', 1.2) +
      all(5, i =>
        at(46 + i * 17, desk - 6 - i * 4, letter(['#ff8fbd', '#5fc8ff', '#ffb82e'][i % 3]), 0.62, i * 9 - 16),
      ) +
      mug(382, desk, '#ff7fb5') +
      plant(590, desk, 0.7) +
      sparkle(352, 140, 9, '#fff6c9'),
  );
