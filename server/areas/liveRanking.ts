import { area, pairs, refuse } from '../area';
import { Chance } from '../Chance';
import { type Gifts, settingPairs, somebody } from '../live/rooms';
import { type Person, people, personOf, portraitOf } from '../people';
import { listenersIn, playersIn } from '../players';
import type { Role } from '../Role';
import type { Realm } from '../realms';
import { row, tables } from '../tables';
import { day, midnight, monday } from '../time';
import { sendLetter } from './mail';

declare module '../Role' {
  interface Role {
    /** As the client knows it. */
    bestRank: { rank_val: number; gift_type: number };
    /** When the week began whose gifts lie in the rooms; 0 in older files: that of the role's last day. */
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
  entry?: Entry;
}

/** All hosts of a realm by what they have received up to a time, the best first, by the type of the ranking. */
interface Standings {
  time: number;
  week: number;
  byType: Record<number, Standing[]>;
}

type Entry = ReturnType<typeof describe>;

/** The gift that each type of ranking counts. */
const rankedGifts = settingPairs(241);
const types = pairs(rankedGifts).map(({ key }) => key);
const places = 50;
const week = 7 * day;
/** What a message can hold. */
const mostCounted = 32767;

const nextMonday = (time: number) => midnight(monday(time), 7);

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

const weekOfGifts = ({ giftWeek, dayBegan }: Role) => giftWeek || monday(dayBegan);

/** What a player's room has received in a week. */
function giftsIn(player: Role, week: number): Record<number, Gifts> {
  if (weekOfGifts(player) === week) return player.room.gifts;
  return player.lastGifts?.week === week ? player.lastGifts.gifts : {};
}

/** By the type of the ranking. */
function playerStandings(player: Role, week: number): Record<number, Standing> {
  const gifts = giftsIn(player, week);
  const all = Object.values(gifts);
  const standingFor = (gift: number): Standing => {
    let count = 0;
    for (const given of all) count += given[gift] ?? 0;
    const givers = () => pairs(gifts).map(({ key, value }) => ({ key, value: value[gift] ?? 0 }));
    return { host: player.id, count, givers };
  };
  return Object.fromEntries(pairs(rankedGifts).map(({ key, value }) => [key, standingFor(value)]));
}

/** With what a player has given, of which no other player knows. */
function castStanding(host: Person, gift: number, { time, week }: Standings, giver = 0, given = 0): Standing {
  const { count, fan } = unseenGifts(host, gift, time, week);
  return { host: host.role_id, count: count + given, givers: () => [fan(), { key: giver, value: given }] };
}

const inOrder = (standings: Standing[]) => standings.filter(({ count }) => count).sort((a, b) => b.count - a.count);

function standingsAt(realm: Realm, time = realm.server.now): Standings {
  const standings: Standings = { time, week: monday(time), byType: {} };
  const players = playersIn(realm).map(player => playerStandings(player, standings.week));
  for (const { key: type, value: gift } of pairs(rankedGifts)) {
    standings.byType[type] = inOrder([
      ...people.map(host => castStanding(host, gift, standings)),
      ...players.map(player => player[type]),
    ]);
  }
  return standings;
}

/** What a player has given to the cast is forgotten when its week closes. */
function helpedBy(role: Role, gift: number, standings: Standings): Standing[] {
  if (weekOfGifts(role) !== standings.week) return [];
  return Object.values(role.otherRooms).flatMap(({ host, gifts }) => {
    const given = gifts[role.id]?.[gift];
    const person = given && personOf(host);
    return person ? [castStanding(person, gift, standings, role.id, given)] : [];
  });
}

/** The first places of each type, as a player sees them. */
const rankingsFor = (role: Role, standings: Standings) =>
  pairs(rankedGifts).map(({ key: type, value: gift }) => {
    const all = standings.byType[type];
    const helped = helpedBy(role, gift, standings);
    if (!helped.length) return { type, ranked: all.slice(0, places) };
    const others = all.slice(0, places + helped.length).filter(({ host }) => !helped.some(one => one.host === host));
    return { type, ranked: inOrder([...helped, ...others]).slice(0, places) };
  });

type Rankings = ReturnType<typeof rankingsFor>;

function describe(role: Role, { host, count, givers }: Standing) {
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

function entryOf(role: Role, standing: Standing): Entry {
  standing.entry ??= describe(role, standing);
  return standing.entry;
}

const placeIn = (ranked: Standing[], role: Role) => ranked.findIndex(({ host }) => host === role.id) + 1;

const winners = (role: Role, rankings: Rankings) =>
  rankings.flatMap(({ type, ranked: [first] }) => (first ? [{ ...entryOf(role, first), gift_type: type }] : []));

function bestRank(role: Role, rankings: Rankings) {
  const held = rankings.map(({ type, ranked }) => ({ gift_type: type, rank_val: placeIn(ranked, role) }));
  const [best] = held.filter(({ rank_val }) => rank_val).sort((a, b) => a.rank_val - b.rank_val);
  return best ?? { gift_type: 0, rank_val: 0 };
}

export function rankingsOf(role: Role) {
  role.bestRank = bestRank(role, rankingsFor(role, standingsAt(role)));
  return { rank_types: types, best_rank: role.bestRank.rank_val, best_type: role.bestRank.gift_type };
}

/** The best of the player's places is paid. */
function closeWeek(role: Role, last: Standings, current: number) {
  const rankings = rankingsFor(role, last);
  const { rank_val } = bestRank(role, rankings);
  const band = tables.live_gift_rank.find(({ rank_interval: [first, last] }) => first <= rank_val && rank_val <= last);
  if (band) sendLetter(role, '礼物周榜奖励', band.reward, [rank_val]);
  if (rank_val === 1) role.did('giftWeekWon');
  role.lastWinners = { week: last.week, entries: winners(role, rankings) };
  role.lastGifts = { week: last.week, gifts: role.room.gifts };
  role.giftWeek = current;
  for (const room of [role.room, ...Object.values(role.otherRooms)]) room.gifts = {};
}

/** The weekly rankings of rooms by the gifts that they receive. */
export default area({
  begin(role) {
    role.bestRank = { rank_val: 0, gift_type: 0 };
    role.giftWeek = monday(role.now);
    role.lastWinners = null;
    role.lastGifts = null;
  },

  dayOver({ players, now }) {
    const current = monday(now);
    const ends = new Map<string, Standings>();
    for (const role of players) {
      const began = weekOfGifts(role);
      if (began === current) continue;
      const key = `${role.serverId} ${began}`;
      const last = ends.get(key) ?? standingsAt(role, nextMonday(began) - 1);
      ends.set(key, last);
      closeWeek(role, last, current);
    }
  },

  eachSecond(realm) {
    const listeners = listenersIn(realm);
    if (!listeners.length) return;
    const standings = standingsAt(realm);
    for (const role of listeners) {
      const { rank_val, gift_type } = bestRank(role, rankingsFor(role, standings));
      if (rank_val === role.bestRank.rank_val && gift_type === role.bestRank.gift_type) continue;
      role.bestRank = { rank_val, gift_type };
      role.push('m_live_best_rank_toc', { succ: true, rank_val, gift_type });
    }
  },

  m_live_show_rank_tos(role, { gift_type }) {
    if (!types.includes(gift_type)) return refuse('条件未达成');
    const { ranked = [] } = rankingsFor(role, standingsAt(role)).find(({ type }) => type === gift_type) ?? {};
    const { count } = playerStandings(role, monday(role.now))[gift_type];
    return {
      rank_datas: ranked.map(standing => entryOf(role, standing)),
      recv_num: Math.min(count, mostCounted),
      rank_val: placeIn(ranked, role),
      rank_over: nextMonday(role.now),
    };
  },

  m_live_last_rank_tos(role) {
    const { lastWinners, now } = role;
    const lastSecond = monday(now) - 1;
    const isKnown = lastWinners?.week === monday(lastSecond);
    return { datas: isKnown ? lastWinners.entries : winners(role, rankingsFor(role, standingsAt(role, lastSecond))) };
  },
});
