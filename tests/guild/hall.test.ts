import { afterEach, expect, test, vi } from 'vitest';
import { admit, allGuilds, expel, guildOf, leave as quit } from '../../server/guild/world';
import type { Role } from '../../server/Role';
import { midnight } from '../../server/time';
import { views } from '../../src/Core/View/UIManager';
import { chat } from '../../src/Modules/Chat/ChatManager';
import { EnumGuildJob } from '../../src/Modules/Common/enums';
import { icons } from '../../src/Modules/Common/links/icons';
import { commonValue } from '../../src/Modules/Config/commonValue';
import { FriendTalkView } from '../../src/Modules/Friend/View/FriendTalkView';
import { GuildEvent, GuildTab } from '../../src/Modules/Guild/enums';
import { guilds } from '../../src/Modules/Guild/GuildManager';
import { GuildCreatView } from '../../src/Modules/Guild/View/GuildCreatView';
import { GuildMrgMember } from '../../src/Modules/Guild/View/GuildMrgMember';
import { GuildRoleInfoView } from '../../src/Modules/Guild/View/GuildRoleInfoView';
import { GuildSignView } from '../../src/Modules/Guild/View/GuildSignView';
import { GuildTotalAttr } from '../../src/Modules/Guild/View/GuildTotalAttr';
import { PanelGuild } from '../../src/Modules/Guild/View/PanelGuild';
import { net } from '../../src/Modules/Net/NetManager';
import { p_role_guild } from '../../src/Modules/Net/Proto';
import { bag } from '../../src/Modules/Package/PackageManager';
import { enterAsSample, leave } from '../entry';
import { answerAlert, gone, hasRedPoint, pass, see, slip, texts, touch, touchIcon, touchOutside, until } from '../game';
import { BareClient } from '../server/client';

const home = (role: Role) => allGuilds(role)[0];
const withoutGuild = (role: Role) => quit(home(role), role.id);

async function enterHall(prepare?: (role: Role) => void) {
  const { role, door } = await enterAsSample(prepare);
  await touchIcon(icons.Icon_Guild);
  const hall = await see(PanelGuild);
  await pass(1);
  return { role, hall, door };
}

async function turnTo(hall: PanelGuild, tab: GuildTab) {
  await touch(hall.btnTab.findChild(`item${tab}`));
  await pass(0.1);
}

function rowOf(list: PanelGuild['memberList' | 'guildList'], name: string) {
  const row = list.cells.find(cell => texts(cell).includes(name));
  if (!row) throw new Error(`No row says "${name}"`);
  return row;
}

/** The requests of this name from now on. */
function watchRequests(name: string) {
  const { calls } = vi.spyOn(net(), 'SendTos').mock;
  return () => calls.flatMap(([tos]) => (tos.constructor.name === name ? [tos] : []));
}

afterEach(() => vi.restoreAllMocks());

test('the player applies to a guild, is admitted, and signs in once a day', async () => {
  const { role, hall } = await enterHall(withoutGuild);
  const power = role.power;
  await touch('加入', rowOf(hall.guildList, '江湖再见'));
  await see('已申请');
  await see('每日签到');
  await see('江湖夜雨');
  expect(hall.labelLev.text).toBe('4');
  expect(hall.labExp.text).toBe('15400/20000');
  expect(role.power - power).toBe(2400);
  expect(texts(hall.recordMsgList)).toEqual([expect.stringContaining('【星梦】 加入公会')]);
  expect([hall.btnUpdtAd.visible, hall.guildAnc.editable, hall.btnZhaomu.visible]).toEqual([false, false, false]);

  await touch('每日签到');
  const book = await see(GuildSignView);
  const [, bottle] = book.listView.cells[1].itemList.cells;
  const held = () => bag().GetPackGoodsNumByTypeIdBind(bottle.typeId, bottle.isBind);
  const before = held();
  await touch('签到', book.listView.cells[1]);
  await see('15450/20000', book);
  expect(held()).toBe(before + 1);
  await pass(1);
  await touchOutside();
  const states = book.listView.cells.slice(0, 3).map(({ signImg, getBtn }) => signImg.visible || getBtn.disabled);
  expect(states).toEqual([true, true, true]);
  expect(hall.signRedIcon.visible).toBe(false);
  expect(role.attr.diamond).toBe(480);
  expect(role.today('guildSignIn')).toBe(1);
  expect(JSON.stringify(chat())).toContain('高级签到');

  await pass(13 * 3600);
  expect(guilds().canSign()).toBe(true);
});

