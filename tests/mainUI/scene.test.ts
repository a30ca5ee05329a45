/*
 * Tests the city scene itself: its houses, the street that scrolls, the billboard and the moving
 * background. Each test starts from fresh managers and a scene joined at level 15, then drives it
 * by the clock and the pointer. The scene is reached through its static instance, so it has to be
 * joined before scene() is used.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { Debug, middleOf, Singleton } from '../../src/Common';
import { scenes } from '../../src/Core/Scene/SceneManager';
import { clock, layouts, type Picture, pointer } from '../../src/engine';
import { BillboardManager, slots } from '../../src/Modules/Billboard/BillboardManager';
import { Global } from '../../src/Modules/Common/Global';
import { MainUiManager, mainUi } from '../../src/Modules/MainUI/MainUiManager';
import { SceneMain } from '../../src/Modules/MainUI/View/SceneMain';
import { p_occupy_show } from '../../src/Modules/Net/Proto';
import { sounds } from '../../src/Modules/Sound/SoundManager';
import { Tips } from '../../src/Modules/TipAlert/Tips';
import { UIUpperPanelManager, upperPanel } from '../../src/Modules/UIUpPanel/UIUpperPanelManager';
import { begin, useTables } from '../views/fixture';
import { cityFiles, cityLayouts } from './layouts';

useTables();
vi.spyOn(console, 'log').mockImplementation(() => {});

beforeEach(() => {
  begin(cityFiles);
  layouts.install(cityLayouts);
  Debug.IsShowLog = false;
  for (const cls of [UIUpperPanelManager, MainUiManager, BillboardManager]) Singleton.remove(cls);
  vi.spyOn(sounds(), 'reviveMainMusic').mockImplementation(() => {});
  // Level 15 is one short of what the house in the first test needs. It must be set before the
  // scene is joined, as the houses take their state from it.
  Object.assign(Global, { role_id: 1, level: 15, role_base: { hero_id: 10001, level: 15, exp: 0 } });
  scenes().joinScene(SceneMain);
  clock.run(300);
});

const scene = () => SceneMain.instance!;

test('a house stays dark and says when it opens; then its lights go on', () => {
  const tip = vi.spyOn(Tips, 'ShowTip').mockImplementation(() => {});
  const open = vi.spyOn(mainUi(), 'OnClickIcon').mockImplementation(() => {});
  const [lights] = scene().skArr.get('Icon_JobAppoint')!;
  // The pair holds the name of the clip being played and whether the house's button shows.
  const state = () => [lights.clips[lights.clipIndex], scene().btnArr.get('Icon_JobAppoint')?.visible];
  expect(state()).toEqual(['idle', false]);
  pointer.tap(lights);
  expect(tip).toHaveBeenCalledWith('16级开放');

  Global.level = 16;
  // Changing Global.level tells nobody, so the scene is asked to look again.
  scene().updateLev();
  expect(state()).toEqual(['open', true]);
  // The opening clip plays once, and after two seconds the lights have passed on to the clip
  // 'play'.
  clock.run(2000);
  expect(state()).toEqual(['play', true]);
  pointer.tap((scene() as any).Icon_JobAppointBox);
  expect(open.mock.calls).toEqual([['Icon_JobAppoint']]);
  tip.mockRestore();
});

test('a swipe along the street may begin on an icon that hangs over it', () => {
  const open = vi.spyOn(mainUi(), 'OnClickIcon').mockImplementation(() => {});
  const hud = upperPanel();
  hud.Init();
  hud.UpdateSystemBtnShow();
  // The swipe starts in the middle of an icon, where a press could be meant for either the icon or
  // the street.
  const { x, y } = middleOf(hud.UpBtnsUI!._rightUpBtns[0].rootNode);
  const street = scene().scrollView.hScrollBar;
  const before = street.value;
  pointer.down(x, y);
  for (const way of [20, 60, 200]) pointer.move(x - way, y);
  // The finger travels 200, but the street moves by 180: the first 20 go into recognising the
  // swipe.
  expect(street.value).toBe(before + 180);
  pointer.up(x - 200, y);
  expect(open).not.toHaveBeenCalled();
  // The same spot pressed and let go without moving is a tap, and the icon opens once.
  pointer.down(x, y);
  pointer.up(x, y);
  expect(open).toHaveBeenCalledOnce();
});

test('the billboard shows who holds its slots, in turn and for ever', () => {
  const seen = () => {
    const { billboardText, billboardLayer, billboardItem } = scene();
    // The item in view is the one whose place and the layer's shift cancel out, such as 720 with a
    // shift of -720.
    const inView = billboardItem.find(({ primpInfo }) => primpInfo.x + billboardLayer!.x === 0)!;
    return [billboardText.text, inView.primpInfo.findChild('roleImage').visible];
  };
  expect(seen()).toEqual(['虚位以待', true]);
  const dresses = [101, 201, 301, 401, 501];
  // The second holder's fashion brings up no picture, though his name is shown; the third has no
  // name and reads as a vacant slot.
  const holders = [
    { area_id: 101, name: '小雨', sex: 2, fashion: 1001, dresses },
    { area_id: 102, name: '阿木', sex: 1, fashion: 9999, dresses },
    { area_id: 103, name: '', dresses: [] },
  ];
  slots().updateOccupyList(holders.map(holder => Object.assign(new p_occupy_show(), holder)));
  const round = [
    ['小雨', true],
    ['阿木', false],
    ['虚位以待', false],
  ];
  // The round is played twice to prove that the first holder follows the last. Each turn ends
  // within 6100 ms.
  for (const expected of [...round, ...round]) {
    expect(seen()).toEqual(expected);
    clock.run(6100);
  }
});

test("the billboard's pictures are fetched when it comes into sight, and rest with the city", () => {
  const holder = { area_id: 101, name: '小雨', sex: 2, fashion: 1001, dresses: [101, 201, 301, 401, 501] };
  slots().updateOccupyList([Object.assign(new p_occupy_show(), holder)]);
  function fetchedAt(x: number) {
    SceneMain.setOffX(x);
    clock.run(200);
    // For each item this lists which of its two pictures has been given a file.
    return scene().billboardItem.map(({ primpInfo }) =>
      ['roleImage', 'bgImage'].filter(name => primpInfo.findChild<Picture>(name).skin),
    );
  }
  expect(fetchedAt(720)).toEqual([[], [], []]);
  // In sight, the held slot fetches the holder's figure, and the two others fetch their
  // background.
  expect(fetchedAt(1000)).toEqual([['roleImage'], ['bgImage'], ['bgImage']]);
  scenes().setVisible(false);
  clock.run(200);
  expect(scene().billboardLayer!.visible).toBe(false);
});

test('after a night in a pocket the sky still covers the city, and nobody walks in a heap', () => {
  const { clouds, street } = scene();
  // The eight hours pass in a single step, as when a sleeping device wakes, and not frame by
  // frame. Positions moved by elapsed time must cope with one huge jump.
  clock.step(8 * 3_600_000);
  // The pictures may have changed places, so they are sorted before the distance of 1440 between
  // them is checked.
  const [left, right] = (clouds.children as Picture[]).map(({ x }) => x).sort((a, b) => a - b);
  expect([left <= 0, Math.round(right - left), right > -720]).toEqual([true, 1440, true]);
  const places = new Set(street.children.map(({ x }) => Math.round(x)));
  // Walkers all sent back to the same edge would share a few places; more than 20 different ones
  // show that they stay spread out.
  expect(places.size).toBeGreaterThan(20);
});
