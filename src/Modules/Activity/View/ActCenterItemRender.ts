/*
 * Shows the title and icon of one activity and passes a tap on to the open centre as a position in
 * its list. `SetData` stores that position for `choose`.
 */
import { loadPicture } from '../../../Core/Loader/ImgLoader';
import { views } from '../../../Core/View/UIManager';
import { BaseItemRender } from '../../../Manager/BaseItemRender';
import type * as ui from '../../../ui';
import type { ActCenterItemData } from '../ActCenterItemData';
import { activityRow } from '../rewards';
import { ActivityCenterView } from './ActivityCenterView';

type Cell = ui.Activity.ActivityCenterViewUI.actList;

/** An entry of the activity centre. */
export class ActCenterItemRender extends BaseItemRender<Cell> {
  private index = 0;

  constructor(cell: Cell) {
    super(cell);
    cell.btnSelect.on('click', this, this.choose);
  }

  SetData({ activity, selected }: ActCenterItemData, index: number) {
    const { btnSelect, imgIcon, txtName } = this.nodeItem;
    const row = activityRow(activity);
    this.index = index;
    btnSelect.selected = selected;
    // An activity without a table row still gets its entry, with an empty title and no icon path.
    txtName.text = row?.title ?? '';
    loadPicture(imgIcon, row?.icon ?? '');
  }

  private choose() {
    const centre = views().getView(ActivityCenterView);
    // `ChangeIndex` leads to a new `SetData` for the cells, so the selection isn't changed here.
    if (centre?.IsActive()) centre.ChangeIndex(this.index);
  }
}
