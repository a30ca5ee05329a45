import { expect, test } from 'vitest';
import { say } from '../../server/chat/lines';
import { expel, guildOf } from '../../server/guild/world';
import { people } from '../../server/people';
import type { Role } from '../../server/Role';
import { views } from '../../src/Core/View/UIManager';
import { gone, hasRedPoint, pass, see, shown, texts, touch, touchIcon, until } from '../../src/dev/play';
import { Picture, Point, pointer, type RichText } from '../../src/engine';
import { AskView } from '../../src/Modules/Ask/View/AskView';
import { chat } from '../../src/Modules/Chat/ChatManager';
import { Marker } from '../../src/Modules/Chat/enums';
import { PanelChat } from '../../src/Modules/Chat/View/PanelChat';
import { ChatMsgType } from '../../src/Modules/Common/enums';
import { icons } from '../../src/Modules/Common/links/icons';
import { friends } from '../../src/Modules/Friend/FriendManager';
import { FriendTalkView } from '../../src/Modules/Friend/View/FriendTalkView';
import { GuildRedEnvelopeView } from '../../src/Modules/GuildRedEnvelope/View/GuildRedEnvelopeView';
import { RoleInfoView } from '../../src/Modules/RoleInfo/View/RoleInfoView';
import { PanelVip } from '../../src/Modules/Vip/View/PanelVip';
import { enterAsNewcomer, enterAsSample } from '../entry';
import { hear, openChat } from './fixture';

const lastSaidBy = (role: Role) => chat().worldMsgList.findLast(({ role_id }) => role_id === role.id)?.body;

/** Touches the last letter of a line, where its link ends. */
async function touchLink(words: RegExp, screen: PanelChat, side: 'first' | 'last' = 'last') {
  await pass(0.5);
  const text = (await see(words, screen)) as RichText;
  const { y, width, height } = text.$lines.lines[text.$lines.lines.length - 1];
  const at = text.toStage(new Point(side === 'last' ? width - 10 : 10, y + height / 2));
  pointer.down(at.x, at.y);
  pointer.up(at.x, at.y);
}

test('the player greets the world with a face, is answered, looks at who it was, and speaks in a new bubble', async () => {
  const { role } = await enterAsSample(role => role.give([10, 1072005, 1]));
  const screen = await openChat();
  screen.inputMsg.type('大家好');
  await touch(screen.btnFace);
  await pass(0.1);
  for (const face of [7, 12]) await touch(screen.FaceList.cells[face - 1]);
  await touch('发送');
  const answer = await see(new RegExp(`.${role.base.role_name}|${role.base.role_name}.`), screen);
  expect(lastSaidBy(role)).toBe('大家好[07][12]');
  expect(role.total('worldChat')).toBe(1);
  expect(screen.inputMsg.text).toBe('');
  await touch(answer.parent.findChild('headBg'));
  (await see(RoleInfoView)).close();

  expect(screen.redIcon.visible).toBe(true);
  await touch(screen.btnBubble);
  const cell = (await see('鎏金气泡', screen)).parent;
  await touch(cell);
  await gone('可解锁');
  await touch(cell);
  await see('使用中', cell);
  expect(screen.redIcon.visible).toBe(false);
  await touch(screen.btnBubble);
  screen.inputMsg.type('新衣服\n');
  const row = (await see('新衣服', screen)).parent;
  await until(() => shown(row).some(node => node instanceof Picture && node.skin?.endsWith('skin_5.png')));
});

test('one drawer is open at a time, and none covers the line that is sent', async () => {
  await enterAsSample();
  const screen = await openChat();
  const open = async () => {
    await pass(0.1);
    return [screen.panelBubble.visible, screen.panelFace.visible];
  };
  await touch(screen.btnBubble);
  await touch(screen.btnFace);
  expect(await open()).toEqual([false, true]);
  await touch(screen.btnBubble);
  expect(await open()).toEqual([true, false]);
  screen.inputMsg.type('大家好\n');
  expect(await open()).toEqual([false, false]);
});

