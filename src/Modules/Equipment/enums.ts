/** The slots of the equipment; two more names for them stand in `EquipmentPart`. */
export enum EnumEquipPart {
  None = 0,
  Clothes = 1,
  Pants = 2,
  Shoes = 3,
  Ornament = 4,
  Fitting = 5,
  Device = 6,
  VOICE_CHANGER = 7,
  INTELLIGENT_SOFT = 8,
  Max = 9,
}

/** The pages of the equipment screen. */
export enum EnumViewType {
  None = 0,
  Equip = 1,
  Maintain = 2,
  Gemstone = 3,
  EquipCompose = 4,
  EquipRefine = 5,
  DeviceStageUp = 6,
  DeviceStarUp = 7,
  EquipFresh = 8,
  EquipForge = 9,
  MaxIndex = 10,
}

/** What the bonuses for the whole equipment count. */
export enum EnumTotleAttrViewType {
  None = 0,
  Maintain = 1,
  Gemstone = 2,
  Refine = 3,
}

/** The parts whose pieces make up the suit of a stage. */
export const suitParts = [1, 2, 3, 4, 5];

/** All parts but the software. */
export const hardwareParts = [1, 2, 3, 4, 5, 6];

/** From this level on the player is asked before money raises a chip. */
export const dearChipLevel = 5;

/** Whether a part can be maintained. */
export enum MaintainCheck {
  Possible = 0,
  LacksMaterials = 1,
  LacksFunds = 2,
  AtCap = 3,
}

/** The sections of a tip. */
export enum EnumEquipTipAttr {
  None = 0,
  BaseAttr = 1,
  AddAttr = 2,
  StoneAttr = 3,
  SuitAttr = 4,
  Des = 5,
  Max = 6,
}
