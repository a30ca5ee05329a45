export enum EnumDepartType {
  None = 0,
  ProductionDepart = 1,
  PublicDepart = 2,
  DesignDepart = 3,
}

export const departTypes = [EnumDepartType.ProductionDepart, EnumDepartType.PublicDepart, EnumDepartType.DesignDepart];

/** The posts of a department, by their place in its chart. */
export enum EnumDepartPost {
  None = 0,
  DownLeft = 1,
  DownMid = 2,
  MidLeft = 3,
  DownRight = 4,
  MidRight = 5,
  Top = 6,
}

/** As the chart is read: from the top, and from the left. */
export const chartOrder = [
  EnumDepartPost.Top,
  EnumDepartPost.MidLeft,
  EnumDepartPost.MidRight,
  EnumDepartPost.DownLeft,
  EnumDepartPost.DownMid,
  EnumDepartPost.DownRight,
];
