import type { Sprite } from '../../../engine';
import type { p_team_role } from '../../Net/Proto';
import { showMember } from '../../Team/View/showMember';

/** A seat of the player's team in the programme. */
export class WebCastActivityTeamBox {
  constructor(private view: Sprite) {}

  onShow(member: p_team_role | null) {
    showMember(this.view, member);
  }
}