test('over midnight, the open sign-in of a quiet guild offers itself anew', async () => {
  const { role, hall } = await enterHall(role => {
    withoutGuild(role);
    role.server.setTime(23, 57);
  });
  await touch('创建公会');
  const form = await see(GuildCreatView);
  form.inputName.type('银河');
  form.inputAnc.type('一起发光');
  await touch('创建');
  await touch('每日签到');
  const { listView } = await see(GuildSignView);
  await touch('签到', listView.cells[0]);
  await until(() => !guilds().canSign());
  await pass(midnight(role.now, 1) - role.now + 65);
  expect([listView.cells[0].getBtn.disabled, hall.signRedIcon.visible]).toEqual([false, true]);
});

test('on a slow line, a new member can open the sign-in before the guild has told of itself', async () => {
  const { hall, door } = await enterHall(withoutGuild);
  door.delay = 500;
  await touch('加入', rowOf(hall.guildList, '江湖再见'));
  await touch('每日签到');
  const book = await see(GuildSignView);
  expect(book.labLev.text).toBe('1');
  await touch('签到', book.listView.cells[0]);
  await see('15410/20000', book);
});

test('the player founds a guild, admits somebody, promotes them and hands it over', async () => {
  const { role, hall } = await enterHall(withoutGuild);
  await touch('创建公会');
  const form = await see(GuildCreatView);
  form.inputName.type('银河_1');
  form.inputAnc.type('一起发光');
  await touch(form.ImgIcon3);
  await touch('创建');
  await gone(GuildCreatView);
  await see('银河_1');
  expect(guildOf(role)?.badge).toBe(3);
  expect(role.attr.diamond).toBe(300);
  expect(role.base.guild_id).toBe(1007);

  await turnTo(hall, GuildTab.Members);
  await touch('申请列表');
  await see('栀子汽水');
  await touch('同意');
  await see('公会成员：2/25');
  await touch(hall.btnCloseRequests);

  for (const [option, title] of [
    ['任命副会长', '副会长'],
    ['转让为会长', '会长'],
  ]) {
    await touch('管理', rowOf(hall.memberList, '栀子汽水'));
    const { mrgList } = await see(GuildMrgMember);
    await touch((await see(option, mrgList)).parent.findChild('btnRm'));
    await answerAlert(`是否确定任命栀子汽水为${title}`);
    await pass(0.5);
    expect(texts(rowOf(hall.memberList, '栀子汽水'))).toContain(title);
  }
  expect([hall.labLeader.text, guilds().SelfGuildJob]).toEqual(['栀子汽水', EnumGuildJob.Junior]);
  expect(texts(hall)).not.toContain('申请列表');
  expect(texts(hall)).not.toContain('管理');
});

test('somebody who applies while the list is open moves nobody from their row', async () => {
  const { role, hall } = await enterHall();
  await turnTo(hall, GuildTab.Members);
  await touch('申请列表');
  await see('栀子汽水', hall.applyList);
  home(role).receiveApplication(10049);
  await until(() => hall.applyList.array?.length === 4);
  await touch(hall.applyList.cells[0].btnRefuse);
  await until(() => !texts(hall.applyList).includes('栀子汽水'));
});

test.each([150, 700])(
  'a second tap after %i ms admits nobody, though the next has moved up under the finger',
  async after => {
    const { role, hall } = await enterHall();
    await turnTo(hall, GuildTab.Members);
    await touch('申请列表');
    await see('栀子汽水', hall.applyList);
    await touch(hall.applyList.cells[0].btnOk);
    await slip(after);
    await pass(1);
    expect(home(role).applications.length).toBe(2);
  },
);

test('who answers one applicant a second answers them all, also on a phone', async () => {
  const { role, hall, door } = await enterHall();
  await turnTo(hall, GuildTab.Members);
  await touch('申请列表');
  await see('栀子汽水', hall.applyList);
  door.delay = 150;
  await touch(hall.applyList.cells[0].btnOk);
  for (let taps = 1; taps < 3; taps++) await slip(1000);
  await until(() => !home(role).applications.length);
});

