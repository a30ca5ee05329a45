/*
 * Plays a newcomer's whole first day through the interface, then the next morning, and separately
 * watches the red points while nothing is touched. The first test is one long chain: levels,
 * payment, plan and quiz each leave the role in the state that later steps rely on, so the order
 * cannot be changed freely. GM commands and clock leaps replace the long waits, and the red points
 * are read between the stages to show what is still open.
 */
import { expect, test } from 'vitest';
import { row } from '../../server/tables';
import { leapTo, openWelfare, turnTo } from '../../src/dev/wealSteps';
import { Panel_SevenDay } from '../../src/Modules/Activity/View/Panel_SevenDay';
import { AskResultView } from '../../src/Modules/Ask/View/AskResultView';
import { AskView } from '../../src/Modules/Ask/View/AskView';
import { icons } from '../../src/Modules/Common/links/icons';
import { PanelGMView } from '../../src/Modules/Login/View/PanelGMView';
import { PanelDailyLive } from '../../src/Modules/Mission/View/PanelDailyLive';
import { upperPanel } from '../../src/Modules/UIUpPanel/UIUpperPanelManager';
import { PanelInvest } from '../../src/Modules/Vip/View/PanelInvest';
import { enterAsNewcomer, enterAsSample } from '../entry';
import { gone, hasRedPoint, pass, see, touch, touchIcon, touchOutside } from '../game';
import { dots, putAside, takeAwards } from './steps';

/**
 * Pop-ups that follow the new level are closed here, before the next touch.
 */
async function reach(level: number) {
  PanelGMView.excute(`level:${level}`);
  await putAside();
}

/**
 * Asks for one icon after the other, so the answers stand in the order of the names and can be
 * compared by position.
 */
async function redPoints(...names: string[]) {
  const lit = [];
  for (const name of names) lit.push(await hasRedPoint(name));
  return lit;
}

test("a newcomer's first day, from signing in to a plan, and the morning after", async () => {
  const { role, server } = await enterAsNewcomer();
  await reach(12);
  await touch(upperPanel().BottomBtnsUI!._changeSceneBtn.btn);
  const centre = await openWelfare();
  // These four tabs are worked off one by one below, until no dot is left.
  expect(dots(centre)).toEqual(['签到', '等级礼包', '七天登录', '在线体力']);
  await touch(centre.listSign1.cells[0]);
  await takeAwards();
  for (const tab of ['等级礼包', '七天登录']) {
    await turnTo(tab);
    // The pattern accepts the label with or without a space, as the two tabs write it differently.
    await touch(/^领 ?取$/);
    await takeAwards();
  }
  await turnTo('在线体力');
  await touch('领取');
  await see('获得50点体力');
  expect(dots(centre)).toEqual([]);

  await turnTo('礼包兑换');
  // This code counts as a payment, which is why the tab for accumulated recharge lights up next.
  centre.inputCdKey.text = 'pay30';
  await touch('兑换');
  expect(await takeAwards()).toContain('300');
  expect(dots(centre)).toEqual(['累计充值']);
  await touch(centre.closeBtn);
  await see(/^V[1-9]$/);
  await reach(29);
  // The plan's icon stays dark here because no plan has been bought yet.
  expect(await redPoints(icons.Icon_FirstPay, icons.Icon_Vip, icons.Icon_Invest)).toEqual([true, true, false]);
  await touchIcon(icons.Icon_FirstPay);
  await touch('领取奖励');
  await takeAwards();
  await touchIcon(icons.Icon_Invest);
  const bank = await see(PanelInvest);
  await touch(bank.monthBtn);
  await takeAwards();
  await touch(bank.closeBtn);

  await touchIcon(icons.Icon_Ask);
  const studio = await see(AskView);
  await touch('开始答题');
  for (let question = 1; question <= 20; question++) {
    await see(`${question}/20`);
    // The question is read from the server's role after its counter has appeared, so it belongs to
    // the one on screen. The answer is then found by its text, which works in whatever order the
    // list shows the choices.
    const { items, answer } = row('question_answer', role.quiz.qid)!;
    await touch(studio.list.$cells[studio.list.array!.findIndex(({ txt }) => txt === items[answer])]);
  }
  await see('1000', await see(AskResultView));
  await touchOutside();
  await gone(AskView);
  await putAside();

  await touchIcon(icons.Icon_Task);
  const tasks = await see(PanelDailyLive);
  // The loop claims the first row until that row has no visible button. The short pass before each
  // check lets the list sort itself anew.
  for (const tab of ['每日必做', '限时活动']) {
    await touch(tab);
    // What can be claimed stands first.
    for (await pass(0.1); tasks.List.$cells[0].BtnReward.visible; await pass(0.1)) {
      await touch(tasks.List.$cells[0].BtnReward);
      await touch(await see('点击任意位置继续'));
      await gone('点击任意位置继续');
    }
  }
  await touch('30', tasks.listBox);
  await takeAwards();
  // The plan was bought today and has nothing more to pay until tomorrow; the same icon is lit
  // after the leap to day 2.
  expect(await redPoints(icons.Icon_Task, icons.Icon_Invest)).toEqual([false, false]);

  await touchIcon(icons.Icon_Achievement);
  await touch('领取奖励');
  expect(await takeAwards()).toContain('5000');
  await touchIcon(icons.Icon_SevenDayGoal);
  const days = await see(Panel_SevenDay);
  await touch('领 取', days.targetList.$cells[0]);
  await takeAwards();
  expect(days.labScore.text).toBe('20');
  await touch(days.btnReturn);

  await leapTo(server, 2, 8);
  await putAside();
  expect(await redPoints(icons.Icon_Task, icons.Icon_Invest)).toEqual([true, true]);
  // Other tabs may be lit as well, so the two are looked for without demanding the exact list.
  expect(dots(await openWelfare())).toEqual(expect.arrayContaining(['签到', '七天登录']));
});

test('red points follow deeds and the clock while nobody touches the city', async () => {
  const { role, server } = await enterAsSample(role => {
    // Gifts, a meal, missions and a liveness box are marked as done beforehand, so both icons
    // start dark and a later light has a known cause.
    role.welfare.signed.push(1);
    Object.assign(role.welfare, { loginGifts: [1, 2, 3, 4, 5, 6, 7], levelGifts: [1, 2, 3, 4] });
    role.did('mealEaten:1');
    for (const id of [1101, 1112]) role.did(`missionClaimed:${id}`);
    role.did('livenessBoxOpened:2');
  });
  const lit = () => redPoints(icons.Icon_Task, icons.Icon_Weal);
  await pass(120);
  expect(await lit()).toEqual([false, false]);
  // The deed is recorded on the server alone, so the icon has to learn of it without a touch.
  role.did('quiz');
  await pass(0.1);
  expect(await lit()).toEqual([true, false]);

  // As after hours in the background: two meals have begun, and the quiz has closed with its mission.
  await leapTo(server, 1, 22, 30);
  await pass(60);
  expect(await lit()).toEqual([false, true]);
});
