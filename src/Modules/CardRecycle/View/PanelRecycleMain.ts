import type { ViewClass } from '../../../Core/View/UIManager';
import { set } from '../../../engine';
import * as ui from '../../../ui';
import { KeptPages } from '../../Common/tabs/KeptPages';
import { selectTab } from '../../Common/tabs/selectTab';
import { DustShopView } from '../../Dust/View/DustShopView';
import { MoneyView } from '../../MainUI/View/MoneyView';
import { CardRecycleView } from './CardRecycleView';

/** The recycling workshop: a page that makes dust, and one that spends it. Each loads when it is first chosen. */
export class PanelRecycleMain extends ui.CardRecycle.Panel_RecycleMainUI {
  private readonly tabs: { label: string; cls: ViewClass }[] = [
    { label: '碎片', cls: CardRecycleView },
    { label: '商店', cls: DustShopView },
  ];
  private readonly money = this.Top.addChild(set(new MoneyView(), { x: 410, y: 5 }));
  private readonly pages = new KeptPages(this.contentContainer, page => (page.mouseThrough = true));

  override onInit(_tab?: number) {
    this.tab_type.labels = this.tabs.map(({ label }) => label).join();
    this.tab_type.selectHandler = index => this.onTypeTabClick(index);
    this.btn_close.on('click', this, this.close, [true]);
  }

  override onShow(tab = 0) {
    selectTab(this.tab_type, this.tabs[tab] ? Number(tab) : 0);
    this.money.onShow();
  }

  override onHide() {
    this.pages.showNone();
  }

  private onTypeTabClick(index: number) {
    this.pages.show(this.tabs[index].cls);
  }
}
