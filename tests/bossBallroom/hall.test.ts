import { afterEach, expect, test, vi } from 'vitest';
import { getInstance, tell } from '../../src/Common';
import { admitToHall, arrive, openHall } from '../../src/dev/bossBallroom';
import { admit, bosses, guest, ownRole, tellChances, tellTeam } from '../../src/dev/bossBanquet';
import { moments } from '../../src/dev/bossFight';
import { clock, pointer, type Sprite } from '../../src/engine';
import { timerCallers } from '../../src/engine/testing';
import { BossEvent } from '../../src/Modules/Boss/BossEvent';
import { banquets } from '../../src/Modules/Boss/BossManager';
import { BossModel } from '../../src/Modules/Boss/BossModel';
import { BanquetType } from '../../src/Modules/Boss/enums';
import { NewBossModel } from '../../src/Modules/Boss/NewBossModel';
import type { BanquetRole } from '../../src/Modules/Boss/records';
import { PanelBanquetEnterView } from '../../src/Modules/Boss/View/PanelBanquetEnterView';
import { PanelBossAwardsView } from '../../src/Modules/Boss/View/PanelBossAwardsView';
import { PanelBossMainView } from '../../src/Modules/Boss/View/PanelBossMainView';
import { PanelBossRebirthView } from '../../src/Modules/Boss/View/PanelBossRebirthView';
import { PanelBossSelectView } from '../../src/Modules/Boss/View/PanelBossSelectView';
import { PopBossTeamMenu } from '../../src/Modules/Boss/View/PopBossTeamMenu';
import { Global } from '../../src/Modules/Common/Global';
import { garage } from '../../src/Modules/LuxuryCar/NewLuxuryCarManager';
import { bag } from '../../src/Modules/Package/PackageManager';
import { SceneParadiseLand } from '../../src/Modules/ParadiseLand/View/SceneParadiseLand';
import { items } from '../../tables/make';
import { enterAsSample } from '../entry';
import { answerAlert, gone, pass, see, texts, touch, until } from '../game';

const refreshLetter = 1001009;
const spotOf = ({ x, y }: Sprite) => [x, y];
const fightsAskedFor = () =>
  vi.spyOn(getInstance(NewBossModel), 'enterBossTos').mockImplementation(() => {}).mock.calls;

afterEach(() => vi.restoreAllMocks());

function tapAt(x: number, y: number) {
  pointer.down(x, y);
  pointer.up(x, y);
}

function figureOf({ floor }: PanelBossSelectView, roleId = Global.role_id) {
  const figure = floor.roleDic.get(roleId);
  if (!figure) throw new Error(`Role ${roleId} has no figure`);
  return figure;
}

function enters(role: BanquetRole) {
  banquets().banquetRoleDic.set(role.role_id, role);
  tell(BossEvent.BossEvent_BanquetRoleEnter, [role.role_id]);
}

async function standInHall(roles = () => [ownRole()]) {
  await enterAsSample(role => role.give(items(refreshLetter, 1)));
  admit(101, roles());
  const hall = await openHall();
  await pass(0.2);
  return hall;
}

test('a player arrives, walks up to a boss, falls, rises, and takes the awards', async () => {
  await enterAsSample();
  // So that what the hall's script puts in its place is undone after this test
  vi.spyOn(getInstance(NewBossModel), 'enterBossTos');
  admitToHall();
  const revivals = vi.spyOn(getInstance(BossModel), 'reviveTos').mock.calls;
  const start = clock.now;
  await see('这次的晚宴出席了不少商业精英啊', await arrive());
  await see('欢迎光临，这边请。');
  await gone(PanelBanquetEnterView);
  expect((clock.now - start) / 1000).toBeCloseTo(9.3, 0);

  await touch('街角咖啡馆(24级)', await see(PanelBossSelectView));
  const hud = await see(PanelBossMainView);
  await see(' Lv.24  街角咖啡馆·老莫', hud);
  await see('首选', hud);
  await see(/^【世界】|^【系统】/);

  const offer = await see(PanelBossRebirthView);
  expect(hud.txt_myHp.text).toBe('0/3000');
  await see('(27秒后自动认输)', offer);
  await touch('重拾信心');
  expect(revivals).toHaveLength(1);
  await gone(PanelBossRebirthView);
  expect(hud.txt_myHp.text).toBe('3000/3000');

  await pass(moments.bossFalls - moments.revival);
  const awards = await see(PanelBossAwardsView);
  expect([hud.targetInfo.visible, hud.btn_seize.disabled]).toEqual([false, true]);
  expect(awards.awardList.cells.map(({ y }) => y > 0)).toEqual([false, false, false, false, true]);
  await touch('收下');
  banquets().toIdleState();
  expect([awards.destroyed, hud.destroyed]).toEqual([true, true]);
});

