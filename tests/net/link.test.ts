import { beforeAll, beforeEach, expect, test } from 'vitest';
import { MemoryDoor } from '../../server/door';
import { GameServer } from '../../server/GameServer';
import { getInstance } from '../../src/Common';
import { LayerManager } from '../../src/Core/Layer/LayerManager';
import { UIManager } from '../../src/Core/View/UIManager';
import { clock, Point, pointer, type Sprite } from '../../src/engine';
import { Global } from '../../src/Modules/Common/Global';
import { EnterLoadingView } from '../../src/Modules/Common/View/EnterLoadingView';
import { PanelLoginView } from '../../src/Modules/Login/View/PanelLoginView';
import { NetReconnectManager } from '../../src/Modules/Net/NetReconnectManager';
import { Alert } from '../../src/Modules/TipAlert/Alert';
import { NetConnecting } from '../../src/Modules/TipAlert/NetConnecting';
import { startGame, texts, until } from '../game';

let door: MemoryDoor;

beforeAll(async () => {
  await startGame();
  await until(() => PanelLoginView.Instance);
  door = new MemoryDoor(new GameServer());
});

beforeEach(() => {
  door.open = true;
  getInstance(NetReconnectManager).ReturnToLogin();
});

/** A finger on the middle of a node. Whatever lies over it takes the tap. */
function tap(node: Sprite) {
  const { x, y } = node.toStage(new Point(node.width / 2, node.height / 2));
  pointer.down(x, y);
  pointer.up(x, y);
}

async function logIn(account: string) {
  await until(() => PanelLoginView.Instance?.displayed);
  PanelLoginView.Instance!.userAcc = account;
  tap(PanelLoginView.Instance!.btn_enter);
}

async function play() {
  await logIn('test');
  await until(() => texts().includes('星梦'));
}

async function answerAlert(text: string) {
  expect(texts()).toContain(text);
  tap(Alert.alertView!.btn_single);
  await until(() => PanelLoginView.Instance?.displayed);
  expect([Global.role_id, LayerManager.UIPop.children, Alert.IsShowing]).toEqual([0, [], false]);
  expect(texts()).not.toContain('星梦');
}

test('a cover lies over the game until the link is back; when it stays away, an alert leads to the login screen', async () => {
  const waiting = '网络重连中…';
  await play();
  door.cut();
  clock.run(100);
  expect(texts()).toContain(waiting);
  expect(NetConnecting.netTip!.children).toContain(pointer.hit(360, 100));
  clock.run(3000);
  expect(texts()).not.toContain(waiting);

  door.open = false;
  door.cut();
  clock.run(20000);
  expect(texts()).not.toContain(waiting);
  await answerAlert('网络连接已中断');
});

test('who is sent away stays away until the alert is answered', async () => {
  await play();
  const { server } = door;
  server.push(server.roleOf('test'), 'm_client_close_toc', { type: 1 });
  const links = door.addresses.length;
  clock.run(10000);
  expect(door.addresses.length).toBe(links);
  await answerAlert('帐号在其他地方登录');
});

test('who goes back while the game loads can log in again', async () => {
  await logIn('test');
  await until(() => getInstance(UIManager).getView(EnterLoadingView));
  getInstance(NetReconnectManager).ReturnToLogin();
  clock.run(1000);
  await play();
});
