import { Marker } from '../../src/Modules/Chat/enums';
import { ChatMsgType, GoodsType } from '../../src/Modules/Common/enums';
import type { redpacket as Kind } from '../../src/Modules/Config/Tables';
import { items } from '../../tables/make';
import { area, granted, refuse } from '../area';
import { Chance } from '../Chance';
import { say } from '../chat/lines';
import type { Guild, Member } from '../guild/Guild';
import { heroIdOf, nameOf } from '../guild/records';
import { asMember, everFounded, guildOf } from '../guild/world';
import { personOf } from '../people';
import { playerOf } from '../players';
import type { Role } from '../Role';
import { tables } from '../tables';
import { day, hour, minute, takePeriods } from '../time';
import { sendLetter } from './mail';

declare module '../guild/Guild' {
  interface Guild {
    tray?: Tray;
  }
}

interface Signed {
  role_id: number;
  role_name: string;
  hero_id: number;
  ctime: number;
}

/** Its fields go to the clients as they are. */
interface Envelope extends Signed {
  id: number;
  cfg_id: number;
  left_val: number;
  sharesLeft: number;
  roles: (Signed & { val: number })[];
}

/** What a guild has of envelopes, and when one of the cast last sent and last took one. */
export class Tray {
  envelopes: Envelope[] = [];
  lastId = 0;
  lastSent: number;
  lastTaken: number;
  /** Its own, so that the cast doesn't change the luck of what a player is doing. */
  readonly chance: Chance;

  constructor({ id, server }: Guild) {
    this.lastSent = this.lastTaken = server.now;
    this.chance = new Chance(id);
  }
}

const sendingPause = 15 * minute;
const takingPause = 4;
/** For so long the cast leave a share of their own envelopes to each player. A player's waits for all players. */
const courtesy = 10 * minute;
const mostKept = 30;

export function trayOf(guild: Guild): Tray {
  guild.tray ??= new Tray(guild);
  return guild.tray;
}

export default area({
  begin(role) {
    const guild = guildOf(role);
    if (role.sample && guild) seatSample(role, guild);
  },

  eachSecond(realm) {
    for (const guild of everFounded(realm)) if (guild.tray) clearOld(guild);
  },

  tick(role) {
    const guild = guildOf(role);
    const member = guild?.member(role.id);
    if (!guild || !member) return;
    // Whoever goes from guild to guild would find a new one in each.
    const isAtHome = role.now >= member.join_time + sendingPause;
    if (isAtHome && takePeriods(trayOf(guild), 'lastSent', sendingPause, role.now)) castSends(guild);
    if (takePeriods(trayOf(guild), 'lastTaken', takingPause, role.now)) castTakes(guild);
  },

  /** The client asks only at the login. */
  onDeed(role, deed) {
    if (deed === 'guildJoined') role.push('m_redpacket_list_toc', listOf(guildOf(role)));
  },

  m_redpacket_list_tos: role => listOf(guildOf(role)),

  m_redpacket_get_tos: (role, { id }) => ({ data: find(guildOf(role), id) }),

  m_redpacket_pick_tos: asMember((role, guild, { id }) => {
    const envelope = find(guild, id);
    if (!envelope) return refuse('这个红包已经过期了');
    if (hasTaken(envelope, role.id)) return refuse('你已经领过这个红包了');
    if (!envelope.sharesLeft) return refuse('手慢了，红包已被抢完');
    role.give([GoodsType.BidDiamond, take(guild, envelope, role.id)]);
    tellOf(guild, envelope);
    role.push('m_redpacket_list_toc', listOf(guild));
    return granted;
  }),

  uses: Object.fromEntries(
    tables.redpacket.map(kind => [
      kind.itemId,
      (role: Role, count: number) => {
        const guild = guildOf(role);
        const sender = guild?.member(role.id);
        if (!guild || !sender) return refuse('你还没有加入公会');
        for (let i = 0; i < count; i++) add(guild, sender, kind);
        role.afterReply(() => tellOfNew(guild, sender));
        return granted;
      },
    ]),
  ),
});

const listOf = (guild?: Guild) => ({ guild_id: guild?.id, list: guild ? trayOf(guild).envelopes : [] });
const find = (guild: Guild | undefined, id: number) => listOf(guild).list.find(envelope => envelope.id === id);
const hasTaken = ({ roles }: Envelope, roleId: number) => roles.some(({ role_id }) => role_id === roleId);

