/*
 * Checks friendship from both ends: through the real screens, entered with a sample role, and
 * through bare clients that talk to the server alone. Screen tests prepare the role in the
 * callback of `enterAsSample`, before the game has loaded any list, then tap by visible text and
 * compare the server's role with what is shown. Several of them slow the line with `door.delay`
 * and tap again with `slip`, to show that a hasty tap doesn't act on whatever has moved under the
 * finger.
 */
import { expect, test, vi } from 'vitest';
import { GameServer } from '../../server/GameServer';
import { admit, guildOf } from '../../server/guild/world';
import { people } from '../../server/people';
import type { Role } from '../../server/Role';
import { getInstance } from '../../src/Common';
import { views } from '../../src/Core/View/UIManager';
import { enterGame, readyRole } from '../../src/dev/entry';
import type { Sprite } from '../../src/engine';
import { chat } from '../../src/Modules/Chat/ChatManager';
import { ChatMsgType } from '../../src/Modules/Common/enums';
import { icons } from '../../src/Modules/Common/links/icons';
import { everyApplicant, FriendList } from '../../src/Modules/Friend/enums';
import { friends } from '../../src/Modules/Friend/FriendManager';
import { FriendModel } from '../../src/Modules/Friend/FriendModel';
import { AddFriendView } from '../../src/Modules/Friend/View/AddFriendView';
import { ApplyListView } from '../../src/Modules/Friend/View/ApplyListView';
import { FriendTalkView } from '../../src/Modules/Friend/View/FriendTalkView';
import { FriendView } from '../../src/Modules/Friend/View/FriendView';
import { p_chat_msg } from '../../src/Modules/Net/Proto';
import { RoleInfoView } from '../../src/Modules/RoleInfo/View/RoleInfoView';
import { PanelTeamInvite } from '../../src/Modules/Team/View/PanelTeamInvite';
import { enterAsSample, leave } from '../entry';
import { answerAlert, gone, hasRedPoint, pass, press, see, slip, texts, touch, touchIcon, until } from '../game';
import { BareClient, wait } from '../server/client';

/**
 * A name that isn't in `people` throws here, so a misspelt one can't pass as an unknown player.
 */
const idOf = (name: string) => people.find(one => one.name === name)!.role_id;
const namesIn = ({ friendList }: FriendView) => friendList.array!.map(({ name }) => name);

/** The row that shows a name. */
const rowOf = async (name: string, screen: Sprite) => (await see(name, screen)).parent!;

/**
 * Works for each action that asks for confirmation on the profile card. The card may have closed
 * itself by then, hence the check before closing it. Waiting for the name to go ensures that the
 * list has been redrawn before the caller goes on.
 */
async function onCardOf(name: string, view: FriendView, action: string) {
  await touch('资料', await rowOf(name, view));
  const card = await see(RoleInfoView);
  await touch(action, card);
  await answerAlert(new RegExp(name));
  if (card.IsActive()) card.close();
  await gone(name);
}

async function openFriends() {
  await touchIcon(icons.Icon_Friend);
  return see(FriendView);
}

async function search(name: string) {
  const dialog = await see(AddFriendView);
  dialog.textInput.text = name;
  await touch('搜索');
  return dialog;
}

// The numbers follow from five friends at the start: one accepts the player and one is accepted,
// which makes seven, then one is blocked and one deleted, which leaves five. Taking the blocked
// one off the black list doesn't bring the friendship back, so the count stays at five.
test('the player applies and is accepted, accepts somebody, blocks one friend and deletes another', async () => {
  const { role } = await enterAsSample();
  expect(await hasRedPoint(icons.Icon_Friend)).toBe(true);
  const view = await openFriends();

  await touch('添加好友');
  const dialog = await search('顾北');
  await see('搜索结果');
  await touch('添加', await rowOf('顾北辰', dialog.searchBox));
  await see('申请成功');
  await see('顾北辰通过了你的好友申请');
  await see('已是好友');
  await touch(dialog.btnClose);

  await touch('好友申请');
  await touch('同意');
  await see('暂时没有人敲门');
  await touch((await see(ApplyListView)).btnClose);
  expect(view.newApplyRedPoint.visible).toBe(false);
  expect(namesIn(view)).toEqual(['顾北辰', '南风知我意', '林深见鹿', '小满同学', '栀子汽水', '阿野不睡觉', '深夜电台']);

  await onCardOf('顾北辰', view, '屏蔽此人');
  await onCardOf('林深见鹿', view, '删除好友');
  await see('5/50');
  await touch('黑名单');
  await touch('移出', await rowOf('顾北辰', view));
  await see('黑名单是空的，今天天气真好');
  expect([role.blocked, role.friends.length]).toEqual([[], 5]);
  await touch(view.btnClose);
  expect(await hasRedPoint(icons.Icon_Friend)).toBe(false);
});

