import { expect, test, vi } from 'vitest';
import { noReply } from '../../server/area';
import { formTeam } from '../../server/areas/team';
import type { Role } from '../../server/Role';
import { middleOf } from '../../src/Common';
import { type ViewClass, views } from '../../src/Core/View/UIManager';
import { contestSlot, openWall } from '../../src/dev/battleSteps';
import {
  chooseContest,
  enterContest,
  openContests,
  openInvitations,
  openTeam,
  teamUpWith,
} from '../../src/dev/matchSteps';
import { answerAlert, gone, hasRedPoint, pass, see, slip, texts, touch, touchIcon, until } from '../../src/dev/play';
import { openProgramme, startShow } from '../../src/dev/webCastActivitySteps';
import { pointer } from '../../src/engine';
import { PanelBattle } from '../../src/Modules/Battle/View/PanelBattle';
import { BillboardFightSucc } from '../../src/Modules/Billboard/View/BillboardFightSucc';
import { PopViewFightEnd } from '../../src/Modules/CardFight/View/PopViewFightEnd';
import { comics } from '../../src/Modules/Comic/ComicManager';
import { ComicView } from '../../src/Modules/Comic/View/ComicView';
import { icons } from '../../src/Modules/Common/links/icons';
import { PanelShop } from '../../src/Modules/Dust/View/PanelShop';
import { MatchType } from '../../src/Modules/Match/enums';
import { matches } from '../../src/Modules/Match/MatchManager';
import { matchRow } from '../../src/Modules/Match/rows';
import { PanelBuyTicket } from '../../src/Modules/Match/View/PanelBuyTicket';
import { PanelMatchBattle } from '../../src/Modules/Match/View/PanelMatchBattle';
import { PanelMatchCheck } from '../../src/Modules/Match/View/PanelMatchCheck';
import { PanelMatchLose } from '../../src/Modules/Match/View/PanelMatchLose';
import { PanelMatchSelect } from '../../src/Modules/Match/View/PanelMatchSelect';
import { PanelMatchTime } from '../../src/Modules/Match/View/PanelMatchTime';
import { PanelMatchWin } from '../../src/Modules/Match/View/PanelMatchWin';
import { OperaManager } from '../../src/Modules/Opera/OperaManager';
import { OperaView } from '../../src/Modules/Opera/View/OperaView';
import { PVEStageOverView } from '../../src/Modules/PVE/View/PVEStageOverView';
import { PVEStageView } from '../../src/Modules/PVE/View/PVEStageView';
import { team } from '../../src/Modules/Team/TeamManager';
import { AwardsView } from '../../src/Modules/TipAlert/View/AwardsView';
import { PanelwebCastMain } from '../../src/Modules/WebCast/View/PanelwebCastMain';
import { ShowType } from '../../src/Modules/WebCastActivity/enums';
import { HotInterationView } from '../../src/Modules/WebCastActivity/View/HotInterationView';
import { PanelWebCastActivityCheck } from '../../src/Modules/WebCastActivity/View/PanelWebCastActivityCheck';
import { PanelWebCastActivityComplete } from '../../src/Modules/WebCastActivity/View/PanelWebCastActivityComplete';
import { enterAsSample, leave, logIn } from '../entry';
import { BareClient } from '../server/client';

const [entryTicket, vipTicket] = [
  [10, 1002421],
  [10, 1002422],
];
async function enterWithLeader() {
  const visit = await enterAsSample();
  const leader = new BareClient(visit.server);
  const leading = leader.enter('leader');
  leading.base.level = 40;
  formTeam(visit.role, leading.id, visit.role.id);
  leader.ask('m_match_query_tos', { type: 1 });
  return { ...visit, leader, leading };
}

const untilOver = () => until(() => matches().nowScore === 0, 100);

