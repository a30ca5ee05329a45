/*
 * Checks the panel that offers new items for quick use and counts down on its button. Items arrive
 * through receive, as updates of the bag, and the panel shows them one after the other; shown
 * gives the name and the button text, or null while it is hidden. The spies write down what the
 * server would be asked for. Much of the rest concerns taps: an offer must not cover other
 * buttons, and a finger that comes a moment late must not hit something else.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import layout from '../../layouts/Common/QuickUse';
import cellLayout from '../../layouts/Equipment/EquipItem';
import itemLayout from '../../layouts/Package/CommonItem';
import netLayout from '../../layouts/TipAlert/NetConnecting';
import { Debug, Singleton } from '../../src/Common';
import { LayerManager } from '../../src/Core/Layer/LayerManager';
import { clock, pointer, Sprite, set } from '../../src/engine';
import { fresh } from '../../src/engine/testing';
import { GameDataManager } from '../../src/Manager/GameDataManager';
import { Global } from '../../src/Modules/Common/Global';
import { equipment } from '../../src/Modules/Equipment/EquipmentManager';
import { EquipmentModel } from '../../src/Modules/Equipment/EquipmentModel';
import { guide } from '../../src/Modules/Guide/GuideManager';
import type { GuideTrigger } from '../../src/Modules/Guide/GuideTrigger';
import { p_equip, p_goods } from '../../src/Modules/Net/Proto';
import { bag } from '../../src/Modules/Package/PackageManager';
import { PackageModel } from '../../src/Modules/Package/PackageModel';
import { NetConnecting } from '../../src/Modules/TipAlert/NetConnecting';
import { QuickUse } from '../../src/Modules/UIUpPanel/QuickUse';
import { texts } from '../game';
import { useTables } from '../views/fixture';

useTables();

/** What the server is asked for. */
let asked: string[] = [];
// The mock has to answer true; push returns the new length, which is never zero.
vi.spyOn(PackageModel.prototype, 'UseItemTos').mockImplementation((id, count) => !!asked.push(`use ${count} of ${id}`));
vi.spyOn(EquipmentModel.prototype, 'equipWearTos').mockImplementation(id => void asked.push(`wear ${id}`));

const panel = () => QuickUse.Ins;
const shown = () => (panel().visible ? `${panel().TxtName.text} ${panel().TxtBtn.text}` : null);
const [pack, card] = [1002010, 1080115];
/**
 * An update carries the present number of an item, not a difference, so 0 means that the player no
 * longer has it.
 */
const receive = (id: number, type_id: number, current_num: number, bind = true) =>
  bag().UpdtPackItems([Object.assign(new p_goods(), { id, type_id, current_num, bind })]);

beforeEach(() => {
  fresh({
    layouts: {
      'Common/QuickUse': layout,
      'Equipment/EquipItem': cellLayout,
      'Package/CommonItem': itemLayout,
      'TipAlert/NetConnecting': netLayout,
    },
  });
  LayerManager.init();
  Debug.IsShowLog = false;
  Object.assign(Global, { level: 40, role_base: { sex: 1 } });
  // The panel is a singleton, so without this an offer of the last test would still be waiting.
  Singleton.remove(QuickUse);
  bag().CleanData();
  equipment().CleanData();
  asked = [];
});

test('new things are offered in turn, as long as the player has them', () => {
  receive(1, pack, 1);
  receive(2, card, 1);
  receive(3, pack, 1, false);
  equipment().addEquipment(Object.assign(new p_equip(), { id: 7, cfg_id: 2110140 }));
  expect(shown()).toBe('新人礼包 使用(10)');
  // A little over three seconds, so three whole seconds have been counted: 10 becomes 7.
  clock.run(3100);
  expect(shown()).toBe('新人礼包 使用(7)');
  pointer.tap(panel().Btn);
  // Card 2 was next in turn, but its number falls to 0. The pack with id 3 follows instead and
  // starts with its full ten seconds.
  receive(2, card, 0);
  expect([shown(), asked]).toEqual(['新人礼包 使用(10)', ['use 1 of 1']]);
  // Long enough for the pack's ten seconds to run out, and short enough for the equipment after it
  // to stand at 10 still.
  clock.run(11_100);
  expect(shown()).toMatch(/穿戴\(10\)$/);
  pointer.tap(panel().Btn);
  expect([shown(), asked.at(-1)]).toEqual([null, 'wear 7']);
});

/** Something on the screen that takes taps, and how many it has had. */
function button(area: Partial<Sprite>, layer = LayerManager.UIView) {
  const tapped = vi.fn();
  const node = layer.addChild(set(new Sprite(), area));
  node.on('click', null, tapped);
  return { node, taps: () => tapped.mock.calls.length };
}
const wholeScreen = { width: 720, height: 1280 };
/**
 * Presses a point of the screen and not a given node, so whatever takes the tap there gets it, or
 * nothing does.
 */
