import { expect, test, vi } from 'vitest';
import { MemoryDoor } from '../../server/door';
import { GameServer } from '../../server/GameServer';
import { Singleton } from '../../src/Common';
import { clock, pointer } from '../../src/engine';
import { Global } from '../../src/Modules/Common/Global';
import { config } from '../../src/Modules/Config/ConfigManager';
import { SDKManager, sdk } from '../../src/Modules/GameSDK/SDKManager';
import { login } from '../../src/Modules/Login/LoginManager';
import { iosForm } from '../../src/Modules/Login/loginForms';
import { PanelLoginView } from '../../src/Modules/Login/View/PanelLoginView';
import { payments } from '../../src/Modules/Pay/PayManager';
import { LoadingTip } from '../../src/Modules/TipAlert/LoadingTip';
import { see, startGame, until } from '../game';
import { fakeShell } from './fakes';

const pack = (id: number) => config().GetConfigByIdAync('pay', id)!;
const buy = (id: number) => payments().SDKPay(pack(id));

test('a player on an Android phone logs in, plays, buys and comes back late', async () => {
  const shell = fakeShell('android');
  await startGame();
  const server = new GameServer();
  new MemoryDoor(server);
  await until(() => sdk().PlatformSDK);
  expect(shell.heard()).toEqual(['EngineInited', 'IsSurporSwitchUser']);
  expect(shell.classes).toEqual(new Set(['com.pelv.game.GameSDK CallSDKFun']));

  shell.tell('InitCallBack#-1');
  expect(login().IsSDKInitFail).toBe(true);
  shell.tell('InitCallBack#538,9,3103,a,b,1,2,3,device 7,phone,android');
  expect([login().IsSDKInitFail, shell.heard()]).toEqual([false, ['GetDeviceInfo', 'PlatformCheckUpdate']]);
  shell.tell('IsSurporSwitchUser#1');
  expect(sdk().IsSuportSwitchAcc).toBe(false);

  await see(PanelLoginView);
  pointer.tap(PanelLoginView.Instance!.btn_enter);
  shell.tell('VxLoginCallBack#0');
  expect(PanelLoginView.Instance!.coverMask.visible).toBe(false);
  pointer.tap(PanelLoginView.Instance!.btn_enter);
  shell.tell('VxLoginCallBack#小星#test#more');
  await until(() => Global.role_id);
  const { server_ID, server_name } = login().curServerInfo!;
  expect(shell.heard()).toEqual([
    ...['PlatformLogin', 'PlatformLogin', 'LoginFinishLog#test', `SelectServerLog#40,星梦,${server_ID}`],
    `EnterGameLog#10001,星梦,40,${server_ID},${server_name}`,
  ]);

  // A comma in a name must not move the price.
  Global.role_name = '星,梦#1';
  buy(5);
  clock.run(900);
  buy(6);
  const { name, description } = pack(5);
  const purchase = `test,星，梦＃1,10001,40,${server_ID},5,${name},${description},328,1,10,钻石,10001_5`;
  expect(shell.heard()).toEqual([`PlatformPay#${purchase}`]);
  const result = { succ: true, result: true, role_id: 10001, pay_id: 5, pay_type: 1 };
  for (const other of [{}, { pay_type: 0 }, { pay_id: 6 }, { role_id: 7 }]) {
    server.roleOf('test', server_ID).push('m_pay_result_toc', { ...result, ...other });
  }
  clock.run(300);
  expect(shell.heard()).toEqual([`PaySuccess#${purchase}`]);

  const leave = (seconds: number) => {
    const now = vi.spyOn(Date, 'now').mockReturnValue(1000);
    shell.tell('AppStatus#onPause');
    now.mockReturnValue(1000 + seconds * 1000);
    shell.tell('AppStatus#onResume');
    now.mockRestore();
  };
  leave(500);
  expect(Global.role_id).toBe(10001);
  leave(501);
  expect(Global.role_id).toBe(0);
  await see(PanelLoginView);
});

// Goes on in the game that has just been started.
test('on an iPhone the fields are others, and unknown calls are ignored', () => {
  const shell = fakeShell('ios');
  Object.assign(Global, { IsAndroidNative: false, IsIosNative: true, role_id: 42 });
  Singleton.remove(SDKManager);
  sdk().InitSDK(2);
  shell.tell('InitCallBack#1');
  expect(shell.classes).toEqual(new Set(['BimoQoUnionSDKFun CallSDKFun:']));
  shell.tell('VxLoginCallBack#name,uid,1,sign,3,token,from,more');
  shell.tell('LocalGameDefine#{}');
  expect(login().GameDefine?.isActiveSDK).toBe(true);
  const form = { account: 'uid', token: 'token', ext: 'more', client_info: 'Ios;null;null;null;null;;Nan;ios;0' };
  expect(iosForm(sdk().IosVxInfo)).toMatchObject(form);

  clock.run(1000);
  buy(2);
  sdk().CreatRoleLog(3, 42, '小星', '一服');
  expect(shell.heard()).toEqual([
    ...['EngineInited', 'IsSurporSwitchUser', 'GetDeviceInfo', 'PlatformCheckUpdate'],
    `SelectServerLog#1,,${login().curServerId}`,
    `PlatformPay#${login().curServerId},starlight.pay.2,42_2`,
    'CreateRoleLog#42,小星,3,一服',
  ]);

  // The store hasn't answered: its cover goes all the same.
  expect(LoadingTip.isShowing).toBe(true);
  clock.run(60_000);
  expect(LoadingTip.isShowing).toBe(false);
});