test('alone: a contest with a skill, its rank award, and the next one with a ticket', async () => {
  const { role } = await enterAsSample(role => (role.contestAwards = []));
  await openContests();
  const screen = await enterContest();
  await touch(screen.skillIcon2);
  await see(/^\d+S$/);
  await see(/^送来/);
  await touch(screen.skillIcon2);
  await see('技能CD中');
  await see('冲击第1名');

  // The contest goes on behind the player's back.
  await touchIcon(icons.Icon_Product);
  await pass(5);
  await touchIcon(icons.Icon_Boss);
  await see(`${role.contest?.heat}/6000`);
  await untilOver();
  await touch('确定', await see(PanelMatchWin));
  const selection = await chooseContest();
  expect(await hasRedPoint(icons.Icon_Boss)).toBe(true);
  expect([selection.matchNameTxt.text, selection.addTimeTxt.text]).toEqual(['全城热力赛', '2']);
  await touch('前往参赛');
  await see('已完成该赛事！');
  await touch(selection.matchInfoList.cells[3].rewardItem);
  await touch('确定', await see(PanelMatchWin));
  await see(PanelMatchSelect);
  expect(await hasRedPoint(icons.Icon_Boss)).toBe(false);

  await chooseContest('红毯邀请赛');
  await touch('vip4参赛');
  await touch('确定', await see(PanelBuyTicket));
  await see('红毯邀请赛Lv.3');
  expect(role.count(vipTicket)).toBe(0);
  await touch(screen.closeBtn);
  await answerAlert('是否确定退出红毯邀请赛？退出赛事不会获得赛事奖励。');
  await gone(PanelMatchBattle);
  await see(PanelMatchSelect);
});

test('a contest goes on over a lost link and a new login, and ends on the rank that was in reach', async () => {
  const { role, door } = await enterAsSample();
  await openContests();
  await enterContest();
  door.cut();
  await pass(10);
  await see(`${role.contest?.heat}/6000`);

  leave();
  await logIn('test');
  await pass(1);
  await touchIcon(icons.Icon_Boss);
  const screen = await see(PanelMatchBattle);
  await untilOver();
  const [, rank] = (await see(PanelMatchWin)).summary.text.split(' · ');
  expect(texts(screen.rankList)).toContain(`冲击${rank}`);
  expect([role.today('entryUsed'), role.today('contestWon')]).toEqual([1, 1]);
});

test('a contest that ends while the link is down still shows its result', async () => {
  const { role, door } = await enterAsSample();
  await openContests();
  await enterContest();
  await until(() => matches().nowScore > 5800, 100);
  door.open = false;
  door.cut();
  await pass(5);
  door.open = true;
  await touch('确定', await see(PanelMatchWin));
  await see(PanelMatchSelect);
  expect(matches().award).toEqual(role.contestAwards.map(({ id }) => id));
});

test('a mate whose link is down when the team wins has the awards with the result', async () => {
  const { role, door, leader, leading } = await enterWithLeader();
  leader.ask('m_match_enter_tos', { match_id: 107 });
  await touch('确认', await see(PanelMatchCheck));
  await see(PanelMatchBattle);
  door.open = false;
  door.cut();
  const { gold } = role.attr;
  Object.assign(leading.contest!, { heat: 1e6 });
  await pass(3);
  expect([leading.contest, role.attr.gold]).toEqual([null, gold]);
  door.open = true;
  const awards = texts((await see(PanelMatchWin)).itemList);
  await pass(1);
  expect(awards).toContain(`${role.attr.gold - gold}`);
});

async function win(role: Role) {
  Object.assign(role.contest!, { heat: 6000 });
  await touch('确定', await see(PanelMatchWin));
}

test.each<[string, ViewClass, () => void]>([
  ['story', OperaView, () => OperaManager.start(3001)],
  ['comic', ComicView, () => comics().startComic(2002)],
])("a contest's result leaves a %s alone", async (_kind, player, begin) => {
  const { role } = await enterAsSample();
  await openContests();
  await enterContest();
  await touchIcon(icons.Icon_SceneChange);
  begin();
  const story = await see(player);
  await win(role);
  await gone(PanelMatchWin);
  await pass(1);
  expect([story.IsActive(), views().checkOpenListIsEmpty()]).toEqual([true, true]);
});

test('nothing leads back to a contest that is over', async () => {
  const { role } = await enterAsSample();
  await openContests();
  await enterContest();
  await touchIcon(icons.Icon_Product);
  await touchIcon(icons.Icon_Boss);
  await win(role);
  (await see(PanelMatchSelect)).close();
  (await see(PanelwebCastMain)).close();
  await pass(1);
  expect(views().checkOpenListIsEmpty()).toBe(true);
});

