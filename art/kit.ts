/** The interface kit, in the atlas "Common": each piece with the margins that keep its corners when it stretches. */
import { peepingCat, sleepingCat } from './cat';
import {
  across,
  blur,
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
  text,
} from './drawing';
import { colour, deep, gloss, mix, quality, shade, veil } from './palette';
import { all } from './shapes';

/**
 * The four numbers of `grid` are margins in the order top, right, bottom, left; what lies between
 * them stretches. Opposite margins may use up a whole side but must not exceed it: the bar's 13 +
 * 13 fill its height of 26, so it has no rows to stretch, while the pill's 38 + 38 leave 2 of its
 * 78. A corner or sign that reaches past its margin is pulled out of shape.
 */
export const sliced = (width: number, height: number, svg: string, grid: string) =>
  drawing(width, height, svg, { grid });
/** Dark enough for the dimmest of the light text colours: grey, red and purple. */
export const dusk = down('#2a1858', '#1f1142');

/** The light from above, caught by the edge of a shape. */
const litEdge = (x: number, y: number, width: number, height: number, r: number, thickness = 2) =>
  rect(x, y, width, height, 'none', r, outlined(down('#fffffff2', '#ffffff66 50', '#ffffff26'), thickness));
/** What a shape throws onto the ground, softer towards its edge. */
const softShadow = (x: number, y: number, width: number, height: number, r: number, strength: number) =>
  [0, 1.5, 3]
    .map(by => {
      // Three faint layers lie on one another, so the middle is darkest and the edge shows the
      // first alone. With a strength of 1.5 each has an opacity of 0.18, which adds up to about
      // 0.45 where they overlap.
      const tone = veil('#2f1266', 0.12 * strength);
      // The sides and the foot draw in by the full step but the top by half of it, and the radius
      // shrinks along so that the corners stay parallel. For the window, a step of 3 turns 260 x
      // 228 at (0, 12) into 254 x 223.5 at (3, 13.5).
      return rect(x + by, y + by / 2, width - 2 * by, height - 1.5 * by, tone, r - by);
    })
    .join('');

/** A glossy pill on a lip of its own; its height scales with the button. */
const pill = ([light, main, dark]: readonly string[]) =>
  sliced(
    140,
    78,
    softShadow(0, 8, 140, 70, 35, 1.2) +
      rect(2, 5, 136, 70, down(dark, `${dark} 70`, deep(dark, 0.3)), 35) +
      rect(2, 2, 136, 67, down(shade(light, 0.25), `${light} 22`, `${main} 72`, shade(main, 0.06)), 33.5) +
      rect(12, 44, 116, 22, down(veil(light, 0), veil(shade(light, 0.35), 0.65)), 20) +
      path(
        'M9 31 Q11 7 38 7 H102 Q129 7 131 31 Q116 36 82 36 H58 Q24 36 9 31Z',
        down('#ffffffa6', '#ffffff4d 55', '#ffffff1a'),
      ) +
      litEdge(3.25, 3.25, 133.5, 64.5, 32.25, 2.5),
    '38,60,38,60',
  );

/**
 * The sign must be drawn around (32, 32), the middle of the face, not of the taller canvas; the
 * extra height holds the lip and the shadow, which ends exactly at 68. White of radius 30.5 under
 * a face of 27 leaves a ring of 3.5. The sign is stroked twice, first dark and 2.5 lower, so the
 * order of the last two lines matters.
 */
const roundButton = ([light, main, dark]: readonly string[], sign: string) =>
  drawing(
    64,
    68,
    circle(32, 37, 31, veil('#2f1266', 0.22)) +
      circle(32, 35.5, 30.5, down(dark, deep(dark, 0.3))) +
      circle(32, 32, 30.5, '#ffffff') +
      circle(32, 32, 27, down(shade(light, 0.2), `${light} 25`, `${main} 75`, shade(main, 0.08))) +
      path('M8 29 A24 24 0 0 1 56 29 Q32 38 8 29Z', down('#ffffff9c', '#ffffff1f')) +
      stroke(sign, veil(deep(dark, 0.4), 0.45), 7, 'transform="translate(0 2.5)"') +
      stroke(sign, '#fff', 7),
  );

/**
 * The lit edge starts inside the rim, so a wider rim pushes it inwards: width 2 puts it at 4 with
 * radius 20, width 4 at 6 with radius 18. The plate keeps 2 free around it, and as half of a
 * stroke falls outside its shape, a rim wider than 4 would be cut off by the canvas.
 */
const card = (top: string, bottom: string, rim: string, width = 2) =>
  sliced(
    80,
    80,
    softShadow(1, 5, 78, 75, 23, 0.75) +
      rect(2, 2, 76, 74, down(top, bottom), 22, outlined(down(mix(rim, '#ffffff', 0.3), rim), width)) +
      litEdge(2 + width, 2 + width, 76 - 2 * width, 74 - 2 * width, 22 - width),
    '30,30,32,30',
  );

/**
 * The same build as `card` without a shadow, so the margins are equal on four sides. They must
 * stay above 21, the inset of 2 plus the radius of 19, or the corners would stretch.
 */
