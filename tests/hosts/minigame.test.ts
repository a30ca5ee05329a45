import { expect, test, vi } from 'vitest';
import { MemoryDoor } from '../../server/door';
import { GameServer } from '../../server/GameServer';
import { Singleton } from '../../src/Common';
import { pointer, storage } from '../../src/engine';
import { Global } from '../../src/Modules/Common/Global';
import { PanelShop } from '../../src/Modules/Dust/View/PanelShop';
import { SDKManager, sdk } from '../../src/Modules/GameSDK/SDKManager';
import { ShareExtInfo } from '../../src/Modules/GameSDK/ShareExtInfo';
import { login } from '../../src/Modules/Login/LoginManager';
import { LogView } from '../../src/Modules/Login/View/LogView';
import { PanelLoginView } from '../../src/Modules/Login/View/PanelLoginView';
import { payments } from '../../src/Modules/Pay/PayManager';
import { ShareManager, shares } from '../../src/Modules/Share/ShareManager';
import { see, startGame, touch, until } from '../game';
import { fakeMiniGame } from './fakes';

/** An adapter that has just started. */
function begin(type: number, device?: any) {
  const platform = fakeMiniGame(device);
  Singleton.remove(SDKManager);
  Global.IsWeiXin = true;
  sdk().InitSDK(type);
  return { ...platform, step: (name: string) => sdk().PlatformSDK!.CallSDKFun(name, null) };
}

test('a player on the mini-game platform logs in through the publisher and buys', async () => {
  const platform = fakeMiniGame();
  await startGame();
  new MemoryDoor(new GameServer());
  pointer.move(360, 640);
  await see(PanelLoginView);
  const view = PanelLoginView.Instance!;
  expect(platform.take('new')).toMatchObject({ game: 'wx_kobu', buttonConfig: { buttonTitle: '开 始 游 戏' } });
  expect(platform.all('eventLog').map(({ event }) => event)).toEqual(['fqdl', 'yxjz', 'jrxf']);

  const user = { userInfo: { openid: 'test', time: 5 }, sessionID: 'secret 1', signRalo: 'secret 2' };
  platform.logins.push({ isLogin: false }, new Error('offline'), { isLogin: true, ...user });
  for (const told of ['登录失败', '登录异常']) {
    pointer.tap(view.btn_enter);
    expect(view.coverMask.visible).toBe(true);
    await until(() => !view.coverMask.visible);
    expect(platform.take('devLog')).toEqual([told, expect.anything()]);
  }
  sdk().RequestPayment('6');
  await see('用户信息异常无法进行充值');
  pointer.tap(view.btn_enter);
  await until(() => Global.role_id);
  const { server_ID } = login().curServerInfo!;
  expect(platform.take('loginServer')).toMatchObject({ server: `${server_ID}`, role: '10001', level: '40' });
  const logs = JSON.stringify(platform.all('devLog')) + LogView.log;
  expect([logs.includes('m_client_login_tos'), logs.includes('secret')]).toEqual([true, false]);

  [payments().PayInfo] = payments().GetPayGoods();
  for (const order of ['A1', 'B2']) {
    sdk().RequestPayment('6.5');
    const request = platform.take('requestMidasPayment');
    expect(request).toMatchObject({ env: 0, platform: 'android', buyQuantity: 6, zoneId: 1 });
    request.success({ ptPayNum: order });
  }
  sdk().RequestPayment('30');
  platform.take('requestMidasPayment').fail();
  expect(storage.get('PaYKeyList')).toBe(`1@${server_ID}@A1,1@${server_ID}@B2`);
  expect(payments().PayedInfoDic.get(1)).toMatchObject({ key: 1, value: 1 });
});

// The others go on in the game that has just been started.

test('the platform itself gets four attempts to log a player in', () => {
  const { step, take } = begin(0);
  const view = { StartLogin: vi.fn(), OnCancelLogin: vi.fn() };
  login().LoginView = view as any;
  step('Login');
  for (let i = 0; i < 4; i++) take('login').timeout();
  expect(take('login')).toBeNull();
  expect(login().retryLoginNum).toBe(0);
  expect(view.OnCancelLogin).toHaveBeenCalledOnce();
  step('Login');
  take('login').success({ code: 'abc' });
  expect([login().curUserName, view.StartLogin.mock.calls.length]).toEqual(['abc', 1]);
});

test('where the platform takes no money, nothing blocks the one who tries to buy', async () => {
  begin(0);
  PanelShop.showPage();
  const mall = await see(PanelShop);
  await touch('¥6', mall.shopList);
  await see('功能暂未开放');
  expect(mall.coverMask.visible).toBe(false);
});

test('a share tells who shared, and which group it went to', () => {
  const { step, take } = begin(1);
  const told = vi.spyOn(shares(), 'shareCallBack');
  vi.spyOn(ShareManager, 'getShareCfg').mockReturnValue({ id: 3, title: '来看我直播', img: 'share/3.png' });
  Global.role_id = 1205;
  step('initShare');
  const share = take('onShareAppMessage');
  expect(share).toMatchObject({ title: '来看我直播', ext: '1205,3' });
  expect(share.imageUrl).toMatch(/^https:.*\/share\/3\.png$/);
  expect(share.imageUrl).not.toContain('wxgame');
  share.fail();
  share.success({});
  share.success({ shareTickets: ['T'] });
  sdk().wxRaloLoginInfo = { sessionID: 'S' };
  share.success({ shareTickets: ['T'] });
  take('getShareInfo').success({ encryptedData: 'E', iv: 'I' });
  const request = take('request');
  expect(request.data).toEqual({ sessionID: 'S', game: 'wx_kobu', encryptedData: 'E', iv: 'I' });
  request.success({ data: { openGId: 'G' } });
  expect(told.mock.calls).toEqual([[1], [0], [0, '1'], [0, 'G']]);

  const read = (ext: string) => Object.values(ShareExtInfo.decode(ext));
  expect(['5,12', '5', '1,2,3', ''].map(read)).toEqual([[5, 12], ...Array(3).fill([0, 0])]);
});

test.each([
  ['1.9.0', false],
  ['2.0.3', false],
  ['2.0.10', true],
  ['2.10.0', true],
])('version %s of the platform shows rewarded videos: %s', (SDKVersion, isShown) => {
  const { step, take, all } = begin(1, { SDKVersion, model: '' });
  step('InitVideoAd');
  step('ShowVideoAd');
  expect([!!take('createRewardedVideoAd'), all('show')]).toEqual([isShown, []]);
  if (!isShown) return;
  const [loaded, failed, closed] = ['onLoad', 'onError', 'onClose'].map(take);
  for (let i = 0; i < 4; i++) failed();
  expect(all('load').length).toBe(3);
  loaded();
  step('ShowVideoAd');
  expect(all('show').length).toBe(1);
  closed({ isEnded: false });
  expect(sdk().WxVideoAdOk).toBe(true);
  closed();
  expect(sdk().WxVideoAdOk).toBe(false);
});
