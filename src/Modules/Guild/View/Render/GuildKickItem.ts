import type { Box, Label } from '../../../../engine';
import { BaseItemRender } from '../../../../Manager/BaseItemRender';
import type { p_challenge_info } from '../../../Net/Proto';
import { Figure } from '../../../Player/View/Figure';
import { RolePrimpInfo } from '../../../RoleInfo/View/RolePrimpInfo';
import { KickResult } from '../../enums';
import { guild, model } from '../shared';

/** A defender of the rival guild, in their own live room. */
export class GuildKickItem extends BaseItemRender {
  private challengeInfo: p_challenge_info | null = null;
  private readonly figure = Object.assign(new Figure(false), { scaleX: 0.65, scaleY: 0.65 });
  private readonly rolePrimpInfo: RolePrimpInfo;

  constructor(cell: Box) {
    super(cell);
    cell.findChild<Box>('room/roleSkContainer').addChild(this.figure);
    this.rolePrimpInfo = new RolePrimpInfo(cell.findChild('room/primpBox'), 0, -50);
    this.rolePrimpInfo.setPrimpScale(1.5);
    cell.findChild<Box>('btn_enter').on('click', this, this.enterHd);
  }

  SetData(target: p_challenge_info) {
    const cell = this.nodeItem;
    const [isWon, isLost] = [target.state === KickResult.Won, target.state === KickResult.Lost];
    this.challengeInfo = target;
    this.rolePrimpInfo.updatePrimp(target.used_dress);
    this.figure.setOtherRoleData(target.sex, target.skin);
    cell.findChild<Label>('nameBg/labName').text = target.name;
    cell.findChild<Label>('nameBg/labRq').text = `人气：${target.power}`;
    cell.findChild('successImg').visible = isWon;
    cell.findChild('failImg').visible = isLost;
    cell.findChild('btn_enter').visible = !isWon && !isLost;
  }

  private enterHd() {
    const target = this.challengeInfo;
    if (guild().isOpenTime(true) && target?.state === KickResult.Open) model().GuildKickChanllenge(target.role_id);
  }
}
