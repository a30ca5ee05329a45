/*
 * Works the banquet screens by touch, as a player would, and compares what they show with the
 * requests they send. The `fed` helpers open the pages and deliver news about guests, chances,
 * teams and records; spies on the models list the outgoing calls. Several tests deliver news meant
 * for another banquet or kind, to show that an open page takes in just its own. Since a text is
 * found wherever it is shown, a tip or dialog has to be gone before the same text can be waited
 * for again.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { getInstance } from '../../src/Common';
import { views } from '../../src/Core/View/UIManager';
import * as fed from '../../src/dev/bossBanquet';
import { shipRecord } from '../../src/dev/luxuryShipRecord';
import { Point } from '../../src/engine';
import { BossModel } from '../../src/Modules/Boss/BossModel';
import { BanquetType } from '../../src/Modules/Boss/enums';
import { PanelBanquetInfoView } from '../../src/Modules/Boss/View/PanelBanquetInfoView';
import { PanelBossShipSelectView } from '../../src/Modules/Boss/View/PanelBossShipSelectView';
import { PanelBossSMSelectView } from '../../src/Modules/Boss/View/PanelBossSMSelectView';
import { PanelBuyBossCnt } from '../../src/Modules/Boss/View/PanelBuyBossCnt';
import { PopBossLog } from '../../src/Modules/Boss/View/PopBossLog';
import { PopBossTeamInvite } from '../../src/Modules/Boss/View/PopBossTeamInvite';
import { PopBossTeamMenu } from '../../src/Modules/Boss/View/PopBossTeamMenu';
import { GoodsType } from '../../src/Modules/Common/enums';
import { Global } from '../../src/Modules/Common/Global';
import { icons } from '../../src/Modules/Common/links/icons';
import { ConAndSoulManager } from '../../src/Modules/ConAndSoulMate/ConAndSoulManager';
import { PanelCrossService } from '../../src/Modules/CrossService/View/PanelCrossService';
import { marina } from '../../src/Modules/LuxuryShip/LuxuryShipManager';
import { TalentFightModel } from '../../src/Modules/TalentFight/TalentFightModel';
import { AlertVipView } from '../../src/Modules/TipAlert/View/AlertVipView';
import { items } from '../../tables/make';
import { enterAsSample } from '../entry';
import { gone, pass, see, texts, touch, touchIcon, until } from '../game';

const { normal, city, person, paradiseLand } = BanquetType;
/**
 * Narrows the names to the request methods of the model, so that a misspelt one fails to compile.
 */
type Request = Extract<keyof BossModel, `${string}Tos`>;
const requests = (name: Request) => vi.spyOn(getInstance(BossModel), name).mock.calls;

afterEach(() => vi.restoreAllMocks());

test('a player chooses an island and a soul mate, and learns that the island is not open', async () => {
  await enterAsSample(fed.befriendAll);
  const entries = requests('enterBanquetTos');
  const [, second, third] = getInstance(ConAndSoulManager).befriended;
  const page = await fed.openHarbour();
  await touch('椰风岛', page);
  // The second soul mate is confirmed, the third is picked but the plan is closed without
  // confirming. The request at the end still carries the second, so closing discards the pick.
  for (const [mate, ending] of [
    [second, 'btn_ok'],
    [third, 'btn_close'],
  ] as const) {
    await touch('方案');
    await touch('选择知己');
    await touch(mate.Cfg.name, await see(PanelBossSMSelectView));
    await touch((await see(PanelBanquetInfoView))[ending]);
    await gone(PanelBanquetInfoView);
  }
  await touch('前往合作');
  await see('功能暂未开放');
  expect(entries).toEqual([[502, second.id, 0, 0, false]]);
});

test('with nothing from the server, following and buying are not open, and cost nothing', async () => {
  await enterAsSample();
  const page = await fed.openHarbour();
  const diamonds = () => Global.MoneyByType(GoodsType.BidDiamond);
  const before = diamonds();
  await touch('关注');
  await see('功能暂未开放');
  // The tip of the first attempt must vanish, or the next `see` would be satisfied by it.
  await gone('功能暂未开放');
  await touch(page.btn_buy);
  await see('功能暂未开放');
  expect(views().getView(AlertVipView), 'a price').toBeNull();
  expect([page.btn_attention.label, diamonds()]).toEqual(['关注', before]);
});

