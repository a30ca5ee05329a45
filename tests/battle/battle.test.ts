/*
 * Plays battles on the client with messages that are pushed by hand. `announce` sends the opening,
 * which brings a face-off and then the battle screen that `begin` waits for; scores, skills, buffs
 * and the exit follow as a test needs them. The tests look at what the screen makes of messages
 * that come in time, too early or too late, and at what happens to other views around a battle.
 */
import { expect, test } from 'vitest';
import type { Role } from '../../server/Role';
import { views } from '../../src/Core/View/UIManager';
import { SkeletonPlayer } from '../../src/engine';
import { BattleType } from '../../src/Modules/Battle/enums';
import { PanelBattle } from '../../src/Modules/Battle/View/PanelBattle';
import { PanelPreBattle } from '../../src/Modules/Battle/View/PanelPreBattle';
import { PanelShop } from '../../src/Modules/Dust/View/PanelShop';
import { PanelLoginView } from '../../src/Modules/Login/View/PanelLoginView';
import { PanelSettingView } from '../../src/Modules/Setting/View/PanelSettingView';
import { PanelTitlePromotion } from '../../src/Modules/Title/View/PanelTitlePromotion';
import { enterAsSample, leave } from '../entry';
import { pass, press, see, shown, texts, touch, until } from '../game';
import { holdFiles } from '../holdFiles';

const rival = 4;

/** The server only opens it: the test plays the rest. */
function announce(role: Role, scores = [10, 30]) {
  const object = [
    { id: role.id, name: '星梦', sex: 1, fashion: 1001, score: scores[0] },
    { id: rival, score: scores[1] },
  ];
  role.push('m_battle_enter_toc', { succ: true, type: BattleType.club, object });
}

async function begin(scores?: number[]) {
  const { role } = await enterAsSample();
  announce(role, scores);
  return { role, screen: await see(PanelBattle) };
}

test('the heat bar follows the scores, which never fall below 0; a late skill counts for nothing', async () => {
  const { role, screen } = await begin();
  // The two masks share a width of 560 in the ratio of the scores: 10 to 30 gives 140 and 420, and
  // 0 to 0 gives 280 each.
  const heat = () => [screen.myScore.text, screen.enemyScore.text, screen.hotMask1.width, screen.hotMask2.width];
  expect(heat()).toEqual(['10', '30', 140, 420]);
  // The id 999 is neither the role's nor the rival's, and its loss goes to the enemy's score: what
  // isn't the player's own counts for the other side.
  const steps = [
    [role.id, -50, ['0', '30', 0, 560]],
    [999, -30, ['0', '0', 280, 280]],
    [role.id, 10, ['10', '0', 560, 0]],
  ] as const;
  for (const [id, value, expected] of steps) {
    role.push('m_battle_score_toc', { id, value });
    await pass(0.1);
    expect(heat()).toEqual(expected);
  }

  await pass(61);
  // Read after the countdown has run out and before the late skill, so that a line added by it
  // would show.
  const lastLines = texts(screen.msgList);
  expect(screen.msgList.array).toHaveLength(7);
  role.push('m_battle_skill_toc', { id: rival, skill: 101, value: 500 });
  await pass(3);
  expect([screen.cdLabel.text, screen.enemyScore.text]).toEqual(['0', '0']);
  expect(texts(screen.msgList)).toEqual(lastLines);
});

test('the commentator tells who takes the lead, and takes a breath between two remarks', async () => {
  const { role, screen } = await begin();
  const afterScore = async (value: number) => {
    role.push('m_battle_score_toc', { id: role.id, value });
    await pass(0.1);
    return screen.remarkTxt.text;
  };
  await pass(5);
  expect(await afterScore(1)).toMatch(/先声夺人/);
  // At 111 to 30 the role has taken the lead, but the last remark is too recent to be replaced.
  // The lead is told with the next score after the pause.
  expect(await afterScore(100)).toMatch(/先声夺人/);
  await pass(5);
  expect(await afterScore(1)).toBe('星梦反超了！');
});

