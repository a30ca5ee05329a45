import type { live_gift } from '../../src/Modules/Config/Tables';
import { PartyType, SkillType } from '../../src/Modules/WebCast/enums';
import { area } from '../area';
import { arrive, depart, giftsUnlockedIn, passersBy, say, smallTalk } from '../live/audience';
import { type Room, roomAround } from '../live/rooms';
import { type Person, personOf } from '../people';
import type { Role } from '../Role';
import { Presence } from '../Session';
import { row } from '../tables';
import { giveToRoom } from './liveGifts';
import { liven } from './liveParties';
import { isSkillRunning } from './liveSkills';

type Act = 'arrive' | 'depart' | 'talk' | 'give';

interface Mood {
  /** Least and most seconds between two acts. */
  pause: [number, number];
  weights: Record<Act, number>;
}

const calm: Mood = { pause: [2, 3], weights: { arrive: 2, depart: 1, talk: 3, give: 4 } };
const chatty: Mood = { pause: [1, 1], weights: { arrive: 3, depart: 1, talk: 7, give: 1 } };
const generous: Mood = { pause: [1, 2], weights: { arrive: 1, depart: 0, talk: 1, give: 8 } };
const fiery: Mood = { pause: [1, 2], weights: { arrive: 2, depart: 1, talk: 4, give: 4 } };

const partyMoods = { [PartyType.barrage]: chatty, [PartyType.gift]: generous, [PartyType.firePower]: fiery };

/** What each act adds to the score of a party. */
const liveliness: Record<Act, number> = { arrive: 5, depart: 0, talk: 7, give: 15 };

const fewestGuests = 3;
const mostGuests = 15;
const rose = 3002;
const comboChance = 0.5;

function moodOf(role: Role, room: Room): Mood {
  const isOwn = room === role.room;
  if (isOwn && isSkillRunning(role, SkillType.gift)) return generous;
  if (isOwn && isSkillRunning(role, SkillType.barrage)) return chatty;
  return room.party?.type ? partyMoods[room.party.type] : calm;
}

const hasNoGifts = (room: Room) => !Object.keys(room.gifts).length;

/** A new streamer doesn't wait long for the first viewer, nor for the first rose. */
function nextAct(role: Role, room: Room, { weights }: Mood): Act {
  if (!room.guests.length) return 'arrive';
  if (hasNoGifts(room)) return 'give';
  const act = role.chance.weighted(Object.keys(weights) as Act[], one => weights[one]);
  if (act === 'depart' && room.guests.length <= fewestGuests) return 'arrive';
  return act === 'arrive' && room.guests.length >= mostGuests ? 'depart' : act;
}

/** The dearer a gift, the rarer. */
function chooseGift(role: Role, room: Room): live_gift {
  const first = hasNoGifts(room) ? row('live_gift', rose) : undefined;
  return first ?? role.chance.weighted(giftsUnlockedIn(room), ({ contribute }) => contribute ** -0.75);
}

function give(role: Role, room: Room, guest: Person) {
  const { combo } = room;
  const repeats = combo && role.now <= combo.until && role.chance.happens(comboChance);
  const giver = repeats && room.guests.includes(combo.giver) && personOf(combo.giver);
  const gift = giver && row('live_gift', combo.gift);
  if (giver && gift) giveToRoom(role, room, giver, gift, 1);
  else giveToRoom(role, room, guest, chooseGift(role, room), 1);
}

/** What somebody who is in the room does. */
const guestActs: Record<Exclude<Act, 'arrive'>, (role: Role, room: Room, guest: Person) => void> = {
  depart: (role, room, guest) => depart(role, room, guest.role_id),
  talk: (role, room, guest) => say(role, room, guest, smallTalk(role, room)),
  give,
};

function perform(role: Role, room: Room, act: Act) {
  const guests = room.guests.flatMap(id => personOf(id) ?? []);
  if (act === 'arrive' || !guests.length) arrive(role, room, role.chance.pick(passersBy(room)).role_id);
  else guestActs[act](role, room, role.chance.pick(guests));
  liven(role, room, liveliness[act]);
}

/** The viewers of the room that the player is in. */
export default area({
  tick(role) {
    if (!role.isOnAir) return;
    const room = roomAround(role);
    // Only to a party do they matter while nobody looks.
    if (role.presence === Presence.asleep && !room.party) return;
    const mood = moodOf(role, room);
    const wait = room.nextTurn - role.now;
    // A turn further off is from before the mood rose, or before the clock was turned back.
    if (wait > 0 && wait < mood.pause[1]) return;
    room.nextTurn = role.now + role.chance.between(...mood.pause);
    perform(role, room, nextAct(role, room, mood));
  },
});
