/** Speech bubbles. They stretch between x 89 and 100, and y 34 and 41; ornaments keep out of that. */
import { bubbleGrid } from '../../../src/Modules/Chat/enums';
import { circle, down, drawing, group, icon, outlined, path, place, rect, stroke, text } from '../../drawing';
import { sparkle } from '../../shapes';

/**
 * The tail is the corner at (24, 19). Top and bottom are straight from x 56 to 100 and the sides
 * from y 34 to 64, so the stretched part holds no piece of a curve. Keep this when changing the
 * shape.
 */
const outline = 'M24 19 H104 Q120 19 120 34 V64 Q120 84 100 84 H56 Q36 84 36 64 V34 Q34 25 24 19Z';
/**
 * The same tail and extent, with corners in steps of 5 units. `bubble` compares its shape with
 * this constant to choose the wider rim, 4 instead of 2.5.
 */
const stepped = 'M24 19 H110 v5 h5 v5 h5 V74 h-5 v5 h-5 v5 H46 v-5 h-5 v-5 h-5 V31 h-6 v-6 h-6Z';

/** The fill is even where the picture stretches, so that a tall bubble shows no band. */
const bubble = (fill: string, foot: string, rim: string, ornaments = '', shape = outline) =>
  drawing(
    160,
    104,
    group('translate(0 4)', path(shape, '#4a2c6d26')) +
      path(shape, down(fill, `${fill} 40`, foot), outlined(rim, shape === stepped ? 4 : 2.5)) +
      ornaments,
    { grid: bubbleGrid, scale: 2 },
  );

/**
 * Fill and foot are the same white, so this one has no shading.
 */
export const others = () => bubble('#ffffff', '#ffffff', '#d3bdf7');
/**
 * The darker foot sets in 40 percent of the way down, below the stretched rows that end at y 41.
 */
export const own = () => bubble('#5b34c4', '#46259f', '#9d7bff');

/** By the row of `ChatBubble`. */
export const skins = [
  () => bubble('#a888f5', '#9a78ee', '#7c55e0'),
  () =>
    bubble(
      '#fff0f6',
      '#ffd9e8',
      '#ff8fbd',
      icon('cherry-blossom', 102, 3, 30) +
        icon('cherry-blossom', 24, 68, 24) +
        circle(128, 76, 4, '#ffb3d4') +
        circle(118, 90, 3, '#ff8fbd'),
    ),
  () =>
    bubble(
      '#241a66',
      '#3d2a9c',
      '#a894ff',
      icon('crescent-moon', 103, 3, 29) +
        sparkle(36, 80, 11, '#ffe184') +
        sparkle(124, 78, 8, '#8fb8ff') +
        circle(54, 27, 1.5, '#ffffff') +
        circle(76, 77, 1.5, '#ffffff') +
        circle(110, 70, 1.2, '#ffffff'),
    ),
  () =>
    bubble(
      '#f6fff8',
      '#e6fbec',
      '#2f9e66',
      icon('alien-monster', 103, 3, 29) + rect(26, 78, 7, 7, '#4fc48a') + rect(124, 80, 6, 6, '#ffb82e'),
      stepped,
    ),
  () =>
    bubble(
      '#fffbe8',
      '#ffedb0',
      '#e09a1f',
      stroke('M42 62 q0 16 16 16 M114 62 q0 14 -12 16', '#f0b840', 2) +
        icon('crown', 101, 0, 32) +
        sparkle(34, 80, 10, '#ffb82e'),
    ),
];

/** On sale, with a word in it as the chat writes it. */
export const offered = (id: number, textColor: string) =>
  drawing(96, 96, place(skins[id - 1](), -18, 5, 132, 86) + text(46, 59, '你好', 25, textColor));

/**
 * Straight at top and bottom from x 41 to 56, and at the sides from y 36 to 58; a stretch within
 * these bounds leaves the corners and the tail at the upper left as they are.
 */
export const whisper = () =>
  drawing(90, 90, path('M8 14 H56 Q77 14 77 36 V58 Q77 80 56 80 H41 Q20 80 20 58 V32 Q18 20 8 14Z', '#fffaff'));

/**
 * The tail is at the upper right here, and the straight part of top and bottom lies between x 52
 * and 66. It isn't an exact mirror image of `whisper`, so a change there must be worked out anew.
 */
export const ownWhisper = () =>
  drawing(
    90,
    90,
    path('M89 14 H52 Q32 14 32 36 V58 Q32 80 52 80 H66 Q87 80 87 58Z', '#d63a82', outlined('#ff9cc8', 2)),
  );
