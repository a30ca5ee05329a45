/*
 * Plays through the VIP lounge: taking and buying cards, asking friends for one, giving one away,
 * and collecting the daily thanks. The first tests work the screens as a player would, after
 * `prepare` has set up the role on the server. The last ones talk to the server directly and check
 * roles and letters. Times are in seconds of game time, and the texts that the tests look for are
 * those on the screen.
 */
import { expect, test } from 'vitest';
import { GameServer } from '../../server/GameServer';
import { people } from '../../server/people';
import type { Role } from '../../server/Role';
import { row } from '../../server/tables';
import { GoodsType } from '../../src/Modules/Common/enums';
import { icons } from '../../src/Modules/Common/links/icons';
import { friends } from '../../src/Modules/Friend/FriendManager';
import { VipCard } from '../../src/Modules/Vip/cards';
import { PanelSendVip } from '../../src/Modules/Vip/View/PanelSendVip';
import { PanelVip } from '../../src/Modules/Vip/View/PanelVip';
import { PanelVipAward } from '../../src/Modules/Vip/View/PanelVipAward';
import { range } from '../../tables/make';
import { enterAsSample } from '../entry';
import { answerAlert, gone, hasRedPoint, pass, see, touch, touchIcon, until } from '../game';
import { BareClient } from '../server/client';
import { takeAwards } from './steps';

/**
 * Changes the role before it enters, so the client starts with the prepared state. Returns what
 * the visit offers together with the open lounge.
 */
async function openLounge(prepare: (role: Role) => void) {
  const visit = await enterAsSample(prepare);
  await touchIcon(icons.Icon_Vip);
  const lounge = await see(PanelVip);
  await pass(1);
  return { ...visit, lounge };
}

test('the cards on offer lead to their levels, and a card that is bought shows with its own', async () => {
  const { lounge, role } = await openLounge(role => Object.assign(role.vip, { exp: 0, card: 0 }));
  const shows = () => [lounge.vipT1.text, lounge.vipBtn.label, lounge.askBtn.visible];
  // Without a card the lounge opens on the page of the super card, which belongs to VIP 4. The
  // trial card leads to VIP 1.
  expect(shows()).toEqual(['VIP4特权', '开通至尊VIP', true]);
  await touch('VIP体验卡');
  await touch(lounge.vipbtnL2);
  expect([shows(), lounge.vipBtnItem.disabled]).toEqual([['VIP1特权', '开通VIP体验卡', false], true]);
  await touch(lounge.vipBtn);
  await takeAwards();
  expect(lounge.vipBuyBox.visible).toBe(false);
  expect(lounge.boxVipInfo.visible).toBe(true);
  expect(lounge.vipBtnItem.disabled).toBe(false);

  // Tops up what the sample role owns so that it can pay the 888 diamonds.
  role.give([GoodsType.Diamond, 88]);
  await pass(0.5);
  await touch(lounge.vipBtnExtend);
  await answerAlert(/888钻石购买至尊VIP/);
  await takeAwards();
  expect(lounge.vipT1.text).toBe('VIP4特权');
  expect(lounge.vipProTxt.text).toBe('60/3000');
  expect(lounge.askBtn2.visible).toBe(false);

  role.did('recharged', 50000);
  await see('满级');
  // From VIP 4 to VIP 8 are four pages, so five taps also show that paging stops at the last one.
  for (let taps = 0; taps < 5; taps++) await touch(lounge.vipbtnR);
  expect(lounge.vipT1.text).toBe('VIP8特权');
});

test('the free card that has been taken lights no red point', async () => {
  // The packs are marked as taken too, so they cannot be what lights the point.
  await enterAsSample(role => range(1, 3).map(level => role.did(`vipPack:${level}`)));
  expect(await hasRedPoint(icons.Icon_Vip)).toBe(false);
});

test('after a plea the button counts down and comes back', async () => {
  const { lounge } = await openLounge(role => {
    role.base.level = 50;
    role.friends = [];
  });
  await touch(lounge.askBtn2);
  await see('求赠送(1小时)');
  expect(lounge.askBtn2.disabled).toBe(true);
  // 7,260 seconds are two hours and a minute, well over the hour that the button shows.
  await pass(7260);
  expect([lounge.askBtn2.label, lounge.askBtn2.disabled]).toEqual(['求赠送', false]);
});

