/** The cars, seen from the side with their noses to the left. They stand on y 292 of 600 × 320. */
import {
  across,
  blur,
  circle,
  clip,
  type Drawing,
  down,
  drawing,
  group,
  outlined,
  oval,
  path,
  radial,
  rect,
  stroke,
  times,
} from './drawing';
import { deep, shade, veil } from './palette';
import { all } from './shapes';

/**
 * All coordinates are those of the finished drawing. `body` and `glass` are bare path data,
 * because `car` uses them several times over; the parts around them are finished shapes.
 */
interface Model {
  /**
   * `car` derives the shading and the outline from it. The seams and some mirrors in the entries
   * below repeat the tone by hand and have to be changed along with it.
   */
  tone: string;
  /**
   * Used for the paint, the clip, the light along the edge and the outline, so it has to be one
   * closed shape.
   */
  body: string;
  /**
   * May hold several closed panes in one string. They are painted over the livery, which can
   * therefore run beneath them.
   */
  glass: string;
  /**
   * `at` gives only the places along the car; the height follows from the radius. With 0 spokes
   * the wheel gets a plain hubcap, and `wall` adds a coloured ring to the tyre.
   */
  wheels: { at: [front: number, rear: number]; radius: number; spokes: number; rim: string; wall?: string };
  /** Behind the body, painted on it, and mounted on it. */
  behind?: string;
  /**
   * Cut off at the outline of the body, so its shapes may be drawn generously past the edge, like
   * the cream roof of the town car.
   */
  livery: string;
  /**
   * Not cut off, and painted last of all, even over the wheels. That is how the coach's wings and
   * the tall car's arches come to lie across its tyres.
   */
  fittings: string;
  /**
   * The tone of the light on the ground; without it there is none.
   */
  glow?: string;
}

/**
 * Wheels, arches, shadow and glow are placed by it. The bodies are written in fixed numbers and
 * don't follow, so changing this alone would pull the wheels away from the cars.
 */
const ground = 292;
const rubber = '#241d3d';
const chrome = down('#ffffff', '#c9c4de 55', '#8d86ab');
const lens = down('#ffffff', '#ffe58a');
const red = down('#ff8a96', '#e8274b');

/**
 * Derives the line from the paint, darker and partly see-through, so that it reads as a groove and
 * not as a stripe.
 */
const seam = (d: string, tone: string) => stroke(d, veil(deep(tone, 0.6), 0.7), 2.5);
const handle = (x: number, y: number) => rect(x, y, 26, 7, chrome, 3.5, outlined('#5c5480', 1));
/**
 * Placed by its upper left corner. The rounding is half the height, which makes the ends fully
 * round.
 */
const bumper = (x: number, y: number, width: number) => rect(x, y, width, 15, chrome, 7.5, outlined('#5c5480', 2));
/**
 * Narrower than it is tall, as a round lamp looks from the side: r 16 gives 24 × 32.
 */
const roundLamp = (x: number, y: number, r: number) => oval(x, y, r * 0.75, r, lens, outlined('#8d86ab', 3.5));
/**
 * Placed by its centre, unlike the handle and the bumper: at (494, 196) the lamp begins at (487,
 * 184).
 */
const tailLamp = (x: number, y: number, width = 14, height = 24) =>
  rect(x - width / 2, y - height / 2, width, height, red, 5);
/**
 * `x` and `y` mark the lower left foot, where it meets the door; the mirror rises from there to
 * the right.
 */
const mirror = (x: number, y: number, tone: string) =>
  path(`M${x} ${y} q2 -16 20 -14 q8 8 0 15Z`, tone, outlined(deep(tone, 0.5), 2));
/**
 * Five petals, 72 degrees apart. Adding `x` to the turn gives blossoms at different places
 * different angles without chance: those at 256 and 292 differ by 36, half a petal. The petals
 * reach about 1.12 r from the centre.
 */
const blossom = (x: number, y: number, r: number) =>
  all(5, i => group(`translate(${x} ${y}) rotate(${i * 72 + x})`, oval(0, -r * 0.6, r * 0.38, r * 0.52, '#fff5f9'))) +
  circle(x, y, r * 0.22, '#ff5fa2');
/**
 * The 0.6283 is a tenth of a full turn in radians. Points alternate between r and 0.48 r, starting
 * at the top, so r 15 has its inner corners at 7.2.
 */
