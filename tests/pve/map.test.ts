/*
 * Plays the stage map by taps, from its chapters and boxes to stories, sweeps and energy, and
 * compares what the screens show with the role on the server. A test states its starting point in
 * a function that changes the role, and openMap passes this on to the entry before it taps the way
 * to the map. The visit that comes back also carries the door, whose delay holds replies up. Tests
 * set that delay after the entry, so that only the replies they are about come late.
 */
import { expect, onTestFinished, test, vi } from 'vitest';
import { Debug } from '../../src/Common';
import { views } from '../../src/Core/View/UIManager';
import type { Label } from '../../src/engine';
import { icons } from '../../src/Modules/Common/links/icons';
import { MainTaskBarView } from '../../src/Modules/Mission/View/MainTaskBarView';
import { OperaManager } from '../../src/Modules/Opera/OperaManager';
import { OperaView } from '../../src/Modules/Opera/View/OperaView';
import { Role_LevelUp } from '../../src/Modules/Player/View/Role_LevelUp';
import { stages } from '../../src/Modules/PVE/PVEManager';
import { PopBoxAward } from '../../src/Modules/PVE/View/PopBoxAward';
import { PopStageInfo } from '../../src/Modules/PVE/View/PopStageInfo';
import { PVEBuyEnergyView } from '../../src/Modules/PVE/View/PVEBuyEnergyView';
import { PVEChapterView } from '../../src/Modules/PVE/View/PVEChapterView';
import { PVEOperaOverView } from '../../src/Modules/PVE/View/PVEOperaOverView';
import { PVEStageView } from '../../src/Modules/PVE/View/PVEStageView';
import { PVESweepView } from '../../src/Modules/PVE/View/PVESweepView';
import { Tips } from '../../src/Modules/TipAlert/Tips';
import { AlertVipView } from '../../src/Modules/TipAlert/View/AlertVipView';
import { tables } from '../../tables';
import { expBetween } from '../../tables/player';
import { enterAsNewcomer, enterAsSample, type Visit } from '../entry';
import { answerAlert, gone, hasRedPoint, pass, press, see, slip, texts, touch, touchIcon } from '../game';

/**
 * Indexes for tapStage count from 0 within the chapter on show, so tapStage(4) means its fifth
 * stage. The map is read at the moment of the tap, so the helper also serves after a change of
 * chapter.
 */
async function openMap(prepare?: Parameters<typeof enterAsSample>[0]) {
  const visit = await enterAsSample(prepare);
  await touchIcon(icons.Icon_Stage);
  const map = await see(PVEStageView);
  const tapStage = (index: number) => touch(map.stageItemList[index].icon);
  return { ...visit, map, tapStage };
}

/** For each stage its stars or its state, and which lines of the route are lit. */
const route = ({ stageItemList, boxLine }: PVEStageView) => [
  stageItemList.map(({ isUnlock, dgEff, starBox, starList }) => {
    // A locked stage stays 'locked' whatever its effect shows, and an open one with the effect is
    // 'next' before its stars are looked at.
    if (!isUnlock || dgEff.visible) return isUnlock ? 'next' : 'locked';
    // Without a star box there is nothing to count, which gives 'seen'. A star whose picture has
    // no skin yet counts as unlit.
    return starBox.visible ? starList.filter(({ skin }) => skin?.includes('light')).length : 'seen';
  }),
  boxLine.children.map(line => (line.filters?.length ? 0 : 1)).join(''),
];

async function skipStory() {
  await see(OperaView);
  OperaManager.endOpera();
}

