/** The city's river by night, seen from the terrace where guests are received. */
import { across, circle, down, drawing, edged, fade, oval, path, random, rect, stroke } from '../../drawing';
import { cloud, skyline, stars } from '../../scenes';
import { bush, festive, lampGlow, lamplight, ripples, streetLamp } from '../../seaside';
import { all, standing } from '../../shapes';

/**
 * The height at which sky meets water. The skylines, the wheel, the bridge and the reflections are
 * all placed from it.
 */
const bank = 510;
/**
 * The floor's height of 590 is counted from here to the canvas bottom at 1280, so the two numbers
 * must change together.
 */
const terraceEdge = 690;

/**
 * lean shifts the far end sideways: searchlight(250, -110) spreads to x 96 to 184 at y = 120. The
 * beam fades out towards the top.
 */
const searchlight = (x: number, lean: number) =>
  path(`M${x} ${bank} L${x + lean - 44} 120 h88Z`, down('#bfe4ff00', '#bfe4ff55'));

/**
 * The hub is the origin, 112 above the bank, which is exactly the length the legs reach down.
 */
const bigWheel = standing(
  96,
  bank - 112,
  1,
  lampGlow(0, 0, 120, '#ff7fd0') +
    stroke('M-34 112 L0 0 L34 112', '#c9b0ff', 5) +
    [78, 52].map(r => circle(0, 0, r, 'none', edged('#ffd0f0', 2.5))).join('') +
    all(12, i => {
      const [x, y] = [78 * Math.cos((i * Math.PI) / 6), 78 * Math.sin((i * Math.PI) / 6)];
      // The cabin is placed at the rim point but not rotated, so it hangs upright wherever it is
      // on the wheel.
      return stroke(`M0 0 L${x} ${y}`, '#ffd0f099', 1.5) + rect(x - 7, y - 2, 14, 13, festive[i % festive.length], 4);
    }) +
    circle(0, 0, 7, '#fffbe0'),
);

/**
 * Each span runs 14 + 62 + 14 = 90 to the left, so eight of them lead back from x = 720 to 0. The
 * arches rise 20 and leave 16 of deck above their crowns.
 */
const bridge = () =>
  path(`M0 ${bank - 12} H720 v36 ${'h-14 q-31 -40 -62 0 h-14 '.repeat(8)}Z`, down('#8f74d0', '#3f2f8f')) +
  rect(0, bank - 15, 720, 4, '#ffd98a') +
  all(16, i => lampGlow(22 + i * 45, bank - 24, 13) + circle(22 + i * 45, bank - 24, 2.6, '#fffbe0'));

const reflections = (next: () => number) =>
  all(14, i => {
    const [x, tone] = [14 + i * 53 + next() * 14, festive[i % festive.length]];
    return all(8, n => {
      // Lower streaks are wider and fainter: opacity falls from 0.6 to 0.18 over the eight.
      const width = 12 + n * 2 + next() * 14;
      return fade(0.6 - n * 0.06, rect(x - width / 2, bank + 32 + n * 13, width, 3, tone, 2));
    });
  });

const baluster = (x: number) =>
  path(
    `M${x - 4} ${terraceEdge - 38} h8 q-2 8 4 20 q2 10 -5 18 h-6 q-7 -8 -5 -18 q6 -12 4 -20Z`,
    across('#fff4f0', '#a98bd0'),
  );

/**
 * The rails come after the balusters to cover their heads and feet. The floor joints fan out from
 * the upright one at x = 360.
 */
const terrace = () =>
  rect(0, terraceEdge, 720, 590, down('#d9b8e8', '#7a5ab0 10', '#2a1a5f 16')) +
  all(13, i => stroke(`M${i * 60} ${terraceEdge} l${(i - 6) * 14} 60`, '#3f2a7a44', 2)) +
  rect(0, terraceEdge + 14, 720, 40, down('#ff5470', '#a01f4f')) +
  rect(0, terraceEdge + 14, 720, 3, '#ffd45a') +
  all(30, i => baluster(12 + i * 24)) +
  rect(0, terraceEdge - 46, 720, 10, down('#fff8ec', '#c9a8dc')) +
  rect(0, terraceEdge - 4, 720, 8, down('#fff8ec', '#a98bd0')) +
  streetLamp(690, terraceEdge + 20, 0.72) +
  bush(640, terraceEdge - 40, 0.7);

export function riverfront() {
  // One seeded sequence passes through stars, both skylines, reflections and ripples in that
  // order. The picture is therefore the same on each call, but an added or removed draw changes
  // whatever comes after it.
  const next = random('riverfront');
  return drawing(
    720,
    1280,
    rect(0, 0, 720, bank, down('#120c48', '#221878 45', '#5a32b0 78', '#d060b0')) +
      stars(next, 90, 420) +
      cloud(250, 340, 0.7, '#6b4fc0') +
      searchlight(250, -110) +
      searchlight(520, 90) +
      skyline(next, bank, 130, '#5a3fa8', null, 44) +
      skyline(next, bank, 84, '#33247f', lamplight, 56) +
      bigWheel +
      rect(0, bank, 720, 190, down('#7a44b0', '#2f2890 30', '#1a1660')) +
      reflections(next) +
      ripples(next, bank + 30, 130, 36) +
      bridge() +
      terrace(),
  );
}

/** It shows visitors the lights of the city. */
export const riverBoat = () =>
  drawing(
    136,
    64,
    oval(68, 57, 66, 5, '#ffe9a066') +
      lampGlow(66, 36, 28) +
      rect(22, 26, 86, 20, down('#fff6c9', '#ffa83d'), 3) +
      all(8, i => rect(22 + i * 12, 26, 2, 20, '#4a2c6d')) +
      path('M16 28 l8 -8 H106 l8 8Z', '#ff5470') +
      stroke('M12 44 V16', '#fff0d0', 2) +
      path('M12 16 h-11 l11 8Z', '#ffd45a') +
      path('M4 44 H116 L134 39 L120 57 H12Z', down('#ffffff', '#b8a0dc')),
  );
