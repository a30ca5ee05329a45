import { expect, onTestFinished, test, vi } from 'vitest';
import { Box, Image, Label } from '../../layouts/kit';
import type { MemoryDoor } from '../../server/door';
import type { Role } from '../../server/Role';
import { bus, getInstance, middleOf, tell } from '../../src/Common';
import { views } from '../../src/Core/View/UIManager';
import { createNode, pointer, type Sprite, type Label as Text } from '../../src/engine';
import { PanelCardView } from '../../src/Modules/Card/View/PanelCardView';
import { fight } from '../../src/Modules/CardFight/CardFightManager';
import { NegotiationFightView } from '../../src/Modules/CardFight/NegotiationFight/NegotiationFightView';
import { FightTagBase, FightTagViewBase } from '../../src/Modules/CardFight/View/FightTagViewBase';
import { GoodAtItemBase, GoodAtViewBase } from '../../src/Modules/CardFight/View/GoodAtViewBase';
import { PopViewFightEnd } from '../../src/Modules/CardFight/View/PopViewFightEnd';
import { PopViewMapDes } from '../../src/Modules/CardFight/View/PopViewMapDes';
import { CommonEnum } from '../../src/Modules/Common/CommonEnum';
import { icons } from '../../src/Modules/Common/links/icons';
import { PanelShop } from '../../src/Modules/Dust/View/PanelShop';
import { FightPointView } from '../../src/Modules/GrowSys/View/FightPointView';
import { GuideFightStep } from '../../src/Modules/Guide/enums';
import { GuideManager } from '../../src/Modules/Guide/GuideManager';
import { PanelMatchSelect } from '../../src/Modules/Match/View/PanelMatchSelect';
import { MainTaskBarView } from '../../src/Modules/Mission/View/MainTaskBarView';
import { OperaManager } from '../../src/Modules/Opera/OperaManager';
import { OperaView } from '../../src/Modules/Opera/View/OperaView';
import { ItemTip } from '../../src/Modules/Package/View/ItemTip';
import { OpenFunction } from '../../src/Modules/Player/View/OpenFunction';
import { Role_LevelUp } from '../../src/Modules/Player/View/Role_LevelUp';
import { stages } from '../../src/Modules/PVE/PVEManager';
import { PopStageInfo } from '../../src/Modules/PVE/View/PopStageInfo';
import { PVEStageOverView } from '../../src/Modules/PVE/View/PVEStageOverView';
import { PVEStageView } from '../../src/Modules/PVE/View/PVEStageView';
import { upperPanel } from '../../src/Modules/UIUpPanel/UIUpperPanelManager';
import { lesson } from '../../tables/lessons/writing';
import { expBetween } from '../../tables/player';
import { enterAsNewcomer, enterAsSample, leave } from '../entry';
import { answerAlert, gone, pass, see, shown, slip, texts, touch, touchIcon, touchOutside, until } from '../game';

const firstLine = '看我的，星光闪耀！';

/** From the map, until the player has begun to speak. The sample role wins there with the fifth attack. */
async function startFight(prepare?: (role: Role) => void) {
  const visit = await enterAsSample(prepare);
  await touchIcon(icons.Icon_Stage);
  await touch((await see(PVEStageView)).stageItemList[3].icon);
  await touch('挑战');
  const view = await see(NegotiationFightView);
  await see(firstLine);
  return { ...visit, view };
}

async function goOn() {
  await touch('点击任意位置继续');
  return see(PVEStageOverView);
}

const starsOn = ({ Star1, Star2, Star3 }: PVEStageOverView) =>
  [Star1, Star2, Star3].filter(star => star.visible).length;
const barOf = (panel: Sprite): number => panel.findChild('HpSlider/ProgressFront').width;

