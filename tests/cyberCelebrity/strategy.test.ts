import { afterEach, expect, test, vi } from 'vitest';
import { BaseView } from '../../src/Core/View/BaseView';
import { feedStrategies, openStrategies, reachStrategies } from '../../src/dev/cyberCelebritySteps';
import { icons } from '../../src/Modules/Common/links/icons';
import { strategies } from '../../src/Modules/CyberCelebrity/CyberCelebrityManager';
import { CyberCelebrityModel } from '../../src/Modules/CyberCelebrity/CyberCelebrityModel';
import { CyberCelebrityView } from '../../src/Modules/CyberCelebrity/CyberCelebrityView';
import { StrategyState } from '../../src/Modules/CyberCelebrity/strategyData';
import { SDKManager } from '../../src/Modules/GameSDK/SDKManager';
import { mainUi } from '../../src/Modules/MainUI/MainUiManager';
import { tables } from '../../tables';
import { enterAsSample } from '../entry';
import { gone, hasRedPoint, pass, see, seeIcon, shown, texts, touch } from '../game';

const { Open, Claimable, Done } = StrategyState;
const enter = () => enterAsSample(role => reachStrategies({ role }));
const screens = () => shown().filter(node => node instanceof BaseView);

afterEach(() => vi.restoreAllMocks());

const linked = [...new Map(tables.strategy_goal.map(goal => [goal.goto, goal])).values()].filter(goal => goal.goto);

test.each(linked)('the goal $desc leads to a screen', async ({ type, desc }) => {
  await enter();
  const city = screens();
  const { btnList, itemList } = await openStrategies();
  btnList.scrollTo(type - 1);
  await touch(tables.strategy[type - 1].name, btnList);
  const line = await see(desc, itemList);
  await touch('前往', line.parent.parent);
  await gone(CyberCelebrityView);
  await pass(1);
  expect(screens().filter(screen => !city.includes(screen))).not.toEqual([]);
  expect(texts().join()).not.toMatch(/功能(暂未开放|未开启)/);
});

test('with all that can be open at its level, no icon of the city lies under another', async () => {
  vi.spyOn(SDKManager.prototype, 'canShare', 'get').mockReturnValue(true);
  await enter();
  const rows = [220, 230, 240, 250].flatMap(place => mainUi().getIconListByType(place));
  expect(rows.map(row => row.name)).toEqual(expect.arrayContaining(['网红攻略', '财神赐福', '首充', '分享', '指令']));
  const places = [];
  for (const { name, OnlyName } of rows) places.push({ name, ...(await seeIcon(OnlyName)).toStage({ x: 0, y: 0 }) });
  for (const [i, a] of places.entries()) {
    const near = places.slice(i + 1).filter(b => Math.hypot(a.x - b.x, a.y - b.y) < 80);
    expect(near, a.name).toEqual([]);
  }
});

test('without records nothing is claimable, and the arrows turn at the ends of the strip', async () => {
  await enter();
  expect(await hasRedPoint(icons.Icon_Strategy)).toBe(false);
  const view = await openStrategies();
  await see('(0/3)');
  expect([view.curTxt.text, view.totalTxt.text]).toEqual(['0', '/5']);
  expect(view.activateBtn.disabled).toBe(true);
  expect(view.itemList.getCell(4)?.goBtn).toMatchObject({ label: '未完成', disabled: true });
  const arrowAt = (index: number) => {
    view.btnList.scrollTo(index);
    return `${view.leftImg.visible ? '<' : ''}${view.rightImg.visible ? '>' : ''}`;
  };
  expect([1, 6, 1, 0].map(arrowAt)).toEqual(['>', '<', '<', '>']);
});

test('records order the goals and light the red points; claiming is not open yet', async () => {
  await enter();
  const asked = vi.spyOn(CyberCelebrityModel.prototype, 'activateStrategyTos');
  const view = await openStrategies();
  feedStrategies([101, Done, 3], [102, Open, 7], [103, Claimable, 10], [105, Claimable, 100], [999, Claimable, 1]);
  expect(view.itemList.array.map(goal => goal.id)).toEqual([103, 105, 102, 104, 101]);
  expect([1, 2, 8].map(type => strategies().checkStrategyRedPoint(type))).toEqual([true, false, false]);
  expect([view.redPointImg.visible, view.rightPointImg.visible]).toEqual([false, false]);
  await pass(0.1);
  await touch(view.itemList.cells[0].okBtn);
  await see('功能暂未开放');

  await touch('开播攻略', view.btnList);
  feedStrategies([2, Claimable, 4], [701, Claimable, 2]);
  expect(view.nameTxt.text).toBe('开播攻略');
  expect([view.redPointImg.visible, view.rightPointImg.visible]).toEqual([true, true]);
  await touch('激活');
  expect(asked.mock.calls).toEqual([[103], [2]]);
  await touch(view.btn_close);
  expect(await hasRedPoint(icons.Icon_Strategy)).toBe(true);
  await enter();
  expect(await hasRedPoint(icons.Icon_Strategy), 'of the next role').toBe(false);
});
