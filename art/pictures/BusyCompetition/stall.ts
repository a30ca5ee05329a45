/** The counter at which pranks are sold. */
import { across, circle, down, drawing, outlined, oval, path, place, radial, rect, stroke, text } from '../../drawing';
import { bust } from '../../figures/figure';
import { golden } from '../../opponents';
import { gloss } from '../../palette';
import { stranger } from '../../people';
import { all, bothSides, turned } from '../../shapes';
import { amulet, can, dog, drum, peel, penguin, star, trumpet } from '../BusyCompetitionDuel/things';
import { sized } from './lobby';

/**
 * One fill shared by the shelves and the counter's front edge, so a change here recolours both.
 */
const wood = down('#e8a868', '#a8623a');

/** A boxing glove on a spring, out of a present that stands on (0, 0). */
export const surprise =
  stroke('M0 -44 l-14 -6 l30 -6 l-26 -10 l30 -4 l-14 -10', '#e6e0f5', 4) +
  turned(
    14,
    -80,
    22,
    path('M-14 0 C-30 -14 -26 -42 0 -42 C26 -42 28 -14 14 0Z', down('#ff7f8f', '#d81f40'), outlined('#8a0f28', 2.5)) +
      oval(-19, -14, 8, 11, '#f04a60', outlined('#8a0f28', 2.5)) +
      stroke('M-6 -34 Q6 -37 13 -29', '#ffffffb3', 3.5) +
      rect(-15, -3, 30, 10, '#ffffff', 4, outlined('#8a0f28', 2)),
  ) +
  turned(-32, -46, 40, rect(-34, -8, 36, 9, gloss.mint[1], 3, outlined('#0a6040', 2))) +
  rect(-32, -46, 64, 46, down(...gloss.mint), 5, outlined('#0a6040', 2.5)) +
  turned(0, -22, 0, star(15)) +
  turned(-28, -96, -20, star(9)) +
  turned(50, -70, 20, star(7));

/**
 * Built once when the module loads and shared by later calls of `stall`, which places the bust 308
 * wide from x 196. That puts its middle at 350, half of the 700 wide drawing. The counter is
 * painted after it and so covers whatever hangs below the counter top.
 */
const keeper = stranger('prankster', false, {
  hair: 'twin',
  hairColor: '#ff8f5a',
  outfit: 'street',
  main: '#4fd0b8',
  accent: '#ffe08a',
  mood: 'wink',
  pose: 'wave',
});

const awning = all(10, i => {
  // The strips are wider at the foot than at the top, so the awning seems to lean out over the
  // counter. Strip 0 runs from 40 to 102 at the top and from 0 to 70 at the foot; strip 9 runs
  // from 598 to 660 and from 630 to 700, which ends exactly on the drawing's right edge. A new
  // count needs new widths.
  const [top, foot] = [40 + i * 62, i * 70];
  const cloth = i % 2 ? down('#e6d0f5', '#ffffff 60', '#f0e0ff') : down('#c02468', '#ff5fa2 60', '#e8407f');
  // The arc runs back from right to left and bulges downwards, which gives the strip a rounded hem
  // reaching 28 below the foot, to y 132. `Z` then closes the left side.
  return path(`M${top} 34 h62 L${foot + 70} 104 a35 28 0 0 1 -70 0Z`, cloth);
});

/**
 * Takes the board's upper left corner. The shadow below is inset by 6 at both ends and fades out
 * within 10. The calls at x 46 and 464 leave 20 to either side wall, and the goods are painted
 * afterwards so that they stand in front.
 */
const shelf = (x: number, y: number) =>
  rect(x, y, 190, 10, wood, 3) + rect(x + 6, y + 10, 178, 10, down('#1a0c4066', '#1a0c4000'));

/** The cells of the offers lie on its front, from 400 down. */
export const stall = () =>
  drawing(
    700,
    1100,
    rect(26, 90, 648, 300, down('#24125a', '#6a35a8')) +
      all(9, i => rect(44 + i * 72, 90, 36, 300, '#ffffff0a')) +
      circle(350, 270, 190, radial('#ffe0a099', '#ffe0a000')) +
      [shelf(46, 232), shelf(464, 232)].join('') +
      all(3, i => sized(76 + i * 36, 205, 0.52, can)) +
      sized(200, 203, 0.6, penguin) +
      sized(508, 194, 0.52, drum) +
      sized(604, 208, 0.7, trumpet) +
      [258, 446].map(x => stroke(`M${x} 110 V150`, '#ffd76a', 2) + sized(x, 172, 0.42, amulet)).join('') +
      place(bust(keeper, 460, 400, 470), 196, 118, 308) +
      turned(350, 0, 0, bothSides(rect(314, 90, 20, 290, across('#c47a0c', '#fff3b0', '#d98a10')))) +
      rect(26, 104, 648, 50, down('#1a0c4099', '#1a0c4000')) +
      awning +
      rect(180, 4, 340, 88, down('#6a3fd0', '#2f1878'), 30, outlined('#ffd76a', 5)) +
      rect(14, 384, 672, 710, down('#5a2fa8', '#2a1760'), 24, outlined('#ffd76a', 4)) +
      sized(556, 344, 0.9, turned(8, 16, 18, dog.jaw) + dog.head) +
      rect(2, 366, 696, 28, wood, 12, outlined('#6a3a1f', 2)) +
      rect(14, 370, 672, 5, '#ffffff59', 2) +
      [522, 586].map(x => oval(x, 368, 15, 9, '#fff3d6', outlined('#9a5514', 2.5))).join('') +
      sized(100, 368, 0.92, surprise) +
      sized(204, 346, 0.62, peel) +
      turned(
        640,
        318,
        8,
        rect(-19, -52, 38, 100, '#fff3d6', 5, outlined('#a8623a', 2)) +
          [...'概不退换'].map((word, i) => text(0, i * 23 - 28, word, 21, '#d01f40')).join(''),
      ),
  );

/**
 * `surprise` has its origin at the foot of the box, so the y given here is the ground line. At
 * scale 2 the box is 128 wide and 92 high, from x 72 to 200, and stands 12 above the lower edge,
 * which leaves the height above it for the spring and glove.
 */
export const lastBox = () =>
  drawing(280, 280, circle(140, 150, 130, radial('#fff3b066', '#fff3b000')) + sized(136, 268, 2, surprise));

/** A lit niche for one prank, with a price tag. */
export const niche = () =>
  drawing(
    316,
    190,
    rect(2, 2, 312, 186, down('#fffaff', '#f0e2ff'), 20, outlined('#c9a8f5', 3)) +
      rect(12, 12, 116, 112, down('#9b7bff', '#4a28a8'), 16) +
      circle(70, 64, 54, radial('#ffffffb3', '#ffffff00')) +
      oval(70, 112, 42, 7, '#24104f59') +
      path(
        'M32 134 H134 Q140 134 140 140 V172 Q140 178 134 178 H32 L12 156Z',
        down('#fff6d6', '#ffe3a0'),
        outlined('#e0a030', 2),
      ) +
      circle(28, 156, 4, golden, outlined('#b9770a', 1.5)),
  );
