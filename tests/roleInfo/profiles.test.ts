import { afterEach, expect, test, vi } from 'vitest';
import { totalCharmOf } from '../../server/areas/cars';
import { people } from '../../server/people';
import { views } from '../../src/Core/View/UIManager';
import { openCardOf } from '../../src/dev/rankSteps';
import { EquipItem } from '../../src/Modules/Equipment/View/EquipItem';
import { PopviewGotOtherWearTip } from '../../src/Modules/Equipment/View/PopviewGotOtherWearTip';
import { friends } from '../../src/Modules/Friend/FriendManager';
import { FriendTalkView } from '../../src/Modules/Friend/View/FriendTalkView';
import { net } from '../../src/Modules/Net/NetManager';
import { p_info } from '../../src/Modules/Net/Proto';
import { ItemTip } from '../../src/Modules/Package/View/ItemTip';
import { PanelRank } from '../../src/Modules/Rank/View/PanelRank';
import { EnumShowRoleInfoType } from '../../src/Modules/RoleInfo/enums';
import { profiles } from '../../src/Modules/RoleInfo/RoleInfoManager';
import { RoleDetailView } from '../../src/Modules/RoleInfo/View/RoleDetailView';
import { RoleInfoView } from '../../src/Modules/RoleInfo/View/RoleInfoView';
import { team } from '../../src/Modules/Team/TeamManager';
import { PanelTeamInfo } from '../../src/Modules/Team/View/PanelTeamInfo';
import { PanelwebCastMain } from '../../src/Modules/WebCast/View/PanelwebCastMain';
import { enterAsSample } from '../entry';
import { answerAlert, gone, pass, press, see, shown, slip, texts, touch, until } from '../game';

const idOf = (name: string) => people.find(person => person.name === name)?.role_id ?? 0;
const [self, friend, stranger, banned, beginner] = [10001, ...['小满同学', '顾北辰', '江湖夜雨', '初见小鹿'].map(idOf)];
const piecesOn = (detail: RoleDetailView) => shown(detail).filter(node => node instanceof EquipItem);

afterEach(() => vi.restoreAllMocks());

test('the player looks at somebody, at all they own, befriends them and whispers', async () => {
  await enterAsSample();
  const card = await openCardOf('顾北辰');
  expect(texts(card)).toEqual(expect.arrayContaining(['V8', '等级：72', '北极星传媒', '463200']));

  await touch(card.btnDetail);
  const detail = await see(RoleDetailView);
  expect(piecesOn(detail)).toHaveLength(8);
  await touch(piecesOn(detail)[0].ClickArea);
  (await see(PopviewGotOtherWearTip)).close();
  await touch('知己', detail);
  await see('沈清歌', detail);
  // She has more stars than her fashion has rows.
  expect(detail.soulMate.url).toContain('beauty_skin');
  await touch('豪车', detail);
  await see('鎏金', detail);
  await touch(detail.btn_close);

  await touch('加为好友');
  await see('删除好友', card);
  expect(card.btnAddFriend.skin).toBe(card.btnBan.skin);
  await touch('私聊', card);
  const talk = await see(FriendTalkView);
  await gone(RoleInfoView);
  talk.textInput.text = '前辈好';
  await touch(talk.btnSend);
  await see('前辈好', talk.msgPanel);
  expect([talk.friendId, talk.textName.text]).toEqual([stranger, '顾北辰']);
  await touch(talk.btnClose);
  await see(PanelRank);
});

test('whoever taps on after closing what lay over a profile invites nobody to the team', async () => {
  const { role } = await enterAsSample();
  const card = await openCardOf('顾北辰');
  ItemTip.showTip(1001006);
  await pass(1);
  press(card.btnTeamInvite)();
  await slip(700);
  await pass(1);
  expect([role.teamMove, card.displayed]).toEqual([null, true]);
});

test('the own details show the car from the garage, and a card invites to a team', async () => {
  const { role } = await enterAsSample(role => (role.car.show = 11));
  profiles().ShowRoleDetail(self);
  const detail = await see(RoleDetailView);
  await touch('豪车', detail);
  expect(texts(detail.box2)).toEqual(expect.arrayContaining(['樱花粉', 'Lv.6', String(totalCharmOf(role))]));
  await touch(detail.btn_close);

  profiles().ShowRoleInfo(friend);
  await touch('邀请组队', await see(RoleInfoView));
  await gone(RoleInfoView);
  await until(() => team().getMemberInfo(friend));
});

