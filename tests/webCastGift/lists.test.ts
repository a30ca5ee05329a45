import { expect, test } from 'vitest';
import type { Role } from '../../server/Role';
import { tell } from '../../src/Common';
import { views } from '../../src/Core/View/UIManager';
import { enterRoom, hosts, hush, visitRoom } from '../../src/dev/webCastSteps';
import { CommonEnum } from '../../src/Modules/Common/CommonEnum';
import { Global } from '../../src/Modules/Common/Global';
import { PanelFirePower } from '../../src/Modules/FirePower/View/PanelFirePower';
import * as proto from '../../src/Modules/Net/Proto';
import { PartyType } from '../../src/Modules/WebCast/enums';
import { PanelContribution } from '../../src/Modules/WebCast/View/PanelContribution';
import { PanelGiftBox } from '../../src/Modules/WebCast/View/PanelGiftBox';
import { PanelWebCastDetail } from '../../src/Modules/WebCast/View/PanelWebCastDetail';
import { PanelwebCastMain } from '../../src/Modules/WebCast/View/PanelwebCastMain';
import { room } from '../../src/Modules/WebCast/WebCastManager';
import { shows } from '../../src/Modules/WebCastActivity/WebCastActivityManager';
import { PanelGiftRank } from '../../src/Modules/WebCastRank/View/PanelGiftRank';
import { giftRankings } from '../../src/Modules/WebCastRank/WebCastRankManager';
import { enterAsSample, type Visit } from '../entry';
import { gone, pass, see, texts, touch } from '../game';
import { gifts, watchRequests, watchTips } from './fixture';

async function inOwnRoom(prepare?: (role: Role) => void) {
  const game = await enterAsSample(prepare);
  const screen = await enterRoom();
  await hush(game);
  return { ...game, screen };
}

test('the open gift box follows what arrives, and is emptied into contribution', async () => {
  const { screen, server, role } = await inOwnRoom(role => (role.giftBox = { [gifts.rose]: 2 }));
  await touch(screen.giftBoxBtn);
  const box = await see(PanelGiftBox);
  server.rules.commands.live_gift(role, gifts.rose, 3);
  await see('拥有数量：5', box);
  const { contribute, storage } = room();
  expect(box.giftNumTxt.text).toBe(`贡献度容量：${storage}/1880`);

  await touch(box.getGiftBtn);
  await see('贡献度容量：0/1880');
  expect([room().contribute, texts(box.giftList)]).toEqual([contribute + storage, []]);
  expect([box.getGiftBtn.disabled, box.noGiftImg.visible]).toEqual([true, true]);
});

test('when the room rises, its box takes the rest of a gift that was too dear for it', async () => {
  const { server, role } = await inOwnRoom(role => (role.giftBox = { [gifts.rocket]: 1 }));
  const filled = () => [room().storage, room().boxCapacity, room().giftBox.length];
  expect(filled()).toEqual([1880, 1880, 1]);
  server.rules.commands.live_level(role, 8);
  await pass(0.5);
  expect(filled()).toEqual([5200, 5200, 1]);
});

test.each<[level: number, needed: string, rocket: string, skill: string]>([
  [0, '/50', '直播等级8级解锁', '直播Lv.1解锁'],
  [7, '/3200', '直播等级8级解锁', '下一级：直播Lv.10解锁'],
  [8, '/4050', '', '下一级：直播Lv.10解锁'],
  [999, ' ', '', '已满级'],
])('the detail of a room of level %i', async (level, needed, rocket, skill) => {
  const { screen } = await inOwnRoom();
  room().webCastLv = level;
  await touch(screen.myLv);
  const detail = await see(PanelWebCastDetail);
  await pass(0.5);
  expect(detail.maxExpTxt.text).toBe(needed);
  expect(detail.giftList.cells[5].unlockTxt.text).toBe(rocket);
  await touch('技能', detail);
  await pass(0.1);
  expect(detail.skillList.cells[0].skillStatus.text).toBe(skill);
});

test('a visitor sees the givers of that room with medals, its audience without, and what one of them gave', async () => {
  const game = await enterAsSample();
  const screen = await visitRoom(game);
  await hush(game);
  await touch(screen.playerBtn);
  const view = await see(PanelContribution);
  const places = async () => {
    await pass(0.5);
    return view.itemList.cells.slice(2, 4).map(cell => (cell.rankImg.visible ? cell.rankImg.skin : cell.rankText.text));
  };
  expect(await places()).toEqual(['WebCast/Live50.png', '4']);
  await touch('在线观众');
  expect(await places()).toEqual(['3', '4']);

  const [guest] = room().getPlayerList(false);
  await touch(view.itemList.cells[0].roleDetail);
  await pass(0.5);
  const given = Object.values(game.role.otherRooms[hosts.plain].gifts[guest.id]).reverse();
  expect([view.roleName.text, texts(view.giftList)]).toEqual([guest.name, given.map(count => `X${count}`)]);
});

async function enterAt(hour: number) {
  const game = await enterAsSample();
  game.server.setTime(hour, 30);
  Global.SetServerTime(game.role.now);
  return game;
}

