/*
 * Opens shop pages in different states: mall tabs by their label, the secret shop by its icon and
 * the dust shop directly. Where a `before` is given, it changes the role's record, so that the
 * page has past purchases to show.
 */
import { set } from '../../engine';
import { icons } from '../../Modules/Common/links/icons';
import { DustShopView } from '../../Modules/Dust/View/DustShopView';
import { ShopBuyView } from '../../Modules/Dust/View/ShopBuyView';
import { openMall, touchPrice } from '../packageSteps';
import { previews, see, touch, touchIcon, views } from '../preview';

/**
 * Used only to build the keys `bought:203` and `bought:3001`.
 */
const [islandFashion, fragments] = [203, 3001];

export default previews({
  recharge: () => openMall('充值'),
  supplies: () => openMall('绑钻商店'),
  treasures: { before: ({ role }) => role.did(`bought:${islandFashion}`), show: () => openMall('钻石商店') },
  equipment: () => openMall('设备商店'),
  async purchase() {
    await touchPrice('体力瓶', await openMall('绑钻商店'));
  },
  async purchaseWithDiamonds() {
    await touchPrice('万能碎片', await openMall('绑钻商店'));
    // Waits for the buying view that the price tap brings up.
    await touch('+10', await see(ShopBuyView));
  },
  mystery: { before: ({ role }) => role.did(`bought:${fragments}`), show: () => touchIcon(icons.Icon_SecretShop) },
  dust: () => views().openView(DustShopView),
  dustForDiamonds: {
    // The shop's `since` lies 1500 before the role's present time.
    before: ({ role }) => set(role.dustShop, { since: role.now - 1500, sold: [1102, 1105] }),
    show: () => views().openView(DustShopView),
  },
});