const star = (x: number, y: number, r: number, tone: string) =>
  path(
    `M${times(10, i => `${x + Math.sin(i * 0.6283) * r * (i % 2 ? 0.48 : 1)} ${y - Math.cos(i * 0.6283) * r * (i % 2 ? 0.48 : 1)}`).join(' L')}Z`,
    tone,
  );

/**
 * Each entry is a function, so the shapes of a car are put together only when that car is asked
 * for. Entries 1 to 3 also stand in for unknown ids and have to remain.
 */
const models: Record<number, () => Model> = {
  // A round little town car.
  1: () => ({
    tone: '#4fc0ea',
    body: 'M100 250 C88 208 100 170 160 160 L186 156 C206 96 250 66 322 66 C410 66 462 106 484 166 C504 190 506 224 500 250 Q498 262 484 262 H116 Q103 262 100 250Z',
    glass: 'M208 158 C224 112 256 88 314 86 V158Z M330 86 C392 88 432 114 452 158 H330Z',
    wheels: { at: [180, 424], radius: 42, spokes: 0, rim: '#ffffff' },
    livery:
      path('M180 50 H480 V120 C420 70 260 56 200 122Z', '#fffaf0') +
      rect(90, 206, 420, 10, '#ffffffd9') +
      seam('M322 164 V250 H250 Q226 210 206 166', '#4fc0ea'),
    fittings:
      roundLamp(112, 192, 18) +
      tailLamp(494, 196) +
      handle(284, 178) +
      mirror(206, 162, '#fffaf0') +
      bumper(84, 238, 48) +
      bumper(472, 238, 44) +
      stroke('M392 74 L416 34', '#8d86ab', 3) +
      circle(417, 32, 7, '#ff5fa2'),
  }),
  // A fastback.
  2: () => ({
    tone: '#8a62f5',
    body: 'M36 246 C28 214 40 192 92 182 L186 166 C226 124 262 106 326 106 C396 106 448 140 500 160 L556 164 Q570 166 566 186 L570 236 Q568 262 548 262 H58 Q40 262 36 246Z',
    glass: 'M212 168 C244 134 274 121 326 120 L322 166Z M340 120 C384 123 416 140 450 160 L336 166Z',
    wheels: { at: [142, 460], radius: 46, spokes: 10, rim: '#eae6f7' },
    livery:
      path('M210 236 L400 226 L392 240 H216Z', '#2f1f6b') +
      seam('M330 172 Q336 212 322 246 M206 174 Q196 210 210 246', '#8a62f5') +
      path('M30 222 H72 L66 244 H30Z', rubber),
    fittings:
      path('M42 206 Q58 190 100 188 Q88 208 42 212Z', lens, outlined('#4a3a8f', 2)) +
      path('M566 182 L522 182 Q530 198 567 198Z', red) +
      handle(290, 186) +
      mirror(216, 172, '#8a62f5') +
      rect(548, 250, 28, 9, chrome, 4),
  }),
  // A wedge with a wing.
  3: () => ({
    tone: '#cfd8ec',
    body: 'M18 250 L26 228 C66 200 110 168 184 182 C230 150 272 134 326 134 C392 134 450 160 500 176 L574 184 L578 232 L560 266 H30Z',
    glass: 'M196 188 C240 158 276 146 324 146 C356 146 384 154 410 168 L372 184Z',
    wheels: { at: [140, 466], radius: 47, spokes: 5, rim: '#7fd8ff' },
    behind:
      path('M520 182 L534 142 H546 L544 184Z', '#3a3560') +
      path('M490 140 L588 122 L592 140 L506 150Z', down('#8fe0ff', '#1f8fe0'), outlined('#28407f', 2)),
    livery:
      path('M330 214 L408 190 L400 240 Z', rubber) +
      path('M196 244 L404 244 L410 256 H190Z', '#22aef5') +
      seam('M200 194 L212 240 M372 188 L326 212 L318 240', '#cfd8ec') +
      stroke('M430 168 l14 -8 M448 174 l14 -8 M466 180 l14 -8', rubber, 4),
    fittings:
      path('M38 226 L96 204 L84 220Z', lens, outlined('#28407f', 2)) +
      path('M575 192 H536 L546 204 H576Z', red) +
      path('M10 260 H84 V268 H16Z', rubber) +
      mirror(222, 190, '#22aef5'),
  }),
  // An open cruiser with fins.
  11: () => ({
    tone: '#ff94c0',
    body: 'M42 244 C34 206 44 180 84 176 L216 170 Q250 186 300 186 H388 Q420 184 440 172 L566 148 Q556 186 564 212 L562 246 Q560 262 542 262 H62 Q45 262 42 244Z',
    glass: 'M206 170 L244 114 Q250 110 256 116 L240 178Z',
    wheels: { at: [142, 452], radius: 44, spokes: 0, rim: '#ffd6e7', wall: '#fffaf5' },
    behind:
      [318, 392]
        .map(x => path(`M${x} 192 l12 -54 q14 -10 26 2 l-6 52Z`, down('#fffaf0', '#e8c9b8'), outlined('#b0708a', 2)))
        .join('') +
      stroke('M258 186 L276 160 M268 146 L286 172', '#7a3a5c', 6) +
      rect(424, 156, 60, 26, '#fff0e4', 13, outlined('#b0708a', 2)),
    livery:
      path('M230 214 L570 180 V216 Q400 226 230 214Z', '#fff5f9') +
      seam('M226 182 Q218 220 230 250 H350 Q364 220 360 188', '#ff94c0') +
      blossom(256, 236, 13) +
      blossom(292, 238, 9) +
      blossom(206, 200, 12) +
      blossom(96, 196, 8) +
      blossom(524, 232, 12),
    fittings:
      roundLamp(56, 196, 16) +
      tailLamp(556, 186, 16, 20) +
      handle(324, 194) +
      bumper(28, 234, 60) +
      bumper(516, 238, 60) +
      blossom(486, 96, 10) +
      blossom(540, 118, 8) +
      blossom(432, 118, 7),
    glow: '#ff9cc8',
  }),
  // Flat, all edges, and lit from within.
  12: () => ({
    tone: '#3b3270',
    body: 'M14 256 L30 232 L104 176 L160 174 L192 192 L268 146 H352 L440 170 L520 174 L584 160 L572 214 L582 246 L556 268 H24Z',
    glass: 'M206 196 L274 156 H346 L402 178 L350 196Z',
    wheels: { at: [138, 468], radius: 48, spokes: 3, rim: '#6ff0e0' },
    behind: path('M360 148 L480 126 L508 182 H440Z', down('#5a4ea0', '#241d4d'), outlined('#6ff0e0', 2)),
    livery:
      path('M186 200 L350 202 L300 236 H206Z', '#ffffff1f') +
      path('M410 192 L322 244 H404Z', '#140f2e') +
      blur(4, stroke('M196 254 H312 L414 190', '#6ff0e0', 9)) +
      stroke('M196 254 H312 L414 190 M524 192 L572 176', '#c9fff7', 3.5),
    fittings:
      stroke('M34 236 L56 224 L76 208', '#c9fff7', 6) +
      stroke('M544 208 H572', '#ff4f97', 7) +
      stroke('M16 266 H76', '#6ff0e0', 4),
    glow: '#6ff0e0',
  }),
  // A state coach with a long bonnet and swept wings.
  13: () => ({
    tone: '#ffc23d',
    body: 'M52 256 V166 Q52 152 70 152 H232 L258 88 Q262 78 278 78 H452 Q486 80 496 120 L506 160 Q566 166 574 216 V256Z',
    glass: 'M254 152 L274 98 H338 V152Z M350 98 H416 V152 H350Z M428 98 H450 Q470 102 478 152 H428Z',
    wheels: { at: [132, 474], radius: 46, spokes: 18, rim: '#ffe9a8', wall: '#fffaf0' },
    livery:
      path('M240 70 H510 V92 H240Z', '#5a2450') +
      rect(50, 162, 520, 6, '#fff6d0') +
      all(6, i => seam(`M${160 + i * 12} 176 v22`, '#ffc23d')) +
      seam('M246 170 V250 M344 170 V250 M422 170 V210', '#ffc23d') +
      star(296, 212, 15, '#fff6d0'),
    fittings:
      path(
        'M50 246 C58 176 150 166 196 214 Q226 250 270 250 H396 C412 170 540 164 564 250 H536 C520 176 424 180 416 264 H250 Q204 262 182 228 C150 180 86 196 78 250Z',
        down('#8a3a78', '#47183f'),
        outlined('#ffe08a', 2),
      ) +
      rect(46, 150, 14, 62, chrome, 5) +
      roundLamp(44, 180, 17) +
      tailLamp(570, 214, 12, 20) +
      handle(310, 176) +
      handle(352, 176) +
      bumper(24, 246, 52) +
      bumper(546, 246, 42) +
      rect(62, 140, 5, 13, '#ffe08a') +
      star(64, 132, 12, '#fff3b0'),
    glow: '#ffe08a',
  }),
  // High on its wheels, with luggage for a week.
  14: () => ({
    tone: '#f58a3c',
    body: 'M60 226 V160 Q60 144 80 142 L196 134 L230 64 Q234 56 246 56 H500 Q516 56 518 72 L526 150 V226 L510 240 H76Z',
    glass: 'M218 136 L246 74 H322 V136Z M336 74 H412 V136 H336Z M426 74 H498 L504 136 H426Z',
    wheels: { at: [152, 436], radius: 58, spokes: 6, rim: '#d9d3c4' },
    behind:
      rect(516, 110, 44, 104, rubber, 16) +
      rect(290, 16, 96, 32, down('#6fdcb4', '#1f9a70'), 8) +
      rect(394, 24, 78, 24, down('#ffe9b8', '#d9a95c'), 12) +
      stroke('M250 56 V44 H496 V56 M316 18 V46 M360 18 V46', rubber, 5),
    livery:
      rect(220, 50, 310, 16, '#fff3dc') +
      path('M226 206 L262 168 L282 188 L310 158 L362 206Z', '#fff3dc') +
      rect(56, 212, 480, 30, '#3d3358') +
      seam('M329 144 V210 M208 144 V190', '#f58a3c'),
    fittings:
      [152, 436].map(x => stroke(`M${x - 72} 226 L${x - 46} 168 H${x + 46} L${x + 72} 226`, '#3d3358', 13)).join('') +
      roundLamp(66, 168, 16) +
      tailLamp(522, 176) +
      handle(292, 146) +
      mirror(206, 140, '#3d3358') +
      stroke('M62 222 H42 V176', rubber, 8) +
      roundLamp(244, 34, 11) +
      rect(236, 244, 116, 8, chrome, 4),
  }),
  // A little bus with a loudspeaker.
  15: () => ({
    tone: '#3fd0b0',
    body: 'M62 246 C56 200 64 150 84 96 Q96 62 140 62 H486 Q530 62 536 112 L540 246 Q540 262 524 262 H80 Q64 262 62 246Z',
    glass: `M88 148 L106 100 Q112 88 128 88 H186 V148Z ${times(4, i => `M${204 + i * 78} 88 h64 v60 h-64Z`).join(' ')}`,
    wheels: { at: [156, 444], radius: 42, spokes: 0, rim: '#ffffff', wall: '#fffaf5' },
    behind:
      stroke('M196 62 V44', '#5c5480', 7) +
      path('M222 32 L164 12 V58 L222 46Z', down('#ff9cc8', '#e0387f'), outlined('#8a2058', 2)) +
      oval(164, 35, 8, 23, '#8a2058') +
      rect(286, 26, 170, 38, down('#9b7bff', '#5a34d0'), 12) +
      all(5, i => star(311 + i * 30, 44, 11, '#ffe56d')),
    livery:
      path('M50 50 H550 V164 H150 Q90 166 62 224 L50 224Z', down('#ffffff', '#f3e6e0')) +
      ['#ff5fa2', '#ffc94a', '#ffffff']
        .map((tone, i) =>
          stroke(`M214 ${232 + i * 9} C290 ${236 + i * 9} 320 ${182 + i * 9} 400 ${180 + i * 9} H540`, tone, 7),
        )
        .join('') +
      star(250, 198, 21, '#fff3b0') +
      seam('M195 80 V200', '#3fd0b0'),
    fittings:
      roundLamp(72, 194, 16) + tailLamp(534, 204) + handle(160, 172) + bumper(46, 242, 60) + bumper(496, 242, 58),
  }),
};

