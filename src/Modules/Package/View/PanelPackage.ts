import { bus, getInstance } from '../../../Common';
import { views } from '../../../Core/View/UIManager';
import { Rect, type Sprite } from '../../../engine';
import { BaseItemRender, type ListOf } from '../../../Manager/BaseItemRender';
import * as ui from '../../../ui';
import { CommonEnum } from '../../Common/CommonEnum';
import { GoodsType, MenuType } from '../../Common/enums';
import { equipment } from '../../Equipment/EquipmentManager';
import { PopviewGotNoWearTip } from '../../Equipment/View/PopviewGotNoWearTip';
import { synthesis } from '../../ItemCompound/ItemCompoundManager';
import { ItemCompoundView } from '../../ItemCompound/View/ItemCompoundView';
import type { BaseItemVo } from '../BaseItemVo';
import { EquipItemVo } from '../EquipItemVo';
import { bag } from '../PackageManager';
import { PackageModel } from '../PackageModel';
import { ItemTip } from './ItemTip';
import { PackItemRender } from './PackItemRender';

const tabs = [MenuType.Item, MenuType.GIFT, MenuType.CardScrap, MenuType.Equip, MenuType.Material];
/** The kind of filter that lets only the listed goods through. */
const byGoods = 1;
/** Why the list is filled anew. */
const [tabChanged, bagChanged] = [0, 1];

type Filter = [kind?: number, typeIds?: number[]];

/** The bag: all that the player owns and doesn't wear. A tap on an item opens its tip. */
export class PanelPackage extends ui.Package.Panel_PackageUI {
  declare itemList: ListOf<PackItemRender>;

  curPackType = MenuType.Item;
  filterParam: Filter = [];
  itemDatas: BaseItemVo[] = [];
  selectedIndex = -1;
  /** The stack that was last used from the information panel. */
  lastUsedItemId = -1;

  override onInit() {
    this.behindTrunk.clip = new Rect(0, 0, this.behindTrunk.width, this.behindTrunk.height);
    this.tabBar.selectedIndex = 0;
    this.tabBar.selectHandler = index => this.OnSwitch(index);
    BaseItemRender.setListHandler(this.itemList, PackItemRender);
    this.btn_return.on('click', this, this.closePanel);
    this.btnHeCheng.on('click', this, this.heCheng);
    // With the flask on its left.
    this.btnHeCheng.hitArea = new Rect(-104, -14, 344, 104);
    this.itemInfo.findChild<Sprite>('btnUse').on('click', this, this.onClickUse);
    this.itemInfoClickBox.on('click', this, this.hideItemInfo);
    bus().on(CommonEnum.EventKey_RefreshEquipment, this, () => this.RefreshKindByEvent(MenuType.Equip));
    bag().PackageView = this;
  }

  override onShow(...filter: Filter) {
    this.filterParam = filter;
    getInstance(PackageModel).getBagInfoTos();
    this.refreshRedPoint();
    this.living.play(0, true);
  }

  override onHide() {
    this.living.stop();
  }

  override onDispose() {
    if (bag().PackageView === this) bag().PackageView = null;
  }

  closePanel() {
    this.filterParam = [];
    this.close();
  }

  OnSwitch(index: number) {
    this.hideItemInfo();
    this.curPackType = tabs[index] ?? index;
    this.RefreshPackList();
    this.itemList.scrollTo(0);
  }

  /** The filter holds for what the server sends, not for a tab that the player picks. */
  RefreshPackList(type = tabChanged) {
    const [kind, typeIds] = this.filterParam;
    const isFiltered = type === bagChanged && kind === byGoods;
    this.itemDatas = bag()
      .GetDataByMenuType(this.curPackType)
      .filter(({ id, filter }) => filter === 0 && (!isFiltered || typeIds?.includes(id)))
      .sort((a, b) => a.id - b.id);
    this.itemList.array = this.itemDatas;
    if (!this.itemDatas.some(item => item.m_pgoods?.id === this.lastUsedItemId)) {
      this.lastUsedItemId = -1;
      this.hideItemInfo();
    }
    const wantsTime = bag().GetGeneralBaseCfg(typeIds?.[0] ?? 0)?.type === GoodsType.OfflineExp;
    this.listtip.text = wantsTime ? '没有续时道具' : '暂无信息';
    this.empty.visible = this.listtip.visible = !this.itemDatas.length;
    this.refreshRedPoint();
  }

  RefreshKindByEvent(menuType: MenuType) {
    if (menuType === this.curPackType) this.RefreshPackList();
    else this.refreshRedPoint();
  }

  refreshRedPoint() {
    this.imgRedPoint.visible = synthesis().showRedPoint();
  }

  heCheng() {
    views().openView(ItemCompoundView);
  }

  onClickItem(index: number) {
    const item = this.itemDatas[index];
    if (!item) return;
    this.selectedIndex = index;
    if (item instanceof EquipItemVo) {
      equipment().equipTipEquipVol = item;
      views().showMessageUI(PopviewGotNoWearTip, [item.equipId, item.id]);
    } else {
      bag().clickPackItem = item;
      bag().tipOnlyShowFromBtn = false;
      ItemTip.showTip(item.id);
    }
  }

  onClickUse() {
    const item = this.itemDatas[this.selectedIndex];
    this.lastUsedItemId = item?.m_pgoods?.id ?? -1;
    bag().UsePgood(item);
  }

  hideItemInfo() {
    this.itemInfo.visible = this.itemInfoClickBox.visible = false;
  }
}
