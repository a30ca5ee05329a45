/*
 * Lists the people whom the player can invite, on one tab friends and on the other guild members.
 * Both sources are cut down to those online and brought into the same shape, so one row class
 * draws them all. Choosing a tab builds its list anew, while a change of the team only redraws the
 * rows.
 */
import { bus } from '../../../Common';
import { BaseItemRender, type ListOf } from '../../../Manager/BaseItemRender';
import * as ui from '../../../ui';
import { CommonEnum } from '../../Common/CommonEnum';
import { Global } from '../../Common/Global';
import { config } from '../../Config/ConfigManager';
import { friends } from '../../Friend/FriendManager';
import { guilds } from '../../Guild/GuildManager';
import { type Candidate, teamItemRender } from './teamItemRender';

const portrait = (heroId: number) => config().GetConfigByIdAync('CreateRole', heroId)?.icon ?? '';

/**
 * A friend's record names a hero, so the picture has to be looked up in the table.
 */
const friendsOnline = (): Candidate[] =>
  friends()
    .getFriendList()
    .filter(({ is_online }) => is_online)
    .map(friend => ({ ...friend, picture: portrait(friend.hero_id) }));

/**
 * The player is left out, and vip_lv is copied to the name under which the row reads it.
 */
const membersOnline = (): Candidate[] =>
  guilds()
    .GetGuildMenberList()
    .filter(({ online_state, role_id }) => online_state && role_id !== Global.role_id)
    .map(member => ({ ...member, vip: member.vip_lv }));

/**
 * Stands in the order of the tabs, as the chosen index picks the function. Each choice calls it
 * again, so who is online is judged at that moment.
 */
const tabs = [friendsOnline, membersOnline];

/** Whom the player may invite: friends and members of the guild who are online. */
export class PanelTeamInvite extends ui.Team.Panel_TeamInviteUI {
  declare teamList: ListOf<teamItemRender>;

  override onInit() {
    BaseItemRender.setListHandler(this.teamList, teamItemRender);
    this.Tab.selectHandler = index => this.showTab(index);
    this.btnClose.on('click', this, this.close, [true]);
    // The candidates stay the same, but their buttons depend on the team. The list is passed as
    // the owner because refresh is its own method.
    bus().on(CommonEnum.EventKey_MatchTeamUpdate, this.teamList, this.teamList.refresh);
  }

  override onShow() {
    this.showTab(0);
  }

  private showTab(index: number) {
    this.teamList.array = tabs[index]();
    this.teamList.scrollTo(0);
    this.nobody.visible = !this.teamList.array.length;
  }
}
