import { BaseItemRender } from '../../../../Manager/BaseItemRender';
import type * as ui from '../../../../ui';
import { GameStringUtil } from '../../../Common/texts/GameStringUtil';
import { PlayerHeadItem } from '../../../GuildRedEnvelope/View/PlayerHeadItem';
import type { p_guild_request } from '../../../Net/Proto';
import { Tips } from '../../../TipAlert/Tips';
import { guilds } from '../../GuildManager';
import { mayAdmit } from '../../rights';
import { model } from '../shared';

type Cell = ui.Guild.Panel_GuildUI.applyList;

/** Somebody who wants to join. */
export class GuildRequireRender extends BaseItemRender<Cell> {
  private readonly head = new PlayerHeadItem();
  private roleId = 0;

  constructor(cell: Cell) {
    super(cell);
    cell.headBox.addChild(this.head);
    cell.btnOk.on('click', this, this.answer, [true]);
    cell.btnRefuse.on('click', this, this.answer, [false]);
  }

  SetData(request: p_guild_request) {
    const cell = this.nodeItem;
    this.roleId = request.role_id;
    this.head.showHeadWithVip(request.head, request.vip_level);
    cell.labName.text = request.role_name;
    cell.labLev.text = `Lv.${request.level}`;
    cell.labPower.text = `人气：${GameStringUtil.GetMoneyFormatZh(request.power)}`;
  }

  private answer(accept: boolean) {
    if (mayAdmit(guilds().SelfGuildJob)) model().GuildApplyTos(this.roleId, accept);
    else Tips.ShowTip('无权限操作');
  }
}
