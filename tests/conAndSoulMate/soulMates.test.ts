import { afterEach, expect, test, vi } from 'vitest';
import type { Role } from '../../server/Role';
import { minute } from '../../server/time';
import { bus, getInstance } from '../../src/Common';
import { views } from '../../src/Core/View/UIManager';
import { clock } from '../../src/engine';
import { CatchDollManager, claw } from '../../src/Modules/CatchDoll/CatchDollManager';
import { CatchDollModel } from '../../src/Modules/CatchDoll/CatchDollModel';
import { mates } from '../../src/Modules/ConAndSoulMate/ConAndSoulManager';
import { ConAndSoulModel } from '../../src/Modules/ConAndSoulMate/ConAndSoulModel';
import { EnumViewStepType } from '../../src/Modules/ConAndSoulMate/enums';
import { MessageGiftSendSucc } from '../../src/Modules/ConAndSoulMate/View/MessageGiftSendSucc';
import { Panel_ConAndSoulMate } from '../../src/Modules/ConAndSoulMate/View/Panel_ConAndSoulMate';
import { PopViewSMLevelUp } from '../../src/Modules/ConAndSoulMate/View/PopViewSMLevelUp';
import { PopViewSmCompose } from '../../src/Modules/ConAndSoulMate/View/PopViewSmCompose';
import { net } from '../../src/Modules/Net/NetManager';
import { OperaManager } from '../../src/Modules/Opera/OperaManager';
import { OperaView } from '../../src/Modules/Opera/View/OperaView';
import { AwardsTip } from '../../src/Modules/TipAlert/AwardsTip';
import { tables } from '../../tables';
import { items } from '../../tables/make';
import { enterAsSample, leave } from '../entry';
import { pass, see } from '../game';

const model = () => getInstance(ConAndSoulModel);
const clawModel = () => getInstance(CatchDollModel);
const answered = () => pass(0.2);

/** The sample role knows soul mate 1 at level 6, which takes 300 favour. */
const nearRise = (role: Role) => Object.assign(role.soulMates[0], { exp: 295 });

/** The parameters of what the soul mates open from now on. */
function watch(method: 'popView' | 'showMessageUI') {
  const { calls } = vi.spyOn(views(), method).mock;
  const own: unknown[] = [MessageGiftSendSucc, PopViewSMLevelUp, PopViewSmCompose];
  return () => calls.filter(([cls]) => own.includes(cls)).map(([, parameters]) => parameters);
}

async function watchScene() {
  await see(OperaView);
  OperaManager.endOpera();
  await answered();
}

afterEach(() => void vi.restoreAllMocks());

test('the screen opens on the soul mate that a link names, once, and never on a stranger', async () => {
  await enterAsSample();
  const pages = [];
  for (const id of [1, 2]) {
    mates().SetJumpSmId(id);
    model().BeautyInfoTos(true);
    await answered();
    pages.push(mates().viewType);
  }
  expect(pages).toEqual([EnumViewStepType.SmRole, EnumViewStepType.ListView]);
});

test('befriending tells her story, and then presents her', async () => {
  await enterAsSample();
  const popUps = watch('popView');
  model().BeautyComposeTos(2);
  await see(OperaView);
  expect([OperaManager.nowId, popUps()]).toEqual([5002, []]);
  await watchScene();
  expect(popUps()).toEqual([[2]]);
  expect(mates().soulMates.map(({ HasKnow }) => HasKnow)).toEqual([true, true, false]);
  expect([mates().GetHighestCharmSM()?.id, mates().GetHighestCharmSM(({ id }) => id > 1)?.id]).toEqual([1, 2]);
});

