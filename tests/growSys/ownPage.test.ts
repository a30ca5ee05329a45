/*
 * Plays the player's own page on the real screens: attributes, fashions, titles and the presents
 * for new features. Each test enters with a prepared role, goes to a tab with `goHome`, taps by
 * visible text and then compares the page with the server's role. What the server does by itself,
 * such as a new level or title, reaches the page only as game time passes, so the tests wait with
 * `see`, `until` or `pass` before they look.
 */
import { expect, test } from 'vitest';
import { getInstance, sum } from '../../src/Common';
import { views } from '../../src/Core/View/UIManager';
import { goHome, openFeaturePreview } from '../../src/dev/growSysSteps';
import { enterRoom } from '../../src/dev/webCastSteps';
import { type Label, SkeletonPlayer, type Sprite } from '../../src/engine';
import { features } from '../../src/Modules/FunctionOpen/FunctionOpenManager';
import { FunctionOpenModel } from '../../src/Modules/FunctionOpen/FunctionOpenModel';
import { growth } from '../../src/Modules/GrowSys/GrowSysManager';
import { skillFields } from '../../src/Modules/GrowSys/rules';
import { PanelAttributeView } from '../../src/Modules/GrowSys/View/PanelAttributeView';
import { PanelFashionView } from '../../src/Modules/GrowSys/View/PanelFashionView';
import { PanelGrowMainView } from '../../src/Modules/GrowSys/View/PanelGrowMainView';
import { PanelTitleView } from '../../src/Modules/GrowSys/View/PanelTitleView';
import { PanelUserInfoView } from '../../src/Modules/GrowSys/View/PanelUserInfoView';
import { ItemTip } from '../../src/Modules/Package/View/ItemTip';
import { items } from '../../tables/make';
import { enterAsNewcomer, enterAsSample } from '../entry';
import { gone, pass, see, shown, slip, texts, touch, touchOutside, until } from '../game';

/**
 * The tickets of fashion 1, which both activate it and pay for its stars.
 */
const gownTickets = (count: number) => items(1070001, count);
const dots = (box: Sprite) => box.children.map(dot => dot.visible);
const order = ({ titleList }: PanelTitleView) => titleList.array.map(({ id }) => id);

/** Also waits until a rise of the fight point has been shown. */
async function tap(words: string, within?: Sprite) {
  await touch(words, within);
  await pass(3);
}

test('a present brings the gown, a deed a title, and the live room shows the new look', async () => {
  const { role } = await enterAsSample(role => {
    // Without fashions the gown has to come from the present, and the four deeds mark other
    // presents as already fetched.
    role.fashions = {};
    for (const id of [30, 31, 32, 33]) role.did(`featurePresent:${id}`);
  });
  const preview = await openFeaturePreview();
  await touch('设备', preview);
  await pass(2);
  await touchOutside();
  await pass(1);
  await touch(preview.closeBtn);

  const home = await goHome('时装');
  // The first dot stands for the titles and the second for the fitting room, as the next steps
  // show: activating the gown puts out the second, and the title puts out the first.
  expect(dots(home.box_redPoint)).toEqual([true, true]);
  await tap('激活');
  expect(role.wornFashion).toBe(1);
  expect(dots(home.box_redPoint)).toEqual([true, false]);

  for (const words of ['个人', '称号', '成就称号', '激活', '激活']) await tap(words);
  const hall = await see(PanelTitleView);
  await tap('佩戴');
  expect(role.wornTitle).toBe(8);
  await touch(hall.btn_close);
  expect((await see(PanelUserInfoView)).img_title.skin).toContain('res_8');
  expect(dots(home.box_redPoint)).toEqual([false, false]);

  const room = await enterRoom();
  await pass(1);
  // Only players that are visible in the room count, so a figure that was loaded but stays hidden
  // doesn't satisfy the check.
  const figures = shown(room).flatMap(node => (node instanceof SkeletonPlayer ? [node.url] : []));
  expect(figures).toContain(growth().getFashionSKUrl(1, role.base.sex));
});

test('the attributes on the page rise with the fight point', async () => {
  const { role } = await enterAsSample();
  await goHome();
  const page = await see(PanelUserInfoView);
  const shownSum = () =>
    sum(skillFields.map((_, i) => Number(page.CompAttr.findChild<Label>(`txt_value_${i + 1}`).text)));
  const before = shownSum();
  role.server.rules.commands.level(role, 45);
  // No time passes between the command and this line, so the text is still the old one. Its change
  // then tells that the page has been redrawn, and the sum can be read.
  const told = page.txt_fightPoint.text;
  await until(() => page.txt_fightPoint.text !== told);
  expect(shownSum()).toBeGreaterThan(before);
});

// A star of `undefined` means that the fashion isn't owned, while 0 would be owned without a star.
// At five stars the nine tickets change nothing: the cost and its button are gone, and so is the
// dot.
test.each([
  ['not owned', undefined, 0, ['激活消耗', '0', '/1', '激活'], false],
  ['too few tickets', 2, 2, ['升星消耗', '2', '/3', '升星', '穿戴'], false],
  ['enough tickets', 2, 3, ['升星消耗', '3', '/3', '升星', '穿戴'], true],
  ['five stars', 5, 9, ['穿戴'], false],
])('the fitting room offers the next step: %s', async (_, star, tickets, offered, hasDot) => {
  await enterAsSample(role => {
    role.fashions = star === undefined ? {} : { 1: star };
    role.give(gownTickets(tickets));
  });
  await goHome('时装');
  const page = await see(PanelFashionView);
  // Hidden controls keep their texts, so they are filtered out before the texts are read. The
  // order of this list is the order expected in the table.
  const controls = [page.box_upgrade, page.btn_upgrade, page.btn_dress].filter(node => node.visible);
  expect(controls.flatMap(node => texts(node))).toEqual(offered);
  expect(page.upgradeRedPoint.visible).toBe(hasDot);
});

