/** The office: an atrium with galleries at its sides, in the colours of what is being worked on. */
import {
  across,
  circle,
  down,
  drawing,
  group,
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
import { board, books, bookshelf, laptop, mug, pendant, plant } from '../../furniture';
import { deep, mix, shade, veil } from '../../palette';
import { cloud, skyline } from '../../scenes';
import { all, mirrored, standing, twinkle } from '../../shapes';
import { floorsY, office } from './floorPlan';

/**
 * One value colours the wall, floor, platform, lift and desk, which keeps the five separate
 * pictures in tune.
 */
export interface Mood {
  wall: string;
  main: string;
  /** Of lamps and screens. */
  light: string;
  floor: string;
  /** The tint that the windows give to the sky, from the top down. */
  glass: string[];
  town: string;
  /** The neon signs, left and right. */
  motto: [string, string];
}

/** Idle work, the main line, a breakthrough, daily orders. */
export const moods: Mood[] = [
  {
    wall: '#b9a0f5',
    main: '#7c4dff',
    light: '#7ff0ff',
    floor: '#7a5fd6',
    town: '#9aa6f0',
    glass: ['#ffffff00', '#ffe6f759'],
    motto: ['灵感', '满格'],
  },
  {
    wall: '#ffc2c0',
    main: '#f0478f',
    light: '#ffe27a',
    floor: '#9a55b8',
    town: '#b673c4',
    glass: ['#a45cf099', '#ff8fa8b8', '#ffd98ae6'],
    motto: ['使命', '必达'],
  },
  {
    wall: '#5e2a6e',
    main: '#c42a5c',
    light: '#ff9a4d',
    floor: '#45215f',
    town: '#3a1650',
    glass: ['#1c0a3fe0', '#7a1552d1', '#ff5a47e0'],
    motto: ['全员', '加急'],
  },
  {
    wall: '#8fdccf',
    main: '#1fa7b8',
    light: '#fff08a',
    floor: '#3f8fc4',
    town: '#7fbfdc',
    glass: ['#ffffff00', '#fffbd94d'],
    motto: ['元气', '开工'],
  },
];

const steel = across('#8f86b8', '#f4f0ff 35', '#b4abd9 70', '#7a70a6');

/** Its left and right edges meet. */
export function sky(tones: string[], seed: string) {
  const next = random(seed);
  // The multiples of i spread the clouds over the width and across the heights, and next only
  // loosens the pattern. It is called three times per cloud, so another call would rearrange those
  // that follow.
  const clouds = times(18, i => {
    const [x, y, size] = [i * 40 + next() * 20, 50 + ((i * 67) % 170) + next() * 16, 0.14 + next() * 0.2];
    // Each cloud is drawn three times, one picture width apart, so whatever is cut off at one edge
    // comes in again at the other.
    return [-720, 0, 720].map(shift => cloud(x + shift, y, size)).join('');
  });
  return drawing(720, 330, rect(0, 0, 720, 330, down(...tones)) + clouds.join(''), { scale: 2 });
}

/**
 * Where the floor begins, in the wall's own coordinates: 996 - 240 = 756. The wall is 780 high, so
 * 24 of it reach below that line and no gap can open between the two.
 */
const skirting = 996 + office.floorTop;
/**
 * The opening is 336 wide, twice the radius of 168, so its top is a true half circle that peaks at
 * 372 - 168 = 204. The middle bar in wall starts at that height.
 */
const arch = `M192 ${skirting - 46} V372 A168 168 0 0 1 528 372 V${skirting - 46}Z`;
/**
 * The same idea with a radius of 56, peaking at 206. The bays at 26 and 582 mirror each other
 * about x = 360.
 */
const bay = (x: number) => `M${x} 330 V262 a56 56 0 0 1 112 0 V330Z`;

const neon = (x: number, y: number, words: string, { main, light }: Mood) =>
  oval(x, y, 88, 58, radial(veil(light, 0.5), veil(light, 0))) +
  rect(x - 56, y - 27, 112, 54, down(deep(main, 0.55), deep(main, 0.8)), 16, outlined(light, 3)) +
  text(x, y + 12, words, 33, '#ffffff', { rim: main, rimWidth: 6 });

/**
 * Top and height change by the same 8 per bar, so the bars stand on a common line at 54 + 12 = 66.
 */
const chart = ({ main }: Mood) =>
  all(5, i => rect(11 + i * 19, 54 - i * 8, 13, 12 + i * 8, down(shade(main, 0.55), shade(main, 0.2)), 3)) +
  stroke('M12 42 L36 32 54 35 94 9 M83 9 h11 v11', '#ffab1f', 3.5);

/**
 * Two rows of three. The remainder gives tilts of -7, 0, 7, -1, 6 and -2 degrees, which look
 * careless but are the same each time.
 */
const memos = ['#fff08a', '#ffb3d6', '#a8ecff', '#b6f5cf', '#ffb3d6', '#fff08a']
  .map((tone, i) =>
    group(
      `translate(${22 + (i % 3) * 34} ${20 + Math.floor(i / 3) * 34}) rotate(${((i * 7) % 15) - 7})`,
      rect(-13, -13, 26, 26, tone, 2) + stroke('M-7 -1 h14 M-7 6 h9', '#4a2c6d66', 2) + circle(0, -10, 2.5, '#ff4f7f'),
    ),
  )
  .join('');

const bunting = (y: number) =>
  stroke(`M0 ${y} Q110 ${y + 44} 250 ${y - 16}`, '#ffffffb3', 2) +
  all(8, i => {
    const t = (i + 0.6) / 8.4;
    // The point at t on the curve stroked above, written out from its control points (0, y), (110,
    // y + 44) and (250, y - 16). If the string is hung differently, this line has to follow, or
    // the flags come loose.
    const [x, top] = [220 * t * (1 - t) + 250 * t * t, y + 88 * t * (1 - t) - 16 * t * t];
    const tone = ['#ff7fb5', '#ffd95a', '#6fd6ff', '#ffffff'][i % 4];
    // The turn falls from about 15 to -20 degrees, close to the slope of the string at each flag.
    return group(`translate(${x} ${top}) rotate(${18 - t * 42})`, path('M-10 0 H10 L0 23Z', tone));
  });

/** The sky shows through its windows. */
export function wall(mood: Mood) {
  const { wall: tone, main, light, glass, town, motto } = mood;
  // Both skylines draw on this one sequence, so the order of their calls matters. The fixed word
  // gives every mood the same town in other colours.
  const next = random('office');
  const frame = mix('#ffffff', tone, 0.22);
  // One outline serves three times: as the holes in the wall and as the two strokes that frame
  // them. They therefore fit however the windows change.
  const windows = arch + bay(26) + bay(582);
  // Painted before the wall, so it shows only through the holes. The glass is partly transparent,
  // which lets a picture laid behind this one shine through. The paler skyline comes first and
  // looks farther away.
  const outside =
    rect(0, 190, 720, 560, down(...glass)) +
    skyline(next, 700, 200, mix(town, '#ffffff', 0.3), null, 44) +
    skyline(next, 724, 140, town, '#fff6c9', 58) +
    path('M330 200 h56 L220 720 h-56z M420 200 h20 L274 720 h-20z', '#ffffff1c');
  const pillar =
    rect(160, 150, 22, 610, across(deep(tone, 0.22), shade(tone, 0.45), deep(tone, 0.1))) +
    rect(163, 200, 16, 500, veil(light, 0.25), 8) +
    rect(169, 204, 4, 492, shade(light, 0.5), 2);
  // Drawn pointing straight down, then tilted towards the middle. Its light ends about 590 below
  // the lamp, near y = 757, which is where the floor begins.
  const beam = group(
    'translate(232 168) rotate(-11)',
    path('M-9 14 H9 L96 600 H-96Z', down(veil(shade(light, 0.6), 0.5), veil(light, 0))) +
      rect(-14, -12, 28, 30, down(deep(main, 0.3), deep(main, 0.6)), 7) +
      oval(0, 18, 12, 5, '#fffbe6'),
  );
  // Twenty zigzags of 36 fill the width of 720 exactly, between the rails at 152 and 120.
  const truss = stroke(`M0 120 H720 M0 152 H720 M0 152 ${'l18 -32 l18 32 '.repeat(20)}`, shade(main, 0.5), 4);
  // The even-odd rule turns the windows inside the big rectangle into holes. The skirting comes
  // after the frames to cover their lower ends, and the lamps come last so that their light falls
  // over everything.
  return drawing(
    720,
    780,
    outside +
      path(`M0 0 H720 V780 H0Z${windows}`, down(deep(tone, 0.35), tone, shade(tone, 0.25)), 'fill-rule="evenodd"') +
      mirrored(
        360,
        all(5, i => rect(4 + i * 32, 342, 16, 370, '#ffffff14')),
      ) +
      stroke('M276 228 V710 M444 228 V710 M192 372 H528 M360 204 V372', veil(frame, 0.8), 4) +
      mirrored(360, stroke('M82 206 V330 M26 272 H138', frame, 4) + rect(16, 330, 132, 10, frame, 5)) +
      stroke(windows, deep(tone, 0.3), 15) +
      stroke(windows, frame, 9) +
      rect(0, skirting - 46, 720, 70, down(shade(main, 0.3), deep(main, 0.15))) +
      all(12, i => rect(8 + i * 60, skirting - 34, 44, 24, '#2a1a4f24', 5)) +
      rect(0, skirting - 52, 720, 9, frame) +
      mirrored(360, pillar) +
      board(26, 364, 112, 74, '#fffaff', frame, chart(mood)) +
      board(582, 364, 112, 74, '#d9a878', frame, memos) +
      neon(82, 486, motto[0], mood) +
      neon(638, 486, motto[1], mood) +
      bookshelf(22, 590, 120, 2, 'office left') +
      bookshelf(578, 590, 120, 2, 'office right') +
      rect(0, 0, 720, 156, down(deep(main, 0.8), deep(main, 0.45))) +
      truss +
      mirrored(360, beam + bunting(166) + group('translate(0 152)', pendant(82, 14, main))),
  );
}

/**
 * Drawn 40 wide with its foot at (0, 0), so size is the width of the box: 56 scales it by 1.4.
 */
const parcel = (x: number, y: number, size: number, tone = '#e8b478') =>
  standing(
    x,
    y,
    size / 40,
    oval(0, 0, 27, 4, '#1a0f3840') +
      rect(-20, -32, 40, 32, across(tone, deep(tone, 0.18)), 3) +
      rect(-22, -37, 44, 10, shade(tone, 0.25), 3) +
      rect(-4, -37, 8, 19, '#fff6e6') +
      rect(7, -12, 9, 7, '#ffffffb3', 1),
  );

/**
 * The top of the table is y = 0. Floor moves it down by 44, and what stands on it is placed at 45
 * or 46.
 */
const workbench = ({ main }: Mood) =>
  oval(84, 44, 84, 7, '#1a0f3833') +
  rect(16, 8, 7, 36, steel) +
  rect(106, 8, 44, 36, down(shade(main, 0.7), shade(main, 0.45)), 3) +
  stroke('M121 20 h14 M121 33 h14', deep(main, 0.2), 3) +
  rect(8, 0, 150, 10, down('#ffffff', '#dcd0f5'), 4);

/** With the lowest gallery, and the desks at the wall. */
export function floor(mood: Mood) {
  const { floor: tone, main, light } = mood;
  // The feet of the lowest gallery, measured from the top of this picture: -138 + 240 = 102. The
  // dais is built around that line, its surface reaching from 80 to 118.
  const stand = floorsY[0] - office.floorTop;
  // Perspective by hand: the long seams are 62 apart at the back and 190 at the front, with the
  // ninth upright in the middle. The cross seams lie at 16, 48, 96, 160 and on, each gap 16 wider
  // than the last.
  const seams =
    all(17, i => `M${360 + (i - 8) * 62} 0 L${360 + (i - 8) * 190} 684`) +
    all(8, i => `M0 ${16 + i * 24 + i * i * 8} H720`);
  // Starts at -30 so that the picture's edge cuts off the rounded end, and the dais seems to grow
  // out of the wall.
  const dais =
    rect(-30, stand - 6, 242, 46, '#1a0f3838', 23) +
    rect(-30, stand - 14, 236, 46, down(main, deep(main, 0.45)), 22) +
    rect(-30, stand - 22, 236, 38, down(shade(main, 0.6), shade(main, 0.85)), 19, outlined('#ffffff', 2)) +
    all(8, i => circle(12 + i * 23, stand + 24, 3, shade(light, 0.4)));
  const ring = (rx: number, opacity: number, more = '') =>
    oval(360, 92, rx, rx * 0.27, 'none', `${outlined(veil(light, opacity), 3)} ${more}`);
  return drawing(
    720,
    684,
    rect(0, 0, 720, 684, down(deep(tone, 0.2), `${shade(tone, 0.18)} 22`, `${deep(tone, 0.25)} 55`, deep(tone, 0.55))) +
      stroke(seams, '#ffffff24', 2) +
      rect(0, 0, 720, 22, down('#1a0f3859', '#1a0f3800')) +
      oval(360, 120, 330, 130, radial(veil(light, 0.45), veil(light, 0))) +
      ring(152, 0.9) +
      ring(178, 0.5, 'stroke-dasharray="14 12"') +
      mirrored(360, group('translate(0 44)', workbench(mood)) + dais) +
      laptop(56, 46, main, 0.72) +
      mug(106, 45, '#ffd95a') +
      books(134, 45, 3, 0.6) +
      laptop(660, 46, '#ff8fc4', 0.72) +
      plant(594, 45, 0.38) +
      parcel(40, 262, 56) +
      parcel(92, 272, 40, '#ff9cc8') +
      parcel(44, 211, 36, '#9fd8ff') +
      parcel(626, 272, 42) +
      plant(682, 268, 0.85),
  );
}

/** A gallery that juts out from the left wall. */
export function platform({ main, light }: Mood) {
  // The line on which one stands. The railing is painted above it as part of this picture, so a
  // figure laid over the picture stands in front of the railing.
  const y = office.platformTop;
  const downlight = (x: number) =>
    path(`M${x - 7} 30 h14 l22 ${y - 30} h-58z`, down(veil(shade(light, 0.5), 0.6), veil(light, 0.05))) +
    oval(x, 30, 9, 4, '#fffbe6');
  // The back wall, railing and slab begin left of 0, which hides their rounded ends and joins them
  // to the wall. The slab is painted after the posts and covers their feet.
  return drawing(
    184,
    y + 56,
    rect(-30, 0, 194, y, down(deep(main, 0.75), deep(main, 0.25)), 18, outlined(shade(main, 0.75), 3)) +
      all(3, i => downlight(28 + i * 54)) +
      rect(-10, y - 54, 178, 46, down(veil('#ffffff', 0.3), veil(light, 0.1)), 6) +
      path(`M44 ${y - 54} h18 l-22 46 h-18z M122 ${y - 54} h9 l-22 46 h-9z`, '#ffffff40') +
      all(4, i => rect(4 + i * 53, y - 56, 5, 50, steel)) +
      rect(-10, y - 60, 182, 7, down('#fff3b0', '#e8a02a'), 3.5) +
      path(`M0 ${y + 20} H150 L130 ${y + 56} H0Z`, down(veil(light, 0.45), veil(light, 0))) +
      stroke(`M0 ${y + 50} Q14 ${y + 24} 70 ${y + 20}`, deep(main, 0.45), 7) +
      rect(-20, y - 6, 200, 30, down(main, deep(main, 0.45)), 14) +
      rect(-20, y - 12, 200, 22, down(shade(main, 0.6), shade(main, 0.85)), 11, outlined('#ffffff', 2)) +
      all(7, i => circle(12 + i * 23, y + 17, 2.6, shade(light, 0.4))),
  );
}

export function lift({ main, light }: Mood) {
  const y = office.liftTop;
  const disc = (top: number, rx: number, height: number, face: string) => {
    const ry = rx * 0.21;
    // The lower arc has the radii of the face, so the side meets the oval at both ends. Its sweep
    // of 0 makes it bulge downwards, as the near edge of a disc seen from above.
    const side = `M${-rx} ${top} v${height} a${rx} ${ry} 0 0 0 ${2 * rx} 0 v${-height}z`;
    return (
      path(side, across(deep(main, 0.45), shade(main, 0.25), main, deep(main, 0.5))) +
      oval(0, top, rx, ry, face, outlined('#ffffff', 2.5))
    );
  };
  const lamps = times(11, i => {
    // The half step keeps the angles between about 8 and 172 degrees. The sine stays positive, so
    // the lamps sit on the near rim only; the sixth is exactly in the middle.
    const angle = (Math.PI * (i + 0.5)) / 11;
    const [x, at] = [Math.cos(angle) * 132, y + 12 + Math.sin(angle) * 28.5];
    return circle(x, at, 9, radial(veil(light, 0.9), veil(light, 0))) + circle(x, at, 3.5, '#ffffff');
  });
  const piston = (x: number) => rect(x - 6, y, 12, 70, steel) + rect(x - 11, y + 62, 22, 34, steel, 5);
  // Stacked from the ground up: shadow, base, light column, pistons, then the upper disc, which
  // covers the tops of the column and pistons.
  return drawing(
    290,
    190,
    group(
      'translate(145 0)',
      oval(0, y + 114, 138, 30, '#1a0f3847') +
        disc(y + 92, 120, 16, down(deep(main, 0.5), deep(main, 0.2))) +
        rect(-52, y, 104, 98, across(veil(light, 0.25), veil('#ffffff', 0.8), veil(light, 0.25)), 14) +
        stroke(`M-52 ${y + 62} q52 16 104 0 M-52 ${y + 80} q52 16 104 0`, light, 3) +
        [-84, 84].map(piston).join('') +
        disc(y, 136, 22, down(shade(main, 0.55), '#ffffff')) +
        oval(0, y, 108, 21, radial('#ffffff', veil(light, 0.75)), outlined(shade(main, 0.4), 2)) +
        lamps.join(''),
    ),
  );
}

/** The operator stands behind it. */
export function controlDesk({ main, light }: Mood) {
  // Side is -1 or 1 and both places the screen and slants it, so the two face each other across
  // the desk. What is passed as on uses coordinates around the screen's own origin.
  const screen = (side: number, on: string) =>
    group(
      `translate(${side * 76} 36) skewY(${side * 7})`,
      rect(-4, 14, 8, 22, steel) +
        rect(-33, -25, 66, 44, down(deep(main, 0.85), deep(main, 0.6)), 7, outlined('#f4f0ff', 3)) +
        on,
    );
  // The remainder is taken off the top and added to the height, so the bars differ but share a
  // base at y = 12. Their heights are 6, 17, 28, 16, 27 and 15.
  const bars = all(6, i => rect(-24 + i * 8.4, 6 - ((i * 11) % 23), 5.5, 6 + ((i * 11) % 23), light, 2));
  const keys = times(9, i =>
    oval((i - 4) * 17, 71, 6, 3.6, ['#ff5f8f', '#ffd95a', '#4fe0a8'][i % 3], outlined('#ffffff', 1)),
  );
  // The screens come first, because their stands reach down to y = 72 and the desk top, from 60
  // on, has to hide the ends.
  return drawing(
    260,
    170,
    group(
      'translate(130 0)',
      oval(0, 156, 126, 13, '#1a0f3852') +
        screen(-1, bars) +
        screen(1, stroke('M-25 0 h10 l6 -15 9 26 7 -17 4 6 h14', light, 2.5)) +
        path('M-112 84 H112 L98 152 Q0 168 -98 152Z', across(deep(main, 0.4), shade(main, 0.2), deep(main, 0.4))) +
        stroke('M-96 144 Q0 159 96 144', light, 3) +
        path('M-104 60 H104 L122 84 Q0 98 -122 84Z', down(shade(main, 0.6), '#ffffff'), outlined('#ffffff', 3)) +
        keys.join('') +
        [-1, 1]
          .map(side =>
            stroke(
              all(3, i => `M${side * 58} ${108 + i * 9} h${side * 30}`),
              '#2a1a4f59',
              3,
            ),
          )
          .join('') +
        circle(0, 121, 22, down('#fff3b0', '#ffab1f'), outlined('#ffffff', 3)) +
        twinkle(0, 121, 17),
    ),
  );
}
