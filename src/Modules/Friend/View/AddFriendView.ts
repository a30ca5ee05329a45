import { bus, getInstance } from '../../../Common';
import { BaseItemRender, type ListOf } from '../../../Manager/BaseItemRender';
import * as ui from '../../../ui';
import { CommonEnum } from '../../Common/CommonEnum';
import type { p_friend_info } from '../../Net/Proto';
import { Tips } from '../../TipAlert/Tips';
import { FriendManager } from '../FriendManager';
import { FriendModel } from '../FriendModel';
import { AddFriendItemRender } from './personRows';

/** Recommends people, until the player searches for a name. */
export class AddFriendView extends ui.Friend.Panel_AddFriendUI {
  declare recommendList: ListOf<AddFriendItemRender>;
  declare searchList: ListOf<AddFriendItemRender>;
  private search = false;
  private recommendInfos: p_friend_info[] = [];
  private searchInfos: p_friend_info[] = [];

  override onInit() {
    this.btnClose.on('click', this, this.close, [true]);
    this.btnRecommend.on('click', this, this.onClickRecommend);
    this.btnSearch.on('click', this, this.onClickSearch);
    BaseItemRender.setListHandler(this.recommendList, AddFriendItemRender);
    BaseItemRender.setListHandler(this.searchList, AddFriendItemRender);

    bus().on(FriendManager.EventGetRecommendList, this, this.onGetRecommendList);
    bus().on(FriendManager.EventGetSearchList, this, this.onGetSearchList);
    // Sent after every list that arrives, those two included.
    bus().on(CommonEnum.Event_FriendUpdate, this, this.updateView);
    this.onClickRecommend();
  }

  override onShow() {
    this.updateView();
  }

  private onClickRecommend() {
    getInstance(FriendModel).recommend();
  }

  private onClickSearch() {
    const { text } = this.textInput;
    if (!text) return Tips.ShowTip('输入玩家名称搜索');
    this.search = true;
    getInstance(FriendModel).search(text);
  }

  private onGetRecommendList(list: p_friend_info[]) {
    this.recommendInfos = list;
  }

  private onGetSearchList(list: p_friend_info[]) {
    this.searchInfos = list;
  }

  private updateView() {
    this.recommendList.array = this.recommendInfos;
    this.searchList.array = this.searchInfos;
    this.recommendBox.visible = !this.search;
    this.searchBox.visible = this.search;
    this.emptySearchBox.visible = !this.searchInfos.length;
  }
}