const darkCard = (fill: string, rim: string, width: number) => {
  // The inner outline moves in by the rim's width and loses it on both sides: a rim of 3 gives a
  // start of 5 and a size of 50, a rim of 4 gives 6 and 48.
  const [start, size] = [2 + width, 56 - 2 * width];
  // Fades to nothing at the foot, so the light seems to come from above.
  const light = outlined(down('#d9c6ff4d', '#d9c6ff0d 40', '#d9c6ff00'), 2);
  return sliced(
    60,
    60,
    rect(2, 2, 56, 56, fill, 19, outlined(down(mix(rim, '#ffffff', 0.22), rim), width)) +
      rect(start, start, size, size, 'none', 19 - width, light),
    '26,26,26,26',
  );
};

/**
 * The head is rounded and the foot is open, for it has faded out completely by there. That is why
 * a bottom margin of 4 is enough, while the other three must hold the corner radius of 24.
 */
const sheen = (tone: string) =>
  sliced(
    64,
    130,
    path(
      'M0 130 V24 A24 24 0 0 1 24 0 H40 A24 24 0 0 1 64 24 V130Z',
      down(veil(tone, 0.55), `${veil(tone, 0.16)} 55`, veil(tone, 0)),
    ),
    '28,28,4,28',
  );

/** A cut gem of gold, with its light half to the left. */
const goldGem = (x: number, y: number, size: number) =>
  path(
    `M${x - size * 0.72} ${y} L${x} ${y - size} ${x + size * 0.72} ${y} ${x} ${y + size}Z`,
    down('#ffe99a', '#f5a623'),
  ) + path(`M${x - size * 0.72} ${y} L${x} ${y - size} V${y + size}Z`, '#fff6cf99');

/**
 * What `down` returns goes straight into a fill, so windows and pop-ups can share this one value.
 * A number after a colour is the place of that stop in per cent.
 */
const violet = down('#c9b0ff', '#a27bff 9', '#8552ff 38', '#6334e6');

/** The violet window with its head; the title stands in the head, the close button on its corner. */
const windowPiece = (page: string, edge: string, shadow: string) =>
  sliced(
    260,
    240,
    softShadow(0, 12, 260, 228, 38, 1.5) +
      rect(0, 0, 260, 231, violet, 36) +
      path('M5 40 Q5 5 40 5 H220 Q255 5 255 40 Q220 46 150 46 H110 Q40 46 5 40Z', down('#ffffff4d', '#ffffff0d')) +
      litEdge(2, 2, 256, 227, 34, 3) +
      goldGem(55, 41, 14) +
      goldGem(77, 41, 6.5) +
      goldGem(150, 41, 6.5) +
      goldGem(172, 41, 14) +
      rect(8.5, 74.5, 243, 147, veil('#3b1596', 0.5), 29.5) +
      rect(10, 76, 240, 144, page, 28) +
      path(
        'M10 104 A28 28 0 0 1 38 76 H222 A28 28 0 0 1 250 104 V98 A18 18 0 0 0 228 86 H32 A18 18 0 0 0 10 98Z',
        shadow,
      ) +
      stroke('M38 219 H222', edge, 2),
    '100,116,60,90',
  );

/** A small pop-up: paper all over, with a coloured crest. */
const popup = (page: string, edge: string) =>
  sliced(
    200,
    200,
    softShadow(0, 10, 200, 190, 38, 1.5) +
      rect(0.5, 0.5, 199, 193, '#ffffff', 37) +
      rect(3.5, 3.5, 193, 187, violet, 34) +
      litEdge(5, 5, 190, 184, 32.5, 2.5) +
      rect(10, 10, 180, 174, veil('#3b1596', 0.45), 29) +
      rect(11.5, 11.5, 177, 171, page, 27.5) +
      rect(13, 13, 174, 168, 'none', 26, outlined(edge, 3)),
    '50,50,56,50',
  );

/** An item cell: a raised rim, and a plate that lies deeper and catches the light in its middle. */
const frame = (tone: string) =>
  drawing(
    112,
    112,
    rect(0, 3, 112, 109, deep(tone, 0.3), 25) +
      rect(0, 0, 112, 108, down(shade(tone, 0.5), `${tone} 45`, deep(tone, 0.14)), 25) +
      litEdge(1.5, 1.5, 109, 105, 23.5) +
      rect(6.5, 6, 99, 97, deep(tone, 0.18), 19.5) +
      rect(7, 7.5, 98, 95.5, down(mix('#ffffff', tone, 0.3), mix('#ffffff', tone, 0.72)), 18.5) +
      circle(56, 54, 46, radial('#ffffff', '#ffffffa6 45', '#ffffff00')) +
      path('M7 26 A18.5 18.5 0 0 1 25.5 7.5 H68 L7 72Z', slant('#ffffff8c', '#ffffff26')),
    { grid: '40,40,40,40' },
  );

/**
 * The rim of the lit tab is a path of its own that is not closed, so no line is drawn along the
 * foot and the tab runs into what lies below. The unlit one starts at 10 instead of 2 and so
 * stands lower on the same canvas. The rose mark lies from 36 to 84, between the side margins of
 * 34, and therefore widens with the tab.
 */
