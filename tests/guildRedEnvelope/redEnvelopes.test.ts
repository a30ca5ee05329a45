import { expect, test } from 'vitest';
import { trayOf } from '../../server/areas/redEnvelopes';
import { GameServer } from '../../server/GameServer';
import { admit, allGuilds, expel, guildOf, leave } from '../../server/guild/world';
import { day } from '../../server/time';
import { getInstance } from '../../src/Common';
import { GoodsType } from '../../src/Modules/Common/enums';
import { Global } from '../../src/Modules/Common/Global';
import { icons } from '../../src/Modules/Common/links/icons';
import { PanelGuild } from '../../src/Modules/Guild/View/PanelGuild';
import { GuildRedEnvelopeManager } from '../../src/Modules/GuildRedEnvelope/GuildRedEnvelopeManager';
import { GuildRedEnvelopeDetailView } from '../../src/Modules/GuildRedEnvelope/View/GuildRedEnvelopeDetailView';
import { GuildRedEnvelopeRankView } from '../../src/Modules/GuildRedEnvelope/View/GuildRedEnvelopeRankView';
import { GuildRedEnvelopeView } from '../../src/Modules/GuildRedEnvelope/View/GuildRedEnvelopeView';
import { Mail_SystemMailView } from '../../src/Modules/Mail/View/Mail_SystemMailView';
import { heldOf } from '../../src/Modules/Package/heldOf';
import { bag } from '../../src/Modules/Package/PackageManager';
import { items } from '../../tables/make';
import { enterAsSample } from '../entry';
import { gone, pass, see, slip, texts, touch, touchIcon, until } from '../game';
import { BareClient, wait } from '../server/client';

const envelopes = () => getInstance(GuildRedEnvelopeManager).getRedEnvelopeList();

async function pickUpFirst() {
  await touch('抢红包');
  const list = await see(GuildRedEnvelopeView);
  await touch(list.redEnvelopeList.$cells[0]);
  return { list, detail: await see(GuildRedEnvelopeDetailView) };
}

test('the player grabs an envelope, sends two, finds their place, and is called back by the next', async () => {
  const { role } = await enterAsSample();
  const before = Global.role_attr.diamond;
  const { list, detail } = await pickUpFirst();
  await touch(detail.btnOpen);
  await touch(detail.btnOpen);
  await see(/，绑钻已到账$/);
  expect(Global.role_attr.diamond - before).toBe(Number(detail.textMyGetMoney.text));
  expect(texts()).not.toContain('你已经领过这个红包了');
  await touch(detail.btnClose);
  await touch(list.btnClose);
  await gone('抢红包');

  await pass(15 * 60);
  await touch('抢红包');
  for (const left of [1, 0]) {
    await touch('发红包');
    await until(() => heldOf(121) === left);
    await pass(0.5);
  }
  await touch('发红包');
  await see('没有红包道具');
  expect((await see(GuildRedEnvelopeView)).imgRedPoint.visible).toBe(false);
  await until(() => envelopes()[0].role_id === role.id && envelopes()[0].roles?.length);

  expect(role.chatHistory.filter(line => line.role_id === role.id).map(({ body }) => body)).toEqual([
    '|恭喜发财|',
    '|恭喜发财|',
  ]);

  await touch('红包榜');
  const ranking = await see(GuildRedEnvelopeRankView);
  expect([ranking.textMyNum.text, ranking.imageMyRank.visible]).toEqual(['2', false]);
});

test('a double tap sends one envelope, though the second tap would find another kind', async () => {
  await enterAsSample(role => {
    role.pay(items(121, 1));
    role.give(items(122, 1));
  });
  await touch('抢红包');
  const { btnSend } = await see(GuildRedEnvelopeView);
  await touch(btnSend);
  await slip();
  await pass(1);
  expect(heldOf(121) + heldOf(122)).toBe(1);
});

test('an envelope that is used in the bag goes to the guild', async () => {
  const { role } = await enterAsSample();
  bag().UsePgood(bag().GetOnePackGoodByTypeId(121));
  await see(PanelGuild);
  await see(role.base.role_name, await see(GuildRedEnvelopeView));
  expect(heldOf(121)).toBe(1);
});

test('the button shows over the city only', async () => {
  await enterAsSample();
  await see('抢红包');
  await touchIcon(icons.Icon_Mail);
  await gone('抢红包');
  await touch((await see(Mail_SystemMailView)).btnReturn);
  await see('抢红包');
});

test('only a share of at least the average is called lucky', async () => {
  const { role } = await enterAsSample();
  await pickUpFirst();
  const data = { ...trayOf(guildOf(role)!).envelopes.at(-1), cfg_id: 2 };
  for (const [val, words] of [
    [1, '小小心意，绑钻已到账'],
    [20, '手气不错，绑钻已到账'],
  ] as const) {
    role.push('m_redpacket_get_toc', { data: { ...data, roles: [{ role_id: role.id, val }] } });
    await see(words);
  }
});

