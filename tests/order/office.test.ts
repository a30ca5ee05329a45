/*
 * Opens the office screen of a sample player and checks what its scene does while `pass`, `until`
 * and the clock move time on. `quietOffice` gives a scene in which a test sends the events itself,
 * and `fightWith` gives one with real shots. Input goes in through the managers, the event bus or
 * the scene's own methods, and results are read from the scene's nodes and roles. Bus handlers are
 * registered under the shared `listener`, so that `afterEach` can remove them together.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { bus, getInstance, tell } from '../../src/Common';
import { Loader } from '../../src/Core/Loader/Loader';
import { fightRecord } from '../../src/dev/OrderFeed';
import { forgetFight } from '../../src/dev/orderForgetFight';
import { employ, fightWith, openOffice } from '../../src/dev/orderOfficeSteps';
import { pass, shown, textOf, texts, touch, until } from '../../src/dev/play';
import { clock, type Picture, Sprite } from '../../src/engine';
import { cards } from '../../src/Modules/Card/CardManager';
import { EnumMoneyType } from '../../src/Modules/Common/enums';
import { EventArmActorAnim, EventShowFloatTxt } from '../../src/Modules/Order/events';
import { CoinState } from '../../src/Modules/Order/Office/OrderKillCoinItem';
import { OrderManager, orders } from '../../src/Modules/Order/OrderManager';
import { FloatFx_Proficiency } from '../../src/Modules/Order/View/FloatFx_Proficiency';
import { OrderSceneAnim } from '../../src/Modules/Order/View/OrderSceneAnim';
import { upperPanel } from '../../src/Modules/UIUpPanel/UIUpperPanelManager';
import { enterAsSample, leave } from '../entry';
import { closeOffice } from './closeOffice';

/**
 * Read anew on each call, because `employ` can lengthen the list in the middle of a test.
 */
const cardIds = () => orders().sortCardIds.map(({ cardID }) => cardID);
const listener = {};

/** Nobody fights in it. */
async function quietOffice(employees = 0) {
  employ(employees);
  const screen = await openOffice();
  await pass(1);
  const scene = screen._sceneAnimView;
  // The `!` only quiets the type checker: a card without a role gives undefined, and some tests
  // below rely on that.
  return { screen, scene, roleOf: (id: number) => scene.staff._cardToRoleSkDict.get(id)! };
}

beforeEach(async () => {
  await enterAsSample();
  forgetFight();
});

afterEach(() => {
  bus().offCallers(new Set([listener]));
  // Also gives back Math.random and console.warn, which some tests replace.
  vi.restoreAllMocks();
});

test('employees fill the floors from the middle outwards, and the platforms follow', async () => {
  const { scene, roleOf } = await quietOffice(26);
  const ids = cardIds();
  const placeOf = (slot: number) => {
    const { Sk, floorID, inFloorLeft } = roleOf(ids[slot]);
    // x is measured from the middle of the floor, so 322 - |x| is 0 at the outermost place and
    // grows inwards. Slot 0 at x = -194 gives 128, and slot 8 at x = -322 gives 0. The sign tells
    // the side.
    return [floorID, inFloorLeft, 322 - Math.abs(Sk.x), Math.sign(Sk.x)];
  };
  // Floor 1 takes slots 0 to 9, floor 2 takes 10 to 17 and floor 3 takes 18 to 25, with even slots
  // on the left and odd ones on the right in the samples taken here.
  expect([0, 1, 8, 9, 10, 17, 18, 25].map(placeOf)).toEqual([
    [1, true, 128, -1],
    [1, false, 128, 1],
    [1, true, 0, -1],
    [1, false, 0, 1],
    [2, true, 96, -1],
    [2, false, 0, 1],
    [3, true, 96, -1],
    [3, false, 0, 1],
  ]);
  const platformsAt = (count: number) => {
    scene.UpdateCardRoles(ids.slice(0, count));
    return [1, 2, 3, 4].filter(n => scene.RootNode.findChild(`ImageStage${n}`).visible);
  };
  // A platform appears with the first employee who needs it: the 11th, first on the left of floor
  // 2, brings number 4, the 12th brings 1, the 19th brings 3 and the 20th brings 2. Ten employees
  // need none. The order of the counts matters, since the next check reads the state that the last
  // one, 20, leaves behind.
  expect([10, 11, 12, 18, 19, 20].map(platformsAt)).toEqual([[], [4], [1, 4], [1, 4], [1, 3, 4], [1, 2, 3, 4]]);
  expect(ids.filter(id => roleOf(id).IsShow)).toEqual(ids.slice(0, 20));
});

