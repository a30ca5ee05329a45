import { getInstance } from '../../../../Common';
import type { Box, Label, List, Sprite } from '../../../../engine';
import { BaseItemRender, scriptOf } from '../../../../Manager/BaseItemRender';
import * as ui from '../../../../ui';
import { CommonEnum } from '../../../Common/CommonEnum';
import { MainUiManager } from '../../../MainUI/MainUiManager';
import type { EquipItemVo } from '../../../Package/EquipItemVo';
import { Tips } from '../../../TipAlert/Tips';
import { EquipmentManager } from '../../EquipmentManager';
import { showName, showPower } from '../comparing';
import { EquipItem } from '../EquipItem';

class EquipmentSelectItem {
  private equipId = 0;
  private readonly cell: EquipItem;

  constructor(
    private nodeItem: Sprite,
    onTap: (item: EquipmentSelectItem) => void,
  ) {
    this.cell = nodeItem.findChild<Sprite>('itemContainer').addChild(new EquipItem());
    this.cell.mouseEnabled = false;
    nodeItem.findChild<Sprite>('img_bg').on('click', nodeItem, () => onTap(this));
  }

  setData(piece: EquipItemVo, selected: boolean) {
    const label = (name: string) => this.nodeItem.findChild<Label>(name);
    const node = (name: string) => this.nodeItem.findChild<Sprite>(name);
    this.equipId = piece.equipId;
    this.cell.SetEquip(piece);
    showName(label('txt_name'), piece);
    label('txt_levelLimit').text = piece.level;
    showPower({ txt_power: label('txt_power'), img_up: node('img_up'), img_down: node('img_down') }, piece);
    node('wornMark').visible = getInstance(EquipmentManager).checkEquipIsUsed(piece.equipId);
    this.setSelected(selected);
  }

  setSelected(selected: boolean) {
    this.nodeItem.findChild('img_selected').visible = selected;
  }

  getCurEquipmentId() {
    return this.equipId;
  }
}

/** Chooses among the player's pieces. Each tap changes the opener's array at once, so it is told however the list ends. */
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
    Object.assign(this, { onDone, selected, most });
    for (const button of [this.btn_confirm, this.btn_close]) button.on('click', this, this.close, [true]);
    for (const button of [this.btnMarket, this.btnToMarket]) button.on('click', this, this.goToMarket);
    BaseItemRender.setListHandler(this.equipmentList, (cell, piece) => {
      const item = scriptOf(cell, () => new EquipmentSelectItem(cell, tapped => this.toggle(tapped)));
      item.setData(piece, selected.includes(piece.equipId));
    });
    const rank = ({ equipId }: EquipItemVo) => Number(selected.includes(equipId));
    const pieces = getInstance(EquipmentManager).getEquipmentByFilter(qualifies);
    this.equipmentList.array = pieces.sort((a, b) => rank(b) - rank(a) || b.equipId - a.equipId);
    this.equipmentList.visible = pieces.length > 0;
    this.txt_none.visible = this.btnMarket.visible = !pieces.length;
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
    getInstance(MainUiManager).OnClickIcon(CommonEnum.Icon_Transaction);
    this.close();
  }
}