test('a newcomer follows the task bar, wins with three stars, and is not yet up to the exam', async () => {
  const { role } = await enterAsNewcomer();
  await touch((await see(MainTaskBarView)).mainTaskBg);
  await see(OperaView);
  OperaManager.endOpera();
  await touch('下一关卡');
  const view = await see(NegotiationFightView);
  expect(texts(view.SkipNode)).toEqual(['VIP3', '可跳过']);
  await see('第一次开播', await see(PopViewFightEnd));
  const result = await goOn();
  await pass(2);
  expect([starsOn(result), role.stars[1002]]).toEqual([3, 3]);
  expect(result.awardList.cells).toHaveLength(3);
  const { x, y } = middleOf(result.awardList.cells[0]);

  for (let i = 0; i < 3; i++) {
    await touch('下一关卡');
    await gone(PVEStageOverView);
    // The exam recommends more than a newcomer has.
    if (i === 2) {
      await touch('挑战', await see(PopStageInfo));
      await answerAlert(/可能会失败/);
    }
    await see(PopViewFightEnd);
    await pass(0.5);
    // Whoever taps on where a prize has come up doesn't open its description.
    pointer.down(x, y);
    pointer.up(x, y);
    if (i < 2) await slip(700);
    await see(PVEStageOverView);
    await pass(1);
    expect(views().getView(ItemTip)).toBeNull();
    // A new level may have opened a feature.
    if (views().getView(OpenFunction)) await touchOutside();
  }
  expect([result.Win.visible, result.Lose.visible]).toEqual([false, true]);
  expect(role.stars[1005]).toBeUndefined();
  await touch('点击空白处返回');
  await see(PVEStageView);
});

test('an attack goes from speech to a falling bar, and the streamers take turns', async () => {
  const { view } = await startFight();
  const { ImageIcon: boss } = view.boss.item;
  expect([!!boss.filters?.length, barOf(view.BossInfo)]).toEqual([true, 550]);
  await pass(1.9);
  expect(texts()).toContain('9000/9000');
  expect(texts()).not.toContain(firstLine);
  await pass(0.85);
  const hp = view.boss.info.Hp;
  expect(texts()).toEqual(expect.arrayContaining([`${hp} / 9000`, `y-${9000 - hp}`]));
  expect(barOf(view.BossInfo)).toBeCloseTo((550 * hp) / 9000);
  expect(boss.filters).toBeFalsy();

  const speakers = Array.from({ length: 30 }, () => {
    view.RoleAttackCB(1, 0);
    return view.RoleItem.findChild<Text>('TextWord').text;
  });
  expect(speakers.filter((line, i) => line === firstLine || line === speakers[i - 1])).toEqual([]);
});

test('a skip ends a fight amid a falling bar, and the kept screen begins the next one afresh', async () => {
  const { view } = await startFight();
  await see(/^y-/);
  await touch('跳过');
  await slip();
  const verdict = await see(PopViewFightEnd);
  await pass(2.5);
  expect(barOf(view.BossInfo)).toBe(0);
  expect(texts(view.BossItem)).toEqual([]);
  expect(texts(verdict).at(-1)).toBe('(8s)');
  expect(
    ['Cond1', 'Cond2', 'Cond3'].map(name => verdict.HpSlider.findChild(name)).map(mark => mark.visible && mark.x),
  ).toEqual([false, 220, 385]);

  await see(PVEStageOverView);
  await touch('下一关卡');
  expect(await see(NegotiationFightView)).toBe(view);
  expect(barOf(view.BossInfo)).toBe(550);
  expect(view.boss.item.ImageIcon.filters).toBeNull();
  expect(view.RoleItem.visible).toBe(false);
  await see(firstLine);
  expect(view.boss.item.ImageIcon.skin).toContain('2005');
});

test.each([
  ['the first attack', 0.5],
  ['the last attack', 11],
])('a shop opened during %s only puts the end off', async (_name, seconds) => {
  const { role } = await startFight();
  const { energy } = role;
  await pass(seconds);
  PanelShop.showPage();
  const mall = await see(PanelShop);
  await pass(20);
  expect(texts()).not.toContain('点击任意位置继续');
  await touch(mall.btn_return);
  const result = await goOn();
  await until(() => starsOn(result) === 3);
  expect(energy - role.energy).toBe(6);
});

test.each([
  ['midway', 3, 0, undefined],
  ['while its end is on the way', 11, 1500, 3],
])('a fight that is left %s shows no result', async (_name, seconds, delay, stars) => {
  const { view, role, door } = await startFight();
  await touch(view.BtnReturn);
  await pass(seconds);
  Object.assign(door, { delay });
  await answerAlert('是否退出战斗?');
  await see(PVEStageView);
  await pass(20);
  const screens = shown().filter(node => node instanceof PopViewFightEnd || node instanceof PVEStageOverView);
  expect([screens, role.stars[2004]]).toEqual([[], stars]);
});

