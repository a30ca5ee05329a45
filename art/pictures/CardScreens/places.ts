/** The hall in which the cards hang, and a stage for each quality. */
import {
  across,
  circle,
  clip,
  down,
  drawing,
  edged,
  group,
  icon,
  oval,
  path,
  place,
  radial,
  random,
  rect,
  stroke,
  text,
} from '../../drawing';
import { rays } from '../../kit';
import { deep, shade, veil } from '../../palette';
import { bokeh, bulbs, cloud, sky, skyline, stars } from '../../scenes';
import { all, gilt, mirrored, sparkle } from '../../shapes';

/**
 * The canvas shared by the hall and the stages; their coordinates count on 720 by 1280.
 */
const whole = (svg: string) => drawing(720, 1280, svg, { scale: 1.5 });
/**
 * The halo is 2.8 times as wide as the bulb and lies beneath it.
 */
const bulb = (x: number, y: number, r = 6) =>
  circle(x, y, r * 2.8, radial('#fff3b0b0', '#fff3b000')) + circle(x, y, r, '#fffbe0');
/**
 * One line stroked three times, from wide and faint to narrow and bright. A width of 7 gives 35,
 * 16.8 and 7; the wide ones must come first, or they would cover the bright core.
 */
const neon = (d: string, tone: string, width = 6) =>
  stroke(d, veil(tone, 0.14), width * 5) +
  stroke(d, veil(tone, 0.35), width * 2.4) +
  stroke(d, shade(tone, 0.7), width);

/** Light that falls from a point onto the ground at `footX`. */
const beam = (x: number, y: number, footX: number, tone: string, length = 860) =>
  path(`M${x - 12} ${y} h24 L${footX + 130} ${y + length} h-260Z`, down(veil(tone, 0.42), veil(tone, 0)));

/** Gathered at the left edge. */
const curtain = (tone: string, width: number, tiedAt: number) =>
  all(5, i => {
    // The folds go from widest to narrowest, so that each later one leaves a strip of the one
    // before in view. For a width of 96 the first is 96 at the top and 30 at the tie, the last
    // 19.2 and 6.
    const [top, waist] = [((5 - i) * width) / 5, ((5 - i) * width) / 16];
    // Falls from the top to the waist at tiedAt, then swells again to one and a half times the
    // waist at the bottom, 1280.
    const d = `M0 0 H${top} C${top} ${tiedAt * 0.6} ${waist + 16} ${tiedAt * 0.85} ${waist} ${tiedAt} Q${waist * 1.7} ${tiedAt + 200} ${waist * 1.5} 1280 H0Z`;
    return path(d, across(deep(tone, 0.6), deep(tone, 0.25), shade(tone, 0.1)));
  });

export function hall() {
  const wallpaper = all(150, i => {
    // Ten sparkles to a row and fifteen rows. Odd rows are smaller and moved by 40, half a step,
    // so the pattern is staggered: number 23 is in row 2, column 3, at 240, 270.
    const row = Math.floor(i / 10);
    return sparkle((i % 10) * 80 + (row % 2) * 40, 130 + row * 70, row % 2 ? 7 : 12, '#ffffff12');
  });
  // Painted from back to front: the darkening at the floor comes after the beams and swallows
  // their feet, and the curtains hang before everything else.
  return whole(
    sky('#2a1466', '#5a2aa8 30', '#7a35ad 70', '#3a1a7a') +
      all(9, i => rect(i * 80 + 20, 0, 40, 1280, '#ffffff07')) +
      wallpaper +
      [136, 360, 584].map(x => beam(x, 190, x, '#ffd9f2', 760)).join('') +
      bokeh(random('hall'), 14, ['#ff9cc8', '#ffe184'], 200, 1100) +
      rect(0, 980, 720, 300, down('#2a146600', '#2a1466')) +
      mirrored(360, curtain('#e0357f', 96, 720)),
  );
}

/** The sign over the hall, on a valance. */
export function marquee() {
  // Six swags of 120 fill the width of 720.
  const swags = all(6, i => {
    // The control point lies 62 below the ends, so the curve sags by half of that, to y = 203,
    // just over the gilt strip. The same line is used twice: closed upwards as the cloth, and open
    // as its golden trim.
    const hem = `M${i * 120} 172 q60 62 120 0`;
    const folds = all(3, j => stroke(`M${i * 120} ${160 - j * 22} q60 ${52 - j * 8} 120 0`, '#5a156055', 4));
    return (
      path(`${hem} V0 h-120Z`, down('#3a1466', '#a82070 60', '#e0357f'), 'stroke="#a82070"') +
      folds +
      stroke(hem, '#ffcf4d', 5)
    );
  });
  // The thirteen columns run from x = 198 to 522. The heights 103 and 185 are the middles of the
  // gilt bands above and below the dark panel, so a change to either plate must move the bulbs
  // too.
  const lights = all(13, i => bulb(198 + i * 27, 103, 4) + bulb(198 + i * 27, 185, 4));
  // The words appear twice: first with a wide, see-through rim as a glow, then crisp on top.
  return drawing(
    720,
    210,
    rect(0, 150, 720, 54, '#2a1466') +
      rect(0, 202, 720, 7, gilt) +
      swags +
      rect(0, 0, 720, 96, down('#1f1142', '#1f114200')) +
      rect(172, 100, 376, 102, '#12082e66', 34) +
      rect(172, 93, 376, 102, gilt, 32, edged('#a85c00', 2)) +
      rect(188, 112, 344, 64, down('#2a1466', '#5a2aa8'), 20) +
      lights +
      text(360, 160, '星光伙伴墙', 44, '#fff', { rim: '#ff5fa255', rimWidth: 16 }) +
      text(360, 160, '星光伙伴墙', 44, down('#ffffff', '#ffe1f0'), { rim: '#ff4f97', rimWidth: 6 }) +
      sparkle(218, 144, 16, '#ffe184') +
      sparkle(502, 144, 16, '#ffe184'),
    { scale: 1.5 },
  );
}

