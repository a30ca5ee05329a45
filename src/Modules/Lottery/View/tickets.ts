/** What the lottery's screens have in common. */
import { clock, type List, type Picture, type Sprite } from '../../../engine';
import { BaseItemRender } from '../../../Manager/BaseItemRender';
import { numberedChildren } from '../../Common/nodes/numberedChildren';
import { Tips } from '../../TipAlert/Tips';
import { closingTime, prizeLevels } from '../enums';
import { LotteryManager, lottery } from '../LotteryManager';

export type SignList = List<number, Picture>;

export const prizeName = (level: number) => LotteryManager.getLotteryAwardName(level) ?? '';
export const wonLevels = () => prizeLevels.filter(level => lottery().getPrizeByLevel(level));
export const signSkin = (id: number, isSelected = false) =>
  `Lottery/zodiac_${isSelected ? 'selected' : 'common'}_${id}.png`;

export function drawSigns(list: SignList) {
  BaseItemRender.setListHandler(list, (image, id) => {
    image.skin = signSkin(id);
  });
}

export const signsOn = (dial: Sprite) =>
  numberedChildren<Picture>(dial, 'img_item').map((image, index) => ({
    id: index + 1,
    image,
    mark: image.findChild<Picture>('img_flag'),
  }));

export const isOnSale = () => lottery().leftTime >= closingTime;

/** Tells the player when it is too late. */
export function checkOnSale() {
  if (!isOnSale()) Tips.ShowTip('本期彩票已停止购买');
  return isOnSale();
}

/** Lets a click through half a second after the last one that was accepted. */
export class ClickGuard {
  private acceptedAt = -Infinity;

  get passes() {
    return clock.now - this.acceptedAt >= 500;
  }

  accept() {
    this.acceptedAt = clock.now;
  }
}
