/** What stories are told with: text boxes, and the places of the opening story. */
import type { Pictures } from '../../declare';
import {
  across,
  blur,
  circle,
  crop,
  down,
  drawing,
  edged,
  group,
  icon,
  outlined,
  oval,
  path,
  radial,
  random,
  rect,
  stroke,
  text,
  times,
} from '../../drawing';
import { person } from '../../figures/figure';
import type { Look } from '../../figures/look';
import { colour, gloss, veil } from '../../palette';
import { stranger, streamers } from '../../people';
import { bokeh, bulbs, floor, planks, sky, skyline, stars, sun, windowView } from '../../scenes';
import { all } from '../../shapes';

/**
 * The page on which the backdrops of the opening story are laid out. Many of their paths write 720
 * and 1280 out as numbers, so a change here alone would not resize them.
 */
const W = 720;
const H = 1280;
/**
 * Shared by dialog and narration, so that one can take the other's place without a shift.
 */
const page = { width: 680, height: 300 };

/** Somebody speaks: a sheet of paper with a place for the name. */
const dialog = () =>
  drawing(
    page.width,
    page.height,
    rect(6, 40, 668, 256, '#3a1d7859', 36) +
      rect(4, 34, 672, 254, down('#ffffff', '#f6eeff'), 36, edged(colour.lilac, 5)) +
      rect(14, 44, 652, 234, 'none', 28, edged('#eadcff', 3)) +
      rect(28, 8, 218, 62, gloss.rose[2], 31) +
      rect(28, 4, 218, 60, down(gloss.rose[0], gloss.rose[1]), 30, edged('#ffffff', 4)) +
      rect(50, 11, 174, 17, '#ffffff59', 8.5),
  );

/** Nobody speaks: the story itself. */
const narration = () =>
  drawing(
    page.width,
    page.height,
    rect(0, 40, 680, 236, across('#1c0f3800', '#1c0f38d9 16', '#1c0f38d9 84', '#1c0f3800')) +
      stroke('M60 46 H620 M60 270 H620', across('#ffd76a00', '#ffd76a', '#ffd76a00'), 2.5),
  );

/** Something that changes hands. */
const gift = (name: string) => () =>
  drawing(
    280,
    280,
    circle(140, 140, 139, radial('#fff6d6', '#ffe9b08c 60', '#ffd98a00')) +
      circle(140, 140, 100, down('#ffffff', '#ffeef8'), edged('#ffc94d', 7)) +
      icon(name, 70, 66, 140),
  );

/** Somebody who is only a voice stands on the stage as a telephone. */
const caller = () =>
  drawing(
    480,
    960,
    all(3, i => {
      // Three waves with radii 130, 174 and 218; the widest reaches from 22 to 458 and stays
      // within the 480 of the canvas.
      const r = 130 + i * 44;
      // Waves fade as they widen: 0.8, 0.56 and 0.32.
      const tone = veil('#ffffff', 0.8 - i * 0.24);
      // Each side starts level with the centre at (240, 330) and ends 0.6 r beside and 0.8 r above
      // it. That point is again at distance r, so the waves are parts of circles with one centre.
      // For 130 the left one runs from (110, 330) to (162, 226). The sweep flags differ so that
      // both sides bulge outwards.
      return stroke(
        `M${240 - r} 330 a${r} ${r} 0 0 1 ${r * 0.4} ${-r * 0.8} M${240 + r} 330 a${r} ${r} 0 0 0 ${-r * 0.4} ${-r * 0.8}`,
        tone,
        12,
      );
    }) + icon('telephone', 110, 250, 260),
  );

/** A curtain of stars that crosses the screen between two places. */
function wipe() {
  const next = random('wipe');
  const stars = times(150, () => {
    // Stars keep to 300 to 1300, about where the curtain is solid, and leave its fading ends
    // empty.
    const x = 300 + next() * 1000;
    return circle(x, next() * H, 1 + next() * 4, veil('#ffffff', 0.3 + next() * 0.7));
  });
  // Solid from 20 to 80 percent, which is 320 to 1280 of the 1600. That stretch of 960 is wider
  // than the page of 720, so there is a moment in the crossing when the whole page is hidden and
  // the place behind can change.
  const edges = across('#5a34c000', '#5a34c0 20', '#8a5cff 50', '#5a34c0 80', '#5a34c000');
  return drawing(1600, H, rect(0, 0, 1600, H, edges) + stars.join(''), { scale: 0.75 });
}