const tab = (on: boolean) =>
  sliced(
    120,
    60,
    on
      ? path('M2 60 V28 Q2 2 28 2 H92 Q118 2 118 28 V60Z', down('#ffffff', '#fffaff')) +
          path('M2 60 V28 Q2 2 28 2 H92 Q118 2 118 28 V60', 'none', outlined(down('#ffc4de', colour.line), 3)) +
          rect(36, 6, 48, 6, down('#ff8fc0', colour.rose), 3)
      : path('M4 60 V34 Q4 10 28 10 H92 Q116 10 116 34 V60Z', down('#d8c5ff', '#ccb5ff 60', '#b99ff5')) +
          path(
            'M5.5 50 V34 Q5.5 11.5 28 11.5 H92 Q114.5 11.5 114.5 34 V50',
            'none',
            outlined(down('#ffffffcc', '#ffffff00'), 2.5),
          ),
    '34,34,20,34',
  );

/**
 * The radius of 13 is half the height, which makes the ends round. Side margins of 20 hold these
 * ends and also those of the highlight, which begins at 7, so a bar can be drawn at different
 * lengths; one narrower than 40 would have no room for both ends.
 */
const bar = ([light, main, dark]: readonly string[]) =>
  sliced(
    60,
    26,
    rect(0, 0, 60, 26, down(light, `${main} 60`, mix(main, dark, 0.45)), 13) +
      rect(7, 3.5, 46, 8, down('#ffffffb3', '#ffffff33'), 4) +
      litEdge(1, 1, 58, 24, 12, 1.5),
    '13,20,13,20',
  );

/** A satin band; its ends fold back behind it. */
const ribbon = ([light, main, dark]: readonly string[]) =>
  sliced(
    300,
    76,
    path('M5 21 H60 V75 H5 L23 48Z M295 21 H240 V75 H295 L277 48Z', down(main, `${dark} 50`, deep(dark, 0.2))) +
      path('M36 62 L60 75 V62Z M264 62 L240 75 V62Z', deep(dark, 0.55)) +
      rect(38, 58, 224, 9, down(veil('#2f1266', 0.35), veil('#2f1266', 0)), 4) +
      rect(36, 3, 228, 59, down(shade(light, 0.2), `${light} 20`, `${main} 70`, mix(main, dark, 0.35)), 11) +
      rect(36, 3, 26, 59, across(veil(dark, 0.55), veil(dark, 0)), 11) +
      rect(238, 3, 26, 59, across(veil(dark, 0), veil(dark, 0.55)), 11) +
      rect(40, 6, 220, 24, down('#ffffff80', '#ffffff14'), 9) +
      litEdge(37, 4, 226, 57, 10) +
      stroke('M50 54 H250', '#ffffff66', 2),
    '30,90,30,90',
  );

/**
 * Ten corners around (0, 0), from -20 to 20 across and from -20 to 18 down. Whoever draws it has
 * to move it into place.
 */
const starLine = 'M0 -20 L6 -7 20 -5.5 9.5 4 12.5 18 0 11 -12.5 18 -9.5 4 -20 -5.5 -6 -7Z';
/**
 * The star is 2 taller above its origin than below, hence 23 instead of 22: it then runs from 3 to
 * 41 and leaves 3 free at the top and at the foot. Both states share the outline and the place, so
 * switching does not make it jump.
 */
const starPiece = (on: boolean) =>
  drawing(
    44,
    44,
    `<g transform="translate(22 23)" stroke-linejoin="round">${
      on
        ? `<path d="${starLine}" fill="${down('#fff3a6', '#ffb31f')}" stroke="#e07f00" stroke-width="3"/><path d="M-9 -3 L-3 -5 0 -12 2 -6Z" fill="#fff" opacity=".8"/>`
        : `<path d="${starLine}" fill="#cfc3e3" stroke="#a99abf" stroke-width="3"/>`
    }</g>`,
  );

/** Its dark rim sets it off from light cells and golden goods. */
const rimmedStar = () =>
  drawing(
    36,
    36,
    `<g transform="translate(18 18.5) scale(.7)" stroke-linejoin="round">${stroke(starLine, colour.ink, 10)}` +
      `<path d="${starLine}" fill="${down('#fffbd0', '#ffc933')}" stroke="#ffd84d" stroke-width="2"/></g>`,
  );

/** The tail lies inside the margins, so that it keeps its shape. */
const bubble = (fill: string, rim: string, tail: string, grid: string) =>
  sliced(
    120,
    90,
    `<g stroke="${rim}" stroke-width="6" stroke-linejoin="round">${path(tail, fill)}${rect(16, 5, 88, 68, fill, 26)}</g>` +
      path(tail, fill) +
      rect(16, 5, 88, 68, fill, 26),
    grid,
  );

/**
 * Reads three tones: top and foot of the ring, then the thin line around it. Nothing is filled, so
 * a picture beneath shows through a hole of radius 38, where the innermost line ends.
 */
