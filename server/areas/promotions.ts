import { BattleType } from '../../src/Modules/Battle/enums';
import { area, refuse } from '../area';
import type { Role } from '../Role';
import { opensAt, row } from '../tables';
import { type Battle, npc, refuseSecondBattle, startBattle } from './battles';

const openLevel = opensAt('Icon_Renown');

const titleOf = (role: Role, ahead = 0) => row('prestige', (role.base.prestige ?? 0) + ahead, 'prestige');

function endTest(role: Role, { isWon }: Battle) {
  const next = titleOf(role, 1);
  if (isWon && next) {
    role.base.prestige = next.prestige;
    role.give(...next.reward);
  }
  role.push('m_prestige_result_toc', { succ: true, level: role.base.prestige });
}

/** Titles: each is earned in a battle against its examiner, for a fee of badges. */
export default area({
  /** The sample role passes its next test. It can pay for the one after, too, for which it is too weak. */
  begin(role) {
    if (role.sample) role.give(...(titleOf(role, 1)?.goods_list ?? []));
  },

  attributes: role => titleOf(role)?.effects ?? [],

  afterBattle: { [BattleType.promotion]: endTest },

  m_prestige_start_tos(role) {
    const next = titleOf(role, 1);
    if (!next) return refuse('已经是最高段位了');
    if (role.base.level < openLevel) return refuse('等级不足');
    const refusal = refuseSecondBattle(role);
    if (refusal) return refusal;
    if (!role.pay(...(titleOf(role)?.goods_list ?? []))) return refuse('材料不足');
    startBattle(role, BattleType.promotion, npc(next.npc_id), next.prestige);
    return { role_id: role.id, npc_id: next.npc_id };
  },

  /** The player leaves the screen; the test goes on. */
  m_prestige_exit_tos: () => ({}),
});
