/** What the car is raised with, as goods. */
import { across, circle, down, drawing, group, outlined, oval, path, radial, rect, stroke } from '../../drawing';
import { all, twinkle } from '../../shapes';

const steel = down('#ffffff', '#b9b4d4 55', '#7d76a3');
/**
 * A string of stroke attributes, which is why `oil` can splice it in behind its fill rule.
 */
const edge = outlined('#443a72', 3);

/**
 * The can's path holds a second outline near the top right. Even-odd filling turns it into a hole,
 * which leaves the handle standing.
 */
export const oil = () =>
  drawing(
    100,
    100,
    rect(22, 8, 22, 14, '#ff5470', 3, edge) +
      path(
        'M20 22 H48 L80 36 Q86 39 86 46 V86 Q86 94 78 94 H22 Q14 94 14 86 V32Z M58 40 V50 H76 V47Z',
        across('#ffe184', '#f59a12'),
        `fill-rule="evenodd" ${edge}`,
      ) +
      rect(22, 54, 46, 33, '#3a2a78', 6) +
      path('M45 57 Q55 71 54 76 A9 9 0 0 1 36 76 Q35 71 45 57Z', down('#fff6c9', '#ffb82e')) +
      stroke('M23 34 V46', '#ffffffb0', 4),
  );

/**
 * Nine blades 40 degrees apart make a full turn. The hub is painted last to cover their inner
 * ends, and the outlet pipe first so that the housing overlaps it.
 */
export const turbo = () =>
  drawing(
    100,
    100,
    rect(46, 14, 42, 26, steel, 3, edge) +
      rect(84, 9, 10, 36, down('#ff9cc8', '#d42f78'), 3, edge) +
      circle(46, 54, 40, steel, edge) +
      circle(46, 54, 26, radial('#3fc1ff', '#1c1145'), edge) +
      all(9, i =>
        group(`translate(46 54) rotate(${i * 40})`, path('M0 -4 Q12 -8 10 -22 L2 -24 Q5 -12 -3 -5Z', '#dff4ff')),
      ) +
      circle(46, 54, 6, '#ffd76a', outlined('#443a72', 2)),
  );

/**
 * The two cylinders lean 36 degrees to either side from a common foot at 50 66. They are painted
 * before the block, whose top edge at 52 hides that foot.
 */
export const engine = () =>
  drawing(
    100,
    100,
    [-36, 36]
      .map(turn =>
        group(
          `translate(50 66) rotate(${turn})`,
          rect(-14, -44, 28, 44, steel, 3, edge) +
            stroke('M-9 -30 H9 M-9 -22 H9', '#443a72', 2) +
            rect(-17, -54, 34, 16, down('#ff8a96', '#d41f45'), 5, edge),
        ),
      )
      .join('') +
      rect(39, 14, 22, 22, down('#fff3b0', '#ffab1f'), 5, edge) +
      path('M26 52 H74 L70 92 H30Z', steel, edge) +
      circle(50, 72, 14, '#3a2a78', edge) +
      circle(50, 72, 7, '#ffd76a'),
  );

/**
 * Painted from the housing at the back to the lens in front; the wide oval hides the housing's
 * flat side.
 */
export const lamp = () =>
  drawing(
    100,
    100,
    path('M42 18 Q92 22 92 50 Q92 78 42 82Z', steel, edge) +
      oval(40, 50, 27, 35, steel, edge) +
      oval(38, 50, 20, 28, radial('#ffffff', '#ffd86a'), outlined('#8d86ab', 2)) +
      twinkle(36, 50, 34),
  );
