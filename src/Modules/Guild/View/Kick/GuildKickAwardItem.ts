import type { Box, Label, Picture, SkeletonPlayer } from '../../../../engine';
import { guilds } from '../../GuildManager';
import { chestState } from '../../kickRules';
import { levelRow } from '../../rows';
import { model } from '../shared';

/** A chest on the bar of the guild's progress. It wobbles while it can be claimed; otherwise a tap looks into it. */
export class GuildKickAwardItem {
  canGet = false;
  private rewardVal = 0;
  private readonly giftBone: SkeletonPlayer;

  constructor(
    private readonly view: Box,
    private readonly index: number,
    private readonly lookInside: () => void,
  ) {
    this.giftBone = view.findChild('giftBone');
    this.giftBone.load('res/DragonBones/Guild/huolibaoxiang.sk', () => this.updateItem());
    view.findChild<Box>('clickArea').on('click', this, this.giftImgHd);
  }

  updateItem() {
    const { view, giftBone } = this;
    const info = guilds().GuildKickChallengeInfo;
    const tier = this.index + 1;
    const threshold = levelRow(guilds().GetGuildLevel())?.progress_reward[this.index]?.[0];
    const state =
      info && threshold !== undefined ? chestState(threshold, info.challenge_progress, info.got_reward) : 'closed';
    this.rewardVal = threshold ?? 0;
    this.canGet = state === 'claimable';
    giftBone.visible = this.canGet && giftBone.play(`play${tier}`);
    const giftImg = view.findChild<Picture>('giftImg');
    giftImg.visible = !giftBone.visible;
    giftImg.skin = state === 'opened' ? `Guild/lw_k_${tier}.png` : `Guild/lw_${tier}.png`;
    view.findChild<Picture>('stateImg').skin = state === 'closed' ? 'Guild/ghtg_04.png' : 'Guild/ghtg_03.png';
    view.findChild<Label>('labNeed').text = threshold ?? '';
  }

  private giftImgHd() {
    if (this.canGet) model().GetGuildKickGetAward(this.rewardVal);
    else this.lookInside();
  }
}
