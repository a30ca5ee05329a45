/** The terms of trade, which the server holds to as well. */

/** Seconds for which a listing is on sale. */
const term = 86400;

export const listingsPerPage = 20;
/** Of a whole listing, in diamonds. */
export const priceRange = { least: 2, most: 99999 };
export const passwordLength = 4;
/** The VIP level from which a seller may set a password. */
export const passwordVip = 3;

export const endOf = (listing: { ctime: number }) => listing.ctime + term;
export const saleSlots = (vip: number) => (vip < 4 ? 4 : 6);

/** What a filter or the price order is while it isn't set. */
export const noLimit = -1;

/** Whether a category, such as 13, lies in a class, such as 10. */
export const isInClass = (category: number, marketClass: number) =>
  category > marketClass && category < marketClass + 10;
