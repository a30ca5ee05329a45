/*
 * Draws one award of the excitement bar and reacts to a click on it. SetData fills the row from a
 * tier and asks the claw's state whether the award can be taken or has been. A click then either
 * requests the award or shows what the item is.
 */
import { getInstance } from '../../../Common';
import { type Label, set } from '../../../engine';
import { BaseItemRender } from '../../../Manager/BaseItemRender';
import { Animator } from '../../Animation/Animator';
import type { Cost } from '../../Config/Tables';
import { CommonItem } from '../../Package/View/CommonItem';
import { ItemTip } from '../../Package/View/ItemTip';
import { claw } from '../CatchDollManager';
import { CatchDollModel } from '../CatchDollModel';

interface Tier {
  smId: number;
  /** From 1. */
  id: number;
  award: Cost;
  /** The excitement that earns it. */
  threshold: number;
}

/** A row of `Animation`, and where it frames the item. */
const glow = { id: 194, x: 3, y: 1, scale: 1.76 };

/** An award for a soul mate's excitement. */
export class AwardItemRender extends BaseItemRender {
  /**
   * Child 0, so the row's own marks and labels are drawn over the item.
   */
  private readonly item = set(this.nodeItem.addChildAt(new CommonItem(false), 0), { x: 5, y: 4 });
  private glow: Animator | null = null;

  SetData(tier: Tier) {
    const { nodeItem } = this;
    const canGet = claw().canGetAward(tier.smId, tier.id);
    this.item.setDataByArray(tier.award);
    nodeItem.findChild<Label>('textThreshold').text = tier.threshold;
    nodeItem.findChild('imgCanGet').visible = canGet;
    nodeItem.findChild('imgGot').visible = claw().hasGetAward(tier.smId, tier.id);
    nodeItem.on('click', this, this.onClick, [tier]);
    this.showGlow(canGet);
  }

  private onClick({ smId, id, award: [, goodsId] }: Tier) {
    // Asked again at the click, since the state may have changed after the row was drawn.
    if (claw().canGetAward(smId, id)) getInstance(CatchDollModel).getAwards(smId, id);
    else ItemTip.showTip(goodsId);
  }

  /**
   * Safe to repeat with the same value: a glow that is already there is kept, and turning it off
   * destroys it and clears the field so that a later call can make a new one.
   */
  private showGlow(isOn: boolean) {
    if (!isOn) {
      this.glow?.destroy();
      this.glow = null;
    } else if (!this.glow) {
      const { id, x, y, scale } = glow;
      this.glow = set(Animator.showEffectById(id, true, null, false), { x, y, scaleX: scale, scaleY: scale });
      // Takes the index of imgCanGet, which moves up by one and so stays in front of the glow.
      this.nodeItem.addChildAt(this.glow, this.nodeItem.getChildIndex(this.nodeItem.findChild('imgCanGet')));
    }
  }
}
