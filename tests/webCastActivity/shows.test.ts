/*
 * Plays the shows through their manager against the server, with the screens left out: instead of
 * views, the tests read the names of what would have opened and the tips. Starting a show sends a
 * request, the server answers with lines and scores, and the manager keeps the state that is
 * checked here. One helper plays a whole show by reacting to the lines, another waits for the next
 * line of a kind. Reading the opened names also clears them, so each check sees what opened since
 * the last. Time passes only as the tests let it.
 */
import { expect, test } from 'vitest';
import { withBonus } from '../../server/areas/boosts';
import { levelRow } from '../../server/live/rooms';
import { tables } from '../../server/tables';
import { bus, getInstance } from '../../src/Common';
import { clock } from '../../src/engine';
import { CommonEnum } from '../../src/Modules/Common/CommonEnum';
import { GoodsType } from '../../src/Modules/Common/enums';
import { Global } from '../../src/Modules/Common/Global';
import type { m_live_type_result_toc, p_live_chat } from '../../src/Modules/Net/Proto';
import { room } from '../../src/Modules/WebCast/WebCastManager';
import { LineType, ShowType } from '../../src/Modules/WebCastActivity/enums';
import { WebCastActivityEvent } from '../../src/Modules/WebCastActivity/WebCastActivityEvent';
import { shows } from '../../src/Modules/WebCastActivity/WebCastActivityManager';
import { WebCastActivityModel } from '../../src/Modules/WebCastActivity/WebCastActivityModel';
import { wardrobe } from '../../src/Modules/WebCastPrimp/PrimpManager';
import { enterAsNewcomer, enterAsSample } from '../entry';
import { pass, until } from '../game';
import { hosts, model, opened, openedNames, replies, tips, visit, withoutScreens } from '../webCast/fixture';

/**
 * The number of the line doubles as its place, so a place that comes back later tells which line
 * it belonged to.
 */
const scored = ({ chat_seq, chat_type }: p_live_chat) => ({ chat_seq, chat_type, pos: { x: chat_seq, y: 0 } });

/**
 * Whoever taps gets every line after two seconds, or one of so many. When they have left, the bad ones get through. Also
 * brings the count.
 */
async function play(type: ShowType, secondsOfPlay: number, oneOf = 1) {
  // An empty object that stands as the owner of both listeners, so they can be taken off together
  // at the end.
  const player = {};
  const end = clock.now + secondsOfPlay * 1000;
  // A good line scores when tapped and is simply lost when not. A bad one is cleared when tapped
  // and costs points when it gets through.
  const act = (line: p_live_chat, taps: boolean) => {
    if (line.chat_type === LineType.good) taps && shows().addFansInteractionScore(scored(line));
    else if (taps) shows().clearFansInterationScore(line.chat_seq);
    else shows().reduceFansInteractionScore(scored(line));
  };
  const see = (line?: p_live_chat | null) => {
    const taps = clock.now < end && line!.chat_seq % oneOf === 0;
    if (line?.chat_seq) clock.after(taps ? 2000 : 5000, line, () => act(line, taps));
  };
  // Keeps the last numbers that the manager announced, so they can be held against the result of
  // the server.
  const counted = { score: 0, gold: 0, exp: 0 };
  const count = () => {
    const { liveScoreNum: score, liveGoldNum: gold, liveExpNum: exp } = shows();
    Object.assign(counted, { score, gold, exp });
  };
  bus().on(CommonEnum.EventKey_LiveTipsUpdate, player, see);
  bus().on(WebCastActivityEvent.CHANGE_FANS_INTERACTION_SCORE, player, count);
  // Comes after the listeners are in place, or the first lines of the show would be missed.
  shows().enterLive(type);
  const findResult = () => opened.find(({ name }) => name === 'PanelWebCastActivityComplete');
  // Goes in steps of five seconds up to 140. It also stops as soon as no show is on, so a start
  // that was refused returns at once and without a result.
  for (let waited = 0; waited < 140 && shows().liveType && !findResult(); waited += 5) await pass(5);
  bus().offCallers(new Set([player]));
  return { result: findResult()?.params[0] as m_live_type_result_toc, counted };
}

