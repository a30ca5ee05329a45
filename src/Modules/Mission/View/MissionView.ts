/*
 * Runs the page of daily missions: it asks the server for fresh data, leaves the list and boxes to
 * `DailyTaskView`, and shows the tip of a box. `onInit` must come first, since it creates the
 * `DailyTaskView` that showing and hiding use. Both objects are registered with the mission
 * manager until the page is disposed.
 */
import { getInstance } from '../../../Common';
import type { ListOf } from '../../../Manager/BaseItemRender';
import * as ui from '../../../ui';
import { ShareResult } from '../../Common/enums';
import { rowsOf } from '../../Config/rowsOf';
import type { active } from '../../Config/Tables';
import { shares } from '../../Share/ShareManager';
import { upperPanel } from '../../UIUpPanel/UIUpperPanelManager';
import { dailyBoxes } from '../enums';
import { missions } from '../MissionManager';
import { MissionModel } from '../MissionModel';
import { type DailyTaskItem, DailyTaskView } from './DailyTaskView';
import { closedChest } from './LivenessChest';

const model = () => getInstance(MissionModel);

/** All missions of the day with their awards, on a page of their own. Only links lead here. */
export class MissionView extends ui.MIssion.Panel_MissionUI {
  declare List: ListOf<DailyTaskItem>;

  /** The box whose tip shows. */
  private chooseIndex = 0;
  private daily: DailyTaskView;

  override onInit() {
    this.btnReturn.on('click', this, this.close, [true]);
    this.tipBg.on('click', this, () => this.showTip());
    this.bGet2.on('click', this, () => shares().doShare(this.shareCb, this));
    this.daily = new DailyTaskView(this);
    missions().MissionView = this;
    missions().DailyTaskView = this.daily;
  }

  /**
   * Both requests go out first, but the page is drawn at once from what the manager already holds.
   */
  override onShow() {
    model().GetMissionListTos();
    model().GetLivenessInfoTos();
    this.daily.SetData();
    upperPanel().ShowBottomSystemBtnUI(false);
    upperPanel().ShowUpMonneyUI(true);
  }

  /**
   * Chests shake in endless sequences, which would otherwise run on behind a hidden page;
   * `SetData` restarts them on the next show.
   */
  override onHide() {
    this.daily.rest();
  }

  override onDispose() {
    if (missions().MissionView === this) missions().MissionView = missions().DailyTaskView = null;
  }

  /**
   * The plain claim: the last argument is false here and true after a share.
   */
  getBox({ id }: active) {
    model().GetLivenessAwardTos(id, dailyBoxes, false);
  }

  /** A share doubles the box. */
  shareCb(result: ShareResult) {
    if (result === ShareResult.success) model().GetLivenessAwardTos(this.chooseIndex, dailyBoxes, true);
  }

  /** Tells what a box holds; without one, the tip goes. */
  showTip(box?: active, canGet = false) {
    this.boxTip.visible = !!box;
    if (!box) return this.shining.stop();
    // This is the row's id, not its position. It outlives the tip, so a share that ends after the
    // tip has gone still claims the right box.
    this.chooseIndex = box.id;
    this.tipTxt.text = `${box.value}活跃奖励`;
    this.tipChest.skin = closedChest(rowsOf('active').indexOf(box) + 1);
    this.tipList.show(box.awards);
    this.shining.play(0, true);
    this.bGet.disabled = this.bGet2.disabled = !canGet;
  }
}
