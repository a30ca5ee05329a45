import { expect, test } from 'vitest';
import { GameServer } from '../../server/GameServer';
import { tables } from '../../server/tables';
import { day } from '../../server/time';
import { set } from '../../src/engine';
import { chat } from '../../src/Modules/Chat/ChatManager';
import { PanelChat } from '../../src/Modules/Chat/View/PanelChat';
import { ChatMsgType } from '../../src/Modules/Common/enums';
import { Global } from '../../src/Modules/Common/Global';
import { icons } from '../../src/Modules/Common/links/icons';
import { links } from '../../src/Modules/Common/links/NavigateManager';
import { PanelRenownBtn } from '../../src/Modules/GrowSys/View/PanelRenownBtn';
import { MainTaskBarView } from '../../src/Modules/Mission/View/MainTaskBarView';
import { MainTaskView } from '../../src/Modules/Mission/View/MainTaskView';
import { MissionNew } from '../../src/Modules/Mission/View/MissionNew';
import { MissionView } from '../../src/Modules/Mission/View/MissionView';
import { PanelDailyLive } from '../../src/Modules/Mission/View/PanelDailyLive';
import { AwardsView } from '../../src/Modules/TipAlert/View/AwardsView';
import { PanelTitlePromotion } from '../../src/Modules/Title/View/PanelTitlePromotion';
import { mainLine } from '../../tables/road/mainLine';
import { enterAsSample, leave, logIn } from '../entry';
import { gone, hasRedPoint, pass, see, shown, slip, texts, touch, touchIcon, touchOutside, until } from '../game';
import { BareClient, wait } from '../server/client';

async function openDaily() {
  await touchIcon(icons.Icon_Task);
  return see(PanelDailyLive);
}

async function takeAwards() {
  await touch((await see(AwardsView)).imgBlackMask);
  await gone(AwardsView);
}

async function rowOf(name: string) {
  const view = await see(PanelDailyLive);
  const index = view.dataArr.findIndex(({ cfg }) => cfg.name === name);
  view.List.scrollTo(index);
  return await until(() => view.List.$cells.find(cell => cell.visible && cell.TextName.text.startsWith(name)));
}

const readyBoxes = (view: PanelDailyLive) =>
  view.listBox.$cells.slice(0, 5).map(cell => Number(cell.findChild('getImg').visible));

test('missions are finished and claimed, boxes open, and midnight makes the open screen fresh', async () => {
  const { role, server } = await enterAsSample();
  expect(await hasRedPoint(icons.Icon_Task)).toBe(true);
  await openDaily();
  await touch((await rowOf('世界发言')).BtnGet);
  const chat = await see(PanelChat);
  chat.inputMsg.text = '大家早';
  await touch(chat.btn_send);
  await until(() => role.today('worldChat'));
  await touch(chat.btnClose);
  role.did('stageFight', 5);
  await pass(0.1);

  const view = await openDaily();
  expect(view.dataArr.map(({ data }) => data.state).join('')).toBe('2221111333');
  for (const name of ['登录游戏', '世界发言', '挑战关卡']) {
    await touch((await rowOf(name)).BtnReward);
    await slip();
    await takeAwards();
    expect(texts()).not.toContain('条件未达成');
  }
  expect(texts(await rowOf('挑战关卡'))).toEqual(expect.arrayContaining(['挑战关卡（0/5）', '15/30', '1/2', '前往']));
  expect([view.txtLive.text, readyBoxes(view)]).toEqual(['95', [0, 1, 1, 0, 0]]);

  await touch('120', view.listBox);
  await see('120活跃奖励');
  await touchOutside();
  for (const box of ['60', '90']) {
    await touch(box, view.listBox);
    await takeAwards();
  }
  expect([role.today('livenessBoxOpened'), readyBoxes(view)]).toEqual([3, [0, 0, 0, 0, 0]]);
  expect(await hasRedPoint(icons.Icon_Task)).toBe(false);

  server.setTime(24);
  await see('0', view.txtLive);
  await pass(1);
  expect(view.dataArr.map(({ data }) => data.state).join('')).toBe('2111111111');
  expect(shown(view.listBox).filter(({ name }) => name === 'closed')).toHaveLength(5);
  expect(await hasRedPoint(icons.Icon_Task)).toBe(true);
});

test('a timed mission tells when it opens, and when it is over', async () => {
  await enterAsSample();
  const noon = Global.GetServerTime();
  const view = await openDaily();
  await touch('限时活动');
  const marksAt = async (hour: number) => {
    Global.SetServerTime(noon + (hour - 12) * 3600);
    view.update();
    await pass(0.1);
    return texts(await rowOf('每日答题')).filter(text => /开启|结束/.test(text));
  };
  expect([await marksAt(9), await marksAt(15), await marksAt(23)]).toEqual([['(12:00开启)'], [], ['已结束']]);
  expect(texts(await rowOf('公会踢馆'))).toContain('无限');
});

