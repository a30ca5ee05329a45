/*
 * Fills two parts of the mission page: the list of the day's missions and the row of liveness
 * boxes above a progress bar. `DailyTaskView` works on the nodes of the `MissionView` it is given,
 * builds the boxes once, and then redraws them from the mission manager. `SetData` redraws
 * everything, `SetBoxData` just the bar and the boxes. Claims go out through `MissionModel` or
 * back through the screen, so nothing here changes a mission's state.
 */
import { getInstance, ViewUtil } from '../../../Common';
import { type Box, set } from '../../../engine';
import { BaseItemRender } from '../../../Manager/BaseItemRender';
import * as ui from '../../../ui';
import { AwardState } from '../../Common/enums';
import { links } from '../../Common/links/NavigateManager';
import { rowsOf } from '../../Config/rowsOf';
import type { active } from '../../Config/Tables';
import { Tips } from '../../TipAlert/Tips';
import { MissionState } from '../enums';
import { missions } from '../MissionManager';
import { MissionModel } from '../MissionModel';
import type { MissionVo } from '../MissionVo';
import { awardsOf, byUrgency, emblemOf } from '../missions';
import { LivenessChest } from './LivenessChest';
import type { MissionView } from './MissionView';

type Cell = ui.MIssion.Panel_MissionUI.List;

/**
 * The liveness that fills the bar: 90 gives 90 / 180 = 0.5.
 */
const fullBar = 180;
const boxCount = 5;
const boxStep = 120;

/**
 * A state without an entry, such as waiting or claimed, hides the button.
 */
const buttonLooks: Record<number, { label: string; skin: string } | undefined> = {
  [MissionState.running]: { label: '前 往', skin: 'Common/btn_001.png' },
  [MissionState.done]: { label: '领 取', skin: 'Common/btn_002.png' },
};

export class DailyTaskItem extends BaseItemRender<Cell> {
  private mission: MissionVo | null = null;

  constructor(cell: Cell) {
    super(cell);
    cell.BtnGet.on('click', this, this.GetDailyAward);
  }

  SetData(mission: MissionVo) {
    const cell = this.nodeItem;
    const { state, cur, need } = mission.data;
    const look = buttonLooks[state];
    this.mission = mission;
    cell.emblem.skin = emblemOf(mission.cfg);
    cell.TextName.text = mission.cfg.name;
    cell.TextDes.text = mission.cfg.des;
    cell.box.show(awardsOf(mission.cfg));
    cell.ImgGet.visible = state === MissionState.claimed;
    // A claimed mission shows its stamp instead of numbers. A `need` of 0 would read as x/0, so it
    // becomes 1/1.
    cell.TextProgress.text = cell.ImgGet.visible ? '' : need ? `${cur}/${need}` : '1/1';
    set(cell.BtnGet, look, { visible: !!look });
  }

  /**
   * One button serves both looks: it claims when the mission is done and otherwise follows the
   * link. The state is read at the tap, not when the row was drawn.
   */
  private GetDailyAward() {
    if (!this.mission) return;
    const { data, cfg } = this.mission;
    if (data.state === MissionState.done) getInstance(MissionModel).MissionCommitTos(cfg.id);
    else links().OnLink(cfg.goTo);
  }
}

/** The boxes and the list of `MissionView`. */
export class DailyTaskView {
  private boxes: { row: active; chest: LivenessChest }[] = [];

  constructor(private screen: MissionView) {
    this.InitPanel();
  }

  private InitPanel() {
    const { Box1 } = this.screen;
    // The layout brings the first box; the others are clones added to the same parent. Five rows
    // put them at x 120, 240, 360, 480 and 600, and fewer rows make fewer boxes.
    for (const [index, row] of rowsOf('active').slice(0, boxCount).entries()) {
      const place = index + 1;
      const node: Box = index ? Box1.parent.addChild(ViewUtil.CloneViewComp(ui.MIssion.Panel_MissionUI, 'Box1')) : Box1;
      set(node, { name: `Box${place}`, x: boxStep * place });
      node.on('click', this, () => this.GetBoxAward(row, place));
      this.boxes.push({ row, chest: new LivenessChest(node) });
    }
    BaseItemRender.setListHandler(this.screen.List, DailyTaskItem);
  }

  IsActive() {
    return this.screen.dailyTaskView.visible;
  }

  SetData() {
    const all = missions().GetDailyTask().getEntrys();
    this.SetBoxData();
    // `map` makes a new array, so sorting it leaves the manager's entries in their order.
    this.screen.List.array = all.map(({ value }) => value).sort(byUrgency);
  }

  SetBoxData() {
    const liveness = missions().GetActiveInfo()?.daily_cnt ?? 0;
    this.screen.TextActive.text = liveness;
    this.screen.ProgressBar.setValue(liveness / fullBar);
    for (const [i, { row, chest }] of this.boxes.entries()) chest.show(row, i + 1, missions().getState(i + 1, row));
  }

  /**
   * Ends the shaking of the chests. The next `SetBoxData` starts it again for those still waiting
   * to be opened.
   */
  rest() {
    for (const { chest } of this.boxes) chest.rest();
  }

  /**
   * A box already opened gives a notice, a ready one is claimed at once, and one out of reach
   * shows what it holds.
   */
  private GetBoxAward(row: active, place: number) {
    const state = missions().getState(place, row);
    this.SetBoxData();
    if (state === AwardState.got) Tips.ShowTip('已经领取过该奖励');
    else if (state === AwardState.canGet) this.screen.getBox(row);
    else this.screen.showTip(row);
  }
}
