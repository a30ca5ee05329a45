/*
 * Tests the temple of the gods: wearing components, calling a god's blessing, composing better
 * components and strengthening them. enter logs a role in at level 60 with the goods a test needs,
 * while feedTemple replaces what the client knows of components, slots and active gods, and so
 * also plays the part of the server's answer. Requests are watched with spy, and the views are
 * expected to follow each new feeding by themselves. Two of the tests call the rules directly,
 * without opening a view.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { getInstance } from '../../src/Common';
import { component, feedTemple, fullSet } from '../../src/dev/mammon';
import { icons } from '../../src/Modules/Common/links/icons';
import { PanelCrossService } from '../../src/Modules/CrossService/View/PanelCrossService';
import { temple } from '../../src/Modules/Mammon/MammonManager';
import { MammonModel } from '../../src/Modules/Mammon/MammonModel';
import type { MammonComponent } from '../../src/Modules/Mammon/records';
import { calPreviewInfo, progressOf } from '../../src/Modules/Mammon/strengthening';
import { EquipMammonView } from '../../src/Modules/Mammon/View/EquipMammonView';
import { MammonComposeSelectCompView } from '../../src/Modules/Mammon/View/MammonComposeSelectCompView';
import { MammonComposeSelectTargetView } from '../../src/Modules/Mammon/View/MammonComposeSelectTargetView';
import { MammonComposeView } from '../../src/Modules/Mammon/View/MammonComposeView';
import { MammonMainView } from '../../src/Modules/Mammon/View/MammonMainView';
import { MammonStrengthView } from '../../src/Modules/Mammon/View/MammonStrengthView';
import { MammonTipView } from '../../src/Modules/Mammon/View/MammonTipView';
import { UnlockSlotView } from '../../src/Modules/Mammon/View/UnlockSlotView';
import { componentId } from '../../tables/gods';
import { items } from '../../tables/make';
import { enterAsSample } from '../entry';
import { answerAlert, gone, pass, see, texts, touchIcon, touch as touchOnly } from '../game';

/**
 * Two crystals that serve as material for strengthening, and the pendant given to the player who
 * browses the recipes.
 */
const [smallCrystal, largeCrystal, pendant] = [1090021, 1090022, 1090024];
/** He asks for orange components of three stars. */
const warrior = 4;
const ids = (comps: MammonComponent[]) => comps.map(({ id }) => id);
/**
 * The requests are recorded but still carried out, as no implementation is replaced.
 */
const spy = (request: 'equip' | 'activate' | 'compose' | 'strength') => vi.spyOn(getInstance(MammonModel), request);

// Spies sit on the shared model, so they must not reach into the next test.
afterEach(() => vi.restoreAllMocks());

const enter = (...goods: [id: number, count: number][]) =>
  enterAsSample(role => {
    // The level is set before the login is completed, so the client starts with it.
    role.base.level = 60;
    role.give(...goods.map(([id, count]) => items(id, count)));
  });

/** Lists redraw with the next frame. */
async function touch(...target: Parameters<typeof touchOnly>) {
  // Under the name of the imported touch, this adds the wait that a check directly after a tap
  // needs.
  await touchOnly(...target);
  await pass(0.1);
}

async function open() {
  await touchIcon(icons.Icon_Mammon);
  return see(MammonMainView);
}

