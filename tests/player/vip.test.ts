/*
 * Plays through the VIP features: levels, packs, the trial and super cards, the plea to friends
 * and the rewards for giving. Most tests enter with a role, send requests through the model, and
 * compare what the screen says with what the manager then holds. Two chat methods are replaced for
 * the whole file, so that the tests can read what would have been sent. The last test hands data
 * straight to the manager, without a request.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { people } from '../../server/people';
import type { Role } from '../../server/Role';
import { getInstance } from '../../src/Common';
import { Box, Picture } from '../../src/engine';
import { ChatManager } from '../../src/Modules/Chat/ChatManager';
import { ChatModel } from '../../src/Modules/Chat/ChatModel';
import { ChatMsgType, GoodsType } from '../../src/Modules/Common/enums';
import { Global } from '../../src/Modules/Common/Global';
import { friends } from '../../src/Modules/Friend/FriendManager';
import { p_vip } from '../../src/Modules/Net/Proto';
import { AwardsTip } from '../../src/Modules/TipAlert/AwardsTip';
import { VipCard } from '../../src/Modules/Vip/cards';
import { VipManager, vips } from '../../src/Modules/Vip/VipManager';
import { VipModel } from '../../src/Modules/Vip/VipModel';
import { enterAsNewcomer, enterAsSample, leave } from '../entry';
import { answerAlert, pass, see, until } from '../game';

const model = () => getInstance(VipModel);

/** Lines about VIP in the system channel, and what the player has said. */
let lines: string[] = [];
let said: [channel: number, to: number][] = [];
const [giver] = people;

vi.spyOn(ChatManager.prototype, 'addSystemMsg').mockImplementation(line => /VIP\d/.test(line) && lines.push(line));
vi.spyOn(ChatModel.prototype, 'ChatMsgTos').mockImplementation((channel, to) => said.push([channel, to]));

// The spies look these variables up at each call, so new arrays are enough to start afresh.
beforeEach(() => {
  lines = [];
  said = [];
});

const withDiamonds = (count: number) => (role: Role) => {
  role.attr.diamond_white = count;
};

/**
 * Asks about 0 and 6 too, which must be refused at times: at level 5 with pack 3 bought, 1, 2, 4
 * and 5 remain.
 */
const buyable = () => [0, 1, 2, 3, 4, 5, 6].filter(level => vips().canBuyAward(level));

test('the level shows on the badge, is announced once, and is forgotten with the role', async () => {
  await enterAsSample();
  await see('V3');
  model().m_vip_info_tos();
  await pass(1);
  expect(lines).toEqual(['你激活了<#ee0a0a>VIP3</>']);
  leave();
  expect(vips().NowVipLevel).toBe(0);
  expect(buyable()).toEqual([]);
  expect(vips().vipGetShowRed()).toBe(false);
  expect(vips().hasGetAllVipAward()).toBe(false);
});

test('packs that are bought in a hurry are each marked, and one that is too dear is not', async () => {
  await enterAsSample(withDiamonds(410));
  // The dear pack comes second to show that a refusal doesn't hold up the next request. Packs 1
  // and 2 cost 360 together, which takes 410 diamonds down to 50.
  for (const level of [1, 3, 2]) {
    model().m_vip_buy_award_tos(level);
    await until(() => !vips().askedPacks.length);
  }
  await see('货币不足');
  await pass(1);
  expect(buyable()).toEqual([3]);
  expect(Global.role_attr.diamond_white).toBe(50);
  expect(AwardsTip.IsShowing).toBe(true);
  // Asks the server for its own record, which has to agree with the marks made after each
  // purchase.
  model().m_vip_info_tos();
  await pass(1);
  expect(buyable()).toEqual([3]);
});

test('the trial card waits for its level, lights the red point then, and comes once', async () => {
  const { role } = await enterAsNewcomer();
  model().m_vip_buy_card_tos(VipCard.Trial);
  await see('10级免费领取VIP1');
  expect(vips().vipShowRed()).toBe(false);
  // The client's level and the server's are separate values, so both are raised.
  Global.level = role.base.level = 10;
  expect(vips().vipShowRed()).toBe(true);
  model().m_vip_buy_card_tos(VipCard.Trial);
  await pass(0.5);
  model().m_vip_buy_card_tos(VipCard.Trial);
  await see('次数已用完');
  expect(vips().NowVipLevel).toBe(1);
  expect(AwardsTip.IsShowing).toBe(true);
  expect(role.count([10, 1001006])).toBe(3);
});

