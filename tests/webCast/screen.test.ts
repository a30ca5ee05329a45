/** The room's screen, played by taps against the server. */
import { expect, test, vi } from 'vitest';
import type { Data } from '../../server/area';
import type { Role } from '../../server/Role';
import { getInstance } from '../../src/Common';
import { views } from '../../src/Core/View/UIManager';
import { clock, type Picture, type SkeletonPlayer } from '../../src/engine';
import { Global } from '../../src/Modules/Common/Global';
import { icons } from '../../src/Modules/Common/links/icons';
import type { p_live_chat } from '../../src/Modules/Net/Proto';
import { LiveAwardsView } from '../../src/Modules/TipAlert/View/LiveAwardsView';
import { ChangingLanes, HeldLanes, laneHeights } from '../../src/Modules/WebCast/Crowd/lanes';
import { PartyType } from '../../src/Modules/WebCast/enums';
import { PanelwebCastMain } from '../../src/Modules/WebCast/View/PanelwebCastMain';
import { WebCastManager } from '../../src/Modules/WebCast/WebCastManager';
import { WebCastModel } from '../../src/Modules/WebCast/WebCastModel';
import { live_dress, live_text } from '../../tables/liveRoom';
import { enterAsNewcomer, enterAsSample, leave, logIn } from '../entry';
import { answerAlert, gone, pass, see, slip, texts, touch, touchIcon, touchOutside, until } from '../game';

const [rose, host] = [3002, 10002];

const clipOf = ({ clips, clipIndex }: SkeletonPlayer) => clips[clipIndex];
const figureOf = (room: PanelwebCastMain) => room.playerView.children[0] as SkeletonPlayer;
/**
 * What is said in the lines now in the air, without the speaker before the full-width colon. The
 * newest line comes last, so the tests below read it with at(-1).
 */
const flying = (room: PanelwebCastMain) => texts(room.barrageContainer).map(text => text.split('：')[1]);
/**
 * Type 2 holds what the crowd usually says, type 21 what it says while the barrage skill is at
 * work.
 */
const textsOfType = (type: number) => live_text.filter(row => row.type === type).map(({ text }) => text);

/** The sample role's room, in which no real viewer does anything unasked. */
async function quietRoom(prepare?: (role: Role) => void) {
  const visit = await enterAsSample(prepare);
  await touchIcon(icons.Icon_Product);
  const room = await see(PanelwebCastMain);
  await pass(0.3);
  // Showing the room puts the role on air, so this can be turned off only after the request has
  // arrived. The wait after it lets lines already on their way come in before a test starts to
  // count.
  visit.role.isOnAir = false;
  await pass(0.3);
  // Pushes lines as the server would, to the own room unless another role_id is given.
  const hear = async (lines: Data<p_live_chat>[], role_id = visit.role.id) => {
    visit.role.push('m_live_chat_toc', { succ: true, role_id, current: true, data: lines });
    await pass(0.2);
  };
  return { ...visit, room, hear };
}

test('a newcomer stands in the room, gets a rose and an income, and raises the room', async () => {
  const { role } = await enterAsNewcomer();
  const room = await see(PanelwebCastMain);
  expect([room.inviteBtnBox.visible, room.primpBtn.visible]).toEqual([false, false]);
  await see(/进入房间$/);
  await see('送出玫瑰花', room.comboView);
  expect(clipOf(room.giftEffect1)).toBe('play1');
  expect(room.giftNumTxt.text).toBe('80/200');
  expect(room.presentRedPoint.visible).toBe(true);
  await see('+100', room.earningsView);
  await see('+11', room.earningsView);

  // The player's level is checked before the contribution: this refusal names the level, and the
  // next one, after the level has risen, the contribution.
  await touch(room.upBtn);
  await see('主角等级不足');
  role.give([8, 700]);
  await until(() => room.inviteBtnBox.visible);
  expect(room.needBox.visible).toBe(false);
  await pass(5);
  await touch(room.upBtn);
  await see('贡献度不足');

  role.contribution = 200;
  getInstance(WebCastModel).m_live_pick_gift_tos();
  // The number turns green once the picked gifts have made the contribution sufficient, which is
  // the moment the upgrade can succeed.
  await until(() => room.curExpTxt.color === '#00ff00');
  await touch(room.upBtn);
  await see('Lv.2');
  // 100 gold every ten seconds are 36,000 an hour, shown as 3.6万; the second level doubles that.
  expect(texts(room)).toEqual(expect.arrayContaining(['Lv.1', '3.6万/小时', '7.2万/小时']));
  expect(clipOf(figureOf(room))).toBe('win');
  await gone('Lv.2');
  expect([room.myLv.text, clipOf(figureOf(room))]).toEqual(['2', 'idle']);
});