const withWay = tables.mission.filter(({ id, show_type }) => show_type < 3 && id !== 1101);

test.each(withWay)('$name leads to a screen', async ({ goTo }) => {
  await enterAsSample();
  const screens = () =>
    shown()
      .filter(node => 'IsActive' in node)
      .map(node => node.constructor.name);
  const before = screens();
  links().OnLink(goTo);
  await until(() => screens().some(name => !before.includes(name) && !/Tip|Loading/.test(name)), 5);
  expect(texts().filter(text => /功能.*未开/.test(text))).toEqual([]);
});

test('世界发言 leads to the channel of the world, whoever has spoken last', async () => {
  await enterAsSample();
  chat().LatestChannel = ChatMsgType.Family;
  links().OnLink(60);
  expect((await see(PanelChat)).curChannelId).toBe(ChatMsgType.World);
});

test.each([
  ['twice a day', 1102, 'stageFight', 11, [true, true, false]],
  ['without limit', 1111, 'guildChallenge', 3, [true, true, true, false]],
] as const)('a mission can be done %s', (_name, id, deed, times, claims) => {
  const client = new BareClient(new GameServer());
  client.enter().did(deed, times);
  expect(claims.map(() => client.ask('m_mission_commit_tos', { id }).succ)).toEqual(claims);
});

test('the page of missions opens a box once, and tells what a later one holds', async () => {
  await enterAsSample();
  links().openPanel('MissionView');
  const page = await see(MissionView);
  const box = (place: number) => page.dailyTaskView.findChild(`Box/Box${place}`);
  await touch(box(2));
  await takeAwards();
  await touch(box(2));
  await see('已经领取过该奖励');
  await touch(box(3));
  await see('90活跃奖励');
});

test('the main task is claimed from its screens, which follow the line', async () => {
  const { role } = await enterAsSample();
  const bar = await see(MainTaskBarView);
  bar.showMain();
  await see('目标：40000/40000');
  await touch('领取', await see(MainTaskView));
  await takeAwards();
  await gone(MainTaskView);

  bar.showNew();
  const line = await see(MissionNew);
  await see('前往', line);
  role.did('stagePassed:2004');
  await see('领取', line);
});

test('after the last main task its bar is gone, and the rank above it still leads to the promotion', async () => {
  const { role } = await enterAsSample(role => {
    const last = mainLine.at(-1)!;
    for (const { id } of mainLine) if (id !== last.id) role.did(`missionClaimed:${id}`);
    role.mainMission = last.id;
    role.reached(last.deed, last.need);
  });
  const bar = await see(MainTaskBarView);
  await touch(bar.mainTaskBg);
  await takeAwards();
  for (let visit = 1; visit <= 2; visit++) {
    expect((await see(MainTaskBarView)).Boxmain.visible).toBe(false);
    await touch((await see(PanelRenownBtn)).emblem);
    await see(PanelTitlePromotion);
    leave();
    await logIn(role.account);
  }
});

test.each([
  ['a friend with a level left, and equipment below the cap', 99, 39, [1103, 1108]],
  ['a friend at the highest level, and equipment at the cap', 100, 40, [1116, 1117]],
])('%s: each day has missions that can be done', (_, level, strong, offered) => {
  const server = new GameServer();
  const client = new BareClient(server);
  const role = client.enter();
  role.cards = [set(role.cards[0], { level, stage: 5 })];
  for (const part of role.parts) part.strong = strong;
  wait(server, day);
  const { list } = client.heard('m_mission_list_toc').at(-1)!;
  expect(list.flatMap(({ id }) => ([1103, 1108, 1116, 1117].includes(id) ? id : []))).toEqual(offered);
  role.did('cardLevelUp');
  role.did('maintained');
  role.did('roomVisited');
  role.did('giftBoxEmptied', 2);
  // A new level lifts the cap, but what the day has brought stays.
  role.base.level++;
  const again = new BareClient(server);
  again.enter();
  expect(offered.map(id => again.ask('m_mission_commit_tos', { id }).succ)).toEqual([true, true]);
});

test('missions with hours open and end before the eyes of the player', async () => {
  await enterAsSample(({ server }) => server.setTime(23, 59));
  const view = await openDaily();
  await touch('限时活动');
  await pass(0.5);
  expect(texts(view.List)).not.toContain('(12:00开启)');
  await pass(70);
  expect(texts(view.List)).toContain('(12:00开启)');
});
