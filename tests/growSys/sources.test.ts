import { expect, test } from 'vitest';
import type { Deed } from '../../server/deeds';
import { GameServer } from '../../server/GameServer';
import { people } from '../../server/people';
import type { Role } from '../../server/Role';
import { row, tables } from '../../server/tables';
import { day, hour, midnight } from '../../server/time';
import { GiftSource, PartyType } from '../../src/Modules/WebCast/enums';
import { BareClient, wait } from '../server/client';

type Step = (role: Role, client: BareClient) => unknown;

const host = people[0].role_id;

const vip = (level: number): Step[] => [
  role => (role.vip.exp = (row('vip', level, 'level')?.exp ?? 0) - 1),
  role => role.vip.exp++,
];
const did =
  (deed: Deed, times = 1): Step =>
  role =>
    role.did(deed, times);
const visit: Step = (_, client) => client.ask('m_live_enter_tos', { role_id: host });

const giveGift: Step = (role, client) => {
  const gift_id = tables.live_gift[0].id;
  visit(role, client);
  role.give([10, gift_id, 1]);
  client.ask('m_live_give_gift_tos', { role_id: host, gift_id, gift_num: 1, gift_from: GiftSource.bag });
};

const playShow: Step = (role, client) => {
  role.base.level = 40;
  client.ask('m_live_type_enter_tos', { type_id: 1 });
  wait(role.server, 600);
};

const holdParty =
  (type: PartyType): Step =>
  (role, client) => {
    role.base.level = 40;
    wait(role.server, midnight(role.now, 1) + 19 * hour - role.now);
    expect(client.ask('m_live_party_start_tos', { type }).succ).toBe(true);
  };

const endWeekWith =
  (count: number): Step =>
  role => {
    role.room.gifts = { [host]: Object.fromEntries(tables.live_gift.map(({ id }) => [id, count])) };
    wait(role.server, 7 * day);
  };

const merits: [text: string, ...nearlyAndWholly: Step[]][] = [
  ['VIP达到3级', ...vip(3)],
  ['VIP达到5级', ...vip(5)],
  ['VIP达到7级', ...vip(7)],
  ['VIP达到8级', ...vip(8)],
  ['人气达到十万', role => role.reached('power', 99_999), role => role.reached('power', 100_000)],
  [
    '通关第二章全部关卡',
    role => [2001, 2002, 2003, 2004].map(id => role.did(`stagePassed:${id}`)),
    did('stagePassed:2005'),
  ],
  ['举办一次火力全开', holdParty(PartyType.barrage), holdParty(PartyType.firePower)],
  ['获得一次礼物周榜第一名', endWeekWith(1), endWeekWith(30_000)],
  ['领取五份预告奖励', did('featurePresent', 4), did('featurePresent')],
  ['送出100份礼物', did('giftSent', 99), giveGift],
  ['完成20场直播活动', did('showPlayed', 19), playShow],
  ['串门30次', did('roomVisited', 29), visit],
];

test.each(merits)('a title comes as its text says, and no sooner: %s', (text, ...steps) => {
  const client = new BareClient(new GameServer());
  const role = client.enter('新人');
  const held = steps.map(step => {
    step(role, client);
    for (const _ of [1, 2]) wait(role.server, 1);
    return role.titles.some(({ id }) => row('title', id)?.getway === text);
  });
  expect(held).toEqual([false, true]);
});

const championOf = (name: string) => row('match', name, 'name')?.show_rank_reward[0];
const party = row('CommonActivity', '嗨翻派对', 'title')?.item_list ?? [];

const sources: Record<string, unknown> = {
  功能预告奖励: tables.functionOpen.map(({ items }) => items[0]),
  累计充值奖励: tables.pay_activity.map(({ reward_girl }) => reward_girl),
  派对活动获得: party.map(id => row('CommonActivityItem', id)?.awards),
  商城购买: tables.shop,
  年度盛典冠军: championOf('年度盛典'),
  黄金争霸赛冠军: championOf('黄金争霸赛'),
};

test.each(tables.fashion.filter(({ isDisplay }) => isDisplay > 0))(
  '$name is to be had where it says',
  ({ item, getway }) => {
    expect(JSON.stringify(sources[getway])).toContain(item?.[0][1]);
  },
);
