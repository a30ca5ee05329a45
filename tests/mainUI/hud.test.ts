/*
 * Tests the HUD around the city without a server: role data is written straight into Global, and
 * time moves only when the clock is run. Before each test the managers are thrown away and built
 * anew, then enterCity opens the main panel, and shown tells which pieces are visible. Later tests
 * change the level or send events and compare the columns, red points and requests that follow.
 * The first spy replaces a check of InvestManager by a switch and a counter that the tests share.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { scenes } from '../../src/Core/Scene/SceneManager';
import { views } from '../../src/Core/View/UIManager';
import '../../src/game';
import { Debug, getInstance, ObjectUtil, Singleton, tell } from '../../src/Common';
import { BaseView } from '../../src/Core/View/BaseView';
import type { ViewClass } from '../../src/Core/View/UIManager';
import { clock, layouts, pointer } from '../../src/engine';
import { GameDataManager } from '../../src/Manager/GameDataManager';
import { TimerManager } from '../../src/Manager/TimerManager';
import { activities } from '../../src/Modules/Activity/ActivityManager';
import { SceneBoss } from '../../src/Modules/Boss/View/SceneBoss';
import { Panel_Fight } from '../../src/Modules/BusyCompetition/View/Panel_Fight';
import { Panel_Hall } from '../../src/Modules/BusyCompetition/View/Panel_Hall';
import { ChatBarView } from '../../src/Modules/Chat/View/ChatBarView';
import { CommonEnum } from '../../src/Modules/Common/CommonEnum';
import { Global } from '../../src/Modules/Common/Global';
import { icons } from '../../src/Modules/Common/links/icons';
import { ConAndSoulModel } from '../../src/Modules/ConAndSoulMate/ConAndSoulModel';
import { PanelShop } from '../../src/Modules/Dust/View/PanelShop';
import { FriendView } from '../../src/Modules/Friend/View/FriendView';
import { MainUiManager, mainUi } from '../../src/Modules/MainUI/MainUiManager';
import { PanelMainUI } from '../../src/Modules/MainUI/View/PanelMainUI';
import { PanelMatchBattle } from '../../src/Modules/Match/View/PanelMatchBattle';
import { PanelMatchSelect } from '../../src/Modules/Match/View/PanelMatchSelect';
import { PackageModel } from '../../src/Modules/Package/PackageModel';
import { sounds } from '../../src/Modules/Sound/SoundManager';
import { TeamBarView } from '../../src/Modules/Team/View/TeamBarView';
import { Tips } from '../../src/Modules/TipAlert/Tips';
import { MenuVo } from '../../src/Modules/UIUpPanel/MenuVo';
import { UIUpperPanelManager, upperPanel } from '../../src/Modules/UIUpPanel/UIUpperPanelManager';
import { InvestManager } from '../../src/Modules/Vip/InvestManager';
import { begin, useTables } from '../views/fixture';
import { cityFiles, cityLayouts } from './layouts';

useTables();

/**
 * planWaits is what the replaced check answers, and checks counts how often it was asked. Both are
 * reset before each test.
 */
let planWaits = false;
let checks = 0;
// The spy sits on the prototype, so it also holds for an instance that is created later.
vi.spyOn(InvestManager.prototype, 'ShowRedPoint').mockImplementation(() => {
  checks++;
  return planWaits;
});

beforeEach(() => {
  begin(cityFiles);
  // This static reference would otherwise still point to the bar of the test before.
  TeamBarView.Instance = null;
  layouts.install(cityLayouts);
  Debug.IsShowLog = false;
  // The old managers must go before the calls below fetch them again, or Init would run on
  // instances that still hold the last test's state.
  for (const cls of [UIUpperPanelManager, MainUiManager, TimerManager]) Singleton.remove(cls);
  getInstance(TimerManager).Init();
  const role_attr: any = { gold: 5000, diamond: 7, diamond_white: 8, assets: 9 };
  Object.assign(Global, { role_id: 1, level: 40, role_attr, role_base: { hero_id: 10001, level: 40, exp: 0 } });
  [planWaits, checks] = [false, 0];
  vi.spyOn(sounds(), 'reviveMainMusic').mockImplementation(() => {});
  upperPanel().Init();
});

