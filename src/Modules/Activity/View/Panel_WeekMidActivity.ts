import { bus, eventKey, tell } from '../../../Common';
import type { BaseView } from '../../../Core/View/BaseView';
import * as ui from '../../../ui';
import { activities } from '../ActivityManager';
import { EnumActCfgPage, EnumMidWeekActType, EnumWeekendActType } from '../enums';
import { EventPartyViewChange } from '../events';
import { periodText } from '../period';
import { Popview_DailyLimitBuy } from './Popview_DailyLimitBuy';
import { Popview_LivenessCruise } from './Popview_LivenessCruise';
import { Popview_RechargeWelfare } from './Popview_RechargeWelfare';
import { type PageTab, TabbedPages } from './TabbedPages';

const tabs = (): PageTab<EnumMidWeekActType>[] => [
  { type: EnumMidWeekActType.DailyAct, page: Popview_DailyLimitBuy },
  { type: EnumMidWeekActType.LivenessCruise, page: Popview_LivenessCruise },
  {
    type: EnumMidWeekActType.RechargeWelfare,
    page: Popview_RechargeWelfare,
    hasRedPoint: () => activities().IsRechargeRedPoint(),
  },
];

/** The mid-week activities, a page at a time. `ActivityManager.ShowWeekMidView` opens, switches and closes it. */
export class Panel_WeekMidActivity extends ui.Activity.Panel_WeekMidActivityUI {
  static readonly EventClickActTypeBtn = eventKey<[type: EnumMidWeekActType]>(
    'Panel_WeekMidActivity.EventClickActTypeBtn',
  );

  readonly pages = new TabbedPages(this, tabs(), type => tell(Panel_WeekMidActivity.EventClickActTypeBtn, [type]));

  set ChildView(page: BaseView) {
    this.pages.page = page;
  }

  override onInit() {
    this.BtnClose.on('click', this, this.OnClickClose);
    this.rise.play(0, false);
    activities().weekMidView = this;
  }

  override onShow() {
    bus().on(Panel_WeekMidActivity.EventClickActTypeBtn, this, this.OnClickViewTypeBtn);
    bus().on(EventPartyViewChange, this, this.refresh);
    this.ChangeToView(activities().weekMidActType);
    this.refresh();
  }

  override onHide() {
    bus().off(Panel_WeekMidActivity.EventClickActTypeBtn, this, this.OnClickViewTypeBtn);
    bus().off(EventPartyViewChange, this, this.refresh);
    this.pages.page?.onHide();
  }

  override onDispose() {
    if (activities().weekMidView === this) activities().weekMidView = null;
  }

  ChangeToView(viewType: EnumMidWeekActType) {
    this.pages.ChangeToView(viewType);
  }

  UpdateRechargeBtnRedPoint() {
    this.pages.showRedPoints();
  }

  private refresh() {
    this.showPeriod();
    this.UpdateRechargeBtnRedPoint();
  }

  private showPeriod() {
    const row = activities().getRunningCfg(EnumActCfgPage.ZhouZhongHuoDong, EnumWeekendActType.ZZ_LeiChongFuLi);
    this.period.visible = !!row;
    if (row) this.TxtActivityTime.text = periodText(row);
  }

  private OnClickViewTypeBtn(viewType: EnumMidWeekActType) {
    activities().ShowWeekMidView(true, viewType);
  }

  private OnClickClose() {
    activities().ShowWeekMidView(false);
  }
}
