/*
 * Checks the queue of pop-ups in PlayerManager: their order, that they wait for each other, and
 * that they end with their role. Plain views replace the real screens; each writes its name into
 * seen and most leave in close the way to shut them. Tests fill the queue through award, rise and
 * the player's methods, then closeAll steps the clock and closes what shows until nothing more
 * comes. Both variables are shared by the tests, so they are reset before each one.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { Debug, Singleton, tell } from '../../src/Common';
import { BaseView } from '../../src/Core/View/BaseView';
import { UIManager, views } from '../../src/Core/View/UIManager';
import { call, clock, type Fn } from '../../src/engine';
import { GameDataManager } from '../../src/Manager/GameDataManager';
import { cards } from '../../src/Modules/Card/CardManager';
import { CardNewRoleView } from '../../src/Modules/Card/View/CardNewRoleView';
import { CommonEnum } from '../../src/Modules/Common/CommonEnum';
import { Global } from '../../src/Modules/Common/Global';
import { Build_LevelUp } from '../../src/Modules/Company/LevelUp/Build_LevelUp';
import { FightPointView } from '../../src/Modules/GrowSys/View/FightPointView';
import { GuideManager } from '../../src/Modules/Guide/GuideManager';
import { MainUiManager } from '../../src/Modules/MainUI/MainUiManager';
import { OperaManager } from '../../src/Modules/Opera/OperaManager';
import { PlayerManager, player } from '../../src/Modules/Player/PlayerManager';
import { OpenFunction } from '../../src/Modules/Player/View/OpenFunction';
import { Role_LevelUp } from '../../src/Modules/Player/View/Role_LevelUp';
import { AwardsTip } from '../../src/Modules/TipAlert/AwardsTip';
import { WealManager } from '../../src/Modules/Weal/WealManager';
import { begin, useTables } from '../views/fixture';

useTables();

/** What the player has seen, in order, and how to close what shows. */
let seen: string[] = [];
/**
 * Null means that nothing on show is waiting to be closed.
 */
let close: Fn | null = null;

vi.spyOn(AwardsTip, 'ShowPanel').mockImplementation((awards, closed) => {
  seen.push(`awards ${awards}`);
  close = closed!;
});

const popup = (name: string) =>
  class extends BaseView {
    override onShow(...params: any[]) {
      // Parameters are written behind the name, so a view that is shown with unexpected ones fails
      // the comparison.
      seen.push([name, ...params].join(' '));
      close = () => this.close();
    }
    override onDispose() {
      cards().ShowCardList = [];
      player().ShowNextPop();
    }
  };
const FirstRecharge = popup('first recharge');

// Finishing the mission hands out a new award while the queue is being worked off. It must still
// show, although it came last.
vi.spyOn(GuideManager.prototype, 'onFinishTask').mockImplementation(mission => {
  seen.push(`mission ${mission} is done`);
  award('of the lesson');
  return true;
});

class NewFeature extends popup('new feature') {
  /**
   * Leaves out the parameters, so that just the name lands in the list.
   */
  override onShow() {
    super.onShow();
  }
}

/**
 * Sets no close and does not ask for the next pop-up, so the queue has to go on by itself after
 * it.
 */
class FightPoint extends BaseView {
  override onShow(rise: number) {
    seen.push(`fight point ${rise}`);
  }
}

/** Only the order matters here, so plain views stand in for these screens. */
const standIns = new Map<unknown, any>([
  [CardNewRoleView, popup('new cards')],
  [Role_LevelUp, popup('new level')],
  [Build_LevelUp, popup('company level')],
  [OpenFunction, NewFeature],
  [FightPointView, FightPoint],
]);
const { popView } = UIManager.prototype;
vi.spyOn(UIManager.prototype, 'popView').mockImplementation((cls: any, ...rest: any[]) =>
  Reflect.apply(popView, views(), [standIns.get(cls) ?? cls, ...rest]),
);
vi.spyOn(WealManager.prototype, 'firstChargeShow').mockReturnValue(true);
vi.spyOn(MainUiManager.prototype, 'OnClickIcon').mockImplementation(icon => {
  if (icon === 'Icon_FirstPay') views().popView(FirstRecharge);
  else seen.push(`${icon} is closed`);
});