test.each<[name: string, declaration: string, diamonds: number, tip: string | RegExp]>([
  ['', '', 199, /不足$/],
  ['', '好', 500, '名称不能为空'],
  ['好', '', 500, '公会宣言不能为空'],
  ['a|b', '好', 500, '名字不能包含特殊字符，请重新输入'],
  ['外挂团', '好', 500, '名字包含非法字符'],
  ['好', '出售账号', 500, '公告包含非法字符'],
  ['江湖再见', '好', 500, '名字已被使用'],
  ['外\u200b挂团', '好', 500, '名字包含非法字符'],
  ['\u200b\u3164', '好', 500, '名称不能为空'],
  ['江湖\u200b再见', '好', 500, '名字已被使用'],
])('founding "%s" with "%s" and %i diamonds says %s', async (name, declaration, diamond, tip) => {
  const { role } = await enterHall(role => {
    withoutGuild(role);
    role.attr.diamond = diamond;
  });
  await touch('创建公会');
  const form = await see(GuildCreatView);
  form.inputName.type(name);
  form.inputAnc.type(declaration);
  await touch('创建');
  await see(tip);
  expect(form.IsActive()).toBe(true);
  expect(guildOf(role)).toBeUndefined();
  expect(role.attr.diamond).toBe(diamond);
});

test.each([
  ['每日签到', GuildSignView],
  ['公会属性', GuildTotalAttr],
  ['南风知我意', GuildRoleInfoView],
])('put out while "%s" is open, the player is back at the list and can join another guild', async (label, Popup) => {
  const { role, hall } = await enterHall();
  if (Popup === GuildRoleInfoView) await turnTo(hall, GuildTab.Members);
  await touch(label);
  await see<GuildSignView | GuildTotalAttr | GuildRoleInfoView>(Popup);
  expel(home(role), role.id, 10010);
  await see('你已被请出公会');
  await gone(Popup);
  expect(guilds().HaseGuild()).toBe(false);
  expect(guilds().GuildInfo).toBeNull();
  expect(guilds().showRedPoint()).toBe(false);

  await see('快乐制造局');
  await touch('加入', rowOf(hall.guildList, '快乐制造局'));
  await see('一颗柠檬精', hall.infoView);
  expect(texts(hall)).not.toContain('星光公会');
});

test('markup in names and notices stays text', async () => {
  const [name, notice] = ['</img>', "<font color='#f00'>&lt;|🎉|</font>"];
  const { role, hall } = await enterHall(role => {
    const other = role.server.roleOf('other');
    role.server.create(other, { role_name: name, sex: 2, hero_id: 20001 });
    home(role).members = home(role).members.filter(({ role_id }) => role_id === role.id);
    admit(home(role), other.id);
  });
  await see(/【<\/img>】 加入公会/);
  hall.guildAnc.text = '';
  hall.guildAnc.type(notice);
  await touch(hall.btnUpdtAd);
  await see('更新成功');
  expect([home(role).notice, hall.guildAnc.text]).toEqual(Array(2).fill(notice.replace(' ', '')));

  await turnTo(hall, GuildTab.Members);
  await touch('管理');
  await touch('踢出公会');
  await answerAlert(`是否将${name}踢出公会?`);
  await see('公会成员：1/35');
});

test('a notice that is being written outlives news of the guild; blanks and forbidden words are not sent', async () => {
  const { role, hall } = await enterHall();
  await touch(hall.btnUpdtAd2);
  await see('还没有修改内容');
  hall.guildAnc2.text = '';
  hall.guildAnc2.type(' ');
  await touch(hall.btnUpdtAd2);
  await see('修改内容不能为空');
  hall.guildAnc2.type('卖外 挂');
  home(role).addExp(10);
  await see('8560/12000');
  await touch(hall.btnUpdtAd2);
  await see('更新成功');
  expect(home(role).declaration).toBe('卖**');
});

test('a new level shows in the hall at once, and the leader tells the members', async () => {
  const { role, hall } = await enterHall();
  home(role).addExp(4000);
  await see('4', hall.ownBanner);
  await until(() => chat().familyMsgList.at(-1)?.body.startsWith('公会升到了||4||级'));
});

test('the level for joining at once is sent when it is ticked, and only then', async () => {
  const { role, hall } = await enterHall(role => Object.assign(home(role), { joinLevel: 25 }));
  const sent = watchRequests('m_guild_request_cond_tos');
  await turnTo(hall, GuildTab.Members);
  await touch('申请列表');
  expect([hall.inputLev.text, hall.imgSelect.visible]).toEqual(['25', true]);
  hall.inputLev.type('0');
  hall.inputLev.type('0');
  await touch(hall.imgCheck);
  await pass(0.5);
  expect(sent()).toMatchObject([{ limit_lv: -1 }, { limit_lv: 999 }]);
  expect([home(role).joinLevel, guilds().GuildInfo?.request_cond]).toEqual([999, 999]);

  // Another officer's choice shows too.
  const other = new BareClient(role.server);
  admit(home(role), other.enter('小新').id, EnumGuildJob.SecondLeader);
  other.ask('m_guild_request_cond_tos', { limit_lv: 30 });
  await until(() => hall.inputLev.text === '30');
  other.ask('m_guild_request_cond_tos', { limit_lv: -1 });
  await until(() => !hall.imgSelect.visible);

  await touch('全部清空');
  await gone('全部清空');
  expect(hall.redIcon.visible).toBe(false);
});

