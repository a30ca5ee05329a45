/*
 * Checks the duel page of the contest: that a fight comes to the same result whenever it is
 * opened, that odd reports do no harm, and that nothing runs on once the page is hidden. watchDuel
 * opens the page on a running fight, prepareDuel on the time before it; contest() holds the shared
 * state, which openFight shows again. Tests move the clock by seconds and then read bars, clips
 * and props. Spies must be set before the moment they are to record.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { feedContest, openContest, props } from '../../src/dev/busyCompetition';
import { feedReport, openFight, prepareDuel, type RoundPlan, watchDuel } from '../../src/dev/busyCompetitionDuel';
import { clock, type Label, type SkeletonPlayer, type Sprite } from '../../src/engine';
import { timerCallers } from '../../src/engine/testing';
import { contest } from '../../src/Modules/BusyCompetition/BusyCompetitionManager';
import { EnumFightState, EnumViewType } from '../../src/Modules/BusyCompetition/enums';
import { BusySkItem } from '../../src/Modules/BusyCompetition/View/BusySkItem';
import { BusySkillBullet } from '../../src/Modules/BusyCompetition/View/BusySkillBullet';
import { Panel_BusyCompetition } from '../../src/Modules/BusyCompetition/View/Panel_BusyCompetition';
import type { Panel_Fight } from '../../src/Modules/BusyCompetition/View/Panel_Fight';
import { RoleItemView } from '../../src/Modules/BusyCompetition/View/RoleItemView';
import { PvpSkillTemplate } from '../../src/Modules/PvpSkill/PvpSkillTemplate';
import { enterAsSample } from '../entry';
import { gone, pass, see, shown, texts, touch, touchOutside, until } from '../game';

beforeEach(async () => {
  await enterAsSample();
});
afterEach(() => vi.restoreAllMocks());

const bars = (page: Panel_Fight) => [page.RoleUI1, page.RoleUI2].map(panel => panel.findChild<Label>('TxtHp').text);
const actionOf = (sk: SkeletonPlayer) => sk.clips[sk.clipIndex].split('_')[0];
const actions = (page: Panel_Fight) => page.fighters.both.map(({ figure }) => actionOf(figure.roleView.skRole));
/**
 * Leaves the bare name of a prop: the pattern removes the path up to the last slash and the ending
 * .sk, so some/path/drink.sk becomes drink.
 */
const propsOnStage = () => [...BusySkItem.inUseobjs].map(({ sk }) => sk.url.replace(/.*\/|\.sk/g, ''));
/**
 * The pairs are the health of both sides at the start and after each exchange. From 1000, 1000 the
 * other side loses 200, then the own side loses 300, which gives the texts -200 and -300.
 */
const round = (more: Partial<RoundPlan> = {}): RoundPlan => ({
  hp: [
    [1000, 1000],
    [1000, 800],
    [700, 800],
  ],
  ...more,
});

/**
 * Call it before the duel starts. It returns a reader, not a list, because the spy's calls go on
 * growing.
 */
function damageTexts() {
  const calls = vi.spyOn(Panel_BusyCompetition.prototype, 'ShowAtkTxt').mock.calls;
  return () => calls.map(([text]) => text);
}

test.for([0, 7, 26, 49.8, 55])(
  'opened after %s s, the duel ends with the same bars and the loser down',
  async since => {
    const page = await watchDuel(undefined, since);
    // All openings are read at the same moment, 58 s into the duel: opened after 26 s, the test
    // waits 32.
    await pass(58 - since);
    expect(bars(page)).toEqual(['130/1000', '0/1000']);
    expect(actions(page)).toEqual(['idle', expect.stringMatching(/^lose/)]);

    contest().QuitFight();
    await pass(1);
    await openFight();
    await pass(1);
    expect([bars(page), actions(page)]).toEqual([
      ['130/1000', '0/1000'],
      ['idle', 'lose6'],
    ]);
  },
);

