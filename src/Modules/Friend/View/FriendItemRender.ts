import { findClass, getInstance } from '../../../Common';
import { UIManager } from '../../../Core/View/UIManager';
import type { Box } from '../../../engine';
import { FiltersManager } from '../../../Manager/FiltersManager';
import { TimeUtil } from '../../Common/TimeUtil';
import type { p_friend_info } from '../../Net/Proto';
import { WebCastModel } from '../../WebCast/WebCastModel';
import { FriendManager } from '../FriendManager';
import { FriendView } from './FriendView';
import { PersonRow, showProfile } from './PersonRow';

export class FriendItemRender extends PersonRow {
  constructor(cell: Box) {
    super(cell);
    this.onTap('btnRoleInfo', showProfile);
    this.onTap('btnTalk', talkTo);
    this.onTap('btnWebCast', visit);
  }

  override SetData(friend: p_friend_info) {
    super.SetData(friend);
    Object.assign(this.label('textOnlineState'), presenceOf(friend));
    getInstance(FiltersManager).SpriteShowGrayFilter(!friend.is_online, this.imgHead);
    this.nodeItem.findChild('imgRedPoint').visible = getInstance(FriendManager).hasNewMsg(friend.role_id);
  }
}

function presenceOf({ is_online, last_offline_time }: p_friend_info) {
  if (is_online) return { text: '在线', color: '#69ff5e' };
  return { text: last_offline_time ? TimeUtil.toMailTime(last_offline_time) : '刚刚', color: '#c8c8c8' };
}

function talkTo({ role_id, name, hero_id }: p_friend_info) {
  getInstance(UIManager).openView(findClass('FriendTalkView'), [role_id, name, hero_id]);
}

function visit({ role_id }: p_friend_info) {
  getInstance(UIManager).closeView2(FriendView);
  getInstance(WebCastModel).enterWebCastTos(role_id);
}