test('the hub keeps one page, which begins anew exactly once at each opening', async () => {
  await enterAsSample();
  const asked = requests('getBossInfoTos');
  // Closed before its page has come
  await touchIcon(icons.Icon_CrossService);
  const hub = await see(PanelCrossService);
  hub.close();
  // Gives a page that is still loading time to arrive in the closed hub. The next opening must not
  // end up with two.
  await pass(1);
  const page = await fed.openHarbour();
  expect(hub.curOpenTab).toBe(page);

  asked.length = 0;
  await touch('珊瑚岛', page.tabExNode);
  expect(hub.tab_page.findChild('pl_content/tab_nav/item1').mouseEnabled).toBe(false);
  // Index 1 is asked for as well, yet both openings end on page 0. Each sends a single request,
  // for 503 and not for 501, the island chosen before the hub was closed.
  for (const pageIndex of [0, 1]) {
    await touch(hub.btn_close);
    views().openView(PanelCrossService, [pageIndex]);
  }
  expect(asked).toEqual([[501], [503], [503]]);
  expect([hub.tabContent.children.length, hub.pageIndex]).toEqual([1, 0]);

  const redPoint = () => hub.tab_page.tabComponet.redPointState[0];
  // Two of three used leaves 1/3 and a red point. The count for the normal kind changes nothing
  // here, although 0 used would read 3/3; the third row uses up the last chance.
  const cases = [
    [paradiseLand, 2, '1/3', true],
    [normal, 0, '1/3', true],
    [paradiseLand, 3, '0/3', false],
  ] as const;
  for (const [type, used, ...shown] of cases) {
    fed.tellChances(type, used);
    expect([page.txt_leftCnt.text, redPoint()]).toEqual(shown);
  }
});

test('guests are sorted, stay chosen, rest and are followed', async () => {
  await enterAsSample();
  const follows = requests('focusBossTos');
  const page = await fed.openHarbour();
  // The list goes to 501 first, which is not the island on show, and must not appear. Guest 2
  // rests for three seconds, so its countdown is seen at two and then gives way to the idle text.
  const list = [{ boss_id: 6 }, { boss_id: 99 }, { boss_id: 2, refresh_time: Global.GetServerTime() + 3 }];
  fed.tellBosses(501, list);
  expect(page.bossList.array).toEqual([]);
  fed.tellBosses(503, list);
  await see('休息00:00:02');
  await touch('50级解锁');
  await see('BOSS空闲');
  // An empty list followed by the full one must not lose the choice: the follow request below
  // still names guest 6. Its first value is 1 to follow and 0 to stop.
  fed.tellBosses(503, []);
  fed.tellBosses(503, list);
  await touch('关注');
  fed.tellFollowed(503, 6);
  await touch('取消关注');
  expect(follows).toEqual([
    [1, 503, 6],
    [0, 503, 6],
  ]);

  // Nothing has been told about this island, so its list must be empty and not keep the guests of
  // 503.
  await touch('火山岛', page.tabExNode);
  expect(page.btn_attention.visible).toBe(false);
  expect(page.txt_levelLimit.text).toBe('60');
  expect(page.bossList.array).toEqual([]);
});

test('too little charm keeps soul mates at home but no yacht, and the pickers close with their plan', async () => {
  await enterAsSample();
  // The charm of both yachts adds up to 8, far from the 3000 that soul mates need. Hence the plan
  // starts with soul mate 0, while yacht 2 is chosen all the same.
  marina().initShipList([shipRecord(1, { charm: 5 }), shipRecord(2, { charm: 3 })]);
  const result = vi.fn();
  views().popView(PanelBanquetInfoView, [504, result, null, 7]);
  const plan = await see(PanelBanquetInfoView);
  expect([plan.curSMId, plan.curShipId]).toEqual([0, 2]);
  await touch('选择知己');
  const mates = await see(PanelBossSMSelectView);
  await touch(/^魅力 /, mates);
  await see('知己总魅力不足，无法携带知己');
  await touch(mates.btn_close);
  await touch('选择游艇');
  await see('8/3000');
  await touch('白鸥号');
  // Opens the yacht picker once more and leaves it open, so that closing the plan has something to
  // take along. The callback must stay uncalled, since nothing was confirmed.
  await touch(plan.sp_shipArea);
  await see(PanelBossShipSelectView);
  expect(plan).toMatchObject({ curSMId: 0, curCarId: 7, curShipId: 1 });
  plan.close();
  expect([result.mock.calls, views().popViewList]).toEqual([[], []]);
});

