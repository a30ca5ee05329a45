/** What a second of the game costs the server when many play, and how long their requests wait. */
import type { Request } from '../server/area';
import { GameServer } from '../server/GameServer';
import { admit, allGuilds } from '../server/guild/world';
import { people } from '../server/people';
import type { Role } from '../server/Role';
import { day, monday } from '../server/time';
import { ChatMsgType, GoodsType } from '../src/Modules/Common/enums';
import { FriendList } from '../src/Modules/Friend/enums';
import { RankId } from '../src/Modules/Rank/enums';
import { GiftSource } from '../src/Modules/WebCast/enums';
import { range } from '../tables/make';
import { BareClient, wait } from '../tests/server/client';
import { processorTime } from '../tools/bench/slowness';
import { median, row } from '../tools/bench/table';

/**
 * One id serves as the prop put into the bag and as the gift sent from it, so the stock given on
 * entry is what the gift requests draw on.
 */
const rose = 3002;
/**
 * There are 13 turns, so 40 seconds take a player through the whole list three times and one step
 * more.
 */
const seconds = 40;

/** What a player does in turn, a request a second; `mate` is another player. */
const turns: [Request, (role: Role, mate: Role) => object][] = [
  ['m_live_give_rank_tos', ({ id }) => ({ role_id: id })],
  ['m_friend_list_tos', () => ({ index: FriendList.Friends })],
  ['m_live_enter_tos', (_, { id }) => ({ role_id: id })],
  ['m_live_give_gift_tos', (_, { id }) => ({ role_id: id, gift_id: rose, gift_num: 1, gift_from: GiftSource.bag })],
  ['m_live_give_gift_tos', (_, { id }) => ({ role_id: id, gift_id: rose, gift_num: 1, gift_from: GiftSource.bag })],
  ['m_live_leave_tos', () => ({})],
  ['m_letter_get_mailbox_tos', () => ({})],
  ['m_guild_info_tos', () => ({})],
  ['m_rank_list_tos', () => ({ rank_id: RankId.Power })],
  ['m_chat_msg_tos', () => ({ channel_id: ChatMsgType.Family, body: '大家好' })],
  ['m_mission_list_tos', () => ({})],
  ['m_ex_list_tos', () => ({})],
  ['m_chat_msg_tos', () => ({ channel_id: ChatMsgType.World, body: '今晚一起开播' })],
];

/** Lets so many players in, ten a second. */
function fill(server: GameServer, count: number): [BareClient, Role][] {
  const entries: [BareClient, Role][] = [];
  while (entries.length < count) {
    const client = new BareClient(server);
    const role = client.enter(`player${entries.length}`);
    client.isDeaf = true;
    role.base.level = 40;
    // Within 40 turns a player sends at most seven roses from the bag, so a thousand cannot run
    // out and change what a gift request does.
    role.give([GoodsType.Prop, rose, 1000]);
    // Takes the first guild with room. When none has any, the player stays without one.
    const guild = allGuilds(role).find(({ isFull }) => !isFull);
    if (guild) admit(guild, role.id);
    // Friendship is written on both sides, with the ten newest players at most. Someone in the
    // middle ends up with twenty friends: ten who came before and ten who came after. The new pair
    // is added to the list only afterwards, so nobody befriends himself.
    for (const [, friend] of entries.slice(-10)) {
      role.friends.push(friend.id);
      friend.friends.push(role.id);
    }
    entries.push([client, role]);
    if (entries.length % 10 === 0) wait(server, 1);
  }
  return entries;
}

/** Other programs only ever add to a time. */
const undisturbed = (times: number[]) => times.toSorted((a, b) => a - b)[times.length >> 2];

/** Milliseconds: what the server works in a second, and what each request waits when they come evenly spread. */
function measure(count: number) {
  const server = new GameServer();
  const players = fill(server, count);
  const work: number[] = [];
  const waits: number[] = [];
  for (let second = 0; second < seconds; second++) {
    // The server's own second of work comes first, and requests that arrive during it have to
    // queue. Times in this loop are milliseconds from the start of that second.
    let busyUntil = processorTime(() => wait(server, 1));
    let sum = busyUntil;
    for (const [i, [client, role]] of players.entries()) {
      const [, mate] = players[(i + 1) % count];
      // Neighbours are one step apart in the list, so a single second holds a mixture of requests,
      // not the same one from everybody.
      const [name, fields] = turns[(i + second) % turns.length];
      // With 100 players, number 25 comes at 250 ms.
      const came = (1000 * i) / count;
      const took = processorTime(() => client.ask(name, fields(role, mate)));
      sum += took;
      // A request starts when it has come and the one before is done. Busy until 12, came at 10,
      // took 3: done at 15, a wait of 5. Had the server been free since 8, it would be done at 13,
      // a wait of 3.
      busyUntil = Math.max(busyUntil, came) + took;
      waits.push(busyUntil - came);
    }
    work.push(sum);
  }
  return { work: undisturbed(work), wait: median(waits) };
}

/** Milliseconds for which nobody is answered when the week of gifts ends, with all accounts away. */
function closeWeek(accounts: number) {
  const server = new GameServer();
  const hosts = people.slice(0, 3).map(({ role_id }) => role_id);
  const took = range(1, 5).map(week => {
    for (const i of range(1, accounts)) {
      const client = new BareClient(server);
      const role = client.enter(`player${i}`);
      client.isDeaf = true;
      role.give([GoodsType.Prop, rose, 10]);
      // The amount depends on week and account, so that totals differ: in week 2 account 10 gives
      // 3.
      for (const { role_id } of people) server.rules.commands.live_gift(role, rose, week + (i % 9), role_id);
      for (const role_id of hosts) {
        client.ask('m_live_enter_tos', { role_id });
        client.ask('m_live_give_gift_tos', { role_id, gift_id: rose, gift_num: week, gift_from: GiftSource.bag });
      }
      client.leave();
    }
    // Puts the clock one second before the week's end, and the tick lets the server catch up with
    // the jump outside the measurement. Only the second that crosses into the new week is timed.
    server.setDate(1000 * (monday(server.now + 7 * day) - 1));
    server.tick();
    return processorTime(() => wait(server, 1));
  });
  return undisturbed(took);
}

console.log('\nMany players on one server, each with a request a second');
// The result is dropped. This run only warms up the code, or the first count measured would also
// pay for compiling it.
measure(10);
const most: Record<number, number> = { 30: 15, 100: 50, 300: 150 };
const measured = new Map([10, 30, 100, 200, 300].map(count => [count, measure(count)]));
for (const [count, { work, wait }] of measured) {
  row(`work in a second, ${count} players`, work, 'ms', { most: most[count] });
  row('  a request waits', wait, 'ms', count === 100 ? { most: 5 } : {});
}
// Work that grows in step with the players would give 2, work that grows with their square 4.
row('200 players take the time of 100', measured.get(200)!.work / measured.get(100)!.work, 'times', { most: 3 });
row('a week of gifts ends, 1,000 accounts', closeWeek(1000), 'ms', { most: 100 });
