/*
 * Starts the whole game on a simulated stage, clock and file source, and checks what a player sees
 * when all goes well, when files are late or broken, and when errors occur. The real layouts,
 * tables and start files are built once; before each test they are offered afresh and the state of
 * the last start is cleared. A test then changes what is found, creates GameMain and moves the
 * clock on.
 */
import { strToU8, zipSync } from 'fflate';
import { beforeEach, expect, test, vi } from 'vitest';
import { loginList } from '../../server/realms';
import { Debug, getInstance, Singleton } from '../../src/Common';
import { UIManager } from '../../src/Core/View/UIManager';
import { clock, host, KeyEvent, pointer, type Sprite, stage } from '../../src/engine';
import { answer, fresh } from '../../src/engine/testing';
import * as game from '../../src/game';
import { Global } from '../../src/Modules/Common/Global';
import { GameMain } from '../../src/Modules/Common/start/GameMain';
import { KeyBoardTest } from '../../src/Modules/Common/start/KeyBoardTest';
import { LoginManager } from '../../src/Modules/Login/LoginManager';
import { LoginModel } from '../../src/Modules/Login/LoginModel';
import { ErrorView } from '../../src/Modules/Login/View/ErrorView';
import { LoginLoadingView } from '../../src/Modules/Login/View/LoginLoadingView';
import { Http } from '../../src/Modules/Net/Http';
import { tables } from '../../tables';
import { makeLayouts } from '../../tools/build/layouts';
import { makeStartFiles } from '../../tools/build/startFiles';
import { makeTables } from '../../tools/build/tables';

/**
 * Packs data as JSON into an archive with a single entry, so a readable archive with the wrong
 * content can be offered.
 */
const zip = (entry: string, data: any) => zipSync({ [entry]: strToU8(JSON.stringify(data)) });

const good: Record<string, any> = {
  'version.json': {},
  ...Object.fromEntries([...(await makeLayouts()), ...(await makeTables()), ...makeStartFiles()]),
};
/**
 * What the file source answers from, by address. It is read at each request, so a change takes
 * effect even after the start has begun.
 */
let found: Record<string, any>;
/** The name of the server that newcomers are sent to shows on the login screen only. */
const login = loginList[0].server_name;

/** Every text on the screen. */
function texts() {
  // Empty texts are skipped, and so are those placed at 720 or further right, beyond the edge of
  // the screen.
  const list: string[] = [];
  stage.forEachChildren((node: Sprite & { text?: string }) => node.text && node.x < 720 && list.push(node.text));
  return list;
}

/**
 * Moving the clock does not settle promises, so the test has to give way in between for the game's
 * code to arrive. Altogether the clock moves on by ms and another 1000.
 */
async function run(ms: number) {
  clock.run(ms);
  // The game's code arrives between two frames.
  await Promise.resolve();
  await Promise.resolve();
  clock.run(1000);
}

beforeEach(() => {
  vi.restoreAllMocks();
  for (const method of ['log', 'warn', 'error'] as const) vi.spyOn(console, method).mockImplementation(() => {});
  // A shallow copy, so a test can replace one file without spoiling the good set for the next.
  found = { ...good };
  // What follows the question mark is cut off before the lookup, and an unknown address counts as
  // a failed load.
  fresh({ files: address => found[address.split('?')[0]] ?? null });
  Debug.IsShowLog = true;
  Global.Money_1 = GameMain.bgImg = null;
  // These would otherwise outlive the test, and the next start would find them already set up.
  for (const cls of [game.Initer, UIManager, LoginManager]) Singleton.remove(cls);
  LoginLoadingView.Instance = null;
});

test('the game starts a second after its layouts are there, with every feature', async () => {
  new GameMain(Promise.resolve(game));
  clock.run(900);
  expect(LoginLoadingView.Instance).toBeNull();
  await run(200);
  expect(texts()).toContain(login);
  // The names of the three kinds of money come from the goods 2, 1 and 3, in this order.
  expect([Global.Money_1, Global.Money_2, Global.Money_3]).toEqual(
    [2, 1, 3].map(id => tables.goods.find(row => row.id === id)!.name),
  );
});

