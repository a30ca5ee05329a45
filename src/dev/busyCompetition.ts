/** The business contest as a server might tell it, for previews and tests. */
import { guilds, heroOf, type Person, people } from '../../server/people';
import { contest } from '../Modules/BusyCompetition/BusyCompetitionManager';
import { RoleData } from '../Modules/BusyCompetition/Data/RoleData';
import type { p_biz_unit } from '../Modules/BusyCompetition/Data/records';
import { EnumFightState, type EnumViewType } from '../Modules/BusyCompetition/enums';
import { Panel_BusyCompetition } from '../Modules/BusyCompetition/View/Panel_BusyCompetition';
import { Global } from '../Modules/Common/Global';
import { see } from './play';

/** Rows of `BusyComp_Items`. */
export const props = { banana: 1, coldJoke: 2, dog: 3, drink: 4, warSong: 5, amulet: 6 };

/**
 * Index of the opponent and the offers as well as the loop in the state, so all three must use the
 * same number.
 */
export const loop = 4;
const ownPlace = 4;
/**
 * Rank 1 has 184 points and the player's rank 4 has 136. From rank 13 on the result would be
 * negative.
 */
const pointsOf = (rank: number) => 200 - 16 * rank;

/** Somebody of the cast in the contest. */
export function unitOf(person: Person, more?: Partial<p_biz_unit>): p_biz_unit {
  // The score defaults are those of the player's place; `more` comes last and can replace any
  // field.
  const { role_id, name, sex, level: lev, fashion: fashion_id } = person;
  const guild_name = guilds.find(({ id }) => id === person.guild)?.name ?? '';
  const look = { sex, fashion_id, hero_id: heroOf(person), title_id: 0 };
  const score = { streak: 2, point: pointsOf(ownPlace), pk_count: 3, win_count: 2, pk_award_ids: [], medal: 50 };
  return { role_id, role_type: 0, name, lev, guild_name, hp: 1000, hp_max: 1000, ...look, ...score, ...more };
}

/**
 * The counts belong to item ids 1 to 6 in order. The fifth, `warSong`, is down to 0 while one is
 * in use, which shows an item whose last piece has been spent.
 */
export function ownUnit(more?: Partial<p_biz_unit>) {
  const { name, sex, roleID: role_id, heroID: hero_id, fashionID: fashion_id } = new RoleData().InitSelf();
  const own_items = [2, 1, 3, 1, 0, 1].map((count, i) => ({ id: i + 1, count }));
  const use_items = [props.warSong, props.dog].map(id => ({ id, count: 1 }));
  const me = { name, sex, role_id, hero_id, fashion_id, lev: Global.level, title_id: 2, pk_award_ids: [3] };
  return unitOf(people[0], { ...me, own_items, use_items, ...more });
}

/** Enters a unit among the contest's players. */
export function join(unit: p_biz_unit): RoleData {
  // Keyed by role id, so joining again with the same id replaces the earlier entry.
  const role = new RoleData().InitBy_BizUnit(unit);
  contest().roleDatas.set(role.roleID, role);
  return role;
}

export function setState(status: EnumFightState, seconds: number) {
  // The expiry is a point in server time, not a duration; 60 seconds means a minute from this
  // call.
  contest().biz_state_toc = { status, expire: Global.GetServerTime() + seconds, nthloop: loop };
}

/** The player and `others` of the cast in the fourth loop, with a robot as opponent, offers and a ranking. */
export function feedContest({ status = EnumFightState.HallWait, seconds = 60, others = 2 } = {}) {
  // Players left from an earlier call are cleared, then the player and the first `others` join.
  // The ranking holds all ten of the cast regardless, so it can name people who haven't joined.
  const manager = contest();
  const me = ownUnit();
  const cast = people.slice(1, 11).map((person, i) => unitOf(person, { title_id: i % 2 ? 0 : 1 + (i % 3) }));
  manager.roleDatas.clear();
  for (const unit of [me, ...cast.slice(0, others)]) join(unit);
  manager.targetRoles[loop] = new RoleData().InitBy_BizUnit(unitOf(people[25], { role_type: 1, title_id: 4 }));
  manager.shopItems[loop] = Object.values(props).map(id => ({ id }));
  manager.nthloopGetItemIDs = [props.dog];
  // Inserts the player at index 3 of a copy: ten become eleven, and those behind move down one
  // rank. Points are then computed from the new rank, not taken from the units.
  manager.rankList = cast.toSpliced(ownPlace - 1, 0, me).map(({ role_id, name, guild_name }, i) => {
    return { rank: i + 1, role_id, name, guild_name, point: pointsOf(i + 1) };
  });
  setState(status, seconds);
}

export function openContest(viewType: EnumViewType) {
  contest().ShowBusyCompoetitionView(true, viewType);
  return see(Panel_BusyCompetition);
}
