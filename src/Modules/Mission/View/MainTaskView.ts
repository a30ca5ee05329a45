/*
 * Shows the main task in a window with a single button that either leads to the task or claims its
 * awards. The window keeps no copy of the task: drawing and tapping both ask the mission manager
 * again. It registers itself there in `onInit`, which gives other code a way to reach it until it
 * is disposed.
 */
import { getInstance } from '../../../Common';
import { set } from '../../../engine';
import * as ui from '../../../ui';
import { links } from '../../Common/links/NavigateManager';
import { Counting, MissionState } from '../enums';
import { missions } from '../MissionManager';
import { MissionModel } from '../MissionModel';
import { awardsOf } from '../missions';

const buttonLooks: Record<number, { label: string; skin: string } | undefined> = {
  [MissionState.running]: { label: '前往', skin: 'Common/btn_005.png' },
  [MissionState.done]: { label: '领取', skin: 'Common/btn_006.png' },
};

/** The main task, with its target and its awards. */
export class MainTaskView extends ui.MIssion.PanelMainMissionUI {
  override onInit() {
    missions().MainTaskView = this;
    this.btn1.on('click', this, this.GetAward);
    this.closeBtn.on('click', this, this.close, [true]);
  }

  override onShow() {
    this.SetData();
  }

  override onDispose() {
    // A newer window may have registered since; the check keeps this one from removing it.
    if (missions().MainTaskView === this) missions().MainTaskView = null;
  }

  /**
   * Without a task or its row, the texts of the last call stay.
   */
  SetData() {
    const task = missions().GetMainTask();
    const row = task && missions().GetMissionCfgById(task.id);
    if (!row) return;
    const { state, cur, need } = task;
    // Relies on the order of `MissionState`: running gives 0/1, done and claimed give 1/1.
    const progress =
      row.specialPercent === Counting.once ? `${Number(state >= MissionState.done)}/1` : `${cur}/${need}`;
    this.TextName.text = row.name;
    this.TextDesc.text = row.des;
    this.TextTarget.text = `目标：${progress}`;
    this.list.show(awardsOf(row));
    set(this.btn1, buttonLooks[state]);
  }

  GetAward() {
    const task = missions().GetMainTask();
    if (!task) return;
    const row = missions().GetMissionCfgById(task.id);
    if (task.state === MissionState.done) getInstance(MissionModel).MissionCommitTos(task.id);
    else if (row) links().OnLink(row.goTo);
    this.close();
  }
}