test('of 27 employees the last takes the first weakest place, but only if she is stronger', async () => {
  const { scene, roleOf } = await quietOffice(27);
  const ids = cardIds();
  const lineUp = (powerOfLast: number) => {
    // Slots 5 and 12 tie as the weakest with 100, so the test can tell that the first of them
    // gives way.
    for (const [slot, id] of ids.entries()) orders().cardExecPowers.set(id, [5, 12].includes(slot) ? 100 : 900);
    orders().cardExecPowers.set(ids[26], powerOfLast);
    scene.UpdateCardRoles(ids);
    // The last employee may have no role at all while she is left out, hence the `?.`; she then
    // counts as not shown.
    return ids.filter(id => !roleOf(id)?.IsShow);
  };
  // Equal strength, 100 against 100, is not enough to take a place.
  expect(lineUp(100)).toEqual([ids[26]]);
  // Kept from before the swap, to compare both the place that is taken over and, at the end, the
  // role object that comes back.
  const weakest = roleOf(ids[5]);
  expect(lineUp(200)).toEqual([ids[5]]);
  expect(roleOf(ids[26]).GlobalPos).toEqual(weakest.GlobalPos);
  expect(lineUp(100)).toEqual([ids[26]]);
  expect(roleOf(ids[5])).toBe(weakest);
});

test('one newcomer comes with sparks after 2.3 seconds, and an unknown card is left out', async () => {
  const { scene, roleOf } = await quietOffice();
  // The argument is a total, not an increase, so the current length plus one adds exactly one
  // card.
  employ(cardIds().length + 1);
  const newcomer = cardIds().at(-1)!;
  // Particle effects are told from the other nodes in this layer by their `setting` property.
  const isSparkling = () => scene.NodeFx.children.some(node => 'setting' in node);
  const after = (ms: number) => {
    clock.run(ms);
    return [isSparkling(), roleOf(newcomer).IsShow];
  };
  // The waits add up: checks fall at 0.9, 1.1, 1.9 and 2.4 seconds. Sparks show only at the second
  // check, and the newcomer only at the last.
  expect([900, 200, 800, 500].map(after)).toEqual([
    [false, false],
    [true, false],
    [false, false],
    [false, true],
  ]);
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  // No card has the id 404. It must get no role, and must not keep the newcomer after it in the
  // list from being shown.
  scene.UpdateCardRoles([404, newcomer]);
  expect([roleOf(404), roleOf(newcomer).IsShow]).toEqual([undefined, true]);
});

test('a bullet lands with its damage on the product, wherever the scene has moved', async () => {
  cards().SetCardList(cards().GetCardList().slice(0, 1));
  const { screen, scene } = await fightWith(0);
  const landings: { frame: number; x: number; y: number }[] = [];
  const hits: number[] = [];
  await pass(0.6);
  // Replaces the effect with a record of where and in which frame it would appear.
  vi.spyOn(scene.effects, 'ShowAtkFinalFxVec2').mockImplementation(({ x, y }) => {
    landings.push({ frame: clock.frame, x, y });
  });
  // The same event also carries texts that are not numbers; only numbers count as damage here.
  bus().on(EventShowFloatTxt, listener, text => typeof text === 'number' && hits.push(clock.frame));
  await until(() => hits.length);
  // The view changes between two hits, so at least one bullet lands before it and one after it.
  screen.ChangeViewToStep(2);
  await until(() => hits.length > 1);
  // Lets a landing that comes a frame or two after the last hit still be recorded.
  clock.run(100);
  // The nearest landing may come before or after the number, but at most two frames away.
  for (const hit of hits) expect(Math.min(...landings.map(({ frame }) => Math.abs(frame - hit)))).toBeLessThan(3);
  const product = scene.RootNode.findChild('ProductNode');
  for (const { x, y } of landings) expect([x, y]).toEqual([product.x, product.y - 100]);
});

