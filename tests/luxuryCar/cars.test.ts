import { afterEach, expect, test, vi } from 'vitest';
import type { Role } from '../../server/Role';
import { type Label, pointer } from '../../src/engine';
import { Animator } from '../../src/Modules/Animation/Animator';
import { icons } from '../../src/Modules/Common/links/icons';
import { rowsOf } from '../../src/Modules/Config/rowsOf';
import { garage } from '../../src/Modules/LuxuryCar/NewLuxuryCarManager';
import type { NewPageCarComponent } from '../../src/Modules/LuxuryCar/View/NewPageCarComponent';
import { NewPanelLuxuryCarView } from '../../src/Modules/LuxuryCar/View/NewPanelLuxuryCarView';
import { PanelLuxuryCarSkin } from '../../src/Modules/LuxuryCar/View/PanelLuxuryCarSkin';
import { PopViewCarSkill } from '../../src/Modules/LuxuryCar/View/PopViewCarSkill';
import { bag } from '../../src/Modules/Package/PackageManager';
import { BatchUseView } from '../../src/Modules/Package/View/BatchUseView';
import { items } from '../../tables/make';
import { enterAsNewcomer, enterAsSample } from '../entry';
import { gone, hasRedPoint, pass, press, see, shown, texts, touch, touchIcon, touchOutside, until } from '../game';

const [oil, turbo, wheels, lamps, pinkPiece, blackPiece] = [1060001, 1060002, 1060011, 1060012, 1060021, 1060022];
const held = (role: Role, goods: number) => role.count(items(goods, 0));

afterEach(() => vi.restoreAllMocks());

/** With this car, and nothing for it in the bag but these goods. */
async function visit(car: Partial<Role['car']>, ...goods: [id: number, count: number][]) {
  const entry = await enterAsSample(role => {
    Object.assign(role.car, car);
    role.goods = role.goods.filter(({ type_id }) => Math.floor(type_id / 1000) !== 1060);
    role.give(...goods.map(([id, count]) => items(id, count)));
  });
  await touchIcon(icons.Icon_LuxuryCar);
  const view = await see(NewPanelLuxuryCarView);
  await pass(1);
  return { ...entry, view };
}

async function openSkins() {
  await touch('外观');
  const skins = await see(PanelLuxuryCarSkin);
  await pass(1);
  return skins;
}

async function holdPart(view: NewPanelLuxuryCarView, index: number, seconds: number) {
  await pass(0.5);
  const cell = (view.curPage as NewPageCarComponent).componentList.cells[index];
  const lift = press(cell.findChild<Label>('txt_name'));
  await pass(seconds);
  lift();
  await pass(0.3);
}

test('a level unlocks a look and a skill, and the look goes on show', async () => {
  const { role, view } = await visit({ level: 4, exp: 340, show: 1, parts: {} }, [oil, 2], [turbo, 1]);
  const power = role.power;
  await touch(view.btn_next2);
  await see('豪车达到5级解锁');
  await touch('日进斗金');
  await see('解锁条件：5级', await see(PopViewCarSkill));
  await touchOutside();
  await gone(PopViewCarSkill);
  const lit = () => shown(view).filter(({ name }) => name === 'lightLeft').length;
  await pass(0.5);
  expect(lit()).toBe(0);

  await touch('一键升级');
  await see('10/500');
  await pass(0.5);
  expect(texts(view)).toEqual(expect.arrayContaining(['都市轿跑', 'Lv.5', ' 750', ' 10%', '2250']));
  expect(lit()).toBe(1);
  expect(view.lockSp.visible).toBe(false);
  expect(role.power - power).toBe(950);
  await touch(view.fightBtn);
  await see('切换外形成功！');
  expect(role.car.show).toBe(2);
  expect(view.fightImg.visible).toBe(true);
  expect(view.fightBtn.visible).toBe(false);

  await touch('一键升级');
  await see('豪车升级所需道具不足！');
});

test('the last level takes the button and the red point away, whatever is left in the bag', async () => {
  const { role, view } = await visit({ level: 14, exp: 1390 }, [oil, 5]);
  await touch('一键升级');
  await see('Max');
  expect([held(role, oil), texts(view).includes('一键升级')]).toEqual([4, false]);
  await touch(view.btn_close);
  expect(await hasRedPoint(icons.Icon_LuxuryCar)).toBe(false);
});

test('a tap modifies once, a long press up to the cap, and at the cap nothing is sent', async () => {
  const { role, view } = await visit({ level: 6, parts: { 2: 2 } }, [lamps, 10]);
  await touch('改装');
  await holdPart(view, 0, 0.7);
  await see('豪车改装所需道具不足！');
  await holdPart(view, 1, 0.1);
  await see('车灯 Lv.3');
  await holdPart(view, 1, 0.7);
  await touch((await see(BatchUseView)).btn_ok);
  await see('车灯 Lv.6');
  await see('豪车等级达到7级');
  expect(held(role, lamps)).toBe(6);

  await holdPart(view, 1, 0.7);
  await see('改装等级达到当前等级上限，请先升级');
  await gone(BatchUseView);
  expect([held(role, lamps), texts().includes('改装等级已达上限')]).toEqual([6, false]);
});

