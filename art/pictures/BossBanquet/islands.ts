/** The islands that the harbour looks out on, 640 × 400. */
import { across, blur, circle, down, drawing, outlined, oval, path, radial, rect, stroke } from '../../drawing';
import { deep, shade } from '../../palette';
import { cloud } from '../../scenes';
import { bush, hut, lampGlow, lights, palm, parasol, rock } from '../../seaside';
import { all, sparkle, standing } from '../../shapes';

/**
 * The outline of the beach, common to the four islands. Its upper edge lies at about 282 in the
 * middle, above the feet of the hills at 300 to 308, so a beach painted after them hides where
 * they end.
 */
export const coast = 'M48 326 Q70 286 190 282 H470 Q580 288 598 324 Q560 352 450 350 Q380 372 280 358 Q110 362 48 326Z';

/**
 * Fades to nothing at its rim, which touches both sides of the picture. The opacity is written
 * behind the tone, so the tone has to be a colour of six hex digits. The default serves islands
 * without a water colour.
 */
const lagoon = (tone = '#8ff5e6') => oval(320, 332, 320, 66, radial(tone, `${tone}cc 70`, `${tone}00`));
/**
 * The first coast is the foam: half of its line of 12 shows outside the sand that is then laid
 * over it.
 */
const strand = (sand: string) =>
  path(coast, '#ffffff', outlined('#ffffffb0', 12)) +
  path(coast, down(shade(sand, 0.45), sand)) +
  stroke('M60 356 q50 16 110 16 M250 378 q90 10 170 -4 M480 366 q60 -2 100 -18', '#ffffff99', 3);
/**
 * Lit from above: lighter at the top and darker at the foot. The outline has to be closed by the
 * caller.
 */
export const hill = (d: string, tone: string) => path(d, down(shade(tone, 0.25), tone, deep(tone, 0.35)));

export const coral = (x: number, y: number, s: number, tone: string) => {
  const twigs =
    'M0 0 V-46 M0 -14 Q-24 -18 -24 -48 M0 -22 Q22 -26 24 -58 M-22 -30 L-38 -40 M18 -36 L38 -42 M0 -40 L-8 -66';
  // The same twigs twice, first 12 wide and dark, then 8 wide in the tone, which leaves a dark rim
  // of 2 on either side.
  return standing(x, y, s, oval(0, 2, 28, 5, '#ffffff99') + stroke(twigs, deep(tone), 12) + stroke(twigs, tone, 8));
};

/**
 * The pink rock is an arch: its outline turns back at 318 and 196, so what lies behind shows
 * through the opening. What follows the beach stands on or before it, and the pier is painted
 * ahead of the two huts that stand over it.
 */
const coralIsland = (beach: string) =>
  hill('M300 300 Q350 150 430 142 Q510 150 570 304Z', '#4fc9a8') +
  path(
    'M110 304 Q112 130 220 92 Q330 62 376 170 Q396 230 410 304 H318 Q316 190 254 186 Q196 192 196 304Z',
    down('#ffc9c0', '#f57f9f', '#b8508f'),
  ) +
  stroke('M132 230 l44 -8 M150 172 l50 -16 M324 176 l42 12 M338 240 l48 8 M240 140 l60 -4', '#ffffff4d', 5) +
  path(
    'M150 140 Q190 84 262 80 Q330 82 358 138 Q330 120 316 134 Q296 108 268 122 Q240 104 216 128 Q186 116 150 140Z',
    down('#9af0a0', '#35b878'),
  ) +
  palm(246, 96, 0.48, -1) +
  palm(280, 96, 0.4) +
  beach +
  bush(170, 304, 0.9) +
  bush(384, 302, 1) +
  palm(130, 312, 1, -1) +
  palm(430, 304, 0.95) +
  parasol(250, 326, 0.9, '#ff5f8f') +
  parasol(330, 336, 0.9, '#3fc1ff') +
  stroke('M380 338 L470 346 L590 330', '#a8642f', 8) +
  hut(574, 350, 0.85) +
  hut(478, 370, 1.05) +
  coral(206, 380, 0.75, '#ff6f8f') +
  coral(250, 388, 0.5, '#ffb04a') +
  coral(394, 390, 0.55, '#c48bff');

/**
 * The beach covers the foot of the waterfall from about 282 down, while the pool, laid over the
 * beach, starts at 288. The row of foam reaches up to 278 and hides the seam between them, so it
 * has to come after both.
 */
