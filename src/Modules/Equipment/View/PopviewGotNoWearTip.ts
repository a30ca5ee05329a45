import { bus } from '../../../Common';
import * as ui from '../../../ui';
import { CommonEnum } from '../../Common/CommonEnum';
import type { EnumTipBtnType } from '../../Package/enums';
import { equipment } from '../EquipmentManager';
import { pieceOf, spareKind, TipCard } from './TipCard';

/** The tip of a piece in the player's bag. It closes when the player no longer has the piece. */
export class PopviewGotNoWearTip extends ui.Equipment.PopviewGetNoWearEquipTipUI {
  card: TipCard;

  override onShow(equipId: number, typeId: number, excluded?: EnumTipBtnType[]) {
    const piece = pieceOf(equipId, typeId);
    this.card = new TipCard(this, piece, { kind: spareKind(piece), excluded });
    if (piece.equipId) bus().on(CommonEnum.EventKey_RefreshEquipment, this, this.closeIfGone);
  }

  private closeIfGone() {
    if (!equipment().getEquipById(this.card.curEquipItem.equipId)) this.close();
  }
}
