/*
 * Plays the live room through its model and reads the outcome from the client's state and the
 * server's role. A test enters through withoutScreens, sends requests, lets time pass for the
 * answers, and then looks at room(), the bag, the wardrobe or the rankings. Refusals arrive in
 * tips, and views that would open arrive in opened. Both lists are shared and keep growing within
 * a test, so a test that looks twice empties them in between; the fixture clears them after each
 * test.
 */
import { expect, test, vi } from 'vitest';
import { levelRow } from '../../server/live/rooms';
import { bus } from '../../src/Common';
import { clock } from '../../src/engine';
import { AskIcon } from '../../src/Modules/Ask/AskIcon';
import { CommonEnum } from '../../src/Modules/Common/CommonEnum';
import { Global } from '../../src/Modules/Common/Global';
import { m_live_offline_award_tos } from '../../src/Modules/Net/Proto';
import { bag } from '../../src/Modules/Package/PackageManager';
import { GiftSource, PartyType, SkillType } from '../../src/Modules/WebCast/enums';
import { room } from '../../src/Modules/WebCast/WebCastManager';
import { DressType } from '../../src/Modules/WebCastPrimp/enums';
import { wardrobe } from '../../src/Modules/WebCastPrimp/PrimpManager';
import { giftRankings } from '../../src/Modules/WebCastRank/WebCastRankManager';
import { enterAsNewcomer, enterAsSample } from '../entry';
import { pass, until } from '../game';
import { goOnAir, hosts, model, opened, openedNames, replies, tips, visit, withoutScreens } from './fixture';

const [glowStick, rose, rocket] = [3001, 3002, 3006];
const inBag = (id: number) => bag().GetPackGoodsNumByTypeId(id);
/**
 * The player's own gifts in the history of the visited room, as gift, number and place in the
 * combo. Spoken lines have no gift_id and fall out.
 */
const ownGifts = () =>
  room()
    .otherDanMuList.filter(line => line.role_id === Global.role_id && line.gift_id)
    .map(line => [line.gift_id, line.gift_num, line.repeat_times]);

test('a new streamer gets a rose within seconds, is paid what the room shows, and raises it within minutes', async () => {
  await withoutScreens(enterAsNewcomer());
  // Read before going on air, so that the payments counted below all lie after it.
  const gold = Global.role_attr.gold;
  await goOnAir();
  await until(() => room().giftBox.length > 1, 6);
  expect(room().giftBox.at(-1)).toMatchObject({ gift_id: rose, gift_num: 1 });
  // The giver of the newest line also heads the list of those present.
  expect(room().danMuList[0].role_id).toBe(room().getPlayerList(true)[0].id);
  expect(room().checkRedPoint()).toBe(true);

  model().m_live_upgrade_tos();
  // Twenty periods of ten seconds pass, which the payment below is measured by. They also bring
  // the level that the refused upgrade lacked, and fill the box to 200.
  await pass(200);
  expect(tips).toEqual(['等级不足']);
  expect(Global.role_attr.gold - gold).toBe(20 * room().addGold);
  expect(room().storage).toBe(200);

  const before = [room().addExp, room().addGold];
  // Gifts count for an upgrade once they are picked up. The 200 in the box become contribution,
  // and the upgrade spends them down to 0.
  model().m_live_pick_gift_tos();
  // Takes away the first refusal, so that the upgrade's own tip stands alone.
  tips.length = 0;
  model().m_live_upgrade_tos();
  await replies();
  expect(tips).toEqual([expect.stringMatching(/^直播间升级，获得.*×2$/)]);
  expect(room()).toMatchObject({ webCastLv: 2, contribute: 0 });
  // The figures of the level before must be the ones the room showed until now.
  expect(room().getPreExpAndGold(2)).toEqual(before);
  expect(room().addGold).toBeGreaterThan(before[1]);
});

test('the time away is reported until it is claimed, and paid once', async () => {
  const { role, server } = await withoutScreens(enterAsSample());
  // Moves the date, enters the role again and asks as a login does. The result is what the report
  // would be opened with, or undefined when none opens; splice clears the list for the next
  // return.
  const returnAfter = async (hours: number) => {
    server.setDate((role.now + hours * 3600) * 1000);
    server.enter(role);
    model().m_live_login_tos();
    await replies();
    return opened.splice(0).find(({ name }) => name === 'PanelProductReport')?.params[0];
  };
  const [, [, perPeriod]] = levelRow(role.room).rewards;
  // 0.01 hours are 36 seconds, too short for a report.
  expect(await returnAfter(0.01)).toBeUndefined();
  // This hour is left unclaimed and stays in the account for the next return.
  await returnAfter(1);
  // Eight hours of 360 periods each, at a quarter of the usual gold.
  const gold = (8 * 360 * perPeriod) / 4;
  // 1 + 10 hours would be eleven, yet eight are reported: the limit holds for the sum, not for
  // each absence.
  expect(await returnAfter(10)).toMatchObject({ time: 8 * 3600, award: [{ type: 2, count: gold }, { type: 8 }] });

  const before = role.attr.gold;
  // Both claims go straight to the server's handler, so nothing on the client can hold back the
  // second.
  for (const _ of ['first', 'second'])
    server.rules.handlers.m_live_offline_award_tos?.(role, new m_live_offline_award_tos());
  expect(role.attr.gold - before).toBe(gold);
  expect(await returnAfter(0)).toBeUndefined();
});

