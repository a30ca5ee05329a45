import { expect, test } from 'vitest';
import { allGuilds, expel } from '../../server/guild/world';
import type { Role } from '../../server/Role';
import { challenge, openGuildTab, openKickChallenge } from '../../src/dev/guildSteps';
import type { Picture } from '../../src/engine';
import { PanelBattle } from '../../src/Modules/Battle/View/PanelBattle';
import { GoodsType } from '../../src/Modules/Common/enums';
import { Global } from '../../src/Modules/Common/Global';
import { KickResult } from '../../src/Modules/Guild/enums';
import { guilds } from '../../src/Modules/Guild/GuildManager';
import { isWithinHours } from '../../src/Modules/Guild/kickRules';
import { GuildKickFail } from '../../src/Modules/Guild/View/Kick/GuildKickFail';
import { GuildKickRankView } from '../../src/Modules/Guild/View/Kick/GuildKickRankView';
import { GuildKickSucc } from '../../src/Modules/Guild/View/Kick/GuildKickSucc';
import { GuildKickView } from '../../src/Modules/Guild/View/Kick/GuildKickView';
import { GuildRedEnvelopeView } from '../../src/Modules/GuildRedEnvelope/View/GuildRedEnvelopeView';
import { room } from '../../src/Modules/WebCast/WebCastManager';
import { enterAsSample } from '../entry';
import { answerAlert, gone, pass, see, shown, texts, touch, touchOutside, until } from '../game';

const home = (role: Role) => allGuilds(role)[0];

/** What each defender's cell offers. */
const marks = ({ listView }: GuildKickView) =>
  listView.cells.flatMap(cell => (['btn_enter', 'successImg', 'failImg'] as const).filter(name => cell[name].visible));

test('the player wins a fight, rises in the rank, and claims a chest', async () => {
  const { role } = await enterAsSample();
  const gate = await openKickChallenge();
  const { gold, diamond } = role.attr;
  const { incomeTime } = role;
  expect([gate.textJd.text, gate.Progress.width]).toEqual(['21', 220]);
  await challenge(role, 1, true);
  await pass(28);
  const { itemList } = await see(GuildKickSucc);
  await see('2万', itemList);
  expect(itemList.cells).toHaveLength(3);
  expect(itemList.width).toBe(422);
  const fromLiveRoom = ((role.incomeTime - incomeTime) / 10) * room().addGold;
  expect(role.attr.gold - gold - fromLiveRoom).toBe(20000);
  await touchOutside();
  await gone(PanelBattle);
  await see(GuildKickView);
  await pass(0.1);
  expect(marks(gate)).toEqual(['btn_enter', 'successImg', 'btn_enter', 'btn_enter']);
  expect(gate.textJd.text).toBe('24');
  expect(gate.btn_ref.visible).toBe(false);
  expect(role.today('guildChallenge')).toBe(1);

  await touch('踢馆排行');
  const rank = await see(GuildKickRankView);
  await see('星梦', rank);
  // The last of those with one win.
  expect(texts(rank.rankList.cells[5])).toEqual(['6', '星梦', 'V3', 'LV.40', '1']);
  await touch(rank.btnClose);

  await touch(gate.box3.findChild('clickArea'));
  await see('30进度奖励：');
  await touchOutside();
  await touch(gate.box2.findChild('clickArea'));
  await until(() => gate.box2.findChild<Picture>('giftImg').skin === 'Guild/lw_k_2.png');
  expect(role.attr.diamond - diamond).toBe(16 + 32);
});

test('a battle that is closed early goes on, and its result marks the defender', async () => {
  const { role } = await enterAsSample();
  const gate = await openKickChallenge();
  await touch((await challenge(role, 0, false)).closeBtn);
  await touch('挑战', gate.listView.cells[1]);
  await see('上一场比拼还没有结束');
  await pass(28);
  await touch('返回', await see(GuildKickFail));
  await pass(0.1);
  expect(marks(gate)).toEqual(['failImg', 'btn_enter', 'btn_enter', 'btn_enter']);
  expect(gate.textJd.text).toBe('21');
  expect(gate.btn_ref.visible).toBe(false);
  expect(gate.IsActive()).toBe(true);
});

