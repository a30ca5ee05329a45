import { expect, test } from 'vitest';
import { tell } from '../../src/Common';
import { views } from '../../src/Core/View/UIManager';
import { CommonEnum } from '../../src/Modules/Common/CommonEnum';
import { Global } from '../../src/Modules/Common/Global';
import { rowsOf } from '../../src/Modules/Config/rowsOf';
import { adviceOf, columnOf, gradeOf } from '../../src/Modules/GrowSys/advice';
import { growth } from '../../src/Modules/GrowSys/GrowSysManager';
import { LearnTalentView } from '../../src/Modules/GrowSys/View/LearnTalentView';
import { PanelRenown } from '../../src/Modules/GrowSys/View/PanelRenown';
import { PanelRenownBtn } from '../../src/Modules/GrowSys/View/PanelRenownBtn';
import { PanelRenownUp } from '../../src/Modules/GrowSys/View/PanelRenownUp';
import { PanelStrengthen } from '../../src/Modules/GrowSys/View/PanelStrengthen';
import { PanelTalentTreeView } from '../../src/Modules/GrowSys/View/PanelTalentTreeView';
import { PVEStageView } from '../../src/Modules/PVE/View/PVEStageView';
import { items } from '../../tables/make';
import { enterAsSample } from '../entry';
import { answerAlert, gone, pass, see, texts, touch, touchOutside, until } from '../game';

const screens = () => views();

test('the badge calls for a promotion from the login on, until the bag lacks what it takes', async () => {
  const { role } = await enterAsSample();
  const badge = await see(PanelRenownBtn);
  await until(() => badge.imgRedPoint.visible);
  expect(texts(badge)).toEqual(['新人主播', '三段']);
  role.pay(items(1000004, 5));
  await until(() => !badge.imgRedPoint.visible);
  await touch(badge);
});

test('the ranks: the need of the next, and the top without one', async () => {
  await enterAsSample();
  screens().popView(PanelRenown);
  const view = await see(PanelRenown);
  expect(texts(view)).toEqual(expect.arrayContaining(['下级', '人气主播', '12.8万/10万', '7/3']));
  Global.role_base.prestige = 10;
  growth().renownView?.update();
  await see('已到最高等级');
  expect(texts(view)).not.toContain('下级');
  expect(view.itemCon.visible).toBe(false);
  expect(view.upBtn.disabled).toBe(true);
});

test('the celebration hands over its reward once, when it ends', async () => {
  await enterAsSample();
  PanelRenownUp.reward = [1, 60];
  screens().popView(PanelRenownUp);
  await see(PanelRenownUp);
  await touchOutside();
  await see('60');
  expect(PanelRenownUp.reward).toBe(null);
});

test('the guide grades strictly by the bracket of the level, lists what is open, and leads there', async () => {
  await enterAsSample();
  const grades = [40_001, 40_000, 16_001, 8001, 8000].map(fightPoint => gradeOf(fightPoint, columnOf(24)));
  expect(grades.join('')).toBe('SABCD');

  Global.level = 8;
  screens().openView(PanelStrengthen);
  const view = await see(PanelStrengthen);
  expect(view.strengList.array?.map(({ id }) => id)).toEqual([7, 9, 13]);
  await touch('前往', (await see(/^通关「/)).parent!);
  await gone(PanelStrengthen);
  await see(PVEStageView);
});

test('the guide knows the cars and the departments', async () => {
  await enterAsSample();
  await pass(2);
  const entries = rowsOf('Strengthen').filter(({ id }) => [6, 10, 11].includes(id));
  expect(entries.map(entry => adviceOf(entry, columnOf(40)).progress)).toEqual(['(5220/5500)', '(5/5)', '(2/2)']);
});

test('a talent opens when one that leads to it is far enough, and a reset needs points spent and its card', async () => {
  const { role } = await enterAsSample();
  screens().openView(PanelTalentTreeView);
  await touch('重置');
  await see('当前无需重置天赋');
  await touch('星光体质');
  const detail = await see(LearnTalentView);
  expect(detail.txt_preSkill.text).toBe('要求:\n生财有道[等级5]   或   越战越勇[等级5]');

  Object.assign(growth(), { allTalentPoint: 6, curTalentPoint: 1 }).setTalentLevel(6, 5);
  tell(CommonEnum.EventKey_RefreshTalent, -1);
  await touch('升一级');
  await see('功能暂未开放');
  await touch(detail.btn_close);
  await touch('重置');
  await see('重置天赋道具不足，请前往商城购买');
  role.give(items(1002423, 1));
  await pass(0.3);
  await touch('重置');
  await answerAlert('是否确认重置天赋');
});
