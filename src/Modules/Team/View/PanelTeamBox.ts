/*
 * Drives one slot of the team's pop-up on a sprite that it is given. The taps are bound once, in
 * the constructor, while onShow can put in another member at any time, so the handlers look up the
 * member when the tap comes. onShow fills the slot and then picks the buttons for an empty slot,
 * the player or the other member. The questions before a team breaks up are worded by what is
 * running at that moment.
 */
import { getInstance } from '../../../Common';
import { views } from '../../../Core/View/UIManager';
import type { Label, Sprite } from '../../../engine';
import { Global } from '../../Common/Global';
import { friends } from '../../Friend/FriendManager';
import { FriendTalkView } from '../../Friend/View/FriendTalkView';
import { matches } from '../../Match/MatchManager';
import type { p_team_role } from '../../Net/Proto';
import { profiles } from '../../RoleInfo/RoleInfoManager';
import { Alert } from '../../TipAlert/Alert';
import { Tips } from '../../TipAlert/Tips';
import { WebCastModel } from '../../WebCast/WebCastModel';
import { ShowType } from '../../WebCastActivity/enums';
import { shows } from '../../WebCastActivity/WebCastActivityManager';
import { teamSize } from '../rules';
import { team } from '../TeamManager';
import { TeamModel } from '../TeamModel';
import { PanelTeamInvite } from './PanelTeamInvite';
import { showMember } from './showMember';

/** A team's record has no portrait id. */
const anyPortrait = 20001;

/** A slot of the team's pop-up. */
export class PanelTeamBox {
  private roleInfo: p_team_role | null = null;

  constructor(private view: Sprite) {
    // The keys are names of children in the view, so the two have to be renamed together.
    const taps = {
      inviteBtn: () => views().popView(PanelTeamInvite),
      leaveBtn: () => Alert.ShowAlert(leaveQuestion(), () => getInstance(TeamModel).m_team_leave_tos()),
      memImg: () => this.other && profiles().ShowRoleInfo(this.other.role_id),
      btnWebCast: () => this.other && this.visit(this.other),
      btnTalk: () => this.other && this.talk(this.other),
    };
    for (const [name, tap] of Object.entries(taps)) view.findChild(name).on('click', this, tap);
  }

  /** The member in the slot, unless it is the player. */
  private get other() {
    // An empty slot gives null too, so the taps that ask for `other` do nothing there or on the
    // player's own slot.
    return this.roleInfo?.role_id === Global.role_id ? null : this.roleInfo;
  }

  onShow(member: p_team_role | null) {
    const { view } = this;
    // Has to be set before the buttons are chosen, since `other` reads it.
    this.roleInfo = member;
    showMember(view, member);
    view.findChild<Label>('renqiTxt').text = member?.power ?? '';
    // An empty slot offers the invitation, the player's own slot the way out, and the other's slot
    // a visit and a talk. Leaving also needs a full team, so a player alone doesn't see it.
    const shown = {
      noPeopleImg: !member,
      inviteBtn: !member,
      renqiImg: !!member,
      leaveBtn: !!member && !this.other && team().getTeamMemberCount() >= teamSize,
      btnWebCast: !!this.other,
      btnTalk: !!this.other,
    };
    for (const [name, visible] of Object.entries(shown)) view.findChild(name).visible = visible;
    // The grey is only a hint: talk() checks the friendship again when the button is tapped.
    view.findChild('btnTalk').gray = !friends().isFriend(member?.role_id ?? 0);
  }

  /** No button leads here so far. */
  kick({ role_id }: p_team_role) {
    // Outside a contest duringContest gives null, and the plain question remains.
    const question = duringContest('是否要请离该玩家？') ?? '是否要请离该玩家？';
    Alert.ShowAlert(question, () => getInstance(TeamModel).m_team_kick_tos(role_id));
  }

  private visit({ role_id }: p_team_role) {
    views().closeAllPopViews();
    getInstance(WebCastModel).enterWebCastTos(role_id);
  }

  private talk({ role_id, name }: p_team_role) {
    // Checked before the pop-ups close, so a refusal leaves the team's pop-up open.
    if (!friends().isFriend(role_id)) return Tips.ShowTip('请先加对方为好友');
    views().closeAllPopViews();
    views().openView(FriendTalkView, [role_id, name, anyPortrait]);
  }
}

/** Null while no contest runs that the team's end could spoil. */
function duringContest(question: string) {
  if (!matches().onMatchStatus()) return null;
  // The question goes into the middle of a warning: a challenge in pairs ends with the team, while
  // one fought alone goes on.
  return `队伍正在${matches().nowMatchCfg?.name}中，${question}双人挑战将直接结束该场赛事挑战，单人则不受影响.`;
}

function leaveQuestion() {
  // Asked first, so the warning about the hot moment wins when a contest runs as well.
  if (shows().liveType === ShowType.hotMoment) {
    return '队伍正在热力时刻中，是否退出队伍？双人挑战将直接结束热力时刻活动，单人则不受影响.';
  }
  return duringContest('是否退出队伍？') ?? '你确定要退出队伍吗？';
}
