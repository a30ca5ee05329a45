import { BarView } from '../../Modules/MainUI/View/BarView';
import { MoneyView } from '../../Modules/MainUI/View/MoneyView';
import { exhibit, previews } from '../preview';

export default previews({
  city() {},
  firstVisit: { as: 'newcomer', before: ({ role }) => (role.base.level = 10), show() {} },

  rich({ role }) {
    role.give([2, 98_765_432_100], [1, 9_876_543], [3, 9_876_543]);
  },

  async parts() {
    const [banners, money] = [new BarView(), new MoneyView()];
    banners.onInit();
    await exhibit(banners, money);
    money.onShow();
  },
});
