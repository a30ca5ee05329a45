/** Where things stand in the hall and before its doors, for their pictures and their layouts. */

export const hall = { width: 2040, height: 1280 };
/** The feet of the bosses. */
export const booths = [0, 1, 2, 3, 4, 5].map(i => ({ x: 220 + 320 * i, y: 690 }));

/** From close by the screen shows x 423 to 1143 and y 579 to 1859. */
export const forecourt = { width: 1566, height: 2784 };
/** The tops of the four strips that it is painted in. */
export const strips = [0, 570, 1100, 1870, forecourt.height];
export const door = { width: 128, height: 300, x: 783, y: 830 };

/** The press on one side of the carpet, by their distance from its middle, the farthest first. */
export const press = [
  { x: 330, y: 1350 },
  { x: 440, y: 1370 },
  { x: 255, y: 1450 },
  { x: 350, y: 1475 },
  { x: 520, y: 1480 },
  { x: 285, y: 1590 },
  { x: 430, y: 1610 },
  { x: 610, y: 1590 },
];
