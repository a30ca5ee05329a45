import type { p_live_chat } from '../../src/Modules/Net/Proto';
import type { PartyType } from '../../src/Modules/WebCast/enums';
import type { LineType, ShowType } from '../../src/Modules/WebCastActivity/enums';
import type { Data } from '../area';
import { vipOf } from '../areas/vip';
import { type Person, personOf } from '../people';
import { otherPlayer } from '../players';
import type { Role } from '../Role';
import { row, tables } from '../tables';

/** Counts by gift id. */
export type Gifts = Record<number, number>;

export interface Party {
  type: PartyType;
  /** When it ends. */
  time: number;
  score: number;
  /** The tiers whose awards have been handed out. */
  share: number[];
}

export interface Show {
  type: ShowType;
  start: number;
  score: number;
  /** Who plays the player's own team show with them. */
  partner?: number;
  /** By goods type; paid at the end. */
  earned: Record<number, number>;
  /** Up to when its lines have been sent and its applause has been counted. */
  linesTime: number;
  applauseTime: number;
  /** When the host last answered a line. */
  answerTime?: number;
  /** Lines that can still score, by their sequence number; sent at a time in ms. */
  flying: Record<number, { type: LineType; sent: number }>;
}

/** What goes on in a live room. Each role has its own copy of the rooms that it visits. */
export interface Room {
  host: number;
  level: number;
  guests: number[];
  /** The latest ones. */
  lines: Data<p_live_chat>[];
  /** This week's gifts, by giver. */
  gifts: Record<number, Gifts>;
  combo: { giver: number; gift: number; times: number; until: number } | null;
  party: Party | null;
  show: Show | null;
  /** When a viewer next does something. */
  nextTurn: number;
}

declare module '../Role' {
  interface Role {
    room: Room;
    /** By their hosts. */
    otherRooms: Record<number, Room>;
    /** The host whose room the player is in; 0 in the own room. */
    visiting: number;
    /** Rooms come to life when the player first walks into one, and stay so until the next login. */
    isOnAir: boolean;
  }
}

/** Whoever shows in a room: one of the cast, or the player. */
export type Somebody = Omit<Person, 'guild'>;

export function newRoom(host: number, level: number): Room {
  return { host, level, guests: [], lines: [], gifts: {}, combo: null, party: null, show: null, nextTurn: 0 };
}

/** The room that the player is in. Only of this one does the client hear what is said and given. */
export const roomAround = (role: Role): Room => role.otherRooms[role.visiting] ?? role.room;

export const roomOf = (role: Role, host: number): Room | undefined =>
  host === role.id ? role.room : role.otherRooms[host];

export const levelRow = ({ level }: Room) => row('live_upgrade', level) ?? tables.live_upgrade[0];

/** The rooms of the cast have grown with their hosts. */
export const roomLevelOf = (role: Role, { role_id, level }: Somebody) =>
  otherPlayer(role, role_id)?.room.level ?? roomOf(role, role_id)?.level ?? Math.ceil(level / 6);

export function asSomebody(role: Role): Somebody {
  const { id: role_id, base, shownPower: power, wornFashion: fashion } = role;
  const sex = base.sex === 1 ? 1 : 2;
  const vip = vipOf(role).level;
  const online = role.isOnline;
  return { role_id, name: base.role_name, sex, level: base.level, vip, power, fashion, online };
}

/** The real players who are in the role's room. */
export const visitorsOf = (role: Role): Role[] =>
  role.server.online.filter(one => one.visiting === role.id && otherPlayer(role, one.id));

/** The other real players, the host among them, who see what the role does in a real host's room: each in their own copy. */
export function onlookers(role: Role, hostId: number): { viewer: Role; room: Room }[] {
  const host = otherPlayer(role, hostId);
  const viewers = host ? [host, ...visitorsOf(host)].filter(one => one !== role) : [];
  return viewers.map(viewer => ({ viewer, room: roomOf(viewer, hostId)! }));
}

export function somebody(role: Role, id: number): Somebody | undefined {
  const player = id === role.id ? role : otherPlayer(role, id);
  return player ? asSomebody(player) : personOf(id);
}

/** A row of the table `global` that holds pairs, as an object. */
export const settingPairs = (id: number): Record<number, number> =>
  Object.fromEntries(row('global', id)?.global_any ?? []);

export const settingNumber = (id: number) => row('global', id)?.global_number ?? 0;
