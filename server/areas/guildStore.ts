import { GoodsType } from '../../src/Modules/Common/enums';
import { StoreAct } from '../../src/Modules/Guild/enums';
import { isOfficer } from '../../src/Modules/Guild/rights';
import { area, refuse } from '../area';
import { isWelcome, priceOf, storeOf } from '../guild/Store';
import { asMember, guildOf, jobOf } from '../guild/world';
import type { Role } from '../Role';
import { row } from '../tables';
import { lackOfRoom, tellPieces } from './equipment';

declare module '../Role' {
  interface Role {
    /** What its donations were worth, less what it has taken; in whichever guild. */
    storeScore: number;
  }
}

/** Null unless each id names one of them, and another. */
function pick<Piece extends { id: number }>(pieces: Piece[], ids: number[]) {
  const picked = pieces.filter(({ id }) => ids.includes(id));
  return ids.length && picked.length === ids.length ? picked : null;
}

function mayBeDonated({ cfg_id, bind, pos_id }: Role['equipment'][number]) {
  const kind = row('equip', cfg_id);
  return !bind && !pos_id && !!kind && isWelcome(kind);
}

const isGone = () => refuse('这件设备已经不在仓库里了');

export default area({
  begin(role) {
    role.storeScore = role.sample ? 150 : 0;
  },

  tick(role) {
    guildOf(role)?.store?.live();
  },

  m_guild_store_tos(role) {
    const guild = guildOf(role);
    if (!guild) return {};
    const { pieces, logs, destroysByItself } = storeOf(guild);
    return { score: role.storeScore, cond_state: Number(destroysByItself), list: pieces, log_list: logs };
  },

  m_guild_store_sell_tos: asMember((role, guild, { equip_list }) => {
    const gifts = pick(role.equipment, equip_list);
    if (!gifts?.every(mayBeDonated)) return refuse('这件设备不能捐献');
    if (!storeOf(guild).hasRoomFor(gifts.length)) return refuse('公会仓库放不下了');
    role.equipment = role.equipment.filter(piece => !gifts.includes(piece));
    role.storeScore += priceOf(gifts);
    tellPieces(role);
    storeOf(guild).add(role.id, gifts);
    return { new_score: role.storeScore };
  }),

  m_guild_store_buy_tos: asMember((role, guild, { equip_list }) => {
    const wanted = pick(storeOf(guild).pieces, equip_list);
    if (!wanted) return isGone();
    if (priceOf(wanted) > role.storeScore) return refuse('积分不够');
    const noRoom = lackOfRoom(role, [[GoodsType.Equip, 0, wanted.length]]);
    if (noRoom) return noRoom;
    role.storeScore -= priceOf(wanted);
    storeOf(guild).remove(role.id, wanted, StoreAct.Exchange);
    for (const piece of wanted) {
      const data = { ...piece, id: ++role.lastEquipment, bind: true, pos_id: 0 };
      role.equipment.push(data);
      role.push('m_equip_get_toc', { succ: true, data });
    }
    return { new_score: role.storeScore };
  }),

  m_guild_store_destory_tos: asMember((role, guild, { equip_list }) => {
    if (!isOfficer(jobOf(role))) return refuse('您的公会权限不足');
    const doomed = pick(storeOf(guild).pieces, equip_list);
    return doomed ? storeOf(guild).remove(role.id, doomed, StoreAct.Destroy) : isGone();
  }),

  /** The reply can't refuse: it tells how the switch stands. */
  m_guild_store_cond_tos(role, { cond_state }) {
    const guild = guildOf(role);
    if (guild && isOfficer(jobOf(role))) storeOf(guild).destroyByItself(cond_state === 1);
    return { cond_state: guild?.store?.destroysByItself ? 1 : 0 };
  },
});