test('the level-up of a date outlasts a roster and other awards, and follows its drop', async () => {
  const { role } = await enterAsSample(nearRise);
  vi.spyOn(role.chance, 'happens').mockReturnValue(true);
  mates().SetJumpSmId(1);
  model().BeautyInfoTos(true);
  const screen = await see(Panel_ConAndSoulMate);
  const effect = vi.spyOn(screen, 'ShowFavorFx');
  const popUps = watch('popView');
  mates().BeautyDate(1, 11);
  await watchScene();
  await see('好感度+30');
  model().BeautyInfoTos(false);
  AwardsTip.ShowAward([[2, 100]]);
  await pass(3);
  for (const _ of ['other awards', 'drop']) {
    expect([AwardsTip.IsShowing, screen.ClickMask.visible]).toEqual([true, true]);
    expect(popUps()).toEqual([]);
    AwardsTip.awardsView?.ClosePanel();
  }
  expect(popUps()).toMatchObject([[{ level: 6, exp: 295 }, []]]);
  expect([screen.ClickMask.visible, effect.mock.calls.length]).toEqual([false, 1]);
  expect([mates().viewType, mates().smSpiritData?.Num]).toEqual([EnumViewStepType.SmRole, 9]);
});

test('neither a date nor the countdown goes on after the role has left', async () => {
  await enterAsSample(role => {
    nearRise(role);
    Object.assign(role, { spirit: 5, spiritTime: role.now - 29 * minute });
  });
  mates().BeautyDate(1, 11);
  await watchScene();
  leave();
  const popUps = watch('popView');
  const sent = vi.spyOn(net(), 'SendTos');
  await pass(2 * minute);
  expect([popUps(), sent.mock.calls, AwardsTip.IsShowing, mates().ShowRedPoint()]).toEqual([[], [], false, false]);
});

test('the countdown fetches the point that has returned', async () => {
  await enterAsSample(role => Object.assign(role, { spirit: 0, spiritTime: role.now - 30 * minute + 20 }));
  expect(mates().IsSpiritEnough(1)).toBe(false);
  await pass(25);
  expect([1, 2].map(id => mates().IsSpiritEnough(id))).toEqual([true, false]);
  expect(mates().smSpiritData?.LeftTime).toBeGreaterThan(29 * minute);
});

test('the countdown is right after the phone has slept', async () => {
  await enterAsSample(role => Object.assign(role, { spirit: 0, spiritTime: role.now }));
  const before = mates().smSpiritData?.LeftTime ?? 0;
  clock.step(10 * minute * 1000);
  expect(mates().smSpiritData?.LeftTime).toBe(before - 10 * minute);
  clock.step(20 * minute * 1000);
  await pass(5);
  expect(mates().smSpiritData?.Num).toBe(1);
});

test('a gift across a level tells the whole favour', async () => {
  await enterAsSample(role => {
    nearRise(role);
    role.give(items(1031001, 1));
  });
  const [popUps, notices] = [watch('popView'), watch('showMessageUI')];
  const charm = mates().getTotalCharm();
  model().BeautyGiftTos(1);
  await answered();
  expect(notices()).toEqual([[10, mates().getTotalCharm() - charm, 1]]);
  expect(popUps()).toMatchObject([[{ level: 6 }, []]]);
});

/** Leaves nothing to do. */
function idle(role: Role) {
  Object.assign(role, { spirit: 0, goods: [], soulMateStories: { 10: 2, 11: 2, 12: 2, 13: 2 } });
  role.did('dollCaught', 4);
}

