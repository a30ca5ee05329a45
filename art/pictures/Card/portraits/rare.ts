/** The streamers of quality SR: dressed for their trade, with both hands full. */
import { across, circle, down, outlined, oval, path, radial, rect, stroke, text } from '../../../drawing';
import { shade } from '../../../palette';
import { all, at, bothSides, iconAt } from '../../../shapes';
import { glitter, type Portrait, strewn, wall } from '../portrait';

/**
 * Both users pick a tone with i % 4, so the list has to keep at least four entries.
 */
const sweet = ['#ff9cc4', '#9be3cf', '#ffe08a', '#c9b0ff'];

/**
 * The filling is drawn first, from y -3 to 4, and the two shells close over its edges with their
 * flat sides at the same heights.
 */
const macaron = (tone: string) =>
  rect(-19, -3, 38, 7, '#fffaf0', 3) +
  path(
    'M-21 -3 C-21 -20 21 -20 21 -3Z M-21 4 C-21 19 21 19 21 4Z',
    down(shade(tone, 0.3), tone),
    outlined('#ffffff', 1.5),
  );

/**
 * Draws a layer whose top edge lies at y. The icing drops stand 16 apart, so the width should be a
 * multiple of 16: 96 gives six drops, centred from -40 to 40.
 */
const tier = (width: number, y: number, tone: string) =>
  rect(-width / 2, y, width, 36, down(shade(tone, 0.3), tone), 7, outlined('#c9567f', 2)) +
  all(width / 16, i => circle(-width / 2 + 8 + i * 16, y + 6, 9, '#ffffff'));

/**
 * Built from the plate upwards, as later parts cover earlier ones. The lower tier runs from -58 to
 * -22 and the upper from -92 to -56, so they overlap by 2 and no gap shows between them.
 */
const cake =
  oval(0, -18, 66, 10, down('#ffffff', '#d9cdf5'), outlined('#a99be0', 2)) +
  tier(96, -58, '#ff9cc4') +
  tier(64, -92, '#ffe9b0') +
  iconAt('strawberry', 0, -110, 42) +
  bothSides(iconAt('strawberry', 40, -66, 22));

/**
 * The three wire loops start and end at (0, -34). The handle begins at -40 and comes last, so it
 * hides the point where they meet.
 */
const whisk =
  [8, 17, 25].map(r => path(`M0 -34 C${-r * 1.6} -120 ${r * 1.6} -120 0 -34Z`, 'none', outlined('#8f86b8'))).join('') +
  path('M-16 -88 C-20 -110 0 -104 4 -122 C22 -108 22 -92 12 -84 C2 -78 -10 -80 -16 -88Z', '#ffffff') +
  rect(-6, -40, 12, 68, '#ff5fa2', 6);

const toque =
  path(
    'M-40 0 C-76 -14 -62 -62 -28 -52 C-20 -80 22 -80 30 -52 C64 -62 76 -14 40 0Z',
    down('#ffffff', '#f0e6ff'),
    outlined('#dcc8f7', 2),
  ) +
  rect(-42, -8, 84, 24, '#ffffff', 6, outlined('#dcc8f7', 2)) +
  iconAt('strawberry', 0, 3, 20);

/**
 * The lace follows the hem: the middle circle (i = 4) lies at y 566, the outer ones at 566 - 16 *
 * 1.7 = 538.8, close to the skirt's corners at 538. It is drawn before the skirt, which leaves
 * just its outer rim in view.
 */
const apron =
  all(9, i => circle(-64 + i * 16, 566 - (i - 4) ** 2 * 1.7, 12, '#ffffff')) +
  path(
    'M-26 350 H26 L32 432 C54 470 66 510 66 538 Q0 590 -66 538 C-66 510 -54 470 -32 432Z',
    down('#ffffff', '#fff0f7'),
  ) +
  bothSides(stroke('M24 352 L30 296', '#ffffff', 7)) +
  rect(-38, 424, 76, 12, '#ff5fa2', 5) +
  iconAt('red-heart', 0, 496, 40);

/**
 * Takes up to four wares, since a fifth would find no x in the list. The gap between -146 and 146
 * keeps the middle free. The board has its top at y and is drawn over the feet of the wares.
 */
const shelf = (y: number, wares: string[]) =>
  wares.map((ware, i) => iconAt(ware, [-226, -146, 146, 226][i], y - 30, 62)).join('') +
  rect(-280, y, 560, 12, down('#ffffff', '#f2c9a0'));

/**
 * The first three macarons come out as empty strings, so five of the eight places are filled;
 * chance turns each by -40 to 40 degrees. The setting is painted from back to front across x -280
 * to 280: 14 stripes at steps of 40 and 10 awning panels of 56 both make up 560. The row of
 * circles at y 616 needs the counter top after it, which covers their upper halves and leaves a
 * scalloped edge.
 */
