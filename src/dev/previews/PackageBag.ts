/*
 * Brings the bag and its popups into a chosen state. `before` fills or empties the role's goods,
 * then `show` opens the bag at a tab or pops a view and may touch its way deeper. Steps that lead
 * to a popup wait for the bag first, since they touch texts in it.
 */
import { tables } from '../../../tables';
import { items } from '../../../tables/make';
import { BatchUseView } from '../../Modules/Package/View/BatchUseView';
import { ChooseAwardView } from '../../Modules/Package/View/ChooseAwardView';
import { Popview_ExpAddUse } from '../../Modules/Package/View/Popview_ExpAddUse';
import { openBag, useItem } from '../packageSteps';
import { type Preview, previews, see, touch, views } from '../preview';

const [coffee, gift] = [1051001, 1002011];

/** A tab of a bag that holds some of everything. */
const full = (tab: string): Preview => ({
  before({ role }) {
    const listed = tables.goods.filter(({ type, filter }) => type === 10 && !filter);
    // Amounts step by 7 through 1 to 30: the first six are 1, 8, 15, 22, 29 and 6 (35 % 30 + 1).
    role.give(...listed.map(({ id }, i) => items(id, 1 + ((i * 7) % 30))));
  },
  show: () => openBag(tab),
});

/**
 * `splice` empties the array in place, so whoever else holds it sees no goods either.
 */
const emptyBag: Preview['before'] = ({ role }) => role.goods.splice(0);

async function openSynthesis() {
  await openBag();
  await touch('道具合成');
}

export default previews({
  items: () => openBag(),
  fullOfItems: full('道具'),
  gifts: full('礼物'),
  fragments: full('碎片'),
  materials: full('材料'),
  equipment: {
    // Takes every 17th entry, at indices 0, 17, 34 and so on, one piece of each.
    before: ({ role }) => role.give(...tables.equip.filter((_, i) => i % 17 === 0).map(({ id }) => [21, id, 1])),
    show: () => openBag('设备'),
  },
  empty: { before: emptyBag, show: () => openBag('礼物') },

  async batch() {
    await openBag();
    await useItem('经验奶茶');
  },
  batchForCaller: () => views().showMessageUI(BatchUseView, [coffee, () => {}]),
  async choice() {
    await openBag('礼物');
    await useItem('自选礼包');
  },
  wideChoice({ role }) {
    // The view wants the id of the role's own stack; 0 stands in when the role holds no such gift.
    const stack = role.goods.find(({ type_id }) => type_id === gift)?.id ?? 0;
    const awards = [1000004, 1000005, 1000006, 1000007, 1002411, 1002412].map(id => items(id, 3));
    views().popView(ChooseAwardView, [gift, stack, awards]);
  },

  synthesis: openSynthesis,
  recipe: {
    ...full('道具'),
    // Replaces the `show` that came with the spread and keeps its `before`, so the spread has to
    // stay first.
    async show() {
      await openSynthesis();
      await touch('2级才艺芯片');
    },
  },
  nothingToSynthesise: { before: emptyBag, show: openSynthesis },

  async experience() {
    views().popView(Popview_ExpAddUse);
    const drinks = await see(Popview_ExpAddUse);
    // Both popups carry the text 使用, so each touch names the part of the screen it means.
    await touch('使用', drinks.ExpAddItem2);
    await touch('使用', await see(BatchUseView));
  },
  noExperience: { as: 'newcomer', show: () => views().popView(Popview_ExpAddUse) },
});