const tapAt = ({ x, y }: { x: number; y: number }) => {
  pointer.down(x, y);
  pointer.up(x, y);
};

test('an offer covers no button: it moves, or waits with its full time, also during a lesson', () => {
  const awards = button(wholeScreen, LayerManager.UIMessage).node;
  receive(1, pack, 1);
  // Three times the length of an offer. It does not run down while it waits, so it later begins at
  // 10.
  clock.run(30_000);
  expect(shown()).toBeNull();
  awards.destroy();
  clock.run(400);
  expect(shown()).toBe('新人礼包 使用(10)');
  clock.run(3000);

  // The finger was on its way to the offer when a screen opened.
  const { x, y } = panel();
  // Lies within the place of the offer, which has room elsewhere. So the offer moves and goes on
  // counting from where it was, unlike one that has to wait.
  const small = button({ x: x + 100, y: y + 40, width: 50, height: 50 });
  clock.run(350);
  expect([shown(), panel().y === y]).toEqual(['新人礼包 使用(7)', false]);
  // The point is on the small button, 20 units in from its corner. For a moment the place that the
  // offer has left swallows taps, and 450 ms later the same tap gets through.
  tapAt({ x: x + 120, y: y + 60 });
  expect(small.taps()).toBe(0);
  clock.run(450);
  tapAt({ x: x + 120, y: y + 60 });
  expect(small.taps()).toBe(1);

  /** Such as the celebration of a new level. */
  const popUp = () => LayerManager.UIPop.addChild(set(new Sprite(), { ...wholeScreen, solid: true }));
  // Pairs of covering and uncovering. What the first returns is handed to the second, which
  // matters for the two that destroy a node; the others take no notice of it.
  for (const [cover, uncover] of [
    [() => button(wholeScreen).node, (node: Sprite) => node.destroy()],
    [popUp, (node: Sprite) => node.destroy()],
    [NetConnecting.ShowNetConnecting, NetConnecting.HideNetConnecting],
    [() => set(guide(), { currTrigger: {} as GuideTrigger }), () => set(guide(), { currTrigger: null })],
  ] as const) {
    const what = cover();
    clock.run(30_000);
    expect(shown()).toBeNull();
    uncover(what as Sprite);
    clock.run(400);
    expect(shown()).toBe('新人礼包 使用(10)');
  }
});

test('an offer counts what is left, also when it has waited', () => {
  // Finds the text that consists of digits alone, which passes over the button with its seconds in
  // brackets.
  const count = () => texts(panel()).find(text => /^\d+$/.test(text));
  const cover = button(wholeScreen).node;
  receive(1, pack, 5);
  // The number changes while the offer is still waiting, so the panel must read it when it shows
  // and not keep the 5.
  receive(1, pack, 3);
  cover.destroy();
  clock.run(400);
  expect([shown(), count()]).toEqual(['新人礼包 使用(10)', '3']);
  receive(1, pack, 2);
  expect(count()).toBe('2');
});

test('when an offer runs down, a late tap reaches nothing that has come beneath it', () => {
  receive(1, pack, 1);
  // Steps frame by frame, so the times below count from the very frame in which the offer went.
  while (shown()) clock.step();
  const { taps } = button(wholeScreen);
  const late = { x: panel().x + 150, y: panel().y + 60 };
  clock.run(300);
  // 300 ms after the end the tap is still swallowed; at 800 ms it reaches the screen beneath.
  tapAt(late);
  expect(taps()).toBe(0);
  clock.run(500);
  tapAt(late);
  expect(taps()).toBe(1);
});

test('the second half of a double tap leaves the next offer', () => {
  receive(1, pack, 1);
  receive(2, card, 1);
  const close = { x: panel().x + 326, y: panel().y + 50 };
  tapAt(close);
  clock.run(150);
  // The first tap closes the pack, and the card takes its place. If the second tap counted, the
  // card would be closed as well and shown would give null.
  tapAt(close);
  expect(shown()).toMatch(/使用\(10\)$/);
});

test('offers end with their role', () => {
  receive(1, pack, 1);
  // The offer for the old role has to go with its data, while the panel must go on working for the
  // items that arrive afterwards.
  GameDataManager.Instance.CleanGameDate();
  receive(1, pack, 0);
  expect(shown()).toBeNull();
  receive(5, card, 1);
  pointer.tap(panel().Btn);
  expect([shown(), asked]).toEqual([null, ['use 1 of 5']]);
});
