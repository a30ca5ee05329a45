/*
 * Shows one page at a time under a row of tabs and remembers the last tab between openings.
 * Opening the panel sets the labels and selects a tab; the tab's handler, onTabBtnClick, then has
 * KeptPages show the page's class. The red point and the notOpen sign follow the banquet list
 * while the panel is open.
 */
import { bus } from '../../../Common';
import type { BaseView } from '../../../Core/View/BaseView';
import type { ViewClass } from '../../../Core/View/UIManager';
import { set } from '../../../engine';
import * as ui from '../../../ui';
import { BossEvent } from '../../Boss/BossEvent';
import { banquets } from '../../Boss/BossManager';
import { KeptPages } from '../../Common/tabs/KeptPages';
import { selectTab } from '../../Common/tabs/selectTab';
import { TabEx } from '../../Common/tabs/TabEx';
import { PageLandSelect } from '../../ParadiseLand/View/PageLandSelect';
import { CrossServiceManager, CrossServiceType, harbour } from '../CrossServiceManager';

const signboards = {
  skin: 'Banquet/sign_off.png',
  selectedSkin: 'Banquet/sign_on.png',
  sizeGrid: '',
  labelColors: '#d9c6ff,#d9c6ff,#5a2a00',
};

/** The harbour: a page for each feature that is played across servers. */
export class PanelCrossService extends ui.CrossService.Panel_CrossServiceUI {
  /** In the order of their tabs. */
  private readonly pages: { type: CrossServiceType; cls: ViewClass; name: string }[] = [
    { type: CrossServiceType.paradiseLand, cls: PageLandSelect, name: 'PageLandSelect' },
  ];
  readonly tab_page = this.tabNode.addChild(new TabEx(3, 176));
  pageIndex = 0;
  private readonly kept = new KeptPages(this.tabContent, view => this.onChildViewLoaded(view));

  get curOpenTab(): BaseView | null {
    return this.kept.current;
  }

  override onInit() {
    set(this.tab_page.tabComponet.tab_nav, signboards);
    this.tab_page.selectHandler = index => this.onTabBtnClick(index);
    this.btn_close.on('click', this, () => this.close());
  }

  /**
   * Without an argument the last page comes back; an index that has no page falls back to 0.
   */
  override onShow(pageIndex = this.pageIndex) {
    const before = this.curOpenTab;
    this.pageIndex = this.pages[pageIndex] ? pageIndex : 0;
    this.refreshBtnPos();
    bus().on(BossEvent.BossEvent_BanquetListUpdate, this, this.refreshRedPoint);
    // If selecting the tab left the same page current, its onShow is called here by hand. On the
    // first opening there was no page before, so nothing is called.
    if (before === this.curOpenTab) before?.onShow();
    this.living.play(0, true);
  }

  override onHide() {
    bus().off(BossEvent.BossEvent_BanquetListUpdate, this, this.refreshRedPoint);
    this.living.stop();
  }

  override onDispose() {
    this.kept.showNone();
  }

  private refreshBtnPos() {
    // The last label has no page behind it. With one page it is tab 1, which is the index that
    // setBtnMouseEnabled turns off below.
    this.tab_page.labels = [...this.pages.map(({ type }) => CrossServiceManager.getNameByType(type)), '敬请期待'];
    this.tab_page.setBtnMouseEnabled(this.pages.length, false);
    selectTab(this.tab_page, this.pageIndex);
    this.refreshRedPoint();
  }

  private onTabBtnClick(index: number) {
    // An index without a page leaves pageIndex alone, so the lookup in the next line still finds a
    // class.
    if (this.pages[index]) this.pageIndex = index;
    this.kept.show(this.pages[this.pageIndex].cls);
  }

  private onChildViewLoaded(view: BaseView) {
    set(view, { name: this.pages.find(({ cls }) => view instanceof cls)?.name, mouseThrough: true });
  }

  private refreshRedPoint() {
    this.notOpen.visible = !banquets().isOpen;
    // Tab 0 is fixed here and must stay the place of paradise land in pages.
    this.tab_page.showRedPoint(0, harbour().checkRedPoint());
  }
}