/* The opening story */

const backdrop = (seed: string, make: (next: () => number) => string) => () =>
  drawing(W, H, make(random(seed)), { scale: 1.5 });

/** The name of the company in neon; letters that are broken stay dark. */
export const neon = (x: number, y: number, size: number, lit: string) =>
  [...'星光直播']
    .map((letter, i) => {
      // Counted from the place in the whole name, so a dark letter keeps its gap. With x 264 and
      // size 58 the letters stand about 65 apart, the last near 459.
      const at = x + i * size * 1.12;
      // One tone for each of the four letters; a longer name would need more.
      const tone = ['#ffe07a', '#ff8fd0', '#8fe0ff', '#ff8fd0'][i];
      // Lit letters are looked up one by one, so their order in the argument does not matter. With
      // '星播' the first and last glow, and the two between get a dull fill and rim and no halo.
      if (!lit.includes(letter)) return text(at, y, letter, size, '#3d2f70', { rim: '#5a4a92', rimWidth: 2 });
      // The halo fades to the same tone at zero opacity, and the rim is a tenth of the size, so a
      // large sign glows like a small one.
      return (
        circle(at, y - size * 0.36, size * 1.15, radial(veil(tone, 0.5), veil(tone, 0))) +
        text(at, y, letter, size, '#ffffff', { rim: tone, rimWidth: size * 0.1 })
      );
    })
    .join('');

/** Lit and dark windows of a wall that runs away from the viewer. */
const wallWindows = (next: () => number, left: boolean) =>
  all(18, i => {
    // Eighteen windows make three columns of six lines.
    const column = i % 3;
    const line = Math.floor(i / 3);
    // How far along the wall a column stands, 0 at the edge of the page and 1 at the far end, 210
    // inwards. The left columns lie at about 34, 101 and 164, and the right wall mirrors them.
    const depth = [0.16, 0.48, 0.78][column];
    const x = left ? depth * 210 : W - depth * 210;
    const top = 60 + depth * 190 + line * (150 - depth * 70);
    // Width and height shrink with the column too: 40 by 84, 31 by 64, 22 by 44.
    const w = 40 - column * 9;
    const h = 84 - column * 20;
    // Half the width, with a sign that tells which way is inwards. The path starts at the near
    // edge on both walls, so the far edge comes out shorter: in column 0 it is 70 high against 88.
    const lean = (left ? 1 : -1) * w * 0.5;
    const shape = `M${x - lean} ${top} L${x + lean} ${top + 14} V${top + h} L${x - lean} ${top + h + 4}Z`;
    // Somewhat more than a third of the windows are lit. One number is spent per window, so
    // another count of windows would also change what alley draws after the walls.
    return path(shape, next() > 0.62 ? veil('#ffd98a', 0.55) : '#1d1446');
  });

/** Only the outline of somebody, in one tone. */
const shape = (look: Look, tone: string) => {
  // The id carries the tone, because ids hold for the whole SVG: bystander draws one figure in two
  // tones, and a common id would give both the same paint. The tone must begin with #, which is
  // cut off here.
  const id = `shape-${tone.slice(1)}`;
  // The flood fills the area with the tone, and the composite keeps it just where the figure
  // itself is opaque, so all inner detail disappears.
  const paint = `<feFlood flood-color="${tone}"/><feComposite in2="SourceAlpha" operator="in"/>`;
  return `<filter id="${id}">${paint}</filter><g filter="url(#${id})">${person(look)}</g>`;
};

