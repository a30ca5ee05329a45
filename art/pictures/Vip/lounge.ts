/** The members' lounge, high above the city. */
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
  place,
  radial,
  random,
  rect,
  stroke,
  text,
  times,
} from '../../drawing';
import { wordPicture } from '../../fonts';
import { colour, deep, gloss, shade } from '../../palette';
import { cloud, skyline, stars } from '../../scenes';
import { paperConfetti, presenter, sunburst } from '../../selling';
import { all, bothSides, brass, edge, sparkle } from '../../shapes';
import { present, shiny, stand } from '../../wares';
import { card, crown } from './cards';

/** Quilted velvet. */
function quilt(width: number, height: number, step: number) {
  // A seam moves sideways as far as it falls, so those leaning left must start as far as height
  // beyond the right edge to fill the lower right corner. For 720 by 1280 with a step of 80 that
  // makes 2000 / 80 = 25 seams each way. They overrun the area, which is why tray crops them.
  const count = Math.ceil((width + height) / step);
  const seams = times(count, i => `M${i * step} 0 l${-height} ${height} M${width - i * step} 0 l${height} ${height}`);
  return stroke(seams.join(' '), '#ffffff12', 2);
}

/**
 * The glow is centred on the bottom edge, so its upper half alone shows, as light rising from
 * below.
 */
export const wall = () =>
  drawing(
    720,
    1280,
    rect(0, 0, 720, 1280, down('#4a2494', '#35187a 55', '#1f1142')) +
      quilt(720, 1280, 80) +
      oval(360, 1280, 420, 130, radial('#b56bf566', '#b56bf500')),
  );

/**
 * This is the left curtain, measured from the middle of the room: x = -360 is the wall. The room
 * moves it by 360 and lets bothSides make the pair. The cloth is narrowest near y = 270, where the
 * short gold stroke ties it.
 */
const curtain = (tone: string) =>
  path(
    'M-360 0 H-250 Q-262 170 -336 270 Q-306 400 -310 540 H-360Z',
    across(deep(tone, 0.4), tone, deep(tone, 0.25), shade(tone, 0.15)),
  ) +
  stroke('M-330 0 Q-326 160 -350 266 M-292 0 Q-294 160 -344 268 M-346 280 Q-332 400 -336 540', deep(tone, 0.45), 3) +
  stroke('M-362 274 L-332 268', '#ffd76a', 9);

/**
 * Six swags of 120 make up the room's width of 720; a change to either number needs the other to
 * follow.
 */
const valance = (tone: string) =>
  all(6, i => path(`M${i * 120} 0 h120 v10 q-60 40 -120 0Z`, down(deep(tone, 0.3), tone), outlined('#ffd76a', 2.5)));

/**
 * The drops hang on a curve: from the middle outwards their tops rise from y = 80 to 65.6.
 */
const chandelier =
  circle(0, 60, 100, radial('#fff0b0b3', '#fff0b000')) +
  stroke('M0 0 V72', '#ffd76a', 3) +
  bothSides(
    stroke('M0 66 Q30 90 58 56 M0 60 Q16 72 28 48', '#ffd76a', 3.5) +
      oval(58, 46, 5, 9, '#fffbe8') +
      oval(28, 38, 5, 9, '#fffbe8') +
      all(4, i => path(`M${i * 17} ${80 - i * i * 1.6} l4 8 -4 9 -4 -9Z`, '#e0f6ff')),
  );

/**
 * The sky needs at least two colours, because the two rows of towers are tinted from the first and
 * the second. Whatever is passed as things is painted last, over the curtains and carpet.
 */
function room(sky: string[], velvet: string, things = '') {
  // Stars and both skylines draw from this one generator in turn, so changing their order or the
  // number of stars can change the towers too.
  const next = random('lounge');
  // Each arch is 200 wide, two arcs' radius of 100, and starts 220 after the one before, with an
  // upright through its middle. The feet reach y = 400 so that the floor, starting at 396, covers
  // their ends.
  const arches = times(3, i => `M${40 + i * 220} 400 V150 a100 100 0 0 1 200 0 V400 M${140 + i * 220} 50 V400`);
  const view =
    rect(0, 0, 720, 540, down(...sky)) +
    stars(next, 60, 260) +
    skyline(next, 400, 190, deep(sky[1], 0.35), null, 54) +
    skyline(next, 410, 130, deep(sky[0], 0.4), '#ffe9a0', 64);
  // Order matters here: the floor hides the feet of the towers and arches, the curtains hang
  // before the carpet, and the valance comes last to cover the top of the curtains and of the
  // chandelier's chain.
  const inside =
    stroke(arches.join(' '), '#ffd76a73', 4) +
    rect(0, 396, 720, 144, down('#3a1d78', '#35187a')) +
    rect(0, 392, 720, 7, brass) +
    path('M470 399 H700 L780 540 H380Z', down(velvet, deep(velvet, 0.35)), outlined('#ffd76a', 3)) +
    circle(596, 250, 210, radial('#fff0d080', '#fff0d000')) +
    group('translate(360 0)', bothSides(curtain(velvet))) +
    group('translate(520 0) scale(.8)', chandelier) +
    valance(velvet);
  // The carpet runs out to x = 780, so the whole scene is cropped to the sheet.
  return drawing(720, 540, crop(0, 0, 720, 540, view + inside + things));
}

const night = ['#1f1160', '#6d3df5', '#ff8fc4'];

