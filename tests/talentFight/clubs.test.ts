/*
 * Plays the club contests from both ends: through the screens of a sample game, whose role on the
 * server can be changed or made to push messages, and through a bare client that asks the server
 * directly. The screen tests compare the list of clubs, the buttons and the red point with what
 * the server has sent. The bare client checks the counting of attempts without any screen. Game
 * time is moved on by pass and wait, so rests of minutes and whole days take no real waiting.
 */
import { expect, test } from 'vitest';
import { GameServer } from '../../server/GameServer';
import { day } from '../../server/time';
import { befriend, floorOf, openClubs } from '../../src/dev/talentFightSteps';
import { PanelBattle } from '../../src/Modules/Battle/View/PanelBattle';
import { icons } from '../../src/Modules/Common/links/icons';
import { m_club_start_toc } from '../../src/Modules/Net/Proto';
import { clubs } from '../../src/Modules/TalentFight/TalentFightManager';
import { PanelTalentBattle } from '../../src/Modules/TalentFight/View/PanelTalentBattle';
import type { PanelTalentFight } from '../../src/Modules/TalentFight/View/PanelTalentFight';
import { PanelTalentLose } from '../../src/Modules/TalentFight/View/PanelTalentLose';
import { PanelTalentWin } from '../../src/Modules/TalentFight/View/PanelTalentWin';
import { enterAsSample } from '../entry';
import { answerAlert, gone, hasRedPoint, pass, see, texts, touch, until } from '../game';
import { BareClient, wait } from '../server/client';

/**
 * Writes the list from top to bottom with locked clubs in brackets: '(6) (5) 4' means that 6 and 5
 * are locked and 4 is open.
 */
const ladder = ({ talentList }: PanelTalentFight) =>
  talentList.array.map(({ cfg, isLock }) => (isLock ? `(${cfg.id})` : cfg.id)).join(' ');

test('a win in 街角咖啡馆, over a link that is lost meanwhile; its host then rests', async () => {
  const { role, door } = await enterAsSample();
  const wins = role.total('battleWon');
  expect(await hasRedPoint(icons.Icon_TalentFight)).toBe(true);
  const screen = await openClubs();
  expect(ladder(screen)).toBe('(6) (5) 4 3 2 1');
  expect(texts(await floorOf('星空剧院'))).toEqual([]);
  expect(texts(await floorOf('云顶俱乐部'))).toContain('通关公会考核解锁');

  await befriend('街角咖啡馆');
  expect((await see(PanelBattle)).hotName2.text).toBe('咖啡师阿杰');
  // The link is cut while the battle runs and stays slow for the next 8 seconds. The win must
  // still come through, and be counted once.
  door.delay = 1500;
  door.cut();
  await pass(8);
  door.delay = 0;
  await pass(15);
  const result = await see(PanelTalentWin);
  expect(result.itemList.array.map(({ count }) => count)).toEqual([20, 5000, 1]);
  await touch('确定', result);
  await gone(PanelBattle);
  expect(role.total('battleWon')).toBe(wins + 1);

  const cafe = await floorOf('街角咖啡馆');
  const state = () => [cafe.txt_leftCnt.text, cafe.btn_go.label, cafe.btn_go.disabled, cafe.img_redPoint.visible];
  // The rest lasts about five minutes. A little of it may be gone when the label is read, hence
  // 00:05 or 00:04.
  expect(state()).toEqual(['每日次数：1', expect.stringMatching(/^00:0[45]:/), true, false]);
  // 302 seconds are just past the rest, so the button and the red point must have come back on the
  // open screen.
  await pass(302);
  expect(state()).toEqual(['每日次数：1', '交友', false, true]);
});

test('a stage opens the next club; who is too weak is asked, loses, and keeps the attempt', async () => {
  const { role } = await enterAsSample();
  const screen = await openClubs();
  role.did('stagePassed:2005');
  await until(() => ladder(screen) === '(6) 5 4 3 2 1');
  await befriend('云顶俱乐部');
  await answerAlert(/当前人气较低/, '取消');
  await pass(1);
  // Declining the warning must leave the server without a battle, not merely close the question.
  expect(role.battle).toBe(null);
  await befriend('云顶俱乐部');
  await answerAlert(/当前人气较低/);
  await pass(25);
  await touch('返回', await see(PanelTalentLose));
  await gone(PanelBattle);
  expect(texts(await floorOf('云顶俱乐部'))).toEqual(expect.arrayContaining(['每日次数：2', '交友']));
});

