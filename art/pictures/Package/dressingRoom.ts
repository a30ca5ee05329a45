/** The dressing room, where the player's trunk stands open. */
import {
  across,
  circle,
  down,
  drawing,
  edged,
  group,
  icon,
  oval,
  path,
  place,
  radial,
  rect,
  stroke,
} from '../../drawing';
import { colour, gloss, veil } from '../../palette';
import { all, brass, edge, sparkle } from '../../shapes';
import { figureSkeleton } from '../../skeletons/figure';
import { chest, flask, present, shiny, shoppingBag, stand } from '../../wares';

/**
 * The glow is painted first, so the bulb itself stays sharp on top of it.
 */
const bulb = (x: number, y: number) => circle(x, y, 20, radial('#fff6c9cc', '#fff6c900')) + circle(x, y, 8, '#fffdf0');

/**
 * The bulbs sit in the middle of the frame, which is 26 wide: 452 + 13 = 465 on the left, 682 + 13
 * = 695 on the right, 104 + 13 = 117 on top. The glass goes 6 below the frame, but the trunk,
 * painted later from y = 324, covers that.
 */
const mirror = () =>
  rect(452, 104, 256, 260, shiny('#ff9cc8'), 40) +
  rect(478, 130, 204, 240, down('#d6f0ff', '#c9b8ff'), 24) +
  path('M478 250 L580 130 H620 L478 300Z M478 320 L640 130 H654 L478 338Z', '#ffffff66') +
  all(5, i => bulb(496 + i * 42, 117)) +
  all(5, i => bulb(465, 152 + i * 42) + bulb(695, 152 + i * 42));

/**
 * y is the top of the board. It starts at -10, so its rounded left end is out of sight and it
 * seems to come out of the wall. What stands on it is set 1 lower than y, which leaves no gap.
 */
const shelf = (y: number) =>
  rect(0, y + 10, 186, 10, '#5a34b833') + rect(-10, y, 200, 12, down('#fffaff', '#e3cdf7'), 6);

/**
 * Sparkles lie in rows of 12, every other row shifted by half a step: i = 13 is at (20 + 64 + 32,
 * 154). The trunk must come last, since it hides the foot of the backpack and the jump from wall
 * to floor at about y = 350. backpack and trunk are constants defined further down, so this may
 * only be called once the module has loaded.
 */
export const dressingRoom = () =>
  drawing(
    720,
    1280,
    rect(0, 0, 720, 1280, down('#b995f5', '#ffc9e4 27', '#5a34b8 28')) +
      all(60, i =>
        sparkle(20 + (i % 12) * 64 + (Math.floor(i / 12) % 2) * 32, 100 + Math.floor(i / 12) * 54, 7, '#ffffff47'),
      ) +
      mirror() +
      circle(320, 230, 190, radial('#fff8e6cc', '#fff8e600')) +
      shelf(196) +
      stand(present(colour.mint, '#ffffff'), 42, 197, 72) +
      stand(flask(colour.rose), 102, 197, 58) +
      icon('potted-plant', 124, 136, 62) +
      stand(chest('#e08a3c', 'coin'), 62, 326, 112) +
      stand(shoppingBag(colour.sky), 152, 326, 88) +
      place(backpack(), 190, 128, 260) +
      place(trunk(), 0, 320, 720),
  );

/**
 * Bare SVG attributes, handed to rect in place of an outline: dashes of 7 with gaps of 6.
 */
const stitches = 'stroke="#ffffffb3" stroke-width="2.5" stroke-dasharray="7 6"';

/**
 * From back to front: side pockets, dark opening, contents, front. The front dips to about y = 76
 * in the middle and covers the lower end of the bear, which makes it look tucked in.
 */
