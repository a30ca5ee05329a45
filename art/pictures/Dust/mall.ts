/** The mall: a shop window under an awning. */
import {
  across,
  circle,
  down,
  drawing,
  edged,
  icon,
  outlined,
  oval,
  path,
  place,
  radial,
  rect,
  stroke,
  text,
} from '../../drawing';
import { colour, gloss } from '../../palette';
import { all, brass, edge, sparkle } from '../../shapes';
import { figureSkeleton } from '../../skeletons/figure';
import { chest, flask, present, shiny, shoppingBag, stand } from '../../wares';

/**
 * The arch is 140 wide and springs from 220, so its crown is at 150. The glow of radius 66 stays
 * inside it.
 */
const alcove = (x: number) =>
  path(`M${x} 400 V220 a70 70 0 0 1 140 0 V400Z`, down('#fff9ec', '#ffd9ea'), edged('#ffd76a', 5)) +
  circle(x + 70, 210, 66, radial('#ffffff', '#ffffff00'));

/**
 * The brass shelf, 32 to 168, fits the left arch, which spans 30 to 170. Moving that arch means
 * moving the shelf, headphones and flask as well, as their places are written out.
 */
export const shopFloor = () =>
  drawing(
    720,
    1280,
    rect(0, 0, 720, 1280, down('#5f4fd6', '#b49cff 30')) +
      all(18, i => rect(i * 40 + 12, 0, 3, 420, '#ffffff38')) +
      alcove(30) +
      alcove(520) +
      rect(32, 264, 136, 8, brass, 3) +
      icon('headphone', 38, 198, 68) +
      stand(flask(colour.mint), 134, 265, 62) +
      circle(340, 260, 170, radial('#fff6e699', '#fff6e600')),
  );

/**
 * Twelve scallops of 60 fill the width. The shadow row has the same outline 8 lower and is drawn
 * first; it reaches down to 78, within the height of 84.
 */
export const awning = () =>
  drawing(
    720,
    84,
    all(12, i => path(`M${i * 60} 8 h60 v42 a30 28 0 0 1 -60 0Z`, '#2a1a4f33')) +
      all(12, i =>
        path(
          `M${i * 60} 0 h60 v42 a30 28 0 0 1 -60 0Z`,
          i % 2 ? down('#e6d4f2', '#ffffff') : down(gloss.rose[2], '#ff7fb5'),
        ),
      ),
  );

/**
 * The cords end at 50, behind the board that starts at 46, so they must be drawn before it.
 */
export const hangingSign = () =>
  drawing(
    250,
    116,
    stroke('M60 0 V50 M190 0 V50', '#f5b23d', 4) +
      rect(6, 46, 238, 66, down('#5a2fc9', '#35188f'), 30, edged('#ffd76a', 5)) +
      text(125, 92, '星光百货', 36, '#fff6c9', { rim: '#ff4f97', rimWidth: 5 }) +
      sparkle(32, 79, 11, gloss.gold[0]) +
      sparkle(218, 79, 11, gloss.gold[0]),
  );

/** The counter, and below it the case in which the goods stand. */
export const display = () =>
  drawing(
    720,
    1040,
    rect(0, 160, 720, 880, down('#5f38c4', '#38207d')) +
      rect(0, 160, 720, 78, down('#7a4fe0', '#5a34b8')) +
      rect(0, 236, 720, 4, brass) +
      [0, 710].map(x => rect(x, 240, 10, 800, across('#f5b23d', '#fff1b8', '#f5b23d'))).join('') +
      rect(0, 142, 720, 22, down('#fffaff', '#f2c4e0')) +
      stand(present(colour.grape, colour.gold), 62, 148, 104) +
      stand(shoppingBag(colour.rose), 150, 148, 92) +
      stand(present(colour.sky, '#ffffff'), 204, 150, 58) +
      icon('bellhop-bell', 664, 106, 46),
  );

/**
 * The backing, the light passed in, the glass streaks, the sill and the shadow are stacked in that
 * order. The lower parts are measured from the height: at 240 the panel ends at 231, and the sill
 * covers 224 to 233, hiding that edge and the ends of the streaks.
 */
const alcoveFor = (height: number, back: string, light: string, rim: string) =>
  drawing(
    334,
    height,
    rect(3, 3, 328, height - 12, back, 18, edged(rim, 3)) +
      light +
      path(`M250 5 H290 L150 ${height - 14} H110Z M302 5 H312 L172 ${height - 14} H162Z`, '#ffffff1a') +
      rect(0, height - 16, 334, 9, brass, 4) +
      rect(8, height - 7, 318, 6, '#1a0f3866', 3),
  );

export const niche = () =>
  alcoveFor(240, down('#fffdf7', '#ffe6f2'), circle(78, 112, 74, radial('#ffe9a0', '#ffe9a000')), '#ffffff');

