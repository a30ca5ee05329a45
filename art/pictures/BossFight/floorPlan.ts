/** Where everybody stands in the ballroom, for its picture and its layout. The screen shows x 180 to 900. */
type Spot = { x: number; y: number };

export const room = { width: 1080, height: 1600 };

/** The boss, and the role that holds it. */
export const usual = { boss: { x: 540, y: 640 }, holder: { x: 785, y: 660 } };
export const inGuild = { boss: { x: 540, y: 625 }, holder: { x: 785, y: 650 } };
export type Stand = typeof usual;

/** Places 1 to 4. */
export const places: Spot[] = [
  { x: 295, y: 1005 },
  { x: 462, y: 1030 },
  { x: 629, y: 1030 },
  { x: 795, y: 1015 },
];

export const entrances = { left: { x: 40, y: 960 }, right: { x: 1040, y: 1000 }, bottom: { x: 540, y: 1480 } };