test.each<[string, prepare: (role: Role) => unknown, clear: () => void]>([
  [
    'tokens',
    role => role.give(items(1032003, 30)),
    () => [model().BeautyComposeTos(3), model().BeautyStoryReadTos(30), model().BeautyStoryAwardTos(30)],
  ],
  ['a gift', role => role.give(items(1031001, 1)), () => model().BeautyGiftTos(1)],
  ['a wish', role => role.give(items(1032008, 5)), () => model().BeautyWishTos(1, 2)],
  [
    'the endless wish',
    role => [Object.assign(role.soulMates[0], { wish: 31 }), role.give(items(1033004, 1))],
    () => model().BeautyEndlessWishTos(1),
  ],
  ['a star for her fashion', role => role.give(items(1032012, 1)), () => model().BeautySkinUpgradeTos(1, 11)],
  [
    'a new fashion',
    role => [Object.assign(role, { soulMateFashions: {} }), role.give(items(1032012, 1))],
    () => model().BeautySkinUpgradeTos(1, 11),
  ],
  [
    'a story',
    role => delete role.soulMateStories[12],
    () => [model().BeautyStoryReadTos(12), model().BeautyStoryAwardTos(12)],
  ],
  ['a try at the claw', role => role.did('dollTryBought'), () => clawModel().catch(1)],
  ['a tier', role => (role.dolls[1] = { id: 1, satisfy: 50, state: 2 }), () => clawModel().getAwards(1, 2)],
])('the red point for %s goes when it is done', async (_, prepare, clear) => {
  await enterAsSample(role => {
    idle(role);
    prepare(role);
  });
  expect(mates().ShowRedPoint()).toBe(true);
  clear();
  await answered();
  expect(mates().ShowRedPoint()).toBe(false);
});

test('no red point calls for a wish before its turn, nor for gifts and dates that bring no favour any more', async () => {
  await enterAsSample(role => {
    idle(role);
    role.spirit = 10;
    Object.assign(role.soulMates[0], { level: tables.beauty_level.length, exp: 0, wish: 1 });
    const thirdWish = tables.beauty[0].wish[2];
    role.give(items(1031001, 1), ...tables.beauty_wish.find(({ id }) => id === thirdWish)!.items);
  });
  expect(mates().ShowRedPoint()).toBe(false);
});

test('her record tells stars, wishes, words and looks', async () => {
  await enterAsSample(role => Object.assign(role.soulMates[0], { wish: 5, level: 1 }));
  const [known, stranger] = mates().soulMates;
  expect([known.Star, known.WishDatas.map(({ State }) => State)]).toEqual([2, [2, 1, 2, 1, 1]]);
  expect(new Set(Array.from({ length: 30 }, () => known.GetRandomWord()?.[0]))).toEqual(new Set([1]));
  expect([known.isDateUnlock(), stranger.isDateUnlock()]).toEqual([true, false]);
  expect(known.isWishUnlock()).toBe(false);
  const looks = [mates().getMySMFashionSKUrl(1), mates().getFashionSKUrl(4, 41), mates().getFashionSKUrl(2, 0)];
  expect(looks.map(url => url?.split('/').at(-1))).toEqual([
    'skeleton2_11.sk',
    'skeleton2_41.sk',
    'defaultSkeleton2_2.sk',
  ]);
});

test('the claw counts its catches across midnight, and tells of a refusal', async () => {
  const { role, server } = await enterAsSample();
  const { calls } = vi.spyOn(bus(), 'event').mock;
  clawModel().buyTimes();
  clawModel().buyTimes();
  clawModel().catchAll(1);
  await answered();
  clawModel().catch(1);
  await answered();
  server.setDate((role.now + 24 * 60 * minute) * 1000);
  server.tick();
  await pass(1);
  clawModel().catch(1);
  await answered();
  expect(calls.filter(([key]) => String(key).startsWith('CatchDollManager.EventCatch'))).toMatchObject([
    [CatchDollManager.EventCatchDoll, [5, { length: 5 }]],
    [CatchDollManager.EventCatchRefused, undefined],
    [CatchDollManager.EventCatchDoll, [1, { length: 1 }]],
  ]);
  claw().dailyUpdate();
  await answered();
  expect(claw().getRestTimes()).toBe(3);
});

test('tiers that are claimed at once each show their own award', async () => {
  await enterAsSample(role => (role.dolls[1] = { id: 1, satisfy: 50, state: 0 }));
  const { calls } = vi.spyOn(AwardsTip, 'ShowPanel').mock;
  for (const tier of [3, 1, 1, 2]) clawModel().getAwards(1, tier);
  await answered();
  AwardsTip.awardsView?.ClosePanel();
  expect(calls.map(([[{ count }]]) => count)).toEqual([1, 2]);
});
