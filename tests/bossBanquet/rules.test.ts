/*
 * Calls the banquet manager directly and checks which requests, tips, dialogs and screens follow.
 * After `enterAsSample` has brought a role into the game, helpers such as `admit`, `tellChances`
 * and `startFight` supply the news a server would send, while spies collect what goes out. `see`,
 * `until` and `gone` wait for something to appear or vanish; `pass` is for tests in which a span
 * of time matters. The manager keeps its state between calls, so the steps within a test build on
 * one another.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { getInstance } from '../../src/Common';
import { type ViewClass, views } from '../../src/Core/View/UIManager';
import { admit, guest, openHarbour, ownRole, tellChances, tellTeam } from '../../src/dev/bossBanquet';
import { shipRecord } from '../../src/dev/luxuryShipRecord';
import { banquets } from '../../src/Modules/Boss/BossManager';
import { BossModel } from '../../src/Modules/Boss/BossModel';
import type { Wishes } from '../../src/Modules/Boss/companions';
import { BanquetState, BanquetType } from '../../src/Modules/Boss/enums';
import { PanelBanquetSelectView } from '../../src/Modules/Boss/View/PanelBanquetSelectView';
import { PanelBossSelectView } from '../../src/Modules/Boss/View/PanelBossSelectView';
import { SceneBoss } from '../../src/Modules/Boss/View/SceneBoss';
import { chat } from '../../src/Modules/Chat/ChatManager';
import { Global } from '../../src/Modules/Common/Global';
import { icons } from '../../src/Modules/Common/links/icons';
import { CornerAlertType } from '../../src/Modules/CornerAlert/CornerAlertType';
import { CornerAlert } from '../../src/Modules/CornerAlert/View/CornerAlert';
import { PanelCrossService } from '../../src/Modules/CrossService/View/PanelCrossService';
import { equipment } from '../../src/Modules/Equipment/EquipmentManager';
import { PanelGuild } from '../../src/Modules/Guild/View/PanelGuild';
import { garage } from '../../src/Modules/LuxuryCar/NewLuxuryCarManager';
import { marina } from '../../src/Modules/LuxuryShip/LuxuryShipManager';
import { p_equip } from '../../src/Modules/Net/Proto';
import { SceneParadiseLand } from '../../src/Modules/ParadiseLand/View/SceneParadiseLand';
import { offerEnergy } from '../../src/Modules/PVE/energyPurchase';
import { TalentFightModel } from '../../src/Modules/TalentFight/TalentFightModel';
import { PanelTalentFight } from '../../src/Modules/TalentFight/View/PanelTalentFight';
import { AlertVipView } from '../../src/Modules/TipAlert/View/AlertVipView';
import { QuickUse } from '../../src/Modules/UIUpPanel/QuickUse';
import { tables } from '../../tables';
import { equipId } from '../../tables/equipment';
import { enterAsSample, leave } from '../entry';
import { answerAlert, gone, pass, see, texts, touch, touchIcon, until } from '../game';

const { normal, city, paradiseLand } = BanquetType;
const bestMicrophone = equipId(1, 1, 3, 5, 3);
/**
 * The spy lets the real method run and hands out its own list of calls, which keeps growing. Ask
 * for it before the action that is to be recorded.
 */
const requests = (name: 'enterBanquetTos' | 'levelBossTos' | 'buyBanquetCntTos') =>
  vi.spyOn(getInstance(BossModel), name).mock.calls;

afterEach(() => vi.restoreAllMocks());

/**
 * Seats the player alone at place 1 with full health. `daily_cnt` is the number of chances already
 * used: for a kind with three a day, 3 leaves none and 2 leaves one.
 */
function startFight(party_id: number, daily_cnt = 0) {
  const place_list = [{ place_id: 1, stime: 0, role: { ...ownRole(), hp: 9, max_hp: 9 } }];
  banquets().startBossFight({
    party_id,
    boss_id: 1,
    boss_hp: 99,
    daily_cnt,
    belong_role: 0,
    rank_list: [],
    place_list,
  });
}

