import { loadPicture } from '../../../../Core/Loader/ImgLoader';
import { BaseItemRender } from '../../../../Manager/BaseItemRender';
import type * as ui from '../../../../ui';
import type { p_guild } from '../../../Net/Proto';
import { Tips } from '../../../TipAlert/Tips';
import { guilds } from '../../GuildManager';
import { memberLimit } from '../../rows';
import { model } from '../shared';

type Cell = ui.Guild.Panel_GuildUI.guildList;

const longestDeclaration = 100;
/** Characters for which a row has room at the usual size. */
const threeLines = 70;

const isFull = ({ cur_mem, guild_lv }: p_guild) => cur_mem >= memberLimit(guild_lv);

/** A guild that one can apply to. */
export class GuildItemRender extends BaseItemRender<Cell> {
  private data: p_guild | null = null;

  constructor(cell: Cell) {
    super(cell);
    cell.btnJoin.on('click', this, this.onJoin);
  }

  SetData(data: p_guild) {
    const cell = this.nodeItem;
    this.data = data;
    cell.guildName.text = data.guild_name;
    cell.leaderName.text = data.president_name;
    cell.level.text = String(data.guild_lv);
    cell.labFight.text = String(data.power);
    cell.labNum.text = `${data.cur_mem}/${memberLimit(data.guild_lv)}`;
    cell.desc.text = `公会宣言：${shortened(data.announcement)}`;
    cell.desc.fontSize = cell.desc.text.length > threeLines ? 15 : 20;
    cell.btnJoin.disabled = data.requested;
    cell.btnJoin.label = data.requested ? (isFull(data) ? '已满员' : '已申请') : '加入';
    loadPicture(cell.guildIcon, guilds().GetGuildIcon(data.badge));
  }

  onJoin() {
    if (!this.data) return;
    if (isFull(this.data)) Tips.ShowTip('公会成员已满');
    else model().GuildRequestTos(this.data.guild_id);
  }
}

function shortened(text: string) {
  const characters = [...text];
  return characters.length > longestDeclaration ? `${characters.slice(0, longestDeclaration).join('')}...` : text;
}
