/*
 * Plays a role up to the level that opens the city, then enters the running game on the same
 * server and checks which city icons carry a red point.
 */
import { expect, test } from 'vitest';
import { finishLessons } from '../../server/areas/guide';
import { tables } from '../../server/tables';
import { enterGame } from '../../src/dev/entry';
import { mainUi } from '../../src/Modules/MainUI/MainUiManager';
import { openingLevel } from '../../tables/mainUI';
import { startAt } from '../entry';
import { Player } from './Player';

/** The icons along the bottom also show in the live room, so the city doesn't bring them. */
const bottomBar = 210;
const cityEntry = 67;

test('whoever comes into the city for the first time finds few new red points', async () => {
  const player = new Player(1);
  while (player.role.base.level < openingLevel(cityEntry)) player.play(0.1);
  player.client.leave();
  finishLessons(player.role);
  await startAt(player.server);
  await enterGame('新人');
  const icons = tables.MainUI.filter(({ Pos, OnlyName }) => Pos && Pos !== bottomBar && OnlyName);
  const lit = icons.filter(({ OnlyName }) => mainUi().CheckShowRedPoint(OnlyName));
  // toEqual compares the order too, so moving a row in the MainUI table can fail here just as an
  // extra red point does.
  expect(lit.map(({ name }) => name)).toEqual(['福利', '关卡', '直播活动']);
});
