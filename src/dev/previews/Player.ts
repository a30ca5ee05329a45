/*
 * Shows the popups that follow a rise in level, the fight points, the rename card and the offer to
 * use goods at once. Level popups are opened directly over a role prepared in `before`, while the
 * new feature comes from a real rise during the visit. The quick-use entries differ in which view
 * is open when the goods arrive.
 */
import { getInstance } from '../../Common';
import { LayerType } from '../../Core/Layer/LayerType';
import { set } from '../../engine';
import { Global } from '../../Modules/Common/Global';
import { icons } from '../../Modules/Common/links/icons';
import { FightPointView } from '../../Modules/GrowSys/View/FightPointView';
import { LoginModel } from '../../Modules/Login/LoginModel';
import { bag } from '../../Modules/Package/PackageManager';
import { OpenFunction } from '../../Modules/Player/View/OpenFunction';
import { PanelLevelUp } from '../../Modules/Player/View/PanelLevelUp';
import { Pop_LevelUp } from '../../Modules/Player/View/Pop_LevelUp';
import { Role_LevelUp } from '../../Modules/Player/View/Role_LevelUp';
import { type Preview, previews, see, touchIcon, until, views } from '../preview';

const renameCard = 1002012;
const welcomePack = 1002010;

/**
 * Changes the role before the visit begins, so the popup finds the level already reached;
 * experience restarts at 0.
 */
const atLevel =
  (level: number): Preview['before'] =>
  ({ role }) =>
    set(role.base, { level, exp: 0 });

async function rise(level: number) {
  // The command is only sent here and the new level arrives later. The wait wants exactly this
  // level, so a role already above it would not satisfy it.
  getInstance(LoginModel).sendcmd(`level:${level}`);
  await until(() => Global.level === level);
}

export default previews({
  newLevel: { show: () => views().popView(Role_LevelUp), after: 0.9 },
  newLevelAwards: { before: atLevel(10), show: () => views().popView(Pop_LevelUp), after: 2 },
  newLevelOutlook: { before: atLevel(8), show: () => views().popView(PanelLevelUp) },
  newFeature: {
    as: 'newcomer',
    async show() {
      await rise(15);
      await see(OpenFunction);
    },
    after: 2,
  },
  fightPoint: { show: () => views().popView(FightPointView, [12800], LayerType.UIMessage), after: 0.6 },

  rename() {
    // Uses the first stack of rename cards, so the role has to hold at least one.
    bag().UsePgood(bag().GetPackGoodsByTypeId(renameCard)[0]);
  },

  quickUse: ({ role }) => role.give([10, welcomePack, 2]),
  async quickUseInRoom({ role }) {
    // The view must be open before the goods are given, as their arrival is what is shown.
    await touchIcon(icons.Icon_Product);
    role.give([10, welcomePack, 2]);
  },
  async quickUseByBag({ role }) {
    await touchIcon(icons.Icon_Package);
    role.give([10, welcomePack, 2]);
  },
});
