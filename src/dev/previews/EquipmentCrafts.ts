/*
 * Shows the crafting pages: composing, raising stage and star, refreshing attributes and forging.
 * Small builders turn a page, a worn set and sometimes a button into a preview, while the compose
 * entries chain helpers that each go one step further and hand back the page for the next tap. A
 * worn set also supplies materials, so entries without one show the role as it comes.
 */
import { extrasOf } from '../../../server/areas/equipment';
import type { Role } from '../../../server/Role';
import { equipId } from '../../../tables/equipment';
import { items } from '../../../tables/make';
import { set } from '../../engine';
import { GoodsType } from '../../Modules/Common/enums';
import { equipment } from '../../Modules/Equipment/EquipmentManager';
import { EnumViewType } from '../../Modules/Equipment/enums';
import { PanelEquipmentFuseNew } from '../../Modules/Equipment/View/Compose/PanelEquipmentFuseNew';
import { Popview_NewEquipComposeSelect } from '../../Modules/Equipment/View/Compose/Popview_NewEquipComposeSelect';
import { Panel_EquipmentFresh } from '../../Modules/Equipment/View/Panel_EquipmentFresh';
import { type Preview, pass, previews, see, touch } from '../preview';

const { EquipCompose, DeviceStageUp, DeviceStarUp, EquipFresh, EquipForge } = EnumViewType;

/**
 * The part comes first because `wearing` splits it off and passes the other three on to `equipId`
 * in this order.
 */
type Worn = [part: number, stage: number, color: number, star: number];

/** The role wears these and nothing else, and has materials for everything. */
const wearing =
  (...pieces: Worn[]) =>
  ({ role }: { role: Role }) => {
    // For example, `[7, 2, 5, 1]` in sixth place of `wellEquipped` becomes `equipId(0, 7, 2, 5,
    // 1)` with instance id 905. The extra attributes are derived from the finished type.
    role.equipment = pieces.map(([pos_id, ...grade], i) => {
      const cfg_id = equipId(pos_id > 6 ? 0 : 1, pos_id, ...grade);
      return { id: 900 + i, cfg_id, pos_id, ext_attrs: extrasOf(cfg_id) };
    });
    // Goes to the first part whatever is worn, even when the list of pieces is empty.
    role.parts[0].fresh = { vals: [7523, 5000, 1200, 9640] };
    role.give(...[1002424, 1002501, 1002502, 1002503, 1002504].map(id => items(id, 48)));
    role.give([GoodsType.Equip, equipId(0, 7, 1, 5, 1), 1]);
  };

const wellEquipped = wearing(
  [1, 2, 5, 2],
  [2, 1, 4, 0],
  [3, 1, 2, 0],
  [4, 3, 5, 3],
  [6, 2, 4, 0],
  [7, 2, 5, 1],
  [8, 1, 5, 2],
);

/**
 * Opens the page through the manager, then waits before each tap so that the label has time to
 * appear.
 */
async function open(page: EnumViewType, ...taps: string[]) {
  equipment().OpenView(page);
  for (const label of taps) {
    await pass(1);
    await touch(label);
  }
}

/**
 * Without `before` the role keeps its usual equipment and materials.
 */
const on = (page: EnumViewType, before?: Preview['before']): Preview => ({ before, show: () => open(page) });
/**
 * Taps the button once on a well equipped role. `after` differs by craft, 0.9 for stage and star
 * and 0.55 for refreshing and forging.
 */
const succeeding = (page: EnumViewType, button: string, after: number): Preview => ({
  before: wellEquipped,
  show: () => open(page, button),
  after,
});

/**
 * Returns the page itself, since callers need its nodes and not only its labels.
 */
async function composePage() {
  await open(EquipCompose);
  return see(PanelEquipmentFuseNew);
}

/**
 * Opens the target slot and picks suit, stage and part in that order. The taps are looked up
 * inside the selection popup, so equal labels on the page behind are not hit. The choice is not
 * confirmed here.
 */
async function chooseTarget(stage = '1阶') {
  const page = await composePage();
  await touch(page.ItemNode.children[PanelEquipmentFuseNew.ComposeEquipSlotID]);
  const choice = await see(Popview_NewEquipComposeSelect);
  for (const label of ['一星男装', stage, '摄像头']) await touch(label, choice);
  return page;
}

/**
 * Confirms the chosen target before the other taps, because they act on the page under the popup.
 */
async function withTarget(...taps: string[]) {
  const page = await chooseTarget();
  for (const label of ['确定', ...taps]) await touch(label);
  return page;
}

export default previews({
  compose: on(EquipCompose),
  composeRules: async () => touch((await composePage()).BtnIntro),
  composeTarget: () => chooseTarget(),
  composeFilled: () => withTarget('自动放入'),
  composeMaterials: async () => touch((await withTarget('自动放入')).ItemNode.children[0]),
  composeNoMaterials: { before: wearing(), show: async () => touch((await withTarget()).ItemNode.children[0]) },
  composed: { show: () => withTarget('自动放入', '合成'), after: 1 },

  stage: on(DeviceStageUp, wellEquipped),
  stageRaised: succeeding(DeviceStageUp, '进阶', 0.9),
  stageTop: on(DeviceStageUp, wearing([8, 12, 5, 3])),
  stageNothingWorn: on(DeviceStageUp, wearing()),

  star: on(DeviceStarUp, wellEquipped),
  starRaised: succeeding(DeviceStarUp, '升星', 0.9),
  starTop: on(DeviceStarUp, wearing([7, 5, 5, 3])),
  // Changes the worn piece of part 7 in place, so the role must be wearing one.
  starNotEligible() {
    // The tables have no such software yet.
    set(equipment().getCurEquipByPart(7)!, { star: 0 });
    return open(DeviceStarUp);
  },

  refresh: {
    before: wellEquipped,
    async show() {
      await open(EquipFresh);
      const { NodeAttrs } = await see(Panel_EquipmentFresh);
      // Locks the first and fourth attribute lines by their path below the node.
      for (const line of [1, 4]) await touch(NodeAttrs.findChild(`attrBox${line}/attrLock`));
    },
  },
  refreshInDiamonds: {
    before({ role }) {
      wellEquipped({ role });
      // Pays all but one of the material: holding 48, it pays 47 and keeps 1. It must follow
      // `wellEquipped`, which hands out 48 more.
      role.pay(items(1002424, role.count(items(1002424, 1)) - 1));
    },
    async show() {
      await open(EquipFresh);
      const { NodeAttrs, NodeConsume } = await see(Panel_EquipmentFresh);
      // Both nodes have a child named `attrLock`, so each is searched separately: first the line's
      // lock, then the one at the cost.
      for (const box of [NodeAttrs.findChild('attrBox1'), NodeConsume]) await touch(box.findChild('attrLock'));
    },
  },
  refreshFirstTime: on(EquipFresh),
  refreshed: succeeding(EquipFresh, '洗炼', 0.55),
  refreshNothingWorn: on(EquipFresh, wearing()),

  forge: on(EquipForge, wellEquipped),
  forged: succeeding(EquipForge, '打造', 0.55),
  forgeLaterSuit: { before: wellEquipped, show: () => open(EquipForge, '发烧') },
  forgeTooPlain: on(EquipForge),
});