test('a history keeps its newest hundred lines, and only a single line of the moment is announced', async () => {
  const { role } = await withoutScreens(enterAsSample());
  const heard = vi.fn();
  bus().on(CommonEnum.EventKey_LiveTipsUpdate, heard, heard);
  // The lines are numbered from 0 within each push, which lets the test tell which ones were kept.
  const push = (role_id: number, current: boolean, count: number) => {
    const data = Array.from({ length: count }, (_, chat_seq) => ({ chat_seq }));
    role.push('m_live_chat_toc', { succ: true, role_id, current, data });
  };
  // Of the numbers 0 to 149 the newest hundred stay, so the history then begins with 50.
  push(role.id, true, 150);
  push(hosts.plain, false, 1);
  push(hosts.plain, true, 1);
  await replies();
  bus().off(CommonEnum.EventKey_LiveTipsUpdate, heard, heard);
  // The listener gets the line itself when a push is current and holds a single one, otherwise
  // null. The second value tells whether it was said in the own room.
  expect(heard.mock.calls).toMatchObject([
    [null, true],
    [null, false],
    [{ chat_seq: 0 }, false],
  ]);
  expect(room().danMuList).toHaveLength(100);
  expect(room().danMuList[0].chat_seq).toBe(50);
  expect(room().otherDanMuList).toHaveLength(2);
});

test('gifts sent before the first answer each go out once, over a lost link too, and count as a combo', async () => {
  const { door } = await withoutScreens(enterAsSample());
  await visit(hosts.plain);
  const diamonds = Global.role_attr.diamond;
  // With answers held back, all three gifts are asked for before the first check returns.
  door.delay = 100;
  model().m_live_give_check_tos(glowStick, 10, GiftSource.shop);
  model().m_live_give_check_tos(rose, 3, GiftSource.bag);
  model().m_live_give_check_tos(rose, 2, GiftSource.bag);
  // Longer than the delay, so the link is cut while the exchange is under way. The five seconds
  // after it leave time to connect again.
  await pass(0.15);
  door.cut();
  await pass(5);
  // The second lot of roses continues the combo although its number differs, while the change from
  // glow sticks to roses begins a new one.
  expect(ownGifts()).toEqual([
    [glowStick, 10, 1],
    [rose, 3, 1],
    [rose, 2, 2],
  ]);
  // Ten glow sticks cost 20 diamonds, and 3 + 2 of the ten roses have left the bag. A gift sent
  // twice would show in either number.
  expect([diamonds - Global.role_attr.diamond, inBag(rose)]).toEqual([20, 5]);
});

// Each row breaks one rule and names the tip it leads to. Eleven roses are one more than the
// sample role's bag holds.
test.each([
  ['too many', glowStick, 99_999, GiftSource.shop, '条件未达成'],
  ['fewer than none', rose, -5, GiftSource.bag, '条件未达成'],
  ['one that is not for sale', 3008, 1, GiftSource.shop, '条件未达成'],
  ['one too dear', rocket, 2, GiftSource.shop, '货币不足'],
  ['more than the bag holds', rose, 11, GiftSource.bag, '材料不足'],
])('a gift of %s is refused', async (_, gift, count, source, reason) => {
  await withoutScreens(enterAsSample());
  await visit(hosts.grand);
  model().m_live_give_check_tos(gift, count, source);
  await replies();
  expect(tips).toEqual([reason]);
  expect(ownGifts()).toEqual([]);
  // A refusal must come before anything is taken from the bag.
  expect(inBag(rose)).toBe(10);
});

test('a gift to a full box is asked about, unless the player said otherwise in the last five minutes', async () => {
  await withoutScreens(enterAsSample());
  await visit(hosts.offline);
  // Drops what the visit itself opened, so that give reports its own views alone.
  openedNames();
  const give = async () => {
    model().m_live_give_check_tos(rose, 1, GiftSource.bag);
    await replies();
    return [openedNames(), inBag(rose)];
  };
  expect(await give()).toEqual([['PanelGiveGiftTips'], 10]);
  // The answer is kept for this host, together with its time.
  room().setGiftTimeFlag(hosts.offline, true);
  await pass(295);
  expect(await give()).toEqual([[], 9]);
  // 295 + 0.3 for the gift + 5 make 300.3 seconds, just past the five minutes. The gift given in
  // between has not prolonged them.
  await pass(5);
  expect(await give()).toEqual([['PanelGiveGiftTips'], 9]);
});