/** R: a room at night, with a ring light. */
function bedroom() {
  // One source feeds the stars, the skyline and the string of bulbs in turn, so a change in how
  // many numbers one of them takes also alters those after it.
  const next = random('bedroom');
  const pane = rect(130, 150, 460, 520, down('#1c3a8f', '#5a8fe8', '#ffc9e0'), 28);
  // The view is drawn without regard to the window and then clipped to the pane, which is also its
  // sky.
  const town = stars(next, 50, 480) + circle(510, 240, 34, '#fff6d6') + skyline(next, 680, 220, '#35509f', '#fff0b8');
  return (
    sky('#2f6fd0', '#7cc4f5 45', '#4a86d8 65', '#1f2f7a') +
    all(12, i => rect(i * 60 + 15, 0, 30, 760, '#ffffff12')) +
    rect(116, 136, 488, 548, '#eaf6ff', 38) +
    pane +
    clip(pane, town) +
    rect(100, 676, 520, 18, '#ffffff', 8) +
    bulbs(110, 90, next) +
    rect(0, 760, 720, 520, down('#3558b0', '#1f2f7a 30')) +
    rect(0, 752, 720, 12, '#cfeaff') +
    stroke('M640 430 V790 M640 740 l-40 70 M640 740 l40 70', '#27336e', 8) +
    circle(640, 380, 110, radial('#ffffff99', '#ffffff00')) +
    circle(640, 380, 52, 'none', edged('#fffbe8', 15)) +
    icon('potted-plant', 60, 690, 130) +
    icon('teddy-bear', 506, 594, 86)
  );
}

/** SR: a club in neon. */
function club() {
  const next = random('club');
  // Eighteen columns of 3 to 11 bars, stacked upwards from y = 730. Bars turn pink from the eighth
  // on: a draw of 0.5 gives seven bars, all of them blue.
  const meter = all(18, i =>
    all(3 + Math.floor(next() * 9), j =>
      rect(6 + i * 40, 730 - j * 24, 30, 16, veil(j > 6 ? '#ff7fd0' : '#8fe0ff', 0.42), 4),
    ),
  );
  // Drawn for the left side; the stage mirrors it about x = 360 for the right.
  const speaker =
    rect(14, 620, 110, 190, down('#3a2478', '#1f1142'), 14, edged('#a98bf5', 3)) +
    [
      [670, 24],
      [752, 38],
    ]
      .map(([y, r]) => circle(69, y, r, radial('#7646ff', '#170c33'), edged('#d9c6ff', 3)))
      .join('');
  return (
    sky('#24105e', '#6a2fd0 40', '#a03fc8 60', '#24105e') +
    meter +
    mirrored(360, beam(40, 70, 420, '#8fe0ff')) +
    circle(360, 400, 300, radial('#ff9cf0aa', '#ff9cf000')) +
    neon('M360 116 L610 260 V548 L360 692 110 548 V260Z', '#ff5fd0', 7) +
    neon('M360 160 L572 282 V526 L360 648 148 526 V282Z', '#3fc1ff', 4) +
    neon('M626 420 v-62 l44 -12 v62 M626 420 a12 10 0 1 1 0 -1 M670 408 a12 10 0 1 1 0 -1', '#ffe184', 4) +
    rect(0, 756, 720, 524, down('#4f24c9', '#170c33 30')) +
    neon('M0 756 H720', '#b06bff', 4) +
    mirrored(360, speaker) +
    bokeh(next, 16, ['#ff9cc8', '#8fe0ff'], 100, 760)
  );
}

