/** The stadium of the contests, and the scenes of their pop-ups. */
import {
  across,
  circle,
  clip,
  down,
  drawing,
  icon,
  outlined,
  oval,
  path,
  place,
  random,
  rect,
  stroke,
  text,
} from '../../drawing';
import { bust } from '../../figures/figure';
import { trophy } from '../../honours';
import { type Gloss, gloss } from '../../palette';
import { streamer } from '../../people';
import { all, at, brass, crescent, glow, mirrored, sparkle, star } from '../../shapes';
import { bulb, confetti, glitter, neon, party, podium, truss } from '../../stage';

/** A ring of seats, full of glow sticks; it sags towards the middle. */
function tier(y: number, tone: string) {
  // Seeded with the height, so that the three tiers of the stadium get different crowds.
  const next = random(`tier ${y}`);
  // Follows the rim exactly. The rim is a quadratic curve whose control point hangs 140 lower, and
  // such a curve sinks by half of that in the middle: 70 at x 360, and 0 at 0 and 720. A change of
  // the 140 needs a change of the 70.
  const sag = (x: number) => 70 * (1 - ((x - 360) / 360) ** 2);
  // Takes three numbers from the sequence, for x, for the height and for the stick, in that order.
  // One more or one less would shift all viewers after it.
  const viewer = (i: number) => {
    // There are 45 seats in a row, so 180 viewers make four rows, 19 apart. Number 47 sits in
    // column 2 of the second row, at 32 plus up to 12.
    const x = (i % 45) * 16 + next() * 12;
    const top = y + 20 + sag(x) + Math.floor(i / 45) * 19 + next() * 5;
    // About two in five hold a stick; its colour goes round the party colours by seat number.
    const stick = next() < 0.4 ? stroke(`M${x + 5} ${top - 3} l2 -9`, party[i % party.length], 2.5) : '';
    return circle(x, top, 5, '#150a33') + oval(x, top + 11, 7.5, 7, '#150a33') + stick;
  };
  // The wall comes first, then the crowd, then the glowing rim on the same curve. The lowest
  // viewers end just short of 100 below the rim, and the stadium sets its tiers 100 apart, so the
  // next tier hides none of them.
  return (
    path(`M0 ${y} Q360 ${y + 140} 720 ${y} v200 H0Z`, down('#4a2a9a', '#2a1660')) +
    all(180, viewer) +
    neon(`M0 ${y} Q360 ${y + 140} 720 ${y}`, tone, 3)
  );
}

/**
 * The post runs down to a fixed 420. At x 70 the first tier's rim has sunk to about 415, so the
 * tier, which is drawn later, hides the foot. The six lamps form two rows of three.
 */
const floodlight = (x: number, y: number) =>
  stroke(`M${x} ${y} V420`, '#3b2a78', 8) +
  glow(x, y, 130, '#cfe6ff', 0.6) +
  rect(x - 42, y - 26, 84, 52, '#241250', 8, outlined('#8f7fd0', 2)) +
  all(6, i => circle(x - 26 + (i % 3) * 26, y - 12 + Math.floor(i / 3) * 24, 9, '#fffbe6'));

/**
 * Half a wreath around the origin. A leaf is first set at the radius and tilted by 28 or -18 in
 * turn, then swung about the centre by 22 to 126 degrees. The arc therefore starts near the bottom
 * and stops short of the top.
 */
const laurel = (radius: number, leaf: number) =>
  all(9, i =>
    at(
      0,
      0,
      at(0, radius, oval(-leaf, 0, leaf, leaf * 0.4, brass, outlined('#c9820c', 1.2)), 1, i % 2 ? 28 : -18),
      1,
      22 + i * 13,
    ),
  );

/**
 * The mirror adds the other half, which leaves the wreath open above. Leaves grow with the radius:
 * 128 gives about 19.7.
 */
const wreath = (x: number, y: number, radius: number) => mirrored(x, at(x, y, laurel(radius, radius / 6.5)));

/**
 * The rays are longer than the screen is high, so they are clipped 3 inside its edge, which is
 * where the inner half of the 6 wide outline ends. The lamps run from 165 to 555, 15 from either
 * side.
 */
