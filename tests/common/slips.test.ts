/** Quick taps: slips of the finger, which do nothing more, and what a player repeats on purpose. */
import { describe, expect, test } from 'vitest';
import { people } from '../../server/people';
import type { Role } from '../../server/Role';
import { views } from '../../src/Core/View/UIManager';
import { openWardrobe } from '../../src/dev/conAndSoulMateSteps';
import type { Visit } from '../../src/dev/entry';
import { openKickChallenge } from '../../src/dev/guildSteps';
import { openGiving } from '../../src/dev/webCastSteps';
import type { Sprite } from '../../src/engine';
import { icons } from '../../src/Modules/Common/links/icons';
import { DustShopView } from '../../src/Modules/Dust/View/DustShopView';
import { equipment } from '../../src/Modules/Equipment/EquipmentManager';
import { EnumViewType } from '../../src/Modules/Equipment/enums';
import { Panel_EquipmentFresh } from '../../src/Modules/Equipment/View/Panel_EquipmentFresh';
import { GuildKickView } from '../../src/Modules/Guild/View/Kick/GuildKickView';
import { NewPanelLuxuryCarView } from '../../src/Modules/LuxuryCar/View/NewPanelLuxuryCarView';
import { PanelMainUI } from '../../src/Modules/MainUI/View/PanelMainUI';
import { PanelDailyLive } from '../../src/Modules/Mission/View/PanelDailyLive';
import {
  m_common_buy_energy_tos,
  m_equip_fresh_tos,
  m_guild_challenge_refresh_tos,
  m_item_use_tos,
  m_shop_refresh_tos,
} from '../../src/Modules/Net/Proto';
import { CommonItem } from '../../src/Modules/Package/View/CommonItem';
import { ItemTip } from '../../src/Modules/Package/View/ItemTip';
import { offerEnergy } from '../../src/Modules/PVE/energyPurchase';
import { Alert } from '../../src/Modules/TipAlert/Alert';
import { AlertVipView } from '../../src/Modules/TipAlert/View/AlertVipView';
import { PanelWebCastActivity } from '../../src/Modules/WebCastActivity/View/PanelWebCastActivity';
import { items } from '../../tables/make';
import { enterAsSample } from '../entry';
import { gone, pass, press, see, shown, slip, touch, touchIcon, until } from '../game';
import { gifts, watchRequests } from '../webCastGift/fixture';

/**
 * One case of the table below: the role is prepared before entering, the act is carried out, extra
 * taps follow, and only then is the outcome read and compared with what a single tap should give.
 */
interface Slip {
  prepare?: (role: Role) => void;
  /** Ends with the first tap. */
  act: (game: Visit) => Promise<unknown>;
  /**
   * A function, because the value has to be read after the extra taps and not when the table is
   * built.
   */
  outcome: (role: Role) => unknown;
  expected: unknown;
}

/**
 * Two people, so that a second tap has somebody left to hit. If it counted, the black list would
 * end up empty instead of holding one.
 */
const blocked = [people[21].role_id, people[43].role_id];
/**
 * Shared by all runs of the warning case, which therefore empties it at its start. Otherwise
 * answers of an earlier run would be counted again.
 */
const heard: string[] = [];

const slips: Record<string, Slip> = {
  'letting one of two out of the black list': {
    prepare: role => role.blocked.push(...blocked),
    async act() {
      await touchIcon(icons.Icon_Friend);
      await touch('黑名单');
      // Both rows have a button with the same words, so it is searched for only inside the row of
      // this person.
      const { parent } = await see(people[21].name);
      await touch('移出', parent!);
    },
    outcome: role => role.blocked.length,
    expected: 1,
  },
  "changing a soul mate's dress": {
    async act() {
      await openWardrobe();
      await touch('卸下');
    },
    outcome: role => role.soulMates[0].skin,
    expected: 0,
  },
  'giving the last gift of its kind': {
    async act(game) {
      const dialog = await openGiving(game);
      await touch('背包', dialog);
      await touch('神秘福袋', dialog);
      await touch(dialog.giveBtn);
    },
    // The roses are counted too: once the last bag is gone, a further tap could give away another
    // gift in its place. All 10 must remain.
    outcome: role => [gifts.luckyBag, gifts.rose].map(id => role.count([10, id])),
    expected: [0, 10],
  },
  'a first warning': {
    async act() {
      heard.length = 0;
      // Two questions are asked at once and only the first is answered. A tap that follows must
      // not confirm the second one, which the player has not read yet.
      for (const question of ['一', '二']) Alert.ShowAlert(question, () => heard.push(question));
      await touch('确定');
    },
    outcome: () => heard,
    expected: ['一'],
  },
  'leaving for a show, above a house of the city': {
    async act({ door }) {
      await touchIcon(icons.Icon_Activity);
      const { liveList } = await see(PanelWebCastActivity);
      await pass(1);
      // Slowed down only now, so that the screens before open at normal speed and the extra taps
      // fall into the wait for the answer.
      door.delay = 1000;
      await touch(liveList.cells[1].btnGet);
    },
    outcome: () => views().getCurrentView()?.constructor,
    expected: PanelMainUI,
  },
};

// The pauses are in milliseconds, one for each extra tap: a single tap soon after, three in quick
// succession, and a single one later on.
describe.each([
  ['a slip of the finger', [300]],
  ['a burst of taps', [225, 225, 225]],
  ['somebody who taps on', [700]],
])('%s', (_, pauses) => {
  // Every slip is combined with every rhythm, and each run enters the game anew, so no result
  // depends on another.
  test.each(Object.entries(slips))('after %s does nothing more', async (_, one) => {
    const game = await enterAsSample(one.prepare);
    await one.act(game);
    for (const pause of pauses) await slip(pause);
    await pass(1);
    expect(one.outcome(game.role)).toEqual(one.expected);
  });
});