test('skills score at once; their banners take turns, each followed by its effect on the right side', async () => {
  const { role, screen } = await begin();
  const effects = () =>
    [screen.battleLayer1, screen.battleLayer2].map(
      box => box.children.filter(one => one instanceof SkeletonPlayer).length,
    );
  role.push('m_battle_skill_toc', { id: rival, skill: 201, value: 100 });
  role.push('m_battle_skill_toc', { id: rival, skill: 101, value: 100 });
  await pass(0.5);
  // Both skills have counted, 30 + 100 + 100, while the first banner is still up.
  expect(screen.enemyScore.text).toBe('230');
  expect([screen.skillEffect.children.length, effects()]).toEqual([1, [0, 0]]);
  // Skill 201 has its effect on the first layer and 101 on the second, though the rival uses both.
  // The second banner is already up while the first effect plays.
  await until(() => effects()[0], 3);
  expect([screen.skillEffect.children.length, effects()]).toEqual([1, [1, 0]]);
  await until(() => effects()[1], 3);
  await pass(3);
  expect([screen.skillEffect.children.length, effects()]).toEqual([0, [0, 0]]);
});

test('moves that come before the screen count once, on a new screen and on a kept one', async () => {
  const { role } = await enterAsSample();
  // The second round meets the screen that the first one closed. The enemy must stand at 30 + 100
  // = 130 both times; 230 would mean that the skill had counted twice.
  for (const value of [5, 7]) {
    announce(role);
    role.push('m_battle_score_toc', { id: role.id, value });
    role.push('m_battle_skill_toc', { id: rival, skill: 101, value: 100 });
    const screen = await see(PanelBattle);
    expect([screen.myScore.text, screen.enemyScore.text]).toEqual([String(10 + value), '130']);
    screen.close();
    await pass(1);
  }
});

test('a buff that runs out takes its own icon away', async () => {
  const { role, screen } = await begin();
  for (const buff of [1, 3]) role.push('m_battle_buff_toc', { id: role.id, buff });
  // By now the shorter buff has run out, while the one of 10 seconds has not. Pressing the icon
  // that is left tells which of the two was removed.
  await pass(9);
  const icons = shown(screen.battleLayer1).filter(({ name }) => name === 'skillIcon');
  expect(icons).toHaveLength(1);
  press(icons[0])();
  expect(texts(screen.buffInfoLayer)).toEqual(['全场应援', '持续时间10秒', '人气增长加快']);
});

test('a battle that is over without a result to close it makes way when the player comes back', async () => {
  const { role } = await begin();
  PanelShop.showPage();
  // The battle ends while the shop covers it. Coming back from the shop must not show it again, so
  // the list of open views has to end up empty.
  role.push('m_battle_exit_toc', { succ: true });
  const shop = await see(PanelShop);
  await pass(1);
  await touch(shop.btn_return);
  await pass(1);
  expect(views().openViewList).toHaveLength(0);
});

test('nothing that a second tap has opened covers a battle, however long it takes to come', async () => {
  const { role } = await enterAsSample();
  announce(role);
  views().popView(PanelTitlePromotion);
  await see(PanelPreBattle);
  await see(PanelTitlePromotion);
  // The files are held before the view asks for them, so it is still loading when the battle
  // begins. Closing just the visible dialogs would miss it, and it would cover the battle once
  // `deliver` lets the files through.
  const deliver = holdFiles('Setting');
  views().popView(PanelSettingView);
  await see(PanelBattle);
  expect(views().getView(PanelSettingView)).toBeNull();
  deliver();
  await pass(1);
  expect(views().popViewList).toEqual([]);
});

test('a face-off leads nowhere once the role has left', async () => {
  const { role } = await enterAsSample();
  announce(role);
  await see(PanelPreBattle);
  leave();
  // Outlasts the face-off, whose end would otherwise open the battle.
  await pass(4);
  expect(shown().filter(one => one instanceof PanelBattle)).toEqual([]);
  await see(PanelLoginView);
});
