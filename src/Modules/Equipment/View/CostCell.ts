import type { RichText, Sprite } from '../../../engine';
import { GameStringUtil } from '../../Common/texts/GameStringUtil';
import type { Cost } from '../../Config/Tables';
import { bag } from '../../Package/PackageManager';
import { CommonItem } from '../../Package/View/CommonItem';

/** A material, with how much of it is held and needed. Pieces that are worn don't count. */
export class CostCell {
  private readonly item: CommonItem;
  private readonly count: RichText;

  /** `place` ends the names of its nodes. */
  constructor(panel: Sprite, place = '') {
    this.item = panel.findChild<Sprite>(`Item${place}`).addChild(new CommonItem());
    this.count = panel.findChild(`TxtCount${place}`);
  }

  /** Says whether it can be paid; a cost that the tables lack can't. */
  show(cost: Cost | undefined): boolean {
    this.item.visible = this.count.visible = !!cost;
    if (!cost) return false;
    const held = bag().GetItemCountByItemArr(cost, false);
    this.item.setDataByArray(cost);
    this.count.innerHTML = GameStringUtil.ItemCountHtmlStr(22, cost, '#ef7203', '#0eae37', '#ffffff', held);
    return held >= cost[2];
  }
}