test('super VIP is bought after a question, with just enough diamonds', async () => {
  // One diamond short of the price. The purchase is confirmed and then fails with a second
  // question; the single diamond given later makes exactly 888 and leaves 0.
  const { role } = await enterAsSample(withDiamonds(887));
  model().m_vip_buy_card_tos(VipCard.Super);
  await answerAlert(/888钻石购买至尊VIP/);
  await answerAlert(/钻石不足/, '取消');
  role.give([GoodsType.Diamond, 1]);
  model().m_vip_buy_card_tos(VipCard.Super);
  await pass(1);
  await answerAlert(/888钻石购买至尊VIP/);
  await see('V4');
  expect(Global.role_attr.diamond_white).toBe(0);
  expect(VipManager.canBuy(VipCard.Trial)).toBe(0);
  expect(lines).toHaveLength(2);
});

test('from level 50 a plea goes to the world, and the friend who answers it is thanked', async () => {
  const { role } = await enterAsSample();
  Global.level = 49;
  model().m_vip_ask_help_tos();
  await see('50级可发起求赠送');
  Global.level = role.base.level = 50;
  model().m_vip_ask_help_tos();
  await see('请求发送成功');
  // A precision of -1 allows a difference of less than 5, for the time since the plea.
  expect(vips().getAskVipLastTime()).toBeCloseTo(7200, -1);

  friends().getFriendList()[0].name = '<b>小满';
  await pass(35);
  await answerAlert(/您的好友<b>小满已经为您激活了至尊VIP/, '快速答谢');
  expect(vips().NowVipLevel).toBe(4);
  // Exactly two messages: the plea refused at level 49 must not have reached the chat.
  expect(said).toEqual([
    [ChatMsgType.World, 0],
    [ChatMsgType.Private, giver.role_id],
  ]);
});

test('who gives super VIP late at night has two rewards twenty minutes later', async () => {
  const { server } = await enterAsSample(role => {
    role.server.setTime(23, 50);
    role.give([GoodsType.Diamond, 88]);
    role.did('recharged', 2000);
  });
  model().m_vip_give_card_tos(people[0].role_id);
  await see('条件未达成');
  model().m_vip_give_card_tos(people[8].role_id);
  await see('赠送成功!');
  expect(vips().canGetVipDay()).toBe(1);

  // Hour 24 is ten past midnight on the next day. Days go by the calendar, so day 2 has come after
  // 20 minutes.
  server.setTime(24, 10);
  await until(() => vips().canGetVipDay() === 2);
  expect(vips().vipGetShowRed()).toBe(true);
  // Day 3 is asked for too early. Its reward stays untaken, so canGetAward still gives true for
  // it, while the red point goes out because no reward that is due is left.
  for (const day of [1, 2, 3]) {
    model().m_vip_get_give_award_tos(day);
    await pass(0.5);
  }
  expect([[1, 2, 3].map(day => vips().canGetAward(day)), vips().vipGetShowRed()]).toEqual([
    [false, false, true],
    false,
  ]);
});

test('the rules at their edges', async () => {
  await enterAsSample();
  const hold = (fields: Partial<p_vip>) => vips().vipUpdateData(Object.assign(new p_vip(), fields));
  // Far enough back for the days of all seven rewards to have come, so that only the state
  // decides.
  const give_time = Global.GetServerTime() - 10 * 86400;
  const rewardsWith = (get_give_state: number) => {
    hold({ give_time, get_give_state });
    return [vips().vipGetShowRed(), vips().hasGetAllVipAward()];
  };
  // Bit n stands for day n. The first state has bits 1 to 7 set, so nothing is left; the second
  // lacks bit 6, which lights the red point.
  expect([0b11111110, 0b10111110].map(rewardsWith)).toEqual([
    [false, true],
    [true, false],
  ]);
  expect([-1, 5999, 6000, 1e9].map(exp => vips().getVip(exp)?.level)).toEqual([undefined, 0, 1, 8]);
  hold({ vip_lv: 5, buy_state: 1 << 3 });
  expect([buyable(), vips().GetTax()]).toEqual([[1, 2, 4, 5], 15]);
  hold({ vip_lv: 12 });
  expect(vips().GetTax()).toBe(20);

  const badge = new Box();
  const image = badge.addChild(Object.assign(new Picture(), { name: 'ImageVip' }));
  const badges = [7, 12, 0].map(level => {
    vips().SetVipImg(badge, level);
    return badge.visible && image.skin;
  });
  expect(badges).toEqual(['MainUI/vip_007.png', 'MainUI/vip_012.png', false]);
});