test('in a hail of hits no number covers another, and the latest shows', async () => {
  const { scene } = await quietOffice();
  for (let hit = 1; hit <= 24; hit++) {
    tell(EventShowFloatTxt, [-hit]);
    // The first four hits fall at the same instant, the hardest case for keeping numbers apart;
    // the other twenty follow 30 ms apart.
    if (hit > 4) clock.run(30);
  }
  const numbers = shown(scene.NodeFx).filter(textOf);
  expect([numbers.length > 12, textOf(numbers.at(-1)!)]).toEqual([true, '-24']);
  // Two numbers collide only if they are close in both directions, so the same x is fine when y
  // differs by 28 or more.
  const isOver = (a: Sprite, b: Sprite) => a !== b && Math.abs(a.x - b.x) < 100 && Math.abs(a.y - b.y) < 28;
  expect(numbers.filter(a => numbers.some(b => isOver(a, b))).map(textOf)).toEqual([]);
});

test('a bullet is used again with its trails, and only the one of its light is drawn', async () => {
  const { scene, roleOf } = await quietOffice();
  const [attack] = orders().cardAtkDatas;
  const flight = async (atkFx: number) => {
    // Changes the one shared attack record, so each flight differs from the last only in its
    // `atkFx`.
    tell(OrderManager.EventCardRoleAutoAtk, [1, Object.assign(attack, { atkFx })]);
    const bullet = await until(() => scene.bullets._allBullets[0]);
    // A bullet without a particle trail gets a dummy to spy on. The count is cleared because a
    // reused bullet may bring an `emit` that was spied on in an earlier flight.
    const emits = vi.spyOn(bullet.partTrail ?? { emit() {} }, 'emit').mockClear();
    await pass(0.2);
    // Taken in mid-flight; a second later the bullet is hidden and the thrower is back in clip 0.
    const seen = {
      bullet,
      echoes: !!bullet.trail && !bullet.trail.graphics.$empty,
      sparks: emits.mock.calls.length > 0,
    };
    expect(roleOf(attack.cardID).Sk.clipIndex).toBe(1);
    await pass(1);
    expect([bullet.bullet.visible, roleOf(attack.cardID).Sk.clipIndex]).toEqual([false, 0]);
    return seen;
  };
  const { bullet } = await flight(1);
  // Must be read before the next flights, because they change the setting on this same bullet.
  expect(bullet.partTrail?.setting).toBe(OrderSceneAnim.Par_yan1);
  expect(await flight(3)).toEqual({ bullet, echoes: true, sparks: false });
  expect(await flight(2)).toEqual({ bullet, echoes: false, sparks: true });
  expect(bullet.partTrail?.setting).toBe(OrderSceneAnim.Par_lizitongyong1);
});

test('the next order drops onto the lift, and takes no click until it stands', async () => {
  const { scene } = await quietOffice();
  const picture = scene.RootNode.findChild<Picture>('ProductNode/ImageProduct');
  const home = picture.y;
  // The test drives the order timer itself, once a frame. `afterEach` clears only the bus, so this
  // is stopped at the end of the test.
  clock.everyFrames(1, listener, () => orders().FrameTimer());
  orders().PdOrderGetToc(fightRecord());
  await pass(1);
  const first = picture.skin;
  orders().PdOrderGetToc(fightRecord({ type_id: 4 }));
  clock.step();
  expect(picture.y).toBe(-340);
  const click = () => {
    tell(OrderManager.EventClickAttack, [77, true, 300, 600]);
    // An accepted click leaves its damage as a text in the effects layer: 77 becomes 'k-77'.
    return texts(scene.NodeFx).includes('k-77');
  };
  expect(click()).toBe(false);
  await pass(0.7);
  expect(picture.y).toBe(home);
  expect(picture.skin).not.toBe(first);
  expect(click()).toBe(true);
  clock.stopAll(listener);
});

test('a second click keeps the arm working, but not the operator', async () => {
  const { scene } = await quietOffice();
  scene.ShowArmSk(true);
  await pass(1);
  const { _skArm, _armLightFxAnim } = scene._armSk!;
  const flashes = vi.spyOn(_armLightFxAnim, 'play');
  const after = (ms: number) => {
    clock.run(ms);
    return [_skArm.clipIndex, scene.staff._actRoleSK.Sk.clipIndex];
  };
  tell(EventArmActorAnim);
  expect([after(600), flashes.mock.calls.length]).toEqual([[1, 1], 0]);
  tell(EventArmActorAnim);
  // Elements are evaluated in order, so these read 1.2 and 1.8 seconds after the first click. The
  // operator has stopped by 1.2, while the second click, at 0.6, keeps the arm in clip 1 beyond
  // that.
  expect([after(600), after(600)]).toEqual([
    [1, 0],
    [0, 0],
  ]);
  expect([flashes.mock.calls.length > 2, _armLightFxAnim.visible]).toEqual([true, false]);
});

