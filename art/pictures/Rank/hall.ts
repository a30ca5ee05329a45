/** The hall of fame under the night sky, and what stands in it. */
import {
  across,
  circle,
  clip,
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
} from '../../drawing';
import { laurelGold, metalOf, wreath } from '../../honours';
import { colour, deep, gloss, mix, veil } from '../../palette';
import { skyline, stars } from '../../scenes';
import { all, mirrored, sparkle } from '../../shapes';
import { firework } from '../../stage';

/**
 * Paints the hall of fame and the separate pieces that stand in it: pedestals, a searchlight beam,
 * bars for the first three, a crowd of fans and the shrine. Large scenes are layered from the sky
 * forwards, so the order of the joined parts decides what hides what. Scenes with scattered
 * details draw them from one named random sequence, and the order of those draws matters as well.
 * Pedestals and bars take their colours from `metalOf` for the place.
 */
const marble = across('#8f6fe0', '#f6eeff 35', '#d4bfff 65', '#7a56d1');
const round = (value: number) => value.toFixed(1);

/**
 * Stands on the floor line at 560 whatever its `top`. The three grooves divide the width into
 * quarters: for a width of 40 they start at 9, 19 and 29.
 */
const column = (x: number, top: number, width: number) =>
  rect(x, top, width, 560 - top, marble) +
  all(3, i => rect(x + (width * (i + 1)) / 4 - 1, top, 2, 560 - top, '#5a34b833')) +
  rect(x - 7, top - 8, width + 14, 18, laurelGold, 5) +
  rect(x - 7, 540, width + 14, 20, laurelGold, 4);

const pennant = (x: number, y: number) =>
  path(`M${x} ${y} h44 v150 l-22 -18 -22 18Z`, down(gloss.rose[2], gloss.rose[1]), outlined('#ffd76a', 2.5)) +
  sparkle(x + 22, y + 84, 14, '#ffe9a8');

export function hall() {
  // Stars, skyline and sparkles share this sequence in that order, so a change to the number of
  // stars also moves the houses and the sparkles.
  const next = random('hall of fame');
  // Left open at the foot so that the golden strokes don't run along the floor; the clip adds the
  // `Z` itself.
  const arch = 'M204 560 V246 a156 156 0 0 1 312 0 V560';
  // Nineteen bulbs 10 degrees apart run from -90 to 90, at a radius of 156 about [360, 246]. These
  // are the arch's own measures, so the three must change together.
  const bulb = (i: number) =>
    group(
      `translate(360 246) rotate(${i * 10 - 90})`,
      circle(0, -156, 13, radial('#fff3b0cc', '#fff3b000')) + circle(0, -156, 4, '#fffbe6'),
    );
  // Eighteen rays at steps of 20 degrees make a full circle. They are longer than the arch is
  // wide, and the clip cuts them off.
  const ray = (i: number) =>
    group(`translate(360 320) rotate(${i * 20})`, path('M0 0 L-26 -300 H26Z', down('#fff3c900', '#fff3c94d')));
  // The arch's strokes follow the clipped inside and cover its edge. Only the left column and
  // pennant are described; `mirrored` supplies the other side about the middle, 360.
  return drawing(
    720,
    1280,
    rect(0, 0, 720, 560, down('#1d1250', '#45249f 50', '#b257c9 85', '#ff9fc0')) +
      stars(next, 70, 420) +
      firework(186, 128, 36, '#8fe0ff') +
      firework(556, 130, 42, '#ff9cc8') +
      skyline(next, 550, 170, '#5a34b0', '#ffe9a0', 56) +
      clip(
        path(`${arch}Z`, '#000'),
        rect(200, 84, 320, 476, down('#5a2fc0e6', '#c764cfd9')) +
          all(18, ray) +
          circle(360, 320, 210, radial('#fff6d9e6', '#ffd0a866 50', '#ffd0a800')),
      ) +
      [134, 586].map(x => oval(x, 350, 110, 210, radial('#ffd9f273', '#ffd9f200'))).join('') +
      group('translate(360 300)', wreath(108)) +
      stroke(arch, '#a8660a', 22) +
      stroke(arch, '#ffd36b', 16) +
      all(19, bulb) +
      mirrored(360, pennant(48, 84) + column(4, 100, 40)) +
      rect(0, 556, 720, 724, down('#6a3fd0', '#35208a 14', '#2a1a5f')) +
      rect(0, 554, 720, 5, laurelGold) +
      oval(360, 590, 380, 36, radial('#ffd9f299', '#ffd9f200')) +
      all(16, () => sparkle(40 + next() * 640, 110 + next() * 360, 3 + next() * 6, '#fff6d9')),
  );
}

