/** What anybody can do in a room: come, go, talk and give. */
import type { live_gift } from '../../src/Modules/Config/Tables';
import type { p_live_chat, p_live_guest } from '../../src/Modules/Net/Proto';
import { LiveTextType } from '../../src/Modules/WebCast/enums';
import { LineType } from '../../src/Modules/WebCastActivity/enums';
import { type Data, pairs } from '../area';
import { people, personOf, portraitOf } from '../people';
import { listenersIn } from '../players';
import type { Role } from '../Role';
import { Presence } from '../Session';
import { row, tables } from '../tables';
import { type Gifts, type Room, roomLevelOf, type Somebody, somebody } from './rooms';

const keptLines = 20;
const regulars = 6;
/** The notice that the whole realm reads about a great gift. */
const greatGiftNotice = 303;

export const worthOf = (gifts: Gifts = {}) =>
  pairs(gifts).reduce((sum, { key, value }) => sum + (row('live_gift', key)?.contribute ?? 0) * value, 0);

export function add(gifts: Gifts, id: number, count: number) {
  gifts[id] = (gifts[id] ?? 0) + count;
}

/** Those of the ids that stand for somebody, with what they have given to the room. */
export const guestRecords = (role: Role, room: Room, ids: number[]): Data<p_live_guest>[] =>
  ids.flatMap(id => {
    const guest = somebody(role, id);
    if (!guest) return [];
    const { name, vip, level, power } = guest;
    return { id, name, vip, level, power, head: portraitOf(guest), value: worthOf(room.gifts[id]) };
  });

/** Those of the cast who could come in. */
export const passersBy = (room: Room) =>
  people.filter(({ role_id, online }) => online && role_id !== room.host && !room.guests.includes(role_id));

export function arrive(role: Role, room: Room, id: number) {
  room.guests.push(id);
  role.push('m_live_guest_enter_toc', {
    succ: true,
    role_id: room.host,
    current: true,
    guests: guestRecords(role, room, [id]),
  });
}

export function depart(role: Role, room: Room, id: number) {
  room.guests = room.guests.filter(guest => guest !== id);
  role.push('m_live_guest_leave_toc', { succ: true, role_id: room.host, guest_id: id });
}

export function tellGuests(role: Role, room: Room) {
  const guests = guestRecords(role, room, room.guests);
  role.push('m_live_guest_enter_toc', { succ: true, role_id: room.host, current: false, guests });
}

/** For a player who walks in. */
export function tellHistory(role: Role, room: Room) {
  tellGuests(role, room);
  role.push('m_live_chat_toc', { succ: true, role_id: room.host, current: false, data: room.lines });
}

export function lineBy(role: Role, speaker: Somebody, content: Data<p_live_chat>): Data<p_live_chat> {
  return {
    role_id: speaker.role_id,
    role_name: speaker.name,
    role_head: portraitOf(speaker),
    live_level: roomLevelOf(role, speaker),
    chat_time: role.now,
    chat_type: LineType.plain,
    ...content,
  };
}

/** One of the table's lines that the room is great enough for. */
export function smallTalk(role: Role, room: Room, type = LiveTextType.barrage): Data<p_live_chat> {
  const texts = tables.live_text.filter(text => text.type === type && text.lv <= room.level);
  return { chat_index: role.chance.pick(texts).id };
}

/** Keeps a line, and returns the message that shows it. */
export function record(room: Room, line: Data<p_live_chat>) {
  room.lines = [...room.lines, line].slice(-keptLines);
  return { succ: true, role_id: room.host, current: true, data: [line] };
}

/** Who sleeps needn't hear it late: hundreds of gifts would then play for minutes. */
export function say(role: Role, room: Room, speaker: Somebody, content: Data<p_live_chat>) {
  const news = record(room, lineBy(role, speaker, content));
  if (role.presence !== Presence.asleep) role.push('m_live_chat_toc', news);
}

/** The same gift from the same giver counts as a combo, as long as they follow each other quickly. */
export function present(role: Role, room: Room, giver: Somebody, gift: live_gift, count: number) {
  const { role_id, name } = giver;
  const { combo } = room;
  const goesOn = combo?.giver === role_id && combo.gift === gift.id && role.now <= combo.until;
  const times = goesOn ? combo.times + 1 : 1;
  room.combo = { giver: role_id, gift: gift.id, times, until: role.now + gift.continuous_time };
  room.gifts[role_id] ??= {};
  add(room.gifts[role_id], gift.id, count);
  say(role, room, giver, { gift_id: gift.id, gift_num: count, repeat_times: times });

  const [announced, isAnnounced] = gift.notice[0] ?? [];
  if (!isAnnounced || count !== announced) return;
  const data = { id: greatGiftNotice, args: [name, count > 1 ? `${gift.name}×${count}` : gift.name] };
  for (const one of readersOf(role, role_id)) {
    one.push('m_chat_notice_toc', { data, param1: room.host, param2: gift.id });
  }
}

/** All players hear of a player's great gift from the giver, and not again from each onlooker. */
function readersOf(role: Role, giverId: number): Role[] {
  if (giverId !== role.id) return personOf(giverId) ? [role] : [];
  return listenersIn(role);
}

/** The gifts that the viewers of a room choose from. */
export const giftsUnlockedIn = (room: Room) =>
  tables.live_gift.filter(({ show_type, unlock_lv }) => show_type && unlock_lv <= room.level);

/** Makes a room one that was lively before the player looked: its regulars have given many cheap gifts, few dear ones. */
export function seatRegulars(role: Role, room: Room) {
  const { chance } = role;
  for (const guest of chance.some(passersBy(room), regulars)) {
    const gifts = chance.some(giftsUnlockedIn(room), 3);
    const countOf = (gift: live_gift) => chance.between(1, Math.ceil((100 * room.level) / gift.contribute));
    room.guests.push(guest.role_id);
    room.gifts[guest.role_id] = Object.fromEntries(gifts.map(gift => [gift.id, countOf(gift)]));
    room.lines.push(lineBy(role, guest, smallTalk(role, room)));
  }
}