test('a duel that the phone has slept through has ended as it should', async () => {
  const page = await watchDuel();
  await pass(2);
  // One single step of 70 s, longer than the whole duel, so its end has to be worked out without
  // the frames between.
  clock.step(70_000);
  await pass(1);
  expect([page.TxtTime.text, bars(page), actions(page)[1]]).toEqual(['00:00', ['130/1000', '0/1000'], 'lose5']);
});

// Opened at 6 s, the first attack is over and is not told again. Shown again after 2 s, the round
// replays it, so -200 comes twice, yet the bars end the same.
test.for([
  { name: 'from its start', since: 0, told: ['-200', '-300'] },
  { name: 'past its middle', since: 6, told: ['-300'] },
  { name: 'shown again before the second attack', since: 0, again: true, told: ['-200', '-200', '-300'] },
])('a round $name', async ({ since, again, told }) => {
  const damage = damageTexts();
  const page = await watchDuel([round()], since);
  await pass(2);
  if (again) await openFight();
  await pass(9);
  expect([damage(), bars(page)]).toEqual([told, ['700/1000', '800/1000']]);
});

test('an item that beats somebody ends the round after three seconds, without an attack', async () => {
  const damage = damageTexts();
  // With one health pair no exchange follows: the dog's harm of 1000 is the whole round. It shows
  // between 1.8 and 2.2 s, and the round has ended by 3.2 s.
  const page = await watchDuel([{ mine: [props.dog], hp: [[1000, 0]] }]);
  await pass(1.8);
  expect(damage()).toEqual([]);
  await pass(0.4);
  expect([damage(), actions(page)[1]]).toEqual([['-1000'], 'lose5']);
  expect(contest().IsAllRoundEnd).toBe(false);
  await pass(1);
  expect(contest().IsAllRoundEnd).toBe(true);
});

test('the opening shows drink and song in turn; harm goes to its target; the revived stand up', async () => {
  const page = await watchDuel();
  const seen = [];
  // These are waits, not moments; they add up to 1, 2.5, 11.5, 28, 32.2 and 34.2 s.
  for (const seconds of [1, 1.5, 9, 16.5, 4.2, 2]) {
    await pass(seconds);
    seen.push([...propsOnStage(), actions(page)[0]]);
  }
  const any = expect.any(String);
  expect(seen).toEqual([
    ['drink', any],
    ['warSong', 'win'],
    ['banana', 'lose5'],
    ['lose5'],
    ['amulet', 'cheer'],
    ['idle'],
  ]);
});

test('the player looks through the strategies, until the last seconds are counted and the fight begins', async () => {
  const page = await prepareDuel(12);
  const cells = shown(page.ShopItems).filter(node => node.name === 'ShopItemFab');
  // The first cell has a count, and its tip offers the use button; the last has none, and its tip
  // comes without that button.
  expect(cells.map(cell => texts(cell).join())).toEqual(['x2', '', 'x3', '', '', '']);

  await touch(cells[0]);
  expect([texts(page.ShopItemTip), page.ShopItemTip.x]).toEqual([['香蕉皮', '对手体力降低', '使用'], 0]);
  await touch('使用');
  await see('功能暂未开放');
  await touchOutside();
  await touch(cells[5]);
  expect([texts(page.ShopItemTip), page.ShopItemTip.x]).toEqual([['战歌', '自己攻击提高'], 459]);
  await touchOutside();
  await touch(page.RoleUI1.findChild('BuffNode').children[1]);
  await see('放出忠诚的大黄');

  const { panelTimer } = await see(Panel_BusyCompetition);
  await until(() => panelTimer.visible);
  expect([page.TxtTime.text, texts(panelTimer)]).toEqual(['00:05', ['5']]);
  await touchOutside();
  await gone('放出忠诚的大黄');

  feedContest({ status: EnumFightState.Fighting });
  feedReport();
  await openFight();
  expect([panelTimer.visible, page.ShopItems.visible]).toEqual([false, false]);
});

/** What of the contest still waits for the clock. */
const running = () => [
  ...[BusySkItem, BusySkillBullet, PvpSkillTemplate].flatMap(kind => [...kind.inUseobjs]),
  ...timerCallers().filter(one =>
    /Busy|Pvp|Replay|ItemShows|Panel_Fight|AnimatorPool/.test(String(one?.constructor.name)),
  ),
];

