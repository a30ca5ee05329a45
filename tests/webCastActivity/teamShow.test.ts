/** The team's show, called by a mate who is another player, and what it meets on the way. */

import { expect, test } from 'vitest';
import { newParty } from '../../server/areas/liveParties';
import { formTeam } from '../../server/areas/team';
import { getInstance } from '../../src/Common';
import { views } from '../../src/Core/View/UIManager';
import { openProgramme, startShow } from '../../src/dev/webCastActivitySteps';
import { PopViewFightEnd } from '../../src/Modules/CardFight/View/PopViewFightEnd';
import { icons } from '../../src/Modules/Common/links/icons';
import { PanelShop } from '../../src/Modules/Dust/View/PanelShop';
import { PVEStageOverView } from '../../src/Modules/PVE/View/PVEStageOverView';
import { PVEStageView } from '../../src/Modules/PVE/View/PVEStageView';
import { PartyType } from '../../src/Modules/WebCast/enums';
import { PanelwebCastMain } from '../../src/Modules/WebCast/View/PanelwebCastMain';
import { room } from '../../src/Modules/WebCast/WebCastManager';
import { WebCastModel } from '../../src/Modules/WebCast/WebCastModel';
import { ShowType } from '../../src/Modules/WebCastActivity/enums';
import { HotInterationView } from '../../src/Modules/WebCastActivity/View/HotInterationView';
import { PanelWebCastActivity } from '../../src/Modules/WebCastActivity/View/PanelWebCastActivity';
import { PanelWebCastActivityCheck } from '../../src/Modules/WebCastActivity/View/PanelWebCastActivityCheck';
import { PanelWebCastActivityComplete } from '../../src/Modules/WebCastActivity/View/PanelWebCastActivityComplete';
import { shows } from '../../src/Modules/WebCastActivity/WebCastActivityManager';
import { enterAsSample } from '../entry';
import { answerAlert, pass, see, touch, touchIcon, until } from '../game';
import { holdFiles } from '../holdFiles';
import { BareClient } from '../server/client';
import { hosts } from '../webCast/fixture';

/**
 * Only the classes of the open views are compared, in the order the view manager lists them, so an
 * expected stack also proves that no further view is open.
 */
const stack = () => views().openViewList.map(view => view.constructor);

/**
 * Puts the sample player into a team led by a second player on the same server. The leader is a
 * bare client that sends requests without any views, so only the sample player's screen is
 * watched. The returned `call` asks for the hot moment show in the leader's name and is not
 * awaited; a test waits for the check panel instead.
 */
async function enterWithLeader() {
  const visit = await enterAsSample();
  const leader = new BareClient(visit.server);
  const leading = leader.enter('leader');
  leading.base.level = 40;
  formTeam(visit.role, leading.id, visit.role.id);
  const call = () => leader.ask('m_live_type_enter_tos', { type_id: ShowType.hotMoment });
  return { ...visit, leader, call };
}

// Nothing closes the result of round 1, so the call of round 2 arrives while it is still open. The
// delay runs the same steps with immediate and with late replies.
test.each([0, 1500])('called again over the last result, a mate plays on; replies take %i ms', async delay => {
  const { role, door, call } = await enterWithLeader();
  door.delay = delay;
  for (const round of [1, 2]) {
    call();
    await touch('确认', await see(PanelWebCastActivityCheck));
    // The show is awaited on the server's role first, then the view on the client, because with a
    // delay of 1500 the two do not come together.
    await until(() => role.room.show);
    await see('leader', await see(HotInterationView));
    // In round 2 this proves that the new show has removed the old result; otherwise the wait for
    // the result further down would be met by the panel of round 1.
    expect(views().getView(PanelWebCastActivityComplete)).toBeNull();
    await pass(64);
    await see(PanelWebCastActivityComplete);
    // The day's count follows the round, 1 and then 2, and the client is back to no running show
    // while the result is still open.
    expect([role.today(`showStarted:${ShowType.hotMoment}`), shows().liveType]).toEqual([round, ShowType.none]);
  }
  await touch('返回直播间');
  await see(PanelwebCastMain);
  expect(stack()).toEqual([PanelwebCastMain]);
});

test('both mates see the same score', async () => {
  const { role, server, call } = await enterWithLeader();
  call();
  await touch('确认', await see(PanelWebCastActivityCheck));
  await until(() => role.room.show);
  // A pass of 50 is shorter than the 64 after which the other tests look for the result, so the
  // show is still there to read a score from.
  await pass(50);
  // The score must be above zero first: were both shows gone, the comparison below would find
  // undefined on both sides and pass.
  expect(role.room.show?.score).toBeGreaterThan(0);
  expect(server.roleOf('leader').room.show?.score).toBe(role.room.show?.score);
});

