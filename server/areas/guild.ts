import { EnumGuildJob, GoodsType } from '../../src/Modules/Common/enums';
import { looksLike, normalName } from '../../src/Modules/Common/texts/normalName';
import type { GuildRow1 } from '../../src/Modules/Config/Tables';
import { GuildEvent, GuildText, ListChange } from '../../src/Modules/Guild/enums';
import {
  absenceRow,
  actionsOn,
  hasSpecialCharacter,
  highestJoinLevel,
  impeachment,
  isOfficer,
  longest,
  mayAdmit,
} from '../../src/Modules/Guild/rights';
import { area, granted, refuse } from '../area';
import { seatSample } from '../guild/firstGuilds';
import { Guild } from '../guild/Guild';
import { answerApplications, live } from '../guild/life';
import { describeFor, describeGuild, profileOf } from '../guild/records';
import {
  admit,
  allGuilds,
  apply,
  asMember,
  everFounded,
  expel,
  guildOf,
  jobOf,
  leave,
  reasonOf,
  tellMembership,
} from '../guild/world';
import { playerOf } from '../players';
import type { Role } from '../Role';
import { row, setting, tables } from '../tables';
import { inOneLine } from '../texts';
import { midnight } from '../time';

declare module '../Role' {
  interface Role {
    /** The last sign-in, in whichever guild. */
    guildSign: { sign_time: number; sign_id: number };
  }
}

const pageSize = 20;
const mostViceLeaders = 3;

const noRight = () => refuse('您的公会权限不足');

