import { BattleType } from '../../src/Modules/Battle/enums';
import type { talent_fight } from '../../src/Modules/Config/Tables';
import { Attempts } from '../../src/Modules/TalentFight/enums';
import { area, refuse } from '../area';
import type { Role } from '../Role';
import { opensAt, row, tables } from '../tables';
import { minute } from '../time';
import { type Battle, npc, refuseSecondBattle, startBattle } from './battles';

declare module '../Role' {
  interface Role {
    /** By club: until when its host rests. */
    clubRests: Record<number, number>;
  }
}

declare module '../deeds' {
  interface Deeds {
    clubWon: number;
  }
}

const restTime = 5 * minute;
const openLevel = opensAt('Icon_TalentFight');

const isUnlocked = (role: Role, { conds }: talent_fight) => role.total(`stagePassed:${conds}`) > 0;

/** Only a win uses an attempt up. */
function recordOf(role: Role, { id, cnt: [kind, attempts] }: talent_fight) {
  const wins = kind === Attempts.daily ? role.today(`clubWon:${id}`) : role.total(`clubWon:${id}`);
  return { club_id: id, times: attempts - wins, refresh: role.clubRests[id] ?? 0 };
}

const listOf = (role: Role) =>
  tables.talent_fight.flatMap(club => (isUnlocked(role, club) ? [recordOf(role, club)] : []));

const tellList = (role: Role) => role.push('m_club_query_toc', { succ: true, data: listOf(role) });

function countWin(role: Role, id: number) {
  role.did(`clubWon:${id}`);
  role.clubRests[id] = role.now + restTime;
}

function endFight(role: Role, { about, isWon }: Battle) {
  const club = row('talent_fight', about);
  if (!club || !isWon) return role.push('m_club_result_toc', { succ: false });
  countWin(role, club.id);
  role.push('m_club_result_toc', { succ: true, data: recordOf(role, club), awards: role.give(...club.awards) });
}

function whyNotFight(role: Role, club: talent_fight) {
  const { times, refresh } = recordOf(role, club);
  if (role.base.level < openLevel) return refuse('等级不足');
  if (times <= 0) return refuse('交友次数不足');
  return role.now < refresh ? refuse('对方正在休息，请稍后再来') : refuseSecondBattle(role);
}

/** The talent contest: the story unlocks clubs, whose hosts are won over in battles. */
export default area({
  begin(role) {
    role.clubRests = {};
    if (role.sample) countWin(role, 2);
  },

  newDay: tellList,

  onDeed(role, deed) {
    if (tables.talent_fight.some(({ conds }) => deed === `stagePassed:${conds}`)) tellList(role);
  },

  afterBattle: { [BattleType.club]: endFight },

  m_club_query_tos: role => ({ data: listOf(role) }),

  m_club_start_tos(role, { club_id }) {
    const club = row('talent_fight', club_id);
    if (!club || !isUnlocked(role, club)) return refuse('这家俱乐部还没有解锁');
    const refusal = whyNotFight(role, club);
    if (refusal) return refusal;
    startBattle(role, BattleType.club, npc(club.npc_id), club.id);
    return { role_id: role.id, npc_id: club.npc_id };
  },

  /** The player leaves the screen; the battle goes on. */
  m_club_exit_tos: () => ({}),
});
