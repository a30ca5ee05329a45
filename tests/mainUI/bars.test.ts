/*
 * Checks the chat, team and task bars of the city in a running game: when they show, how far they
 * reach, and what taps on them lead to. Each test enters with the sample role, changes the task
 * beforehand or the role's data afterwards, and looks at the views on screen. Views open and close
 * over time, so see waits for one before anything is asserted about it.
 */
import { expect, test } from 'vitest';
import { tell } from '../../src/Common';
import { views } from '../../src/Core/View/UIManager';
import { Point, type Sprite } from '../../src/engine';
import { ChatBarView } from '../../src/Modules/Chat/View/ChatBarView';
import { CommonEnum } from '../../src/Modules/Common/CommonEnum';
import { icons } from '../../src/Modules/Common/links/icons';
import { DustShopView } from '../../src/Modules/Dust/View/DustShopView';
import { PanelMainUI } from '../../src/Modules/MainUI/View/PanelMainUI';
import { MainTaskBarView } from '../../src/Modules/Mission/View/MainTaskBarView';
import { PanelPackage } from '../../src/Modules/Package/View/PanelPackage';
import { PanelTeamInfo } from '../../src/Modules/Team/View/PanelTeamInfo';
import { TeamBarView } from '../../src/Modules/Team/View/TeamBarView';
import { AwardsView } from '../../src/Modules/TipAlert/View/AwardsView';
import { TrainView } from '../../src/Modules/Train/View/TrainView';
import { PanelWeal } from '../../src/Modules/Weal/View/PanelWeal';
import { mainLine } from '../../tables/road/mainLine';
import { enterAsSample } from '../entry';
import { pass, see, shown, slip, touch, touchIcon } from '../game';

/**
 * Each instance counts, so 2 means one chat bar and one team bar, and a bar shown twice would give
 * a higher number.
 */
const bars = () => shown().filter(node => node instanceof ChatBarView || node instanceof TeamBarView).length;

test('the bars of the city leave a screen that has no line in the menus, and come back', async () => {
  await enterAsSample();
  await see(TeamBarView);
  views().openView(DustShopView);
  const shop = await see(DustShopView);
  expect(bars()).toBe(0);
  shop.close();
  await see(TeamBarView);
  expect(bars()).toBe(2);
});

test('the longest task ends before the team bar', async () => {
  // toSorted works on a copy; sorting in place would reorder the table for everything else that
  // reads it.
  const { id } = mainLine.toSorted((a, b) => b.name.length - a.name.length)[0];
  await enterAsSample(role => (role.mainMission = id));
  const { mainTaskBg, lab_mainTask } = await see(MainTaskBarView);
  const { teamBox } = await see(TeamBarView);
  // The right edge is turned into stage coordinates, since the nodes lie in different parents. The
  // label is measured by contentWidth, because its box need not be as wide as its words.
  const endOf = (node: Sprite, width = node.width) => node.toStage(new Point(width, 0)).x;
  expect(endOf(mainTaskBg)).toBeLessThanOrEqual(teamBox.x);
  expect(endOf(lab_mainTask, lab_mainTask.contentWidth)).toBeLessThan(teamBox.x - 10);
});

test('the sign beside the main task takes taps too', async () => {
  await enterAsSample();
  await touch((await see(MainTaskBarView)).mainTaskBtn);
  await see(AwardsView);
});

test('whoever taps twice on the task bar finds the pop-up that it leads to as it opens', async () => {
  const { id } = mainLine.find(({ name }) => name === '送朋友去培训')!;
  await enterAsSample(role => (role.mainMission = id));
  await touch((await see(MainTaskBarView)).mainTaskBg);
  await slip(600);
  await see(TrainView);
  await pass(1);
  // Exactly one entry is wanted: a second tap that got through could have opened the pop-up again
  // or closed it.
  expect(views().popViewList.map(view => view.constructor)).toEqual([TrainView]);
});

test('whoever taps on after leaving a screen stays out of all others', async () => {
  await enterAsSample();
  await touchIcon(icons.Icon_Weal);
  await touch((await see(PanelWeal)).closeBtn);
  await slip(700);
  await pass(1);
  // A tap that fell through to the city after the closing would have left a view in this list.
  expect(views().openViewList).toEqual([]);
});

test("the city's panel, arriving late, brings no bars over an open screen", async () => {
  await enterAsSample();
  const city = await see(PanelMainUI);
  views().openView(PanelPackage);
  await see(PanelPackage);
  // The event is sent by hand with the city's panel while the package covers it, as if the panel
  // had only now finished opening.
  tell(CommonEnum.UI_ViewOnShow, [city]);
  expect(bars()).toBe(0);
});

test("the team bar follows the player's level, name and VIP level while it shows, and so does the pop-up that it opens", async () => {
  const { role } = await enterAsSample();
  const bar = await see(TeamBarView);
  await see('Lv.40', bar);
  role.server.rules.commands.level(role, 41);
  await see('Lv.41', bar);
  role.base.role_name = '晚风';
  // Setting the name on the server's role tells the client nothing; the message does that.
  role.push('m_client_rename_toc', { name: '晚风' });
  await see('晚风', bar);
  role.server.rules.commands.pay(role, 200);
  await see('V4', bar);
  views().popView(PanelTeamInfo);
  const popup = await see(PanelTeamInfo);
  // The pop-up was opened after the changes, so it has to show the present values and not those of
  // the login.
  for (const words of ['Lv.41', '晚风', '晚风的队伍', 'V4']) await see(words, popup);
});
