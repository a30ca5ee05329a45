/*
 * Plays several bare clients against one game server, without screens, and checks what each of
 * them hears of the others. A client enters as a role, gets the answer to a request straight from
 * ask, and finds what the server sent with heard. Reading with heard also takes the messages away,
 * so a read whose result is dropped clears the way for the next check. Time is moved by hand, and
 * a short wait after an action lets the server tell the others. The later tests go on to parties
 * and to the weekly gift ranking with its prizes.
 */
import { expect, test } from 'vitest';
import { GameServer } from '../../server/GameServer';
import { guildOf } from '../../server/guild/world';
import { row } from '../../server/tables';
import { clock } from '../../src/engine';
import { GiftSource, PartyType, SkillType } from '../../src/Modules/WebCast/enums';
import { ShowType } from '../../src/Modules/WebCastActivity/enums';
import { BareClient, wait } from '../server/client';

/**
 * The same id names the gift in the bag, in the request and as key into the host's gift box, so
 * counts can be compared directly.
 */
const balloon = 3002;

test('two players visit each other: the host sees the guest, reads the line and keeps the gift', () => {
  const server = new GameServer();
  const [home, away] = [new BareClient(server), new BareClient(server)];
  const [host, guest] = [home.enter(), away.enter('guest')];
  guest.give([3, 100], [10, balloon, 2]);
  const role_id = host.id;
  // Nobody can be a guest in the own room: the server refuses a visit to oneself, while the same
  // request for another role succeeds.
  expect(away.ask('m_live_enter_tos', { role_id: guest.id }).succ).toBe(false);
  expect(away.ask('m_live_enter_tos', { role_id })).toMatchObject({
    succ: true,
    role_name: '星梦',
    live_level: host.room.level,
    is_online: true,
  });

  wait(server, 1);
  // Messages without the current flag are left out, so the guest must be announced in one that has
  // it.
  const arrived = home.heard('m_live_guest_enter_toc').flatMap(({ current, guests }) => (current ? guests : []));
  expect(arrived.map(({ name }) => name)).toContain('guest');

  const before = host.giftBox[balloon];
  // The result is dropped on purpose: it clears the lines that came before, so that the read below
  // finds what was said and given from here on.
  home.heard('m_live_chat_toc');
  away.ask('m_live_chat_tos', { body: '我来串门啦' });
  away.ask('m_live_give_gift_tos', { role_id, gift_id: balloon, gift_num: 2, gift_from: GiftSource.bag });
  const lines = home.heard('m_live_chat_toc').flatMap(({ data }) => data);
  // Others may speak in the room too, so only lines of the guest count. A gift line has no text
  // and falls through to its number, which gives the text first and then 2.
  expect(lines.filter(line => line.role_id === guest.id).map(line => line.chat_body || line.gift_num)).toEqual([
    '我来串门啦',
    2,
  ]);
  expect(host.giftBox[balloon]).toBe(before + 2);

  away.leave();
  // The departure is read after one more second of the server, not directly after leave.
  wait(server, 1);
  expect(home.heard('m_live_guest_leave_toc').map(({ guest_id }) => guest_id)).toContain(guest.id);
});

