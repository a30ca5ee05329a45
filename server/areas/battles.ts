import { set } from '../../src/engine';
import { type BattleType, battleLengthRow } from '../../src/Modules/Battle/enums';
import { area, refuse } from '../area';
import { decideBattle, type Move, startingScore } from '../contests/battle';
import { asSomebody, settingNumber } from '../live/rooms';
import type { Person } from '../people';
import type { Role } from '../Role';
import { row } from '../tables';

declare module '../Role' {
  interface Role {
    battle: Battle | null;
  }
}

declare module '../deeds' {
  interface Deeds {
    /** By `BattleType`. */
    battleFought: number;
    battleWon: number;
  }
}

/** One of the cast, another player, or `npc(id)`. */
type Rival = Pick<Person, 'role_id' | 'name' | 'sex' | 'power' | 'fashion'>;

export interface Battle {
  type: BattleType;
  /** What it is fought for, in the terms of who began it: a slot, a target, a club. */
  about: number;
  rival: Rival;
  /** Settled from the start. */
  isWon: boolean;
  /** Server time, like the seconds of the moves. */
  ends: number;
  /** After a new login, the result waits until the client listens. */
  resultFrom?: number;
  /** Those that the client has yet to hear of. */
  moves: Move[];
}

/** Seconds that a client needs before it listens: for the face-off and the screen's files, or for its login. */
const settling = 4;

/** With this many times the rival's power, a battle is so clear that it is shorter and has no final countdown. */
const clearOdds = 1.5;
const clearLength = 20;

/** A row of `prestige_npc`. The client knows such a rival by its empty name. */
export function npc(id: number, power = row('prestige_npc', id)?.power ?? 0): Rival {
  return { role_id: id, name: '', sex: 1, power, fashion: 0 };
}

/** A role fights one battle at a time. Ask before anything is paid. */
export const refuseSecondBattle = (role: Role) => role.battle && refuse('上一场比拼还没有结束');

/** In seconds. A full battle lasts one more, as the client's countdown may begin that late and must run out first. */
function lengthOf(powers: number[]) {
  const isClear = Math.max(...powers) >= clearOdds * Math.min(...powers);
  return isClear ? clearLength : settingNumber(battleLengthRow) / 1000 + 1;
}

/** For a request's handler: the battle follows the reply, and at its end the area's `afterBattle` of that type. */
export function startBattle(role: Role, type: BattleType, rival: Rival, about: number): Battle {
  if (role.battle) throw new Error('the role is in a battle already');
  const powers: [number, number] = [role.power, rival.power];
  const ends = role.now + lengthOf(powers);
  const course = decideBattle(powers, [role.now + settling, ends - 3], role.chance);
  const object = [asSomebody(role), rival].map(side => ({ ...side, id: side.role_id, score: startingScore }));
  role.battle = { type, about, rival, ends, ...course };
  role.afterReply(() => role.push('m_battle_enter_toc', { succ: true, type, param: about, object }));
  return role.battle;
}

function tell(role: Role, { rival }: Battle, { side, value, skill, buff }: Move) {
  const ids = [role.id, rival.role_id];
  if (skill) role.push('m_battle_skill_toc', { succ: true, id: ids[side], skill, value });
  else role.push('m_battle_score_toc', { succ: true, id: ids[side], value });
  if (buff) role.push('m_battle_buff_toc', { succ: true, id: ids[buff.side], buff: buff.id });
}

function finish(role: Role, battle: Battle) {
  role.battle = null;
  role.push('m_battle_exit_toc', { succ: true });
  role.did(`battleFought:${battle.type}`);
  if (battle.isWon) role.did(`battleWon:${battle.type}`);
  role.server.eachArea('afterBattle', area => area.afterBattle?.[battle.type]?.(role, battle));
}

/** Plays out the popularity battles of all features. */
export default area({
  begin(role) {
    role.battle = null;
  },

  /** Who logs in anew has no battle screen, and only learns the result. */
  enter({ battle, now }) {
    if (battle) set(battle, { moves: [], resultFrom: now + settling });
  },

  whileAwake(role) {
    const { battle, now } = role;
    if (!battle) return;
    const due = battle.moves.filter(({ second }) => second <= now);
    for (const move of battle.moves.splice(0, due.length)) tell(role, battle, move);
    if (now >= Math.max(battle.ends, battle.resultFrom ?? 0)) finish(role, battle);
  },
});
