/*
 * Opens the item tip for goods of several kinds by their type id. One entry puts a chosen stack on
 * the bag manager first, and the source entries go on to touch 获取 inside the open tip.
 */
import { bag } from '../../Modules/Package/PackageManager';
import { ItemTip } from '../../Modules/Package/View/ItemTip';
import { pass, previews, see, touch } from '../preview';

const [gold, coffee, chosenGift, yachtTicket, linerTicket, token] = [2, 1051001, 1002011, 1090011, 1090012, 1032002];

async function showSources(typeId: number) {
  ItemTip.showTip(typeId);
  await touch('获取', await see(ItemTip));
}

export default previews({
  tip: () => ItemTip.showTip(gold),
  longTip: () => ItemTip.showTip(chosenGift),
  tipWithPower: () => ItemTip.showTip(yachtTicket),
  tipAboveLevel: () => ItemTip.showTip(linerTicket),
  async tipInBag({ role }) {
    role.give([10, coffee, 3]);
    await pass(1);
    // `showTip` gets only a type id, so the clicked stack is set beforehand. The lookup needs the
    // three coffees given above, hence the wait.
    bag().clickPackItem = bag().GetOnePackGoodByTypeId(coffee);
    bag().tipOnlyShowFromBtn = false;
    ItemTip.showTip(coffee);
  },
  oneSource: () => showSources(coffee),
  lockedSource: { as: 'newcomer', show: () => showSources(token) },
});