function pitch(words: string, line: string, tone: keyof typeof gloss) {
  // The width of the words is known only once they are drawn. Half of it is taken from 262, so
  // that a headline 300 wide starts at 112 and stays centred over the line below.
  const headline = wordPicture(words, tone, 76);
  return (
    oval(260, 116, 290, 110, radial('#1c0f38a6', '#1c0f3800')) +
    place(headline, 262 - headline.width / 2, 40, headline.width) +
    rect(32, 158, 460, 42, across('#2a1a4f00', '#2a1a4fd9 20', '#2a1a4fd9 80', '#2a1a4f00')) +
    text(262, 188, line, 26, '#fff3c9')
  );
}

export const ownRoom = () => room(night, '#b8246b');
/**
 * The crown stands on its own (0, 0), so (112, 66) is the point its foot rests on and the point it
 * tilts about.
 */
export const superRoom = () =>
  room(
    night,
    '#b8246b',
    pitch('至尊VIP', '一步直升VIP4，尊享专属特权', 'gold') +
      group('translate(112 66) rotate(-22) scale(.6)', crown(colour.rose)),
  );
export const trialRoom = () =>
  room(['#2f5fd0', '#7fb8ff', '#ffe0c2'], '#6d3df5', pitch('免费体验', '不花一颗钻石，马上成为VIP1', 'sky'));

export const hostess = () =>
  presenter({
    hair: 'wavy',
    hairColor: '#f2d9a8',
    eye: '#8a5fd0',
    outfit: 'gown',
    main: '#c22a6b',
    accent: '#ffd76a',
    mood: 'wink',
    extra: 'crown',
  });

/** Two lines beside the button of super VIP. */
export const slogan = (first: string, second: string, sign: string) => () =>
  drawing(
    320,
    82,
    rect(20, 6, 300, 70, across('#1c0f38e6', '#1c0f38b3 75', '#1c0f3800'), 20) +
      icon(sign, 2, 6, 66) +
      text(76, 38, first, 25, gloss.gold[0], { at: 'start' }) +
      text(76, 66, second, 20, '#ffffff', { at: 'start' }),
  );

/** The pack of a level lies on it. */
export const tray = () =>
  drawing(
    664,
    260,
    rect(2, 2, 660, 256, down('#8f1f66', '#561560'), 22, edged(brass, 3)) +
      crop(8, 8, 648, 244, quilt(664, 260, 52)) +
      oval(332, 112, 320, 76, radial('#ff9cc866', '#ff9cc800')) +
      group(
        'translate(332 31)',
        bothSides(rect(140, -1, 150, 2, across('#ffe184', '#ffe18400')) + sparkle(136, 0, 9, gloss.gold[0])),
      ) +
      stand(present(colour.grape, colour.gold), 54, 248, 82) +
      stand(present(colour.sky, '#ffffff'), 102, 250, 46) +
      stand(present(colour.rose, colour.gold), 612, 248, 78) +
      icon('gem-stone', 552, 216, 34),
  );

export const privilege = () =>
  drawing(
    390,
    38,
    rect(0, 0, 390, 38, across('#7c4dff66', '#7c4dff0d'), 19) +
      circle(20, 19, 13, brass) +
      stroke('M14 19 l4 5 8 -9', '#7a3d00', 3),
  );

/**
 * Called with colours, it gives back a function without parameters that does the drawing, as
 * slogan does.
 */
export const levelButton = (fill: string, rim: string) => () =>
  drawing(
    72,
    78,
    path('M36 5 L67 21 V57 L36 74 5 57 V21Z', fill, outlined(rim, 4)) +
      path('M36 11 L61 24 V34 Q36 26 11 40 V24Z', '#ffffff33'),
  );

export const chosenFrame = () => {
  // Used twice, blurred and wide for the glow, then sharp on top. Laid centrally over an offer,
  // whose sheet is 16 smaller each way, the line runs one unit outside the offer's ground, and its
  // corner radius is one larger to match.
  const frame = (tone: string, width: number) => rect(9, 9, 238, 174, 'none', 21, outlined(tone, width));
  return drawing(
    256,
    192,
    blur(3, frame('#ffe184', 9)) +
      frame('#fff6c9', 5) +
      circle(230, 166, 18, shiny(colour.mint), outlined('#ffffff')) +
      stroke('M221 166 l6 7 12 -13', '#ffffff', 4.5),
  );
};

/** A card on its way to a friend, by the sea. */
export const seaside = () =>
  drawing(
    640,
    260,
    crop(
      0,
      0,
      640,
      260,
      rect(0, 0, 640, 260, down('#3f7fe8', '#8fe0ff 70')) +
        sunburst(490, 170, 640) +
        cloud(360, 36, 0.6) +
        rect(0, 186, 640, 74, down('#22aef5', '#8bf0e0')) +
        path('M0 226 Q160 204 330 222 T640 210 V260 H0Z', down('#fff3d0', '#ffd9a0'), outlined('#ffffff', 5)) +
        icon('palm-tree', 540, 70, 160) +
        paperConfetti('seaside', 16, 640, 180) +
        group('rotate(-10 170 210)', place(card(4), 106, 170, 130)) +
        stand(present(colour.rose, colour.gold), 70, 250, 76) +
        path('M286 244 C246 220 258 190 286 206 C314 190 326 220 286 244Z', shiny(colour.rose), edge(colour.rose)),
    ),
  );

export const islander = () =>
  presenter({
    hair: 'pony',
    hairColor: '#a8623f',
    eye: '#3fa0b8',
    outfit: 'island',
    main: '#4fc3d8',
    accent: '#ff9a5c',
    mood: 'laugh',
    extra: 'flower',
  });