const screen = () =>
  mirrored(360, rect(176, 330, 14, 430, across('#3b2a78', '#8f7fd0', '#3b2a78'))) +
  rect(150, 340, 420, 330, down('#35188f', '#a02a9a', '#ff6fae'), 18, outlined('#ffd76a', 6)) +
  clip(
    rect(153, 343, 414, 324, '#000', 16),
    all(18, i => at(360, 520, path('M0 0 L-28 -320 H28Z', '#ffffff1c'), 1, i * 20)),
  ) +
  glow(360, 510, 170, '#ffe9a0', 0.6) +
  wreath(360, 500, 128) +
  star(360, 500, 92, '#ffe18459', outlined('#fff1b8', 4)) +
  all(14, i => bulb(165 + i * 30, 340, 3.5));

/**
 * Drawn from far to near: sky, floodlights, tiers from the highest to the lowest, truss, screen,
 * and then the floor, which covers the feet of what stands behind it. The lines on the floor start
 * 60 apart and end 170 apart; the seventh, at 360, stays upright, and this spread gives the depth.
 */
export const stadium = () =>
  drawing(
    720,
    1280,
    rect(0, 0, 720, 760, down('#120830', '#35188f 45', '#7a2aa8')) +
      glitter('stadium', 50, 20, 380) +
      mirrored(360, floodlight(70, 338)) +
      tier(390, '#8fe0ff') +
      tier(490, '#ff8fc4') +
      tier(590, '#ffd76a') +
      truss(304) +
      screen() +
      path('M0 730 Q360 690 720 730 V1280 H0Z', down('#6a35b8', '#35186f 35', '#1c1040')) +
      all(13, i => stroke(`M${i * 60} 730 L${360 + (i - 6) * 170} 1280`, '#ffffff14', 2)) +
      neon('M0 730 Q360 690 720 730', '#ff9cc8', 5) +
      glow(360, 820, 340, '#ff8fc4', 0.35),
  );

/** The lone one is larger. Feet stand 48 below its top. */
export function stagePodium(tone: Gloss) {
  // Canvas and centre follow the radius: gold gives a width of 480 with its centre at 240, the
  // other tones 350.4 with 175.2. The height stays at 140.
  const radius = tone === 'gold' ? 200 : 146;
  return drawing(2.4 * radius, 140, podium(1.2 * radius, 46, radius, gloss[tone][1]));
}

/**
 * Glow, wreath and cup share the middle at 240: the cup starts at 100 and is 280 wide.
 */
export const champion = () =>
  drawing(
    480,
    380,
    glow(240, 190, 190, '#ffe9a0', 0.8) +
      wreath(240, 180, 165) +
      place(trophy(1), 100, 50, 280) +
      sparkle(96, 70, 20) +
      sparkle(396, 110, 14) +
      sparkle(380, 300, 18),
  );

/**
 * The clock comes after the podium because its feet, at 276, reach over the podium's 270. The
 * small display is drawn around its own origin, so that it tilts about its middle.
 */
export const closingTime = () =>
  drawing(
    720,
    340,
    glow(360, 180, 170, '#8fe0ff', 0.4) +
      glitter('closing', 14, 40, 260) +
      crescent(170, 110, 36, '#ffe9a0') +
      podium(360, 270, 170, '#6a58b8') +
      icon('alarm-clock', 260, 76, 200) +
      at(
        520,
        170,
        rect(-66, -28, 132, 56, '#241250', 12, outlined('#8fe0ff', 3)) + text(0, 12, '00:00', 34, '#8fe0ff'),
        1,
        10,
      ),
  );

/** A rounded picture for the head of a pop-up. */
const vignette = (width: number, height: number, ground: string, content: string, figure = '') =>
  drawing(
    width,
    height,
    clip(rect(0, 0, width, height, '#000', 22), rect(0, 0, width, height, ground) + content) + figure,
  );

/**
 * Eighteen rays, 20 degrees apart, close the circle. At 560 long they run past the edges of the
 * pop-up heads and count on the clip in vignette.
 */
const rays = (x: number, y: number) => all(18, i => at(x, y, path('M0 0 L-44 -560 H44Z', '#ffffff17'), 1, i * 20));

/**
 * The first cup is drawn last and stands in front: from 440 to 586 it overlaps the second, which
 * ends at 480, and the third, which begins at 548.
 */
