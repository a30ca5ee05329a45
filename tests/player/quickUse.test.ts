import { beforeEach, expect, test, vi } from 'vitest';
import layout from '../../layouts/Common/QuickUse';
import cellLayout from '../../layouts/Equipment/EquipItem';
import itemLayout from '../../layouts/Package/CommonItem';
import { Debug, getInstance, Singleton } from '../../src/Common';
import { LayerManager } from '../../src/Core/Layer/LayerManager';
import { clock, pointer, Sprite } from '../../src/engine';
import { fresh, input } from '../../src/engine/testing';
import { GameDataManager } from '../../src/Manager/GameDataManager';
import { Global } from '../../src/Modules/Common/Global';
import { config } from '../../src/Modules/Config/ConfigManager';
import { EquipmentManager } from '../../src/Modules/Equipment/EquipmentManager';
import { EquipmentModel } from '../../src/Modules/Equipment/EquipmentModel';
import { p_equip, p_goods } from '../../src/Modules/Net/Proto';
import { PackageManager } from '../../src/Modules/Package/PackageManager';
import { PackageModel } from '../../src/Modules/Package/PackageModel';
import { AwardsTip } from '../../src/Modules/TipAlert/AwardsTip';
import { QuickUse } from '../../src/Modules/UIUpPanel/QuickUse';
import { tables } from '../../tables';

vi.spyOn(config(), 'GetConfigSync').mockImplementation((name: any) => (tables as any)[name]);

/** What the server is asked for. */
let asked: string[] = [];
vi.spyOn(PackageModel.prototype, 'UseItemTos').mockImplementation(
  (id, count) => void asked.push(`use ${count} of ${id}`),
);
vi.spyOn(EquipmentModel.prototype, 'equipWearTos').mockImplementation(id => void asked.push(`wear ${id}`));

const panel = () => QuickUse.Ins;
const shown = () => (panel().visible ? `${panel().TxtName.text} ${panel().TxtBtn.text}` : null);
const [pack, card] = [1002010, 1080115];
const receive = (id: number, type_id: number, current_num: number, bind = true) =>
  getInstance(PackageManager).UpdtPackItems([Object.assign(new p_goods(), { id, type_id, current_num, bind })]);

beforeEach(() => {
  fresh({
    layouts: { 'Common/QuickUse': layout, 'Equipment/EquipItem': cellLayout, 'Package/CommonItem': itemLayout },
  });
  LayerManager.init();
  Debug.IsShowLog = false;
  Object.assign(Global, { level: 40, role_base: { sex: 1 } });
  Singleton.remove(QuickUse);
  getInstance(PackageManager).CleanData();
  getInstance(EquipmentManager).CleanData();
  asked = [];
});

test('new things are offered in turn, as long as the player has them', () => {
  receive(1, pack, 1);
  receive(2, card, 1);
  receive(3, pack, 1, false);
  getInstance(EquipmentManager).addEquipment(Object.assign(new p_equip(), { id: 7, cfg_id: 2110140 }));
  expect(shown()).toBe('新人礼包 使用(10)');
  clock.run(3100);
  expect(shown()).toBe('新人礼包 使用(7)');
  pointer.tap(panel().Btn);
  receive(2, card, 0);
  expect([shown(), asked]).toEqual(['新人礼包 使用(10)', ['use 1 of 1']]);
  clock.run(11_100);
  expect(shown()).toMatch(/穿戴\(10\)$/);
  pointer.tap(panel().Btn);
  expect([shown(), asked.at(-1)]).toEqual([null, 'wear 7']);
});

test('an offer waits beneath awards; when it runs down, a late tap reaches nothing beneath it', () => {
  const tapped = vi.fn();
  LayerManager.UIMain.addChild(Object.assign(new Sprite(), { width: 720, height: 1280 })).on('click', null, tapped);
  const tapLate = () => {
    input.down(550, 1080);
    input.up(550, 1080);
    return tapped.mock.calls.length;
  };
  AwardsTip.IsShowing = true;
  receive(1, pack, 1);
  clock.run(30_000);
  expect(shown()).toBe('新人礼包 使用(10)');
  AwardsTip.IsShowing = false;
  clock.run(9000);
  expect(shown()).toMatch(/\([12]\)$/);
  while (shown()) clock.step();
  clock.run(300);
  expect(tapLate()).toBe(0);
  clock.run(500);
  expect(tapLate()).toBe(1);
});

test('offers end with their role', () => {
  receive(1, pack, 1);
  GameDataManager.Instance.CleanGameDate();
  receive(1, pack, 0);
  expect(shown()).toBeNull();
  receive(5, card, 1);
  pointer.tap(panel().Btn);
  expect([shown(), asked]).toEqual([null, ['use 1 of 5']]);
});
