import { GoodsType } from '../../src/Modules/Common/enums';
import { PartyType } from '../../src/Modules/WebCast/enums';
import { ShowType } from '../../src/Modules/WebCastActivity/enums';
import { area, Refusal, refuse } from '../area';
import { arrive, depart, lineBy, record, say, seatRegulars, tellGuests, tellHistory } from '../live/audience';
import {
  asSomebody,
  newRoom,
  onlookers,
  type Room,
  roomAround,
  roomLevelOf,
  type Somebody,
  settingNumber,
  somebody,
} from '../live/rooms';
import { people } from '../people';
import { listenersIn, otherPlayer } from '../players';
import type { Role } from '../Role';
import { inOneLine } from '../texts';
import { minute } from '../time';
import { dressesWornBy } from './liveDress';
import { firePowerHosts, liven, newParty } from './liveParties';
import { newShow, showRecord } from './liveShows';

declare module '../Role' {
  interface Role {
    /** Seconds on air since the last call to a party, or the last visit. */
    timeAtHome: number;
    wasCalled?: boolean;
  }
}

declare module '../deeds' {
  interface Deeds {
    /** By its host. */
    roomVisited: number;
    barrageSent: true;
  }
}

/** What some of the cast are at, whenever the player drops in. */
const shows: Record<number, ShowType> = {
  10004: ShowType.fans,
  10006: ShowType.car,
  10008: ShowType.gomoku,
  10009: ShowType.hotMoment,
};
const parties: Record<number, PartyType> = { 10003: PartyType.barrage, 10010: PartyType.gift };

/** The notice that calls to a party; a tap on it leads there. */
const partyNotice = 301;
/** Seconds before the first such call, and between the later ones. */
const callPauses = { first: 1.5 * minute, later: 10 * minute };

const longestLine = 50;
/** The row of the table `global` with the price of a line in diamonds. */
const linePrice = 405;
const linePartyPoints = 20;

function openRoom(role: Role, host: Somebody): Room {
  const room = newRoom(host.role_id, roomLevelOf(role, host));
  seatRegulars(role, room);
  return room;
}

function beginProgramme(role: Role, room: Room) {
  const party = firePowerHosts(role).some(({ role_id }) => role_id === room.host)
    ? PartyType.firePower
    : parties[room.host];
  const show = shows[room.host];
  if (!room.party || room.party.time <= role.now) room.party = party ? newParty(role, party) : null;
  room.show = show ? newShow(role, show) : null;
}

/** A real host's room as it is now. What the visitor then does there, the host sees in the own one. */
function copyOf({ host, level, guests, lines, gifts, show }: Room): Room {
  return { ...newRoom(host, level), ...structuredClone({ guests, lines, gifts, show }) };
}

/** Real players come into a real host's room, and go, as they do in their own copies of it. */
function greetVisitors(role: Role, room: Room, visitors: number[]) {
  if (room !== role.room && !otherPlayer(role, room.host)) return;
  for (const id of visitors) if (!room.guests.includes(id)) arrive(role, room, id);
  for (const id of room.guests) if (otherPlayer(role, id) && !visitors.includes(id)) depart(role, room, id);
}

function leave(role: Role) {
  const room = roomAround(role);
  room.guests = room.guests.filter(id => id !== role.id);
  role.visiting = 0;
}

function visit(role: Role, hostId: number) {
  const host = somebody(role, hostId);
  if (!host || hostId === role.id) return refuse('找不到这个直播间');
  if (role.room.show) return refuse('正在活动中');
  leave(role);
  const player = otherPlayer(role, hostId);
  if (player) role.otherRooms[hostId] = copyOf(player.room);
  else role.otherRooms[hostId] ??= openRoom(role, host);
  role.visiting = hostId;
  role.isOnAir = true;
  role.did(`roomVisited:${hostId}`);

  const room = roomAround(role);
  room.guests = [...new Set([...room.guests, role.id])];
  if (!player) beginProgramme(role, room);
  role.afterReply(() => tellHistory(role, room));
  return {
    succ: true,
    role_id: hostId,
    role_name: host.name,
    role_sex: host.sex,
    live_level: room.level,
    is_online: host.online,
    fashion_id: host.fashion,
    used_dress: player ? player.usedDresses : dressesWornBy(host),
    live_data: showRecord(role, room),
    party_data: room.party ?? {},
  };
}

/** A beginner first learns to raise the own room. */
function callToParty(role: Role) {
  if (role.visiting) role.timeAtHome = 0;
  if (!role.isOnAir || role.visiting || role.room.show || role.room.level < 2) return;
  if (++role.timeAtHome < callPauses[role.wasCalled || role.total('roomVisited') ? 'later' : 'first']) return;
  role.timeAtHome = 0;
  role.wasCalled = true;
  const { role_id, name } = role.chance.pick(people.filter(person => person.role_id in parties));
  role.push('m_chat_notice_toc', { data: { id: partyNotice, args: [name] }, param1: role_id });
}

/** The rooms of other players. */
export default area({
  begin(role) {
    role.timeAtHome = 0;
  },

  eachSecond(realm) {
    const visitors = new Map<number, number[]>();
    for (const { visiting, id, serverId } of realm.server.online) {
      if (visiting && serverId === realm.serverId) visitors.set(visiting, [...(visitors.get(visiting) ?? []), id]);
    }
    for (const role of listenersIn(realm)) {
      for (const room of new Set([role.room, roomAround(role)])) {
        greetVisitors(role, room, visitors.get(room.host) ?? []);
      }
    }
  },

  whileAwake: callToParty,

  m_live_enter_tos: (role, { role_id }) => visit(role, role_id),
  m_live_leave_tos: leave,
  m_live_guest_list_tos: role => tellGuests(role, roomAround(role)),

  m_live_chat_tos(role, { body }) {
    const chat_body = [...inOneLine(body)].slice(0, longestLine).join('');
    if (!role.visiting) return refuse('你不在这个直播间');
    if (!chat_body) return refuse('条件未达成');
    if (!role.pay([GoodsType.Diamond, settingNumber(linePrice)])) return refuse('货币不足');
    role.did('barrageSent');
    const room = roomAround(role);
    liven(role, room, linePartyPoints);
    for (const onlooker of onlookers(role, role.visiting)) {
      say(onlooker.viewer, onlooker.room, asSomebody(role), { chat_body });
      liven(onlooker.viewer, onlooker.room, linePartyPoints);
    }
    return record(room, lineBy(role, asSomebody(role), { chat_body }));
  },

  commands: {
    live_visit(role, host = 10002) {
      const answer = visit(role, host);
      if (answer instanceof Refusal) return false;
      role.push('m_live_enter_toc', answer);
      return true;
    },
  },
});
