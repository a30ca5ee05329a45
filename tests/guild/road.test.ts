import { expect, test } from 'vitest';
import { guildOf } from '../../server/guild/world';
import type { Role } from '../../server/Role';
import { tables } from '../../server/tables';
import { touchPieces } from '../../src/dev/guildSteps';
import { PanelBattle } from '../../src/Modules/Battle/View/PanelBattle';
import { icons } from '../../src/Modules/Common/links/icons';
import { GuildCreatView } from '../../src/Modules/Guild/View/GuildCreatView';
import { GuildMrgMember } from '../../src/Modules/Guild/View/GuildMrgMember';
import { GuildSignView } from '../../src/Modules/Guild/View/GuildSignView';
import { GuildKickSucc } from '../../src/Modules/Guild/View/Kick/GuildKickSucc';
import { GuildKickView } from '../../src/Modules/Guild/View/Kick/GuildKickView';
import { PanelGuild } from '../../src/Modules/Guild/View/PanelGuild';
import { mainLine, milestones } from '../../tables/road/mainLine';
import { enterAsNewcomer } from '../entry';
import { answerAlert, gone, pass, see, touch, touchIcon, touchOutside, until } from '../game';
import { BareClient } from '../server/client';

const crate = 1002020;

/** No more than the story pays until the city opens: stages, main tasks, the first boxes, and a day's crates. */
function reachTheCity(role: Role) {
  for (const { id, firstAwardList } of tables.checkpoint.filter(({ id }) => id <= 2002)) {
    role.stars[id] = 3;
    role.give(...firstAwardList, [8, 200]);
  }
  for (const { awards } of mainLine.filter(({ id }) => id <= milestones.city)) role.give(...awards(1));
  role.give(...tables.chapter[0].awards_show.flat());
  role.server.rules.uses[crate](role, 10, []);
}

test('a newcomer joins a guild, signs in, donates and takes a piece', async () => {
  const { role } = await enterAsNewcomer(reachTheCity);
  await touchIcon(icons.Icon_Guild);
  const hall = await see(PanelGuild);
  hall.inputSearch.type('新人');
  await touch('搜索');
  await see('新人互助会', hall.guildList.cells[0]);
  await touch('加入');
  await touch('每日签到');
  const book = await see(GuildSignView);
  await touch('签到', book.listView.cells[0]);
  await pass(2);
  await touchOutside();
  await touch(book.btn_close);

  await touch('仓库', hall.btnTab);
  const store = await until(() => hall.guildInfoView?.storehouseView);
  await touch(hall.btnSell);
  await touchPieces((await until(() => store.sellView)).shelf, 0);
  await touch(hall.btnDonate);
  await answerAlert('确定捐献全部选中的1件物品？');
  await see('捐献成功');
  await touch(hall.sellClose);

  // Something other than the gift, which lies last.
  const offers = store.shelf.equipList.array.flatMap(place => place?.equipVo ?? []).slice(0, -1);
  const wanted = offers.findIndex(({ score, sex }) => score <= role.storeScore && sex === role.base.sex);
  await touchPieces(store.shelf, wanted);
  await touch('兑换');
  await see('兑换成功');
  expect([role.today('guildSignIn'), role.equipment.at(-1)?.cfg_id]).toEqual([1, offers[wanted].id]);
});

test('whom a guild turns down can apply again at once', async () => {
  const { role, server } = await enterAsNewcomer(reachTheCity);
  const leader = new BareClient(server);
  leader.enter();
  await touchIcon(icons.Icon_Guild);
  const hall = await see(PanelGuild);
  hall.inputSearch.type('星光');
  await touch('搜索');
  await until(() => hall.guildList.array?.length === 1);
  for (const refuse of [
    () => leader.ask('m_guild_request_response_tos', { request_id: role.id, accept: false }),
    () => leader.ask('m_guild_request_empty_tos'),
  ]) {
    await touch('加入', hall.guildList);
    await see('已申请', hall.guildList);
    refuse();
    await see('加入', hall.guildList);
  }
});

test('a newcomer founds a guild, admits four, promotes one and wins a kick challenge', async () => {
  const { role } = await enterAsNewcomer(reachTheCity);
  await touchIcon(icons.Icon_Guild);
  const hall = await see(PanelGuild);
  await touch('创建公会');
  const form = await see(GuildCreatView);
  form.inputName.type('小星星');
  form.inputAnc.type('一起发光');
  await touch('创建');
  await gone(GuildCreatView);

  await touch('成员', hall.btnTab);
  await touch('申请列表');
  for (const count of [2, 3, 4, 5]) {
    await touch('同意');
    await see(`公会成员：${count}/25`);
    await pass(0.1);
  }
  await touch(hall.btnCloseRequests);
  await touch('管理');
  await touch((await see('任命精英', await see(GuildMrgMember))).parent.findChild('btnRm'));
  await answerAlert(/为精英$/);
  await see('精英', hall.memberList);

  await touch('活动', hall.btnTab);
  await see('公会踢馆');
  await touch('进入', hall.festivalList.cells[1]);
  const gate = await see(GuildKickView);
  await see(/^人气/, gate.listView);
  await touch('挑战', gate.listView.cells[0]);
  await see(PanelBattle);
  await pass(28);
  await see(GuildKickSucc);
  await touchOutside();
  await gone(PanelBattle);
  expect([gate.textJd.text, guildOf(role)?.member(role.id)?.challenge_win_times]).toEqual(['3', 1]);
});
