import { BaseItemRender, type ListOf } from '../../../../Manager/BaseItemRender';
import * as ui from '../../../../ui';
import { guilds } from '../../GuildManager';
import { GuildKickRankItem } from '../Render/GuildKickRankItem';
import { closeOnLeaving } from '../shared';

/** The guild's members by their wins, as they stood when it opened. */
export class GuildKickRankView extends ui.Guild.Panel_GuildKickRankUI {
  declare rankList: ListOf<GuildKickRankItem>;

  override onInit() {
    BaseItemRender.setListHandler(this.rankList, GuildKickRankItem);
    this.btnClose.on('click', this, this.close, [true]);
    closeOnLeaving(this);
  }

  override onShow() {
    this.rankList.array = guilds().GetGuildKickRankList();
  }
}
