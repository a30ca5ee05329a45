/** Backdrops: real places, drawn for a stage of 720 x 1280 and cropped to any other size. */
import {
  across,
  circle,
  crop,
  type Drawing,
  down,
  drawing,
  edged,
  group,
  icon,
  oval,
  path,
  radial,
  random,
  rect,
  stroke,
  text,
  times,
} from './drawing';
import { deep, mix, shade, veil } from './palette';
import { all } from './shapes';

/**
 * Gives the next number, from 0 up to 1, of a seeded series. Each call moves the series on, so one
 * call more or less shifts the details painted after it.
 */
type Next = () => number;
/**
 * The stage that the coordinates below refer to. Many paths spell out 720 and 1280 themselves, so
 * W and H cannot be changed alone.
 */
const W = 720;
const H = 1280;

const sky = (...tones: string[]) => rect(0, 0, W, H, down(...tones));
/**
 * The halo is 2.4 times the radius and fades to nothing; it goes first so that the disc covers its
 * middle.
 */
export const sun = (x: number, y: number, r: number, tone = '#fff3c9') =>
  circle(x, y, r * 2.4, radial(veil(tone, 0.55), veil(tone, 0))) + circle(x, y, r, down('#ffffff', tone));
export const stars = (next: Next, n: number, bottom: number) =>
  all(n, () =>
    circle(next() * W, next() * bottom, 0.8 + next() * 2.2, '#ffffff', `opacity="${(0.35 + next() * 0.6).toFixed(2)}"`),
  );
export const cloud = (x: number, y: number, s: number, tone = '#ffffff') =>
  group(
    `translate(${x} ${y}) scale(${s})`,
    path(
      'M-80 20 C-104 20 -104 -12 -78 -14 C-76 -40 -36 -48 -24 -26 C-10 -56 38 -50 40 -18 C62 -30 86 -10 76 8 C96 8 94 20 78 20Z',
      down(tone, veil(tone, 0.7)),
    ),
  );
/**
 * Spots of 10 to 44 in radius whose middles lie between top and bottom. The tones are used in
 * turn, and the list must not be empty.
 */
const bokeh = (next: Next, n: number, tones: string[], top = 0, bottom = H) =>
  all(n, i =>
    circle(
      next() * W,
      top + next() * (bottom - top),
      10 + next() * 34,
      veil(tones[i % tones.length], 0.1 + next() * 0.2),
    ),
  );

/** A row of towers; lit windows make it a town. */
export function skyline(
  next: Next,
  base: number,
  height: number,
  tone: string,
  lit: string | null,
  width = 74,
  span = W,
) {
  let svg = '';
  // The header has no step: x grows by the width of each tower at the end of the body, so towers
  // stand side by side. The width must be above 0, or the loop would not end.
  for (let x = -20; x < span + 20; ) {
    const w = width * (0.7 + next() * 0.7);
    const h = height * (0.45 + next() * 0.55);
    // Taken from the series before the windows and used for the roof: above 0.7 a mast with a
    // lamp, above 0.45 a low block, otherwise flat.
    const roof = next();
    // The tower reaches 400 below base so that no foot shows; the places paint ground over that
    // part or crop it. The 4 taken from the width are the gap to the next tower.
    svg += rect(x, base - h, w - 4, h + 400, down(shade(tone, 0.12), tone), 5);
    if (roof > 0.7)
      svg += rect(x + w / 2 - 3, base - h - 34, 4, 36, tone) + circle(x + w / 2 - 1, base - h - 34, 4, '#ff7f9f');
    else if (roof > 0.45) svg += rect(x + w * 0.2, base - h - 14, w * 0.5, 18, tone, 4);
    // With null no numbers are drawn for windows, so turning the lights on also changes the towers
    // that follow.
    if (lit) {
      for (let wy = base - h + 14; wy < base - 8; wy += 20) {
        // Stopping 18 before the end keeps the last window, 8 wide, at least 6 inside the visible
        // wall.
        for (let wx = x + 9; wx < x + w - 18; wx += 16)
          if (next() > 0.45) svg += rect(wx, wy, 8, 11, veil(lit, 0.35 + next() * 0.6), 2);
      }
    }
    x += w;
  }
  return svg;
}

