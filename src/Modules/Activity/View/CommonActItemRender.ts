/*
 * Draws one item with its condition, its awards and the button or label that suits its state.
 * `SetData` keeps the item, and the two button handlers take their ids from it, so a tap acts on
 * what the cell showed last.
 */
import { getInstance } from '../../../Common';
import { views } from '../../../Core/View/UIManager';
import { BaseItemRender } from '../../../Manager/BaseItemRender';
import type * as ui from '../../../ui';
import { links } from '../../Common/links/NavigateManager';
import { GameStringUtil } from '../../Common/texts/GameStringUtil';
import type { CommonActivityItem } from '../../Config/Tables';
import type { p_party_item } from '../../Net/Proto';
import { ActivityModel } from '../ActivityModel';
import { ItemState } from '../enums';
import { ActivityCenterView } from './ActivityCenterView';

type Cell = ui.Activity.ActivityCenterViewUI.itemList;

interface CentreItem {
  activityId: number;
  actItem: p_party_item;
  cfg: CommonActivityItem;
}

/**
 * Puts `need` in yellow at the first `%%` of the title and leaves the rest white. "Collect %%
 * lamps" with a need of 5 becomes three coloured pieces: "Collect ", "5" and " lamps". Any later
 * `%%` is joined back in as plain text.
 */
function conditionOf({ title, need }: CommonActivityItem) {
  const white = (text: string) => GameStringUtil.GetColorString(text, '#ffffff', 24);
  const [before, ...rest] = title.split('%%');
  if (!rest.length) return white(title);
  return white(before) + GameStringUtil.GetColorString(need, '#e5e68d', 24) + white(rest.join('%%'));
}

/** An item on a page of the activity centre. */
export class CommonActItemRender extends BaseItemRender<Cell> {
  private data: CentreItem;

  constructor(cell: Cell) {
    super(cell);
    cell.btnGet.on('click', this, this.claim);
    cell.btnGo.on('click', this, this.go);
  }

  SetData(data: CentreItem) {
    this.data = data;
    const { cfg, actItem } = data;
    const cell = this.nodeItem;
    cell.txtCondition.innerHTML = conditionOf(cfg);
    cell.labelNotStart.visible = actItem.state === ItemState.notStarted;
    cell.btnGo.visible = actItem.state === ItemState.running;
    cell.btnGet.visible = actItem.state === ItemState.claimable;
    cell.labelGot.visible = actItem.state === ItemState.claimed;
    // `awards` may be a bare number in the table, which counts as no awards. The claimed mark is
    // read back from `labelGot`, so that label must be set first.
    cell.awardList.show(typeof cfg.awards === 'number' ? [] : cfg.awards, { claimed: cell.labelGot.visible });
  }

  private claim() {
    getInstance(ActivityModel).GetAwardTos(this.data.activityId, this.data.actItem.id);
  }

  private go() {
    views().closeView2(ActivityCenterView);
    links().OnLink(this.data.cfg.link_id);
  }
}
