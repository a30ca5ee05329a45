/** The gallery of the winners, behind a single ranking. */
import { alcove } from '../../alcove';
import { circle, down, group, path, place, radial, rect } from '../../drawing';
import { laurelGold, trophy, wreath } from '../../honours';
import { all } from '../../shapes';
import { confetti, firework } from '../../stage';

/**
 * Paints the gallery's scene inside an alcove, from the striped wall and light beams to a wreath
 * and two trophies on plinths.
 */
const plinth = (x: number, top: number, rank: number, size: number) =>
  circle(x, top - size / 2, size * 0.8, radial('#ffe9a8b3', '#ffe9a800')) +
  rect(x - 38, top, 76, 120, down('#efe4ff', '#8a63e0')) +
  rect(x - 44, top - 4, 88, 12, laurelGold, 5) +
  place(trophy(rank), x - size / 2, top - size * 0.97, size);

/**
 * The plinths carry ranks 2 and 3 at equal distances, 188, from the wreath's middle. Confetti
 * comes last and so falls in front of everything.
 */
export const gallery = () =>
  alcove(
    rect(0, 0, 600, 280, down('#2c1668', '#6a35c4 60', '#e06fc8')) +
      all(15, i => rect(i * 42, 0, 16, 280, '#ffffff0f')) +
      [120, 300, 480]
        .map(x => path(`M${x - 10} 0 h20 L${x + 90} 280 h-180Z`, down('#fff6cf80', '#fff6cf00')))
        .join('') +
      firework(170, 84, 34, '#ff9cc8') +
      firework(436, 78, 38, '#8fe0ff') +
      group('translate(300 150)', wreath(128, 9)) +
      plinth(112, 232, 2, 84) +
      plinth(488, 232, 3, 84) +
      confetti('gallery', 34, 600, 260),
  );
