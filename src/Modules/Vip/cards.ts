/** Rows of `vip_card`. */
export enum VipCard {
  Super = 3,
  /** VIP 1, for free. */
  Trial = 4,
  /** No screen offers it. */
  SecondTrial = 5,
}

/** From this VIP level on a player has super VIP, and may give it to a friend. */
export const superLevel = 4;

/** From this role level on a player may ask the world for super VIP. */
export const askingLevel = 50;

/** Experience is counted in hundredths of the points that the player sees. */
export const expPerPoint = 100;

/** What super VIP costs as a present, in diamonds. */
export const presentPrice = 888;

/** The picture of the card of a VIP level. */
export const cardFace = (level: number) => `res/Image/Vip/card_${level}.png` as const;
