import { loadPicture } from '../../../Core/Loader/ImgLoader';
import * as ui from '../../../ui';
import type { goods } from '../../Config/Tables';
import { bag } from '../../Package/PackageManager';
import { GoodsColor } from '../enums';

/** An item with its count. A tap shows where to get it. */
export class IconNode extends ui.Common.IconNodeUI {
  typeId = 0;
  itemCfg: goods | null = null;

  constructor(
    scale = 1,
    readonly isClick = true,
  ) {
    super();
    this.scaleX = this.scaleY = scale;
    if (isClick) this.iconImg.on('click', this, this.onClick);
  }

  SetData(typeId: number, count = 0) {
    const manager = bag();
    this.typeId = typeId;
    this.itemCfg = manager.GetGeneralBaseCfg(typeId);
    this.iconImg.visible = !!this.itemCfg;
    if (this.itemCfg) loadPicture(this.iconImg, this.itemCfg.icon);
    loadPicture(this.bgImg, manager.GetItemBgColor(this.itemCfg?.color ?? GoodsColor.Gray));
    if (count > 0) this.numTxt.text = Math.floor(count);
  }

  onClick() {
    if (this.typeId) bag().ShowGoodsFromTip(this.typeId);
  }
}