test('a player browses gods and recipes, and learns that unlocking is not open', async () => {
  await enter([pendant, 1]);
  const view = await open();
  // The role has no slots yet, so there is nothing to activate and nothing to take off.
  expect(view.textSlot.text).toBe('0/0');
  expect(view.btnActivate.disabled).toBe(true);
  expect(view.btnUnequipAll.disabled).toBe(true);
  await touch('武财神');
  await touch('玉如意');
  const bag = await see(EquipMammonView);
  expect(texts(bag)).toEqual(expect.arrayContaining(['橙色3星', '玉如意', '这里还没有闲置的宝物']));
  await touch(bag.btnClose);

  await touch(view.btnCompose);
  const furnace = await see(MammonComposeView);
  await touch(furnace.targetBox);
  await touch('蓝色1星');
  await touch((await see(MammonComposeSelectTargetView)).compList.cells[3]);
  // The fourth cell under blue with one star is quality 2, one star, position 4. Without material
  // the compose button stays disabled.
  expect([furnace.selectedTarget?.id, furnace.btnCompose.disabled]).toEqual([componentId(2, 1, 4), true]);
  await see('0/1', furnace);
  await touch('一键放入');
  await see('没有符合条件的设备');
  await touch(furnace.btnClose);

  await touch(view.btnUnlockSlot);
  await touch('解锁');
  await gone(UnlockSlotView);
  await see('功能暂未开放');

  // The number is set directly, which tells no view, so the view is refreshed by hand.
  temple().slotNum = 1;
  view.updateView();
  expect(view.btnUnlockSlot.visible).toBe(false);
});

test('the bag sends the player to the harbour for more, and nothing of the temple stays open', async () => {
  await enter();
  await touch((await open()).btnPackage);
  await touch('获取宝物');
  const harbour = await see(PanelCrossService);
  // The bag must close on the way to the harbour, and the main view must not reappear when the
  // harbour is left.
  await gone(EquipMammonView);
  harbour.close();
  await gone(MammonMainView);
  // Opening the temple once more shows that it was closed properly and can be entered again.
  await open();
});

test('a god calls for a better component, or when he can be completed and a slot is free', async () => {
  await enter();
  const worn = fullSet(4, 5, { mount: warrior });
  // Positions 1 and 2 are taken out, so the god lacks two components in the cases that use this.
  const three = worn.slice(2);
  // The last two values are whether the god calls with a red point and whether he can be
  // activated. To fill an empty place a component must meet his demands, so quality 5 with one
  // star does not help. Against one already worn, higher quality calls even with fewer stars. A
  // component worn by another god does not count.
  const cases: [string, MammonComponent[], slots: number, activated: number[], calls: boolean, can: boolean][] = [
    ['complete', worn, 1, [], true, true],
    ['no slot', worn, 1, [1], false, false],
    ['one of two at hand', [...three, component(4, 3, 1)], 1, [], false, false],
    ['both at hand', [...three, component(4, 3, 1), component(5, 5, 2)], 1, [], true, false],
    ['too few stars', [...three, component(4, 3, 1), component(5, 1, 2)], 1, [], false, false],
    ['higher quality', [...worn, component(5, 1, 2)], 1, [warrior], true, false],
    ['equal or worse', [...worn, component(4, 5, 2), component(4, 3, 2)], 2, [warrior], false, false],
    ['worn by another', [...worn, component(5, 5, 2, { mount: 1 })], 1, [warrior], false, false],
  ];
  for (const [name, comps, slots, activated, ...expected] of cases) {
    feedTemple(comps, slots, activated);
    // The name is passed as the message, so a failure tells which case it was.
    expect([temple().checkRedPointByMammon(warrior), temple().canActivate(warrior)], name).toEqual(expected);
  }
});

test('the bag is ordered by quality, stars and position, and ignores what it does not hold', async () => {
  await enter();
  const [a, b, c, d] = [component(3, 5, 2), component(4, 1, 1), component(3, 5, 1), component(3, 3, 5)];
  feedTemple([a, b, c, d]);
  // Neither the update nor the removal concerns a component in the bag, so the four must be left
  // as they are, without an addition.
  temple().updateMammonComp(component(1, 1, 1));
  temple().removeUsedComponents([-1]);
  // Quality 4 leads in spite of its one star. Of the two with quality 3 and five stars, position 1
  // precedes position 2, and three stars come last.
  expect(temple().mammonComponentData).toEqual([b, c, a, d]);
});

