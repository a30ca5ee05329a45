import { expect, test } from 'vitest';
import { GameServer } from '../../server/GameServer';
import { admit, allGuilds, guildOf, jobOf } from '../../server/guild/world';
import { day } from '../../server/time';
import { EnumGuildJob, GoodsType } from '../../src/Modules/Common/enums';
import { GuildEvent } from '../../src/Modules/Guild/enums';
import { BareClient, wait } from '../server/client';

const { Leader, SecondLeader, Senior, Junior } = EnumGuildJob;
/** Of the sample guild. */
const [leader, vice, senior, junior, applicant] = [10001, 10010, 10004, 10003, 10006];

/** A second player beside the sample role; with job 0 in no guild. */
function enterAs(job: number) {
  const server = new GameServer();
  const boss = new BareClient(server);
  boss.enter();
  const client = new BareClient(server);
  const role = client.enter('小新');
  const [guild] = allGuilds(role);
  if (job) admit(guild, role.id, job);
  return { server, boss, client, role, guild };
}

const acts = {
  notice: client => client.ask('m_guild_update_ad_tos', { type: 3, str: '好' }),
  admit: client => client.ask('m_guild_request_response_tos', { request_id: applicant, accept: true }),
  clear: client => client.ask('m_guild_request_empty_tos'),
  level: client => client.ask('m_guild_request_cond_tos', { limit_lv: 5 }),
  expelJunior: client => client.ask('m_guild_kickout_tos', { kick_id: junior }),
  expelVice: client => client.ask('m_guild_kickout_tos', { kick_id: vice }),
  expelLeader: client => client.ask('m_guild_kickout_tos', { kick_id: leader }),
  demoteSenior: client => client.ask('m_guild_set_job_tos', { target_id: senior, job: Junior }),
  demoteVice: client => client.ask('m_guild_set_job_tos', { target_id: vice, job: Junior }),
  crown: client => client.ask('m_guild_set_job_tos', { target_id: senior, job: Leader }),
  noJob: client => client.ask('m_guild_set_job_tos', { target_id: leader, job: -1 }),
} satisfies Record<string, (client: BareClient) => { succ: boolean }>;

test.each<[job: number, allowed: (keyof typeof acts)[]]>([
  [0, []],
  [Junior, []],
  [Senior, ['admit']],
  [SecondLeader, ['notice', 'admit', 'clear', 'level', 'expelJunior', 'demoteSenior']],
])('job %i may do %j and nothing else', (job, allowed) => {
  const { client } = enterAs(job);
  expect(Object.entries(acts).flatMap(([name, act]) => (act(client).succ ? [name] : []))).toEqual(allowed);
});

test('one signs in once a day, in whichever guild, and its experience raises the level for all', () => {
  const { server, boss, client, role, guild } = enterAs(Junior);
  const sign = () => client.ask('m_guild_sign_tos', { id: 1 }).succ;
  expect(sign()).toBe(false);
  role.attr.gold = 20_000;
  guild.exp = 11_995;
  expect([sign(), sign()]).toEqual([true, false]);
  expect(role.attr.gold).toBe(15_000);
  expect(boss.heard('m_guild_exp_change_toc')).toMatchObject([{ guild_lv: 4, guild_exp: 12_005 }]);
  client.ask('m_guild_exit_tos');
  client.ask('m_guild_request_tos', { guild_id: 1006 });
  expect([guildOf(role)?.id, sign()]).toEqual([1006, false]);
  wait(server, day);
  expect(sign()).toBe(true);
});

test('who is admitted to one guild no longer waits at the others', () => {
  const { server, boss, client, role, guild } = enterAs(0);
  for (const guild_id of [1001, 1004]) client.ask('m_guild_request_tos', { guild_id });
  expect(client.ask('m_guild_request_tos', { guild_id: 1001 }).succ).toBe(false);
  wait(server, 6);
  expect([guildOf(role)?.id, guild.hasApplied(role.id)]).toEqual([1004, false]);
  expect(boss.heard('m_guild_request_list_toc').map(({ type }) => type)).toEqual([1, 2]);
});

test('the cast complete one small guild after the other, join no large one, and leave none that a player leads', () => {
  const server = new GameServer();
  const sampleGuild = guildOf(new BareClient(server).enter()) ?? expect.unreachable();
  const found = (name: string, limit_lv = 1, client = new BareClient(server)) => {
    const role = client.enter(name);
    role.give([GoodsType.BidDiamond, 1000]);
    client.ask('m_guild_create_tos', { name, badge: 1, announcement: '好' });
    client.ask('m_guild_request_cond_tos', { limit_lv });
    return guildOf(role)!;
  };
  const slow = found('慢', 0);
  const harshLeader = new BareClient(server);
  const harsh = found('严', 0, harshLeader);
  // Its turn comes a second before that of the others, and it has refused by then.
  wait(server, 1);
  const [large, ...small] = ['大', '甲', '乙', '丙', '丁'].map(name => found(name));
  for (let i = 1; i < 10; i++) admit(large, new BareClient(server).enter(`player${i}`).id);
  for (let second = 0; second < 240; second++) {
    wait(server, 1);
    for (const { role_id: request_id } of harsh.applications)
      harshLeader.ask('m_guild_request_response_tos', { request_id, accept: false });
  }
  const sizes = [sampleGuild, large, slow, harsh, ...small].map(({ members }) => members.length);
  expect(sizes).toEqual([11, 10, 1, 1, 5, 5, 5, 4]);
});

test('a leader who leaves is succeeded by the highest job', () => {
  const { boss, guild } = enterAs(Junior);
  boss.ask('m_guild_exit_tos');
  expect([guild.leader?.role_id, guild.events[0].event_id]).toEqual([vice, GuildEvent.LeaderSucceeded]);
});

test.each([
  ['stays away', Number.NaN, Leader],
  ['comes back', 1, SecondLeader],
  ['comes back too late', day, Leader],
])('a leader can be impeached after three days, and %s', (_, returnsAfter, job) => {
  const { server, boss, client, role } = enterAs(SecondLeader);
  boss.leave();
  client.ask('m_guild_impeach_tos');
  expect(client.heard('m_guild_error_toc')).toHaveLength(1);
  wait(server, 3 * day);
  client.ask('m_guild_impeach_tos');
  client.leave();
  if (returnsAfter) {
    wait(server, returnsAfter);
    new BareClient(server).enter();
    wait(server, 1);
  }
  wait(server, day);
  new BareClient(server).enter('小新');
  wait(server, 1);
  expect(jobOf(role)).toBe(job);
});
