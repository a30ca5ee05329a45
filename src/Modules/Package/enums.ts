/** The buttons of tips; each is the row of `Package_TipBtns` with this id. */
export enum EnumTipBtnType {
  None = 0,
  Change = 1,
  Wear = 2,
  Recycle = 3,
  Compose = 4,
  Use = 5,
  Sell = 6,
  GetFrom = 7,
  MaxIndex = 8,
}

/** The kinds of tips. All below `Item_Tip` are of equipment. */
export enum EnumBtnsViewType {
  None = 0,
  Equip_WearTip = 1,
  Equip_NoWearGotBind = 2,
  Equip_NoWearGotNotBind = 3,
  Equip_NoGot = 4,
  Item_Tip = 20,
}

/** What `useType` of an item may say. */
export enum UseType {
  Direct = 1,
  Link = 2,
  Equipment = 3,
  OpenWithGold = 4,
  OpenWithBindDiamond = 5,
  OpenWithDiamond = 6,
  ChooseAward = 7,
  Rename = 8,
}
