import type { Box, Label } from '../../../engine';
import { rowsOf } from '../../Config/rowsOf';
import type { p_rank_row } from '../../Net/Proto';
import { Figure } from '../../Player/View/Figure';
import { showProfile } from '../../RoleInfo/profiles';
import { RankArg } from '../enums';

/** Not every server names the fashion: then each place has starting clothes of its own. */
function fashionOf({ args, row: place }: p_rank_row) {
  const named = rowsOf('fashion').find(({ id }) => id === args[RankArg.Fashion]);
  return (named ?? rowsOf('fashion').filter(({ isDisplay }) => isDisplay === 0)[place])?.id ?? 0;
}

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
    if (winner) this.figure.setOtherRoleData(winner.sex, fashionOf(winner));
  }

  private onTap() {
    if (this.winner) showProfile(this.winner.role_id);
  }
}