test('guests see each other come, talk, give and go, and what the host puts up and does', () => {
  const server = new GameServer();
  const [home, away, beside] = [new BareClient(server), new BareClient(server), new BareClient(server)];
  const [host, guest, other] = [home.enter(), away.enter('guest'), beside.enter('other')];
  const role_id = host.id;
  guest.give([3, 100], [10, balloon, 2]);
  // The order matters: whoever is to see the guest arrive must already be in the room.
  beside.ask('m_live_enter_tos', { role_id });
  away.ask('m_live_enter_tos', { role_id });
  wait(server, 1);
  const arrived = beside.heard('m_live_guest_enter_toc').flatMap(({ current, guests }) => (current ? guests : []));
  // Filtering by both ids and expecting just one name proves two things: the arrival is told once,
  // and the onlooker isn't told of its own.
  expect(arrived.filter(({ id }) => [guest.id, other.id].includes(id)).map(({ name }) => name)).toEqual(['guest']);

  // Both guests start from an empty list of chat messages, or older lines would spoil the exact
  // lists below.
  for (const client of [away, beside]) client.heard('m_live_chat_toc');
  const gift = { role_id, gift_id: balloon, gift_num: 2, gift_from: GiftSource.bag };
  const answer = away.ask('m_live_chat_tos', { body: '我来串门啦' });
  away.ask('m_live_give_gift_tos', gift);
  // Pairs each line with the room that its message names, so a line sent for the wrong room would
  // show.
  const seenBy = (client: BareClient) =>
    client
      .heard('m_live_chat_toc')
      .flatMap(toc => toc.data.map(line => [toc.role_id, line.chat_body || line.gift_num]));
  expect(seenBy(beside)).toEqual([
    [role_id, '我来串门啦'],
    [role_id, 2],
  ]);
  // The writer has the line in the answer already. Two lines in all, the text and the gift, mean
  // that it isn't delivered a second time.
  expect(answer.data).toHaveLength(1);
  expect(seenBy(away)).toHaveLength(2);

  // The host acts here and the onlooker listens: both a change of dress and the use of a skill
  // must reach a guest with the id of the host.
  home.ask('m_live_dress_used_tos', { dress_id: 202 });
  home.ask('m_live_skill_use_tos', { type: SkillType.gift });
  expect(beside.heard('m_live_dress_used_toc')).toMatchObject([{ succ: true, role_id, dress_id: 202, dress_type: 2 }]);
  expect(beside.heard('m_live_skill_use_notify_toc')).toMatchObject([{ role_id, type: SkillType.gift }]);

  away.leave();
  wait(server, 1);
  expect(beside.heard('m_live_guest_leave_toc').map(({ guest_id }) => guest_id)).toContain(guest.id);
});

test('every player reads once of the castle that one gives, wherever they are, but only of counts that are announced', () => {
  const server = new GameServer();
  // The name is hung on the client so that the next line can enter with it. All three enter,
  // though just two roles are kept, and the third never goes to the host's room.
  const clients = ['host', 'guest', 'elsewhere'].map(name => Object.assign(new BareClient(server), { name }));
  const [host, guest] = clients.map(client => client.enter(client.name));
  const castle = 3007;
  // Six castles cover both gifts, one and then five.
  guest.give([10, castle, 6]);
  clients[1].ask('m_live_enter_tos', { role_id: host.id });
  for (const gift_num of [1, 5]) {
    clients[1].ask('m_live_give_gift_tos', { role_id: host.id, gift_id: castle, gift_num, gift_from: GiftSource.bag });
  }
  const notice = { param1: host.id, param2: castle };
  // Two gifts were made, but the expected list has one entry, and its length counts too. So one of
  // the two counts is announced and the other is not, for the giver, the host and the player
  // elsewhere alike.
  for (const client of clients) expect(client.heard('m_chat_notice_toc')).toMatchObject([notice]);
});

test('a guest sees the show of a real host begin, score and end, and finds one that has begun before', () => {
  const server = new GameServer();
  const [home, away] = [new BareClient(server), new BareClient(server)];
  const host = home.enter();
  away.enter('guest');
  const scores = (client: BareClient) => client.heard('m_live_type_score_toc').map(({ score }) => score);
  // Before the show begins the answer to a visit names no type. This is the state against which
  // the later visit is compared.
  expect(away.ask('m_live_enter_tos', { role_id: host.id }).live_data?.type).toBeFalsy();

  home.ask('m_live_type_enter_tos', { type_id: ShowType.hotMoment });
  wait(server, 1);
  const [begun] = away.heard('m_live_type_enter_toc');
  expect(begun).toMatchObject({ role_id: host.id, data: { type: ShowType.hotMoment, roles: [{ id: host.id }] } });
  wait(server, 4);
  const seen = scores(away);
  expect(seen[0]).toBeGreaterThan(0);
  // Neither client has had its scores read before, so the two lists cover the whole show so far
  // and must agree entry by entry.
  expect(seen).toEqual(scores(home));

  away.ask('m_live_leave_tos');
  const { live_data } = away.ask('m_live_enter_tos', { role_id: host.id });
  // A guest who comes in the middle gets the running show with its present score in the answer
  // itself, and needn't wait for the next score message.
  expect(live_data).toMatchObject({ type: ShowType.hotMoment, score: host.room.show?.score });

  // The show outlives its host's link. It ends by time on the server, and the guest who stayed
  // hears of the end exactly once.
  home.leave();
  wait(server, 60);
  expect(away.heard('m_live_type_close_toc').map(({ role_id }) => role_id)).toEqual([host.id]);
});

