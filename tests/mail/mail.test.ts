/*
 * Plays the mailbox through from the server's role to the screen: letters are put into the role,
 * the views are opened and tapped, and the outcome is read from the texts shown, the client's
 * mailList and the requests sent. enterWith fixes the letters a role has, openMailbox goes in by
 * the icon, and order sums up the list as the client holds it. watchRequests records from the
 * moment it is called, so its place in a test decides which requests count.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { sendLetter } from '../../server/areas/mail';
import type { Role } from '../../server/Role';
import { getInstance } from '../../src/Common';
import { GoodsType } from '../../src/Modules/Common/enums';
import { icons } from '../../src/Modules/Common/links/icons';
import { LetterState } from '../../src/Modules/Mail/enums';
import { mail } from '../../src/Modules/Mail/MailManager';
import { MailModel } from '../../src/Modules/Mail/MailModel';
import { Mail_SystemMailView } from '../../src/Modules/Mail/View/Mail_SystemMailView';
import { MailContentView } from '../../src/Modules/Mail/View/MailContentView';
import { net } from '../../src/Modules/Net/NetManager';
import { player } from '../../src/Modules/Player/PlayerManager';
import { expBetween } from '../../tables/player';
import { enterAsNewcomer, enterAsSample, leave } from '../entry';
import { hasRedPoint, pass, press, see, texts, touch, touchIcon } from '../game';

const { Unread, Read, Claimed } = LetterState;
const title = '公会周报';

/** Letters are numbered from 1, and each is newer than the one before. */
type Letter = [state: LetterState, gold?: number];

/**
 * The sample role's own letters are replaced. A letter given without gold, or with 0, gets no
 * attachments.
 */
function enterWith(...letters: Letter[]) {
  return enterAsSample((role: Role) => {
    // Both fields are reset together: emptying the list alone would let the numbering go on from
    // the sample's last letter, and the expected "number:state" lists count from 1.
    Object.assign(role, { letters: [], lastLetter: 0 });
    for (const [i, [has_read, gold]] of letters.entries()) {
      const letter = sendLetter(role, title, gold ? [[GoodsType.Gold, gold]] : []);
      // State and time are overwritten after sending. The times lie in the past and rise by one
      // per letter, since letters with equal times would leave the expected order to chance.
      Object.assign(letter, { has_read, recv_time: role.now - 100 + i });
    }
  });
}

async function openMailbox() {
  await touchIcon(icons.Icon_Mail);
  return see(Mail_SystemMailView);
}

/** "number:state" of each letter, from the top. */
const order = () => mail().mailList.map(({ seq, has_read }) => `${seq}:${LetterState[has_read]}`);

/** The mail's requests from now on. */
function watchRequests() {
  // The spy has no implementation of its own, so requests still go out to the server. The calls
  // array keeps filling, and the returned function reads it as it stands at that later moment.
  const { calls } = vi.spyOn(net(), 'SendTos').mock;
  // For a class named m_letter_get_attach_tos this gives "get_attach". Requests of other modules
  // don't match and yield an empty list, which flatMap drops.
  return () => calls.flatMap(([tos]) => /^m_letter_(\w+)_tos$/.exec(tos.constructor.name)?.[1] ?? []);
}

// The spies sit on managers that outlive a test, so one left in place would go on counting or
// muting calls in the next.
afterEach(() => vi.restoreAllMocks());

