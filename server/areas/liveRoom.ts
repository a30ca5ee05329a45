import { area, refuse } from '../area';
import { seatRegulars, tellHistory } from '../live/audience';
import { newRoom } from '../live/rooms';
import { row, textId } from '../tables';
import { dressesOf, vouchers } from './liveDress';
import { giftBoxOf, tellGiftBox } from './liveGifts';
import { offlineReportOf } from './liveIncome';
import { partiesOf } from './liveParties';
import { rankingsOf } from './liveRanking';
import { showsOf } from './liveShows';

declare module '../Role' {
  interface Role {
    /** Gathered towards the room's next level. */
    contribution: number;
  }
}

declare module '../deeds' {
  interface Deeds {
    /** The highest so far. */
    roomLevel: true;
  }
}

/** The player's own live room and its level. The other `live…` areas fill it with life. */
export default area({
  begin(role) {
    role.room = newRoom(role.id, role.sample ? 5 : 1);
    role.contribution = role.sample ? 1650 : 0;
    role.otherRooms = {};
    role.visiting = 0;
    role.isOnAir = false;
    role.reached('roomLevel', role.room.level);
    if (role.sample) seatRegulars(role, role.room);
  },

  enter(role) {
    role.visiting = 0;
    role.isOnAir = false;
  },

  m_live_login_tos(role) {
    const { room } = role;
    role.afterReply(() => tellHistory(role, room));
    return {
      live_level: room.level,
      contribute: role.contribution,
      offline: offlineReportOf(role),
      ...giftBoxOf(role),
      ...rankingsOf(role),
      ...dressesOf(role),
      ...partiesOf(role),
      ...showsOf(role),
    };
  },

  m_live_upgrade_tos(role) {
    const next = row('live_upgrade', role.room.level + 1);
    if (!next) return refuse('直播间已达到最高等级');
    if (role.base.level < next.level) return refuse('等级不足');
    if (role.power < next.power || role.contribution < next.contribute) return refuse('条件未达成');
    role.contribution -= next.contribute;
    role.room.level = next.id;
    role.reached('roomLevel', next.id);
    const [{ id: goods, count }] = role.give(vouchers);
    role.afterReply(() => tellGiftBox(role));
    const reason = { id: textId('直播间升级，获得{0}×{1}'), args: [{ goods }, count] };
    return { live_level: next.id, contribute: role.contribution, reason };
  },

  commands: {
    live_level(role, level: number) {
      if (!row('live_upgrade', level)) return false;
      role.room.level = level;
      role.reached('roomLevel', level);
      role.push('m_live_upgrade_toc', { succ: true, live_level: level, contribute: role.contribution });
      tellGiftBox(role);
      return true;
    },
  },
});
