/*
 * Lists the activities and shows the page that belongs to the chosen one. `onInit` builds the
 * entries and the page handlers once; after that `SetData` redraws everything from `curActIndex`,
 * both on showing and after a tap on an entry.
 */
import { BaseItemRender, type ListOf } from '../../../Manager/BaseItemRender';
import * as ui from '../../../ui';
import { upperPanel } from '../../UIUpPanel/UIUpperPanelManager';
import { ActCenterItemData } from '../ActCenterItemData';
import { ActivityHandlerGenerator } from '../ActivityHandlerGenerator';
import { activities } from '../ActivityManager';
import type { CommonActivityHandler } from '../CommonActivityHandler';
import { ActCenterItemRender } from './ActCenterItemRender';

/** All activities that run, and a page for some of them. Only a developer's command opens it. */
export class ActivityCenterView extends ui.Activity.ActivityCenterViewUI {
  /** Those with a page, in the order of the nodes "actBox0" … */
  static readonly ACTIVITY_IDS = [303];

  declare actList: ListOf<ActCenterItemRender>;
  actItemDatas: ActCenterItemData[] = [];
  activityHandlers: CommonActivityHandler[] = [];
  curActIndex = 0;

  override onInit() {
    this.btnReturn.on('click', this, this.OnReturn);
    BaseItemRender.setListHandler(this.actList, ActCenterItemRender);
    this.actItemDatas = activities()
      .GetActivities()
      .map(activity => new ActCenterItemData(activity));
    // An activity that isn't there yields no handler, but `index` still counts it, so the
    // remaining ids keep their own `actBox` node.
    this.activityHandlers = ActivityCenterView.ACTIVITY_IDS.flatMap((id, index) =>
      activities().getActivityById(id)
        ? ActivityHandlerGenerator.createHandler(id, this.findChild(`actBox${index}`))
        : [],
    );
  }

  override onShow() {
    this.SetData();
    upperPanel().ShowBottomSystemBtnUI(false);
    upperPanel().ShowUpMonneyUI(true);
  }

  override onDispose() {
    // `splice(0)` empties the list as it hands the handlers over, so none is disposed of twice.
    for (const handler of this.activityHandlers.splice(0)) handler.onDispose();
  }

  ChangeIndex(index: number) {
    this.curActIndex = index;
    this.SetData();
  }

  SetData() {
    // With no entry at this index the id is undefined, no page is found, and `noPage` appears.
    const id = this.actItemDatas[this.curActIndex]?.activity.id;
    const activity = activities().getActivityById(id);
    const page = activity && this.activityHandlers.find(handler => handler.GetActivityId() === id);
    if (page) page.SetActivity(activity);
    for (const handler of this.activityHandlers) handler.GetView().visible = handler === page;
    this.noPage.visible = !page;
    // The flags must be set before the list gets its array, since the cells read `selected` when
    // they are filled.
    for (const [index, entry] of this.actItemDatas.entries()) entry.selected = index === this.curActIndex;
    this.actList.array = this.actItemDatas;
  }

  OnReturn() {
    this.close();
  }
}
