/** The places in `ComposeConds`. */
export enum EnumComposeEquipCond {
  Stage = 0,
  Star = 1,
  Sex = 2,
  Part = 3,
  Max = 4,
}

/** What describes a piece to compose; empty while none is chosen. */
export type ComposeConds = [stage?: number, star?: number, sex?: number, part?: number];
