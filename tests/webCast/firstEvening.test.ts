/** A new player's first evening on air, by taps alone: the server gives nothing for the test's sake. */
import { expect, test } from 'vitest';
import { hour } from '../../server/time';
import { playFor } from '../../src/dev/webCastActivitySteps';
import type { Picture, Sprite } from '../../src/engine';
import { Global } from '../../src/Modules/Common/Global';
import { OpenFunction } from '../../src/Modules/Player/View/OpenFunction';
import { Role_LevelUp } from '../../src/Modules/Player/View/Role_LevelUp';
import { PanelProductReport } from '../../src/Modules/Products/View/PanelProductReport';
import { TipsNotice } from '../../src/Modules/TipAlert/TipsNotice';
import { PanelEffect } from '../../src/Modules/WebCast/View/PanelEffect';
import { PanelGiftBox } from '../../src/Modules/WebCast/View/PanelGiftBox';
import { PanelGiveGift } from '../../src/Modules/WebCast/View/PanelGiveGift';
import { PanelwebCastMain } from '../../src/Modules/WebCast/View/PanelwebCastMain';
import { FansInteractionView } from '../../src/Modules/WebCastActivity/View/FansInteractionView';
import { PanelWebCastActivityComplete } from '../../src/Modules/WebCastActivity/View/PanelWebCastActivityComplete';
import { PanelPrimp } from '../../src/Modules/WebCastPrimp/View/PanelPrimp';
import { PanelPrimpPopView } from '../../src/Modules/WebCastPrimp/View/PanelPrimpPopView';
import { enterAsNewcomer, leave, logIn } from '../entry';
import { answerAlert, gone, pass, see, shown, touch, touchOutside, until } from '../game';

/**
 * Both ids are strings because they are looked for inside a skeleton's url and a picture's skin,
 * not compared as numbers.
 */
const rocket = '3006';
const cherryLoft = '204';

/** A new level may come at any moment, and with it the news of what it opens. */
async function tap(target: Sprite | string, within?: Sprite) {
  // The news can follow the level, so the check repeats until neither class is among the shown
  // nodes. The half second gives the next one time to come up before the nodes are looked at
  // again.
  while (shown().some(node => node instanceof Role_LevelUp || node instanceof OpenFunction)) {
    await touchOutside();
    await pass(0.5);
  }
  await touch(target, within);
  await pass(0.5);
}

/**
 * Plays on in steps of 30 seconds. With 4 minutes the condition is looked at nine times, from 0 to
 * 240 seconds, and the test fails if it is still false at 240.
 */
async function stayUntil(isSo: () => boolean, minutes: number) {
  for (let seconds = 0; !isSo(); seconds += 30) {
    expect(seconds).toBeLessThan(minutes * 60);
    await pass(30);
  }
}

async function raiseRoom(room: PanelwebCastMain) {
  await see(/进入房间$/);
  await see('送出玫瑰花', room.comboView);
  // The upgrade needs both: a full gift box to turn into contribution, and needBox gone.
  await stayUntil(() => room.giftNumTxt.text === '200/200' && !room.needBox.visible, 4);
  await tap('点我收礼');
  const box = await see(PanelGiftBox);
  await tap(box.getGiftBtn);
  await tap(box.btnClose);
  expect([room.curExpTxt.text, room.upRedPoint.visible]).toEqual(['200/', true]);
  await tap(room.upBtn);
  await see('Lv.2');
  // Waiting until the news of the level has left the screen keeps it from lying over the next
  // taps.
  await gone('Lv.2');
}

async function putOn(room: PanelwebCastMain, name: string) {
  await tap(room.primpBtn);
  const drawer = await see(PanelPrimp);
  await tap(name, drawer.itemList);
  // The first tap asks in the drawer, the second confirms in the panel that opens over it. That
  // panel has to be gone before the drawer can be closed.
  await tap('激活', drawer.itemList);
  await tap('激活', await see(PanelPrimpPopView));
  await gone(PanelPrimpPopView);
  await tap(drawer.closeBtn);
}

async function meetFans(room: PanelwebCastMain) {
  await until(() => room.activityBtn.visible);
  await tap(room.activityBtn);
  await touch('前往');
  await see(FansInteractionView);
  await playFor(50);
  await see(PanelWebCastActivityComplete);
  await tap('返回直播间');
}

async function followCallToParty() {
  // The call comes at a moment of the server's choosing, hence the long limit of 100.
  await until(() => TipsNotice.instance?.visible, 100);
  await tap((await see(TipsNotice)).bg_img);
  await see('欢迎来到直播间');
  return see(PanelwebCastMain);
}

test('from the first rose to a rocket in another room, and the report of the night', async () => {
  const { role, server } = await enterAsNewcomer();
  const room = await see(PanelwebCastMain);
  expect(room.activityBtn.visible).toBe(false);
  await raiseRoom(room);

  await tap(room.skillInfo1);
  await see('兄弟们，把公屏刷起来！');
  // The cool-down has just begun, so fifty-odd seconds are still left on it.
  await see(/^00:00:5/, room.skillInfo1);

  await putOn(room, '樱花阁楼');
  expect(room.scene.findChild<Picture>('primp2/icon').skin).toContain(cherryLoft);

  // The activity button was hidden at the start; meetFans waits for it to show after this rise.
  server.rules.commands.level(role, 9);
  await meetFans(room);
  const party = await followCallToParty();
  await see(/^【..邀请】/, party);
  await tap(party.giveGiftBtn);
  const giving = await see(PanelGiveGift);
  await tap('背包', giving);
  await tap('火箭', giving);
  await tap(giving.giveBtn);
  await see('送出火箭', party.comboView);
  await until(() => PanelEffect.instance?.skArr[0]?.url.includes(rocket));
  await touchOutside();
  await tap(party.closeRoomBtn);
  await answerAlert(/^确定退出.+的直播间？$/);
  await see('礼物箱');

  // Copied before leaving, since Global.level is read again after the login for the comparison.
  const { level } = Global;
  leave();
  await pass(1);
  // The role's time and hour count in seconds, setDate in milliseconds.
  server.setDate((role.now + 8 * hour) * 1000);
  await logIn(role.account);
  const report = await see(PanelProductReport);
  await touch(report.btn_confirm);
  await see('离线奖励领取成功');
  // Read after the report is confirmed: the eight hours away are worth exactly one level.
  expect(Global.level - level).toBe(1);
});