test('components are filtered and put on, and the blessing shines only once it is given', async () => {
  await enter();
  const worn = fullSet(4, 3, { mount: warrior, level: 2 });
  const [weak, fitting] = [component(5, 1, 1), component(4, 3, 1)];
  // The first worn component is left out, so the god has one empty place to fill. Gods 2 and 1 are
  // already active.
  feedTemple([...worn.slice(1), weak, fitting, component(4, 3, 2)], 3, [2, 1]);
  const view = await open();
  const [equip, activate, shine] = [spy('equip'), spy('activate'), vi.spyOn(view, 'playActivateAni')];
  expect(view.selectedMammon.id).toBe(2);
  await touch('武财神');
  expect(texts(view.effectList).slice(0, 3)).toEqual(['金币加成', '12.00%', '+1.20%']);

  await touch(view.componentBox0);
  const bag = await see(EquipMammonView);
  const listed = () => bag.componentList.array?.map(({ comp }) => comp);
  // Only components for position 1 are offered; the one for position 2 is missing.
  expect(listed()).toEqual([weak, fitting]);
  await touch(bag.componentList.cells[0]);
  await touch('穿戴');
  // Quality 5 does not make up for one star where three are asked for. The refusal happens in the
  // client, as no equip request is recorded for it.
  await see('所选财神设备不满足要求');
  await touch('全部星级');
  await touch('3星');
  expect(listed()).toEqual([fitting]);
  await touch(bag.componentList.cells[0]);
  await touch('穿戴');
  expect(equip.mock.calls).toEqual([[warrior, fitting.id]]);

  // This stands for the answer to equip. The set is complete now, and closing the bag brings up
  // the question about activating.
  feedTemple(worn, 3, [2, 1]);
  await touch(bag.btnClose);
  await answerAlert('是否即刻激活财神庇佑？', '激活庇佑');
  // The request has gone out, but the blessing may not shine before the god is among the active
  // ones.
  expect([activate.mock.calls, shine.mock.calls.length]).toEqual([[[warrior]], 0]);
  // With two slots and two active gods there is no room, and the player is told so.
  feedTemple(worn, 2, [2, 1]);
  await touch('激活庇护');
  await see('财神栏位已满，激活失败');
  feedTemple(worn, 3, [2, 1, warrior]);
  await see('召回庇护');
  expect(shine).toHaveBeenCalledOnce();
});

test('a recipe takes only free components of its very grade, in the order of choice', async () => {
  await enter();
  // The four are positions 1 to 4, each of quality 2 with one star. The fifth of that grade is
  // worn, and the last is of another grade.
  const [a, b, c, d] = fullSet(2, 1);
  feedTemple([a, b, c, d, component(2, 1, 5, { mount: 1 }), component(1, 5, 1)]);
  const compose = spy('compose');
  await touch((await open()).btnPackage);
  await touch((await see(EquipMammonView)).componentList.cells[1]);
  await touch('合成', await see(MammonTipView));
  const view = await see(MammonComposeView);
  expect(view.extraMaterialBox.visible).toBe(false);
  await touch(view.componentBox0);
  await touch(view.componentBox3);
  const chooser = await see(MammonComposeSelectCompView);
  // The component that the recipe was opened with is not offered again, nor are the worn one and
  // the one of quality 1.
  expect(chooser.compList.array).toEqual([a, c, d]);
  await touch('招财元宝', chooser);
  await touch(view.componentBox1);
  await touch(view.btnAddAll);
  await touch(view.btnCompose);
  // d was picked by hand and comes first; adding all then supplies a and b. Three components are
  // enough, so c is left over.
  expect(compose.mock.calls).toEqual([[componentId(2, 3, 2), ids([d, a, b])]]);
  // The used components are gone from the bag, and the furnace must let go of target and selection
  // instead of keeping them.
  feedTemple([c]);
  expect(view.selectedTarget).toBeNull();
  expect(view.selectedComps).toEqual([]);
  expect(view.btnAddAll.disabled).toBe(true);
});

