import { GoodsType } from '../../src/Modules/Common/enums';
import { PartyType } from '../../src/Modules/WebCast/enums';
import { area, granted, pairs, refuse } from '../area';
import { levelRow, roomAround } from '../live/rooms';
import type { Role } from '../Role';
import { Presence } from '../Session';
import { hour, minute, takePeriods } from '../time';
import { boostWithin, withBonus } from './boosts';

declare module '../Role' {
  interface Role {
    /** Up to when the room's income is accounted for; 0 before the role first plays. */
    incomeTime: number;
    /** What waits in the offline report: seconds, and amounts by goods type. */
    timeAway: number;
    incomeAway: Record<number, number>;
  }
}

/** A shorter absence is paid as if the player had stayed. */
const leastAbsence = minute;
/** The report of the income names it. */
const longestAbsence = 8 * hour;
/** Little experience: levels are to be played for. */
const sharesWhileAway: Record<number, number> = { [GoodsType.Gold]: 0.25, [GoodsType.Exp]: 0.05 };

/** How many times the income is paid in addition: 1 doubles it, for the host of a fire-power party and for guests. */
const bonusOf = (role: Role) =>
  [role.room, roomAround(role)].some(({ party }) => party?.type === PartyType.firePower && role.now < party.time)
    ? 1
    : 0;

const bonusMessage = (role: Role) => ({
  succ: true,
  role_id: role.id,
  data: [GoodsType.Exp, GoodsType.Gold].map(key => ({ key, value: bonusOf(role) })),
});

export const offlineReportOf = (role: Role) => ({
  time: role.timeAway,
  award: pairs(role.incomeAway).map(({ key, value }) => ({ type: key, id: key, count: value })),
});

/** Takes the income periods that have passed, but no more than fit into `most` seconds. */
function periodsDue(role: Role, most: number) {
  const { cd } = levelRow(role.room);
  return Math.min(takePeriods(role, 'incomeTime', cd, role.now), Math.floor(most / cd));
}

const wasAway = ({ now, incomeTime }: Role) => now - incomeTime >= leastAbsence;

/** Ends an absence, of which no more than `most` seconds are paid. */
function endAbsence(role: Role, most: number) {
  const { cd, rewards } = levelRow(role.room);
  const since = role.incomeTime;
  const seconds = cd * periodsDue(role, most);
  const earned = rewards.map(([type, amount]) => {
    const periods = (seconds + boostWithin(role, type, since, since + seconds)) / cd;
    return [type, Math.floor(amount * periods * sharesWhileAway[type])];
  });
  return { seconds, earned };
}

/** What the live room earns, wherever the player is in the game, and less while they are away. */
export default area({
  begin(role) {
    role.incomeTime = role.timeAway = 0;
    role.incomeAway = {};
  },

  enter(role) {
    role.incomeTime ||= role.now;
    if (!wasAway(role)) return;
    const { seconds, earned } = endAbsence(role, longestAbsence - role.timeAway);
    role.timeAway += seconds;
    for (const [type, amount] of earned) role.incomeAway[type] = (role.incomeAway[type] ?? 0) + amount;
  },

  tick(role) {
    role.pushNews('m_buff_effect_toc', bonusMessage(role));
    if (role.presence === Presence.asleep) return;
    // The phone has slept, or the link was lost for a while.
    if (wasAway(role)) role.give(...endAbsence(role, longestAbsence).earned);
    const times = periodsDue(role, longestAbsence) * (1 + bonusOf(role));
    if (!times) return;
    role.give(...levelRow(role.room).rewards.map(([type, amount]) => [type, withBonus(role, type, amount * times)]));
  },

  m_buff_effect_tos: bonusMessage,

  m_live_offline_award_tos(role) {
    const awards = pairs(role.incomeAway).map(({ key, value }) => [key, value]);
    if (!awards.length) return refuse('没有可领取的离线收益');
    role.timeAway = 0;
    role.incomeAway = {};
    role.give(...awards);
    return granted;
  },
});
