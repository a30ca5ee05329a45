import { tell } from '../../Common';
import { cards } from '../../Modules/Card/CardManager';
import { OrderManager, orders } from '../../Modules/Order/OrderManager';
import { employ, fightWith } from '../orderOfficeSteps';
import { pass, previews, touch, until } from '../preview';

async function falls(count: number) {
  await fightWith(12);
  for (let i = 0; i < count; i++) {
    await until(() => !orders().inOrderDieAnim);
    await until(() => orders().inOrderDieAnim);
  }
}

const newcomer = (after: number) => ({
  after,
  async show() {
    await fightWith(0);
    employ(cards().HasCardCount() + 1);
  },
});

export default previews({
  async threeFloors() {
    const { screen, feed } = await fightWith(27);
    await touch(screen.findChild('RolesUI/Btn1'));
    feed.start(101);
    await pass(4);
  },
  falling: { show: () => falls(1), after: 0.3 },
  coming: { show: () => falls(1), after: 1.45 },
  coinsFly: { show: () => falls(2), after: 1.12 },
  sparks: newcomer(1.55),
  appearing: newcomer(1.9),
  click: {
    after: 0.12,
    async show() {
      await fightWith(0);
      await pass(0.7);
      tell(OrderManager.EventClickAttack, [8888, true, 290, 660]);
    },
  },
});
