import { set } from '../../src/engine';
import { GoodsType } from '../../src/Modules/Common/enums';
import { LetterState } from '../../src/Modules/Mail/enums';
import { items, range } from '../../tables/make';
import { area, granted, refuse } from '../area';
import { type Amount, asAward, type Role, unbound } from '../Role';
import { Presence } from '../Session';
import { row, textId } from '../tables';
import type { ServerText, TextArgument } from '../texts';
import { day, hour, minute } from '../time';
import { grantable } from './bag';
import { lackOfRoom } from './equipment';

declare module '../Role' {
  interface Role {
    letters: Letter[];
    /** No number is given twice, so that a late request can't hit another letter. */
    lastLetter: number;
    /** What `giveOrSend` keeps for a role without a link. */
    parcels: Parcel[];
  }
}

declare module '../deeds' {
  interface Deeds {
    /** By the row of its title. */
    letterOpened: number;
  }
}

interface Letter {
  seq: number;
  title: ServerText;
  text: ServerText;
  has_read: LetterState;
  attachment: { type: number; param: number; count: number }[];
  recv_time: number;
}

interface Parcel {
  awards: Amount[];
  /** The row of the letter's title. An older file has its words. */
  title: number | string;
  args: TextArgument[];
}

/** One message must have room for all letters. */
const mostLetters = 150;

const plainParcel = '你的包裹到了';

/** A letter of congratulation comes at every tenth level. */
const milestone = 10;

export default area({
  begin(role) {
    role.letters = [];
    role.lastLetter = 0;
    role.parcels = [];
    const welcome = sendLetter(role, '欢迎来到星光直播', [[GoodsType.Gold, 5000], items(1010001, 2)]);
    if (!role.sample) return;
    const earlier = (title: string, age: number, has_read: LetterState, awards?: Amount[]) =>
      set(sendLetter(role, title, awards), { recv_time: role.now - age, has_read });
    welcome.recv_time -= 10 * minute;
    earlier('一封粉丝来信', 3 * hour, LetterState.Unread);
    earlier('主播满意度调查', day, LetterState.Read);
    earlier('系统维护通知', 2 * day, LetterState.Read);
    earlier('公会周报', 3 * day, LetterState.Claimed, [[GoodsType.BidDiamond, 50]]);
  },

  onDeed(role, deed, times) {
    if (deed !== 'level') return;
    const { level } = role.base;
    for (const reached of range(level - times + 1, level)) {
      if (reached % milestone === 0) sendLetter(role, '{0}级成长贺礼', [[GoodsType.Gold, reached * 500]], [reached]);
    }
  },

  newDay(role, _before, leftovers) {
    const found = leftovers.filter(([, awards]) => awards.length);
    const features = [...new Set(found.map(([from]) => from))].join('、');
    if (found.length) sendLetter(role, '没来得及领的奖励', merged(found.flatMap(([, awards]) => awards)), [features]);
  },

  /** The client has come back, and hears the messages that it has missed. */
  whileAwake(role) {
    if (role.parcels.length) role.give(...role.parcels.splice(0).flatMap(({ awards }) => awards));
  },

  /** Whatever can be claimed stays, and comes first, the newest before all; of the others, the oldest make room. */
  m_letter_get_mailbox_tos(role) {
    for (const { awards, title, args } of role.parcels.splice(0)) {
      const id = typeof title === 'number' ? title : (row('LangTxt', title, 'name')?.id ?? textId(plainParcel));
      post(role, id, awards, args);
    }
    const claimable = role.letters.filter(isClaimable).reverse();
    const others = role.letters.filter(letter => !isClaimable(letter)).slice(-mostLetters);
    role.letters = role.letters.filter(letter => isClaimable(letter) || others.includes(letter));
    return { recv_letters: [...claimable, ...others.reverse()].slice(0, mostLetters) };
  },

  m_letter_read_letter_tos(role, { seq }) {
    const letter = find(role, seq);
    if (!letter) return refuse('邮件不存在');
    if (isClaimable(letter)) return refuse('请先领取附件');
    if (isUnread(letter)) open(role, letter);
    return granted;
  },

  m_letter_get_attach_tos(role, { seq }) {
    const letter = find(role, seq);
    if (!letter) return refuse('邮件不存在');
    if (!isClaimable(letter)) return refuse('附件已经领取过了');
    const noRoom = lackOfRoom(role, awardsOf(letter));
    if (noRoom) return noRoom;
    return { award: open(role, letter).map(({ type, id, count }) => ({ type, param: id, count })) };
  },

  m_letter_delete_letter_tos(role, { seq }) {
    const letter = find(role, seq);
    if (!letter) return refuse('邮件不存在');
    if (isClaimable(letter)) return refuse('请先领取附件');
    role.letters = role.letters.filter(other => other !== letter);
    return granted;
  },

  m_letter_attach_onekey_tos(role) {
    const claimable = role.letters.filter(isClaimable);
    if (!claimable.length) return refuse('没有可以领取的附件');
    const opened = claimable.filter(letter => !lackOfRoom(role, awardsOf(letter)) && open(role, letter));
    return opened.length ? { list: opened.map(({ seq }) => seq) } : lackOfRoom(role, awardsOf(claimable[0]))!;
  },

  m_letter_delete_onekey_tos(role) {
    const read = role.letters.filter(letter => !isUnread(letter));
    role.letters = role.letters.filter(isUnread);
    return { del_list: read.map(({ seq }) => seq) };
  },

  commands: {
    letter(role, type: number, id: number, count: number, isBound: number) {
      if (!grantable(id || type, count)) return false;
      sendLetter(role, plainParcel, [id ? [isBound ? type : type + unbound, id, count] : [type, count]]);
      return true;
    },
  },
});

