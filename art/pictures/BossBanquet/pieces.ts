/*
 * Builds the banquet pictures as strings of shapes joined with + and hands them to drawing with a
 * width and height. In each string the later shape covers the earlier one. Paints such as
 * deepBrass and shapes such as toast and ghostShip are made once on loading and shared, while the
 * exported functions draw afresh on each call. Shapes drawn around (0, 0), like the toast and the
 * bust, are put in place by a group's translate. Pictures with an on and an off state keep one
 * size for both, so swapping them moves nothing else.
 */
import { across, circle, down, drawing, group, outlined, oval, path, radial, rect, stroke, text } from '../../drawing';
import { fullFigure } from '../../figures/figure';
import type { Look } from '../../figures/look';
import { deep, gloss, shade } from '../../palette';
import { lampGlow } from '../../seaside';
import { all, sparkle } from '../../shapes';

const deepBrass = down('#fff0b0', '#ffc24a', '#e0902f');
const navy = '#1c1650';

/**
 * The full look from which both women are made; evening replaces part of it for the hostess.
 */
const greeter: Look = {
  hair: 'wavy',
  hairColor: '#8a4a3a',
  eye: '#3fa0b8',
  outfit: 'island',
  main: '#4fc3d8',
  accent: '#ff7fa8',
  mood: 'laugh',
  pose: 'wave',
  extra: 'flower',
};
/**
 * Spread after greeter, so these five fields win, while hairColor, eye, mood and pose stay the
 * greeter's. In the other order the gown would be lost.
 */
const evening: Partial<Look> = { hair: 'bun', outfit: 'gown', main: '#d83f6f', accent: '#ffe08a', extra: 'earrings' };
/**
 * The spread copies the figure before scale is set, so the object that fullFigure returned is left
 * as it was.
 */
export const guide = () => ({ ...fullFigure(greeter, false), scale: 0.75 });
export const hostess = () => ({ ...fullFigure({ ...greeter, ...evening }, false), scale: 0.75 });

/**
 * The bubble's body spans x 22 to 536 and y 8 to 72. Its tail points up and to the left, ending at
 * (3, 4), so words must start to the right of 22.
 */
export const speech = () =>
  drawing(
    540,
    76,
    path(
      'M46 8 H512 Q536 8 536 32 V48 Q536 72 512 72 H46 Q22 72 22 48 V34 L3 4 L32 12 Q38 8 46 8Z',
      down('#ffffff', '#fff0f7'),
      outlined('#ffb0d0', 3),
    ),
  );

/** The counter at which banquets are booked: a rail for their tabs, a bed for the guests, and a ledge for the buttons. */
export const counter = () =>
  drawing(
    720,
    540,
    rect(0, 0, 720, 540, down('#33279a', '#251a72 14', '#3a2a9a')) +
      rect(0, 0, 720, 6, deepBrass) +
      rect(0, 66, 720, 3, '#ffd98a66') +
      rect(368, 80, 338, 350, down('#150f45', '#1f1560'), 20, outlined('#8f7fe0', 2)) +
      path(`M0 446 ${'q22.5 -14 45 0 t45 0 '.repeat(8)} V540 H0Z`, down('#4f7fe8', '#2f3fb0')) +
      stroke(`M0 446 ${'q22.5 -14 45 0 t45 0 '.repeat(8)}`, '#b8e4ff', 3),
  );

/**
 * A tab that is off draws nothing yet still measures 158 by 60, so the row of tabs keeps its
 * spacing when the choice changes.
 */
export const banquetTab = (isOn: boolean) =>
  drawing(
    158,
    60,
    isOn ? rect(6, 5, 146, 50, deepBrass, 25, outlined('#fff6d9', 2)) + rect(20, 9, 118, 14, '#ffffff66', 7) : '',
  );

/**
 * The line is 2 wide in a canvas of 4, with a margin of 1 on both sides, and fades to nothing at
 * its top and bottom.
 */
export const divider = () => drawing(4, 28, rect(1, 0, 2, 28, down('#ffd98a00', '#ffd98a', '#ffd98a00')));