/** The player, before anybody has seen their face, with a box in their arms. */
const bystander = (x: number, y: number, s: number) => {
  // One look serves both outlines below; they must match for the rim of light to follow the
  // figure.
  const look = stranger('bystander', true, { hair: 'crop', outfit: 'street', pose: 'carry' });
  // The pink outline is drawn first and shifted by (5, -2), and the dark one covers all but a thin
  // edge at the right and top, as if the light came from there. The box and what sticks out of it
  // lie behind both.
  return group(
    `translate(${x} ${y}) scale(${s})`,
    path('M96 306 C108 212 150 200 148 280 C176 232 204 254 164 322Z', '#1d5a48') +
      rect(-150, 310, 300, 130, '#4a2f4c', 8, edged('#ff9fd059', 3)) +
      group('translate(5 -2)', shape(look, '#ff9fd0')) +
      shape(look, '#170e3a'),
  );
};

/** A dead end in the rain, and one window that is lit. */
const alley = (next: () => number) =>
  sky('#120c33', '#2b1d66 40', '#4a2f8a 62') +
  skyline(next, 420, 260, '#2a1d60', '#ffd98a', 60) +
  rect(196, 176, 328, 600, down('#4a3690', '#33236e'), 6) +
  all(9, i => rect(196, 190 + i * 66, 328, 3, '#ffffff0f')) +
  path('M0 -10 L210 200 V780 L0 1010Z', across('#1a1140', '#332366')) +
  path('M720 -10 L510 200 V780 L720 1010Z', across('#332366', '#1a1140')) +
  wallWindows(next, true) +
  wallWindows(next, false) +
  // The sign
  rect(214, 226, 292, 92, '#1b1242', 14, edged('#6b55b0', 4)) +
  neon(264, 294, 58, '星播') +
  // The window, with somebody who sings
  rect(232, 384, 182, 216, '#2a1b58', 12) +
  circle(323, 492, 250, radial('#ffcf7a80', '#ffcf7a00')) +
  rect(240, 392, 166, 200, down('#ffe9b0', '#ffb869'), 8) +
  crop(
    240,
    392,
    166,
    200,
    group('translate(318 424) scale(.42)', shape(streamers[2005], '#7a3f6b')) +
      stroke('M356 560 L334 506', '#7a3f6b', 12) +
      circle(332, 500, 9, '#4a2458'),
  ) +
  stroke('M323 392 V592 M240 486 H406', '#6b4a5a', 5) +
  path('M222 384 H424 L438 352 H208Z', down('#ff7fb0', '#c2457f')) +
  // The door
  rect(432, 430, 74, 350, '#241750', 6, edged('#5a4a92', 4)) +
  rect(444, 446, 50, 120, down('#ffce8a99', '#ffb86955'), 4) +
  circle(494, 620, 5, '#ffd98a') +
  bulbs(366, 26, next) +
  // Wet stones that mirror it all
  path('M0 1010 L210 776 H510 L720 1010 V1280 H0Z', down('#3a2a78', '#150e38')) +
  blur(
    7,
    path('M236 780 H410 L470 1180 H150Z', down('#ffc97a9e', '#ffc97a00')) +
      path('M262 780 H300 L290 1020 H230Z', down('#ffe07a8a', '#ffe07a00')) +
      path('M436 780 H476 L540 1040 H470Z', down('#ff8fd08a', '#ff8fd000')),
  ) +
  all(26, () => {
    // Glints grow as they come nearer: at y 800 the radii are 9.6 by 1.8, at 1260 they are 83.2 by
    // 15.6.
    const y = 800 + next() * 460;
    return oval(next() * W, y, (y - 740) * 0.16, (y - 740) * 0.03, '#ffffff1f');
  }) +
  group('translate(560 800) scale(.9)', icon('wastebasket', 0, 0, 96)) +
  bystander(108, 560, 0.74);

/**
 * Drawn in the coordinates of the page, not of the window. The drops start within 50 to 206 and
 * 210 to 410 and fall 26, which keeps them inside the opening that studio cuts at (44, 200), 170
 * wide and 240 high. Moving the window means moving these numbers.
 */
const rainyNight = (next: () => number) =>
  sky('#150e3a', '#33246f') +
  stars(next, 14, 500) +
  skyline(next, 440, 130, '#2a1d60', '#ffd98a', 44) +
  stroke(times(16, () => `M${50 + next() * 156} ${210 + next() * 200} l-5 26`).join(' '), '#d8e8ff80', 2);

/**
 * Keeps the skyline at 440, the lower edge of the window, as the rainy night does, so the view
 * stays the same place by day.
 */