function openFirePower() {
  views().popView(PanelFirePower);
  return see(PanelFirePower);
}

const party =
  (type: PartyType, used = 0) =>
  () => {
    room().inviteParty.type = type;
    room().activeUsed = used;
  };
const busy = '正在其他直播活动中';

test.each<[string, hour: number, (game: Visit) => unknown, tip: string | null, requests: number]>([
  ['too early', 18, party(PartyType.firePower), '活动时间19:00-23:00', 0],
  ['during a show', 20, () => Object.assign(shows(), { liveType: 1 }), busy, 0],
  ['during an invitation', 20, party(PartyType.gift), busy, 0],
  ['during the party', 20, party(PartyType.firePower, 1), null, 0],
  ['after the party', 20, party(PartyType.none, 1), '活动已完成，可前往协助其他主播', 0],
  ['on a visit', 20, visitRoom, '请先退出其他主播的直播间', 0],
  ['in time', 19, () => {}, null, 1],
])('the fire-power button %s', async (_, hour, prepare, tip, requests) => {
  const game = await enterAt(hour);
  await prepare(game);
  const [sent, tips] = [watchRequests(proto.m_live_party_start_tos, 'type'), watchTips()];
  await touch((await openFirePower()).firePowerBtn);
  expect([tips(), sent()]).toEqual([tip ? [tip] : [], Array(requests).fill([PartyType.firePower])]);
  if (tip) return;
  await gone(PanelFirePower);
  await see(PanelwebCastMain);
});

test.each([
  ['grey when none can begin any more', PartyType.none, true],
  ['bright while the own party still runs', PartyType.firePower, false],
])('after the closing hour the fire-power button is %s', async (_, type, isGrey) => {
  await enterAt(23);
  party(type)();
  expect((await openFirePower()).firePowerBtn.gray).toBe(isGrey);
});

test.each([
  ['nobody holds a party', 18, /^现在还没有主播/],
  ['somebody does', 20, /正在进行火力全开/],
])('the fire-power list tells that %s as soon as it knows', async (_, hour, words) => {
  const { door } = await enterAt(hour);
  door.delay = 1000;
  const view = await openFirePower();
  await touch('火热直播间', view);
  await pass(0.5);
  expect([view.empty.visible, texts(view.roleList)]).toEqual([false, []]);
  await see(words, view);
});

test('the fire-power list shows markup in a name as it is, and leads to that room', async () => {
  await enterAt(20);
  const view = await openFirePower();
  await pass(0.5);
  const [first] = room().firePowerList;
  first.val = "<img src='x'>&lt;";
  await touch('火热直播间');
  await see("主播<img src='x'>&lt;正在进行火力全开，活跃飙升！");
  await touch(view.roleList.cells[0].gotoBtn);
  await see(PanelwebCastMain);
  expect([room().otherWebCastInfo?.role_id, view.destroyed]).toEqual([first.key, true]);
});

test('the weekly ranking starts at its first gift each time, and a short one leaves no stale winners', async () => {
  const { screen } = await inOwnRoom();
  const asked = watchRequests(proto.m_live_show_rank_tos, 'gift_type');
  await touch(screen.rankBtn);
  const view = await see(PanelGiftRank);
  for (const text of ['跑车', '上周冠军', '本周榜单', '跑车']) await touch(text, view);
  await touch(view.closeBtn);
  await touch(screen.rankBtn);
  await pass(1);
  expect(asked().flat()).toEqual([1, 2, 1, 2, 1]);
  expect(view.rankList.cells[0].rankTxt.text).toBe('4');

  const entry = { recv_id: 7, recv_name: '小满', recv_num: 25_000, give_id: 0, give_name: '系统', give_num: 3 };
  const rank_datas = [Object.assign(new proto.p_live_rank_data(), entry)];
  giftRankings().rank_ovre = Global.GetServerTime() + 93_784;
  tell(CommonEnum.EventKey_ShowGiftRank, [Object.assign(new proto.m_live_show_rank_toc(), { rank_datas })]);
  const step = (n: 1 | 2) =>
    (['Txt', 'NameTxt', 'BestName', 'GiftNum'] as const).map(part => view[`no${n}${part}`].text);
  expect([step(1), step(2)]).toEqual([
    ['2.5万', '小满', '--', '--'],
    ['---', '虚位以待', '--', '--'],
  ]);
  expect(view.no2Head.skin).toBe('');
  expect(view.rankList.array).toEqual([]);
  expect(view.myRoomRankTxt.text).toBe('未上榜');
  expect(view.timeTxt.text).toBe('1          02         03         04');
});

test('when the week ends before the eyes of the player, the next ranking begins', async () => {
  const { screen } = await inOwnRoom(({ server }) => server.setDate(new Date(2026, 0, 4, 23, 59).getTime()));
  const asked = watchRequests(proto.m_live_show_rank_tos, 'gift_type');
  await touch(screen.rankBtn);
  const view = await see(PanelGiftRank);
  await touch('跑车', view);
  await pass(80);
  expect([asked().flat(), view.timeTxt.text.slice(0, 13)]).toEqual([[1, 2, 2], '6          23']);
});
