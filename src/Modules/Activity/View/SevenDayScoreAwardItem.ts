import { getInstance } from '../../../Common';
import type { Box, Label, Picture, SkeletonPlayer } from '../../../engine';
import { activities } from '../ActivityManager';
import { ActivityModel } from '../ActivityModel';

/** A box on the bar of the seven days. It wobbles while it can be claimed; otherwise a tap looks into it. */
export class SevenDayScoreAwardItem {
  canGet = false;
  private readonly giftBone: SkeletonPlayer;

  /** `box`: its number, from 1. */
  constructor(
    private readonly node: Box,
    private readonly box: number,
    private readonly lookInside: () => void,
  ) {
    this.giftBone = node.findChild('giftBone');
    this.giftBone.load('res/DragonBones/Guild/huolibaoxiang.sk', () => this.updateItem());
    node.findChild<Box>('clickArea').on('click', this, this.onClick);
  }

  updateItem() {
    const { node, box, giftBone } = this;
    const activity = activities();
    this.canGet = activity.canOpenSevenBox(box);
    node.findChild<Label>('textCount').text = activity.newSevenScoreCfg[box - 1]?.global_number ?? '';
    // Until its skeleton is there, the still picture stands in.
    giftBone.visible = this.canGet && giftBone.play(`play${box}`);
    const picture = node.findChild<Picture>('giftImg');
    picture.visible = !giftBone.visible;
    picture.skin = activity.newSevenGotAward.includes(box) ? `Guild/lw_k_${box}.png` : `Guild/lw_${box}.png`;
  }

  private onClick() {
    if (this.canGet) getInstance(ActivityModel).m_seven_target_get_award(this.box);
    else this.lookInside();
  }
}
