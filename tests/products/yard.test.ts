/*
 * Runs the factory yard as a whole, from its forklifts and factories to its order trucks. Most
 * tests enter with the sample role, open the yard and feed it data through the development steps,
 * then read pictures, texts and timers off the scene. The helpers at the top turn the scene into
 * short strings and lists, so that one comparison covers all four factories. Several tests also
 * cover or leave the yard, since its timers and animations must stop then and come back only with
 * it.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { bus, type EventKey, getInstance, tell } from '../../src/Common';
import { feedBuilding } from '../../src/dev/companyLevelUpSteps';
import { deliver, feedLine, openYard, produce } from '../../src/dev/productsSteps';
import { FrameAnimation, type Picture, type Sprite } from '../../src/engine';
import { timerCallers } from '../../src/engine/testing';
import { CommonEnum } from '../../src/Modules/Common/CommonEnum';
import { icons } from '../../src/Modules/Common/links/icons';
import { companyLevel } from '../../src/Modules/Company/LevelUp/CompanyLevelUpManager';
import { EnumCompanyType } from '../../src/Modules/Company/LevelUp/EnumCompanyType';
import { rowsOf } from '../../src/Modules/Config/rowsOf';
import { SceneMain } from '../../src/Modules/MainUI/View/SceneMain';
import { orders } from '../../src/Modules/Order/OrderManager';
import { PanelNewOrderView } from '../../src/Modules/Order/View/PanelNewOrderView';
import { PanelPackage } from '../../src/Modules/Package/View/PanelPackage';
import { ProductLoop } from '../../src/Modules/Products/ProductLoop';
import { facing, vehicleSides } from '../../src/Modules/Products/pieces';
import type { SceneProduct } from '../../src/Modules/Products/View/SceneProduct';
import { paths, routes } from '../../src/Modules/Products/yardPlan';
import { enterAsSample } from '../entry';
import { pass, see, seeIcon, shown, texts, touch, until } from '../game';

/**
 * Gathers whatever the yard's modules export that has a prototype, which leaves out arrow
 * functions and plain values. A class added to that folder is covered without a change here.
 */
const yardClasses = Object.values(import.meta.glob<object>('../../src/Modules/Products/**/*.ts', { eager: true }))
  .flatMap(Object.values)
  .filter(member => member?.prototype);
/**
 * Names the yard's classes that own a running timer. Callers from elsewhere are dropped, so an
 * empty list means that the yard is at rest, not the whole game.
 */
const yardTimers = () => timerCallers().flatMap(caller => yardClasses.find(kind => caller instanceof kind)?.name ?? []);

const inFactories = <T extends Sprite>(yard: SceneProduct, path: string) =>
  [1, 2, 3, 4].map(n => yard.box_content.findChild<T>(`factory${n}/${path}`));
/**
 * Takes the two digits from the picture's name: "2_3" is the second stage of factory 3. A hidden
 * building counts as locked.
 */
const buildingsOf = (yard: SceneProduct) =>
  inFactories<Picture>(yard, 'building').map(({ visible, skin }) => (visible ? /\d_\d/.exec(skin)?.[0] : 'locked'));
const machinesOf = (yard: SceneProduct) =>
  inFactories(yard, 'aniNode').map(({ children }) => children.map(({ name }) => name).join());

beforeEach(async () => {
  await enterAsSample();
  const company = companyLevel();
  // Removes the sample role's own plants and buildings, so that the levels in a test come from its
  // own steps.
  for (const records of [company.plantDataDict, company.buildingDataDict]) records.clear();
});
afterEach(() => vi.restoreAllMocks());

