/*
 * Plays through wearing equipment as a player does, from the icon on the stage to tips, filters,
 * tabs and suits, and compares what shows with what the role on the server holds. A test enters
 * with an outfit, opens a screen by touch or through the manager, and waits with see, gone or pass
 * before it judges, because files and answers come later than the touch. Some tests change the
 * role behind the client's back or hold back a screen's files, to bring about an order of events
 * that is otherwise rare. Piece ids count the spare pieces from 1, before the worn ones.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { extrasOf, tellPieces } from '../../server/areas/equipment';
import { getInstance } from '../../src/Common';
import { PackLoader } from '../../src/Core/Loader/PackLoader';
import { type ViewClass, views } from '../../src/Core/View/UIManager';
import { openMall } from '../../src/dev/packageSteps';
import { EquipmentRecycleView } from '../../src/Modules/CardRecycle/View/EquipmentRecycleView';
import { GoodsType } from '../../src/Modules/Common/enums';
import { icons } from '../../src/Modules/Common/links/icons';
import { equipment } from '../../src/Modules/Equipment/EquipmentManager';
import { EquipmentModel } from '../../src/Modules/Equipment/EquipmentModel';
import { EnumViewType } from '../../src/Modules/Equipment/enums';
import { PanelEquipmentFuseNew } from '../../src/Modules/Equipment/View/Compose/PanelEquipmentFuseNew';
import { PanelEquipmentSelect } from '../../src/Modules/Equipment/View/Compose/PanelEquipmentSelect';
import { MsgUI_EquipSuit } from '../../src/Modules/Equipment/View/MsgUI_EquipSuit';
import { Panel_Equip } from '../../src/Modules/Equipment/View/Panel_Equip';
import { Panel_EquipForge } from '../../src/Modules/Equipment/View/Panel_EquipForge';
import { Panel_NewEquipMaintain } from '../../src/Modules/Equipment/View/Panel_NewEquipMaintain';
import { Panel_NewWearEquip } from '../../src/Modules/Equipment/View/Panel_NewWearEquip';
import { PanelEquipmentFilter } from '../../src/Modules/Equipment/View/PanelEquipmentFilter';
import { PopviewGotNoWearTip } from '../../src/Modules/Equipment/View/PopviewGotNoWearTip';
import { PopviewNotGotTip } from '../../src/Modules/Equipment/View/PopviewNotGotTip';
import { PopviewWearEquipTip } from '../../src/Modules/Equipment/View/PopviewWearEquipTip';
import { FightPointView } from '../../src/Modules/GrowSys/View/FightPointView';
import { PanelMarketView } from '../../src/Modules/Market/View/PanelMarketView';
import { CommonItem } from '../../src/Modules/Package/View/CommonItem';
import { ItemTip } from '../../src/Modules/Package/View/ItemTip';
import { gone, hasRedPoint, pass, see, shown, slip, texts, touch, touchIcon, touchOutside } from '../game';
import { enterWith, piece } from './fixture';

// Also takes back the spy of holdFilesOf when a test fails before its files were released.
afterEach(() => vi.restoreAllMocks());

async function openPage() {
  await touchIcon(icons.Icon_EquipMain);
  const page = await see(Panel_NewWearEquip);
  await pass(1);
  return page;
}

/** As a tap on its cell does. */
function askForTip(equipId: number) {
  // The client must already know the piece: for an unknown id the next lines would have nothing to
  // show.
  const spare = equipment().getEquipById(equipId)!;
  equipment().equipTipEquipVol = spare;
  views().showMessageUI(PopviewGotNoWearTip, [equipId, spare.id]);
}

/** The files of a screen arrive when the result is called. */
function holdFilesOf(slow: Function) {
  const loader = getInstance(PackLoader);
  // Bound before the spy is set, so the replacement below can still reach the real loader without
  // calling itself.
  const load = loader.loadView.bind(loader);
  const waiting: (() => void)[] = [];
  const spy = vi.spyOn(loader, 'loadView').mockImplementation((cls, ...rest) => {
    // Requests for the held class queue up with their own arguments, while other screens load at
    // once.
    if (cls === slow) waiting.push(() => load(cls, ...rest));
    else load(cls, ...rest);
  });
  // The spy goes first, so later requests load normally. Then the held ones start in the order in
  // which they were made. Call the result once, since the queue is not emptied.
  return async () => {
    spy.mockRestore();
    for (const arrive of waiting) arrive();
    await pass(1);
  };
}