/**
 * Built around the origin and then moved so that the tyre touches the ground: with r 42 the centre
 * lies at 292 - 42 = 250.
 */
function wheel(x: number, { radius: r, spokes, rim, wall }: Model['wheels']) {
  const metal = down(shade(rim, 0.5), deep(rim, 0.3));
  // Stands upright from the hub and widens outwards. Its width is shared out by the count: r 47
  // with 5 spokes gives 9.4 at the hub and about 11.8 at the end. It stops at 0.64 r, just inside
  // the metal at 0.67 r.
  const spoke = path(
    `M${-r / spokes / 2} 0 L${-r / spokes / 1.6} ${-r * 0.64} H${r / spokes / 1.6} L${r / spokes / 2} 0Z`,
    rim,
  );
  // The 14 degrees tilt the whole set, so that no spoke stands exactly upright; five spokes begin
  // at 14, 86, 158 and so on.
  const face = spokes
    ? circle(0, 0, r * 0.6, '#2f2850') + all(spokes, i => group(`rotate(${(360 * i) / spokes + 14})`, spoke))
    : circle(0, 0, r * 0.44, chrome, outlined('#8d86ab', 1.5));
  // Discs from large to small, each leaving a ring of the one beneath. The coloured wall shows
  // between 0.67 r and 0.8 r, and the hub comes last to cover the roots of the spokes.
  return group(
    `translate(${x} ${ground - r})`,
    circle(0, 0, r, radial('#4a4170 70', rubber), outlined('#120d26', 2)) +
      (wall ? circle(0, 0, r * 0.8, wall) : '') +
      circle(0, 0, r * 0.67, metal, outlined('#5c5480', 1.5)) +
      face +
      circle(0, 0, r * 0.16, metal, outlined('#5c5480', 1.5)),
  );
}

