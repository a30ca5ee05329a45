/** The player's steps through the bag and the shops. */
import type { Sprite } from '../engine';
import { icons } from '../Modules/Common/links/icons';
import { UIUtil } from '../Modules/Common/nodes/UIUtil';
import { PanelShop } from '../Modules/Dust/View/PanelShop';
import { ItemTip } from '../Modules/Package/View/ItemTip';
import { PanelPackage } from '../Modules/Package/View/PanelPackage';
import { AwardsView } from '../Modules/TipAlert/View/AwardsView';
import { gone, pass, see, touch, touchIcon, touchOutside } from './play';

export async function openBag(tab = '道具') {
  await touchIcon(icons.Icon_Package);
  const bag = await see(PanelPackage);
  await touch(tab, bag.tabBar);
  await pass(0.2);
  return bag;
}

/** In the open bag. */
export async function useItem(name: string) {
  await touch(name, await see(PanelPackage));
  await touch('使用', await see(ItemTip));
}

export async function takeAwards() {
  await see(AwardsView);
  await pass(1.5);
  await touchOutside();
  await gone(AwardsView);
}

export async function openMall(tab: string) {
  await touchIcon(icons.Icon_Shop);
  const mall = await see(PanelShop);
  await touch(tab, mall.tabBar);
  await pass(0.2);
  return mall;
}

/** Touches the price of the goods with this name, in the mall or the mystery shop. */
export async function touchPrice(name: string, shop: Sprite) {
  const { parent } = await see(name, shop);
  await touch(UIUtil.get(parent, false).get<Sprite>('btn1'));
}