function signed({ server }: Guild, role_id: number, ctime: number): Signed {
  return { role_id, role_name: nameOf(server, role_id), hero_id: heroIdOf(server, role_id), ctime };
}

function add(guild: Guild, sender: Member, kind: Kind, ctime = guild.server.now): Envelope {
  const tray = trayOf(guild);
  const contents = { cfg_id: kind.id, left_val: kind.total_val, sharesLeft: kind.total_num, roles: [] };
  const envelope = { ...signed(guild, sender.role_id, ctime), ...contents, id: ++tray.lastId };
  tray.envelopes.push(envelope);
  clearOld(guild);
  sender.rpk_num++;
  return envelope;
}

/** After a day, or when too many newer ones have come, what nobody took goes back to its sender. */
function clearOld(guild: Guild) {
  const { server } = guild;
  const { envelopes } = trayOf(guild);
  const isOver = () => envelopes.length > mostKept || envelopes[0]?.ctime <= server.now - day;
  if (!isOver()) return;
  while (isOver()) {
    const { role_id, left_val } = envelopes.shift()!;
    const sender = playerOf(server, role_id);
    if (sender && left_val) sendLetter(sender, '红包退回', [[GoodsType.BidDiamond, left_val]]);
  }
  guild.tell('m_redpacket_list_toc', listOf(guild));
}

/** Up to twice a fair share; at least 1 stays for each that is left, and the last one gets the rest. */
function take(guild: Guild, envelope: Envelope, roleId: number, ctime = guild.server.now): number {
  const { left_val, sharesLeft } = envelope;
  const most = Math.floor((2 * left_val) / sharesLeft) - 1;
  const val = sharesLeft > 1 ? trayOf(guild).chance.between(1, most) : left_val;
  envelope.left_val -= val;
  envelope.sharesLeft--;
  envelope.roles.push({ ...signed(guild, roleId, ctime), val });
  return val;
}

// Only a whole list makes a client think again about its button on the HUD.

function tellOfNew(guild: Guild, sender: Member) {
  guild.tellOf(sender);
  guild.tell('m_redpacket_list_toc', listOf(guild));
}

function tellOf(guild: Guild, data: Envelope) {
  if (data.sharesLeft) guild.tell('m_redpacket_get_toc', { data });
  else guild.tell('m_redpacket_list_toc', listOf(guild));
}

// The cast

const castOf = (guild: Guild) => guild.members.filter(({ role_id }) => personOf(role_id));
const awakeIn = (guild: Guild) => castOf(guild).filter(({ role_id }) => personOf(role_id)?.online);

function castSends(guild: Guild) {
  const [sender] = trayOf(guild).chance.some(awakeIn(guild), 1);
  if (!sender) return;
  add(guild, sender, tables.redpacket[0]);
  tellOfNew(guild, sender);
  say(guild, { channel_id: ChatMsgType.Family, role_id: sender.role_id, body: Marker.RedEnvelope });
}

function castTakes(guild: Guild) {
  const { envelopes, chance } = trayOf(guild);
  for (const envelope of envelopes) {
    const waits = !personOf(envelope.role_id) || envelope.ctime + courtesy > guild.server.now;
    const reserved = waits ? guild.players.filter(({ id }) => !hasTaken(envelope, id)).length : 0;
    if (envelope.sharesLeft <= reserved) continue;
    const [taker] = chance.some(
      awakeIn(guild).filter(({ role_id }) => !hasTaken(envelope, role_id)),
      1,
    );
    if (!taker) continue;
    take(guild, envelope, taker.role_id);
    tellOf(guild, envelope);
  }
}

/** The sample role finds a day's envelopes: most are shared out, and the newest waits. */
function seatSample(role: Role, guild: Guild) {
  const cast = castOf(guild);
  const [small, large] = tables.redpacket;
  role.give(items(small.itemId, 2));
  for (const [i, member] of cast.slice(0, 5).entries()) member.rpk_num += 12 - 2 * i;
  for (const [i, age] of [9 * hour, 5 * hour, 2 * hour, hour, minute].entries()) {
    const sent = role.now - age;
    const envelope = add(guild, cast[(3 * i) % cast.length], age === minute ? large : small, sent);
    const takers = [...(age === minute || i === 1 ? [] : [role.id]), ...cast.map(({ role_id }) => role_id)];
    for (const id of takers.slice(0, envelope.sharesLeft)) take(guild, envelope, id, sent);
  }
}