test('a stranger from the world channel becomes a friend, and answers a whisper', async () => {
  const { role } = await enterAsSample(role => role.applicants.splice(0));
  const { name, role_id } = people.filter(one => one.online && !role.friends.includes(one.role_id))[0];
  const screen = await openChat();
  say(role, { channel_id: ChatMsgType.World, role_id, body: '有人想交朋友吗' });
  await touch((await see('有人想交朋友吗', screen)).parent.findChild('headBg'));
  await touch('加为好友');
  await see(`${name}通过了你的好友申请`);
  await see('删除好友');
  await touch('私聊', await see(RoleInfoView));
  await gone(PanelChat);
  const talk = await see(FriendTalkView);
  talk.textInput.type('在吗\n');
  await until(() => chat().privateMsgList.some(line => line.role_id === role_id));
  await touch(talk.btnClose);
  expect(await hasRedPoint(icons.Icon_Friend)).toBe(false);
});

test('a plea for VIP leads to its screen, also from the quiz', async () => {
  await enterAsSample();
  await touchIcon(icons.Icon_Ask);
  await see(AskView);
  views().popView(PanelChat);
  const screen = await see(PanelChat);
  hear(`求送${Marker.VipGift}`);
  await touchLink(/求送/, screen);
  await touch((await see(PanelVip)).closeBtn);
  await gone(PanelChat);
});

test('what is typed stays text', async () => {
  const { role } = await enterAsSample();
  const screen = await openChat();
  const cases = [
    ["<img src='x'>&😀", "<imgsrc='x'>&😀"],
    [`a||b${Marker.LiveRoom}`, 'a｜｜b｜点击快速进入直播间｜'],
    ['卖 外 挂', '卖**'],
    [`${'长'.repeat(49)}😀`, '长'.repeat(49)],
  ];
  for (const [typed, written] of cases) {
    screen.inputMsg.type(`${typed}\n`);
    expect((await see(written, screen.chatMsgPanel)).solid).toBe(false);
  }
  screen.inputMsg.type('  \n');
  await see('消息内容不能为空');
  expect(role.total('worldChat')).toBe(cases.length);
});

test('links lead to envelopes and rooms; who is thrown out of the guild loses its tab, and can apply to another', async () => {
  const { role, server } = await enterAsSample();
  const screen = await openChat();
  hear(`来吧${Marker.Recruit}`, { target_id: 1006 });
  await touchLink(/来吧/, screen);
  await see('您已经有公会了');

  await touch('公会', screen);
  hear(Marker.RedEnvelope, { channel_id: ChatMsgType.Family });
  for (const side of ['first', 'last'] as const) {
    await touchLink(/恭喜发财/, screen, side);
    (await see(GuildRedEnvelopeView)).close();
    await gone(GuildRedEnvelopeView);
  }

  const guild = guildOf(role);
  if (guild) expel(guild, role.id, people[0].role_id);
  await until(() => screen.curChannelId === ChatMsgType.World);
  expect([chat().familyMsgList, screen.tabChannel.findChild('item1').mouseEnabled]).toEqual([[], false]);
  await touchLink(/来吧/, screen);
  await until(() => guildOf(server.roleOf('test'))?.id === 1006, 120);

  hear(`快来${Marker.LiveRoom}`);
  await touchLink(/快来/, screen);
  await gone(PanelChat);
  await until(() => role.visiting);
});

test('a newcomer may read the world, but neither speak nor apply', async () => {
  await enterAsNewcomer();
  views().popView(PanelChat);
  const screen = await see(PanelChat);
  screen.inputMsg.type('你好\n');
  await see('达到10级后可在世界频道发言');
  expect(screen.inputMsg.text).toBe('你好');
  hear(`来吧${Marker.Recruit}`, { target_id: 1006 });
  await touchLink(/来吧/, screen);
  await see(/^通关关卡.+解锁公会$/);
});

test('a whisper is answered, and what another friend writes meanwhile waits with a mark', async () => {
  const { role } = await enterAsSample();
  const [friend, other] = people;
  await touchIcon(icons.Icon_Friend);
  await touch('私聊', (await see(friend.name)).parent);
  const screen = await see(FriendTalkView);
  screen.textInput.type(`<b>外 挂${Marker.VipGift}`);
  await touch('发送');
  hear('别人的话', { channel_id: ChatMsgType.Private, role_id: other.role_id, target_id: role.id });
  await pass(5);
  const said = texts(screen.msgPanel).filter(text => !/^V\d/.test(text));
  expect([said.length, said.includes(`<B>**${Marker.VipGift}`)]).toEqual([2, true]);
  await touch(screen.btnClose);
  expect([friend, other].map(({ role_id }) => friends().hasNewMsg(role_id))).toEqual([false, true]);
});