test.for([
  [9001, '座驾魅力出众，宾客好感提高'],
  [9000, '座驾魅力合适'],
  [1000, '座驾魅力合适'],
  [999, '座驾魅力不足，宾客好感降低'],
] as const)('cars of charm %d are told: %s', async ([charm, tip]) => {
  await enterAsSample();
  admit(101);
  vi.spyOn(garage(), 'getTotalCharm').mockReturnValue(charm);
  await see(tip, await arrive());
});

test('a boss chosen beforehand is walked to once, when the arrival is over or skipped', async () => {
  await enterAsSample();
  admit(101);
  const asked = fightsAskedFor();
  banquets().goToBoss = 4;
  await arrive();
  const me = figureOf(await see(PanelBossSelectView));
  tapAt(100, 900);
  await pass(2);
  expect([spotOf(me), banquets().goToBoss]).toEqual([[1020, 250], null]);
  await touch('跳过');
  await pass(2);
  tell(BossEvent.BossEvent_BanquetEnterEnd);
  expect([spotOf(me), asked]).toEqual([[1180, 0], [[4]]]);
});

test('the arrival at an island leads to the sea, where the ship sets out for the boss chosen beforehand', async () => {
  await enterAsSample();
  admit(501, [ownRole({ pos: { x: 1440, y: 1800 } })]);
  banquets().goToBoss = 1;
  await arrive();
  const sea = await see(SceneParadiseLand);
  await touch('跳过');
  await see('功能暂未开放');
  expect(sea.IsActive()).toBe(true);
});

test('with no server behind the hall, a boss and the way out say so', async () => {
  const hall = await standInHall(() => []);
  await touch(hall.bossList.cells[0]);
  await see('功能暂未开放');
  await gone('功能暂未开放');
  await touch(hall.btn_close);
  await answerAlert(/确定退出宴会/);
  await see('功能暂未开放');
});

test('a second touch drops the fight that a walk was to begin, and the room scrolls along as far as it can', async () => {
  const hall = await standInHall();
  const [asked, me, bar] = [fightsAskedFor(), figureOf(hall), hall.pl_banquet.hScrollBar];
  await touch(hall.bossList.cells[0]);
  await pass(1);
  expect([bar.value, bar.touchScroll]).toEqual([me.x - 360, false]);
  const goal = [me.x + 100, me.y];
  tapAt(460, hall.playerNode.y + me.y);
  await pass(0.45);
  expect(me.x).toBeLessThan(goal[0]);
  await pass(6);
  expect(spotOf(me)).toEqual(goal.map(value => expect.closeTo(value)));
  expect([asked, bar.touchScroll]).toEqual([[], true]);

  await touch(hall.bossList.cells[0]);
  await until(() => asked.length);
  await pass(0.1);
  expect([spotOf(me), bar.value]).toEqual([[220, 0], 0]);
  await touch(hall.bossItemList[0].nodeItem);
  expect(asked).toEqual([[1], [1]]);
});

