import { expect, test } from 'vitest';
import { extrasOf, tellPieces } from '../../server/areas/equipment';
import type { Role } from '../../server/Role';
import { getInstance } from '../../src/Common';
import { icons } from '../../src/Modules/Common/links/icons';
import { equipment } from '../../src/Modules/Equipment/EquipmentManager';
import { EquipmentModel } from '../../src/Modules/Equipment/EquipmentModel';
import { isSpare } from '../../src/Modules/Equipment/rules/recycling';
import { hasBetter } from '../../src/Modules/Equipment/rules/redPoints';
import { gainOf, nextSuit } from '../../src/Modules/Equipment/rules/wearing';
import { Panel_NewWearEquip } from '../../src/Modules/Equipment/View/Panel_NewWearEquip';
import { PanelEquipmentFilter } from '../../src/Modules/Equipment/View/PanelEquipmentFilter';
import { PopviewNotGotTip } from '../../src/Modules/Equipment/View/PopviewNotGotTip';
import { QuickUse } from '../../src/Modules/UIUpPanel/QuickUse';
import { hasRedPoint, pass, see, texts, touch, touchIcon, until } from '../game';
import { enterWith, piece } from './fixture';

const all = [1, 2, 3, 4, 5, 6, 7, 8];
const partOf = (type: number) => Math.floor(type / 10_000) % 10;

/** What the fight point gains when a piece is worn. */
function broughtBy(role: Role, id: number) {
  const before = role.power;
  const places = role.equipment.map(({ pos_id }) => pos_id);
  const spare = role.equipment.find(one => one.id === id)!;
  for (const one of role.equipment) if (one.pos_id === partOf(spare.cfg_id)) one.pos_id = 0;
  spare.pos_id = partOf(spare.cfg_id);
  const gain = role.power - before;
  for (const [i, one] of role.equipment.entries()) one.pos_id = places[i];
  return gain;
}

test.each<[string, worn: number[], Partial<Role['parts'][number]>]>([
  ['a whole suit', all.map(part => piece(part)), {}],
  ['three of a suit, and better ones', all.map(part => piece(part, part > 3 ? 2 : 1)), {}],
  ['one short of a suit', all.map(part => piece(part, 2, part === 4 ? 4 : 5)), {}],
  ['forged pieces', all.map(part => piece(part, 2)), { suit_lv: 2 }],
  ['refreshed pieces', all.map(part => piece(part, 2, 5, 2)), { fresh: { vals: [9000, 4000, 10_000, 10_000] } }],
  [
    'pieces at the top of refreshing',
    all.map(part => piece(part, 1, 5, 3)),
    { fresh: { vals: Array(5).fill(10_000) } },
  ],
])('a piece brings what it promises to who wears %s', async (_, worn, state) => {
  const stages = [
    piece(3, 1, 2),
    piece(3),
    piece(3, 2, 4),
    piece(3, 2),
    piece(4, 2),
    piece(4, 3, 5, 3),
    piece(5, 1, 4),
  ];
  const { role } = await enterWith({
    level: 80,
    worn,
    spare: [...stages, piece(6, 3, 4), piece(7), piece(8, 3, 5, 3)],
  });
  for (const part of role.parts) Object.assign(part, state);
  for (const one of role.equipment) one.ext_attrs = extrasOf(one.cfg_id);
  tellPieces(role);
  await pass(1);
  const spares = equipment().getEquipListByPart(0);
  const promised = spares.map(one => [one.id, gainOf(one)]);
  expect(promised).toEqual(spares.map(({ id, equipId }) => [id, broughtBy(role, equipId)]));
});

test('nothing calls for a piece that would break up a suit, and no filter recycles it', async () => {
  const { role } = await enterWith({ worn: [1, 2, 3, 4, 5].map(part => piece(part)) });
  role.give([21, piece(1, 2, 4), 1]);
  await pass(1);
  expect([await hasRedPoint(icons.Icon_EquipMain), QuickUse.Ins.visible]).toEqual([false, false]);
  await touchIcon(icons.Icon_EquipMain);
  await see(Panel_NewWearEquip);
  await pass(1);
  await touch('麦克风');
  await touch('更换');
  const { equipmentList } = await see(PanelEquipmentFilter);
  await touch(equipmentList.$cells[0].findChild('itemContainer/ClickMask'));
  const tip = await see(PopviewNotGotTip);
  expect([tip.img_up.visible, tip.img_down.visible]).toEqual([false, true]);
  expect(texts(tip)).toEqual(expect.arrayContaining(['人气下降', '-3400', '含套装、洗炼']));
  const [spare] = equipment().getEquipListByPart(1);
  expect(isSpare(spare, { color: 2, step: 11, star: 3 })).toBe(false);
});

const suit = [1, 2, 3, 4, 5];
test.each<[string, bag: number[], gain: number]>([
  ['a whole better suit', suit.map(part => piece(part, 2)), 18_300],
  ['two pieces of a better suit', [piece(1, 2), piece(4, 2)], 1600],
  ['one piece of a better suit', [piece(1, 2)], 0],
  ['better pieces that make no suit', suit.map(part => piece(part, 2, 4)), 0],
  ['those, and one that is worth it', [...suit.map(part => piece(part, 2, 4)), piece(2, 3, 5, 3)], 4100],
])('whoever wears a suit and follows the red points through %s is stronger in the end', async (_, spare, gain) => {
  const { role } = await enterWith({ level: 80, worn: suit.map(part => piece(part)), spare });
  const before = role.power;
  const changes: number[] = [];
  for (let part = suit.find(hasBetter); part; part = suit.find(hasBetter)) {
    const { power } = role;
    const [best] = equipment()
      .getEquipListByPart(part)
      .sort((a, b) => gainOf(b, nextSuit()) - gainOf(a, nextSuit()));
    getInstance(EquipmentModel).equipWearTos(best.equipId);
    await until(() => equipment().checkEquipIsUsed(best.equipId));
    changes.push(role.power - power);
    expect(changes.length, String(changes)).toBeLessThanOrEqual(suit.length);
  }
  expect(role.power - before, String(changes)).toBe(gain);
});
