import type { Box, Label } from '../../../engine';
import type { p_rank_row } from '../../Net/Proto';
import { Figure } from '../../Player/View/Figure';
import { showProfile } from '../../RoleInfo/profiles';
import { RankArg } from '../enums';

/** For a row that names no fashion. */
const everydayClothes = 1001;

/** One of the first three, in full figure on a step. A tap opens the profile. */
export class PodiumPlace {
  private figure = new Figure(false);
  private winner: p_rank_row | undefined;

  constructor(private node: Box) {
    node.findChild<Box>('winner/figure').addChild(this.figure);
    node.on('click', this, this.onTap);
  }

  show(winner: p_rank_row | undefined) {
    const { node } = this;
    this.winner = winner;
    node.findChild<Box>('winner').visible = !!winner;
    node.findChild<Label>('name').text = winner?.name ?? '虚位以待';
    node.findChild<Label>('value').text = String(winner?.elements[0] ?? '--');
    if (winner) this.figure.setOtherRoleData(winner.sex, winner.args[RankArg.Fashion] || everydayClothes);
  }

  private onTap() {
    if (this.winner) showProfile(this.winner.role_id);
  }
}