test('super VIP goes to a friend who may have it, and is thanked for day by day', async () => {
  const { lounge, role } = await openLounge(role => {
    // Five minutes before midnight, so that the 480 seconds at the end lead to 00:03 of the next
    // day.
    role.server.setTime(23, 55);
    role.friends = [1, 3, 9, 19].map(index => people[index].role_id);
    role.did('recharged', 2000);
    // One diamond short: the purchase fails first and succeeds after one more has been given.
    role.give([GoodsType.Diamond, 87]);
  });
  await touch(lounge.vipBtnExtend);
  const { sendList } = await see(PanelSendVip);
  await see('追光的阿树');
  // Only three of the four friends are offered. Of those, one is refused for the level and one for
  // having the card already.
  expect([sendList.array.length, friends().getFriendList().length]).toEqual([3, 4]);
  // Finds the button by the position of the name, which works as long as the list has not been
  // scrolled and cells and entries share their index.
  const giveTo = (name: string) => touch(sendList.cells[sendList.array.findIndex(one => one.name === name)].btnAdd);
  await giveTo('阿野不睡觉');
  await see('只能赠送50级以上好友');
  await giveTo('顾北辰');
  await see('该好友已激活至尊VIP');
  await giveTo('追光的阿树');
  await answerAlert(/888钻石购买至尊VIP赠送给好友追光的阿树/);
  await see('您的钻石不足');
  role.give([GoodsType.Diamond, 1]);
  await pass(0.5);
  // A name that contains a tag must appear in the alert letter for letter, not as formatting.
  sendList.array[sendList.array.findIndex(one => one.name === '追光的阿树')].name = '<b>阿树';
  await giveTo('<b>阿树');
  await answerAlert(/好友<b>阿树/);
  await gone(PanelSendVip);

  await touch('领 取');
  const { awardList } = await see(PanelVipAward);
  await until(() => awardList.cells.length);
  // The second entry is for the next day and must be refused.
  await touch(awardList.cells[1].getBtn);
  await see('请明天在来领取');
  await touch(awardList.cells[0].getBtn);
  await takeAwards();
  // The award that was taken moves to the end, so entry 2 comes first, and the red point goes out.
  expect([awardList.array.map(({ id }) => id), lounge.vipBtnExtendRed.visible]).toEqual([[2, 3, 4, 5, 6, 7, 1], false]);
  await pass(480);
  // After midnight the entry that is now first, number 2, can be taken, and both points light up
  // again.
  expect([awardList.cells[0].dot.visible, lounge.vipBtnExtendRed.visible]).toEqual([true, true]);
});

test('a real player receives the present, if a friend', () => {
  const server = new GameServer();
  const [giver, taker] = [new BareClient(server), new BareClient(server)];
  const [rich, poor] = [giver.enter(), taker.enter('小新')];
  // Presents are refused below level 50, so without this the call would fail even between friends.
  poor.base.level = 50;
  rich.did('recharged', 2000);
  rich.give([GoodsType.Diamond, 88]);
  const give = () => giver.ask('m_vip_give_card_tos', { target_id: poor.id }).succ;
  expect(give()).toBe(false);
  // Only the giver's list is changed. The same request, refused a moment ago, now goes through.
  rich.friends.push(poor.id);
  expect(give()).toBe(true);
  expect(taker.heard('m_vip_recv_card_toc')).toMatchObject([{ from_id: rich.id, vip: { vip_lv: 4 } }]);
  // The card's goods hold the id at index 1 and the count at index 2, and the letter must carry
  // just these.
  const goods = row('vip_card', VipCard.Super)!.typeId;
  expect(poor.letters.at(-1)).toMatchObject({
    title: { args: [rich.base.role_name] },
    attachment: [{ param: goods[1], count: goods[2] }],
  });
});

// The expected points fit 100 for each unit recharged plus 6,000: 60 give 6,000 + 6,000 = 12,000,
// and 3,000 give 300,000 + 6,000 = 306,000.
test.each<[string, prepare: (role: Role) => unknown, vip: object]>([
  [
    'pays for VIP 1 in two goes',
    role => [30, 30].map(diamonds => role.did('recharged', diamonds)),
    { exp: 12_000, card: VipCard.Trial },
  ],
  ['pays for super VIP', role => role.did('recharged', 3000), { exp: 306_000, card: VipCard.Super }],
])('whoever %s before taking the free card gets it too, and once', (_, prepare, vip) => {
  const role = new BareClient(new GameServer()).enter('小新');
  prepare(role);
  expect(role.vip).toMatchObject(vip);
  const bottles = row('vip_card', VipCard.Trial)!.typeId;
  // Exactly one letter with three of the trial card's goods. The first case recharges twice, so it
  // would show a second letter if each payment sent one.
  expect(
    role.letters.filter(({ attachment: [goods] }) => goods?.param === bottles[1] && goods.count === 3),
  ).toHaveLength(1);
});
