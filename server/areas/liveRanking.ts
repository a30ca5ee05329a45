import { area, pairs, refuse } from '../area';
import { Chance } from '../Chance';
import { type Gifts, roomOf, settingPairs, somebody } from '../live/rooms';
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
    /** When the week began whose gifts lie in the rooms; 0: that of the role's last day. */
    giftWeek: number;
    /** The winners of the last week that was closed, and when it began. */
    lastWinners: { week: number; entries: (Entry & { gift_type: number })[] } | null;
    /** What the own room received in that week, by giver: others are closed after it. */
    lastGifts: { week: number; gifts: Record<number, Gifts> } | null;
  }
}

/** What a host has received, and from whom. */
interface Standing {
  host: number;
  count: number;
  /** Only what is shown needs them. */
  givers: () => { key: number; value: number }[];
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
function unseenGifts(host: Person, gift: number, time: number, began: number) {
  const luck = new Chance(began + 100 * host.role_id + gift);
  const inAWeek = (host.power * (0.5 + luck.next())) / (140 * Math.sqrt(row('live_gift', gift)?.contribute ?? 1));
  const count = Math.floor((inAWeek * (time - began + day)) / (week + day));
  const fan = () => {
    const { role_id } = luck.pick(people.filter(one => one !== host));
    return { key: luck.happens(0.85) ? role_id : 0, value: Math.ceil(count / 3) };
  };
  return { count, fan };
}

const weekOfGifts = ({ giftWeek, dayBegan }: Role) => giftWeek || weekOf(dayBegan);

/** What a player's room has received in a week. */
function giftsIn(player: Role, week: number): Record<number, Gifts> {
  if (weekOfGifts(player) === week) return player.room.gifts;
  return player.lastGifts?.week === week ? player.lastGifts.gifts : {};
}

function playerStanding(player: Role, gift: number, week: number): Standing {
  const gifts = giftsIn(player, week);
  let count = 0;
  for (const giver in gifts) count += gifts[giver][gift] ?? 0;
  const givers = () => pairs(gifts).map(({ key, value }) => ({ key, value: value[gift] ?? 0 }));
  return { host: player.id, count, givers };
}

/** What the player gave to the cast is forgotten when its week closes. */
function castStanding(role: Role, host: Person, gift: number, time: number, week: number): Standing {
  const { count, fan } = unseenGifts(host, gift, time, week);
  const given = (weekOfGifts(role) === week && roomOf(role, host.role_id)?.gifts[role.id]?.[gift]) || 0;
  return { host: host.role_id, count: count + given, givers: () => [fan(), { key: role.id, value: given }] };
}

/** The ranking at a time. */
function ranking(role: Role, type: number, time = role.now): Standing[] {
  const gift = rankedGifts[type];
  const week = weekOf(time);
  const cast = people.map(host => castStanding(role, host, gift, time, week));
  const players = playersBeside(role).map(player => playerStanding(player, gift, week));
  return [...cast, ...players]
    .filter(({ count }) => count)
    .sort((a, b) => b.count - a.count)
    .slice(0, places);
}

function entryOf(role: Role, { host, count, givers }: Standing) {
  const { name, ...receiver } = somebody(role, host)!;
  const [best] = givers().sort((a, b) => b.value - a.value);
  const supporter = best && somebody(role, best.key);
  return {
    recv_id: host,
    recv_name: name,
    recv_head: portraitOf(receiver) ?? '',
    recv_num: Math.min(count, mostCounted),
    give_id: supporter?.role_id ?? 0,
    give_name: supporter?.name ?? '',
    give_num: Math.min(best?.value ?? 0, mostCounted),
  };
}

const placeIn = (standings: Standing[], role: Role) => standings.findIndex(({ host }) => host === role.id) + 1;

const winners = (role: Role, time: number) =>
  types.flatMap(gift_type =>
    ranking(role, gift_type, time)
      .slice(0, 1)
      .map(standing => ({ ...entryOf(role, standing), gift_type })),
  );

function bestRank(role: Role, time = role.now) {
  const held = types.map(gift_type => ({ gift_type, rank_val: placeIn(ranking(role, gift_type, time), role) }));
  const [best] = held.filter(({ rank_val }) => rank_val).sort((a, b) => a.rank_val - b.rank_val);
  return best ?? { gift_type: 0, rank_val: 0 };
}

/** Only such a gift moves a host up. */
export const isRanked = (giftId: number) => Object.values(rankedGifts).includes(giftId);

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
function closeWeek(role: Role) {
  const began = weekOfGifts(role);
  const current = weekOf(role.now);
  if (began === current) return;
  const lastSecond = weekOf(began, 1) - 1;
  const { rank_val } = bestRank(role, lastSecond);
  const band = tables.live_gift_rank.find(({ rank_interval: [first, last] }) => first <= rank_val && rank_val <= last);
  if (band) sendLetter(role, '礼物周榜奖励', band.reward, [rank_val]);
  if (rank_val === 1) role.did('giftWeekWon');
  role.lastWinners = { week: began, entries: winners(role, lastSecond) };
  role.lastGifts = { week: began, gifts: role.room.gifts };
  role.giftWeek = current;
  for (const room of [role.room, ...Object.values(role.otherRooms)]) room.gifts = {};
}

/** The weekly rankings of rooms by the gifts that they receive. */
export default area({
  begin(role) {
    role.bestRank = { rank_val: 0, gift_type: 0 };
    role.giftWeek = 0;
    role.lastWinners = null;
    role.lastGifts = null;
  },

  dayOver: ({ players }) => players.forEach(closeWeek),

  newDay(role, before) {
    role.giftWeek ||= weekOf(before);
    closeWeek(role);
    if (weekOf(before) !== role.giftWeek) tellBestRank(role);
  },

  m_live_show_rank_tos(role, { gift_type }) {
    if (!types.includes(gift_type)) return refuse('条件未达成');
    const standings = ranking(role, gift_type);
    const { count } = playerStanding(role, rankedGifts[gift_type], weekOf(role.now));
    return {
      rank_datas: standings.map(standing => entryOf(role, standing)),
      recv_num: Math.min(count, mostCounted),
      rank_val: placeIn(standings, role),
      rank_over: weekOf(role.now, 1),
    };
  },

  m_live_last_rank_tos(role) {
    const { lastWinners, now } = role;
    return { datas: lastWinners?.week === weekOf(now, -1) ? lastWinners.entries : winners(role, weekOf(now) - 1) };
  },
});