test('the choice for a part stays open for whoever taps there twice', async () => {
  await enterWith({ level: 30, spare: [piece(4)] });
  await openPage();
  await touch('摄像头');
  await slip(700);
  await pass(0.5);
  // Asks at once instead of waiting with see, so a window that had closed again by now would be
  // noticed as null.
  expect(views().getView(PanelEquipmentFilter)).not.toBeNull();
});

test('a player compares a better microphone, wears it, and sees the fight point jump', async () => {
  // These get the ids 1 to 5. At level 30 the first is of too high a stage, and the last is for
  // women.
  const spare = [piece(1, 3), piece(1, 1, 4), piece(1, 2), piece(1), piece(1, 2, 5, 3, 2)];
  await enterWith({ level: 30, worn: [piece(1, 1, 2)], spare });
  expect(await hasRedPoint(icons.Icon_EquipMain)).toBe(true);
  const page = await openPage();
  const before = Number(page.txt_fightPoint.text);

  await touch('麦克风');
  await touch('更换');
  const { equipmentList } = await see(PanelEquipmentFilter);
  // The wearable ones come first, with stage 2 (id 3) ahead of the two of stage 1. Id 1 stays in
  // the list although it needs level 40, but at the end; id 5 is left out, and so is the worn
  // piece.
  expect(equipmentList.array?.map(({ equipId }) => equipId)).toEqual([3, 4, 2, 1]);
  await see('40级可穿戴');
  const [best] = equipmentList.$cells;
  await touch(best.findChild('itemContainer/ClickMask'));
  expect(texts(await see(PopviewNotGotTip))).toEqual(expect.arrayContaining(['专业麦克风', '人气提升', '+4000']));
  await touchOutside();

  await touch('穿戴', best);
  await see(FightPointView);
  await see('2阶', page);
  // The gain is the same 4000 that the tip promised before the piece was worn.
  expect(Number(page.txt_fightPoint.text) - before).toBe(4000);
  expect(await hasRedPoint(icons.Icon_EquipMain)).toBe(false);
});

test.each([29, 30])('windows without pieces lead to the market once it sells: level %i', async level => {
  await enterWith({ level });
  const isOffered = async (view: ViewClass, params: unknown[]) => {
    views().popView(view, params);
    await see(view);
    const offered = texts().includes('逛市场');
    // texts() without an argument reads the whole screen, so the first window must be gone before
    // the second is judged.
    views().closeAllPopViews();
    return offered;
  };
  // The awaits in the list run one after the other, so the two windows are never open together.
  const both = [
    await isOffered(PanelEquipmentFilter, [1]),
    await isOffered(PanelEquipmentSelect, [() => true, () => {}]),
  ];
  expect(both).toEqual([level === 30, level === 30]);
});

test('the mall tells from which level a piece can be worn, and calls nothing unbound that will be bound', async () => {
  const { role } = await enterWith({ level: 15, worn: [piece(1)] });
  const mall = await openMall('设备商店');
  expect(texts(mall.itemList.cells[0])).toEqual(expect.arrayContaining(['专业麦克风', '20级可穿戴']));
  // The cell's picture is touched, and not its button, to get the tip of a type that the player
  // does not own.
  await touch(shown(mall.itemList.cells[0]).find(node => node instanceof CommonItem)!.icon);
  const tip = await see(PopviewNotGotTip);
  // A piece in the shop belongs to nobody yet, so its tip must not mention binding in either
  // sense.
  expect(texts(tip).join()).not.toMatch(/绑定/);
  tip.close();
  role.give([GoodsType.Equip, piece(2), 1]);
  // The new piece has to reach the client first, because askForTip looks it up there.
  await pass(1);
  askForTip(role.lastEquipment);
  await see('已绑定', await see(PopviewGotNoWearTip));
});