test('an end that is sent while the link is lost arrives with the new link', async () => {
  const { door } = await startFight();
  await pass(10);
  door.cut();
  expect((await goOn()).Win.visible).toBe(true);
});

test('of two stages that are entered before the first answer, the second is played', async () => {
  const { view, door } = await startFight();
  await touch(view.BtnReturn);
  await answerAlert('是否退出战斗?');
  const map = await see(PVEStageView);
  door.delay = 4000;
  for (const index of [3, 2]) {
    await touch(map.stageItemList[index].icon);
    await touch('挑战');
  }
  await see('连麦对决', await see(PopViewFightEnd));
});

test('a fight that begins over another leaves nothing of that behind', async () => {
  await startFight();
  PanelShop.showPage();
  const mall = await see(PanelShop);
  stages().EnterGame(2001);
  await touch('跳过');
  await goOn();
  await touch('点击空白处返回');
  await touch(mall.btn_return);
  await pass(1);
  expect(views().openViewList).toEqual([await see(PVEStageView)]);
});

test('the return to the login ends a fight with all its steps', async () => {
  const { view } = await startFight();
  leave();
  await pass(20);
  expect([view.destroyed, fight().cardFightUI]).toEqual([true, null]);
  expect(texts()).not.toContain('点击任意位置继续');
});

test('advice after a loss leads to the streamers, and from there back to the map, also when their screen is kept', async () => {
  await enterAsSample(role => void Object.assign(role.stars, { 2004: 1, 2005: 1, 3001: 1, 3002: 1, 3003: 1 }));
  await touchIcon(icons.Icon_Stage);
  const map = await see(PVEStageView);
  for (const tile of ['failUpBox1', 'failUpBox2'] as const) {
    await touch(map.stageItemList[3].icon);
    await touch('挑战');
    await answerAlert(/可能会失败/);
    await touch('跳过');
    await touch((await goOn())[tile]);
    (await see(PanelCardView)).close();
    expect(views().getCurrentView()).toBe(map);
  }
});

test('whoever taps on after a loss sees the advice before it leads anywhere', async () => {
  await enterAsSample(role => void Object.assign(role.stars, { 2004: 1, 2005: 1, 3001: 1, 3002: 1, 3003: 1 }));
  await touchIcon(icons.Icon_Stage);
  await touch((await see(PVEStageView)).stageItemList[3].icon);
  await touch('挑战');
  await answerAlert(/可能会失败/);
  // The advice comes up where this button is.
  await touch('跳过');
  await see(PopViewFightEnd);
  await slip(800);
  await slip(700);
  await pass(1);
  expect(shown().filter(node => node instanceof PVEStageOverView)).toHaveLength(1);
});

test('the question whether to leave ends with the fight', async () => {
  const { view } = await startFight();
  await touch(view.BtnReturn);
  await see('是否退出战斗?');
  await see(PopViewFightEnd);
  expect(texts()).not.toContain('是否退出战斗?');
});

test.each<[string, (door: MemoryDoor) => Promise<unknown>]>([
  ['watched to its end', async () => {}],
  ['skipped', () => touch('跳过')],
  [
    'played on while the link was lost',
    async door => {
      door.open = false;
      door.cut();
      await pass(8);
      door.open = true;
    },
  ],
])('nothing gives away the end of a fight that is %s, and the HUD has its news with the verdict', async (_, play) => {
  const { role, door } = await startFight(role => void Object.assign(role.base, { exp: expBetween(40, 41) - 1 }));
  const hud = upperPanel().UpMoneyUI!;
  const money = () => texts(hud).join(' ');
  const before = money();
  await play(door);
  await until(() => {
    const isOver = views().getView(PopViewFightEnd);
    if (!isOver) expect([money(), shown().some(node => node instanceof FightPointView)]).toEqual([before, false]);
    return isOver;
  });
  await see(FightPointView);
  await pass(1);
  expect(money()).toContain(String(role.attr.diamond));
  expect(money()).not.toBe(before);
});