const palmIsland = (beach: string) =>
  cloud(440, 128, 0.7) +
  hill('M330 300 Q390 130 446 116 Q500 130 572 304Z', '#3fb8a0') +
  hill('M110 304 Q190 200 236 76 Q268 22 304 70 Q360 200 440 304Z', '#4fcf7f') +
  path('M272 44 Q292 48 304 70 Q360 200 440 304 H320 Q300 160 272 44Z', '#12604a33') +
  path('M240 142 Q264 128 290 142 L308 296 H222Z', down('#8a7fa8', '#5a4f88')) +
  path('M252 140 Q264 134 278 140 L292 296 H238Z', across('#9fe8ff', '#ffffff', '#7fd4ff')) +
  stroke('M258 160 l-4 60 M272 190 l4 70 M250 240 l-2 40', '#4fb8f0', 2.5) +
  bush(232, 154, 0.55) +
  bush(298, 152, 0.55) +
  beach +
  oval(266, 302, 70, 14, down('#c9f8ff', '#4fd4e8')) +
  all(5, i => circle(236 + i * 15, 294 - (i % 2) * 5, 11, '#ffffffe6')) +
  bush(180, 306, 1) +
  bush(350, 304, 0.9, '#35b878', '#ffb82e') +
  palm(168, 316, 0.8, -1) +
  palm(108, 326, 1.1, -1) +
  palm(500, 306, 1.25) +
  hut(444, 330, 1.3) +
  palm(552, 330, 0.8) +
  lights(316, 262, 400, 256, 12, 5) +
  stroke('M316 260 V338', '#8a5230', 4) +
  parasol(222, 344, 0.85, '#ff9f3d') +
  ['#ff5f8f', '#3fc1ff', '#ffd45a']
    .map((tone, i) => oval(346 + i * 15, 322, 6, 24, tone, outlined('#fff', 2)))
    .join('') +
  rock(560, 372, 0.7);

/**
 * Drawn around the middle of its foot. The dome comes first, so that wall and cornice cover its
 * lower edge; without it the roof is flat. Of the three openings the middle one is 34 high and
 * reaches the ground as a door.
 */
const villa = (x: number, y: number, s: number, isDomed = true) =>
  standing(
    x,
    y,
    s,
    (isDomed
      ? path('M-25 -48 A25 27 0 0 1 25 -48Z', across('#7fb8ff', '#2f4fd0')) + circle(0, -78, 4, '#ffd45a')
      : '') +
      rect(-34, -48, 68, 48, across('#ffffff', '#d9d0f5'), 4) +
      rect(-37, -51, 74, 6, '#ffffff', 3) +
      lampGlow(0, -22, 36) +
      all(3, i => rect(-24 + i * 18, -34, 12, i === 1 ? 34 : 18, down('#fff0a8', '#ffa83d'), 6)),
  );

/**
 * The crescent lies between an arc of radius 84 and one of 70 through the same two tips. These are
 * about 135 apart, so the inner radius can't go below 68 without the arc being enlarged. The
 * stairs sway by a sine and end at 291.5, and the carpet takes over from 290, after the beach, so
 * that the way down has no break.
 */
const moonIsland = (beach: string) =>
  lampGlow(430, 112, 112, '#fff3c9') +
  path('M446 28 A84 84 0 1 0 512 146 A70 70 0 0 1 446 28Z', down('#fffdf0', '#ffd76a')) +
  [130, 190, 540, 580].map((x, i) => sparkle(x, [120, 56, 70, 170][i], 10 + (i % 2) * 5)).join('') +
  path(
    'M96 304 L128 240 L186 230 L198 178 L246 168 L256 126 H352 L372 186 L426 196 L440 246 L516 254 L556 306Z',
    down('#b8a0f0', '#7a5fd0', '#4a3a9a'),
  ) +
  path('M352 126 L372 186 L426 196 L440 246 L516 254 L556 306 H380 L340 210Z', '#2a1a6a33') +
  villa(304, 130, 1.15) +
  villa(236, 186, 0.85, false) +
  villa(384, 204, 0.9) +
  villa(170, 248, 0.85) +
  villa(474, 262, 0.8, false) +
  all(12, i => rect(292 - i * 1.5 + Math.sin(i / 2) * 12, 134 + i * 13.5, 26 + i * 2, 9, '#f3eaff', 3)) +
  beach +
  path('M292 290 h44 l22 66 h-80Z', down('#a98bff', '#7646ff'), outlined('#ffd45a', 2)) +
  [176, 244, 396, 464].map((x, i) => parasol(x, 334 + (i % 3 ? 10 : 0), 0.7, i % 2 ? '#ff7fb0' : '#5f7fe8')).join('') +
  villa(236, 300, 1, false) +
  villa(396, 304, 1.05) +
  [200, 344, 440, 128].map((x, i) => bush(x, [196, 140, 214, 304][i], 0.55, '#e05fc0', '#ffffff')).join('') +
  palm(104, 322, 0.85, -1, '#3fb8b8') +
  palm(526, 322, 0.95, 1, '#3fb8b8') +
  lights(96, 258, 292, 276, 26, 9) +
  lights(336, 276, 536, 250, 26, 9) +
  all(6, i => {
    // The remainder scatters the heights without chance: 372, 379, 386, 377, 384 and 375 from left
    // to right.
    const [x, y] = [150 + i * 74, 372 + ((i * 7) % 16)];
    return lampGlow(x, y - 6, 22) + rect(x - 6, y - 14, 12, 14, down('#fffbe0', '#ff9f5a'), 3);
  });

