import { getInstance } from '../../../Common';
import type { Label, Sprite } from '../../../engine';
import { ConfigManager } from '../../Config/ConfigManager';

/** The nodes of the kit's `VipOffer`. */
type Badges = Record<'img_arrow' | 'box_curVip' | 'box_nextVip', Sprite> & Record<'curVipTxt' | 'nextVipTxt', Label>;

/** The player's VIP level beside a better one; it stands alone when there is none. */
export function showVipLevels(view: Badges, leftVip: number, rightVip: number) {
  const hasNext = !!getInstance(ConfigManager).GetConfigByIdAync('vip', rightVip, 'level', false);
  view.img_arrow.visible = view.box_nextVip.visible = hasNext;
  view.box_curVip.x = hasNext ? 112 : 255;
  view.curVipTxt.text = `V${leftVip}`;
  view.nextVipTxt.text = `V${rightVip}`;
}
