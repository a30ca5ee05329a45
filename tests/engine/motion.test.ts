import { beforeEach, expect, test } from 'vitest';
import {
  clock,
  FrameAnimation,
  fetchMissing,
  Sequence,
  SkeletonPlayer,
  type SkFile,
  Sprite,
  stage,
  Timeline,
} from '../../src/engine';
import { answer, fresh, motions, tweens } from '../../src/engine/testing';

const doll: SkFile = {
  box: [-40, -200, 80, 200],
  frames: { body: { frame: { x: 0, y: 0, w: 80, h: 200 } } },
  bones: [{ name: 'hip' }],
  slots: [{ name: 'body', bone: 'hip', skins: { plain: { frame: 'body', y: -100 } } }],
  clips: [
    {
      name: 'idle',
      ms: 1000,
      bones: {
        hip: {
          rotation: [
            [0, 0],
            [500, 9, 'sineInOut'],
            [1000, 0],
          ],
        },
      },
    },
    { name: 'wave', ms: 300 },
  ],
};

let log: string[];

beforeEach(() => {
  fresh();
  log = [];
});

function figure(url = 'res/a.sk') {
  const player = stage.addChild(new SkeletonPlayer());
  player.on('complete', log, () => log.push(`complete ${player.clipIndex}`));
  player.on('stopped', log, () => log.push('stopped'));
  player.load(url, () => log.push(`loaded ${url}`));
  return player;
}

function deliver(url: string) {
  answer(url, doll);
  answer(url.replace('.sk', '.png'), { width: 80, height: 200 });
  clock.step();
}

test('a skeleton that failed during an outage comes when the net is back', () => {
  const player = figure();
  for (const _attempt of [1, 2]) for (const url of ['res/a.sk', 'res/a.png']) answer(url, null);
  clock.step();
  expect([log, player.ready]).toEqual([['loaded res/a.sk'], false]);
  fetchMissing();
  deliver('res/a.sk');
  expect([log.length, player.clipIndex]).toEqual([1, 0]);
});

test('a skeleton loops its first clip, plays another once, and stays on its last picture', () => {
  const player = figure();
  expect([player.play('wave'), player.ready]).toEqual([false, false]);
  deliver('res/a.sk');
  expect(log).toEqual(['loaded res/a.sk']);
  expect(player.clipIndex).toBe(0);
  expect([player.width, player.height]).toEqual([80, 200]);
  clock.run(2100);
  expect(log.slice(1)).toEqual(['complete 0', 'complete 0']);

  const { frame } = player;
  expect([player.play('idle'), player.frame]).toEqual([true, frame]);
  expect([player.play('idle', true, true), player.frame]).toEqual([true, 0]);

  log = [];
  player.rate = 0.5;
  player.play(1, false);
  clock.run(550);
  expect(log).toEqual([]);
  clock.run(500);
  expect(player.play('none')).toBe(false);
  expect(log).toEqual(['complete 1', 'stopped']);
  expect(player.frame).toBe(9);
});

test('a skeleton that is overtaken or destroyed while it loads never arrives', () => {
  const player = figure('res/a.sk');
  player.load('res/b.sk', () => log.push('loaded b'));
  const gone = figure('res/c.sk');
  gone.destroy();
  for (const url of ['res/b.sk', 'res/a.sk', 'res/c.sk']) deliver(url);
  expect(log).toEqual(['loaded b']);
  expect(player.url).toBe('res/b.sk');
  expect(gone.ready).toBe(false);
});

test('a loop ends with its nodes, also between two passes', () => {
  const [first, second] = [stage.addChild(new Sprite()), stage.addChild(new Sprite())];
  const loop = new Sequence().to(first, { x: 9 }, 100).to(second, { x: 9 }, 100);
  loop.on('complete', log, () => log.push('pass'));
  loop.play(true);
  clock.step(200);
  for (const node of [first, second]) node.destroy();
  clock.run(500);
  expect([log, tweens.any]).toEqual([['pass'], false]);
});

test('a frame animation tells of every pass, whatever its interval, and stops where it ends', () => {
  FrameAnimation.makeFrames('burst', ['a', 'b', 'c', 'd']);
  const burst = stage.addChild(new FrameAnimation());
  burst.on('complete', log, () => log.push(`${burst.index}`));
  burst.play(0, true, 'burst');
  clock.run(850);
  expect([log, burst.isPlaying]).toEqual([['0', '0'], true]);
  // Ten minutes in the background are one pass.
  clock.step(600_000);
  expect(log.length).toBe(3);
  burst.interval = 17;
  burst.play(2, false);
  clock.run(200);
  expect(log).toHaveLength(4);
  expect(burst.index).toBe(3);
  expect(burst.isPlaying).toBe(false);
  burst.play(0, true, 'unknown');
  expect(burst.isPlaying).toBe(false);
});

test.for<[string, (screen: Sprite, box: Sprite) => unknown]>([
  ['its screen shows again', screen => (screen.visible = true)],
  ['it moves to a place that shows', (_, box) => stage.addChild(box)],
])('what loops on a hidden screen takes no turns, and goes on when %s', ([, reveal]) => {
  const screen = stage.addChild(new Sprite());
  const box = screen.addChild(new Sprite());
  const [idler, waver] = [box.addChild(new SkeletonPlayer()), box.addChild(figure())];
  idler.url = 'res/a.sk';
  deliver('res/a.sk');
  const keyframes = { x: [0, 24].map(index => ({ index, value: index, tween: true })) };
  const [drift, stopped] = [box, idler].map(
    node => new Timeline({ name: 'drift', frameRate: 24, nodes: [{ target: 1, keyframes }] }, box, () => node),
  );
  for (const timeline of [drift, stopped]) timeline.play(0, true);
  new Sequence().to(box, { y: 90 }, 300).to(box, { y: 0 }, 300).play(true);
  waver.play('wave', false);
  screen.visible = false;
  clock.run(1000);
  expect(log.at(-1)).toBe('stopped');
  expect([motions.any, tweens.any]).toEqual([false, false]);

  stopped.stop();
  const state = () => [idler.frame, box.x, box.y, idler.x];
  const before = state();
  reveal(screen, box);
  clock.run(200);
  expect(state().map((value, i) => value !== before[i])).toEqual([true, true, true, false]);
});
