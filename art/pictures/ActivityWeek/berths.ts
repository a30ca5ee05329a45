/** Where the sea of the cruise begins on the stage. */
export const seaTop = 424;

/** The middles of the twenty rafts on the stage: from the goal up the left side, and round. */
export const berths: [x: number, y: number][] = [
  [104, 1066],
  [74, 950],
  [92, 848],
  [70, 746],
  [86, 644],
  [104, 540],
  [218, 512],
  [340, 530],
  [462, 506],
  [584, 528],
  [648, 612],
  [630, 708],
  [652, 804],
  [632, 900],
  [652, 996],
  [614, 1088],
  [512, 1066],
  [418, 1096],
  [322, 1068],
  [228, 1098],
];
