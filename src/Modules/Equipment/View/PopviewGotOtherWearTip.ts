/*
 * Shows the tip card for a piece handed over whole, along with refine data of the part it sits on,
 * rather than looking the piece up by id.
 */
import * as ui from '../../../ui';
import type { p_equip_pos } from '../../Net/Proto';
import type { EquipItemVo } from '../../Package/EquipItemVo';
import type { EnumTipBtnType } from '../../Package/enums';
import { spareKind, TipCard } from './TipCard';

/** The tip of a piece that another player wears. */
export class PopviewGotOtherWearTip extends ui.Equipment.PopviewGetNoWearEquipTipUI {
  card: TipCard;

  override onShow(piece: EquipItemVo, excluded?: EnumTipBtnType[], part?: p_equip_pos | null) {
    // Without a part, or without refreshed values on it, the card gets refine 0 and an empty list.
    const [refine, refreshed] = [part?.refine ?? 0, part?.fresh?.vals ?? []];
    this.card = new TipCard(this, piece, { kind: spareKind(piece), excluded, refine, refreshed });
  }
}