test('two rank awards that are claimed in a row are both told', async () => {
  await enterAsSample(role => role.contestAwards.push({ id: 102, rank: 3 }));
  const { matchInfoList } = await openContests('常规赛·新秀');
  const waiting = matchInfoList.cells.filter(({ rewardItem }) => rewardItem.visible);
  for (const { rewardItem } of waiting) await touch(rewardItem);
  await see(PanelMatchWin);
  await see(AwardsView);
  expect([waiting.length, matches().award]).toEqual([2, []]);
});

test('a list of contests that never comes keeps no later one away', async () => {
  const { server } = await enterAsSample();
  const query = vi.spyOn(server.rules.handlers, 'm_match_query_tos').mockReturnValueOnce(noReply);
  await touchIcon(icons.Icon_Boss);
  await until(() => query.mock.calls.length);
  await pass(11);
  await openContests('特别赛');
  await touch('前往参赛');
  await see(/^当前人气较低/);
});

test('the question whether to leave a contest goes with its end', async () => {
  const { role } = await enterAsSample();
  await openContests();
  await touch((await enterContest()).closeBtn);
  await see(/^是否确定退出/);
  Object.assign(role.contest!, { heat: 6000 });
  const verdict = await see(PanelMatchWin);
  await gone(/^是否确定退出/);
  await touch('确定', verdict);
});

test('a contest that ends without a result can be left', async () => {
  const { role } = await enterAsSample();
  await openContests();
  const battle = await enterContest();
  role.push('m_match_result_toc', { succ: true, match_id: 107 });
  await pass(0.1);
  await touch(battle.closeBtn);
  await gone(PanelMatchBattle);
});

test("a contest's result takes no other fight's result away", async () => {
  const { role } = await enterAsSample();
  await openContests();
  await enterContest();
  await touchIcon(icons.Icon_SceneChange);
  await touchIcon(icons.Icon_Stage);
  await touch((await see(PVEStageView)).stageItemList[3].icon);
  await touch('挑战');
  await touch('跳过');
  await see(PopViewFightEnd);
  await win(role);
  await touch('点击任意位置继续');
  await touch('点击空白处返回', await see(PVEStageOverView));

  await openContests('常规赛·新秀', '全天练习赛');
  await enterContest();
  Object.assign(role.contest!, { heat: -1e6, end: role.now + 200, closes: role.now + 200 });
  await touchIcon(icons.Icon_SceneChange);
  await openWall();
  await contestSlot('新秀橱窗');
  await pass(50);
  const result = await see(BillboardFightSucc);
  await win(role);
  await touch(result.okBtn);
  await gone(PanelBattle);
});

test('a friend helps after a loss, and leads from one contest straight into the next, with a ticket', async () => {
  const { role } = await enterAsSample();
  await openContests('特别赛');
  await touch('前往参赛');
  await answerAlert(/当前人气较低/);
  await see(PanelMatchBattle);
  await untilOver();
  await touch('返回', await see(PanelMatchLose));
  await answerAlert('南风知我意邀请你加入队伍，是否加入?');
  await see('星梦成功加入队伍');
  await touch('前往参赛');
  await see('只有队长才可以报名参加赛事');

  for (const name of ['王牌搭档赛', '默契大考验']) {
    await touch('确认', await see(PanelMatchCheck));
    await see(new RegExp(`${name}Lv`));
    await see('南风知我意', await see(PanelMatchBattle));
    await untilOver();
    await see(PanelMatchWin);
  }
  await touch('确认', await see(PanelMatchCheck));
  await see(/^（确认中\d+）$/);
  await touch('确定', await see(PanelBuyTicket));
  await see('红毯邀请赛Lv.3');
  expect([(await see(PanelMatchBattle)).cdLabel.text > '01:25', role.count(vipTicket)]).toEqual([true, 0]);
  await gone(PanelMatchWin);
});

test('the friend who has accepted reads so in the list, the others that the team is full', async () => {
  await enterAsSample();
  const { teamList } = await openInvitations();
  const rowOf = (name: string) => until(() => teamList.cells.find(cell => texts(cell).includes(name)));
  await touch('邀请', await rowOf('林深见鹿'));
  await see('已加入', await rowOf('林深见鹿'));
  expect(teamList.cells.filter(cell => texts(cell).includes('已满员'))).toHaveLength(teamList.array.length - 1);
});

