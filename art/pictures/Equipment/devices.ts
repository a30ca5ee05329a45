/** The eight devices of a streamer, each in the makes of its stages. All are drawn on 96 × 96. */
import {
  circle,
  type Drawing,
  down,
  drawing,
  edged,
  group,
  outlined,
  oval,
  path,
  radial,
  rect,
  slant,
  stroke,
  times,
} from '../../drawing';
import { deep, shade } from '../../palette';
import { all, gleam, mirrored, sparkle } from '../../shapes';

/** What a device is made of. */
interface Make {
  /** 1 for beginners, 2 for professionals, 3 the flagship. */
  grade: number;
  /**
   * Main colour of the casing. For software, release puts the colour of the stage here instead.
   */
  body: string;
  trim: string;
  /** Grilles, screens and cones. */
  dark: string;
  /**
   * Lamps, meters and sparkles. Software uses it for its sign, where release makes it white.
   */
  light: string;
  line: string;
}

/**
 * Outline of grades 1 and 3, which pick it up by shorthand; grade 2 sets a darker one.
 */
const line = '#35205f';
/**
 * Kept in order of grade: device finds an entry by stage - 1 and release by grade - 1, so entry 0
 * has to be grade 1.
 */
const makes: Make[] = [
  { grade: 1, body: '#74e6c0', trim: '#ffffff', dark: '#2f6f8f', light: '#ff7fb5', line },
  { grade: 2, body: '#5c5486', trim: '#d5dbf0', dark: '#231a45', light: '#4ff0ff', line: '#1c1238' },
  { grade: 3, body: '#fff4fb', trim: '#ffc83d', dark: '#6a2fc4', light: '#ff6fd0', line },
];

/**
 * Gives a flat colour a slanting light: paler first, itself at stop 45, darker at the end. The
 * stop is appended to the text, so the tone passed in must be a bare colour.
 */
const paint = (tone: string) => slant(shade(tone, 0.35), `${tone} 45`, deep(tone, 0.22));

/** Shapes with the outline of their make. */
function tools({ line, trim }: Make) {
  // One outline serves box, disc and shape, which keeps their borders equally thick.
  const edge = outlined(line, 2.4);
  return {
    box: (x: number, y: number, w: number, h: number, tone: string, r = 4) => rect(x, y, w, h, paint(tone), r, edge),
    disc: (x: number, y: number, r: number, tone: string) => circle(x, y, r, paint(tone), edge),
    shape: (d: string, tone: string) => path(d, paint(tone), edge),
    // The same path is stroked twice, first 4.4 wider in the outline colour, so 2.2 shows on
    // either side. In the reverse order the outline would cover the tone.
    rod: (d: string, width = 4, tone = trim) => stroke(d, line, width + 4.4) + stroke(d, tone, width),
  };
}

/**
 * Rows lie 5 apart from y downwards: four rows from 19 give 19, 24, 29 and 34.
 */
const grille = (x: number, y: number, width: number, rows: number, tone: string) =>
  all(rows, i => stroke(`M${x} ${y + i * 5} h${width}`, tone, 1.8));

/** A feathered wing, to the left of a point. */
const wing = (make: Make, x: number, y: number) =>
  group(
    `translate(${x} ${y})`,
    tools(make).shape(
      'M0 0 C-6 -12 -16 -16 -26 -20 C-27 -12 -24 -8 -20 -6 C-22 0 -17 4 -13 4 C-12 11 -5 13 0 12Z',
      make.trim,
    ),
  );

/**
 * Returns bare markup in 96 × 96 coordinates, not a Drawing. That lets program nest one painter in
 * another and leaves the wrapping to device.
 */
type Device = (make: Make) => string;

/**
 * Grade 1 is held in the hand; grades 2 and 3 share a microphone on a stand and differ in colours,
 * the band and the wings.
 */