test('coins lie until they are tapped or a second wave falls, and fly to the money bar', async () => {
  const { scene } = await quietOffice();
  // This is the live array, not a copy: the later checks see coins leave and join through it.
  const coins = scene.coins._awardCoinItems;
  vi.spyOn(Math, 'random').mockReturnValue(0.5);
  scene.ShowAwardFloatCoins(2);
  const [below, above] = coins;
  // A click while the coin is still dropping must do nothing; three seconds later both coins are
  // in the same state.
  above.OnClickCoinCB();
  await pass(3);
  expect(coins.map(({ State }) => State)).toEqual([CoinState.Falling, CoinState.Falling]);
  await touch(above.item);
  const amount = upperPanel().UpMoneyUI!.GetIconPos(EnumMoneyType.CompanyFounds);
  // The end of the flight path is given in layer coordinates and is converted to compare it with
  // the money icon. A copy is passed so that the path itself stays untouched.
  expect(scene.NodeFx.toStage({ ...above.bezierPoses![2] })).toMatchObject({ x: amount.x, y: amount.y });
  await pass(1.2);
  expect([coins, above.item.visible]).toEqual([[below], false]);
  scene.ShowAwardFloatCoins(1);
  // The collected coin comes back for the new wave, which also sends off the one still lying
  // there.
  expect([coins, above.item.visible]).toEqual([[below, above], true]);
  await pass(1.9);
  expect(coins).toEqual([]);
});

test('the sky is a band without a gap, and starts anew only for another scene', async () => {
  const clouds = (await quietOffice()).screen._bgCloudCtrl;
  const band = () => clouds.RootNode.children.flatMap(({ x, y }) => [Math.round(x), y]);
  clouds.ChangeSceneCloudType(2);
  expect(band()).toEqual([0, 54, 1728, 54]);
  clock.step(1000);
  clouds.ChangeSceneCloudType(2);
  // Asking for the same scene again keeps the drift: both pieces stand 20 to the left, still 1728
  // apart.
  expect(band()).toEqual([-20, 54, 1708, 54]);
  clouds.ChangeSceneCloudType(1);
  clock.step(73_000);
  // At 20 units per 1000, 73,000 move the band by 1460. The piece from 1440 ends at -20; the one
  // from 0 would be at -1460 and moves two widths of 1440 to the right, to 1420.
  expect(band()).toEqual([1420, 134, -20, 134]);
});

test('points of light spread and reach their target, also when they start again in flight', () => {
  const fx = new FloatFx_Proficiency();
  new Sprite().addChild(Object.assign(fx.Node, { x: 100, y: 100 }));
  // The first flight is cut off after 1000 ms. The second must run its full 1500 ms from the
  // restart: still flying at 1350, over 150 later.
  for (const ms of [1000, 1350]) {
    fx.StartAnim(true, 400, 300);
    clock.run(ms);
    expect([fx.animState, fx.Node.visible]).toEqual([2, true]);
  }
  clock.run(150);
  expect([fx.animState, fx.Node.visible]).toEqual([0, false]);
  // The children lie in the node's own space, and the node stands at (100, 100), so the target
  // (400, 300) becomes (300, 200).
  for (const { x, y } of fx.Node.children) expect(Math.hypot(x - 300, y - 200)).toBeLessThan(40);
});

test('closed in the middle of a fight it runs nothing, goes on when it is opened again, and frees its files', async () => {
  const { screen, scene, feed } = await fightWith(12);
  feed.start(101);
  await pass(3);
  // The employee, the coins and the shots are all under way when the office closes, and each must
  // be in order after it opens again.
  employ(13);
  scene.ShowAwardFloatCoins(3);
  expect(await closeOffice(screen)).toEqual([]);

  expect(await openOffice()).toBe(screen);
  expect(scene.coins._awardCoinItems).toEqual([]);
  await until(() => scene.bullets._allBullets.length);
  expect([...scene.staff._cardToRoleSkDict.values()].filter(role => role.IsShow)).toHaveLength(13);

  // A scene that ends before its files are in.
  new OrderSceneAnim(scene.RootNode).Destroy();
  await leave();
  await pass(1);
  // Read only after leaving and a pause, so that files which arrive late have had time to be
  // released as well.
  const { Par_yan1, Par_yan1Path } = OrderSceneAnim;
  expect([Par_yan1, getInstance(Loader).getUrlCounter(Par_yan1Path)]).toEqual([null, 0]);
});
