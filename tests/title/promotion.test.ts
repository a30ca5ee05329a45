/*
 * Plays the promotion test from the hall through the battle to its result, and checks the fee, the
 * title level in role.base.prestige and the views that follow. The battle is decided on the
 * server, so the tests may close its view or log out and still wait for a result.
 */
import { expect, test } from 'vitest';
import type { Role } from '../../server/Role';
import { openPromotion } from '../../src/dev/talentFightSteps';
import { PanelBattle } from '../../src/Modules/Battle/View/PanelBattle';
import { PanelRenownBtn } from '../../src/Modules/GrowSys/View/PanelRenownBtn';
import { PanelTitleBattleLose } from '../../src/Modules/Title/View/PanelTitleBattleLose';
import { PanelTitleBattleWin } from '../../src/Modules/Title/View/PanelTitleBattleWin';
import { items } from '../../tables/make';
import { enterAsSample, leave, logIn } from '../entry';
import { answerAlert, gone, pass, press, see, slip, texts, touch, touchOutside } from '../game';

/**
 * Makes a callback for enterAsSample that starts the role at the given title level.
 */
const atLevel = (prestige: number) => (role: Role) => Object.assign(role.base, { prestige });

test('the badge leads to a test that is passed; it follows even if the battle was left early', async () => {
  const { role } = await enterAsSample();
  const fee = items(1000004, 3);
  // Fee and power are noted before the test starts, as the last line compares what was paid and
  // gained.
  const [held, { power }] = [role.count(fee), role];
  const hall = await openPromotion();
  await see('12.8万/10万', hall);
  expect(hall.titleList.array.length).toBe(5);
  await touch('晋升考核', hall);
  await see('人气主播一段晋升考核');
  // Closing the view does not call the battle off; its result still arrives within the 20 seconds.
  await touch((await see(PanelBattle)).closeBtn);
  await pass(20);
  const ceremony = await see(PanelTitleBattleWin);
  // Kept because the ceremony is gone by the time the badge is compared with it.
  const won = ceremony.emblem.skin;
  await see('魅力：450', ceremony);
  expect(texts(ceremony)).toEqual(expect.arrayContaining(['人气主播一段', '800']));
  await touchOutside();
  await gone(PanelTitleBattleWin);
  const badge = await see(PanelRenownBtn);
  expect([...texts(badge), badge.emblem.skin, badge.imgRedPoint.visible]).toEqual(['人气主播', '一段', won, false]);
  expect([held - role.count(fee), role.power - power]).toEqual([3, 3 * 350]);
});

test('a hall that waited for the result asks for the next fee, and warns of the next examiner', async () => {
  await enterAsSample();
  await touch('晋升考核', await openPromotion());
  await touch((await see(PanelBattle)).closeBtn);
  // Opened while the battle is undecided, so this hall has to renew itself when the result comes.
  // Of 7 pieces 3 went as the first fee, and the 4 left meet the next fee of 4.
  const hall = await openPromotion();
  await pass(20);
  await see(PanelTitleBattleWin);
  await touchOutside();
  await gone(PanelTitleBattleWin);
  await see('消耗 4/4', hall);
  await touch('晋升考核', hall);
  await answerAlert(/极大概率导致晋升失败/, '取消');
});

test('a test that is failed says so, also after a new login', async () => {
  const { role } = await enterAsSample(atLevel(4));
  await touch('晋升考核', await openPromotion());
  await answerAlert(/极大概率导致晋升失败/);
  await see(PanelBattle);
  // The player is away when the battle ends, so the failure has to be shown at the next login,
  // with the level still at 4.
  leave();
  await pass(60);
  await logIn('test');
  await touch('返回', await see(PanelTitleBattleLose));
  expect(role.base.prestige).toBe(4);
});

test('whoever taps a failure away and taps on still has the hall, and can try again', async () => {
  const { role } = await enterAsSample();
  const hall = await openPromotion();
  // Brings up the failure view without a battle. The press that follows lands where the hall's
  // button lies and must close that view, leaving the hall usable.
  role.push('m_prestige_result_toc', { succ: true, level: 3 });
  await see(PanelTitleBattleLose);
  await pass(1);
  press(hall.btnUpgrade)();
  await gone(PanelTitleBattleLose);
  await slip(600);
  await pass(1);
  await touch('晋升考核', hall);
  await see(PanelBattle);
});

test('no test without its fee, and none at the top', async () => {
  // Paying 5 leaves 2 pieces against a fee of 3, so the tap must not start a battle.
  const { role } = await enterAsSample(role => role.pay(items(1000004, 5)));
  const hall = await openPromotion();
  await see('消耗 2/3', hall);
  await touch('晋升考核', hall);
  await see('材料不足');
  expect(role.battle).toBe(null);

  await enterAsSample(atLevel(10));
  const top = await openPromotion();
  // At the top there is no next threshold, so the text ends in "unlimited" and the upgrade layer
  // gives way to the one for the highest level.
  await see(/\/无限$/, top);
  expect([top.upgradeLayer.visible, top.maxLevelLayer.visible]).toEqual([false, true]);
});
