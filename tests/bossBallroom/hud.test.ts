import { afterEach, expect, test, vi } from 'vitest';
import { people } from '../../server/people';
import { getInstance } from '../../src/Common';
import { views } from '../../src/Core/View/UIManager';
import { enterFight, entry, type FightPlan, fighter, ownFighter, placed } from '../../src/dev/bossFight';
import { timerCallers } from '../../src/engine/testing';
import { banquets } from '../../src/Modules/Boss/BossManager';
import { BossModel } from '../../src/Modules/Boss/BossModel';
import { FrameType } from '../../src/Modules/Boss/cls/frames';
import { PanelBossMainView } from '../../src/Modules/Boss/View/PanelBossMainView';
import { PanelBossRebirthView } from '../../src/Modules/Boss/View/PanelBossRebirthView';
import { PopBossAlert } from '../../src/Modules/Boss/View/PopBossAlert';
import { Global } from '../../src/Modules/Common/Global';
import { enterAsSample } from '../entry';
import { answerAlert, pass, see, texts, touch } from '../game';

type Request = Extract<keyof BossModel, `${string}Tos`>;
const requests = (name: Request) => vi.spyOn(getInstance(BossModel), name).mock.calls;
const aimAt = (to: number) => entry(FrameType.target, { from: 1, to });
const hp = (place_id: number, new_hp: number) => entry(FrameType.hp, { place_id, new_hp });

afterEach(() => vi.restoreAllMocks());

/** The own role stands at place 1, a rival at 2. */
async function standAround(plan?: FightPlan) {
  await enterAsSample();
  const shown = await enterFight([placed(1, ownFighter()), placed(2, fighter(people[1], { name: '<b>野</b>' }))], plan);
  return { ...shown, hud: await see(PanelBossMainView) };
}

test.for([
  [101, true, true, '2/3'],
  [201, true, true, '无限制'],
  [301, false, true, '无限制'],
  [401, false, false, '1/2'],
  [601, false, false, '无限制'],
] as const)('at banquet %d shares show: %s, the team: %s, chances: %s', async ([banquetId, ...expected]) => {
  const { hud } = await standAround({ banquetId });
  expect([hud.belongInfo.visible, hud.teamInfo.visible, hud.txt_leftCnt.text]).toEqual(expected);
});

test('resting goes on with the last target while it stands, and seizing goes for the holder', async () => {
  const { fight, hud } = await standAround();
  const targets = requests('changeTargetTos');
  const holds = entry(FrameType.belong, { belong_role: people[1].role_id });
  const steps = [
    [[], hud.btn_seize, []],
    [[holds], hud.btn_seize, [[2]]],
    [[aimAt(2)], hud.btn_seize, []],
    [[], hud.btn_idle, [[-1]]],
    [[aimAt(-1)], hud.btn_idle, [[2]]],
    [[hp(2, 0)], hud.btn_idle, [[0]]],
    [[], hud.btn_seize, [[0]]],
  ] as const;
  for (const [frames, button, asked] of steps) {
    fight.frameData([...frames]);
    await touch(button);
    expect(targets.splice(0)).toEqual(asked);
  }
  expect([hud.btn_idle.selected, hud.targetInfo.visible]).toEqual([true, false]);

  fight.belongList = [{ rank: 1, role_id: people[1].role_id, name: '<b>野</b>', belong: 52_000 }];
  fight.frameData([aimAt(2), aimAt(9)]);
  await pass(0.1);
  expect(texts(hud.belongList)).toEqual(['首选', '<b>野</b>', '5.2万']);
  expect([hud.txt_bossName.text.endsWith('<b>野</b>'), hud.btn_scan.visible]).toEqual([true, false]);
});

test('a skill shows its own cool-down, and then the shared one from a full slice', async () => {
  const { fight, hud } = await standAround();
  const now = Global.GetServerTimeMs() / 1000;
  fight.initMySkill([0, 1, 0].map((wait, i) => ({ skill_id: 3001 + i, cd: now + wait })));
  const cells = () =>
    hud.skillList.script?.map(({ nodeItem, angle }) => [...texts(nodeItem), Math.round((angle ?? 0) / 90)]);
  await pass(0.8);
  // Quarters of the disc that are uncovered.
  expect(cells()).toEqual([
    ['3', 1],
    ['1', 4],
    ['20', 0],
  ]);
  await pass(0.3);
  expect(cells()).toEqual([
    ['2', 1],
    ['2', 0],
    ['19', 0],
  ]);
  fight.frameData([hp(1, 0)]);
  await pass(2.2);
  expect(cells()).toEqual([[0], [0], ['17', 1]]);
});

test.for([
  [20, 0, false, 1],
  [5, 15, true, 1],
  [5, 14, true, 0],
] as const)('reviving with %d bound diamonds and %d others', async ([diamond, diamond_white, isAsked, sent]) => {
  const { fight } = await standAround();
  const revivals = requests('reviveTos');
  Object.assign(Global.role_attr, { diamond, diamond_white });
  fight.frameData([hp(1, 0)]);
  const offer = await see(PanelBossRebirthView);
  await touch(offer.btn_ok);
  if (isAsked) await answerAlert('绑钻不足，不足部分是否使用钻石?');
  if (!sent) await see('货币不足，无法重拾信心');
  expect([revivals.length, offer.txt_tip.visible]).toEqual([sent, false]);
});

test('the HUD and the offer end with the scene, also when they are still on their way', async () => {
  const { fight, scene, hud } = await standAround();
  fight.initMySkill([{ skill_id: 3001, cd: 0 }]);
  fight.frameData([hp(1, 0)]);
  await see(PanelBossRebirthView);
  const nodes = new Set<unknown>();
  hud.forEachChildren(node => nodes.add(node).add(node.renderScript));
  scene.close();
  expect(timerCallers().filter(caller => nodes.has(caller))).toEqual([]);

  views().popView(PanelBossMainView);
  views().popView(PanelBossRebirthView);
  await pass(1);
  expect(views().popViewList).toEqual([]);
});

test.for([
  [101, true],
  [501, false],
] as const)('the news of a boss at banquet %d leads there, by car: %s', async ([banquetId, byCar]) => {
  await enterAsSample();
  const follows = requests('focusBossTos');
  views().popView(PopBossAlert, [banquetId, 2]);
  await touch('继续关注');
  await touch('继续关注');
  await touch('立刻前往');
  expect(follows).toEqual([0, 1].map(act => [act, banquetId, 2]));
  expect(banquets()).toMatchObject({ isPopBanquetEnter: byCar, goToBoss: 2 });
});
