/** The live rooms of a battle, each half a screen wide, and their crowds. */
import { across, circle, down, drawing, icon, outlined, path, random, rect, stroke, text } from '../../drawing';
import { deep, type Gloss, gloss, shade } from '../../palette';
import { all, at, glow, mirrored, star } from '../../shapes';
import { bulb, fan, glitter, neon, podium } from '../../stage';

/**
 * The floor is the y at which the wall ends. The walls below are counted out to fill 360 by 560
 * exactly, and the height matches the seam between the rooms.
 */
const [width, height, floor] = [360, 780, 560];

/**
 * The legs leave the pole at y 584 and end at 628, below the floor line at 560, so the lamp
 * appears to stand in the room.
 */
const ringLight = (x: number) =>
  stroke(`M${x} 340 V610 m0 -26 l-26 44 m26 -44 l26 44`, '#241250', 6) +
  glow(x, 300, 84, '#fff6d0', 0.6) +
  circle(x, 300, 38, 'none', outlined('#fffdf2', 12)) +
  rect(x - 10, 282, 20, 36, '#241250', 4);

/**
 * Here y is the top of the board. The things are 44 high but start 42 above it, and the board,
 * painted after them, covers the last 2 so that they don't float. Two things at x 264 give a board
 * from 260 to 352, still inside the room.
 */
const shelf = (x: number, y: number, things: string[]) =>
  all(things.length, i => icon(things[i], x + 2 + i * 42, y - 42, 44)) +
  rect(x - 4, y, things.length * 42 + 12, 9, down('#ffffff', '#d9c6ff'), 4) +
  rect(x, y + 9, things.length * 42 + 4, 22, down('#ffe9a059', '#ffe9a000'));

/**
 * The heights of the bulbs are listed by hand to follow the sagging cord, so a new curve needs new
 * heights. Only the left four are given; the one at x 22 has its twin at 338.
 */
const garland = () =>
  stroke('M-10 14 Q90 84 180 24 Q270 84 370 14', '#241250', 2) +
  mirrored(
    180,
    all(4, i => bulb(22 + i * 42, [38, 54, 56, 46][i], 5)),
  );

/**
 * The neon path retraces the pill behind it, from x 96 to 264. The size is fixed and doesn't grow
 * with the words, so they have to be short.
 */
const neonSign = (words: string, tone: string) =>
  glow(180, 130, 130, tone, 0.5) +
  rect(96, 96, 168, 64, '#24125099', 32) +
  neon('M128 96 H232 a32 32 0 0 1 0 64 H128 a32 32 0 0 1 0 -64Z', tone, 4) +
  text(180, 140, words, 32, '#ffffff', { rim: tone, rimWidth: 4 });

function room(tone: string, wall: string, furniture: string) {
  // The order makes the depth: the floor covers whatever of the wall hangs below y 560, the
  // furniture stands on that floor, and the podium comes in front of it.
  return drawing(
    width,
    height,
    rect(0, 0, width, floor, down(deep(tone, 0.85), deep(tone, 0.45), deep(tone, 0.1))) +
      wall +
      glow(180, 400, 230, shade(tone, 0.6), 0.55) +
      glitter(tone, 12, 60, 520, width) +
      rect(0, floor, width, height - floor, down(deep(tone, 0.5), '#1c1040')) +
      neon(`M0 ${floor} H${width}`, shade(tone, 0.4), 4) +
      furniture +
      podium(180, 650, 128, tone),
  );
}

/**
 * Six columns of 60 and eight rows of 70 fill the wall. With an even number of columns, i % 2
 * alone would give upright stripes, so the row is added: pad 0 gives 0 and is dark, pad 6 below it
 * gives 7 and is light.
 */
const foam = () =>
  all(48, i =>
    rect(
      (i % 6) * 60 + 4,
      Math.floor(i / 6) * 70 + 4,
      52,
      62,
      (i + Math.floor(i / 6)) % 2 ? '#ffffff14' : '#15083321',
      8,
    ),
  );