// The counterpart to the slips: here no tap may be swallowed. The part starts at level 2, and one
// touch with seven more taps makes 8, which leads to level 10.
test('each of quick taps counts where a player repeats them on purpose', async () => {
  const { role, door } = await enterAsSample(role => {
    Object.assign(role.car, { level: 15, parts: { 2: 2 } });
    role.give(items(1060012, 10));
  });
  await touchIcon(icons.Icon_LuxuryCar);
  await touch('改装', await see(NewPanelLuxuryCarView));
  const part = await see('车灯 Lv.2');
  // Longer than the 150 between two taps, so the player taps again before the last answer is
  // there, and these taps must count as well.
  door.delay = 300;
  await touch(part);
  for (let tap = 0; tap < 7; tap++) await slip(150);
  // Waits until the screen has caught up. The next line then checks that the server has the same
  // level.
  await see('车灯 Lv.10');
  expect(role.car.parts[2]).toBe(10);
});

/** What has another price or result each time. */
const drawn: Record<string, [kind: new () => object, open: () => unknown, button: () => Promise<Sprite>]> = {
  洗炼: [
    m_equip_fresh_tos,
    () => equipment().OpenView(EnumViewType.EquipFresh),
    async () => (await see(Panel_EquipmentFresh)).BtnFresh,
  ],
  商店刷新: [m_shop_refresh_tos, () => views().openView(DustShopView), () => see('免费刷新')],
  踢馆刷新: [m_guild_challenge_refresh_tos, openKickChallenge, async () => (await see(GuildKickView)).btn_ref],
  购买体力: [m_common_buy_energy_tos, offerEnergy, async () => (await see(AlertVipView)).btn_confirm],
  发红包: [m_item_use_tos, () => touch('抢红包'), () => see('发红包')],
};

// On the slow line the taps come at 0, 950, 1900 and 2850 ms. The answer to the first arrives at
// 800, so the tap at 950 comes only 150 after it and is dropped. The one at 1900 counts, is
// answered at 2700, and makes the one at 2850 too early again: 2 in all. On the usual line each
// tap comes 200 after the last answer, and all 4 count.
describe.each([
  ['on a slow line waits until the last result could be seen', 800, 950, 2],
  ['counts each time on a usual line', 400, 600, 4],
])('who taps four times %s', (_, line, pause, times) => {
  test.each(Object.entries(drawn))('%s', async (_, [kind, open, findButton]) => {
    const { door } = await enterAsSample(role => {
      Object.assign(role.attr, { diamond: 9000 });
      // Energy stays at 0 whatever is bought, so each purchase meets the same state. The empty
      // setter is needed, since assigning to a property that has only a getter throws in strict
      // mode.
      Object.defineProperty(role, 'energy', { get: () => 0, set() {} });
      role.dustShop.since = 0;
      for (const id of [1002424, 121, 122]) role.give(items(id, 100));
    });
    await open();
    const button = await findButton();
    await pass(1);
    // Watching starts once the screen is open and settled, so requests sent while opening it are
    // not counted.
    const sent = watchRequests(kind);
    // The delay is half of the whole line time, one half for the way there and one for the way
    // back.
    door.delay = line / 2;
    await touch(button);
    for (let taps = 1; taps < 4; taps++) await slip(pause);
    // Leaves time for a request that was held back to go out, so that the count is final.
    await pass(3);
    expect(sent()).toHaveLength(times);
  });
});

test('who looks at one item after the other closes a tip with each second tap, and opens the next', async () => {
  const { role } = await enterAsSample();
  await touchIcon(icons.Icon_SevenDayGoal);
  await touch('福利礼包');
  await pass(1);
  // Only items that show a tip can take part. The first opens one, and the next two are each
  // tapped twice, once to close the open tip and once to open their own.
  const [first, ...others] = shown().filter(node => node instanceof CommonItem && node.IsShowTip);
  await touch(first);
  for (const item of others.slice(0, 2)) {
    await see(ItemTip);
    // Press puts the finger down and returns the function that lifts it. With a tip open, this tap
    // on the next item only closes the tip.
    const lift = press(item);
    lift();
    await gone(ItemTip);
    // Income fills the page's rows anew.
    role.give([2, 1]);
    // The second tap on the same spot has to open the tip of this item, although its row has just
    // been filled again. The next round begins by waiting for that tip.
    await slip(600);
  }
  await see(ItemTip);
});

test('on a slow line, the award of a second row is claimed after the first', async () => {
  const { door } = await enterAsSample(role => role.did('stageFight', 5));
  await touchIcon(icons.Icon_Task);
  const view = await see(PanelDailyLive);
  // Counts the rows whose award can be claimed. It reads the view's data afresh each time, so it
  // can be polled.
  const ready = () => view.dataArr.filter(({ data }) => data.state === 2).length;
  await until(() => ready() === 2);
  // Set once both awards are ready, so only the claims are slow. The second row is then touched
  // while the first claim may still be under way.
  door.delay = 1000;
  // The slice is a copy taken before the first claim, so the loop keeps to the same two cells even
  // if the list changes its own array.
  for (const cell of view.List.$cells.slice(0, 2)) {
    await touch(cell.BtnReward);
    // A slip after each touch must neither use up the claim of the next row nor block it. Both
    // awards have to be gone in the end.
    await slip();
  }
  await until(() => ready() === 0, 6);
});