const avatar = (tones: readonly string[]) =>
  drawing(
    100,
    100,
    `<circle cx="50" cy="50" r="44" fill="none" stroke="${down(tones[0], tones[1])}" stroke-width="9"/>` +
      `<circle cx="50" cy="50" r="48.5" fill="none" stroke="${tones[2]}" stroke-width="2"/>` +
      `<circle cx="50" cy="50" r="39" fill="none" stroke="#ffffffb0" stroke-width="2"/>`,
  );

/**
 * Both states fill the same canvas and can replace each other. In the empty box the last stop sits
 * at 40, and white goes on from there to the foot, so that the tint looks like a shadow under the
 * upper edge.
 */
const box = (on: boolean) =>
  drawing(
    48,
    48,
    on
      ? rect(2, 5, 44, 42, veil(gloss.rose[2], 0.6), 14) +
          rect(3, 3, 42, 42, down(gloss.rose[0], gloss.rose[1]), 13, edged('#fff', 3)) +
          rect(8, 7, 32, 14, '#ffffff40', 7) +
          stroke('M14 25 L21 32 34 16', '#fff', 6)
      : rect(4, 4, 40, 40, down('#efe5ff', '#ffffff 40'), 12, outlined(down('#bfa5ee', '#dccbfb'), 4)),
  );

/**
 * The knob's two places, 24 and 68, lie 22 away from either end of the track, mirrored about the
 * middle at 46. Its shadow is the same circle 2 lower and has to move with it.
 */
const toggle = (on: boolean) =>
  drawing(
    92,
    48,
    rect(2, 4, 88, 40, on ? down('#17a877', '#5fe0b0') : down('#9b94ad', '#d0cbdc'), 20) +
      rect(3, 5, 86, 38, 'none', 19, outlined(down('#2f126640', '#ffffff99'), 2)) +
      circle(on ? 68 : 24, 25, 19, veil('#3a1d78', 0.25)) +
      circle(on ? 68 : 24, 23, 19, down('#ffffff', '#f0e8fb')),
  );

/**
 * `points` is complete path data, not a list of points. Of the tones only the first two are read,
 * so a triple from `gloss` can be passed as it is.
 */
const arrow = (points: string, tones: readonly string[]) =>
  drawing(
    44,
    44,
    `<path d="${points}" fill="${down(tones[0], tones[1])}" stroke="#fff" stroke-width="3" stroke-linejoin="round"/>`,
  );

/**
 * The shackle comes first and the body covers its legs, which reach down to 28 while the body
 * starts at 25. When open, the arc ends at (35, 13), so the right leg hangs free above the body.
 */
const lock = (open: boolean) =>
  drawing(
    48,
    56,
    `<path d="${open ? 'M12 28 V17 a12 12 0 0 1 23 -4' : 'M12 28 V17 a12 12 0 0 1 24 0 V28'}" fill="none" stroke="#8a7bb0" stroke-width="7" stroke-linecap="round"/>` +
      rect(5, 25, 38, 29, down('#ffe184', '#ffab1f'), 9, edged('#b36a00', 2)) +
      circle(24, 37, 4.5, '#8a5200') +
      rect(22, 38, 4, 9, '#8a5200', 2),
  );

/** A scrap of paper that twirls down when there is something to celebrate. */
const scrap = ([light, main, dark]: readonly string[]) =>
  drawing(
    24,
    30,
    path('M5 3 Q13 0 21 6 L18 27 Q10 30 3 24Z', down(light, `${main} 45`, light, main), outlined(dark, 1)),
  );

/**
 * Makes one entry for each colour in `gloss`, such as `btn_rose` from the prefix `btn` and the
 * colour `rose`. Nothing is drawn until an entry is called. These entries are spread into `kit`,
 * where the later of two equal names wins without an error: a new colour called `close` would make
 * a `btn_close` that the round button then replaces.
 */
const glossy = (make: (tones: readonly string[]) => Drawing, prefix: string) =>
  Object.fromEntries(Object.entries(gloss).map(([name, tones]) => [`${prefix}_${name}`, () => make(tones)]));

