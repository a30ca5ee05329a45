/*
 * Draws one candidate in the invitation list and sends the invitation when the button is tapped.
 * What the button offers is worked out from the team at each fill, so the rows have to be filled
 * again when the team changes. The pause between invitations belongs to the row and ends with a
 * new fill.
 */
import { getInstance } from '../../../Common';
import { loadPicture } from '../../../Core/Loader/ImgLoader';
import { clock, set } from '../../../engine';
import { BaseItemRender } from '../../../Manager/BaseItemRender';
import type * as ui from '../../../ui';
import type { p_friend_info } from '../../Net/Proto';
import { Tips } from '../../TipAlert/Tips';
import { teamSize } from '../rules';
import { team } from '../TeamManager';
import { TeamModel } from '../TeamModel';
import { vipText } from './showMember';

type Cell = ui.Team.Panel_TeamInviteUI['teamList']['cells'][number];
/**
 * What a row reads from a record, besides the picture. Both sources of candidates have to bring
 * these names.
 */
type Facts = 'role_id' | 'name' | 'level' | 'power' | 'vip' | 'match_times' | 'live_times';
export type Candidate = Pick<p_friend_info, Facts> & { picture: string };

/** Milliseconds between two invitations from one row. */
const pause = 3000;

/** Somebody whom the player may invite. */
export class teamItemRender extends BaseItemRender<Cell> {
  private itemData: Candidate;
  /**
   * In the time of clock.now; 0 leaves the button free.
   */
  private lockedUntil = 0;

  constructor(cell: Cell) {
    super(cell);
    cell.inviteBtn.on('click', this, this.invite);
  }

  SetData(data: Candidate) {
    const { nameTxt, lvTxt, renqiTxt, lab_tdss, lab_rlsk, vipLabel, imgHead, inviteBtn } = this.nodeItem;
    const isMember = !!team().getMemberInfo(data.role_id);
    const isFull = team().getTeamMemberCount() >= teamSize;
    this.itemData = data;
    // The row may now stand for somebody else, whom the pause of the former candidate must not
    // hold up.
    this.lockedUntil = 0;
    nameTxt.text = data.name;
    lvTxt.text = `Lv.${data.level}`;
    // Comes after the name is set, since it needs the new width: a name at 100 that is 60 wide
    // puts the level at 170.
    lvTxt.x = nameTxt.x + nameTxt.width + 10;
    renqiTxt.text = data.power;
    lab_tdss.text = data.match_times;
    lab_rlsk.text = data.live_times;
    vipLabel.text = vipText(data.vip);
    loadPicture(imgHead, data.picture || null);
    // Membership is asked first, so the mate in a full team reads as joined and everybody else as
    // shut out by a full team.
    set(inviteBtn, { disabled: isMember || isFull, label: isMember ? '已加入' : isFull ? '已满员' : '邀请' });
  }

  private invite() {
    // After an invitation at 10000, taps before 13000 only bring the tip. They don't lengthen the
    // pause.
    if (clock.now < this.lockedUntil) return Tips.ShowTip('操作太频繁');
    this.lockedUntil = clock.now + pause;
    getInstance(TeamModel).m_team_invite_tos(this.itemData.role_id);
  }
}
