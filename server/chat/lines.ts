/** Who hears a line. */
import { firstBubble } from '../../src/Modules/Chat/enums';
import { ChatMsgType } from '../../src/Modules/Common/enums';
import type { p_chat_msg } from '../../src/Modules/Net/Proto';
import type { Data } from '../area';
import { profileOf } from '../guild/records';
import { guildWith } from '../guild/world';
import { personOf } from '../people';
import { playerOf, playersIn } from '../players';
import type { Role } from '../Role';
import type { Realm } from '../realms';
import { shared } from '../shared';
import { tables } from '../tables';

export interface Speech {
  channel_id: ChatMsgType;
  role_id: number;
  body: string;
  /** Who is whispered to, or the guild that a line is about. */
  target_id?: number;
}

export type Line = Data<p_chat_msg> & Speech & { ctime: number };

declare module '../Role' {
  interface Role {
    /** What only it reads when it enters: the last lines of its guild, and the last private ones. */
    chatHistory: Line[];
    /** The row of `ChatBubble` in use. */
    bubble: number;
  }
}

/** Of the world, of a guild, and of what two friends have whispered. */
const linesKept = 30;
/** One message has room for so many, however long. */
const linesInMessage = 3 * linesKept;

/** What was last said to the world. */
const worldLines = shared('worldLines', (): Line[] => []);
const isToWorld = ({ channel_id }: Line) => channel_id === ChatMsgType.World;

/** The cast buy their bubbles from VIP 3 on. 0 is the plain one, which differs for own lines and those of others. */
function bubbleOf({ server }: Realm, id: number) {
  const { vip = 0 } = personOf(id) ?? {};
  const bubble = playerOf(server, id)?.bubble ?? (vip < 3 ? firstBubble : 1 + (id % tables.ChatBubble.length));
  return bubble === firstBubble ? 0 : bubble;
}

export function lineOf(realm: Realm, speech: Speech): Line {
  const { server } = realm;
  const { name, picture, level, vip } = profileOf(server, speech.role_id) ?? {};
  return {
    role_name: name,
    role_pic: picture,
    role_lev: level,
    role_vip: vip,
    role_job: guildWith(realm, speech.role_id)?.member(speech.role_id)?.job,
    bubble: bubbleOf(realm, speech.role_id),
    ctime: server.now,
    ...speech,
  };
}

function listeners(realm: Realm, { channel_id, role_id, target_id }: Speech) {
  if (channel_id === ChatMsgType.Family) return guildWith(realm, role_id)?.players ?? [];
  const all = playersIn(realm);
  return channel_id === ChatMsgType.Private ? all.filter(({ id }) => id === role_id || id === target_id) : all;
}

/** A player or one of the cast says something. */
export function say(realm: Realm, speech: Speech) {
  const line = lineOf(realm, speech);
  if (isToWorld(line)) {
    const lines = worldLines(realm);
    lines.push(line);
    lines.splice(0, lines.length - linesKept);
  }
  const all = listeners(realm, speech);
  realm.server.pushAll(all, 'm_chat_msg_toc', { data: line });
  if (!isToWorld(line)) for (const role of all) remember(role, line);
}

/** Neither a busy guild nor a talkative friend pushes out what another friend has whispered. */
function remember(role: Role, line: Line) {
  const friendIn = ({ channel_id, role_id, target_id }: Line) =>
    channel_id === ChatMsgType.Private ? (role_id === role.id ? target_id : role_id) : 0;
  const sameTalk = role.chatHistory.filter(
    other => other.channel_id === line.channel_id && friendIn(other) === friendIn(line),
  );
  const dropped = sameTalk.slice(0, 1 - linesKept);
  role.chatHistory = [...role.chatHistory.filter(kept => !dropped.includes(kept)), line];
}

/** What was said before the role first came. The world has heard its part only once. */
export function beginHistory(role: Role, lines: Line[]) {
  const heard = worldLines(role);
  if (!heard.length) heard.push(...lines.filter(isToWorld));
  role.chatHistory.unshift(...lines.filter(line => !isToWorld(line)));
}

/** What the role can read, apart from what the system says. */
export const linesOf = (role: Role) => [...role.chatHistory, ...worldLines(role)];

export function tellHistory(role: Role) {
  const guild = guildWith(role, role.id);
  role.chatHistory = role.chatHistory.filter(
    line => line.channel_id !== ChatMsgType.Family || guild?.member(line.role_id),
  );
  const list = linesOf(role)
    .filter(({ role_id }) => !role.blocked.includes(role_id))
    .sort((a, b) => a.ctime - b.ctime);
  while (list.length) role.push('m_chat_history_toc', { list: list.splice(0, linesInMessage) });
}