test('pushes find no screen once the hall has been released with its requests open', async () => {
  const { role, hall } = await enterHall(role => Object.assign(role.guildSign, { sign_time: role.now }));
  await turnTo(hall, GuildTab.Members);
  await touch('申请列表');
  hall.close();
  views().releaseView(hall);
  expect(hall.destroyed).toBe(true);
  expect(await hasRedPoint(icons.Icon_Guild)).toBe(true);
  home(role).receiveApplication(10051);
  home(role).record(GuildEvent.ImpeachmentFailed);
  await pass(1);
  expect(guilds().GuildInfo?.request_list).toHaveLength(4);
});

test('the recruit button rests for an hour, also when the hall is opened again, but not for the next role', async () => {
  const { hall } = await enterHall();
  const sent = watchRequests('m_chat_msg_tos');
  await touch('发布招募');
  expect(sent()).toMatchObject([
    { channel_id: 1, target_id: 1001, body: expect.stringContaining('3||级公会||星光公会') },
  ]);
  hall.close();
  await pass(600);
  views().openView(PanelGuild);
  const again = await see(PanelGuild);
  expect([again.btnZhaomu.label, again.btnZhaomu.disabled]).toEqual([expect.stringMatching(/^(49:5|50:0)/), true]);
  await pass(3001);
  await touch('发布招募');
  leave();
  expect([guilds().GuildNextZhaomuTime, guilds().SelfGuildId]).toEqual([0, 0]);
});

test('a card follows its member and the friendship', async () => {
  const { role, hall } = await enterHall();
  await turnTo(hall, GuildTab.Members);
  await touch('林深见鹿');
  const card = await see(GuildRoleInfoView);
  await touch('删除好友');
  await answerAlert(/林深见鹿/);
  await see('加为好友');
  await touch('私聊');
  await see('请先加对方为好友');
  role.push('m_guild_mem_list_toc', { type: 1, mem_list: [{ role_id: 10004, name: '林深见鹿', level: 46, job: 3 }] });
  await see('46', card);
  expect(card.vipLevel.visible).toBe(false);
});

test('a card leads to a whisper with a friend, and back to the hall', async () => {
  const { hall } = await enterHall();
  await turnTo(hall, GuildTab.Members);
  await touch('林深见鹿');
  await see('删除好友');
  await touch('私聊');
  const talk = await see(FriendTalkView);
  await gone(GuildRoleInfoView);
  talk.textInput.type('今晚踢馆');
  await touch(talk.btnSend);
  await see(/今晚踢馆/, talk.msgPanel);
  expect([talk.friendId, talk.textName.text]).toEqual([10004, '林深见鹿']);
  await touch(talk.btnClose);
  await see('每日签到');
});

// No button leads here: only the leader is offered to manage, and never on their own row.
test.each([
  [259_000, false],
  [260_000, true],
])('a leader who has been away for %i seconds is impeached: %s', async (away, isAsked) => {
  const { role } = await enterHall(role => {
    withoutGuild(role);
    admit(allGuilds(role)[1], role.id, EnumGuildJob.SecondLeader);
  });
  const sent = watchRequests('m_guild_impeach_tos');
  const leader = Object.assign(new p_role_guild(), { job: EnumGuildJob.Leader, act_time: role.now - away });
  views().popView(GuildMrgMember, [leader]);
  await touch('弹劾');
  if (isAsked) await answerAlert(/是否确定弹劾/);
  await see(isAsked ? '会长近期在线，不能弹劾' : (commonValue(190) ?? ''));
  await gone(GuildMrgMember);
  expect(sent()).toHaveLength(Number(isAsked));
});

test('a push from one guild straight to another keeps nothing of the first', async () => {
  const { role, hall } = await enterHall();
  home(role).members = home(role).members.filter(({ role_id }) => role_id !== role.id);
  admit(allGuilds(role)[1], role.id);
  await see('顾北辰');
  expect(guilds().SelfGuildName).toBe('北极星传媒');
  expect(guilds().SelfGuildJob).toBe(2);
  expect(hall.redIcon.visible).toBe(false);
});
