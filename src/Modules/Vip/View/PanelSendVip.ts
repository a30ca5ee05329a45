import { bus, getInstance } from '../../../Common';
import { views } from '../../../Core/View/UIManager';
import { set } from '../../../engine';
import { BaseItemRender, type ListOf } from '../../../Manager/BaseItemRender';
import * as ui from '../../../ui';
import { CommonEnum } from '../../Common/CommonEnum';
import { GoodsType } from '../../Common/enums';
import { Global } from '../../Common/Global';
import { GameStringUtil } from '../../Common/texts/GameStringUtil';
import { FriendManager } from '../../Friend/FriendManager';
import { presenceOf, showPerson, showProfile } from '../../Friend/View/personRows';
import type { p_friend_info } from '../../Net/Proto';
import { Alert } from '../../TipAlert/Alert';
import { Tips } from '../../TipAlert/Tips';
import { askingLevel, presentPrice, superLevel } from '../cards';
import { VipModel } from '../VipModel';

/** The friends who are online, of whom one may be given super VIP. */
export class PanelSendVip extends ui.Vip.Panel_SendVipUI {
  declare sendList: ListOf<SendVipItemRender>;

  override onInit() {
    BaseItemRender.setListHandler(this.sendList, SendVipItemRender);
    this.sendList.array = [];
    this.btnClose.on('click', this, this.close, [true]);
    bus().on(CommonEnum.Event_FriendUpdate, this, this.showFriends);
  }

  override onShow() {
    getInstance(FriendManager).tryRefreshData();
  }

  private showFriends() {
    const friends = getInstance(FriendManager).getFriendList();
    this.sendList.array = friends.filter(({ is_online }) => is_online !== false);
    this.nobody.visible = !this.sendList.array.length;
  }
}

class SendVipItemRender extends BaseItemRender<ui.Vip.Panel_SendVipUI.sendList> {
  private friend: p_friend_info | null = null;

  constructor(cell: ui.Vip.Panel_SendVipUI.sendList) {
    super(cell);
    cell.findChild('imgHead').on('click', this, () => this.friend && showProfile(this.friend));
    cell.btnAdd.on('click', this, () => this.friend && offerTo(this.friend));
  }

  SetData(friend: p_friend_info) {
    this.friend = friend;
    showPerson(this.nodeItem, friend);
    set(this.nodeItem.textOnlineState, presenceOf(friend));
  }
}

function offerTo({ role_id, name, level, vip }: p_friend_info) {
  if (level < askingLevel) return Tips.ShowTip(`只能赠送${askingLevel}级以上好友`);
  if (vip >= superLevel) return Tips.ShowTip('该好友已激活至尊VIP');
  const question = `是否花费${presentPrice}钻石购买至尊VIP赠送给好友${name}?`;
  Alert.ShowAlert(GameStringUtil.asWritten(question), () => giveTo(role_id), '确定');
}

function giveTo(friend: number) {
  if (!Global.IsMoneyEnough(GoodsType.Diamond, presentPrice)) return Tips.ShowTip('您的钻石不足');
  getInstance(VipModel).m_vip_give_card_tos(friend);
  views().closeView2(PanelSendVip);
}