test('an envelope that others empty in the hand of the player shows no share, even of an unknown kind', async () => {
  const { role } = await enterAsSample();
  const { detail } = await pickUpFirst();
  const data = { ...trayOf(guildOf(role)!).envelopes.at(-1), left_val: 0, cfg_id: 99 };
  role.push('m_redpacket_get_toc', { data });
  await see('手慢了，红包已被抢完');
  expect(detail.textMyGetMoney.text).toBe('-');
  expect(detail.textMoneyCount.text).toBe('0/-');
  expect(envelopes()).toHaveLength(5);
});

test('being thrown out of the guild takes the envelope away, and joining another brings theirs', async () => {
  const { role } = await enterAsSample();
  const { list } = await pickUpFirst();
  expel(guildOf(role)!, role.id, 10002);
  await gone(GuildRedEnvelopeDetailView);
  await gone('抢红包');
  await touch('发红包');
  await see('你还没有加入公会');
  expect(heldOf(121)).toBe(2);
  expect(list.noEnvelopes.visible).toBe(true);
  expect(list.rankBox0.visible).toBe(false);

  admit(allGuilds(role)[0], role.id);
  await until(() => envelopes().length);
});

/** The sample guild with a second player, and an envelope of the sample role in it. */
function sendEnvelope() {
  const server = new GameServer();
  const [client, mate] = [new BareClient(server), new BareClient(server)];
  const role = client.enter();
  const guild = guildOf(role)!;
  admit(guild, mate.enter('mate').id);
  const send = () => {
    role.give(items(121, 1));
    client.ask('m_item_use_tos', { goods_id: role.goods.find(({ type_id }) => type_id === 121)!.id, use_num: 1 });
    return trayOf(guild).envelopes.at(-1)!;
  };
  return { server, client, mate, role, guild, send, envelope: send() };
}

test('an envelope is shared out exactly, once to each, and a share waits for each player', () => {
  const { server, client, mate, role, guild, envelope } = sendEnvelope();
  const stranger = new BareClient(server);
  stranger.enter('stranger');
  for (const other of allGuilds(role)[1].members.splice(0)) guild.enlist(other.role_id, 2, role.now);
  for (let i = 0; i < 200; i++) wait(server, 4);

  const picks = [stranger, client, client, mate].map(one => one.ask('m_redpacket_pick_tos', { id: envelope.id }).succ);
  const shares = envelope.roles.map(({ val }) => val);
  expect(picks).toEqual([false, true, false, true]);
  expect(shares).toHaveLength(10);
  expect(shares.reduce((a, b) => a + b)).toBe(100);
  expect(Math.min(...shares)).toBeGreaterThan(0);
});

test.each(['a day has passed', 'thirty newer ones have come'])(
  'what nobody took goes back to its sender, wherever they are, when %s',
  reason => {
    const { server, client, mate, role, send, envelope } = sendEnvelope();
    mate.ask('m_redpacket_pick_tos', { id: envelope.id });
    const left = envelope.left_val;
    if (reason === 'a day has passed') {
      client.ask('m_guild_exit_tos');
      client.leave();
      wait(server, day);
    } else for (let i = 0; i < 30; i++) send();
    expect(role.letters.at(-1)?.attachment).toEqual([{ type: GoodsType.BidDiamond, param: 0, count: left }]);
    expect(mate.ask('m_redpacket_pick_tos', { id: envelope.id }).succ).toBe(false);
  },
);

test('who closes the windows before the last envelope has opened is called back no more', async () => {
  const { door } = await enterAsSample();
  const { list, detail } = await pickUpFirst();
  door.delay = 1000;
  await touch(detail.btnOpen);
  await touch(detail.btnClose);
  await touch(list.btnClose);
  await gone('抢红包');
});

test('whoever goes from guild to guild finds no new envelope in each', () => {
  const server = new GameServer();
  const client = new BareClient(server);
  const role = client.enter('player');
  const [, ...open] = allGuilds(role);
  const found = (guild: (typeof open)[number]) => {
    admit(guild, role.id);
    wait(server, 60);
    const { length } = trayOf(guild).envelopes;
    leave(guild, role.id);
    return length;
  };
  for (const guild of open) found(guild);
  wait(server, day / 24);
  expect(open.map(found)).toEqual(open.map(() => 0));
});

test('who sends sixteen envelopes in a row reads of no pause', async () => {
  const { role } = await enterAsSample();
  role.give(items(121, 14));
  await touch('抢红包');
  const { btnSend } = await see(GuildRedEnvelopeView);
  for (let left = 15; left >= 0; left--) {
    await touch(btnSend);
    await until(() => heldOf(121) === left);
    await pass(0.2);
    expect(texts()).not.toContain('还在冷却中');
  }
});