const backpack = () =>
  drawing(
    260,
    210,
    oval(130, 198, 112, 10, '#2a1a4f40') +
      rect(18, 108, 50, 80, shiny(gloss.grape[1]), 18, edge(colour.grape, 3)) +
      rect(192, 108, 50, 80, shiny(gloss.grape[1]), 18, edge(colour.grape, 3)) +
      oval(130, 62, 76, 22, '#7a1c52') +
      group('rotate(-24 90 50)', icon('microphone', 56, 6, 76)) +
      icon('teddy-bear', 120, 0, 84) +
      path(
        'M52 60 Q130 92 208 60 C222 110 222 160 212 184 Q208 200 188 200 H72 Q52 200 48 184 C38 160 38 110 52 60Z',
        shiny(colour.rose),
        edge(colour.rose, 3),
      ) +
      stroke('M52 62 Q130 94 208 62', gloss.gold[0], 7) +
      stroke('M60 90 Q54 120 56 150', '#ffffff80', 6) +
      rect(78, 116, 104, 72, shiny('#ffb3d4'), 18, edge(colour.rose, 3)) +
      path('M78 134 Q78 112 98 112 H162 Q182 112 182 134 Q130 164 78 134Z', '#fff3f9', edge(colour.rose, 3)) +
      icon('star', 112, 128, 36),
  );

/** They float out of the backpack. */
export const belongings = () =>
  drawing(
    520,
    260,
    icon('gem-stone', 196, 116, 44) +
      icon('coin', 410, 150, 38) +
      icon('pink-gem', 396, 100, 32) +
      sparkle(262, 108, 12) +
      sparkle(206, 190, 9) +
      sparkle(440, 214, 10),
  );

/**
 * Drawn for an upper left corner. The trunk flips it into its two lower ones, where the rivet at y
 * = 16 ends up at 960 - 16 = 944.
 */
const corner = path('M0 0 H70 Q70 22 46 26 Q28 28 26 46 Q22 70 0 70Z', brass) + circle(16, 16, 5, '#c9821c');

/** Its lining is the page of the bag. */
const trunk = () =>
  drawing(
    720,
    960,
    rect(0, 4, 720, 990, down('#8a5cf5', '#5a2fc9'), 30) +
      rect(0, 4, 720, 10, '#ffffff40', 5) +
      rect(13, 20, 694, 990, 'none', 22, stitches) +
      rect(28, 90, 664, 742, '#3d2288', 22) +
      rect(30, 90, 660, 738, down(colour.paper, '#f0e2ff'), 20) +
      all(99, i =>
        sparkle(
          60 + (i % 9) * 70 + (Math.floor(i / 9) % 2) * 35,
          126 + Math.floor(i / 9) * 66,
          6,
          veil(colour.lilac, 0.45),
        ),
      ) +
      [84, 592]
        .map(
          x =>
            rect(x, 832, 44, 128, across('#d42f78', '#ff6fa8', '#d42f78')) +
            rect(x - 6, 872, 56, 44, 'none', 10, edged('#ffd76a', 8)) +
            rect(x + 18, 868, 8, 30, '#fff1b8', 4),
        )
        .join('') +
      group('translate(0 960) scale(1 -1)', corner) +
      group('translate(720 960) scale(-1 -1)', corner),
  );

/** Two lesser things become a better one. */
export const synthesisSign = () =>
  drawing(
    104,
    104,
    circle(52, 54, 50, radial('#ffe9a0b3', '#ffe9a000')) +
      place(flask(colour.sky), 4, 2, 96) +
      sparkle(88, 26, 11) +
      sparkle(14, 34, 7),
  );

/**
 * Unlike its neighbours this gives a skeleton, and Package.ts lists it under a path that ends in
 * .sk.
 */
export const dresser = () =>
  figureSkeleton(
    {
      hair: 'bun',
      hairColor: '#6b3f8f',
      eye: '#c2569b',
      outfit: 'street',
      main: '#5fd0c0',
      accent: '#ffd76a',
      mood: 'laugh',
      extra: 'ribbon',
    },
    520,
  );
