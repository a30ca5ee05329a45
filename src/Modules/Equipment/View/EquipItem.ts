import { views } from '../../../Core/View/UIManager';
import { set } from '../../../engine';
import * as ui from '../../../ui';
import type { p_equip_pos } from '../../Net/Proto';
import type { BaseItemVo } from '../../Package/BaseItemVo';
import { EquipItemVo } from '../../Package/EquipItemVo';
import { EnumBtnsViewType, type EnumTipBtnType } from '../../Package/enums';
import { CommonItem } from '../../Package/View/CommonItem';
import { ItemTip } from '../../Package/View/ItemTip';
import { equipment } from '../EquipmentManager';
import { openPlainTip, openTip } from './openTip';
import { PopviewGotOtherWearTip } from './PopviewGotOtherWearTip';

/** A piece with its stage, or any other item; a tap opens the tip that fits. It is 130 wide, and placed by its middle. */
export class EquipItem extends ui.Equipment.EquipItemUI {
  readonly CommonItem = this.ItemNode.addChild(
    set(new CommonItem(false), { anchorX: 0.5, anchorY: 0.5, showSexBan: true }),
  );
  /** With `Equip_NoGot`, the player's own pieces get the tip without buttons too. */
  showTipType = EnumBtnsViewType.None;
  /** The buttons that its tip shall not have. */
  tipBtnArgs: EnumTipBtnType[] = [];
  private _equipVol: BaseItemVo | null = null;
  private _isMy = true;
  private _equipPos: p_equip_pos | null = null;

  constructor(private _showTip = true) {
    super();
    this.ClickArea.on('click', this, this.openTip);
  }

  set ShowTip(showTip: boolean) {
    this._showTip = this.CommonItem.IsShowTip = showTip;
  }

  set TxtStage(text: string) {
    this.stageLabel.text = text;
  }

  SetEquip(item: BaseItemVo | null = null, count = 1, showName = false, isMy = true) {
    this._equipVol = item;
    this._isMy = isMy;
    this.CommonItem.setDataByVo(item, count, showName);
    this.TxtStage = item instanceof EquipItemVo && item.step > 0 ? `${item.step}阶` : '';
  }

  /** How far another player has strengthened the part. */
  SetEquipPos(record: p_equip_pos | null) {
    this._equipPos = record;
  }

  private openTip() {
    const item = this._equipVol;
    if (!this._showTip || !item) return;
    if (item instanceof EquipItemVo) this.openTipOf(item);
    else ItemTip.showTip(item.id);
  }

  private openTipOf(piece: EquipItemVo) {
    if (!this._isMy) {
      equipment().equipTipEquipVol = piece;
      views().showMessageUI(PopviewGotOtherWearTip, [piece, this.tipBtnArgs, this._equipPos]);
    } else if (this.showTipType === EnumBtnsViewType.Equip_NoGot || piece.id <= 0) openPlainTip(piece);
    else openTip(piece, this.tipBtnArgs);
  }
}
