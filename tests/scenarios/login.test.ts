import { expect, test } from 'vitest';
import { GameServer } from '../../server/GameServer';
import { Global } from '../../src/Modules/Common/Global';
import { PanelCreateRole } from '../../src/Modules/Login/View/PanelCreateRole';
import { PanelLoginView } from '../../src/Modules/Login/View/PanelLoginView';
import { leave, logIn, startAt, watchStory } from '../entry';
import { gone, see, touch, until } from '../game';

test('a new player creates a role, though the name is taken and the link is lost, and a friend plays next', async () => {
  const server = new GameServer();
  const door = await startAt(server);
  await logIn('newcomer');
  const view = await watchStory();
  view.input_name.text = '星梦';
  await touch(view.btn_create);
  await see('名字已被使用');

  view.OnChangeSex(2);
  view.chooseSkin(1003);
  view.input_name.text = '小星星';
  await touch(view.btn_create);
  door.cut();
  await until(() => Global.role_id);
  expect(Global.role_name).toBe('小星星');
  expect(Global.role_base.sex).toBe(2);
  expect(Global.level).toBe(1);
  expect(server.roleOf('newcomer').skin).toBe(1003);
  await gone(PanelCreateRole);
  await until(() => !PanelLoginView.Instance);

  leave();
  expect(Global.role_id).toBe(0);
  await logIn('test');
  await until(() => Global.role_id, 3);
  expect([Global.role_name, Global.level]).toEqual(['星梦', 40]);
  leave();
  const { lastAcc, lastServerId } = await see(PanelLoginView);
  expect([lastAcc, lastServerId]).toEqual(['test', '1']);
});
