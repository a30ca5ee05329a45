import { afterEach, expect, test, vi } from 'vitest';
import { getInstance } from '../../src/Common';
import { shipRecord } from '../../src/dev/luxuryShipRecord';
import { pointer } from '../../src/engine';
import { icons } from '../../src/Modules/Common/links/icons';
import { PopViewCarSkill } from '../../src/Modules/LuxuryCar/View/PopViewCarSkill';
import type { ShipRecord } from '../../src/Modules/LuxuryShip/LuxuryShipData';
import { marina } from '../../src/Modules/LuxuryShip/LuxuryShipManager';
import { LuxuryShipModel } from '../../src/Modules/LuxuryShip/LuxuryShipModel';
import { PanelLuxuryShipView } from '../../src/Modules/LuxuryShip/View/PanelLuxuryShipView';
import { BatchUseView } from '../../src/Modules/Package/View/BatchUseView';
import { items } from '../../tables/make';
import { enterAsSample } from '../entry';
import { gone, hasRedPoint, pass, press, see, texts, touch, touchIcon } from '../game';

const [spares, helm, propeller, gullTicket, racerTicket] = [1002601, 1002611, 1002612, 1090011, 1090013];
type Goods = [id: number, count: number];

afterEach(() => vi.restoreAllMocks());

async function enter(fleet: ShipRecord[], ...goods: Goods[]) {
  await enterAsSample(role => {
    role.base.level = 60;
    role.give(...goods.map(([id, count]) => items(id, count)));
  });
  marina().initShipList(fleet);
}

async function open() {
  await touchIcon(icons.Icon_LuxuryShip);
  const view = await see(PanelLuxuryShipView);
  await pass(1);
  return view;
}

test('a player browses the yachts, and learns that activation is not open', async () => {
  await enter([], [racerTicket, 1]);
  expect(await hasRedPoint(icons.Icon_LuxuryShip)).toBe(true);
  const view = await open();
  await touch(view.btn_last);
  expect(texts(view)).toEqual(expect.arrayContaining(['白鸥号 Lv.1', '+600', '使用「近海船票」即可启用']));
  expect(view.tab_nav.labels).toBe('升级');

  await touch('飞鱼号', view);
  await touch('激活', view);
  await see('功能暂未开放');
  for (const button of [view.btn_next, view.btn_next2, view.btn_next, view.btn_next2]) {
    await pass(0.6);
    await touch(button);
  }
  await pass(0.6);
  await see('极光号 Lv.1');
  expect([view.shipImgList.selectIndex, view.shipList.hScrollBar.value]).toEqual([5, 262]);
  pointer.down(160, 400);
  for (const x of [200, 560]) pointer.move(x, 400);
  pointer.up(560, 400);
  await pass(0.6);
  await see('欢歌号 Lv.1');
  await touch('Lv.5', view);
  await see('一帆风顺', await see(PopViewCarSkill));
});

test('what an owned yacht can gain depends on its limits and the bag', async () => {
  await enter([], [spares, 1], [helm, 1], [gullTicket, 3]);
  const cases: [Partial<ShipRecord> | null, upgrade: boolean, component: boolean, star: boolean][] = [
    [null, false, false, false],
    [{ star: 2 }, true, true, true],
    [{ level: 10, star: 3, component: [{ key: 1, value: 9 }] }, false, true, false],
    [{ level: 9, star: 5, component: [{ key: 1, value: 10 }] }, true, false, false],
  ];
  for (const [record, ...can] of cases) {
    if (record) marina().updateShip(shipRecord(1, record));
    const checks = ['checkShipCanUpgrade', 'checkShipCanComponent', 'checkShipCanStar'] as const;
    expect(checks.map(check => marina()[check](1))).toEqual(can);
  }
  marina().updateShip(shipRecord(1, { level: 10, star: 5, component: [{ key: 1, value: 10 }] }));
  expect(marina().checkRedPoint()).toBe(false);
});

test('the best yacht goes by grade, charm and id, and none outlasts the role', async () => {
  const charms = { 1: 900, 2: 10, 4: 20, 6: 20, 99: 5 };
  await enter(Object.entries(charms).map(([id, charm]) => shipRecord(Number(id), { charm })));
  const summary = () => [marina().getHighestQualityShip()?.id, marina().getLastShip()?.id, marina().getTotalCharm()];
  expect(summary()).toEqual([4, 6, 950]);
  marina().CleanData();
  expect(summary()).toEqual([undefined, undefined, 0]);
});

test('the screen opens at the best yacht, follows its updates, and keeps a tab only for that yacht', async () => {
  await enter([shipRecord(6, { level: 2, exp: 30, star: 2 })]);
  const view = await open();
  expect([view.shipImgList.selectIndex, view.shipList.hScrollBar.value]).toEqual([5, 262]);
  expect(texts(view)).toEqual(expect.arrayContaining(['30/400', '(全员执行力+1.50%)']));
  marina().updateShip(shipRecord(6, { level: 10, star: 2 }));
  await see('游艇等级已满');

  await touch('升星', view);
  await touch(view.btn_close);
  await gone(PanelLuxuryShipView);
  await open();
  await see('0/3', view);
  await touch(view.btn_last2);
  await see('欢歌号 Lv.1');
  expect(view.tab_nav.selectedIndex).toBe(0);
});

test('a yacht that leaves the list gives way to a locked neighbour, and an empty list says so', async () => {
  await enter([shipRecord(6)]);
  const view = await open();
  await touch('改装', view);
  const reopenWith = async (count: number) => {
    await touch(view.btn_close);
    await gone(PanelLuxuryShipView);
    for (const { id } of marina().ships.slice(count)) marina().shipDic.remove(id);
    await open();
  };
  await reopenWith(2);
  await see('星海号 Lv.1');
  await see('使用「远洋船票」即可启用');
  await reopenWith(0);
  await see('码头上还没有游艇');
});

test('a tap on a component asks for one level, a long press for as many as fit', async () => {
  const component = [10, 7].map((value, i) => ({ key: i + 1, value }));
  await enter([shipRecord(1, { component })], [helm, 1], [propeller, 10]);
  const asked = vi.spyOn(getInstance(LuxuryShipModel), 'componentShipTos');
  await touch('改装', await open());
  await touch('柚木舵轮 MAX');
  await see('该部位已达改装上限');
  await touch('镀银船锚 Lv.0');
  await see('游艇改装所需道具不足！');
  await touch('黄铜螺旋桨 Lv.7');

  await pass(0.5);
  const lift = press(await see('黄铜螺旋桨 Lv.7'));
  const dialog = await see(BatchUseView);
  lift();
  await pass(0.5);
  await touch(dialog.btn_ok);
  expect(asked.mock.calls).toEqual([
    [1, 2],
    [1, 2, 3],
  ]);
});