export const tangtang: Portrait = {
  motto: '甜度超标的厨房',
  look: { mood: 'wink' },
  tilt: 5,
  left: [26, 136, at(0, 0, whisk, 1, -12)],
  right: [24, 134, cake],
  onHead: at(-26, -104, toque, 0.9, -15),
  worn: apron,
  front:
    strewn('macarons', 8, (i, chance) => (i > 2 ? at(0, 0, macaron(sweet[i % 4]), 1.2, chance * 80 - 40) : ''), 150) +
    iconAt('cupcake', -140, 862, 104, -6) +
    iconAt('doughnut', 140, 880, 84) +
    glitter('sugar', 8),
  setting:
    wall('#c8f5e6', '#a6e8d8', '#ffe3ef') +
    all(14, i => rect(-280 + i * 40, -60, 20, 840, '#ffffff55')) +
    circle(0, 190, 210, radial('#fffbe6', '#fffbe600')) +
    shelf(170, ['cupcake', 'custard', 'lollipop', 'soft-ice-cream']) +
    shelf(470, ['shortcake', 'doughnut', 'cookie', 'birthday-cake']) +
    all(10, i => path(`M${-280 + i * 56} -60 h56 V30 a28 28 0 0 1 -56 0Z`, i % 2 ? '#ffffff' : '#ff7fb2')) +
    rect(-280, 610, 560, 170, down('#ff9cc4', '#e8609a')) +
    all(10, i => circle(-252 + i * 56, 616, 29, '#fffaf0')) +
    rect(-280, 586, 560, 26, down('#ffffff', '#f2c9a0')),
};

/**
 * Drawn around a point on the handle, which runs from y -44 to 34, so a turn given by at() swings
 * the head and leaves the grip in place.
 */
export const microphone =
  path('M-9 -44 H9 L6 34 H-6Z', across('#5b4a86', '#241a44')) +
  circle(0, -60, 20, down('#fff6c9', '#e0a020'), outlined('#8a5a10', 2)) +
  stroke('M-17 -68 H17 M-19 -58 H19 M-8 -77 V-44 M8 -77 V-44', '#8a5a1066', 1.5) +
  rect(-13, -46, 26, 8, '#ff3355', 3);

/** Peers over his shoulder. */
const cat =
  stroke('M30 50 C74 50 76 0 56 -14', '#f29a3e', 14) +
  oval(6, 44, 40, 32, down('#ffb866', '#f29a3e')) +
  bothSides(path('M12 -26 L40 -48 42 -6Z', '#f29a3e') + path('M22 -24 L35 -36 36 -16Z', '#ffc9c9')) +
  oval(0, 0, 43, 35, down('#ffc47d', '#f9a94e')) +
  oval(0, 15, 22, 16, '#fff6e8') +
  stroke('M0 -33 V-21 M-12 -31 V-22 M12 -31 V-22', '#d9772a', 4) +
  bothSides(
    stroke('M10 0 Q18 -8 26 0 M0 12 Q4 21 11 16', '#5a2f1a', 3) + stroke('M28 10 L52 6 M28 16 L50 20', '#ffffff', 2),
  ) +
  path('M-5 7 H5 L0 13Z', '#ff7f9f') +
  bothSides(oval(18, 68, 13, 9, '#fff6e8'));

/**
 * The cord comes first and runs behind the body from -200 to 66, so one line serves as both the
 * hanger and the tassel below.
 */
const lantern =
  stroke('M0 -200 V66', '#ffd76a', 3) +
  circle(0, 0, 80, radial('#ffd76a88', '#ffd76a00')) +
  oval(0, 0, 44, 37, radial('#ff9a5c', '#e8263c'), outlined('#ffd76a', 2)) +
  rect(-18, -42, 36, 9, '#ffd76a', 3) +
  rect(-18, 33, 36, 9, '#ffd76a', 3) +
  text(0, 13, '喜', 36, '#fff0b0');

/**
 * Half a turn is enough for the confetti, as a rectangle looks the same after 180 degrees. The 26
 * bulbs are each drawn 232 above the centre (0, 230) and then turned by i * (360 / 26), which
 * closes the ring; another count has to change in both places. The ten folds of 56 and the four
 * swags of 140 each fill the width of 560.
 */
export const laomao: Portrait = {
  motto: '二十年金牌司仪',
  look: { mood: 'laugh' },
  tilt: -4,
  lean: 1,
  left: [6, -166, at(0, 0, microphone, 1, 10)],
  right: [34, 96],
  onHead:
    bothSides(path('M0 57 C10 50 24 54 34 64 C22 68 8 66 0 61Z', '#4a506b')) +
    path('M-9 90 H9 L0 108Z', '#4a506b') +
    stroke('M-22 -104 C-34 -84 -40 -64 -40 -40', '#e6e9f5', 7),
  worn:
    bothSides(path('M0 300 L28 286 V316Z', down('#ff5470', '#c81e3c'))) +
    circle(0, 301, 7, '#ff7088') +
    iconAt('rose', 42, 356, 44, 14) +
    at(112, 250, cat, 0.92, 10),
  front:
    strewn('confetti', 26, (i, chance) => at(0, 0, rect(-8, -4, 16, 8, sweet[i % 4], 2), 1, chance * 180), 115) +
    iconAt('party-popper', 160, 860, 104) +
    iconAt('bouquet', -150, 858, 110, -14),
  setting:
    wall('#7a0f2e', '#b81e3e') +
    all(10, i => rect(-280 + i * 56, -60, 56, 760, across('#5c0a2699', '#ff547055', '#5c0a2699'))) +
    circle(0, 200, 240, radial('#fff0b0ee', '#ffb84d66 60', '#ffb84d00')) +
    all(26, i => at(0, 230, circle(0, -232, 15, '#ffe08a55') + circle(0, -232, 7, '#fffbe0'), 1, i * (360 / 26))) +
    all(4, i => path(`M${-280 + i * 140} -60 h140 V-20 q-70 60 -140 0Z`, '#d62848', outlined('#ffd76a', 5))) +
    at(-146, 92, lantern, 0.8) +
    at(206, 60, lantern) +
    at(-226, 330, lantern) +
    rect(-280, 660, 560, 120, down('#c98240', '#6e3a1c')) +
    oval(0, 716, 230, 42, radial('#fff0b0cc', '#fff0b000')),
};