const sunnyMorning = (next: () => number) =>
  sky('#79c4ff', '#ffe9c9 40') + sun(90, 300, 30) + skyline(next, 440, 130, '#9db4ec', '#ffffff', 44);

/** What the last owner of the company left behind. */
const carton = (x: number, y: number, width: number) =>
  rect(x, y, width, 150, '#c98f5a', 8) +
  rect(x, y, width, 34, '#dba873', 8) +
  text(x + width / 2, y + 100, '荧光棒×500', width * 0.132, '#7a4a1f');

/** The only room of the company, after hours or in the morning. */
const studio = (next: () => number, isDay = false) =>
  rect(0, 0, W, H, isDay ? down('#a58be6', '#cdb0ee 60', '#e6c3ea') : down('#3d2a80', '#6a48ae 60', '#7f57bd')) +
  all(56, i => {
    // Wall tiles in 8 columns and 7 rows, 90 apart and 82 wide, with gaps of 8. The margin of 4 at
    // the left centres them on the 720.
    const [x, y] = [(i % 8) * 90 + 4, Math.floor(i / 8) * 90 + 150];
    // Adding the row number shifts every other row by one tile and gives a chequered wall: tile 0
    // is darkened, tile 8 below it is lightened.
    return rect(x, y, 82, 82, (i + Math.floor(i / 8)) % 2 ? '#ffffff0a' : '#00000014', 10);
  }) +
  windowView(44, 200, 170, 240, isDay ? sunnyMorning(next) : rainyNight(next)) +
  // Posters and reminders
  group(
    'rotate(4 640 270)',
    rect(586, 190, 118, 156, '#fff6e4', 6) +
      icon('glowing-star', 610, 204, 70) +
      text(645, 322, '明天会红', 23, '#e0457f'),
  ) +
  group(
    'rotate(-5 650 420)',
    rect(604, 384, 84, 76, '#ffe58a', 3) +
      text(646, 418, '房租', 22, '#7a4a1f') +
      text(646, 446, '！！！', 22, '#e0385f'),
  ) +
  bulbs(120, 70, next) +
  // A ring of light, as streamers have it
  circle(360, 410, 400, radial('#ffe3f2b3', '#ffb8e84d 55', '#ffb8e800')) +
  `<circle cx="360" cy="410" r="206" fill="none" stroke="#ffffff" stroke-width="22"/>` +
  `<circle cx="360" cy="410" r="206" fill="none" stroke="#ffe9c9" stroke-width="9"/>` +
  rect(352, 626, 16, 440, '#2a1b58', 6) +
  (isDay ? floor(960, '#b08ad8', '#7d58b8') : floor(960, '#5a3d9e', '#2f1f66')) +
  planks(960, '#ffffff14') +
  carton(10, 840, 190) +
  carton(26, 690, 160) +
  icon('potted-plant', 50, 574, 116) +
  icon('guitar', 540, 720, 190) +
  bokeh(next, 12, ['#ffd98a', '#ff9fd0'], 0, 900);

/** The same room without power. */
const dark = (next: () => number) => studio(next) + rect(0, 0, W, H, '#0b0624d9');

/** A telephone gives the only light. */
const blackout = (next: () => number) =>
  dark(next) +
  blur(22, path('M320 1300 L120 380 H600 L400 1300Z', down('#fff3c966', '#fff3c914'))) +
  circle(360, 420, 350, radial('#fff0c4d9', '#ffcf8a66 50', '#ffb86a00')) +
  all(40, () => circle(120 + next() * 520, 120 + next() * 760, 1 + next() * 3, '#fff6d699'));

