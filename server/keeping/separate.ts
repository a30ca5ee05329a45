import { set } from '../../src/engine';
import { slotOf } from '../contests/slots';
import type { GameServer } from '../GameServer';
import type { Guild } from '../guild/Guild';
import { admit, allGuilds, everFounded, leave } from '../guild/world';
import { guilds as ofCast } from '../people';
import { playerOf } from '../players';
import type { Fields } from './packing';

/** In an older file all realms have the same guilds and slots. Each goes to whose it is. */
export function separate(server: GameServer) {
  const { guilds, slots = {} } = server.$shared;
  if (!Array.isArray(guilds)) return;
  const realmOf = (roleId = 0) => ({ server, serverId: playerOf(server, roleId)?.serverId ?? 1 });
  const all: Guild[] = guilds;
  const isOfCast = ({ id }: Guild) => ofCast.some(one => one.id === id);
  Object.assign(server.$shared, { guilds: { 1: all.filter(isOfCast) }, slots: {} });

  for (const guild of all.filter(one => !isOfCast(one))) {
    const realm = realmOf(guild.players[0]?.id);
    set(guild, { serverId: realm.serverId });
    everFounded(realm).push(guild);
  }
  for (const guild of all) {
    for (const guest of guild.players.filter(({ serverId }) => serverId !== guild.serverId)) {
      leave(guild, guest.id);
      const same = allGuilds(guest).find(({ id }) => id === guild.id);
      if (same) admit(same, guest.id);
    }
  }

  for (const [id, slot] of Object.entries(slots)) {
    const fields = slot as Fields & { holder: number };
    set(slotOf(realmOf(fields.holder), Number(id)) ?? {}, fields);
  }
}
