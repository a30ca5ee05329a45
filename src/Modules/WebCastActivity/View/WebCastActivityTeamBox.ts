import type { Label, Sprite } from '../../../engine';
import { seatMember } from '../../Common/View/seatMember';
import type { p_team_role } from '../../Net/Proto';

/** A seat of the player's team in the programme. */
export class WebCastActivityTeamBox {
  constructor(private view: Sprite) {}

  onShow(member: p_team_role | null | undefined, isLeader: boolean) {
    const { view } = this;
    seatMember(view, member, isLeader);
    view.findChild('leaveImg').visible = !!member && !member.online;
    view.findChild<Label>('vipLevel').text = member?.vip_level ? `V${member.vip_level}` : '';
  }
}