test('a refused star changes nothing, and a fashion comes off again', async () => {
  const { role } = await enterAsSample(role => Object.assign(role, { wornFashion: 2 }));
  await goHome('时装', '升星');
  await see('材料不足');
  await tap('卸下');
  await see('穿戴');
  await gone('已穿戴');
  // 1001 is what is worn when no other fashion is on; taking one off doesn't clear the field.
  expect([role.fashions[2], role.wornFashion]).toEqual([0, 1001]);
});

test('a double tap buys one star', async () => {
  const { role } = await enterAsSample(role => role.give(gownTickets(9)));
  await goHome('时装', '升星');
  await pass(1);
  const { btn_upgrade } = await see(PanelFashionView);
  await touch(btn_upgrade);
  await slip();
  await pass(1);
  // A star too many would show in both numbers, as it would also have cost tickets.
  expect([role.fashions[1], role.count(gownTickets(1))]).toEqual([2, 6]);
});

test('a double tap puts a fashion on and leaves it on', async () => {
  const { role } = await enterAsSample();
  await goHome('时装');
  await touch('穿戴');
  // Once the fashion is on, the same button takes it off again, so a second tap that counted would
  // undo the first.
  await slip();
  await pass(1);
  expect(role.wornFashion).toBe(1);
});

test('titles sort by their state, mark their tab, and count down to zero', async () => {
  const { role } = await enterAsSample();
  await goHome('称号');
  const hall = await see(PanelTitleView);
  // 90,062 s are 86,400 + 3,600 + 62, or 1 day, 1 hour, 1 minute and 2 seconds, and the first text
  // looked for is one second later. The second one lies past the full minute, to check the carry.
  // Title 11 has already run out and must show zero, not a negative time.
  role.push('m_title_get_toc', { data: { id: 7, active: true, etime: role.now + 90_062 } });
  role.push('m_title_get_toc', { data: { id: 11, active: false, etime: role.now - 5 } });
  await see('1天01:01:01');
  await see('1天01:00:58');
  await see('0天00:00');
  expect(order(hall)).toEqual([11, 1, 7, 6]);
  expect(dots(hall.box_redPoint)).toEqual([true, true, false]);
});

test('a newcomer gets neither titles nor the fitting room, whatever a link asks for', async () => {
  await enterAsNewcomer();
  // The 1 asks for the fitting room, which isn't open to a newcomer yet, so the page with the
  // player's own data has to come instead.
  views().openView(PanelGrowMainView, [1]);
  const page = await see(PanelUserInfoView);
  expect(page.btn_title.visible).toBe(false);
  expect(texts()).not.toContain('时装');
  await touch('详情');
  expect(texts(await see(PanelAttributeView))).toContain(String(growth().getAttr('meili')));
});

test('the experience at home grows with what the room earns meanwhile', async () => {
  const { role } = await enterAsSample();
  await goHome();
  // Adds just what is missing to 1234, whatever the sample starts with.
  role.addExp(1234 - role.base.exp);
  await see(/^1234\//);
});

test('a link leads straight to the fitting room, and tabs that change while pages load leave one page', async () => {
  await enterAsSample();
  views().openView(PanelGrowMainView, [1]);
  const home = await see(PanelGrowMainView);
  await pass(1);
  expect(home._bg.skin).toContain('bg50');
  // Switches four times without a pause, so the pages are still loading when the next choice is
  // made. The last choice is 1, and only that page may be visible, with its own background.
  for (const tab of [0, 1, 0, 1]) home.tab_page.selectedIndex = tab;
  await pass(1);
  expect(dots(home.tabContent)).toEqual([true, false]);
  expect(home._bg.skin).toContain('bg50');
});

test('presents open with the level, are paid once, and show their tip only while they cannot be claimed', async () => {
  const { role } = await enterAsSample(role => Object.assign(role.base, { level: 12, exp: 0 }));
  const manager = features();
  const next = manager.getNextOpenData()?.id ?? 0;
  const claim = (id: number) => getInstance(FunctionOpenModel).getRewardTos(id);
  const { itemList } = await openFeaturePreview();
  const present = itemList.cells[0].findChild('itemImg');

  await touch(present);
  // The tap has already claimed the present. This asks for it once more and the next line for one
  // whose level isn't reached; the total of 1 shows that neither was paid.
  claim(1);
  claim(next);
  await pass(2);
  expect(role.total('featurePresent')).toBe(1);
  expect(shown().some(node => node instanceof ItemTip)).toBe(false);
  await touchOutside();
  await pass(1);
  // The same tap now opens the tip, because there is nothing left to claim.
  await touch(present);
  await see(ItemTip);

  role.base.level = 41;
  // Setting the level alone tells nobody; this call reports it, and the client then marks the
  // present that has become due.
  role.reached('level', 41);
  await pass(0.5);
  const place = manager.features.findIndex(({ id }) => id === next);
  expect(itemList.getCell(place)?.findChild('redImg').visible).toBe(true);
});
