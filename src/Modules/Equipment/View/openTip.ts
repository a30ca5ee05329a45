/** The tips of the player's pieces. Whoever opens one names its piece first: its buttons act on that. */
import { views } from '../../../Core/View/UIManager';
import type { EquipItemVo } from '../../Package/EquipItemVo';
import type { EnumTipBtnType } from '../../Package/enums';
import { equipment } from '../EquipmentManager';
import { PopviewGotNoWearTip } from './PopviewGotNoWearTip';
import { PopviewNotGotTip } from './PopviewNotGotTip';
import { PopviewWearEquipTip } from './PopviewWearEquipTip';

export function openTip(piece: EquipItemVo, excluded?: EnumTipBtnType[]) {
  const { equipId, id, pos } = piece;
  const isWorn = equipment().getCurEquipByPart(pos)?.id === id;
  equipment().equipTipEquipVol = piece;
  views().showMessageUI(isWorn ? PopviewWearEquipTip : PopviewGotNoWearTip, [equipId, id, excluded]);
}

/** The tip without buttons. */
export function openPlainTip(piece: EquipItemVo) {
  equipment().equipTipEquipVol = piece;
  views().showMessageUI(PopviewNotGotTip, [piece]);
}
