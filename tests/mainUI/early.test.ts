/*
 * Opens screens by their icons before their data has arrived, and checks that they come up without
 * it and fill in later.
 */
import { expect, test } from 'vitest';
import { GameServer } from '../../server/GameServer';
import { views } from '../../src/Core/View/UIManager';
import { readyRole } from '../../src/dev/entry';
import { Global } from '../../src/Modules/Common/Global';
import { icons } from '../../src/Modules/Common/links/icons';
import { PanelLoginView } from '../../src/Modules/Login/View/PanelLoginView';
import { mainUi } from '../../src/Modules/MainUI/MainUiManager';
import { logIn, startAt } from '../entry';
import { gone, pass, texts, until } from '../game';

test.each([
  [icons.Icon_Card, '我的朋友 4/8'],
  [icons.Icon_Achievement, '未完成'],
  [icons.Icon_Recycle, '小雨碎片'],
  [icons.Icon_ItemCompound, '初级徽章'],
  [icons.Icon_LuxuryCar, '3420'],
  [icons.Icon_TalentFight, '街角咖啡馆'],
])('on a slow line, %s opens before it knows anything, and then shows "%s"', async (icon, wording) => {
  const door = await startAt(new GameServer());
  readyRole(door.server, 'test');
  await logIn('test');
  await gone(PanelLoginView);
  await until(() => Global.role_id && views().getCurrentView());
  // The delay starts only when the role and the first view are there, so the login is not slowed.
  // After one second no answer can have come through the 1500 ms; four more leave time for it.
  door.delay = 1500;
  mainUi().OnClickIcon(icon);
  await pass(1);
  expect(texts()).not.toContain(wording);
  await pass(4);
  expect(texts()).toContain(wording);
});