// Opening a letter marks it read only if it has no attachments; with 10 gold inside it stays
// unread and offers the claim button. The marks hold one entry per attachment, true where it has
// been claimed, so an empty list also means that the attachment box is hidden.
test.each<[string, Letter, button: string, marks: boolean[], requests: string[], after: LetterState]>([
  ['unread', [Unread], '删除', [], ['read_letter'], Read],
  ['unread with attachments', [Unread, 10], '领取附件', [false], [], Unread],
  ['read with attachments', [Read, 10], '删除', [false], [], Read],
  ['claimed', [Claimed, 10], '删除', [true], [], Claimed],
])('opening a letter that is %s', async (_, letter, button, marks, requests, after) => {
  await enterWith(letter);
  const sent = watchRequests();
  const mailbox = await openMailbox();
  await touch(title);
  const view = await see(MailContentView);
  // The answer to read_letter needs time to arrive, since the state is compared below.
  await pass(1);
  expect(texts(view).filter(text => text === '删除' || text === '领取附件')).toEqual([button]);
  expect(view.attachmentList.cells.map(cell => cell.getImg.visible)).toEqual(marks);
  expect(view.attachmentBox.visible).toBe(marks.length > 0);
  expect([sent(), view.data.has_read]).toEqual([requests, after]);
  const { imgNew, imgRead, imgAttachment } = mailbox.mailList.cells[0];
  // The three pictures must agree. While the letter is unread, imgNew and imgAttachment show and
  // imgRead does not; afterwards it is the reverse, even for the read letter whose gold was never
  // claimed.
  expect([imgNew.visible, imgAttachment.visible, !imgRead.visible]).toEqual(Array(3).fill(after === Unread));
});

test('on a slow line, a second tap claims nothing more, and so is not refused', async () => {
  const { door } = await enterWith([Unread, 10]);
  await openMailbox();
  await touch(title);
  const { btnGetAttachment } = await see(MailContentView);
  await pass(1);
  // The line is slowed only now, so that logging in and opening the letter are not held up and the
  // delay falls on the claim alone.
  door.delay = 300;
  const sent = watchRequests();
  await touch(btnGetAttachment);
  await pass(0.5);
  await touch(btnGetAttachment);
  // The delete button replaces the claim button once the claim has been answered, so by then a
  // second request would have been recorded.
  await see('删除');
  expect(sent()).toEqual(['get_attach']);
});

test('claiming all shows the awards letter by letter, and deleting all spares what nobody has read', async () => {
  const { role } = await enterWith([Unread, 10], [Claimed, 20], [Unread], [Read], [Unread, 50]);
  // The empty implementation keeps the awards window from opening while its arguments are still
  // recorded.
  const { calls } = vi.spyOn(player(), 'ShowAwardsTip').mockImplementation(() => {}).mock;
  const { gold } = role.attr;
  await openMailbox();
  // Unread letters come first, then read, then claimed ones, and within a state the newest is on
  // top.
  expect(order()).toEqual(['5:Unread', '3:Unread', '1:Unread', '4:Read', '2:Claimed']);

  await touch('一键领取');
  await touch('一键领取');
  await pass(1);
  // Letter 3 has nothing to claim and stays unread, while 5 and 1 sink to the claimed ones.
  expect(order()).toEqual(['3:Unread', '4:Read', '5:Claimed', '2:Claimed', '1:Claimed']);
  // Two calls, 50 and then 10, follow the list from the top. The second tap adds neither a call
  // nor gold: 50 + 10 = 60.
  expect(calls).toMatchObject([50, 10].map(count => [[{ id: GoodsType.Gold, count }]]));
  expect(role.attr.gold).toBe(gold + 60);

  sendLetter(role, title);
  await see('6/50');
  await touch('删除已读');
  await see('2/50');
  // Letters 4, 5, 2 and 1 are deleted, as claimed ones count as read. That leaves two of six.
  expect(order()).toEqual(['6:Unread', '3:Unread']);
});

test('more letters than a message can hold: the mailbox opens, and each is claimed', async () => {
  const { role } = await enterAsSample((role: Role) => {
    // The twenty characters of the name make each letter bulky, so that 500 of them outgrow one
    // message.
    const sale = [{ goods: 1060002 }, 10, '名'.repeat(20), 99, 5];
    for (let i = 0; i < 500; i++) sendLetter(role, '你的商品卖出去了', [[GoodsType.Diamond, 10]], sale);
  });
  vi.spyOn(player(), 'ShowAwardsTip').mockImplementation(() => {});
  await openMailbox();
  await see('150/50');
  const { diamond_white } = role.attr;
  await touch('一键领取');
  await pass(1);
  // 500 letters with 10 diamonds each make 5000, although the counter showed 150. Claiming must
  // therefore reach beyond the letters counted there.
  expect(role.attr.diamond_white - diamond_white).toBe(5000);
});