/** Hangs from the head of the screen. */
export const signboard = (isOn: boolean) =>
  drawing(
    176,
    60,
    stroke('M36 0 V12 M140 0 V12', '#ffe9b0', 4) +
      rect(
        6,
        8,
        164,
        50,
        isOn ? deepBrass : down('#4a3aa8', '#2f2280'),
        12,
        outlined(isOn ? '#fff6d9' : '#9a8ae0', 3),
      ) +
      [20, 156].map(x => circle(x, 33, 3, isOn ? '#b8681f' : '#9a8ae0')).join(''),
  );

/** Lies under an island's name. */
export const flourish = () =>
  drawing(
    440,
    36,
    [1, -1]
      .map(side =>
        group(
          `translate(220 18) scale(${side} 1)`,
          stroke('M24 2 q16 -14 32 0 t32 0 t32 0', '#fff0c0', 3.5) +
            rect(126, 0, 90, 3, across('#fff0c0', '#fff0c000')),
        ),
      )
      .join('') + sparkle(220, 18, 15, '#fff0c0'),
  );

/**
 * Mirrored about x = 24, the middle of the 48 wide canvas. Both states use this one outline, so
 * the heart doesn't jump when it is switched.
 */
const heartShape = 'M24 42 C-8 20 8 -4 24 13 C40 -4 56 20 24 42Z';
export const heart = (isOn: boolean) =>
  drawing(
    48,
    48,
    isOn
      ? path(heartShape, down('#ff8fb0', '#f0205f'), outlined('#ffffff', 3)) + oval(15, 16, 4, 3, '#ffffffaa')
      : path(heartShape, '#ffffff33', outlined('#ffffff', 3.5)),
  );

/**
 * Radius 42 plus half of the 2 wide outline reaches 43 of the 44 available, so the rim isn't cut
 * off.
 */
export const headBack = (tone: string) =>
  drawing(88, 88, circle(44, 44, 42, down(shade(tone, 0.5), tone), outlined(deep(tone, 0.2), 2)));

/**
 * Drawn around (0, 0). The large arc from (-8, 8) to (8, 8) runs over the top as the head, and the
 * curves on both sides of it are the shoulders.
 */
const bustShape = 'M-27 32 Q-26 10 -8 8 A17 19 0 1 1 8 8 Q26 10 27 32 Q0 44 -27 32Z';

/** A guest whose name isn't known yet. */
export const placeCard = (tone: string) =>
  drawing(
    344,
    110,
    rect(2, 2, 340, 106, across(deep(tone, 0.35), '#33279a'), 18, outlined('#8f7fe0', 2)) +
      circle(58, 55, 41, down(shade(tone, 0.5), tone), outlined('#ffd98a', 3)) +
      group('translate(58 56)', path(bustShape, navy) + text(0, 1, '?', 26, '#ffe9a0')) +
      sparkle(312, 26, 10, '#ffe9a0') +
      sparkle(294, 44, 5, '#ffe9a0'),
  );

/** Its bottom stands at (48, 80). */
export const present = (tone: string) =>
  rect(24, 44, 48, 36, across(tone, deep(tone)), 4) +
  rect(20, 34, 56, 14, shade(tone, 0.3), 4) +
  rect(43, 34, 10, 46, deepBrass) +
  path('M48 34 Q24 8 28 28 Q30 35 48 34 Q72 8 68 28 Q66 35 48 34Z', deepBrass);

/**
 * present is already centred on x = 48, the middle of this canvas, so it needs no translate. The
 * glow comes before it in order to shine from behind.
 */
export const gift = (tone: string) =>
  drawing(
    96,
    96,
    rect(2, 2, 92, 92, down('#33279a', '#251a72'), 18, outlined('#8f7fe0', 2)) +
      lampGlow(48, 50, 44, tone) +
      present(tone),
  );

/** Marks a place that nobody has taken. */
const vacancy = (x: number, y: number) =>
  circle(x, y, 30, down(gloss.mint[0], gloss.mint[1]), outlined('#ffffff', 4)) +
  stroke(`M${x - 13} ${y} h26 M${x} ${y - 13} v26`, '#ffffff', 7);
