import { GoodsType, Sex } from '../../src/Modules/Common/enums';
import { askingLevel, expPerPoint, superLevel, VipCard } from '../../src/Modules/Vip/cards';
import { area, refuse } from '../area';
import { personOf } from '../people';
import { otherPlayer } from '../players';
import type { Amount, Role } from '../Role';
import { row, tables } from '../tables';
import { daysBetween, hour } from '../time';
import { friendsOf } from './friends';
import { sendLetter } from './mail';

declare module '../Role' {
  interface Role {
    vip: { exp: number; card: number; askedAt: number; gaveAt: number };
  }
}

declare module '../deeds' {
  interface Deeds {
    /** By the row of `vip_card`, by the VIP level, and by the day since giving. */
    vipCard: number;
    vipPack: number;
    vipGiverReward: number;
    vipPresent: true;
  }
}

const askingPause = 2 * hour;
/** Seconds that a rich friend needs to see the player's plea. */
const answerTime = 30;
const goldPerLevel = 2000;

/** The row of the role's VIP level, with its daily limits. */
export const vipOf = (role: Role) => tables.vip.findLast(({ exp }) => exp <= role.vip.exp) ?? tables.vip[0];

const expOf = (level: number) => row('vip', level, 'level')?.exp ?? 0;
const isSuper = (role: Role) => vipOf(role).level >= superLevel;
const bits = (places: number[]) => places.reduce((all, place) => all | (1 << place), 0);

function record(role: Role) {
  const { exp, card, askedAt, gaveAt } = role.vip;
  return {
    vip_lv: vipOf(role).level,
    vip_exp: exp,
    vip_card: card,
    award_state: role.today('vipPresent') > 0,
    buy_state: bits(tables.vip.map(({ level }) => level).filter(level => role.total(`vipPack:${level}`))),
    next_ask_help_time: askedAt && askedAt + askingPause,
    give_time: gaveAt,
    get_give_state: bits(tables.vip_give.map(({ id }) => id).filter(day => role.total(`vipGiverReward:${day}`))),
  };
}

/** A card brings the experience of its level, on top of what is there: the trial card that of the first. */
function raise(role: Role, id: VipCard) {
  const { vip } = role;
  vip.exp += expOf(id === VipCard.Super ? superLevel : 1);
  vip.card = isSuper(role) ? VipCard.Super : VipCard.Trial;
  role.did(`vipCard:${id}`);
  const goods = row('vip_card', id)?.typeId;
  return goods ? [goods] : [];
}

/** The player may be away: the letter tells it in any case. */
function receivePresent(role: Role, from_id: number, name: string) {
  sendLetter(role, '{0}送你至尊VIP', raise(role, VipCard.Super), [name]);
  role.push('m_vip_recv_card_toc', { from_id, card_id: VipCard.Super, vip: record(role) });
}

/** Whoever pays holds a card, and the VIP screen then no longer offers the free one. The sample role has had it. */
function sendTrialCard(role: Role) {
  if (role.sample || role.total(`vipCard:${VipCard.Trial}`)) return;
  sendLetter(role, 'VIP体验卡已开通', raise(role, VipCard.Trial));
}

function claimPresent(role: Role): Amount[] {
  const { level } = vipOf(role);
  if (!level || role.today('vipPresent')) return [];
  role.did('vipPresent');
  return [[GoodsType.Gold, level * goldPerLevel]];
}

/** VIP levels, their packs, the cards, and super VIP as a present. */
export default area({
  begin(role) {
    role.vip = {
      exp: role.sample ? expOf(3) + 680 * expPerPoint : 0,
      card: role.sample ? VipCard.Trial : 0,
      askedAt: 0,
      gaveAt: 0,
    };
  },

  onDeed(role, deed, diamonds) {
    if (deed !== 'recharged') return;
    role.vip.exp += diamonds * expPerPoint;
    // Who pays for a level holds its card too.
    if (vipOf(role).level) role.vip.card = isSuper(role) ? VipCard.Super : VipCard.Trial;
    sendTrialCard(role);
    role.push('m_vip_info_toc', { succ: true, vip: record(role) });
  },

  unclaimed: role => [['VIP', claimPresent(role)]],

  tick(role) {
    const { askedAt } = role.vip;
    if (!askedAt || role.now < askedAt + answerTime || isSuper(role)) return;
    const giver = friendsOf(role).find(({ vip }) => vip >= superLevel);
    if (giver) receivePresent(role, giver.role_id, giver.name);
  },

  m_vip_info_tos: role => ({ vip: record(role) }),

  m_vip_get_tos(role) {
    if (!vipOf(role).level) return refuse('条件未达成');
    if (role.today('vipPresent')) return refuse('次数已用完');
    const awards = role.give(...claimPresent(role));
    return { vip: record(role), awards };
  },

  m_vip_buy_card_tos(role, { type }) {
    const card = row('vip_card', type);
    if (!card || type === VipCard.SecondTrial || isSuper(role)) return refuse('条件未达成');
    if (role.base.level < card.open_lv) return refuse('等级不足');
    if (role.total(`vipCard:${type}`)) return refuse('次数已用完');
    if (card.price && !role.pay([GoodsType.Diamond, card.price])) return refuse('货币不足');
    role.give(...raise(role, type));
    return { vip: record(role) };
  },

  m_vip_buy_award_tos(role, { id }) {
    const pack = row('vip', id, 'level');
    if (!pack || id < 1 || id > vipOf(role).level) return refuse('条件未达成');
    if (role.total(`vipPack:${id}`)) return refuse('次数已用完');
    if (!role.pay([GoodsType.Diamond, pack.buy_now])) return refuse('货币不足');
    role.did(`vipPack:${id}`);
    return { awards: role.give(...(role.base.sex === Sex.man ? pack.buy_award_boy : pack.buy_award_girl)) };
  },

  m_vip_ask_help_tos(role) {
    if (role.base.level < askingLevel) return refuse('等级不足');
    if (isSuper(role) || role.now < record(role).next_ask_help_time) return refuse('条件未达成');
    role.vip.askedAt = role.now;
    return { vip: record(role) };
  },

  m_vip_give_card_tos(role, { target_id }) {
    const card = row('vip_card', VipCard.Super);
    const player = otherPlayer(role, target_id);
    const friend = player ? { vip: vipOf(player).level, level: player.base.level } : personOf(target_id);
    const canReceive =
      role.friends.includes(target_id) && friend && friend.vip < superLevel && friend.level >= askingLevel;
    if (!card || !canReceive || !isSuper(role)) return refuse('条件未达成');
    if (role.vip.gaveAt) return refuse('次数已用完');
    if (!role.pay([GoodsType.Diamond, card.price])) return refuse('货币不足');
    role.vip.gaveAt = role.now;
    if (player) receivePresent(player, role.id, role.base.role_name);
    return { vip: record(role) };
  },

  m_vip_get_give_award_tos(role, { id }) {
    const { gaveAt } = role.vip;
    const present = row('vip_give', id);
    if (!present || !gaveAt || id > daysBetween(gaveAt, role.now) + 1) return refuse('条件未达成');
    if (role.total(`vipGiverReward:${id}`)) return refuse('次数已用完');
    role.did(`vipGiverReward:${id}`);
    return { vip: record(role), awards: role.give(...present.reward) };
  },
});
