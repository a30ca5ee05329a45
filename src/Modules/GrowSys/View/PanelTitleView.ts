import { bus } from '../../../Common';
import { BaseItemRender, type ListOf } from '../../../Manager/BaseItemRender';
import * as ui from '../../../ui';
import { CommonEnum } from '../../Common/CommonEnum';
import { icons } from '../../Common/links/icons';
import { numberedChildren } from '../../Common/nodes/numberedChildren';
import { rowsOf } from '../../Config/rowsOf';
import type { title } from '../../Config/Tables';
import { upperPanel } from '../../UIUpPanel/UIUpperPanelManager';
import { growth } from '../GrowSysManager';
import { all } from '../rules';
import { TitleItem } from './TitleItem';

/** The hall of honour: every title, under the tab of its `type`. */
export class PanelTitleView extends ui.GrowSys.Panel_TitleUI {
  declare titleList: ListOf<TitleItem>;

  override onInit() {
    BaseItemRender.setListHandler(this.titleList, TitleItem);
    this.btn_close.on('click', this, this.close, [true]);
    this.tab_nav.labels = 'VIP称号,成就称号,活动称号';
    this.tab_nav.selectHandler = () => {
      this.showTitles();
      this.titleList.scrollTo(0);
    };
    this.tab_nav.selectedIndex = 0;
    this.showRedPoints();
    bus().on(CommonEnum.EventKey_RefreshTitle, this, this.onRefreshTitle);
  }

  private onRefreshTitle(id: number) {
    if (id === all || this.titleList.array.some(row => row.id === id)) this.showTitles();
    // The title that was worn before may be on this tab.
    else this.titleList.refresh();
    this.showRedPoints();
  }

  private showTitles() {
    this.titleList.array = rowsOf('title')
      .filter(({ type }) => type === this.tab_nav.selectedIndex)
      .sort((a, b) => groupOf(a) - groupOf(b) || a.id - b.id);
  }

  private showRedPoints() {
    const waiting = rowsOf('title').filter(({ id }) => growth().checkTitleCanActive(id));
    for (const [tab, dot] of numberedChildren(this.box_redPoint, 'img_redPoint', 0).entries()) {
      dot.visible = waiting.some(({ type }) => type === tab);
    }
    upperPanel().updateBottomBtnRedPointByType(icons.Icon_Home);
  }
}

/** First what waits to be activated, last what is still to be earned. */
function groupOf({ id }: title) {
  const held = growth().getTitleInfo(id);
  return held ? Number(held.active) : 2;
}
