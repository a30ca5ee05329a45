/*
 * Tests the recycling of equipment from the player's touches down to the server's state.
 * `openWith` enters with two worn pieces and the given spares, stores the filters and opens the
 * page. The tests then touch pieces and buttons, and compare the picks in the view with what the
 * role still owns on the server.
 */
import { expect, test } from 'vitest';
import { tellPieces } from '../../server/areas/equipment';
import type { Role } from '../../server/Role';
import { EquipmentRecycleView } from '../../src/Modules/CardRecycle/View/EquipmentRecycleView';
import { Global } from '../../src/Modules/Common/Global';
import { icons } from '../../src/Modules/Common/links/icons';
import { equipment } from '../../src/Modules/Equipment/EquipmentManager';
import { recycleChoices } from '../../src/Modules/Equipment/rules/recycling';
import { EnumTipBtnType } from '../../src/Modules/Package/enums';
import { AwardsView } from '../../src/Modules/TipAlert/View/AwardsView';
import { enterAsSample } from '../entry';
import { answerAlert, pass, see, slip, texts, touch, touchIcon } from '../game';

const [blueMicrophone, blueCard, golden, red] = [2110120, 2120120, 2110140, 2110151];
/**
 * For part 1 this gives 2100353 + 10,000 = 2110353, the same id as `forLater` in the last test.
 */
const bestOf = (part: number) => 2100353 + 10_000 * part;
const question = /珍贵的软件设备/;
const keys = Object.values(recycleChoices).map(({ key }) => key);

const sparesOf = (role: Role) => role.equipment.filter(({ pos_id }) => !pos_id).map(({ cfg_id }) => cfg_id);
const pickedIn = (view: EquipmentRecycleView) =>
  view.itemList.array.filter(one => view.isPicked(one)).map(({ id }) => id);

async function openWith(spares: number[], stored: string[] = []) {
  const visit = await enterAsSample(role => {
    role.equipment = [1, 2].map(part => ({ id: 900 + part, cfg_id: bestOf(part), pos_id: part }));
    role.goods = [];
    for (const id of spares) role.give([21, id, 1]);
  });
  // All the keys are written, so that filters saved by an earlier test cannot decide what is
  // picked here. The values are matched to the keys by position.
  for (const [i, key] of keys.entries()) Global.SaveNativeWithRoleID(key, stored[i] ?? '');
  await touchIcon(icons.Icon_EquipMain);
  await touch('回收');
  const view = await see(EquipmentRecycleView);
  await pass(0.5);
  return { ...visit, view };
}

const touchPiece = (view: EquipmentRecycleView, index: number) =>
  touch(view.itemList.cells[index].findChild('slot/ClickArea'));

// The second row is kept as it is, the 0 in the middle included. In the third, 7, 15 and 9 are
// replaced by 2, 11 and 3, and the red piece is picked as well. The picks follow the order of the
// list, not the order in which the pieces were given.
test.each<[stored: string[], kept: string[], picked: number[]]>([
  [[], ['0', '11', '0'], [blueMicrophone, blueCard]],
  [
    ['1', '0', '3'],
    ['1', '0', '3'],
    [blueMicrophone, blueCard, golden],
  ],
  [
    ['7', '15', '9'],
    ['2', '11', '3'],
    [blueMicrophone, blueCard, golden, red],
  ],
])('the filters %j are kept as %j, and pick what passes', async (stored, kept, picked) => {
  const { view } = await openWith([red, blueCard, golden, blueMicrophone], stored);
  expect(keys.map(key => Global.GetNativeWithRoleID(key))).toEqual(kept);
  expect(pickedIn(view)).toEqual(picked);
});

test('what is picked gives what was promised, once for a double tap, and the worn pieces stay', async () => {
  const { role, view, door } = await openWith([blueMicrophone, golden, red]);
  await touch('紫色及以下');
  await touch('金色及以下');
  expect(texts(view.ItemRecycle)).toEqual(['600', '6']);
  // The spread copies the attributes before they change. Five pieces less three spares leave two
  // worn, so with the red one three must remain at the end.
  const [{ assets }, worn] = [{ ...role.attr }, role.equipment.length - 3];
  // The late reply lets the second tap fall while the first request is still open. Were it sent
  // too, the server would find the pieces gone and its refusal would show.
  door.delay = 200;
  await touch(view.btnRecycle);
  await touch(view.btnRecycle);

  await see('600', await see(AwardsView));
  await pass(2);
  expect(texts()).not.toContain('设备不存在');
  expect(role.attr.assets - assets).toBe(600);
  expect(role.count([10, 1002501])).toBe(6);
  expect(role.equipment).toHaveLength(worn + 1);
  expect(view.itemList.array.map(({ id }) => id)).toEqual([red]);
  expect(texts(view.ItemRecycle)).toEqual([]);
});