test('the map shows how far the player has come, and leads only to what is open', async () => {
  const { map, tapStage } = await openMap();
  // A line counts as lit when it has no filter. Four unlocked stages go with four lit lines here,
  // and a finished chapter of five stages lights the sixth as well.
  expect(route(map)).toEqual([[3, 'seen', 2, 'next', 'locked'], '111100']);
  expect(map.stageItemList.slice(3).map(texts)).toEqual([['流量劫持'], ['神秘首领']]);
  await tapStage(4);
  await see('未解锁');
  await touch(map.btnNextChapter);
  await see('请先通关此章节');

  await touch(map.btn_chapterSelect);
  expect((await see(PVEChapterView)).chapterList.array).toEqual([1, 2]);
  await touch('初入直播');
  await see('第1章  初入直播');
  expect([...route(map), map.btnLastChapter.visible]).toEqual([['seen', 3, 2, 3, 3], '111111', false]);

  // Stage 3003 is out of reach, so the jump ends at 2004, the stage that is 'next' above. It also
  // has to bring the map back from chapter 1 to chapter 2.
  stages().JumpToStage(3003, true);
  const info = await see(PopStageInfo);
  expect(info.curStageId).toBe(2004);
  expect(map.curChapter).toBe(2);
  expect(info.btnSweep.visible).toBe(false);
  await touch(info.btnClose);
  // Gives a late pop-up time to appear, since its absence would prove nothing right after the tap.
  await pass(1);
  expect(texts()).not.toContain('首通奖励');
});

test.each<[string, boolean, (map: PVEStageView) => unknown]>([
  ['has tapped for it', true, map => touch(map.stageItemList[3].icon)],
  ['was on the way elsewhere', false, () => stages().JumpToStage(2004, true)],
])('a stage that comes up takes a tap at once from a finger that %s: %s', async (_, isHeard, show) => {
  const { map } = await openMap();
  await pass(1);
  await show(map);
  const button = await see('挑战', await see(PopStageInfo));
  await pass(0.2);
  press(button)();
  await pass(1);
  // A tap that is heard leads away from the map. After a jump the same early tap must leave the
  // map where it is.
  expect(views().getCurrentView() !== map).toBe(isHeard);
});

test('a chapter list that has outlived its map leads back to it', async () => {
  const { map } = await openMap();
  await touch(map.btn_chapterSelect);
  await see(PVEChapterView);
  map.close();
  // The spy starts after the map has closed, so it counts only warnings that the choice of a
  // chapter causes.
  const warn = vi.spyOn(Debug, 'logWarn');
  onTestFinished(() => warn.mockRestore());
  await touch('初入直播');
  expect(warn).not.toHaveBeenCalled();
  await see('第1章  初入直播');
});

test('the task bar leads a newcomer into the first story, which is celebrated once the server has agreed', async () => {
  const { door } = await enterAsNewcomer();
  door.delay = 3000;
  await touch((await see(MainTaskBarView)).mainTaskBg);
  await skipStory();
  // The story is over but the delayed reply isn't there yet, so the absence of the celebration has
  // to be checked here, before the wait for PVEOperaOverView.
  await pass(0.5);
  expect(texts()).not.toContain('下一关卡');
  await see('初来乍到', await see(PVEOperaOverView));
  await touch('点击空白处返回地图');
  const map = await see(PVEStageView);
  expect(route(map)).toEqual([['seen', 'next', 'locked', 'locked', 'locked'], '110000']);
  await see('通关「初来乍到」(领奖)', map);
});

test.each<[string, (visit: Visit) => unknown]>([
  ['refuses', ({ role }) => Object.assign(role.base, { level: 0 })],
  [
    'fails to open',
    ({ role, server }) => {
      // Drops what the server would log about the error that the next statement provokes on
      // purpose.
      Object.assign(server, { log: () => {} });
      Object.defineProperty(role, 'energy', {
        get() {
          throw new Error('broken');
        },
      });
    },
  ],
])('a story whose stage the server %s ends on the map', async (_, prepare) => {
  const { map, tapStage, ...visit } = await openMap();
  await touch(map.btnLastChapter);
  // The role is changed only now, because entering and opening the map still need a role that
  // works.
  prepare(visit);
  await tapStage(0);
  await skipStory();
  await see(PVEStageView);
  expect(texts()).not.toContain('下一关卡');
});

test.each([
  ['calls', 1],
  ['is of no use once every stage is used up for today', 0],
])('full energy %s', async (_, left) => {
  await enterAsSample(role => {
    role.energy = 120;
    // With every box marked as opened, none of them can light the red point in place of the
    // energy. The copy keeps the role's list apart from the table's.
    for (const { id, star } of tables.chapter) role.boxes[id] = [...star];
    for (const { id, fight_times } of tables.checkpoint) {
      role.stars[id] = 3;
      // Leaves exactly `left` wins for today at each stage: one in the first case, none in the
      // second.
      role.did(`stageWon:${id}`, fight_times - left);
    }
  });
  expect(await hasRedPoint(icons.Icon_Stage)).toBe(left > 0);
});

