import { getInstance } from '../../../Common';
import { UIManager } from '../../../Core/View/UIManager';
import type { Box, Label } from '../../../engine';
import { BaseItemRender } from '../../../Manager/BaseItemRender';
import { Global } from '../../Common/Global';
import { UIUtil } from '../../Common/nodes/UIUtil';
import type { EquipItemVo } from '../../Package/EquipItemVo';
import { EquipmentManager } from '../EquipmentManager';
import { EquipmentModel } from '../EquipmentModel';
import { showName, showPower } from './comparing';
import { EquipItem } from './EquipItem';
import { PopviewNotGotTip } from './PopviewNotGotTip';

/** A row of the list for wearing. */
export class EquipmentPackageItem extends BaseItemRender {
  private readonly nodes = UIUtil.get(this.nodeItem, false);
  private readonly cell = this.nodes.get<Box>('itemContainer').addChildAt(new EquipItem(false), 0);
  private piece: EquipItemVo;

  constructor(row: Box, [[chosen]]: [[chosen: () => void]]) {
    super(row);
    this.nodes.setFun('ClickMask', this, this.openTip);
    this.nodes.setFun('btn_equip', this, () => {
      getInstance(EquipmentModel).equipWearTos(this.piece.equipId);
      chosen();
    });
  }

  SetData(piece: EquipItemVo) {
    const { nodes } = this;
    const tooEarly = nodes.get<Label>('txt_cannotTip');
    this.piece = piece;
    this.cell.SetEquip(piece);
    showName(nodes.get('txt_name'), piece);
    showPower(
      { txt_power: nodes.get('txt_power'), img_up: nodes.get('img_up'), img_down: nodes.get('img_down') },
      piece,
    );
    nodes.get<Label>('txt_levelLimit').text = piece.level;
    tooEarly.text = `${piece.level}级可穿戴`;
    tooEarly.visible = Global.level < piece.level;
    nodes.get<Box>('btn_equip').visible = !tooEarly.visible;
  }

  private openTip() {
    getInstance(EquipmentManager).equipTipEquipVol = this.piece;
    getInstance(UIManager).showMessageUI(PopviewNotGotTip, [this.piece]);
  }
}
