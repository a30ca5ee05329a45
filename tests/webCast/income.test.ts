/*
 * Checks that the income a room shows is the income its role is paid, with cards, drinks and
 * parties at work. The table test prepares a game through the client, reads the room's figures and
 * compares them with what the server's role gains in one pay period of ten seconds. The night test
 * leaves the client's screens and models out and drives a GameServer by hand with a stepped clock.
 * The last test follows the tips and the order in which drinks take effect.
 */
import { expect, test, vi } from 'vitest';
import { GameServer } from '../../server/GameServer';
import { levelRow } from '../../server/live/rooms';
import { hour, minute } from '../../server/time';
import { getInstance } from '../../src/Common';
import { hosts } from '../../src/dev/webCastSteps';
import { clock } from '../../src/engine';
import { growth } from '../../src/Modules/GrowSys/GrowSysManager';
import { PackageModel } from '../../src/Modules/Package/PackageModel';
import { PartyType } from '../../src/Modules/WebCast/enums';
import { room } from '../../src/Modules/WebCast/WebCastManager';
import { enterAsSample, leave, logIn, type Visit } from '../entry';
import { pass } from '../game';
import { BareClient, wait } from '../server/client';
import { model, replies, tips, visit, withoutScreens } from './fixture';

const [bottle, coffee, feast, goldCard, expCard] = [1001006, 1051001, 1051003, 1020011, 1020012];

/** From the bag, as the player does. */
async function use({ role }: Visit, id: number, count = 1) {
  role.give([10, id, count]);
  await replies();
  // A request to use goods names the stack, not the type, so the bound stack is looked up on the
  // server's role once the gift has arrived.
  const stack = role.goods.find(({ type_id, bind }) => type_id === id && bind);
  getInstance(PackageModel).UseItemTos(stack!.id, count);
  await replies();
}

// The bonuses are factors on a base of 500 gold and 15 experience a period. In the first row that
// makes 660 gold, and 23.7 experience rounded down to 23.
test.each<[string, (game: Visit) => Promise<void>, bonuses: { gold: number; exp: number }]>([
  ['ten levels behind the world', async () => {}, { gold: 1.32, exp: 1.58 }],
  [
    'with two drinks and both cards',
    async game => {
      // Bonuses add up, but of the two drinks the stronger alone counts. Experience: 1.58 + 1.00
      // for the feast + 0.50 for the card = 3.08. Gold: 1.32 + 0.50 = 1.82.
      for (const item of [coffee, feast, goldCard, expCard]) await use(game, item);
    },
    { gold: 1.82, exp: 3.08 },
  ],
  [
    'after a card and a drink have run out',
    async game => {
      for (const item of [coffee, goldCard]) await use(game, item);
      // Coffee and card last an hour each; the minute after it leads past their end.
      await pass(hour);
      await pass(minute);
    },
    { gold: 1.32, exp: 1.58 },
  ],
  [
    'after they have run out while the game was closed',
    async game => {
      for (const item of [coffee, goldCard]) await use(game, item);
      // Views have to open again for the login, and the spies would merely note them.
      vi.restoreAllMocks();
      leave();
      await pass(1);
      game.server.setDate((game.role.now + hour) * 1000);
      await logIn(game.role.account);
      await pass(5);
    },
    { gold: 1.32, exp: 1.58 },
  ],
  [
    'as the host of a fire-power party',
    async ({ server }) => {
      // At eight in the evening such a party is accepted. It doubles the whole factor, 1.32 to
      // 2.64, instead of adding to it.
      server.setTime(20);
      model().m_live_invite_tos(PartyType.firePower);
      await pass(2);
    },
    { gold: 2.64, exp: 3.16 },
  ],
  [
    'as a guest of one',
    async ({ role, server }) => {
      // Its first award is gold.
      role.did('partyAwardShared:1');
      server.setTime(20);
      await visit(hosts.firePower);
      await pass(2);
    },
    { gold: 2.64, exp: 3.16 },
  ],
])('%s, the role is paid what its room shows, also in the city', async (_, prepare, { gold, exp }) => {
  const game = await withoutScreens(enterAsSample());
  const { role } = game;
  await prepare(game);
  const shown = { gold: room().addGold, exp: room().addExp };
  expect(shown).toEqual({ gold: Math.floor(500 * gold), exp: Math.floor(15 * exp) });
  const before = [role.attr.gold, role.base.exp];
  // Ten seconds hold exactly one payment.
  await pass(10);
  expect({ gold: role.attr.gold - before[0], exp: role.base.exp - before[1] }).toEqual(shown);
});

test('a night with a locked phone brings a quarter of the income, and what the cards and drinks add in their time', () => {
  const server = new GameServer();
  const client = new BareClient(server);
  const role = client.enter('new');
  role.base.level = 50;
  role.boosts = { 5001: role.now + hour };
  // Drinks are kept by their percentage, each with its end. The weaker one ends an hour after the
  // stronger, so it has that second hour to itself.
  role.drinks = { 100: role.now + hour, 20: role.now + 2 * hour };
  const [[, exp], [, gold]] = levelRow(role.room).rewards;
  // Gold is read from the running total of what was earned, experience from the role itself.
  const earned = () => [role.total('earned:2'), role.base.exp];
  const before = earned();
  client.ping();
  // The client is silent from here to the next ping, while the server ticks 480 times, once a
  // minute.
  for (let second = 0; second < 8 * hour; second += minute) {
    clock.step(minute * 1000, false);
    server.tick();
  }
  client.ping();
  wait(server, 1);
  // Bonuses are written as extra hours. Gold: 8 + 0.5 for an hour of the card = 8.5, or 3060
  // periods. Experience: 8 + 1 + 0.2 for the two drinks = 9.2, or 3312 periods.
  const periods = (hours: number) => (hours * hour) / 10;
  expect(earned().map((now, i) => now - before[i])).toEqual([
    Math.floor(gold * periods(8.5) * 0.25),
    Math.floor(exp * periods(9.2) * 0.05),
  ]);
});

test('what a drink, a card or a bottle gives is told; the strongest drink counts, and the others wait for their time', async () => {
  const game = await withoutScreens(enterAsSample());
  const drink = () => growth().GetCurCommonExp()[0];
  await use(game, coffee, 2);
  await use(game, feast);
  await use(game, coffee);
  await use(game, goldCard, 10);
  await use(game, bottle, 2);
  expect(tips).toEqual([
    '直播间经验收益+20%，时长增加2小时',
    '直播间经验收益+100%，时长增加1小时',
    '先享用更强的饮品，之后1小时直播间经验收益+20%',
    '直播间金币收益+50%，时长增加10小时',
    '获得120点体力',
  ]);
  const atWork = [drink()];
  // The feast takes the first hour and the three coffees the three after it. The looks fall at
  // 1:01, 3:59 and 4:01 hours, just inside and just past the end at four.
  for (const seconds of [hour + minute, 3 * hour - 2 * minute, 2 * minute]) {
    await pass(seconds);
    atWork.push(drink());
  }
  expect(atWork).toEqual([100, 20, 20, 0]);
});
