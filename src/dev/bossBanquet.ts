/** What a server would tell of banquets, for previews and tests. */
import { guilds, heroOf, people, portraitOf } from '../../server/people';
import type { Role } from '../../server/Role';
import { tell } from '../Common';
import { views } from '../Core/View/UIManager';
import { BossEvent } from '../Modules/Boss/BossEvent';
import { BossInfo } from '../Modules/Boss/BossInfo';
import { banquets } from '../Modules/Boss/BossManager';
import { BanquetState, type BanquetType } from '../Modules/Boss/enums';
import type { BanquetRole, BossLogEntry, BossRecord } from '../Modules/Boss/records';
import { TeamInfo } from '../Modules/Boss/TeamInfo';
import { PanelBanquetSelectView } from '../Modules/Boss/View/PanelBanquetSelectView';
import { Global } from '../Modules/Common/Global';
import { icons } from '../Modules/Common/links/icons';
import { rowsOf } from '../Modules/Config/rowsOf';
import { growth } from '../Modules/GrowSys/GrowSysManager';
import { PageLandSelect } from '../Modules/ParadiseLand/View/PageLandSelect';
import { see, touchIcon } from './play';

/**
 * Spread after the personal fields and before `more` in both `guest` and `ownRole`, so a caller's
 * own title, beauty or car replaces the zero.
 */
const alone = { title_id: 0, beauty_id: 0, beauty_skin: 0, car_id: 0, boat_id: 0 };

// Records

/** The nth of the cast, from 0. */
export function guest(n: number, more: Partial<BanquetRole> = {}): BanquetRole {
  // `n` must lie within the cast: beyond it `people[n]` is undefined and the destructuring below
  // throws. A guild that isn't found merely gives an empty name.
  const person = people[n];
  const { role_id, name, sex, level, power } = person;
  const look = { icon: portraitOf(person) ?? '', hero_id: heroOf(person), fashion_id: person.fashion };
  const guild_name = guilds.find(({ id }) => id === person.guild)?.name ?? '';
  return { role_id, name, sex, level, power, guild_name, ...look, ...alone, ...more };
}

/**
 * Reads the player's live data, so the role and its growth must be loaded before the call. The
 * guild is the exception: it is the first of the list, whatever the player's own.
 */
export function ownRole(more: Partial<BanquetRole> = {}): BanquetRole {
  const { role_id, role_name: name, sex, level, hero_id, picture: icon } = Global.role_base;
  const { fightPoint: power, curFashionId: fashion_id } = growth();
  return { role_id, name, sex, level, power, guild_name: guilds[0].name, icon, hero_id, fashion_id, ...alone, ...more };
}

/** All bosses; the second rests for a good hour. */
export const bosses = (): BossRecord[] =>
  rowsOf('boss').map(({ id }, i) => ({ boss_id: id, refresh_time: i === 1 ? Global.GetServerTime() + 3725 : 0 }));

/**
 * Entries run from newest to oldest: 400, 3131 and 5862 seconds ago for the first three. The step
 * of 5 through the boss rows, wrapped by the remainder, varies the names. A count above the size
 * of the cast gives just as many entries as there are people.
 */
const logEntries = (count = 9): BossLogEntry[] =>
  people.slice(0, count).map(({ name }, i) => ({
    ctime: Global.GetServerTime() - 400 - i * 2731,
    type: 1,
    args: [name, rowsOf('boss')[(i * 5) % rowsOf('boss').length].name],
  }));

// News

export function tellChances(type: BanquetType, used: number, bought = 0) {
  // Stores what is left, not what is used: with a maximum of 3 and 1 used, 2 remain. Both counts
  // are in place before the event, so a listener that reads the manager finds the new ones.
  banquets().leftCntDic.set(type, (banquets().getMaxCntByType(type) ?? 0) - used);
  banquets().buyCntDic.set(type, bought);
  tell(BossEvent.BossEvent_BanquetListUpdate, [type, used]);
}

/**
 * The list travels in the event alone; unlike `admit`, this puts nothing into the manager's
 * `bossDic`.
 */
export const tellBosses = (banquetId: number, list = bosses()) =>
  tell(BossEvent.BossEvent_BossListUpdate, [banquetId, list]);

export const tellLog = (banquetId: number, entries = logEntries()) =>
  tell(BossEvent.BossEvent_LogUpdate, [banquetId, entries]);

/**
 * The boss is the key, so following the same boss in another banquet replaces the first entry. The
 * event carries no data: listeners have to look in the manager.
 */
export function tellFollowed(banquetId: number, bossId: number) {
  banquets().focusBossDic.set(bossId, banquetId);
  tell(BossEvent.BossEvent_BossAttentionUpdate);
}

/** The first is the captain. */
export function tellTeam(...team_roles: BanquetRole[]) {
  // Needs at least one role, as the team takes its id from the first.
  banquets().myTeamInfo = new TeamInfo({ team_id: team_roles[0].role_id, team_roles });
  tell(BossEvent.BossEvent_TeamUpdate);
}

/** Leaves the manager as an accepted entry would. It opens no screen. */
export function admit(banquetId: number, roles = [ownRole(), guest(0), guest(1), guest(2)], list = bosses()) {
  // Clearing both maps makes a second call replace the guests and bosses instead of adding to
  // them. Roles are keyed by id, so of two with the same id the later one stays.
  const manager = banquets();
  manager.setBanquet(banquetId);
  manager.curState = BanquetState.banquet;
  manager.banquetRoleDic.clear();
  manager.bossDic.clear();
  for (const role of roles) manager.banquetRoleDic.set(role.role_id, role);
  for (const boss of list) manager.bossDic.set(boss.boss_id, new BossInfo(boss));
}

// Companions

/** Before the game starts: the sample role has three soul mates in place of one. */
export function befriendAll({ soulMates }: Role) {
  // Needs one soul mate to copy. The deep clone keeps nested data apart from the first one's; the
  // copies get the next two ids, with levels 2 and 1.
  const [first] = soulMates;
  soulMates.push(...[1, 2].map(n => ({ ...structuredClone(first), id: first.id + n, level: 3 - n, skin: 0 })));
}

// Ways in

export async function openHarbour() {
  await touchIcon(icons.Icon_CrossService);
  return see(PageLandSelect);
}

export function openPicker(...start: Parameters<PanelBanquetSelectView['onShow']>) {
  views().openView(PanelBanquetSelectView, start);
  return see(PanelBanquetSelectView);
}