test('a mate who leaves at the ready check costs nothing, and the player goes on alone', async () => {
  const { role } = await enterAsSample();
  await teamUpWith('阿野不睡觉');
  await openContests('特别赛');
  await touch('前往参赛');
  await see(PanelMatchCheck);
  await see('阿野不睡觉离开了队伍，队伍解散');
  await gone(PanelMatchCheck);
  expect(role.today('contestEntered')).toBe(0);
  await chooseContest('双人联播赛');
  expect((await enterContest()).battleSingleLayer.visible).toBe(true);
});

test('leaving the team ends its contest', async () => {
  await enterAsSample(role => formTeam(role, role.id, 10002));
  await openContests();
  await enterContest();
  await touchIcon(icons.Icon_SceneChange);
  await touch('退出队伍', await openTeam());
  await answerAlert(/^队伍正在全城热力赛中/);
  await answerAlert('星梦退出队伍，赛事挑战失败。');
  expect(matches().nowScore).toBe(0);
});

test('the team show, with the mate on stage', async () => {
  const { role } = await enterAsSample();
  await teamUpWith('林深见鹿');
  const programme = await openProgramme();
  await touch('组队活动');
  await see('星梦的队伍');
  await touch('前往', programme.liveList1);
  await see(/^确认中/);
  await see('林深见鹿', await see(HotInterationView));
  await gone('组队确认');
  await pass(58);
  await see(PanelWebCastActivityComplete);
  expect(role.total('teamShow')).toBe(1);
});

test('a followed contest calls a minute before it opens, and runs over midnight', async () => {
  const { role } = await enterAsSample(role => {
    role.server.setTime(21, 58);
    role.followedContests = [106];
  });
  await pass(50);
  await answerAlert('午夜歌会Lv.3即将开赛，是否立即前往？');
  await see(/^休赛中 00:00:/);
  await touch('前往参赛');
  await see('赛事暂未开赛！');
  await pass(60);
  await see(/^开赛中 03:59:/);
  await pass(2 * 3600 - 30);
  await enterContest();
  await untilOver();
  await touch('确定', await see(PanelMatchWin));
  await see(/^开赛中 01:5/);
  expect([new Date(role.now * 1000).getDate(), matches().judgeCompleteMatch(106)]).toEqual([2, true]);
});

test('midnight brings new entries to the open selection, and leaves the choice alone', async () => {
  await enterAsSample(role => {
    role.server.setTime(23, 58);
    role.did('entryUsed:1', 3);
  });
  const screen = await openContests('常规赛·新秀', '早间新秀赛');
  const state = () => [screen.matchNameTxt.text, screen.addTimeTxt.text];
  expect(state()).toEqual(['早间新秀赛', '0']);
  await pass(240);
  expect(state()).toEqual(['早间新秀赛', '3']);
});

test('late and weak: two questions, and the contest closes before the end', async () => {
  await enterAsSample(role => role.server.setTime(23, 58));
  await openContests('特别赛');
  await touch('前往参赛');
  await answerAlert(/剩余时间不足/);
  await answerAlert(/当前人气较低/);
  await see(PanelMatchBattle);
  await untilOver();
  await see(PanelMatchTime);
});

test('without entries the button sells one, for an item or for diamonds', async () => {
  const { role } = await enterAsSample(role => role.did('entryUsed:1', 3));
  const screen = await openContests();
  const counter = () => screen.addTimeTxt.text + screen.totalTimeTxt.text;
  await touch('前往参赛');
  await touch('物品增加');
  await until(() => counter() === '1/3');
  await pass(0.5);
  await touch(screen.addTimeBtn);
  await touch('确定');
  await until(() => counter() === '2/4');
  expect([role.count(entryTicket), role.count([1])]).toEqual([1, 470]);
});

test('with an entry for a ticket there are no more left than in all', async () => {
  const { role } = await enterAsSample();
  const screen = await openContests();
  await touch(screen.addTimeBtn);
  await touch('物品增加');
  await until(() => role.boughtTries['entryUsed:1']);
  await until(() => screen.addTimeTxt.text === '4');
  expect(screen.totalTimeTxt.text).toBe('/4');
});