const enterCity = () => {
  // The scene is declared present before the panel opens, and 200 ms let the pieces settle before
  // anyone looks.
  scenes().hasScene = true;
  views().OpenSceneMainUI(PanelMainUI);
  clock.run(200);
};

/** What of the HUD shows. */
function shown() {
  // The names come in a fixed order, so the result can be compared as one string, such as 'bottom
  // money' when those two alone are visible. A piece that has not been created counts as hidden.
  const { BottomBtnsUI, UpMoneyUI, UpRoleHeadUI, UpBtnsUI } = upperPanel();
  const pieces = { bottom: BottomBtnsUI, money: UpMoneyUI, head: UpRoleHeadUI, columns: UpBtnsUI };
  return [
    ...Object.entries(pieces).filter(([, piece]) => piece?.visible),
    ...(ChatBarView.Instance?.visible ? [['chat']] : []),
    ...(TeamBarView.Instance?.visible ? [['team']] : []),
  ]
    .map(([name]) => name)
    .join(' ');
}

test('each view has its own part of the HUD, and the city gets everything back', () => {
  const city = 'bottom money head columns chat team';
  enterCity();
  expect(shown()).toBe(city);
  const cases: [ViewClass, string][] = [
    [FriendView, ''],
    [PanelShop, 'money'],
    [PanelMatchBattle, 'bottom money'],
    [PanelMatchSelect, 'bottom money head'],
    [SceneBoss, 'bottom money chat'],
    [Panel_Hall, 'money chat'],
    [Panel_Fight, 'chat'],
  ];
  for (const [real, pieces] of cases) {
    const { name } = real;
    // An empty view with the real one's line in the table.
    const empty = class extends BaseView {};
    const menu = MenuVo.get(ObjectUtil.getClsName(real))!;
    // The empty class gets the real view's flags, so the table is tested without laying out the
    // real screen.
    MenuVo.add(empty, menu.tIsShowBottomBtns, menu.tIsShowUpMoneyView, menu.topBarType, menu.showChat, menu.showTeam);
    views().openView(empty);
    clock.run(200);
    // The name is part of the comparison so that a failure tells which view it was.
    expect([name, shown()]).toEqual([name, pieces]);
    views().getView(empty)!.close();
    // No time passes after the closing: the city has its pieces back at once.
    expect([name, shown()]).toEqual([name, city]);
  }

  // At level 4 the bottom buttons stay hidden even when asked to show.
  Global.level = 4;
  upperPanel().ShowBottomSystemBtnUI(true);
  expect(shown()).toBe('money head columns chat team');
});

test('money that goes and comes back within a frame stays on the bar', () => {
  enterCity();
  const bar = upperPanel().UpMoneyUI!;
  // The diamonds go from 7 to 3 and back with no frame in between, so the bar must not end on the
  // 3 that it was told first.
  for (const diamond of [3, 7]) {
    Global.role_attr.diamond = diamond;
    bar.Update();
  }
  clock.run(1000);
  expect(bar._texts[2].text).toBe('7');
});

