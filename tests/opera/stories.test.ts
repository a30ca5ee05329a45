import { beforeEach, expect, test, vi } from 'vitest';
import layout from '../../layouts/Opera/Panel_Opera';
import { Debug } from '../../src/Common';
import { LayerManager } from '../../src/Core/Layer/LayerManager';
import { views } from '../../src/Core/View/UIManager';
import { adapters, clock, type LayoutNode, layouts, pointer, Sprite, set } from '../../src/engine';
import { Global } from '../../src/Modules/Common/Global';
import { config } from '../../src/Modules/Config/ConfigManager';
import { GuideManager } from '../../src/Modules/Guide/GuideManager';
import { net } from '../../src/Modules/Net/NetManager';
import { OperaManager } from '../../src/Modules/Opera/OperaManager';
import { OperaView } from '../../src/Modules/Opera/View/OperaView';
import { sounds } from '../../src/Modules/Sound/SoundManager';
import { begin, held } from '../views/fixture';

const slow = { bg: 'res/Image/slowPlace.jpg', movie: 'res/Ani/slowMovie.ani' };
const tables: Record<string, object[]> = {
  Opera: [
    { operaId: 1, index: 1, des: '你好，#self#！今晚的雨真大。' },
    {
      operaId: 1,
      index: 2,
      des: '走吗？',
      options: [
        ['走', 4, 7],
        ['不走', 3, 0],
      ],
    },
    { operaId: 1, index: 4, des: '好，我们走。' },
    { operaId: 2, index: 1, des: '后来。', music: { musicType: 301 } },
    { operaId: 3, index: 1, ...slow },
    { operaId: 3, index: 2, bg: 'res/Image/quick.jpg' },
  ],
  client_award: [{ id: 7, max_times: 1 }],
};
vi.spyOn(config(), 'GetConfigSync').mockImplementation((name: any) => (tables[name] ?? []) as any);

/** What the server, the tutorial and the player's ears get to know, in order. */
let heard: string[] = [];
vi.spyOn(net(), 'SendTos').mockImplementation((tos: any) => {
  heard.push(tos.key ? `seen ${tos.key}` : `award ${tos.id}`);
});
vi.spyOn(sounds(), 'PlayMusic').mockImplementation(type => void heard.push(`music ${type}`));
vi.spyOn(GuideManager.prototype, 'onOperaEnd').mockImplementation(id => {
  heard.push(`told ${id}`);
  return false;
});

/** Files that are under way until they are let in. */
let slowFiles: (() => void)[] = [];

beforeEach(() => {
  begin();
  layouts.install({ 'Opera/Panel_Opera': layout as LayoutNode });
  const { fetch } = adapters;
  adapters.fetch = (address, kind, done, progress) => {
    if (!address.includes('slow')) return fetch(address, kind, done, progress);
    const data = { width: 8, height: 8, type: 'Box', props: {}, animations: [{ name: 'a', frameRate: 30, nodes: [] }] };
    slowFiles.push(() => done(data));
    return () => {};
  };
  Debug.IsShowLog = false;
  Global.role_name = '小$&星';
  OperaManager.init();
  OperaManager.playing = false;
  OperaView.instance = null;
  OperaView.autoPlay = false;
  [heard, slowFiles] = [[], []];
});

const player = () => OperaView.instance!;
const line = () => player()?.des.text;
function tap(node = player().bgImg as any) {
  pointer.tap(node);
  clock.step();
}

test('a tap shows the whole line, the next one moves on, and an answer leads to its own sequel', () => {
  OperaManager.start(1);
  clock.run(200);
  expect(line()).toBe('你好，小$&星！今晚的雨真大。');
  expect(player().des.shown).toBeLessThan(line().length);
  tap();
  expect(player().des.shown).toBe(Infinity);
  tap();
  clock.run(1000);
  tap(player().list.getCell(0)!.findChild('btn'));
  tap();
  expect([line(), player().boxList.visible]).toEqual(['好，我们走。', false]);
  tap();
  expect([OperaView.instance, OperaManager.playing]).toEqual([null, false]);
  expect(heard).toEqual(['award 7', 'seen 1000001', 'told 1', 'music 1']);
});

test('answers come after their question, and a tap that meant to finish it chooses none', () => {
  OperaManager.start(1);
  clock.run(200);
  tap();
  tap();
  expect([line(), player().boxList.visible]).toEqual(['走吗？', false]);
  // On a slow phone two taps come in one frame.
  pointer.tap(player().bgImg);
  tap();
  expect(player().boxList.visible).toBe(true);
  clock.run(300);
  tap();
  tap(player().list.getCell(0)!.findChild('btn'));
  expect([line(), heard]).toEqual(['走吗？', []]);
  clock.run(1000);
  tap();
  expect([line(), heard]).toEqual(['走吗？', []]);
  clock.run(200);
  tap();
  expect(heard).toEqual(['seen 1000001', 'told 1', 'music 1']);
});

test('a story that begins when another ends is told, kept and heard as one of its own', () => {
  const ended: string[] = [];
  OperaManager.start(1, () => {
    ended.push('first');
    OperaManager.start(2, () => ended.push('second'));
  });
  OperaManager.start(2, () => ended.push('refused'));
  clock.run(200);
  player().onEnd();
  clock.run(200);
  expect([OperaManager.nowId, ended]).toEqual([2, ['first']]);
  player().onEnd();
  expect(ended).toEqual(['first', 'second']);
  expect(heard).toEqual(['seen 1000001', 'told 1', 'music 301', 'seen 1000002', 'told 2', 'music 1']);
});

test('what arrives after its step changes nothing, and all files are given back', () => {
  OperaManager.start(3);
  clock.run(200);
  tap();
  clock.run(200);
  for (const arrive of slowFiles) arrive();
  clock.run(200);
  const { bg1, AniCon, box1 } = player();
  expect(bg1.skin).toBe('res/Image/quick.jpg');
  expect(AniCon.children).toHaveLength(0);
  expect(box1.mouseEnabled).toBe(true);
  player().onEnd();
  clock.run(200);
  // Animations stay for the next story.
  expect(Object.keys(held()).sort()).toEqual(['operaBg', 'slowMovie']);
});

test('a story that is cut off in the middle makes way for the next, and its music ends', () => {
  const ended = vi.fn();
  OperaManager.start(1, ended);
  clock.run(200);
  views().closeAllPopViews();
  expect(heard).toEqual(['music 1']);
  OperaManager.start(2);
  clock.run(200);
  expect([OperaManager.getNowStep()!.des, ended.mock.calls.length]).toEqual(['后来。', 0]);
});

test('a story that plays by itself waits for whatever lies over it', () => {
  OperaView.autoPlay = true;
  const cover = () => LayerManager.UIMessage.addChild(set(new Sprite(), { width: 720, height: 1280, solid: true }));
  OperaManager.start(1);
  clock.run(200);
  const awards = cover();
  clock.run(20_000);
  expect(line()).toBe('你好，小$&星！今晚的雨真大。');
  awards.destroy();
  // The pause after a line has begun when something comes again.
  clock.run(500);
  const more = cover();
  clock.run(20_000);
  expect(line()).toBe('你好，小$&星！今晚的雨真大。');
  more.destroy();
  clock.run(1500);
  expect(line()).toBe('走吗？');
});
