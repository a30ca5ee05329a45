/*
 * Plays the share screens in a running sample game, where the host's answer to canShare is faked,
 * its share call is watched, and reward replies are handed straight to the share manager. Each
 * test enters the game for itself and then opens a panel, by its icon or by popView. The results
 * are read from what shows on the screen and from the calls that were recorded.
 */
import { expect, test, vi } from 'vitest';
import { views } from '../../src/Core/View/UIManager';
import { icons } from '../../src/Modules/Common/links/icons';
import { SDKManager } from '../../src/Modules/GameSDK/SDKManager';
import { MainUiManager } from '../../src/Modules/MainUI/MainUiManager';
import { shares } from '../../src/Modules/Share/ShareManager';
import { GroupSharePanel } from '../../src/Modules/Share/View/GroupSharePanel';
import { PanelLevelBox } from '../../src/Modules/Share/View/PanelLevelBox';
import { SharePanel } from '../../src/Modules/Share/View/SharePanel';
import { enterAsSample } from '../entry';
import { gone, pass, see, shown, texts, touch, touchIcon } from '../game';

test('the icon shows where the host can share, and only today can be shared for', async () => {
  await enterAsSample();
  expect(MainUiManager.isOpen(null, icons.Icon_Share)).toBe(false);
  // The fake sits on the prototype, so it holds for whatever instance is in use. The game is
  // entered a second time because the icon was absent after the first.
  const canShare = vi.spyOn(SDKManager.prototype, 'canShare', 'get').mockReturnValue(true);
  const share = vi.spyOn(SDKManager.prototype, 'share');
  await enterAsSample();
  await touchIcon(icons.Icon_Share);
  const panel = await see(SharePanel);
  await touch('分享', panel.list);
  expect(share).toHaveBeenCalledOnce();
  await see(/右上角的菜单/);
  await touch('第5天');
  await pass(0.1);
  expect(texts(panel.list)).not.toContain('分享');
  canShare.mockRestore();
});

test.each([
  ['is closed', (panel: GroupSharePanel) => touch(panel.btnClose), false],
  ['is rewarded', () => shares().OnWxShareDTake(7, 0, []), true],
])('an offer tells its opener once that it %s', async (_name, end, isRewarded) => {
  await enterAsSample();
  const told = vi.fn();
  views().popView(GroupSharePanel, [7, told]);
  const panel = await see(GroupSharePanel);
  await touch(panel.btnShare);
  // This reply is about 1, while the offer was opened for 7, so it must neither end the offer nor
  // reward it.
  shares().OnWxShareDTake(1, 0, []);
  await end(panel);
  await gone(GroupSharePanel);
  // Comparing the whole list of calls also catches a second call.
  expect(told.mock.calls).toEqual([[isRewarded]]);
});

test('a level box without a gift never shows', async () => {
  await enterAsSample();
  views().popView(PanelLevelBox);
  await pass(1);
  expect(shown().some(node => node instanceof PanelLevelBox)).toBe(false);
});
