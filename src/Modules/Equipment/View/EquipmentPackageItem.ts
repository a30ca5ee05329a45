import { getInstance } from '../../../Common';
import type { Box, Label } from '../../../engine';
import { BaseItemRender } from '../../../Manager/BaseItemRender';
import type { EquipItemVo } from '../../Package/EquipItemVo';
import { EquipmentModel } from '../EquipmentModel';
import { isTooEarly } from '../rules/wearing';
import { levelText } from './comparing';
import { openPlainTip } from './openTip';
import { PieceRow } from './PieceRow';

/** A row of the list for wearing. */
export class EquipmentPackageItem extends BaseItemRender {
  private readonly row = new PieceRow(this.nodeItem);
  private piece: EquipItemVo;

  constructor(row: Box, [[chosen]]: [[chosen: () => void]]) {
    super(row);
    this.row.nodes.setFun('ClickMask', this, () => openPlainTip(this.piece));
    this.row.nodes.setFun('btn_equip', this, () => {
      getInstance(EquipmentModel).equipWearTos(this.piece.equipId);
      chosen();
    });
  }

  SetData(piece: EquipItemVo) {
    const tooEarly = this.row.nodes.get<Label>('txt_cannotTip');
    this.piece = piece;
    this.row.show(piece);
    tooEarly.text = levelText(piece);
    tooEarly.visible = isTooEarly(piece);
    this.row.nodes.get('btn_equip').visible = !tooEarly.visible;
  }
}
