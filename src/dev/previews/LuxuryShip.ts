import type { Role } from '../../../server/Role';
import { items } from '../../../tables/make';
import { icons } from '../../Modules/Common/links/icons';
import { marina } from '../../Modules/LuxuryShip/LuxuryShipManager';
import { PanelLuxuryShipView } from '../../Modules/LuxuryShip/View/PanelLuxuryShipView';
import { shipRecord } from '../luxuryShipRecord';
import { pass, previews, see, touch, touchIcon } from '../preview';

async function visit(...taps: string[]) {
  await touchIcon(icons.Icon_LuxuryShip);
  const view = await see(PanelLuxuryShipView);
  for (const words of taps) {
    await pass(0.6);
    await touch(words, view);
  }
}

function visitFleet(...taps: string[]) {
  const component = [10, 4, 2].map((value, i) => ({ key: i + 1, value }));
  marina().initShipList([
    shipRecord(1, { level: 10, star: 5 }),
    shipRecord(3, { level: 2 }),
    shipRecord(4, { level: 4, exp: 560, star: 2, component }),
  ]);
  return visit(...taps);
}

const holding = (goods: number[], show: () => Promise<void>, after = 1) => ({
  before: ({ role }: { role: Role }) => {
    role.base.level = 60;
    role.give(...goods.map(id => items(id, 3)));
  },
  show,
  after,
});

const supplies = [1002601, 1002602, 1002612, 1002614, 1090014];

async function levelUp() {
  await visitFleet();
  marina().updateShip(shipRecord(4, { level: 5, exp: 60, star: 2 }));
}

export default previews({
  locked: holding([], () => visit()),
  ready: holding([1090012], () => visit('星海号')),
  closed: holding([1090013], () => visit('飞鱼号', '激活'), 0.5),
  steamer: holding([], async () => {
    await visit('锦帆号');
    await touch((await see(PanelLuxuryShipView)).btn_next);
  }),
  owned: holding([], () => {
    marina().initShipList([shipRecord(6, { level: 3, exp: 200, star: 1 })]);
    return visit();
  }),
  levelUp: holding(supplies, levelUp, 0.4),
  top: holding([], () => visitFleet('白鸥号')),
  components: holding(supplies, () => visitFleet('改装')),
  stars: holding(supplies, () => visitFleet('升星')),
  topStar: holding([], () => visitFleet('白鸥号', '升星')),
});