/** A player's studio, in the colour of its side. */
export function studio(side: Gloss) {
  const [light, tone] = gloss[side];
  const isOwn = side === 'rose';
  // Lamp and shelves swap places with the side, so that the two studios mirror each other: the
  // lamp is 50 from the left edge in rose and 50 from the right edge in sky.
  const [lampX, shelfX] = isOwn ? [50, 264] : [310, 8];
  return room(
    tone,
    foam() + garland() + neonSign('ON AIR', light),
    shelf(shelfX, 280, isOwn ? ['trophy', 'teddy-bear'] : ['video-game', 'headphone']) +
      shelf(shelfX, 390, isOwn ? ['wrapped-gift', 'tulip'] : ['cactus', 'rocket']) +
      icon(isOwn ? 'potted-plant' : 'guitar', shelfX - 12, 480, 110) +
      ringLight(lampX),
  );
}

/**
 * The folds are 30 wide at steps of 24, so they overlap without gaps. They gather at y 400, where
 * examHall lays its gold tie, and end 20 below the floor line.
 */
const drape = () =>
  all(4, i =>
    path(
      `M${66 - i * 24} 0 h30 Q${90 - i * 22} 330 ${40 - i * 12} 400 L${52 - i * 14} 580 h-30 Q${50 - i * 22} 330 ${66 - i * 24} 0Z`,
      across('#14307a', '#3f8ff0', '#1a3f9a'),
    ),
  );

/** Where titles are tested. */
export const examHall = () =>
  room(
    '#4f7dff',
    all(12, i => at(180, 330, path('M0 0 L-40 -380 H40Z', down('#ffffff00', '#ffffff30')), 1, i * 30)) +
      star(180, 330, 150, '#ffd76a26', outlined('#fff1b8', 5)) +
      neonSign('晋升考核', '#ffc94d'),
    mirrored(180, drape() + rect(-4, 392, 52, 14, '#ffd76a', 7)) + garland(),
  );

/**
 * Seven bricks to a row, though six would span the width: odd rows are shifted left by 30 and
 * would otherwise leave a gap at the right.
 */
export const club = () =>
  room(
    '#22b8d5',
    all(98, i => rect((i % 7) * 60 - (Math.floor(i / 7) % 2) * 30, Math.floor(i / 7) * 40, 56, 36, '#ffffff12', 4)) +
      garland() +
      neonSign('CLUB', '#c9a2ff'),
    shelf(8, 290, ['cocktail-glass', 'hot-beverage']) +
      shelf(266, 290, ['saxophone', 'studio-microphone']) +
      icon('guitar', -8, 470, 120) +
      icon('drum', 262, 500, 100),
  );

/** High above the city, behind the billboards. */
export function loft() {
  const next = random('loft');
  // Each tower draws once for its top and then once for each of its twelve windows, lit or not.
  // All share one sequence, so an extra draw changes the towers after it.
  const tower = (i: number) => {
    // With draws from 0 to 1 the top lies between 250 and 420. The lowest windows end 109 beneath
    // it, at 529 at most, and so stay above the floor.
    const top = 250 + next() * 170;
    const lit = all(12, n =>
      next() < 0.6 ? rect(i * 46 + 6 + (n % 3) * 12, top + 12 + Math.floor(n / 3) * 28, 7, 13, '#ffe9a0cc') : '',
    );
    return rect(i * 46, top, 42, floor - top, '#1d2a78') + lit;
  };
  return room(
    gloss.sky[1],
    circle(300, 210, 24, '#fff6d0') +
      all(8, tower) +
      stroke('M120 0 V560 M240 0 V560 M0 190 H360', '#b8c9f059', 5) +
      neonSign('HOT', '#ffc94d'),
    ringLight(310) + icon('potted-plant', -6, 480, 110),
  );
}

/** Fans from behind, all in one side's colours; the second row is nearer. */
export function fans(side: Gloss, row: number) {
  // The seed holds both side and row, so that the four crowds don't look alike.
  const next = random(`${side} fans ${row}`);
  const [light, tone] = gloss[side];
  const dark = row === 1 ? deep(tone, 0.85) : '#1a0e3d';
  const crowd = all(8, i =>
    fan(i * 76 + row * 30 - 10, 126 + next() * 22, next, dark, row === 1 && i % 4 === 1, [light, tone, '#ffe27a']),
  );
  // The crowd is laid out 600 wide and shrunk by a third to 400. The strip at y 210 lands at 140
  // and closes the gaps between the bodies down to the lower edge.
  return drawing(400, 170, at(0, 0, crowd + rect(0, 210, 600, 50, dark), 2 / 3));
}
