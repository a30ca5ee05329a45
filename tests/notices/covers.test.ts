import { beforeEach, expect, test } from 'vitest';
import { getInstance } from '../../src/Common';
import { LayerManager } from '../../src/Core/Layer/LayerManager';
import { Loader } from '../../src/Core/Loader/Loader';
import { BaseView } from '../../src/Core/View/BaseView';
import { UIManager } from '../../src/Core/View/UIManager';
import { clock, files } from '../../src/engine';
import { EnterLoadingView } from '../../src/Modules/Common/start/EnterLoadingView';
import { LoadingTip } from '../../src/Modules/TipAlert/LoadingTip';
import { begin } from './fixture';

beforeEach(begin);

test.each([false, true])('a cover that is no longer wanted when it is built stays away (whole screen: %s)', isFull => {
  const covers = () => LayerManager.UIMessage.children.filter(view => view.visible).length;
  // Something that takes long.
  getInstance(Loader).loadingGroups.push('scene');
  LoadingTip.ShowLoading(isFull);
  LoadingTip.ShowLoading(isFull);
  LoadingTip.HideLoading();
  clock.step();
  expect([LayerManager.UIMessage.children.length, covers()]).toEqual([1, 0]);
  LoadingTip.ShowLoading(isFull);
  clock.step();
  expect([LayerManager.UIMessage.children.length, covers()]).toEqual([1, 1]);
  files.event('error', 'res/lost.png');
  expect([covers(), LoadingTip.isShowing]).toEqual([0, false]);
});

test('nothing leads back to the loading screen of the game', () => {
  const ui = getInstance(UIManager);
  class Room extends BaseView {}
  class Shop extends BaseView {}
  for (const screen of [EnterLoadingView, Room, Shop]) {
    ui.openView(screen, null, false);
    clock.step();
    clock.step();
  }
  expect(ui.openViewList.map(view => view.constructor)).toEqual([Room, Shop]);
  ui.curView!.close();
  ui.curView!.close();
  expect([ui.curView, LayerManager.UIView.children.filter(view => view.visible)]).toEqual([null, []]);
});
