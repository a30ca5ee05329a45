/*
 * Checks in which order gift effects play in the overlay, and what ends, drops or skips them.
 * Tests queue gifts through `show`, marked as belonging to the room or to the whole server, and
 * then await `played`, which watches the overlay until it is empty and gives back the ids in the
 * order seen. A gift that was dropped or could not play is simply absent from that list.
 */
import { expect, test, vi } from 'vitest';
import { Debug } from '../../src/Common';
import { views } from '../../src/Core/View/UIManager';
import { hush, visitRoom } from '../../src/dev/webCastSteps';
import { clock, type SkeletonPlayer } from '../../src/engine';
import { m_live_type_result_toc, p_live_chat } from '../../src/Modules/Net/Proto';
import { PropPopView } from '../../src/Modules/Newspaper/View/PropPopView';
import { PanelEffect } from '../../src/Modules/WebCast/View/PanelEffect';
import { PanelWebCastActivityComplete } from '../../src/Modules/WebCastActivity/View/PanelWebCastActivityComplete';
import { enterAsSample, leave } from '../entry';
import { pass, see, shown, until } from '../game';
import { changeGift, giftRow, gifts } from './fixture';

const { glowStick, rose, megaphone, rocket, castle } = gifts;

/**
 * The calls are not awaited, so the first gift takes the overlay and the later ones wait behind
 * it.
 */
function show(isRoomGift: boolean, ...ids: number[]) {
  for (const gift_id of ids) {
    views().showWebCastEffectUI(PanelEffect, [Object.assign(new p_live_chat(), { gift_id }), isRoomGift]);
  }
}

const effectOf = (id: number) => giftRow(id).effects[0][0];

/** The gifts that are seen until the overlay is empty. */
async function played() {
  // The condition is checked many times during one gift; the set counts each player once and keeps
  // the order of first sight.
  const seen = new Set<SkeletonPlayer>();
  await until(() => {
    // Of a gift with several skeletons only the last is noted, and only if it has a "play" clip.
    // Without an overlay there is nothing to wait for and the result is empty.
    const ending = PanelEffect.instance?.skArr.at(-1);
    if (ending?.clips.includes('play')) seen.add(ending);
    return !PanelEffect.instance?.isPlay;
  }, 60);
  expect(PanelEffect.instance?.children ?? []).toEqual([]);
  // The id is the first number in the file's path, 3002 for the rose. A path without digits would
  // give 0.
  return [...seen].map(({ url }) => Number(/\d+/.exec(url)));
}

test('gifts for the whole server go before those of the room, and only they outlast the room', async () => {
  await enterAsSample();
  show(true, rose, glowStick, megaphone);
  show(false, castle, rocket);
  // The rose was already playing when the others came, so castle and rocket overtake only the two
  // gifts still waiting.
  expect(await played()).toEqual([rose, castle, rocket, glowStick, megaphone]);

  show(true, rose, glowStick);
  show(false, rocket);
  PanelEffect.instance?.onHide();
  // The rose on screen is still seen, the waiting glow stick is dropped, and the rocket stays in
  // the queue.
  expect(await played()).toEqual([rose, rocket]);
});

test('no gift of the room flies across a keepsake', async () => {
  await enterAsSample();
  show(true, rose, glowStick);
  views().popView(PropPopView, [1]);
  await see(PropPopView);
  show(true, megaphone);
  // Neither the waiting glow stick nor the megaphone sent during the keepsake is made up for
  // later.
  expect(await played()).toEqual([rose]);
});

test("a show's result ends the gift of the room that plays, but not one for the whole server", async () => {
  await enterAsSample();
  const end = async () => {
    await pass(0.5);
    views().popView(PanelWebCastActivityComplete, [Object.assign(new m_live_type_result_toc(), { type_id: 1 })]);
    (await see(PanelWebCastActivityComplete)).close();
    // The skeletons left after the result has closed: 0 when a gift of the room was playing, 1
    // when the rocket was.
    return PanelEffect.instance?.skArr.length;
  };
  show(true, rose, glowStick);
  expect(await end()).toBe(0);
  show(false, rocket);
  show(true, rose);
  expect(await end()).toBe(1);
  expect(await played()).toEqual([rocket]);
});

// The effects are functions because they read gift rows, which is done only after the test has
// entered the game.
test.each<[string, effects: () => string[]]>([
  ['no effects', () => []],
  ['no file name', () => ['']],
  ['a last file that is missing', () => [effectOf(rose), 'res/DragonBones/nothing.sk']],
  ['a skeleton without "play"', () => [giftRow(rose).icon_effects]],
])('a gift with %s, or without a row, holds nothing up', async (_, effects) => {
  await enterAsSample();
  vi.spyOn(Debug, 'logWarn').mockImplementation(() => {});
  changeGift(megaphone, { effects: effects().map(url => [url, 0]) });
  // 9999 has no row and the megaphone has the broken effects; the glow stick behind them proves
  // that the queue moves on.
  show(true, 9999, megaphone, glowStick);
  expect(await played()).toEqual([glowStick]);
});

test('the last of several skeletons says when the gift ends', async () => {
  await enterAsSample();
  changeGift(rose, {
    effects: [
      [effectOf(glowStick), 1],
      [effectOf(rocket), 0],
    ],
  });
  const start = clock.now;
  show(true, rose);
  // The second value of each pair decides the blending: 1 gives "lighter" for the glow stick, 0
  // does not for the rocket.
  expect(PanelEffect.instance?.skArr.map(({ blendMode }) => blendMode === 'lighter')).toEqual([true, false]);
  await played();
  expect(clock.now - start).toBeGreaterThan(5000);
});

test.each([1, 5])('%i castles show once, be it by the notice or in the room', async count => {
  const game = await enterAsSample();
  await visitRoom(game);
  await hush(game);
  // Empties the overlay first, so that only the castles sent next are counted.
  await played();
  game.server.rules.commands.live_gift(game.role, castle, count);
  // The effect needs a moment to begin; an overlay that is still idle would end `played` at once.
  await pass(0.3);
  expect(await played()).toEqual([castle]);
});

test('no gift follows the player to the login screen, and the next role sees its own', async () => {
  await enterAsSample();
  show(false, castle, rocket);
  await pass(1);
  leave();
  await pass(1);
  expect(shown().filter(node => node.parent instanceof PanelEffect)).toEqual([]);
  await enterAsSample();
  show(true, rose);
  // The rocket still waiting at the time of leaving must not turn up for the next role.
  expect(await played()).toEqual([rose]);
});
