import { set } from '../../src/engine';
import { BattleType } from '../../src/Modules/Battle/enums';
import { SlotAward, slotSettings } from '../../src/Modules/Billboard/enums';
import { area, refuse } from '../area';
import { holderOf, type Slot, slotHeldBy, slotOf, slotsOf, tenure, yieldOf } from '../contests/slots';
import { settingNumber } from '../live/rooms';
import { people } from '../people';
import { playerOf, playersIn } from '../players';
import type { Amount, Role } from '../Role';
import type { Realm } from '../realms';
import { Presence } from '../Session';
import { opensAt, row, tables } from '../tables';
import { hour, minute, takePeriods } from '../time';
import { type Battle, npc, refuseSecondBattle, startBattle } from './battles';

declare module '../Role' {
  interface Role {
    slotCards: number;
    /** Up to when returning cards have been added. */
    slotCardsTime: number;
    /** What slots had yielded when they were lost or left. */
    slotAwards: PastSlot[];
    lastSlotAward: number;
    /** By slot: who held it when the player last opened it. Only against them is a card spent. */
    slotHoldersSeen: Record<number, number>;
  }
}

declare module './battles' {
  interface Battle {
    /** What the contest for a slot has brought, nothing when it is lost. Missing until it is over. */
    award?: ReturnType<Role['give']>;
  }
}

interface PastSlot {
  area_id: number;
  index: number;
  type: SlotAward.lost | SlotAward.left;
  time: number;
  /** Of who took it. */
  name: string;
  awards: Amount[];
}

const mostCards = settingNumber(slotSettings.mostCards);
const cardReturnTime = 30 * minute;
/** The part of the yield that has piled up which goes to whoever takes the slot. */
const lootShare = 0.2;
/** One message has room for about 1,000 past yields. The older ones show once these are claimed. */
const mostListed = 300;
/** The rows of `prestige_npc` from here on guard the vacant slots, in the order of their table. */
const firstGuard = 31;
const openLevel = opensAt('Billboard');

const listed = (awards: Amount[]) => awards.map(([type, count]) => ({ type, id: type, count }));

function posterOf(realm: Realm, slot: Slot) {
  return { ...holderOf(realm, slot), area_id: slot.row.id, protect: slot.protect, battle: slot.battle };
}

/**
 * Everybody sees it at once. The whole page goes out, as the city's billboard only follows that. A client that is just
 * coming in doesn't listen yet, and will ask.
 */
function announce(realm: Realm, { row: { page } }: Slot) {
  const data = slotsOf(realm).flatMap(slot => (slot.row.page === page ? [posterOf(realm, slot)] : []));
  const listeners = playersIn(realm).filter(({ presence }) => presence !== Presence.entered);
  realm.server.pushAll(listeners, 'm_occupy_list_toc', { succ: true, data });
}

function addCards(role: Role, count: number) {
  role.slotCards += count;
  role.push('m_occupy_login_toc', { succ: true, energy: role.slotCards });
}

function keepAward(role: Role, past: Omit<PastSlot, 'index'>) {
  role.slotAwards.unshift({ ...past, index: ++role.lastSlotAward });
}

/** Gives the slot to somebody else. A role that loses it keeps most of its yield. */
export function handOver(realm: Realm, slot: Slot, { role_id, name }: Taker, time = realm.server.now) {
  const loser = playerOf(realm.server, slot.holder);
  const awards = yieldOf(slot, time, 1 - lootShare);
  if (loser) keepAward(loser, { area_id: slot.row.id, type: SlotAward.lost, time, name, awards });
  set(slot, tenure(role_id, time));
  announce(realm, slot);
}

interface Taker {
  role_id: number;
  name: string;
}

/** Nobody holds two. */
function leaveSlot(role: Role, time: number) {
  const slot = slotHeldBy(role, role.id);
  if (!slot) return;
  keepAward(role, { area_id: slot.row.id, type: SlotAward.left, time, name: '', awards: yieldOf(slot, time) });
  set(slot, tenure(0, time));
  announce(role, slot);
}

function settle(role: Role, battle: Battle) {
  const { about, rival, isWon, ends } = battle;
  const slot = slotOf(role, about);
  battle.award = [];
  if (!slot || !isWon) return;
  // Another player may have begun a contest in the very second in which this one ended.
  if (slot.holder && slot.holder !== rival.role_id) return;
  const [[gold, loot]] = yieldOf(slot, ends, lootShare);
  battle.award = role.give([gold, loot + slot.row.rewards[0][1]]);
  leaveSlot(role, ends);
  handOver(role, slot, { role_id: role.id, name: role.base.role_name }, ends);
}

/** A contest ends at its own time, also while the player is away. The result waits for the return. */
function settleContests(realm: Realm) {
  const { server } = realm;
  const due = playersIn(realm).flatMap(({ id, battle }) =>
    battle?.type === BattleType.slot && !battle.award && battle.ends <= server.now ? [{ id, battle }] : [],
  );
  // Whoever wins a slot leaves the last one, which another contest may have been about.
  for (const { id, battle } of due.sort((a, b) => a.battle.ends - b.battle.ends)) {
    const role = playerOf(server, id);
    if (role) settle(role, battle);
  }
}

function tellResult(role: Role, { about: area_id, award = [] }: Battle) {
  role.push('m_occupy_result_toc', { succ: true, area_id, type: award.length > 0, award });
}