/**
 * Placed by its foot. The flame starts 2 below the top of the stick and is painted after it, so
 * that no gap shows.
 */
const torch = (x: number, y: number) =>
  stroke(`M${x} ${y} v-44`, '#6b3a1a', 4) +
  lampGlow(x, y - 54, 24, '#ffb04a') +
  path(`M${x} ${y - 42} q-14 -8 0 -28 q14 20 0 28Z`, down('#fff3a0', '#ff6a2f'));

/**
 * The crater is 100 wide, just as the flat top of the cone from 270 to 370, and comes after the
 * lava to cover the straight edge of both. Cone, shadow, lava and crater share the height 108 and
 * have to move together. The steam comes after the pool, from which it rises.
 */
const volcanoIsland = (beach: string) =>
  cloud(400, 44, 0.75, '#f5d9e8') +
  cloud(346, 74, 0.5, '#ffe4d0') +
  lampGlow(320, 106, 104, '#ff8f4a') +
  path('M90 304 Q230 240 270 108 H370 Q410 240 560 304Z', down('#a8607f', '#6b4078', '#3f3068')) +
  path('M340 108 H370 Q410 240 560 304 H400 Q350 220 340 108Z', '#1f104033') +
  path(
    'M270 108 H370 L380 140 Q366 128 362 160 Q366 200 352 200 Q340 196 342 146 Q330 130 324 170 Q326 250 308 252 Q294 246 302 170 Q298 132 286 152 Q274 190 260 182 Q256 160 270 108Z',
    down('#ffe45a', '#ff7a2f 40', '#e0305a'),
  ) +
  oval(320, 108, 50, 10, radial('#fffbd0', '#ffb02e'), outlined('#c9405a', 3)) +
  all(7, i => circle(272 + i * 16, 78 - ((i * 23) % 44), 3 + (i % 3), '#ffd45a')) +
  hill('M80 306 Q140 226 220 262 Q260 280 280 306Z', '#3fb878') +
  hill('M370 306 Q440 226 500 256 Q550 276 570 308Z', '#3fb878') +
  beach +
  oval(310, 324, 88, 22, '#6b5a8a') +
  oval(310, 321, 78, 16, down('#d9fff8', '#4fe0e0')) +
  blur(
    3,
    all(3, i => stroke(`M${276 + i * 34} 316 q-12 -14 0 -26 t0 -26`, '#ffffffb0', 7)),
  ) +
  palm(118, 322, 0.95, -1) +
  palm(528, 318, 1) +
  hut(466, 330, 1.05) +
  bush(176, 318, 0.8, '#35b878', '#ff5470') +
  torch(212, 340) +
  torch(404, 348) +
  rock(150, 376, 0.8, '#6b5a8a') +
  rock(520, 378, 0.6, '#6b5a8a');

/** Its scenery stands behind and on the beach that it is given. */
export interface Isle {
  /**
   * Has to put the beach into what it returns, between the things behind and those upon it; nobody
   * else paints it.
   */
  scenery(beach: string): string;
  sand: string;
  /**
   * Six hex digits, as the lagoon adds the opacity to it. Left out, the lagoon's own default
   * applies.
   */
  water?: string;
}

/**
 * The order gives the numbers: coral is 1, palm 2, moon 3 and volcano 4. The jetty asks for island
 * 2, so another order would change its view as well.
 */
export const isles = {
  coral: { scenery: coralIsland, sand: '#ffc9b8' },
  palm: { scenery: palmIsland, sand: '#ffdc96' },
  moon: { scenery: moonIsland, sand: '#ffe0d0', water: '#b8c8ff' },
  volcano: { scenery: volcanoIsland, sand: '#d9a890' },
};

/** From 1. */
export function island(n: number) {
  // Typed as Isle, so that the water can be read from islands that leave it out. Within this
  // function the name hides the imported helper.
  const all: Isle[] = Object.values(isles);
  // Numbers beyond the last start over: with four islands, 5 gives the first again. The number has
  // to be at least 1, since 0 would lead to index -1, where there is nothing.
  const { scenery, sand, water } = all[(n - 1) % all.length];
  // The lagoon lies under everything else; the finished beach is handed to the scenery, which
  // decides what comes before and after it.
  return drawing(640, 400, lagoon(water) + scenery(strand(sand)));
}