test('lines and gifts show in their own room only, and a missing row breaks nothing', async () => {
  // Rows that are not in the tables are warned about, which is expected here and kept off the
  // console.
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  const { room, hear } = await quietRoom();
  // A line meant for rooms above the sample room's level; the room must not show it.
  const tooHigh = live_text.find(({ type, lv }) => type === 2 && lv > 5)!;
  await hear([{ role_name: '甲', chat_index: tooHigh.id }]);
  await hear([{ role_name: '乙', chat_body: '隔壁的' }], host);
  await hear([{ role_name: '<b>丙', chat_body: '<img src=x>' }]);
  await hear([{ role_name: '丁', chat_index: 9999 }]);
  // 甲 is left out for the level, and 乙 spoke in another room. The tags of 丙 stay plain text in
  // both places where the name appears.
  expect(texts(room).filter(text => /[甲乙丙]/.test(text))).toEqual(['<b>丙：<img src=x>', '<b>丙：']);

  await hear([{ role_name: '戊', gift_id: rose, gift_num: 3 }]);
  expect(texts(room.comboView)).toEqual(['戊', '送出玫瑰花', '3个', 'X1']);
  // The newer gift takes the place of the one before it, and X2 comes from repeat_times; a line
  // without that value counts as X1.
  await hear([{ role_name: '己', gift_id: rose, gift_num: 1, repeat_times: 2 }]);
  await pass(0.5);
  expect(texts(room.comboView)).toEqual(['己', '送出玫瑰花', '1个', 'X2']);
  // A gift without a row in the table must not hold up the display, which is empty again
  // afterwards.
  await hear([{ role_name: '庚', gift_id: 9999, gift_num: 1 }]);
  await pass(2);
  expect(room.comboView.children).toEqual([]);
  vi.restoreAllMocks();
});

test('gifts that follow each other show who has given most with one question', async () => {
  const { role, room, hear } = await quietRoom();
  // The spy still lets the call through, so the answer can fill the list below. It is set after
  // the room has opened, and the question asked on opening is not counted.
  const ask = vi.spyOn(WebCastModel.prototype, 'm_live_give_rank_tos');
  role.room.gifts = { [host]: { [rose]: 9999 } };
  // The five gifts arrive within one second, and the one question is asked on behalf of them all.
  for (let i = 0; i < 5; i++) await hear([{ role_id: host, gift_id: rose, gift_num: 1 }]);
  await pass(3);
  expect(ask).toHaveBeenCalledTimes(1);
  expect(room.playerList.array).toMatchObject([{ id: host }, null, null]);

  // The question would put the player on air.
  await hear([{ role_id: host, gift_id: rose, gift_num: 1 }]);
  // The gift has made a question due, but closing the room must call it off, so the count stays at
  // 1.
  room.close();
  await pass(3);
  expect(ask).toHaveBeenCalledTimes(1);
  vi.restoreAllMocks();
});

test('a long evening needs no more lines and rows than its first minutes, and leaves the stored ones alone', async () => {
  const { room } = await quietRoom();
  // A copy of the list to compare with: the lines the screen makes up for its crowd must not end
  // up in the stored history.
  const stored = [...getInstance(WebCastManager).danMuList];
  await pass(240);
  // Lines that have flown past have to be reused or taken away, or four minutes would pile them
  // up. The list of messages is held at 51 rows in the same way.
  expect(room.barrageContainer.children.length).toBeLessThanOrEqual(9);
  expect(room.msgList.array).toHaveLength(51);
  expect(getInstance(WebCastManager).danMuList).toEqual(stored);
});

test('whatever was said while the phone slept, a hundred lines fly at most', async () => {
  const { room, role } = await quietRoom();
  // No time passes between the pushes, so they reach the screen together, as after a sleep.
  for (let i = 0; i < 500; i++) {
    role.push('m_live_chat_toc', { succ: true, role_id: role.id, current: true, data: [{ chat_body: `${i}` }] });
  }
  await pass(0.3);
  const lines = flying(room);
  expect(lines).toHaveLength(100);
  // The newest line is among the hundred, so it is the older ones that are dropped.
  expect(lines).toContain('499');
});

