import { loadPicture } from '../../../Core/Loader/ImgLoader';
import type { Sprite } from '../../../engine';

/** Shows a member of a team in the kit's `TeamSeat`, or leaves the seat empty. */
export function seatMember(seat: Sprite, member: { head: string } | null | undefined, isLeader: boolean) {
  seat.findChild('capImg').visible = !!member && isLeader;
  seat.findChild('headBg').visible = seat.findChild('memImg').visible = !!member;
  if (member) loadPicture(seat.findChild('memImg/roleImg'), member.head);
}
