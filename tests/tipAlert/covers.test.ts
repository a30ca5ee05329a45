/*
 * Checks what lies over the game while something loads: the covers, the turning sign for slow
 * pop-ups, and the loading screen at the start. The number of children in the message layer tells
 * how many covers or signs there are. To make a pop-up slow, a test holds back the file requests
 * and lets them go one by one, while the clock shows how long the player has waited. The last test
 * follows the history of opened screens instead.
 */
import { beforeEach, expect, test } from 'vitest';
import { bus, getInstance } from '../../src/Common';
import { eventKeys } from '../../src/Common/Event/eventKeys';
import { LayerManager } from '../../src/Core/Layer/LayerManager';
import { Loader } from '../../src/Core/Loader/Loader';
import { BaseView } from '../../src/Core/View/BaseView';
import { views } from '../../src/Core/View/UIManager';
import { adapters, clock, files, pointer, stage } from '../../src/engine';
import { EnterLoadingView } from '../../src/Modules/Common/start/EnterLoadingView';
import { LoadingTip } from '../../src/Modules/TipAlert/LoadingTip';
import { begin } from './fixture';

beforeEach(begin);

test.each([false, true])('a cover that is no longer wanted when it is built stays away (whole screen: %s)', isFull => {
  const covers = () => LayerManager.UIMessage.children.filter(view => view.visible).length;
  // Something that takes long.
  getInstance(Loader).loadingGroups.push('scene');
  // Both calls and the hiding come before the clock steps, so the one view that is built must
  // start out invisible.
  LoadingTip.ShowLoading(isFull);
  LoadingTip.ShowLoading(isFull);
  LoadingTip.HideLoading();
  clock.step();
  expect([LayerManager.UIMessage.children.length, covers()]).toEqual([1, 0]);
  LoadingTip.ShowLoading(isFull);
  clock.step();
  expect([LayerManager.UIMessage.children.length, covers()]).toEqual([1, 1]);
  // A file that fails takes the cover away, or the player would stay locked behind it.
  files.event('error', 'res/lost.png');
  expect([covers(), LoadingTip.isShowing]).toEqual([0, false]);
});

/** From now on files wait until this is called, one after the other. */
function holdFiles() {
  // The fetch in place at this moment is kept, and a held order is later passed to it unchanged.
  const { fetch } = adapters;
  const orders: (() => void)[] = [];
  adapters.fetch = (...order) => {
    orders.push(() => void fetch(...order));
    return () => {};
  };
  return () => orders.shift()?.();
}

/**
 * The two pop-ups need different pictures, so each has a request of its own and one call of the
 * release function frees one of them.
 */
class Shop extends BaseView {
  static UiRes = ['res/Image/Shop/room.jpg'];
}
class Garage extends BaseView {
  static UiRes = ['res/Image/Garage/room.jpg'];
}

test.each([
  [300, 0],
  [900, 1],
])('while a pop-up needs %i ms to come, %i signs turn, and taps go through', (ms, signs) => {
  // The fixture takes the event dispatcher away before each test, so the sign has to be hooked up
  // anew.
  bus().on(eventKeys.PopUpIsSlow, LoadingTip, LoadingTip.ShowSign);
  const come = holdFiles();
  views().popView(Shop);
  clock.run(ms);
  // The sign is due somewhere between 300 and 900 ms. Even then the point in the middle hits the
  // bare stage, so the sign blocks no taps.
  expect([LayerManager.UIMessage.children.length, pointer.hit(360, 630) === stage]).toEqual([signs, true]);
  come();
  clock.run(100);
  expect([LayerManager.UIMessage.children.length, views().popViewList.length]).toEqual([0, 1]);
});

test('one sign turns as long as any of two slow pop-ups is on its way', () => {
  bus().on(eventKeys.PopUpIsSlow, LoadingTip, LoadingTip.ShowSign);
  const come = holdFiles();
  const signs: number[] = [];
  const look = (ms: number) => {
    clock.run(ms);
    signs.push(LayerManager.UIMessage.children.length);
  };
  views().popView(Shop);
  clock.run(400);
  views().popView(Garage);
  look(200);
  look(400);
  for (let i = 0; i < 2; i++) {
    come();
    look(100);
  }
  // The looks are at 600 and 1000 ms, then after each file. The first file leaves the sign up,
  // since the other pop-up is still on its way.
  expect([signs, views().popViewList.length]).toEqual([[1, 1, 1, 0], 2]);
});

test('nothing leads back to the loading screen of the game', () => {
  class Room extends BaseView {}
  class Shop extends BaseView {}
  for (const screen of [EnterLoadingView, Room, Shop]) {
    views().openView(screen, null, false);
    clock.step();
    clock.step();
  }
  expect(views().openViewList.map(view => view.constructor)).toEqual([Room, Shop]);
  // Closing both screens must end with none, not with the loading screen.
  views().curView!.close();
  views().curView!.close();
  expect([views().curView, LayerManager.UIView.children.filter(view => view.visible)]).toEqual([null, []]);
});