/**
 * Each entry spoils the state after a good report was fed and before the page opens. Those that
 * alter the report in place do nothing if there is none.
 */
const broken: Record<string, () => void> = {
  'empty records'() {
    contest().roleDatas.clear();
    Object.assign(contest(), { biz_state_toc: null, pk_msg_toc: null });
  },
  'a report without rounds': () => Object.assign(contest().pk_msg_toc ?? {}, { rounds: null }),
  'a round that is missing, and one without exchanges'() {
    // The gap in the pattern skips the second round, so the new list lacks it and ends with a
    // round that has no exchanges.
    const [before, , second] = contest().pk_msg_toc?.rounds ?? [];
    Object.assign(contest().pk_msg_toc ?? {}, { rounds: [before, { ...second, pks: [] }] });
  },
  'an unknown item and an unknown skill'() {
    feedReport([round({ mine: [99] }), round({ theirs: [99] })]);
    vi.spyOn(Panel_BusyCompetition.prototype, 'RandomSkillID').mockReturnValue(999);
  },
};

test.for(Object.keys(broken))('%s: no error, and nothing runs on', async name => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  feedContest({ status: EnumFightState.Fighting, seconds: 25 });
  feedReport();
  broken[name]();
  const page = await openFight();
  await pass(27);
  expect(texts(page).join()).not.toMatch(/undefined|NaN/);
  // AnimatorPool is allowed to keep its timer here; the test of hiding the page tolerates not even
  // that.
  expect(running().filter(one => one?.constructor.name !== 'AnimatorPool')).toEqual([]);
});

test.for([0, 0.15, 0.3, 0.8, 1.5])('hidden %s s into a show, nothing runs on, whatever still loads', async seconds => {
  const page = await watchDuel([round(), round({ mine: [props.dog, props.drink], theirs: [props.banana] })], 10);
  await until(() => propsOnStage().length);
  await pass(seconds);
  const screen = await see(Panel_BusyCompetition);
  contest().QuitFight();
  // Checked at once, because quitting itself has to stop the shows; the check after another second
  // catches what was still loading.
  expect(running()).toEqual([]);
  await pass(1);
  const ticks = page.fighters.both.map(({ figure }) => vi.spyOn(figure.roleView.skRole, '$tick'));
  await pass(0.2);
  for (const tick of ticks) expect(tick).not.toHaveBeenCalled();
  expect([running(), screen.FxLayer.children]).toEqual([[], []]);
});

test.for(['another page', 'the way out'])('a page that still loads never shows after %s', async way => {
  feedContest();
  const screen = await openContest(EnumViewType.None);
  // The fight page starts to load here and is given up in the same turn, before it can show.
  screen.ChangeToView(EnumViewType.Fight);
  if (way === 'another page') screen.ChangeToView(EnumViewType.None);
  else contest().QuitFight();
  await pass(2);
  expect([screen.ChildView, screen.ViewNode.children]).toEqual([null, []]);
  await openFight();
});

test('the avatars of one fight serve the next, titles and all, and none outlives the screen', async () => {
  const avatars = (page: Sprite) => shown(page).filter(node => node instanceof RoleItemView);
  const first = avatars(await watchDuel(undefined, 55));
  await pass(2);
  // Leaving the page but not the contest keeps the avatars for the next fight; signing in again
  // below takes the screen down and destroys them.
  await openContest(EnumViewType.None);
  const page = await prepareDuel();
  await pass(1);
  expect(avatars(page).every(avatar => first.includes(avatar))).toBe(true);
  expect(actions(page)).toEqual(['idle', 'idle']);
  expect(shown(page).filter(node => 'skin' in node && /title/.test(String(node.skin)))).toHaveLength(2);

  await enterAsSample();
  expect([contest().view, first.map(avatar => avatar.destroyed)]).toEqual([null, [true, true]]);
  expect(avatars(await prepareDuel())).toHaveLength(2);
});
