/*
 * Draws one goal in a cell of the list and sends the claim when its button is tapped. The cell
 * holds on to the record it was given, so a tap goes by the state the record has at that moment,
 * not by what was drawn.
 */
import { getInstance, StringUtil } from '../../../Common';
import { clock } from '../../../engine';
import { BaseItemRender } from '../../../Manager/BaseItemRender';
import type * as ui from '../../../ui';
import type { AchievementData } from '../AchievementData';
import { AchievementModel } from '../AchievementModel';
import { achievementState } from '../achievementState';

type Cell = ui.Achievement.Panel_AchievementUI['achievementList']['$cells'][number];

/** A second tap within this time claims nothing: by then, the next goal may lie under the finger. */
const pauseMs = 500;
const headHeight = 56;
const twoLines = 30;

export class AchievementItem extends BaseItemRender<Cell> {
  private data: AchievementData | null = null;
  /**
   * The distance to minus infinity is infinite, so the first tap passes whatever the clock says.
   */
  private lastClick = Number.NEGATIVE_INFINITY;

  constructor(cell: Cell) {
    super(cell);
    cell.btn_get.on('click', this, this.onGetBtnClick);
  }

  SetData(data: AchievementData) {
    this.data = data;
    const { cfg, pData, isClaimable } = data;
    if (!cfg) return;
    const cell = this.nodeItem;
    const isDone = pData.state === achievementState.done;
    cell.img_back.skin = isClaimable ? 'Achievement/plaqueLit.png' : 'Achievement/plaque.png';
    cell.img_medal.skin = `Achievement/medal_${cfg.type}.png`;
    cell.txt_name.text = cfg.name;
    cell.img_done.visible = isDone;
    cell.img_redPoint.visible = isClaimable;
    cell.box_itemNode.show(cfg.awards);
    cell.bar_progress.visible = !isDone;
    cell.bar_progress.setValue(pData.count / cfg.need);

    const button = cell.btn_get;
    button.visible = !isDone;
    button.disabled = !isClaimable;
    button.label = isClaimable ? '领取奖励' : '未完成';

    // An unfinished goal with 3 of 10 shows (3/10) in red, a claimable one shows its numbers in
    // green.
    const progress = isDone ? '' : `<${isClaimable ? '#4af48a' : '#ff3636'}>(${pData.count}/${cfg.need})</>`;
    this.describe(`${cfg.desc} ${progress}`);
  }

  onGetBtnClick() {
    if (!this.data?.isClaimable || clock.now - this.lastClick <= pauseMs) return;
    this.lastClick = clock.now;
    getInstance(AchievementModel).commitAchievementTos(this.data.id);
  }

  private describe(markup: string) {
    const text = this.nodeItem.txt_desc;
    text.innerHTML = StringUtil.Str2ColorCode(markup);
    // The height is known only once the text is set. A height of 40 reaches 30, so the text goes
    // left with y = (56 - 40) / 2 = 8; a height of 20 goes right with y = 18.
    text.align = text.contentHeight >= twoLines ? 'left' : 'right';
    text.y = (headHeight - text.contentHeight) / 2;
  }
}
