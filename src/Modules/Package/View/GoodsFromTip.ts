import type { Box, List, Sprite } from '../../../engine';
import { BaseItemRender, scriptOf } from '../../../Manager/BaseItemRender';
import * as ui from '../../../ui';
import { CommonEnum } from '../../Common/CommonEnum';
import { MenuType } from '../../Common/enums';
import { stretchFrame } from '../../Common/texts/showText';
import type { FuncLink, goods } from '../../Config/Tables';
import { bag } from '../PackageManager';
import { CommonItem } from './CommonItem';
import { GoodsFromRender } from './GoodsFromRender';

/** Of these the player is told also when there are none. */
const alwaysCounted = [MenuType.Item, MenuType.Material, MenuType.CardScrap];
const rowHeight = 96;

/** Where an item can be had, with a way to each place. */
export class GoodsFromTip extends ui.Package.GoodsFromTipUI {
  declare fromList: List<FuncLink, Box>;

  private readonly cell = this.item.addChild(new CommonItem(false));
  private typeId = 0;
  private links: FuncLink[] = [];

  override onInit(typeId: number, links: FuncLink[]) {
    this.typeId = typeId;
    this.links = links;
    this.btn_close.on('click', this, this.onBtnClose);
    BaseItemRender.setListHandler(this.fromList, (cell, _link, index) => this.UpdtItem(cell, index));
    const { spaceY, height } = this.fromList;
    stretchFrame(this, this.fromList, Math.min(height, Math.max(1, links.length) * (rowHeight + spaceY) - spaceY));
  }

  override onShow() {
    this.SetFromData(this.typeId, this.links);
    const row = bag().GetGeneralBaseCfg(this.typeId);
    if (!row) return this.close();
    this.itemName.text = row.name;
    this.itemName.color = CommonEnum.getColorStr(row.color);
    this.itemInfo.text = row.desc;
    this.cell.setDataByTypeId(row.id);
    this.showCount(row);
  }

  SetFromData(typeId: number, links: FuncLink[]) {
    this.typeId = typeId;
    this.fromList.array = this.links = links;
  }

  UpdtItem(cell: Sprite, index: number) {
    scriptOf(cell, () => new GoodsFromRender(cell)).SetData(this.typeId, this.links[index]);
  }

  onBtnClose() {
    this.close();
  }

  private showCount({ id, menuType }: goods) {
    const count = bag().GetOnePackGoodByTypeId(id)?.m_pgoods?.current_num ?? 0;
    this.itemNum.text = count;
    this.itemNum.visible = menuType !== MenuType.Equip && (count > 0 || alwaysCounted.includes(menuType));
    this.ownLabel.visible = this.itemNum.visible;
  }
}