const microphone: Device = make => {
  const { box, disc, shape, rod } = tools(make);
  const { grade, body, trim, dark, light } = make;
  if (grade === 1) {
    const handle = shape('M37 44 H59 L54 86 Q48 92 42 86Z', body) + box(44, 58, 8, 13, light, 3);
    const head = disc(48, 27, 19, trim) + grille(36, 19, 24, 4, `${dark}80`) + box(33, 39, 30, 8, light);
    // Everything is drawn upright and then tilted as one group about the middle, so the parts keep
    // their fit.
    return group('rotate(28 48 48)', handle + head + gleam('M37 17 q4 -5 10 -5', 2.4));
  }
  const stand = rod('M48 68 V83') + rod('M25 42 V48 a23 21 0 0 0 46 0 V42') + box(28, 82, 40, 9, body);
  const capsule =
    box(32, 6, 32, 55, body, 15) +
    shape('M32 36 V21 a15 15 0 0 1 15 -15 h2 a15 15 0 0 1 15 15 V36Z', trim) +
    grille(38, 16, 20, 4, `${dark}99`) +
    box(30, 35, 36, 6, grade > 2 ? dark : light, 3) +
    sparkle(48, 50, 6, light) +
    gleam('M37 18 q1 -6 7 -8', 2.4);
  // Later markup covers earlier, so the wings come first and the capsule last, hiding the wing
  // roots and the top of the stand. Wing and joint are drawn on the left and mirrored about x 48.
  return (grade > 2 ? mirrored(48, wing(make, 30, 29)) : '') + stand + mirrored(48, disc(25, 42, 4.5, light)) + capsule;
};

const soundCard: Device = make => {
  const { box, disc, rod } = tools(make);
  const { grade, body, trim, dark, light } = make;
  // The pointer runs from the centre to the upper right by half the radius each way: for r 12, 6
  // across and 6 up.
  const knob = (x: number, y: number, r: number) =>
    disc(x, y, r, trim) + stroke(`M${x} ${y} l${r / 2} ${-r / 2}`, dark, 2.4);
  // The remainder makes the bars look uneven without chance, so the picture is the same each time:
  // the first four are 2, 7, 4 and 9 high.
  const meter = (x: number, y: number, count: number) =>
    all(count, i => stroke(`M${x + i * 6} ${y} v-${2 + ((i * 5) % 8)}`, light, 3.4));
  // The handle slides down by a remainder too: the three faders stand at 0, 11 and 3 below the top
  // of their slot.
  const fader = (x: number, y: number, i: number) =>
    stroke(`M${x} ${y} v24`, dark, 3) + box(x - 5, y + ((i * 11) % 19), 10, 7, i % 2 ? trim : light, 2);
  if (grade === 1) {
    const face =
      box(16, 43, 30, 19, dark) + meter(22, 57, 4) + knob(66, 54, 12) + all(3, i => circle(22 + i * 9, 69, 2.4, light));
    return (
      rod('M30 34 C28 12 56 28 62 14', 3, light) +
      group('rotate(25 64 12)', box(59, 5, 10, 13, trim, 3)) +
      box(8, 34, 80, 43, body, 10) +
      face +
      gleam('M16 38 h24', 2.4)
    );
  }
  // Shared by grades 2 and 3; grade 1 has returned by now.
  const faders = all(3, i => fader(22 + i * 13, 50, i));
  if (grade === 2) {
    return (
      box(8, 18, 80, 66, body, 9) +
      box(15, 25, 42, 17, dark) +
      meter(21, 38, 6) +
      faders +
      [34, 53, 71].map(y => knob(73, y, 7)).join('')
    );
  }
  // Two by two: i % 2 picks the column and i >> 1 the row, so the third pad, i 2, starts the
  // second row at 59 63.
  const pads = ['#ff6fd0', '#5fe0ff', '#ffe184', '#8bf0c9'].map((tone, i) =>
    box(59 + (i % 2) * 13, 50 + (i >> 1) * 13, 11, 11, tone, 3),
  );
  const tubes = times(
    3,
    i => box(24 + i * 18, 7, 12, 22, '#ffe9b8', 6) + stroke(`M${30 + i * 18} 14 v8`, '#ff7a2f', 3),
  );
  // The tubes go first so that the trim, which begins at y 23, covers their lower 6 and they seem
  // to stand in the case.
  return (
    tubes.join('') +
    box(5, 23, 86, 64, trim, 11) +
    box(10, 27, 76, 55, body, 8) +
    box(16, 31, 64, 14, dark) +
    meter(21, 42, 10) +
    faders +
    pads.join('')
  );
};

