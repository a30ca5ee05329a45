import { expect, onTestFinished, test } from 'vitest';
import type { Request } from '../../server/area';
import { giveOrSend, sendLetter } from '../../server/areas/mail';
import { GameServer } from '../../server/GameServer';
import { challengeOf } from '../../server/guild/Challenge';
import { guildOf } from '../../server/guild/world';
import { restore, store } from '../../server/keeping/state';
import { tables } from '../../server/tables';
import { day } from '../../server/time';
import { Debug } from '../../src/Common';
import { GoodsType, ShopType } from '../../src/Modules/Common/enums';
import { range } from '../../tables/make';
import { BareClient, wait } from '../server/client';

// Much is refused, and the game that would word the refusals isn't running.
Debug.IsShowLog = false;

const title = tables.LangTxt.find(({ name }) => name === '没来得及领的奖励')?.id;

const busyDay = {
  recharged: 700,
  stageFight: 12,
  stageWon: 12,
  giftSent: 20,
  giftReceived: 60,
  showPlayed: 6,
  roomVisited: 3,
  cardLevelUp: 30,
  guildChallenge: 3,
  mealEaten: 2,
} as const;

const presents = tables.shop.filter(({ shop_id, price }) => shop_id === ShopType.sevenShop && !price);

function claimAll(client: BareClient) {
  const claims: [Request, object][] = [
    ...tables.mission
      .filter(({ type }) => type < 4)
      .map(({ id }): [Request, object] => ['m_mission_commit_tos', { id }]),
    ...tables.active.map(({ id }): [Request, object] => ['m_liveness_get_tos', { id }]),
    ...tables.task_seven.map(({ id }): [Request, object] => ['m_seven_target_commit_tos', { id }]),
    ...range(1, 5).map((id): [Request, object] => ['m_seven_target_get_award_tos', { id }]),
    ...tables.CommonActivity.flatMap(({ id, item_list }) =>
      item_list.map((item_id): [Request, object] => ['m_party_get_tos', { id, item_id }]),
    ),
    ...range(1, 7).map((id): [Request, object] => ['m_gift_seven_day_tos', { id }]),
    ...presents.map(({ id, shop_id }): [Request, object] => ['m_shop_buy_tos', { id, shop_id, num: 1 }]),
    ...range(1, 5).map((id): [Request, object] => ['m_gift_signin_total_tos', { id }]),
    ...range(1, 100).map((progress): [Request, object] => ['m_guild_challenge_get_award_tos', { progress }]),
    ['m_vip_get_tos', {}],
  ];
  for (let round = 0; round < 3; round++) for (const [name, fields] of claims) client.ask(name, fields);
}

/** The last day of a month, and the last one in the game before week, month and first days are over. */
function play(claimsInTime: boolean) {
  const server = new GameServer();
  server.setDate(new Date(2026, 0, 28, 12).getTime());
  new BareClient(server).enter();
  wait(server, 3 * day);
  const client = new BareClient(server);
  const role = client.enter();
  role.welfare.signed = range(1, 15);
  for (const [deed, times] of Object.entries(busyDay)) role.did(deed as keyof typeof busyDay, times);
  challengeOf(guildOf(role)!).progress = 60;
  if (claimsInTime) claimAll(client);
  client.leave();

  const restarted = restore(new GameServer(), store(server));
  wait(restarted, 2 * day);
  const later = new BareClient(restarted);
  const back = later.enter();
  const letters = back.letters.filter(letter => letter.title.id === title && letter.recv_time === restarted.now);
  later.ask('m_letter_attach_onekey_tos');
  claimAll(later);
  wait(restarted, day);
  const goods = Object.fromEntries(
    back.goods.map(({ type_id, bind, current_num }) => [`${type_id} ${bind}`, current_num]),
  );
  return { letters, owned: { ...back.attr, ...goods, level: back.base.level, exp: back.base.exp } };
}

test('a beginner gets no letter about missions that are still closed', () => {
  const server = new GameServer();
  const role = new BareClient(server).enter('新人');
  role.did('stageFight', 10);
  wait(server, day);
  expect(role.letters.filter(letter => letter.title.id === title)).toEqual([]);
});

test('who misses the last of the first seven days has still reached its targets, but took no part in it', () => {
  const server = new GameServer();
  const client = new BareClient(server);
  const role = client.enter();
  client.leave();
  wait(server, 4 * day);
  new BareClient(server).enter();
  const isClaimed = (target: string) =>
    tables.task_seven.some(({ id, des }) => des === target && role.sevenDays.targets.includes(id));
  expect(['人气达到10万', '第7天登录游戏'].map(isClaimed)).toEqual([true, false]);
  expect(presents.filter(({ id }) => role.total(`bought:${id}`))).toHaveLength(4);
});

test('whoever forgets to claim has in the end what others have who claimed in time', () => {
  const [careful, forgetful] = [true, false].map(play);
  expect([careful.letters.length, forgetful.letters.length]).toEqual([0, 1]);
  const features =
    '累充福利、每日充值、天天充值、本周派对、登录好礼、七日积分、公会踢馆、每日任务、七日目标、VIP、七天登录、签到';
  const [{ text, attachment }] = forgetful.letters;
  expect(text.args).toEqual([features]);
  const money = attachment.flatMap(({ type }) => (type < GoodsType.Prop ? type : []));
  expect(new Set(money).size, 'each kind of money once').toBe(money.length);
  expect(forgetful.owned).toEqual(careful.owned);
});

test('awards outlast the words of the letter that they wait for, also in an older file', () => {
  const server = new GameServer();
  const client = new BareClient(server);
  const role = client.enter();
  client.leave();
  const title = tables.LangTxt.find(({ name }) => name === '《{0}》的收益') ?? expect.unreachable();
  giveOrSend(role, [[GoodsType.Gold, 1]], title.name, ['五子棋']);
  const older = ['以前的标题', '你的队伍赢下了{0}'];
  older.forEach((words, i) => void role.parcels.push({ awards: [[GoodsType.Gold, i + 2]], title: words, args: [] }));
  onTestFinished(() => void Object.assign(title, { name: '《{0}》的收益' }));
  title.name = '《{0}》赚到的';

  const back = new BareClient(restore(new GameServer(), store(server)));
  back.enter();
  const { recv_letters } = back.ask('m_letter_get_mailbox_tos');
  const found = recv_letters.filter(({ attachment: [award] }) => award?.count < 4);
  expect(found.map(letter => letter.title?.id).sort()).toEqual([213, title.id, 4208]);
});

test('a new letter shows, however many awards wait in the mailbox; one without awards as soon as there is room', () => {
  const client = new BareClient(new GameServer());
  const role = client.enter();
  for (let day = 0; day < 200; day++) sendLetter(role, '没来得及领的奖励', [[GoodsType.Gold, 1]], ['每日任务']);
  const plain = sendLetter(role, '公会周报');
  const parcel = sendLetter(role, '你的包裹到了', [[GoodsType.Diamond, 10]]);
  const shown = () => client.ask('m_letter_get_mailbox_tos').recv_letters.map(({ seq }) => seq);
  expect(shown()).toContain(parcel.seq);
  client.ask('m_letter_attach_onekey_tos');
  expect(shown()).toContain(plain.seq);
});