test.each<[string, (role: Role) => unknown]>([
  ['绑钻不足', role => role.pay([1, role.count([1])], [3, role.count([3])])],
  ['今日购买次数已用完，提升vip等级可以增加可购买次数', role => role.did('entryBought:3', 5)],
])('no purchase: %s', async (tip, prepare) => {
  await enterAsSample(prepare);
  await touch((await openContests('星路赛')).addTimeBtn);
  await touch('确定');
  await see(tip);
});

test('late replies belong to the contest that they were asked for', async () => {
  const { door } = await enterAsSample();
  const screen = await openContests();
  door.delay = 1000;
  await touch(screen.focusMatchBtn);
  await touch('午夜歌会');
  await touch('知道了');
  expect(matches().focus).toEqual([107]);
  await touch(screen.rankRewardBtn);
  await touch('红毯邀请赛');
  await see(`${matchRow(106)?.name}Lv.3`);
});

test('on a slow line, nothing of the contests pops up for who has left them', async () => {
  const { door } = await enterAsSample();
  const screen = await openContests();
  door.delay = 800;
  await touch(screen.rankRewardBtn);
  await touch(screen.focusMatchBtn);
  screen.close();
  await pass(3);
  expect([matches().focus.length, views().popViewList]).toEqual([1, []]);
});

test('an entry bought while another type is on its way counts for its own', async () => {
  const { door, role } = await enterAsSample();
  const screen = await openContests();
  const before = screen.totalTimeTxt.text;
  await touch(screen.addTimeBtn);
  door.delay = 500;
  await touch('确定');
  await touch('星路赛');
  await see('购买成功');
  await until(() => matches().nowMatchType === 3);
  expect([role.today('entryBought:1'), matches().nowMatchType, matches().bought]).toEqual([1, 3, 0]);
  await touch('常规赛');
  await until(() => screen.totalTimeTxt.text !== before);
  expect(matches().bought).toBe(1);
});

test('on a slow line, the player enters the contest that was chosen last', async () => {
  const { role, door } = await enterAsSample();
  await openContests('常规赛·新秀');
  door.delay = 800;
  await touch('特别赛');
  await touch('前往参赛');
  await answerAlert(/当前人气较低/);
  await see(PanelMatchBattle);
  expect(matchRow(role.contest!.id)?.type).toBe(MatchType.special);
});

test('news of the contests leaves the choice alone', async () => {
  const { role } = await enterAsSample();
  const screen = await openContests('常规赛·新秀', '全天练习赛');
  matches().getNowMatchInfo(MatchType.regular);
  await pass(1);
  await touch('前往参赛', screen);
  await see(PanelMatchBattle);
  expect(role.contest?.id).toBe(102);
});

test('whoever leaves a contest on a slow line, and goes elsewhere meanwhile, stays there', async () => {
  const { door } = await enterAsSample();
  await openContests();
  const battle = await enterContest();
  door.delay = 800;
  await touch(battle.closeBtn);
  await answerAlert(/^是否确定退出/);
  views().openView(PanelShop);
  const mall = await see(PanelShop);
  await until(() => matches().nowScore === 0);
  await pass(1);
  expect([mall.IsActive(), views().getView(PanelMatchSelect)]).toEqual([true, null]);
});

test.each([
  ['contest', PanelMatchCheck, PanelMatchBattle],
  ['show', PanelWebCastActivityCheck, HotInterationView],
])("a finger that is tapping when the leader calls to a %s doesn't accept", async (_, check, stage) => {
  const { leader } = await enterWithLeader();
  const call = () =>
    check === PanelMatchCheck
      ? leader.ask('m_match_enter_tos', { match_id: 107 })
      : leader.ask('m_live_type_enter_tos', { type_id: ShowType.hotMoment });
  call();
  const first = await see<PanelMatchCheck | PanelWebCastActivityCheck>(check);
  // It springs up.
  await pass(0.5);
  const { x, y } = middleOf(first.confirmBtn);
  await touch(first.closeBtn);
  await gone(check);
  await pass(1);
  pointer.down(x, y);
  pointer.up(x, y);
  call();
  const next = await see<PanelMatchCheck | PanelWebCastActivityCheck>(check);
  await slip(500);
  await pass(1);
  expect(next.IsActive()).toBe(true);
  await touch('确认', next);
  await see<PanelMatchBattle | HotInterationView>(stage);
});

