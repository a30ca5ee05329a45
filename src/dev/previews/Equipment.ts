/*
 * Shows worn equipment, spare pieces and their tips. Most entries first replace or extend what the
 * role owns, then reach the page through the main icon and a chain of labels, or put a tip up
 * directly. Piece types are built by one helper from part, stage, color and star, so the role's
 * pieces, the tips and the exhibited cells share the same kind of id.
 */
import type { Role } from '../../../server/Role';
import { equipId } from '../../../tables/equipment';
import { GoodsType } from '../../Modules/Common/enums';
import { icons } from '../../Modules/Common/links/icons';
import { equipment } from '../../Modules/Equipment/EquipmentManager';
import { EnumViewType } from '../../Modules/Equipment/enums';
import { EquipItem } from '../../Modules/Equipment/View/EquipItem';
import { PopviewGotNoWearTip } from '../../Modules/Equipment/View/PopviewGotNoWearTip';
import { PopviewGotOtherWearTip } from '../../Modules/Equipment/View/PopviewGotOtherWearTip';
import { EquipItemVo } from '../../Modules/Package/EquipItemVo';
import { EnumTipBtnType } from '../../Modules/Package/enums';
import { ItemTip } from '../../Modules/Package/View/ItemTip';
import type { Visit } from '../entry';
import { exhibit, pass, previews, touch, touchIcon, views } from '../preview';

/**
 * Parts 7 and 8 pass 0 as the first argument of `equipId`; parts 1 to 6 pass 1.
 */
const typeId = (part: number, stage: number, color: number, star: number) =>
  equipId(part > 6 ? 0 : 1, part, stage, color, star);

/** The role wears these and nothing else. */
const wearing =
  (...types: number[]) =>
  ({ role }: { role: Role }) => {
    // The part is read back from the ten-thousands digit of the type: 1234567 gives 123, then 3.
    // Instance ids count up from 900, so two pieces of the same type still differ.
    role.equipment = types.map((cfg_id, i) => ({ id: 900 + i, cfg_id, pos_id: Math.floor(cfg_id / 10_000) % 10 }));
  };

/**
 * Waits before each tap so that the page opened by the one before has time to appear. With no
 * labels it stops at the main page.
 */
async function open(...taps: string[]) {
  await touchIcon(icons.Icon_EquipMain);
  for (const label of taps) {
    await pass(1);
    await touch(label);
  }
}

/**
 * Three spare pieces for part 1 that differ in stage, color and star, giving the replacement list
 * something to compare.
 */
function ownMoreMicrophones({ role }: Visit) {
  role.base.level = 30;
  for (const id of [typeId(1, 2, 5, 2), typeId(1, 3, 5, 3), typeId(1, 1, 2, 0)]) role.give([GoodsType.Equip, id, 1]);
}

/**
 * Builds the cell from a type alone, so the role need not own such a piece.
 */
function cellOf(type: number) {
  const cell = new EquipItem();
  cell.SetEquip(EquipItemVo.ofType(type));
  return cell;
}

/**
 * Parts 1 to 3 share stage 1 and star 2, while parts 4 and 7 differ in stage and star. Parts 5, 6
 * and 8 stay empty.
 */
const mixedSuit = wearing(...[1, 2, 3].map(part => typeId(part, 1, 5, 2)), typeId(4, 3, 5, 3), typeId(7, 6, 5, 1));
const { Change, Wear, Recycle, Compose, Sell } = EnumTipBtnType;

export default previews({
  worn: () => open(),
  firstVisit: {
    as: 'newcomer',
    before: ({ role }) => {
      role.base.level = 8;
    },
    show: () => open(),
  },
  lockedPage: {
    before: ({ role }) => {
      role.base.level = 39;
    },
    show: () => equipment().OpenView(EnumViewType.EquipForge),
  },
  partlyWorn: {
    before: visit => {
      // `wearing` assigns a whole new list, so part 5 is left unworn and the piece given next is a
      // spare for it.
      mixedSuit(visit);
      visit.role.give([GoodsType.Equip, typeId(5, 2, 4, 0), 1]);
    },
    show: () => open(),
  },
  wornTip: {
    before: ({ role }) => {
      // Hole ids start at 1, so the two gems go into holes 1 and 2 of the first part.
      role.parts[0].holes = [2400101, 2400103].map((gem_id, i) => ({ hole_id: i + 1, gem_id }));
    },
    show: () => open('麦克风'),
  },
  spareTip: async () => {
    await open();
    // Without a spare for part 4 no tip is shown and the main page stays.
    const piece = equipment().getMaxPowerEquipByPart(4);
    if (piece) views().showMessageUI(PopviewGotNoWearTip, [piece.equipId, piece.id]);
  },
  suitBreaker: {
    before: wearing(...[1, 2, 3, 4, 5].map(part => typeId(part, 1, 5, 1))),
    show: () => ItemTip.showTip(typeId(4, 2, 4, 0)),
  },
  suitBeginner: {
    before: ({ role }) => {
      wearing(...[1, 2, 3, 4, 5].map(part => typeId(part, 1, 5, 1)))({ role });
      for (const part of [1, 2, 3]) role.give([GoodsType.Equip, typeId(part, 2, 5, 1), 1]);
    },
    show: async () => {
      await open('麦克风', '更换');
      ItemTip.showTip(typeId(1, 2, 5, 1));
    },
  },
  othersTip: {
    before: mixedSuit,
    show: () =>
      views().showMessageUI(PopviewGotOtherWearTip, [
        EquipItemVo.ofType(typeId(4, 2, 4, 0)),
        [Change, Wear, Recycle, Compose, Sell],
      ]),
  },
  mereTip: { as: 'newcomer', show: () => ItemTip.showTip(typeId(5, 3, 5, 3)) },
  choice: { before: ownMoreMicrophones, show: () => open('麦克风', '更换') },
  noChoice: { before: wearing(), show: () => open('耳机') },
  suits: { before: mixedSuit, show: () => open('套装') },
  // Six parts in three grades make 18 cells, and parts 7 and 8 at three stages add 6, so 24 are
  // shown.
  devices: () =>
    exhibit(
      ...[1, 2, 3, 4, 5, 6]
        .flatMap(part => [typeId(part, 1, 2, 0), typeId(part, 2, 4, 0), typeId(part, 3, 5, 3)])
        .map(cellOf),
      ...[1, 6, 12].flatMap(stage => [typeId(7, stage, 5, 1), typeId(8, stage, 5, 2)]).map(cellOf),
    ),
});
