/** From this VIP level on a player may call others in for gifts. */
export const giftInvitationVip = 4;

/** So many of a gift go at once. */
export const mostGifts = 9999;