/**
 * The dash pattern is appended to what outlined returns, which works because that is attribute
 * text. The fill is the navy colour at 40% opacity.
 */
const ghost = (d: string) => path(d, '#1c165066', `${outlined('#ffffff', 3)} stroke-dasharray="9 7"`);

export const noMate = () =>
  drawing(
    160,
    320,
    ghost('M66 92 A42 46 0 1 1 94 92 Q126 98 132 180 L114 184 L136 312 Q80 322 24 312 L46 184 L28 180 Q34 98 66 92Z') +
      vacancy(80, 180),
  );

/**
 * Exported without a canvas, so that it can also be laid into another drawing; noShip adds the
 * canvas and the plus sign.
 */
export const ghostShip = ghost('M14 112 H56 L84 72 H112 L130 38 H196 L232 76 L258 106 L312 98 Q290 146 254 162 H34Z');
export const noShip = () => drawing(320, 170, ghostShip + vacancy(164, 108));

/**
 * The two arcs are half circles of radius 26 that bulge downwards as wheels, from y 140 to 166,
 * which still fits the height of 170.
 */
export const noCar = () =>
  drawing(
    320,
    170,
    ghost('M12 140 V106 L70 94 L116 54 H206 L254 96 L308 110 V140 H276 A26 26 0 0 1 224 140 H96 A26 26 0 0 1 44 140Z'),
  );

/** Behind a yacht in a list. */
export const berth = () =>
  drawing(
    260,
    140,
    rect(0, 0, 260, 140, down('#8fd0ff', '#ffe9dc 58', '#5fd0e8 59', '#1f7fd8'), 16) +
      circle(214, 34, 26, radial('#ffffff', '#fff3c9 50', '#fff3c900')) +
      all(6, i => rect(14 + i * 40, 96 + ((i * 13) % 36), 26, 2, '#ffffff77', 1)),
  );

/**
 * Transforms apply from right to left: the glass tilts, moves 44 left, and is then mirrored if
 * turn is negative. With turn 16 the rim leans towards the middle, and its near corner ends about
 * 2 short of x = 0. A turn of 0 would scale the glass to no width, so turn must be positive or
 * negative.
 */
const glass = (turn: number) =>
  group(
    `scale(${Math.sign(turn)} 1) translate(-44 0) rotate(${Math.abs(turn)})`,
    path('M-20 -84 H20 Q24 -14 0 -6 Q-24 -14 -20 -84Z', '#ffffff55', outlined('#ffffff', 3)) +
      path('M-18 -62 H18 Q19 -17 0 -10 Q-19 -17 -18 -62Z', down('#fff0a8', '#ffb02e')) +
      all(4, i => circle(-8 + i * 5, -22 - ((i * 17) % 32), 2, '#ffffff')) +
      stroke('M0 -6 V36 M-16 38 H16', '#ffffff', 4),
  );
/**
 * The sparkle sits where the two rims meet. The invitation shows this at full size and gives its
 * four middle sparkles a size of 0 to keep the space around the glasses free.
 */
export const toast = glass(16) + glass(-16) + sparkle(0, -96, 16, '#fff0a8');

/**
 * The toast reaches much further above its origin than below it, so the origin is set at y = 43
 * instead of 32 to make it look centred.
 */
export const toastBadge = () =>
  drawing(64, 64, circle(32, 32, 30, down('#8f6bf0', '#4a2fb8')) + group('translate(32 43) scale(.3)', toast));

/** The head of an invitation; the inviter's name stands on its lower edge. */
export const invitation = () =>
  drawing(
    532,
    240,
    rect(0, 0, 532, 240, down('#5a2fb8', navy), 20) +
      rect(8, 8, 516, 224, 'none', 14, outlined('#ffd98a', 2)) +
      lampGlow(266, 90, 88) +
      group('translate(266 132)', toast) +
      all(12, i => sparkle(40 + i * 41, 34 + ((i * 47) % 120), i > 3 && i < 8 ? 0 : 5 + (i % 3) * 4, '#ffe9a0')),
  );
