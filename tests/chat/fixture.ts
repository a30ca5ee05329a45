/*
 * Builds chat messages for the tests and hands them to the chat, or opens the chat window by touch
 * as a player would. `hear` takes the same arguments as `line` and delivers the message to the
 * manager directly, without a server.
 */
import { people } from '../../server/people';
import { see, touch } from '../../src/dev/play';
import { chat } from '../../src/Modules/Chat/ChatManager';
import { ChatBarView } from '../../src/Modules/Chat/View/ChatBarView';
import { PanelChat } from '../../src/Modules/Chat/View/PanelChat';
import { ChatMsgType } from '../../src/Modules/Common/enums';
import { p_chat_msg } from '../../src/Modules/Net/Proto';

/** Unless it says otherwise, the first of the cast speaks to the world. */
export const line = (body: string, fields: Partial<p_chat_msg> = {}) =>
  Object.assign(
    new p_chat_msg(),
    { channel_id: ChatMsgType.World, role_id: people[0].role_id, role_name: '甲', body },
    fields,
  );

export const hear = (...content: Parameters<typeof line>) => chat().ChatMsgToc(line(...content));

export async function openChat() {
  await touch((await see(ChatBarView)).bgOpen);
  return see(PanelChat);
}