const fillLight: Device = make => {
  const { box, disc, shape, rod } = tools(make);
  const { grade, body, dark, light } = make;
  const bulb = '#fff8cf';
  const halo = circle(48, 38, 38, radial('#fffbe0', '#fff3a8cc 60', '#fff3a800'));
  const tripod = rod('M48 62 V76 M32 89 48 76 64 89 M48 76 V89', 3);
  if (grade === 1) {
    // The lamp head is drawn around its own origin. SVG applies the rotation before the
    // translation, so it tilts in place and is then carried to 38 28.
    const head =
      disc(0, 12, 10, bulb) + shape('M-22 12 C-22 -18 22 -18 22 12Z', body) + gleam('M-13 2 q3 -7 10 -8', 2.4);
    return (
      halo +
      rod('M62 82 76 52 50 24') +
      disc(76, 52, 5, light) +
      box(42, 80, 42, 10, body, 5) +
      group('translate(38 28) rotate(32)', head)
    );
  }
  if (grade === 2) {
    // Four columns and three rows of diodes, centred from 33 27 to 63 47, which keeps them inside
    // the lit panel.
    const diodes = all(12, i => circle(33 + (i % 4) * 10, 27 + Math.floor(i / 4) * 10, 3.2, '#ffc94d'));
    const doors = mirrored(48, shape('M22 18 7 11 V63 L22 56Z', dark)) + shape('M24 16 19 5 H77 L72 16Z', dark);
    return (
      tripod +
      doors +
      box(20, 14, 56, 47, body, 6) +
      rect(26, 20, 44, 34, bulb, 3) +
      diodes +
      circle(48, 58, 1.8, light)
    );
  }
  // SVG leaves out an arc that ends where it starts, so this one stops .01 short of a full turn.
  const ring = 'M48 11 a26 26 0 1 0 .01 0';
  // The ring is stroked by rod at 13 and again in white at 7, which leaves a band of trim on both
  // sides of the light.
  return (
    halo +
    tripod +
    rod('M48 46 V62', 3) +
    rod(ring, 13) +
    stroke(ring, '#ffffff', 7) +
    box(41, 25, 14, 24, dark, 3) +
    sparkle(48, 37, 5.5, light)
  );
};

const camera: Device = make => {
  const { box, disc, shape, rod } = tools(make);
  const { grade, body, trim, dark, light } = make;
  // Every radius and the offset of the reflection are shares of r, so one lens fits all grades: r
  // 24 gives a dark disc of 17.28 and a reflection of 3.6.
  const lens = (x: number, y: number, r: number) =>
    disc(x, y, r, trim) +
    disc(x, y, r * 0.72, dark) +
    circle(x, y, r * 0.4, light) +
    circle(x, y, r * 0.2, dark) +
    circle(x - r * 0.28, y - r * 0.3, r * 0.15, '#ffffffd9');
  if (grade === 1) {
    return (
      shape('M40 64 H56 L60 80 H36Z', trim) +
      box(24, 79, 48, 11, body, 5) +
      disc(48, 38, 30, body) +
      lens(48, 40, 18) +
      circle(48, 15.5, 2.6, light) +
      gleam('M25 30 q3 -9 11 -14', 2.4)
    );
  }
  if (grade === 2) {
    return (
      box(14, 22, 14, 9, '#ff5470', 3) +
      shape('M34 30 40 15 H64 L70 30Z', body) +
      box(6, 28, 84, 52, body, 10) +
      box(11, 38, 13, 36, dark, 5) +
      lens(53, 55, 24) +
      circle(82, 37, 3, light) +
      gleam('M44 20 h14', 2.4)
    );
  }
  // Five holes turned by 72 degrees each fill the circle. A hole is drawn above the centre and its
  // group turns about that centre.
  const reel = (x: number, y: number, r: number) =>
    disc(x, y, r, trim) + all(5, i => group(`rotate(${i * 72} ${x} ${y})`, circle(x, y - r * 0.55, r * 0.21, dark)));
  // The body starts at y 36 and comes after the reels, whose lower edges reach 38 and 37, so they
  // appear to sit behind it.
  return (
    rod('M24 90 38 74 52 90', 3) +
    reel(23, 24, 14) +
    reel(52, 21, 16) +
    shape('M66 48 90 37 V75 L66 64Z', dark) +
    box(85, 35, 7, 42, trim, 3) +
    box(8, 36, 60, 40, body, 9) +
    lens(30, 56, 14) +
    sparkle(55, 56, 7, light)
  );
};

