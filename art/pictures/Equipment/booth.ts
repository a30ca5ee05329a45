/** The booth where devices are tried out, and the technician in it. */
import { alcove } from '../../alcove';
import { circle, down, drawing, group, path, place, radial, random, rect } from '../../drawing';
import type { Look } from '../../figures/look';
import { veil } from '../../palette';
import { all, sparkle } from '../../shapes';
import { holdingUp } from '../../skeletons/holding';
import { device } from './devices';

/**
 * The columns are built before the sparkles, and both draw their numbers from the same next, so an
 * extra call shifts what follows it.
 */
export function booth() {
  const next = random('booth');
  // Columns grow towards the sides: the middle one, i 11, has 2 to 7 blocks, the outermost up to
  // 11. Even the eleventh block keeps an opacity of 0.12.
  const level = (i: number) =>
    all(2 + Math.floor(next() * 6 + Math.abs(i - 11) / 3), n =>
      rect(16 + i * 25, 262 - n * 17, 19, 11, veil(['#7fe0ff', '#d9b8ff', '#ff9cd8'][i % 3], 0.62 - n * 0.05), 3),
    );
  return alcove(
    rect(0, 0, 600, 280, down('#3a1f96', '#8a4fe0 60', '#ff9ccf')) +
      circle(300, 170, 210, radial('#ffd9f28c', '#ffd9f200')) +
      all(23, level) +
      [130, 300, 470]
        .map(x => path(`M${x - 10} 0 h20 L${x + 74} 280 h-148Z`, down('#ffffff59', '#ffffff00')))
        .join('') +
      all(12, () => sparkle(60 + next() * 480, 50 + next() * 130, 3 + next() * 6, '#ffffffcc')),
  );
}

const look: Look = {
  hair: 'bob',
  hairColor: '#5f7fd8',
  eye: '#8a5fd0',
  outfit: 'street',
  main: '#ff8fb8',
  accent: '#8fe0ff',
  mood: 'laugh',
  extra: 'headphones',
};

/**
 * The flagship microphone is turned upside down about 60 65, the middle of its 120 by 130 drawing.
 */
export const technician = () =>
  holdingUp(look, drawing(120, 130, group('rotate(180 60 65)', place(device(1, 3), 0, 5, 120))), 164);
