import { beforeAll, beforeEach, expect, test } from 'vitest';
import type { MemoryDoor } from '../../server/door';
import { GameServer } from '../../server/GameServer';
import { LayerManager } from '../../src/Core/Layer/LayerManager';
import { clock, pointer } from '../../src/engine';
import { Global } from '../../src/Modules/Common/Global';
import { EnterLoadingView } from '../../src/Modules/Common/start/EnterLoadingView';
import { PanelLoginView } from '../../src/Modules/Login/View/PanelLoginView';
import { Alert } from '../../src/Modules/TipAlert/Alert';
import { NetConnecting } from '../../src/Modules/TipAlert/NetConnecting';
import { leave, logIn, startAt } from '../entry';
import { answerAlert, see, texts } from '../game';

let door: MemoryDoor;

beforeAll(async () => {
  door = await startAt(new GameServer());
  await see(PanelLoginView);
});

beforeEach(() => {
  door.open = true;
  leave();
});

async function play() {
  await logIn('test');
  await see('星梦');
}

async function returnsToLogin(text: string) {
  await answerAlert(text);
  await see(PanelLoginView);
  expect(Global.role_id).toBe(0);
  expect(LayerManager.UIPop.children).toEqual([]);
  expect(Alert.IsShowing).toBe(false);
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

  Alert.ShowAlert('要买吗？');
  door.open = false;
  door.cut();
  clock.run(20000);
  expect(texts()).not.toContain(waiting);
  await returnsToLogin('网络连接已中断');
});

test('who is sent away stays away until the alert is answered', async () => {
  await play();
  Alert.ShowAlert('要买吗？');
  const { server } = door;
  server.push(server.roleOf('test'), 'm_client_close_toc', { type: 1 });
  const links = door.addresses.length;
  clock.step();
  Alert.ShowAlert('还要买吗？');
  clock.run(10000);
  expect(door.addresses.length).toBe(links);
  await returnsToLogin('帐号在其他地方登录');
});

test('who goes back while the game loads can log in again', async () => {
  await logIn('test');
  await see(EnterLoadingView);
  leave();
  clock.run(1000);
  await play();
});
