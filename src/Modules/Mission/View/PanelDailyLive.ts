/*
 * Shows the day's missions by tab, with the liveness bar, its boxes and a calendar. `onInit` sets
 * up the lists and tabs once; after that `update` redraws the whole panel on showing, on a change
 * of tab and through `updateView`. While the panel shows, a timer compares the opening states of
 * the listed missions with those last drawn. The static `ins` lets rows and other code reach the
 * panel, and is null until `onInit` has run.
 */
import { getInstance } from '../../../Common';
import { views } from '../../../Core/View/UIManager';
import type { Label } from '../../../engine';
import { BaseItemRender, type ListOf } from '../../../Manager/BaseItemRender';
import * as ui from '../../../ui';
import { icons } from '../../Common/links/icons';
import { TabEx } from '../../Common/tabs/TabEx';
import { rowsOf } from '../../Config/rowsOf';
import type { active } from '../../Config/Tables';
import { upperPanel } from '../../UIUpPanel/UIUpperPanelManager';
import { LiveType } from '../enums';
import { MissionManager } from '../MissionManager';
import type { MissionVo } from '../MissionVo';
import { byUrgency } from '../missions';
import { calendarSlots, DailyCalendarBox, weekdays } from './DailyCalendarBox';
import { DailyLiveBox } from './DailyLiveBox';
import { DailyLiveItem } from './DailyLiveItem';
import { closedChest } from './LivenessChest';

const fullBar = 150;
/** By tab. So far, no tab leads to the calendar. */
const pages = [LiveType.daily, LiveType.time, LiveType.calendar];
/**
 * Matched to `pages` by index, so a new label belongs at the place of its page.
 */
const tabLabels = ['每日必做', '限时活动'];

/** The missions of the day, and the boxes that their liveness opens. */
export class PanelDailyLive extends ui.MIssion.Panel_LiveUI {
  static ins: PanelDailyLive | null = null;

  declare listBox: ListOf<DailyLiveBox>;
  declare List: ListOf<DailyLiveItem>;
  declare calendarList: ListOf<DailyCalendarBox>;

  tabNax: TabEx;
  dataArr: MissionVo[] = [];
  /** What the missions that show said of their hours. */
  private hours = '';

  static updateView() {
    PanelDailyLive.ins?.update();
  }

  static showPage(_page?: number) {
    views().openView(PanelDailyLive);
  }

  override onInit() {
    PanelDailyLive.ins = this;
    this.closeBtn.on('click', this, this.close, [true]);
    this.tipBg.on('click', this, () => this.showTip());
    BaseItemRender.setListHandler(this.listBox, DailyLiveBox);
    BaseItemRender.setListHandler(this.List, DailyLiveItem);
    BaseItemRender.setListHandler(this.calendarList, DailyCalendarBox);
    this.listBox.array = rowsOf('active');
    this.tabNax = this.tabNode.addChild(new TabEx());
    this.tabNax.labels = tabLabels;
    this.tabNax.selectedIndex = 0;
    // Attached after the first tab is chosen, so that choice can't call `turnPage` during the
    // setup; `onShow` does the first drawing.
    this.tabNax.selectHandler = () => this.turnPage();
    this.fillCalendar();
  }

  /**
   * Turns the table round: a config row is a time slot with a name for each day, while a list
   * entry is a day with a name for each slot. Entry 2 holds `name[2]` of every slot.
   */
  private fillCalendar() {
    const slots = rowsOf('activeCalendar').slice(0, calendarSlots);
    for (const [i, { time }] of slots.entries())
      this.calendarPanel.findChild<Label>(`timeTitle/time${i}/timeLabel${i}`).text = time;
    this.calendarList.array = weekdays.map((_, day) => slots.map(({ name }) => name[day]));
  }

  override onShow() {
    this.update();
    this.timer.every(1000, this, this.checkHours);
  }

  override onHide() {
    // Needs the same owner and method as `every` to find the timer.
    this.timer.stop(this, this.checkHours);
  }

  override onDispose() {
    if (PanelDailyLive.ins === this) PanelDailyLive.ins = null;
  }

  private turnPage() {
    this.update();
    this.List.scrollTo(0);
  }

  /**
   * Also closes an open tip, since it ends in `showTip` without a box.
   */
  update() {
    const missions = getInstance(MissionManager);
    const liveness = missions.GetActiveInfo()?.daily_cnt ?? 0;
    const page = pages[this.tabNax.selectedIndex];
    this.txtLive.text = liveness;
    // A liveness of 75 fills half the bar: 75 / 150 = 0.5.
    this.ProgressBar.setValue(liveness / fullBar, true);
    this.listBox.refresh();
    this.calendarPanel.visible = page === LiveType.calendar;
    this.List.array = this.dataArr = missions.getDailyType(page).sort(byUrgency);
    // Noted together with the list, so the next tick doesn't redraw what was just drawn.
    this.hours = hoursOf(this.dataArr);
    this.empty.visible = !this.dataArr.length && !this.calendarPanel.visible;
    for (const tab of tabLabels.keys()) this.tabNax.showRedPoint(tab, missions.getRedByIndex(pages[tab]));
    this.showTip();
    upperPanel().UpdateUpBtnRedPoint(icons.Icon_Task);
  }

  /** Redraws the list when a mission opens or ends while the player looks on. */
  private checkHours() {
    // Runs every second, so it redraws just on a change. The order of the rows stays until the
    // next `update`.
    if (this.hours === hoursOf(this.dataArr)) return;
    this.hours = hoursOf(this.dataArr);
    this.List.refresh();
  }

  /** Tells what a box holds; without one, the tip goes. */
  showTip(box?: active) {
    this.boxTip.visible = !!box;
    if (!box) return this.shining.stop();
    this.tipTxt.text = `${box.value}活跃奖励`;
    // The place is the row's index plus 1: the third row gives `chest_3`. `indexOf` compares by
    // identity, so `box` must be the very object from `rowsOf`.
    this.tipChest.skin = closedChest(rowsOf('active').indexOf(box) + 1);
    this.tipList.show(box.awards);
    this.shining.play(0, true);
  }
}

/**
 * One string to compare instead of two lists: states 1, 2 and 3 give "1,2,3".
 */
const hoursOf = (missions: MissionVo[]) => missions.map(({ isOpen }) => isOpen).join();
