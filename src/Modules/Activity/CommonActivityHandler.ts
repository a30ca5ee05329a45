/*
 * Binds one activity's table row and server data to the nodes of a page. The constructor prepares
 * the list and starts the countdown, `SetActivity` fills in the items and the picture, and
 * `onDispose` must end the countdown when the page goes. `SetActivity` may be called again with
 * newer data, as it replaces the whole list.
 */
import { loadPicture } from '../../Core/Loader/ImgLoader';
import type { Label, Picture, Sprite } from '../../engine';
import { BaseItemRender, type ListOf } from '../../Manager/BaseItemRender';
import { countDown, stopCountDown } from '../Common/time/countDown';
import { TimeUtil } from '../Common/time/TimeUtil';
import { config } from '../Config/ConfigManager';
import type { CommonActivity } from '../Config/Tables';
import type { p_party } from '../Net/Proto';
import { endOf } from './period';
import { itemsWithRows } from './rewards';
import { CommonActItemRender } from './View/CommonActItemRender';

/** Fills a page of the activity centre from the tables. */
export class CommonActivityHandler {
  readonly config: CommonActivity | null;
  activity: p_party | null = null;
  private itemList: ListOf<CommonActItemRender>;
  private txtRestTime: Label;

  constructor(
    private activityId: number,
    private view: Sprite,
  ) {
    this.config = config().GetConfigByIdAync('CommonActivity', activityId);
    this.itemList = view.findChild('itemList');
    this.txtRestTime = view.findChild('txtRestTime');
    BaseItemRender.setListHandler(this.itemList, CommonActItemRender);
    // Without a row there is no end to count towards, so the label is left as it is.
    if (this.config) countDown(this.txtRestTime, endOf(this.config), left => `剩余时间：${TimeUtil.toDDHHMM(left)}`);
  }

  GetView() {
    return this.view;
  }

  GetActivityId() {
    return this.activityId;
  }

  SetActivity(activity: p_party) {
    this.activity = activity;
    // Each entry carries the activity's id along with its own item, because a cell needs both to
    // claim an award.
    this.itemList.array = itemsWithRows(activity).map(({ item, cfg }) => ({
      activityId: activity.id,
      actItem: item,
      cfg,
    }));
    loadPicture(this.view.findChild<Picture>('img'), this.config?.img ?? '');
  }

  onDispose() {
    stopCountDown(this.txtRestTime);
  }
}