/** A round step, 228 wide, with a plate for two lines at its foot. */
export function pedestal(place: number) {
  const [light, main, dark] = metalOf(place);
  // Only places 1 to 3 have a height; any other gives `undefined` and would spoil every measure
  // below.
  const height = [148, 124, 112][place - 1];
  // The lower rim is an arc that sinks 13 below `height - 14`, so it ends one unit inside the
  // picture: at 147 of 148 for the first place.
  const side = `M6 20 V${height - 14} a108 13 0 0 0 216 0 V20Z`;
  // The plate is measured from the foot, so it keeps its distance from the lower edge while the
  // height varies. Ellipses laid over the side make the flat shape look like a round step.
  return drawing(
    228,
    height,
    path(side, across(dark, `${main} 14`, `${light} 36`, `${main} 76`, dark)) +
      oval(114, 25, 113, 18, deep(dark, 0.1)) +
      oval(114, 20, 113, 18, across(main, light, main)) +
      oval(114, 19, 100, 13, down(mix(main, light, 0.5), '#ffffff')) +
      (place === 1 ? all(5, i => sparkle(62 + i * 26, 60, i === 2 ? 11 : 7)) : '') +
      rect(22, height - 72, 184, 64, down('#3d2288', colour.night), 14, outlined(light, 2)),
  );
}

/**
 * The beam widens from 16 at the foot to 200 at the top and fades out upwards. It has no hard
 * detail, so half scale is enough.
 */
export const searchlight = () =>
  drawing(200, 520, path('M92 520 H108 L200 0 H0Z', down('#bfe9ff00', '#ffffff59')), { scale: 0.5 });

/** The row of one of the first three. */
export function honourBar(place: number) {
  const [light, main, dark] = metalOf(place);
  // Serves only as the clip's shape, so its colour is never seen. It keeps the slanted streaks and
  // the lower strip within the rounded corners.
  const bar = rect(1.5, 1.5, 669, 81, '#000', 20);
  const streak = (x: number, width: number) => path(`M${x} 84 l34 -84 h${width} l-34 84Z`, '#ffffff59');
  return drawing(
    672,
    84,
    rect(1.5, 1.5, 669, 81, across(mix(main, light, 0.25), `${light} 38`, '#fffdf8'), 20) +
      clip(bar, streak(400, 30) + streak(440, 10) + rect(0, 78, 672, 6, veil(main, 0.4))) +
      rect(1.5, 1.5, 669, 81, 'none', 20, outlined(mix(main, dark, 0.25), 2.5)),
    { scale: 1.5 },
  );
}

/** Fans from behind, with their light sticks up. */
export function admirers() {
  const next = random('admirers');
  const lights = ['#ff9cc8', '#8fe0ff', '#ffe184'];
  const fan = (x: number, y: number, tone: string, i: number) => {
    // The lean lies within 22 degrees to either side, and the three light colours take turns by
    // index.
    const [lean, light] = [round(next() * 44 - 22), lights[i % lights.length]];
    const arm =
      stroke('M0 0 V-78', tone, 15) +
      oval(0, -116, 24, 48, radial(veil(light, 0.7), veil(light, 0))) +
      stroke('M0 -88 V-140', light, 9) +
      stroke('M0 -94 V-136', '#ffffff', 3) +
      circle(0, -82, 11, tone);
    // Each third fan, from index 0, wears two buns. They go in before the head, which covers their
    // inner halves.
    const hair = i % 3 ? '' : circle(-20, -28, 13, tone) + circle(20, -28, 13, tone);
    const body = hair + circle(0, 0, 30, tone) + rect(-48, 26, 96, 160, tone, 38);
    return group(`translate(${x} ${round(y + next() * 22)})`, group(`translate(40 50) rotate(${lean})`, arm) + body);
  };
  // The paler row stands higher up and is painted first, so the dark front row overlaps it. Its
  // index is one ahead, which keeps colours and buns from repeating in step with the row behind.
  // The last rectangle melts the bodies into a dark foot.
  return drawing(
    720,
    300,
    all(8, i => fan(i * 100 - 20, 124, '#4a2a9c', i)) +
      all(7, i => fan(i * 112 + 14, 196, '#22134d', i + 1)) +
      rect(0, 220, 720, 80, down('#22134d00', '#22134d 50')),
  );
}

/** Where an idol receives them: a great wreath over a golden stage. */
export function shrine() {
  const next = random('shrine');
  // The stage is three pieces on one middle: the side first, then its golden top at 1000, then the
  // rose carpet, a little smaller and 2 higher, which leaves a gold rim.
  return drawing(
    720,
    1280,
    rect(0, 0, 720, 1280, down('#1d1250', '#5a2fc0 45', '#c764cf 74', '#6a3fd0 82', '#35208a')) +
      stars(next, 90, 700) +
      firework(110, 270, 74, '#8fe0ff') +
      firework(640, 110, 52, '#ff9cc8') +
      firework(650, 420, 44, '#ffe184') +
      skyline(next, 980, 260, '#5a34b0', '#ffe9a0', 60) +
      rect(0, 976, 720, 304, down('#8a5be6', '#35208a')) +
      circle(360, 620, 340, radial('#fff6d9f2', '#ffb0c873 55', '#ff9cc800')) +
      group('translate(360 620)', wreath(232, 11)) +
      path('M110 1000 v34 a250 34 0 0 0 500 0 v-34Z', across('#a8660a', '#ffe184 35', '#ffc83d 70', '#a8660a')) +
      oval(360, 1000, 250, 36, across('#ffc83d', '#fff6c2', '#ffc83d')) +
      oval(360, 998, 222, 27, down(gloss.rose[2], gloss.rose[0])),
  );
}
