/*
 * Shows the tip card of a worn piece and keeps it current while open: a suit change refreshes the
 * card's data first, then the red point on its Change button.
 */
import { bus } from '../../../Common';
import * as ui from '../../../ui';
import { EnumBtnsViewType, EnumTipBtnType } from '../../Package/enums';
import { EquipmentManager } from '../EquipmentManager';
import { hasBetter } from '../rules/redPoints';
import { pieceOf, TipCard } from './TipCard';

/** The tip of a piece that the player wears. */
export class PopviewWearEquipTip extends ui.Equipment.PopviewWearEquipTipUI {
  card: TipCard;

  override onShow(equipId: number, typeId: number, excluded?: EnumTipBtnType[]) {
    this.card = new TipCard(this, pieceOf(equipId, typeId), { kind: EnumBtnsViewType.Equip_WearTip, excluded });
    this.showRedPoint();
    bus().on(EquipmentManager.EventEquipSuitChange, this, this.EventEquipSuitChange);
  }

  private EventEquipSuitChange() {
    this.card.refreshData();
    this.showRedPoint();
  }

  private showRedPoint() {
    // The part is read from the card's current piece on each call, so the mark follows the card
    // after a refresh. A card without buttons is skipped.
    this.card.buttons?.UpdateBtnRedPoint(EnumTipBtnType.Change, hasBetter(this.card.curEquipItem.pos));
  }
}