test('material goes to each open factory, and its products to the store', async () => {
  const yard = await openYard(2);
  const { purchaseCarDic, storeCarDic, factoryDic, purchasePart } = yard.buildings;
  const log = { purchase: [] as string[], store: [] as string[] };
  // Notes how things stand at a stop shortly before the forklift leaves it.
  const note = (event: unknown, fleet: keyof typeof log, ms: number, say: (factory: number) => string) =>
    bus().on(event as EventKey<number[]>, yard, (_, factory) =>
      yard.timer.another(ms, log, () => log[fleet].push(say(factory))),
    );
  // Functions, because the forklifts are looked up at the moment of each note.
  const [bringer, taker] = [() => purchaseCarDic.get(1)!, () => storeCarDic.get(2)!];
  // Compares only the height on the road. The stop of factory 2 is stops[1], which is an index
  // into nodes. A forklift in the wrong place puts "false" in the note where the factory's number
  // should be.
  const isAt = (node: Sprite, { nodes, stops }: typeof routes.store, id: number) =>
    Math.abs(node.y - nodes[stops[id - 1]].y) < 0.01;
  // The door counts as open when its leaf has moved from where it stands now.
  const leaf = yard.box_content.findChild('store/box_Door/left_door');
  const closed = leaf.x;
  note(
    CommonEnum.EventKey_PurcaseCarLoad,
    'purchase',
    2800,
    () => `loaded ${bringer().boxNum} by ${purchasePart.animatorList.size}`,
  );
  note(
    CommonEnum.EventKey_PurcaseCarUnLoad,
    'purchase',
    1500,
    id =>
      `${isAt(bringer().carBox, routes.purchase, id) && id}: heap ${factoryDic.get(id)!.materialHeap.curNum > 3}, car ${bringer().boxNum}`,
  );
  note(
    CommonEnum.EventKey_StoreCarLoad,
    'store',
    1500,
    id =>
      `${isAt(taker().carBox, routes.store, id) && id}: heap ${factoryDic.get(id)!.productionHeap.curNum}, car ${taker().boxNum}`,
  );
  note(
    CommonEnum.EventKey_StoreCarUnLoad,
    'store',
    1700,
    () => `stored ${3 - taker().boxNum}, door open ${leaf.x !== closed}`,
  );

  await until(() => log.purchase.length >= 5 && log.store.length >= 4, 60);
  // Compared whole, so no sixth note may have come by the time the store forklift has made its
  // round. The store's own log may be longer and is cut to four.
  expect(log.purchase).toEqual([
    'loaded 3 by 3',
    '1: heap true, car 3',
    '2: heap true, car 3',
    '3: heap true, car 0',
    'loaded 3 by 3',
  ]);
  expect(log.store.slice(0, 4)).toEqual([
    '1: heap 0, car 3',
    '2: heap 0, car 3',
    '3: heap 0, car 3',
    'stored 3, door open true',
  ]);
  expect(purchasePart.animatorCache).toEqual([]);
  // The round above left the heap of factory 3 at 0, so anything on it now was made since.
  await until(() => factoryDic.get(3)!.productionHeap.curNum > 0);
});

test('every stretch of road has a drawn facing', () => {
  // Turns each path into pairs of points. The first pair runs from the start to the route's
  // junction and not to the next node; a path without a route uses node 1, which is the same as
  // the next node. The other pairs are neighbours.
  const stretches = Object.values(paths).flatMap(nodes => {
    const junction = Object.values(routes).find(route => route.nodes === nodes)?.junction ?? 1;
    return nodes.slice(1).map((node, i) => [nodes[i], i ? node : nodes[junction]]);
  });
  expect(stretches.filter(([from, to]) => !vehicleSides[facing(from, to)])).toEqual([]);
});

test('levels open and enlarge the factories, also when one is skipped or comes while the yard is covered', async () => {
  const yard = await openYard();
  await pass(0.5);
  expect(buildingsOf(yard)).toEqual(['1_1', '1_2', 'locked', 'locked']);
  expect(texts(yard)).toEqual(expect.arrayContaining(['生产线2级解锁', '生产线4级解锁']));

  // Skips level 2, at which the third factory opens; it must open all the same. The fourth needs
  // level 4 and stays locked.
  feedLine(3);
  await pass(0.5);
  expect(buildingsOf(yard)).toEqual(['2_1', '2_2', '2_3', 'locked']);
  expect(machinesOf(yard)).toEqual(['AniNode2', 'AniNode2', 'AniNode2', '']);

  await touch('仓库', yard);
  await touch('背包', yard);
  const bag = await see(PanelPackage);
  // Arrives while the bag covers the yard, so the change has to show once the bag is closed.
  feedLine(4);
  bag.close();
  await pass(0.5);
  expect(buildingsOf(yard)).toEqual(['3_1', '3_2', '3_3', '3_4']);
  expect(texts()).not.toContain('城市');
});