test('results remove, insert and top the list', async () => {
  const { role } = await enterAsSample();
  const screen = await openClubs();
  // The ids come unsorted, and 99 is no known club. The list sorts them from high to low, drops
  // 99, and puts the locked clubs above the highest open one.
  role.push('m_club_query_toc', { data: [2, 99, 3].map(club_id => ({ club_id, times: 1 })) });
  await until(() => ladder(screen) === '(6) (5) (4) 3 2');
  // The results build on each other. With no attempts left club 3 goes, but club 2 stays. A result
  // for 5 opens it and takes the locked 4 off the list, until 4 gets a result of its own and is
  // put in between 5 and 2.
  const results: [club_id: number, times: number, expected: string][] = [
    [3, 0, '(6) (5) (4) 2'],
    [2, 0, '(6) (5) (4) 2'],
    [5, 1, '(6) 5 2'],
    [4, 1, '(6) 5 4 2'],
    [1, 1, '(6) 5 4 2 1'],
  ];
  for (const [club_id, times, expected] of results) {
    role.push('m_club_result_toc', { succ: true, data: { club_id, times } });
    await touch('确定', await see(PanelTalentWin));
    await gone(PanelTalentWin);
    expect(ladder(screen)).toBe(expected);
  }
  expect((await floorOf('电玩俱乐部')).btn_go.disabled).toBe(true);

  // Club 1 has no attempts left, and club 2 has one but rests for another 60, so there is nothing
  // to do now and no red point.
  const data = [
    { club_id: 1, times: 0 },
    { club_id: 2, times: 1, refresh: role.now + 60 },
  ];
  role.push('m_club_query_toc', { data });
  await touch(screen.btn_close);
  expect(await hasRedPoint(icons.Icon_TalentFight)).toBe(false);
});

test("the server counts a club's attempts by the day or for good", () => {
  const server = new GameServer();
  const client = new BareClient(server);
  client.enter();
  const fight = (club_id: number, pause: number) => {
    const { succ } = client.ask('m_club_start_tos', { club_id });
    // Lets the battle end before the pause begins, so that the pause counts from after the fight.
    wait(server, 70);
    wait(server, pause);
    return succ;
  };
  expect([fight(5, 0), fight(99, 0)]).toEqual([false, false]);
  // The second try fails because the host still rests. After 300 seconds the third succeeds, and
  // the fourth fails, though the host has rested again, because both attempts of the day are used.
  expect([fight(1, 0), fight(1, 300), fight(1, 300), fight(1, 0)]).toEqual([true, false, true, false]);
  // A day later club 3 is still used up, while club 1 can be fought again.
  expect([fight(3, day), fight(3, 0), fight(1, 0)]).toEqual([true, false, true]);
});

test("the contest's own battle screen follows its own messages, also when it is opened again", async () => {
  const { role } = await enterAsSample();
  clubs().nowFightId = 3;
  // The second round shows that the screen starts from the new scores and that no listener is left
  // from the first: a skill counted twice would give 240 instead of 220.
  for (const role_score of [100, 200]) {
    clubs().enterTalentFight(Object.assign(new m_club_start_toc(), { role_score, npc_score: 50 }));
    const screen = await see(PanelTalentBattle);
    expect([screen.hotName2.text, screen.cdLabel.text]).toEqual(['贝斯手灰灰', '30']);
    role.push('m_battle_score_toc', { id: role.id, value: 7 });
    role.push('m_club_skill_toc', { id: role.id, skill: 101, value: 20 });
    role.push('m_club_score_toc', { id: 23, value: -80 });
    await pass(0.5);
    // The 7 belongs to the ordinary battle and is ignored, so 100 + 20 gives 120. The rival's 50 -
    // 80 would be -30 and shows as 0.
    expect([screen.myScore.text, screen.enemyScore.text]).toEqual([`${role_score + 20}`, '0']);
    await touch(screen.closeBtn);
    await gone(PanelTalentBattle);
  }
});