async function nextLine(type: LineType) {
  // Only lines beyond those already known are searched, so two calls in a row never bring the same
  // line.
  const known = room().danMuList.length;
  return until(() =>
    room()
      .danMuList.slice(known)
      .find(line => line.chat_type === type),
  );
}

// The columns are the show, the seconds of play, one of how many lines is tapped, the expected
// grade, and the least and most that the gold may be worth in minutes of the idle room.
test.each([
  ['the fans show, played', ShowType.fans, 60, 1, 3, [8, 20]],
  ['the fans show, a third of it', ShowType.fans, 60, 3, 1, [2, 6]],
  ['the fans show, left alone', ShowType.fans, 0, 1, 1, [0, 0.6]],
  ['the car show, played', ShowType.car, 60, 1, 3, [8, 20]],
  ['the car show, a third of it', ShowType.car, 60, 3, 2, [2, 8]],
  ['the car show, left after a third', ShowType.car, 20, 1, 1, [1, 6]],
  ['gomoku, played', ShowType.gomoku, 130, 1, 3, [8, 20]],
  ['gomoku, a third of it', ShowType.gomoku, 130, 3, 2, [3, 8]],
  ['gomoku, left alone', ShowType.gomoku, 0, 1, 1, [0, 0.6]],
])('%s, ends with what was counted on the way', async (_, type, secondsOfPlay, oneOf, grade, [least, most]) => {
  const { role } = await withoutScreens(enterAsSample());
  const { result, counted } = await play(type, secondsOfPlay, oneOf);
  const earned = (kind: number) => result.awards.find(award => award.type === kind)?.count ?? 0;
  expect(result).toMatchObject({ type_id: type, grade, score: counted.score });
  // What the client added up on the way must be exactly what the server pays at the end.
  expect([earned(2), earned(8)]).toEqual([counted.gold, counted.exp]);
  const [, [, income]] = levelRow(role.room).rewards;
  // Turns the gold into minutes, with the bonus of the role in the divisor as well. If a minute
  // brought 600, then 6000 gold would be 10 minutes, which lies between 8 and 20.
  const minutes = earned(2) / withBonus(role, GoodsType.Gold, 6 * income);
  expect(minutes, 'minutes of the idle room').toBeGreaterThanOrEqual(least);
  expect(minutes, 'minutes of the idle room').toBeLessThanOrEqual(most);
  // Of the two runs of a day one is left.
  expect(shows().getActivtyInfo(type)?.have).toBe(1);
});

test('over two seconds each way, what was tapped in time still counts', async () => {
  const { door } = await withoutScreens(enterAsSample());
  // A tap comes two seconds after the line is seen, and the slow line is added on top. The server
  // must still take it as in time.
  door.delay = 2000;
  const { result } = await play(ShowType.fans, 60);
  expect(result.grade).toBe(3);
});

test('the poorest fans show of a beginner is enough for a new dress, and brings a rocket', async () => {
  const { role, server } = await withoutScreens(enterAsNewcomer());
  await play(ShowType.fans, 0);
  // The first try is refused for the low level: a tip, and no show. The second, after the rise,
  // goes through without a single tap.
  expect([tips, shows().liveType]).toEqual([['等级不足'], ShowType.none]);
  server.rules.commands.level(role, 9);
  await play(ShowType.fans, 0);
  expect(wardrobe().checkSkinStar(202)).toBe(true);
  expect(room().getBagGiftList()).toMatchObject([{ name: '火箭' }]);
});