test('a box opens once, and its red point goes', async () => {
  // Chapter 1 has 11 stars, so with its box for 8 opened and the one for 12 out of reach it offers
  // nothing. The red point must come from chapter 2, where 3 + 2 = 5 stars reach the box for 4.
  const { map, role, door } = await openMap(role => void role.boxes[1].push(8));
  const tip = vi.spyOn(Tips, 'ShowTip');
  onTestFinished(() => tip.mockRestore());
  // Holds back the first reply so that the second tap on the award comes before it. One payment of
  // 40 and no tip show that the second tap had no effect.
  door.delay = 500;
  const { diamond } = role.attr;
  expect(map.redPoint.visible).toBe(true);
  await touch(map.boxView.findChild('Box1'));
  await touch('领取');
  await touch('领取');
  await gone(PopBoxAward);
  await pass(1);
  expect(tip).not.toHaveBeenCalled();
  expect([role.attr.diamond - diamond, map.redPoint.visible]).toEqual([40, false]);
  expect(map.boxView.findChild('Box1/getImg').visible).toBe(true);
});

test('sweeps go as far as the energy and the day allow, and a new level shows after them', async () => {
  const { role, tapStage } = await openMap(role => {
    // Six wins are used up. The energy of 20 pays for three sweeps at 6 each, which is why only
    // three results show, and the day's ten then leave room for one more.
    role.did('stageWon:2001', 6);
    role.base.exp = expBetween(40, 41) - 4800;
    role.energy = 20;
  });
  // Must be read before the first sweep, as the three gains of the new level are added up and
  // compared with the rise from here.
  const { power } = role;
  await tapStage(0);
  await touch('扫荡5次');
  const result = await see(PVESweepView);
  await pass(3);
  expect(result.sweepItemList.map(({ alpha }) => alpha)).toEqual([1, 1, 1]);
  expect(result.viewportSweep.vScrollBar.value).toBeGreaterThan(300);

  await touch('再扫5次');
  const offer = await see(PVEBuyEnergyView);
  await touch('使用');
  await see('2', offer);
  await touch(offer.btn_close);
  await touch('再扫5次');
  const { gains } = await see(Role_LevelUp);
  await pass(0.8);
  const risen = [1, 2, 3].map(i => Number(gains.findChild<Label>(`gain${i}/txt_tip${i}`).text));
  expect(risen[0] + risen[1] + risen[2], 'what the new level says that it brings').toBe(role.power - power);
  expect(role.energy).toBe(56);
});

test('the way to the map calls as soon as the energy is full again', async () => {
  await enterAsSample(role => {
    role.boxes = { 1: [4, 8, 12], 2: [4] };
    role.energy = 119;
  });
  expect(await hasRedPoint(icons.Icon_Stage)).toBe(false);
  // One point of energy returns in 180 seconds, so this is just enough to go from 119 to 120. The
  // boxes above are opened so that they can't call earlier.
  await pass(181);
  expect(await hasRedPoint(icons.Icon_Stage)).toBe(true);
});

test('energy is bought at a rising price, with diamonds only after asking', async () => {
  const { map, role } = await openMap(role => {
    role.pay([10, 1001006, 3]);
    role.energy = 0;
    // The first purchase costs 5 and leaves 3, too little for the second at 10. After the
    // question, the other 7 come from diamond_white, which ends at 793.
    role.attr.diamond = 8;
  });
  await touch(map.btnAddEnergy);
  const dialog = await see(AlertVipView);
  await touch('确定');
  await slip();
  await pass(0.5);
  await see(/10购买/, dialog);
  await see('每日可购买4/5次', dialog);
  await touch('确定');
  await answerAlert('您的绑钻不足，是否花费钻石代替绑钻？');
  await see('120/120');
  await see(/15购买/, dialog);
  await touch('确定', dialog);
  await see('您的体力太多了，请消耗一些再来！');
  expect([role.attr.diamond, role.attr.diamond_white]).toEqual([0, 793]);
});