test('the picker asks once for each choice, and each kind goes its own way', async () => {
  await enterAsSample();
  const [lists, bosses, entries] = [
    requests('getBanquetListTos'),
    requests('getBossInfoTos'),
    requests('enterBanquetTos'),
  ];
  const talent = vi.spyOn(getInstance(TalentFightModel), 'enterTalentTos').mock.calls;
  const picker = await fed.openPicker(city, 101);
  expect([lists, bosses]).toEqual([[[city]], [[201]]]);
  expect(picker.box_buy.visible).toBe(false);

  await touch('个人晚宴');
  fed.tellBosses(401);
  await touch('前往合作');
  expect([lists.at(-1), picker.btn_attention.visible]).toEqual([[person], false]);
  // Both entries below draw on the same companions. The personal banquet goes through the talent
  // model, which gets 0 for the car; 102 goes through the banquet model and keeps it. The single
  // entry in `entries` shows that 401 did not take both ways.
  const [mate, car] = picker.counter.companions;
  expect(talent).toEqual([[401, 5, mate, 0, 0]]);

  await touch('国际晚宴');
  await touch('前往合作');
  expect(entries).toEqual([[102, mate, car, 0, false]]);
});

test('an invitation that the server refuses stays in the bag; without one a chance can only be bought', async () => {
  const { role } = await enterAsSample(role => role.give(items(1001004, 1)));
  const picker = await fed.openPicker(normal);
  fed.tellChances(normal, 1);
  await touch(picker.btn_buy);
  const dialog = await see(PanelBuyBossCnt);
  await touch('使用', dialog);
  await see('条件未达成');
  expect(dialog.txt_leftCnt.text).toBe('1');
  // Takes the invitation away while the dialog is open. The count has to follow the bag, and using
  // one is then refused for want of the item, not by the server.
  role.pay(items(1001004, 1));
  await until(() => dialog.txt_leftCnt.text === '0');
  await touch('使用', dialog);
  await see('道具不足');
  await touch('购买', dialog);
  await see('购买宴会合作机会');
});

test('the team menu offers what the player may do with another, and opens away from the finger', async () => {
  await enterAsSample();
  const [me, mate, stranger] = [fed.ownRole(), fed.guest(0), fed.guest(1)];
  // The first member of a team is its leader: with the player in front the mate can be removed,
  // with the mate in front the player can just leave. A stranger can be invited with or without a
  // team.
  const cases = [
    [[], mate, ['邀请组队'], 'inviteRoleTos', [mate.role_id]],
    [[me, mate], stranger, ['邀请组队'], 'inviteRoleTos', [stranger.role_id]],
    [[me, mate], mate, ['踢出玩家', '退出队伍'], 'kickoutTeamateTos', [mate.role_id]],
    [[mate, me], mate, ['退出队伍'], 'leaveTeamTos', []],
  ] as const;
  for (const [team, target, labels, request, values] of cases) {
    const sent = requests(request);
    if (team.length) fed.tellTeam(...team);
    views().popView(PopBossTeamMenu, [target.role_id, 700, 1200, 1, 1]);
    const menu = await see(PopBossTeamMenu);
    await pass(0.5);
    const { box_menu: box } = menu;
    expect(texts(menu)).toEqual(['查看信息', ...labels]);
    // The lower right corner of the box lies at the touched point, so the menu extends up and to
    // the left of it.
    expect(box.toStage(new Point(box.width, box.height))).toMatchObject({ x: 700, y: 1200 });
    await touch(labels[0]);
    await gone(PopBossTeamMenu);
    expect(sent.at(-1)).toEqual(values);
  }
});

test('names are shown as they are written, in the record and in an invitation', async () => {
  await enterAsSample();
  const name = '<#f00><b>&A';
  views().popView(PopBossLog, [501]);
  const log = await see(PopBossLog);
  const entry = { ctime: Global.GetServerTime(), type: 1, args: [name, '老莫'] as [string, string] };
  // The entry of type 2 must leave no line, and the empty record of 502 must not wipe the one of
  // 501 on show. The name looks like markup and has to come out character by character.
  fed.tellLog(501, [{ ...entry, type: 2 }, entry]);
  fed.tellLog(502, []);
  await until(() => texts(log.logList).length);
  expect(texts(log.logList)).toEqual([
    expect.stringMatching(/^<#f00><b>&A\s在\s2026-01-01 .{8}\s与\s老莫\s达成了合作。$/),
  ]);

  const joins = requests('joinTeamTos');
  views().popView(PopBossTeamInvite, [{ role_id: 7, name, level: 30 }]);
  await see(/^<#f00><b>&A\(30级\)\s*要与您结为同盟/);
  await touch('同意');
  expect(joins).toEqual([[7]]);
});
