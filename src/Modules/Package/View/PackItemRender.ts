import { type Box, set } from '../../../engine';
import { BaseItemRender } from '../../../Manager/BaseItemRender';
import type { BaseItemVo } from '../BaseItemVo';
import { EquipItemVo } from '../EquipItemVo';
import { bag } from '../PackageManager';
import { CommonItem } from './CommonItem';

/** A place in the bag: a stack, or a piece of equipment. */
export class PackItemRender extends BaseItemRender {
  private readonly cell = this.nodeItem.addChild(set(new CommonItem(false), { x: 15, y: 15, showSexBan: true }));
  private index = -1;

  constructor(row: Box) {
    super(row);
    row.on('click', this, this.onClick);
  }

  SetData(item: BaseItemVo, index: number) {
    this.index = index;
    this.cell.setDataByVo(item, item.m_pgoods?.current_num ?? 1, true);
    this.cell.ShowStage(item instanceof EquipItemVo ? item.step : null);
  }

  onClick() {
    bag().PackageView?.onClickItem(this.index);
  }
}
