import { beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { WebSocket } from 'ws';
import type { Request } from '../../server/area';
import { MemoryDoor } from '../../server/door';
import { GameServer } from '../../server/GameServer';
import { listen } from '../../server/socket';
import '../../src/game';
import { bus, Debug, getInstance } from '../../src/Common';
import { UIManager } from '../../src/Core/View/UIManager';
import { adapters, clock, Handler, memoryAdapters, pointer, stage } from '../../src/engine';
import { catchErrors, resetClock } from '../../src/engine/testing';
import { type ReplyId, replyHandlers } from '../../src/Manager/replyHandlers';
import { TimerManager } from '../../src/Manager/TimerManager';
import { CommonEnum } from '../../src/Modules/Common/CommonEnum';
import { CProto } from '../../src/Modules/Net/CProto';
import { sealReply } from '../../src/Modules/Net/frames';
import { net } from '../../src/Modules/Net/NetManager';
import { reconnection } from '../../src/Modules/Net/NetReconnectManager';
import { m_shop_get_tos, ProtoId } from '../../src/Modules/Net/Proto';
import { act, sendEachTap, sendInTurn, send as sendOnce } from '../../src/Modules/Net/send';
import { Alert } from '../../src/Modules/TipAlert/Alert';
import { NetConnecting } from '../../src/Modules/TipAlert/NetConnecting';
import { Tips } from '../../src/Modules/TipAlert/Tips';

/** What the player sees, in order. */
let seen: string[] = [];
let pressAlert: () => void;
vi.spyOn(Tips, 'ShowTip').mockImplementation(text => void seen.push(text));
vi.spyOn(Alert, 'ShowSingleBtnAlert').mockImplementation((text, pressed) => {
  seen.push(`alert ${text}`);
  pressAlert = pressed as () => void;
});
vi.spyOn(NetConnecting, 'ShowNetConnecting').mockImplementation(() => void seen.push('cover'));
vi.spyOn(NetConnecting, 'HideNetConnecting').mockImplementation(() => void seen.push('no cover'));
// There is no screen to return to.
vi.spyOn(UIManager.prototype, 'openView').mockImplementation(() => {});

let door: MemoryDoor;
let time = Date.UTC(2026, 11, 26);

beforeEach(() => {
  catchErrors();
  time += 3_600_000;
  resetClock(time);
  pointer.$reset();
  Object.assign(adapters, memoryAdapters());
  Debug.IsShowLog = false;
  getInstance(TimerManager).Init();
  reconnection().Init();
  door = new MemoryDoor(new GameServer());
  reconnection().ReturnToLogin();
  seen = [];
});

function on(id: number, handler: (toc: any) => void) {
  replyHandlers.delete(id);
  net().AddTocHandler(id as ReplyId, new Handler(null, handler));
}

function send(id: number, fields: object = {}) {
  net().SendTos(Object.assign(ProtoId.GetTosById(id)!, fields));
}

/** Logs in the way the login screen does, and returns the ids of the replies that were handed out. */
function enter(account = 'test') {
  const heard: number[] = [];
  on(ProtoId.m_client_login_toc, toc => {
    heard.push(202);
    net().IsLogined = true;
    if (toc.has_role) send(ProtoId.m_client_select_tos, { role_id: toc.roles[0].role_id });
    else send(ProtoId.m_client_create_role_tos, { role_name: '小星', sex: 2, hero_id: 20001 });
  });
  for (const id of [ProtoId.m_client_select_toc, ProtoId.m_client_create_role_toc]) {
    on(id, () => {
      heard.push(id);
      net().IsCacheToc = true;
    });
  }
  on(ProtoId.m_client_enter_game_toc, toc => heard.push(205, toc.role_base.level));
  on(ProtoId.m_bag_get_bag_info_toc, toc => heard.push(502, toc.goods_list[0].type_id));
  net().ConnectServer('ws://game:1', 'ws://other:1');
  clock.run(300);
  send(ProtoId.m_client_login_tos, { account, server_id: 1 });
  clock.run(300);
  return heard;
}

test('log in, enter, lose the link, come back', () => {
  const heard = enter();
  send(ProtoId.m_bag_get_bag_info_tos);
  clock.run(300);
  expect(heard).toEqual([202, 203]);
  net().RunCacheTocList();
  expect(heard).toEqual([202, 203, 205, 40, 502, 1001001]);

  door.cut();
  clock.run(100);
  send(ProtoId.m_bag_get_bag_info_tos);
  expect(seen).toEqual(['no cover', 'cover']);
  clock.run(3000);
  expect(seen).toEqual(['no cover', 'cover', 'no cover']);
  expect(heard.slice(6)).toEqual([502, 1001001]);
});

test('the same over a real socket', async () => {
  const { port, close } = await listen(0);
  onTestFinished(close);
  const sockets: WebSocket[] = [];
  adapters.socket = address => {
    const socket = new WebSocket(address);
    socket.binaryType = 'arraybuffer';
    sockets.push(socket);
    return socket as any;
  };
  const bags: number[] = [];
  on(ProtoId.m_client_login_toc, () => send(ProtoId.m_bag_get_bag_info_tos));
  on(ProtoId.m_bag_get_bag_info_toc, toc => bags.push(toc.goods_list[0].type_id));
  // The answers need real time; the two seconds before the return don't.
  const wait = () => expect.poll(() => net().IsConnectActive()).toBe(true);

  net().ConnectServer(`ws://127.0.0.1:${port}`);
  await wait();
  send(ProtoId.m_client_login_tos, { account: 'test', server_id: 1 });
  await expect.poll(() => bags).toEqual([1001001]);
  sockets[0].terminate();
  await expect.poll(() => seen).toContain('cover');
  send(ProtoId.m_bag_get_bag_info_tos);
  clock.run(2100);
  await wait();
  await expect.poll(() => bags).toEqual([1001001, 1001001]);
});

test('a new account creates its role, and has it the next time', () => {
  const heard = enter('neu');
  net().RunCacheTocList();
  expect(heard).toEqual([202, 204, 205, 1]);
  reconnection().ReturnToLogin();
  expect(enter('neu')).toEqual([202, 203]);
});

test.each([
  ['after a reply', 0, 300, true],
  ['before the reply', 2000, 1000, false],
  ['when the server never replies', null, 10_100, true],
])('one request at a time: another %s', (_, delay, wait, goesOut) => {
  enter();
  net().RunCacheTocList();
  on(ProtoId.m_shop_get_toc, () => {});
  door.delay = delay ?? 0;
  if (delay === null) vi.spyOn(net(), 'OnTocReturn').mockImplementationOnce(() => {});
  const sent = vi.spyOn(net(), 'SendTos');
  onTestFinished(() => sent.mockRestore());
  act(new m_shop_get_tos(), { shop_id: 2 });
  clock.run(wait);
  expect(act(new m_shop_get_tos(), { shop_id: 3 })).toBe(goesOut);
  expect(sent).toHaveBeenCalledTimes(goesOut ? 2 : 1);
});

test('a purchase that awaited its reply while the phone slept is not sent twice', () => {
  enter();
  net().RunCacheTocList();
  door.delay = 31_000;
  expect(act(new m_shop_get_tos(), { shop_id: 2 })).toBe(true);
  clock.step(30_000);
  expect(act(new m_shop_get_tos(), { shop_id: 2 })).toBe(false);
});

test('requests in turn: another waits for the reply to the last, and none is repeated', () => {
  enter();
  net().RunCacheTocList();
  on(ProtoId.m_shop_get_toc, () => {});
  door.delay = 500;
  const sent = vi.spyOn(net(), 'SendTos');
  onTestFinished(() => sent.mockRestore());
  const asked = () => sent.mock.calls.map(([tos]) => (tos as m_shop_get_tos).shop_id);
  const went = [2, 3, 2, 3, 4].map(shop_id => sendInTurn(new m_shop_get_tos(), { shop_id }));
  expect([went, asked()]).toEqual([[true, true, false, false, true], [2]]);
  clock.run(1100);
  expect(asked()).toEqual([2, 3]);
  clock.run(1100);
  expect(asked()).toEqual([2, 3, 4]);
});

test.each([
  ['a request, even on a slow phone that gets round to it late', () => sendOnce(new m_shop_get_tos()), [1000, 1900]],
  ['a request that each tap may repeat', () => sendEachTap(new m_shop_get_tos()), [1000, 1150, 1900]],
])('the second half of a double tap after %s', (_, ask, heard) => {
  enter();
  net().RunCacheTocList();
  on(ProtoId.m_shop_get_toc, () => {});
  const taps: number[] = [];
  const onClick = () => {
    taps.push(pointer.liftedAt);
    ask();
  };
  stage.on('click', taps, onClick);
  onTestFinished(() => void stage.offAll('click'));
  for (const time of [1000, 1150, 1900]) {
    pointer.down(1, 1);
    pointer.up(1, 1, time);
    clock.run(1000);
  }
  expect(taps).toEqual(heard);
});

test('a purchase that waited out a lost link is not sent twice', () => {
  enter();
  net().RunCacheTocList();
  on(ProtoId.m_shop_get_toc, () => {});
  door.delay = 100;
  expect(act(new m_shop_get_tos(), { shop_id: 2 })).toBe(true);
  door.open = false;
  door.cut();
  clock.run(10_500);
  door.open = true;
  while (!net().IsConnectActive()) clock.step();
  // The cover is gone, and the reply is on its way.
  expect(act(new m_shop_get_tos(), { shop_id: 2 })).toBe(false);
});

/** Numbers that look random and are the same in every run. */
function dice(seed: number) {
  return (max: number) => {
    seed = (seed * 48271) % 2147483647;
    return seed % max;
  };
}

test('over a thousand cuts every request arrives once and in order', () => {
  enter();
  net().RunCacheTocList();
  const roll = dice(7);
  const answered: number[] = [];
  on(ProtoId.m_guide_store_toc, toc => answered.push(toc.value));
  let asked = 0;
  let cuts = 0;
  let drops = 0;
  const countDrops = (state: number) => {
    if (state === 0) drops++;
  };
  bus().on(CommonEnum.EventKey_SocketOnConnected, null, countDrops);
  while (cuts < 1200) {
    door.delay = roll(4) * 40;
    for (let n = roll(6); n > 0; n--) send(ProtoId.m_guide_store_tos, { key: 5, value: ++asked });
    clock.run(roll(600));
    // A link that breaks while the server still checks it is lost for good; that is another test.
    if ((net() as any).webSocket.isWaitReConnectCheck) continue;
    if (door.cut()) cuts++;
    if (roll(3) === 0) clock.run(2600 + door.delay);
  }
  clock.run(5000);
  expect(asked).toBeGreaterThan(2000);
  expect(answered).toEqual(Array.from({ length: asked }, (_, i) => i + 1));
  expect(seen.filter(text => text.startsWith('alert'))).toEqual([]);
  // The server had no reason to close a link itself.
  expect(drops).toBe(cuts);
});

const lost = 'alert 网络连接已中断';
const broken = 'alert 网络连接异常已中断';

test.each<[string, () => void, number, string[]]>([
  [
    'a server that is gone',
    () => {
      door.open = false;
      door.cut();
    },
    20000,
    ['cover', lost, 'no cover'],
  ],
  [
    'a server that has started anew',
    () => {
      door.server = new GameServer();
      door.cut();
    },
    20000,
    ['cover', lost, 'no cover'],
  ],
  [
    'a cut while the server checks the link',
    () => {
      door.cut();
      door.delay = 100;
      while (!(net() as any).webSocket.isWaitReConnectCheck) clock.step();
      door.cut();
    },
    20000,
    ['cover', broken, 'no cover'],
  ],
  [
    'a server that never answers the returning client',
    () => {
      door.cut();
      door.delay = 100;
      while (!(net() as any).webSocket.isWaitReConnectCheck) clock.step();
      door.delay = 1e9;
    },
    7000,
    ['cover', broken, 'no cover'],
  ],
  [
    'pongs that come late',
    () => {
      door.delay = 1000;
    },
    12000,
    ['网络延迟过高', '网络延迟过高'],
  ],
  [
    'pongs that never come',
    () => {
      door.delay = 1e9;
    },
    80_000,
    ['网络延迟过高', '网络延迟过高', '网络延迟过高', 'cover', lost, 'no cover'],
  ],
])('the player sees what becomes of the link: %s', (_name, fault, wait, expected) => {
  enter();
  net().RunCacheTocList();
  seen = [];
  fault();
  clock.run(wait);
  expect(seen).toEqual(expected);
  if (!expected.at(-2)?.startsWith('alert')) return;

  // The alert leads to the login screen, and from there back into the game.
  Object.assign(door, { open: true, delay: 0 });
  pressAlert();
  const heard = enter();
  net().RunCacheTocList();
  expect(heard).toEqual([202, 203, 205, 40]);
});

test('a line that falls silent is taken up again, and what it still held counts no more', () => {
  enter();
  net().RunCacheTocList();
  const stored: number[] = [];
  on(ProtoId.m_guide_store_toc, toc => stored.push(toc.value));
  on(ProtoId.m_shop_get_toc, () => {});
  const buy = () => act(new m_shop_get_tos(), { shop_id: 2 });
  seen = [];
  door.delay = 1e9;
  for (const value of [1, 2]) send(ProtoId.m_guide_store_tos, { key: 5, value });
  expect(buy()).toBe(true);
  clock.run(12_000);
  expect(buy()).toBe(false);
  for (let ms = 0; ms < 6000 && !seen.includes('cover'); ms += 33) clock.step();
  const held: { arrive: () => void }[] = (door as any).underWay;
  door.delay = 0;
  clock.run(3000);
  expect([net().IsConnectActive(), stored]).toEqual([true, [1, 2]]);
  for (const { arrive } of held) arrive();
  send(ProtoId.m_guide_store_tos, { key: 5, value: 3 });
  clock.run(20_000);
  expect(stored).toEqual([1, 2, 3]);
  expect(seen.slice(-2)).toEqual(['cover', 'no cover']);
});

test('a phone that has slept a while keeps its link', () => {
  enter();
  net().RunCacheTocList();
  door.delay = 50;
  while (!net().WaitingPong) clock.step();
  clock.step(60_000);
  clock.run(1000);
  expect([net().IsConnectActive(), seen]).toEqual([true, ['no cover']]);
});

test('the later attempts go to the alternative address', () => {
  enter();
  door.open = false;
  door.cut();
  clock.run(20000);
  const [main, other] = ['ws://game:1', 'ws://other:1'];
  expect(door.addresses).toEqual([main, main, main, other, other, other, other]);
});

test('what was asked of one server never reaches the next', () => {
  enter();
  net().RunCacheTocList();
  send(ProtoId.m_guide_store_tos, { key: 5, value: 1 });
  net().ReLogin = true;
  net().CloseConnect();
  const stored: number[] = [];
  on(ProtoId.m_guide_store_toc, toc => stored.push(toc.value));
  enter('other');
  net().RunCacheTocList();
  send(ProtoId.m_guide_store_tos, { key: 5, value: 2 });
  door.cut();
  clock.run(3000);
  expect(stored).toEqual([2]);
});

test('a login begins anew, though the link that was lost still waits for its next attempt', () => {
  net().ConnectServer('ws://game:1');
  clock.run(300);
  door.cut();
  clock.run(500);
  expect(enter()).toEqual([202, 203]);
  clock.run(5000);
  expect([net().IsConnectActive(), seen.filter(text => text.startsWith('alert'))]).toEqual([true, []]);
});

test('a request that cannot be written does not shift the others', () => {
  enter();
  net().RunCacheTocList();
  const stored: number[] = [];
  on(ProtoId.m_guide_store_toc, toc => stored.push(toc.value));
  expect(() => send(ProtoId.m_client_exe_cmd_tos, { cmd: 'x'.repeat(70_000) })).toThrow(RangeError);
  send(ProtoId.m_guide_store_tos, { key: 5, value: 1 });
  clock.run(100);
  door.cut();
  clock.run(3000);
  expect(stored).toEqual([1]);
});

test('damaged messages cost only themselves', () => {
  enter();
  net().RunCacheTocList();
  const socket = (door as any).socket;
  const heard: string[] = [];
  on(ProtoId.m_chat_recall_toc, toc => heard.push(toc.role_id));
  const bodies = [
    [],
    [255],
    [3],
    [3, 1],
    [3, 0x7f, 0xff],
    [3, 1, 0xf6, 1],
    [3, 1, 0xf6, 1, 0, 0, 255, 255, 1],
    [6],
    [5],
  ];
  for (const body of [...bodies, [3, 3, 37, 0, 0, 0, 0, 0, 0, 0, 9]]) socket.receive(sealReply(Uint8Array.from(body)));
  clock.run(100);
  expect(heard).toEqual([9]);
  expect(net().IsConnectActive()).toBe(true);
  expect(CProto.Instance.m_recvPackID).toBeGreaterThan(6);
});

test.each(['test', 'neu'])('every handler answers account %s, and what it keeps is plain data', account => {
  enter(account);
  net().RunCacheTocList();
  const heard = new Set<number>();
  const names = Object.keys(door.server.rules.handlers) as Request[];
  const ids = names.map(name => ProtoId[name]).filter(id => id > 300);
  for (const id of ids) {
    on(id, () => heard.add(id));
    send(id);
    clock.run(66);
  }
  // An empty chat line is refused by a message of another kind; the client doesn't listen for who has loaded a fight.
  const unanswered = ids.filter(id => !heard.has(id) && ProtoId.GetTocById(id));
  expect(unanswered).toEqual([ProtoId.m_chat_msg_toc, ProtoId.m_fight_load_toc]);
  const role = door.server.roleOf(account);
  expect(JSON.parse(JSON.stringify(role))).toEqual({ ...role });
});
