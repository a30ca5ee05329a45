/*
 * Fills the two item tips, one for the list of strategies and one for a fighter's icons, through a
 * shared function that writes name, colour and description from the item's row.
 */
import { type Label, type Sprite, set } from '../../../../engine';
import { CommonViewObj } from '../../../CardFight/CommonUse/CommonViewObj';
import { CommonEnum } from '../../../Common/CommonEnum';
import { tellClosed } from '../../../TipAlert/tellClosed';
import type { ShopListItemData } from './events';
import { itemRow } from './items';

/** False for an unknown item: the texts stay. */
function describe(tip: Sprite, itemID: number): boolean {
  const row = itemRow(itemID);
  if (!row) return false;
  set(tip.findChild<Label>('TxtName'), { text: row.name, color: CommonEnum.getColorStr(row.color) });
  tip.findChild<Label>('TxtDes').text = row.desc;
  return true;
}

/** Above a strategy of the list. */
export class ShopItemTip extends CommonViewObj {
  protected override Init() {
    this.RootNode.findChild('BtnUse').on('click', this, this.OnClickUse);
  }

  SetData({ itemID, count, used }: ShopListItemData) {
    // The button shows only while some are left and the item isn't used yet. For an unknown item
    // it stays as it was, like the texts.
    if (describe(this.RootNode, itemID)) this.RootNode.findChild('BtnUse').visible = count > 0 && !used;
  }

  private OnClickUse() {
    tellClosed();
  }
}

/** Below an item that a fighter has used. */
export class RoelUIItemTip extends CommonViewObj {
  /**
   * The texts are looked up below this node, not the root.
   */
  readonly tipSp = this.RootNode.findChild('TipView');

  SetItemID(id: number) {
    describe(this.tipSp, id);
  }
}
