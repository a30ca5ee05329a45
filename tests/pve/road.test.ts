/*
 * Takes a newcomer by taps from the first story to the comic, with a lost fight, a new card, a
 * box, a sweep and a purchase on the way. The task bar sets the course: followTaskBar clears the
 * screen, collects what is done and taps on to the next stage, where fight takes over, and
 * winNextStage joins the two and returns to the map. The helpers read the role from a variable of
 * the module, so the test has to enter before it calls them.
 */
import { expect, test } from 'vitest';
import type { Role } from '../../server/Role';
import { views } from '../../src/Core/View/UIManager';
import type { Label, Sprite } from '../../src/engine';
import { CardNewRoleView } from '../../src/Modules/Card/View/CardNewRoleView';
import { PanelCardView } from '../../src/Modules/Card/View/PanelCardView';
import { PopViewFightEnd } from '../../src/Modules/CardFight/View/PopViewFightEnd';
import { ComicView } from '../../src/Modules/Comic/View/ComicView';
import { MainTaskBarView } from '../../src/Modules/Mission/View/MainTaskBarView';
import { OperaView } from '../../src/Modules/Opera/View/OperaView';
import { PopStageInfo } from '../../src/Modules/PVE/View/PopStageInfo';
import { PVEOperaOverView } from '../../src/Modules/PVE/View/PVEOperaOverView';
import { PVEStageOverView } from '../../src/Modules/PVE/View/PVEStageOverView';
import { PVEStageView } from '../../src/Modules/PVE/View/PVEStageView';
import { PVESweepView } from '../../src/Modules/PVE/View/PVESweepView';
import { AlertVipView } from '../../src/Modules/TipAlert/View/AlertVipView';
import { AwardsView } from '../../src/Modules/TipAlert/View/AwardsView';
import { mainLine, milestones } from '../../tables/road/mainLine';
import { enterAsNewcomer } from '../entry';
import { answerAlert, pass, see, shown, texts, touch, touchOutside, until } from '../game';

/**
 * Looks at the present moment only and doesn't wait, which makes it fit as the condition of a
 * loop. Subclasses of the kind count too.
 */
const isShown = (kind: abstract new () => Sprite) => shown().some(node => node instanceof kind);

/** Taps beside whatever comes up: verdicts, awards, new levels and new features. */
async function tapUntil(isThere: () => boolean) {
  await pass(1.5);
  for (let taps = 0; !isThere(); taps++) {
    // Stops after twelve taps without success and reports the texts on screen, where the loop
    // would otherwise go on for good.
    expect(taps, texts().join(' | ')).toBeLessThan(12);
    await touchOutside();
    await pass(1.5);
  }
}

/**
 * An empty pop list alone isn't enough here: the awards are looked for separately.
 */
const dismissPopUps = () => tapUntil(() => views().checkPopListIsEmpty() && !isShown(AwardsView));

let role: Role;
/**
 * Works as an index only while the ids in mainLine follow each other without a gap from
 * milestones.firstDay on.
 */
const currentTask = () => mainLine[role.mainMission - milestones.firstDay];

/** Collects main tasks up to the next stage's, and follows that. Those of other features count as done. */
async function followTaskBar() {
  await dismissPopUps();
  const bar = await see(MainTaskBarView);
  // Goes on while the task is no stage, or is a stage already won whose award still waits. It ends
  // at the first stage without a win, and the tap after the loop leads there.
  for (let task = currentTask(); !task.name.startsWith('通关') || role.total(task.deed); task = currentTask()) {
    role.reached(task.deed, task.need);
    await pass(0.5);
    await touch(bar.mainTaskBg);
    await dismissPopUps();
  }
  await touch(bar.mainTaskBg);
}