test.for([
  ['no name', '', '输入玩家名称搜索'],
  ['markup', '<b>|😀', '没找到这个人，换个名字试试'],
  ['oneself', '星梦', '不能添加自己'],
  ['one too many', '海盐', '好友已满，添加失败'],
])('searching for %s leads to no application', async ([, name, answer]) => {
  // Fills the list to its limit while leaving somebody in `people` who isn't a friend yet. Without
  // that person the case of one too many would have nobody to apply to.
  const { role } = await enterAsSample(role => {
    role.friends = [...people.slice(0, -1).map(({ role_id }) => role_id), readyRole(role.server, 'fiftieth').id];
  });
  await openFriends();
  await touch('添加好友');
  const dialog = await search(name);
  await pass(0.5);
  // A search without a hit offers no button and has its answer on the screen already; the other
  // cases are refused only after this tap.
  if (texts(dialog.searchBox).includes('添加')) await touch('添加', dialog.searchBox);
  await see(answer);
  expect(role.applied).toEqual([]);
});

// Emptying the applicants first matters, because somebody waiting would light the same red point
// as an unread line.
test('an unread line marks its sender, neither the player nor a stranger; nothing of it reaches the next role', async () => {
  const { role } = await enterAsSample(role => role.applicants.splice(0));
  const view = await openFriends();
  const writer = idOf('林深见鹿');
  for (const role_id of [writer, writer, role.id, idOf('顾北辰')])
    friends().onGetPrivateMsg(Object.assign(new p_chat_msg(), { role_id }));
  await pass(0.2);
  const isMarked = async (name: string) => (await rowOf(name, view)).findChild('imgRedPoint').visible;
  expect([await isMarked('林深见鹿'), await isMarked('小满同学')]).toEqual([true, false]);
  // One removal has to be enough. It would leave the red point on if the two lines of the writer
  // were counted apart, or if the player's own line or the stranger's had left a mark.
  friends().removeNewMsgTag(writer);
  expect(friends().showRedPoint()).toBe(false);

  // Leaves something unread on purpose, so that the check after `leave` has a mark to lose.
  friends().onGetPrivateMsg(Object.assign(new p_chat_msg(), { role_id: writer }));
  leave();
  expect([friends().showRedPoint(), friends().isFriend(writer)]).toEqual([false, false]);
});

test('a refusal leaves the lists alone, and a blocked applicant no longer waits', async () => {
  await enterAsSample();
  // The applicants arrive some time after entering. Without this wait the last check could pass on
  // a list that was never filled.
  await until(() => friends().hasApply());
  getInstance(FriendModel).deleteFriend(idOf('顾北辰'));
  await see('对方还不是你的好友');
  expect(friends().getFriendList()).toHaveLength(5);
  friends().updateBanList([...friends().getApplyList()]);
  expect(friends().hasApply()).toBe(false);
});

const strangers = () => ['顾北辰', '江湖夜雨', '初见小鹿'].map(idOf);

/** Their names differ by a digit only. */
function classmates({ server }: Role) {
  // They are created on the role's own server, since an applicant's id must lead to an existing
  // role there. The near-equal names make neighbouring rows hard to tell apart by their text.
  return [1, 2, 3].map(number => {
    const role = server.roleOf(`mate${number}`);
    server.create(role, { role_name: `同学${number}`, sex: 1, hero_id: 10001 });
    return role.id;
  });
}