test('a part at the very top says so', async () => {
  const { view } = await visit({ level: 15, parts: { 1: 15 } }, [wheels, 1]);
  await touch('改装');
  await see('该部位已达到上限');
  await holdPart(view, 0, 0.1);
  await see('该部位已达改装上限');
});

test('a skin is activated, gains a star and goes on show', async () => {
  const { role, view } = await visit({ skins: {} }, [blackPiece, 3]);
  const charm = view.txt_curCharm.text;
  const skins = await openSkins();
  expect(skins.btn_activate.disabled).toBe(true);
  expect(skins.lastRedPoint.visible).toBe(false);
  expect(skins.nextRedPoint.visible).toBe(true);
  await touch('夜光黑', skins.carList);
  await touch(skins.btn_activate);
  await see('2/2');
  await see('+400');
  await touch(skins.btn_upgrade);
  await see('0/3');
  expect([skins.txt_curCharm.text, skins.btn_upgrade.disabled]).toEqual(['2400', true]);
  await touch(skins.fightBtn);
  await until(() => skins.fightImg.visible);
  expect(role.car).toMatchObject({ show: 12, skins: { 12: 1 } });

  await touch(skins.btn_close);
  await see(NewPanelLuxuryCarView);
  expect([view.txt_curCharm.text, garage().getTotalCharm()]).toEqual([charm, Number(charm) + 2400]);
});

test('an activation shows although its pieces have no row, and the car returns to its own effects', async () => {
  await visit({ skins: {} }, [pinkPiece, 1]);
  const skins = await openSkins();
  const played = vi.spyOn(Animator.prototype, 'showActionById');
  const rowOf = bag().GetGeneralBaseCfg.bind(bag());
  vi.spyOn(bag(), 'GetGeneralBaseCfg').mockImplementation(id => (id === pinkPiece ? null : rowOf(id)));
  await touch(skins.btn_activate);
  await until(() => skins.fightBtn.visible);
  await pass(1.5);
  const { showEffect, loopEffect } = garage().skins[0].carSkinCfg;
  const own = played.mock.calls.map(([id]) => id).filter(id => [...showEffect, ...loopEffect].includes(id));
  expect(own).toEqual([...showEffect, ...loopEffect]);
});

test('pieces that come while the skins show can be used at once', async () => {
  const { role } = await visit({ skins: {} });
  const skins = await openSkins();
  expect(skins.btn_activate.disabled).toBe(true);
  role.give(items(pinkPiece, 1));
  await until(() => !skins.btn_activate.disabled);
});

test('the gain of a percentage is a percentage', async () => {
  await visit({ skins: { 11: 1 } });
  for (const row of rowsOf('car_star')) Object.assign(row.effect, [[101, 9 + 3 * row.star]]);
  expect(texts((await openSkins()).attrBox)).toEqual(expect.arrayContaining(['  12%', '+3%']));
});

test('the carousel and the strip follow each other', async () => {
  await visit({ skins: { 11: 0, 14: 0 } }, [pinkPiece, 2]);
  const skins = await openSkins();
  const places = () => [
    skins.txt_curCarName.text,
    skins.skinList.hScrollBar.value / 720,
    skins.carList.hScrollBar.value,
  ];
  expect([...places(), skins.lastRedPoint.visible]).toEqual(['沙丘猎手', 3, 0, true]);

  pointer.down(560, 480);
  for (const x of [500, 400, 280]) {
    pointer.move(x, 480);
    await pass(0.05);
  }
  pointer.up(280, 480);
  await pass(0.05);
  await touch(skins.little_btn_last);
  await pass(1);
  expect([...places(), skins.btn_next.visible]).toEqual(['巡演巴士', 4, 131, false]);

  await touch('夜光黑', skins.carList);
  await pass(1);
  expect(places()).toEqual(['夜光黑', 1, 131]);
  await touch(skins.little_btn_last);
  await pass(1);
  expect(places()).toEqual(['樱花粉', 0, 0]);
});

test("the next role has nothing of the last one's car, not even without one of its own", async () => {
  await visit({ level: 6, skins: { 13: 2 } });
  await enterAsNewcomer(role => {
    role.car.level = 0;
  });
  expect(garage()).toMatchObject({ carLv: 1, showSkinId: 1, carComponent: [] });
  expect(garage().looks).toHaveLength(3);
  expect(garage().getLastCarSkin()).toBeNull();
});
