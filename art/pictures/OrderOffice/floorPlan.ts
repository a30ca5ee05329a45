/** What the office's layout and its drawings agree on. Seen from the middle of the floor's front edge. */

/** Where the employees' feet are. */
export const floorsY = [-138, -306, -474];

export const office = {
  floorTop: -240,
  productY: -250,
  /** From the top of their pictures down to where one stands on them. */
  liftTop: 40,
  platformTop: 176,
  arm: { x: 120, y: -110 },
};