test('each line scores once, and points fly from the lines in their order', async () => {
  await withoutScreens(enterAsSample());
  shows().enterLive(ShowType.fans);
  const good = [await nextLine(LineType.good), await nextLine(LineType.good)];
  // The first line is handed in twice; the repeat must neither score nor leave a second place to
  // fly from.
  for (const line of [...good, good[0]]) shows().addFansInteractionScore(scored(line));
  const bad = await nextLine(LineType.bad);
  await pass(5);
  shows().reduceFansInteractionScore(scored(bad));
  await pass(3.5);
  expect(shows().liveScoreNum).toBe(150);
  // Each call takes the next place of its kind, 1 for gains and 0 for losses. The second call for
  // a loss finds nothing left, and the two gains come in the order of their lines.
  const places = ([1, 0, 0, 1] as const).map(type => shows().getChatPosByType(type)?.x);
  expect(places).toEqual([good[0].chat_seq, bad.chat_seq, undefined, good[1].chat_seq]);
});

test('a show starts once, keeps its host at home, and goes on after a lost link and a new login', async () => {
  const { role, server, door } = await withoutScreens(enterAsSample());
  shows().enterLive(ShowType.hotMoment);
  // Asking for another show while one is on changes nothing, as the count of started shows and the
  // type further down confirm.
  shows().enterLive(ShowType.car);
  door.cut();
  await pass(20);
  await visit(hosts.plain);
  expect([tips.at(-1), openedNames()]).toEqual(['正在活动中，无法进入他人直播间！', ['PanelWebCastActivityStart']]);
  expect(role.today('showStarted')).toBe(1);

  const { liveStartTime, liveGoldNum } = shows();
  // Throws away what the client knows, as a new login would, so that what is checked afterwards
  // must have come from the server.
  shows().CleanData();
  server.enter(role);
  model().m_live_login_tos();
  await replies();
  expect(shows()).toMatchObject({ liveType: ShowType.hotMoment, liveStartTime, liveRoles: [{ id: role.id }] });
  // The show went on earning in the meantime, so the gold may have grown but must not have
  // dropped.
  expect(shows().liveGoldNum).toBeGreaterThanOrEqual(liveGoldNum);
  await pass(45);
  expect(openedNames()).toEqual(['PanelWebCastActivityComplete']);
  // Until the result is put away the host can't visit. After this call the same visit that was
  // refused above works.
  shows().activityComplete();
  await visit(hosts.plain);
  expect(openedNames()).toEqual(['PanelwebCastMain']);
});

test('a show that ends while its host is away leaves a letter with all that it has earned', async () => {
  const { role, server } = await withoutScreens(enterAsSample());
  shows().enterLive(ShowType.hotMoment);
  await pass(20);
  // Taken before the show ends, because the room has none afterwards.
  const { earned } = role.room.show!;
  // An hour on from now: the role counts in seconds, setDate in milliseconds.
  server.setDate((role.now + 3600) * 1000);
  server.enter(role);
  model().m_live_login_tos();
  await replies();
  const { title, attachment } = role.letters.at(-1)!;
  expect([title.args, role.room.show, role.today('showPlayed')]).toEqual([['热力时刻'], null, 1]);
  // The kinds are keys of an object, hence strings, and are turned back into numbers. Such
  // number-like keys come in rising order, so the letter has to list the lower kind first.
  expect(attachment.slice(0, 2)).toMatchObject(
    Object.entries(earned).map(([type, count]) => ({ type: Number(type), count })),
  );
});

test("a visitor follows the host's show from screen to screen, and only watches", async () => {
  await withoutScreens(enterAsSample());
  await visit(hosts.gomoku);
  await visit(hosts.fansShow);
  // A tap in somebody else's show must leave no trace. The score seen below is the host's, and
  // there is no place for points to fly from.
  shows().addFansInteractionScore({ chat_seq: 1, chat_type: LineType.good, pos: { x: 0, y: 0 } });
  await pass(30);
  expect(shows()).toMatchObject({ isMyRoom: false, liveType: ShowType.fans });
  expect([shows().liveScoreNum > 0, shows().getChatPosByType(1)]).toEqual([true, null]);
  await pass(31);
  // No result opens for a visitor, who stays in the host's room when the show is over.
  expect(openedNames()).toEqual(['GomokuView', 'FansInteractionView']);
  expect([shows().liveType, room().otherWebCastInfo?.role_id]).toEqual([ShowType.none, hosts.fansShow]);
});

