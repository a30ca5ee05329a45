/** The interface kit, in the atlas "Common": each piece with the margins that keep its corners when it stretches. */
import {
  across,
  blur,
  circle,
  type Drawing,
  down,
  drawing,
  fade,
  icon,
  oval,
  path,
  radial,
  rect,
  slant,
  stroke,
  text,
  times,
} from './drawing';
import { colour, deep, gloss, mix, quality, shade, veil } from './palette';

const sliced = (width: number, height: number, svg: string, grid: string) => drawing(width, height, svg, { grid });
const line = veil(colour.grape, 0.22);
/** Dark enough for the dimmest of the light text colours: grey, red and purple. */
const dusk = down('#2a1858', '#1f1142');

/** A glossy pill; its height scales with the button. */
const pill = ([light, main, dark]: readonly string[]) =>
  sliced(
    140,
    78,
    rect(2, 7, 136, 69, dark, 34.5) +
      rect(3.5, 3.5, 133, 66, down(light, main), 33, 'stroke="#fff" stroke-width="3"') +
      rect(8, 38, 124, 28, down(veil(shade(main, 0.2), 0), veil(shade(main, 0.35), 0.55)), 22) +
      rect(24, 9, 92, 19, down('#ffffffb0', '#ffffff38'), 9.5),
    '38,60,38,60',
  );

const roundButton = ([light, main, dark]: readonly string[], sign: string) =>
  drawing(
    64,
    68,
    circle(32, 36, 30, dark) +
      circle(32, 32, 29, down(light, main), 'stroke="#fff" stroke-width="4"') +
      oval(32, 18, 17, 8, '#ffffff66') +
      stroke(sign, '#fff', 7),
  );

const card = (top: string, bottom: string, rim: string, width = 2) =>
  sliced(
    80,
    80,
    rect(2, 5, 76, 74, veil(colour.grape, 0.16), 22) +
      rect(2, 2, 76, 74, down(top, bottom), 22, `stroke="${rim}" stroke-width="${width}"`),
    '30,30,32,30',
  );

const darkCard = (fill: string, rim: string, width: number) =>
  sliced(60, 60, rect(2, 2, 56, 56, fill, 19, `stroke="${rim}" stroke-width="${width}"`), '26,26,26,26');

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

/** The violet window with its head; the title stands in the head, the close button on its corner. */
const windowPiece = (page: string, edge: string) =>
  sliced(
    260,
    240,
    rect(4, 12, 252, 226, veil('#3a1d78', 0.35), 36) +
      rect(0, 0, 260, 230, down('#ab8cff', '#8a5cff 40', '#6d3df5'), 36) +
      rect(2, 2, 256, 226, 'none', 34, `stroke="${veil('#ffffff', 0.35)}" stroke-width="3"`) +
      stroke('M34 13 H226', '#ffffff73', 6) +
      rect(10, 76, 240, 144, page, 28) +
      stroke('M38 79 H222', edge, 3) +
      path('M44 41 l11 -15 11 15 -11 15z', down('#fff0b0', '#ffc83d')) +
      path('M72 41 l5 -7 5 7 -5 7z M145 41 l5 -7 5 7 -5 7z', '#ffe58a') +
      path('M161 41 l11 -15 11 15 -11 15z', down('#fff0b0', '#ffc83d')),
    '100,116,60,90',
  );

/** A small pop-up: paper all over, with a coloured crest. */
const popup = (page: string) =>
  sliced(
    200,
    200,
    rect(4, 10, 192, 188, veil('#3a1d78', 0.32), 36) +
      rect(2, 2, 196, 190, down('#9d7bff', '#7344f2'), 36, 'stroke="#ffffff" stroke-width="3"') +
      rect(11, 11, 178, 172, page, 28),
    '50,50,56,50',
  );

const frame = (tone: string) =>
  drawing(
    112,
    112,
    rect(1, 3, 110, 109, deep(tone, 0.35), 24) +
      rect(1, 1, 110, 108, down(shade(tone, 0.28), tone), 24) +
      rect(7, 7, 98, 96, down('#ffffff', mix('#ffffff', tone, 0.62)), 19) +
      circle(56, 54, 40, radial('#ffffffcc', '#ffffff66 60', '#ffffff00')) +
      path('M12 26 Q12 12 26 12 H62 L12 66Z', '#ffffff73'),
    { grid: '40,40,40,40' },
  );