// Without any unread letter the claim button answers with a message and sends nothing. One unread
// letter is enough to send the request, even if it holds no attachments. Deleting with nothing
// read is silent.
test.each<[button: string, Letter[], requests: string[], isTold: boolean]>([
  ['一键领取', [[Read], [Claimed, 10]], [], true],
  ['一键领取', [[Unread]], ['attach_onekey'], false],
  ['删除已读', [[Unread]], [], false],
  ['删除已读', [], [], false],
])('"%s" with the letters %j', async (button, letters, requests, isTold) => {
  await enterWith(...letters);
  const sent = watchRequests();
  press(await see(button, await openMailbox()))();
  await pass(0.3);
  expect([sent(), texts().includes('没有未读取邮件')]).toEqual([requests, isTold]);
});

// The requests go straight through the model, past the view, whose buttons would not offer them in
// these states. The server has to refuse them by itself.
test.each([
  ['GetLetterAttachTos', 2, '附件已经领取过了'],
  ['DeleteLetterTos', 1, '请先领取附件'],
  ['ReadLetterTos', 1, '请先领取附件'],
  ['DeleteLetterTos', 9, '邮件不存在'],
] as const)('%s(%i) is refused, and changes nothing', async (request, seq, reason) => {
  const { role } = await enterWith([Unread, 10], [Claimed, 20]);
  const { gold } = role.attr;
  getInstance(MailModel)[request](seq);
  await see(reason);
  // A change that came along with the refusal would have arrived by now.
  await pass(0.2);
  expect([order(), role.attr.gold]).toEqual([['1:Unread', '2:Claimed'], gold]);
});

test('a new letter lights the red point, and none is left for the next role', async () => {
  const { role } = await enterWith([Read]);
  expect(await hasRedPoint(icons.Icon_Mail)).toBe(false);
  role.addExp(expBetween(40, 50));
  await pass(0.2);
  expect(await hasRedPoint(icons.Icon_Mail)).toBe(true);
  expect(mail().mailList.map(({ title }) => title?.msg)).toContain('50级成长贺礼');
  // The list must be empty directly after leaving, before anyone else enters, or the old role's
  // letters would light the next one's red point.
  leave();
  expect(order()).toEqual([]);
  await enterAsNewcomer();
  expect(order()).toEqual(['1:Unread']);
});

test.each(['', "<a href='https://example.com'>链接</a>"])('a long text scrolls, with "%s" at its end', async end => {
  const { role } = await enterAsSample();
  const name = '很长'.repeat(150) + end;
  // Each letter now takes its words from here, so the same 300 characters serve as the title to
  // tap in the list and as the content to scroll.
  vi.spyOn(net(), 'GetPmsg').mockReturnValue({ id: 1, msgType: 1, name });
  sendLetter(role, title);
  await openMailbox();
  await touch(name);
  const { contentPanel, htmlTxt } = await see(MailContentView);
  await pass(0.1);
  expect(contentPanel.vScrollBar.max).toBeGreaterThan(100);
  expect(htmlTxt.visible).toBe(!!end);
});

test('a link opens a web address and nothing else; a letter without texts opens too', async () => {
  const open = vi.fn();
  vi.stubGlobal('open', open);
  const { role } = await enterAsSample();
  await openMailbox();
  await touch('主播满意度调查');
  const view = await see(MailContentView);
  expect([view.htmlTxt.visible, view.textContent.visible]).toEqual([true, false]);
  // The link events are raised by hand, one per address, and only the https address may reach the
  // stubbed open.
  for (const address of ['javascript:alert(1)', 'https://example.com/survey']) view.htmlTxt.event('link', address);
  expect(open.mock.calls.map(([address]) => address)).toEqual(['https://example.com/survey']);
  await touch(view.btnReturn);

  // This letter carries no title, text or attachments. Its time lies ahead of the clock, which
  // puts it on top of the list, and it still reads as having just come.
  role.push('m_letter_new_letter_toc', { new_letter: { seq: 99, has_read: Unread, recv_time: role.now + 60 } });
  await see('6/50');
  await touch((await see(Mail_SystemMailView)).mailList.cells[0]);
  expect(texts(await see(MailContentView))).toEqual(['刚刚', '删除']);
});
