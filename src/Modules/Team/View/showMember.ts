import { getInstance } from '../../../Common';
import type { Label, Sprite } from '../../../engine';
import { seatMember } from '../../Common/nodes/seatMember';
import type { p_team_role } from '../../Net/Proto';
import { shorten } from '../../WebCast/Crowd/shorten';
import { TeamManager } from '../TeamManager';

export const vipText = (level = 0) => (level > 0 ? `V${level}` : '');

/** Shows a member of the player's team in the kit's `MemberSeat`, with the name where the seat has a "nameTxt". */
export function showMember(seat: Sprite, member: p_team_role | null) {
  seatMember(seat, member, !!member && getInstance(TeamManager).getIsLeaderById(member.role_id));
  seat.findChild('leaveImg').visible = !!member && !member.online;
  seat.findChild<Label>('vipLevel').text = vipText(member?.vip_level);
  const nameTxt: Label | null = seat.findChild('nameTxt');
  if (nameTxt) shorten(nameTxt, member?.name ?? '', nameTxt.width);
}