// Wishes are read by position as soul mate, car and yacht. 0 means going without, null or a
// missing value lets the manager choose, and a companion that the kind does not admit becomes 0
// even if it was named.
test('a companion of 0 is none, an absent one is chosen, and each kind lets in only its own', async () => {
  const { role } = await enterAsSample(role => {
    role.base.level = 60;
  });
  marina().initShipList([shipRecord(1), shipRecord(4)]);
  const [mate, car] = [role.soulMates[0].id, garage().showSkinId];
  const entries = requests('enterBanquetTos');
  // For example, 501 with [null, 2] gives [mate, 0, 4]: null brings the first soul mate, car 2 is
  // dropped because this kind takes no car, and the absent yacht is filled in with 4. 101 takes a
  // car but turns yacht 4 into 0.
  const cases: [banquet: number, wishes: Wishes, taken: number[]][] = [
    [101, [], [mate, car, 0]],
    [101, [0, 0, 4], [0, 0, 0]],
    [501, [null, 2], [mate, 0, 4]],
    [501, [0, 2, 0], [0, 0, 0]],
    [504, [], [0, 0, 4]],
  ];
  for (const [banquet, [smId, carId, shipId], taken] of cases) {
    banquets().enterBanquet(banquet, smId, carId, shipId);
    expect(entries.pop()).toEqual([banquet, ...taken, false]);
  }

  // 401 and 601 are sent through another model, with the boss in second place. 401 keeps the soul
  // mate and drops car and yacht; 601 drops all three.
  const talent = vi.spyOn(getInstance(TalentFightModel), 'enterTalentTos').mock.calls;
  banquets().enterBanquet(101, 0, 0, 0, true, 2);
  banquets().enterBanquet(101, 0, 0, 0, true, 0);
  banquets().enterBanquet(401, mate, 2, 4, false, 3);
  banquets().enterBanquet(601, mate, 2, 4, false, 3);
  expect(talent).toEqual([
    [401, 3, mate, 0, 0],
    [601, 3, 0, 0, 0],
  ]);
  // The boss wished for first is still remembered: neither the later 0 nor the 3 of the two talent
  // entries has replaced it.
  expect(banquets().goToBoss).toBe(2);
});

test('levels and a running fight bar the way; another banquet and a low VIP level are asked about', async () => {
  await enterAsSample();
  const [entries, leaves] = [requests('enterBanquetTos'), requests('levelBossTos')];
  banquets().curState = BanquetState.fight;
  // All three are tried during a fight, yet the first two are answered with the level they lack.
  // 202 names no boss and meets the fight itself.
  const refusals: [banquet: number, boss: number | null, tip: string][] = [
    [504, 6, '60级可以进入该宴会'],
    [101, 6, '50级解锁该嘉宾'],
    [202, null, '正在宴会商谈合作中，需要手动退出后才能进入!'],
  ];
  for (const [banquet, bossId, tip] of refusals) {
    banquets().enterBanquet(banquet, 0, 0, 0, true, bossId);
    await see(tip);
  }

  admit(101);
  banquets().enterBanquet(202, 0, 0);
  await answerAlert(/退出 巴黎之夜，前往 山顶酒会/, '取消');
  await pass(0.5);
  // Both lists have been filling since the start of the test, so this also shows that the refusals
  // above sent nothing.
  expect([leaves, entries]).toEqual([[], []]);
  banquets().enterBanquet(202, 0, 0);
  await answerAlert(/巴黎之夜/, '前往');
  await see('您vip等级不足，是否消耗100绑钻进入?');
  await touch('确定');
  expect([leaves, entries]).toEqual([[[BanquetState.banquet, 1]], [[202, 0, 0, 0, true]]]);
});

// The first word of a row fills %s in the title. At VIP 3 four purchases are allowed and none is
// known to be used, hence 4/4, beside V4 with five. VIP 0 is compared with V4 too, not with V1.
test.each([
  [0, 'V4', '每日可购买1/1次', '每日可购买5次'],
  [3, 'V4', '每日可购买4/4次', '每日可购买5次'],
  [4, 'V5', '每日可购买5/5次', '每日可购买6次'],
])('at VIP %i an unknown count of purchases is 0, and %s is shown beside it', async (vip, ...words) => {
  await enterAsSample(role => {
    role.vip.exp = tables.vip[vip].exp;
  });
  banquets().buyBossCnt(paradiseLand);
  const dialog = await see(AlertVipView);
  expect(texts(dialog)).toEqual(expect.arrayContaining([`V${vip}`, ...words]));
  await touch('确定', dialog);
  await see('功能暂未开放');
});

test('the offer follows the counts, asks before it takes diamonds, and never replaces another offer', async () => {
  await enterAsSample();
  const purchases = requests('buyBanquetCntTos');
  // Energy is offered in the same kind of dialog. News about banquet chances arrives while it is
  // open and must leave its text alone.
  offerEnergy();
  const other = await see(AlertVipView);
  tellChances(paradiseLand, 0, 1);
  await pass(0.1);
  expect(texts(other)).toContain('购买体力');

  banquets().buyBossCnt(paradiseLand);
  // With 10 in `diamond`, 39 in `diamond_white` falls one short and 40 is enough, so the rows lie
  // on either side of the limit. The one request expected at the end belongs to the 40.
  for (const [diamond_white, outcome] of [
    [39, '您的钻石不足'],
    [40, '功能暂未开放'],
  ] as const) {
    Object.assign(Global.role_attr, { diamond: 10, diamond_white });
    await touch(other.btn_confirm);
    await answerAlert('您的绑钻不足，是否花费钻石代替绑钻？');
    await see(outcome);
  }
  tellChances(paradiseLand, 0, 4);
  await see('每日可购买0/4次');
  await touch(other.btn_confirm);
  await see('今天的购买次数已经用光，请明天再来');
  expect(purchases).toEqual([[paradiseLand]]);
});

