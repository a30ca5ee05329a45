import { bus, getInstance } from '../../../Common';
import { BaseItemRender, type ListOf } from '../../../Manager/BaseItemRender';
import * as ui from '../../../ui';
import { CommonEnum } from '../../Common/CommonEnum';
import { Tips } from '../../TipAlert/Tips';
import { slots } from '../BillboardManager';
import { BillboardModel } from '../BillboardModel';
import { SlotAward } from '../enums';
import { BillboardAwardItem } from './BillboardAwardItem';

/** What the player's slots have yielded: the one held now, and those lost or left. */
export class BillboardAwardView extends ui.Billboard.Panel_BillboardAwardUI {
  declare myList: ListOf<BillboardAwardItem>;

  override onInit() {
    this.btn_close.on('click', this, this.close, [true]);
    this.getAllBtn.on('click', this, this.claimAll);
    BaseItemRender.setListHandler(this.myList, BillboardAwardItem);
    this.myList.array = [];
  }

  override onShow() {
    bus().on(CommonEnum.EventKey_BillboardGetAwardList, this, this.showEntries);
    bus().on(CommonEnum.EventKey_BillboardGetAward, this, this.showEntries);
    getInstance(BillboardModel).m_occupy_award_tos();
    // The slot that is held goes on yielding.
    this.timer.every(1000, this, () => this.myList.refresh());
  }

  private showEntries() {
    const entries = slots().nowOccupyAward;
    this.myList.array = entries;
    this.empty.visible = !entries.length;
    this.getAllBtn.gray = !slots().hasPastAward;
  }

  private claimAll() {
    const entries = this.myList.array;
    if (!entries.length) Tips.ShowTip('当前没有奖励可领取');
    else if (entries.length === 1 && entries[0].type === SlotAward.held) Tips.ShowTip('请到我的推荐位领取奖励');
    else getInstance(BillboardModel).m_occupy_pick_tos(SlotAward.allPast, 0);
  }
}