export const rankHead = () =>
  vignette(
    640,
    170,
    across('#241250', '#5a2fc0', '#c24fb0'),
    rays(510, 100) +
      glow(510, 90, 130, '#ffe9a0', 0.7) +
      at(360, 0, confetti('ranks', 12, 280, 170)) +
      place(trophy(2), 392, 78, 88) +
      place(trophy(3), 548, 86, 80) +
      place(trophy(1), 440, 22, 146),
  );

/**
 * Its origin is the foot, so a change of size leaves it standing on the same spot.
 */
const post = (x: number, y: number, size: number) =>
  at(x, y, rect(-4, -70, 8, 70, brass) + circle(0, -74, 9, brass) + oval(0, 0, 18, 5, brass), size);

/**
 * The left half is drawn and then mirrored at 316, the middle of 632. The rope's points are the
 * tops of the posts: the first stands at 204 with size 0.6, and 204 - 70 * 0.6 = 162. Moving or
 * resizing a post means working out its point on the rope anew. Posts grow as they come nearer,
 * and are drawn after the rope to cover its ends.
 */
export const redCarpet = () =>
  vignette(
    632,
    300,
    down('#241250', '#5a1460'),
    rays(316, 130) +
      glitter('carpet', 24, 10, 170, 632) +
      rect(0, 190, 632, 110, down('#3b1a5f', '#1a0e3d')) +
      path('M250 190 H382 L500 300 H132Z', down('#ff4f6f', '#b3123c'), outlined('#ffd76a', 4)) +
      mirrored(
        316,
        stroke('M206 162 Q180 206 140 174 Q100 236 56 190', '#e8305f', 7) +
          post(206, 204, 0.6) +
          post(140, 240, 0.95) +
          post(56, 286, 1.35) +
          sparkle(90, 70, 22),
      ) +
      glow(316, 122, 140, '#ffe9a0', 0.9),
  );

/**
 * The star is passed as the figure and not as content, so the rounded clip does not cut her.
 */
export const reminder = () =>
  vignette(
    532,
    216,
    across('#5a2fc0', '#c24fb0'),
    rays(350, 108) +
      glow(350, 108, 120, '#ffe9a0', 0.7) +
      at(350, 108, icon('bell', -70, -70, 140), 1, 14) +
      stroke('M446 60 q22 40 4 84 M470 46 q32 56 6 114', '#fff1b8', 6) +
      sparkle(270, 40, 14),
    place(bust({ ...streamer(2001), mood: 'wink', pose: 'wave' }, 240, 212, 400), 30, 4, 240),
  );

/**
 * Centred on the origin, so that boxOffice can tilt it about its middle. The arcs of 12 bite a
 * notch into both ends, and the dashes at 44 part the star from the words.
 */
const entryTicket = (tone: Gloss) =>
  path(
    'M-100 -46 H100 V-12 a12 12 0 0 0 0 24 V46 H-100 V12 a12 12 0 0 0 0 -24Z',
    down(gloss[tone][1], gloss[tone][2]),
    outlined('#fff1b8', 4),
  ) +
  stroke('M44 -38 V38', '#ffffffcc', 2.5, 'stroke-dasharray="3 8"') +
  star(68, 0, 15, '#fff1b8') +
  text(-22, 12, '入场券', 34, '#ffffff');

/**
 * Fourteen strips of 40 make 560, exactly the width of boxOffice; another width needs another
 * count.
 */
const awning = () =>
  all(14, i => path(`M${i * 40} 0 h40 v20 a20 16 0 0 1 -40 0Z`, i % 2 ? '#fff4f8' : down('#ff6fae', '#e0287a')));

/**
 * The rose ticket overlaps the grape one because it comes later. The awning is the last of the
 * clipped content, so it hangs over the rays, and the figure stands in front of it all.
 */
export const boxOffice = () =>
  vignette(
    560,
    214,
    across('#35188f', '#7a2aa8', '#c24fb0'),
    rays(380, 126) +
      glow(380, 126, 150, '#ffe9a0', 0.7) +
      at(400, 112, entryTicket('grape'), 0.95, 12) +
      at(374, 132, entryTicket('rose'), 1.05, -9) +
      sparkle(254, 74, 14) +
      sparkle(516, 176, 18) +
      awning(),
    place(bust({ ...streamer(2004), mood: 'laugh', pose: 'wave' }, 220, 194, 360), 20, 20, 220),
  );