/** From a stage's information to its result, and the stars there. A power in red is warned of. */
async function fight() {
  // Read before the tap, since the colour decides whether a warning has to be answered. Waiting
  // for one that doesn't come would fail the test.
  const isWeak = (await see(PopStageInfo)).textExecPower.innerHTML.includes('#d82121');
  await touch('挑战');
  if (isWeak) await answerAlert(/可能会失败/);
  await see(PopViewFightEnd);
  await tapUntil(() => isShown(PVEStageOverView));
  const { Win, Star1, Star2, Star3 } = await see(PVEStageOverView);
  await pass(2);
  // A lost fight gives 0 whatever the stars show, so callers can tell a win by a number above 0.
  return Win.visible ? [Star1, Star2, Star3].filter(star => star.visible).length : 0;
}

async function winNextStage(name: string) {
  await followTaskBar();
  await see(name, await see(PopStageInfo));
  const stars = await fight();
  await tapUntil(() => isShown(PVEStageView));
  return stars;
}

async function raise(wall: PanelCardView, toLevel: number) {
  const node = (path: string) => wall.cardOverView.findChild<Label>(`ViewStack/item1/Exp/${path}`);
  const level = () => Number(node('TextLevel').text);
  // Waits for each level to show before the next tap, so taps and levels stay in step. A card
  // already at toLevel gets no tap.
  for (let next = level() + 1; next <= toLevel; next++) {
    await touch(node('LevelUpBox/BtnUpgrade'));
    await until(() => level() === next);
  }
}

test('a newcomer plays from the first story to the comic, by taps', async () => {
  // The outer parentheses are needed, as a statement that begins with a brace would be read as a
  // block.
  ({ role } = await enterAsNewcomer());
  await followTaskBar();
  await touch((await see(OperaView)).img_end);
  await see('初来乍到', await see(PVEOperaOverView));
  await touch('点击空白处返回地图');
  const map = await see(PVEStageView);

  expect(await winNextStage('第一次开播')).toBe(3);
  expect(await winNextStage('房东来敲门')).toBeGreaterThan(0);
  expect(await winNextStage('毒舌观众')).toBeGreaterThan(0);
  await followTaskBar();
  await see('签约考核', await see(PopStageInfo));
  // The loss is part of the way: its result screen holds the link to the cards, and the same stage
  // is won after the card has reached level 15.
  expect(await fight()).toBe(0);

  await touch((await see(PVEStageOverView)).failUpBox1);
  const wall = await see(PanelCardView);
  await dismissPopUps();
  await touch('小雨', wall.list2);
  const reveal = await see(CardNewRoleView);
  await pass(10);
  await touch(reveal.closeBtn);
  await see('小雨', wall.cardOverView);
  await raise(wall, 15);
  await touch(wall.cardOverView.findChild('BtnReturn'));
  await touch(wall.btnClose);
  expect(await winNextStage('签约考核')).toBeGreaterThan(0);

  await dismissPopUps();
  // Winning the fifth stage has moved the map on to chapter 2, so the way to the first box leads
  // back one chapter.
  await touch(map.btnLastChapter);
  await touch(map.boxView.findChild('Box1'));
  await touch('领取');
  await see(AwardsView);
  await dismissPopUps();
  expect([role.boxes[1], map.boxView.findChild('Box1/getImg').visible]).toEqual([[4], true]);

  await touch(map.stageItemList[1].icon);
  await touch('扫荡5次');
  const sweeps = await see(PVESweepView);
  expect(sweeps.sweepItemList).toHaveLength(5);
  await touch('返回', sweeps);
  await dismissPopUps();

  // Read just before the purchase, because fights and sweeps have changed it by now. The map must
  // then show 60 more, even if that exceeds 120.
  const { energy } = role;
  await touch(map.btnAddEnergy);
  await touch('购买');
  const offer = await see(AlertVipView);
  await touch('确定', offer);
  await see(`${energy + 60}/120`, map);
  await touch('取消', offer);

  expect(await winNextStage('新人挑战赛')).toBeGreaterThan(0);
  await followTaskBar();
  await see(ComicView);
  await pass(40);
  await see('消失的麦克风', await see(PVEOperaOverView));
  await touch('点击空白处返回地图');
  await see('通关「消失的麦克风」(领奖)', await see(PVEStageView));
});