export function car(id: number, shadow = true): Drawing {
  // An unknown id falls back on one of the first three: 4 % 3 + 1 gives model 2, and 5 gives model
  // 3. The id must be whole and not negative; -1 would lead to 0, which has no entry.
  const { tone, body, glass, wheels, behind = '', livery, fittings, glow } = (models[id] ?? models[(id % 3) + 1])();
  const { at, radius } = wheels;
  // One dark shade of the paint for both the body's outline and the window frames.
  const edge = deep(tone, 0.6);
  // A band of light across the flank, a shadow towards the sills and a pale line along the edge.
  // The line is 8 wide but centred on the outline, so the clip leaves its inner 4.
  const gloss =
    path(
      'M0 196 C160 170 400 168 600 176 V186 C400 178 160 182 0 210Z',
      across('#ffffff00', '#ffffff99 35', '#ffffff26'),
    ) +
    rect(0, 214, 600, 56, down('#2a1a4f00', '#2a1a4f66')) +
    stroke(body, '#ffffff66', 8);
  // Dark circles 8 larger than the wheels, which show as a gap around the tyres. They are clipped
  // with the livery, so nothing of them sticks out below the body.
  const arches = at.map(x => circle(x, ground - radius, radius + 8, '#1a1233')).join('');
  // Three slanting streaks of light, 26, 20 and 14 wide, drawn taller than the windows and then
  // cut to the panes.
  const reflections = all(3, i => path(`M${226 + i * 104} 200 l56 -140 h${26 - i * 6} l-56 140Z`, '#ffffff59'));
  // The order carries the picture. Glow and shadow lie on the ground, then what is behind the car,
  // then the paint. Gloss comes before the livery, so decorations keep their full colour, and the
  // arches come after it, so no stripe runs through them. The outline follows the clip and covers
  // its edge, and the wheels go on before the fittings.
  return drawing(
    600,
    320,
    (glow ? oval(300, ground, 296, 26, radial(veil(glow, 0.9), veil(glow, 0))) : '') +
      (shadow ? oval(300, ground, 280, 16, radial('#1a0f3acc 55', '#1a0f3a00')) : '') +
      behind +
      path(body, down(shade(tone, 0.4), `${tone} 50`, deep(tone, 0.2))) +
      clip(path(body, '#000'), gloss + livery + arches) +
      stroke(body, edge, 3) +
      path(glass, down('#c9efff', '#4f74c4'), outlined(edge, 4)) +
      clip(path(glass, '#000'), reflections) +
      at.map(x => wheel(x, wheels)).join('') +
      fittings,
    { scale: 1.5 },
  );
}
