import { bus, eventKey, tell } from '../../../Common';
import type { BaseView } from '../../../Core/View/BaseView';
import * as ui from '../../../ui';
import { ActivityManager, activities } from '../ActivityManager';
import { EnumActCfgPage, EnumWeekendActType } from '../enums';
import { PanelPartyWeekend } from './PanelPartyWeekend';
import { Pv_WeekendDailyRecharge } from './Pv_WeekendDailyRecharge';
import { Pv_WeekendLoginAward } from './Pv_WeekendLoginAward';
import { Pv_WeekendWholeCollection } from './Pv_WeekendWholeCollection';
import { type PageTab, TabbedPages } from './TabbedPages';

type Tab = PageTab<EnumWeekendActType>;

const withAwards = (type: Tab['type'], page: Tab['page']): Tab => ({
  type,
  page,
  hasRedPoint: () => activities().HasCanGetAwards(EnumActCfgPage.ZhouMoHuoDong, type),
});

const tabs = (): Tab[] => [
  withAwards(EnumWeekendActType.DailyRecharge, Pv_WeekendDailyRecharge),
  withAwards(EnumWeekendActType.WeekendHey, PanelPartyWeekend),
  withAwards(EnumWeekendActType.LoginAwards, Pv_WeekendLoginAward),
  {
    type: EnumWeekendActType.WholeCollection,
    page: Pv_WeekendWholeCollection,
    hasRedPoint: () => activities().CanWholeCollectRp(),
  },
];

/** The weekend's activities, a page at a time. `ActivityManager.ShowWeekendView` opens, switches and closes it. */
export class Panel_WeekendAct extends ui.Activity.Panel_WeekendActivityUI {
  static readonly EventClickActTypeBtn = eventKey<[type: EnumWeekendActType]>('Panel_WeekendAct.EventClickActTypeBtn');

  readonly pages = new TabbedPages(this, tabs(), type => tell(Panel_WeekendAct.EventClickActTypeBtn, [type]));

  set ChildView(page: BaseView) {
    this.pages.page = page;
  }

  override onInit() {
    this.BtnClose.on('click', this, this.OnClickClose);
    this.rise.play(0, false);
    activities().weekendView = this;
  }

  override onShow() {
    bus().on(Panel_WeekendAct.EventClickActTypeBtn, this, this.OnClickViewTypeBtn);
    bus().on(ActivityManager.EventPartyInfoChange, this, this.UpdateBtnRp);
    this.ChangeToView(activities().weekendViewType);
    this.UpdateBtnRp();
  }

  override onHide() {
    bus().off(Panel_WeekendAct.EventClickActTypeBtn, this, this.OnClickViewTypeBtn);
    bus().off(ActivityManager.EventPartyInfoChange, this, this.UpdateBtnRp);
    this.pages.page?.onHide();
  }

  override onDispose() {
    if (activities().weekendView === this) activities().weekendView = null;
  }

  ChangeToView(viewType: EnumWeekendActType) {
    this.pages.ChangeToView(viewType);
  }

  UpdateBtnRp() {
    this.pages.showRedPoints();
  }

  private OnClickViewTypeBtn(viewType: EnumWeekendActType) {
    activities().ShowWeekendView(true, viewType);
  }

  private OnClickClose() {
    activities().ShowWeekendView(false);
  }
}
