import { bus, getInstance } from '../../../Common';
import { BaseItemRender, type ListOf } from '../../../Manager/BaseItemRender';
import * as ui from '../../../ui';
import { FriendManager, friends } from '../FriendManager';
import { FriendModel } from '../FriendModel';
import { ApplyItemRender } from './personRows';

/** Those who want to be the player's friends. */
export class ApplyListView extends ui.Friend.Panel_ApplyListUI {
  declare applyList: ListOf<ApplyItemRender>;

  override onInit() {
    this.btnClose.on('click', this, this.close, [true]);
    this.allAgreeBtn.on('click', this, this.onClickAgreeAll);
    this.allRefuseBtn.on('click', this, this.onClickDenyAll);
    BaseItemRender.setListHandler(this.applyList, ApplyItemRender);
    bus().on(FriendManager.EventApplyListUpdate, this, this.updateView);
  }

  override onShow() {
    getInstance(FriendModel).getApplyListInfo();
    this.updateView();
  }

  private onClickAgreeAll() {
    if (friends().hasApply()) getInstance(FriendModel).agreeAll();
  }

  private onClickDenyAll() {
    if (friends().hasApply()) getInstance(FriendModel).denyAll();
  }

  private updateView() {
    this.applyList.array = friends().getApplyList();
    this.visitor.visible = friends().hasApply();
    this.allAgreeBtn.gray = this.allRefuseBtn.gray = this.nobodyWaits.visible = !friends().hasApply();
  }
}
