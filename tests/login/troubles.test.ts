import { beforeAll, expect, test, vi } from 'vitest';
import type { MemoryDoor } from '../../server/door';
import { GameServer } from '../../server/GameServer';
import { LayerManager } from '../../src/Core/Layer/LayerManager';
import { clock, pointer, storage } from '../../src/engine';
import { ChatBarView } from '../../src/Modules/Chat/View/ChatBarView';
import { Sex } from '../../src/Modules/Common/enums';
import { Global } from '../../src/Modules/Common/Global';
import { login } from '../../src/Modules/Login/LoginManager';
import { PanelLoginView } from '../../src/Modules/Login/View/PanelLoginView';
import { PanelServerListView } from '../../src/Modules/Login/View/PanelServerListView';
import { net } from '../../src/Modules/Net/NetManager';
import { ProtoId } from '../../src/Modules/Net/Proto';
import { OperaView } from '../../src/Modules/Opera/View/OperaView';
import { Alert } from '../../src/Modules/TipAlert/Alert';
import { enterAsSample, leave, logIn, startAt, watchStory } from '../entry';
import { answerAlert, pass, see, texts, touch, until } from '../game';

const server = new GameServer();
let door: MemoryDoor;

beforeAll(async () => {
  door = await startAt(server);
});

/** Creates a role by the name of its account: two that are drawn may be the same, and the second would be refused. */
async function createRole(name: string) {
  const view = await watchStory();
  view.input_name.text = name;
  await touch(view.btn_create);
}

const closed = '服务器正在维护，今晚8点重新开放，请先去其他服务器逛逛吧！';
const again = '进入游戏失败，请重新登录';

test.each([
  ['login2', 1, '登录信息有误，请重新登录'],
  ['somebody', 4, '服务器已爆满，请换一个服务器'],
  ['somebody', 5, closed],
  ['enter', 1, again],
  ['select', 1, again],
])('whoever is turned away reads why, and can go on: %s on server %i', async (account, serverId, text) => {
  await logIn(account, serverId);
  if (text === again) await createRole(account);
  if (account === 'select') {
    await until(() => Global.role_id);
    leave();
    await logIn(account);
  }
  await see(text);
  if (Alert.IsShowing) await answerAlert(text);
  expect((await see(PanelLoginView)).coverMask.visible).toBe(false);
  await logIn('test');
  await until(() => Global.role_name === '星梦' && Global.role_id);
  leave();
});

test('an account that is too long is refused, not cut', async () => {
  const view = await see(PanelLoginView);
  await touch(view.btn_account);
  view.input_acc.text = '';
  view.input_acc.type('12345678901');
  await touch(view.btn_accOk);
  await see('帐号长度限制10位以内');
  expect(view.AccountView.visible).toBe(true);
  await touch(view.btn_accClose);
});

test('beside another tab a player comes back as themselves, and a blank makes nobody else', async () => {
  await logIn('test ');
  await until(() => Global.role_id);
  expect(Global.role_name).toBe('星梦');
  // What somebody else's login in that tab leaves.
  storage.set('LoginAcc', 'neighbour');
  storage.set('LoginServer', '2~1');
  leave();
  await touch((await see(PanelLoginView)).btn_enter);
  await until(() => Global.role_id);
  expect([Global.role_name, Global.ServerId]).toEqual(['星梦', 1]);
  leave();
});

/** How far a new player comes before the link is lost for good. */
const steps: [name: string, go: () => Promise<unknown>][] = [
  ['login', async () => {}],
  ['story', () => see(OperaView)],
  ['creation', watchStory],
  ['entry', () => createRole('entry')],
];

test.each(steps)('a player whose link is lost at the step "%s" can log in again', async (name, go) => {
  await logIn(name);
  await go();
  door.open = false;
  door.cut();
  await until(() => texts().includes('网络连接已中断'), 60);
  door.open = true;
  await answerAlert('网络连接已中断');
  await logIn('test');
  await until(() => Global.role_id);
  leave();
  expect((await see(PanelLoginView)).visible).toBe(true);
});

test('nothing that needs a role can be tapped on the way back to the login', async () => {
  await logIn('test');
  await until(() => ChatBarView.Instance?.visible);
  leave();
  const left = [LayerManager.Scene, LayerManager.UIUpUIView].flatMap(layer => layer.children);
  expect(left.filter(piece => piece.visible)).toEqual([]);
  await see(PanelLoginView);
});

test('whoever changes their mind before the pictures come is shown as chosen last', async () => {
  await logIn('fickle');
  const view = await watchStory();
  view.OnChangeSex(Sex.girl);
  view.chooseSkin(1001);
  await until(() => view.living.visible && view.skNode.skin);
  const [picture, skeleton] = [view.skNode.skin, view.living.url];
  view.chooseSkin(1002);
  view.chooseSkin(1001);
  await pass(2);
  expect([view.skNode.skin, view.living.url, view.living.visible]).toEqual([picture, skeleton, true]);
  leave();
});

test('another server can be chosen while the login to the first begins', async () => {
  await logIn('hasty');
  const view = await see(PanelLoginView);
  expect(view.coverMask.visible).toBe(true);
  view.OnSelectServer(2);
  expect(view.coverMask.visible).toBe(false);
  await logIn('test');
  await until(() => Global.role_id);
  leave();
});

test('a press that waits for a new list of servers is off once the player opens the list', async () => {
  const view = await see(PanelLoginView);
  const manager = login();
  const load = vi.spyOn(manager, 'fetchList').mockImplementation(() => {});
  manager.LoginUIShowTime! -= 400_000;
  await logIn('test');
  await touch(view.btn_server);
  const [, , arrive] = load.mock.calls[0];
  load.mockRestore();
  arrive([...manager.serverListData!]);
  await touch((await see(PanelServerListView)).btnSerClose);
  expect([view.coverMask.visible, net().IsConnectActive()]).toEqual([false, false]);
  await logIn('test');
  await until(() => Global.role_id);
  leave();
});

test('one login is enough, whatever happens to the link and the list of servers', async () => {
  const receive = vi.spyOn(server, '$answer').mockImplementation(() => {});
  await logIn('test');
  const view = await see(PanelLoginView);
  await see('服务器连接失败');
  expect(view.coverMask.visible).toBe(false);

  receive.mockReset();
  const manager = login();
  const address = manager.curServerInfo!.game;
  manager.curServerInfo!.game = 'nowhere';
  pointer.tap(view.btn_enter);
  expect(view.coverMask.visible).toBe(false);
  manager.curServerInfo!.game = address;

  // The list is old by now, and the line slow.
  door.delay = 200;
  manager.LoginUIShowTime! -= 400_000;
  pointer.tap(view.btn_enter);
  pointer.tap(view.btn_enter);
  await until(() => net().IsConnectActive());
  door.cut();
  door.delay = 0;
  await until(() => Global.role_id);
  const logins = receive.mock.calls.filter(([, tos]) => tos.GetProtoId() === ProtoId.m_client_login_tos);
  expect(logins.length).toBe(1);
});

test('each test begins at noon, however late it was in the last one', async () => {
  for (const passes of [6, 0]) {
    await enterAsSample();
    expect(Global.GetServerDate().getHours()).toBe(12);
    clock.step(passes * 3_600_000);
  }
});
