/** The rows of the lists of people. They share a file, as the profile that they open knows their screens in turn. */

import { getInstance } from '../../../Common';
import { loadPicture } from '../../../Core/Loader/ImgLoader';
import { views } from '../../../Core/View/UIManager';
import { type Box, type Label, type Picture, set } from '../../../engine';
import { BaseItemRender } from '../../../Manager/BaseItemRender';
import { filters } from '../../../Manager/FiltersManager';
import { Global } from '../../Common/Global';
import { TimeUtil } from '../../Common/time/TimeUtil';
import type { p_friend_info } from '../../Net/Proto';
import { player } from '../../Player/PlayerManager';
import { profiles } from '../../RoleInfo/RoleInfoManager';
import { Tips } from '../../TipAlert/Tips';
import { WebCastModel } from '../../WebCast/WebCastModel';
import { friends } from '../FriendManager';
import { FriendModel } from '../FriendModel';
import { FriendTalkView } from './FriendTalkView';
import { FriendView } from './FriendView';

/** What the rows of all lists of people share: who it is, and a head that opens the profile. */
abstract class PersonRow extends BaseItemRender {
  protected readonly imgHead: Picture = this.nodeItem.findChild('imgHead');
  protected readonly showsVip: boolean = true;
  private person: p_friend_info | null = null;

  constructor(cell: Box) {
    super(cell);
    this.onTap('imgHead', showProfile);
  }

  SetData(person: p_friend_info) {
    this.person = person;
    showPerson(this.nodeItem, person, this.showsVip);
  }

  protected label(name: string): Label {
    return this.nodeItem.findChild(name);
  }

  /** A tap on that node acts on whom the row shows at the time. */
  protected onTap(name: string, act: (person: p_friend_info) => void) {
    this.nodeItem.findChild(name).on('click', this, () => this.person && act(this.person));
  }
}

/** Fills a `PersonRow` of a layout. */
export function showPerson(row: Box, person: p_friend_info, showsVip = true) {
  const label = (name: string): Label => row.findChild(name);
  const head = player().GetRoleHeadByHeroId(person.hero_id);
  label('textName').text = person.name;
  label('textLevel').text = `Lv.${person.level}`;
  label('textPower').text = String(person.power);
  set(label('vipLevel'), { text: `V${person.vip}`, visible: showsVip && person.vip > 0 });
  loadPicture(row.findChild('imgHead'), head || 'Friend/nobody.png');
}

export function showProfile({ role_id }: p_friend_info) {
  profiles().ShowRoleInfo(role_id);
}

export class FriendItemRender extends PersonRow {
  constructor(cell: Box) {
    super(cell);
    this.onTap('btnRoleInfo', showProfile);
    this.onTap('btnTalk', talkTo);
    this.onTap('btnWebCast', visit);
  }

  override SetData(friend: p_friend_info) {
    super.SetData(friend);
    set(this.label('textOnlineState'), presenceOf(friend));
    filters().SpriteShowGrayFilter(!friend.is_online, this.imgHead);
    this.nodeItem.findChild('imgRedPoint').visible = friends().hasNewMsg(friend.role_id);
  }
}

export function presenceOf({ is_online, last_offline_time }: p_friend_info) {
  if (is_online) return { text: '在线', color: '#69ff5e' };
  return { text: last_offline_time ? TimeUtil.toMailTime(last_offline_time) : '刚刚', color: '#c8c8c8' };
}

function talkTo({ role_id, name, hero_id }: p_friend_info) {
  views().openView(FriendTalkView, [role_id, name, hero_id]);
}

function visit({ role_id }: p_friend_info) {
  views().closeView2(FriendView);
  getInstance(WebCastModel).enterWebCastTos(role_id);
}

/** Somebody who was recommended, or found by name. */
export class AddFriendItemRender extends PersonRow {
  constructor(cell: Box) {
    super(cell);
    this.onTap('btnAdd', person => this.onClickAdd(person));
  }

  override SetData(person: p_friend_info) {
    super.SetData(person);
    const isFriend = friends().isFriend(person.role_id);
    this.nodeItem.findChild('btnAdd').visible = !isFriend;
    this.nodeItem.findChild('alreadyFriend').visible = isFriend;
  }

  private onClickAdd({ role_id }: p_friend_info) {
    if (role_id === Global.role_id) Tips.ShowTip('不能添加自己');
    else if (friends().getFriendList().length >= friends().maxFriendCount) Tips.ShowTip('好友已满，添加失败');
    else getInstance(FriendModel).apply(role_id);
  }
}

export class ApplyItemRender extends PersonRow {
  constructor(cell: Box) {
    super(cell);
    this.onTap('agreeBtn', ({ role_id }) => getInstance(FriendModel).agree(role_id));
    this.onTap('refuseBtn', ({ role_id }) => getInstance(FriendModel).deny(role_id));
  }
}

export class BanItemRender extends PersonRow {
  protected override readonly showsVip = false;

  constructor(cell: Box) {
    super(cell);
    this.onTap('cancelBtn', ({ role_id }) => getInstance(FriendModel).cancelBan(role_id));
  }
}
