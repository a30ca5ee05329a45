/*
 * Opens item tips, their button column and the window of sources, and checks their texts, their
 * buttons and what a tap leads to. `hold` fills the bag and `reach` sets the level, on which
 * buttons and locks depend; `openTip` and `openSources` then open a window and run the clock
 * before they look it up. The managers are removed before each test, so bag, equipment and links
 * start anew, at level 5.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { Singleton, tell } from '../../src/Common';
import { LayerManager } from '../../src/Core/Layer/LayerManager';
import { views } from '../../src/Core/View/UIManager';
import type { Button } from '../../src/engine';
import { clock, pointer, type Sprite } from '../../src/engine';
import { Global } from '../../src/Modules/Common/Global';
import { links, NavigateManager } from '../../src/Modules/Common/links/NavigateManager';
import { EquipmentManager, equipment } from '../../src/Modules/Equipment/EquipmentManager';
import { p_goods, p_kvi, p_role_base } from '../../src/Modules/Net/Proto';
import { EnumBtnsViewType, EnumTipBtnType, UseType } from '../../src/Modules/Package/enums';
import { bag, PackageManager } from '../../src/Modules/Package/PackageManager';
import { GoodsFromTip } from '../../src/Modules/Package/View/GoodsFromTip';
import { ItemTip } from '../../src/Modules/Package/View/ItemTip';
import { TipBtns } from '../../src/Modules/Package/View/TipBtns';
import { Tips } from '../../src/Modules/TipAlert/Tips';
import { texts, touch } from '../game';
import { begin } from '../tipAlert/fixture';

const [drink, chest, choice, badge, rose, yacht, liner] = [1051001, 1002013, 1002011, 1000004, 3002, 1090011, 1090012];
const fragment = 1010010;
const [redMicrophone, greenMicrophone] = [2110151, 2110120];

const screens = () => views();
/**
 * The instance id is the position in the argument list, from 0, so `GetPackGoodsByInstId(1)` finds
 * the second stack.
 */
const hold = (...stacks: [type_id: number, current_num: number][]) =>
  bag().BagInfoToc(
    stacks.map(([type_id, current_num], id) => Object.assign(new p_goods(), { id, type_id, current_num })),
  );

/**
 * The level is kept in two places, and listeners learn of a change only through the event, so all
 * three steps belong together.
 */
function reach(level: number) {
  Global.level = level;
  Global.role_base = Object.assign(new p_role_base(), { level });
  tell(EquipmentManager.EventRoleLvChange);
}

function openTip(typeId: number, isFromBag = false) {
  // A tip counts as opened from the bag only with these two fields set. Otherwise it offers the
  // way to the sources but no use.
  if (isFromBag)
    Object.assign(bag(), { tipOnlyShowFromBtn: false, clickPackItem: bag().GetOnePackGoodByTypeId(typeId) });
  ItemTip.showTip(typeId);
  clock.run(1200);
  return screens().getView(ItemTip)!;
}

function openSources(typeId: number) {
  // Closes what is still open, so that the window returned is the one for this type even when a
  // test opens several in a row.
  screens().closeAllPopViews();
  bag().ShowGoodsFromTip(typeId);
  clock.run(1200);
  return screens().getView(GoodsFromTip)!;
}

const rowsOf = (column: TipBtns) => column.Btns.children.filter(row => row.visible);
const labels = (column: TipBtns) => rowsOf(column).map(row => row.findChild<Button>('Btn').label);
const seen = (...nodes: Sprite[]) => nodes.flatMap(node => texts(node)).join(' ');

beforeEach(() => {
  begin();
  for (const cls of [PackageManager, EquipmentManager, NavigateManager]) Singleton.remove(cls);
  reach(5);
});

test('a tip tells the power or the missing level, and offers what can be done from where it was opened', () => {
  hold([drink, 1], [chest, 1]);
  // The chest is held and was opened from the bag, yet with this use type it gets no button. The
  // choice gift gets none either: it is not held, so no stack is tapped.
  bag().GetGeneralBaseCfg(chest)!.useType = UseType.OpenWithGold;
  for (const [typeId, isFromBag, told, buttons] of [
    [drink, true, '经验咖啡 道具', ['使用', '获取']],
    [drink, false, '经验咖啡 道具', ['获取']],
    [chest, true, '黄金宝箱 道具', []],
    [choice, true, '自选礼包 道具', []],
    [yacht, false, '近海船票 道具 人气 12000', []],
    [liner, false, '远洋船票 道具 等级：60', []],
  ] as const) {
    const tip = openTip(typeId, isFromBag);
    expect([seen(tip.t1, tip.t3, tip.t2, tip.t5), labels(tip.tipBtns)]).toEqual([told, buttons]);
    // The background has to reach at least 20 below the end of the last text, however long that
    // is.
    expect(tip.imgBg.y + tip.imgBg.height).toBeGreaterThanOrEqual(tip.t6.y + tip.t6.contentHeight + 20);
    pointer.tap(tip.bg);
    // Closing must also clear the tapped stack, or the next tip opened elsewhere would still refer
    // to it.
    expect([tip.destroyed, bag().clickPackItem]).toEqual([true, null]);
  }
});