test('a dress put on during a visit goes to the own room, and adds to the fight point', async () => {
  const { role } = await withoutScreens(enterAsSample());
  const dresses = wardrobe();
  const [attic, power, charm] = [204, role.power, dresses.getTotalCharm()];
  await visit(hosts.plain);
  // A copy, since the comparison below would say nothing if both sides were the same list.
  const hostsDresses = [...(room().otherWebCastInfo?.used_dress ?? [])];
  // Four requests go out before any answer: use, activate, use, raise. The first fails because the
  // dress is not yet active, the last for want of material, and the tips keep that order.
  model().m_live_dress_used_tos(attic);
  expect(dresses.checkTypeRedPoint(DressType.bed)).toBe(true);
  model().m_live_dress_active_tos(attic);
  model().m_live_dress_used_tos(attic);
  model().m_live_dress_rise_tos(attic);
  await replies();
  expect(tips).toEqual(['装扮尚未激活', '材料不足']);
  expect(dresses.getPrimp(DressType.bed)).toMatchObject({ id: attic, star: 0 });
  expect(room().otherWebCastInfo?.used_dress).toEqual(hostsDresses);
  // Charm on the client and power on the server must grow by the same amount.
  expect(dresses.getTotalCharm() - charm).toBe(role.power - power);
  expect(dresses.checkSkinStar(attic)).toBe(false);

  role.give([10, 1071001, 99]);
  // Six attempts with plenty of material: the fifth reaches the highest star, and the sixth must
  // leave it there.
  for (let star = 1; star <= 6; star++) {
    model().m_live_dress_rise_tos(attic);
    await pass(0.5);
  }
  expect([dresses.getPrimpData(attic)?.star, dresses.checkSkinStar(attic)]).toEqual([5, false]);
  expect([...dresses.getTotalAttrAdd().values()].reduce((a, b) => a + b)).toBe(dresses.getTotalCharm());
});

test('the gift skill brings gifts, cools down, and is used up until the next day', async () => {
  const { role, server } = await withoutScreens(enterAsSample());
  const use = async () => {
    // Emptying the box first makes room for what the skill brings. The tip about an empty box is
    // of no interest here and is filtered out.
    model().m_live_pick_gift_tos();
    model().m_live_skill_use_tos(SkillType.gift);
    await pass(0.5);
    return tips.splice(0).filter(tip => tip !== '礼物箱还是空的');
  };
  await goOnAir();
  // The second use follows half a second after the first, well within the cool-down.
  expect([await use(), await use()]).toEqual([[], ['还在冷却中']]);
  expect(room().getSkillInfo(SkillType.gift)).toMatchObject({ skillId: 202, skillTimes: { times: 1 } });
  // A skill that was not used keeps 0 as its id and end time.
  expect(room().getSkillInfo(SkillType.barrage)).toMatchObject({ skillId: 0, skillCD: { end_time: 0 } });
  await pass(12);
  expect(role.total('giftReceived')).toBeGreaterThan(4);

  // A minute outlasts the cool-down. Two more uses succeed, three with the first, and the fourth
  // is refused.
  for (const answer of [[], [], ['次数已用完']]) {
    await pass(60);
    expect(await use()).toEqual(answer);
  }
  // Midnight gives the uses back.
  server.setTime(24);
  expect(await use()).toEqual([]);
});

test('an invitation counts until midnight, and is called a success, only when the server accepts it', async () => {
  const { server } = await withoutScreens(enterAsSample());
  // In turn: refused for the VIP level, accepted, and refused because the accepted party is still
  // on. Just the second may count as used.
  for (const type of [PartyType.gift, PartyType.barrage, PartyType.barrage]) {
    model().m_live_invite_tos(type);
    await replies();
  }
  expect(tips).toEqual(['VIP等级不足', '邀请发送成功', '正在活动中']);
  expect(room()).toMatchObject({ inviteUsed: 1, activeUsed: 0, inviteParty: { type: PartyType.barrage } });
  // The party is over by now, but its cool-down goes on.
  await pass(121);
  expect(room().inviteParty.type).toBe(PartyType.none);
  expect(room().inviteCool).toBeGreaterThan(Global.GetServerTime());
  server.setTime(23, 59);
  // From 23:59 this leads to two minutes and ten seconds past midnight, when the count has begun
  // anew.
  await pass(190);
  expect(room().inviteUsed).toBe(0);

  model().m_live_invite_tos(PartyType.barrage);
  await replies();
  expect(room().inviteUsed).toBe(1);
  // The phone sleeps for a day.
  clock.step(86_400_000, false);
  // One second after waking must be enough for the client to notice the new day.
  await pass(1);
  expect(room().inviteUsed).toBe(0);
});