/** Every piece by its name: kit.card() is "Common/card.png". */
export const kit: Record<string, () => Drawing> = {
  // The side margins are set by the gems. The left pair ends at about 81.7, inside 90; the right
  // pair begins at about 145.3, just past 144, where the margin of 116 starts. Moving a gem
  // towards the middle means widening its margin too.
  window: () => windowPiece(down('#fffdff', '#f3e8ff'), '#ffffff', veil(colour.grape, 0.14)),
  // Differs from the light window in three colours alone, so both have the same margins and the
  // same room inside.
  window_dark: () => windowPiece(dusk, '#6a4fb8', '#0d063080'),
  // The layers are nested so that inset plus radius stays constant: 37.5 for the outer ones (0.5 +
  // 37, 3.5 + 34) and 39 for the inner ones (10 + 29, 11.5 + 27.5). This keeps the bands evenly
  // wide around the corners. The foot has a margin of 56 instead of 50, as the shadow shows below
  // the body.
  popup: () => popup(down('#fffdff', '#f1e5ff'), '#ffffff'),
  popup_dark: () => popup(dusk, '#5b41a866'),
  /** Comes up from the bottom of the stage. */
  sheet: () =>
    sliced(
      120,
      220,
      rect(0, 2, 120, 280, down('#4a2494', '#2a1858 45', '#1f1142 75'), 40) +
        stroke('M1 44 Q1 3 42 3 H78 Q119 3 119 44', '#ffd76a', 4),
      '130,50,10,50',
    ),
  card: () => card('#ffffff', '#fdf6ff', colour.line),
  card_mist: () => card('#f7efff', '#efe3ff', '#e4d3fb'),
  // Size and margins are those of the plain card, so one can replace the other without moving its
  // content; the thicker rim grows to both sides of the same outline.
  card_on: () => card('#fff4fa', '#ffe3f0', colour.rose, 4),
  card_gold: () => card('#fffbe8', '#ffeebd', '#ffc94d', 3),
  // Has no rim and lets the background through; the margins are those of the dark cards.
  card_night: () => sliced(60, 60, rect(0, 0, 60, 60, veil(colour.night, 0.78), 20), '26,26,26,26'),
  /** For texts that were written for dark pages. */
  card_dusk: () => darkCard(dusk, '#a98bf5', 3),
  // A rim wider by 1 than that of the unlit card, on an equal canvas with equal margins.
  card_dusk_on: () => darkCard(down('#421a5e', '#2c1348'), colour.rose, 4),
  /** For something precious; a `sheen` in the colour of its quality may lie on its head. */
  card_jewel: () =>
    sliced(
      100,
      100,
      rect(2, 2, 96, 96, dusk, 28, outlined(down('#fff0b0', '#e0a23d'), 4)) +
        rect(9, 9, 82, 82, 'none', 21, edged('#ffe18433', 1.5)),
      '36,36,36,36',
    ),
  ...Object.fromEntries(quality.map((tone, i) => [`sheen_${i}`, () => sheen(tone)])),
  panel_dark: () => darkCard('#170c33', '#3d2a78', 2),
  // The fill runs from left to right, while the rim and the inner light still run from top to
  // foot.
  row_dark: () => darkCard(across('#33206b', '#271653'), '#5b41a8', 2),
  // The inset of 1.5 is half the rim of 3, so the rim ends exactly at the edge of the canvas
  // instead of being cut. Other pieces with a rim use the same sum.
  panel: () => sliced(64, 64, rect(1.5, 1.5, 61, 61, '#fffaff', 22, edged(colour.line, 3)), '26,26,26,26'),
  // The lilac mark runs from 17 to 50 and crosses the rows from 26 to 40 that stretch, so it grows
  // with the row, while its round ends stay within the margins.
  row: () =>
    sliced(
      80,
      70,
      rect(1, 4, 78, 65, veil(colour.grape, 0.14), 20) +
        rect(1, 1, 78, 65, across('#ffffff', '#f8f0ff'), 20, edged(colour.line, 2)) +
        rect(1, 17, 6, 33, colour.lilac, 3),
      '26,28,30,28',
    ),
  // The light strip of 6 lies inside the top margin of 10 and keeps its height on a page of any
  // size.
  page: () =>
    sliced(120, 120, rect(0, 0, 120, 120, down('#f7efff', '#ecdfff')) + rect(0, 0, 120, 6, '#ffffff80'), '10,10,10,10'),
  /** The head of a full screen; the money bar continues it. */
  page_head: () =>
    sliced(
      64,
      84,
      rect(0, 0, 64, 80, down('#6d3df5', '#4a25b8')) +
        rect(0, 0, 64, 48, down('#ffffff4d', '#ffffff00')) +
        rect(0, 77, 64, 4, '#ffe08a') +
        rect(0, 81, 64, 3, '#1b0f4a40'),
      '40,8,40,8',
    ),

  ...glossy(pill, 'btn'),
  btn_close: () => roundButton(gloss.rose, 'M22 22 L42 42 M42 22 L22 42'),
  // Draws the same as `btn_left`, but from its own copy of the sign: a change to one does not
  // reach the other.
  btn_back: () => roundButton(gloss.grape, 'M36 20 L24 32 36 44'),
  btn_left: () => roundButton(gloss.grape, 'M36 20 L24 32 36 44'),
  // The sign of `btn_left` mirrored about 32, so 36 becomes 28 and 24 becomes 40.
  btn_right: () => roundButton(gloss.grape, 'M28 20 L40 32 28 44'),
  btn_plus: () => roundButton(gloss.mint, 'M20 32 H44 M32 20 V44'),
  btn_minus: () => roundButton(gloss.sky, 'M20 32 H44'),
  // The last stroke, a mere 0.2 long, is the dot of the question mark; its size comes from the
  // stroke width of 7.
  btn_help: () => roundButton(gloss.gold, 'M24 26 Q24 18 32 18 Q41 18 40 26 Q39 31 32 34 V37 M32 46 V46.2'),

  tab_on: () => tab(true),
  tab_off: () => tab(false),
  // Two pills in one another, each with a radius of half its height (26.5 of 53, 24 of 48), leave
  // a white ring of 2.5. The upper and lower margins leave 2 of the 56 rows to stretch.
  segment_on: () =>
    sliced(
      80,
      56,
      rect(1, 3, 78, 53, veil('#2f1266', 0.22), 26.5) +
        rect(1, 1, 78, 53, '#ffffff', 26.5) +
        rect(3.5, 3.5, 73, 48, down(gloss.grape[0], `${gloss.grape[1]} 65`, '#6536ee'), 24) +
        rect(14, 7, 52, 15, down('#ffffff73', '#ffffff1a'), 7.5),
      '27,32,27,32',
    ),
  // Shares size and margins with `segment_on`, so the two can be swapped in place.
  segment_off: () =>
    sliced(
      80,
      56,
      rect(2, 2, 76, 52, down('#dccbfb', '#eee4ff'), 26, outlined(down('#c7b0ef', '#ffffff'), 2)),
      '27,32,27,32',
    ),

  ...Object.fromEntries(quality.map((tone, i) => [`frame_${i}`, () => frame(tone)])),
  // 10 larger than a frame. Laid centrally over one, the ring covers 0.5 to 7.5 of its own canvas:
  // 4.5 outside the frame and 2.5 on its rim. It needs that overhang of 5 on every side.
  frame_select: () => sliced(122, 122, rect(4, 4, 114, 114, 'none', 27, edged(colour.rose, 7)), '40,40,40,40'),

  // 6 higher than the bar, so a bar centred in it shows 3 of the groove above and below. Its own
  // upper and lower margins take up the full height of 32.
  bar_back: () =>
    sliced(
      60,
      32,
      rect(0, 0, 60, 32, down('#3a2268a6', '#5b40945e'), 16) +
        rect(1, 1, 58, 30, 'none', 15, outlined(down('#1f0d4759', '#ffffff73'), 2)),
      '16,20,16,20',
    ),
  ...glossy(bar, 'bar'),

  dot: () =>
    drawing(
      28,
      28,
      circle(14, 15, 13, veil('#2f1266', 0.25)) +
        circle(14, 14, 11.5, down('#ff7d94', '#ee1a42'), edged('#fff', 3)) +
        oval(14, 9.5, 5.5, 3, '#ffffff8c'),
    ),
  // The stretching brother of `dot`, in the same reds: 8 columns between the side margins widen
  // for longer content, while the ends stay round.
  badge: () =>
    sliced(
      40,
      32,
      rect(1.5, 1.5, 37, 29, down('#ff7d94', '#ee1a42'), 14.5, edged('#fff', 3)) + rect(9, 5, 22, 7, '#ffffff40', 3.5),
      '16,16,16,16',
    ),
  tag: () =>
    sliced(
      48,
      34,
      rect(0, 0, 48, 34, down(gloss.grape[0], gloss.grape[1]), 12) + litEdge(1, 1, 46, 32, 11),
      '16,16,16,16',
    ),
  ...glossy(ribbon, 'ribbon'),

  avatar: () => avatar(['#fff0b3', '#ffb93a', '#d98a00']),
  avatar_silver: () => avatar(['#f7fbff', '#bcc6dc', '#8f9bb8']),
  avatar_bronze: () => avatar(['#ffdcbd', '#d78f5a', '#a7632f']),
  avatar_grape: () => avatar(['#e2d3ff', '#9b7bff', '#6d45e0']),
  avatar_rose: () => avatar(['#ffd9ea', '#ff7fb5', '#d8437f']),
  // The radius of 46 lies between the hole of the avatar ring (38) and its outer edge (49.5), so
  // when both are centred the ring hides the edge of this disc.
  avatar_back: () => drawing(92, 92, circle(46, 46, 46, down('#cbb4ff', '#ffc9e2'))),

  // The last stop sits at 26, and white goes on below it; the tint in the upper quarter makes the
  // field look sunken.
  input: () =>
    sliced(
      64,
      56,
      rect(1.5, 1.5, 61, 53, down('#efe5ff', '#ffffff 26'), 18, outlined(down('#bfa5ee', '#dccbfb'), 3)),
      '24,26,24,26',
    ),
  check_on: () => box(true),
  check_off: () => box(false),
  switch_on: () => toggle(true),
  switch_off: () => toggle(false),
  // The inner line is inset by 1 and has a radius smaller by 1, so it follows the round ends. The
  // margins of 21 fill the height of 42, which leaves width as the direction to stretch.
  money: () =>
    sliced(
      80,
      42,
      rect(0, 0, 80, 42, veil(colour.night, 0.66), 21) + rect(1, 1, 78, 40, 'none', 20, edged('#ffffff38', 2)),
      '21,30,21,30',
    ),
  pill_night: () =>
    sliced(
      120,
      64,
      rect(0, 0, 120, 64, veil(colour.night, 0.72), 32) + rect(1.5, 1.5, 117, 61, 'none', 30.5, edged('#ffffff4d', 3)),
      '31,34,31,34',
    ),
  // The colours are at full strength from 40 to 60 per cent, that is from 80 to 120. The margins
  // of 90 leave 90 to 110 to stretch, within that even part, so a wider tip keeps both fading ends
  // as they are.
  tip: () =>
    sliced(
      200,
      64,
      rect(0, 2, 200, 60, across('#2a1a4f00', '#3b2370f0 40', '#3b2370f0 60', '#2a1a4f00')) +
        [0, 60].map(y => rect(0, y, 200, 3, across('#ffd76a00', '#ffd76a 40', '#ffd76a 60', '#ffd76a00'))).join(''),
      '10,90,10,90',
    ),
  /** Light along an edge. */
  flare: () =>
    drawing(
      300,
      40,
      oval(150, 20, 150, 20, radial('#ffe9a0f2', '#ffc94d73 40', '#ffc94d00')) +
        rect(0, 18.5, 300, 3, across('#ffffff00', '#ffffff', '#ffffff00')),
    ),
  // Tail and body are first outlined together and then painted again without an outline, which
  // removes the rim where they meet. The tail, at 32 to 58 across and 64 to 86 down, lies within
  // the left margin of 64 and the bottom margin of 50.
  bubble: () => bubble('#ffffff', '#d9c6ff', 'M36 64 L32 86 58 70Z', '34,44,50,64'),
  // The tail points sideways here, so the top margin of 54 must hold it: it ends at 50.
  bubble_left: () => bubble('#ffffff', '#d9c6ff', 'M22 32 L4 42 22 50Z', '54,46,32,46'),
  // The tail of `bubble_left` mirrored about 60, so 22 becomes 98 and 4 becomes 116.
  bubble_right: () => bubble('#ffe0ee', '#ffaed0', 'M98 32 L116 42 98 50Z', '54,46,32,46'),
  mask: () => drawing(16, 16, rect(0, 0, 16, 16, '#1c0f38'), { grid: '4,4,4,4' }),
  // The diamonds, at 50 to 66 and 134 to 150, stay inside the side margins of 74. The columns
  // between stretch where the band has its full colour, from 60 to 140.
  title: () =>
    sliced(
      200,
      46,
      rect(0, 2, 200, 42, across('#c9b0ff00', '#d9c6ff 30', '#d9c6ff 70', '#c9b0ff00'), 4) +
        path('M50 23 l8 -11 8 11 -8 11z M134 23 l8 -11 8 11 -8 11z', colour.gold),
      '10,74,10,74',
    ),
  // The underline at 34 lies in the bottom margin and keeps its thickness of 2, while its length
  // follows the width of the heading.
  section: () =>
    sliced(
      60,
      36,
      rect(0, 5, 8, 26, down(gloss.rose[0], gloss.rose[1]), 4) + rect(14, 34, 46, 2, across('#dcc8f7', '#dcc8f700')),
      '10,30,8,20',
    ),
  line: () => drawing(64, 4, rect(0, 1, 64, 2, across('#dcc8f700', '#dcc8f7', '#dcc8f700')), { grid: '1,30,1,30' }),
  // Has no margins, so it is meant for its own proportions: stretching would distort the diamond.
  // The lines stop 7 short of it on both sides.
  divider: () =>
    drawing(
      400,
      16,
      rect(0, 7, 184, 2, across('#ffe18400', '#ffe184b0')) +
        rect(216, 7, 184, 2, across('#ffe184b0', '#ffe18400')) +
        path('M191 8 l9 -7 9 7 -9 7z', '#ffe184'),
    ),
  /** A place to go to. */
  pin: () =>
    drawing(
      40,
      50,
      path('M20 48 C10 36 3 29 3 19 a17 17 0 0 1 34 0 C37 29 30 36 20 48Z', down(gloss.grape[0], gloss.grape[1])) +
        circle(20, 19, 7, '#fff'),
    ),

  star_on: () => starPiece(true),
  star_off: () => starPiece(false),
  star_small: rimmedStar,
  lock: () => lock(false),
  unlock: () => lock(true),
  /** Lies over an item cell whose goods have been taken. */
  claimed: () =>
    drawing(
      112,
      112,
      rect(1, 1, 110, 111, veil(colour.night, 0.42), 24) +
        circle(27, 27, 22, down(gloss.mint[0], gloss.mint[1]), edged('#fff', 4)) +
        stroke('M17 28 L24 35 38 20', '#fff', 6),
    ),
  name_plate: () => sliced(40, 28, rect(0, 0, 40, 28, '#241449', 14), '13,16,13,16'),
  // The white stroke is wider by 6 and lies below, which leaves a rim of 3 around the green one.
  // `cross` gets its rim in the same way.
  tick: () => drawing(52, 44, stroke('M10 24 L21 35 42 11', '#fff', 15) + stroke('M10 24 L21 35 42 11', '#1fb57e', 9)),
  cross: () =>
    drawing(
      44,
      44,
      stroke('M10 10 L34 34 M34 10 L10 34', '#fff', 14) + stroke('M10 10 L34 34 M34 10 L10 34', '#f0325a', 8),
    ),
  up: () => arrow('M22 4 L40 22 H29 V40 H15 V22 H4Z', gloss.mint),
  // The arrow of `up` turned over: each height becomes 44 minus itself.
  down: () => arrow('M22 40 L4 22 H15 V4 H29 V22 H40Z', gloss.rose),
  triangle: () => drawing(32, 24, path('M4 4 H28 L16 20Z', colour.grape, outlined(colour.grape, 4))),
  /** The stand under a stage of the map, a prize, or a car. */
  pedestal: () =>
    drawing(
      120,
      50,
      oval(60, 28, 58, 20, '#ffe08a') +
        oval(60, 23, 58, 20, down('#b99bff', '#7646ff')) +
        oval(60, 20, 44, 13, '#ffffff40'),
    ),
  triangle_up: () => drawing(32, 24, path('M4 20 H28 L16 4Z', colour.grape, outlined(colour.grape, 4))),
  // Wider than `page_dot_off` but equally high and on an equal canvas, so a row of dots does not
  // shift when the lit one changes.
  page_dot: () => drawing(24, 16, rect(1, 2, 22, 12, colour.rose, 6)),
  page_dot_off: () => drawing(24, 16, circle(12, 8, 6, '#ffffffb0')),
  mark: () => drawing(4, 26, rect(0.5, 2, 3, 22, '#ffffff', 1.5)),
  barrage_own: () =>
    sliced(
      90,
      50,
      rect(1.5, 1.5, 87, 47, across('#ff7fb8e6', '#a97bffe6'), 23.5, edged('#ffffffb0', 3)),
      '24,34,24,34',
    ),
  // Takes its shape and margins from a copy of those in `barrage_own`; change them together if the
  // two are to stay alike.
  barrage_gold: () =>
    sliced(90, 50, rect(1.5, 1.5, 87, 47, across('#ffc94de6', '#ff8a4ce6'), 23.5, edged('#fff6d0', 3)), '24,34,24,34'),
  /** Darkness that rises from below. */
  shade: () => drawing(64, 256, rect(0, 0, 64, 256, down('#1c0f3800', '#1c0f38e6')), { grid: '1,20,1,20' }),
  more: () => drawing(32, 40, stroke('M10 8 L23 20 10 32', colour.soft, 6)),
  /** A comet on its round. */
  spinner: () =>
    drawing(
      80,
      80,
      all(28, i => {
        // From the tail to the head the opacity climbs from 0.08 to 1 and the colour turns from
        // grape to pink. The divisor is 27 because the last of 28 dots has the index 27.
        const tone = veil(mix(colour.grape, '#ff9cc8', i / 27), 0.08 + (0.92 * i) / 27);
        // The radius grows from 2 to 6.59 and the last dot stands at 283.5 degrees. The white head
        // follows at 290, which leaves 70 degrees open in front of it; changing the number of dots
        // means adapting the step and the head as well.
        return `<circle cx="40" cy="9" r="${(2 + i * 0.17).toFixed(2)}" fill="${tone}" transform="rotate(${i * 10.5} 40 40)"/>`;
      }) + group('rotate(290 40 40)', circle(40, 9, 7.5, '#ffffff')),
    ),
  empty: sleepingCat,
  cat: peepingCat,
  ...glossy(scrap, 'scrap'),
  glow: () => drawing(160, 160, circle(80, 80, 80, radial('#fff6c9e6', '#ffe58a80 45', '#ffe58a00'))),
  // The oval keeps 18 free at the sides and 12 above and below, so that the blur can run out
  // before the canvas ends.
  shadow: () => drawing(160, 50, blur(6, oval(80, 25, 62, 13, '#2a1a4f66'))),
  // `rays` stands below but is a function declaration, so it can already be used here.
  rays: () => rays('#fff1a8'),
  scroll: () => drawing(10, 40, rect(1, 1, 8, 38, '#b59bffb0', 4), { grid: '6,2,6,2' }),
  vip: () =>
    drawing(
      84,
      40,
      path('M14 2 H70 L82 20 70 38 H14 L2 20Z', down('#fff0a8', '#ffab1f'), outlined('#b86b00')) +
        text(42, 29, 'VIP', 25, '#fff', { rim: '#a35a00' }),
    ),
};

