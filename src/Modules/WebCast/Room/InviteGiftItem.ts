import { getInstance, tell } from '../../../Common';
import type { Box, Label, Picture, SkeletonPlayer } from '../../../engine';
import { CommonEnum } from '../../Common/CommonEnum';
import { room } from '../WebCastManager';
import { WebCastModel } from '../WebCastModel';

/** A step of a fire-power party: the score that reaches it, and what it brings. */
export interface Tier {
  threshold: number;
  award: number[];
}

/** The chest of a tier. The host opens it for the whole room; everybody else can look what is in it. */
export class InviteGiftItem {
  private inviteGiftImg: Picture;
  private inviteSK: SkeletonPlayer;
  private isGet = false;
  private canGet = false;

  /** The first `index` is 1. */
  constructor(
    readonly node: Box,
    readonly cfg: Tier,
    readonly index: number,
  ) {
    this.inviteGiftImg = node.findChild('inviteGiftImg');
    this.inviteSK = node.findChild('inviteSK');
    node.findChild<Label>('inviteGiftNum').text = cfg.threshold;
    node.on('click', this, this.onClick);
  }

  updateGiftStatus(inviteScore: number, isGet: boolean) {
    const { inviteSK, inviteGiftImg, index } = this;
    this.isGet = isGet;
    this.canGet = !isGet && inviteScore >= this.cfg.threshold;
    inviteSK.visible = this.canGet;
    inviteGiftImg.visible = !this.canGet;
    inviteGiftImg.skin = isGet ? `Guild/lw_k_${index}.png` : `Guild/lw_${index}.png`;
    if (!this.canGet) inviteSK.url = '';
    else if (!inviteSK.url)
      inviteSK.load('res/DragonBones/Guild/huolibaoxiang.sk', () => inviteSK.play(`play${index}`));
  }

  private onClick() {
    if (this.isGet) return;
    const isHost = !room().otherWebCastInfo;
    if (this.canGet && isHost) getInstance(WebCastModel).m_live_party_share_tos(this.index);
    else tell(CommonEnum.EventKey_ShowInviteGiftInfo, [this.index]);
  }
}
