import { area, pairs, refuse } from '../area';
import { Chance } from '../Chance';
import { asSomebody, type Gifts, roomOf, type Somebody, settingPairs, somebody } from '../live/rooms';
import { type Person, people, portraitOf } from '../people';
import { playersBeside } from '../players';
import type { Role } from '../Role';
import { row, tables } from '../tables';
import { day, midnight } from '../time';
import { sendLetter } from './mail';

declare module '../Role' {
  interface Role {
    /** As the client knows it. */
    bestRank: { rank_val: number; gift_type: number };
    /** The winners of the last week in which the role played, and when that week began. */
    lastWinners: { week: number; entries: (Entry & { gift_type: number })[] } | null;
    /** What the own room received in that week, by giver: others may close it later. */
    lastGifts: { week: number; gifts: Record<number, Gifts> } | null;
  }
}

type Entry = ReturnType<typeof entryOf>;

/** The gift that each type of ranking counts. */
const rankedGifts = settingPairs(241);
const types = pairs(rankedGifts).map(({ key }) => key);
const places = 50;
const week = 7 * day;
/** What a message can hold. */
const mostCounted = 32767;

/** Weeks begin on Monday. */
const weekOf = (time: number, weeksLater = 0) =>
  midnight(time, 7 * weeksLater - ((new Date(time * 1000).getDay() + 6) % 7));

/** What a host of the cast has received from viewers whom the player never sees. It grows as the week goes by. */
function unseenGifts(host: Person, gift: number, time: number) {
  const began = weekOf(time);
  const luck = new Chance(began + 100 * host.role_id + gift);
  const inAWeek = (host.power * (0.5 + luck.next())) / (140 * Math.sqrt(row('live_gift', gift)?.contribute ?? 1));
  const count = Math.floor((inAWeek * (time - began + day)) / (week + day));
  const fan = luck.pick(people.filter(one => one !== host));
  return { count, fan: { key: luck.happens(0.85) ? fan.role_id : 0, value: Math.ceil(count / 3) } };
}

function entryOf(role: Role, host: Somebody, givers: { key: number; value: number }[], count: number) {
  const [best] = givers.sort((a, b) => b.value - a.value);
  const supporter = best && somebody(role, best.key);
  return {
    recv_id: host.role_id,
    recv_name: host.name,
    recv_head: portraitOf(host) ?? '',
    recv_num: Math.min(count, mostCounted),
    give_id: supporter?.role_id ?? 0,
    give_name: supporter?.name ?? '',
    give_num: Math.min(best?.value ?? 0, mostCounted),
  };
}

/** What a player's room has received in the week of that time. */
function giftsIn({ room, dayBegan, lastGifts }: Role, time: number): Record<number, Gifts> {
  const week = weekOf(time);
  if (weekOf(dayBegan) === week) return room.gifts;
  return lastGifts?.week === week ? lastGifts.gifts : {};
}

function playerEntry(player: Role, gift: number, time: number): Entry {
  const givers = pairs(giftsIn(player, time)).map(({ key, value }) => ({ key, value: value[gift] ?? 0 }));
  const count = givers.reduce((sum, { value }) => sum + value, 0);
  return entryOf(player, asSomebody(player), givers, count);
}

function castEntry(role: Role, host: Person, gift: number, time: number, isOpen: boolean): Entry {
  const { count, fan } = unseenGifts(host, gift, time);
  const given = (isOpen && roomOf(role, host.role_id)?.gifts[role.id]?.[gift]) || 0;
  return entryOf(role, host, [fan, { key: role.id, value: given }], count + given);
}

/** The ranking at a time. What the player gave to the cast is forgotten when its week closes. */
function ranking(role: Role, type: number, time = role.now, isOpen = true): Entry[] {
  const gift = rankedGifts[type];
  const cast = people.map(host => castEntry(role, host, gift, time, isOpen));
  const players = playersBeside(role).map(player => playerEntry(player, gift, time));
  return [...cast, ...players]
    .filter(({ recv_num }) => recv_num)
    .sort((a, b) => b.recv_num - a.recv_num)
    .slice(0, places);
}

const placeIn = (entries: Entry[], role: Role) => entries.findIndex(({ recv_id }) => recv_id === role.id) + 1;

const winners = (role: Role, time: number, isOpen: boolean) =>
  types.flatMap(gift_type =>
    ranking(role, gift_type, time, isOpen)
      .slice(0, 1)
      .map(entry => ({ ...entry, gift_type })),
  );

function bestRank(role: Role, time = role.now) {
  const held = types.map(gift_type => ({ gift_type, rank_val: placeIn(ranking(role, gift_type, time), role) }));
  const [best] = held.filter(({ rank_val }) => rank_val).sort((a, b) => a.rank_val - b.rank_val);
  return best ?? { gift_type: 0, rank_val: 0 };
}

export function tellBestRank(role: Role) {
  const best = bestRank(role);
  if (best.rank_val === role.bestRank.rank_val && best.gift_type === role.bestRank.gift_type) return;
  role.bestRank = best;
  role.push('m_live_best_rank_toc', { succ: true, ...best });
}

export function rankingsOf(role: Role) {
  role.bestRank = bestRank(role);
  return { rank_types: types, best_rank: role.bestRank.rank_val, best_type: role.bestRank.gift_type };
}

/** The best of the player's places is paid. */
function closeWeek(role: Role, began: number) {
  const lastSecond = weekOf(began, 1) - 1;
  role.lastGifts = { week: began, gifts: role.room.gifts };
  const { rank_val } = bestRank(role, lastSecond);
  const band = tables.live_gift_rank.find(({ rank_interval: [first, last] }) => first <= rank_val && rank_val <= last);
  if (band) sendLetter(role, '礼物周榜奖励', band.reward, [rank_val]);
  if (rank_val === 1) role.did('giftWeekWon');
  role.lastWinners = { week: began, entries: winners(role, lastSecond, true) };
  for (const room of [role.room, ...Object.values(role.otherRooms)]) room.gifts = {};
  tellBestRank(role);
}

/** The weekly rankings of rooms by the gifts that they receive. */
export default area({
  begin(role) {
    role.bestRank = { rank_val: 0, gift_type: 0 };
    role.lastWinners = null;
    role.lastGifts = null;
  },

  newDay(role, before) {
    if (weekOf(before) < weekOf(role.now)) closeWeek(role, weekOf(before));
  },

  m_live_show_rank_tos(role, { gift_type }) {
    if (!types.includes(gift_type)) return refuse('条件未达成');
    const rank_datas = ranking(role, gift_type);
    const { recv_num } = playerEntry(role, rankedGifts[gift_type], role.now);
    return { rank_datas, recv_num, rank_val: placeIn(rank_datas, role), rank_over: weekOf(role.now, 1) };
  },

  m_live_last_rank_tos(role) {
    const { lastWinners, now } = role;
    return {
      datas: lastWinners?.week === weekOf(now, -1) ? lastWinners.entries : winners(role, weekOf(now) - 1, false),
    };
  },
});
