import type { Label, Picture, Sprite } from '../../../engine';
import { cardFace } from '../../Vip/cards';
import { vipRow } from '../../Vip/vipRow';

/** The nodes of the kit's `VipOffer`. */
type Badges = Record<'img_arrow' | 'box_curVip' | 'box_nextVip', Sprite> &
  Record<'curVipCard' | 'nextVipCard', Picture> &
  Record<'curVipTxt' | 'nextVipTxt', Label>;

/** The player's VIP level beside a better one; it stands alone when there is none. */
export function showVipLevels(view: Badges, leftVip: number, rightVip: number) {
  const hasNext = !!vipRow(rightVip);
  view.img_arrow.visible = view.box_nextVip.visible = hasNext;
  view.box_curVip.x = hasNext ? 96 : 245;
  view.curVipCard.skin = cardFace(leftVip);
  if (hasNext) view.nextVipCard.skin = cardFace(rightVip);
  view.curVipTxt.text = `V${leftVip}`;
  view.nextVipTxt.text = `V${rightVip}`;
}
