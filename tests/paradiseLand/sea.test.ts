/*
 * Plays the sea scene in a sample game: ships sail, stop at shores and borders, dine, meet bosses
 * and leave. Several tests begin with setOut, which enters the game, opens the scene and hands
 * back the player's ship; taps, map touches and events then drive it. Spies on BossModel record
 * the requests that go out, to be compared with what the scene shows. The order of steps within a
 * test matters, since a voyage begins where the last one ended.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { anchors, moorings, sea } from '../../art/pictures/ParadiseLand/chart';
import { getInstance, tell } from '../../src/Common';
import { Loader } from '../../src/Core/Loader/Loader';
import { views } from '../../src/Core/View/UIManager';
import { arrive } from '../../src/dev/bossBallroom';
import { admit, guest, ownRole } from '../../src/dev/bossBanquet';
import { enterFight, ownFighter, placed } from '../../src/dev/bossFight';
import { cruise, putToSea, sailors, tellMove, touchMap } from '../../src/dev/paradiseLand';
import { FrameAnimation, type Sprite } from '../../src/engine';
import { countTimers } from '../../src/engine/testing';
import { BossEvent } from '../../src/Modules/Boss/BossEvent';
import { BossInfo } from '../../src/Modules/Boss/BossInfo';
import { banquets } from '../../src/Modules/Boss/BossManager';
import { BossModel } from '../../src/Modules/Boss/BossModel';
import { BanquetState } from '../../src/Modules/Boss/enums';
import { PopBossAwardScan } from '../../src/Modules/Boss/View/PopBossAwardScan';
import { Global } from '../../src/Modules/Common/Global';
import type { Spot } from '../../src/Modules/ParadiseLand/ParadiseMapData';
import { SceneParadiseLand } from '../../src/Modules/ParadiseLand/View/SceneParadiseLand';
import { enterAsSample } from '../entry';
import { answerAlert, gone, pass, see, texts, touch, until } from '../game';

const spotOf = ({ x, y }: Spot) => ({ x, y });
const requests = (name: 'enterBossTos' | 'rolePosTos' | 'collectCompleteTos') => vi.spyOn(getInstance(BossModel), name);
/**
 * How many users the atlas of a ship picture has at the moment. Comparing the number before and
 * after shows whether a ship gave back what it took.
 */
const holders = (ship: number) => getInstance(Loader).getUrlCounter(`res/atlas/ParadiseLand/ship_${ship}.atlas`);

afterEach(() => vi.restoreAllMocks());

/**
 * The wave of the ship serves as the sign that it is under way. Call moored after the ship has
 * been sent, because for a ship at rest the wait is over at once.
 */
async function setOut(from?: Spot) {
  await enterAsSample();
  const scene = await putToSea(from);
  const ship = scene.mainRole;
  return { scene, ship, moored: () => until(() => !ship.isShowWave, 900) };
}

test('the player sails around an island to a boss, and back to a restaurant to dine', async () => {
  const { scene, ship, moored } = await setOut();
  const [met, dined] = [requests('enterBossTos'), requests('collectCompleteTos')];
  expect(texts(scene)).toEqual(expect.arrayContaining(['2/3', '(00:00:30刷新下一个)', '01:02:05']));
  expect(scene.txt_leftCollection.text).toBe('2');

  scene.bossList.scrollTo(3);
  await touch(/^云顶俱乐部/, scene.bossList);
  // The check for land sits inside the wait, so it holds at the points polled on the way and not
  // just at the end.
  await until(() => {
    expect(scene.map.landList.some(land => land.holds(ship))).toBe(false);
    return !ship.isShowWave;
  }, 900);
  expect(met.mock.calls).toEqual([[5]]);
  // The ship stops exactly on the lower edge of the island, which does not count as being on land.
  expect(ship.y).toBe(scene.islandItemList[4].rect?.bottom);
  // Half of the stage width of 720: away from the borders the camera keeps the ship in the middle.
  expect(ship.toStage({ x: 0, y: 0 }).x).toBeCloseTo(360, 0);

  // At the shore already: a tap on the island asks at once.
  await touch(scene.btn_bossFold);
  await pass(0.4);
  touchMap(scene, anchors[4].x, anchors[4].y);
  expect(met).toHaveBeenCalledTimes(2);

  scene.sailTo({ x: moorings[0].x, y: moorings[0].y - 200 });
  await moored();
  await pass(0.1);
  await touch('海上餐厅', scene.restaurants.collectImgDic.get(501_000));
  await moored();
  await pass(2.5);
  // A precision of -1 accepts a difference of less than 5, so widths between 170.5 and 180.5 pass.
  // The exact frame in which the meal began does not matter then.
  expect(scene.pb_collect.findChild('bar').width).toBeCloseTo(175.5, -1);
  await pass(3);
  expect(dined.mock.calls).toEqual([[501_000]]);
  expect(scene.box_pb.visible).toBe(false);
});

