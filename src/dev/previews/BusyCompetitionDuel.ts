/*
 * Stops a duel at chosen seconds, so the times below follow the order of its events and must be
 * moved together when its course changes. Other scenes look at the preparation page before the
 * duel, or let the left fighter use one single skill on the right one.
 */
import { contest } from '../../Modules/BusyCompetition/BusyCompetitionManager';
import { openFight, prepareDuel, watchDuel } from '../busyCompetitionDuel';
import { type Preview, pass, previews, touch } from '../preview';

/** The whole duel, `after` seconds from its start. */
const duel = (after: number): Preview => ({ show: () => watchDuel(), after });

/** One skill of the table `BossSkill`, at its hit or before. */
const skill = (id: number, after: number): Preview => ({
  async show() {
    const { left, right } = (await prepareDuel()).fighters;
    await pass(1);
    // Without a view the call is passed over in silence, and the scene would show two fighters
    // standing still.
    contest().view?.skillManager.UseSkill(left.figure, right.figure, id);
  },
  after,
});

export default previews({
  ready: () => prepareDuel(),
  async strategy() {
    const page = await prepareDuel();
    // Picks the item by its position, the fourth, so the shop has to hold at least four.
    await touch(page.ShopItems.findChild('ItemNode').children[3]);
  },
  async usedItem() {
    // The duel must be running here, since the touch goes to the second entry among the buffs of
    // the right-hand role.
    const page = await watchDuel();
    await touch(page.RoleUI2.findChild('BuffNode').children[1]);
  },
  countdown: { show: () => prepareDuel(7), after: 3.5 },
  empty: openFight,
  drink: duel(0.9),
  warSong: duel(2.7),
  hit: duel(5.7),
  bananaFlies: duel(10.55),
  banana: duel(12),
  coldJokeTold: duel(20.9),
  coldJoke: duel(22.6),
  weakened: duel(23.9),
  amulet: duel(31.25),
  revived: duel(31.95),
  dogRuns: duel(40.5),
  dogBites: duel(41),
  dog: duel(41.45),
  bitten: duel(42.4),
  won: duel(46.9),
  joinedLate: { show: () => watchDuel(undefined, 16), after: 4 },
  coins: skill(1, 0.4),
  stamp: skill(2, 0.65),
  shout: skill(8, 0.45),
});