/**
 * The beam starts 30 above the stage and widens from 28 to 340 over a length of 1150. A negative
 * angle swings its foot to the right, so the outer lamps of the stage, at -22 and 22, cross
 * towards the middle.
 */
const spotlight = (x: number, angle: number, tone: string) =>
  group(
    `translate(${x} -30) rotate(${angle})`,
    path('M-14 0 H14 L170 1150 H-170Z', down(veil(tone, 0.55), veil(tone, 0))),
  );
/**
 * Reaches from y to the lower edge and hides what was painted there, so it has to come after
 * towers and beams and before furniture.
 */
const floor = (y: number, ...tones: string[]) => rect(0, y, W, H - y, down(...tones));
const shine = (y: number, tone = '#ffffff') => oval(W / 2, y, 330, 60, radial(veil(tone, 0.55), veil(tone, 0)));
/**
 * Eleven seams fan out from 70 apart at y to 190 apart at the bottom. The cross seams follow
 * squares, 26, 56, 146 and 296 below y, so the boards grow towards the viewer.
 */
const planks = (y: number, tone: string) =>
  stroke(
    times(11, i => `M${360 + (i - 5) * 70} ${y} L${360 + (i - 5) * 190} ${H}`).join(' ') +
      times(4, i => `M0 ${y + 26 + i * i * 30} H${W}`).join(' '),
    tone,
    2.5,
  );
const bulbs = (y: number, dip: number, next: Next) => {
  // T mirrors the control point of the first curve, so the cord dips in the left half and bows up
  // in the right one.
  const line = stroke(`M-10 ${y} Q180 ${y + dip} 360 ${y} T730 ${y}`, '#ffffff80', 2.5);
  return (
    line +
    all(17, i => {
      const x = i * 45;
      const part = (x % 360) / 360;
      // Follows the cord at x: a control point at dip gives 2 * part * (1 - part) * dip. With dip
      // 60 the bulb at x 180 has part 0.5 and hangs 30 lower, while the one at 540 sits 30 higher.
      // The 8 added below put the bulb under the cord.
      const bow = (x < 360 ? 1 : -1) * 2 * part * (1 - part) * dip;
      return (
        circle(x, y + bow + 8, 16, radial('#fff3b0a6', '#fff3b000')) +
        circle(x, y + bow + 8, 5, next() > 0.5 ? '#fff3b0' : '#ffd0e6')
      );
    })
  );
};
/**
 * A negative s mirrors the palm sideways; the absolute value in the second place keeps it upright.
 * The six leaves turn around the top of the trunk at 40, -268.
 */
const palm = (x: number, y: number, s: number) =>
  group(
    `translate(${x} ${y}) scale(${s} ${Math.abs(s)})`,
    path('M-8 0 C-2 -120 10 -200 34 -270 L48 -266 C28 -190 20 -100 18 0Z', down('#a9744a', '#7a4d33')) +
      [-150, -115, -70, -30, 8, 45]
        .map(
          a =>
            `<path d="M0 0 C50 -34 110 -26 150 24 C104 4 50 10 0 8Z" fill="${down('#5fd09a', '#2a9a76')}" transform="translate(40 -268) rotate(${a})"/>`,
        )
        .join(''),
  );
export const tree = (x: number, y: number, s: number, tone: string) =>
  group(
    `translate(${x} ${y}) scale(${s})`,
    rect(-7, -60, 14, 62, '#8a5d4a', 5) +
      circle(0, -110, 56, down(shade(tone, 0.25), tone)) +
      circle(-36, -84, 36, tone) +
      circle(38, -82, 38, deep(tone, 0.1)) +
      circle(-14, -132, 18, '#ffffff33'),
  );
/**
 * x and y mark the foot of the post; arm and light reach out to the right, to x + 32.
 */
export const lamp = (x: number, y: number) =>
  rect(x - 4, y - 250, 8, 250, '#5b4a86', 3) +
  stroke(`M${x} ${y - 246} q0 -26 30 -26`, '#5b4a86', 7) +
  circle(x + 32, y - 258, 54, radial('#fff0b8b0', '#fff0b800')) +
  circle(x + 32, y - 262, 13, '#fff6d6');
