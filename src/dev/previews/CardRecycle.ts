/*
 * Shows the workshop that recycles goods and the separate view that recycles equipment. Steps in
 * `before` fill or empty the bag, and the helpers then enter by an icon, touch the quality labels
 * and press '回收'. The short waits catch the effects that follow the press.
 */
import type { Role } from '../../../server/Role';
import { equipId } from '../../../tables/equipment';
import { EquipmentRecycleView } from '../../Modules/CardRecycle/View/EquipmentRecycleView';
import { icons } from '../../Modules/Common/links/icons';
import { previews, see, touch, touchIcon } from '../preview';

/** Some of every streamer. */
function withFragments({ role }: { role: Role }) {
  // Eight kinds with falling counts: 40 of 1010009, 35 of the next, down to 5 of 1010016.
  for (let i = 0; i < 8; i++) role.give([10, 1010009 + i, 40 - 5 * i]);
}

const openWorkshop = () => touchIcon(icons.Icon_Recycle);

async function pick(...labels: string[]) {
  await openWorkshop();
  for (const label of labels) await touch(label);
}

async function recycleFragments(quality = 'R') {
  // The quality has to be picked before the button is touched, as recycling takes what is picked.
  await pick(quality);
  await touch('回收');
}

async function openEquipment() {
  await touchIcon(icons.Icon_EquipMain);
  await touch('回收');
  await see(EquipmentRecycleView);
}

/** Then what lies in the bag is spare. */
function wearBest({ role }: { role: Role }) {
  // Changes the pieces in positions 1 to 6. Those without a position are not worn and stay as they
  // are, as do positions from 7 up.
  for (const piece of role.equipment)
    if (piece.pos_id && piece.pos_id < 7) piece.cfg_id = equipId(1, piece.pos_id, 3, 5, 3);
}

/**
 * The first label is the filter's present choice, and touching it opens the list; the second is
 * the choice made in that list.
 */
async function pickGolden() {
  await openEquipment();
  await touch('紫色及以下');
  await touch('金色及以下');
}

export default previews({
  workshop: { before: ({ role }) => (role.attr.score = 98_765_432), show: openWorkshop },
  picked: { before: withFragments, show: () => pick('SR', 'R') },
  empty: { before: ({ role }) => role.goods.splice(0), show: openWorkshop },
  recruitable: () => recycleFragments('SR'),
  whirl: { before: withFragments, show: () => recycleFragments(), after: 0.5 },
  dust: { before: withFragments, show: () => recycleFragments(), after: 1.5 },
  shop: () => pick('商店'),
  equipment: { before: wearBest, show: pickGolden },
  async filter() {
    await openEquipment();
    await touch('任意阶数');
  },
  noEquipment: {
    before({ role }) {
      // Keeps the worn pieces alone, so the bag has nothing left to recycle.
      role.equipment = role.equipment.filter(({ pos_id }) => pos_id);
    },
    show: openEquipment,
  },
  crumbling: {
    before: wearBest,
    async show() {
      await pickGolden();
      await touch('回收');
    },
    after: 0.4,
  },
});
