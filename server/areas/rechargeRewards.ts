import { Sex } from '../../src/Modules/Common/enums';
import { diamondsForADay, firstRechargeRow, manyDaysLev } from '../../src/Modules/Weal/enums';
import { area, refuse } from '../area';
import type { Role } from '../Role';
import { row, tables } from '../tables';
import { daysBetween } from '../time';
import { sendLetter } from './mail';

declare module '../Role' {
  interface Role {
    rechargeRewards: {
      first: boolean;
      /** Claimed rows of `pay_activity`. */
      tiers: number[];
      /** On which enough was paid, as yyyymmdd. */
      days: number[];
    };
  }
}

const oneDayLev = 1;

const tiersOf = (level: number) => tables.Charge.filter(({ lev }) => lev === level);
const reachedWith = (diamonds: number) => tiersOf(oneDayLev).filter(({ diamond }) => diamond <= diamonds);

function dateNumber(time: number) {
  const date = new Date(time * 1000);
  return date.getFullYear() * 10000 + (date.getMonth() + 1) * 100 + date.getDate();
}

/** The server's first week is 1. What is paid this week counts until it ends. */
const weekOf = (role: Role) => Math.floor(daysBetween(role.server.opened, role.now) / 7) + 1;

function account(role: Role) {
  const { first, tiers, days } = role.rechargeRewards;
  const data = {
    role_id: role.id,
    diamond: role.attr.total_pay,
    last_day_diamond: role.today('recharged'),
    last_open_week: weekOf(role),
    first_pay_reward_flag: Number(first),
    acc_pay_reward_flags: tiers,
    acc1day_lev: oneDayLev,
    acc1day_reward_flags: reachedWith(role.today('recharged')).map(({ pos }) => pos),
    acc3day_reward_flags: days.map(key => ({ key, value: 1 })),
  };
  return { succ: true, data };
}

const tell = (role: Role) => role.push('m_pay_get_info_toc', account(role));

/** No request claims the tiers of a day, or those of several days: they come by letter as soon as they are reached. */
function mailTiers(role: Role, before: number, after: number) {
  for (const { diamond, reward } of reachedWith(after)) {
    if (diamond > before) sendLetter(role, '单日累充奖励', reward, [diamond]);
  }
  if (before >= diamondsForADay || after < diamondsForADay) return;
  const count = role.rechargeRewards.days.push(dateNumber(role.now));
  const tier = tiersOf(manyDaysLev).find(({ pos }) => pos === count);
  if (tier) sendLetter(role, '多日累充奖励', tier.reward, [count]);
}

/** What paying brings besides diamonds: the first recharge, and the tiers of a day, of several days and of all time. */
export default area({
  begin(role) {
    role.rechargeRewards = { first: false, tiers: [], days: [] };
  },

  newDay: tell,

  onDeed(role, deed, diamonds) {
    if (deed !== 'recharged') return;
    mailTiers(role, role.today(deed) - diamonds, role.today(deed));
    tell(role);
  },

  m_pay_get_info_tos: account,

  m_pay_first_pay_tos(role) {
    if (!role.attr.total_pay) return refuse('条件未达成');
    if (role.rechargeRewards.first) return refuse('这份礼物已经领过了');
    role.rechargeRewards.first = true;
    const present = row('global', role.base.sex === Sex.man ? firstRechargeRow.man : firstRechargeRow.girl);
    return { awards: role.give(...(present?.global_any ?? [])) };
  },

  m_pay_gain_pay_tos(role, { pos }) {
    const { tiers } = role.rechargeRewards;
    const tier = row('pay_activity', pos, 'pos');
    if (!tier || role.attr.total_pay < tier.diamond) return refuse('条件未达成');
    if (tiers.includes(pos)) return refuse('这份礼物已经领过了');
    tiers.push(pos);
    role.afterReply(() => tell(role));
    return { awards: role.give(...(role.base.sex === Sex.man ? tier.reward_boy : tier.reward_girl)) };
  },
});
