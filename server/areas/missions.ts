import { GoodsType, Sex } from '../../src/Modules/Common/enums';
import type { active as ActiveRow, mission as MissionRow } from '../../src/Modules/Config/Tables';
import { Counting, MissionState } from '../../src/Modules/Mission/enums';
import { dailyDemands, replacedBy } from '../../tables/missions';
import { mainLine } from '../../tables/road/mainLine';
import { area, refuse } from '../area';
import type { Deed } from '../deeds';
import { countPoints, stateOf } from '../progress';
import type { Amount, Role } from '../Role';
import { opensAt, row, tables } from '../tables';
import { areCardsGrown } from './cards';
import { isMaintained } from './upkeep';

declare module '../Role' {
  interface Role {
    /** Where it stands on the main line. */
    mainMission: number;
  }
}

declare module '../deeds' {
  interface Deeds {
    missionClaimed: number;
    liveness: true;
    /** By the row of `active`. */
    livenessBoxOpened: number;
    /** For this day, by the mission that another stands in for. */
    missionReplaced: number;
  }
}

const daily = 1;
const timed = 2;
const main = 4;

/** What each mission asks for: on the main line at any time, otherwise today. */
const demands: typeof dailyDemands = {
  ...Object.fromEntries(mainLine.map(({ id, deed, need }) => [id, [deed, need]])),
  ...dailyDemands,
};

/** Whether there is nothing left to do. */
const isAtEnd: Partial<Record<Deed, (role: Role) => boolean>> = {
  cardLevelUp: areCardsGrown,
  maintained: isMaintained,
};

function isOffered(role: Role, id: number) {
  const replaced = replacedBy[id];
  return replaced ? role.today(`missionReplaced:${replaced.id}`) > 0 : !role.today(`missionReplaced:${id}`);
}

const missionsOf = (role: Role) =>
  tables.mission.filter(
    ({ id, type, level }) =>
      id === role.mainMission || (type <= timed && level <= role.base.level && isOffered(role, id)),
  );

const countFor = (role: Role, { type }: MissionRow, deed: Deed) =>
  type === main ? role.total(deed) : role.today(deed);

/** `specialPercent` says how often a mission can be done. */
const timesOf = ({ specialPercent }: MissionRow) =>
  specialPercent === Counting.unlimited ? Number.POSITIVE_INFINITY : Math.max(1, specialPercent);

/** What is done beyond one completion counts for the next. */
function describe(role: Role, mission: MissionRow) {
  const { id } = mission;
  const [deed, need] = demands[id];
  const cnt = countFor(role, mission, `missionClaimed:${id}`);
  const times = timesOf(mission);
  const cur = cnt >= times ? need : Math.min(need, countFor(role, mission, deed) - cnt * need);
  const state: number = stateOf(cur, need, cnt >= times);
  const total_cnt = Number.isFinite(times) ? times : cnt + 1;
  // The hours of a mission lie with the client, which wants all of them as missions of the day.
  return { id, type: mission.type === main ? main : daily, need, cur, cnt, total_cnt, state };
}

function claim(role: Role, mission: MissionRow): Amount[] {
  role.did(`missionClaimed:${mission.id}`);
  return role.base.sex === Sex.man ? mission.awards_boy : mission.awards_girl;
}

const isBoxClaimable = (role: Role, { id, value }: ActiveRow) =>
  role.today('liveness') >= value && !role.today(`livenessBoxOpened:${id}`);

function claimBox(role: Role, { id, awards }: ActiveRow): Amount[] {
  role.did(`livenessBoxOpened:${id}`);
  return awards;
}

const list = (role: Role) => ({ list: missionsOf(role).map(mission => describe(role, mission)) });

const tell = (role: Role, mission: MissionRow) =>
  role.push('m_mission_update_toc', { mission: describe(role, mission) });

