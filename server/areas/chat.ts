import { firstBubble, Marker, worldLevelRow } from '../../src/Modules/Chat/enums';
import { ChatMsgType } from '../../src/Modules/Common/enums';
import { area, granted, noReply, refuse } from '../area';
import { answer, asPlainText, firstLines, startTalk, talk } from '../chat/cast';
import { beginHistory, type Line, linesOf, type Speech, say, tellHistory } from '../chat/lines';
import { guildOf } from '../guild/world';
import { personOf } from '../people';
import { playerOf } from '../players';
import type { Role } from '../Role';
import { setting, tables, textId } from '../tables';
import { inOneLine } from '../texts';

declare module '../Role' {
  interface Role {
    /** The rows of `ChatBubble` that it owns. */
    bubbles: number[];
    hasChatHistory: boolean;
  }
}

const longestLine = 120;
/** Each line takes every client some work, so nobody says more than this in so many seconds. */
const fastest = { lines: 10, seconds: 5 };

export default area({
  begin(role) {
    role.bubbles = role.sample ? [firstBubble, 2, 3] : [firstBubble];
    role.bubble = firstBubble;
    role.chatHistory = [];
    role.hasChatHistory = false;
    startTalk(role);
  },

  enter(role) {
    // Not in `begin`: the guilds aren't seated by then.
    if (!role.hasChatHistory) beginHistory(role, firstLines(role));
    role.hasChatHistory = true;
    startTalk(role);
    tellHistory(role);
  },

  whileAwake: talk,

  /** The line comes back as everybody hears it. */
  m_chat_msg_tos(role, { channel_id, target_id, body, is_auto_send: isByGame }) {
    const isPrivate = channel_id === ChatMsgType.Private;
    const words = [...inOneLine(body)].slice(0, longestLine).join('');
    const speech: Speech = {
      channel_id,
      role_id: role.id,
      target_id: isPrivate || target_id === guildOf(role)?.id ? target_id : 0,
      body: isByGame || isPrivate ? words : asPlainText(words),
    };
    // An envelope has gone out already: whoever read of a pause would send another.
    if (isTooFast(role)) return body === Marker.RedEnvelope ? noReply : complain(role, '还在冷却中');
    const fault = faultIn(role, speech, isByGame);
    if (fault) return complain(role, fault);
    say(role, speech);
    if (isByGame) return noReply;
    if (channel_id === ChatMsgType.World) role.did('worldChat');
    answer(role, speech);
    return noReply;
  },

  m_chat_bubble_list_tos: bubblesOf,

  m_chat_bubble_use_tos(role, { id }) {
    if (role.bubbles.includes(id)) role.bubble = id;
    role.push('m_chat_bubble_list_toc', bubblesOf(role));
  },

  uses: Object.fromEntries(tables.ChatBubble.map(({ id, goodsId }) => [goodsId, (role: Role) => unlock(role, id)])),
});

function isTooFast(role: Role) {
  const isRecent = ({ role_id, ctime }: Line) => role_id === role.id && ctime > role.now - fastest.seconds;
  return linesOf(role).filter(isRecent).length >= fastest.lines;
}

function faultIn(role: Role, { channel_id, target_id = 0, body }: Speech, isByGame: boolean): string | null {
  if (!body) return '消息内容不能为空';
  switch (channel_id) {
    case ChatMsgType.World:
      return isByGame || role.base.level >= setting(worldLevelRow) ? null : '等级不足';
    case ChatMsgType.Family:
      return guildOf(role) ? null : '你还没有加入公会';
    case ChatMsgType.Private: {
      const player = playerOf(role.server, target_id);
      if (!personOf(target_id) && player?.serverId !== role.serverId) return '没有找到这位玩家';
      if (player?.blocked.includes(role.id)) return '对方不想接收你的消息';
      // Nobody finds the lines of a stranger.
      return player && !player.friends.includes(role.id) ? '对方还不是你的好友' : null;
    }
    default:
      return '暂时不支持该频道发送信息';
  }
}

/** The reply to a line has no room for a reason. */
function complain(role: Role, fault: string): typeof noReply {
  role.push('m_chat_error_toc', { reason: { id: textId(fault) } });
  return noReply;
}

function bubblesOf(role: Role) {
  return { list: role.bubbles.map(id => ({ id, use: id === role.bubble })) };
}

function unlock(role: Role, id: number) {
  if (role.bubbles.includes(id)) return refuse('你已经拥有这个气泡了');
  role.bubbles.push(id);
  role.push('m_chat_bubble_list_toc', bubblesOf(role));
  return granted;
}
