/** The cells of the lists of gifts. */
import type { Label, SkeletonPlayer, Sprite } from '../../../engine';
import { BaseItemRender } from '../../../Manager/BaseItemRender';
import type * as ui from '../../../ui';
import { GoodsType } from '../../Common/enums';
import type { live_gift } from '../../Config/Tables';
import { heldOf } from '../../Package/heldOf';
import { room } from '../WebCastManager';
import { showGiftIcon } from './giftPictures';

const moneyIcons: Record<number, string> = {
  [GoodsType.BidDiamond]: 'Common/token_diamond_b.png',
  [GoodsType.Diamond]: 'Common/token_diamond.png',
};

type ChoiceCell = Sprite & { giftName: Label; numTxt: Label; effView: SkeletonPlayer; selectImg: Sprite };

/** A gift that can be chosen, and then comes to life. */
abstract class GiftChoice<Cell extends ChoiceCell> extends BaseItemRender<Cell> {
  index = 0;
  cfg: live_gift | null = null;

  override SetData(gift: live_gift | null, index: number, isSelected = false) {
    const { giftName, effView } = this.nodeItem;
    this.index = index;
    this.cfg = gift;
    this.nodeItem.visible = !!gift;
    if (!gift) return;
    giftName.text = gift.name;
    this.showNumber(gift);
    if (effView.url !== gift.icon_effects) effView.load(gift.icon_effects, () => this.playLoop());
    this.setSelect(isSelected);
  }

  setSelect(isSelected: boolean) {
    this.nodeItem.selectImg.visible = isSelected;
    this.playLoop();
  }

  protected abstract showNumber(gift: live_gift): void;

  private playLoop() {
    const { effView, selectImg } = this.nodeItem;
    effView.play(selectImg.visible ? 'open' : 'idle');
  }
}

export class ShopGiftItemRender extends GiftChoice<ui.WebCast.Panel_GiveGiftUI.giftList> {
  protected override showNumber({ consume: [price] }: live_gift) {
    const { numTxt, moneyIcon } = this.nodeItem;
    numTxt.text = String(price?.[1] ?? 0);
    moneyIcon.skin = moneyIcons[price?.[0]] ?? moneyIcon.skin;
  }
}

export class BagGiftItemRender extends GiftChoice<ui.WebCast.Panel_GiveGiftUI.bagList> {
  protected override showNumber({ id }: live_gift) {
    this.nodeItem.numTxt.text = `拥有数量：${heldOf(id)}`;
  }
}

type WorthCell = ui.WebCast.Panel_WebCastDetailUI.giftList;

/** A gift that the own room can receive: what it is worth, and from which level on. */
export class WebCastDetailGiftItem extends BaseItemRender<WorthCell> {
  cfg: live_gift | null = null;

  override SetData(gift: live_gift | null) {
    const cell = this.nodeItem;
    cell.visible = !!gift;
    if (!gift) return;
    const isLocked = room().webCastLv < gift.unlock_lv;
    this.cfg = gift;
    cell.giftName.text = gift.name;
    cell.valueTxt.text = `贡献值：${gift.contribute}`;
    cell.unlockTxt.text = isLocked ? `直播等级${gift.unlock_lv}级解锁` : '';
    cell.lockImg.visible = isLocked;
    showGiftIcon(gift.id, cell.giftIcon);
  }
}
