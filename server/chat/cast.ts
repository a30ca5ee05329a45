/** The cast chat among themselves, and answer the players. */
import { Marker, separator } from '../../src/Modules/Chat/enums';
import { ChatMsgType } from '../../src/Modules/Common/enums';
import { Chance } from '../Chance';
import { allGuilds, guildOf } from '../guild/world';
import { people, personOf } from '../people';
import type { Role } from '../Role';
import { shared } from '../shared';
import { minute } from '../time';
import { type Line, lineOf, type Speech, say } from './lines';
import { guildTopics, privateAnswers, publicAnswers, welcome, worldTopics } from './script';

declare module '../Role' {
  interface Role {
    /** What the cast are about to answer, and when. */
    comingLines: ComingLine[];
    nextAnnouncement: number;
  }
}

declare module '../guild/Guild' {
  interface Guild {
    talk?: Talk;
  }
}

interface ComingLine {
  due: number;
  speech: Speech;
}

/** What the cast talk about among themselves, for all who hear them. */
interface Talk {
  comingLines: ComingLine[];
  /** How they began to talk, the latest last. */
  openings: string[];
  nextTopic: number;
}

const { World, Family, Private, System } = ChatMsgType;

const newTalk = (): Talk => ({ comingLines: [], openings: [], nextTopic: 0 });
const worldTalk = shared('worldTalk', newTalk);

const quietAtFirst = 2 * minute;
/** What they talk about in a channel, and the least and most seconds from one topic to the next. */
const talks: Record<number, { topics: string[][]; pause: [number, number] }> = {
  [World]: { topics: worldTopics, pause: [40, 100] },
  [Family]: { topics: guildTopics, pause: [100, 240] },
};
const announcementPause = 10 * minute;
/** Rows of `LangTxt`. */
const announcements = [811, 812, 813, 814];

/** Talk has dice of its own: it must not change the luck of what the player is doing. */
const diceOf = (role: Role) => new Chance(role.now * 31 + role.id + role.comingLines.length);

/** Those of the cast who are there to speak in a channel. */
const speakersIn = (role: Role, channel: ChatMsgType) =>
  people.filter(({ online, role_id }) => online && (channel === World || guildOf(role)?.member(role_id)));

export function startTalk(role: Role) {
  role.comingLines = [];
  role.nextAnnouncement = role.now + announcementPause;
}

export function talk(role: Role) {
  speakUp(role, role);
  converse(role, worldTalk(role), World);
  const guild = guildOf(role);
  if (guild) {
    guild.talk ??= newTalk();
    converse(role, guild.talk, Family);
  }
  if (role.now >= role.nextAnnouncement) announce(role);
}

function speakUp(role: Role, talk: Pick<Talk, 'comingLines'>) {
  const due = talk.comingLines.filter(({ due }) => due <= role.now);
  talk.comingLines = talk.comingLines.filter(line => !due.includes(line));
  for (const { speech } of due) say(role, speech);
}

/** Whoever hears it keeps it going. After a time without any listener it is quiet at first. */
function converse(role: Role, talk: Talk, channel: ChatMsgType) {
  const { now } = role;
  if (now > talk.nextTopic + minute) Object.assign(talk, { comingLines: [], nextTopic: now + quietAtFirst });
  speakUp(role, talk);
  if (now >= talk.nextTopic) raiseTopic(role, talk, channel);
}

function raiseTopic(role: Role, talk: Talk, channel_id: ChatMsgType) {
  const dice = diceOf(role);
  const { topics, pause } = talks[channel_id];
  talk.nextTopic = role.now + dice.between(...pause);
  if (channel_id === World && dice.happens(0.1)) return plan(role, talk, 0, recruiting(role, dice));
  const topic = newTopic(talk, topics, dice);
  dice.some(speakersIn(role, channel_id), topic.length).forEach(({ role_id }, i) => {
    plan(role, talk, 6 * i, { channel_id, role_id, body: topic[i] });
  });
}

/** One of the half that was longest left alone. */
function newTopic(talk: Talk, topics: string[][], dice: Chance): string[] {
  const { openings } = talk;
  const rested = topics.toSorted(([one], [other]) => openings.indexOf(one) - openings.indexOf(other));
  const topic = dice.pick(rested.slice(0, topics.length / 2));
  talk.openings = [...openings.filter(opening => opening !== topic[0]), topic[0]];
  return topic;
}

function announce(role: Role) {
  role.nextAnnouncement = role.now + announcementPause;
  role.push('m_chat_notice_sys_toc', { data: { id: diceOf(role).pick(announcements) } });
}

function plan({ now }: Role, talk: Pick<Talk, 'comingLines'>, seconds: number, speech: Speech | null) {
  if (speech) talk.comingLines.push({ due: now + seconds, speech });
}

/** A leader among the cast looks for members. */
function recruiting(role: Role, dice: Chance): Speech | null {
  const open = allGuilds(role).filter(({ leader, isFull }) => !isFull && personOf(leader?.role_id ?? 0)?.online);
  const [guild] = dice.some(open, 1);
  if (!guild?.leader) return null;
  const body = [guild.level, '级公会', guild.name, `收人了！${Marker.Recruit}`].join(separator);
  return { channel_id: World, role_id: guild.leader.role_id, target_id: guild.id, body };
}

/** Somebody who has heard the player answers in a moment. */
export function answer(role: Role, { channel_id, target_id, body }: Speech) {
  const dice = diceOf(role);
  const isPrivate = channel_id === Private;
  const hearers = isPrivate
    ? people.filter(({ role_id, online }) => online && role_id === target_id)
    : speakersIn(role, channel_id).filter(({ role_id }) => !role.blocked.includes(role_id));
  const [speaker] = dice.some(hearers, 1);
  const [, answers] = (isPrivate ? privateAnswers : publicAnswers).find(([heard]) => heard.test(body)) ?? [];
  if (!speaker || !answers) return;
  const words = dice.pick(answers).replace('{0}', () => asPlainText(role.base.role_name));
  plan(role, role, dice.between(2, 4), {
    channel_id,
    role_id: speaker.role_id,
    target_id: isPrivate ? role.id : 0,
    body: words,
  });
}

/** With wide bars, what a person has written makes no link and no coloured part. */
export const asPlainText = (text: string) => text.replaceAll('|', '｜');

/** What was said before the role first came. */
export function firstLines(role: Role): Line[] {
  const by = (index: number, body: string, channel_id = World): Speech => ({
    channel_id,
    role_id: people[index].role_id,
    body,
  });
  const speeches = [
    ...welcome.map(body => ({ channel_id: System, role_id: 0, body })),
    by(0, guildTopics[0][0], Family),
    by(1, guildTopics[0][1], Family),
    by(2, ['我刚刚在公会使用', '豪华签到', '，公会经验增加', 200, `。${Marker.SignIn}`].join(separator), Family),
    by(8, '这周再冲一冲，咱们就能升级啦[20]', Family),
    recruiting(role, new Chance(1)),
    by(44, '初来乍到，请多关照[17]'),
    by(10, '欢迎欢迎，不懂的尽管问[21]'),
    by(2, `新歌首唱，来听呀！${Marker.LiveRoom}`),
    by(14, '也太好听了吧[03][03]'),
    by(1, '今天不休息了，冲！[20]'),
  ];
  return speeches.flatMap(speech => (speech ? lineOf(role, speech) : []));
}