test('a piece that was taken out stays out when another arrives, until a colour is touched', async () => {
  const { role, view } = await openWith([blueMicrophone]);
  await touchPiece(view, 0);
  await touch(view.btnRecycle);
  await see('请先选择要回收的设备');
  role.give([21, blueCard, 1]);
  await pass(1);
  expect(pickedIn(view)).toEqual([blueCard]);
  await touch(view.EquipColor1);
  expect(pickedIn(view)).toEqual([blueMicrophone, blueCard]);
});

test('a second tap right after the reply does not take the piece that was taken out', async () => {
  const { role, view } = await openWith([blueMicrophone, blueCard]);
  await touchPiece(view, 0);
  await touch(view.btnRecycle);
  await slip();
  await pass(1);
  expect(sparesOf(role)).toEqual([blueMicrophone]);
});

test('a piece that was taken out stays out after the others have been recycled', async () => {
  const { role, view } = await openWith([blueMicrophone, blueCard]);
  await touchPiece(view, 0);
  await touch(view.btnRecycle);
  await touch((await see(AwardsView)).imgBlackMask);
  await touch(view.btnRecycle);
  await see('请先选择要回收的设备');
  expect(sparesOf(role)).toEqual([blueMicrophone]);
});

test('a precious piece goes only after a yes, and nothing that arrived meanwhile goes with it', async () => {
  const { role, view } = await openWith([red]);
  // The default filters leave red pieces out, so this touch picks it.
  await touchPiece(view, 0);
  await touch(view.btnRecycle);
  await answerAlert(question, '取消');
  await pass(1);
  expect(sparesOf(role)).toEqual([red]);
  await touch(view.btnRecycle);
  // This piece would pass the filters, so it shows that the answer applies to what was picked when
  // the question was asked.
  role.give([21, blueCard, 1]);
  await pass(1);
  await answerAlert(question);
  await see(AwardsView);
  expect(sparesOf(role)).toEqual([blueCard]);
});

test('the server refuses all when one of the pieces is worn', async () => {
  const { role, view } = await openWith([blueMicrophone, blueCard]);
  // Puts the blue card on at the server alone, so the page still offers it. `sparesOf` no longer
  // counts it, which is why just the microphone is listed below.
  role.equipment.at(-1)!.pos_id = 2;
  await touch(view.btnRecycle);
  await see('设备不存在');
  expect(sparesOf(role)).toEqual([blueMicrophone]);
  expect(pickedIn(view)).toEqual([blueMicrophone, blueCard]);
});

test('the tip of a piece recycles this one alone, whatever the filters say and whatever arrives', async () => {
  const { role, view } = await openWith([blueMicrophone, blueMicrophone, golden]);
  view.close();
  // The golden piece was given last. The default filters would pick the two blue ones and leave
  // it, the very opposite of what the tip asks for.
  equipment().equipTipEquipVol = equipment().getEquipById(role.equipment.at(-1)!.id);
  equipment().OnClickEquipTipBtn(EnumTipBtnType.Recycle);
  const mill = await see(EquipmentRecycleView);
  await pass(0.5);
  role.give([21, blueCard, 1]);
  await pass(0.5);
  expect(pickedIn(mill)).toEqual([golden]);
  await touch(mill.btnRecycle);
  await touch((await see(AwardsView)).imgBlackMask);
  expect(sparesOf(role)).toEqual([blueMicrophone, blueMicrophone, blueCard]);
  await touch(mill.EquipColor1);
  expect(pickedIn(mill)).toHaveLength(3);
});

test('the filters spare what the role would be stronger with, now or later', async () => {
  const [nothingWornHere, forWomen, forLater] = [2130120, 2230120, 2110353];
  const { role, view } = await openWith(
    [golden, blueMicrophone, nothingWornHere, forWomen, forLater],
    ['2', '11', '3'],
  );
  expect(pickedIn(view)).toEqual([blueMicrophone, forWomen, golden, forLater]);
  // With the blue microphone worn in place of the best one, the golden piece and `forLater` become
  // improvements and are spared.
  role.equipment[0].cfg_id = blueMicrophone;
  tellPieces(role);
  await pass(0.5);
  expect(pickedIn(view)).toEqual([blueMicrophone, forWomen]);
});