test.each([
  ['strangers', strangers, 500, 1300],
  ['classmates', classmates, 500, 1300],
  ['strangers on a line of 4 s', strangers, 2000, 4300],
])(
  'whoever taps on after turning somebody away meets the next applicant only later: %s',
  async (_, who, delay, after) => {
    const { role, door } = await enterAsSample(role => {
      role.applicants = who(role);
    });
    // Keeps the ids from before the first refusal, as the list shrinks while the test runs.
    const [, second, third] = role.applicants;
    await openFriends();
    await touch('好友申请');
    const { applyList } = await see(ApplyListView);
    await pass(0.5);
    // Set only now, so that opening the list isn't slowed. The delay counts once each way: with
    // 500 the answer is back after 1000, and the tap at 1300 comes 300 later, just when the second
    // applicant has moved up into the first row. With 2000 the same moment is 4300.
    door.delay = delay;
    await touch('拒绝', applyList.cells[0]);
    await slip(after);
    await pass(6);
    expect(role.applicants).toEqual([second, third]);
    // After a pause the same tap must count again: the guard may hold back a hasty finger, but not
    // block the button for good.
    await slip();
    await pass(6);
    expect(role.applicants).toEqual([third]);
  },
);

test('who taps once too often on 添加 hears of the success only', async () => {
  const { door } = await enterAsSample();
  await openFriends();
  await touch('添加好友');
  const dialog = await search('顾北');
  await see('搜索结果');
  door.delay = 500;
  await touch('添加', await rowOf('顾北辰', dialog.searchBox));
  // With 500 each way, this tap at 700 comes after the first application has reached the server
  // and before its answer is back at 1000. A second request sent now would be refused as a repeat,
  // and that refusal must not show.
  await slip(700);
  await see('申请成功');
  // Waits for the success to fade, so that a message queued behind it would have had its turn.
  await gone('申请成功');
  expect(texts()).not.toContain('已经申请过了，等等对方吧');
});

test('whoever taps on after closing a profile asks nobody for friendship, and empties no black list', async () => {
  const { role } = await enterAsSample(role => role.blocked.push(idOf('顾北辰')));
  const view = await openFriends();
  // The button lies beneath the open profile. The first press at its place only closes the
  // profile, and the second, 700 later, finds the button uncovered; that one must not count
  // either. The name may be any sprite of the row, as the head is looked up through its parent.
  const closeProfileOver = async (button: Sprite, name: Sprite) => {
    await touch(name.parent!.findChild('imgHead'));
    await see(RoleInfoView);
    await pass(1);
    press(button)();
    await slip(700);
    await pass(1);
  };
  await touch('添加好友');
  const dialog = await see(AddFriendView);
  await pass(1);
  const stranger = dialog.recommendList.$cells.findLast(cell => cell.visible)!;
  await closeProfileOver(stranger.findChild('btnAdd'), stranger.findChild('imgHead'));
  expect(role.applied).toEqual([]);

  dialog.close();
  await touch('黑名单');
  // In this tab `allBtn` would empty the whole black list, so the one entry has to survive the
  // second tap.
  await closeProfileOver(view.allBtn, await see('顾北辰', view));
  expect(role.blocked).toHaveLength(1);
});

test('dropping in on a friend leaves the list for their live room', async () => {
  await enterAsSample();
  await touch('串门', await rowOf('林深见鹿', await openFriends()));
  await gone(FriendView);
  await see(/林深见鹿/);
});

test('two players become friends by applying to each other, and a block parts them for good', () => {
  const server = new GameServer();
  const [one, other] = [new BareClient(server), new BareClient(server)];
  const [ann, bo] = [one.enter('ann'), other.enter('bo')];
  expect(one.ask('m_friend_apply_tos', { target_id: bo.id }).type).toBe(1);
  expect(one.ask('m_friend_apply_tos', { target_id: bo.id }).succ).toBe(false);
  expect(other.heard('m_friend_list_toc').at(-1)).toMatchObject({
    index: FriendList.Applicants,
    list: [{ name: 'ann' }],
  });
  // Applying to somebody who has already applied counts as agreeing: the answer is of type 2
  // instead of 1, both lists gain an entry at once, and the waiting application is used up.
  expect(other.ask('m_friend_apply_tos', { target_id: ann.id }).type).toBe(2);
  expect(ann.friends).toEqual([bo.id]);
  expect(bo.friends).toEqual([ann.id]);
  expect(bo.applicants).toEqual([]);
  expect(one.heard('m_friend_error_toc').at(-1)?.reason?.msg).toBe('bo通过了你的好友申请');

  other.ask('m_friend_set_black_tos', { target_id: ann.id });
  expect(one.ask('m_friend_apply_tos', { target_id: bo.id }).succ).toBe(false);
  // Agreeing must fail as well as applying, or ann could get round the block by accepting somebody
  // who never asked.
  expect(one.ask('m_friend_agree_tos', { target_id: bo.id, agree: 1 }).succ).toBe(false);
  expect([ann.friends, bo.friends]).toEqual([[], []]);

  // New applicants turn up as time passes, but five long waits leave three of them, so the list
  // doesn't grow without end.
  for (let i = 0; i < 5; i++) wait(server, 601);
  expect(ann.applicants).toHaveLength(3);
});

