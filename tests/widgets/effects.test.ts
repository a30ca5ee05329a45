import { beforeEach, expect, test } from 'vitest';
import { getInstance, Pool } from '../../src/Common';
import { Box, clock, fresh, Sprite, stage } from '../../src/engine';
import { AnimatorPool } from '../../src/Modules/CardFight/CommonUse/AnimatorPool';
import { FightFloatText } from '../../src/Modules/CardFight/CommonUse/FightFloatText';
import { FightScoreWithCondAnim } from '../../src/Modules/CardFight/CommonUse/FightScoreWithCondAnim';
import { GroupIconItem, GroupIconView } from '../../src/Modules/CardFight/CommonUse/GroupIconView';
import { TweenPool } from '../../src/Modules/CardFight/CommonUse/TweenPool';
import { ConfigManager } from '../../src/Modules/Config/ConfigManager';
import { StageScene } from '../../tables/texts';

const Animation = [{ id: 1, atlas: 'Up', flag: 'glow', start: 1, end: 10, interval: 0 }];

beforeEach(() => {
  fresh({ files: address => (address.endsWith('.atlas') ? { frames: {}, meta: { image: 'a.png' } } : { width: 8 }) });
  Object.assign(getInstance(ConfigManager), { _configDatas: { Animation, StageScene } });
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
  expect([text.y, text.visible, FightFloatText.GetInstanceFromPool() === text]).toEqual([50, false, true]);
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