const tab = (on: boolean) =>
  sliced(
    120,
    60,
    on
      ? path('M2 60 V28 Q2 2 28 2 H92 Q118 2 118 28 V60Z', down('#ffffff', '#fffaff')) +
          rect(34, 7, 52, 5, colour.rose, 2.5)
      : path('M4 60 V34 Q4 10 28 10 H92 Q116 10 116 34 V60Z', down('#cdb4ff', '#dccbff')) +
          stroke('M28 14 H92', '#ffffff80', 3),
    '34,34,20,34',
  );

const bar = ([light, main]: readonly string[]) =>
  sliced(60, 26, rect(0, 0, 60, 26, down(light, main), 13) + rect(9, 4, 42, 7, '#ffffff80', 3.5), '13,20,13,20');

const ribbon = ([light, main, dark]: readonly string[]) =>
  sliced(
    300,
    76,
    path('M6 20 H60 V74 H6 L24 47Z M294 20 H240 V74 H294 L276 47Z', dark) +
      path('M36 62 L60 74 V62Z M264 62 L240 74 V62Z', deep(dark, 0.45)) +
      rect(36, 4, 228, 58, down(light, main), 10) +
      stroke('M48 12 H252 M48 54 H252', '#ffffff80', 2.5),
    '30,90,30,90',
  );

const corner = ([light, main, dark]: readonly string[]) =>
  drawing(
    84,
    84,
    path('M0 30 L30 0 H62 L0 62Z', down(light, main)) +
      stroke('M0 62 L62 0', dark, 3) +
      stroke('M3 33 L33 3', '#ffffff80', 2),
  );

const star = 'M0 -20 L6 -7 20 -5.5 9.5 4 12.5 18 0 11 -12.5 18 -9.5 4 -20 -5.5 -6 -7Z';
const starPiece = (on: boolean) =>
  drawing(
    44,
    44,
    `<g transform="translate(22 23)" stroke-linejoin="round">${
      on
        ? `<path d="${star}" fill="${down('#fff3a6', '#ffb31f')}" stroke="#e07f00" stroke-width="3"/><path d="M-9 -3 L-3 -5 0 -12 2 -6Z" fill="#fff" opacity=".8"/>`
        : `<path d="${star}" fill="#cfc3e3" stroke="#a99abf" stroke-width="3"/>`
    }</g>`,
  );

