import type { Label, Sprite } from '../../../engine';
import { Global } from '../../Common/Global';
import { seatMember } from '../../Common/nodes/seatMember';
import type { p_team_role } from '../../Net/Proto';
import { vips } from '../../Vip/VipManager';
import { shorten } from '../../WebCast/Crowd/shorten';
import { team } from '../TeamManager';

export const vipText = (level = 0) => (level > 0 ? `V${level}` : '');

/** Shows a member of the player's team in the kit's `MemberSeat`, with name and level where the seat has a "nameTxt" and a "lvTxt". */
export function showMember(seat: Sprite, member: p_team_role | null) {
  seatMember(seat, member, !!member && team().getIsLeaderById(member.role_id));
  seat.findChild('leaveImg').visible = !!member && !member.online;
  // The team's record doesn't follow the player's own name and levels.
  const isSelf = member?.role_id === Global.role_id;
  seat.findChild<Label>('vipLevel').text = vipText(isSelf ? vips().NowVipLevel : member?.vip_level);
  const nameTxt: Label | null = seat.childIfAny('nameTxt');
  if (nameTxt) shorten(nameTxt, (isSelf ? Global.role_name : member?.name) ?? '', nameTxt.width);
  const lvTxt: Label | null = seat.childIfAny('lvTxt');
  if (lvTxt) lvTxt.text = member ? `Lv.${isSelf ? Global.level : member.level}` : '';
}