test.each([
  ['before its end', 1, 30],
  ['after its end', 20, 1],
])('who has left a fight behind for the city %s is told there how it went', async (_, away, later) => {
  await startFight(role => void Object.assign(role.base, { level: 17, exp: expBetween(17, 18) - 1 }));
  views().openView(PanelMatchSelect);
  await see(PanelMatchSelect);
  await pass(away);
  await touchIcon(icons.Icon_SceneChange);
  await pass(later);
  (await see(PVEStageOverView)).OnReturn();
  await see(OpenFunction);
});

test('who goes on tapping after a fight is back on the map with the second tap', async () => {
  await startFight();
  await touch('跳过');
  await touch('点击任意位置继续');
  await slip(700);
  await gone(PVEStageOverView);
  await see(PVEStageView);
});

test('the result stays when there is too little energy for another fight', async () => {
  await startFight(role => void Object.assign(role, { energy: 7 }));
  await touch('跳过');
  const result = await goOn();
  await touch('再来一次');
  await see('体力不足');
  expect(result.IsActive()).toBe(true);
});

test('a level that a fight has brought is celebrated after its result', async () => {
  await startFight(role => void Object.assign(role.base, { exp: expBetween(40, 41) - 1 }));
  await touch('跳过');
  await goOn();
  await touch('点击空白处返回');
  await see(Role_LevelUp);
});

test('a feature that a fight has opened is announced after its result', async () => {
  await startFight(role => void Object.assign(role.base, { level: 17, exp: expBetween(17, 18) - 1 }));
  await pass(3);
  expect(views().getView(OpenFunction)).toBeNull();
  await touch('跳过');
  await goOn();
  await touch('点击空白处返回');
  await see(OpenFunction);
});

test("a win that starts a lesson is celebrated after the lesson's story", async () => {
  const onFightState = vi.fn((_stage: number, step: GuideFightStep) => step === GuideFightStep.Win);
  await startFight();
  const guide = Object.assign(getInstance(GuideManager), { onFightState });
  onTestFinished(() => void Reflect.deleteProperty(guide, 'onFightState'));
  await touch('跳过');
  const result = await goOn();
  await pass(2);
  expect([result.Win.visible, onFightState.mock.calls]).toEqual([false, [[2004, GuideFightStep.Win]]]);
  tell(CommonEnum.EventKey_Oprea_end, [1]);
  await until(() => result.Win.visible && starsOn(result) === 3);
});

test('a win whose lesson tells no story is celebrated all the same', async () => {
  await startFight();
  getInstance(GuideManager).initCfg(lesson(900, { map: 2004, step: GuideFightStep.Win }, { eval: 'unflex' }));
  await touch('跳过');
  const result = await goOn();
  await until(() => result.Win.visible && getInstance(GuideManager).hasFinish(900));
});

test('the announcement of a stage counts down, and tells its end once', async () => {
  await enterAsSample();
  views().popView(PopViewMapDes, [2004]);
  const popup = await see(PopViewMapDes);
  const ended = vi.fn();
  bus().on(PopViewMapDes.EventMapDesCloseName, popup, ended);
  expect(popup.BtnStart.visible).toBe(false);
  await see('开始谈判收购(1s)');
  await pass(1.1);
  expect([popup.destroyed, ended.mock.calls.length]).toEqual([true, 1]);
});

test('specialities go by their kind, and tags by their place', async () => {
  await enterAsSample();
  const slot = (n: number) =>
    Box({ name: `Item${n}`, children: [Image({ name: 'ImageGoodAt' }), Label({ name: 'TextGoodAt' })] });
  const row = createNode(Box({ children: [1, 2, 3, 4].map(slot) }));
  const matches: string[] = [];
  class Speciality extends GoodAtItemBase {
    override ChangeHasGoodAt = this.Show;
    override ChangeMatchState(isMatch: boolean) {
      if (isMatch) matches.push(...texts(this.RootNode));
    }
  }
  const specialities = new GoodAtViewBase();
  specialities.InitItem(row, 'Item', Speciality);
  specialities.SetMapGoodAts([3, 1], [true, false]);
  expect([texts(row), matches]).toEqual([['分析力', '执行力'], ['执行力']]);

  const tags = new FightTagViewBase();
  tags.InitItem(row, 'Item', FightTagBase);
  tags.SetMapTags([4, 2]);
  expect(texts(row)).toEqual(['美食', '跳舞']);
  row.destroy();
});