test("a result that comes as late as the next show takes nobody from that show's stage", async () => {
  const { role, call } = await enterWithLeader();
  const play = async () => {
    call();
    await touch('确认', await see(PanelWebCastActivityCheck));
    await until(() => role.room.show);
    await see('leader', await see(HotInterationView));
  };
  await play();
  // The files are held only once the first show is on stage. Its end then falls into the pass of
  // 64, the second show starts, and `deliver` lets the late result come up during that second
  // show.
  const deliver = holdFiles('WebCastActivity');
  await pass(64);
  await play();
  deliver();
  await see(PanelWebCastActivityComplete);
  // The second show has to run on to its own end beneath the late result before the way back to
  // the room is taken.
  await pass(64);
  await touch('返回直播间', await see(PanelWebCastActivityComplete));
  await see(PanelwebCastMain);
});

test("a mate's call leaves the own show alone", async () => {
  const { call } = await enterWithLeader();
  // The own show is of another type than the one the leader calls, so `liveType` tells which of
  // the two the client is in, both while the check is open and after it is closed.
  await startShow(ShowType.fans);
  call();
  const check = await see(PanelWebCastActivityCheck);
  expect(shows().liveType).toBe(ShowType.fans);
  await touch(check.closeBtn);
  // Leaves time for whatever closing the check sets off before the type is read again.
  await pass(1);
  expect(shows().liveType).toBe(ShowType.fans);
  await pass(60);
  await touch('返回直播间');
  await see(PanelwebCastMain);
  expect(stack()).toEqual([PanelwebCastMain]);
});

test('whoever has left a show is told its result, and stays where they are', async () => {
  await enterAsSample();
  await startShow(ShowType.fans);
  PanelShop.showPage();
  const shop = await see(PanelShop);
  await pass(62);
  // The result is closed with another button here than in the tests that stay in the show, and the
  // shop must then be the only view left.
  await touch('知道了', await see(PanelWebCastActivityComplete));
  await pass(1);
  expect([shop.IsActive(), stack()]).toEqual([true, [PanelShop]]);
});

test("a fight's end waits under the team's show, and is told after it", async () => {
  const { call } = await enterWithLeader();
  await touchIcon(icons.Icon_Stage);
  await touch((await see(PVEStageView)).stageItemList[3].icon);
  await touch('挑战');
  await touch('跳过');
  await see(PopViewFightEnd);
  call();
  await touch('确认', await see(PanelWebCastActivityCheck));
  const show = await see(HotInterationView);
  // The fight's end is already open when the call comes. A pass of 40 gives it time to move on by
  // itself, yet is short enough for the show to be still running.
  await pass(40);
  expect([show.IsActive(), views().getView(PVEStageOverView)]).toEqual([true, null]);
  await touch('返回直播间', await see(PanelWebCastActivityComplete));
  // The fight's end is answered only after the way back from the show, and the stage overview
  // follows from that answer.
  await touch('点击任意位置继续', await see(PopViewFightEnd));
  await see(PVEStageOverView);
});

test('whoever is left by the mate while asked to leave a room is asked whether to go on alone', async () => {
  const { role, server } = await enterAsSample();
  const mate = new BareClient(server);
  // The sample player's own id comes first this time, in the place the leader's id has in
  // `enterWithLeader`.
  formTeam(role, role.id, mate.enter('mate').id);
  room().goToRoomOf(hosts.plain);
  await see(PanelwebCastMain);
  views().popView(PanelWebCastActivity, [2]);
  await pass(1);
  await touch('前往', (await see(PanelWebCastActivity)).liveList1);
  await see(/^是否退出/);
  // The mate has to go between the question about leaving and its answer. The question stays open
  // under the notice that the team is dissolved, and answering it leads to a second question,
  // about entering alone.
  mate.ask('m_team_leave_tos');
  await see(/队伍解散/);
  await answerAlert(/^是否退出/);
  await answerAlert(/^是否单人进入/);
  await see(HotInterationView);
});

test('while an invitation runs, the list stays and says for how long', async () => {
  const { role } = await enterAsSample();
  // The party is set on the server's role directly, so the client learns of it only through the
  // login request that follows.
  role.room.party = newParty(role, PartyType.barrage);
  getInstance(WebCastModel).m_live_login_tos();
  const programme = await openProgramme();
  await touch('前往', programme.liveList.cells[0]);
  // The pattern accepts any remaining time below ten hours, such as 00:04:59.
  await see(/^正在弹幕邀请，还剩0\d:\d\d$/);
  await pass(1);
  expect([programme.IsActive(), role.today('showStarted')]).toEqual([true, 0]);
});