test('a refresh brings other defenders, for diamonds of either kind', async () => {
  const { role } = await enterAsSample(role => role.pay([GoodsType.BidDiamond, 500], [GoodsType.Diamond, 780]));
  const gate = await openKickChallenge();
  await see(/刷新 +16/, gate);
  home(role).addExp(12_000 - home(role).exp);
  await see(/刷新 +18/, gate);
  const before = texts(gate.listView);
  await touch(gate.btn_ref);
  await answerAlert(/是否花费钻石代替绑钻/);
  await pass(0.5);
  expect(texts(gate.listView)).not.toEqual(before);
  await touch(gate.btn_ref);
  await see('您的钻石不足');
  expect([role.attr.diamond_white, role.kick.refreshes]).toEqual([2, 1]);
});

test('at midnight the open screen begins anew, and rests until the morning', async () => {
  const { role } = await enterAsSample(role => role.server.setDate(new Date('2026-01-01T23:59:30+08:00').getTime()));
  const gate = await openKickChallenge();
  expect(guilds().GuildKickCanGet()).toBe(true);
  await pass(31);
  expect(gate.textJd.text).toBe('0');
  expect(gate.Progress.width).toBe(0);
  expect(guilds().GuildKickCanGet()).toBe(false);
  expect(guilds().GetGuildKickRankList()[0].challenge_win_times).toBe(0);
  const isGrey = () => [gate.btn_ref.gray, ...gate.listView.cells.map(cell => cell.btn_enter.gray)];
  await until(() => !isGrey().includes(false));
  await touch('挑战');
  await see('公会踢馆 06:00~24:00开启');
  expect(role.battle).toBeNull();
  await pass(6 * 60 * 60);
  await until(() => !isGrey().includes(true));
});

test('a fight that ends after midnight pays, and the new defenders wait behind its result', async () => {
  const { role } = await enterAsSample(role => role.server.setDate(new Date('2026-01-01T23:59:30+08:00').getTime()));
  const gate = await openKickChallenge();
  await challenge(role, 0, true);
  await pass(28);
  await see(GuildKickSucc);
  await touchOutside();
  await pass(0.1);
  expect(marks(gate)).toEqual(['btn_enter', 'btn_enter', 'btn_enter', 'btn_enter']);
});

test.each(['at the gate', 'in a battle', 'back in the hall'])(
  'who is put out %s ends at the list of guilds',
  async where => {
    const { role } = await enterAsSample();
    const gate = await openKickChallenge();
    if (where === 'in a battle') await challenge(role, 0, true);
    else await touch(where === 'at the gate' ? gate.rankBtn : gate.btn_close);
    await pass(1);
    expel(home(role), role.id, 10002);
    if (role.battle) {
      await pass(28);
      // The experience was for the guild.
      expect(texts(await see(GuildKickSucc))).not.toContain('20');
      await touchOutside();
    }
    await see('创建公会');
    expect(shown().filter(node => node instanceof GuildKickView || node instanceof GuildKickRankView)).toEqual([]);
  },
);

test('the posters lead to the activities, or say why not', async () => {
  await enterAsSample(role => home(role).members.splice(0, 7));
  const [envelopes, kick] = (await openGuildTab('活动')).festivalList.cells;
  expect([texts(envelopes)[2], texts(kick)[2]]).toEqual(['全天开启', '活动时间：6:00~24:00']);
  expect(kick.imgRedPoint.visible).toBe(false);
  await touch('进入', kick);
  await see('公会人数不足5人，无法参与公会踢馆');
  Global.ServerOpenTime = Global.GetServerTime() - 3600;
  await touch('进入', kick);
  await see('开服第3天开放');
  await touch('进入', envelopes);
  await see(GuildRedEnvelopeView);
});

test.each([
  [[10], true],
  [[10, 20], false],
])('with all defenders fought and the chests %j claimed, the red point: %s', async (claimed, isRed) => {
  await enterAsSample(role => Object.assign(role.kick, { claimed, targets: [{ id: 10016, state: KickResult.Lost }] }));
  const [, kick] = (await openGuildTab('活动')).festivalList.cells;
  expect(kick.imgRedPoint.visible).toBe(isRed);
});

test.each([
  ['09:04:59', [9, 5, 21, 30], false],
  ['09:05:00', [9, 5, 21, 30], true],
  ['21:30:00', [9, 5, 21, 30], true],
  ['21:30:01', [9, 5, 21, 30], false],
  ['03:00:00', [0, 0, 0, 0], true],
  ['03:00:00', [], true],
])('%s lies within %j: %s', (time, hours, isWithin) => {
  expect(isWithinHours(hours, new Date(`2026-01-01T${time}`).getTime() / 1000)).toBe(isWithin);
});