test('a guest is at the party of a real host, whose score both raise, and gets its awards once', () => {
  const server = new GameServer();
  // The start of a party is expected to succeed below, so the clock is set to an evening hour
  // first.
  server.setTime(20, 30);
  const [home, away] = [new BareClient(server), new BareClient(server)];
  const [host, guest] = [home.enter(), away.enter('guest')];
  guest.give([10, balloon, 200]);
  away.ask('m_live_enter_tos', { role_id: host.id });
  expect(home.ask('m_live_party_start_tos', { type: PartyType.firePower }).succ).toBe(true);
  const { list } = away.ask('m_live_party_list_tos', { type: PartyType.firePower });
  expect(list[0]).toMatchObject({ key: host.id, val: '星梦' });
  // Of 200 balloons 99 are given at once, which is enough for the party to reach one award within
  // two seconds.
  away.ask('m_live_give_gift_tos', { role_id: host.id, gift_id: balloon, gift_num: 99, gift_from: GiftSource.bag });
  wait(server, 2);
  const seen = away.heard('m_live_party_data_toc').at(-1);
  expect(seen).toMatchObject({ role_id: host.id, data: { type: PartyType.firePower, score: host.room.party?.score } });
  expect(away.heard('m_live_party_award_toc')).toHaveLength(1);

  // Leaving and entering again must bring the data of the party back, but not open the same chest
  // a second time.
  away.ask('m_live_leave_tos');
  away.ask('m_live_enter_tos', { role_id: host.id });
  wait(server, 1);
  expect(away.heard('m_live_party_data_toc').at(-1)?.data?.type).toBe(PartyType.firePower);
  // The reason is looked up by its text, so the test doesn't depend on the id that the table gives
  // it.
  const once = row('LangTxt', '每档派对宝箱每天只能领一次，今天已经领过了', 'name');
  expect(away.heard('m_live_party_award_toc')).toMatchObject([{ succ: false, reason: { id: once?.id } }]);
});

test.each(['the host', 'the guest', 'both'])(
  'a party and the kick challenge go on while the page of %s is hidden',
  hidden => {
    // The same ten minutes are played twice, first with both pages seen and then with the named
    // one hidden. Whatever differs between the two outcomes is due to the hidden page.
    const outcomes = [true, false].map(isSeen => {
      const server = new GameServer();
      server.setTime(20, 30);
      const [home, away] = [new BareClient(server), new BareClient(server)];
      const [host, guest] = [home.enter(), away.enter('guest')];
      home.ask('m_live_party_start_tos', { type: PartyType.firePower });
      // Taken while the party runs, because the room need not hold it any more after ten minutes.
      const { party } = host.room;
      away.ask('m_live_enter_tos', { role_id: host.id });
      for (const client of [home, away]) client.ping();
      for (let second = 0; second < 600; second++) {
        clock.step(1000, false);
        // A seen page pings each second and a hidden one is silent. With 'the guest' hidden the
        // host still pings, with 'the host' hidden the guest does, and with 'both' neither.
        if (isSeen || hidden === 'the guest') home.ping();
        if (isSeen || hidden === 'the host') away.ping();
        server.tick();
      }
      return { party, tiers: guest.today('partyAwardShared'), kicks: guildOf(host)?.challenge?.progress };
    });
    expect(outcomes[1]).toEqual(outcomes[0]);
    // Two equal outcomes could also both be empty. This makes sure that the party really went on
    // and scored.
    expect(outcomes[0].party?.score).toBeGreaterThan(1000);
  },
);

