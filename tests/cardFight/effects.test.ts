import { beforeEach, expect, test, vi } from 'vitest';
import { Pool } from '../../src/Common';
import { Box, clock, files, Sprite, stage } from '../../src/engine';
import { fresh } from '../../src/engine/testing';
import { AnimatorPool } from '../../src/Modules/CardFight/CommonUse/AnimatorPool';
import { BezierPathItem } from '../../src/Modules/CardFight/CommonUse/BezierPathItem';
import { FightFloatText } from '../../src/Modules/CardFight/CommonUse/FightFloatText';
import { FightScoreWithCondAnim } from '../../src/Modules/CardFight/CommonUse/FightScoreWithCondAnim';
import { GroupIconItem, GroupIconView } from '../../src/Modules/CardFight/CommonUse/GroupIconView';
import { ImageWithMask } from '../../src/Modules/CardFight/CommonUse/ImageWithMask';
import { TweenPool } from '../../src/Modules/CardFight/CommonUse/TweenPool';
import { Vec2 } from '../../src/Modules/CardFight/CommonUse/Vec2';
import { EchoTrail } from '../../src/Modules/Common/trails/EchoTrail';
import { TextureTrail } from '../../src/Modules/Common/trails/TextureTrail';
import { config } from '../../src/Modules/Config/ConfigManager';
import { StageScene } from '../../tables/texts';

const Animation = [{ id: 1, atlas: 'Up', flag: 'glow', start: 1, end: 10, interval: 0 }];

beforeEach(() => {
  fresh({
    files: address => (address.endsWith('.atlas') ? { frames: {}, meta: { image: 'a.png' } } : { width: 8, height: 8 }),
  });
  Object.assign(config(), { _configDatas: { Animation, StageScene } });
});

test('an effect is used again once it is over, unless it loops or waits', () => {
  const pool = new AnimatorPool();
  const play = (loop = false) => {
    const item = pool.GetAnimItem();
    item.PlayFxById1(stage, 1, null, null, null, null, loop);
    return item;
  };
  const first = play();
  const looping = play(true);
  const paused = play();
  clock.run(500);
  paused.ChangeAnimPlay(false);
  clock.run(2000);
  expect([first.anim.visible, looping.anim.visible]).toEqual([false, true]);
  expect([play(), play()].map(({ id }) => id)).toEqual([0, 2]);
  expect(play().id).toBe(3);
  looping.Clean();
  first.anim.destroy();
  clock.run(1500);
  const { id, anim } = pool.GetAnimItem();
  expect([id, anim.destroyed]).toEqual([0, false]);
});

test('a pause puts the end of a way off', () => {
  const pool = new TweenPool();
  const item = pool.GetTweenItem();
  item.node = stage.addChild(new Sprite());
  item.ShowPosTween(100, null, 1000, 0);
  clock.run(400);
  item.ChangeTweenPlay(false);
  clock.run(5000);
  expect([Math.round(item.node.x / 10), item.node.visible]).toEqual([4, true]);
  item.ChangeTweenPlay(true);
  clock.run(300);
  expect([Math.round(item.node.x / 10), pool.GetTweenItem() === item]).toEqual([7, false]);
  clock.run(400);
  expect([item.node.x, pool.GetTweenItem() === item]).toEqual([100, true]);
});

test('a bar reacts once to each score that it falls to', () => {
  const root = stage.addChild(new Sprite());
  for (const name of ['front', 'Cond1', 'Cond2', 'Cond3']) {
    const child = root.addChild(Object.assign(new Sprite(), { name }));
    for (const star of [1, 2, 3]) child.addChild(Object.assign(new Sprite(), { name: `ImageStar${star}` }));
  }
  const bar = new FightScoreWithCondAnim(root, 'front', 300, 20);
  const reached: [number, number][] = [];
  bar.hasCondTriggerFunc = true;
  bar.TriggerResultType = 2;
  bar.SetTriggerFunc(bar, index => reached.push([index, Math.round(bar.ImageWidth / 30)]));
  bar.MaxNum = 100;
  bar.Num = 100;
  bar.SetScoreCond([80, 50, 20]);
  bar.ToNum(0, 2000);
  clock.run(2100);
  bar.ToNum(100, 500);
  clock.run(600);
  expect([reached, bar.ImageWidth]).toEqual([
    [
      [0, 8],
      [1, 5],
      [2, 2],
    ],
    300,
  ]);
  expect(root.children.slice(1).map(({ x }) => x)).toEqual([240, 150, 60]);
});