test('a fire-power party doubles the income while it lasts, and pays each tier once', async () => {
  const { server } = await withoutScreens(enterAsSample());
  // The usual income, read before the party, serves as the measure for the doubling and for the
  // return to normal.
  const { addGold } = room();
  model().m_live_invite_tos(PartyType.firePower);
  await replies();
  // The first request came outside the hours for this party and was refused; from here the same
  // request is accepted.
  server.setTime(20);
  model().m_live_invite_tos(PartyType.firePower);
  await until(() => room().inviteParty.score >= 100, 60);
  // Tier 1 is reached and paid, asked for again and refused, and tier 5 is not reached yet. That
  // gives one view and two refusals.
  for (const tier of [1, 1, 5]) {
    model().m_live_party_share_tos(tier);
    await pass(0.25);
  }
  expect(tips).toEqual(['现在不是活动时间', '条件未达成', '条件未达成']);
  expect(room()).toMatchObject({ activeUsed: 1, addGold: 2 * addGold, inviteParty: { share: [1] } });
  // Also empties the list, so that the last check sees just what the end of the party opens.
  expect(openedNames()).toEqual(['LiveAwardsView']);

  await pass(300);
  expect(room()).toMatchObject({ addGold, inviteParty: { type: PartyType.none } });
  expect(opened).toMatchObject([{ params: [{ awards: { length: 4 } }] }]);
});

// Each row sits on an edge or a second beside it. Ready begins at 18:55 without a label, then
// counts down to 19:00; open shows what is left until 23:00, which itself still belongs to it.
test.each([
  ['18:54:59', AskIcon.close, null],
  ['18:55:00', AskIcon.ready, null],
  ['18:55:01', AskIcon.ready, '04:59开启'],
  ['19:00:00', AskIcon.open, '04:00:00'],
  ['23:00:00', AskIcon.open, '00:00'],
  ['23:00:01', AskIcon.close, null],
])('the fire-power icon at %s', (time, state, label) => {
  // A time without a zone is read as local time, so the rows hold wherever the tests run. The
  // server's time is in seconds, hence the division.
  vi.spyOn(Global, 'GetServerTime').mockReturnValue(new Date(`2026-03-05T${time}`).getTime() / 1000);
  expect([room().openState(), room().getBtnTime()]).toEqual([state, label]);
});

test('gifts lift a room in the ranking; when the week ends it is paid, remembered and begins anew', async () => {
  const { role, server } = await withoutScreens(enterAsSample());
  const ranks = giftRankings();
  const lastWeek = vi.fn();
  bus().once(CommonEnum.EventKey_ShowWeekGiftRank, lastWeek, lastWeek);
  // The server's command has another host give 5000 roses, enough for first place.
  server.rules.commands.live_gift(role, rose, 5000);
  model().m_live_show_rank_tos(1);
  await pass(1.1);
  expect(ranks.getGiftId(1)).toBe(rose);
  expect(ranks.myRank).toBe(1);
  expect(room()).toMatchObject({ liveRank: 1, giftType: 1 });

  // Sets the date to the very end of the week as the client knows it, in milliseconds.
  server.setDate(ranks.rank_ovre * 1000);
  model().m_live_last_rank_tos();
  await replies();
  expect(lastWeek.mock.calls[0][0].datas[0]).toMatchObject({ recv_id: role.id, give_id: hosts.plain });
  // Exactly one letter: neither the change of week nor the question about the last one may pay
  // again.
  expect(role.letters.filter(({ title }) => title?.id === 3721)).toHaveLength(1);
  expect(room().liveRank).toBe(0);
});

test('nothing of the room reaches the next role, not even a gift that waited for its check', async () => {
  const { door } = await withoutScreens(enterAsSample());
  await visit(hosts.plain);
  // Keeps the rocket's check unanswered until after the change of role.
  door.delay = 5000;
  model().m_live_give_check_tos(rocket, 1, GiftSource.shop);
  // The next role has to enter with real views; withoutScreens then puts its spies in place again.
  vi.restoreAllMocks();
  await withoutScreens(enterAsNewcomer(role => role.give([10, rose, 1])));
  expect(room()).toMatchObject({ webCastLv: 1, otherWebCastInfo: null, otherDanMuList: [] });
  await visit(hosts.plain);
  model().m_live_give_check_tos(rose, 1, GiftSource.bag);
  await replies();
  // A rocket still waiting would go out with this rose or stand beside it. The combo also begins
  // at 1 again.
  expect(ownGifts()).toEqual([[rose, 1, 1]]);
});