/** Light rays around a middle: long and short ones, each fading to its sides. */
export function rays(tone: string, size = 320, count = 14) {
  const c = size / 2;
  const ray = (i: number) => {
    // Even rays reach the edge and odd ones stop a tenth of the size short, 32 of 320. An odd
    // `count` would put two long rays next to each other where the circle closes.
    const top = i % 2 ? size * 0.1 : 0;
    // Three triangles of shrinking width share one tip in the middle, so the core of a ray is
    // brightest. At a size of 320 they reach about 19.8, 13.4 and 6.4 to each side.
    const layers = [0.062, 0.042, 0.02].map(half =>
      path(`M${c} ${c} L${c - size * half} ${top} H${c + size * half}Z`, down(veil(tone, 0), veil(tone, 0.34))),
    );
    // A ray is built pointing upwards and then turned as a group, so its fading turns with it.
    // With 14 rays the step is about 25.7 degrees.
    return group(`rotate(${(i * 360) / count} ${c} ${c})`, layers.join(''));
  };
  // The glow comes last to cover the point where the tips meet; it fades to nothing at 0.6 of half
  // the size, which is 96 for 320.
  return drawing(
    size,
    size,
    all(count, ray) + circle(c, c, c * 0.6, radial(veil('#ffffff', 0.8), veil(tone, 0.4), veil(tone, 0))),
  );
}
