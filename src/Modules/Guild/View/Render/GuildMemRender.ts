import { views } from '../../../../Core/View/UIManager';
import { BaseItemRender } from '../../../../Manager/BaseItemRender';
import type * as ui from '../../../../ui';
import { EnumGuildJob } from '../../../Common/enums';
import { Global } from '../../../Common/Global';
import { GameStringUtil } from '../../../Common/texts/GameStringUtil';
import { TimeUtil } from '../../../Common/time/TimeUtil';
import { PlayerHeadItem } from '../../../GuildRedEnvelope/View/PlayerHeadItem';
import type { p_role_guild } from '../../../Net/Proto';
import { guilds } from '../../GuildManager';
import { GuildMrgMember } from '../GuildMrgMember';
import { GuildRoleInfoView } from '../GuildRoleInfoView';

type Cell = ui.Guild.Panel_GuildUI.memberList;

/** Behind the title of a job, for those above an ordinary member. */
const plates: Record<number, string | undefined> = {
  [EnumGuildJob.Leader]: 'Guild/job_gold.png',
  [EnumGuildJob.SecondLeader]: 'Guild/job_rose.png',
  [EnumGuildJob.Senior]: 'Guild/job_sky.png',
};

/** A row of the member list. */
export class GuildMemRender extends BaseItemRender<Cell> {
  private readonly head = new PlayerHeadItem();
  /** Null in the player's own row. */
  private other: p_role_guild | null = null;

  constructor(cell: Cell) {
    super(cell);
    this.head.scaleX = this.head.scaleY = 0.8;
    cell.headBox.addChild(this.head);
    cell.bgImg1.on('click', this, this.onClick);
    cell.btnMrg.on('click', this, this.btnMrgHandler);
  }

  SetData(member: p_role_guild) {
    const cell = this.nodeItem;
    const isOwn = member.role_id === Global.role_id;
    const isOnline = member.online_state === 1;
    this.other = isOwn ? null : member;
    this.head.showHeadWithVip(member.picture, member.vip_lv);
    cell.labName.text = member.name;
    cell.labLev.text = `Lv.${member.level}`;
    cell.labLev.x = cell.labName.x + cell.labName.width + 10;
    cell.labPower.text = `人气：${GameStringUtil.GetMoneyFormatZh(member.power)}`;
    cell.labJob.text = guilds().GetJobNameById(member.job);
    cell.jobPlate.skin = plates[member.job] ?? 'Guild/job_grape.png';
    cell.labState.text = isOnline ? '在线' : `离线${TimeUtil.toOffLineTime(member.act_time)}`;
    cell.labState.color = isOnline ? '#69ff5e' : '#a4a4a4';
    cell.btnMrg.visible = !isOwn && guilds().SelfGuildJob === EnumGuildJob.Leader;
    cell.bgImg.visible = isOwn;
  }

  onClick() {
    if (!this.other) return;
    guilds().SelectMemberRole = this.other;
    views().popView(GuildRoleInfoView);
  }

  btnMrgHandler() {
    if (this.other) views().popView(GuildMrgMember, [this.other]);
  }
}
