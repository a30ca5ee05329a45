/*
 * Tests what becomes of a chat line between its arrival and the screen: how its body turns into
 * rich text, what is masked or hidden, and how the strip and the window keep up. Lines come in
 * mostly through `hear`, and the results are read from the manager's lists or from the views.
 */
import { expect, test } from 'vitest';
import { people } from '../../server/people';
import { tables } from '../../server/tables';
import { gone, pass, see, textOf, texts, touch } from '../../src/dev/play';
import { RichText } from '../../src/engine';
import { chat } from '../../src/Modules/Chat/ChatManager';
import { lineText } from '../../src/Modules/Chat/lineText';
import { ChatBarView } from '../../src/Modules/Chat/View/ChatBarView';
import { CommonEnum } from '../../src/Modules/Common/CommonEnum';
import { ChatMsgType } from '../../src/Modules/Common/enums';
import { faultInName } from '../../src/Modules/Common/texts/roleNames';
import { enterAsSample, leave } from '../entry';
import { hear, line, openChat } from './fixture';

const { Family, System, Cross, Private } = ChatMsgType;

/** Pictures as "(name)", links as "<words>". */
const read = (innerHTML: string) =>
  Object.assign(new RichText(), { innerHTML })
    .$items()
    .map(({ text, picture, style }) => (picture ? `(${picture.split(/[/.]/)[1]})` : style.link ? `<${text}>` : text))
    .join('')
    .replaceAll('\u00a0', '');

test('how the body of a line is read', async () => {
  await enterAsSample();
  // Pairs of a body and what `read` must give. Tags are shown as text, a number in brackets
  // without a picture stays as written, and a label such as 点击前往赠送 becomes a link at its first
  // place only. The label 公会签到 ends up in neither text nor link.
  const cases = [
    ["<img src='a'>&lt;😀||", "<img src='a'>&lt;😀||"],
    ['[7][07][35][36]', '(07_10001)(07_10001)(35_10001)[36]'],
    ['3||级公会||[01]||来|点我申请入会|！||多余', '3级公会[01]来<点我申请入会>！'],
    ['[01]||来|点我申请入会||点击快速进入直播间|', '(01_10001)||来<点我申请入会>|点击快速进入直播间|'],
    ['用||签到||，加||5||。|公会签到|', '用签到，加5。'],
    ['升到||4||级|公会升级|', '升到4级'],
    ['|点击前往赠送|和|点击前往赠送|', '<点击前往赠送>和|点击前往赠送|'],
    ['|恭喜发财|', '(hongbao2)<恭喜发财>'],
  ];
  expect(cases.map(([body]) => [body, read(lineText(body, 0, false).html)])).toEqual(cases);
});