test('a tap on the sea ends a meal, and the day has only so many', async () => {
  const { scene, ship, moored } = await setOut(moorings[0]);
  const dined = requests('collectCompleteTos');
  touchMap(scene, ship.x, ship.y - 60);
  await pass(1);
  expect(scene.box_pb.visible).toBe(true);
  touchMap(scene, ship.x + 300, ship.y + 200);
  await moored();
  // At least six seconds have now gone by since the meal showed its bar. The meal in the test
  // above is complete within 5.5 seconds of mooring, so one that still ran unseen would have sent
  // its request by now.
  await pass(5);
  expect([scene.box_pb.visible, dined.mock.calls]).toEqual([false, []]);

  // With five meals taken, the tap brings a message in place of the bar.
  banquets().collectCnt = 5;
  touchMap(scene, moorings[0].x, moorings[0].y);
  await see('您今天已经没有就餐次数');
  expect(scene.box_pb.visible).toBe(false);
});

test('a ship stops at the border, and keeps its course when it is sent where it cannot go', async () => {
  const { scene, ship, moored } = await setOut({ x: 350, y: 2300 });
  const told = requests('rolePosTos');
  touchMap(scene, 50, 2450);
  // This goal lies on an island, so it is refused with a message. The earlier course must survive
  // that, and no second position may be sent.
  scene.sailTo(anchors[1]);
  await see('无法到达目标区域');
  await moored();
  // The way from 350,2300 to 50,2450 is cut at the border x = 150. That is 200 of the 300 units to
  // the left, so the ship has also made 100 of the 150 units down.
  expect(spotOf(ship)).toEqual({ x: 150, y: 2400 });
  expect(told.mock.calls).toEqual([[150, 2400]]);
});

test('a ship on one border sails on to the next, and the camera stays on the map', async () => {
  const { scene, ship, moored } = await setOut({ x: 2050, y: 2780 });
  touchMap(scene, 2350, 2720);
  await moored();
  // Cut at x = 2250, after 200 of 300 units to the right and 40 of 60 up. The start lies on the
  // lower border y = 2780, which must not stop the ship right away.
  expect(spotOf(ship)).toEqual({ x: 2250, y: 2740 });
  touchMap(scene, 2210, 2820);
  await moored();
  // Now the ship starts on the right border and is cut at the lower one, halfway: 20 of 40 units
  // to the left and 40 of 80 down.
  expect(spotOf(ship)).toEqual({ x: 2230, y: 2780 });
  // The far corner of the map sits in the corner of the stage, so nothing beyond the map comes
  // into view.
  expect(scene.mapNode.toStage({ x: sea.width, y: sea.height })).toEqual({ x: 720, y: 1280 });
});

test.each([
  ['up', 0, -250, 1, 1],
  ['right', 250, 0, 2, 1],
  ['down', 0, 250, 2, -1],
  ['left', -250, 0, 1, -1],
])('a ship that sails %s turns, draws one wake, and takes 4 ms a unit', async (_, dx, dy, picture, scaleX) => {
  const { scene, ship } = await setOut({ x: 1400, y: 1950 });
  const wakes = () => ship.waveEffects.map(wake => wake.visible && wake.isPlaying);
  scene.sailTo({ x: ship.x + dx, y: ship.y + dy });
  // At 4 ms a unit, 250 units take one second. At 0.9 seconds the ship still sails, and at 1.1
  // seconds its wakes must be gone.
  await pass(0.9);
  expect([ship.img_ship.skin, ship.shipNode.scaleX]).toEqual([`ParadiseLand/ship_1/${picture}.png`, scaleX]);
  // Two pictures serve four directions, the other two being mirrored by scaleX. The first wake
  // belongs to picture 1 and the second to picture 2, so exactly one plays.
  expect(wakes()).toEqual([picture === 1, picture === 2]);
  await pass(0.2);
  expect(wakes()).toEqual([false, false]);
});

