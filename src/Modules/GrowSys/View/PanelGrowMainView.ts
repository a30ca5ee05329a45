import { bus } from '../../../Common';
import { loadPicture } from '../../../Core/Loader/ImgLoader';
import type { BaseView } from '../../../Core/View/BaseView';
import type { ViewClass } from '../../../Core/View/UIManager';
import * as ui from '../../../ui';
import { CommonEnum } from '../../Common/CommonEnum';
import { Global } from '../../Common/Global';
import { icons } from '../../Common/links/icons';
import { numberedChildren } from '../../Common/nodes/numberedChildren';
import { KeptPages } from '../../Common/tabs/KeptPages';
import { config } from '../../Config/ConfigManager';
import { upperPanel } from '../../UIUpPanel/UIUpperPanelManager';
import { growth, isOpen } from '../GrowSysManager';
import { fashionEntry } from '../rules';
import { PanelFashionView } from './PanelFashionView';
import { PanelUserInfoView } from './PanelUserInfoView';

const tabWidth = 140;

/** The player's own screen: the personal page, and the fitting room once it is open. Each loads when first chosen. */
export class PanelGrowMainView extends ui.GrowSys.Panel_GrowMainUI {
  /** The page that was last asked for. */
  pageIndex = 0;
  private readonly pages: { label: string; cls: ViewClass }[] = [
    { label: '个人', cls: PanelUserInfoView },
    { label: '时装', cls: PanelFashionView },
  ];
  private tabCount = 1;
  private readonly kept = new KeptPages(this.tabContent, view => this.onChildViewLoaded(view));

  override onInit(_page?: number) {
    this.btn_close.on('click', this, this.close, [true]);
    this.tab_page.selectHandler = index => this.onTabBtnClick(index);
    bus().on(PanelUserInfoView.EventUserInfoViewChange, this, this.showBackdrop);
    bus().on(CommonEnum.RedPoint_GrowSys, this, this.refreshRedPoint);
    bus().on(CommonEnum.RedPoint_Equipment, this, this.refreshRedPoint);
    bus().on(CommonEnum.EventKey_PackageItem, this, this.refreshRedPoint);
    bus().on(CommonEnum.EventKey_RefreshTitle, this, this.refreshRedPoint);
    bus().on(CommonEnum.EventKey_RoleLevUp, this, this.refreshBtnPos);
  }

  override onShow(page?: number) {
    this.pageIndex = Number(page ?? this.pageIndex);
    this.refreshBtnPos();
    this.kept.current?.onShow();
  }

  private refreshBtnPos() {
    const offered = this.pages.slice(0, offersFashion() ? 2 : 1);
    this.tabCount = offered.length;
    this.tab_page.width = offered.length * (tabWidth + this.tab_page.space) - this.tab_page.space;
    this.tab_page.labels = offered.map(({ label }) => label).join();
    if (!offered[this.pageIndex]) this.pageIndex = 0;
    this.tab_page.selectedIndex = this.pageIndex;
    this.refreshRedPoint();
  }

  private onTabBtnClick(index: number) {
    this.pageIndex = index;
    this.kept.show(this.pages[index].cls);
  }

  private onChildViewLoaded(view: BaseView) {
    if (view === this.kept.current) view.onShow();
    this.showBackdrop(this.pageIndex === 0);
  }

  private refreshRedPoint() {
    const flags = growth().checkRedPoint();
    for (const [tab, dot] of numberedChildren(this.box_redPoint, 'img_redPoint', 0).entries()) {
      dot.visible = tab < this.tabCount && (flags & (1 << tab)) > 0;
    }
    upperPanel().updateBottomBtnRedPointByType(icons.Icon_Home);
  }

  private showBackdrop(isAtHome: boolean) {
    const path = isAtHome ? 'res/Image/Background/player_07.png' : 'res/Image/Background/bg50.jpg';
    loadPicture(this._bg, path);
  }
}

/** Only a level or a stage opens the fitting room. */
function offersFashion() {
  const entry = config().GetConfigByIdAync('MainUI', fashionEntry);
  return !!entry && Global.level >= entry.ShowLev && [1, 2].includes(entry.condition[0] ?? 0) && isOpen(fashionEntry);
}
