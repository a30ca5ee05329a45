/*
 * Shows maintaining, chips and refining, along with the totals reached from the main equipment
 * page. Changes to the role are small functions that `given` turns into a `before`, so one change
 * can serve several pages. Each page has an opener that waits for its panel and then taps inside
 * it; those taps depend on the panel being there.
 */
import type { Role } from '../../../server/Role';
import { set } from '../../engine';
import { GoodsType } from '../../Modules/Common/enums';
import { icons } from '../../Modules/Common/links/icons';
import { equipment } from '../../Modules/Equipment/EquipmentManager';
import { EnumViewType } from '../../Modules/Equipment/enums';
import { Panel_NewEquipMaintain } from '../../Modules/Equipment/View/Panel_NewEquipMaintain';
import { Panel_NewEquipmentRefine } from '../../Modules/Equipment/View/Panel_NewEquipmentRefine';
import { Panel_NewGemstone } from '../../Modules/Equipment/View/Panel_NewGemstone';
import { type Preview, pass, previews, see, touch, touchIcon } from '../preview';

/**
 * Takes the bare role rather than a visit, so that changes can call one another, as
 * `withSpareChips` does.
 */
type Change = (role: Role) => void;

/**
 * Unwraps the role from the visit for the change.
 */
const given = (change: Change, show: Preview['show'], after?: number): Preview => ({
  before: ({ role }) => change(role),
  show,
  after,
});

const wearsOnly =
  (...parts: number[]): Change =>
  role => {
    // Keeps the pieces on the listed parts and drops the rest; with no parts listed nothing stays
    // worn.
    role.equipment = role.equipment.filter(({ pos_id }) => parts.includes(pos_id));
  };

const allParts =
  (levels: { strong?: number; refine?: number }): Change =>
  role => {
    // Only the levels given are written, so `{ strong: 40 }` leaves `refine` alone.
    for (const part of role.parts) set(part, levels);
  };

const withChips: Change = role => {
  // One list per part, by position. An empty list clears that part's holes, and this local name
  // hides the imported `set` within the function.
  const set = [[2400102, 2400105, 2400101], [2400101], [2400203, 2400202], [], [2400301], [], [2400404]];
  set.forEach((chips, i) => {
    // Slots count from 1: the first part gets 2400102 in hole 1, 2400105 in hole 2 and 2400101 in
    // hole 3.
    role.parts[i].holes = chips.map((gem_id, slot) => ({ hole_id: slot + 1, gem_id }));
  });
};

/**
 * Fills the holes first, then adds loose chips that can be swapped in.
 */
const withSpareChips: Change = role => {
  withChips(role);
  role.give([GoodsType.Prop, 2400102, 2], [GoodsType.Prop, 2400103, 1], [GoodsType.Prop, 2400104, 1]);
};

const open = (page: EnumViewType) => equipment().OpenView(page);

/**
 * Labels are sought within the panel, not on the whole screen.
 */
async function maintain(...taps: string[]) {
  open(EnumViewType.Maintain);
  const page = await see(Panel_NewEquipMaintain);
  for (const label of taps) await touch(label, page);
}

/**
 * Always taps a part, 1 by default, and returns the panel so that callers can reach its buttons.
 */
async function refine(part = 1) {
  open(EnumViewType.EquipRefine);
  const page = await see(Panel_NewEquipmentRefine);
  await touch(page.EquipSlots.findChild(`${part}/Click`));
  return page;
}

/**
 * Part and slot both count from 1 while the lists count from 0. Slot 0 taps no slot, and part 1
 * gets no tap either. `chips(1, 7)` taps cell 6, then slot child 0.
 */
async function chips(slot = 0, part = 1) {
  open(EnumViewType.Gemstone);
  const page = await see(Panel_NewGemstone);
  // A short wait before the list and slots are touched.
  await pass(0.2);
  if (part > 1) await touch(page.equipList.$cells[part - 1]);
  if (slot) await touch(page.GemstoneSlots.children[slot - 1].findChild('Bg'));
}

async function total(label: string) {
  await touchIcon(icons.Icon_EquipMain);
  await pass(1);
  await touch(label);
}

export default previews({
  maintain: given(wearsOnly(1, 2, 3, 4, 6, 7), () => maintain()),
  maintained: { show: () => maintain('保养'), after: 0.7 },
  allMaintained: { show: () => maintain('全部保养'), after: 0.4 },
  maintainCapped: given(
    role => {
      // `allParts` returns a function, so it has to be called again with the role.
      allParts({ strong: 40 })(role);
      role.attr.assets = 120;
    },
    () => maintain(),
  ),
  maintainTop: given(
    role => {
      allParts({ strong: 60 })(role);
      role.base.level = 70;
    },
    () => maintain(),
  ),
  maintainNothing: given(wearsOnly(), () => maintain()),

  chips: given(withChips, () => chips()),
  chipsNothingWorn: given(wearsOnly(), () => chips()),
  chipChoice: given(withSpareChips, () => chips(4)),
  noChipChoice: () => chips(1, 7),
  chipSet: { show: () => chips(1).then(() => touch('镶嵌')), after: 1 },
  chipFree: given(withChips, () => chips(1)),
  chipPriced: given(withSpareChips, () => chips(2)),
  chipAllMoney: given(withChips, () => chips(1, 7)),

  // The wrapper matters: `show` is handed the visit, which would otherwise land in `part`.
  refine: () => refine(),
  refineSoftware: () => refine(7),
  refined: { show: () => refine().then(page => touch(page.btnRefine)), after: 0.5 },
  refineUnworn: given(wearsOnly(2, 3, 5), () => refine()),
  refineNeedsStage: given(allParts({ refine: 4 }), () => refine()),
  refineTop: given(allParts({ refine: 10 }), () => refine()),
  refineRules: () => refine().then(page => touch(page.btnInfo)),

  totalMaintain: () => total('保养加成'),
  totalChips: () => total('芯片加成'),
  totalRefine: given(allParts({ refine: 10 }), () => total('精炼加成')),
});
