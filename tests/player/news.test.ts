/*
 * Checks when the player is told of features that a new level has opened. The news has to wait
 * while something else holds the player's attention: a comic, a quiz, a show, a contest or a
 * battle. The tests start such an occupation, give experience, make sure that OpenFunction stays
 * away, and then end the occupation and wait for the news.
 */
import { expect, test } from 'vitest';
import { views } from '../../src/Core/View/UIManager';
import { contestSlot, openWall } from '../../src/dev/battleSteps';
import { enterContest, openContests } from '../../src/dev/matchSteps';
import { startShow } from '../../src/dev/webCastActivitySteps';
import { AskView } from '../../src/Modules/Ask/View/AskView';
import { PanelBattle } from '../../src/Modules/Battle/View/PanelBattle';
import { comics } from '../../src/Modules/Comic/ComicManager';
import { ComicView } from '../../src/Modules/Comic/View/ComicView';
import { icons } from '../../src/Modules/Common/links/icons';
import { OpenFunction } from '../../src/Modules/Player/View/OpenFunction';
import { upperPanel } from '../../src/Modules/UIUpPanel/UIUpperPanelManager';
import { ShowType } from '../../src/Modules/WebCastActivity/enums';
import { tables } from '../../tables';
import { enterAsNewcomer, enterAsSample } from '../entry';
import { pass, see, touch, touchIcon, touchOutside, until } from '../game';

const expOf = (level: number) => tables.level.find(row => row.level === level)!.exp;

test('each of two levels at once tells what it has opened, when the comic is over', async () => {
  const { role } = await enterAsNewcomer(role => Object.assign(role.base, { level: 11, exp: 0 }));
  comics().startComic(tables.Comic[0].comicId);
  const comic = await see(ComicView);
  // Starting at level 11 with no experience, the two amounts together pass levels 11 and 12, so
  // the role rises twice in one go.
  role.addExp(expOf(11) + expOf(12));
  await pass(3);
  expect(views().getView(OpenFunction)).toBeNull();
  // The number of pages is not fixed here: taps go on until the comic is destroyed, with half a
  // second for each to take effect.
  for (; !comic.destroyed; await pass(0.5)) await touchOutside();
  for (const feature of ['城市', '晋升']) {
    // The news comes one feature at a time, lower level first, and the second shows after the
    // first is tapped away.
    await until(() => views().getView(OpenFunction)?.txt.text === feature);
    await touchOutside();
  }
});

const toCity = () => touch(upperPanel().BottomBtnsUI!._changeSceneBtn.btn);

// Each row has a name, a step that occupies the player and a step that sets the player free.
test.each<[string, begin: () => Promise<unknown>, end: () => Promise<unknown>]>([
  [
    'the quiz',
    async () => {
      await touchIcon(icons.Icon_Ask);
      await touch('开始答题');
      await see('1/20');
    },
    async () => touch((await see(AskView)).btnReturn),
  ],
  ['a show', () => startShow(ShowType.gomoku), toCity],
  ['a contest', () => openContests('全天练习赛').then(enterContest), toCity],
  [
    'a battle',
    async () => {
      await openWall(3);
      await contestSlot('新人角落');
    },
    async () => touch((await see(PanelBattle)).closeBtn),
  ],
])('a new level is told when the player is done with %s', async (_, begin, end) => {
  const { role } = await enterAsSample(role => Object.assign(role.base, { level: 26, exp: 0 }));
  await begin();
  role.addExp(expOf(26));
  // Three seconds give news that wrongly did not wait the time to appear, so the check for null
  // means something.
  await pass(3);
  expect(views().getView(OpenFunction)).toBeNull();
  await end();
  // Exactly the experience of level 26 was given, so this feature belongs to the single rise to
  // level 27.
  await until(() => views().getView(OpenFunction)?.txt.text === '回收');
});