test('a floating text that is sent on returns to the pool once, from its last end', () => {
  Pool.clearBySign(FightFloatText.PoolName);
  const text = stage.addChild(FightFloatText.GetInstanceFromPool());
  text.StartTweenY(-100, 600, 0);
  clock.run(300);
  text.StartTweenY(50, 600);
  clock.run(400);
  expect([text.visible, FightFloatText.GetInstanceFromPool() === text]).toEqual([true, false]);
  clock.run(300);
  expect(text.y).toBe(50);
  expect([text.visible, FightFloatText.GetInstanceFromPool() === text]).toEqual([false, true]);
});

test('a row of icons grows with its data, and keeps what it has made', () => {
  class Icon extends GroupIconItem {
    data: any;
    override SetData(data: any) {
      this.data = data;
    }
  }
  const root = stage.addChild(new Box());
  root.addChild(new Box());
  const row = new GroupIconView(root, Icon);
  row.IconItemPrefab = { type: 'Box', props: {} };
  const show = (datas: string[]) => {
    row.MaxCount = datas.length;
    row.SetIconDatas(datas);
    return row.Items.filter(({ RootNode }) => RootNode.visible).map(({ data }) => data);
  };
  expect([show(['a', 'b', 'c']), show(['d']), show(['e', 'f'])]).toEqual([['a', 'b', 'c'], ['d'], ['e', 'f']]);
  row.UpdateIndexItem(1, 'g');
  row.UpdateIndexItem(2, 'h');
  expect([row.Items.map(({ data }) => data), root.children.length]).toEqual([['e', 'g', 'c'], 3]);
});

test('a node follows a curve, and one without time is at its end', () => {
  const mover = new BezierPathItem();
  const node = stage.addChild(new Sprite());
  const curve = [Vec2.Vec2(0, 0), Vec2.Vec2(50, -100), Vec2.Vec2(100, 0)];
  const places = [1000, 0].map(time => {
    mover.StartMove(curve, time, null, node);
    mover.UpdatePos(clock.now + 500);
    return [node.x, node.y];
  });
  expect(places).toEqual([
    [50, -50],
    [100, 0],
  ]);
});

test('a picture that fills goes on from where it is', () => {
  const picture = stage.addChild(Object.assign(new ImageWithMask(), { width: 100, height: 200 }));
  picture.ToRate(1, 1, 1000);
  clock.run(500);
  const half = picture.rate;
  picture.ToRate(1, 0, 400);
  clock.run(200);
  expect([Math.round(half * 10), Math.round((picture.rate / half) * 10)]).toEqual([5, 5]);
  clock.run(300);
  expect(picture.rate).toBe(0);
});

test('trails follow a node, fade out behind it and begin anew', () => {
  files.load('dot.png');
  clock.step();
  const host = stage.addChild(new Sprite());
  const echoes = new EchoTrail();
  echoes.init(host, host, 0.4, 6, 15);
  echoes.setSkin('dot.png', 1, 1, true);
  const strip = new TextureTrail();
  strip.init(host, 'dot.png', 1, 5);
  const drawn = [echoes, strip].map(({ graphics }) => vi.spyOn(graphics, 'stamp'));
  const pieces = (step: number, frames: number) => {
    for (let i = 0; i < frames; i++) {
      host.x += step;
      for (const { mock } of drawn) mock.calls = [];
      clock.step();
    }
    return drawn.map(({ mock }) => mock.calls.length);
  };
  expect(pieces(15, 8)).toEqual([6, 17]);
  expect(pieces(0, 13)[0]).toBe(0);
  pieces(15, 5);
  for (const trail of [echoes, strip]) trail.setDraw(false);
  expect(pieces(15, 31)).toEqual([0, 0]);
  for (const trail of [echoes, strip]) trail.setDraw(true);
  expect(pieces(15, 3)).toEqual([2, 5]);
});