/** SSR: a theatre in gold. */
function theatre() {
  const next = random('theatre');
  // Two legs, r away from the middle at 360, joined by a half circle around 360, 400. The clip,
  // the fill and the gilt frame share it, so they stay concentric.
  const arch = (r: number) => `M${360 - r} 780 V400 a${r} ${r} 0 0 1 ${2 * r} 0 V780`;
  // Splits the half circle into 14 steps for 15 bulbs: 0 is the right end, 7 the top at y = 138,
  // and 14 the left end.
  const angle = (i: number) => (i * Math.PI) / 14;
  const confetti = all(40, i =>
    group(
      `translate(${next() * 720} ${100 + next() * 660}) rotate(${next() * 180})`,
      rect(0, 0, 13, 6, i % 3 ? '#ffe184' : '#ffffff', 2),
    ),
  );
  // The dark stroke of 40 beneath the golden one of 32 leaves an edge of 4 on both sides. The
  // bulbs on the legs stand at x = 98, which is 360 - 262, and so continue the arc. The steps grow
  // wider and lower towards the front, each painted over the one behind.
  return (
    sky('#4a1250', '#a8305a 40', '#4a1250') +
    path(arch(250), down('#ffb03d', '#ffe9a8', '#ff9a4d')) +
    clip(path(arch(250), '#000'), place(rays('#ffffff', 900, 20), -90, -60, 900)) +
    stroke(arch(262), '#a85c00', 40) +
    stroke(arch(262), '#ffc53d', 32) +
    all(15, i => bulb(360 + 262 * Math.cos(angle(i)), 400 - 262 * Math.sin(angle(i)), 8)) +
    mirrored(
      360,
      all(6, i => bulb(98, 458 + i * 58, 8)),
    ) +
    all(3, i =>
      rect(60 - i * 50, 730 + i * 36, 600 + i * 100, 520, down('#d8384f', '#5a1245 14'), 10, edged('#ffcf4d', 4)),
    ) +
    mirrored(360, curtain('#e8304f', 150, 600)) +
    confetti
  );
}

/** SP: above the clouds, before the moon. */
function heavens() {
  const next = random('heavens');
  const aurora = (y: number, tone: string) =>
    path(
      `M0 ${y} C200 ${y - 170} 420 ${y + 110} 720 ${y - 130} v230 C420 ${y + 280} 200 ${y} 0 ${y + 190}Z`,
      down(veil(tone, 0), veil(tone, 0.45), veil(tone, 0)),
    );
  const orbit = (turn: number) =>
    oval(360, 430, 350, 96, 'none', `stroke="#ffe9a8" stroke-width="2.5" transform="rotate(${turn} 360 430)"`);
  // Worked out before the stars and sparkles below, so the petals take the first numbers of the
  // source although they are painted near the end.
  const petals = all(26, () =>
    group(
      `translate(${next() * 720} ${100 + next() * 700}) rotate(${next() * 360})`,
      path('M0 0 C10 -12 24 -6 26 2 C16 10 6 8 0 0Z', across('#ffffff', '#ff9cc8')),
    ),
  );
  return (
    sky('#170c4f', '#5a22a0 28', '#e0509f 55', '#ffc2d8 66', '#3a1466') +
    stars(next, 130, 620) +
    aurora(200, '#5ff0d8') +
    aurora(360, '#ff7fd0') +
    circle(360, 380, 360, radial('#ffe1f0cc 50', '#ffe1f000')) +
    circle(360, 380, 226, down('#fffdf0', '#ffd0ea')) +
    [
      [220, 300, 30],
      [500, 470, 40],
      [480, 260, 20],
      [210, 450, 18],
    ]
      .map(([x, y, r]) => circle(x, y, r, '#e8a8dc40'))
      .join('') +
    orbit(-24) +
    orbit(18) +
    all(9, i => cloud(i * 90, 700 + (i % 3) * 42, 1.5, i % 2 ? '#ffffff' : '#ffd6ec')) +
    petals +
    all(12, () => sparkle(next() * 720, 100 + next() * 520, 8 + next() * 12, '#fff6c9'))
  );
}

/**
 * Holds the functions, not their results, so asking for one stage doesn't draw the others.
 */
const stages: Record<number, () => string> = { 2: bedroom, 3: club, 4: theatre, 5: heavens };

/**
 * A quality with no stage of its own gets the bedroom.
 */
export const stageOf = (quality: number) => whole((stages[quality] ?? bedroom)());

/** An arched niche with a light in it, for one figure. */
export function niche() {
  const next = random('niche');
  // Both the ground and the clip for what stands inside. The golden outline repeats this path and
  // has to change with it.
  const shape = path('M4 596 V130 a126 126 0 0 1 252 0 V596Z', down('#5a2aa8', '#e86fb8', '#ffd6ec'));
  const hearts = all(9, () => icon('sparkling-heart', next() * 230, 60 + next() * 460, 18 + next() * 20));
  // The rays start from 130, 200, on the middle line of the niche. The outline comes last and
  // outside the clip, or half its width would be cut off.
  return drawing(
    260,
    600,
    shape +
      clip(
        shape,
        place(rays('#ffffff', 560, 16), -150, -80, 560) + hearts + oval(130, 580, 170, 50, down('#b28cff', '#5a2aa8')),
      ) +
      stroke('M4 596 V130 a126 126 0 0 1 252 0 V596Z', '#ffcf4d', 6),
    { scale: 1.5 },
  );
}
