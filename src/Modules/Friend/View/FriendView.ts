import { bus, getInstance } from '../../../Common';
import { views } from '../../../Core/View/UIManager';
import { BaseItemRender, type ListOf } from '../../../Manager/BaseItemRender';
import * as ui from '../../../ui';
import type { p_friend_info } from '../../Net/Proto';
import { FriendManager, friends } from '../FriendManager';
import { FriendModel } from '../FriendModel';
import { AddFriendView } from './AddFriendView';
import { ApplyListView } from './ApplyListView';
import { BanItemRender, FriendItemRender } from './personRows';

enum Tab {
  Friends,
  BlackList,
}

const onlineFirst = (a: p_friend_info, b: p_friend_info) =>
  Number(b.is_online) - Number(a.is_online) || b.level - a.level || b.power - a.power;

/** The roof terrace where friends meet, and the black list. */
export class FriendView extends ui.Friend.Panel_FriendUI {
  declare friendList: ListOf<FriendItemRender>;
  declare banList: ListOf<BanItemRender>;
  private tab = Tab.Friends;

  override onInit() {
    this.btnClose.on('click', this, this.close, [true]);
    this.addBtn.on('click', this, () => views().popView(AddFriendView));
    this.applyBtn.on('click', this, () => views().popView(ApplyListView));
    this.allBtn.on('click', this, this.clickCancelAll);
    this.tabBar.selectHandler = tab => this.onChangeTab(tab);
    BaseItemRender.setListHandler(this.friendList, FriendItemRender);
    BaseItemRender.setListHandler(this.banList, BanItemRender);

    const { EventFriendListUpdate, EventGetNewMsg, EventBanListUpdate, EventApplyListUpdate } = FriendManager;
    for (const event of [EventFriendListUpdate, EventGetNewMsg, EventBanListUpdate]) {
      bus().on(event, this, this.updateView);
    }
    bus().on(EventApplyListUpdate, this, this.updateApplyRedPoint);
  }

  override onShow(tab?: Tab) {
    this.tab = tab || Tab.Friends;
    this.tabBar.selectedIndex = this.tab;
    friends().tryRefreshData();
    this.updateView();
    this.living.play(0, true);
  }

  override onHide() {
    this.living.stop();
  }

  private onChangeTab(tab: Tab) {
    this.tab = tab;
    this.updateView();
  }

  private updateView() {
    this.friendView.visible = this.tab === Tab.Friends;
    this.blackView.visible = this.tab === Tab.BlackList;
    if (this.tab === Tab.Friends) this.showFriends();
    else this.showBlackList();
  }

  private showFriends() {
    const list = [...friends().getFriendList()].sort(onlineFirst);
    this.textFriendNum.text = `${list.length}/${friends().maxFriendCount}`;
    this.friendList.array = list;
    this.noFriends.visible = !list.length;
    this.updateApplyRedPoint();
  }

  private showBlackList() {
    const list = friends().getBanList();
    this.banList.array = list;
    this.allBtn.gray = this.nobodyBlocked.visible = !list.length;
  }

  private updateApplyRedPoint() {
    this.newApplyRedPoint.visible = friends().hasApply();
  }

  private clickCancelAll() {
    if (friends().getBanList().length) getInstance(FriendModel).cancelBlackList();
  }
}
