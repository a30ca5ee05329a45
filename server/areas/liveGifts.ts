import { GoodsType } from '../../src/Modules/Common/enums';
import type { live_gift } from '../../src/Modules/Config/Tables';
import { GiftSource } from '../../src/Modules/WebCast/enums';
import { mostGifts } from '../../src/Modules/WebCast/rules';
import { area, granted, pairs, refuse } from '../area';
import { add, guestRecords, present, worthOf } from '../live/audience';
import {
  asSomebody,
  type Gifts,
  levelRow,
  onlookers,
  type Room,
  roomAround,
  roomOf,
  type Somebody,
} from '../live/rooms';
import { people, personOf } from '../people';
import { otherPlayer } from '../players';
import type { Role } from '../Role';
import { row } from '../tables';
import { liven } from './liveParties';

declare module '../Role' {
  interface Role {
    giftBox: Gifts;
  }
}

declare module '../deeds' {
  interface Deeds {
    /** In the own live room, by `live_gift`. */
    giftReceived: number;
    giftBoxEmptied: true;
  }
}

const listedGivers = 30;
/** Contribution for one point of a party's score. */
const perPartyPoint = 5;

/** The last gift that fits may be worth more than the space that was left. */
const storageOf = (role: Role) => Math.min(worthOf(role.giftBox), levelRow(role.room).contribute_storage);

export const isGiftBoxFull = (role: Role) => storageOf(role) >= levelRow(role.room).contribute_storage;

export const giftBoxOf = (role: Role) => ({
  box_value: storageOf(role),
  box_gifts: pairs(role.giftBox).map(({ key, value }) => ({ gift_id: key, gift_num: value })),
});

/** After the room has risen, more of what was too much for the box counts. */
export function tellGiftBox(role: Role) {
  const [gift] = pairs(role.giftBox);
  if (gift) role.push('m_live_recv_gift_toc', { succ: true, gift_id: gift.key, gift_num: 0, storage: storageOf(role) });
}

/** A gift to a full box is still seen, and counts for the rankings. */
export function giveToRoom(role: Role, room: Room, giver: Somebody, gift: live_gift, count: number) {
  const isOwn = room === role.room;
  // The box first: its news would end the burst with which the screen greets the gift.
  if (isOwn && !isGiftBoxFull(role)) {
    add(role.giftBox, gift.id, count);
    role.push('m_live_recv_gift_toc', { succ: true, gift_id: gift.id, gift_num: count, storage: storageOf(role) });
  }
  present(role, room, giver, gift, count);
  if (isOwn) role.did(`giftReceived:${gift.id}`, count);
}

function priceOf(gift: live_gift, count: number, source: GiftSource): number[][] | null {
  if (source === GiftSource.bag) return [[GoodsType.Prop, gift.id, count]];
  if (source !== GiftSource.shop || !gift.show_type) return null;
  return gift.consume.map(([money, amount]) => [money, amount * count]);
}

/** Gifts: the box of the own room, giving to others, and who has given what. */
export default area({
  begin(role) {
    role.giftBox = role.sample ? { 3001: 7, 3002: 2, 3003: 1 } : { 3001: 3 };
    if (role.sample) role.give([GoodsType.Prop, 3002, 10], [GoodsType.Prop, 3008, 1]);
  },

  m_live_pick_gift_tos(role) {
    const storage = storageOf(role);
    if (!storage) return refuse('礼物箱还是空的');
    role.contribution += storage;
    role.giftBox = {};
    role.did('giftBoxEmptied');
    return { reset_box: true, contribute: role.contribution };
  },

  /** Hosts who are online keep their boxes empty. */
  m_live_give_check_tos(role, { role_id }) {
    if (!role.visiting || role_id !== role.visiting) return refuse('你不在这个直播间');
    const player = otherPlayer(role, role_id);
    return { full: player ? isGiftBoxFull(player) : !personOf(role_id)?.online };
  },

  m_live_give_gift_tos(role, { role_id, gift_id, gift_num, gift_from }) {
    if (!role.visiting || role_id !== role.visiting) return refuse('你不在这个直播间');
    const gift = row('live_gift', gift_id);
    const price = gift && priceOf(gift, gift_num, gift_from);
    if (!gift || !price || gift_num < 1 || gift_num > mostGifts) return refuse('条件未达成');
    if (!role.pay(...price)) return refuse(gift_from === GiftSource.bag ? '材料不足' : '货币不足');
    role.did(`giftSent:${gift_id}`, gift_num);
    const room = roomAround(role);
    role.afterReply(() => {
      const points = Math.ceil((gift.contribute * gift_num) / perPartyPoint);
      giveToRoom(role, room, asSomebody(role), gift, gift_num);
      liven(role, room, points);
      for (const { viewer, room } of onlookers(role, role_id)) {
        giveToRoom(viewer, room, asSomebody(role), gift, gift_num);
        liven(viewer, room, points);
      }
    });
    return granted;
  },

  /** The room's screen asks for this whenever it shows, and so puts the player on air. */
  m_live_give_rank_tos(role, { role_id }) {
    role.isOnAir = true;
    const room = roomOf(role, role_id);
    if (!room) return { datas: [] };
    const givers = pairs(room.gifts).sort((a, b) => worthOf(b.value) - worthOf(a.value));
    const ids = givers.slice(0, listedGivers).map(({ key }) => key);
    return { datas: guestRecords(role, room, ids) };
  },

  m_live_show_give_tos: (role, { recv_id, give_id }) => ({ list: pairs(roomOf(role, recv_id)?.gifts[give_id] ?? {}) }),

  commands: {
    /** One of the cast gives to the room that the player is in. */
    live_gift(role, id: number, count = 1, giverId = people[0].role_id) {
      const gift = row('live_gift', id);
      const giver = personOf(giverId);
      if (!gift || !giver || !(count >= 1 && count <= mostGifts)) return false;
      giveToRoom(role, roomAround(role), giver, gift, count);
      return true;
    },
  },
});