/** For every area that has something to send. The title is that of a `letter` in the tables; `args` fill both texts. */
export function sendLetter(role: Role, title: string, awards: Amount[] = [], args: TextArgument[] = []): Letter {
  return post(role, textId(title), awards, args);
}

function post(role: Role, id: number, awards: Amount[], args: TextArgument[]): Letter {
  const letter = {
    seq: ++role.lastLetter,
    title: { id, args },
    text: { id: id + 1, args },
    has_read: LetterState.Unread,
    attachment: awards.map(asAttachment),
    recv_time: role.now,
  };
  role.letters.push(letter);
  if (role.exists) role.push('m_letter_new_letter_toc', { new_letter: letter });
  return letter;
}

/**
 * Hands over the awards of something that may end while the role is away, and returns them for the message that tells of
 * them. A client that comes back still hears it; one that logs in anew doesn't, and finds a letter.
 */
export function giveOrSend(role: Role, awards: Amount[], title: string, args: TextArgument[]) {
  const id = textId(title);
  if (role.presence === Presence.awake) return role.give(...awards);
  role.parcels.push({ awards, title: id, args });
  return awards.map(asAward);
}

/** Each kind of goods and money once. */
function merged(awards: Amount[]): Amount[] {
  const sums = new Map<string, Amount>();
  for (const award of awards) {
    const [type, id] = award;
    const kind = `${type} ${award.length > 2 ? id : type}`;
    sums.set(kind, award.with(-1, award.at(-1)! + (sums.get(kind)?.at(-1) ?? 0)));
  }
  return [...sums.values()];
}

const asAttachment = ([type, ...rest]: Amount) =>
  rest.length > 1 ? { type, param: rest[0], count: rest[1] } : { type, param: 0, count: rest[0] };

const find = (role: Role, seq: number) => role.letters.find(letter => letter.seq === seq);
const isUnread = (letter: Letter) => letter.has_read === LetterState.Unread;
const isClaimable = (letter: Letter) => isUnread(letter) && letter.attachment.length > 0;

const awardsOf = ({ attachment }: Letter): Amount[] =>
  attachment.map(({ type, param, count }) => (param ? [type, param, count] : [type, count]));

/** Hands over what an unread letter holds. */
function open(role: Role, letter: Letter) {
  letter.has_read = letter.attachment.length ? LetterState.Claimed : LetterState.Read;
  const came = role.give(...awardsOf(letter));
  role.did(`letterOpened:${letter.title.id}`);
  return came;
}