test('guests take free squares and cover those above them; so does the own figure, also when it comes late', async () => {
  vi.spyOn(Math, 'random').mockReturnValue(0);
  const hall = await standInHall(() => [0, 1, 2, 3, 4].map(n => guest(n)));
  const spots = () => [...hall.floor.roleDic.values()].map(spotOf);
  expect(spots()).toEqual([
    [30, 30],
    [30, 130],
    [30, 230],
    [30, 330],
    [130, 30],
  ]);
  tell(BossEvent.BossEvent_BanquetRoleLeave, [guest(1).role_id]);
  enters(guest(5));
  enters(guest(5, { name: '<b>野</b>' }));
  expect(spots().slice(4)).toEqual([[30, 130]]);
  await see('<b>野</b>', hall);

  enters(ownRole());
  expect(hall.pl_banquet.hScrollBar.value).toBe(1020 - 360);
  const order = () => hall.playerNode.$stacked.map(({ name, y }) => name || y);
  expect(order()).toEqual([30, 30, 130, 230, 'my', 330]);
  hall.floor.playerTo(1020, 130);
  await pass(0.3);
  expect(order()).toEqual([30, 30, 130, 'my', 230, 330]);
  await pass(0.4);
  expect(order()).toEqual([30, 30, 130, 'my', 230, 330]);
});

test('a guest would rather not stand beside another', async () => {
  const hall = await standInHall(() => []);
  const random = vi.spyOn(Math, 'random').mockReturnValue(0);
  enters(guest(0));
  for (const column of [1, 2]) random.mockReturnValueOnce((column + 0.5) / 19).mockReturnValueOnce(0);
  enters(guest(1));
  expect(spotOf(figureOf(hall, guest(1).role_id))).toEqual([230, 30]);
});

test('the sides tell of chances, the team and resting bosses, and act on a touch', async () => {
  const hall = await standInHall(() => [ownRole(), guest(0)]);
  const uses = vi.spyOn(bag(), 'UseItem').mockReturnValue(true).mock.calls;
  tellChances(BanquetType.normal, 3);
  tellChances(BanquetType.person, 0);
  expect(hall.txt_leftCnt).toMatchObject({ text: '0/3', color: '#fa2323' });

  await touch(hall.btn_refresh);
  await answerAlert(/是否立刻刷新/);
  banquets().updateBossInfo({ boss_id: 2, refresh_time: Global.GetServerTime() + 2 });
  await see('00:00:01', hall.bossList);
  await gone('休息中');
  await touch(hall.btn_refresh);
  await answerAlert(/是否立刻刷新/);
  await see('当前没有嘉宾需要刷新');
  expect(uses).toEqual([[refreshLetter, expect.any(Number), 1]]);

  tellTeam(guest(0), ownRole());
  expect(figureOf(hall, guest(0).role_id).titleCom.txt_name.color).toBe('#ffef67');
  await touch(guest(0).name, hall.teamList);
  const menu = await see(PopBossTeamMenu);
  await see('退出队伍', menu);
  expect(menu.box_menu.bounds().y).toBeGreaterThanOrEqual(0);
});

test('hidden in a walk and a slide, the hall leaves nothing and asks for no fight', async () => {
  const hall = await standInHall(() => [ownRole(), guest(0)]);
  const asked = fightsAskedFor();
  await touch(hall.bossList.cells[0]);
  await touch(hall.btn_bossFold);
  await pass(0.1);
  const nodes = new Set<unknown>();
  hall.forEachChildren(node => nodes.add(node));
  hall.close();
  enters(guest(1));
  await pass(6);
  expect([timerCallers().filter(caller => nodes.has(caller)), hall.playerNode.children, asked]).toEqual([[], [], []]);
  expect([hall.box_bossList.x, hall.btn_bossFold.scaleX]).toEqual([-356, -1]);

  admit(301, [], bosses().slice(0, 2));
  await openHall();
  expect(texts(hall)).toEqual(expect.arrayContaining(['财团宴会大厅', 'BOSS列表']));
  expect([hall.bossItemList[2].nodeItem.visible, hall.btn_buy.visible, hall.btn_refresh.visible]).toEqual([
    false,
    false,
    false,
  ]);
  await touch(hall.bossItemList[1].nodeItem);
  expect(asked).toEqual([[2]]);
});