test('gifts that come days after a party open none of its chests', () => {
  const server = new GameServer();
  server.setTime(20, 30);
  const [home, away] = [new BareClient(server), new BareClient(server)];
  const [host, guest] = [home.enter(), away.enter('guest')];
  home.ask('m_live_party_start_tos', { type: PartyType.firePower });
  home.leave();
  // Two days pass in a single wait, while the host is gone and the party has been left as it was.
  wait(server, 2 * 86_400);
  guest.give([10, balloon, 200]);
  away.ask('m_live_enter_tos', { role_id: host.id });
  away.ask('m_live_give_gift_tos', { role_id: host.id, gift_id: balloon, gift_num: 200, gift_from: GiftSource.bag });
  // Entering without a name, as at the start, brings the same host back with a new client.
  const back = new BareClient(server);
  back.enter();
  back.ask('m_live_login_tos');
  // Single seconds give the server several turns in which a late award could still slip out.
  for (let second = 0; second < 3; second++) wait(server, 1);
  expect([host.room.party, back.heard('m_live_party_award_toc')]).toEqual([null, []]);
});

test('two players stand in one gift ranking, and agree on who has won the week', () => {
  const server = new GameServer();
  const clients = [new BareClient(server), new BareClient(server)];
  const roles = clients.map((client, i) => client.enter(['first', 'second'][i]));
  // The second role gets 5001 balloons and the first 5000, so a difference of one decides the
  // order: ranks 2 and 1.
  for (const [i, role] of roles.entries()) server.rules.commands.live_gift(role, balloon, 5000 + i);
  const ranked = clients.map(client => client.ask('m_live_show_rank_tos', { gift_type: 1 }));
  expect(ranked.map(({ rank_val }) => rank_val)).toEqual([2, 1]);
  expect(ranked[0].rank_datas).toEqual(ranked[1].rank_datas);

  // The end of the week is given in seconds, while setDate takes milliseconds.
  server.setDate(ranked[0].rank_over * 1000);
  const winners = clients.map(client => client.ask('m_live_last_rank_tos').datas[0].recv_id);
  expect(winners).toEqual([roles[1].id, roles[1].id]);
});

test('a week of gifts ends for all with the first who comes after it, and pays each host once', () => {
  const server = new GameServer();
  const away = new BareClient(server);
  const [winner, second] = [away.enter('winner'), new BareClient(server).enter('second')];
  // The gifts are written straight into the rooms, keyed by giver and then by gift, so the second
  // is exactly one balloon behind the winner.
  second.room.gifts = { 10002: { [balloon]: 40_000 } };
  winner.room.gifts = { 10002: { [balloon]: 40_001 } };
  // Picks the letters with the prize of the ranking by the id of their title. The argument is the
  // place, so the result is one list of places for each host.
  const prizes = () =>
    [winner, second].map(({ letters }) => letters.flatMap(({ title: { id, args } }) => (id === 3721 ? args : [])));
  away.leave();
  const ranked = new BareClient(server);
  const guest = ranked.enter('guest');
  // The winner has left by now, and the week is closed while another player is there. Both hosts
  // must have their letter all the same.
  wait(server, ranked.ask('m_live_show_rank_tos', { gift_type: 1 }).rank_over - server.now);
  expect(prizes()).toEqual([[1], [2]]);

  guest.give([10, balloon, 3000]);
  ranked.ask('m_live_enter_tos', { role_id: winner.id });
  ranked.ask('m_live_give_gift_tos', {
    role_id: winner.id,
    gift_id: balloon,
    gift_num: 3000,
    gift_from: GiftSource.bag,
  });
  // The new week starts from nothing: the winner has 3000, not 43,001.
  expect(ranked.ask('m_live_show_rank_tos', { gift_type: 1 }).rank_datas[0]).toMatchObject({
    recv_id: winner.id,
    recv_num: 3000,
  });
  // The 40,001 balloons of the last week are answered as 32,767, so the number sent is capped
  // while the order still follows the real counts.
  expect(ranked.ask('m_live_last_rank_tos').datas[0]).toMatchObject({ recv_id: winner.id, recv_num: 32_767 });
  wait(server, 5 * 86_400);
  // Coming back days later must not pay the prize again, so each host still has one letter.
  new BareClient(server).enter('winner');
  expect(prizes()).toEqual([[1], [2]]);
});