test('a fight counts the chances of kinds that have a limit, and replaces one that still runs', async () => {
  await enterAsSample();
  startFight(101, 3);
  const scene = await see(SceneBoss);
  const ended = vi.spyOn(await until(() => banquets().controller), 'destroy');
  const built = vi.spyOn(scene, 'onShow');
  startFight(201, 1);
  // Checked without waiting: the old controller is destroyed and the same scene is shown anew
  // before `startFight` returns.
  expect([ended.mock.calls.length, built.mock.calls.length]).toEqual([1, 1]);
  // The first fight used 3 of 3, which leaves 0. The city fight brought a count of 1, but its kind
  // has no limit and stays null. With 2 used, the fight below gives one chance back, and the red
  // point with it.
  expect([normal, city].map(type => banquets().leftCntDic.get(type))).toEqual([0, null]);
  expect([banquets().isCityBanquet, banquets().checkRedPoint()]).toEqual([true, false]);
  startFight(101, 2);
  expect(banquets().checkRedPoint()).toBe(true);
});

test('from the city, the icons and the alert of an attack lead back to a running banquet', async () => {
  await enterAsSample();
  const ways: [banquet: number, icon: string, screen: ViewClass][] = [
    [101, icons.Icon_Boss, PanelBossSelectView],
    [501, icons.Icon_CrossService, SceneParadiseLand],
  ];
  for (const [banquet, icon, screen] of ways) {
    admit(banquet);
    await touchIcon(icon);
    await see(screen);
    // Without this, the next `see` could be satisfied by a screen that its own icon did not open.
    views().closeAllOpenViews();
  }
  startFight(101);
  (await see(SceneBoss)).close();
  CornerAlert.addCornerAlert(CornerAlertType.BossAttacked);
  const alerts = await see(CornerAlert);
  CornerAlert.addCornerAlert(CornerAlertType.BossRank);
  await touch(alerts.itemList[0]);
  await see(SceneBoss);
  await gone(CornerAlert);
});

test('the end of a fight leads back to where its kind of banquet is entered', async () => {
  await enterAsSample();
  const ways: [banquet: number, screen: ViewClass][] = [
    [201, PanelBanquetSelectView],
    [301, PanelGuild],
    [501, PanelCrossService],
    [601, PanelTalentFight],
  ];
  for (const [banquet, screen] of ways) {
    startFight(banquet);
    await see(SceneBoss);
    banquets().toIdleState();
    await see(screen);
    expect([banquets().controller, views().getView(SceneBoss)]).toEqual([null, null]);
  }
});

test("a fall out of sight is settled after half a second, and only one's own is told in the chat", async () => {
  await enterAsSample();
  startFight(101);
  (await see(SceneBoss)).close();
  const lines = vi.spyOn(chat(), 'addSystemMsg').mock.calls;
  banquets().bossFightSettle(guest(0).role_id, [{ id: 1001006, count: 1 }]);
  // Just short of the half second after which the alert appears: the settlement is under way, but
  // its awards may not be shown yet.
  await pass(0.4);
  expect([banquets().isInSettle, banquets().needShowDrop()]).toEqual([true, false]);
  await see(CornerAlert);
  expect(banquets().needShowDrop()).toBe(true);
  banquets().endBossFightSettle();
  expect([banquets().isInSettle, banquets().awards]).toEqual([false, null]);
  expect(lines).toEqual([]);

  banquets().bossFightSettle(Global.role_id, null);
  await pass(3.6);
  expect(lines).toEqual([['你在<#098cf0>巴黎之夜</>与<#ee0a0a>街角咖啡馆</>达成合作!']]);
  expect(banquets().needShowDrop()).toBe(false);
});

// `test.for` passes a row as one argument, hence the nested destructuring; the leading comma skips
// the words meant for the title.
test.for([
  ['at once when another has won', false],
  ['after the awards when the player has', true],
] as const)('equipment that came during a fall is offered %s', async ([, isOwner]) => {
  await enterAsSample();
  const offers = vi.spyOn(QuickUse.Ins, 'AddShowItem').mock.calls;
  banquets().bossFightSettle(isOwner ? Global.role_id : guest(0).role_id, [{ id: 1001006, count: 1 }]);
  equipment().addEquipment(Object.assign(new p_equip(), { id: 9001, cfg_id: bestMicrophone }));
  await pass(1);
  expect([banquets().equipTipList.length, offers.length]).toEqual([1, 0]);
  // Until now the piece was held back in `equipTipList`. Opening a page releases it, but after the
  // player's own victory the awards must be accepted first.
  await openHarbour();
  if (isOwner) {
    await see('收下');
    expect(offers).toEqual([]);
    await touch('收下');
  }
  expect([banquets().equipTipList.length, offers.length]).toEqual([0, 1]);
});

test('the next role finds nothing of a banquet', async () => {
  await enterAsSample();
  admit(501);
  tellTeam(ownRole(), guest(0));
  banquets().bossFightSettle(Global.role_id, []);
  leave();
  // Longer than the half second a settlement waits, so a timer left over from the old role would
  // have had time to write its awards.
  await pass(1);
  expect(banquets().isInIdle).toBe(true);
  expect(banquets()).toMatchObject({ awards: null, myTeamInfo: null });
  expect(banquets().bossDic.getCount()).toBe(0);
});