test('what runs across the screen has other colours in the chat, where the ground is light', () => {
  const notices = tables.LangTxt.filter(({ msgType }) => msgType === 2);
  const pale = notices.flatMap(({ id, name }) => {
    const inChat = CommonEnum.changeColorType(name);
    // `match` gives null for a text without colours. A colour that is still there after the
    // conversion is reported with the id of its notice, so a failure names the text to look at.
    return (name.match(/#\w{6}/g) ?? []).filter(color => inChat.includes(color)).map(color => [id, color]);
  });
  expect(pale).toEqual([]);
});

test('forbidden words are masked in what others say, and keep a name from being taken', async () => {
  await enterAsSample();
  hear('x加qqx');
  hear('hello');
  expect(
    chat()
      .worldMsgList.slice(-2)
      .map(({ body }) => body),
  ).toEqual(['X***X', 'hello']);
  // Wide and invisible spaces must not hide a forbidden word, and a name made of nothing but
  // invisible characters is faulty too. A wide space by itself is no fault.
  const names = ['卖外挂', '外　挂', '外\u200b挂', '\u200b\u3164', '小　雨'];
  expect(names.filter(name => !faultInName(name))).toEqual(['小　雨']);
});

test('the strip shows the three newest public lines, forgets who is recalled, and nothing reaches the next role', async () => {
  const { role } = await enterAsSample(role => role.blocked.push(people[9].role_id));
  const bar = await see(ChatBarView);
  const strip = () => read(bar.latestMsg.innerHTML).split('\n');
  await pass(1);
  // Five lines and a system message arrive, but three show: the private one, the one from the
  // blocked role and the system's are left out. What stands before the # is cut from the body.
  hear('12#你好', { channel_id: Cross });
  hear('1||级[02]|点我申请入会|', { role_name: '<b>[1]', role_id: 7 });
  hear('|恭喜发财|', { channel_id: Family });
  hear('悄悄话', { channel_id: Private });
  hear('广告', { role_id: people[9].role_id });
  chat().addSystemMsg('只在系统频道');
  expect(strip()).toEqual([
    '【跨服】你好',
    '【世界】<b>[1]:1级(02_10002)点我申请入会',
    '【公会】甲: 恭喜发财(hongbao1)',
  ]);

  // The strip keeps an empty row in place of the recalled line, while the world list loses the
  // line itself.
  role.push('m_chat_recall_toc', { role_id: 7 });
  await pass(0.2);
  expect([strip()[1], chat().worldMsgList.some(({ role_id }) => role_id === 7)]).toEqual(['', false]);

  await touch(bar.smallClose);
  expect(strip()).toHaveLength(1);
  await touch(bar.bgOpen);
  expect(strip()).toHaveLength(3);

  hear('用||签到||，加||5||。|公会签到|', { channel_id: Family });
  hear('升到||4||级|公会升级|', { channel_id: Family });
  expect(strip().slice(1)).toEqual(['【公会】甲:用签到，加5。', '【公会】甲:升到4级']);

  leave();
  await gone(ChatBarView);
  expect(chat()).toMatchObject({ LatestMsg: '', ThirdMsg: '', privateMsgList: [] });
});

test('the list follows new lines, and keeps the place of a reader while old ones are dropped', async () => {
  await enterAsSample();
  chat().CleanData();
  const numbered = (from: number, to: number) => Array.from({ length: to - from + 1 }, (_, i) => `#${from + i}`);
  const hearAll = (from: number, to: number) => numbered(from, to).map(body => hear(body));
  chat().ChatMsgListToc(numbered(1, 66).map(body => line(body)));
  const { chatMsgPanel: panel, newMsgTip } = await openChat();
  const bar = panel.vScrollBar;
  // Rows are sorted by their y, as the children need not lie in that order, and placed relative to
  // the scroll position. Equal results thus mean that the reader sees no movement.
  const rows = () =>
    panel.children
      .filter(row => row.visible)
      .toSorted((a, b) => a.y - b.y)
      .map(row => [textOf(row.findChild('labMsg')), row.y - bar.value]);

  hear('#67');
  expect(rows().at(-1)?.[0]).toBe('#67');
  expect(newMsgTip.visible).toBe(false);
  // Of 67 lines the oldest 20 are dropped at once, so the list now starts at #21. The same happens
  // at #87 and #107, when it has grown to 67 again.
  expect(chat().worldMsgList).toHaveLength(47);
  hear('长'.repeat(120));
  expect(bar.value).toBe(bar.max);

  hearAll(69, 86);
  bar.value = bar.max / 2;
  const reading = rows();
  hear('#87');
  expect([rows(), newMsgTip.visible]).toEqual([reading, true]);

  hearAll(88, 106);
  // So near the top, the lines being read are dropped with the rest, and the reader ends at the
  // new first line, #61.
  bar.value = 300;
  hear('#107');
  expect([rows()[0], newMsgTip.visible]).toEqual([['#61', 0], true]);
  bar.value = bar.max - 100;
  expect(newMsgTip.visible).toBe(false);

  bar.value = 0;
  hear('#108');
  await touch(newMsgTip);
  expect([rows().at(-1)?.[0], newMsgTip.visible]).toEqual(['#108', false]);
});

test('other tabs count what they miss, and the system tab shows a new line once', async () => {
  await enterAsSample();
  // Opening on the system tab leaves the world lines unseen, so 150 of them show as 99+. The
  // filter below would return the new system line twice if it were drawn twice.
  chat().LatestChannel = System;
  const screen = await openChat();
  for (let i = 0; i < 150; i++) hear('喂');
  chat().addSystemMsg('新的一条');
  await pass(0.5);
  expect(texts(screen).filter(text => /\+|新的一条/.test(text))).toEqual(['99+', '新的一条']);
  await touch('世界');
  expect(texts(screen.tabMarks)).toEqual([]);
});
