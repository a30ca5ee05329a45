import { Sex } from '../Common/enums';
import { Global } from '../Common/Global';
import type { gift_level, gift_seven } from '../Config/Tables';

/** What a gift holds for the player's sex. */
export const itemsOf = ({ items_boy, items_girl }: gift_level | gift_seven) =>
  Global.role_base.sex === Sex.girl ? items_girl : items_boy;
