/** Who stands on the two sides of a battle. */
import { getInstance } from '../../Common';
import { Global } from '../Common/Global';
import { ConfigManager } from '../Config/ConfigManager';
import { type m_battle_enter_toc, p_battle } from '../Net/Proto';

export const isOwn = ({ id }: { id: number }) => id === Global.role_id;

export const sidesOf = ({ object }: m_battle_enter_toc) => ({
  own: object.findLast(isOwn) ?? new p_battle(),
  enemy: object.findLast(side => !isOwn(side)) ?? new p_battle(),
});

/** A side without a name is no player. */
export const npcOf = ({ id, name }: p_battle) =>
  name ? null : getInstance(ConfigManager).GetConfigByIdAync('prestige_npc', id);

export const nameOf = (side: p_battle) => npcOf(side)?.name ?? side.name;
