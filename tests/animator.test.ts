/*
 * Follows an animator from asking for its atlas to giving it back. A request stays open until
 * `deliver` answers it; then the start callback runs and the frames play. The tests watch two
 * things: `log`, which the callbacks fill, and the loader's reference count for the atlas, which
 * shows whether requests and destroyed animators have returned what they took.
 */
import { beforeEach, expect, test } from 'vitest';
import { getInstance, Singleton } from '../src/Common';
import { Loader } from '../src/Core/Loader/Loader';
import { clock, FrameAnimation, stage } from '../src/engine';
import { answer, fresh } from '../src/engine/testing';
import { Animator } from '../src/Modules/Animation/Animator';
import { AnimatorManager, animators } from '../src/Modules/Animation/AnimatorManager';
import { EnumActionDir } from '../src/Modules/Common/enums';
import { config } from '../src/Modules/Config/ConfigManager';

const rows = [
  { id: 1, atlas: 'Up', flag: 'glow', start: 1, end: 12, interval: 40 },
  { id: 2, atlas: 'Up', flag: 'burst', start: 0, end: 2, interval: 0 },
  { id: 3, atlas: 'Car', flag: 'go_4', start: 0, end: 1, interval: 0 },
];
const pathOf = (atlas: string) => `res/atlas/Animation/${atlas}.atlas`;
const references = (atlas: string) => getInstance(Loader).getUrlCounter(pathOf(atlas));
let log: string[];
const began = (name: string) => () => log.push(name);

beforeEach(() => {
  fresh();
  // Frames are kept by FrameAnimation, outside these two singletons, so the next line has to drop
  // them as well. Frames left by an earlier test would let an effect begin without its atlas.
  for (const cls of [Loader, AnimatorManager]) Singleton.remove(cls);
  for (const row of rows) FrameAnimation.clearFrames(`${row.atlas}_${row.flag}`);
  Object.assign(config(), { _configDatas: { Animation: rows } });
  log = [];
});

function deliver(atlas: string) {
  // The JSON goes first, because it names the image, a.png, which is then looked up in the folder
  // of the atlas.
  answer(pathOf(atlas), { frames: {}, meta: { image: 'a.png' } });
  answer('res/atlas/Animation/a.png', { width: 8, height: 8 });
  clock.step();
}

test('an effect waits for its atlas, and keeps what its caller sets meanwhile', () => {
  const effect = stage.addChild(Animator.showEffectById(1, false, began('glow')));
  expect(effect.interval).toBe(40);
  expect([effect.pivotX, effect.pivotY]).toEqual([128, 200]);
  expect(effect.mouseEnabled).toBe(false);
  effect.pivotX = effect.pivotY = 0;
  effect.interval = 20;
  expect([log, effect.isPlaying]).toEqual([[], false]);
  deliver('Up');
  expect([log, effect.isPlaying]).toEqual([['glow'], true]);
  expect([effect.interval, effect.pivotX]).toEqual([20, 0]);
  effect.destroy();
  // Disposing after destroying must not give the same reference back twice, or the count would be
  // 0 instead of 1.
  effect.onDispose();
  // One reference for the preload stays: the atlas is kept for the next effect.
  expect([references('Up'), FrameAnimation.hasFrames('Up_glow')]).toEqual([1, true]);
});

test('only the first action asked for before the atlas came is played; later ones begin at once', () => {
  const effect = new Animator();
  effect.showActionById(1, true, began('glow'));
  effect.showActionById(2, true, began('burst'));
  deliver('Up');
  expect([log, references('Up')]).toEqual([['glow'], 1]);
  effect.showActionById(2, true, began('burst'));
  expect([log, references('Up')]).toEqual([['glow', 'burst'], 1]);
  // Row 2 has an interval of 0, which does not reach the animator: it plays at 100 instead.
  expect(effect.interval).toBe(100);
  effect.destroy();
  expect([references('Up'), FrameAnimation.hasFrames('Up_glow')]).toEqual([0, false]);
  expect(getInstance(Loader).getRes(pathOf('Up'))).toBeNull();
});

test('a change of atlas drops the older request, and a destroyed animator gives everything back', () => {
  const effect = new Animator();
  effect.showActionById(1, true, began('glow'));
  effect.doAction('go', EnumActionDir.LeftDown, 'Car', true, began('go'));
  deliver('Up');
  // The late atlas finds nobody waiting: no callback runs, and its count is 0 though it was asked
  // for.
  expect([log, references('Up')]).toEqual([[], 0]);
  expect(effect.scaleX).toBe(-1);
  deliver('Car');
  expect([log, references('Car')]).toEqual([['go'], 1]);
  const gone = Animator.showEffect('Up', 'glow', true, began('gone'));
  gone.destroy();
  deliver('Up');
  expect([log, references('Up')]).toEqual([['go'], 0]);
});

test('frames have five digits', () => {
  const names = animators().aniUrls('Up', 'x', 9, 10);
  expect(names).toEqual(['Animation/Up/x_00009.png', 'Animation/Up/x_00010.png']);
});