/** After some hours a slot goes to the weakest of the cast who is stronger than its holder, and has none. */
function sufferTakeOver(role: Role) {
  const { now } = role;
  const slot = slotHeldBy(role, role.id);
  if (!slot || now < slot.threatened || now < slot.battle) return;
  const { power } = role;
  const stronger = people.filter(one => one.power > power && !slotHeldBy(role, one.role_id));
  const [taker] = stronger.sort((a, b) => a.power - b.power);
  if (taker) handOver(role, slot, taker, slot.threatened);
  else slot.threatened = now + hour;
}

function whyNotContest(role: Role, slot: Slot) {
  if (role.base.level < openLevel) return refuse('等级不足');
  if (slot.holder === role.id) return refuse('你已经占领了这个推荐位');
  if (role.slotHoldersSeen[slot.row.id] !== slot.holder) return refuse('推荐位已易主，请重新查看');
  if (slot.battle > role.now) return refuse('正在争夺中');
  if (slot.protect > role.now) return refuse('正在保护时间内');
  return role.slotCards < slot.row.consume ? refuse('推荐卡不足') : refuseSecondBattle(role);
}

function claimHeld(role: Role) {
  const slot = slotHeldBy(role, role.id);
  if (!slot) return refuse('推荐位已易主，请重新查看');
  if (slot.battle > role.now) return refuse('争夺中不可领取');
  const awards = yieldOf(slot, role.now);
  if (!takePeriods(slot, 'claimed', slot.row.cd, role.now)) return refuse('请稍后再来领取');
  return { data: role.give(...awards) };
}

function claimPast(role: Role, isWanted: (past: PastSlot) => boolean) {
  const sums = new Map<number, number>();
  for (const [type, count] of role.slotAwards.filter(isWanted).flatMap(({ awards }) => awards)) {
    sums.set(type, (sums.get(type) ?? 0) + count);
  }
  if (!sums.size) return refuse('当前没有奖励可领取');
  role.slotAwards = role.slotAwards.filter(past => !isWanted(past));
  return { data: role.give(...sums) };
}

/** The sample role lost one slot this morning, and has held another for a while. */
function giveSampleSlots(role: Role) {
  const { now } = role;
  const awards = [[2, 86_400]];
  keepAward(role, { area_id: 201, type: SlotAward.lost, time: now - 7 * hour, name: '林深见鹿', awards });
  const slot = slotOf(role, 203);
  if (slot && !slot.holder) set(slot, tenure(role.id, now - 47 * minute));
}

/** Recommendation slots: they yield while they are held, and change hands in battles. */
export default area({
  begin(role) {
    role.slotCards = role.sample ? 5 : mostCards;
    role.slotCardsTime = role.now;
    role.slotAwards = [];
    role.lastSlotAward = 0;
    role.slotHoldersSeen = {};
    if (role.sample) giveSampleSlots(role);
  },

  eachSecond: settleContests,

  tick(role) {
    const returned = Math.min(takePeriods(role, 'slotCardsTime', cardReturnTime, role.now), mostCards - role.slotCards);
    if (returned > 0) addCards(role, returned);
    sufferTakeOver(role);
  },

  afterBattle: { [BattleType.slot]: tellResult },

  m_occupy_login_tos: role => ({ energy: role.slotCards }),

  m_occupy_list_tos: (role, { data }) => ({
    data: slotsOf(role).flatMap(slot => (data.includes(slot.row.id) ? [posterOf(role, slot)] : [])),
  }),

  m_occupy_info_tos(role, { area_id }) {
    const slot = slotOf(role, area_id);
    if (!slot) return refuse('推荐位不存在');
    role.slotHoldersSeen[area_id] = slot.holder;
    const product = listed(yieldOf(slot, role.now));
    return { data: { ...posterOf(role, slot), capture: slot.capture, product } };
  },

  m_occupy_award_tos(role) {
    const slot = slotHeldBy(role, role.id);
    const held = slot
      ? [{ area_id: slot.row.id, type: SlotAward.held, time: slot.capture, awards: yieldOf(slot, role.now) }]
      : [];
    return {
      data: [...held, ...role.slotAwards.slice(0, mostListed)].map(({ awards, ...entry }) => ({
        ...entry,
        item: listed(awards),
      })),
    };
  },

  m_occupy_pick_tos(role, { type, index }) {
    if (type === SlotAward.held) return claimHeld(role);
    return claimPast(role, past => type === SlotAward.allPast || (past.type === type && past.index === index));
  },

  m_occupy_energy_tos(role) {
    const [price] = row('global', slotSettings.cardPrice)?.global_any ?? [];
    if (role.slotCards >= mostCards) return refuse('推荐卡已达上限');
    if (!role.payOrTopUp(price)) return refuse('货币不足');
    return { energy: ++role.slotCards };
  },

  m_occupy_start_tos(role, { area_id }) {
    const slot = slotOf(role, area_id);
    if (!slot) return refuse('推荐位不存在');
    const refusal = whyNotContest(role, slot);
    if (refusal) return refusal;
    const rival = holderOf(role, slot) ?? npc(firstGuard + tables.billboard.indexOf(slot.row), slot.row.power);
    role.slotCards -= slot.row.consume;
    slot.battle = startBattle(role, BattleType.slot, rival, area_id).ends;
    announce(role, slot);
    return { energy: role.slotCards };
  },
});
