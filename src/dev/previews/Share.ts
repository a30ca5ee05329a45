/*
 * Opens the share panels and gift popups. State that the views need is put straight on the
 * client's managers before opening, with no server step in between.
 */
import { set } from '../../engine';
import { growth } from '../../Modules/GrowSys/GrowSysManager';
import { orders } from '../../Modules/Order/OrderManager';
import { shares } from '../../Modules/Share/ShareManager';
import { GroupSharePanel } from '../../Modules/Share/View/GroupSharePanel';
import { PanelGift } from '../../Modules/Share/View/PanelGift';
import { PanelLevelBox } from '../../Modules/Share/View/PanelLevelBox';
import { SharePanel } from '../../Modules/Share/View/SharePanel';
import { previews, views } from '../preview';

/** Gold grows with the company's capacity, which is 0 while there are no orders. */
const feedCapacity = () => orders().EventKey_UpdateRoleAttrCB();

export default previews({
  days: () => views().openView(SharePanel),
  counted() {
    // Two shares counted and the first reward taken.
    set(shares(), { shareBCount: 2, shareBtakes: [1] });
    views().openView(SharePanel);
  },
  gold() {
    // Must come before the popup, which would otherwise be opened with the old capacity.
    feedCapacity();
    views().popView(GroupSharePanel, [1]);
  },
  energy: () => views().popView(GroupSharePanel, [7]),
  gift() {
    feedCapacity();
    views().popView(PanelGift);
  },
  levelBox() {
    // Replaces the method on the shared manager, so whoever asks it from now on gets the single
    // box 40.
    growth().getLevelBoxList = () => [40];
    views().popView(PanelLevelBox);
  },
});
