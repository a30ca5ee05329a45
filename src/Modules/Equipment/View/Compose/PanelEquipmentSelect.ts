import type { Box, List } from '../../../../engine';
import { BaseItemRender, scriptOf } from '../../../../Manager/BaseItemRender';
import * as ui from '../../../../ui';
import { icons } from '../../../Common/links/icons';
import { mainUi } from '../../../MainUI/MainUiManager';
import type { EquipItemVo } from '../../../Package/EquipItemVo';
import { Tips } from '../../../TipAlert/Tips';
import { equipment } from '../../EquipmentManager';
import { isMarketOpen, PieceRow, shelve } from '../PieceRow';

class EquipmentSelectItem {
  private equipId = 0;
  private readonly row: PieceRow;

  constructor(nodeItem: Box, onTap: (item: EquipmentSelectItem) => void) {
    this.row = new PieceRow(nodeItem);
    this.row.nodes.setFun('img_bg', this, () => onTap(this));
  }

  setData(piece: EquipItemVo, selected: boolean) {
    this.equipId = piece.equipId;
    this.row.show(piece);
    this.row.nodes.get('wornMark').visible = equipment().checkEquipIsUsed(piece.equipId);
    this.setSelected(selected);
  }

  setSelected(selected: boolean) {
    this.row.nodes.get('img_selected').visible = selected;
  }

  getCurEquipmentId() {
    return this.equipId;
  }
}

/** Chooses among the player's pieces. Each tap changes the opener's array, so `onDone` runs however it closes. */
export class PanelEquipmentSelect extends ui.Equipment.Panel_EquipmentSelectUI {
  declare equipmentList: List<EquipItemVo, Box>;
  private onDone: (selected: number[]) => void;
  private selected: number[];
  private most: number;

  override onInit(
    qualifies: (piece: EquipItemVo) => boolean,
    onDone: (selected: number[]) => void,
    selected: number[] = [],
    most = Infinity,
  ) {
    this.onDone = onDone;
    this.selected = selected;
    this.most = most;
    for (const button of [this.btn_confirm, this.btn_close]) button.on('click', this, this.close, [true]);
    for (const button of [this.btnMarket, this.btnToMarket]) button.on('click', this, this.goToMarket);
    BaseItemRender.setListHandler(this.equipmentList, (cell, piece) => {
      const item = scriptOf(cell, () => new EquipmentSelectItem(cell, tapped => this.toggle(tapped)));
      item.setData(piece, selected.includes(piece.equipId));
    });
    const rank = ({ equipId }: EquipItemVo) => Number(selected.includes(equipId));
    const pieces = equipment().getEquipmentByFilter(qualifies);
    pieces.sort((a, b) => rank(b) - rank(a) || b.equipId - a.equipId);
    shelve(this, pieces, this.actions.height);
    this.actions.visible = pieces.length > 0;
    this.actions.y = this.equipmentList.height;
    this.btnToMarket.visible = isMarketOpen();
    if (!isMarketOpen()) this.btn_confirm.x = this.btnMarket.x;
  }

  override onDispose() {
    this.onDone(this.selected);
  }

  private toggle(item: EquipmentSelectItem) {
    const id = item.getCurEquipmentId();
    const place = this.selected.indexOf(id);
    if (place >= 0) this.selected.splice(place, 1);
    else if (this.selected.length < this.most) this.selected.push(id);
    else Tips.ShowTip(`最多选择${this.most}项`);
    item.setSelected(this.selected.includes(id));
  }

  private goToMarket() {
    mainUi().OnClickIcon(icons.Icon_Transaction);
    this.close();
  }
}