/** Whether the last `times` of a deed have opened the mission or brought it on. */
function isMoved(role: Role, mission: MissionRow, deed: Deed, times: number) {
  if (deed === 'level' && mission.level > role.total(deed) - times) return true;
  const [wanted, need] = demands[mission.id];
  if (deed !== wanted) return false;
  const cnt = countFor(role, mission, `missionClaimed:${mission.id}`);
  return cnt < timesOf(mission) && countFor(role, mission, deed) - times < (cnt + 1) * need;
}

/** Where a role's line begins: the sample has its first hours behind it. */
const startOf = ({ sample }: Role) => (sample ? mainLine.findIndex(({ deed }) => deed === 'stagePassed:2004') - 1 : 0);

/** The line goes on with the first mission that isn't claimed yet. At its end the last one stays, as claimed. */
function goOn(role: Role) {
  const next = mainLine.slice(startOf(role)).find(({ id }) => !role.total(`missionClaimed:${id}`));
  if (next) role.mainMission = next.id;
}

function replaceMissions(role: Role) {
  for (const { id, deed } of Object.values(replacedBy)) {
    const { state } = describe(role, row('mission', id)!);
    if (state === MissionState.running && isAtEnd[deed]?.(role)) role.did(`missionReplaced:${id}`);
  }
}

/** A bit for each box, from bit 1. */
const openedBoxes = (role: Role) =>
  tables.active.reduce((bits, { id }, i) => bits | (role.today(`livenessBoxOpened:${id}`) << (i + 1)), 0);

const liveness = (role: Role) => ({ daily_cnt: role.today('liveness'), daily_state: openedBoxes(role) });

/** Missions and liveness. */
export default area({
  begin(role) {
    role.mainMission = mainLine[startOf(role)].id;
    if (!role.sample) return;
    // Its morning has been a busy one.
    for (const id of [1107, 1108, 1109]) role.did(`missionClaimed:${id}`);
    role.did('liveness', 60);
    role.did('livenessBoxOpened:1');
  },

  enter(role) {
    if (role.total(`missionClaimed:${role.mainMission}`)) goOn(role);
    replaceMissions(role);
  },

  unclaimed(role) {
    if (role.base.level < opensAt('Task')) return [];
    const awards: Amount[] = [];
    for (const mission of missionsOf(role).filter(({ type }) => type !== main)) {
      while (describe(role, mission).state === MissionState.done) awards.push(...claim(role, mission));
    }
    const goods = countPoints(role, awards, GoodsType.Liveness);
    const boxes = tables.active.filter(box => isBoxClaimable(role, box));
    return [['每日任务', [...goods, ...boxes.flatMap(box => claimBox(role, box))]]];
  },

  newDay(role) {
    replaceMissions(role);
    role.push('m_mission_list_toc', list(role));
    role.push('m_liveness_info_toc', liveness(role));
  },

  onDeed(role, deed, times) {
    for (const mission of missionsOf(role)) if (isMoved(role, mission, deed, times)) tell(role, mission);
    if (deed === 'liveness') role.push('m_liveness_info_toc', liveness(role));
  },

  gains: {
    [GoodsType.Liveness]: (role, _id, count) => role.did('liveness', count),
  },

  m_mission_list_tos: list,

  /** No mission waits for a story to be read. */
  m_mission_story_tos() {},

  m_mission_commit_tos(role, { id }) {
    const mission = missionsOf(role).find(one => one.id === id);
    if (!mission || describe(role, mission).state !== MissionState.done) return refuse('条件未达成');
    const awards = role.give(...claim(role, mission));
    if (mission.type === main) {
      goOn(role);
      tell(role, row('mission', role.mainMission)!);
    }
    return { mission: describe(role, mission), awards };
  },

  m_liveness_info_tos: liveness,

  m_liveness_get_tos(role, { id }) {
    const box = row('active', id);
    if (!box || !isBoxClaimable(role, box)) return refuse('条件未达成');
    const awards = role.give(...claimBox(role, box));
    return { new_state: openedBoxes(role), awards };
  },
});
