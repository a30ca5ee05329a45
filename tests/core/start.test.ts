import { strToU8, zipSync } from 'fflate';
import { beforeEach, expect, test, vi } from 'vitest';
import { addClasses, Debug, getInstance, Singleton } from '../../src/Common';
import { Box, clock, host, pointer, stage } from '../../src/engine';
import { fresh } from '../../src/engine/testing';
import * as game from '../../src/game';
import { GameMain } from '../../src/Modules/Common/GameMain';
import { Global } from '../../src/Modules/Common/Global';
import { KeyBoardTest } from '../../src/Modules/Common/KeyBoardTest';
import { Http } from '../../src/Modules/Net/Http';
import { tables } from '../../tables';
import { makeTables } from '../../tools/tables';

const zip = (entry: string, data: any) => zipSync({ [entry]: strToU8(JSON.stringify(data)) });

const good: Record<string, any> = {
  'version.json': {},
  'ui.zip': zip('ui.json', {}),
  ...Object.fromEntries(await makeTables()),
};
let found: Record<string, any>;

/** Every text on the screen. */
function texts() {
  const list: string[] = [];
  stage.forEachChildren(node => node.text && node.x < 720 && list.push(node.text));
  return list;
}

async function run(ms: number) {
  clock.run(ms);
  // The game's code arrives between two frames.
  await Promise.resolve();
  await Promise.resolve();
  clock.run(100);
}

beforeEach(() => {
  vi.restoreAllMocks();
  for (const method of ['log', 'warn', 'error'] as const) vi.spyOn(console, method).mockImplementation(() => {});
  found = { ...good };
  fresh({ files: address => found[address.split('?')[0]] ?? null });
  Debug.IsShowLog = true;
  Global.Money_1 = GameMain.bgImg = null;
  Singleton.remove(game.Initer);
});

test('the game starts a second after its layouts are there, with every feature', async () => {
  new GameMain(Promise.resolve(game));
  await run(900);
  expect(GameMain.bgImg).toBeNull();
  await run(100);
  expect(GameMain.bgImg!.displayed).toBe(true);
  expect(texts()).toContain('等待登录');
  expect([Global.Money_1, Global.Money_2, Global.Money_3]).toEqual(
    [2, 1, 3].map(id => tables.goods.find(row => row.id === id)!.name),
  );
});

test.each([
  ['ui.zip', null, '界面资源加载失败，点击屏幕重试'],
  ['ui.zip', new Uint8Array(9), '界面资源加载失败，点击屏幕重试'],
  ['ui.zip', zip('other.json', {}), '界面资源加载失败，点击屏幕重试'],
  ['res/config/config.zip', null, '配置表加载失败，点击重试'],
  ['version.json', null, '等待登录'],
])('%s %#: the player reads why, and may try again', async (name, data, text) => {
  found[name] = data;
  new GameMain(Promise.resolve(game));
  await run(1200);
  expect(texts()).toContain(text);
  found = good;
  pointer.tap(stage);
  await run(1200);
  expect(texts()).toContain('等待登录');
});

test('the first three errors are reported, and shown only to developers', () => {
  const hook = vi.spyOn(host, 'onError');
  const post = vi.spyOn(Http.prototype, 'post').mockReturnThis();
  const shown: string[] = [];
  class ErrorView extends Box {
    constructor(text: string) {
      super();
      shown.push(text);
    }
  }
  addClasses({ './Modules/Login/View/ErrorView.ts': { ErrorView } });
  getInstance(game.Initer).initStage();
  const fail = (message: string) => hook.mock.calls[0][0](message, '', 0, 0, { stack: 'at a&b' });
  vi.spyOn(Date, 'now').mockReturnValue(17);
  fail('shown');
  expect(shown).toEqual([expect.stringMatching(/^Error:\r\n.*shown.*a&b/s)]);
  expect(post).not.toHaveBeenCalled();
  Debug.IsShowLog = false;
  fail('a&b');
  fail('c');
  fail('too many');
  expect([shown.length, post.mock.calls.length]).toEqual([1, 2]);
  expect(post.mock.calls[0][1]).toBe(
    'server_id=0&uid=0&did=&device=web&device_name=&game_version=1.0.01.01&os=&os_version=&Mno=&Nm=&channel=&geo=' +
      `&log_time=17&&code=1501&&code_msg=a#b\r\nat a#b`,
  );
});

test('the shortcuts need Alt and the log', () => {
  const commands: string[] = [];
  class LoginModel {
    sendcmd(text: string) {
      commands.push(text);
    }
  }
  addClasses({ './Modules/Login/LoginModel.ts': { LoginModel } });
  const press = (...codes: number[]) => {
    for (const keyCode of codes) KeyBoardTest.onkeydown({ keyCode } as any);
  };
  press(88);
  Debug.IsShowLog = false;
  press(18, 88);
  expect(commands).toEqual([]);
  Debug.IsShowLog = true;
  press(88);
  expect(commands.length).toBe(7);
  KeyBoardTest.onkeyup({ keyCode: 18 } as any);
  press(88);
  expect(commands.length).toBe(7);
});