test('lanes: never the same twice running, or held for a second while there is a choice', () => {
  const changing = new ChangingLanes(laneHeights(2, 45));
  const [first, ...next] = [1, 2, 3].map(() => changing.take());
  // The two lanes lie at 0 and 45, so the other one is 45 minus the first, and the third take
  // returns to the first.
  expect(next).toEqual([45 - first, first]);

  const time = { now: 0 };
  const held = new HeldLanes(laneHeights(3, 50, 100), time);
  const early = held.take();
  time.now = 500;
  // The lane taken at 0 is still held at 500, which leaves the other two. Together the three takes
  // use each lane once.
  expect([early, held.take(), held.take()].sort()).toEqual([100, 150, 200]);
  time.now = 1000;
  // At 1000 the first lane has been held for its full second, while the others are held until
  // 1500.
  expect(held.take()).toBe(early);
  // With no free lane left one is handed out all the same, so a line is never without a place.
  expect([100, 150, 200]).toContain(held.take());
});

test('the barrage skill takes over the crowd for its time, also across a visit to the city, and cools down', async () => {
  const { room, role } = await quietRoom();
  await touch(room.skillInfo1);
  await see('兄弟们，把公屏刷起来！');
  const began = clock.now;
  // Using the skill is sent from the room; with the role off air again, the lines that follow come
  // from the screen's own crowd.
  role.isOnAir = false;
  // A touch during the cool-down must not start the skill again or end it.
  await touch(room.skillInfo1);
  await pass(3);
  expect(texts(room.skillInfo1)).toContainEqual(expect.stringMatching(/^00:00:\d\d$/));
  expect(textsOfType(21)).toContain(flying(room).at(-1));

  room.close();
  await touchIcon(icons.Icon_Product);
  await pass(0.3);
  // Opening the room has put the role on air once more.
  role.isOnAir = false;
  await pass(4);
  expect(textsOfType(21)).toContain(flying(room).at(-1));
  // Waits until 17 seconds after the start, whatever the steps before have taken. The clock counts
  // in milliseconds. By then the skill is over and the usual lines are back.
  await pass(17 - (clock.now - began) / 1000);
  expect(textsOfType(2)).toContain(flying(room).at(-1));
  // After the cool-down the icon shows the uses left, two of three.
  await until(() => texts(room.skillInfo1).includes('2/3'), 60);
});

test('the awards of a second tier show after those of the first', async () => {
  const { role } = await quietRoom();
  // The second awards come while the first are still on the screen, and have to wait behind them.
  for (const count of [111, 222]) {
    role.push('m_live_party_award_toc', { succ: true, awards: [{ type: 2, id: 2, count }] });
    await pass(1);
  }
  const view = await see(LiveAwardsView);
  const read = [texts(view.awardList)];
  await touchOutside();
  await slip();
  // Read from the same view: it stays open and is filled with the next awards.
  read.push(texts(view.awardList));
  await touchOutside();
  await gone(LiveAwardsView);
  expect(read).toEqual([['111'], ['222']]);
});

test("the skill's crowd stays at home during a visit, and is still there afterwards", async () => {
  const { room, role } = await quietRoom();
  await touch(room.skillInfo1);
  await see('兄弟们，把公屏刷起来！');
  getInstance(WebCastManager).goToRoomOf(host);
  await until(() => getInstance(WebCastManager).otherWebCastInfo);
  await pass(3);
  const [own, usual] = [21, 2].map(textsOfType);
  // In the host's room none of the skill's lines may fly, although its time is still running at
  // home.
  expect(flying(room).filter(text => own.includes(text))).toEqual([]);
  getInstance(WebCastModel).m_live_leave_tos();
  await until(() => room.isMyRoom);
  role.isOnAir = false;
  await pass(3);
  // Back at home it is the other way round: the usual crowd keeps silent until the skill's time is
  // over.
  expect(flying(room).filter(text => usual.includes(text))).toEqual([]);
  expect(own).toContain(flying(room).at(-1));
});

test('a beginner, who is in the room before its data, sees the cool-down that is left', async () => {
  await enterAsNewcomer();
  await touch((await see(PanelwebCastMain)).skillInfo2);
  await pass(1);
  leave();
  // After a new login the remaining time can come from the server alone. The room may be on the
  // screen before that, so the label has to follow when the data arrives.
  await logIn('newcomer');
  await see(/^00:00:\d\d$/, (await see(PanelwebCastMain)).skillInfo2);
});