test.each([
  ['after leaving', hosts.gomoku, 'enterLiveByExitOther', ['PanelwebCastMain', 'PanelWebCastActivityStart']],
  ['at once', hosts.plain, 'enterLive', ['PanelWebCastActivityStart', 'FansInteractionView']],
] as const)('a show that a visitor starts %s runs in the own room', async (_, host, start, screens) => {
  await withoutScreens(enterAsSample());
  await visit(host);
  // Drops the names of what the visit itself opened, so only the screens of the own show are
  // compared.
  openedNames();
  shows()[start](ShowType.fans);
  await replies();
  expect(openedNames()).toEqual(screens);
  expect(shows()).toMatchObject({ isMyRoom: true, liveType: ShowType.fans });
  expect(room().otherWebCastInfo).toBeNull();
});

test('a ready check holds the start until it is called off; a team mate gets the show of the leader', async () => {
  const { role } = await withoutScreens(enterAsSample());
  // Sends the list of members who are asked, and brings the type of the show together with what
  // was opened by it.
  const check = async (...ids: number[]) => {
    role.push('m_live_type_check_toc', { succ: true, type_id: 4, checks: ids.map(role_id => ({ role_id })) });
    await replies();
    return [shows().liveType, ...openedNames()];
  };
  // A check with another member in it holds the show. One with only the own role in it calls it
  // off.
  expect(await check(hosts.plain, role.id)).toEqual([ShowType.hotMoment, 'PanelWebCastActivityCheck']);
  expect(await check(role.id)).toEqual([ShowType.none]);

  const data = { type: ShowType.hotMoment, roles: [{ id: hosts.plain }, { id: role.id }] };
  role.push('m_live_type_enter_toc', { succ: true, role_id: hosts.plain, data });
  await replies();
  expect(shows()).toMatchObject({ isMyRoom: false, liveType: data.type, liveRoles: data.roles });
});

test('runs are bought as far as the VIP level allows, survive a refused sync, and are there after midnight', async () => {
  const { role, server } = await withoutScreens(enterAsSample());
  const diamonds = Global.role_attr.diamond;
  // Five tries, one more than allowed: four go through and the fifth brings the tip that there are
  // no more.
  for (let i = 0; i < 5; i++) {
    getInstance(WebCastActivityModel).m_live_type_times_tos(ShowType.car);
    await pass(0.5);
  }
  role.push('m_live_type_sync_times_toc', { succ: false });
  await replies();
  expect(tips.slice(-2)).toEqual(['购买成功', '次数已用完']);
  // Two runs of the day and four bought make 6. The refused sync in between must not wipe them.
  expect(shows().getActivtyInfo(ShowType.car)).toMatchObject({ have: 6, buys: 4 });
  expect(diamonds - Global.role_attr.diamond).toBe(20 + 30 + 40 + 50);
  server.setTime(24);
  await replies();
  // At midnight the count of purchases starts again from 0, while the six runs are still there.
  expect(shows().getActivtyInfo(ShowType.car)).toMatchObject({ have: 6, buys: 0 });
});

test('a show that is still closed marks nothing as waiting, and one more level opens it', async () => {
  const { role } = await withoutScreens(enterAsNewcomer());
  const { open_lv } = tables.live_type.find(({ id }) => id === ShowType.fans)!;
  // The level is set directly, and adding no experience afterwards serves to let the client hear
  // of it.
  const rise = async (level: number) => {
    Object.assign(role.base, { level });
    role.addExp(0);
    await replies();
    return shows().checkActivityRedPoint();
  };
  expect([await rise(open_lv - 1), await rise(open_lv)]).toEqual([false, true]);
  // With both runs of the day used up there is nothing to point at, even one level higher.
  for (let i = 0; i < 2; i++) role.did(`showStarted:${ShowType.fans}`);
  expect(await rise(open_lv + 1)).toBe(false);
});