const headphones: Device = make => {
  const { box, disc, shape, rod } = tools(make);
  const { grade, body, trim, dark, light } = make;
  // A half circle of radius 29 from x 19 to 77, centred on 48 to match the axis about which the
  // cups are mirrored.
  const bow = 'M19 56 V48 a29 29 0 0 1 58 0 V56';
  if (grade === 1) {
    return (
      rod(bow, 5) +
      rod('M33 23 a29 29 0 0 1 30 0', 8, body) +
      mirrored(48, box(22, 52, 11, 30, light, 5) + box(11, 54, 15, 26, body, 7) + gleam('M16 61 v8', 2.4))
    );
  }
  const cups = mirrored(
    48,
    box(22, 46, 13, 38, dark, 6) + box(6, 49, 20, 32, body, 9) + stroke('M14 57 v16', grade > 2 ? trim : light, 4),
  );
  if (grade === 2) {
    return (
      rod(bow, 9, body) +
      stroke('M30 25 a29 29 0 0 1 36 0', light, 2.4) +
      cups +
      rod('M82 78 Q76 90 56 88', 2.4) +
      disc(52, 87, 6, light)
    );
  }
  const ears = mirrored(
    48,
    shape('M19 34 Q13 16 18 5 Q32 8 40 20Z', body) + path('M23 26 Q20 18 22 12 Q29 14 33 20Z', light),
  );
  // The cups come last because they hide the open ends of the headband; the ears come first so
  // that the band crosses their roots.
  return ears + rod(bow, 8) + shape('M48 11 55 19 48 28 41 19Z', light) + cups;
};

const speaker: Device = make => {
  const { box, disc, shape, rod } = tools(make);
  const { grade, body, trim, dark, light } = make;
  // Rings in shares of r, so the small and the large cone keep the same proportions.
  const cone = (x: number, y: number, r: number) =>
    disc(x, y, r, trim) +
    disc(x, y, r * 0.76, dark) +
    circle(x, y, r * 0.5, 'none', edged(light, 1.8)) +
    circle(x, y, r * 0.26, light);
  if (grade === 1) {
    return (
      rod('M28 34 V27 q0 -6 6 -6 h28 q6 0 6 6 V34') +
      box(7, 33, 82, 46, body, 14) +
      mirrored(48, cone(28, 58, 15)) +
      all(3, i => circle(41 + i * 7, 40, 2, light)) +
      gleam('M14 42 q2 -4 8 -4', 2.4)
    );
  }
  if (grade === 2) {
    return (
      mirrored(48, rod('M14 42 q-7 15 0 30', 2.6, light)) +
      box(22, 6, 52, 84, body, 8) +
      cone(48, 26, 12) +
      cone(48, 63, 21) +
      gleam('M27 14 v18', 2.4)
    );
  }
  const horn = shape('M26 18 Q44 40 66 44 Q72 48 62 62 H50 Q58 52 50 52 Q36 50 16 50Z', trim);
  // The tools have no oval, so fill and outline are passed by hand to match theirs. The rotation
  // is about the bell's own centre.
  const bell = group(
    'rotate(28 27 31)',
    oval(27, 31, 16, 27, paint(trim), edged(make.line, 2.4)) + oval(28, 31, 10, 20, radial(dark, light)),
  );
  const note = rod('M74 28 V11 l12 -3 V24', 2, light) + disc(70, 28, 4.5, light) + disc(82, 25, 4.5, light);
  return (
    horn +
    bell +
    note +
    box(24, 64, 60, 22, body, 5) +
    box(20, 60, 68, 7, dark, 3) +
    box(20, 83, 68, 8, trim, 3) +
    sparkle(54, 75, 6.5, light)
  );
};