test('an invitation starts a party and a cool-down; gifts need VIP 4', async () => {
  const { room } = await quietRoom();
  await touch(room.inviteBtn);
  await touch(room.giftInviteBtn);
  await see('要求VIP4');
  await touch(room.danMuInviteBtn);
  await see('【弹幕邀请】时间：');
  expect([room.inviteBtn.disabled, room.otherRoomDetail.text]).toEqual([true, '正在弹幕邀请活动...']);
  // Long enough for both the party and the cool-down after it.
  await pass(305);
  expect([room.inviteBtn.disabled, room.inviteNumTxt.text]).toEqual([false, '2/3']);
  expect([room.inviteTimeContainer.visible, room.otherRoomDetail.text]).toEqual([false, '正在直播中...']);
});

test('the host of a fire-power party opens the chests that are reached, and has the other controls back after it', async () => {
  const { room, role } = await quietRoom(role => {
    // A party in progress, with a minute left, 300 points and the first chest already opened.
    role.room.party = { type: PartyType.firePower, time: role.now + 60, score: 300, share: [1] };
  });
  const controls = () =>
    [room.skillBox, room.primpBtn, room.inviteBtnBox, room.m_mainTaskBar].map(node => node.visible);
  // With this experience the level cannot be the reason why the controls are hidden; the party is.
  role.give([8, 9000]);
  await pass(6);
  expect(controls()).toEqual([false, false, false, false]);

  // The first chest has been opened and does nothing. The fourth is not reached and tells what it
  // needs, while the second is reached and pays.
  await touch(room.inviteBox1);
  expect(room.inviteGiftInfoContainer.visible).toBe(false);
  await touch(room.inviteBox4);
  await see('1000活跃奖励');
  await touch(room.inviteGiftInfoBg);
  await touch(room.inviteBox2);
  (await see(LiveAwardsView)).close();
  expect(room.inviteBox2.findChild<Picture>('inviteGiftImg').skin).toBe('Guild/lw_k_2.png');

  role.isOnAir = true;
  // Leads past the end of the party, which must bring back all four controls and hide its own
  // layer.
  await pass(60);
  expect([...controls(), room.specialInviteLayer.visible]).toEqual([true, true, true, true, false]);
});

test('a visitor talks for diamonds, and is back in the own room after leaving, also over a lost link', async () => {
  const { room, role, server, door } = await quietRoom();
  // The url is kept, since the figure is replaced for the visit and has to be recognised on the
  // return.
  const own = figureOf(room).url;
  server.rules.commands.live_visit(role, host);
  await until(() => !room.isMyRoom);
  expect([room.myContainer.visible, figureOf(room).url === own]).toEqual([false, false]);

  const say = async (text: string) => {
    room.inputDanmuTxt.text = text;
    await touch(room.sendBtn);
  };
  // An ordinary and a full-width space: both count as nothing said.
  await say(' 　');
  await see('不能发送空弹幕哦');
  // Spaces inside a line are taken out before it is sent.
  await say('晚 上 好');
  await see('星梦：晚上好', room.barrageContainer);
  // Leaves nine diamonds, too few for another line.
  role.pay([3, Global.role_attr.diamond_white - 9]);
  await pass(1);
  await say('再见');
  await see('钻石不足');

  await touch(room.closeRoomBtn);
  await answerAlert(/^确定退出.+的直播间？$/);
  // The link is cut right after the answer, so leaving has to be completed once it is back. The
  // room stays open all the while.
  door.cut();
  expect(room.IsActive()).toBe(true);
  await until(() => room.isMyRoom);
  expect(room.IsActive()).toBe(true);
  expect(figureOf(room).url).toBe(own);
  expect(views().openViewList).toEqual([room]);
  // What was said at the host's does not follow the player home.
  expect(flying(room)).not.toContain('晚上好');
});

test('a dress shows in its own place as soon as it is in use', async () => {
  const { room, role } = await quietRoom();
  // The place carries the number of the dress type, 7, which is also in the push below.
  const lamp = room.scene.findChild<Picture>('primp7/icon');
  const chandelier = live_dress.find(({ name }) => name === '银河吊灯')!;
  role.push('m_live_dress_used_toc', { succ: true, role_id: role.id, dress_type: 7, dress_id: chandelier.id });
  await until(() => lamp.skin === chandelier.resources);
  // The position comes from the dress's own row, so it has to change together with the picture.
  expect([lamp.x, lamp.y]).toEqual(chandelier.pos[0]);
});

test('a role that is led into a room arrives there, whatever the last role had asked for', async () => {
  await enterAsSample();
  // The first role's wish to visit this host must not linger, or it could stand in the way when
  // the next role is led to the same room.
  getInstance(WebCastModel).enterWebCastTos(host);
  await see(PanelwebCastMain);
  const { server, role } = await enterAsSample();
  server.rules.commands.live_visit(role, host);
  await see(PanelwebCastMain);
});