test('every icon leads somewhere but those without a screen', () => {
  Debug.IsShowLog = true;
  const ways = [
    vi.spyOn(views(), 'openView'),
    vi.spyOn(views(), 'popView'),
    vi.spyOn(upperPanel(), 'ChangeSceneType'),
    vi.spyOn(getInstance(ConAndSoulModel), 'BeautyInfoTos'),
  ];
  // Both activities are declared open, so that the result does not depend on the day of the week.
  Object.assign(activities(), { CanWeekMidActivity: () => true, CanWeekendAct: () => true });
  for (const way of [...ways, vi.spyOn(Tips, 'ShowTip')]) way.mockImplementation(() => {});
  const isSilent = (name: string) => {
    // The calls are cleared before each click, so that what is counted belongs to this icon alone.
    // A tip counts as an answer too.
    vi.clearAllMocks();
    mainUi().OnClickIcon(name);
    return ![...ways, Tips.ShowTip].some(way => vi.mocked(way).mock.calls.length);
  };
  const names = ['Company', 'Banquet', 'MansionScene', 'BusyCompetition', 'EquipStageUp', 'EquipStarUp'];
  const expected = names.map(name => (icons as Record<string, string>)[`Icon_${name}`]);
  // Both lists are sorted, as only the set of silent icons matters and not their order.
  expect(Object.values(icons).filter(isSilent).sort()).toEqual(expected.sort());
  vi.mocked(Tips.ShowTip).mockRestore();
});

test('red points show what waits behind open features, and are looked at together', () => {
  enterCity();
  clock.run(1000);
  const plans = () => upperPanel().UpBtnsUI!.GetFuncBtnByName(20)!.rootNode.findChild('imgRedPoint').visible;
  checks = 0;
  // Two quiet seconds bring no check at all: the red points are not polled but wait for an event.
  clock.run(2000);
  expect([plans(), checks]).toEqual([false, 0]);

  planWaits = true;
  for (const event of [CommonEnum.EventKey_PackageItem, CommonEnum.EventKey_UpdateStrategy]) tell(event);
  clock.run(2000);
  // Two events in a row lead to a single check, which finds the plan waiting.
  expect([plans(), checks]).toEqual([true, 1]);

  // The plan still waits, but at level 14 its icon must not call.
  Global.level = 14;
  expect(mainUi().CheckShowRedPoint('Icon_Invest')).toBe(false);
});

test('columns refill from the open features, and the bubble of a new level stays until its button is tapped', () => {
  enterCity();
  const names = () =>
    upperPanel()
      .UpBtnsUI!._rightMidBtns.filter(item => item.IsShow())
      .map(item => item.BtnType);
  const full = names();
  // The number of buttons, hidden ones included, is kept to show at the end that refilling reuses
  // them and adds none.
  const nodes = upperPanel().UpBtnsUI!._rightMidBtns.length;
  Global.level = 18;
  tell(CommonEnum.EventKey_RoleLevUp, 18);
  expect(names()).toEqual(['Icon_Vip']);

  const vip = upperPanel().UpBtnsUI!.GetFuncBtnByName(26)!;
  // A refresh alone must not take the bubble away; only after the tap does the next refresh leave
  // it hidden.
  upperPanel().UpdateSystemBtnShow();
  expect(vip.popImg!.visible).toBe(true);
  pointer.tap(vip.btn);
  upperPanel().UpdateSystemBtnShow();
  expect(vip.popImg!.visible).toBe(false);

  Global.level = 40;
  upperPanel().UpdateSystemBtnShow();
  expect([names(), upperPanel().UpBtnsUI!._rightMidBtns.length]).toEqual([full, nodes]);
});

test('who returns to login at once asks nothing for the role that has left', () => {
  const ask = vi.spyOn(getInstance(PackageModel), 'getBagInfoTos').mockImplementation(() => {});
  mainUi().OnEnterGame();
  clock.run(300);
  // The cleaning comes 300 ms after entering, while the request for the bag is still to be sent,
  // and has to cancel it.
  GameDataManager.Instance.CleanGameDate();
  clock.run(2000);
  expect(ask).not.toHaveBeenCalled();
  // The second entry shows that the request does come within 600 ms, once, so the silence before
  // was due to the cleaning.
  Global.role_base = { level: 40 } as any;
  mainUi().OnEnterGame();
  clock.run(600);
  expect(ask).toHaveBeenCalledOnce();
});
