/*
 * Lists the missions from `getNewList` and marks each as past, current or later by comparing its
 * id with that of the main task. The window's `update` refills the list and picks the button that
 * fits the task's state. Both buttons hand over to the manager's `OnClickMainTaskIcon`.
 */
import { BaseItemRender, type ListOf } from '../../../Manager/BaseItemRender';
import * as ui from '../../../ui';
import type { mission } from '../../Config/Tables';
import { Counting, MissionState } from '../enums';
import { missions } from '../MissionManager';

/**
 * Counted from 0: the fourth row has no line to a next one.
 */
const lastRow = 3;
const colours = { current: '#ffffff', past: '#88bc61', later: '#8f92a3' };

class MissionItem extends BaseItemRender<ui.MIssion.MissionNewUI.list> {
  SetData({ id, des, specialPercent }: mission, index: number) {
    const { t1, t2, m1, m2, line } = this.nodeItem;
    // Without a main task the id falls back to 0, so rows with positive ids count as later and the
    // missing numbers aren't shown.
    const { id: currentId = 0, cur, need } = missions().GetMainTask() ?? {};
    // Needs ids that rise along the line: with 5 as the current one, 4 is past and 6 is later.
    const when = id === currentId ? 'current' : id < currentId ? 'past' : 'later';
    const progress = specialPercent === Counting.once ? '(0/1)' : `(${cur}/${need})`;
    t1.text = des;
    t2.text = { current: progress, past: '已完成', later: '' }[when];
    t1.color = t2.color = colours[when];
    m1.visible = when === 'current';
    m2.visible = when === 'past';
    line.visible = index !== lastRow;
  }
}

/** A new player's line of missions, around the current one. */
export class MissionNew extends ui.MIssion.MissionNewUI {
  declare list: ListOf<MissionItem>;

  override onInit() {
    BaseItemRender.setListHandler(this.list, MissionItem);
    this.b1.on('click', this, () => missions().OnClickMainTaskIcon());
    this.b2.on('click', this, this.go);
    this.bg.on('click', this, this.close, [true]);
  }

  override onShow() {
    missions().missionNewView = this;
    this.update();
  }

  override onDispose() {
    missions().missionNewView = null;
  }

  update() {
    const task = missions().GetMainTask();
    const rows = missions().getNewList();
    this.list.array = rows;
    this.b1.visible = task?.state === MissionState.done;
    this.b2.visible = task?.state === MissionState.running;
    // The last mission of the line gets a label of its own.
    this.b1.label = rows.at(-1)?.id === task?.id ? '完成挑战' : '领取';
  }

  private go() {
    missions().OnClickMainTaskIcon();
    this.close();
  }
}
