import { bus, ViewUtil } from '../../../Common';
import * as ui from '../../../ui';
import { GroupIconView } from '../../CardFight/CommonUse/GroupIconView';
import { Global } from '../../Common/Global';
import type { Package_TipBtns } from '../../Config/Tables';
import { EquipmentManager, equipment } from '../../Equipment/EquipmentManager';
import { EnumBtnsViewType, EnumTipBtnType, UseType } from '../enums';
import { bag } from '../PackageManager';
import type { TipBtnData } from '../TipBtnData';
import { BtnItem } from './BtnItem';

const usedFromTip = [UseType.Direct, UseType.Link, UseType.ChooseAward, UseType.Rename];

/** The column of buttons of an item's or an equipment's tip. It grows upwards; its tip calls `onInit`, `onShow` and `onHide`. */
export class TipBtns extends ui.Package.TipBtnsUI {
  btnsView: GroupIconView<BtnItem>;
  tipViewType = EnumBtnsViewType.None;
  typeID = 0;
  /** From the bottom up. */
  showBtns: TipBtnData[] = [];
  private excluded: EnumTipBtnType[] = [];

  override onInit() {
    this.btnsView = new GroupIconView(this.Btns, BtnItem);
    this.btnsView.IconItemPrefab = ViewUtil.GetCompByName(ui.Package.TipBtnsUI, 'FabBtn');
  }

  override onShow() {
    bus().on(EquipmentManager.EventRoleLvChange, this, this.refresh);
  }

  override onHide() {
    bus().off(EquipmentManager.EventRoleLvChange, this, this.refresh);
  }

  /** `btnArgs`: the buttons that the tip of an equipment shall not have. */
  UpdateBtns(viewType: EnumBtnsViewType, typeID: number, btnArgs?: EnumTipBtnType[] | null) {
    this.tipViewType = viewType;
    this.typeID = typeID;
    this.excluded = btnArgs ?? [];
    this.refresh();
  }

  UpdateBtnRedPoint(btnType: EnumTipBtnType, isShow: boolean) {
    const index = this.showBtns.findIndex(button => button.cfgTipBtns.type === btnType);
    if (index < 0) return;
    this.showBtns[index].showRedPoint = isShow;
    this.btnsView.UpdateIndexItem(index, this.showBtns[index]);
  }

  private refresh() {
    const isEquipment = this.tipViewType < EnumBtnsViewType.Item_Tip;
    this.showBtns = bag().tipBtns.filter(({ cfgTipBtns: row }) =>
      isEquipment ? this.suitsEquipment(row) : this.suitsItem(row),
    );
    for (const button of this.showBtns) {
      button.showViewType = this.tipViewType;
      button.shwoTypeID = this.typeID;
    }
    this.btnsView.MaxCount = this.showBtns.length;
    this.btnsView.SetIconDatas(this.showBtns);
  }

  private suitsEquipment({ type, unlockLv, tipViews }: Package_TipBtns): boolean {
    if (this.excluded.includes(type) || Global.level < unlockLv || !tipViews.includes(this.tipViewType)) return false;
    if (type !== EnumTipBtnType.Compose) return true;
    return (equipment().getEquipmentCfg(this.typeID)?.compound ?? 0) >= 1;
  }

  private suitsItem({ type }: Package_TipBtns): boolean {
    const item = bag().GetGeneralBaseCfg(this.typeID);
    if (type === EnumTipBtnType.GetFrom) return !!item?.link;
    if (type !== EnumTipBtnType.Use || !item || bag().tipOnlyShowFromBtn) return false;
    return usedFromTip.includes(item.useType) && bag().GetPackGoodsNumByTypeId(item.id) > 0;
  }
}
