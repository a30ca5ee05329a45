import { set } from '../../../../engine';
import { BaseItemRender } from '../../../../Manager/BaseItemRender';
import type * as ui from '../../../../ui';
import type { p_challenge_info } from '../../../Net/Proto';
import { Figure } from '../../../Player/View/Figure';
import { RolePrimpInfo } from '../../../RoleInfo/View/RolePrimpInfo';
import { KickResult } from '../../enums';
import { guilds } from '../../GuildManager';
import { model } from '../shared';

type Cell = ui.Guild.Panel_GuildKickViewUI.listView;

/** A defender of the rival guild, in their own live room. */
export class GuildKickItem extends BaseItemRender<Cell> {
  private challengeInfo: p_challenge_info | null = null;
  private readonly figure = set(new Figure(false), { scaleX: 0.65, scaleY: 0.65 });
  private readonly rolePrimpInfo: RolePrimpInfo;

  constructor(cell: Cell) {
    super(cell);
    cell.roleSkContainer.addChild(this.figure);
    this.rolePrimpInfo = new RolePrimpInfo(cell.primpBox, 0, -50);
    this.rolePrimpInfo.setPrimpScale(1.5);
    cell.btn_enter.on('click', this, this.enterHd);
  }

  SetData(target: p_challenge_info) {
    const cell = this.nodeItem;
    const [isWon, isLost] = [target.state === KickResult.Won, target.state === KickResult.Lost];
    this.challengeInfo = target;
    this.rolePrimpInfo.updatePrimp(target.used_dress);
    this.figure.setOtherRoleData(target.sex, target.skin);
    cell.labName.text = target.name;
    cell.labRq.text = `人气：${target.power}`;
    cell.successImg.visible = isWon;
    cell.failImg.visible = isLost;
    cell.btn_enter.visible = !isWon && !isLost;
  }

  private enterHd() {
    const target = this.challengeInfo;
    if (guilds().isOpenTime(true) && target?.state === KickResult.Open) model().GuildKickChanllenge(target.role_id);
  }
}