/**
 * The view is painted in stage coordinates and cut to the opening, not shrunk into it. A place
 * seen through a window therefore shows the part that lies there on the full stage.
 */
const windowView = (x: number, y: number, w: number, h: number, view: string) =>
  rect(x - 14, y - 14, w + 28, h + 28, '#ffffff', 18) +
  crop(x, y, w, h, view) +
  stroke(`M${x + w / 2} ${y} V${y + h} M${x} ${y + h * 0.45} H${x + w}`, '#ffffff', 8) +
  rect(x - 24, y + h + 12, w + 48, 14, '#f2e6ff', 6);
/**
 * The box holds the upper ends of the streaks; each runs on 42 down and 9 to the left, so some
 * leave the box.
 */
const rainfall = (next: Next, drops: number, x: number, y: number, w: number, h: number) =>
  stroke(
    times(drops, () => `M${(x + next() * w).toFixed(0)} ${(y + next() * h).toFixed(0)} l-9 42`).join(' '),
    '#d8e8ff80',
    2.5,
  );
/**
 * Draws the left half; the right one is the same folds mirrored at the right edge of the stage.
 */
const curtains = (tone: string) => {
  const half = all(5, i =>
    path(
      `M${i * 34 - 10} -10 H${i * 34 + 30} C${i * 26 + 30} 500 ${i * 30 + 14} 900 ${i * 16 + 10} 1290 H${i * 12 - 20}Z`,
      across(deep(tone, 0.3), tone, deep(tone, 0.35)),
    ),
  );
  return half + group(`translate(${W} 0) scale(-1 1)`, half);
};

