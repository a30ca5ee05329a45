import { getInstance } from '../../../Common';
import { UIManager } from '../../../Core/View/UIManager';
import type { Button, Sprite } from '../../../engine';
import { GroupIconItem } from '../../CardFight/CommonUse/GroupIconView';
import { EnumBtnsViewType } from '../enums';
import { PackageManager } from '../PackageManager';
import type { TipBtnData } from '../TipBtnData';
import { ItemTip } from './ItemTip';

/** A button in the column of a tip. */
export class BtnItem extends GroupIconItem {
  /** From one button up to the next. */
  static readonly step = 70;

  private button: Button;
  private redPoint: Sprite;
  private data: TipBtnData | null = null;

  protected override Init() {
    this.button = this._rootNode.findChild('Btn');
    this.redPoint = this._rootNode.findChild('ImgRedPoint');
    this.button.on('click', this, this.onClick);
  }

  override SetData(data: TipBtnData) {
    this.data = data;
    this.button.label = data.cfgTipBtns.name;
    this.redPoint.visible = data.showRedPoint;
    this.Show(true);
    this.UpdatePos();
  }

  override UpdatePos() {
    this._rootNode.x = 0;
    this._rootNode.y = -BtnItem.step * this.itemID;
  }

  private onClick() {
    if (!this.data) return;
    const { cfgTipBtns, shwoTypeID, showViewType } = this.data;
    getInstance(PackageManager).OnTipBtnClick(cfgTipBtns.type, shwoTypeID, showViewType);
    if (showViewType === EnumBtnsViewType.Item_Tip) getInstance(UIManager).getView(ItemTip)?.close();
  }
}