/**
 * The cone of light ends at 226 between 8 and 200, exactly the width of the oval that forms its
 * pool. Change both together.
 */
export const velvetNiche = () =>
  alcoveFor(
    258,
    down('#4a27ad', '#8a4fe6'),
    path('M84 5 H124 L200 226 H8Z', down('#ffffff00', '#ffffff40')) + oval(104, 226, 96, 12, '#ffffff33'),
    '#b79bff',
  );

/** Rows of diamonds, the lowest first. */
const heap = (rows: number[], bottom: number, size: number) =>
  rows
    .map((count, row) =>
      all(count, i =>
        icon('gem-stone', 100 + (i - count / 2) * size * 0.72 - size * 0.14, bottom - size - row * size * 0.45, size),
      ),
    )
    .reverse()
    .join('');

/**
 * The neck is at 62 and the diamonds behind it rest at 78, so they seem to rise out of the bag.
 */
const pouch =
  path(
    'M66 62 Q100 76 134 62 L126 80 C164 104 156 140 124 140 H76 C44 140 36 104 74 80Z',
    shiny(colour.rose),
    edge(colour.rose),
  ) +
  stroke('M74 82 Q100 92 126 82', gloss.gold[0], 6) +
  sparkle(100, 114, 16);
/**
 * The rim is at 66 and its heap rests at 80; the cup, drawn after the heap, hides the difference.
 */
const goblet =
  path(
    'M46 66 H154 C152 100 124 108 108 112 V126 L132 140 H68 L92 126 V112 C76 108 48 100 46 66Z',
    shiny(colour.gold),
    edge(colour.gold),
  ) + icon('pink-gem', 87, 76, 26);
/**
 * Open lid, dark lining, diamonds, then the front. The heap rests at 96 while the front begins at
 * 78, so the lowest stones look sunk into the chest. Straps and lock come last.
 */
const coffer = (wood: string) =>
  path('M46 80 L54 22 Q100 6 146 22 L154 80Z', shiny(wood), edge(wood)) +
  path('M56 80 L62 30 Q100 18 138 30 L144 80Z', '#35188f') +
  heap([4, 3, 2], 96, 36) +
  rect(42, 82, 116, 58, shiny(wood), 8, edge(wood)) +
  rect(38, 78, 124, 12, brass, 5) +
  rect(56, 80, 12, 60, brass) +
  rect(132, 80, 12, 60, brass) +
  circle(100, 102, 13, brass, edge(colour.gold));
/**
 * Stones lying beside the chest; added after it, they sit in front.
 */
const spill = icon('gem-stone', 10, 106, 38) + icon('gem-stone', 154, 104, 40) + icon('gem-stone', 138, 118, 28);

/**
 * In order of pack number. Heaps come before the pouch and goblet that hold them, but after the
 * two chests they lie in front of. Within a heap the rows are reversed, so the lowest is painted
 * last and overlaps those above. With size 58, two stones start near 50 and 92 and are centred on
 * 100.
 */
const hoards = [
  () => heap([2, 1], 140, 58),
  () => heap([2, 1], 78, 42) + pouch,
  () => heap([3, 2, 1], 80, 40) + goblet,
  () => coffer('#e08a3c'),
  () => coffer('#9b62f0') + spill,
  () =>
    place(chest('#9b62f0', 'gem-stone'), 0, 52, 84) +
    place(chest('#ff6fa8', 'gem-stone'), 116, 52, 84) +
    heap([6, 5, 4, 3, 2], 148, 38) +
    icon('crown', 70, -4, 60),
];
/**
 * The numbering of the pack pictures uses this count. Packs count from 1, so hoard accepts 1 to 6;
 * a number outside that finds no function to call.
 */
export const packCount = hoards.length;

/** What a pack of diamonds looks like: the dearer, the grander. */
export const hoard = (n: number) =>
  drawing(
    200,
    150,
    circle(100, 80, 70, radial('#bfefffb3', '#bfefff00')) + hoards[n - 1]() + sparkle(170, 36, 11) + sparkle(30, 54, 8),
  );

/**
 * The left end tapers to a point at 2, 20, with the hole just inside it. The rest is left blank.
 */
export const discountTag = () =>
  drawing(
    92,
    40,
    path('M20 2 H84 Q90 2 90 8 V32 Q90 38 84 38 H20 L2 20Z', shiny(colour.red), outlined('#fff', 2.5)) +
      circle(16, 20, 3.5, '#ffffff'),
  );

/**
 * Built as a skeleton from a description of the look, unlike the flat drawings above.
 */
export const assistant = () =>
  figureSkeleton(
    {
      hair: 'twin',
      hairColor: '#ff9ec4',
      eye: '#8f5bd6',
      outfit: 'smart',
      main: '#7c4dff',
      accent: '#ffd76a',
      mood: 'laugh',
      extra: 'flower',
    },
    560,
  );