/** Morning on the roof, and the sign as it was at night. */
const dawn = (next: () => number) =>
  sky('#4a3aa8', '#a868d8 24', '#ff9fb8 44', '#ffd9a0 62', '#fff0cf 74') +
  stars(next, 30, 240) +
  sun(360, 640, 110, '#fff6d6') +
  all(14, i =>
    group(`rotate(${i * 13 - 84} 360 640)`, path('M340 640 L300 -260 H420 L380 640Z', down('#fff6d600', '#fff6d62e'))),
  ) +
  skyline(next, 800, 250, '#c08ad8', null, 84) +
  skyline(next, 880, 230, '#9468cf', '#fff0b8', 90) +
  skyline(next, 960, 150, '#7450bd', '#fff0b8', 100) +
  stroke('M120 96 V232 M600 96 V232 M90 232 H630', '#4a358a', 9) +
  rect(92, 92, 536, 124, '#2a1b58', 20, edged('#ffd76a', 5)) +
  neon(190, 186, 92, '星播') +
  floor(1000, '#8a6cc8', '#4f3a90') +
  planks(1000, '#ffffff1f') +
  stroke('M0 930 H720 M0 966 H720', '#efe4ff', 8) +
  stroke(times(10, i => `M${i * 80 + 10} 926 V1006`).join(' '), '#efe4ff', 8) +
  icon('potted-plant', 28, 880, 130) +
  all(30, () => circle(next() * W, next() * 900, 2 + next() * 4, '#ffffffb3'));

/** The front of the stage, with its lights and a valance. Whoever stands behind the text box ends in its dusk. */
function apron() {
  // Eight swags of 95 make the 760, so width, swag and the count of 8 in the lists below have to
  // change together. The edge is the height at which the dusk ends and the front begins.
  const [width, edge, swag] = [760, 268, 95];
  // One lamp over the middle of each swag, from 47.5 to 712.5.
  const lamps = times(8, i => swag * (i + 0.5));
  // Each swag starts 10 below the edge, goes along the top and comes back in two mirrored curves
  // that hang 62 deep. The golden strip is 12 high and drawn later, so it hides the straight top.
  const swags = times(8, i => `M${i * swag} ${edge + 10} h${swag} q-8 62 ${-swag / 2} 62 t${-swag / 2} -62Z`).join(' ');
  // The hem runs the other way, from left to right, inset by 3 on both sides so that neighbouring
  // hems do not touch: 3 + 44.5 + 44.5 = 92 of 95.
  const hems = times(8, i => `M${i * swag + 3} ${edge + 24} q10 48 ${swag / 2 - 3} 48 t${swag / 2 - 3} -48`).join(' ');
  // The halos come before the front, which cuts off their lower half, and the lamps come last so
  // that they sit on the golden strip.
  return drawing(
    width,
    440,
    rect(0, 0, width, edge, down('#1c0f3800', '#1c0f3880 46', '#1c0f38f0 84', '#1c0f38')) +
      lamps.map(x => oval(x, edge, 62, 54, radial('#ffe6a380', '#ffd98a00'))).join('') +
      rect(0, edge, width, 172, down('#43207f', '#1f0e45')) +
      path(swags, down('#7d48c6', '#45228a')) +
      stroke(hems, '#e3b45e', 3) +
      rect(0, edge, width, 12, down('#ffe7a0', '#c98a35')) +
      lamps
        .map(x => path(`M${x - 17} ${edge} a17 16 0 0 1 34 0Z`, down('#fffbe6', '#ffcf62'), outlined('#b8741f')))
        .join(''),
  );
}

/**
 * Four pictures use the seed 'studio', so they start from the same numbers. dark and blackout draw
 * the room before anything else, which gives them exactly the furniture, lights and rain of
 * studio; a draw placed ahead of it would break the match. backdrop passes a single argument, so
 * studio falls back to night, and morning needs its own arrow to ask for day.
 */
export const storyPictures: Pictures = {
  'res/Image/Opera/dialog.png': dialog,
  'res/Image/Opera/narration.png': narration,
  'res/Image/Opera/apron.png': apron,
  'res/Image/Opera/phone.png': caller,
  'res/Image/Opera/umbrella.png': gift('umbrella'),
  'res/Image/Opera/bg_jianbian.png': wipe,
  'res/Image/Opera/alley.jpg': backdrop('alley', alley),
  'res/Image/Opera/studio.jpg': backdrop('studio', studio),
  'res/Image/Opera/morning.jpg': backdrop('studio', next => studio(next, true)),
  'res/Image/Opera/dark.jpg': backdrop('studio', dark),
  'res/Image/Opera/blackout.jpg': backdrop('studio', blackout),
  'res/Image/Opera/dawn.jpg': backdrop('dawn', dawn),
};
