/*
 * Follows links by id and checks where each one leads at a given level, stage and activity state.
 * The targets a link may reach, such as views, the stage jump, the shop page, tips and sharing,
 * are replaced before each test by recorders that push into one shared array. Following a link
 * returns what was recorded and empties the array, so a result holds the traces of that link
 * alone.
 */
import { beforeEach, expect, test } from 'vitest';
import { getInstance, Singleton } from '../../src/Common';
import { LayerManager } from '../../src/Core/Layer/LayerManager';
import { views } from '../../src/Core/View/UIManager';
import { fresh } from '../../src/engine/testing';
import { activities } from '../../src/Modules/Activity/ActivityManager';
import { Global } from '../../src/Modules/Common/Global';
import { NavigateManager } from '../../src/Modules/Common/links/NavigateManager';
import { config } from '../../src/Modules/Config/ConfigManager';
import { PanelShop } from '../../src/Modules/Dust/View/PanelShop';
import { mainUi } from '../../src/Modules/MainUI/MainUiManager';
import { stages } from '../../src/Modules/PVE/PVEManager';
import { shares } from '../../src/Modules/Share/ShareManager';
import { Tips } from '../../src/Modules/TipAlert/Tips';
import { FuncLink as allLinks } from '../../tables/player';
import { Common } from '../../tables/settings';
import { checkpoint } from '../../tables/stages';

const behindStage = { OpenStage: 0, chapter: 2, index: 1 };
const toPanel = (id: number, PanelName: string, funcOpenConfig: any, param: any = [7]) => {
  return { id, link: 'OpenPanel', linkParam: { PanelName, param }, funcOpenConfig };
};
const FuncLink = [
  toPanel(1, 'Panel_Train', ''),
  toPanel(2, 'Panel_Train', { OpenLev: 21 }),
  toPanel(3, 'Panel_Train', { OpenLev: 20, ...behindStage }),
  toPanel(4, 'Panel_PVE', { OpenLev: 20, ...behindStage }),
  toPanel(5, 'Panel_PVE', { OpenLev: 21 }),
  toPanel(6, 'Panel_Train', { OpenStage: 1, chapter: 99, index: 1 }),
  toPanel(77, 'Panel_SevenDay', { OpenLev: 20, ...behindStage }),
  toPanel(8, 'Panel_Shop', '', 1),
];

const closed = '功能未开启';
let news: any[];
let sevenDays = true;

beforeEach(() => {
  fresh();
  LayerManager.init();
  mainUi().OnClickIcon = (...args) => void news.push(args);
  PanelShop.showPage = page => void news.push(['shop', page]);
  views().openView = views().popView = (...args: unknown[]) => void news.push(args);
  read(FuncLink);
  Object.assign(Global, { role_base: { level: 20 } });
  stages().JumpToStage = (...args) => void news.push(args);
  activities().CanSevenDayGoalAct = () => sevenDays;
  Tips.ShowTip = text => void news.push(text);
  shares().doShare = () => void news.push('share');
  news = [];
});

/**
 * Removes the old NavigateManager as the tables are swapped, so that the next getInstance builds a
 * new one and no state of the old table is carried over.
 */
function read(links: object[]) {
  Singleton.remove(NavigateManager);
  Object.assign(config(), { _configDatas: { FuncLink: links, checkpoint, mission: [], Common } });
}

/**
 * The splice empties the array for the next link, and flat takes off one level: a recorded
 * [['Train', [7]]] comes out as ['Train', [7]].
 */
const follow = (id: number) => {
  getInstance(NavigateManager).OnLink(id);
  return news.splice(0).flat();
};

test('a link opens by level, by stage and by the days of an activity', () => {
  // One short of stage 2-1, so link 3 is refused although level 20 meets its OpenLev of 20. Id 9
  // is not in the table and leaves no trace.
  stages().maxStageId = checkpoint.find(({ chapter, index }) => chapter === 2 && index === 1)!.id - 1;
  expect([1, 2, 3, 4, 5, 6, 77, 9].map(follow)).toEqual([
    ['Train', [7]],
    [closed],
    [closed],
    // The stage screen finds an open stage by itself.
    [7, true],
    [closed],
    [closed],
    ['SevenDayGoal', [7]],
    [],
  ]);
  // Now the stage is just reached, which is enough for link 3. Link 77 follows the days instead:
  // open before the stage was reached, closed after it.
  stages().maxStageId++;
  sevenDays = false;
  expect([3, 77].map(follow)).toEqual([['Train', [7]], [closed]]);
  expect(follow(8)).toEqual(['shop', 1]);
});

test('every link of the tables leads somewhere', () => {
  read(allLinks);
  Global.role_base.level = 300;
  stages().maxStageId = 99999;
  // Set here because beforeEach does not reset it and the test above leaves it false.
  sevenDays = true;
  // An empty trace has undefined as its first entry, so a link that does nothing fails just as a
  // refused one does.
  expect(allLinks.filter(({ id }) => [closed, undefined].includes(follow(id)[0]))).toEqual([]);
});