test('agreeing to all leaves out who has no room, and says so', () => {
  const server = new GameServer();
  const client = new BareClient(server);
  const role = client.enter('new');
  const [full, other] = ['full', 'other'].map(name => readyRole(server, name));
  full.friends = people.map(({ role_id }) => role_id);
  // The full one stands first, so the test also shows that a failure doesn't stop the rest: he
  // stays among the applicants, while the one after him becomes a friend.
  role.applicants = [full.id, other.id];
  expect(client.ask('m_friend_agree_tos', { target_id: everyApplicant, agree: 1 }).reason?.msg).toBe('对方的好友已满');
  expect([role.applicants, role.friends]).toEqual([[full.id], [other.id]]);
});

test('a friend and member of the guild who logs in later can be invited to the team at once', async () => {
  // Friendship is kept on both roles, so both lists are written. The other role exists but isn't
  // logged in while the player's lists load.
  const { server } = await enterAsSample(role => {
    const other = role.server.roleOf('other');
    role.server.create(other, { role_name: '晚来的', sex: 2, hero_id: 20001 });
    admit(guildOf(role)!, other.id);
    role.friends.push(other.id);
    other.friends.push(role.id);
  });
  // Logs in only after the player, whose game must therefore learn of it from the server's news
  // and not from the lists it loaded on entering.
  new BareClient(server).enter('other');
  await touch('组队');
  await touch('邀请');
  const { teamList, Tab } = await see(PanelTeamInvite);
  const names = () => teamList.array!.map(({ name }) => name);
  expect(names()).toContain('晚来的');
  Tab.selectedIndex = 1;
  expect(names()).toContain('晚来的');
});

test('a whisper outlasts a reload, as news until the player has read it, also if the line was lost', async () => {
  const { role, server, door } = await enterAsSample(role => role.applicants.splice(0));
  const other = new BareClient(server);
  const { id } = other.enter('other');
  role.friends.push(id);
  // The line is cut before the whisper is sent, so it can't arrive directly and has to be made up
  // for once the game has connected again.
  door.cut();
  other.ask('m_chat_msg_tos', { channel_id: ChatMsgType.Private, target_id: role.id, body: '在吗' });
  const heard = () => chat().privateMsgList.map(({ body }) => body);
  await until(() => heard().includes('在吗'));
  const reload = async () => {
    await pass(1);
    leave();
    await enterGame(role.account);
    await pass(1);
  };
  await reload();
  expect([heard(), friends().showRedPoint()]).toEqual([['在吗'], true]);
  views().openView(FriendTalkView, [id, 'other', 0]);
  await see(FriendTalkView);
  other.ask('m_chat_msg_tos', { channel_id: ChatMsgType.Private, target_id: role.id, body: '好的' });
  await see('好的');
  // A page that ends hides nothing first.
  const onHide = vi.spyOn(FriendTalkView.prototype, 'onHide').mockImplementation(() => {});
  // With `onHide` doing nothing, the line counts as read after the reload only if that was
  // recorded while the talk was open. Saving it on closing would be too late for a page that is
  // simply shut.
  await reload();
  // Restored before the check, so that a failure there doesn't leave the method disabled for later
  // tests.
  onHide.mockRestore();
  expect([heard(), friends().showRedPoint()]).toEqual([['在吗', '好的'], false]);
});
