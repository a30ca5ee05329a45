/** The pictures of the start: the name, and the page that greets the player. */
import {
  circle,
  type Drawing,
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
  slant,
  stroke,
  text,
  times,
} from '../../drawing';
import { ground } from '../../figures/body';
import { person } from '../../figures/figure';
import { scene } from '../../scenes';
import { all, sparkle } from '../../shapes';
import { friends, logoPlace } from './plan';

/** "星光直播" with its star and waves. */
export function logo(): Drawing {
  // One layer of the name. The characters stand 122 px apart, and the outer two hang 14 px lower
  // than the inner ones, which bends the line into an arch. The picture stacks three layers: a
  // dark one 12 px lower as a shadow, a wide white rim, and the face with a narrower rim, each
  // leaving part of the last in sight.
  const words = (y: number, fill: string, rim: string, rimWidth: number) =>
    [...'星光直播']
      .map((c, i) => text(97 + i * 122, 176 + y + [6, -8, -8, 6][i], c, 128, fill, { rim, rimWidth }))
      .join('');
  // Three pairs of arcs at 52, 78 and 104 px to either side of the origin, which the picture moves
  // to x 285, its middle.
  const waves = times(3, i => {
    const x = 52 + i * 26;
    return stroke(`M${-x} 4 q-14 22 0 46 M${x} 4 q14 22 0 46`, ['#ff8fc4', '#c79bff', '#8fd8ff'][i], 9);
  });
  const star = 'M285 10 L296 35 323 38 303 56 309 83 285 69 261 83 267 56 247 38 274 35Z';
  return drawing(
    570,
    264,
    group('translate(285 6)', waves.join('')) +
      words(12, '#3d1a86', '#3d1a86', 34) +
      words(0, '#ff5fa2', '#ffffff', 32) +
      words(0, down('#fffdf0', '#ffe58a 40', '#ff9f3d'), '#d42f78', 15) +
      path(star, slant('#fff9c4', '#ffb52e'), outlined('#ffffff', 6)) +
      sparkle(516, 66, 22) +
      sparkle(44, 80, 16, '#ffe9a8') +
      rect(141, 214, 288, 42, down('#9a72ff', '#6238e0'), 21, edged('#fff', 4)) +
      text(285, 244, '人人都是发光体', 24, '#fff'),
  );
}

/** What rains on the friends. */
export const confetti = (() => {
  // Made once when the module loads, so the still loading page and the moving rain share the same
  // 60 scraps. A scrap takes four numbers in the order x, y, turn, width; the widths lie between
  // 12 and 18.
  const next = random('start');
  const tones = ['#ffe08a', '#ff8fc4', '#8fe0ff', '#ffffff', '#b59bff'];
  return times(60, i => {
    const [x, y, turn] = [720, 1180, 180].map(range => Math.round(next() * range));
    return { x, y, turn, width: 12 + next() * 6, tone: tones[i % 5] };
  });
})();
/**
 * Centred on the origin, so that turning or scaling it leaves its middle in place. confettiRain()
 * divides by the default width of 15; change both together.
 */
export const scrap = (tone: string, width = 15) => rect(-width / 2, -3.5, width, 7, tone, 2);

/** The stage of their city. */
export function stagePicture(): Drawing {
  const next = random('stage');
  // Nine rays fan out from 360, 700, from -80 to 80 degrees in steps of 20.
  const rays = times(9, i => {
    const ray = path('M360 700 L320 -260 H400Z', down('#ffffff00', '#ffffff2e'));
    return group(`rotate(${(i - 4) * 20} 360 700)`, ray);
  });
  // The violet oval lies 10 px lower than a golden one of the same size, which leaves a golden rim
  // along the upper edge of the stage.
  return drawing(
    720,
    1280,
    place(scene('dusk', 'start'), 0, 0, 720, 1280) +
      rays.join('') +
      circle(360, 640, 420, radial('#fff0d0b0', '#ffd0ea59 50', '#ffd0ea00')) +
      all(16, () => sparkle(next() * 720, next() * 620, 6 + next() * 12, '#ffffffd9')) +
      oval(360, 1196, 470, 130, '#ffd76a') +
      oval(360, 1206, 470, 130, down('#b28cff', '#5a34c0')),
    { scale: 1.5 },
  );
}