test('the tip of a piece tells what refreshing has brought', async () => {
  // Refreshed values count in ten-thousandths of the range from 100 to 500: 2500 gives 100 + 400 ×
  // 0.25 = 200, and 10000 gives the full 500.
  const { role } = await enterWith({ worn: [piece(1)], first: { fresh: { vals: [2500, 10000] } } });
  // The extra attributes are added on the server after entering, so tellPieces must send the list
  // again before the page is opened.
  role.equipment[0].ext_attrs = extrasOf(piece(1));
  tellPieces(role);
  await openPage();
  await touch('麦克风');
  expect(texts(await see(PopviewWearEquipTip))).toContain('+200\n+500\n洗炼后激活');
});

test('the experience on the stage grows with what the room earns meanwhile', async () => {
  const { role } = await enterWith({ level: 30 });
  await openPage();
  // Adds just what is missing to 1234, whatever experience the role entered with.
  role.addExp(1234 - role.base.exp);
  await see(/^1234\//);
});

test.each([
  ['等级不足', piece(1, 3)],
  ['性别不符合', piece(1, 1, 5, 1, 2)],
  ['设备不存在', piece(1)],
])('wearing from a tip is refused with %s', async (reason, type) => {
  const { role } = await enterWith({ level: 30, spare: [type] });
  // The server loses the piece while the client still shows it. The first two reasons appear
  // nevertheless, so they come from the client's own checks; the third needs the server's answer.
  role.equipment = [];
  askForTip(1);
  await touch('穿戴');
  await see(reason);
  // A refusal closes the tip as well, and nothing is worn afterwards.
  await gone(PopviewGotNoWearTip);
  expect(equipment().getCurEquipByPart(1)).toBeNull();
});

test.each<[label: string, screen: ViewClass]>([
  ['合成', PanelEquipmentFuseNew],
  ['出售', PanelMarketView],
])('%s in a tip leads away from the window beneath it', async (label, screen) => {
  await enterWith({ level: 80, spare: [piece(1)] });
  // The window beneath must be open before the tip, since the test is about its closing when the
  // player is led elsewhere.
  views().popView(EquipmentRecycleView);
  await see(EquipmentRecycleView);
  askForTip(1);
  await touch(label, await see(PopviewGotNoWearTip));
  await see(screen);
  await gone(EquipmentRecycleView);
});

test('the buttons act on the piece that shows, and a tip goes with its piece', async () => {
  const { role } = await enterWith({ spare: [piece(7), piece(2)] });
  // Both requests are made while the files of the tip are still on their way.
  const arrive = holdFilesOf(PopviewGotNoWearTip);
  askForTip(1);
  askForTip(2);
  await arrive();
  await touch('穿戴');
  await pass(1);
  // Part 7 is worn and the other piece is still spare, with position 0. The button took the piece
  // in the window, although equipTipEquipVol had been set to the second one before the files
  // arrived.
  expect(role.equipment.map(({ pos_id }) => pos_id)).toEqual([7, 0]);

  // This tip is for a type, not for a piece of the player. The tip of an owned piece then takes
  // its place.
  ItemTip.showTip(piece(3));
  await see('无附加属性');
  askForTip(2);
  await gone(PopviewNotGotTip);
  await see(PopviewGotNoWearTip);
  // Removes piece 2 on the server, where it is last in the list. The fresh list no longer has it,
  // so its open tip must close and the manager must forget the view.
  role.equipment.pop();
  getInstance(EquipmentModel).getEquipListTos();
  await gone(PopviewGotNoWearTip);
  expect(equipment().equipTipView).toBeNull();
});

test('a page that comes after another tab was chosen never shows', async () => {
  await enterWith({ worn: [piece(1)] });
  const arrive = holdFilesOf(Panel_NewWearEquip);
  await touchIcon(icons.Icon_EquipMain);
  const screen = await see(Panel_Equip);
  // Another tab is chosen while the first page is still loading, so the late page has lost its
  // place when it arrives.
  equipment().OpenView(EnumViewType.Maintain);
  await arrive();
  expect(shown().some(node => node instanceof Panel_NewWearEquip)).toBe(false);

  await touch('设备', screen.tabNav);
  // Compares the whole list of children, so a page left over from before would fail the test as
  // well.
  expect([await see(Panel_NewWearEquip)]).toEqual(screen.pageArea.children);
});

test('the page stays while the list comes anew and a tab opens before it', async () => {
  const { role } = await enterWith({ level: 14, worn: [piece(1)] });
  const conditions = equipment().equipBtnUnlockLvs;
  // Opens the refining page early while the chips page, which stands before it, is still locked.
  // splice hands back the usual condition, which is restored below because the array belongs to
  // the manager.
  const [usual] = conditions.splice(EnumViewType.EquipRefine, 1, [1, 1]);
  equipment().OpenView(EnumViewType.EquipRefine);
  const { tabNav, pageArea } = await see(Panel_Equip);
  await pass(1);
  // A copy, because the children of the area may change while the list comes anew.
  const pages = [...pageArea.children];
  getInstance(EquipmentModel).getEquipListTos();
  await pass(1);
  role.give([8, 8, 1e5]);
  await see('芯片', tabNav);
  conditions[EnumViewType.EquipRefine] = usual;
  // The new tab moves the others along, so the choice is checked by its label and not by its
  // number.
  expect(tabNav.labels[tabNav.selectedIndex]).toBe('设备精炼');
  // Compares the objects themselves: a page built anew would fail even if it looked the same.
  expect(pageArea.children.every((page, i) => page === pages[i])).toBe(true);
});

test.each([
  [EnumViewType.EquipCompose, async () => touch((await see(PanelEquipmentFuseNew)).BtnClose)],
  [EnumViewType.Maintain, async () => touch((await see(Panel_NewEquipMaintain)).BtnReturn)],
])(
  'page %i, closed by its own button, leads to the first one, and comes back for tab and link',
  async (type, closePage) => {
    await enterWith({ worn: [piece(1), piece(2), piece(5)] });
    equipment().OpenView(type);
    const { tabNav, pageArea } = await see(Panel_Equip);
    const touchTab = () => touch(equipment().ViewTypeBtnName(type), tabNav);
    // The page is closed and reached again twice, first through its tab and then through a link,
    // so a state left over from the first round would show in the second.
    for (const comeBack of [touchTab, () => equipment().OpenView(type)]) {
      await closePage();
      await slip(600);
      await see(Panel_NewWearEquip);
      await pass(1);
      // Back on the first tab, with exactly one page in the area and no tip held by the manager.
      expect([tabNav.selectedIndex, pageArea.children.length, equipment().equipTipView]).toEqual([0, 1, null]);
      await comeBack();
      await pass(1);
      expect([equipment().curEquipViewType, pageArea.children.length]).toEqual([type, 1]);
    }
  },
);

test('a link to a locked page finds the player on an empty stage, and the page once its level is reached', async () => {
  const { role } = await enterWith({ level: 39, worn: [piece(1)] });
  equipment().OpenView(EnumViewType.EquipForge);
  await see(/选一个页签/);
  // The experience lifts the role over the required level. No second link is made: the page asked
  // for earlier must come by itself.
  role.give([8, 8, 1e5]);
  await see(Panel_EquipForge);
  await gone(/选一个页签/);
});

test('the chosen suit stays while its pieces change, and the first is chosen on opening', async () => {
  // Of the worn pieces only the first counts for the suit, since the second has the right stage
  // but grade 4. Hence 1 of 5.
  await enterWith({ worn: [piece(1, 2), piece(2, 2, 4)], spare: [piece(3, 2)] });
  await openPage();
  await touch('套装');
  await touch('炫光套装  (1/5)');
  const suits = await see(MsgUI_EquipSuit);
  // Wears the spare piece straight through the model, so the suit window stays open while the
  // count rises to 2.
  getInstance(EquipmentModel).equipWearTos(1);
  await see('炫光套装  (2/5)');
  expect([await see('专业声卡'), await see('专业摄像头')]).toMatchObject([{ color: '#22df53' }, { color: '#343c4f' }]);
  await touch(suits.BtnClose);
  await touch('套装');
  // After closing and opening again a piece of the first suit shows, so the earlier choice is not
  // kept.
  await see('入门声卡');
});
