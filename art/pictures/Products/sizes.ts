/** The measures that the yard's drawings share with its layouts. Frames are given from the middle of their lot. */

export interface Frame {
  x: number;
  y: number;
  width: number;
  height: number;
}

const frame = (x: number, y: number, width: number, height: number): Frame => ({ x, y, width, height });

export const frames = {
  factory: frame(0, -236, 260, 300),
  factoryGround: frame(-150, -130, 410, 260),
  depot: frame(-260, -236, 280, 300),
  depotGround: frame(-260, -130, 440, 260),
  plot: frame(-20, -130, 280, 220),
  conveyor: frame(-70, -44, 124, 104),
  /** These are given from the middle of what stands on the ground. */
  box: frame(-20, -32, 40, 46),
  forklift: frame(-43, -68, 86, 94),
  truck: frame(-64, -64, 128, 128),
};

/** The walls of a factory; a depot is its mirror image. */
export const hall = { u: -10, v: -130, long: 120, deep: 110, front: -20 };
export const wallHeight = (size: number) => 60 + 13 * size;
export const door = { width: 36, height: 44, factory: 58, store: 12, purchase: 68, order: 12 };
export const belt = { u: 14, from: 62, height: 12 };
export const chimneys = (size: number) =>
  [92, 58, 24].slice(0, size).map((u, i) => ({ u, v: -138, h: wallHeight(size) + 56 - 6 * i }));

/** The middle of each office's foot, half its side, and its storeys. */
export const offices = {
  finincePart: { x: 34, y: 262, half: 25, storeys: 3 },
  cardEntrance: { x: 676, y: 232, half: 24, storeys: 2 },
  salesDepart: { x: 574, y: 222, half: 25, storeys: 3 },
  designDepart: { x: 464, y: 246, half: 26, storeys: 4 },
  analysisDepart: { x: 356, y: 274, half: 25, storeys: 4 },
  humanResource: { x: 250, y: 308, half: 26, storeys: 3 },
  company: { x: 122, y: 338, half: 35, storeys: 5 },
};
export type Office = keyof typeof offices;
export const storeyHeight = 24;

export function officeFrame(name: Office) {
  const { half, storeys } = offices[name];
  const above = Math.round(storeys * storeyHeight + 1.2 * half + 46);
  return frame(-2 * half - 8, -above, 4 * half + 16, above + Math.round(1.2 * half) + 8);
}
