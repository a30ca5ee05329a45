import { PartyType } from '../../src/Modules/WebCast/enums';
import { firePowerHours } from '../../src/Modules/WebCast/firePowerHours';
import { giftInvitationVip } from '../../src/Modules/WebCast/rules';
import { range } from '../../tables/make';
import { area, granted, type Refusal, refuse } from '../area';
import { asSomebody, type Party, type Room, roomAround, settingNumber } from '../live/rooms';
import { people } from '../people';
import { otherPlayer, playersIn } from '../players';
import type { Role } from '../Role';
import { row, textId } from '../tables';
import { midnight, minute } from '../time';
import { giveOrSend } from './mail';
import { vipOf } from './vip';

declare module '../Role' {
  interface Role {
    /** From when on the player can invite again. */
    nextInvitation: number;
  }
}

declare module '../deeds' {
  interface Deeds {
    invitationSent: true;
    firePowerHeld: true;
    /** As a guest, by its tier. */
    partyAwardShared: number;
  }
}

const invitationLength = 2 * minute;
const firePowerLength = 5 * minute;
const invitationPause = 5 * minute;
const invitationsADay = settingNumber(403);
const onceADay = '每档派对宝箱每天只能领一次，今天已经领过了';
/** The text that names the tier of an award. */
const tierText = 3720;

/** The steps of a fire-power party, from the rows 461 to 465 of the table `global`. */
const tiers = range(1, 5).map(index => ({
  index,
  score: settingNumber(460 + index),
  awards: (row('global', 460 + index)?.global_any ?? []) as number[][],
}));
type Tier = (typeof tiers)[number];

function isFirePowerTime({ now }: Role) {
  const second = now - midnight(now);
  return second >= firePowerHours.open && second <= firePowerHours.close;
}

/** The great ones of the cast celebrate all evening. */
export const firePowerHosts = (role: Role) =>
  isFirePowerTime(role) ? people.filter(({ online, level }) => online && level >= 53) : [];

export function newParty(role: Role, type: PartyType): Party {
  const length = type === PartyType.firePower ? firePowerLength : invitationLength;
  return { type, time: role.now + length, score: 0, share: [] };
}

const tell = (role: Role, { host, party }: Room) =>
  role.push('m_live_party_data_toc', { succ: true, role_id: host, data: party ?? {} });

const tiersDue = (party: Party | null) =>
  party?.type === PartyType.firePower
    ? tiers.filter(({ index, score }) => score <= party.score && !party.share.includes(index))
    : [];

/** Guests get the awards of each tier once a day, in however many rooms they celebrate. */
function handOut(role: Role, room: Room, due: Tier[]) {
  room.party?.share.push(...due.map(({ index }) => index));
  const isOwn = room === role.room;
  const earned = due.filter(({ index }) => isOwn || !role.today(`partyAwardShared:${index}`));
  // Once a party, not for each chest.
  const [first] = due;
  if (first?.index === 1 && !earned.includes(first)) {
    role.push('m_live_party_award_toc', { reason: { id: textId(onceADay) } });
  }
  if (!earned.length) return;
  if (!isOwn) for (const { index } of earned) role.did(`partyAwardShared:${index}`);
  const { score } = earned[earned.length - 1];
  const prizes = earned.flatMap(tier => tier.awards);
  const awards = giveOrSend(role, prizes, '火力全开的宝箱', [score]);
  const reason = { id: tierText, args: [score] };
  role.push('m_live_party_award_toc', { succ: true, awards, reason });
}

/** Something has happened in the room. Guests get what is due at once. A real host's party counts in the own room only. */
export function liven(role: Role, room: Room, points: number) {
  const { party } = room;
  if (party?.type !== PartyType.firePower || !points || otherPlayer(role, room.host)) return;
  // While its host is away, nobody clears one up that has ended.
  if (role.now >= party.time) return;
  party.score = Math.min(party.score + points, 999_999);
  if (room !== role.room) handOut(role, room, tiersDue(party));
  tell(role, room);
}

/** A guest of a real host is at the host's own party. */
function follow(role: Role, room: Room, { party }: Room) {
  const running = party && role.now < party.time ? party : null;
  const isSame = running?.time === room.party?.time;
  if (isSame && running?.score === room.party?.score) return;
  room.party = running && { ...running, share: isSame ? (room.party?.share ?? []) : [] };
  handOut(role, room, tiersDue(room.party));
  tell(role, room);
}

/** What the host has left unopened isn't lost. */
function endWhenDue(role: Role, room: Room) {
  if (!room.party || role.now < room.party.time) return;
  handOut(role, room, tiersDue(room.party));
  room.party = null;
  tell(role, room);
}

/** A party that the player has left running goes on. */
export function partiesOf(role: Role) {
  if (role.room.party) role.isOnAir = true;
  return {
    party_data: role.room.party ?? {},
    invite_used: role.today('invitationSent'),
    invite_cool: role.nextInvitation,
    active_used: role.today('firePowerHeld'),
  };
}

function refuseInvitation(role: Role, type: PartyType): Refusal | undefined {
  if (type !== PartyType.barrage && type !== PartyType.gift) return refuse('条件未达成');
  if (type === PartyType.gift && vipOf(role).level < giftInvitationVip) return refuse('VIP等级不足');
  if (role.today('invitationSent') >= invitationsADay) return refuse('次数已用完');
  if (role.now < role.nextInvitation) return refuse('还在冷却中');
  return undefined;
}

function refuseFirePower(role: Role): Refusal | undefined {
  if (!isFirePowerTime(role)) return refuse('现在不是活动时间');
  if (role.today('firePowerHeld')) return refuse('次数已用完');
  return undefined;
}

/** Invitations and fire-power parties. */
export default area({
  begin(role) {
    role.nextInvitation = 0;
  },

  tick(role) {
    if (!role.isOnAir) return;
    endWhenDue(role, role.room);
    const room = roomAround(role);
    const host = otherPlayer(role, room.host);
    if (host) follow(role, room, host.room);
    else endWhenDue(role, room);
  },

  m_live_party_start_tos(role, { type }) {
    const { room } = role;
    if (room.party || room.show) return refuse('正在活动中');
    const isFirePower = type === PartyType.firePower;
    const refusal = isFirePower ? refuseFirePower(role) : refuseInvitation(role, type);
    if (refusal) return refusal;

    const deed = isFirePower ? 'firePowerHeld' : 'invitationSent';
    role.did(deed);
    if (!isFirePower) role.nextInvitation = role.now + invitationPause;
    room.party = newParty(role, type);
    role.isOnAir = true;
    role.afterReply(() => tell(role, room));
    return { type, used: role.today(deed), cool: role.nextInvitation };
  },

  m_live_party_share_tos(role, { index }) {
    const tier = tiersDue(role.room.party).find(due => due.index === index);
    if (!tier) return refuse('条件未达成');
    handOut(role, role.room, [tier]);
    tell(role, role.room);
    return granted;
  },

  m_live_party_list_tos(role, { type }) {
    const players = playersIn(role).filter(({ room: { party } }) => party?.type === type && role.now < party.time);
    const hosts = [...players.map(asSomebody), ...(type === PartyType.firePower ? firePowerHosts(role) : [])];
    return { list: hosts.map(({ role_id, name }) => ({ key: role_id, val: name })) };
  },
});