export default area({
  begin(role) {
    role.guildSign = { sign_time: 0, sign_id: 0 };
    role.lastSeen = role.now;
    if (role.sample) seatSample(everFounded(role)[0], role.id);
    role.base.guild_id = guildOf(role)?.id ?? 0;
  },

  enter(role) {
    const guild = guildOf(role);
    if (!guild) return;
    tellMembership(role);
    guild.tellOf(guild.member(role.id)!);
  },

  tick(role) {
    // Developers can turn the clock back: the next start must know of the later time.
    role.lastSeen = Math.max(role.lastSeen, role.now);
    const guild = guildOf(role);
    if (!guild) return answerApplications(role);
    // The sample role has led its guild from the start.
    role.reached('guildJoined', 1);
    live(guild);
  },

  attributes: role => row('guild_lv', guildOf(role)?.level)?.attribute ?? [],

  gains: {
    [GoodsType.GuildExp](role, _, count) {
      const guild = guildOf(role);
      return guild ? guild.addExp(count) : [];
    },
  },

  // Finding a guild

  m_guild_list_tos(role, { page }) {
    const all = listFor(role);
    return { total: all.length, guild_list: all.slice((page - 1) * pageSize, page * pageSize) };
  },

  m_guild_search_tos(role, { search }) {
    const found = listFor(role).filter(({ guild_name }) => guild_name?.includes(search.trim()));
    return { guild_list: found.slice(0, pageSize) };
  },

  m_guild_request_tos(role, { guild_id }) {
    const guild = allGuilds(role).find(({ id }) => id === guild_id);
    if (guildOf(role)) return refuse('你已经加入了公会');
    if (!guild) return refuse('公会不存在');
    if (guild.isFull) return refuse('公会成员已满');
    if (guild.hasApplied(role.id)) return refuse('已经申请过了，请耐心等待');
    apply(guild, role.id);
    return granted;
  },

  m_guild_create_tos(role, { name: typed, badge, announcement }) {
    const name = normalName(typed);
    const declaration = inOneLine(announcement);
    const { moneyType, money } = row('Guild', 1) as GuildRow1;
    if (guildOf(role)) return refuse('你已经加入了公会');
    if (!fits(name, longest.name) || hasSpecialCharacter(typed)) return refuse('公会名称不可用');
    if (!fits(declaration, longest.text)) return refuse('内容为空或过长');
    if (allGuilds(role).some(other => looksLike(other.name, name))) return refuse('名字已被使用');
    if (!role.pay([moneyType, money])) return refuse('货币不足');
    const founded = everFounded(role);
    const guild = new Guild(role, founded[founded.length - 1].id + 1, name, badge, declaration);
    founded.push(guild);
    admit(guild, role.id, EnumGuildJob.Leader);
    return { guild_id: guild.id };
  },

  // What every member may do

  m_guild_info_tos(role) {
    const guild = guildOf(role);
    return guild ? { info: describeGuild(guild), role_info: role.guildSign } : {};
  },

  m_guild_sign_tos: asMember((role, _, { id }) => {
    const option = row('guild_sign', id);
    if (!option) return refuse('条件未达成');
    if (role.guildSign.sign_time >= midnight(role.now)) return refuse('今天已经签到过了');
    if (!role.pay(...option.consume)) return refuse('货币不足');
    role.guildSign = { sign_time: role.now, sign_id: id };
    role.did('guildSignIn');
    return { ...role.guildSign, awards: role.give(...option.reward) };
  }),

  m_guild_exit_tos: asMember((role, guild) => leave(guild, role.id)),

  // What takes a job

  m_guild_update_ad_tos: asMember((role, guild, { type, str: typed }) => {
    const str = inOneLine(typed);
    if (!isOfficer(jobOf(role)) || (type !== GuildText.Notice && type !== GuildText.Declaration)) return noRight();
    if (!fits(str, longest.text)) return refuse('内容为空或过长');
    guild[type === GuildText.Notice ? 'notice' : 'declaration'] = str;
    for (const other of guild.players)
      if (other !== role) other.push('m_guild_update_ad_toc', { succ: true, type, str });
    guild.record(GuildEvent.NoticeChanged, [role.id]);
    return granted;
  }),

  m_guild_request_response_tos: asMember((role, guild, { request_id, accept }) => {
    if (!mayAdmit(jobOf(role))) return noRight();
    if (!guild.hasApplied(request_id)) return refuse('这份申请已经失效');
    if (!accept) {
      guild.dropApplication(request_id);
      return turnAway(guild, request_id);
    }
    if (guild.isFull) return refuse('公会成员已满');
    admit(guild, request_id);
  }),

  m_guild_request_empty_tos: asMember((role, guild) => {
    if (!isOfficer(jobOf(role))) return noRight();
    const refused = guild.applications;
    guild.applications = [];
    guild.tell('m_guild_request_list_toc', { type: ListChange.Clear });
    for (const { role_id } of refused) turnAway(guild, role_id);
    return granted;
  }),

  m_guild_request_cond_tos: asMember((role, guild, { limit_lv }) => {
    if (!isOfficer(jobOf(role))) return noRight();
    guild.joinLevel = Math.max(-1, Math.min(limit_lv, highestJoinLevel));
    const news = { succ: true, limit_lv: guild.joinLevel };
    for (const other of guild.players) if (other !== role) other.push('m_guild_request_cond_toc', news);
    return news;
  }),

  m_guild_set_job_tos: asMember((role, guild, { target_id, job }) => {
    const member = guild.member(target_id);
    if (!member) return refuse('对方不在公会中');
    if (job === impeachment || !actionsOn(tables.Guild, jobOf(role), member.job).includes(job)) return noRight();
    const holders = guild.members.filter(other => other.job === job).length;
    if (job === EnumGuildJob.SecondLeader && holders >= mostViceLeaders) return refuse('副会长人数已满');
    guild.record(job > member.job ? GuildEvent.Promoted : GuildEvent.Demoted, [role.id, target_id], job);
    guild.appoint(member, job);
    return granted;
  }),

  m_guild_kickout_tos: asMember((role, guild, { kick_id }) => {
    const member = guild.member(kick_id);
    if (!member) return refuse('对方不在公会中');
    if (!isOfficer(jobOf(role)) || member.job >= jobOf(role)) return noRight();
    expel(guild, kick_id, role.id);
    return { type: 1 };
  }),

  /** It has no reply of its own. */
  m_guild_impeach_tos(role) {
    const fault = impeach(role);
    if (fault) role.push('m_guild_error_toc', { succ: false, reason: reasonOf(fault) });
  },

  commands: {
    reset_guild_sign(role) {
      role.guildSign = { sign_time: 0, sign_id: 0 };
    },
  },
});

/** An applicant can try again at once. */
function turnAway(guild: Guild, roleId: number) {
  guild.lastRefusal = guild.server.now;
  playerOf(guild.server, roleId)?.push('m_guild_request_toc', { succ: false, guild_id: guild.id });
}

const fits = (text: string, most: number) => !!text.trim() && [...text].length <= most;

const listFor = (role: Role) =>
  allGuilds(role)
    .sort((a, b) => b.level - a.level || b.exp - a.exp)
    .map((guild, i) => describeFor(role.id, guild, i + 1));

/** Returns why it can't be done. */
function impeach(role: Role): string | undefined {
  const guild = guildOf(role);
  if (!guild?.leader) return '你还没有加入公会';
  const { role_id, job } = guild.leader;
  if (!actionsOn(tables.Guild, jobOf(role), job).includes(impeachment)) return '您的公会权限不足';
  if (guild.impeachment) return '已经有人发起了弹劾';
  const away = role.now - (profileOf(role.server, role_id)?.seen ?? 0);
  if (away < setting(absenceRow)) return '会长近期在线，不能弹劾';
  guild.impeachment = { by: role.id, since: role.now };
  guild.record(GuildEvent.Impeached, [role.id, role_id]);
  return undefined;
}