test('nothing runs while the yard is covered or once it is left, and the city is as it was', async () => {
  const inCity = texts();
  const yard = await openYard(4);
  const playing = () => {
    const found: Sprite[] = [];
    yard.forEachChildren(node => node instanceof FrameAnimation && node.isPlaying && found.push(node));
    return found.length;
  };
  // Gives the yard time to get going, so that the number of playing animations means something
  // when it is compared after the yard was hidden.
  await pass(6);
  const running = playing();
  yard.setVisible(false);
  await pass(5);
  expect([yardTimers(), playing()]).toEqual([[], 0]);
  yard.setVisible(true);
  await pass(0.1);
  expect(playing()).toBe(running);

  // Sends a truck off just before leaving, so that its timer has to be stopped as well.
  deliver(2001);
  await touch(yard.btnBack);
  await see(SceneMain);
  expect(yardTimers()).toEqual([]);
  await seeIcon(icons.Icon_Package);
  await pass(1);
  // Only texts of two to four Chinese characters are compared, as numbers and clocks in the city
  // may have changed.
  expect(texts()).toEqual(expect.arrayContaining(inCity.filter(text => /^[一-龥]{2,4}$/.test(text))));
});

test('the next role finds nothing of the yard and its cars running', async () => {
  const yard = await openYard(4);
  deliver(2001);
  // Kept by reference, so that its timer can be looked for after the next role has entered,
  // whatever class it has.
  const car = orders().orderCarAniDic.get('2_2001');
  await pass(2);
  await enterAsSample();
  expect(yard.destroyed).toBe(true);
  expect(yardTimers()).toEqual([]);
  expect(timerCallers()).not.toContain(car);
  expect(getInstance(ProductLoop).isStart()).toBe(false);
});

test('a department counts down under its scaffold, and its menu offers to speed it up', async () => {
  const yard = await openYard();
  // 100 seconds show as 01:40. Waiting 101 takes the test past the end, when scaffold, countdown
  // and menu must all be gone.
  feedBuilding(EnumCompanyType.DesignDepart, 2, 100);
  await see(/01:40/, yard);
  await touch('设计部', yard);
  await touch('加速', yard);
  await see('功能暂未开放');
  await pass(101);
  expect(shown(yard).filter(({ name }) => ['scaffold', 'countdown', 'menuBox'].includes(name))).toEqual([]);
});

test('an order and a car from before the yard show in it, and each car has one truck', async () => {
  // Both happen before the yard exists, so it must pick them up from the data when it opens. The
  // order is half done, hence a bar of half its parent's width.
  produce(2002, 0.5);
  deliver(2001);
  const yard = await openYard();
  const bar = yard.box_content.findChild('order/title2/buildingTitle2/img_progressBg/img_progressBar');
  const made = () => yard.orderCarNode.children.filter(({ name }) => name === 'orderCar');
  const trucks = () =>
    made()
      .filter(({ visible }) => visible)
      .map(node => node.findChild<Picture>('icon').skin);
  expect(bar.width).toBe(bar.parent.width / 2);
  // Hiding, showing and a repeated delivery are the moments at which a second truck could appear
  // for the same order.
  yard.setVisible(false);
  yard.setVisible(true);
  deliver(2001);
  await pass(0.1);
  expect(trucks()).toEqual(['ProductCar/dingdankong_5_00000.png']);
  await pass(2);
  expect(trucks()).toEqual(['ProductCar/dingdan_3_00000.png']);
  await until(() => !orders().orderCarAniDic.getCount());
  // The truck is hidden at the end and not removed: none is visible, yet one node has been made in
  // all.
  expect([trucks(), made().length]).toEqual([[], 1]);

  await touch('订单', yard);
  await touch('订单', yard.menuBox);
  await see(PanelNewOrderView);
});

test('broken rows, unknown orders and stray events leave the yard running', async () => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  // The tables are changed in place, which restoreAllMocks doesn't undo; no other test of this
  // file comes after. Without the first row, factory 1 stays locked while the other three open.
  rowsOf('pd_FactoryLock').splice(0, 1);
  Object.assign(rowsOf('pd_Factory')[2], { aniNode: 'none', res: [] });
  const yard = await openYard(1);
  await pass(0.5);
  for (const level of [2, 99]) feedLine(level);
  deliver(123_456);
  tell(CommonEnum.EventKey_PurcaseCarUnLoad, [7, 1]);
  // Factory 9 doesn't exist, as the yard has four.
  tell(CommonEnum.EventKey_StoreCarLoad, [7, 9]);
  await pass(1);
  expect(buildingsOf(yard)).toEqual(['locked', '1_2', '1_3', '1_4']);
  expect(machinesOf(yard)).toEqual(['', 'AniNode1', '', '']);
  // The purchase forklift turning back shows that the loop survived all of this.
  await until(() => getInstance(ProductLoop).getPurchaseCarList().get(1)!.isBackTracking());
});