test('on a slow line the title shows until the loading screen does', async () => {
  const picture = 'res/Image/Login/miniloadingBg.jpg';
  // undefined leaves the request open until answer is called below, while null lets it fail at
  // once.
  fresh({ files: address => (address === picture ? undefined : (found[address.split('?')[0]] ?? null)) });
  const start = new GameMain(Promise.resolve(game));
  await run(1800);
  expect([LoginLoadingView.Instance, start.fontDetail?.parent]).toEqual([null, stage]);
  answer(picture, { width: 720, height: 1280 });
  clock.run(100);
  expect([LoginLoadingView.Instance?.parent, start.fontDetail]).toEqual([expect.anything(), null]);
});

// The names repeat, so the title also carries the row's number. In the last row the start goes on
// without version.json and reaches the login at the first try.
test.each([
  ['ui.zip', null, '界面资源加载失败，点击屏幕重试'],
  ['ui.zip', new Uint8Array(9), '界面资源加载失败，点击屏幕重试'],
  ['ui.zip', zip('other.json', {}), '界面资源加载失败，点击屏幕重试'],
  ['gameDefine_local.dat', null, '启动配置加载失败,请重启游戏'],
  ['gameDefine_local.dat', new Uint8Array(9), '启动配置加载失败,请重启游戏'],
  ['ServerList.json', null, '服务器列表加载失败,请重新登录'],
  ['ServerList.json', '[]', '服务器列表加载失败,请重新登录'],
  ['ServerList.json', '{"error":404}', '服务器列表加载失败,请重新登录'],
  ['res/config/config.zip', null, '资源加载失败，请检查网络'],
  ['res/config/config.zip', good['res/config/config.zip'].slice(0, -100), '资源加载失败，请检查网络'],
  ['res/config/config.zip', '<html>酒店网络</html>', '资源加载失败，请检查网络'],
  ['version.json', null, login],
])('%s %#: the player reads why, and may try again', async (name, data, text) => {
  found[name] = data;
  new GameMain(Promise.resolve(game));
  await run(1800);
  expect(texts()).toContain(text);
  found = good;
  // The early failures come before the loading screen exists, and then a tap anywhere on the stage
  // tries again.
  pointer.tap(LoginLoadingView.Instance?.btnRetry ?? stage);
  await run(1800);
  expect(texts()).toContain(login);
});

test('the first three errors are reported, and shown only to developers', () => {
  const hook = vi.spyOn(host, 'onError');
  const post = vi.spyOn(Http.prototype, 'post').mockReturnThis();
  const shown: (string | undefined)[] = [];
  vi.spyOn(ErrorView.prototype, 'onInit').mockImplementation(text => void shown.push(text));
  getInstance(game.Initer).initStage();
  // Calls the handler that initStage has handed to the host, just as a real error would.
  const fail = (message: string) => hook.mock.calls[0][0](message, '', 0, 0, { stack: 'at a&b' });
  // Fixes the time, because it becomes log_time in the report below.
  vi.spyOn(Date, 'now').mockReturnValue(17);
  fail('shown');
  expect(shown).toEqual([expect.stringMatching(/^Error:\r\n.*shown.*a&b/s)]);
  expect(post).not.toHaveBeenCalled();
  Debug.IsShowLog = false;
  fail('a&b');
  fail('c');
  fail('too many');
  // The shown error counts as the first of three, so two are posted and the fourth is dropped.
  expect([shown.length, post.mock.calls.length]).toEqual([1, 2]);
  // Each & within the message and the stack becomes #, since & separates the fields: a&b is sent
  // as a#b.
  expect(post.mock.calls[0][1]).toBe(
    'server_id=0&uid=0&did=&device=web&device_name=&game_version=1.0.01.01&os=&os_version=&Mno=&Nm=&channel=&geo=' +
      `&log_time=17&&code=1501&&code_msg=a#b\r\nat a#b`,
  );
});

test('the shortcuts need Alt and the log', () => {
  const commands: string[] = [];
  vi.spyOn(LoginModel.prototype, 'sendcmd').mockImplementation(text => void commands.push(text!));
  // 88 is the key code of X, and 18 that of Alt itself.
  const press = (keyCode: number, altKey: boolean) => KeyBoardTest.onkeydown(new KeyEvent('keydown', keyCode, altKey));
  press(88, false);
  Debug.IsShowLog = false;
  press(18, true);
  press(88, true);
  expect(commands).toEqual([]);
  Debug.IsShowLog = true;
  press(88, true);
  expect(commands.length).toBe(7);
  // After Alt+Tab, the key has come up elsewhere.
  press(88, false);
  expect(commands.length).toBe(7);
});
