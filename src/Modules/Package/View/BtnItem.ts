import { views } from '../../../Core/View/UIManager';
import { type Button, pointer, type Sprite, set } from '../../../engine';
import { GroupIconItem } from '../../CardFight/CommonUse/GroupIconView';
import { buttonSkins } from '../../Common/nodes/buttonSkins';
import { EnumBtnsViewType, EnumTipBtnType } from '../enums';
import { bag } from '../PackageManager';
import type { TipBtnData } from '../TipBtnData';
import { ItemTip } from './ItemTip';

/** The main action of a tip stands out from the others. */
const mainActions = [EnumTipBtnType.Change, EnumTipBtnType.Wear, EnumTipBtnType.Use];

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
    set(this.button, mainActions.includes(data.cfgTipBtns.type) ? buttonSkins.main : buttonSkins.other);
    this.button.gray = data.isClosed;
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
    if (cfgTipBtns.type === EnumTipBtnType.Use && pointer.isBlind) return;
    bag().OnTipBtnClick(cfgTipBtns.type, shwoTypeID, showViewType);
    if (showViewType === EnumBtnsViewType.Item_Tip) views().getView(ItemTip)?.close();
  }
}
