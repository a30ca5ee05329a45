import { ApplyResult, everyApplicant, FriendList, friendCapRow } from '../../src/Modules/Friend/enums';
import type { p_friend_info } from '../../src/Modules/Net/Proto';
import { area, type Data, refuse } from '../area';
import { heroIdOf, profileOf, teamplayOf } from '../guild/records';
import { people, personOf } from '../people';
import { otherPlayer, playersIn } from '../players';
import type { Role } from '../Role';
import { Presence } from '../Session';
import { row } from '../tables';
import { minute } from '../time';

declare module '../Role' {
  interface Role {
    /** Ids, of the cast and of real players. */
    friends: number[];
    applicants: number[];
    blocked: number[];
    /** The role's applications to the cast, and when each is accepted. */
    applied: { id: number; due: number }[];
    nextApplicant: number;
  }
}

const answerTime = 6;
const applicantPause = 10 * minute;
/** While so many wait for an answer, nobody of the cast applies. */
const queue = 3;
const recommended = 5;
const mostFound = 20;
/** One message has room for about 700. */
const mostListed = 300;
const acceptedText = 3330;

const castIds = (...indexes: number[]) => indexes.map(index => people[index].role_id);
const without = (ids: number[], id: number) => ids.filter(other => other !== id);

export default area({
  begin(role) {
    role.friends = role.sample ? castIds(0, 1, 2, 3, 8) : [];
    role.applicants = role.sample ? castIds(4) : [];
    role.blocked = [];
    role.applied = [];
    role.nextApplicant = role.now + applicantPause;
  },

  /** Friends who play already can invite the role from now on. */
  enter(role) {
    for (const id of role.friends) {
      const friend = otherPlayer(role, id);
      if (friend && friend.presence > Presence.away)
        friend.push('m_friend_list_toc', listOf(friend, FriendList.Friends));
    }
  },

  tick(role) {
    for (const { id, due } of role.applied) if (due <= role.now) beAccepted(role, id);
    if (role.now >= role.nextApplicant) findApplicant(role);
  },

  m_friend_list_tos(role, { index }) {
    if (index !== FriendList.Recommended) return listOf(role, index);
    const ids = role.chance.some(strangersTo(role), recommended);
    return { list: infosOf(role, ids) };
  },

  m_friend_query_tos(role, { keyword }) {
    const words = keyword.trim();
    const found = infosOf(role, words ? everybody(role) : []).filter(({ name }) => name?.includes(words));
    return { index: FriendList.Found, list: found.slice(0, mostFound) };
  },

  m_friend_apply_tos(role, { target_id: id }) {
    const player = otherPlayer(role, id);
    if (!isOther(role, id)) return refuse('没有找到这位玩家');
    if (role.friends.includes(id)) return refuse('你们已经是好友了');
    if (role.blocked.includes(id)) return refuse('请先把对方移出黑名单');
    if (player?.blocked.includes(role.id)) return refuse('对方暂时不想加好友');
    const noRoom = lackOfRoom(role, id);
    if (noRoom) return noRoom;
    if (role.applicants.includes(id)) {
      befriend(role, id);
      return { type: ApplyResult.Befriended };
    }
    if (hasApplied(role, id)) return refuse('已经申请过了，等等对方吧');
    if (player) receiveApplication(player, role.id);
    else role.applied.push({ id, due: role.now + answerTime });
    return { type: ApplyResult.Sent };
  },

  m_friend_agree_tos(role, { target_id, agree }) {
    const ids = role.applicants.filter(id => target_id === everyApplicant || id === target_id);
    if (!ids.length) return refuse('这条申请已经处理过了');
    const refusals = ids.flatMap(id => {
      const noRoom = agree && lackOfRoom(role, id);
      if (noRoom) return noRoom;
      if (agree) befriend(role, id);
      else role.applicants = without(role.applicants, id);
      return [];
    });
    return refusals[0] ?? listOf(role, FriendList.Applicants);
  },

  m_friend_delete_tos(role, { target_id }) {
    if (!role.friends.includes(target_id)) return refuse('对方还不是你的好友');
    part(role, target_id);
    return listOf(role, FriendList.Friends);
  },

  m_friend_set_black_tos(role, { target_id }) {
    if (!isOther(role, target_id)) return refuse('没有找到这位玩家');
    part(role, target_id);
    role.blocked = [...without(role.blocked, target_id), target_id];
    return listOf(role, FriendList.Blocked);
  },

  m_friend_del_black_tos(role, { target_id }) {
    role.blocked = without(role.blocked, target_id);
    return listOf(role, FriendList.Blocked);
  },

  m_friend_del_black_all_tos(role) {
    role.blocked = [];
    return listOf(role, FriendList.Blocked);
  },
});