/** Every place by its name. */
export const places: Record<string, (next: Next) => string> = {
  // Three towns from far to near, with their bases at 760, 860 and 960 and ever darker tones; the
  // farthest has no lit windows. The surface from 950 down then covers their feet.
  dusk: next =>
    sky('#5c3fd0', '#a765ea 28', '#ff9fd0 52', '#ffd9b8 70') +
    stars(next, 40, 320) +
    sun(540, 420, 72) +
    cloud(150, 250, 1, '#ffd3ec') +
    cloud(620, 300, 0.8, '#ffc2e4') +
    skyline(next, 760, 330, '#b07be0', null, 90) +
    skyline(next, 860, 360, '#8a5cd6', '#fff0b8', 84) +
    skyline(next, 960, 250, '#6a45bd', '#ffe08a', 100) +
    rect(0, 950, W, 330, down('#7c57cf', '#4a2f9a')) +
    all(26, () => rect(next() * W, 965 + next() * 290, 20 + next() * 90, 3, '#ffe3f066', 1.5)) +
    bokeh(next, 14, ['#ffd76a', '#ff9ccf', '#8fe0ff'], 900),
  night: next =>
    sky('#1d1547', '#3a2787 45', '#8a4cc0 75') +
    stars(next, 110, 700) +
    sun(170, 230, 52, '#fff1c4') +
    skyline(next, 800, 380, '#4a3396', '#9fd8ff', 88) +
    skyline(next, 940, 330, '#33226f', '#ffe08a', 96) +
    rect(0, 930, W, 350, down('#3a2680', '#1d1547')) +
    all(30, () =>
      rect(next() * W, 945 + next() * 300, 10 + next() * 80, 3, veil(next() > 0.5 ? '#ffe08a' : '#ff8fd0', 0.4), 1.5),
    ) +
    bokeh(next, 16, ['#ff7fc0', '#7fc8ff', '#ffe08a'], 860),
  // Each entry is x, y and scale. Clouds lower on the stage are mostly larger and lie over those
  // above, which gives depth; chance moves each by up to 30 to the right.
  sky: next =>
    sky('#5fb8ff', '#a8dcff 45', '#fff0f6 80', '#ffe3ee') +
    sun(590, 170, 56) +
    [
      [130, 210, 1.1],
      [520, 380, 1.4],
      [210, 560, 1.5],
      [640, 700, 1.2],
      [90, 850, 1.5],
      [430, 960, 1.9],
      [700, 1120, 2],
      [160, 1190, 2.3],
    ]
      .map(([x, y, s]) => cloud(x + next() * 30, y, s))
      .join(''),
  // The pale shape and the sand share one outline, the sand 22 lower, so a strip of foam stays
  // visible at the water's edge.
  beach: next =>
    sky('#4fb4f5', '#a5e3ff 35', '#fff3d6 50') +
    sun(560, 210, 60) +
    cloud(170, 190, 1.1) +
    cloud(420, 330, 0.8) +
    rect(0, 560, W, 330, down('#2fa6e0', '#5fd6dd')) +
    path('M430 562 C470 520 560 512 620 562Z', '#5fae8a') +
    all(30, () => rect(next() * W, 575 + next() * 240, 30 + next() * 90, 3.5, '#ffffff66', 2)) +
    path('M0 830 C160 790 320 870 470 830 C580 800 650 820 720 836 V1280 H0Z', '#ffffffb0') +
    path('M0 852 C160 812 320 892 470 852 C580 822 650 842 720 858 V1280 H0Z', down('#ffeec9', '#f7d49a')) +
    all(50, () => oval(next() * W, 900 + next() * 370, 3 + next() * 7, 2, '#e0b87880')) +
    palm(60, 1010, 1.5) +
    palm(690, 930, -1.1) +
    icon('beach-with-umbrella', 470, 900, 170) +
    icon('spiral-shell', 170, 1130, 60),
  sea: next =>
    sky('#6fc4ff', '#d4f0ff 26', '#fff 33') +
    sun(160, 160, 48) +
    cloud(520, 170, 1.1) +
    rect(0, 400, W, 900, down('#7fdcec', '#2fa0dc 40', '#2069bd')) +
    path('M500 404 C540 360 640 350 720 392 V404Z', '#7fc0a8') +
    all(60, () => {
      const y = 420 + next() * 850;
      // Waves grow with their distance from the horizon at 400: about 22 wide at y 420 and 124 at
      // y 1270.
      const w = 20 + (y - 400) * 0.12;
      return stroke(`M${next() * W} ${y} q${w / 2} ${-w * 0.2} ${w} 0`, '#ffffff59', 3);
    }),
  // The dusk view draws from the same series before the bulbs do, so a change in that place also
  // alters the colours of the bulbs here. The window shows dusk from 70 to 290 across and 210 to
  // 500 down.
  room: next =>
    rect(0, 0, W, H, down('#ffd3e8', '#e2c8ff')) +
    all(9, i => rect(i * 84, 0, 42, 930, '#ffffff38')) +
    windowView(70, 210, 220, 290, places.dusk(next)) +
    rect(450, 350, 220, 16, '#a878d8', 7) +
    icon('teddy-bear', 462, 258, 92) +
    icon('potted-plant', 580, 262, 88) +
    rect(470, 530, 190, 14, '#a878d8', 7) +
    icon('musical-keyboard', 480, 452, 80) +
    icon('trophy', 580, 450, 80) +
    bulbs(120, 60, next) +
    floor(930, '#c99ae6', '#8d5fcb') +
    planks(930, '#ffffff26') +
    rect(0, 918, W, 16, '#ffffffb3') +
    oval(360, 1080, 320, 84, '#ff8fc4') +
    oval(360, 1074, 300, 74, '#ffc4df') +
    icon('couch-and-lamp', 10, 730, 230),
  // The floor is painted after the three beams and cuts them off at 880. The audience comes last,
  // in front of the whole stage.
  stage: next =>
    sky('#24124f', '#5a2a9c 50', '#a83fa8 76') +
    rect(110, 250, 500, 430, down('#7c4dff', '#ff7fc0'), 20, edged('#ffe08a', 6)) +
    all(60, () => circle(120 + next() * 480, 260 + next() * 410, 2 + next() * 6, veil('#ffffff', 0.2 + next() * 0.5))) +
    path('M360 350 L392 430 478 436 410 490 434 574 360 526 286 574 310 490 242 436 328 430Z', '#ffffff40') +
    curtains('#b8327f') +
    spotlight(110, -22, '#fff1a8') +
    spotlight(360, 0, '#ffc4e6') +
    spotlight(610, 22, '#a8e4ff') +
    floor(880, '#8a4fd8', '#3a1d78') +
    oval(360, 950, 350, 92, '#ffd76a') +
    oval(360, 940, 350, 92, down('#b98cff', '#7d4ae0')) +
    shine(930) +
    all(34, i => {
      const x = i * 22 + next() * 14;
      const y = 1190 + next() * 60;
      const tone = ['#ff8fd0', '#8fe0ff', '#ffe08a'][i % 3];
      return stroke(`M${x} ${y} l${next() * 16 - 8} -58`, tone, 7) + circle(x, y + 34, 26, '#24124f');
    }),
  // The town's base at 640 lies below the window's lower edge at 630, so its feet are cropped
  // away.
  office: next =>
    rect(0, 0, W, H, down('#e8ecff', '#cfc8f2')) +
    windowView(
      50,
      150,
      620,
      480,
      sky('#79c4ff', '#d8efff 60') +
        cloud(200, 260, 1) +
        cloud(560, 330, 0.8) +
        skyline(next, 640, 330, '#9db4ec', '#ffffff', 80),
    ) +
    floor(900, '#b6a2e0', '#8a74c4') +
    planks(900, '#ffffff26') +
    rect(0, 888, W, 14, '#ffffff') +
    icon('potted-plant', 20, 720, 170) +
    rect(230, 800, 420, 26, '#8b62c9', 10) +
    rect(256, 826, 24, 130, '#6f4bb0', 6) +
    rect(600, 826, 24, 130, '#6f4bb0', 6) +
    icon('desktop-computer', 350, 664, 148) +
    icon('hot-beverage', 540, 738, 66) +
    icon('books', 256, 724, 84),
  street: next =>
    sky('#77c8ff', '#dff3ff 45', '#fff1f7') +
    cloud(150, 180, 1.1) +
    cloud(560, 250, 0.9) +
    skyline(next, 760, 420, '#b7a8ec', '#ffffff', 96) +
    [
      ['#ff8fb8', '#ffffff'],
      ['#ffbf5a', '#fff6dc'],
      ['#5fc8e8', '#ffffff'],
    ]
      .map(([tone, pale], i) => {
        // Three shops, 240 apart, with fronts 228 wide. The six awning strips of 39.3 span 235.8
        // from x - 4 and so overhang the front on both sides.
        const x = i * 240 + 6;
        return (
          rect(x, 560, 228, 380, down(mix(tone, '#ffffff', 0.75), mix(tone, '#ffffff', 0.5)), 12) +
          rect(x + 20, 690, 188, 170, down('#fff6cf', '#ffe3a0'), 10) +
          all(6, k => path(`M${x - 4 + k * 39.3} 640 h39.3 v34 a19.6 19.6 0 0 1 -39.3 0z`, k % 2 ? pale : tone)) +
          rect(x + 34, 580, 160, 44, tone, 22) +
          icon(['cupcake', 'bubble-tea', 'musical-notes'][i], x + 70, 726, 92)
        );
      })
      .join('') +
    floor(930, '#e7dcf7', '#c7b3e6') +
    path('M0 1060 H720 V1280 H0Z', '#8d7fb8') +
    stroke('M0 1170 H720', '#ffffffb3', 10, 'stroke-dasharray="60 44"') +
    tree(60, 1010, 1.2, '#6fce96') +
    tree(670, 1010, 1.1, '#ff9fc6') +
    lamp(380, 1020),
  ballroom: next =>
    rect(0, 0, W, H, down('#4a2478', '#8a3f8f 55', '#c9607f')) +
    all(3, i => {
      const x = 50 + i * 220;
      return (
        path(`M${x} 760 V360 a90 90 0 0 1 180 0 V760Z`, down('#2c1a5c', '#7a4fc0'), edged('#ffd98a', 7)) +
        all(16, () => circle(x + 12 + next() * 156, 330 + next() * 410, 2, '#fff6d0'))
      );
    }) +
    stroke('M360 0 V120', '#ffd98a', 6) +
    circle(360, 190, 190, radial('#fff0b8a6', '#fff0b800')) +
    all(
      9,
      i =>
        stroke(`M360 130 Q${360 + (i - 4) * 22} 210 ${360 + (i - 4) * 38} 196`, '#ffd98a', 5) +
        circle(360 + (i - 4) * 38, 184, 9, '#fff8dc'),
    ) +
    floor(800, '#a8477e', '#4a2066') +
    planks(800, '#ffd98a33') +
    shine(960, '#ffe3a8') +
    icon('clinking-glasses', 40, 830, 130) +
    icon('birthday-cake', 560, 830, 130) +
    bokeh(next, 16, ['#ffd98a', '#ff9fd0'], 0, 800),
  showroom: next =>
    rect(0, 0, W, H, down('#2b2258', '#5a43a8 60', '#8a6be0')) +
    all(6, i => path(`M${40 + i * 110} 0 h60 l-40 560 h-40z`, down('#ffffff33', '#ffffff00'))) +
    rect(0, 610, W, 8, '#8fe8ff') +
    rect(0, 596, W, 40, down('#8fe8ff00', '#8fe8ff59', '#8fe8ff00')) +
    floor(636, '#4a358f', '#1f1646') +
    oval(360, 860, 340, 100, '#8fe8ff') +
    oval(360, 850, 340, 100, down('#7a5ad0', '#3d2b80')) +
    shine(840, '#d0f4ff') +
    bokeh(next, 14, ['#8fe8ff', '#ff9fd8']),
  garden: next =>
    sky('#ffc9dc', '#ffe6ee 50', '#fff6ea') +
    sun(520, 260, 84, '#fff0e0') +
    path('M0 640 C120 520 220 600 330 540 C450 470 560 590 720 500 V900 H0Z', '#c9b4e6') +
    path('M0 720 C160 640 300 720 430 660 C560 610 640 680 720 650 V960 H0Z', '#a98fd6') +
    floor(880, '#a8dcb8', '#6fb894') +
    path('M250 900 C330 980 200 1100 300 1280 H500 C420 1100 520 980 420 900Z', '#fff3e2') +
    stroke('M-20 420 C120 380 180 300 300 250 M90 386 C110 300 170 250 190 190', '#7a5060', 18) +
    all(70, () =>
      circle(next() * 330, 130 + next() * 300, 10 + next() * 20, veil(next() > 0.5 ? '#ff9fc0' : '#ffc4d8', 0.9)),
    ) +
    all(40, () => oval(next() * W, next() * H, 6, 3.5, '#ff9fc0cc', `transform="rotate(${Math.round(next() * 90)})"`)) +
    icon('red-paper-lantern', 560, 640, 110) +
    icon('lotus', 60, 980, 110),
  // Of the street, sky and towers can be seen, since the window ends at 500 and the shops begin at
  // 560. The whole street is still drawn and takes its numbers from the series.
  cafe: next =>
    rect(0, 0, W, H, down('#ffe9d2', '#f6cfc0')) +
    windowView(60, 170, 360, 330, places.street(next)) +
    rect(470, 190, 210, 150, '#5b3f55', 14, edged('#c98a5a', 8)) +
    icon('hot-beverage', 490, 214, 74) +
    icon('croissant', 590, 222, 74) +
    all(
      3,
      i =>
        stroke(`M${150 + i * 210} 0 V${86 + (i % 2) * 30}`, '#8a5a4a', 4) +
        circle(150 + i * 210, 120 + (i % 2) * 30, 90, radial('#fff0b8b0', '#fff0b800')) +
        path(`M${110 + i * 210} ${124 + (i % 2) * 30} q40 -60 80 0z`, '#ff9f7a'),
    ) +
    floor(900, '#d99f7a', '#a86a54') +
    planks(900, '#ffffff26') +
    rect(0, 740, W, 30, '#a8694f', 8) +
    rect(20, 770, W - 40, 180, down('#c98a66', '#a8694f'), 12) +
    icon('shortcake', 90, 640, 110) +
    icon('cupcake', 230, 650, 96) +
    icon('bubble-tea', 520, 626, 124) +
    icon('potted-plant', 600, 820, 130),
  // The town's base at 480 and the rain from 220 both overrun the window, which spans 250 to 470,
  // so no edge of theirs shows above or below.
  darkStudio: next =>
    rect(0, 0, W, H, down('#231a4a', '#4a3186 60', '#6a45a8')) +
    all(48, i => rect((i % 8) * 90 + 4, Math.floor(i / 8) * 90 + 4, 82, 82, i % 2 ? '#ffffff08' : '#ffffff12', 12)) +
    windowView(
      90,
      250,
      300,
      220,
      sky('#120c33 20', '#4a3a8c 38') +
        skyline(next, 480, 130, '#2a1d60', '#ffd98a', 50) +
        rainfall(next, 40, 90, 220, 310, 240),
    ) +
    rect(470, 160, 170, 60, '#e0385f', 16, edged('#ffffff', 4)) +
    circle(500, 190, 9, '#ffffff') +
    text(570, 199, 'ON AIR', 26, '#ffffff') +
    circle(555, 190, 170, radial('#ff5f8a80', '#ff5f8a00')) +
    floor(900, '#4a3186', '#1d1545') +
    rect(40, 760, 640, 34, '#8a62d0', 12) +
    rect(70, 794, 580, 130, down('#5a3fa0', '#3a2878'), 10) +
    icon('studio-microphone', 300, 580, 190) +
    icon('control-knobs', 90, 660, 110) +
    icon('headphone', 520, 650, 116),
  park: next =>
    sky('#7fd0ff', '#e0f6ff 50', '#fff8e6') +
    sun(590, 180, 56) +
    cloud(160, 230, 1.2) +
    cloud(470, 330, 0.9) +
    path('M0 640 C180 540 380 660 720 560 V900 H0Z', '#a6e0b4') +
    path('M0 740 C220 660 460 760 720 690 V1280 H0Z', down('#8ad6a0', '#5fb98a')) +
    path('M300 720 C380 860 180 1000 260 1280 H520 C420 1040 560 880 400 716Z', '#fff0d4') +
    tree(110, 860, 1.7, '#6fce96') +
    tree(620, 820, 1.5, '#ff9fc6') +
    icon('fountain', 400, 640, 150) +
    lamp(520, 1010) +
    all(40, () => circle(next() * W, 940 + next() * 330, 4 + next() * 4, next() > 0.5 ? '#ffffff' : '#ffd0e2')),
  harbour: next =>
    sky('#4a3fb0', '#e07fb0 40', '#ffc89a 52') +
    sun(210, 500, 62) +
    skyline(next, 640, 190, '#7a55b8', '#fff0b8', 90) +
    rect(0, 640, W, 400, down('#b070c0', '#4a3f9a')) +
    all(40, () => rect(next() * W, 655 + next() * 370, 20 + next() * 90, 3.5, '#ffd9b866', 2)) +
    icon('sailboat', 440, 560, 190) +
    icon('ferry', 40, 620, 170) +
    floor(1010, '#a8764f', '#6a4a44') +
    planks(1010, '#00000026') +
    lamp(600, 1110),
  // The tint covers the whole night. Lamp and umbrella come after it and keep their colours, and
  // the rain falls in front of them all.
  rain: next =>
    places.night(next) +
    rect(0, 0, W, H, '#4a5a9a66') +
    lamp(140, 1060) +
    icon('umbrella-with-rain-drops', 440, 880, 170) +
    rainfall(next, 120, 0, 0, W, H),
  // The floor covers dusk from 930 down. The railing's posts end at 934, just inside the floor, so
  // that no gap shows.
  rooftop: next =>
    places.dusk(next) +
    floor(930, '#8f7bc0', '#5b468f') +
    planks(930, '#ffffff1f') +
    stroke('M0 840 H720 M0 880 H720', '#e8dcff', 8) +
    stroke(times(10, i => `M${i * 80 + 10} 836 V934`).join(' '), '#e8dcff', 8) +
    bulbs(240, 80, next) +
    icon('potted-plant', 20, 880, 130) +
    icon('telescope', 560, 880, 140),
  island: next => places.beach(next),
  // Eighteen rays at steps of 20 degrees make the full circle. Each is a wedge with its tip at
  // 360, 560, which is also the point it turns around.
  treasure: next =>
    rect(0, 0, W, H, down('#2a1a66', '#5a2fa8 50', '#b8549f')) +
    all(
      18,
      i =>
        `<path d="M360 560 L330 -300 H390Z" fill="${down('#ffe08a40', '#ffe08a00')}" transform="rotate(${i * 20} 360 560)"/>`,
    ) +
    circle(360, 560, 320, radial('#fff0b8b0', '#fff0b800')) +
    path('M0 960 C120 900 240 950 360 930 C480 950 600 900 720 960 V1280 H0Z', down('#ffcf5a', '#d98a1f')) +
    all(70, () => oval(next() * W, 960 + next() * 300, 16, 10, down('#fff0a8', '#ffb52e'), edged('#c97a10', 2))) +
    stars(next, 70, 900),
  // Also what scene falls back to for an unknown name, so it has to stay in the record.
  dream: next =>
    rect(0, 0, W, H, down('#8a6bf0', '#c79bff 40', '#ffc9e4 78', '#fff0e6')) +
    circle(360, 520, 460, radial('#ffffffb3', '#ffffff00')) +
    bokeh(next, 36, ['#ffffff', '#ffd0ea', '#d0e8ff']) +
    stars(next, 60, H) +
    cloud(90, 1130, 2.2) +
    cloud(610, 1160, 2.4) +
    cloud(360, 1230, 2.8),
  // Four columns 200 apart, with odd rows shifted by 100, so the spots stand like bricks. 18 spots
  // make four full rows and a fifth of two.
  paper: next =>
    rect(0, 0, W, H, down('#faf4ff', '#ecdffd')) +
    all(18, i =>
      circle(
        (i % 4) * 200 + (Math.floor(i / 4) % 2) * 100 + 40,
        Math.floor(i / 4) * 280 + 110,
        40 + next() * 50,
        '#d9c6ff40',
      ),
    ) +
    rect(0, 0, W, 190, down('#c9b0ff80', '#c9b0ff00')),
  factory: next =>
    rect(0, 0, W, H, down('#dfe6ff', '#b9b4ea')) +
    all(4, i => windowView(36 + i * 174, 120, 120, 180, sky('#8fd0ff', '#e8f6ff') + cloud(70 + i * 170, 200, 0.6))) +
    stroke('M0 60 H720 M0 84 H720', '#8f86c4', 8) +
    floor(820, '#a59ad6', '#766aae') +
    rect(0, 760, W, 70, down('#6a5ea8', '#453a7c'), 8) +
    all(13, i => circle(28 + i * 56, 795, 20, '#cfc8f2') + circle(28 + i * 56, 795, 7, '#6a5ea8')) +
    icon('mechanical-arm', 500, 520, 240) +
    icon('gear', 40, 560, 130) +
    bokeh(next, 8, ['#ffffff']),
};

/** A place, cropped to fill the size; the seed varies its details. */
export function scene(place: string, seed: string | number, width = W, height = H): Drawing {
  // The larger ratio makes the stage cover the whole size; what juts out is cropped. For 360 by
  // 360 the ratios are 0.5 and 0.28, so s is 0.5 and the stage becomes 360 by 640.
  const s = Math.max(width / W, height / H);
  const x = (width - W * s) / 2;
  // At most 0. Of the surplus height 55 percent is cut at the top: in that example (360 - 640) *
  // 0.55 = -154, which leaves 126 to be cut below.
  const y = (height - H * s) * 0.55;
  // A new series is made from the seed on each call, so the same place, seed and size give the
  // same picture.
  const svg = group(
    `translate(${x.toFixed(1)} ${y.toFixed(1)}) scale(${s.toFixed(4)})`,
    (places[place] ?? places.dream)(random(seed)),
  );
  return drawing(width, height, crop(0, 0, width, height, svg), { scale: 1.5 });
}

export { bokeh, bulbs, floor, planks, sky, windowView };