test('a ready check that still runs is asked again after a reload', async () => {
  const { leader } = await enterWithLeader();
  leader.ask('m_match_enter_tos', { match_id: 107 });
  await see(PanelMatchCheck);
  await pass(6);
  leave();
  await logIn('test');
  await see(PanelMatchCheck);
  await pass(9);
  await touch('确认', await see(PanelMatchCheck));
  await see(PanelMatchBattle);
});

test('an invitation waits until the player has left the stage', async () => {
  const { role } = await enterAsSample();
  await startShow(ShowType.fans);
  const words = '某人邀请你加入队伍，是否加入?';
  for (let i = 0; i < 2; i++) role.push('m_team_invite_toc', { succ: true, name: '某人', role_id: 10002 });
  await pass(30);
  expect(texts()).not.toContain(words);
  await touch('返回直播间', await see(PanelWebCastActivityComplete));
  await answerAlert(words, '取消');
  await pass(1);
  expect(texts()).not.toContain(words);
});

test('whoever has no entry is offered one, which holds, but not for a contest that is closed', async () => {
  await enterAsSample(role => role.did('entryUsed:1', 3));
  await openContests('常规赛·争霸', '午夜歌会');
  await touch('前往参赛');
  await see('赛事暂未开赛！');
  await chooseContest('全城热力赛');
  await touch('前往参赛');
  await touch('物品增加');
  await see('购买成功');
  await enterContest();
});

/** Alone, the player is too weak for the contest. */
async function enterWithMate() {
  const visit = await enterAsSample(role => {
    role.server.setTime(22, 59);
    role.equipment = [];
  });
  const mate = new BareClient(visit.server);
  const helper = mate.enter('mate');
  helper.base.level = 40;
  Object.assign(helper, { talent: visit.role.attributes.flatMap(one => [one, one]) });
  formTeam(visit.role, visit.role.id, helper.id);
  await until(() => team().getTeamTotalPower() > 200_000);
  return { ...visit, leave: () => mate.ask('m_team_leave_tos') };
}

test.each([
  ['the remaining time', []],
  ['the ticket', [/剩余时间不足/]],
])('whoever is left by the mate at the question about %s is asked whether to go on alone', async (_, before) => {
  const { role, leave } = await enterWithMate();
  await openContests('常规赛·争霸', '红毯邀请赛');
  await touch('vip4参赛');
  for (const question of before) await answerAlert(question);
  const ticket = before.length && (await see(PanelBuyTicket));
  leave();
  await see(/队伍解散/);
  if (ticket) await touch('确定', ticket);
  else await answerAlert(/剩余时间不足/);
  await see(/当前人气较低/);
  expect(role.contest).toBeNull();
});

test('a contest that closes while a question is open is not entered', async () => {
  const { role } = await enterAsSample(role => role.server.setTime(23, 58));
  await openContests('特别赛');
  await touch('前往参赛');
  await see(/剩余时间不足/);
  await pass(60);
  await answerAlert(/剩余时间不足/);
  await see('赛事暂未开赛！');
  expect(role.contest).toBeNull();
});

test('whoever would pay a ticket for a contest that closes soon is warned first', async () => {
  await enterAsSample(role => role.server.setTime(22, 59));
  await openContests('常规赛·争霸', '红毯邀请赛');
  await touch('vip4参赛');
  await answerAlert(/剩余时间不足/);
  await see(PanelBuyTicket);
});

test('whoever has joined a team is asked no more, and can invite nobody', async () => {
  const { role } = await enterAsSample();
  const list = await openInvitations();
  for (const role_id of [10002, 10003, 10002]) role.push('m_team_invite_toc', { succ: true, name: '某人', role_id });
  await see('某人邀请你加入队伍，是否加入?');
  formTeam(role, 10002, role.id);
  await gone('某人邀请你加入队伍，是否加入?');
  expect(list.teamList.cells.map(({ inviteBtn }) => inviteBtn.disabled)).not.toContain(false);
});

test('only who is online can be invited, and not twice in a row', async () => {
  await enterAsSample();
  const list = await openInvitations();
  await touch('公会成员');
  await pass(0.1);
  expect(texts(list).filter(text => ['星梦', '深夜电台', '小满同学'].includes(text))).toEqual(['小满同学']);
  await touch(list.teamList.cells[0].inviteBtn);
  await touch(list.teamList.cells[0].inviteBtn);
  await see('操作太频繁');
});
