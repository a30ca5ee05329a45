import { AddEventDispatch, getInstance } from '../../../Common';
import type { BaseView } from '../../../Core/View/BaseView';
import { UIManager, type ViewClass } from '../../../Core/View/UIManager';
import * as ui from '../../../ui';
import { CommonEnum } from '../../Common/CommonEnum';
import { DustShopView } from '../../Dust/View/DustShopView';
import { MoneyView } from '../../MainUI/View/MoneyView';
import { CardRecycleView } from './CardRecycleView';

/** The recycling workshop: a page that makes dust, and one that spends it. Each loads when it is first chosen. */
export class PanelRecycleMain extends ui.CardRecycle.Panel_RecycleMainUI {
  private readonly tabs: { label: string; cls: ViewClass; page?: BaseView }[] = [
    { label: '碎片', cls: CardRecycleView },
    { label: '商店', cls: DustShopView },
  ];
  private readonly money = this.Top.addChild(Object.assign(new MoneyView(), { x: 410, y: 5 }));
  private current: BaseView | null = null;

  override onInit(_tab?: number) {
    this.tab_type.labels = this.tabs.map(({ label }) => label).join();
    this.tab_type.selectHandler = index => this.onTypeTabClick(index);
    this.btn_close.on('click', this, this.close, [true]);
    AddEventDispatch(CommonEnum.OnLoadView, this, this.takePage);
  }

  override onShow(tab = 0) {
    const index = this.tabs[tab] ? Number(tab) : 0;
    if (this.tab_type.selectedIndex === index) this.onTypeTabClick(index);
    else this.tab_type.selectedIndex = index;
    this.money.onShow();
  }

  override onHide() {
    this.turnTo(null);
  }

  private onTypeTabClick(index: number) {
    const { cls, page } = this.tabs[index];
    if (!page) return getInstance(UIManager).addChildView(cls, this.contentContainer);
    if (page === this.current) return;
    this.turnTo(page);
    page.onShow();
  }

  /** A page arrives shown, though the player may have gone on meanwhile. */
  private takePage(cls: unknown, page: BaseView) {
    const tab = this.tabs.find(one => one.cls === cls);
    if (!tab || page.parent !== this.contentContainer) return;
    tab.page = page;
    page.mouseThrough = true;
    if (this.IsActive() && tab === this.tabs[this.tab_type.selectedIndex]) this.turnTo(page);
    else hide(page);
  }

  private turnTo(page: BaseView | null) {
    if (this.current) hide(this.current);
    this.current = page;
    if (page) page.visible = true;
  }
}

function hide(page: BaseView) {
  page.visible = false;
  page.onHide();
}
