/*
 * Lists the shows of the selected tab. Opening picks a tab, draws what is known and asks the
 * server for the run counts; the sync event draws again. Each of these goes through refreshInfo,
 * which turns the tab into config rows and fills the list that suits them.
 */
import { bus, getInstance } from '../../../Common';
import type { List } from '../../../engine';
import { BaseItemRender, type ListOf } from '../../../Manager/BaseItemRender';
import * as ui from '../../../ui';
import { TabExComponet } from '../../Common/tabs/TabExComponet';
import { config } from '../../Config/ConfigManager';
import { WebCastActivityEvent } from '../WebCastActivityEvent';
import { WebCastActivityModel } from '../WebCastActivityModel';
import { LiveItem } from './LiveItem';
import { LiveItem1 } from './LiveItem1';

/** The `type` of a row of `live_type`, and the number of its tab. */
enum ShowTab {
  daily = 1,
  team = 2,
}

/** The programme: each show with its awards and the runs that are left of it today. */
export class PanelWebCastActivity extends ui.WebCastActivity.Panel_WebCastActivityUI {
  declare liveList: ListOf<LiveItem>;
  declare liveList1: ListOf<LiveItem1>;

  readonly topNav = new TabExComponet(this.tabExNode, 130, 160, 3);

  override onInit() {
    this.btnClose.on('click', this, this.close, [true]);
    this.topNav.labels = ['每日活动', '组队活动'];
    this.topNav.selectHandler = () => this.refreshInfo();
    BaseItemRender.setListHandler(this.liveList, LiveItem);
    BaseItemRender.setListHandler(this.liveList1, LiveItem1);
  }

  override onShow(tab?: ShowTab) {
    bus().on(WebCastActivityEvent.LIVE_TYPE_SYNC_TIMES, this, this.refreshInfo);
    // Tabs count from 0 and ShowTab from 1: team, 2, selects index 1, and no tab at all falls back
    // to daily, index 0.
    this.topNav.selectedIndex = (tab || ShowTab.daily) - 1;
    this.refreshInfo();
    // Sent after the handler is in place, so that the sync event finds it.
    getInstance(WebCastActivityModel).m_live_type_sync_times_tos();
  }

  private refreshInfo() {
    const tab: ShowTab = this.topNav.selectedIndex + 1;
    const rows = config().GetConfigListByIdAync('live_type', tab, 'type');
    const list: Pick<List, 'array' | 'scrollTo'> = tab === ShowTab.team ? this.liveList1 : this.liveList;
    this.liveList.visible = list === this.liveList;
    this.liveList1.visible = list === this.liveList1;
    list.array = rows;
    // Each refresh goes back to the top, one caused by the sync event too.
    list.scrollTo(0);
    this.noOpen.visible = !rows.length;
  }
}
