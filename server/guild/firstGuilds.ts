/** The guilds with which a realm begins. */
import { set } from '../../src/engine';
import { EnumGuildJob } from '../../src/Modules/Common/enums';
import { GuildEvent } from '../../src/Modules/Guild/enums';
import { guilds, people } from '../people';
import type { Realm } from '../realms';
import { row } from '../tables';
import { day, hour, minute } from '../time';
import { Guild } from './Guild';

const { Leader, SecondLeader, Senior, Junior } = EnumGuildJob;

/** In the order of `guilds`. */
const charters: [declaration: string, joinLevel: number][] = [
  ['一个人是一点光，一群人就是星河。每天签到，一起上热门！', 0],
  ['全服第一的灯牌，等你来点亮。只收每天开播的狠人。', 45],
  ['本局专业制造快乐，不加班，不内卷，红包管够。', 30],
  ['有缘江湖再见，无缘直播间见。晚八点准时踢馆。', 0],
  ['二十四小时都有人在，夜猫子请进。', 0],
  ['萌新抱团取暖，有问必答，来了就是一家人。', 1],
];

export const firstGuilds = (realm: Realm) =>
  guilds.map(({ id, name, level }, i) => {
    const [declaration, joinLevel] = charters[i];
    const guild = new Guild(realm, id, name, 1 + (i % 3), declaration);
    const exp = (row('guild_lv', level)?.guild_exp ?? 0) + 850 * level;
    set(guild, {
      level,
      exp,
      joinLevel,
      created: realm.server.now - 3 * day,
      notice: '记得签到！晚上八点集合踢馆，赢了会长发红包。',
    });
    const members = people.filter(person => person.guild === id).sort((a, b) => b.power - a.power);
    for (const [place, { role_id, name }] of members.entries()) {
      const create_time = guild.created + place * 7 * hour;
      guild.enlist(role_id, [Leader, SecondLeader, Senior, Senior][place] ?? Junior, create_time);
      guild.events.unshift({ event_id: GuildEvent.Joined, args: [name], create_time });
    }
    return guild;
  });

/** Until the sample role is created, its deputy keeps its chair warm. */
export function seatSample(guild: Guild, roleId: number) {
  const deputy = guild.leader;
  if (deputy) deputy.job = SecondLeader;
  guild.enlist(roleId, Leader, guild.created);
  if (deputy) guild.record(GuildEvent.Promoted, [roleId, deputy.role_id], SecondLeader);
  guild.record(GuildEvent.NoticeChanged, [roleId]);
  const waiting = people.filter(person => !person.guild).slice(0, 3);
  guild.applications.push(
    ...waiting.map(({ role_id }, i) => ({ role_id, ctime: guild.server.now - (i + 1) * 20 * minute })),
  );
}