// Who there is

/** The role's friends among the cast. */
export const friendsOf = (role: Role) => role.friends.flatMap(id => personOf(id) ?? []);

const everybody = (role: Role) => [...playersIn(role).map(({ id }) => id), ...people.map(one => one.role_id)];
const isOther = (role: Role, id: number) => id !== role.id && everybody(role).includes(id);

const hasApplied = (role: Role, id: number) =>
  role.applied.some(one => one.id === id) || !!otherPlayer(role, id)?.applicants.includes(role.id);

function strangersTo(role: Role, among = everybody(role)) {
  const known = [role.id, ...role.friends, ...role.applicants, ...role.blocked];
  return among.filter(id => !known.includes(id) && !hasApplied(role, id));
}

// The lists

function infosOf({ server }: Role, ids: number[]) {
  return ids.flatMap((role_id): Data<p_friend_info>[] => {
    const profile = profileOf(server, role_id);
    if (!profile) return [];
    const { name, level, power, vip, online, seen } = profile;
    const hero_id = heroIdOf(server, role_id);
    const presence = { is_online: online, last_offline_time: online ? 0 : seen };
    return [{ role_id, name, level, power, vip, hero_id, ...presence, ...teamplayOf(server, role_id) }];
  });
}

function listOf(role: Role, index: number) {
  const lists: Record<number, number[]> = {
    [FriendList.Friends]: role.friends,
    [FriendList.Applicants]: role.applicants,
    [FriendList.Blocked]: role.blocked,
  };
  return { index, list: infosOf(role, (lists[index] ?? []).slice(0, mostListed)) };
}

function tellLists(role: Role) {
  for (const index of [FriendList.Friends, FriendList.Applicants]) role.push('m_friend_list_toc', listOf(role, index));
}

// Coming together, and parting

const isFull = (role?: Role) => !!role && role.friends.length >= (row('global', friendCapRow)?.global_number ?? 0);

function lackOfRoom(role: Role, id: number) {
  if (isFull(role)) return refuse('你的好友已满');
  return isFull(otherPlayer(role, id)) ? refuse('对方的好友已满') : null;
}

/** Settles what two people are to each other, on both sides; no application between them stays open. */
function settle(role: Role, id: number, areFriends: boolean) {
  const change = (one: Role, other: number) => {
    const known = [...one.friends, ...one.applicants, ...one.applied.map(({ id }) => id)];
    // Whoever blocks a stranger time and again would keep their client busy.
    if (!areFriends && !known.includes(other)) return;
    one.friends = [...without(one.friends, other), ...(areFriends ? [other] : [])];
    one.applicants = without(one.applicants, other);
    one.applied = one.applied.filter(application => application.id !== other);
    tellLists(one);
    if (areFriends) one.did('friendMade');
  };
  change(role, id);
  const player = otherPlayer(role, id);
  if (player) change(player, role.id);
}

const tellAccepted = (role: Role, name = '') =>
  role.push('m_friend_error_toc', { reason: { id: acceptedText, args: [name] } });

/** The role accepts somebody. */
function befriend(role: Role, id: number) {
  settle(role, id, true);
  const player = otherPlayer(role, id);
  if (player) tellAccepted(player, role.base.role_name);
}

const part = (role: Role, id: number) => settle(role, id, false);

function receiveApplication(role: Role, from: number) {
  role.applicants.push(from);
  role.push('m_friend_list_toc', listOf(role, FriendList.Applicants));
}

function beAccepted(role: Role, id: number) {
  if (isFull(role)) return part(role, id);
  settle(role, id, true);
  tellAccepted(role, personOf(id)?.name);
}

function findApplicant(role: Role) {
  role.nextApplicant = role.now + applicantPause;
  const castOnline = people.filter(one => one.online).map(one => one.role_id);
  const candidates = strangersTo(role, castOnline);
  if (role.applicants.length >= queue || !candidates.length) return;
  // Not by chance: a passer-by shouldn't change the luck of what the player is doing.
  receiveApplication(role, candidates[role.now % candidates.length]);
}
