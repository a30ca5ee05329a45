/*
 * Draws one step of the points activity and claims it on a tap. SetData stores the step, and the
 * `row` getter combines its id with the activity's to find the config, which both drawing and
 * tapping rely on.
 */
import { getInstance } from '../../../Common';
import type { Box, Label } from '../../../engine';
import { BaseItemRender } from '../../../Manager/BaseItemRender';
import { config } from '../../Config/ConfigManager';
import type { p_party_item } from '../../Net/Proto';
import { CommonItem } from '../../Package/View/CommonItem';
import { Tips } from '../../TipAlert/Tips';
import { activities } from '../ActivityManager';
import { ActivityModel } from '../ActivityModel';
import { isClaimable, isClaimed } from '../items';

type Step = Pick<p_party_item, 'id' | 'state'>;

/**
 * An index from 0, so the fifth cell gets the larger, raised icon with an effect.
 */
const grandPrize = 4;

/** An award of the activity that counts the seven days' points. No screen lists these at present. */
export class SevenDayScoreRender extends BaseItemRender {
  private readonly activityId = activities().GetSevenScoreId();
  private readonly item = new CommonItem(true, 0.7);
  private step: Step | null = null;

  constructor(cell: Box) {
    super(cell);
    cell.findChild('itemBox').addChild(this.item);
    cell.on('click', this, this.onBtnGet);
  }

  SetData(step: Step, index: number) {
    // Has to come first: taking `row` from `this` in the next line runs the getter, which reads
    // the step's id.
    this.step = step;
    const { nodeItem: cell, item, row } = this;
    if (!row) return;
    cell.findChild<Label>('txt_score').text = `${row.score}积分`;
    cell.findChild('imgGet').visible = isClaimed(step);
    cell.findChild('ImgCanGet').visible = cell.findChild('imgRedPoint').visible = isClaimable(step);
    const isGrand = index === grandPrize;
    item.setDataByArray(row.awards[0]);
    // The icon takes taps only while the step is neither claimable nor claimed.
    item.mouseEnabled = !isClaimed(step) && !isClaimable(step);
    item.scaleX = item.scaleY = isGrand ? 0.9 : 0.7;
    item.y = isGrand ? -15 : 0;
    item.showEffect(isGrand);
  }

  onBtnGet() {
    // A tap before any data, or without a config row, gives the message; a step that cannot be
    // claimed is passed over silently.
    if (!this.step || !this.row) Tips.ShowTip('配置错误无法执行');
    else if (isClaimable(this.step)) getInstance(ActivityModel).GetAwardTos(this.activityId, this.step.id);
  }

  private get row() {
    const keys = [this.activityId, this.step?.id];
    return config().GetConfigByKeysAync('SevenDay', keys, ['typeId', 'cfg_party_item']);
  }
}