test('equipment and unknown goods get no item tip', () => {
  const attributes = [new p_kvi()];
  // Equipment is handed on instead: its attributes end up in `equipTipEquipVol`, which the last
  // check reads.
  ItemTip.showTip(redMicrophone, attributes);
  openTip(999);
  expect(LayerManager.UIMessage.children.filter(view => view instanceof ItemTip)).toEqual([]);
  expect(equipment().equipTipEquipVol).toMatchObject({
    star: 1,
    isBind: false,
    ext_attrs: attributes,
  });
});

test('its buttons use the stack that was tapped or show the sources, and close the tip', () => {
  hold([drink, 5], [drink, 1]);
  const used = vi.spyOn(bag(), 'UseItem').mockReturnValue(true);
  let tip = openTip(drink, true);
  // The tapped stack is changed after the tip has opened. The button must use stack 1, whose id
  // and count are both 1, and not stack 0 with its 5 drinks.
  bag().clickPackItem = bag().GetPackGoodsByInstId(1);
  pointer.tap(rowsOf(tip.tipBtns)[0].findChild('Btn'));
  expect([used.mock.calls, tip.destroyed]).toEqual([[[drink, 1, 1]], true]);

  tip = openTip(drink);
  pointer.tap(rowsOf(tip.tipBtns)[0].findChild('Btn'));
  clock.run(500);
  expect([screens().getView(GoodsFromTip)?.itemName.text, tip.destroyed]).toEqual(['经验咖啡', true]);
});

test('the buttons of equipment come with the level, and keep their red point from tip to tip', () => {
  const column = new TipBtns();
  column.onInit();
  column.onShow();
  // The third argument leaves out the button for the sources. The later call without it brings
  // that button back.
  column.UpdateBtns(EnumBtnsViewType.Equip_NoWearGotNotBind, redMicrophone, [EnumTipBtnType.GetFrom]);
  expect(labels(column)).toEqual(['穿戴']);
  reach(20);
  expect(labels(column)).toEqual(['穿戴', '回收', '合成']);
  // Rows stack upwards in steps of 70. Adding 0 turns a possible -0 into 0, which toEqual tells
  // apart.
  expect(rowsOf(column).map(row => row.y + 0)).toEqual([0, -70, -140]);

  column.UpdateBtnRedPoint(EnumTipBtnType.Recycle, true);
  column.UpdateBtns(EnumBtnsViewType.Equip_NoWearGotNotBind, greenMicrophone);
  // Once hidden, the column no longer follows the level: the labels expected after `reach(30)` are
  // those set before.
  column.onHide();
  reach(30);
  expect(labels(column)).toEqual(['穿戴', '回收', '获取']);
  // The red point belongs to the type of button, not to a row or an item, so it outlasts the
  // change of microphone.
  expect(rowsOf(column).map(row => row.findChild('ImgRedPoint').visible)).toEqual([false, true, false]);
});

test('the sources count the first stack, and a gift only when there is one', () => {
  hold([drink, 3], [drink, 4]);
  const counted = (typeId: number) => {
    const { ownLabel, itemNum } = openSources(typeId);
    return seen(ownLabel, itemNum);
  };
  // Of the stacks of 3 and 4 drinks just the first is counted, hence 3 and not 7. A badge that is
  // missing still reads 0, whereas a missing rose shows no count at all.
  expect([drink, badge, rose].map(counted)).toEqual(['拥有： 3', '拥有： 0', '']);
  hold([rose, 2]);
  expect(counted(rose)).toBe('拥有： 2');
});

test('a locked source says when it opens; an open one closes the pop-ups and leads there', () => {
  const told = vi.spyOn(Tips, 'ShowTip').mockImplementation(() => {});
  const followed = vi.spyOn(links(), 'OnLink').mockImplementation(() => {});
  const sources = openSources(badge);
  const [stages, dustShop] = sources.fromList.cells;
  expect([stages, dustShop].map(row => [row.alpha, row.findChild('ImgLock').visible])).toEqual([
    [1, false],
    [0.6, true],
  ]);
  // Forgets what was told while the window opened, so that the next check sees the tap alone.
  told.mockClear();
  touch(dustShop);
  expect([told.mock.calls, sources.destroyed]).toEqual([[['10级开放']], false]);
  touch(stages);
  expect([followed.mock.calls, sources.destroyed]).toEqual([[[3, badge]], true]);

  // This source is locked by a stage instead of a level, and the message names that stage.
  told.mockClear();
  touch(openSources(fragment).fromList.cells[0]);
  expect(told.mock.calls).toEqual([['通关「毒舌观众」后开放']]);
});