test('double experience is paid for crystals and fresh components only', async () => {
  await enter();
  // Without own experience the material is a crystal. Otherwise it is a component, and fresh if
  // that experience is 0.
  const material = (exp: number, own?: number) => {
    const comp = own === undefined ? null : component(1, 1, 1, { exp: own });
    return { itemId: 0, comp, exp, rare: false, selected: true };
  };
  const target = component(1, 1, 1, { exp: 40 });
  // In the third case the crystal is doubled, and the used component counts once, with its own
  // experience added: 40 + 2 × 11 + (30 + 7) = 99, one short of level 1. The price is one diamond
  // for each 10 experience doubled, rounded up: 11 cost 2, and 10 + 20 in the second case cost 3.
  const cases = [
    [[material(30), material(30, 0)], false, { exp: 100, level: 1, costDiamond: 0 }, '0/200'],
    [[material(10), material(20, 0)], true, { exp: 100, level: 1, costDiamond: 3 }, '0/200'],
    [[material(11), material(30, 7)], true, { exp: 99, level: 0, costDiamond: 2 }, '99/100'],
    [[material(50_000)], false, { exp: 50_040, level: 20, costDiamond: 0 }, 'MAX'],
  ] as const;
  for (const [materials, doubled, preview, text] of cases) {
    expect(calPreviewInfo(target, [...materials], doubled)).toEqual(preview);
    // Progress is counted within the level: 100 in all is level 1 with 0 of the next 200.
    expect(progressOf(preview.exp).text).toBe(text);
  }
});

test('strengthening previews its gains, and asks before it spends a rare component', async () => {
  await enter([smallCrystal, 2], [largeCrystal, 1]);
  const [rare, green] = [component(5, 5, 2), component(1, 1, 3)];
  feedTemple([component(1, 1, 1, { mount: 1 }), rare, green]);
  const strength = spy('strength');
  const [target] = temple().getMammonComponents(1);
  await touch((await open()).componentBox0);
  await touch('强化');
  const view = await see(MammonStrengthView);
  // One digit for each material on offer: two small crystals, a large one, the rare component and
  // the green one.
  const selection = () => view.materialInfo.map(({ selected }) => Number(selected)).join('');
  expect(selection()).toBe('00000');
  expect(view.btnStrength.disabled).toBe(true);
  expect(view.progressBar.visible).toBe(true);

  await touch('全选');
  // Selecting all passes over the rare component, which has to be tapped by itself.
  expect(selection()).toBe('11101');
  expect(view.textExp.text).toBe('30/200');
  expect(view.progressBar.visible).toBe(false);
  expect(texts(view.effectList)).toEqual(['魅力', '120', '+60', '金币加成', '0.20%', '+0.05%']);
  await touch(view.compList.cells[3]);
  await touch('双倍经验');
  await see('38', view.btnStrength);
  // The first answer gives up and the second confirms, so a single request may be recorded.
  for (const answer of ['放弃强化', '确认强化']) {
    await touch(view.btnStrength);
    await answerAlert(/稀有/, answer);
    await pass(0.5);
  }
  // The request names the components by id but the crystals by number, two small and one large,
  // and ends with the choice of double experience.
  expect(strength.mock.calls).toEqual([[target.id, ids([rare, green]), [2, 1], true]]);
  // With everything selected, the same button clears the selection.
  await touch('全选');
  expect(selection()).toBe('00000');

  const listed = [1, 2, 7].map(index => {
    view.qualityDropListHandler.setSelected(index);
    return view.materialInfo.map(({ itemId }) => itemId);
  });
  expect(listed).toEqual([[smallCrystal, smallCrystal, largeCrystal], [rare.cfg_id, green.cfg_id], [green.cfg_id]]);
  // The target no longer exists, so the view has nothing to work on and must close by itself.
  feedTemple([]);
  await gone(MammonStrengthView);
});
