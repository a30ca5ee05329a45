import { expect, test } from 'vitest';
import { addListing } from '../../server/areas/market';
import { slotHeldBy, slotOf, tenure } from '../../server/contests/slots';
import { GameServer } from '../../server/GameServer';
import { admit, allGuilds, guildOf } from '../../server/guild/world';
import { restore, store } from '../../server/keeping/state';
import { people } from '../../server/people';
import type { Role } from '../../server/Role';
import { BareClient } from './client';

function enter(server: GameServer, account: string, serverId: number) {
  const client = new BareClient(server);
  const role = client.enter(account, serverId);
  role.base.level = 60;
  role.give([1, 1e9], [2, 1e9], [3, 1e9]);
  return { client, role };
}

const found = ({ client }: ReturnType<typeof enter>, name: string) =>
  client.ask('m_guild_create_tos', { name, badge: 1, announcement: '欢迎' }).succ;

test('players meet only what belongs to their own realm', () => {
  const server = new GameServer();
  const [host, guest] = [1, 2].map(id => enter(server, `player${id}`, id));
  expect([host, guest].map(one => found(one, '同名公会'))).toEqual([true, true]);
  expect(allGuilds(guest.role).filter(({ name }) => name === '同名公会')).toEqual([guildOf(guest.role)]);
  expect(guildOf(host.role)?.players).toEqual([host.role]);

  Object.assign(slotOf(host.role, 101)!, tenure(host.role.id, host.role.now));
  const [poster] = guest.client.ask('m_occupy_list_tos', { data: [101] }).data;
  expect(people.map(({ role_id }) => role_id)).toContain(poster.role_id);

  const { id } = addListing(host.role, 1060002, 1, 10);
  expect(guest.client.ask('m_ex_buy_tos', { id }).succ).toBe(false);

  host.role.welfare.levelGifts = [6];
  const left = ({ client }: typeof host) =>
    client.ask('m_gift_info_level_tos').left.find(({ key }) => key === 6)?.value;
  expect([host, guest].map(left)).toEqual([49, 50]);
});

test('guilds and slots of a file in which all realms had the same go to those of their players', () => {
  const server = new GameServer();
  const [host, guest, founder] = [1, 2, 2].map((id, i) => enter(server, `player${i}`, id));
  const [ofCast] = allGuilds(host.role);
  for (const { role } of [host, guest]) admit(ofCast, role.id);
  found(founder, '海风');
  admit(guildOf(founder.role)!, 10040);
  Object.assign(slotOf(founder.role, 101)!, tenure(founder.role.id, 5));
  const { slots } = server.$shared as Record<string, Record<number, object>>;
  Object.assign(server.$shared, { guilds: [...allGuilds(host.role), guildOf(founder.role)], slots: slots[2] });

  const next = restore(new GameServer(), store(server));
  const [atHome, away, abroad] = [host, guest, founder].map(({ role }) => next.roleOf(role.account, role.serverId));
  const membersOf = (role: Role) => guildOf(role)?.players.map(({ account }) => account);
  expect([atHome, away, abroad].map(membersOf)).toEqual([['test', 'player0'], ['player1'], ['player2']]);
  expect([atHome, away].map(role => guildOf(role)?.id)).toEqual([ofCast.id, ofCast.id]);
  expect(allGuilds(atHome).map(({ name }) => name)).not.toContain('海风');
  expect([slotHeldBy(abroad, abroad.id)?.capture, slotHeldBy(atHome, abroad.id)]).toEqual([5, undefined]);
});
