import { beforeAll, expect, test, vi } from 'vitest';
import { MemoryDoor } from '../../server/door';
import { GameServer } from '../../server/GameServer';
import { getInstance } from '../../src/Common';
import { UIManager } from '../../src/Core/View/UIManager';
import { pointer } from '../../src/engine';
import { NetReconnectManager } from '../../src/Manager/NetReconnectManager';
import { Global } from '../../src/Modules/Common/Global';
import { LoginManager } from '../../src/Modules/Login/LoginManager';
import { PanelCreateRole } from '../../src/Modules/Login/View/PanelCreateRole';
import { PanelLoginView } from '../../src/Modules/Login/View/PanelLoginView';
import { NetManager } from '../../src/Modules/Net/NetManager';
import { ProtoId } from '../../src/Modules/Net/Proto';
import { OperaManager } from '../../src/Modules/Opera/OperaManager';
import { OperaView } from '../../src/Modules/Opera/View/OperaView';
import { Alert } from '../../src/Modules/TipAlert/Alert';
import { startGame, texts, until } from '../game';

const server = new GameServer();
let door: MemoryDoor;

beforeAll(async () => {
  await startGame();
  door = new MemoryDoor(server);
  pointer.move(360, 700);
}, 120_000);

const creation = () => getInstance(UIManager).getView(PanelCreateRole);
const leave = () => getInstance(NetReconnectManager).ReturnToLogin();

/** Types an account and presses the button, as players do. */
async function logIn(account: string, serverId = 1) {
  await until(() => PanelLoginView.Instance?.displayed);
  const view = PanelLoginView.Instance!;
  view.OnSelectServer(serverId);
  pointer.tap(view.btn_account);
  view.input_acc.text = '';
  view.input_acc.type(account);
  pointer.tap(view.btn_accOk);
  pointer.tap(view.btn_enter);
  return view;
}

/** Sees the story through, as far as the creation of the role. */
async function watchStory() {
  await until(() => OperaView.instance?.displayed);
  OperaManager.endOpera();
  await until(() => creation()?.displayed);
  return creation()!;
}

test('a new player creates a role and enters, though the name is taken and the link is lost', async () => {
  server.roleOf('test');
  await logIn('newcomer');
  const view = await watchStory();
  view.input_name.text = '星梦';
  pointer.tap(view.btn_create);
  await until(() => texts().includes('名字已被使用'));

  view.OnChangeSex(2);
  view.chooseSkin(1003);
  view.input_name.text = '小星星';
  pointer.tap(view.btn_create);
  door.cut();
  await until(() => Global.role_id);
  expect([Global.role_name, Global.role_base.sex, Global.level]).toEqual(['小星星', 2, 1]);
  expect(server.roleOf('newcomer').skin).toBe(1003);
  await until(() => !PanelLoginView.Instance && !creation());
});

test('a returning player is back at once, on the server of the last time', async () => {
  leave();
  expect(Global.role_id).toBe(0);
  await logIn('test');
  await until(() => Global.role_id, 3);
  expect([Global.role_name, Global.level]).toEqual(['星梦', 40]);
  leave();
  await until(() => PanelLoginView.Instance?.displayed);
  expect([PanelLoginView.Instance!.lastAcc, PanelLoginView.Instance!.lastServerId]).toEqual(['test', '1']);
});

const message = '服务器正在维护，今晚8点重新开放，请先去其他服务器逛逛吧！';
const again = '进入游戏失败，请重新登录';

test.each([
  ['login1', 1, '服务器开小差了，请稍后再试'],
  ['somebody', 4, '服务器已爆满，请换一个服务器'],
  ['somebody', 5, message],
  ['enter', 1, again],
  ['select', 1, again],
])('whoever is turned away reads why, and can go on: %s on server %i', async (account, serverId, text) => {
  await logIn(account, serverId);
  if (text === again) (await watchStory()).btn_create.event('click');
  if (account === 'select') {
    await until(() => Global.role_id);
    leave();
    await logIn(account);
  }
  await until(() => texts().includes(text));
  expect(PanelLoginView.Instance!.coverMask.visible).toBe(false);
  if (Alert.IsShowing) pointer.tap(Alert.alertView!.btn_single);
  await logIn('test');
  await until(() => Global.role_name === '星梦' && Global.role_id);
  leave();
});

test('one login is enough, whatever happens to the link and the list of servers', async () => {
  const receive = vi.spyOn(server, '$receive').mockImplementation(() => {});
  const view = await logIn('test');
  await until(() => texts().includes('服务器连接失败'));
  expect(view.coverMask.visible).toBe(false);

  receive.mockReset();
  const manager = getInstance(LoginManager);
  const address = manager.curServerInfo!.game;
  manager.curServerInfo!.game = 'nowhere';
  pointer.tap(view.btn_enter);
  expect(view.coverMask.visible).toBe(false);
  manager.curServerInfo!.game = address;

  // The list is old by now.
  manager.LoginUIShowTime! -= 400_000;
  pointer.tap(view.btn_enter);
  pointer.tap(view.btn_enter);
  await until(() => getInstance(NetManager).IsConnectActive());
  door.cut();
  await until(() => Global.role_id);
  const logins = receive.mock.calls.filter(([, body]) => body[2] === ProtoId.m_client_login_tos);
  expect(logins.length).toBe(1);
});
