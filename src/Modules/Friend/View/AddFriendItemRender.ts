import { getInstance } from '../../../Common';
import type { Box } from '../../../engine';
import { Global } from '../../Common/Global';
import type { p_friend_info } from '../../Net/Proto';
import { Tips } from '../../TipAlert/Tips';
import { FriendManager } from '../FriendManager';
import { FriendModel } from '../FriendModel';
import { PersonRow } from './PersonRow';

/** Somebody who was recommended, or found by name. */
export class AddFriendItemRender extends PersonRow {
  constructor(cell: Box) {
    super(cell);
    this.onTap('btnAdd', person => this.onClickAdd(person));
  }

  override SetData(person: p_friend_info) {
    super.SetData(person);
    const isFriend = getInstance(FriendManager).isFriend(person.role_id);
    this.nodeItem.findChild('btnAdd').visible = !isFriend;
    this.nodeItem.findChild('alreadyFriend').visible = isFriend;
  }

  private onClickAdd({ role_id }: p_friend_info) {
    const friends = getInstance(FriendManager);
    if (role_id === Global.role_id) Tips.ShowTip('不能添加自己');
    else if (friends.getFriendList().length >= friends.maxFriendCount) Tips.ShowTip('好友已满，添加失败');
    else getInstance(FriendModel).apply(role_id);
  }
}
