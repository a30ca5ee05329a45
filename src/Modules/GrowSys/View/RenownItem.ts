/*
 * Binds one banner node to rows of the `prestige` table. The constructor settles what depends on
 * own or next rank, and `setData` fills in the rest, so it can be called again with another row.
 */
import { type Box, type Label, set } from '../../../engine';
import type { prestige } from '../../Config/Tables';
import { CommonItem } from '../../Package/View/CommonItem';
import { growth } from '../GrowSysManager';

/** The banner of a rank: the player's own, or the next. */
export class RenownItem {
  private readonly reward = CommonItem.new80();

  constructor(
    readonly node: Box,
    isNext: boolean,
  ) {
    node.findChild('box0/box1').addChild(this.reward);
    node.findChild('got').visible = !isNext;
    if (isNext) set(node.findChild<Label>('t2'), { text: '下级', color: '#f9df51' });
  }

  setData({ prestige, title, reward }: prestige) {
    const { node } = this;
    const award = reward?.[0];
    node.findChild<Label>('t1').text = title;
    // Just the first reward is shown. Without one the whole box goes, and with it whatever
    // `reward` showed before.
    node.findChild('box0').visible = !!award;
    if (award) this.reward.setDataByArray(award);
    growth().setRenownLogo(prestige, node.findChild('m1'), node.findChild('m2'), node.findChild('m3'));
  }
}