/** Its dark rim sets it off from light cells and golden goods. */
const rimmedStar = () =>
  drawing(
    36,
    36,
    `<g transform="translate(18 18.5) scale(.7)" stroke-linejoin="round">${stroke(star, colour.ink, 10)}` +
      `<path d="${star}" fill="${down('#fffbd0', '#ffc933')}" stroke="#ffd84d" stroke-width="2"/></g>`,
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

const avatar = (tones: readonly string[]) =>
  drawing(
    100,
    100,
    `<circle cx="50" cy="50" r="44" fill="none" stroke="${down(tones[0], tones[1])}" stroke-width="9"/>` +
      `<circle cx="50" cy="50" r="48.5" fill="none" stroke="${tones[2]}" stroke-width="2"/>` +
      `<circle cx="50" cy="50" r="39" fill="none" stroke="#ffffffb0" stroke-width="2"/>`,
  );

const box = (on: boolean) =>
  drawing(
    48,
    48,
    on
      ? rect(3, 3, 42, 42, down(gloss.rose[0], gloss.rose[1]), 13, 'stroke="#fff" stroke-width="3"') +
          stroke('M14 25 L21 32 34 16', '#fff', 6)
      : rect(4, 4, 40, 40, '#fffaff', 12, `stroke="${colour.lilac}" stroke-width="4"`),
  );

const toggle = (on: boolean) =>
  drawing(
    92,
    48,
    rect(2, 4, 88, 40, on ? down('#25c48d', '#5fe0b0') : down('#b3adc2', '#d0cbdc'), 20) +
      circle(on ? 68 : 24, 25, 19, veil('#3a1d78', 0.25)) +
      circle(on ? 68 : 24, 23, 19, down('#ffffff', '#f0e8fb')),
  );

const arrow = (points: string, tones: readonly string[]) =>
  drawing(
    44,
    44,
    `<path d="${points}" fill="${down(tones[0], tones[1])}" stroke="#fff" stroke-width="3" stroke-linejoin="round"/>`,
  );

const lock = (open: boolean) =>
  drawing(
    48,
    56,
    `<path d="${open ? 'M12 28 V17 a12 12 0 0 1 23 -4' : 'M12 28 V17 a12 12 0 0 1 24 0 V28'}" fill="none" stroke="#8a7bb0" stroke-width="7" stroke-linecap="round"/>` +
      rect(5, 25, 38, 29, down('#ffe184', '#ffab1f'), 9, 'stroke="#b36a00" stroke-width="2"') +
      circle(24, 37, 4.5, '#8a5200') +
      rect(22, 38, 4, 9, '#8a5200', 2),
  );

const empty = drawing(
  240,
  200,
  oval(120, 178, 84, 13, veil(colour.grape, 0.14)) +
    fade(0.95, icon('package', 62, 60, 116)) +
    icon('sparkles', 150, 22, 50) +
    icon('zzz', 40, 30, 46),
);

const glossy = (make: (tones: readonly string[]) => Drawing, prefix: string) =>
  Object.fromEntries(Object.entries(gloss).map(([name, tones]) => [`${prefix}_${name}`, () => make(tones)]));

/** Every piece by its name: kit.card() is "Common/card.png". */
export const kit: Record<string, () => Drawing> = {
  window: () => windowPiece(down('#fffdff', '#f4eaff'), '#ffffff'),
  window_dark: () => windowPiece(dusk, '#1a0f38'),
  popup: () => popup(down('#fffdff', '#f2e7ff')),
  popup_dark: () => popup(dusk),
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
  card_on: () => card('#fff4fa', '#ffe3f0', colour.rose, 4),
  card_gold: () => card('#fffbe8', '#ffeebd', '#ffc94d', 3),
  card_night: () => sliced(60, 60, rect(0, 0, 60, 60, veil(colour.night, 0.78), 20), '26,26,26,26'),
  /** For texts that were written for dark pages. */
  card_dusk: () => darkCard(dusk, '#a98bf5', 3),
  card_dusk_on: () => darkCard(down('#421a5e', '#2c1348'), colour.rose, 4),
  /** For something precious; a `sheen` in the colour of its quality may lie on its head. */
  card_jewel: () =>
    sliced(
      100,
      100,
      rect(2, 2, 96, 96, dusk, 28, `stroke="${down('#fff0b0', '#e0a23d')}" stroke-width="4"`) +
        rect(9, 9, 82, 82, 'none', 21, 'stroke="#ffe18433" stroke-width="1.5"'),
      '36,36,36,36',
    ),
  ...Object.fromEntries(quality.map((tone, i) => [`sheen_${i}`, () => sheen(tone)])),
  panel_dark: () => darkCard('#170c33', '#3d2a78', 2),
  row_dark: () => darkCard(across('#33206b', '#271653'), '#5b41a8', 2),
  panel: () =>
    sliced(64, 64, rect(1.5, 1.5, 61, 61, '#fffaff', 22, `stroke="${colour.line}" stroke-width="3"`), '26,26,26,26'),
  row: () =>
    sliced(
      80,
      70,
      rect(1, 4, 78, 65, veil(colour.grape, 0.14), 20) +
        rect(1, 1, 78, 65, across('#ffffff', '#f8f0ff'), 20, `stroke="${colour.line}" stroke-width="2"`) +
        rect(1, 17, 6, 33, colour.lilac, 3),
      '26,28,30,28',
    ),
  page: () =>
    sliced(120, 120, rect(0, 0, 120, 120, down('#f7efff', '#ecdfff')) + rect(0, 0, 120, 6, '#ffffff80'), '10,10,10,10'),
  /** The head of a full screen; the money bar continues it. */
  page_head: () =>
    sliced(
      64,
      84,
      rect(0, 0, 64, 80, down('#6d3df5', '#4a25b8')) +
        rect(0, 0, 64, 34, down('#ffffff40', '#ffffff0d')) +
        rect(0, 77, 64, 4, '#ffe08a') +
        rect(0, 81, 64, 3, '#1b0f4a40'),
      '40,8,40,8',
    ),

  ...glossy(pill, 'btn'),
  btn_close: () => roundButton(gloss.rose, 'M22 22 L42 42 M42 22 L22 42'),
  btn_back: () => roundButton(gloss.grape, 'M36 20 L24 32 36 44'),
  btn_left: () => roundButton(gloss.grape, 'M36 20 L24 32 36 44'),
  btn_right: () => roundButton(gloss.grape, 'M28 20 L40 32 28 44'),
  btn_plus: () => roundButton(gloss.mint, 'M20 32 H44 M32 20 V44'),
  btn_minus: () => roundButton(gloss.sky, 'M20 32 H44'),
  btn_help: () => roundButton(gloss.gold, 'M24 26 Q24 18 32 18 Q41 18 40 26 Q39 31 32 34 V37 M32 46 V46.2'),

  tab_on: () => tab(true),
  tab_off: () => tab(false),
  segment_on: () =>
    sliced(
      80,
      56,
      rect(2, 2, 76, 52, down(gloss.grape[0], gloss.grape[1]), 26, 'stroke="#fff" stroke-width="3"'),
      '27,32,27,32',
    ),
  segment_off: () => sliced(80, 56, rect(2, 2, 76, 52, '#e9ddff', 26), '27,32,27,32'),

  ...Object.fromEntries(quality.map((tone, i) => [`frame_${i}`, () => frame(tone)])),
  frame_empty: () =>
    drawing(
      112,
      112,
      rect(2, 2, 108, 108, '#ece2fa', 24, 'stroke="#cdb9ec" stroke-width="3" stroke-dasharray="9 7"') +
        stroke('M56 42 V70 M42 56 H70', '#c3acea', 8),
      { grid: '40,40,40,40' },
    ),
  frame_select: () =>
    sliced(122, 122, rect(4, 4, 114, 114, 'none', 27, `stroke="${colour.rose}" stroke-width="7"`), '40,40,40,40'),

  bar_back: () =>
    sliced(60, 32, rect(0, 0, 60, 32, '#4c337c59', 16) + rect(2, 2, 56, 12, '#2a1a4f26', 8), '16,20,16,20'),
  ...glossy(bar, 'bar'),

  dot: () => drawing(28, 28, circle(14, 14, 11, down('#ff6b85', '#f01f47'), 'stroke="#fff" stroke-width="3"')),
  badge: () =>
    sliced(
      40,
      32,
      rect(1.5, 1.5, 37, 29, down('#ff6b85', '#f01f47'), 14.5, 'stroke="#fff" stroke-width="3"'),
      '16,16,16,16',
    ),
  tag: () => sliced(48, 34, rect(0, 0, 48, 34, down(gloss.grape[0], gloss.grape[1]), 12), '16,16,16,16'),
  ...glossy(ribbon, 'ribbon'),
  ...glossy(corner, 'corner'),

  avatar: () => avatar(['#fff0b3', '#ffb93a', '#d98a00']),
  avatar_silver: () => avatar(['#f7fbff', '#bcc6dc', '#8f9bb8']),
  avatar_bronze: () => avatar(['#ffdcbd', '#d78f5a', '#a7632f']),
  avatar_grape: () => avatar(['#e2d3ff', '#9b7bff', '#6d45e0']),
  avatar_rose: () => avatar(['#ffd9ea', '#ff7fb5', '#d8437f']),
  avatar_back: () => drawing(92, 92, circle(46, 46, 46, down('#cbb4ff', '#ffc9e2'))),

  input: () =>
    sliced(
      64,
      56,
      rect(1.5, 1.5, 61, 53, '#ffffff', 18, `stroke="${colour.lilac}" stroke-width="3"`) + stroke('M18 6 H46', line, 2),
      '24,26,24,26',
    ),
  check_on: () => box(true),
  check_off: () => box(false),
  switch_on: () => toggle(true),
  switch_off: () => toggle(false),
  money: () =>
    sliced(
      80,
      42,
      rect(0, 0, 80, 42, veil(colour.night, 0.66), 21) +
        rect(1, 1, 78, 40, 'none', 20, 'stroke="#ffffff38" stroke-width="2"'),
      '21,30,21,30',
    ),
  pill_night: () =>
    sliced(
      120,
      64,
      rect(0, 0, 120, 64, veil(colour.night, 0.72), 32) +
        rect(1.5, 1.5, 117, 61, 'none', 30.5, 'stroke="#ffffff4d" stroke-width="3"'),
      '31,34,31,34',
    ),
  tip: () =>
    sliced(
      200,
      64,
      rect(0, 2, 200, 60, across('#2a1a4f00', '#3b2370f0 40', '#3b2370f0 60', '#2a1a4f00')) +
        [0, 60].map(y => rect(0, y, 200, 3, across('#ffd76a00', '#ffd76a 40', '#ffd76a 60', '#ffd76a00'))).join(''),
      '10,90,10,90',
    ),
  announcement: () =>
    drawing(
      520,
      60,
      rect(2, 6, 516, 50, across('#4f2bb0f0', '#8a3fb8f0', '#4f2bb0f0'), 25, 'stroke="#ffd76a" stroke-width="3"') +
        circle(32, 30, 28, down(gloss.gold[0], gloss.gold[1]), 'stroke="#fff" stroke-width="3"') +
        icon('loudspeaker', 12, 10, 40),
    ),
  /** Light along an edge. */
  flare: () =>
    drawing(
      300,
      40,
      oval(150, 20, 150, 20, radial('#ffe9a0f2', '#ffc94d73 40', '#ffc94d00')) +
        rect(0, 18.5, 300, 3, across('#ffffff00', '#ffffff', '#ffffff00')),
    ),
  bubble: () => bubble('#ffffff', '#d9c6ff', 'M36 64 L32 86 58 70Z', '34,44,50,64'),
  bubble_left: () => bubble('#ffffff', '#d9c6ff', 'M22 32 L4 42 22 50Z', '54,46,32,46'),
  bubble_right: () => bubble('#ffe0ee', '#ffaed0', 'M98 32 L116 42 98 50Z', '54,46,32,46'),
  mask: () => drawing(16, 16, rect(0, 0, 16, 16, '#1c0f38'), { grid: '4,4,4,4' }),
  title: () =>
    sliced(
      200,
      46,
      rect(0, 2, 200, 42, across('#c9b0ff00', '#d9c6ff 30', '#d9c6ff 70', '#c9b0ff00'), 4) +
        path('M50 23 l8 -11 8 11 -8 11z M134 23 l8 -11 8 11 -8 11z', colour.gold),
      '10,74,10,74',
    ),
  section: () =>
    sliced(
      60,
      36,
      rect(0, 5, 8, 26, down(gloss.rose[0], gloss.rose[1]), 4) + rect(14, 34, 46, 2, across('#dcc8f7', '#dcc8f700')),
      '10,30,8,20',
    ),
  line: () => drawing(64, 4, rect(0, 1, 64, 2, across('#dcc8f700', '#dcc8f7', '#dcc8f700')), { grid: '1,30,1,30' }),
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
        circle(27, 27, 22, down(gloss.mint[0], gloss.mint[1]), 'stroke="#fff" stroke-width="4"') +
        stroke('M17 28 L24 35 38 20', '#fff', 6),
    ),
  name_plate: () => sliced(40, 28, rect(0, 0, 40, 28, '#241449', 14), '13,16,13,16'),
  tick: () => drawing(52, 44, stroke('M10 24 L21 35 42 11', '#fff', 15) + stroke('M10 24 L21 35 42 11', '#1fb57e', 9)),
  cross: () =>
    drawing(
      44,
      44,
      stroke('M10 10 L34 34 M34 10 L10 34', '#fff', 14) + stroke('M10 10 L34 34 M34 10 L10 34', '#f0325a', 8),
    ),
  up: () => arrow('M22 4 L40 22 H29 V40 H15 V22 H4Z', gloss.mint),
  down: () => arrow('M22 40 L4 22 H15 V4 H29 V22 H40Z', gloss.rose),
  triangle: () =>
    drawing(
      32,
      24,
      path('M4 4 H28 L16 20Z', colour.grape, `stroke="${colour.grape}" stroke-width="4" stroke-linejoin="round"`),
    ),
  /** The stand under a stage of the map, a prize, or a car. */
  pedestal: () =>
    drawing(
      120,
      50,
      oval(60, 28, 58, 20, '#ffe08a') +
        oval(60, 23, 58, 20, down('#b99bff', '#7646ff')) +
        oval(60, 20, 44, 13, '#ffffff40'),
    ),
  triangle_up: () =>
    drawing(
      32,
      24,
      path('M4 20 H28 L16 4Z', colour.grape, `stroke="${colour.grape}" stroke-width="4" stroke-linejoin="round"`),
    ),
  page_dot: () => drawing(24, 16, rect(1, 2, 22, 12, colour.rose, 6)),
  page_dot_off: () => drawing(24, 16, circle(12, 8, 6, '#ffffffb0')),
  mark: () => drawing(4, 26, rect(0.5, 2, 3, 22, '#ffffff', 1.5)),
  barrage_own: () =>
    sliced(
      90,
      50,
      rect(1.5, 1.5, 87, 47, across('#ff7fb8e6', '#a97bffe6'), 23.5, 'stroke="#ffffffb0" stroke-width="3"'),
      '24,34,24,34',
    ),
  barrage_gold: () =>
    sliced(
      90,
      50,
      rect(1.5, 1.5, 87, 47, across('#ffc94de6', '#ff8a4ce6'), 23.5, 'stroke="#fff6d0" stroke-width="3"'),
      '24,34,24,34',
    ),
  /** The text box of stories, with a place for the speaker's name. */
  dialog: () =>
    sliced(
      300,
      240,
      rect(6, 34, 288, 200, '#2a1a4fe0', 30) +
        rect(6, 34, 288, 200, 'none', 30, 'stroke="#b59bff" stroke-width="4"') +
        rect(30, 6, 190, 56, down(gloss.rose[0], gloss.rose[1]), 28, 'stroke="#fff" stroke-width="4"'),
      '80,60,50,230',
    ),
  /** Darkness that rises from below. */
  shade: () => drawing(64, 256, rect(0, 0, 64, 256, down('#1c0f3800', '#1c0f38e6')), { grid: '1,20,1,20' }),
  sunlight: () =>
    drawing(
      360,
      360,
      times(6, i =>
        path(`M0 0 L${380 - i * 50} ${40 + i * 70} L${350 - i * 56} ${76 + i * 74}Z`, slant('#fff6c9b0', '#fff6c900')),
      ).join(''),
    ),
  more: () => drawing(32, 40, stroke('M10 8 L23 20 10 32', colour.soft, 6)),
  spinner: () =>
    drawing(
      80,
      80,
      times(
        10,
        i =>
          `<circle cx="40" cy="11" r="${3 + i * 0.45}" fill="${mix(colour.lilac, colour.rose, i / 9)}" transform="rotate(${i * 36} 40 40)"/>`,
      ).join(''),
    ),
  empty: () => empty,
  glow: () => drawing(160, 160, circle(80, 80, 80, radial('#fff6c9e6', '#ffe58a80 45', '#ffe58a00'))),
  shadow: () => drawing(160, 50, blur(6, oval(80, 25, 62, 13, '#2a1a4f66'))),
  rays: () => rays('#fff1a8'),
  scroll: () => drawing(10, 40, rect(1, 1, 8, 38, '#b59bffb0', 4), { grid: '6,2,6,2' }),
  scroll_back: () => drawing(10, 40, rect(3, 0, 4, 40, '#b59bff33', 2), { grid: '6,2,6,2' }),
  knob: () =>
    drawing(
      48,
      48,
      circle(24, 26, 21, '#d42f7866') +
        circle(24, 23, 20, slant('#ffffff', '#ffd7e8'), `stroke="${colour.rose}" stroke-width="5"`),
    ),
  vip: () =>
    drawing(
      84,
      40,
      path(
        'M14 2 H70 L82 20 70 38 H14 L2 20Z',
        down('#fff0a8', '#ffab1f'),
        'stroke="#b86b00" stroke-width="3" stroke-linejoin="round"',
      ) + text(42, 29, 'VIP', 25, '#fff', { rim: '#a35a00' }),
    ),
};

/** Light rays around a middle. */
export function rays(tone: string, size = 320, count = 14) {
  const c = size / 2;
  const ray = `M${c} ${c} L${c - size * 0.055} 0 H${c + size * 0.055}Z`;
  const all = times(
    count,
    i =>
      `<path d="${ray}" fill="${down(veil(tone, 0), veil(tone, 0.75))}" transform="rotate(${(i * 360) / count} ${c} ${c})"/>`,
  );
  return drawing(
    size,
    size,
    all.join('') + circle(c, c, c * 0.6, radial(veil('#ffffff', 0.8), veil(tone, 0.4), veil(tone, 0))),
  );
}
