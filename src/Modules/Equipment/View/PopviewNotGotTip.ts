import * as ui from '../../../ui';
import type { EquipItemVo } from '../../Package/EquipItemVo';
import { EnumBtnsViewType } from '../../Package/enums';
import { TipCard } from './TipCard';

/** The tip of a piece that is only looked at. */
export class PopviewNotGotTip extends ui.Equipment.PopviewGetNoWearEquipTipUI {
  card: TipCard;

  override onShow(piece: EquipItemVo) {
    this.card = new TipCard(this, piece, { kind: EnumBtnsViewType.Equip_NoGot });
  }
}
