/** Who stands on the two sides of a battle. */

import { set } from '../../engine';
import { Global } from '../Common/Global';
import { config } from '../Config/ConfigManager';
import { growth } from '../GrowSys/GrowSysManager';
import { type m_battle_enter_toc, p_battle } from '../Net/Proto';

export interface Sides {
  own: p_battle;
  enemy: p_battle;
}

export const isOwn = ({ id }: { id: number }) => id === Global.role_id;

export const sidesOf = ({ object }: m_battle_enter_toc): Sides => ({
  own: object.findLast(isOwn) ?? new p_battle(),
  enemy: object.findLast(side => !isOwn(side)) ?? new p_battle(),
});

/** The player against a row of `prestige_npc`, where no message tells of the two. */
export function sidesAgainst(npcId = 0, { role_score = 0, npc_score = 0 } = {}): Sides {
  const { fightPoint: power, curFashionId: fashion } = growth();
  const { role_id: id, role_name: name, role_base } = Global;
  const own = set(new p_battle(), { id, name, sex: role_base.sex, power, fashion, score: role_score });
  const enemy = set(new p_battle(), { id: npcId, score: npc_score });
  enemy.power = npcOf(enemy)?.power ?? 0;
  return { own, enemy };
}

/** A side without a name is no player. */
export const npcOf = ({ id, name }: p_battle) => (name ? null : config().GetConfigByIdAync('prestige_npc', id));

export const nameOf = (side: p_battle) => npcOf(side)?.name ?? side.name;