const rise = (level: number) => {
  // The level is set before the event goes out, so that listeners reading Global.level find the
  // new one.
  Global.level = level;
  tell(CommonEnum.EventKey_RoleLevUp, level);
  player().checkOpenFunction();
};
const award = (name: string) => player().ShowAwardsTip([name] as any);

/** Closes one pop-up after the other, and returns what showed. */
function closeAll(frameTime?: number) {
  // Counts frames with nothing to close. A closing starts the count afresh, so there may be a
  // pause between two pop-ups, but not one of some twenty frames.
  for (let idle = 0; idle < 20; idle++) {
    clock.step(frameTime);
    if (!close) continue;
    const step = close;
    // Cleared before the call, because closing may show the next pop-up at once and set close
    // anew. Clearing it afterwards would lose that one.
    close = null;
    call(step);
    idle = 0;
  }
  return seen.splice(0);
}

beforeEach(() => {
  begin();
  Debug.IsShowLog = false;
  Global.role_id = 1;
  // A new manager starts with an empty queue, whatever the test before has left in it.
  Singleton.remove(PlayerManager);
  player();
  [cards().ShowCardList, seen, close] = [[], [], null];
});

test('pop-ups show one at a time, in the order of their kinds', () => {
  award('A');
  player().checkActivityPop('Charge');
  player().ShowFightPointUp(5);
  // Of two rises in fighting strength that wait together, just the later one is shown: 7, not 5.
  player().ShowFightPointUp(7);
  player().setAwardsMissionId(12);
  rise(15);
  player().ShowCompanyLevUp();
  cards().ShowCardList = [2001];
  player().PopNewCardTip();
  award('B');
  // Time alone does not move the queue on: awards A stays until it is closed. Awards B, though
  // added last, then comes second, ahead of the other kinds.
  clock.run(1000);
  expect(seen).toEqual(['awards A']);
  expect(closeAll()).toEqual([
    ...['awards A', 'awards B', 'new cards', 'new level', 'company level', 'new feature'],
    ...['fight point 7', 'first recharge', 'Charge is closed', 'mission 12 is done', 'awards of the lesson'],
  ]);
  expect(player().isShowPoping).toBe(false);
});

test('a level reached in passing is told after the next awards, and holds back what asks for money', () => {
  // With nothing else waiting, the new feature shows at once, while the new level itself is kept
  // until the next awards.
  rise(15);
  expect(closeAll()).toEqual(['new feature']);
  award('A');
  expect(closeAll()).toEqual(['awards A', 'new level', 'first recharge']);
  // For a level on this list there is no news, and the first recharge stays away too.
  player().noLevPlayer = [3];
  rise(3);
  award('B');
  expect(closeAll()).toEqual(['awards B']);
});

test('a level that comes while awards wait for the end of a story is told after these', () => {
  OperaManager.playing = true;
  award('A');
  rise(3);
  // Two rises during the story lead to one piece of level news, and the awards B further down must
  // not bring it back.
  rise(15);
  OperaManager.playing = false;
  clock.run(500);
  expect(closeAll()).toEqual(['awards A', 'new level', 'new feature', 'first recharge']);
  award('B');
  expect(closeAll()).toEqual(['awards B']);
});

test('on a phone that draws two frames a second, they follow each other too', () => {
  rise(15);
  award('A');
  // Each step of the clock lasts 500 ms here, so several short delays can run out within a single
  // frame.
  expect(closeAll(500)).toEqual(['new feature', 'awards A', 'new level', 'first recharge']);
});

test('a return to login in the middle leaves nothing for the next role', () => {
  cards().ShowCardList = [2001];
  player().PopNewCardTip();
  // One frame brings the new cards up, so that the rest is queued behind an open pop-up.
  clock.step();
  rise(15);
  for (const name of ['A', 'B']) award(name);
  player().ShowCompanyLevUp();
  expect(seen.splice(0)).toEqual(['new cards']);

  // The queue is emptied before the views are closed, since a view that is disposed asks for the
  // next pop-up and would otherwise show one of the old role's.
  GameDataManager.Instance.CleanGameDate();
  views().closeAllViews(false);
  clock.run(1000);
  Global.role_id = 2;
  player().checkPopView();
  expect(closeAll()).toEqual([]);
  award('C');
  expect(closeAll()).toEqual(['awards C']);
});