const full = true;

test.each<[label: string, whose: number, outcome: string | string[], staysOpen: boolean, isFull?: boolean]>([
  ['加为好友', self, '不能添加自己', true],
  ['加为好友', banned, ['del_black', 'apply'], true],
  ['加为好友', stranger, '您好友已达到上限', true, full],
  ['删除好友', friend, ['delete'], false, full],
  ['屏蔽此人', self, '不能对自己操作', true],
  ['屏蔽此人', friend, ['delete', 'set_black'], true],
  ['屏蔽此人', stranger, ['set_black'], true],
  ['取消屏蔽', banned, ['del_black'], true],
  ['私聊', stranger, '请先加对方为好友', true],
  ['邀请组队', self, '不能邀请自己组队', true],
])('%s on the card of %i: %s', async (label, whose, outcome, staysOpen, isFull) => {
  await enterAsSample(role => role.blocked.push(banned));
  if (isFull) vi.spyOn(friends(), 'maxFriendCount', 'get').mockReturnValue(5);
  profiles().ShowRoleInfo(whose);
  const card = await see(RoleInfoView);
  const { calls } = vi.spyOn(net(), 'SendTos').mock;
  await touch(label, card);
  const sent = () => calls.flatMap(([tos]) => /^m_friend_(\w+)_tos$/.exec(tos.constructor.name)?.[1] ?? []);
  if (outcome.includes('delete')) {
    expect(sent()).toEqual([]);
    await answerAlert(/小满同学/);
  }
  const requests = sent();
  expect([requests, card.IsActive()]).toEqual([Array.isArray(outcome) ? outcome : [], staysOpen]);
  if (!Array.isArray(outcome)) await see(outcome);
});

test.each([
  [friend, false],
  [self, true],
])('the card of %i leads into their live room, also from a window', async (whose, isMyRoom) => {
  await enterAsSample();
  views().popView(PanelTeamInfo);
  profiles().ShowRoleInfo(whose);
  await touch('进入直播间');
  expect((await see(PanelwebCastMain)).isMyRoom).toBe(isMyRoom);
  expect(views().popViewList).toEqual([]);
});

test('each reply serves those who wait for its role, and two taps open one card', async () => {
  await enterAsSample();
  const served: number[] = [];
  for (const id of [404, friend, friend]) profiles().GetRoleInfo(id, ({ role_id }) => served.push(role_id));
  profiles().ShowRoleInfo(beginner, EnumShowRoleInfoType.Guild);
  profiles().ShowRoleInfo(stranger);
  profiles().ShowRoleInfo(stranger);
  await see('找不到这位玩家');
  await pass(1);
  expect(served).toEqual([friend, friend]);
  const cards = views().popViewList as RoleInfoView[];
  expect(cards.map(card => card.roleInfo.role_id)).toEqual([stranger]);
});

test('a profile that comes late opens only on the screen on which it was asked for', async () => {
  const { door } = await enterAsSample();
  door.delay = 800;
  profiles().ShowRoleInfo(friend);
  views().openView(PanelRank);
  await see(PanelRank);
  await pass(2);
  expect(views().popViewList).toEqual([]);
  profiles().ShowRoleInfo(friend);
  await see(RoleInfoView);
});

test('refused equipment leaves the slots empty, the tabs of what somebody lacks stay shut, and a name stays text', async () => {
  await enterAsSample();
  const name = '<b>{0}😀';
  profiles().ShowRoleDetailByRoleInfo(Object.assign(new p_info(), { role_id: 404, name, sex: 1, skin: 1001 }));
  const detail = await see(RoleDetailView);
  expect(piecesOn(detail)).toEqual([]);
  for (const tab of ['知己', '豪车']) {
    await touch(tab, detail);
    await see(`${name}未拥有${tab}`);
    expect([detail.tabBar.selectedIndex, detail.box0.visible]).toEqual([0, true]);
  }
});
