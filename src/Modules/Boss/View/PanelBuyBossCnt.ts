/*
 * Lets the player gain a further chance at one type of banquet, by using an item or by buying. The
 * held count follows the bag's update event. Using an item leaves the panel open, so several can
 * be used in a row; buying closes it.
 */
import { bus, getInstance, StringUtil } from '../../../Common';
import * as ui from '../../../ui';
import { CommonEnum } from '../../Common/CommonEnum';
import { readable } from '../../Common/texts/showText';
import { heldOf } from '../../Package/heldOf';
import { bag } from '../../Package/PackageManager';
import { CommonItem } from '../../Package/View/CommonItem';
import { Tips } from '../../TipAlert/Tips';
import { banquets } from '../BossManager';
import { BossModel } from '../BossModel';
import type { BanquetType } from '../enums';

/** One more chance for today: for an item from the bag, or for diamonds. */
export class PanelBuyBossCnt extends ui.Boss.Panel_BuyBossCntUI {
  override onInit(type: BanquetType, itemId: number) {
    const goods = bag().GetGeneralBaseCfg(itemId);
    // An item without a configuration closes the panel before a handler or listener is set.
    if (!goods) return this.close();
    const kind = readable(`<#22df53>${banquets().getBanquetNameByType(type) ?? ''}</>`, this.txt_desc.color);
    const item = `<${CommonEnum.chatColor(goods.color)}>${goods.name}</>`;
    this.txt_desc.innerHTML = StringUtil.Str2ColorCode(
      `使用${item}<br>增加一次${kind}的合作机会<br>增加的次数今日结束不会保留`,
    );
    this.itemNode.addChild(new CommonItem()).SetData(itemId);

    const refreshCnt = () => {
      this.txt_leftCnt.text = String(heldOf(itemId));
    };
    refreshCnt();
    bus().on(CommonEnum.EventKey_PackageItem, this, refreshCnt);
    this.btn_use.on('click', this, () => use(type, itemId));
    this.btn_close.on('click', this, () => this.close());
    this.btn_buy.on('click', this, () => {
      banquets().buyBossCnt(type);
      this.close();
    });
  }
}

function use(type: BanquetType, itemId: number) {
  // The bag is asked at the click, so an item used up since opening ends in the tip.
  const stack = bag().GetOnePackGoodByTypeId(itemId)?.m_pgoods;
  if (!stack) return Tips.ShowTip('道具不足');
  bag().UseItem(itemId, stack.id, 1);
  // The list request follows the use, so that its answer can count the new chance.
  getInstance(BossModel).getBanquetListTos(type);
}
