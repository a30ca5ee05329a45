/*
 * Shows the chat bar, the channels of the chat panel, the notices and the private talk with a
 * friend. `open`, `speak` and `whisper` work the screens as the player does, while `hear` and
 * `role.push` bring in what others or the system send. Scenes that mix the two type first and let
 * the rest arrive afterwards, since the order decides what is in view.
 */
import { say } from '../../../server/chat/lines';
import { guildOf, leave } from '../../../server/guild/world';
import { people } from '../../../server/people';
import type { Role } from '../../../server/Role';
import { Marker } from '../../Modules/Chat/enums';
import { ChatBarView } from '../../Modules/Chat/View/ChatBarView';
import { PanelChat } from '../../Modules/Chat/View/PanelChat';
import { ChatMsgType } from '../../Modules/Common/enums';
import { icons } from '../../Modules/Common/links/icons';
import { FriendTalkView } from '../../Modules/Friend/View/FriendTalkView';
import { pass, previews, see, touch, touchIcon } from '../preview';

const { World, Family } = ChatMsgType;
const goldenBubble = 1072005;
/** Rows of `LangTxt`. */
const partyNotice = 301;
const greatGiftNotice = 303;

async function open(tab = '世界') {
  await touch((await see(ChatBarView)).bgOpen);
  const screen = await see(PanelChat);
  // Looks for the tab within the panel only, so that the same words elsewhere on the screen are
  // not touched.
  await touch(tab, screen);
  return screen;
}

async function speak(tab: string, ...lines: string[]) {
  const screen = await open(tab);
  for (const line of lines) {
    // The line break at the end sends the line, so no button has to be touched.
    screen.inputMsg.type(`${line}\n`);
    await pass(5);
  }
  return screen;
}

async function whisper(...lines: string[]) {
  await touchIcon(icons.Icon_Friend);
  // Finds the friend by name and takes the parent, so that the button touched next is the one
  // beside that name and not another friend's.
  const { parent } = await see('小满同学');
  await touch('私聊', parent);
  const screen = await see(FriendTalkView);
  for (const line of lines) {
    screen.textInput.type(`${line}\n`);
    await pass(5);
  }
  return screen;
}

/**
 * The speaker is the same for each call, the first of `people`; only the channel and the words
 * differ.
 */
const hear = (role: Role, channel_id: ChatMsgType, body: string) =>
  say(role, { channel_id, role_id: people[0].role_id, body });

function leaveGuild({ role }: { role: Role }) {
  const guild = guildOf(role);
  // A role without a guild is left as it is.
  if (guild) leave(guild, role.id);
}

export default previews({
  strip: ({ role }) => hear(role, Family, Marker.RedEnvelope),
  stripFolded: async () => touch((await see(ChatBarView)).smallClose),
  world: () => speak('世界', '大家好[01]'),
  guild: async ({ role }) => {
    // The role's own line leaves the guild tab open. The red envelope then arrives in view, while
    // the words for the world channel arrive on a tab that is not shown.
    await speak('公会', '今晚八点我开播，唱你们点的那首歌，都要来捧场呀[19]');
    hear(role, Family, Marker.RedEnvelope);
    hear(role, World, '人呢');
  },
  system: {
    show({ role }) {
      role.push('m_chat_notice_toc', { data: { id: partyNotice, args: ['小满同学'] } });
      role.push('m_chat_notice_toc', { data: { id: greatGiftNotice, args: ['小满同学', '星光城堡'] } });
      return open('系统');
    },
    // By then, both have run across the screen.
    after: 20,
  },
  noGuild: { before: leaveGuild, show: () => open() },
  silence: async ({ role }) => {
    await open();
    // The recalls come after the panel is open, one for each of `people`, so the scene shows an
    // open screen losing its messages.
    for (const { role_id } of people) role.push('m_chat_recall_toc', { role_id });
  },
  readingBack: async ({ role }) => {
    const screen = await speak('世界', '大家好', '第一次来，怎么玩呀', '谢谢');
    // Scrolls back to the top before the next message comes, so that it arrives while the player
    // is reading older lines and not at the end.
    screen.chatMsgPanel.scrollTo(0, 0);
    hear(role, World, '人呢');
  },
  faces: async () => touch((await open()).btnFace),
  bubbles: {
    before: ({ role }) => role.give([10, goldenBubble, 1]),
    show: async () => touch((await open()).btnBubble),
  },
  whisper: () => whisper('在吗', '周末一起连麦吧，我新学了一首歌，想先唱给你听[26]', '谢谢你[18]'),
  // With no lines given, the talk is opened and nothing is typed.
  firstWhisper: () => whisper(),
  whisperFaces: async () => touch((await whisper('在吗')).btnFace),
});