/** Five friends on it, before they come to life. */
export function loadingPicture(): Drawing {
  const rain = confetti.map(({ x, y, turn, width, tone }) =>
    group(`translate(${x} ${y}) rotate(${turn})`, scrap(tone, width)),
  );
  // Scaling also moves the figure's ground line, to ground * size; taking that off puts the feet
  // at y whatever the size. The list runs from back to front, so painting in its order lets the
  // nearer friends overlap the others.
  const people = friends.map(({ look, x, y, size }) =>
    group(`translate(${x} ${y - ground * size}) scale(${size})`, person(look)),
  );
  const { x, y, width } = logoPlace;
  // The confetti lies behind the friends, and the name lies over everything.
  const svg = place(stagePicture(), 0, 0, 720, 1280) + rain.join('') + people.join('') + place(logo(), x, y, width);
  return drawing(720, 1280, svg, { scale: 1.5 });
}

/**
 * The left side, then the right. A thing takes 156 px and the fifth board ends at y 978, just
 * above the foot of the shelf at 996, so a sixth would not fit.
 */
const shelves = [
  ['womans-hat', 'dress', 'handbag', 'high-heeled-shoe', 'ribbon'],
  ['top-hat', 't-shirt', 'necktie', 'running-shoe', 'sunglasses'],
];

/** Where new players dress: a lit arch between shelves full of clothes. */
export function wardrobePicture(): Drawing {
  // The inset narrows both sides and the radius alike, so the top stays an exact half circle: an
  // inset of 26 gives the sides 152 and 568 and a radius of 208.
  const arch = (inset: number) => {
    const [left, right] = [126 + inset, 594 - inset];
    return `M${left} 1010 V420 A${234 - inset} ${234 - inset} 0 0 1 ${right} 420 V1010Z`;
  };
  const bulb = (x: number, y: number) =>
    circle(x, y, 20, radial('#fff6c9a0', '#ffe58a00')) + circle(x, y, 8, down('#ffffff', '#ffe9a0'));
  // Thirteen bulbs, 15 degrees apart, on a radius of 221, midway between the two arches at 234 and
  // 208. The first and last stand at x 139 and 581, where the straight rows below carry on.
  const bulbs = times(13, i => {
    const angle = (Math.PI * i) / 12;
    return bulb(360 - Math.cos(angle) * 221, 420 - Math.sin(angle) * 221);
  });
  const sides = times(6, i => bulb(139, 496 + i * 84) + bulb(581, 496 + i * 84));
  const shelf = (x: number, things: string[]) =>
    rect(x, 196, 118, 800, down('#6b43c9', '#4f2da6'), 18) +
    things
      .map((name, i) => {
        const y = 212 + i * 156;
        return (
          rect(x + 10, y, 98, 140, down('#8c63e6', '#a77df0'), 12) +
          circle(x + 59, y + 66, 52, radial('#fff1d880', '#fff1d800')) +
          icon(name, x + 17, y + 36, 84) +
          rect(x + 4, y + 124, 110, 18, down('#ffd9ec', '#e79cc6'), 6)
        );
      })
      .join('');
  // The floor begins at y 1004 and is painted after the arches, which reach 1010, so it hides
  // their lower edge. The bulbs follow the glow so that it doesn't veil them.
  return drawing(
    720,
    1280,
    rect(0, 0, 720, 1280, down('#6a3fd6', '#b06be8 45', '#f59fd0 78', '#ffc9dc')) +
      all(9, i => rect(i * 84 - 8, 0, 40, 1010, '#ffffff0d')) +
      shelf(0, shelves[0]) +
      shelf(602, shelves[1]) +
      path(arch(0), down('#ffe3f1', '#c99bf0')) +
      path(arch(26), down('#8450e0', '#d58cf0 55', '#ffc2e0')) +
      circle(360, 560, 330, radial('#fff3dcb0', '#ffd7ec50 50', '#ffd7ec00')) +
      bulbs.join('') +
      sides.join('') +
      rect(0, 1004, 720, 276, down('#7d4fd8', '#4a2a9c')) +
      rect(0, 1004, 720, 8, '#ffd9ec') +
      oval(360, 1052, 330, 64, '#ffffff1f'),
    { scale: 1.5 },
  );
}

/** A round platform with a golden rim, to stand on. */
export const podium = (): Drawing =>
  drawing(
    460,
    130,
    oval(230, 78, 222, 48, '#2a1a4f40') +
      oval(230, 70, 216, 48, down('#ffd76a', '#e09a2f')) +
      oval(230, 58, 216, 48, down('#fff1b8', '#ffc94d')) +
      oval(230, 56, 200, 41, down('#c9a6ff', '#8350e6')) +
      oval(230, 52, 150, 26, '#ffffff38'),
    { scale: 1.5 },
  );