/** Software is a tile with its sign; `grade` gives it a rim, and at last wings. */
const program =
  (sign: Device): Device =>
  make => {
    const { box } = tools(make);
    const wings = make.grade > 2 ? mirrored(48, group('rotate(28 20 34)', wing(make, 22, 34))) : '';
    const rim = make.grade > 1 ? box(10, 10, 76, 76, make.trim, 21) : '';
    // The rim reaches 5 beyond the tile on each side and must lie under it; the sign goes on top
    // of the sheen.
    return (
      wings +
      rim +
      box(15, 15, 66, 66, make.body, 17) +
      path('M19 46 V33 q0 -14 14 -14 h30 q14 0 14 14Z', down('#ffffff59', '#ffffff00')) +
      sign(make)
    );
  };

/** A voice that goes in deep and comes out as a kitten's. */
const voiceChanger = program(make => {
  const { shape } = tools(make);
  const ears = mirrored(48, shape('M29 40 30 23 44 33Z', '#ffc2dd'));
  const bubble = shape(
    'M36 32 H60 q13 0 13 13 v6 q0 13 -13 13 H54 L42 74 V64 H36 q-13 0 -13 -13 v-6 q0 -13 13 -13Z',
    make.light,
  );
  // Each bar is centred on y 48, so a height of 4 runs from 46 to 50. The first three are the
  // voice going in, the last three the one coming out.
  const bars = [4, 12, 18, 8, 16, 6].map((high, i) =>
    stroke(`M${32 + i * 6.4} ${48 - high / 2} v${high}`, i < 3 ? '#5a45d6' : '#ff4f97', 4),
  );
  return ears + bubble + bars.join('');
});

const smartSoftware = program(make => {
  const { box, disc, rod } = tools(make);
  const eyes = '#7ff5ff';
  // One eye is drawn and mirrored; the mouth already runs from 45 to 51, evenly about the axis,
  // and needs no twin.
  const face = mirrored(48, stroke('M36 54 q3.5 -6 7 0', eyes, 3)) + stroke('M45 59 q3 2.5 6 0', eyes, 2);
  return (
    rod('M48 38 V28', 2, make.light) +
    disc(48, 26, 4.5, make.trim) +
    mirrored(48, box(20, 47, 9, 14, make.trim)) +
    box(25, 36, 46, 36, make.light, 13) +
    box(30, 43, 36, 22, make.dark, 9) +
    face
  );
});

/**
 * The position is the part number less one, so the order is fixed by the ids of the pictures.
 * Programs have to stay at the end, from firstSoftware on.
 */
const devices = [microphone, soundCard, fillLight, camera, headphones, speaker, voiceChanger, smartSoftware];
/**
 * A part number counted from 1, not an index into devices.
 */
const firstSoftware = 7;

/** Each release has a colour of its own; every fourth brings a finer rim. */
const releases = ['#3fb8ff', '#2fcf9a', '#8f6bff', '#ff6fb0'];
/**
 * Stages count from 1. Stage 5 gives grade 2 and the first colour again, deepened by 0.06; stage 9
 * gives grade 3 and 0.12. From stage 13 on the grade stays at 3 while the colours go round.
 */
function release(stage: number): Make {
  const grade = Math.min(3, Math.ceil(stage / releases.length));
  const body = deep(releases[(stage - 1) % releases.length], 0.06 * (grade - 1));
  return { ...makes[grade - 1], body, dark: '#2f1d66', light: '#ffffff' };
}

const glints = sparkle(86, 86, 7, '#ffffff') + sparkle(8, 70, 5, '#fff6c9');

/**
 * Hardware stages beyond the third keep the flagship look: part 1 at stage 5 uses the third make
 * and gets glints. Part 7 at stage 5 goes through release, ends at grade 2 and gets none.
 */
export function device(part: number, stage: number): Drawing {
  const make = part >= firstSoftware ? release(stage) : makes[Math.min(stage, makes.length) - 1];
  return drawing(96, 96, devices[part - 1](make) + (make.grade > 2 ? glints : ''), { scale: 3 });
}
