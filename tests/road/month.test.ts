/*
 * Plays a month of daily visits and checks that friends keep rising and gold gets spent, then sets
 * up a nearly finished role and has it win the last promotion. The month goes through visit, which
 * Player calls on each return.
 */
import { expect, test } from 'vitest';
import { GameServer } from '../../server/GameServer';
import type { Role } from '../../server/Role';
import { row, tables } from '../../server/tables';
import { Debug } from '../../src/Common';
import { BareClient, wait } from '../server/client';
import { Player } from './Player';
import { places } from './places';

// The player tries much that is refused, and the game that would word the refusals isn't running.
Debug.IsShowLog = false;

/** An hour on air, the next stage, and what is quickly done. */
function visit(player: Player) {
  player.leaveOnAir(1);
  player.ask('m_live_offline_award_tos');
  // The first stage without stars is next; when all have some, there is none and the step falls
  // away.
  const next = tables.checkpoint.find(({ id }) => !player.role.stars[id]);
  if (next) places.stage(player, next.id);
  for (const link of [2, 22, 10, 11, 3, 5]) places[link](player, link);
}

test('throughout the first month a friend can rise on most days, and gold never lies about for long', () => {
  const player = new Player(1);
  player.play(60);
  const { role } = player;
  // A newly bought friend adds its level to the sum too.
  const levels = () => role.cards.reduce((sum, { level }) => sum + level, 0);
  // Index 0 is day 2 and index 28 is day 30, as day 1 was played above.
  const days = Array.from({ length: 29 }, (_, i) => {
    const before = { levels: levels(), earned: role.total('earned:2') };
    player.returnAt(i + 2, 21, visit);
    // Gold in hand measured in that day's income: 6000 held after earning 2000 gives 3. A day
    // without income gives no finite number and fails the limit.
    return { risen: levels() - before.levels, earnings: role.attr.gold / (role.total('earned:2') - before.earned) };
  });
  expect(days.filter(({ risen }) => risen > 0).length, 'days on which a friend rose').toBeGreaterThan(20);
  expect(Math.max(...days.map(({ earnings }) => earnings)), "days' earnings that were held").toBeLessThan(7);
}, 0);

/** Friends, soul mates, equipment and looks at their end; without chips, a car and a guild. */
function finishMost(role: Role) {
  const { sex } = role.base;
  const grown = { level: 100, exp: 0, stage: 5, star: 5, mng_lv: 20, mng_exp: 0, ctime: 0 };
  role.cards = tables.card.map(({ id }) => ({ id, ...grown }));
  const loved = { level: tables.beauty_level.length, exp: 0, wish: 0, endlessWishes: 0, giftCharm: 0, skin: 0 };
  role.soulMates = tables.beauty.filter(({ gender }) => gender === sex).map(({ id }) => ({ id, ...loved }));
  role.equipment = role.parts.map(({ pos_id }) => {
    // Takes the last fitting row, so the table must list better pieces later; sex 0 fits both.
    const best = tables.equip.findLast(one => one.pos === pos_id && [0, sex].includes(one.sex));
    return { id: pos_id, cfg_id: best!.id, pos_id };
  });
  for (const part of role.parts) Object.assign(part, { strong: 60, refine: 10, suit_lv: 3 });
  role.fashions = Object.fromEntries(tables.fashion.map(({ id, isDisplay }) => [id, isDisplay ? 5 : 0]));
  // For a repeated id fromEntries keeps the last entry, so the last star row of each dress counts.
  role.dresses = Object.fromEntries(tables.live_dress_star.map(({ id, star }) => [id, star]));
}

test('whoever has nearly everything wins the last promotion', () => {
  const server = new GameServer();
  const client = new BareClient(server);
  const role = client.enter('veteran');
  finishMost(role);
  const last = tables.prestige.length;
  Object.assign(role.base, { level: 100, prestige: last - 1 });
  role.give(...row('prestige', last - 1, 'prestige')!.goods_list);
  client.ask('m_prestige_start_tos');
  wait(server, 120);
  expect(role.base.prestige).toBe(last);
});