test('others come, change ships, jump and go; news of strangers changes nothing', async () => {
  const { scene } = await setOut();
  // The name holds markup that must appear as typed, and the boat number 99 ends up with the
  // picture of ship 0.
  const record = guest(20, { name: '<b>野</b>', pos: { x: 1500, y: 2150 }, boat_id: 99 });
  const id = record.role_id;
  // The record is not in banquetRoleDic yet, so these events speak of a stranger and must not
  // create a ship.
  for (const event of ['Enter', 'Update', 'Leave'] as const) tell(BossEvent[`BossEvent_BanquetRole${event}`], [id]);
  tellMove(id, anchors[0]);
  expect(scene.fleet.roleDic.has(id)).toBe(false);

  banquets()
    .banquetRoleDic.set(id, record)
    .set(Global.role_id, ownRole({ pos: { x: 1400, y: 1900 } }));
  for (const one of [id, id, Global.role_id]) tell(BossEvent.BossEvent_BanquetRoleEnter, [one]);
  await see('<b>野</b>');
  const depths = scene.roleNode.children.map(({ y }) => y);
  // Entering twice adds no second ship. The children are kept in the order of y, so a ship further
  // down is drawn over one behind it.
  expect(depths).toEqual([...sailors().map(({ pos }) => pos?.y ?? 0), 1900, 2150].sort((a, b) => a - b));

  const ship = scene.fleet.roleDic.get(id);
  await pass(0.3);
  expect(ship?.img_ship.skin).toBe('ParadiseLand/ship_0/1.png');
  const before = [holders(0), holders(2), holders(3)];
  // Both changes come without a pause, so ship 2 is replaced while it may still be loading. In the
  // end ship 0 has one user fewer, ship 3 one more, and ship 2 as many as before.
  for (const boat_id of [2, 3]) {
    record.boat_id = boat_id;
    tell(BossEvent.BossEvent_BanquetRoleUpdate, [id]);
  }
  tellMove(id, { x: 900, y: 2200 });
  // The second message follows at once, so the course to 900,2200 has to give way to the new
  // place.
  tellMove(id, { x: 1600, y: 2100 }, 1);
  await pass(1);
  expect([holders(0), holders(2), holders(3)]).toEqual([before[0] - 1, before[1], before[2] + 1]);
  expect(ship && spotOf(ship)).toEqual({ x: 1600, y: 2100 });

  touchMap(scene, 1600, 2100);
  await see('邀请组队');
  tell(BossEvent.BossEvent_BanquetRoleLeave, [id]);
  expect([ship?.destroyed, holders(3)]).toEqual([true, before[2]]);
});

test('islands follow the bosses, and what has no place on the map is passed over', async () => {
  const { scene, ship, moored } = await setOut();
  const met = requests('enterBossTos');
  await touch(scene.btn_teamFold);
  await touch(scene.btn_bossFold);
  await pass(0.4);
  ship.y = 1660;
  await pass(0.1);
  await touch('奖励', scene.islandItemList[0].box_bossInfo);
  (await see(PopBossAwardScan)).close();

  // Bosses 1 and 2 remain. Boss 77 and the restaurant 501099 have no place on the map, so two
  // islands are expected and nothing may break.
  for (const id of [3, 4, 5, 6]) banquets().bossDic.remove(id);
  banquets().bossDic.set(77, new BossInfo({ boss_id: 77 }));
  banquets().collectDic.set(501_099, { id: 501_099, refresh_time: 0 });
  // The wish to visit boss 2 sends the ship off by itself. On arrival the request goes out once
  // and the wish is cleared, or it would send the ship again.
  banquets().goToBoss = 2;
  tell(BossEvent.BossEvent_BossUpdate);
  tell(BossEvent.BossEvent_CollectionUpdate, [501_099]);
  expect(scene.map.landList).toHaveLength(2);
  await moored();
  expect([met.mock.calls, banquets().goToBoss]).toEqual([[[2]], null]);
});

test('a scene that is left under way leaves nothing running, and comes back whole', async () => {
  await enterAsSample();
  await pass(10);
  // The number of timers before the sea opens is the ceiling for the number after it has been
  // left.
  const idle = countTimers();
  const scene = await putToSea();
  const met = requests('enterBossTos');
  cruise(scene);
  await touch(/^电玩/, scene.bossList);
  await touch(scene.btn_bossFold);
  banquets().curState = BanquetState.idle;
  await touch(scene.btn_exit);
  await answerAlert('确定退出宴会？');
  await gone(SceneParadiseLand);
  // Compared before and after 70 seconds of hiding: neither the ship nor a bird may move while the
  // scene is out of sight.
  const spots = () => [scene.mainRole, ...scene.birdNode.children].map(spotOf);
  const spotsAtHiding = spots();
  await pass(70);
  const playing: Sprite[] = [];
  scene.forEachChildren(node => node instanceof FrameAnimation && node.isPlaying && playing.push(node));
  expect(playing).toHaveLength(0);
  expect(met).not.toHaveBeenCalled();
  expect(scene.roleNode.children).toHaveLength(1);
  expect(spots()).toEqual(spotsAtHiding);
  expect(countTimers()).toBeLessThanOrEqual(idle);
  expect([holders(4), scene.box_bossList.x]).toEqual([0, -355]);

  const birds = scene.birdNode.children.length;
  // The same scene comes back, not a new one. Birds must therefore not be added a second time,
  // while the other ships and the six islands have to be filled in again.
  expect(await putToSea()).toBe(scene);
  expect(scene.birdNode.children).toHaveLength(birds);
  expect(scene.fleet.roleDic.size).toBe(7);
  expect(scene.map.landList).toHaveLength(6);
  scene.close();
  // A closed scene is kept for its next showing, so the views are cleaned before the atlas of ship
  // 1 is expected to have no users.
  views().CleanData();
  expect(holders(1)).toBe(0);
});

test('the arrival opens the sea, and a fight closes it', async () => {
  await enterAsSample();
  admit(501, [ownRole()]);
  (await arrive()).close();
  expect(spotOf((await see(SceneParadiseLand)).mainRole)).toEqual({ x: 1440, y: 1800 });
  await enterFight([placed(1, ownFighter())], { banquetId: 501 });
  expect(views().getView(SceneParadiseLand)).toBeNull();
});
